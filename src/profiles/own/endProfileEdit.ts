import {askYesOrNo} from '../../shell/popups/notices';
import {getPersonalStore} from './PersonalStore';

const askToDropChanges = () =>
  askYesOrNo({title: 'CONFIRM_EDIT_PROFILE_CANCEL', image: 'CANCEL', onYes: getPersonalStore().resetProfileEdit, isYesFirst: true});

/**
 * What a way back does while the own profile is edited: the member stays on the page, and changes aren't dropped unasked.
 * Answers whether it took the step: from changes that are on their way to the server it leads back like any other.
 */
export const endProfileEdit = () => {
  const {isEditing, isSaving, hasEditedProfile, setIsEditing} = getPersonalStore();
  if (!isEditing || isSaving) return false;
  if (hasEditedProfile) askToDropChanges();
  else setIsEditing(false);
  return true;
};
