import type {APIResponse} from '../core/api/APIPost';
import {toTime} from '../core/checks';
import {type PopupText, PopupTranslations} from '../i18n/PopupTranslations';
import {getDurationText} from '../i18n/time/durationText';
import {TimeHelpers} from '../i18n/time/TimeHelpers';
import {getGlobalStore} from '../shell/GlobalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {getAuthStore} from './AuthStore';

const showBan = (title: PopupText, subtitle: PopupText) => {
  getAuthStore().setCurrentAuthError({title, subTitle: subtitle});
  getModalStore().openPopUp({
    modalType: 'BANNED_MODAL',
    isClosable: false,
    BANNED_MODAL_OPTIONS: {modalImage: 'ATTENTION', title, subtitle},
  });
};

export const openAccountNotFoundPopUp = () =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      modalActionType: 'ACTION',
      hasContactUs: false,
      withClose: true,
      modalImage: 'ATTENTION',
      title: 'POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT',
      subtitle: '',
      actionText: 'POP_UP_ERROR_ACCOUNT_NOT_FOUND_BUTTON_CONTINUE',
      action: () => getNavigationStore().toPage('register'),
    },
  });

/** A temporary ban without an end gets one. */
export const readAuthError = (reply: APIResponse | undefined) => {
  const end = toTime((reply?.data as {statusChangeDate?: unknown} | undefined)?.statusChangeDate);
  return {
    errorCode: reply?.errorCode ?? 'NO_ERROR_CODE',
    statusChangeDateMS: end > 0 ? end : TimeHelpers.getDefaultTempBanStatusChangeDate(),
  };
};

/** Deals with what concerns the account or the device as a whole. All other errors are the caller's. */
export const handleAuthErrors = ({errorCode, statusChangeDateMS}: {errorCode: string; statusChangeDateMS: number}) => {
  switch (errorCode) {
    case 'USER_BANNED':
      showBan('POP_UP_USER_BANNED', 'POP_UP_USER_BANNED_FOOTER');
      return 'SHOULD_RETURN';
    case 'USER_TEMPORARY_BANNED': {
      const timeLeft = TimeHelpers.getDaysAndHoursDifferenceWithServerTime(new Date(statusChangeDateMS));
      const title = PopupTranslations.getWithExtraData('POP_UP_USER_TEMPORARY_BANNED', getDurationText(timeLeft));
      showBan(title, 'POP_UP_DEVICE_TEMPORARY_BANNED_FOOTER');
      return 'SHOULD_RETURN';
    }
    case 'USER_ACCOUNT_UNDER_INVESTIGATION':
      showBan('', 'POP_UP_USER_ACCOUNT_UNDER_INVESTIGATION');
      return 'SHOULD_RETURN';
    case 'TRY_AGAIN_LATER':
      getAuthStore().setRatelimitedLogIn(true);
      return 'SHOULD_RETURN';
    case 'USER_PHONE_DOES_NOT_EXIST':
    case 'USER_APPLE_DOES_NOT_EXIST':
      getGlobalStore().closeLoading();
      openAccountNotFoundPopUp();
      return 'SHOULD_RETURN';
    default:
      return 'CAN_CONTINUE';
  }
};
