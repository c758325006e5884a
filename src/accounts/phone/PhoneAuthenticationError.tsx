import {toReadyText} from '../../i18n/AppTranslations';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';

/** A tap takes it away. */
export const PhoneAuthenticationError = withLiteObserverAndTheme(function PhoneAuthenticationError({theme}) {
  const {errorCode, setError} = getPhoneAuthenticationStore();
  if (!errorCode) return null;
  return (
    <TouchableBox
      onPress={() => setError('')}
      activeOpacity={1}
      style={{width: 97 * theme.childX, minHeight: 7 * theme.childY, justifyContent: 'center'}}
    >
      <ThemedText role="alert" fontSize={3} fontFamily="MEDIUM" color={theme.newHvColors.PINK} textAlign="right" numberOfLines={2}>
        {toReadyText(errorCode)}
      </ThemedText>
    </TouchableBox>
  );
});
