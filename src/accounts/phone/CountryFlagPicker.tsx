import {ActivityIndicator, View} from 'react-native';
import {getOneCountry} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {CountryFlag} from '../../ui/pictures/CountryFlag';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {CountryList} from './CountryList';
import {getPhoneAuthenticationStore} from './PhoneAuthenticationStore';

/** The flag of the number's country; a press lets the member pick another. */
export const CountryFlagPicker = withLiteObserverAndTheme(function CountryFlagPicker({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {isFlagLoading, countryCode, isCountryListOpen, setIsCountryListOpen, onChangeFlag} = getPhoneAuthenticationStore();
  const country = getOneCountry({by: 'CODE', code: countryCode});
  return (
    <>
      <TouchableBox
        onPress={() => setIsCountryListOpen(true)}
        disabled={isFlagLoading}
        accessibilityLabel={`${AppTranslations.get('CHOOSE_FROM_LIST')} ${country ?? ''}`.trim()}
        style={{flexDirection: 'row', width: 24 * childX, height: 12 * childY, alignItems: 'center', justifyContent: 'center'}}
      >
        <Icon name="ARROW_DOWN" size={7 * childX} color={newHvColors.PURPLE} reversed={false} />
        <View style={{width: 11 * childX, alignItems: 'center'}}>
          {isFlagLoading ? (
            <ActivityIndicator size="small" color={newHvColors.PURPLE} />
          ) : (
            <CountryFlag countryCode={countryCode} width={9 * childX} />
          )}
        </View>
      </TouchableBox>
      {isCountryListOpen && <CountryList onPick={onChangeFlag} onClose={() => setIsCountryListOpen(false)} />}
    </>
  );
});
