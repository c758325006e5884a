import type {Page} from '@playwright/test';
import {questionnaire} from '../../dev-server/seed/questions';
import type {Server} from '../application';
import {answer, describe, goOn, people} from '../questionnaire';
import {button, openPage, submitSignIn} from '../steps';

export type Trial = {
  name: string;
  /** The server call that goes wrong. */
  route: string;
  /** Who is signed in; nobody when missing. */
  member?: number;
  /** What the server must know beforehand. */
  prepare?: (server: Server) => Promise<unknown>;
  /** From the first page to where the call is made. The call still works. */
  reach?: (page: Page, server: Server) => Promise<unknown>;
  /** What the member does to cause the call. When missing, the start of the application does. */
  act?: (page: Page, server: Server) => Promise<unknown>;
  /** A text that only shows once the call has done its work. */
  shows: RegExp;
  /** The member asked for nothing: whatever the server answers, the text shows. */
  isBackground?: true;
};

const MEMBER = 1001;
const firstPage = /^\[?I swear to Allah\]?$/;
const mainPage = /^Matches$/;

const press =
  (...names: string[]) =>
  async (page: Page) => {
    for (const name of names) await button(page, name).click();
  };
const then =
  (...steps: ((page: Page, server: Server) => Promise<unknown>)[]) =>
  async (page: Page, server: Server) => {
    for (const step of steps) await step(page, server);
  };
const write = (field: string, text: string) => (page: Page) => page.getByRole('textbox', {name: field, exact: true}).last().fill(text);
const open = (name: string, params?: object) => (page: Page) => openPage(page, name, params);

const toSignIn = press('I swear to Allah', 'Yes');
const signInBy = (way: string) => then(press(way), press('Continue'));

const number = 'Enter your phone number and click on send';
const sendNumber = (digits: string) => then(write(number, digits), press('Send'));
const toCode = (digits: string) => then(sendNumber(digits), page => page.getByRole('textbox', {name: 'Enter the code'}).waitFor());
const sendCode = then(write('Enter the code', '123456'), press('Send'));

const next = (page: Page) => button(page, 'Continue').last().click();
const toRecovery = then(toSignIn, press('Login by email', 'Forgot password?'));
const askForCode = then(write('E-mail', 'yusuf@example.com'), next);
const writeMailedCode = (field: string) => async (page: Page, server: Server) => {
  await page.getByRole('textbox', {name: field}).waitFor();
  const mail = (await server.read('mail')) as {code: string}[];
  await write(field, mail.at(-1)?.code ?? '')(page);
};
const sendRecoveryCode = then(writeMailedCode('Verification code'), next);
const choosePassword = then(write('Choose a safe password', 'salaam456'), write('Confirm password', 'salaam456'), next);

const notVerified = (server: Server) => server.control('member', {userID: MEMBER, verifiedBy: []});
const toVerification = open('verification', {emailOnly: false});
const askForVerificationCode = then(
  write('E-mail', 'yusuf.new@example.com'),
  write('Password', 'salaam321'),
  write('Retype password', 'salaam321'),
  press('Next'),
);

const toSettings = press('My Profile', 'Settings');
const writeToService = then(write('E-mail', 'yusuf@example.com'), press('Send'));
const leaveForGood = press('Delete account', 'Yes');
const toReasons = then(open('deactivate'), press('Other reasons'), page => page.getByRole('button', {name: /^Enjoying .* 3$/}).click());

const toProposals = open('halviras101M', {halviraUUID: '4a1a11ca-0000-4000-8000-000000000001'});

const signedOutHere = async (server: Server) => {
  await server.control('signInAs', {userID: MEMBER});
  const [{uuid}] = (await server.read('members')) as [{uuid: string}];
  await server.answer({route: 'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute', data: {result: {uuid, isSignedOut: 1}}});
};

const firstQuestion = /^Are you a man or a woman\?$/;
const toName = then(press('I swear to Allah', 'No'), write('Your name', people.man.name));
const toLastQuestion = then(toName, press('Register'), async page => {
  for (let count = 0; count < 2; count++) {
    await page
      .getByRole('radio')
      .or(page.getByRole('textbox', {name: 'Age'}))
      .first()
      .waitFor();
    await answer(page, people.man);
    await goOn(page, people.man);
  }
  await describe(page, people.man);
});
/** Gender, age and the two texts. */
const askLittle = (server: Server) => {
  const [gender, age, texts] = [questionnaire[0], questionnaire[1], {...questionnaire[25], order: 2, level: 2}];
  return server.answer({route: 'vt7UserQuizCall/initializeNewQuiz', data: {...[gender, age, texts]}});
};

const byVisitor = (call: string): Trial => ({
  name: `a visitor's start: ${call.split('/vt7')[1]}`,
  route: call,
  shows: firstPage,
  isBackground: true,
});
const byMember = (call: string): Trial => ({
  name: `a member's start: ${call.split('/vt7')[1]}`,
  route: call,
  member: MEMBER,
  shows: mainPage,
  isBackground: true,
});

const searchFor = (nationality: string) => (server: Server) =>
  server.control('as', {
    userID: MEMBER,
    route: 'vt7SearchCall/updateSearchPreferences',
    body: {preferences: {nationalitiesCode: [nationality]}},
  });
const pick = (criterion: RegExp, option: string) => async (page: Page) => {
  await page.getByRole('button', {name: criterion}).click();
  await page.getByRole('checkbox', {name: option, exact: true}).click();
  await button(page, 'Save').click();
};
const toHiding = then(press('My preferences'), page => page.getByRole('tab', {name: 'Hide me!'}).click());

/** One row for each way to each server call. */
export const trials: Trial[] = [
  {
    name: 'sign in by e-mail',
    route: 'vt7AuthCall/vt7LoginByEmailRoute',
    reach: then(toSignIn, press('Login by email')),
    act: page => submitSignIn(page, 'yusuf@example.com'),
    shows: mainPage,
  },
  {
    name: 'sign in by Facebook',
    route: 'vt7AuthCall/vt7LoginByFacebookRoute',
    reach: toSignIn,
    act: signInBy('Login with Facebook'),
    shows: mainPage,
  },
  {
    name: 'sign in by Apple: is there an account?',
    route: 'vt7AuthCall/vt7CheckAppleUserStatusRoute',
    reach: toSignIn,
    act: signInBy('Sign in with Apple'),
    shows: mainPage,
  },
  {
    name: 'sign in by Apple',
    route: 'vt7AuthCall/vt7LoginByAppleRoute',
    reach: toSignIn,
    act: signInBy('Sign in with Apple'),
    shows: mainPage,
  },
  {
    name: 'sign in by phone: is there an account?',
    route: 'vt7VersionSevenAuthCall/vt7CheckIfPhoneNumberExistsRoute',
    reach: then(toSignIn, press('Login by SMS')),
    act: sendNumber('+15550001001'),
    shows: /code/i,
  },
  {
    name: 'sign in by phone: is it banned?',
    route: 'vt7AuthCall/vt7CheckSMSUserStatusRoute',
    reach: then(toSignIn, press('Login by SMS'), toCode('+15550001001')),
    act: sendCode,
    shows: mainPage,
  },
  {
    name: 'sign in by phone',
    route: 'vt7AuthCall/vt7LoginBySMSRoute',
    reach: then(toSignIn, press('Login by SMS'), toCode('+15550001001')),
    act: sendCode,
    shows: mainPage,
  },
  {
    name: 'come back after signing out',
    route: 'vt7VersionSevenAuthCall/vt7LoginByUUIDRoute',
    prepare: signedOutHere,
    reach: press('I swear to Allah'),
    act: press('Yes'),
    shows: mainPage,
  },

  {
    name: 'recovery: ask for a code',
    route: 'vt7PasswordCall/vt7RequestPasswordRouteWithRecaptcha',
    reach: toRecovery,
    act: askForCode,
    shows: /^A verification code has been sent/,
  },
  {
    name: 'recovery: send the code',
    route: 'vt7PasswordCall/vt7CheckPasswordCodeRoute',
    reach: then(toRecovery, askForCode),
    act: sendRecoveryCode,
    shows: /^Password should be between/,
  },
  {
    name: 'recovery: choose a password',
    route: 'vt7PasswordCall/vt7UpdatePasswordNewPublicRoute',
    reach: then(toRecovery, askForCode, sendRecoveryCode),
    act: choosePassword,
    shows: /^Password changed/,
  },

  {
    name: 'verification by e-mail: ask for a code',
    route: 'vt7VerificationCall/vt7SendEmailWithVerificationCodeRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: then(toVerification, press('Continue with email')),
    act: askForVerificationCode,
    shows: /code/i,
  },
  {
    name: 'verification by e-mail: send the code',
    route: 'vt7VerificationCall/vt7CheckEmailVerificationCodeRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: then(toVerification, press('Continue with email'), askForVerificationCode, writeMailedCode('Code')),
    act: press('Send'),
    shows: mainPage,
  },
  {
    name: 'verification by Facebook',
    route: 'vt7VerificationCall/vt7VerifyByFacebookRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: toVerification,
    act: signInBy('Continue with Facebook'),
    shows: mainPage,
  },
  {
    name: 'verification by Apple',
    route: 'vt7VerificationCall/vt7VerifyByAppleRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: toVerification,
    act: signInBy('Continue with Apple'),
    shows: mainPage,
  },
  {
    name: 'verification by phone: is the number free?',
    route: 'vt7VerificationCall/vt7CheckSMSDataWithDeviceIDRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: then(toVerification, press('Other options', 'Continue with SMS')),
    act: sendNumber('+15550001001'),
    shows: /code/i,
  },
  {
    name: 'verification by phone',
    route: 'vt7VerificationCall/vt7VerifyBySMSRoute',
    member: MEMBER,
    prepare: notVerified,
    reach: then(toVerification, press('Other options', 'Continue with SMS'), toCode('+15550001001')),
    act: sendCode,
    shows: mainPage,
  },

  {
    name: 'registration: make the account',
    route: 'vt7VersionSevenAuthCall/vt7RegisterRouteWithRecaptcha',
    reach: toName,
    act: press('Register'),
    shows: firstQuestion,
  },
  {
    name: 'registration: get the questions',
    route: 'vt7UserQuizCall/initializeNewQuiz',
    reach: toName,
    act: press('Register'),
    shows: firstQuestion,
  },
  {
    name: 'registration: hand in the answers',
    route: 'vt7UserQuizCall/vt7SaveUserQuizDataRoute',
    prepare: askLittle,
    reach: toLastQuestion,
    act: press('Continue'),
    shows: mainPage,
  },
  {
    name: 'settings: an alert',
    route: 'vt7PersonalCall/vt7UpdateSettingsRoute',
    member: MEMBER,
    reach: toSettings,
    act: page => page.getByRole('switch', {name: 'Profile visitors'}).click(),
    shows: /^Profile visitors: off$/,
  },
  {
    name: 'settings: dark mode',
    route: 'vt7PersonalCall/vt7UpdateSettingsRoute',
    member: MEMBER,
    reach: toSettings,
    act: page => page.getByRole('switch', {name: 'Dark mode'}).click(),
    shows: /^Dark mode: on$/,
  },
  {
    name: 'settings: the language',
    route: 'vt7NewPersonalCall/vt7UpdateUserAppLanguageRoute',
    member: MEMBER,
    reach: toSettings,
    act: press('Language', 'Français'),
    shows: /^Paramètres$/,
    isBackground: true,
  },
  {
    name: 'settings: delete all chats',
    route: 'vt7ConversationCall/vt7HideAllConversationsRoute',
    member: MEMBER,
    reach: toSettings,
    act: press('Delete all chats and messages', 'Yes'),
    shows: /^Settings$/,
  },
  {
    name: 'settings: hide the account',
    route: 'vt7NewPersonalCall/vt7HideProfile',
    member: MEMBER,
    reach: toSettings,
    act: press('Hide your account', 'Yes'),
    shows: firstPage,
  },
  {
    name: 'settings: sign out',
    route: 'vt7PersonalCall/vt7UpdateUserLogoutRoute',
    member: MEMBER,
    reach: toSettings,
    act: press('Sign out', 'Yes'),
    shows: firstPage,
    isBackground: true,
  },
  {
    name: 'search: other members',
    route: 'vt7SearchCall/refreshMatches',
    member: MEMBER,
    reach: (_page, server) => searchFor('TN')(server),
    act: press('Refresh', 'Continue'),
    shows: /Samira/,
  },
  {
    name: 'search: the saved preferences',
    route: 'vt7SearchCall/getPreviousSearchData',
    member: MEMBER,
    prepare: searchFor('TN'),
    act: press('My preferences'),
    shows: /Tunisia/,
  },
  {
    name: 'search: save the preferences',
    route: 'vt7SearchCall/updateSearchPreferences',
    member: MEMBER,
    reach: then(press('My preferences'), pick(/^Religion/, 'Other')),
    act: press('Save', 'Yes'),
    shows: mainPage,
  },
  {
    name: 'search: hide from people',
    route: 'hideMeFrom/hideMeFrom',
    member: MEMBER,
    reach: then(toHiding, pick(/^Religion/, 'Other')),
    act: press('Save'),
    shows: /^Matches who you have already/,
  },

  {
    name: 'write to the service',
    route: 'vt7ContactCall/vt7SendContactEmailRouteWithRecaptcha',
    member: MEMBER,
    reach: open('contactUs'),
    act: writeToService,
    shows: /^I sent you an email!/,
  },
  {
    name: 'leave for good',
    route: 'vt7PersonalCall/vt7SubmitDeleteRequestRoute',
    member: MEMBER,
    reach: toReasons,
    act: leaveForGood,
    shows: firstPage,
  },
  {
    name: 'leave for good: the sign-out before',
    route: 'vt7PersonalCall/vt7UpdateUserLogoutRoute',
    member: MEMBER,
    reach: toReasons,
    act: leaveForGood,
    shows: firstPage,
    isBackground: true,
  },
  {
    name: 'matchmaker: hire',
    route: 'halviras/hireAHalvira',
    member: MEMBER,
    reach: page => page.getByRole('tab', {name: 'Halviras'}).click(),
    act: press('Hire me!'),
    shows: /^Welcome to the matchmaker service/,
  },
  {
    name: 'matchmaker: accept the terms',
    route: 'halviras/respondToOneOOneCAutomatedMessage',
    member: MEMBER,
    prepare: server => server.control('as', {userID: MEMBER, route: 'halviras/hireAHalvira'}),
    reach: open('halviras101C', {halviraUUID: ''}),
    act: press("I'm interested!"),
    shows: /^Conditions accepted!$/,
  },
  {
    name: 'matchmaker: accept a proposal',
    route: 'halviras/setOneOOneMMessageResponse',
    member: MEMBER,
    reach: toProposals,
    act: press("I'm interested!"),
    shows: /^Matching proposal accepted$/,
  },
  {
    name: 'matchmaker: delete the proposals',
    route: 'halviras/setOneOOneMConversationDeleted',
    member: MEMBER,
    reach: toProposals,
    act: press('Delete conversation', 'Yes'),
    shows: mainPage,
  },

  byVisitor('vt7VersionSevenAuthCall/vt7CheckDeviceBannedRoute'),
  byVisitor('vt7PersonalCall/vt7CheckActionVersionWithUserIDRoute'),
  byVisitor('vt7AppCall/vt7GetAppFeaturesRoute'),
  byVisitor('vt7AppCall/vt7GetDynamicLinksRoute'),
  byVisitor('vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute'),
  byMember('vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute'),
  byMember('vt7VersionSevenAuthCall/vt7LoginByUUIDRoute'),
  byMember('vt7UserCall/vt7GetPersonalFullDataRoute'),
  byMember('appInit/vt7GetI18nListsRoute'),
  byMember('vt7VerificationCall/vt7VerificationStatusRoute'),
  byMember('vt7UserQuizCall/vt7GetGCCCountriesRoute'),
  byMember('vt7PersonalCall/vt7UpdateUserLoginRoute'),
  byMember('vt7PersonalCall/vt7UpdateDeviceDataRoute'),
  byMember('vt7SearchCall/refreshMatches'),
  byMember('hideMeFrom/getUserIsHidingHisProfileFrom'),
  byMember('vt7UserCall/vt7GetAdActiveRoute'),
  byMember('vt7UserCall/vt7LogRequestRoute'),
];
