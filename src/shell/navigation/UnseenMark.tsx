import {View, type ViewStyle} from 'react-native';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Says that there is something new, not how much. */
export const UnseenMark = withLiteObserverAndTheme<{style: ViewStyle}>(function UnseenMark({theme, style}) {
  return (
    <View
      style={{
        width: 4.4 * theme.childX,
        height: 4.4 * theme.childX,
        borderRadius: 4.4 * theme.childX,
        backgroundColor: theme.newHvColors.PINK,
        justifyContent: 'center',
        alignItems: 'center',
        ...style,
      }}
    >
      <ThemedText numberOfLines={1} fontSize={3} fontFamily="BOLD" color={theme.newHvColors.WHITE} textAlign="auto">
        !
      </ThemedText>
    </View>
  );
});
