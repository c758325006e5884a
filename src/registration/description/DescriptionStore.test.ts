import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {defaultProfileData, getUserProfileData} from '../../core/records/ProfileRecord';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {editDescription} from '../../profiles/own/editDescription';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Description} from './DescriptionStore';

const OWN = 'I bake bread on Fridays and sing badly.';
const PARTNER = 'Somebody patient who likes long walks.';

let store: Description;
beforeEach(() => {
  const profile = getUserProfileData({...defaultProfileData, user_id: 7, description: OWN, peerDescription: PARTNER});
  getPersonalStore().setProfile({...profile, state: 'social'});
  getPersonalStore().setChosenDescription('MY_DESCRIPTION');
  store = new Description();
  store.initializeOriginalDescription();
});

test.each([
  ['unchanged', OWN, OWN, false],
  ['24 characters', 'x'.repeat(24), 'x'.repeat(24), false],
  ['25 characters, most of them emoji', '😀'.repeat(12) + 'x', '😀'.repeat(12) + 'x', true],
  ['wide gaps', `${OWN} \n\t ${PARTNER}  .`, `${OWN} ${PARTNER}  .`, true],
  ['251 characters', 'x'.repeat(251), 'x'.repeat(251), false],
])('%s', (_case, typed, kept, canSend) => {
  store.onDescriptionChange(typed);
  expect([store.description, store.peerDescription, store.isButtonDescriptionEnabled]).toEqual([kept, PARTNER, canSend]);
});

test.each([
  ['accepted', {status: 'OK'}, 'PENDING', 12345],
  ['refused', {status: 'ERROR'}, 'NONE', 0],
  ['unanswered', undefined, 'NONE', 0],
])('an %s text about the partner leaves the own one alone', async (_case, reply, status, nextLoad) => {
  MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(12345);
  getPersonalStore().setChosenDescription('PEER_DESCRIPTION');
  const text = `${PARTNER} And cats.`;
  store.onDescriptionChange(text);
  jest.spyOn(PrivateAPIAdapter, 'updateDescription').mockResolvedValue(reply as never);
  await store.submitDescription();
  const {description, peerDescription} = getPersonalStore().myProfile;
  expect([store.description, store.peerDescription, store.isLoading]).toEqual([OWN, text, false]);
  expect([description.text, peerDescription.text, peerDescription.status]).toEqual([OWN, status === 'NONE' ? PARTNER : text, status]);
  // The next start asks the server for whatever isn't sure.
  expect(MMKVStorageAdapter.cacheCallGetTimedPersonalProfile()).toBe(nextLoad);
  // Whoever comes back later finds what wasn't sent, ready to be sent again.
  store.initializeOriginalDescription();
  expect([store.description, store.peerDescription, store.isButtonDescriptionEnabled]).toEqual([OWN, text, status === 'NONE']);
});

test.each([
  ['closes the editor', '', 1],
  ['leaves open what is being typed by then', ' And cats.', 0],
])('a late answer %s', async (_case, more, steps) => {
  getNavigationStore().setCurrentPage('description');
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  const text = `${OWN} And tea.`;
  jest.spyOn(PrivateAPIAdapter, 'updateDescription').mockImplementation(async () => {
    store.onDescriptionChange(text + more);
    return {status: 'OK'};
  });
  store.onDescriptionChange(text);
  await store.submitDescription();
  expect([back.mock.calls.length, store.description]).toEqual([steps, text + more]);
});

test('a description that is handed in while a slow server says how the last review ended stays', async () => {
  jest.spyOn(PrivateAPIAdapter, 'getUpdatedDescription').mockImplementation(async () => {
    await getPersonalStore().editMyProfileLocally('description', '', {text: 'Newer', status: 'PENDING', language: 'ENG'});
    return {status: 'OK', data: {description: OWN, description_status: 'REJECTED'}} as never;
  });
  await editDescription();
  expect(getPersonalStore().myProfile.description).toMatchObject({text: 'Newer', status: 'PENDING'});
});

test('a review changes what it is about and empties nothing', async () => {
  const data = {description_status: 'APPROVED', peerDescriptionStatus: 'REJECTED', peerDescription: 'New'};
  jest.spyOn(PrivateAPIAdapter, 'getUpdatedDescription').mockResolvedValue({status: 'OK', data} as never);
  await editDescription();
  expect(getPersonalStore().myProfile).toMatchObject({
    description: {text: OWN, status: 'APPROVED'},
    peerDescription: {text: 'New', status: 'REJECTED'},
  });
});
