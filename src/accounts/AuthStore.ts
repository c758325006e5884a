import {makeAutoObservable} from 'mobx';
import {analyticsEvents, getAnalyticsStore} from '../core/AnalyticsModel';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {memberStore} from '../core/memberStores';
import type {ProfileRecord} from '../core/records/ProfileRecord';
import type {VerificationDataRecord} from '../core/records/StoredRecords';
import type {PopupText} from '../i18n/PopupTranslations';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getAppState} from '../shell/AppState';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {askYesOrNo, openRateLimitPopUp} from '../shell/popups/notices';
import {getDeviceIDStore} from './DeviceIDStore';
import {checkSMSUserLogin, verifyBySMS} from './phone/smsRequests';
import {leave} from './signOut';
import {getAppleStore} from './social/AppleStore';
import {verifyByFacebook} from './social/verifyByFacebook';
import {checkUserVerificationStatusFromCache, checkUserVerificationStatusFromServer} from './verification/verificationStatus';

type ProviderData = {
  provider: string;
  authData: {accessToken: string; phoneNumber: string; appleUserID: string; appleEmail: string; appleName: string};
};

type BanTexts = {title: PopupText; subTitle: PopupText};

/** Who the account is proven to belong to, and what the ways of signing in share. */
export class AuthStore {
  isUserVerified = false;
  isFacebookVerified = false;
  isSMSVerified = false;
  isAppleVerified = false;
  isUserEmailVerified = false;
  /** The server has refused a sign-in for coming too often. */
  rateLimitedLogIn = false;
  /** The texts of the last ban, which shows again after a visit to the contact page. */
  currentAuthError: BanTexts = {title: '', subTitle: ''};
  providerData: ProviderData | undefined = undefined;

  isReady = false;
  isGettingFromServer = true;
  isMoreOptions = false;

  constructor() {
    makeAutoObservable(this, {copyButtonCondition: false}, {autoBind: true});
  }

  setVerificationData(record: VerificationDataRecord) {
    this.isUserVerified = record.isUserVerified;
    this.isFacebookVerified = record.isFacebookVerified;
    this.isSMSVerified = record.isSMSVerified;
    this.isAppleVerified = record.isAppleVerified;
    this.isUserEmailVerified = record.isUserEmailVerified;
  }

  setRatelimitedLogIn(value: boolean) {
    this.rateLimitedLogIn = value;
  }

  setCurrentAuthError(texts: BanTexts) {
    this.currentAuthError = texts;
  }

  setProviderData(data: ProviderData) {
    this.providerData = data;
  }

  setIsReady(value: boolean) {
    this.isReady = value;
  }

  setIsGettingFromServer(value: boolean) {
    this.isGettingFromServer = value;
  }

  setIsMoreOptions(value: boolean) {
    this.isMoreOptions = value;
  }

  /** Asks the server only while the member isn't known to be verified, unless forced. */
  async checkUserVerificationStatus(force: boolean) {
    try {
      const isVerified = checkUserVerificationStatusFromCache();
      if (!isVerified || force) await checkUserVerificationStatusFromServer();
    } catch (error) {
      getCrashlyticsStore().logError(error, 'ERROR - checkUserVerificationStatus', {});
    }
  }

  async verifyBy({verifyBy, phoneNumber}: {verifyBy: 'FACEBOOK' | 'SMS' | 'APPLE'; phoneNumber: string}) {
    // The provider's own screen is no visit to another application.
    getAppState().setShouldBlockAppState(true);
    if (verifyBy === 'FACEBOOK') await this.facebookVerification();
    else if (verifyBy === 'SMS') await this.verifySMS(phoneNumber);
    else await getAppleStore().verifyByApple();
  }

  async facebookVerification() {
    this.setIsReady(false);
    await verifyByFacebook();
    this.setIsReady(true);
  }

  async verifySMS(phoneNumber: string) {
    await verifyBySMS(phoneNumber);
  }

  async checkSMSUserLogin(phoneNumber: string, platformUserID: string) {
    await checkSMSUserLogin(phoneNumber, platformUserID);
  }

  /** The visitor has an account. */
  async oldUserLogin() {
    if (getDeviceIDStore().userHasSignedOutBefore) await getDeviceIDStore().loginFromRegisterLater();
    else if (this.rateLimitedLogIn) openRateLimitPopUp();
    else {
      void getAnalyticsStore().sendEvent(analyticsEvents.HV_OLDUSER);
      await getNavigationStore().toPage('oldUserLogin');
    }
  }

  /** The visitor has no account; a device that is linked to one gets no second. */
  async newUserRegister() {
    if (getDeviceIDStore().userHasSignedOutBefore) openAlreadyLinkedPopUp();
    else if (this.rateLimitedLogIn) openRateLimitPopUp();
    else await getNavigationStore().toPage('register');
  }

  onLogoutPress(kind: 'SOCIAL' | 'PRESOCIAL') {
    const texts = this.isUserVerified
      ? ({title: 'POP_UP_QUESTION_EXIT_APP', yes: 'POP_UP_ACCEPT'} as const)
      : ({title: 'POP_UP_RGISTER_NOW_OR_YOU_MAY_LOSE_YOUR_DATA', yes: 'POP_UP_SIGN_OUT'} as const);
    askYesOrNo({
      ...texts,
      image: 'HALVIRA',
      no: 'POP_UP_CANCEL',
      onYes: () => leave({way: kind === 'SOCIAL' ? 'SIGN_OUT' : 'SIGN_OUT_UNTOLD'}),
    });
  }

  verifyEmail() {
    return getNavigationStore().toPage('verifyEmail');
  }

  /** After a verification. */
  conditionalNavigation() {
    void getNavigationStore().toPage('main', {screen: 'main'}, true);
  }

  copyButtonCondition(profile: ProfileRecord | undefined): 'FRAGMENT' | 'ACTIVE_COPY_BUTTON' | 'INACTIVE_COPY_BUTTON' {
    if (!profile || getPersonalStore().isEditing) return 'FRAGMENT';
    return this.isUserVerified ? 'ACTIVE_COPY_BUTTON' : 'INACTIVE_COPY_BUTTON';
  }

  redirectToVerificationPage() {
    void getNavigationStore().toPage('verification', {emailOnly: false});
  }

  redirectToHalvirasVerification() {
    void getNavigationStore().toPage('verification', {emailOnly: true});
  }
}

const openAlreadyLinkedPopUp = () =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      modalActionType: 'ACTION',
      hasContactUs: true,
      title: 'POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_BODY_NEW_USER_REGISTER',
      subtitle: '',
      actionText: 'POP_UP_ERROR_DEVICE_ID_ALREADY_LINKED_LOGIN',
      withClose: false,
      modalImage: 'ATTENTION',
      action: () => getDeviceIDStore().loginFromRegisterLater(),
    },
  });

export const getAuthStore = memberStore(() => new AuthStore());
