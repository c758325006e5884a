import {isDefinedString} from '../../core/checks';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getSettingsStore} from '../../settings/SettingsStore';
import {presentNotification} from '../banner/presentNotification';
import {openWebPage} from '../banner/pressNotification';
import {shouldSuppressMessageAlert} from './chatNotifications';
import type {PushNotificationRecord} from './PushNotificationRecord';

/** A message that the service's people wrote by hand, perhaps with a web page to show. */
export const firebaseConsoleNotification = async (push: PushNotificationRecord) => {
  const {firebase_title, firebase_body, externalURL, openedFromTray} = push;
  if (isDefinedString(externalURL) && (openedFromTray || shouldSuppressMessageAlert())) {
    openWebPage(externalURL);
    return;
  }
  if (openedFromTray || getSettingsStore().newUnseenMessageAlert !== 1) return;
  await presentNotification({
    type: 'halvira_message',
    title: firebase_title || AppTranslations.get('APP_NAME'),
    message: firebase_body,
    external_url: externalURL,
    conversationID: '-1',
    senderID: -1,
    senderUUID: '',
    senderClearPictureUrl: 'HALVIRA',
  });
};
