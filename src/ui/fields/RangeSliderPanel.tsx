import {View} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {ThemedText} from '../layout/ThemedText';
import {AnimatedBox} from '../motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import {RangeSlider} from './RangeSlider';
import type {Range} from './rangeHandles';

type BubbleProps = {text: string; isModified: boolean; largeText: boolean};

/** Blinks while the criterion holds a value. */
export const SliderValueBubble = withLiteObserverAndTheme<BubbleProps>(function SliderValueBubble({theme, text, isModified, largeText}) {
  const {childX, newHvColors} = theme;
  const circle = {
    width: 42 * childX,
    height: 42 * childX,
    borderRadius: 21 * childX,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: newHvColors.GREEN,
  } as const;
  return (
    // Its key starts and ends the blinking.
    <AnimatedBox key={`${isModified}`} type={isModified ? 'OPACITY' : 'NONE'} duration={2000} iterations={50} style={circle}>
      <ThemedText fontSize={largeText ? 13.2 : 8.8} fontFamily="MEDIUM" color={newHvColors.WHITE} textAlign="center" numberOfLines={1}>
        {text}
      </ThemedText>
    </AnimatedBox>
  );
});

type Props = {
  showEmptyMin: number;
  showEmptyMax: number;
  isModified: boolean;
  minLimit: number;
  maxLimit: number;
  onValuesChange: (value: Range) => void;
  /** Only the upper handle. */
  singleSlider?: boolean;
};

/** A range of whole numbers, or one number that then ends in a plus at its highest. */
export const RangeSliderPanel = withLiteObserverAndTheme<Props>(function RangeSliderPanel({
  theme,
  showEmptyMin,
  showEmptyMax,
  isModified,
  minLimit,
  maxLimit,
  onValuesChange,
  singleSlider = false,
}) {
  // Without a letter nothing else tells that the plus follows the number from right to left.
  const direction = getAppLanguageStore().isAppRTL ? '\u200F' : '';
  const single = `${direction}${showEmptyMax}${showEmptyMax === maxLimit ? '+' : ''}`;
  return (
    <View style={{alignItems: 'center', gap: 9 * theme.childY}}>
      <SliderValueBubble
        text={singleSlider ? single : `${showEmptyMin} - ${showEmptyMax}`}
        isModified={isModified}
        largeText={singleSlider}
      />
      <RangeSlider
        lowest={minLimit}
        highest={maxLimit}
        hasOneHandle={singleSlider}
        value={[showEmptyMin, showEmptyMax]}
        onChange={onValuesChange}
      />
    </View>
  );
});
