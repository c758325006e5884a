import type {ReactNode} from 'react';
import {View} from 'react-native';
import {withLiteObserver} from '../theme/observers';

type Props = {top?: number; left?: number; right?: number; bottom?: number; children?: ReactNode};

/** A gap. Left and right are the sides of the screen in every language. */
export const Spacer = withLiteObserver<Props>(function Spacer({top = 0, left = 0, right = 0, bottom = 0, children}) {
  return (
    <View
      style={{
        marginTop: Math.max(top, 0),
        marginLeft: Math.max(left, 0),
        marginRight: Math.max(right, 0),
        marginBottom: Math.max(bottom, 0),
      }}
    >
      {children}
    </View>
  );
});
