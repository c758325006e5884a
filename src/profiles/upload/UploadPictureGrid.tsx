import {View} from 'react-native';
import {MAX_NUMBER_OF_ACTIVE_PICTURES} from '../../config/constants';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Spinner} from '../../ui/motion/Spinner';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {getReadingDirection} from '../../ui/theme/direction';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {getAlbumStore} from '../album/AlbumStore';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {getUploadPictureStore, type UploadPictureEntry} from './UploadPictureStore';

const MOST_AT_ONCE = 5;

type Look = {edge: number; radius: number; icon: number; above: number};
const small: Look = {edge: 23, radius: 3.3, icon: 11, above: 3};
/** In the registration the first two are larger. */
const getLook = (isPreSocial: boolean, index: number): Look => {
  if (!isPreSocial) return small;
  return index < 2 ? {edge: 41.5, radius: 4.4, icon: 18, above: 0} : {...small, edge: 26};
};
const getBox = ({childX, childY}: ThemeData, {edge, radius}: Look) =>
  ({width: edge * childX, height: edge * childY, borderRadius: radius * childX, alignItems: 'center', justifyContent: 'center'}) as const;

const Badge = withLiteObserverAndTheme<{index: number; state: UploadPictureEntry['state']}>(function Badge({theme, index, state}) {
  const {childX, newHvColors} = theme;
  const {PINK, GREEN, WHITE} = newHvColors;
  const isSelected = state === 'SELECTED';
  const badge = {
    position: 'absolute',
    top: 2.2 * childX,
    right: 2.2 * childX,
    width: 6.4 * childX,
    height: 6.4 * childX,
    borderRadius: 6.4 * childX,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: isSelected ? PINK : GREEN,
  } as const;
  const icon = (name: IconName) => <Icon name={name} size={4.4 * childX} color={WHITE} reversed={false} />;
  if (!isSelected) return <View style={badge}>{state === 'SUBMITTING' ? <Spinner color={WHITE} size={5.4} /> : icon('CHECK')}</View>;
  return (
    <TouchableBox
      accessibilityLabel={`${AppTranslations.get('DELETE')} ${index + 1}`}
      onPress={() => getUploadPictureStore().removePictureToUploadByIndex(index)}
      style={badge}
    >
      {icon('DELETE')}
    </TouchableBox>
  );
});

type SlotProps = {index: number; isPreSocial: boolean};

const UploadPictureSlot = withLiteObserverAndTheme<SlotProps>(function UploadPictureSlot({theme, index, isPreSocial}) {
  const {childX, newHvColors} = theme;
  const {picturesToUpload, isSubmitting, selectedIndex, setSelectedImageIndex} = getUploadPictureStore();
  const look = getLook(isPreSocial, index);
  const box = getBox(theme, look);
  const place = {marginHorizontal: 1.5 * childX, marginTop: look.above * childX};
  const picture = picturesToUpload[index];
  if (!picture) {
    return (
      <TouchableBox
        accessibilityLabel={AppTranslations.get('ADD_PHOTO')}
        disabled={isSubmitting}
        onPress={() => getAlbumStoreState().setAddPictureExpended(true)}
        style={{...box, ...place, borderWidth: 0.55 * childX, borderStyle: 'dashed', borderColor: newHvColors.GRAY_STROKE}}
      >
        <Icon name="IMAGE" size={look.icon * childX} color={newHvColors.GRAY_STROKE} reversed={false} />
      </TouchableBox>
    );
  }
  const isShown = index === selectedIndex;
  const border = {borderWidth: 0.42 * childX, borderColor: isShown ? newHvColors.PURPLE : newHvColors.BACKGROUND};
  return (
    <View style={place}>
      <TouchableBox
        accessibilityLabel={`${AppTranslations.get('PHOTOS_TITLE')} ${index + 1}`}
        accessibilityState={{selected: isShown}}
        onPress={() => setSelectedImageIndex(index)}
      >
        <Vt7Image source={{uri: picture.path}} style={{...box, ...border}} />
      </TouchableBox>
      <Badge index={index} state={picture.state} />
    </View>
  );
});

/** The chosen pictures, and as many empty places as the album has left. */
export const UploadPictureGrid = withLiteObserverAndTheme<{isPreSocial: boolean}>(function UploadPictureGrid({theme, isPreSocial}) {
  const {childX, childY} = theme;
  const free = MAX_NUMBER_OF_ACTIVE_PICTURES - getAlbumStore({userUUID: session.uuid}).userImages.length;
  const slots = Array.from({length: Math.max(0, Math.min(free, MOST_AT_ONCE))}, (_, index) => index);
  const area = isPreSocial ? {width: 99 * childX, height: 70.5 * childY} : {width: 88 * childX, height: 50 * childY};
  return (
    <View style={{...area, flexDirection: getReadingDirection(), flexWrap: 'wrap', justifyContent: 'center', alignContent: 'flex-start'}}>
      {slots.map(index => (
        <UploadPictureSlot key={index} index={index} isPreSocial={isPreSocial} />
      ))}
    </View>
  );
});
