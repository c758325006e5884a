import {getAuthStore} from '../../accounts/AuthStore';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getUserHalvirasInboxStore} from '../inbox/HalvirasInboxStore';
import {getMatchmakerServicesStore} from './MatchmakerServicesStore';

type Case = {isVerified?: boolean; isHired?: boolean; isOn?: boolean; reply?: object};

const conversation = {conversationID: '1', halviraUUID: 'she', lastMessage: {}};
const exists = {status: 'ERROR', errorCode: 'HALVIRA_CONVERSATION_EXISTS'};

test.each<[string, Case, string]>([
  ['who is not verified', {isVerified: false, isHired: true}, 'page verification {"emailOnly":true}'],
  ['who has hired already, while the service rests', {isHired: true, isOn: false}, 'page halviras101C {"halviraUUID":"she"}'],
  ['while the service rests', {isOn: false}, 'popup HALVIRAS_BUSY'],
  ['who is new', {reply: {status: 'OK', data: {conversation: {...conversation, halviraUUID: ''}}}}, 'page halviras101C {"halviraUUID":""}'],
  ['who has hired on another device', {reply: exists}, 'page halviras101C {"halviraUUID":"she"}'],
  ['whom nobody answers', {reply: {}}, 'popup '],
])('a member %s presses "Hire me!"', async (_case, {isVerified = true, isHired = false, isOn = true, reply = {}}, expected) => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  Object.assign(getAuthStore(), {isUserVerified: true, isUserEmailVerified: isVerified});
  getAppFeaturesStore().isHalvirasEnabled = isOn;
  const seen: string[] = [];
  jest.spyOn(getNavigationStore(), 'toPage').mockImplementation(async (page, params) => {
    seen.push(`page ${page} ${JSON.stringify(params)}`);
  });
  jest.spyOn(getModalStore(), 'openPopUp').mockImplementation(request => {
    seen.push(`popup ${request.modalType === 'ACTION_MODAL' ? request.ACTION_MODAL_OPTIONS.modalActionType : ''}`);
  });
  jest.spyOn(PrivateAPIAdapter, 'hireAHalvira').mockResolvedValue(reply);
  jest.spyOn(PrivateAPIAdapter, 'getOneOOneCUserConversations').mockResolvedValue({status: 'OK', data: [conversation]} as never);
  for (const name of ['getOneOOneMUserConversations', 'getOneOTwoConversations'] as const)
    jest.spyOn(PrivateAPIAdapter, name).mockResolvedValue({status: 'OK', data: []});
  if (isHired) await getUserHalvirasInboxStore().init();

  await getMatchmakerServicesStore().hireMe();
  expect([seen, getMatchmakerServicesStore().isHireInProgress]).toEqual([[expected], false]);
});
