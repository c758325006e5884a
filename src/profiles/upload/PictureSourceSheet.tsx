import {useEffect} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {permissions} from '../../platform/system/permissions';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {pickOnce} from '../../shell/permissions/pickPicture';
import {Cover, useCoverName} from '../../shell/popups/Cover';
import {getTapArea} from '../../shell/popups/tapArea';
import {Button} from '../../ui/buttons/Button';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import type {PictureSourceName} from './pictureSources';
import {getUploadPictureStore} from './UploadPictureStore';

const close = () => getAlbumStoreState().setAddPictureExpended(false);
const choose = (source: PictureSourceName) => () => getUploadPictureStore().onChooseImageFrom(source);
/** An iPhone may never answer (see `PicturePicker`): the next press doesn't wait for it. */
const takeSelfie = () => void pickOnce(choose('CAMERA'));

const openLimitedLibrary = () => permissions.openLimitedLibrary().catch(() => console.warn('Cannot open photo library picker'));

/** Whoever let the application see only some photos may add others. */
const LimitedLibraryLink = withLiteObserverAndTheme(function LimitedLibraryLink({theme}) {
  const {childX, newHvColors} = theme;
  return (
    <TouchableBox activeOpacity={1} onPress={openLimitedLibrary} style={{width: 99 * childX}}>
      <ThemedText
        fontSize={4}
        fontFamily="BOLD"
        color={newHvColors.NAVY}
        textAlign="right"
        numberOfLines={2}
        style={{textDecorationLine: 'underline'}}
      >
        {AppTranslations.get('IOS_LIMITED_PICTURE')}
      </ThemedText>
    </TouchableBox>
  );
});

const SourceButtons = withLiteObserverAndTheme(function SourceButtons({theme}) {
  const {PURPLE} = theme.newHvColors;
  const button = {size: 'NEW_LARGE', isEnabled: true} as const;
  return (
    <>
      <Button
        {...button}
        type="ACTION"
        ACTION={{icon: 'IMAGE', iconColor: PURPLE, iconSrc: 'SVG'}}
        text={AppTranslations.get('FROM_GALLERY')}
        onPress={choose('GALLERY')}
      />
      <Button
        {...button}
        type="ACTION"
        ACTION={{icon: 'CAMERA', iconColor: PURPLE, iconSrc: 'SVG'}}
        text={AppTranslations.get('SELFIE')}
        onPress={takeSelfie}
      />
      <Button
        {...button}
        type="SOCIAL_MEDIA"
        SOCIAL={{subType: 'FACEBOOK'}}
        text={AppTranslations.get('FACEBOOK')}
        onPress={choose('FACEBOOK')}
      />
      <Button {...button} type="PRIMARY" PRIMARY={{subType: 'REJECT'}} text={AppTranslations.get('CANCEL')} onPress={close} />
    </>
  );
});

const Panel = withLiteObserverAndTheme(function Panel({theme}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const isLimited = Platform.OS === 'ios' && getPermissionStore().shouldShowIfLimited;
  const panel = {
    position: 'absolute',
    bottom: 0,
    width: 108 * unitX,
    height: (isLimited ? 99 : 90) * unitY,
    borderTopLeftRadius: 4.4 * unitX,
    borderTopRightRadius: 4.4 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={300} iterations={1} style={panel}>
      <View {...getTapArea()}>
        <FlexBox fDirection="column" fAlign="center" style={{paddingTop: 9 * unitY, gap: 4.4 * unitY}}>
          <View id={useCoverName()}>
            <ThemedText
              role="heading"
              fontSize={5.5}
              fontFamily="MEDIUM"
              color={newHvColors.NAVY}
              textAlign="right"
              numberOfLines={1}
              style={{width: 99 * childX}}
            >
              {AppTranslations.get('CHOOSE_UPLOAD_PICTURE_WAY')}
            </ThemedText>
          </View>
          <SourceButtons />
          {isLimited && <LimitedLibraryLink />}
        </FlexBox>
      </View>
    </AnimatedBox>
  );
});

const Sheet = withLiteObserverAndTheme(function Sheet({theme}) {
  useEffect(() => void getPermissionStore().checkIfLimited(), []);
  return (
    <Cover onPress={close} onEscape={close} style={[StyleSheet.absoluteFill, {backgroundColor: theme.newHvColors.OPACITY.POPUP_GRAY}]}>
      <Panel />
    </Cover>
  );
});

/** Where a new picture comes from. */
export const PictureSourceSheet = withLiteObserver(function PictureSourceSheet() {
  return getAlbumStoreState().isAddPictureExpended ? <Sheet /> : null;
});
