import {StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getConditionsStore} from '../../settings/ConditionsStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {Cover, useCoverName} from '../../shell/popups/Cover';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {SaveCancelBar} from '../../ui/buttons/SaveCancelBar';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {UploadPictureGrid} from './UploadPictureGrid';
import {getUploadPictureStore} from './UploadPictureStore';

/** What is on its way can't be taken back, but needn't be waited for either. */
const close = () => {
  const {isSubmitting, resetMode} = getUploadPictureStore();
  const {isAlbumOpened, closeAlbum} = getAlbumStoreState();
  if (!isSubmitting) resetMode();
  else if (isAlbumOpened) closeAlbum();
  else void getNavigationStore().toPrevPage();
};

const EditorHeader = withLiteObserverAndTheme(function EditorHeader({theme}) {
  const {unitX, newHvColors} = theme;
  const height = theme.getHvHeaderSize('SOCIAL');
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height, justifyContent: 'space-between', backgroundColor: newHvColors.WHITE}}
    >
      <View style={{width: 19 * unitX}} />
      <View id={useCoverName()}>
        <ThemedText role="heading" fontSize={5.5} fontFamily="REGULAR" color={newHvColors.PURPLE} numberOfLines={1}>
          {AppTranslations.get('CHANGE_PICTURE')}
        </ThemedText>
      </View>
      <BackArrowButton onPress={close} headerSize={height} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});

const UploadPreview = withLiteObserverAndTheme(function UploadPreview({theme}) {
  const {childX, childY} = theme;
  const {picturesToUpload, selectedIndex} = getUploadPictureStore();
  const picture = picturesToUpload[selectedIndex];
  return (
    <View style={{height: 80 * childY}}>
      {picture && <Vt7Image source={{uri: picture.path}} style={{width: 80 * childX, height: 80 * childX, borderRadius: 7 * childX}} />}
    </View>
  );
});

const openConditions = () => {
  getConditionsStore().setPlaceEnteredFrom('PICTURE');
  getAlbumStoreState().setAddPictureExpended(false);
  getAlbumStoreState().closeAlbum();
  getConditionsStore().openPictureConditions();
  void getNavigationStore().toPage('conditions', {}, false);
};

const UploadConditionsNote = withLiteObserverAndTheme(function UploadConditionsNote({theme}) {
  const {childX, childY, newHvColors} = theme;
  const look = {fontSize: 3.8, fontFamily: 'MEDIUM', color: newHvColors.GRAY_TEXT, textAlign: 'center', numberOfLines: 1} as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 83 * childX, height: 13 * childY}}>
      <ThemedText {...look}>{AppTranslations.get('PICTURE_WILL_APPEAR_ASAP')}</ThemedText>
      <TouchableBox onPress={openConditions}>
        <ThemedText {...look}>
          {`${AppTranslations.get('IN_CASE_APPROAVED')} `}
          <ThemedText {...look} fontFamily="BOLD" color={newHvColors.NAVY}>
            {AppTranslations.get('CONDITIONS')}
          </ThemedText>
        </ThemedText>
      </TouchableBox>
    </FlexBox>
  );
});

/** The chosen pictures before they are sent. */
export const UploadEditor = withLiteObserverAndTheme(function UploadEditor({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {isSubmitting, submitPicturesToUpload} = getUploadPictureStore();
  return (
    <Cover onEscape={close} style={[StyleSheet.absoluteFill, {alignItems: 'center', backgroundColor: newHvColors.BACKGROUND}]}>
      <EditorHeader />
      <Spacer top={2 * unitY} />
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 150 * unitY, justifyContent: 'space-evenly'}}>
        <UploadPreview />
        <UploadPictureGrid isPreSocial={false} />
        <Spacer top={unitY} />
        <UploadConditionsNote />
      </FlexBox>
      <SaveCancelBar onSave={submitPicturesToUpload} onCancel={close} isLoading={isSubmitting} />
    </Cover>
  );
});
