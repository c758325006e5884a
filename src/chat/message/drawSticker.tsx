import {View} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import type {ThemeData} from '../../ui/theme/ThemeData';
import {getStickerSource} from '../stickers/stickers';
import {BUBBLE_RADIUS, getCorners, getEdge} from './bubbleStyles';
import type {BubbleProps} from './ChatMessage';
import {drawTime} from './drawTime';
import {drawTicks} from './MessageStatusTicks';

export const drawSticker = (theme: ThemeData, {look, message, side, place}: BubbleProps) => {
  const {childX, childY, newHvColors} = theme;
  const colors = side === 'received' ? look.getColors(message) : ({fill: 'WHITE', time: 'NAVY'} as const);
  return (
    <View style={[{alignItems: getEdge(side) === 'left' ? 'flex-start' : 'flex-end'}, place]}>
      <Vt7Image source={getStickerSource(message.message)} resizeMode="contain" style={{width: 22 * childX, height: 22 * childX}} />
      <View
        style={{
          ...getCorners(side, BUBBLE_RADIUS * childX),
          minWidth: 34 * childX,
          height: 7.2 * childY,
          flexDirection: getAppLanguageStore().isAppRTL ? 'row-reverse' : 'row',
          justifyContent: 'center',
          alignItems: 'center',
          gap: childX,
          backgroundColor: newHvColors[colors.fill],
        }}
      >
        {drawTime(theme, message, colors.time)}
        {side === 'sent' && drawTicks(theme, {...message, notSeenTicksColor: newHvColors.NAVY})}
      </View>
    </View>
  );
};
