import type {ViewStyle} from 'react-native';
import type {ThemeData} from '../../ui/theme/ThemeData';

// What the fields of the phone pages share.

export const getFieldBox = ({childX, childY, newHvColors}: ThemeData, borderColor: string): ViewStyle => ({
  width: 99 * childX,
  height: 13 * childY,
  borderWidth: 0.3 * childX,
  borderRadius: 8 * childX,
  borderColor,
  backgroundColor: newHvColors.WHITE,
});

export const getFieldText = ({childY, newHvColors, getHvFont, getHvFontSize}: ThemeData) =>
  ({
    height: 12 * childY,
    paddingVertical: 0,
    fontSize: getHvFontSize(4),
    fontFamily: getHvFont('REGULAR'),
    color: newHvColors.BLACK_APPLE,
    textAlign: 'right',
  }) as const;
