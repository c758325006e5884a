import {FlexBox} from '../layout/FlexBox';
import {ThemedText} from '../layout/ThemedText';
import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonSizeName} from '../theme/ThemeData';

type Props = {text?: string; color: string; size?: ButtonSizeName};

export const ButtonText = withLiteObserverAndTheme<Props>(function ButtonText({theme, text, color, size}) {
  const {fontSize, fontFamily} = theme.buttonParametersBySize(size);
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 78 * theme.childX, height: 12 * theme.childY, justifyContent: 'center'}}>
      <ThemedText fontSize={fontSize} fontFamily={fontFamily} color={color} textAlign="center" numberOfLines={1}>
        {text}
      </ThemedText>
    </FlexBox>
  );
});
