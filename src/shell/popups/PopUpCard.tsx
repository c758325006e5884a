import type {ReactNode} from 'react';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Icon, text and buttons stand in it from top to bottom. */
export const PopUpCard = withLiteObserverAndTheme<{children: ReactNode}>(function PopUpCard({theme, children}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 92 * childX,
        height: 174 * childY,
        paddingVertical: 5 * childY,
        justifyContent: 'space-between',
        backgroundColor: newHvColors.WHITE,
        borderRadius: 5 * childX,
      }}
    >
      {children}
    </FlexBox>
  );
});
