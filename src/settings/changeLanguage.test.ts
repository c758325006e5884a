import {getPersonalStore} from '../profiles/PersonalStore';
import {getNavigationStore} from '../shell/navigation/Navigation';
import {getModalStore} from '../shell/popups/ModalModel';
import {changeLanguage} from './changeLanguage';

test.each([
  ['a member on the settings page', 'social', '', 'setting', undefined],
  ['a member elsewhere', 'social', '', 'personal', 'main'],
  ['somebody who registers', 'presocial', '', 'preSocial', 'preSocial'],
  ['somebody who registers, before the profile is there', '', 'presocial', 'welcome', 'preSocial'],
  ['a visitor', '', '', 'auth', 'welcome'],
])('%s', async (_case, state, storedState, currentPage, nextPage) => {
  const personal = getPersonalStore();
  personal.setProfile({...personal.myProfile, state});
  personal.setDetectLanguageState(storedState);
  getNavigationStore().setCurrentPage(currentPage);
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  getModalStore().openPopUp({modalType: 'CHANGE_LANGUAGE', isClosable: true});

  await changeLanguage('AR');

  expect(toPage.mock.calls.map(([page]) => page)).toEqual(nextPage ? [nextPage] : []);
  expect(getModalStore().modalsOpened.size).toBe(0);
});
