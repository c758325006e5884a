import {askYesOrNo} from '../../shell/popups/notices';
import {getPersonalStore} from './PersonalStore';

const askToDropChanges = () =>
  askYesOrNo({title: 'CONFIRM_EDIT_PROFILE_CANCEL', image: 'CANCEL', onYes: getPersonalStore().resetProfileEdit, isYesFirst: true});

/** What a way back does while the own profile is edited: the member stays on the page, and changes aren't dropped unasked. */
export const endProfileEdit = () => {
  const {hasEditedProfile, setIsEditing} = getPersonalStore();
  if (hasEditedProfile) askToDropChanges();
  else setIsEditing(false);
};
