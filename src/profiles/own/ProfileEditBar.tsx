import {askYesOrNo} from '../../shell/popups/notices';
import {SaveCancelBar} from '../../ui/buttons/SaveCancelBar';
import {withLiteObserver} from '../../ui/theme/observers';
import {endProfileEdit} from './endProfileEdit';
import {getPersonalStore} from './PersonalStore';
import {submitProfileEdit} from './saveProfileEdit';

const save = () => {
  if (!getPersonalStore().hasEditedProfile) endProfileEdit();
  else askYesOrNo({title: 'CONFIRM_EDIT_PROFILE_SUBMIT', image: 'SAVE', kind: 'SAVE', onYes: submitProfileEdit, isYesFirst: true});
};

/** Ends the editing of the profile, with or without the changes. */
export const ProfileEditBar = withLiteObserver(function ProfileEditBar() {
  return getPersonalStore().isEditing ? <SaveCancelBar onSave={save} onCancel={endProfileEdit} /> : null;
});
