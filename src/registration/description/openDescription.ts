import {getPersonalStore, type PersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/Navigation';

/** Opens the editor of one of the member's two texts. */
export const openDescription = (chosen: PersonalStore['chosenDescription']) => {
  getPersonalStore().setChosenDescription(chosen);
  void getNavigationStore().toPage('description', {}, false);
};
