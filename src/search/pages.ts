import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {unbuilt} from '../shell/navigation/UnbuiltPage';

export type SearchPages = {
  mainSearchTab: {screen?: string} | undefined;
  searchPreferencesAndHideMeFrom: NoParams;
};

export const searchPages: PageTable<SearchPages> = {
  // TODO(search): the home feed
  mainSearchTab: {
    screen: unbuilt({page: 'main', title: 'MAIN_PAGE', leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false}),
    edges: WHITE_EDGES,
  },
  // TODO(search): the search preferences; `onBack`: onSearchModelBackPress of the SearchStore for "PREFERENCES", the HideMyProfileFromStore's main list for "HIDE_ME"
  searchPreferencesAndHideMeFrom: {
    screen: unbuilt({page: 'searchPreferencesAndHideMeFrom', title: 'PREFERENCES', leftButtons: 'preferencesAndHideMeBackButton'}),
    edges: WHITE_EDGES,
  },
};
