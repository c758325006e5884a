import {session} from '../../core/session';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {getPeerStore} from '../peers/PeerStore';

/** What lies behind a member's avatar, and in the place of a picture that is on its way. */
export const getMemberColor = ({newHvColors}: ThemeData, userID: number, isPersonal: boolean) => {
  const gender = isPersonal ? session.gender : getPeerStore(userID).peerProfile.basic_info?.gender;
  return gender === 'm' ? newHvColors.LAVENDER_PURPLE : newHvColors.BLUSH_PINK;
};
