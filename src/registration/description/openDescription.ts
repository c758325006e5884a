import {getPersonalStore, type PersonalStore} from '../../profiles/own/PersonalStore';
import {requireMyProfile} from '../../profiles/own/requireMyProfile';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';

/** Opens the editor of one of the member's two texts. */
export const openDescription = async (chosen: PersonalStore['chosenDescription']) => {
  if (!(await requireMyProfile())) return;
  getPersonalStore().setChosenDescription(chosen);
  void getNavigationStore().toPage('description', {}, false);
};
