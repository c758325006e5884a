import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getUserInboxNewStore} from '../../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {getTabStore} from '../../shell/navigation/TabStore';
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

test.each([
  ['stays while it is read', 'inbox', 7],
  ['gives way to the newest while nobody reads it', 'favorites', 8],
] as const)('the card of a request %s', async (_case, tab, shown) => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  jest.spyOn(getUserInboxSidedStore(), 'updateConversations').mockResolvedValue(undefined);
  const requests = getUserInboxNewStore();
  jest.spyOn(requests, 'fetchInboxNewFromServer').mockResolvedValue(undefined);
  getTabStore().setSelectedTab(tab);
  getTabStore().setInboxSelectedTab('inboxNew');
  for (const senderID of ['7', '8']) {
    const data = {senderID, conversationID: senderID, messageID: senderID, isNewConversation: '1', type: 'text', message: 'Salam'};
    const push = getParsedNotification(data, Number(senderID));
    if (push) await messageNotification(push);
  }
  expect(requests.currentEntryID.peerID).toBe(shown);
});
