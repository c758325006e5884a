import {PopupTranslations} from '../../../i18n/PopupTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {getGlobalStore} from '../../GlobalStore';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

/** Stays until the application has started again. */
export const RestartModal = withLiteObserver(function RestartModal() {
  const {modalImage, modalTitle, modalSubtitle, modalSubtitleExtraData} = getModalStore();
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText titleKey={modalTitle} bodyTextKey={modalSubtitle} titleTextKeyExtraData={modalSubtitleExtraData} modalType="ERROR" />
      <PopUpButtonArea>
        <PopUpButton look="accept" text={PopupTranslations.get('POP_UP_SHOP_ERROR_MESSAGE')} onPress={getGlobalStore().restartApp} />
      </PopUpButtonArea>
    </PopUpCard>
  );
});
