import {getLocationStore} from '../../profiles/own/LocationModel';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {getModalStore} from '../../shell/popups/ModalModel';
import {askYesOrNo} from '../../shell/popups/notices';
import {getCitySearchStore} from '../city/CitySearchStore';
import {getHideMyProfileFromStore} from '../hideMe/HideMyProfileFromStore';
import {getSearchStore, type SearchStore} from './SearchStore';
import {updatePreferences} from './savedPreferences';

/** The page first: it shows whichever half the store names. */
export const openSearchPreferences = (half: SearchStore['activeComponent']) => {
  void getNavigationStore().toPage('searchPreferencesAndHideMeFrom', {}, false);
  getSearchStore().setActiveComponent(half);
};

const askToLeaveUnsaved = (save: () => Promise<unknown>) =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      modalActionType: 'PREFERENCES_NOT_SAVED',
      modalImage: 'ATTENTION',
      title: 'POP_UP_PREFERENCES_NOT_SAVED',
      subtitle: '',
      action: save,
      actionText: '',
      withClose: false,
      hasContactUs: false,
    },
  });

const askToSave = () =>
  askYesOrNo({kind: 'SAVE', image: 'SAVE', title: 'POP_UP_SET_PREFERENCES', onYes: updatePreferences, isYesFirst: true});

/** A distance is counted from where the member is: without a position there is none to search by. */
export const promptForGpsOnDistanceApartClosed = async () => {
  const store = getSearchStore();
  if (store.currentDistanceApart === -1 || store.isSearchByDistanceEnabled) return;
  await getGlobalStore().coverWhile(async () => {
    const {latitude, longitude} = await getLocationStore().setLocationFromGPS('SOCIAL');
    if (latitude !== 0 || longitude !== 0) return;
    store.clearCurrentState('DISTANCE_APART');
    await getLocationStore().tellNotFound();
  });
};

/**
 * Leaves the page, unless something isn't saved: then the half that holds it shows.
 * What has just been saved, or is on its way to the server, needs no question.
 */
export const leavePreferences = (saved?: SearchStore['activeComponent']) => {
  const {isSearchPreferencesChanged, isUpdatePreferencesLoading, setActiveComponent} = getSearchStore();
  const {hideMyProfileFromSubmitDisabled, hideMeFromLoading, submitHideMeFrom} = getHideMyProfileFromStore();
  // Whoever believes to be hidden must be.
  if (saved !== 'HIDE_ME' && !hideMyProfileFromSubmitDisabled && !hideMeFromLoading) {
    setActiveComponent('HIDE_ME');
    return askToLeaveUnsaved(submitHideMeFrom);
  }
  if (saved !== 'PREFERENCES' && isSearchPreferencesChanged && !isUpdatePreferencesLoading) {
    setActiveComponent('PREFERENCES');
    return askToLeaveUnsaved(updatePreferences);
  }
  return getNavigationStore().toPrevPage();
};

/** From an editor to the list, which keeps the choice; from the list to the page before. */
export const onSearchModelBackPress = async () => {
  const store = getSearchStore();
  const editor = store.currentState;
  if (editor === '') return leavePreferences();
  if (editor === 'DISTANCE_APART') await promptForGpsOnDistanceApartClosed();
  // Whoever presses again waits no longer: the city arrives on the list.
  if (editor === 'CITY' && !getCitySearchStore().isLoading) await getCitySearchStore().onSavePress();
  if (store.currentState === editor) store.setCurrentSearchState('', 'PREFERENCES');
};

export const onSaveButtonPress = () => (getSearchStore().currentState === '' ? askToSave() : onSearchModelBackPress());

/** The way back of the header's arrow and of the phone's button. */
export const leavePreferencesStep = () =>
  getSearchStore().activeComponent === 'PREFERENCES' ? onSearchModelBackPress() : getHideMyProfileFromStore().onBackPress();
