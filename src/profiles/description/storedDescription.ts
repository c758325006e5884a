import {DescriptionStatusEnum} from '../../config/enumerations';
import {inputValidator} from '../../core/textChecks/validators';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getPersonalStore} from '../own/PersonalStore';
import {getPeerStore} from '../peers/PeerStore';

const findLanguage = (text: string) => {
  if (inputValidator.isTextNumbersOnly(text)) return AppTranslations.language;
  return inputValidator.isArabic(text) ? 'AR' : 'ENG';
};

/** How a description reads for its writer, or for others, who see only reviewed ones. */
export const getDescriptionProperties = (text: string, language: string | undefined, status: string, isOwnView: boolean) => {
  const {PINK, NAVY, GRAY_TEXT} = getTheme().getThemeData.newHvColors;
  const reviews: Partial<Record<string, {color: string; notice: 'DESCRIPTION_REJECTED' | 'DESCRIPTION_PENDING'}>> = {
    [DescriptionStatusEnum.REJECTED]: {color: PINK, notice: 'DESCRIPTION_REJECTED'},
    [DescriptionStatusEnum.PENDING]: {color: NAVY, notice: 'DESCRIPTION_PENDING'},
  };
  const review = reviews[status];
  if (review && !isOwnView) {
    return {description: AppTranslations.get(review.notice) as string, color: review.color, descriptionLanguage: AppTranslations.language};
  }
  const isKnown = language !== undefined && language !== 'LANG_NOT_SET';
  return {description: `"${text}"`, color: review?.color ?? GRAY_TEXT, descriptionLanguage: isKnown ? language : findLanguage(text)};
};

export const getDescriptionAccordingToPersonalOrPeer = (isOwnProfile: boolean, isPersonalDescription: boolean, userID: number) => {
  const profile = isOwnProfile ? getPersonalStore().myProfile : getPeerStore(userID).peerProfile;
  const {text, language, status} = profile[isPersonalDescription ? 'description' : 'peerDescription'] ?? {};
  return {initialDescription: text ?? '', initialLanguage: language ?? 'LANG_NOT_SET', initialStatus: status ?? 'NONE'};
};
