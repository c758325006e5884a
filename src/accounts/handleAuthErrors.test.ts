import {getDeviceStore} from '../core/time/DeviceStore';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {getAuthStore} from './AuthStore';
import {handleAuthErrors} from './handleAuthErrors';

const HOUR = 3_600_000;
const shownTexts = () => {
  const {modalToShow, modalBannedTitleText, modalBannedSubtitleText, modalTitle, isModalClosable} = getModalStore();
  if (modalToShow.modalType === 'BANNED_MODAL') return [modalBannedTitleText, modalBannedSubtitleText, isModalClosable];
  return modalToShow.modalType ? [modalTitle, '', isModalClosable] : [];
};

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  getAuthStore().setCurrentAuthError({title: '', subTitle: ''});
});

test.each<[string, string, unknown[]]>([
  ['USER_BANNED', 'SHOULD_RETURN', ['POP_UP_USER_BANNED', 'POP_UP_USER_BANNED_FOOTER', false]],
  ['USER_ACCOUNT_UNDER_INVESTIGATION', 'SHOULD_RETURN', ['', 'POP_UP_USER_ACCOUNT_UNDER_INVESTIGATION', false]],
  ['TRY_AGAIN_LATER', 'SHOULD_RETURN', []],
  ['USER_PHONE_DOES_NOT_EXIST', 'SHOULD_RETURN', ['POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT', '', true]],
  ['INVALID_INPUT', 'CAN_CONTINUE', []],
  ['NO_ERROR_CODE', 'CAN_CONTINUE', []],
  ['', 'CAN_CONTINUE', []],
])('the error "%s"', (errorCode, result, texts) => {
  getGlobalStore().openLoading();
  expect(handleAuthErrors({errorCode, statusChangeDateMS: 0})).toBe(result);
  expect(shownTexts()).toEqual(texts);
  // A ban shows again after a visit to the contact page, with the same texts.
  const [title, subTitle, isClosable] = texts;
  if (isClosable === false) expect(getAuthStore().currentAuthError).toEqual({title, subTitle});
  expect(getAuthStore().rateLimitedLogIn).toBe(errorCode === 'TRY_AGAIN_LATER');
  expect(getGlobalStore().isAppLoading).toBe(errorCode !== 'USER_PHONE_DOES_NOT_EXIST');
  getAuthStore().setRatelimitedLogIn(false);
});

test.each([
  [53, '2 days 5 hours'],
  [25, '1 day 1 hour'],
  [38, '1 day 14 hours'],
  [72, '3 days'],
  [7, '7 hours'],
  [0.4, '1 hour'],
])('a ban that ends in %d hours', async (hours, duration) => {
  await getAppLanguageStore().setAppLanguage('ENG', false);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  getDeviceStore().updateServerTimeOffset(now);
  handleAuthErrors({errorCode: 'USER_TEMPORARY_BANNED', statusChangeDateMS: now + hours * HOUR});
  expect(String(shownTexts()[0]).replace(/[\u2066-\u2069]/g, '')).toBe(`Your account is blocked for ${duration}`);
});
