import type {TextKey} from '../../i18n/AppTranslations';
import {getCitySearchStore} from '../city/CitySearchStore';
import type {CriterionKey} from './criteria';
import {getSearchStore} from './SearchStore';

/** Why a criterion can't be used now; nothing while it can. */
export const getRowClickButtonKey = (key: CriterionKey): TextKey | undefined => {
  const {currentDistanceApart, isTribeAvailable, isSkinColorAvailable, isProfilePictureAvailable} = getSearchStore();
  const {isCitySearchSelected, isCitySelected, isLoading} = getCitySearchStore();
  if (key === 'PROFILE_PICTURE') return isProfilePictureAvailable ? undefined : 'ONLY_FOR_PICTURE_APPROVED_USERS';
  if (key === 'DISTANCE_APART' || key === 'RESIDENCE_COUNTRY') {
    // A city on its way would take back what is chosen here.
    if (isCitySearchSelected || (isLoading && isCitySelected)) return 'FILTER_NOT_AVAILABLE_IN_CITY';
    return key === 'RESIDENCE_COUNTRY' && currentDistanceApart !== -1 ? 'FILTER_NOT_AVAILABLE_IN_DISTANCE' : undefined;
  }
  const isOffered = (key !== 'TRIBE' || isTribeAvailable) && (key !== 'SKIN_COLOR' || isSkinColorAvailable);
  if (isOffered) return undefined;
  if (isCitySearchSelected) return 'FILTER_ONLY_AVAILABLE_IN_SELECTED_CITY';
  return currentDistanceApart === -1 ? 'FILTER_ONLY_AVAILABLE_IN_GCC_COUNTRIES' : 'FILTER_NOT_AVAILABLE_IN_DISTANCE';
};
