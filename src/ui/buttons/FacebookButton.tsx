import {withLiteObserverAndTheme} from '../theme/observers';
import type {ButtonProps} from './ButtonProps';
import {SocialButtonBox} from './SocialButtonBox';

export const FacebookButton = withLiteObserverAndTheme<ButtonProps>(function FacebookButton({theme, ...button}) {
  const {FACEBOOK, CONSTANT_WHITE, WHITE} = theme.newHvColors;
  return (
    <SocialButtonBox
      {...button}
      logo="FACEBOOK"
      color={CONSTANT_WHITE}
      backgroundColor={FACEBOOK}
      corner={3.3}
      indicatorColor={button.isLoading ? WHITE : undefined}
    />
  );
});
