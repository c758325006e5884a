import type {ReactNode} from 'react';
import {View} from 'react-native';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Children lie side by side as long as there is room. */
export const Section = withLiteObserverAndTheme<{title: string; children?: ReactNode}>(function Section({theme, title, children}) {
  const {childX, newHvColors} = theme;
  return (
    <View style={{padding: 3 * childX, gap: 3 * childX}}>
      <ThemedText fontSize={7} fontFamily="BOLD" color={newHvColors.NAVY} textAlign="right">
        {title}
      </ThemedText>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 2 * childX}}>{children}</View>
    </View>
  );
});

/** Lets a long name go on in the next line between its words. */
const breakable = (name: string) => name.replace(/_|[a-z0-9](?=[A-Z])/g, '$&\u200B');

/** A sample with its name under it. */
export const Sample = withLiteObserverAndTheme<{name: string; width?: number; children?: ReactNode}>(function Sample({
  theme,
  name,
  width = 24,
  children,
}) {
  return (
    <View style={{width: width * theme.childX, alignItems: 'center', gap: theme.childX}}>
      {children}
      <ThemedText fontSize={2.4} fontFamily="REGULAR" color={theme.newHvColors.GRAY_TEXT} textAlign="center" shouldMapArabicChars={false}>
        {breakable(name)}
      </ThemedText>
    </View>
  );
});
