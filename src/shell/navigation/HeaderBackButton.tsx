import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {stepBack} from './stepBack';

export const HeaderBackButton = withLiteObserverAndTheme(function HeaderBackButton({theme}) {
  return <BackArrowButton onPress={stepBack} headerSize={theme.getHvHeaderSize('SOCIAL')} color={theme.newHvColors.PURPLE} />;
});
