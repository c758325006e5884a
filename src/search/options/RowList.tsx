import {type ReactNode, useRef} from 'react';
import {ScrollView} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {
  store: {scrollTo: number; setScrollTo: (offset: number) => void};
  children: ReactNode;
};

/** The rows of all criteria, at the place where the member left them. */
export const RowList = withLiteObserverAndTheme<Props>(function RowList({theme, store, children}) {
  const list = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={list}
      style={{width: 108 * theme.childX}}
      contentContainerStyle={{
        alignItems: 'center',
        gap: 4.4 * theme.childY,
        paddingTop: 2.2 * theme.childY,
        paddingBottom: 6 * theme.childY,
      }}
      onLayout={() => list.current?.scrollTo({x: 0, y: store.scrollTo, animated: false})}
      onScroll={({nativeEvent}) => store.setScrollTo(nativeEvent.contentOffset.y)}
      scrollEventThrottle={50}
    >
      {children}
    </ScrollView>
  );
});
