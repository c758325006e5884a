import salamAnimation from '../../../assets/animations/salamAnimation.json';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {LottiePlayer} from '../../ui/motion/LottiePlayer';
import {Spinner} from '../../ui/motion/Spinner';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** One wave of the greeting, in milliseconds. */
export const WAVE = 2000;

type Props = {
  text: string;
  icon: IconName;
  isActive: boolean;
  isLoading?: boolean;
  color: ColorName;
  backgroundColor: ColorName;
  /** The state that the colours show, such as a favorite's. */
  isSelected?: boolean;
  onPress: () => void;
};

/** A circle with a name below. A greeting waves while it goes out; the others turn. */
export const ActionButton = withLiteObserverAndTheme<Props>(function ActionButton({
  theme,
  text,
  icon,
  isActive,
  isLoading = false,
  color,
  backgroundColor,
  isSelected,
  onPress,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const circle = {
    width: 14.3 * unitY,
    height: 14.3 * unitY,
    borderRadius: 8 * unitY,
    borderWidth: 0.55 * unitY,
    borderColor: newHvColors.LIGHT_PURPLE,
    backgroundColor: newHvColors[backgroundColor],
    justifyContent: 'center',
  } as const;
  const wave = {width: 16 * unitX, height: 16 * unitX};
  const column = {width: 24.8 * unitX, height: 21.6 * unitY, alignItems: 'center', justifyContent: 'space-evenly'} as const;
  const isWaving = isLoading && icon === 'SALAM';
  return (
    <TouchableBox
      disabled={!isActive || isLoading}
      accessibilityState={{selected: isSelected, busy: isLoading}}
      onPress={onPress}
      style={column}
    >
      {isLoading && !isWaving ? (
        <FlexBox fDirection="column" fAlign="center" style={{height: circle.height, justifyContent: 'center'}}>
          <Spinner color={newHvColors[color]} size={8.9} />
        </FlexBox>
      ) : (
        <FlexBox fDirection="column" fAlign="center" style={circle}>
          {isWaving ? (
            <LottiePlayer animationSource={salamAnimation} animationDuration={WAVE} looped isBlocker={false} animationSizeStyle={wave} />
          ) : (
            <Icon name={icon} size={8.8 * unitY} color={newHvColors[color]} reversed={false} />
          )}
        </FlexBox>
      )}
      <FlexBox fDirection="column" fAlign="center" style={{width: 24.8 * unitX, height: 5.4 * unitY, justifyContent: 'center'}}>
        <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.PURPLE} textAlign="center" numberOfLines={1}>
          {text}
        </ThemedText>
      </FlexBox>
    </TouchableBox>
  );
});
