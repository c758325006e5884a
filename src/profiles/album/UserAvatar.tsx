import {session} from '../../core/session';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {type ImageName, vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from '../own/PersonalStore';
import {getAvatarStyle, type PictureType} from './avatarStyles';
import {getMemberColor} from './memberColor';

/** Whoever looks sees the other gender at a peer, and the own one at the own profile. */
const getAvatarName = (isPersonal: boolean, type: PictureType): ImageName => {
  const {isUserGCC, getIfProfileLoaded} = getPersonalStore();
  if (!isPersonal && getIfProfileLoaded() === 'LOADING') return 'LoadingGIF';
  const person = session.isFemale === isPersonal ? 'Female' : 'Male';
  const isSmall = isPersonal && type === 'SOCIAL_HEADER';
  return `NewAvatar${person}${isUserGCC ? 'GCC' : ''}${isSmall ? 'Small' : ''}`;
};

type Props = {type: PictureType; userID: number; isPersonal: boolean};

/** Stands for a member who has no picture to show. */
export const UserAvatar = withLiteObserverAndTheme<Props>(function UserAvatar({theme, type, userID, isPersonal}) {
  const {imageContainer, image} = getAvatarStyle(type, theme, false);
  const backgroundColor = getMemberColor(theme, userID, isPersonal);
  return (
    <FlexBox fDirection="row" fAlign="center" style={{...imageContainer, justifyContent: 'center', overflow: 'hidden', backgroundColor}}>
      <Vt7Image source={vt7Images[getAvatarName(isPersonal, type)]} style={image} resizeMode="contain" />
    </FlexBox>
  );
});
