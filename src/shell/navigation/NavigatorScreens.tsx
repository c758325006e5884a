import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import {DeactivateScreen} from '../../accounts/deactivation/DeactivateScreen';
import {PhoneAuthenticationScreen} from '../../accounts/phone/PhoneAuthenticationScreen';
import {Forgot} from '../../accounts/recovery/Forgot';
import {ForgotCheck} from '../../accounts/recovery/ForgotCheck';
import {ForgotReset} from '../../accounts/recovery/ForgotReset';
import {Auth} from '../../accounts/signIn/Auth';
import {Login} from '../../accounts/signIn/Login';
import {OldUserLogin} from '../../accounts/signIn/OldUserLogin';
import {Welcome} from '../../accounts/signIn/Welcome';
import {Verification} from '../../accounts/verification/Verification';
import {VerifyEmailScreen} from '../../accounts/verification/VerifyEmailScreen';
import {Personal} from '../../profiles/own/Personal';
import {Conditions} from '../../settings/Conditions';
import {ContactUsPage} from '../../settings/ContactUsPage';
import {Setting} from '../../settings/Setting';
import {MainTabs} from './MainTabs';
import {type RouteName, type RouteParams, stackRoutes} from './routes';
import {unbuilt} from './UnbuiltPage';

const Stack = createNativeStackNavigator<RouteParams, 'NavigatorScreens'>();

// A page is loaded when it is first opened.
// biome-ignore lint/suspicious/noExplicitAny: each screen knows the parameters of its own route
const screens: Record<RouteName, () => ComponentType<any>> = {
  welcome: () => Welcome,
  auth: () => Auth,
  oldUserLogin: () => OldUserLogin,
  login: () => Login,
  forgot: () => Forgot,
  forgotCheck: () => ForgotCheck,
  forgotReset: () => ForgotReset,
  register: unbuilt({page: 'register', title: 'REGISTER'}), // TODO(registration): registration with a user name
  deactivate: () => DeactivateScreen,
  verification: () => Verification,
  picture: unbuilt({page: 'picture', title: 'UPLOAD_PICTURE'}), // TODO(profiles): upload of the own pictures
  description: unbuilt({page: 'description', title: 'DESCRIPTIONS_TITLE'}), // TODO(registration): editor of the own description
  setting: () => Setting,
  contactUs: () => ContactUsPage,
  conditions: () => Conditions,
  contactUsBlocked: () => ContactUsPage,
  report: unbuilt({page: 'report', title: 'REPORT_A_PROBLEM'}), // TODO(messaging_screens): the report
  conversation: unbuilt({page: 'conversation', title: 'CHAT'}), // TODO(messaging_screens): the conversation
  preSocial: unbuilt({page: 'preSocial', title: 'REGISTER', leftButtons: ''}), // TODO(registration): the questionnaire
  // TODO(search): the search preferences
  searchPreferencesAndHideMeFrom: unbuilt({
    page: 'searchPreferencesAndHideMeFrom',
    title: 'PREFERENCES',
    leftButtons: 'preferencesAndHideMeBackButton',
  }),
  main: () => MainTabs,
  verifyEmail: () => VerifyEmailScreen,
  rateUs: unbuilt({page: 'rateUs', title: 'RATE_VONTERA'}), // TODO(settings): the feedback form
  phoneAuthentication: () => PhoneAuthenticationScreen,
  halvirasServicesHireMe: unbuilt({page: 'halvirasServices', title: 'HALVIRAS_TITLE'}), // TODO(matchmaker): the page for matchmakers
  halviras101C: unbuilt({page: 'halviras101C', title: 'HALVIRAS_INBOX'}), // TODO(matchmaker): the member's conversation
  halviras102: unbuilt({page: 'halviras102', title: 'HALVIRAS_INBOX'}), // TODO(matchmaker): the conversation of three
  halviras101M: unbuilt({page: 'halviras101M', title: 'HALVIRAS_INBOX'}), // TODO(matchmaker): the conversation with proposals
  profile: unbuilt({page: 'personal', title: 'PROFILE'}), // TODO(profiles): a peer's profile
  personal: () => Personal,
  notification: unbuilt({page: 'notification', title: 'NOTIFICATION'}), // TODO(notifications): the notification tabs
};

/** Replacing the whole stack looks like going back. */
export const NavigatorScreens = () => (
  <Stack.Navigator id="NavigatorScreens" screenOptions={{animationTypeForReplace: 'pop', headerShown: false}}>
    {stackRoutes.map(name => (
      <Stack.Screen key={name} name={name} getComponent={screens[name]} />
    ))}
  </Stack.Navigator>
);
