import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {ContactUsButton} from '../ContactUsButton';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

export const ErrorModal = withLiteObserver(function ErrorModal() {
  const {modalImage, modalTitle, modalSubtitle, modalSubtitleExtraData, modalHasContactUs, closePopUp} = getModalStore();
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText
        titleKey={modalTitle}
        bodyTextKey={modalSubtitle}
        titleTextKeyExtraData={modalSubtitleExtraData}
        modalType="ERROR"
        isTwoButtons={modalHasContactUs}
      />
      <PopUpButtonArea isTwoButtons={modalHasContactUs}>
        <PopUpButton look="accept" text={PopupTranslations.get('POP_UP_OK')} onPress={closePopUp} />
        {modalHasContactUs && <ContactUsButton />}
      </PopUpButtonArea>
    </PopUpCard>
  );
});
