import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewProps, type ViewStyle} from 'react-native';
import {getRowMark} from '../../platform/view/readingOrder';
import {type AlignItems, changeStyle, getAlignItems, getRowDirection} from '../theme/direction';
import {withLiteObserver} from '../theme/observers';
import {getShadowStyle, type ShadowName} from '../theme/shadows';

type Props = Omit<ViewProps, 'style'> & {
  fDirection?: 'row' | 'column';
  fAlign?: AlignItems;
  style?: StyleProp<ViewStyle>;
  shadow?: ShadowName;
  children?: ReactNode;
};

/** A row or column that turns round with the language. */
export const FlexBox = withLiteObserver<Props>(function FlexBox({fDirection, fAlign, style, shadow = 'none', children, ...view}) {
  const turned = changeStyle(style);
  // The lines of a wrapped row stand below each other in the order written.
  const isOneLine = fDirection === 'row' && !turned?.flexWrap;
  return (
    <View
      {...(isOneLine && getRowMark())}
      {...view}
      style={{
        ...turned,
        flexDirection: fDirection === 'row' ? getRowDirection() : 'column',
        alignItems: fDirection === 'column' ? getAlignItems(fAlign) : fAlign,
        ...getShadowStyle(shadow),
      }}
    >
      {children}
    </View>
  );
});
