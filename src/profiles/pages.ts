import {delay} from '../core/delay';
import {getGlobalStore} from '../shell/GlobalStore';
import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {OwnAlbumPage} from './album/AlbumOverlay';
import {getAlbumStoreState} from './album/AlbumStoreState';
import {endProfileEdit} from './own/endProfileEdit';
import {Personal} from './own/Personal';
import {getPersonalStore} from './own/PersonalStore';
import {requireMyProfile} from './own/requireMyProfile';
import {Profile} from './peers/Profile';

export type ProfilesPages = {
  personal: NoParams;
  profile: {userID: number; userUUID: string};
  picture: NoParams;
};

const markProfileShown = async (isShown: boolean) => {
  const name = isShown ? 'TO_RENDER_BUTTON_ENTER' : 'TO_RENDER_BUTTON_LEAVE';
  await delay(isShown ? 150 : 100, name);
  getGlobalStore().setInProfile(isShown);
};

export const profilesPages: PageTable<ProfilesPages> = {
  personal: {
    screen: () => Personal,
    edges: WHITE_EDGES,
    onEnter: () => {
      getPersonalStore().setIsInProfile(true);
      return requireMyProfile();
    },
    onLeave: () => getPersonalStore().setIsInProfile(false),
    onBack: endProfileEdit,
    getStep: () => getPersonalStore().isEditing,
  },
  profile: {
    screen: () => Profile,
    edges: WHITE_EDGES,
    isPrivate: true,
    onEnter: () => markProfileShown(true),
    onLeave: () => markProfileShown(false),
  },
  picture: {
    screen: () => OwnAlbumPage,
    edges: WHITE_EDGES,
    isPrivate: true,
    onBack: () => {
      const {isAddPictureExpended, setAddPictureExpended} = getAlbumStoreState();
      setAddPictureExpended(false);
      return isAddPictureExpended;
    },
  },
};
