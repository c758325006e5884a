import {FlexBox} from '../layout/FlexBox';
import {ThemedText} from '../layout/ThemedText';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {text?: string; pickedAnswer: string; isAvailable: boolean; isSelected: boolean};

export const AdvancedSelectTexts = withLiteObserverAndTheme<Props>(function AdvancedSelectTexts({
  theme,
  text,
  pickedAnswer,
  isAvailable,
  isSelected,
}) {
  const {childX, childY, newHvColors} = theme;
  const {NAVY, PURPLE, GRAY_TEXT} = newHvColors;
  return (
    <FlexBox
      fDirection="column"
      fAlign="flex-end"
      style={{width: 81 * childX, minHeight: 12 * childY, paddingVertical: 2 * childY, justifyContent: 'space-between'}}
    >
      <ThemedText fontSize={4.4} fontFamily="REGULAR" color={isAvailable ? NAVY : GRAY_TEXT} textAlign="right" numberOfLines={1}>
        {text}
      </ThemedText>
      <ThemedText
        fontSize={isAvailable ? 4.4 : 3.3}
        fontFamily="REGULAR"
        color={isAvailable && isSelected ? PURPLE : GRAY_TEXT}
        textAlign="right"
        numberOfLines={3}
      >
        {pickedAnswer}
      </ThemedText>
    </FlexBox>
  );
});
