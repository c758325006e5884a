import {type StyleProp, View, type ViewStyle} from 'react-native';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** A number in a pink circle. */
export const UnreadCount = withLiteObserverAndTheme<{count: number; style?: StyleProp<ViewStyle>}>(function UnreadCount({
  theme,
  count,
  style,
}) {
  const edge = {width: 4.4 * theme.childX, height: 4.4 * theme.childY, borderRadius: 4.4 * theme.childX};
  return (
    <View style={[edge, {backgroundColor: theme.newHvColors.PINK, justifyContent: 'center', alignItems: 'center'}, style]}>
      <ThemedText numberOfLines={1} fontSize={2.7} fontFamily="BOLD" color={theme.newHvColors.WHITE} textAlign="center">
        {count}
      </ThemedText>
    </View>
  );
});
