import {AppTranslations} from '../../i18n/AppTranslations';
import {askYesOrNo} from '../../shell/popups/notices';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {endProfileEdit} from './endProfileEdit';
import {getPersonalStore} from './PersonalStore';
import {submitProfileEdit} from './saveProfileEdit';

const save = () => {
  if (!getPersonalStore().hasEditedProfile) return endProfileEdit();
  askYesOrNo({title: 'CONFIRM_EDIT_PROFILE_SUBMIT', image: 'SAVE', kind: 'SAVE', onYes: submitProfileEdit, isYesFirst: true});
};

/** Ends the editing of the profile, with or without the changes. */
export const ProfileEditBar = withLiteObserverAndTheme(function ProfileEditBar({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  if (!getPersonalStore().isEditing) return null;
  const bar = {
    position: 'absolute',
    bottom: 0,
    width: 108 * unitX,
    height: 21.5 * unitY,
    paddingHorizontal: 4.4 * unitX,
    justifyContent: 'space-between',
    backgroundColor: newHvColors.WHITE,
  } as const;
  const button = {type: 'PRIMARY', size: 'NEW_MINI', isEnabled: true} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={bar}>
      <Button {...button} PRIMARY={{subType: 'REJECT'}} text={AppTranslations.get('CANCEL')} onPress={endProfileEdit} />
      <Button {...button} PRIMARY={{subType: 'ACCEPT'}} text={AppTranslations.get('SAVE')} onPress={save} />
    </FlexBox>
  );
});
