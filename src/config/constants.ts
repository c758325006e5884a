// Durations are milliseconds, lengths of texts UTF-16 code units.

// Profile limits. Pick lists and registration stop one below the upper bound; sliders include it.
export const minAge = 18;
export const maxAge = 78;
export const minHeight = 120;
export const maxHeight = 220;
export const minWeight = 30;
export const maxWeight = 120;
export const minDistance = 10;
export const maxDistance = 500;

// Conversations
export const messagesCanSendInOneSided = 2;
export const maxTwoSidedConversationBeforeFemaleVerify = 5;
export const MESSAGE_BUBBLE_SIZE_THRESHOLD = 25;
export const MAX_INBOX_UNREAD_COUNT = 99;
export const inboxSidedUnreadCountLimit = 10;
export const inboxSidedNinePlusUnread = '9+';
export const inboxSidedLimit = 10;
/** In `unitY`, like the next three. */
export const conversationTextInputHeight = 20.23;
export const customKeyboardHeightInUnits = 76;
export const micKeyboardHeightInUnits = 50;
export const BLOCK_BANNER_HEIGHT = 26;
/** In `childX`, like the next two. */
export const voiceLineWidth = 45;
export const halvirasSentVoiceLineWidth = 45.2;
export const halvirasReceivedVoiceLineWidth = 36;
export const DURATION_FOR_VOICE_ANIMATION = {
  AFTER_FINISH_ANIMATION_DELETE_ANIMATION: 500,
  ON_CLOSE_CONVERSATION: 100,
  AFTER_FINISH_ANIMATION_ON_OPEN_CONVERSATION: 1000,
  AFTER_FINISH_ANIMATION_ON_SEND_ANIMATION: 1000,
} as const;
export const DELAY_FOR_VOICE_ANIMATION = {
  AFTER_FINISH_ANIMATION_DELETE_ANIMATION: 1000,
  AFTER_FINISH_ANIMATION_ON_OPEN_CONVERSATION: 300,
  AFTER_FINISH_ANIMATION_ON_SEND_ANIMATION: 1000,
  STOP_VOICE_RECORDING_ON_PERMISSION: 200,
} as const;
/** Recorders write some bytes before they hear anything. */
export const EMPTY_RECORDING_BYTES = 1024;
export const LONGEST_RECORDING = 120_000;
export const TIME_TO_ENABLE_PAN_RESPONDER = 3000;
export const EMAIL_REGEX = /[a-zA-Z0-9._-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,4}/;

// Matchmaker service
export const HALVIRAS_INBOX_ENTRY_SCORES = {'101C': 3, '101M': 2, '102': 1, '': 0} as const;
export const HALVIRAS_101_M_RESPONSES = {ACCEPT: 1, REJECT: 0} as const;
export const AUTOMATED_MESSAGE_RESPONSES = {
  TERMS: {PENDING: -1, REJECT: 0, ACCEPT: 1},
  MARRIAGE_TYPE: {PENDING: -1, REGULAR: 1, POLYGAMOUS: 2, MISYAR: 3},
} as const;
export const RECOMMENDED_BY_HALVIRA_SEARCH_TYPES: readonly string[] = ['graph_interests', 'graph_friends'];
export const COPIED_PROFILE_ID_DISABLED_DURARION = 6000;

// Lists and paging
export const notificationLimit = 20;
export const viewersLimit = 10;
export const matchesLimit = 10;
export const favoritesLimit = 10;
export const maxNumberOfFavorites = 10;
export const maximumNumberOfSavedProfiles = 100;
export const numberOfSavedProfilesToRemove = 10;
export const MAX_NUMBER_OF_ACTIVE_PICTURES = 10;

// Profile, registration and verification
export const desciptionMinimumLength = 25;
export const descriptionMaxLength = 250;
export const customEducationAnswersAgeThreshold1 = 20;
export const customEducationAnswersAgeThreshold2 = 22;
export const customEducationAnswersAgeThreshold3 = 25;
export const educationAgeThreshold1AnswersToHide: readonly string[] = ['3', '5', '6'];
export const educationAgeThreshold2AnswersToHide: readonly string[] = ['5', '6'];
export const educationAgeThreshold3AnswersToHide: readonly string[] = ['6'];
export const customWorkAnswersAge = 35;
export const workStudentAnswerID = '1';
export const workRetiredAnswerID = '5';
export const numberOfCompletedProfile = 4;
export const completedProfile = '4 / 4';
export const totalNumberOfPersonalProgress = ' / 4';
export const DEFAULT_COUNTRY_CREATED_FROM = 'DEFAULT';
export const DEFAULT_DATE = '1970-01-01';
export const VERIFICATION_NUMBER_MINIMUM_LENGTH = 3;

// Time, bans and sign-in errors
export const maximumPhoneTimeOffsetInHours = 24;
export const DEFAULT_TEMPORARY_BANNED_DAYS = 5;
/** Below this number a duration takes the singular word. */
export const singularNumberOfTime = 2;
export const errorFBLogin = 'User logged in as different Facebook user.';
export const errorFBLoginCore = 'different Facebook user';

// Notifications
export const notificationsToShowImage: readonly string[] = [
  'match_accept',
  'match_request',
  'match_reject',
  'text',
  'picture',
  'voice',
  'sticker',
  'halvobe_message',
  'viewer',
  'favorite',
  'notification',
];
export const typesThatShouldShowIfDataOnlyMale: readonly string[] = ['VISIT_PROFILE_DATA', 'REVEAL_PICTURE_DATA'];
export const typesThatShouldShowIfDataOnlyFemale: readonly string[] = ['REVEAL_PICTURE_DATA'];
export type OnboardingNotification = {onboardingNotificationKey: string; isActive: boolean};
export const DEFAULT_ONBOARDING_NOTIFICATION_DATA: readonly OnboardingNotification[] = [
  {onboardingNotificationKey: 'HIDE_ME_STATUS', isActive: true},
  {onboardingNotificationKey: 'PREFERENCE_STATUS', isActive: true},
  {onboardingNotificationKey: 'SETTINGS_STATUS', isActive: true},
  {onboardingNotificationKey: 'DARK_MODE_STATUS', isActive: true},
];

// Rating, advertising, layout and start screens
export const badReviewTextMinLength = 25;
export const badReviewTextMaxLength = 500;
export const inboxSidedCountToShowRateUs = 1;
export const CITY_SEARCH_INPUT_DEBOUNCE = 700;
export const IN_APP_UPDATES_ERRORS_TO_IGNORE: readonly string[] = ['ERROR_INSTALL_NOT_ALLOWED'];
/** Larger safe-area insets than this are taken for a misreading. */
export const maxInsetSize = 50;
export const lineHeightScalingiOS = 1.62;
/** A button text that ends with one of these needs room below. */
export const ARABIC_LETTERS_UI_ISSUES: readonly string[] = ['ح', 'ع', 'غ', 'خ', 'ج'];
export const SPLASH_SCREEN_DURATION = 4000;
export const SPLASH_SCREEN_LAUNCH_DELAY = 200;
export const SPLASH_SCREEN_WIDTH_AND_HEIGHT_ANIMATION_DURATION = 1000;
export const SPLASH_SCREEN_BORDER_RADIUS_ANIMATION_DURATION = 400;
export const SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DELAY = 1900;
export const SPLASH_SCREEN_TRANSLATE_Y_CIRCLE_ANIMATION_DURATION = 900;
export const SPLASH_SCREEN_EXITING_ANIMATION_DURATION = 300;
export const TUTORIAL_PAGE_ONE = 1;
export const TUTORIAL_PAGE_FOUR = 4;
