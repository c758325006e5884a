import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {getAppUnderMaintenanceStore} from './AppUnderMaintenanceStore';
import {GateScreen} from './GateScreen';

export const UnderMaintenanceScreen = withLiteObserver(function UnderMaintenanceScreen() {
  return (
    <GateScreen
      picture="UNDER_MAINTENANCE"
      title={AppTranslations.get('MAINTENANCE')}
      message={AppTranslations.get('APP_UNDER_MAINTENANCE')}
      buttonText={AppTranslations.get('RETRY')}
      onPress={getAppUnderMaintenanceStore().tryAgain}
    />
  );
});
