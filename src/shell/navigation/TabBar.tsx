import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  /** The strip across the page in which the bar is centred. */
  strip: ViewStyle;
  bar: ViewStyle;
  children: ReactNode;
};

/** Floats above the pages of its tabs, which keep the strip free for it. */
export const TabBar = withLiteObserverAndTheme<Props>(function TabBar({theme, strip, bar, children}) {
  return (
    <View style={{position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 1, ...strip}}>
      <FlexBox
        role="tablist"
        fDirection="row"
        fAlign="center"
        style={{backgroundColor: theme.newHvColors.WHITE, borderRadius: 6 * theme.unitX, ...bar}}
      >
        {children}
      </FlexBox>
    </View>
  );
});
