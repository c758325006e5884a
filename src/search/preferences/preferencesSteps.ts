import {getLocationStore} from '../../profiles/own/LocationStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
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
      rejectAction: getNavigationStore().toPrevPage,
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

/** Asked is about the half that shows. What is on its way to the server needs no question. */
export const leaveHalf = (isUnsaved: boolean, save: () => Promise<unknown>) =>
  isUnsaved ? askToLeaveUnsaved(save) : getNavigationStore().toPrevPage();

let visits = 0;
export const endVisit = () => {
  visits++;
};

/** A save begins: gives how to leave after it, without a question. By then the member may have left. */
export const beginSave = () => {
  const visit = visits;
  return () => (visit === visits ? leaveSaved() : undefined);
};

/** The page stays while an editor is open, or while there is more to save. */
const leaveSaved = async () => {
  const {activeComponent, currentState, isUnsaved} = getSearchStore();
  const hideMe = getHideMyProfileFromStore();
  const isInUse = activeComponent === 'PREFERENCES' ? currentState !== '' || isUnsaved : hideMe.hideMeFromState !== '' || hideMe.isUnsaved;
  if (!isInUse && getNavigationStore().currentPage === 'searchPreferencesAndHideMeFrom') await getNavigationStore().toPrevPage();
};

/** From an editor to the list, which keeps the choice; from the list to the page before. */
export const onSearchModelBackPress = async () => {
  const store = getSearchStore();
  const editor = store.currentState;
  if (editor === '') return leaveHalf(store.isUnsaved, updatePreferences);
  if (editor === 'DISTANCE_APART') await promptForGpsOnDistanceApartClosed();
  // Whoever presses again waits no longer: the city arrives on the list.
  if (editor === 'CITY' && !getCitySearchStore().isLoading) await getCitySearchStore().onSavePress();
  if (store.currentState === editor) store.setCurrentSearchState('', 'PREFERENCES');
};

export const onSaveButtonPress = () => (getSearchStore().currentState === '' ? askToSave() : onSearchModelBackPress());

/** The way back of the header's arrow and of the phone's button. */
export const leavePreferencesStep = () =>
  getSearchStore().activeComponent === 'PREFERENCES' ? onSearchModelBackPress() : getHideMyProfileFromStore().onBackPress();
