import {restartAndRemoveAccessApp} from '../accounts/signOut';
import {application} from '../core/application';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getAppUnderMaintenanceStore} from '../shell/gates/AppUnderMaintenanceStore';
import {getUpdateVersionStore} from '../shell/gates/UpdateVersionStore';
import {registerPages} from '../shell/navigation/pageTable';
import {openRateLimitPopUp, openRefusalPopUp} from '../shell/popups/notices';
import {getWebViewStore} from '../shell/popups/WebViewStore';
import {getDeepLinkingStore} from './DeepLinkingStore';
import {onReconnect} from './onStateChange';
import {getPresenceStore} from './PresenceStore';
import {pages} from './pages';
import {getRootStore} from './RootStore';

/** Hands the lower floors what they need done above them. */
export const connectApplication = () => {
  registerPages(pages);
  Object.assign(application, {
    isClosed: () => getAppUnderMaintenanceStore().isUnderMaintenance || getUpdateVersionStore().shouldShowForceUpdate,
    requireUpdate: () => getUpdateVersionStore().setForceUpdateMYSQL(true),
    endSession: restartAndRemoveAccessApp,
    startForMember: () => getRootStore().startApplicationAfterLogin(),
    destroy: getRootStore().destroyApplication,
    setOnline: getPresenceStore().setOnline,
    catchUp: onReconnect,
    tellTooManyCalls: openRateLimitPopUp,
    tellRefusal: text => openRefusalPopUp(text, '', true),
    openWebPage: address => {
      getWebViewStore().setURL(address);
      getWebViewStore().setShouldShow(true);
    },
    keepLanguage: language => void getPersonalStore().editMyProfileLocally('basic_info', 'language', language),
    isInitialLinkUsed: () => getDeepLinkingStore().isInitialLinkUsed,
  } satisfies typeof application);
};
