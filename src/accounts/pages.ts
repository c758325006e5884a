import {type Edges, type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {DeactivateScreen} from './deactivation/DeactivateScreen';
import {PhoneAuthenticationScreen} from './phone/PhoneAuthenticationScreen';
import {getPhoneAuthenticationStore} from './phone/PhoneAuthenticationStore';
import {Forgot} from './recovery/Forgot';
import {ForgotCheck} from './recovery/ForgotCheck';
import {ForgotReset} from './recovery/ForgotReset';
import {leaveRecoveryPage} from './recovery/leaveRecoveryPage';
import {Auth} from './signIn/Auth';
import {Login} from './signIn/Login';
import {OldUserLogin} from './signIn/OldUserLogin';
import {Welcome} from './signIn/Welcome';
import {Verification} from './verification/Verification';
import {VerifyEmailScreen} from './verification/VerifyEmailScreen';
import {getVerifyEmailStore} from './verification/VerifyEmailStore';

export type AccountsPages = {
  welcome: NoParams;
  auth: NoParams;
  oldUserLogin: NoParams;
  login: NoParams;
  forgot: NoParams;
  forgotCheck: NoParams;
  forgotReset: NoParams;
  phoneAuthentication: NoParams;
  verification: {emailOnly: boolean};
  verifyEmail: NoParams;
  deactivate: NoParams;
};

const onGray: Edges = {top: 'WHITE', bottom: 'BACKGROUND'};

const leaveRecovery = () => {
  leaveRecoveryPage();
  return true;
};

/** An Android phone closes the list itself. */
const closeCountryList = () => {
  const {isCountryListOpen, setIsCountryListOpen} = getPhoneAuthenticationStore();
  setIsCountryListOpen(false);
  return isCountryListOpen;
};

export const accountsPages: PageTable<AccountsPages> = {
  welcome: {screen: () => Welcome, edges: {top: 'LIGHT_PURPLE', bottom: 'WHITE'}},
  auth: {screen: () => Auth, edges: WHITE_EDGES},
  oldUserLogin: {screen: () => OldUserLogin, edges: onGray},
  login: {screen: () => Login, edges: WHITE_EDGES},
  forgot: {screen: () => Forgot, edges: WHITE_EDGES, onBack: leaveRecovery},
  forgotCheck: {screen: () => ForgotCheck, edges: WHITE_EDGES, onBack: leaveRecovery},
  forgotReset: {screen: () => ForgotReset, edges: WHITE_EDGES, onBack: leaveRecovery},
  phoneAuthentication: {
    screen: () => PhoneAuthenticationScreen,
    edges: WHITE_EDGES,
    onBack: closeCountryList,
    getStep: () => getPhoneAuthenticationStore().isCountryListOpen,
  },
  verification: {screen: () => Verification, edges: WHITE_EDGES},
  verifyEmail: {
    screen: () => VerifyEmailScreen,
    edges: WHITE_EDGES,
    getStep: () => getVerifyEmailStore().pageToShow === 'VERIFICATION_CODE_PAGE',
  },
  deactivate: {screen: () => DeactivateScreen, edges: onGray},
};
