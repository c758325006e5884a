import {getRecaptchaStore} from '../accounts/recaptcha/RecaptchaStore';
import {backButton} from '../platform/system/backButton';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNoConnectionStore} from '../shell/gates/NoConnectionStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getDropDownStore} from '../shell/popups/DropDownStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {openErrorPopUp} from '../shell/popups/notices';
import {getWebViewStore} from '../shell/popups/WebViewStore';
import {connectApplication} from './connect';
import {onBackPress} from './onBackPress';

connectApplication();

const openPicker = () => getDropDownStore().openDropDown({values: [], changeAction: () => {}});
const openPage = () => {
  getWebViewStore().setURL('https://example.org');
  getWebViewStore().setShouldShow(true);
};
const openCheck = () => {
  getRecaptchaStore().setCaptchaReference({open: () => {}, close: () => {}});
  getRecaptchaStore().open(() => {});
};
const edit = () => getPersonalStore().setIsEditing(true);

const shown = () =>
  [
    getModalStore().modalToShow.modalType && getModalStore().modalTitle,
    getDropDownStore().isDropDownOpened && 'picker',
    getWebViewStore().shouldShow && 'web page',
    getPersonalStore().isEditing && 'editing',
  ].filter(Boolean);

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  getDropDownStore().closeDropDown();
  getWebViewStore().setShouldShow(false);
  getPersonalStore().setIsEditing(false);
  getNoConnectionStore().setInernetConnection(true);
  getGlobalStore().isAppLoaded = true;
  getGlobalStore().closeLoading();
});

const LEAVE = 'POP_UP_QUESTION_LEAVE_APP';
const ERROR = 'POP_UP_ERROR_TITLE_ALL';

test.each<[string, string, (() => void)[], unknown[], number]>([
  ['on the home tab, asks about leaving', 'main', [], [LEAVE], 0],
  ['elsewhere, goes back a page', 'setting', [], [], 1],
  ['closes a popup first', 'setting', [openPicker, () => openErrorPopUp()], ['picker'], 0],
  ['closes the web page before the popup', 'main', [() => openErrorPopUp(), openPage], [ERROR], 0],
  ['closes an open picker', 'setting', [openPicker], [], 0],
  ['closes the picker before it ends the editing', 'personal', [edit, openPicker], ['editing'], 0],
  ['ends the editing', 'personal', [edit], [], 0],
  ['does nothing while the application loads', 'setting', [() => (getGlobalStore().isAppLoaded = false)], [], 0],
  ['does nothing while a request blocks the page', 'setting', [() => getGlobalStore().openLoading()], [], 0],
  ['gives up the check for persons, not the page under it', 'forgot', [openCheck], [], 0],
  ['does nothing under a gate', 'setting', [() => openErrorPopUp(), () => getNoConnectionStore().setInernetConnection(false)], [ERROR], 0],
])('the back button %s', (_case, page, prepare, expected, stepsBack) => {
  const toPrevPage = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  getNavigationStore().setCurrentPage(page);
  for (const step of prepare) step();
  expect(onBackPress()).toBe(true);
  expect(shown()).toEqual(expected);
  expect(toPrevPage).toHaveBeenCalledTimes(stepsBack);
});

test('agreeing to leave closes the application a second later and keeps it loaded', async () => {
  jest.useFakeTimers();
  const leave = jest.spyOn(backButton, 'leaveApplication').mockReturnValue();
  getNavigationStore().setCurrentPage('main');
  onBackPress();
  getModalStore().closeAndRun(getModalStore().modalQuestionRejectAction);
  await jest.advanceTimersByTimeAsync(1000);
  expect([leave.mock.calls.length, getGlobalStore().isAppLoaded]).toEqual([1, true]);
  jest.useRealTimers();
});
