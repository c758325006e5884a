import {useEffect} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {MAX_NUMBER_OF_ACTIVE_PICTURES} from '../../config/constants';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {askYesOrNo} from '../../shell/popups/notices';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {ZoomablePager} from '../../ui/pictures/ZoomablePager';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {AlbumHeader} from './AlbumHeader';
import type {UserImageItem} from './AlbumPictureEntry';
import {getAlbumStore} from './AlbumStore';
import {getAlbumStoreState} from './AlbumStoreState';
import {PictureCounter} from './PictureCounter';
import {UserAvatar} from './UserAvatar';
import {useAlbum} from './useAlbum';

const PULSE = 2000;
const PULSES = 100;

const PictureLimitWarning = withLiteObserverAndTheme(function PictureLimitWarning({theme}) {
  const {childX, childY, newHvColors} = theme;
  const box = {
    width: 90 * childX,
    minHeight: 14 * childY,
    borderRadius: 11 * childX,
    justifyContent: 'center',
    gap: 1.1 * childX,
    backgroundColor: newHvColors.BABY_PINK,
  } as const;
  const look = {fontSize: 3.3, fontFamily: 'REGULAR', color: newHvColors.PINK, textAlign: 'center', numberOfLines: 3} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={box}>
      <FlexBox fDirection="column" fAlign="center" style={{width: 77 * childX}}>
        <ThemedText {...look}>
          {AppTranslations.getWithExtraData('IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_TITLE', String(MAX_NUMBER_OF_ACTIVE_PICTURES))}
        </ThemedText>
        <ThemedText {...look}>{AppTranslations.get('IMAGE_UPLOAD_ERROR_EXCEED_LIMIT_BODY')}</ThemedText>
      </FlexBox>
      <Icon name="WARNING_TRIANGLE" size={6 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

/** Where the review of an own picture stands. Of others' pictures only approved ones are here. */
const PictureStatusIcon = withLiteObserverAndTheme<{isAccepted: string}>(function PictureStatusIcon({theme, isAccepted}) {
  const {unitX, newHvColors} = theme;
  if (isAccepted === 'Y') return null;
  const isRejected = isAccepted === 'N';
  return (
    <View style={[StyleSheet.absoluteFill, {alignItems: 'center', justifyContent: 'center'}]}>
      <Icon
        name={isRejected ? 'CLOSE' : 'CLOCK'}
        size={25 * unitX}
        color={isRejected ? newHvColors.PINK : newHvColors.GRAY_STROKE}
        reversed={false}
      />
    </View>
  );
});

const getStatusText = (isAccepted: string) => {
  if (isAccepted === 'Y') return AppTranslations.get('THIS_PICTURE_IS_ACCEPTED');
  return AppTranslations.get(isAccepted === 'N' ? 'THIS_PICTURE_IS_REJECTED' : 'THIS_PICTURE_IS_PENDING');
};

const PicturePage = withLiteObserverAndTheme<{picture: UserImageItem; userUUID: string}>(function PicturePage({theme, picture, userUUID}) {
  const {childX, childY, newHvColors} = theme;
  const {imageURL, isAccepted} = picture;
  const album = getAlbumStore({userUUID});
  useEffect(() => void album.getCurrentImageToShow(imageURL), [album, imageURL]);
  const address = album.getPictureOnPhone(imageURL);
  const size = {width: 108 * childX, height: 108 * childY};
  if (!address)
    return <AnimatedBox type="OPACITY" duration={PULSE} iterations={PULSES} style={{...size, backgroundColor: newHvColors.GREEN}} />;
  return (
    <View style={size}>
      <Image key={address} source={{uri: address}} resizeMode="contain" style={size} aria-label={AppTranslations.get('PHOTOS_TITLE')} />
      <PictureStatusIcon isAccepted={isAccepted} />
    </View>
  );
});

type Props = {userID: number; userUUID: string; onPress: () => void};

/** All pictures of one member, a page each. The owner also adds and deletes. */
export const AlbumViewer = withLiteObserverAndTheme<Props>(function AlbumViewer({theme, userID, userUUID, onPress}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  const album = useAlbum(userID, userUUID);
  const {currentIndex, isAlbumLoading, isAddPictureEnabled, setIndex} = getAlbumStoreState();
  const isPersonal = userID === session.userID;
  const {userImages} = album;
  const index = Math.min(currentIndex, userImages.length - 1);
  const shown = userImages[index];
  const askToDelete = () =>
    shown &&
    askYesOrNo({
      title: 'POP_UP_QUESTION_DELETE_IMAGE',
      image: 'ATTENTION',
      onYes: () => void album.deleteImage(userID, shown.imageID),
    });
  const area = {width: 108 * childX, height: 108 * childY};
  return (
    <View style={[StyleSheet.absoluteFill, {alignItems: 'center', overflow: 'hidden', backgroundColor: newHvColors.BACKGROUND}]}>
      <AlbumHeader onPress={onPress} onDelete={isPersonal && shown ? askToDelete : undefined} showAddPicture={isPersonal} />
      <Spacer top={3.8 * unitY} />
      {isPersonal && !isAddPictureEnabled ? <PictureLimitWarning /> : <View style={{height: 14 * childY}} />}
      <Spacer top={3.8 * unitY} />
      <View style={{...area, alignItems: 'center', justifyContent: 'center'}}>
        {!isAlbumLoading && !shown && <UserAvatar type="FULL_PICTURE" userID={userID} isPersonal={isPersonal} />}
        {!isAlbumLoading && shown && (
          <>
            <ZoomablePager
              data={userImages}
              keyExtractor={({imageID}) => String(imageID)}
              size={area}
              onShow={setIndex}
              renderPicture={picture => <PicturePage picture={picture} userUUID={userUUID} />}
            />
            <FlexBox
              fDirection="row"
              fAlign="center"
              style={{position: 'absolute', top: 0, width: 96 * childX, height: 15 * childY, justifyContent: 'flex-end'}}
            >
              <PictureCounter>{`${index + 1} / ${userImages.length}`}</PictureCounter>
            </FlexBox>
          </>
        )}
      </View>
      <Spacer top={2 * unitY} />
      {isPersonal && !isAlbumLoading && shown && (
        <ThemedText fontSize={4.4} fontFamily="MEDIUM" color={newHvColors.NAVY} textAlign="center" style={{width: 99 * unitX}}>
          {getStatusText(shown.isAccepted)}
        </ThemedText>
      )}
      <LoadingOverlay show={isAlbumLoading} />
    </View>
  );
});
