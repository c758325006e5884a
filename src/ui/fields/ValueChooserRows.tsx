/*
 * Draws one option of a list, either as a pill that stands apart or as a row that touches its
 * neighbours. Both take the same props, so a list can swap one for the other. Neither keeps state:
 * a press hands the option back, and the row looks picked once the caller passes `isPicked`.
 */
import {View} from 'react-native';
import type {LocalizedOption} from '../../core/location/countries';
import {ThemedText} from '../layout/ThemedText';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  option: LocalizedOption;
  label: string;
  isPicked: boolean;
  /**
   * Read by the search row alone; pills have a gap between them and look the same at the end.
   */
  isLast: boolean;
  /**
   * Gets the option as its argument, so that one function can serve all rows of a list.
   */
  onPress: (option: LocalizedOption) => void;
};

export const ValueChooserPillRow = withLiteObserverAndTheme<Props>(function ValueChooserPillRow({theme, option, label, isPicked, onPress}) {
  // The radius of 6.5 is half the height of 13, which makes the ends fully round. A picked pill
  // also gets a thicker border, 0.55 instead of 0.28.
  const {childX, childY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={() => onPress(option)}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isPicked}}
      style={{
        width: 99 * childX,
        height: 13 * childY,
        marginBottom: 4.4 * childY,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 6.5 * childY,
        borderWidth: (isPicked ? 0.55 : 0.28) * childX,
        borderColor: newHvColors.PURPLE,
        backgroundColor: isPicked ? newHvColors.LIGHT_PURPLE : newHvColors.BACKGROUND,
      }}
    >
      <ThemedText
        fontSize={5}
        fontFamily="REGULAR"
        color={isPicked ? newHvColors.PURPLE : newHvColors.GRAY_TEXT}
        textAlign="center"
        numberOfLines={1}
      >
        {label}
      </ThemedText>
    </TouchableBox>
  );
});

export const ValueChooserSearchRow = withLiteObserverAndTheme<Props>(function ValueChooserSearchRow({
  theme,
  option,
  label,
  isPicked,
  isLast,
  onPress,
}) {
  // The dividing line is placed absolutely and takes no height, so rows with and without it are
  // all 14.5 `childY` high. Line and label are 90 of the 99 wide, which leaves 4.5 free on each
  // side.
  const {childX, childY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={() => onPress(option)}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isPicked}}
      style={{
        width: 99 * childX,
        height: 14.5 * childY,
        alignItems: 'center',
        justifyContent: 'center',
        borderBottomLeftRadius: isLast ? 4.4 * childX : 0,
        borderBottomRightRadius: isLast ? 4.4 * childX : 0,
        backgroundColor: isPicked ? newHvColors.LIGHT_PURPLE : newHvColors.WHITE,
      }}
    >
      <ThemedText
        fontSize={4.4}
        fontFamily="REGULAR"
        color={newHvColors.NAVY}
        textAlign="right"
        numberOfLines={1}
        style={{width: 90 * childX}}
      >
        {label}
      </ThemedText>
      {!isLast && (
        <View
          style={{position: 'absolute', bottom: 0, width: 90 * childX, height: 0.28 * childX, backgroundColor: newHvColors.GRAY_STROKE}}
        />
      )}
    </TouchableBox>
  );
});
