import {StyleSheet, View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Spinner} from '../../ui/motion/Spinner';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {vt7Images} from '../../ui/pictures/vt7Images';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getBottomCorners, getCorners} from '../message/bubbleStyles';
import type {BubbleProps} from '../message/ChatMessage';

const PICTURE_HEIGHT = 58;

export const PictureMessageImage = withLiteObserverAndTheme<BubbleProps>(function PictureMessageImage({theme, look, message, side}) {
  const {childX, childY} = theme;
  const {imagePath} = look.getPicture(message);
  const size = {width: look.sizes[side].media * childX, height: PICTURE_HEIGHT * childY};
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('IMAGE_MESSAGE')}
      onPress={() => look.openPicture(message, imagePath)}
      style={{...size, ...getCorners(side, BUBBLE_RADIUS * childX), overflow: 'hidden'}}
    >
      <Vt7Image source={{uri: imagePath}} resizeMode="cover" style={size} />
      <Vt7Image
        source={vt7Images.RectangleWithOpacity}
        resizeMode="stretch"
        style={{position: 'absolute', bottom: 0, width: size.width, height: 7 * childY}}
      />
    </TouchableBox>
  );
});

/** Warns before a stranger's picture is fetched. */
export const PictureDownloadPrompt = withLiteObserverAndTheme<BubbleProps>(function PictureDownloadPrompt({theme, look, message, side}) {
  const {childX, childY, newHvColors} = theme;
  const corners = {borderRadius: 9 * childX, ...getBottomCorners(side, 9 * childX)};
  const badge = {width: 15.5 * childX, height: 15.5 * childX, borderRadius: 15.5 * childX, backgroundColor: newHvColors.PINK};
  return (
    <TouchableBox
      onPress={look.getPicture(message).downloadImage}
      style={{
        ...corners,
        width: look.picture.prompt * childX,
        height: 38 * childY,
        flexDirection: 'row',
        justifyContent: 'center',
        alignItems: 'center',
        gap: 6.6 * childX,
        backgroundColor: newHvColors.LIGHT_PURPLE,
      }}
    >
      <ThemedText
        fontSize={4.4}
        fontFamily="REGULAR"
        textAlign="right"
        numberOfLines={6}
        color={newHvColors.PINK}
        style={{width: 55 * childX}}
      >
        {AppTranslations.get('RECEIVED_IMAGE_MESSAGE')}
      </ThemedText>
      <View style={[styles.centre, badge]}>
        <Icon name="CLOUD_DOWNLOAD" size={10 * childX} color={newHvColors.WHITE} reversed={false} />
      </View>
    </TouchableBox>
  );
});

export const PictureDownloadSpinner = withLiteObserverAndTheme<BubbleProps>(function PictureDownloadSpinner({theme, look, side}) {
  const {childX, childY, newHvColors} = theme;
  const size = {width: look.sizes[side].media * childX, height: PICTURE_HEIGHT * childY};
  return (
    <View style={[styles.centre, size, getCorners(side, BUBBLE_RADIUS * childX), {backgroundColor: newHvColors.WHITE}]}>
      <Spinner color={newHvColors[look.picture.spinner]} size={8} />
    </View>
  );
});

const styles = StyleSheet.create({centre: {justifyContent: 'center', alignItems: 'center'}});
