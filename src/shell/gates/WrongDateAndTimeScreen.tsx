import {AppTranslations} from '../../i18n/AppTranslations';
import {systemSettings} from '../../platform/system/systemSettings';
import {withLiteObserver} from '../../ui/theme/observers';
import {GateScreen} from './GateScreen';

export const WrongDateAndTimeScreen = withLiteObserver(function WrongDateAndTimeScreen() {
  return (
    <GateScreen
      picture="WRONG_DATE_AND_TIME"
      title={AppTranslations.get('DATE_AND_TIME')}
      message={AppTranslations.get('INCORRECT_DEVICE_DATE')}
      buttonText={AppTranslations.get('SETTINGS')}
      onPress={systemSettings.openDateAndTime}
    />
  );
});
