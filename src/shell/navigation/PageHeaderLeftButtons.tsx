import {type ComponentType, useEffect} from 'react';
import {View} from 'react-native';
import {endProfileEdit} from '../../profiles/own/endProfileEdit';
import {leavePreferencesStep} from '../../search/preferences/preferencesSteps';
import {getConditionsStore} from '../../settings/ConditionModel';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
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

const leaveProfile = () => endProfileEdit() || onBackPress();

const EditProfileBackButton = () => <HeaderBackArrow onPress={leaveProfile} />;

const PreferencesBackButton = () => {
  useEffect(() => getKeyBoardStore().hideKeyboard());
  return <HeaderBackArrow onPress={leavePreferencesStep} />;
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
