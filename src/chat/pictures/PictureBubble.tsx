import {useEffect} from 'react';
import {View, type ViewStyle} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getCorners, getEdge} from '../message/bubbleStyles';
import type {BubbleProps} from '../message/ChatMessage';
import {drawTime} from '../message/drawTime';
import {drawTicks} from '../message/MessageStatusTicks';
import {PictureDownloadPrompt, PictureDownloadSpinner, PictureMessageImage} from './PictureFaces';

const Face = withLiteObserverAndTheme<BubbleProps>(function Face(bubble) {
  const {imagePath, isDownloaded, isDownloading} = bubble.look.getPicture(bubble.message);
  if (isDownloading) return <PictureDownloadSpinner {...bubble} />;
  if (imagePath) return <PictureMessageImage {...bubble} />;
  return bubble.side === 'received' && !isDownloaded ? <PictureDownloadPrompt {...bubble} /> : null;
});

/** The time lies over the picture. */
export const PictureBubble = withLiteObserverAndTheme<BubbleProps>(function PictureBubble({theme, look, message, side, place}) {
  const {childX, childY, newHvColors} = theme;
  const picture = look.getPicture(message);
  useEffect(() => void picture.initializeImage(side), [picture, side]);

  const isReceived = side === 'received';
  const isOverPicture = picture.imagePath !== '' && !picture.isDownloading;
  const timeColor = isOverPicture ? 'CONSTANT_WHITE' : 'NAVY';
  const ownFill = message.status === 'error' ? 'PINK' : 'BACKGROUND';
  // The prompt has rounder corners than the bubble, which would look out behind them.
  const receivedFill = isOverPicture ? look.getColors(message).fill : 'TRANSPARENT';
  const box: ViewStyle = {
    ...getCorners(side, BUBBLE_RADIUS * childX),
    width: look.sizes[side].media * childX,
    minHeight: 38 * childY,
    // The prompt is not as wide.
    alignItems: getEdge(side) === 'left' ? 'flex-start' : 'flex-end',
    backgroundColor: newHvColors[isReceived ? receivedFill : ownFill],
  };
  const stamp: ViewStyle = {
    position: 'absolute',
    left: (isReceived && !isOverPicture ? look.picture.timeLeft : 3) * childX,
    bottom: 2 * childY,
    minWidth: 25 * childX,
    flexDirection: 'row',
    alignItems: 'center',
    gap: childX,
    pointerEvents: 'none',
  };
  return (
    <View style={[box, place]}>
      <Face look={look} message={message} side={side} />
      <View style={stamp}>
        {drawTime(theme, message, timeColor)}
        {!isReceived && drawTicks(theme, {...message, notSeenTicksColor: newHvColors[timeColor]})}
      </View>
    </View>
  );
});
