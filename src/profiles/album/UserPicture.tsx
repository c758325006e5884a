import {useEffect} from 'react';
import {Image} from 'react-native';
import {session} from '../../core/session';
import {FlexBox} from '../../ui/layout/FlexBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPeerStore} from '../peers/PeerStore';
import {getAlbumStore} from './AlbumStore';
import {getAvatarStyle, type PictureType} from './avatarStyles';
import {getMemberColor} from './memberColor';
import {UserAvatar} from './UserAvatar';
import {useAlbum} from './useAlbum';

type Props = {userID: number; userUUID: string; type: PictureType};

const PULSE = 2000;
const PULSES = 100;

/** `uri` is the picture's path on the server; what is drawn is its copy on this phone. */
const SinglePicture = withLiteObserverAndTheme<Props & {uri: string; isPersonal: boolean}>(function SinglePicture({
  theme,
  uri,
  userID,
  userUUID,
  type,
  isPersonal,
}) {
  const album = getAlbumStore({userUUID});
  useEffect(() => {
    if (uri) void album.getCurrentImageToShow(uri);
  }, [album, uri]);
  const {imageContainer, image} = getAvatarStyle(type, theme, uri !== '');
  const address = album.getPictureOnPhone(uri);
  const pending = {...image, backgroundColor: getMemberColor(theme, userID, isPersonal)};
  return (
    <FlexBox fDirection="row" fAlign="center" style={{...imageContainer, justifyContent: 'center', overflow: 'hidden'}}>
      {address ? (
        // Another picture is another view: a phone would keep drawing the last one until the next is read.
        <Image key={address} source={{uri: address}} style={image} />
      ) : (
        <AnimatedBox type="OPACITY" duration={PULSE} iterations={PULSES} style={pending} />
      )}
    </FlexBox>
  );
});

/** A member's newest picture that may be shown, or an avatar. Every picture of a member in the application is this one. */
export const UserPicture = withLiteObserverAndTheme<Props>(function UserPicture({userID, userUUID, type}) {
  const album = useAlbum(userID, userUUID);
  const isPersonal = userID === session.userID;
  const picture = album.userImages[0];
  const isAway = !isPersonal && !getPeerStore(userID).isPeerActive;
  if (isAway || (album.imagesReady && !picture)) return <UserAvatar type={type} userID={userID} isPersonal={isPersonal} />;
  return <SinglePicture type={type} userID={userID} userUUID={userUUID} uri={picture?.imageURL ?? ''} isPersonal={isPersonal} />;
});
