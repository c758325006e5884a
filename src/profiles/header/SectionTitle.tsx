import type {ReactNode} from 'react';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const HEIGHT = 6;
const GAP = 2.8;
export const SECTION_TITLE_HEIGHT = HEIGHT + GAP;

/** Names a block of a profile, at the start of a line of its own. */
export const SectionTitle = withLiteObserverAndTheme<{isInCard?: boolean; children: ReactNode}>(function SectionTitle({
  theme,
  isInCard = false,
  children,
}) {
  const {unitX, unitY, newHvColors} = theme;
  const row = {width: (isInCard ? 90 : 99) * unitX, height: HEIGHT * unitY, marginBottom: GAP * unitY, justifyContent: 'flex-end'} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={row}>
      <ThemedText fontSize={4.4} fontFamily="MEDIUM" color={newHvColors.PURPLE} numberOfLines={1}>
        {children}
      </ThemedText>
    </FlexBox>
  );
});
