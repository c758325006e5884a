import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {HomeFeedTab} from './feed/HomeFeedTab';
import {getHideMyProfileFromStore} from './hideMe/HideMyProfileFromStore';
import {leavePreferencesStep} from './preferences/preferencesSteps';
import {SearchPreferencesAndHideMeFrom} from './preferences/SearchPreferencesAndHideMeFrom';
import {getSearchStore} from './preferences/SearchStore';

export type SearchPages = {
  mainSearchTab: {screen?: string} | undefined;
  searchPreferencesAndHideMeFrom: NoParams;
};

export const searchPages: PageTable<SearchPages> = {
  mainSearchTab: {screen: () => HomeFeedTab, edges: WHITE_EDGES},
  searchPreferencesAndHideMeFrom: {
    screen: () => SearchPreferencesAndHideMeFrom,
    getStep: () => getSearchStore().currentState || getHideMyProfileFromStore().hideMeFromState,
    edges: WHITE_EDGES,
    onBack: () => {
      void leavePreferencesStep();
      return true;
    },
  },
};
