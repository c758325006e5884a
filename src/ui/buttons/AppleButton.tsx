import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';
import {SocialButtonBox} from './SocialButtonBox';

export const AppleButton = withLiteObserverAndTheme<ButtonProps>(function AppleButton({theme, ...button}) {
  const {BLACK_APPLE, WHITE} = theme.newHvColors;
  return <SocialButtonBox {...button} logo="APPLE" color={WHITE} backgroundColor={BLACK_APPLE} corner={8.3} />;
});
