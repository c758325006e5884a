import {getLaunchingPayload, getParsedNotification, type PushNotificationRecord, type PushPayload} from './PushNotificationRecord';

test.each<[string, PushPayload, Partial<PushNotificationRecord>]>([
  [
    'nothing',
    {},
    {senderID: Number.NaN, messages: [''], typeFromSQS: 'NO_TYPE', senderClearPictureUrl: 'none', dataOnly: false, title: ''},
  ],
  ['the older names', {sender_id: '7', conversation_id: '9'}, {senderID: 7, conversationID: '9'}],
  ['both names', {senderID: '', sender_id: '7x', conversationID: '8', conversation_id: '9'}, {senderID: 7, conversationID: '8'}],
  ['a mark in small letters', {dataOnly: 'true'}, {dataOnly: false}],
  ['ids that were seen', {messages: '12,13'}, {messages: ['12', '13']}],
  ['values that are no texts', {type: 5, message: null, fcm: 'x'}, {type: '', message: '', action: ''}],
])('a push with %s', (_case, data, expected) => {
  expect(getParsedNotification(data, 1000)).toMatchObject({...expected, createdOn: 1000, sentTime: 1000, openedFromTray: false});
});

test('only the push that started the application has a title', () => {
  const data = {firebase_title: 'Eid', firebase_body: 'Mubarak', conversation_id: '9'};
  expect(getParsedNotification(data, 1)).toMatchObject({title: '', fcmBody: '', conversationID: '9'});
  expect(getParsedNotification(getLaunchingPayload(data), 1)).toMatchObject({
    title: 'Eid',
    fcmBody: 'Mubarak',
    conversationID: '',
    openedFromTray: true,
  });
});
