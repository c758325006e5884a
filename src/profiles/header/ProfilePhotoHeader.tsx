import {View} from 'react-native';
import {isDefinedString} from '../../core/checks';
import {AppTranslations} from '../../i18n/AppTranslations';
import {FlexBox} from '../../ui/layout/FlexBox';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {DarkeningGradient} from '../../ui/pictures/DarkeningGradient';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAlbumStore} from '../album/AlbumStore';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {PictureCounter} from '../album/PictureCounter';
import {UserPicture} from '../album/UserPicture';
import {getPersonalStore} from '../own/PersonalStore';
import {PhotoTexts} from './PhotoTexts';
import {profileOf} from './profileOf';

type Props = {userID: number; userUUID: string; myProfile: boolean};

/** The picture at the top of a profile, and the way into the album. */
export const ProfilePhotoHeader = withLiteObserverAndTheme<Props>(function ProfilePhotoHeader({theme, userID, userUUID, myProfile}) {
  const {unitX, unitY} = theme;
  const count = getAlbumStore({userUUID}).userImages.length;
  const block = {width: 108 * unitX, height: 86.5 * unitY};
  const top = {position: 'absolute', top: 0, left: 3 * unitX, width: 102 * unitX, height: 17 * unitY, justifyContent: 'flex-end'} as const;
  const texts = {position: 'absolute', top: 52 * unitY, left: 4.5 * unitX, width: 99 * unitX} as const;
  const {isEditing, isLocationEditEnabled, onProfileEditLocationPress} = getPersonalStore();
  const canRefreshPlace = myProfile && isEditing && isLocationEditEnabled;
  const isKnown = isDefinedString(profileOf(userID, myProfile).basic_info?.username);
  const details = (
    <FlexBox fDirection="column" fAlign="flex-start">
      {isKnown && <PhotoTexts userID={userID} myProfile={myProfile} canRefreshPlace={canRefreshPlace} />}
    </FlexBox>
  );
  return (
    <TouchableBox
      activeOpacity={1}
      accessibilityLabel={AppTranslations.get('PHOTOS_TITLE')}
      onPress={() => getAlbumStoreState().onImageClickInProfile(myProfile, userID, userUUID)}
      style={block}
    >
      <UserPicture type="PERSONAL" userID={userID} userUUID={userUUID} />
      <DarkeningGradient style={block} />
      <FlexBox fDirection="row" fAlign="center" style={top}>
        {count > 0 && <PictureCounter>{`1 / ${count}`}</PictureCounter>}
      </FlexBox>
      {canRefreshPlace ? (
        <TouchableBox onPress={onProfileEditLocationPress} style={texts}>
          {details}
        </TouchableBox>
      ) : (
        <View style={{...texts, pointerEvents: 'none'}}>{details}</View>
      )}
    </TouchableBox>
  );
});
