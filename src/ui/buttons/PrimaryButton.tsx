import {withLiteObserverAndTheme} from '../theme/observers';
import {ButtonBox} from './ButtonBox';
import {ButtonLabel} from './ButtonLabel';
import type {ButtonProps} from './ButtonProps';

const fills = {ACCEPT: 'GREEN', REJECT: 'PINK'} as const;

export const PrimaryButton = withLiteObserverAndTheme<ButtonProps>(function PrimaryButton({theme, PRIMARY, ...button}) {
  const {newHvColors} = theme;
  const fill = fills[PRIMARY?.subType ?? 'ACCEPT'] ?? fills.REJECT;
  return (
    <ButtonBox {...button} style={{backgroundColor: button.isEnabled ? newHvColors[fill] : newHvColors.OPACITY[fill]}}>
      <ButtonLabel {...button} color={newHvColors.WHITE} />
    </ButtonBox>
  );
});
