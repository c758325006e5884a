import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {getNavigationStore} from '../navigation/NavigationStore';
import {getModalStore} from './ModalStore';
import {PopUpButton} from './PopUpButtonArea';

const openContactUs = () => getModalStore().closeAndRun(() => getNavigationStore().toPage('contactUs', {}, false));

export const ContactUsButton = withLiteObserver(function ContactUsButton() {
  return <PopUpButton look="secondary" text={AppTranslations.get('CONTACT_US')} onPress={openContactUs} />;
});
