import {session} from '../../core/session';
import {getUserInboxNewStore} from '../../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {messageNotification} from './chatNotifications';
import {getParsedNotification} from './PushNotificationRecord';

test('messages that come while the inbox loads get into it in their order', async () => {
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  const inbox = getUserInboxSidedStore();
  jest.spyOn(inbox, 'updateConversations').mockImplementation(() => new Promise(resolve => setTimeout(resolve, 100)));
  jest.spyOn(getUserInboxNewStore(), 'fetchInboxNewFromServer').mockResolvedValue(undefined as never);
  jest.spyOn(inbox, 'conversationExists').mockReturnValue(true);
  const taken: string[] = [];
  jest.spyOn(inbox, 'updateConvLastMessage').mockImplementation((_id, {message}) => void taken.push(message));
  const come = async (message: string, messageID: string) => {
    const push = getParsedNotification({senderID: '7', recipientID: '1', conversationID: '3', type: 'text', message, messageID}, 0);
    if (push) await messageNotification(push);
  };
  await Promise.all([come('First', '11'), come('Second', '12'), come('Third', '13')]);
  expect(taken).toEqual(['First', 'Second', 'Third']);
});
