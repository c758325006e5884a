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

/** Preferences are asked about until they are saved, Hide me once for each choice that could be saved. */
const leave = () => {
  const {hideMeFromInitialState, visit} = getHideMyProfileFromStore();
  if (hideMeFromInitialState) visit.settle();
  return getNavigationStore().toPrevPage();
};

const askToLeaveUnsaved = (save: () => Promise<unknown>, rejectAction: () => Promise<unknown>) =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      modalActionType: 'PREFERENCES_NOT_SAVED',
      modalImage: 'ATTENTION',
      title: 'POP_UP_PREFERENCES_NOT_SAVED',
      subtitle: '',
      action: save,
      rejectAction,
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
    store.visit.adjust(() => store.clearCurrentState('DISTANCE_APART'));
    await getLocationStore().tellNotFound();
  });
};

/** Whoever believes to be hidden must be: that half comes first. */
const findUnsavedHalf = () => {
  if (getHideMyProfileFromStore().isUnsaved()) return 'HIDE_ME';
  return getSearchStore().isUnsaved() ? 'PREFERENCES' : undefined;
};

/** Leaves the page, unless something isn't saved: then the half that holds it shows. */
export const leavePreferences = () => {
  const half = findUnsavedHalf();
  if (!half) return leave();
  getSearchStore().setActiveComponent(half);
  if (half === 'HIDE_ME') return askToLeaveUnsaved(getHideMyProfileFromStore().submitHideMeFrom, leave);
  return askToLeaveUnsaved(updatePreferences, getNavigationStore().toPrevPage);
};

let visits = 0;
export const endVisit = () => {
  visits++;
};

/** A save begins: gives how to leave after it, without a question. By then the member may have left, or opened an editor. */
export const beginSave = () => {
  const visit = visits;
  return () => (visit === visits ? leaveSaved() : undefined);
};

const leaveSaved = async () => {
  const {activeComponent, currentState, setActiveComponent} = getSearchStore();
  const editor = activeComponent === 'PREFERENCES' ? currentState : getHideMyProfileFromStore().hideMeFromState;
  if (editor !== '' || getNavigationStore().currentPage !== 'searchPreferencesAndHideMeFrom') return;
  const half = findUnsavedHalf();
  if (half) setActiveComponent(half);
  else await leave();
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
