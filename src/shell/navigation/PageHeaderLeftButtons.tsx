import type {ComponentType} from 'react';
import {View} from 'react-native';
import {getKeyBoardStore} from '../../messaging/KeyBoardModel';
import {getPersonalStore} from '../../profiles/PersonalStore';
import {getConditionsStore} from '../../settings/ConditionModel';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getModalStore} from '../popups/ModalModel';
import {getNavigationStore} from './Navigation';
import {OwnPictureButton} from './OwnPictureButton';

export type LeftButtons =
  '' | 'profile' | 'profileBackButton' | 'preferencesAndHideMeBackButton' | 'backButton' | 'verification' | 'backButtonConditions';

/** Whatever goes wrong, the member gets away from the page. */
const onBackPress = async () => {
  try {
    await getNavigationStore().toPrevPage();
  } catch {
    await getNavigationStore().toPage('mainSearchTab', {screen: 'mainSearchTab'}, false);
  }
};

const HeaderBackArrow = withLiteObserverAndTheme<{onPress: () => void}>(function HeaderBackArrow({theme, onPress}) {
  return <BackArrowButton onPress={onPress} headerSize={theme.getHvHeaderSize('SOCIAL')} color={theme.newHvColors.PURPLE} />;
});

const PlainBackButton = () => <HeaderBackArrow onPress={onBackPress} />;

const askToDropChanges = () =>
  getModalStore().openPopUp({
    modalType: 'QUESTION_MODAL',
    isClosable: true,
    QUESTION_MODAL_OPTIONS: {
      modalQuestionType: 'WARN',
      modalImage: 'CANCEL',
      title: 'CONFIRM_EDIT_PROFILE_CANCEL',
      subtitle: '',
      acceptText: 'POP_UP_YES',
      rejectText: 'POP_UP_NO',
      acceptAction: getPersonalStore().cancelProfileEdit,
      hasContactUs: false,
    },
  });

/** While the profile is edited, it ends the editing and stays on the page. */
const EditProfileBackButton = () => {
  const onPress = () => {
    const personal = getPersonalStore();
    if (!personal.isEditing) void onBackPress();
    else if (personal.hasEditedProfile) askToDropChanges();
    else personal.setIsEditing(false);
  };
  return <HeaderBackArrow onPress={onPress} />;
};

const PreferencesBackButton = () => {
  getKeyBoardStore().hideKeyboard();
  // TODO(search): onSearchModelBackPress of the SearchStore or onBackPress of the HideMyProfileFromStore, by activeComponent
  return <HeaderBackArrow onPress={onBackPress} />;
};

const leaveConditions = async () => {
  await onBackPress();
  if (getConditionsStore().placeEnteredFrom === 'PICTURE') getNavigationStore().navigateToPictureAlbum(false);
};

const ConditionsBackButton = () => <HeaderBackArrow onPress={leaveConditions} />;

export const EmptyHeaderSlot = withLiteObserverAndTheme(function EmptyHeaderSlot({theme}) {
  return <View style={{width: 19 * theme.childX, height: theme.getHvHeaderSize('SOCIAL')}} />;
});

const buttons: Record<LeftButtons, ComponentType> = {
  '': EmptyHeaderSlot,
  profile: OwnPictureButton,
  profileBackButton: EditProfileBackButton,
  preferencesAndHideMeBackButton: PreferencesBackButton,
  backButton: PlainBackButton,
  verification: PlainBackButton,
  backButtonConditions: ConditionsBackButton,
};

export const PageHeaderLeftButtons = ({leftButtons}: {leftButtons: LeftButtons}) => {
  const Buttons = buttons[leftButtons];
  return <Buttons />;
};
