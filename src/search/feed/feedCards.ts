import {session} from '../../core/session';
import {findText} from '../../i18n/AppTranslations';
import {feedCardButtons, feedCardTexts} from '../../i18n/texts/feedCardTexts';
import type {IconName} from '../../ui/icons/Icon';
import type {ImageName} from '../../ui/pictures/vt7Images';
import type {ColorName} from '../../ui/theme/colors';

/** A name that this version doesn't know stands for itself. A space after a line break would push that line in. */
export const getCardText = (cardKey: string) => findText(feedCardTexts, cardKey, session.gender).replace('\n ', '\n');
export const getCardButtonText = (cardKey: string) =>
  cardKey in feedCardTexts && !(cardKey in feedCardButtons) ? 'N/A' : findText(feedCardButtons, cardKey, session.gender);

type CardIcon = {icon: IconName; color?: ColorName} | {picture: ImageName};

const icons: Record<string, CardIcon> = {
  CC_SET_PREF: {icon: 'PREFERENCES'},
  CC_HIDE_ME: {icon: 'HIDE_ME'},
  CC_REPLY_MESSAGES: {icon: 'REQUEST'},
  CC_OWN_DESC_TWO: {icon: 'CHAT_BUBBLE'},
  CC_ADD_PICTURE_TWO: {icon: 'IMAGE'},
  CC_PEER_DESC_TWO: {icon: 'PARTNER'},
  CC_TIP1: {icon: 'CANCEL'},
  CC_TIP2: {icon: 'RATING'},
  CC_TIP3: {icon: 'CHAT_BUBBLE'},
  CC_TIP4: {icon: 'STAR'},
  CC_TIP5: {picture: 'HalviraCCIcon'},
  CC_TIP6: {picture: 'HalviraBrideCCIcon'},
  CC_TIP7: {picture: 'HalviraCsrCCIcon'},
  CC_TIP8: {icon: 'CHAT_BUBBLE'},
  CC_TIP9: {picture: 'HalviraCCIcon'},
  CC_TIP10: {icon: 'CHAT_BUBBLE'},
  CC_TIP11: {icon: 'HEART'},
  CC_TIP12: {icon: 'FACE_ID'},
  CC_TIP13: {icon: 'CHAT_BUBBLE'},
};

/** Women are told to report, men to behave. */
export const getCardIcon = (cardKey: string): CardIcon | undefined =>
  cardKey === 'CC_TIP2' && session.isFemale ? {icon: 'WARNING_TRIANGLE', color: 'PINK'} : icons[cardKey];
