import {TouchableHighlight} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../icons/Icon';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {onPress: () => void; headerSize: number; color: string};

export const BackArrowButton = withLiteObserverAndTheme<Props>(function BackArrowButton({theme, onPress, headerSize, color}) {
  return (
    <TouchableHighlight
      role="button"
      accessibilityRole="button"
      aria-label={AppTranslations.get('THE_PREVIOUS')}
      underlayColor={theme.newHvColors.TRANSPARENT}
      onPress={() => onPress()}
      style={{width: 19 * theme.unitX, height: headerSize, justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name="ARROW_LEFT" size={6.5 * theme.childX} color={color} reversed />
    </TouchableHighlight>
  );
});
