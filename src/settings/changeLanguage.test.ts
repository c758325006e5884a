import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {changeLanguage} from './changeLanguage';

test.each([
  ['a member on the settings page', 'social', '', 'setting', undefined],
  ['a member elsewhere', 'social', '', 'personal', 'main'],
  ['a member, before the profile is there', '', 'social', 'personal', 'main'],
  ['somebody who registers', 'presocial', '', 'preSocial', 'preSocial'],
  ['somebody who registers, before the profile is there', '', 'presocial', 'welcome', 'preSocial'],
  ['a visitor', '', '', 'auth', 'welcome'],
])('%s goes on at once, however long the server takes', async (_case, state, storedState, currentPage, nextPage) => {
  let answer = () => {};
  const slowAnswer = new Promise<undefined>(resolve => {
    answer = () => resolve(undefined);
  });
  const tellServer = jest.spyOn(PrivateAPIAdapter, 'updateUserAppLanguage').mockReturnValue(slowAnswer);
  await getAppLanguageStore().setAppLanguage('ENG', true);
  const personal = getPersonalStore();
  const userID = state ? 1001 : -1;
  personal.setProfile({...personal.myProfile, state, basic_info: {...personal.myProfile.basic_info, user_id: userID}});
  personal.setDetectLanguageState(storedState);
  getNavigationStore().setCurrentPage(currentPage);
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});

  changeLanguage('AR');

  expect(getAppLanguageStore().appDirection).toBe('RTL');
  expect(toPage.mock.calls.map(([page]) => page)).toEqual(nextPage ? [nextPage] : []);
  expect(getModalStore().modalsOpened.size).toBe(0);
  await new Promise(resolve => setTimeout(resolve));
  expect(tellServer.mock.calls).toEqual(state ? [[{userID, appLanguage: 'AR'}]] : []);
  answer();
});
