import {AppTranslations} from '../../../i18n/AppTranslations';
import {withLiteObserver} from '../../../ui/theme/observers';
import {getNavigationStore} from '../../navigation/NavigationStore';
import {getModalStore} from '../ModalStore';
import {PopUpButton, PopUpButtonArea} from '../PopUpButtonArea';
import {PopUpCard} from '../PopUpCard';
import {PopUpIcon} from '../PopUpIcon';
import {PopUpText} from '../PopUpText';

const contactUs = () => {
  getModalStore().resetPopUpsInCaseBlocked();
  void getNavigationStore().toPage('contactUsBlocked', {}, false);
};

/** A banned member moves only between this popup and the contact page. */
export const BannedModal = withLiteObserver(function BannedModal() {
  const {modalImage, modalBannedTitleText, modalBannedSubtitleText} = getModalStore();
  return (
    <PopUpCard>
      <PopUpIcon imageSrc={modalImage} />
      <PopUpText titleKey={modalBannedTitleText || 'POP_UP_ERROR_TITLE_ALL'} bodyTextKey={modalBannedSubtitleText} modalType="BANNED" />
      <PopUpButtonArea>
        <PopUpButton look="secondary" text={AppTranslations.get('CONTACT_US')} onPress={contactUs} />
      </PopUpButtonArea>
    </PopUpCard>
  );
});
