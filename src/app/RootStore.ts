import {LogBox} from 'react-native';
import {getDeviceIDStore} from '../accounts/DeviceIDStore';
import {getAppConfig} from '../config/AppConfig';
import {analyticsEvents, getAnalyticsStore} from '../core/AnalyticsModel';
import {getAppFeaturesStore} from '../core/AppFeaturesStore';
import {LONGEST_WAIT} from '../core/api/APIPost';
import {attempt} from '../core/attempt';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {getDynamicLinksStore} from '../core/DynamicLinksStore';
import {delay} from '../core/delay';
import {forgetMember} from '../core/memberStores';
import {soon} from '../core/soon';
import {getAppLanguageStore} from '../i18n/AppLanguageStore';
import {FCMHelper} from '../notifications/push/FCMHelper';
import {getVt7PushNotification} from '../notifications/push/Vt7PushNotification';
import {keepAwake} from '../platform/system/keepAwake';
import {setSafeAreaInsets} from '../shell/frame/SafeView';
import {getGlobalStore} from '../shell/GlobalStore';
import {getAppUnderMaintenanceStore} from '../shell/gates/AppUnderMaintenanceStore';
import {getNoConnectionStore} from '../shell/gates/NoConnectionStore';
import {getUpdateVersionStore} from '../shell/gates/UpdateVersionStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getSpecialEventStore} from '../shell/splash/SpecialEventStore';
import {getTheme} from '../ui/theme/Vt7Theme';
import {getDeepLinkingStore} from './DeepLinkingStore';
import {LONGEST_LOADING, loadApplicationByState, startApplicationAfterKill} from './loadApplication';
import {listenToAppStateChangeOnce} from './onStateChange';
import {getPresenceStore} from './PresenceStore';
import {getUserDataFromMMKV, noSession, setUserDataFromMMKV} from './UserSessionData';

/** Seconds between the questions to a server that doesn't answer; the last one repeats. */
const ASK_AGAIN_AFTER = [5, 10, 20, 40, 60];

type GateResult = {checkDeviceBannedResult: 'CAN_CONTINUE' | 'SHOULD_RETURN' | 'NO_CONNECTION'; needForceUpdate: boolean};

export const initLanguageAndTheme = () =>
  attempt('INIT_LANGUAGE', async () => {
    await getAppLanguageStore().initLanguage();
    await getTheme().initTheme();
  });

export const suppressUnwantedErrors = () =>
  attempt('SUPPRESS_UNWANTED_ERRORS', () => LogBox.ignoreLogs(['new NativeEventEmitter', 'Require cycle:']));

export const setUpListeners = () =>
  attempt('APP_BLOCKERS', () => {
    getDeviceIDStore().getUserDeviceID();
    getNoConnectionStore().subscribeToConnectionStatus();
    getDeepLinkingStore().addDeepLinkListener();
    void getUpdateVersionStore().setUpListener(getAppConfig().version.builtInVersion);
    void getAppUnderMaintenanceStore().setUpListenner();
  });

export const initApp = () => attempt('INIT_APP', () => getNavigationStore().setCurrentPage('welcome'));

const loadDynamicLinks = async () => {
  await getDynamicLinksStore().getDynamicLinks();
  const {specialEventPicture} = getDynamicLinksStore();
  if (specialEventPicture) void getSpecialEventStore().getAndDownloadSpecialEventCases(specialEventPicture);
};

/** The start doesn't wait longer for these; what they bring later still counts. */
const briefly = <T>(call: Promise<T>) => soon(call, undefined, LONGEST_LOADING);

export const appBlockers = async (): Promise<GateResult> => {
  const answers = await attempt('APP_BLOCKERS', () =>
    Promise.all([
      getDeviceIDStore().checkDeviceBannedAndServerTime(),
      briefly(getUpdateVersionStore().handleAppVersionFromMysql()),
      briefly(getAppFeaturesStore().getAppFeatures()),
      briefly(loadDynamicLinks()),
    ]),
  );
  return {checkDeviceBannedResult: answers?.[0] ?? 'CAN_CONTINUE', needForceUpdate: answers?.[1] === true};
};

/**
 * Asks until the server answers; from the third failure on, or after a long silence, the member reads why nothing happens.
 * Once the device has been offline nobody is asked any more: its return starts the application again.
 */
const waitForGates = async () => {
  const connection = getNoConnectionStore();
  for (let turn = 0; ; turn++) {
    const since = Date.now();
    const result = await appBlockers();
    if (result.checkDeviceBannedResult !== 'NO_CONNECTION' || result.needForceUpdate) {
      connection.setIsServerSilent(false);
      return result;
    }
    if (turn >= 2 || Date.now() - since >= LONGEST_WAIT) connection.setIsServerSilent(true);
    do {
      await delay((ASK_AGAIN_AFTER[turn] ?? 60) * 1000, 'ASK_SERVER_AGAIN');
    } while (connection.previousStatus === 'OFFLINE');
  }
};

export const prepareCodePushAndCrashlyticsAndSecurity = async () => {
  const context = 'PREPARE_CODEPUSH_AND_CRASHLYTICS_AND_SECURITY';
  await attempt(context, keepAwake);
  await attempt(context, () =>
    getCrashlyticsStore().init({page: getNavigationStore().currentPage, conversationPeerID: getGlobalStore().conversationPeerID}),
  );
  void attempt(context, () => getDeepLinkingStore().startDeepLinking());
};

export const prepareNativeUpdateAndSafeInset = () =>
  attempt('PREPARE_NATIVE_UPDATE_AND_SAFE_INSET', () => {
    void setSafeAreaInsets();
    void getUpdateVersionStore().checkNewUpdateExistsNatively();
  });

export const destroyApp = async () => {
  void attempt('DESTROY_APP', () => getPresenceStore().setOffline(false));
  getVt7PushNotification().destroy();
  forgetMember();
};

export class RootStore {
  /** The start of a fresh process. */
  async initializeApplication() {
    await initLanguageAndTheme();
    void suppressUnwantedErrors();
    getGlobalStore().setAppLoaded(false);
    void setUpListeners();
    await initApp();

    const {checkDeviceBannedResult, needForceUpdate} = await waitForGates();
    if (needForceUpdate || checkDeviceBannedResult === 'SHOULD_RETURN') {
      getGlobalStore().setAppLoaded(true);
      return;
    }

    await attempt('START_APPLICATION', listenToAppStateChangeOnce);
    await attempt('START_APPLICATION_AFTER_KILL', startApplicationAfterKill);
    await attempt('HANDLE_NOTIFICATION', FCMHelper.handleNotificationRecieved);
    await prepareCodePushAndCrashlyticsAndSecurity();
    await prepareNativeUpdateAndSafeInset();
    void attempt('APP_INSTALL', () => getAnalyticsStore().sendEvent(analyticsEvents.APP_INSTALL));
  }

  /** The start for somebody who has just signed in or registered, and whose record is stored. */
  async startApplicationAfterLogin() {
    await attempt('START_APPLICATION_AFTER_LOGIN', () => {
      const session = getUserDataFromMMKV() ?? noSession;
      setUserDataFromMMKV(session);
      void loadApplicationByState(session.userState);
    });
  }

  async destroyApplication() {
    await destroyApp();
  }
}

let store: RootStore | undefined;
export const getRootStore = () => (store ??= new RootStore());
