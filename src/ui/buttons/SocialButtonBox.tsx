/*
 * Draws a button of the theme's size with a label and a logo, or with a spinner in their place. It
 * keeps no state: the caller sets the busy look through `indicatorColor` and the right to press
 * through `isEnabled`. The two are independent, so a caller that wants no presses while busy has
 * to drop `isEnabled` as well.
 */
import {ActivityIndicator, View} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {FlexBox} from '../layout/FlexBox';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';
import {ButtonText} from './ButtonText';

const PRESSED_OPACITY = 0.8;

type Props = ButtonProps & {
  logo: IconName;
  color: string;
  backgroundColor: string;
  /** In `childX`. */
  corner: number;
  /**
   * Any colour here swaps the content for the spinner and reports the button as busy; the spoken
   * label stays `text`.
   */
  indicatorColor?: string;
};

/** The shape that the sign-in buttons of other services share: the label, and the logo at the side where reading starts. */
export const SocialButtonBox = withLiteObserverAndTheme<Props>(function SocialButtonBox({
  theme,
  size,
  isEnabled = false,
  onPress,
  text,
  logo,
  color,
  backgroundColor,
  corner,
  indicatorColor,
}) {
  // The empty box across from the logo is 8 `childX` wide like the logo's size, so `space-between`
  // keeps the label in the middle.
  const {childX, childY} = theme;
  const {width, height} = theme.buttonParametersBySize(size);
  return (
    <TouchableBox
      activeOpacity={PRESSED_OPACITY}
      disabled={!isEnabled}
      onPress={() => onPress?.()}
      accessibilityLabel={text}
      accessibilityState={{busy: !!indicatorColor}}
      style={{
        flexDirection: 'row',
        justifyContent: 'center',
        alignItems: 'center',
        width,
        height,
        backgroundColor,
        borderRadius: corner * childX,
      }}
    >
      {indicatorColor ? (
        <ActivityIndicator size="small" color={indicatorColor} />
      ) : (
        <FlexBox fDirection="row" fAlign="center" style={{width: 0.95 * width, height, justifyContent: 'space-between'}}>
          <View style={{width: 8 * childX, height: 8 * childY}} />
          <ButtonText text={text} size={size} color={color} />
          <Icon name={logo} size={8 * childX} color={color} reversed={false} />
        </FlexBox>
      )}
    </TouchableBox>
  );
});
