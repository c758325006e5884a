import {typesThatShouldShowIfDataOnlyFemale, typesThatShouldShowIfDataOnlyMale} from '../../config/constants';
import {attempt} from '../../core/attempt';
import {isPositiveNumber} from '../../core/checks';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {presentNotification} from '../banner/presentNotification';
import {pressNotification} from '../banner/pressNotification';
import {getNotificationStore} from '../unseen/NotificationStore';
import {shouldSuppressMessageAlert} from './chatNotifications';
import type {PushNotificationRecord} from './PushNotificationRecord';
import {serverEvents} from './serverEvents';

const isShown = ({dataOnly, typeFromSQS}: PushNotificationRecord) =>
  !dataOnly || (session.gender === 'm' ? typesThatShouldShowIfDataOnlyMale : typesThatShouldShowIfDataOnlyFemale).includes(typeFromSQS);

/** Something happened to the member's account or relations: what shows it is brought up to date, then the member is told. */
export const serverNotification = async (push: PushNotificationRecord) => {
  if (!session.isMember) return;
  const {senderID, senderUUID, typeFromSQS, openedFromTray, type, conversationID, external_url} = push;
  const {number} = session;
  const event = Object.hasOwn(serverEvents, typeFromSQS) ? serverEvents[typeFromSQS] : undefined;
  if (!openedFromTray && !event?.isQuiet) await soon(getNotificationStore().checkIfHasUnseenNotifications(event?.tab), undefined);
  if (session.number !== number) return;
  if (isPositiveNumber(senderID)) getPeerStore(senderID).setUUID(senderUUID);
  await soon(
    attempt('SQSServerNotification', () => event?.refresh?.(push)),
    undefined,
  );
  if (session.number !== number || !isShown(push)) return;
  if (openedFromTray) pressNotification({type, actionID: senderID, conversationID, externalURL: external_url, actionUUID: senderUUID});
  else if (!shouldSuppressMessageAlert()) await presentNotification({...push, conversationID: '-1'});
};
