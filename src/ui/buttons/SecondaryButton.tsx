import {withLiteObserverAndTheme} from '../theme/observers';
import type {ThemeData} from '../theme/ThemeData';
import {ButtonBox} from './ButtonBox';
import {ButtonLabel} from './ButtonLabel';
import type {ButtonProps} from './ButtonProps';

export const getOutline = ({newHvColors, childX}: ThemeData) => ({
  backgroundColor: newHvColors.TRANSPARENT,
  borderWidth: 0.3 * childX,
  borderColor: newHvColors.PURPLE,
});

export const SecondaryButton = withLiteObserverAndTheme<ButtonProps>(function SecondaryButton({theme, ...button}) {
  const {PURPLE, GRAY_TEXT} = theme.newHvColors;
  return (
    <ButtonBox {...button} style={getOutline(theme)}>
      <ButtonLabel {...button} color={button.isEnabled ? PURPLE : GRAY_TEXT} loadingColor={PURPLE} />
    </ButtonBox>
  );
});
