import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getPersonalStore} from './PersonalStore';

/** For what can't be done without a name and answers. False when the own profile can't be had now, which whoever still waits is told. */
export const requireMyProfile = async () => {
  const {currentPage} = getNavigationStore();
  const isKnown = await getPersonalStore().hasMyProfile();
  if (!isKnown && getNavigationStore().currentPage === currentPage) openErrorPopUp();
  return isKnown;
};
