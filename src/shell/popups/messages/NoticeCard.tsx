import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

/** Something to read and acknowledge. */
export const NoticeCard = withLiteObserver<{modalType: 'SUCCESS_MODAL' | 'INFO_MODAL'}>(function NoticeCard({modalType}) {
  const {modalImage, modalTitle, modalSubtitle, closePopUp} = getModalStore();
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText titleKey={modalTitle} bodyTextKey={modalSubtitle} modalType={modalType} />
      <PopUpButtonArea>
        <PopUpButton look="accept" text={PopupTranslations.get('POP_UP_OK')} onPress={closePopUp} />
      </PopUpButtonArea>
    </PopUpCard>
  );
});
