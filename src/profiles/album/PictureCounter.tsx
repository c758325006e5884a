import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Which picture of how many shows. */
export const PictureCounter = withLiteObserverAndTheme<{children: string}>(function PictureCounter({theme, children}) {
  const {childX, childY, newHvColors} = theme;
  const pill = {
    width: 14.2 * childX,
    height: 7.3 * childY,
    borderRadius: 9.5 * childX,
    justifyContent: 'center',
    backgroundColor: newHvColors.OPACITY.POPUP_GRAY,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={pill}>
      <ThemedText fontSize={3.3} fontFamily="REGULAR" color={newHvColors.NAVY} numberOfLines={1}>
        {children}
      </ThemedText>
    </FlexBox>
  );
});
