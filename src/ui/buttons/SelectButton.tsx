/*
 * Draws buttons whose fill, border and label colour follow `SELECT.isSelected`. Both exported
 * buttons work out box and label measures from the theme and hand the rest of their props on to
 * `Chip`, which does the drawing. No state is kept here: a press just calls `onPress`, and the
 * look changes when another `SELECT` state comes in.
 */
import type {TextStyle, ViewStyle} from 'react-native';
import {ThemedText} from '../layout/ThemedText';
import {TouchableBox} from '../layout/TouchableBox';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';

/**
 * `fill` and `label` are keys of `newHvColors`, looked up at each render so that they follow the
 * theme; `border` is a factor of `childX`.
 */
const looks = {
  selected: {fill: 'LIGHT_PURPLE', border: 0.55, label: 'PURPLE'},
  free: {fill: 'BACKGROUND', border: 0.28, label: 'GRAY_TEXT'},
} as const;

type ChipProps = ButtonProps & {boxStyle: ViewStyle; labelSize: number; labelStyle: TextStyle};

const Chip = withLiteObserverAndTheme<ChipProps>(function Chip({
  theme,
  size,
  isEnabled = false,
  onPress,
  text,
  SELECT,
  boxStyle,
  labelSize,
  labelStyle,
}) {
  const {newHvColors, childX} = theme;
  // A button without `SELECT` is drawn as free.
  const isSelected = SELECT?.isSelected ?? false;
  const look = looks[isSelected ? 'selected' : 'free'];
  const {borderRadius, fontFamily} = theme.buttonParametersBySize(size);
  return (
    <TouchableBox
      disabled={!isEnabled}
      onPress={() => onPress?.()}
      accessibilityState={{selected: isSelected}}
      style={{
        borderRadius,
        justifyContent: 'center',
        alignItems: 'center',
        backgroundColor: newHvColors[look.fill],
        borderWidth: look.border * childX,
        borderColor: newHvColors.PURPLE,
        ...boxStyle,
      }}
    >
      <ThemedText
        fontSize={labelSize}
        fontFamily={fontFamily}
        color={newHvColors[look.label]}
        textAlign="center"
        numberOfLines={2}
        style={labelStyle}
      >
        {text}
      </ThemedText>
    </TouchableBox>
  );
});

export const SelectButton = withLiteObserverAndTheme<ButtonProps>(function SelectButton({theme, ...button}) {
  // The height is a minimum here: a label that wraps to its second line can stretch the box by up
  // to 3 `childY`.
  const {width, height} = theme.buttonParametersBySize(button.size);
  return (
    <Chip
      {...button}
      boxStyle={{width, minHeight: height, maxHeight: height + 3 * theme.childY}}
      labelSize={button.size === 'NEW_MINI' ? 3.7 : 4.4}
      labelStyle={{maxWidth: width - 3 * theme.childX}}
    />
  );
});

export const SelectDeactivateButton = withLiteObserverAndTheme<ButtonProps>(function SelectDeactivateButton({theme, ...button}) {
  const {childX, childY} = theme;
  // Box width and label measures are the same for every size. The height is exact, so a long label
  // can't stretch this box.
  const {height} = theme.buttonParametersBySize(button.size);
  return (
    <Chip
      {...button}
      boxStyle={{width: 48 * childY, height: height + 3 * childY}}
      labelSize={3.7}
      labelStyle={{width: 40 * childX, maxHeight: 20 * childY}}
    />
  );
});
