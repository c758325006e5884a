import {openErrorPopUp} from '../../shell/popups/notices';
import {getPersonalStore} from './PersonalStore';

/** For what a member without a name and answers can't do. False when the own profile can't be had now, which the member has been told. */
export const requireMyProfile = async () => {
  const isKnown = await getPersonalStore().hasMyProfile();
  if (!isKnown) openErrorPopUp();
  return isKnown;
};
