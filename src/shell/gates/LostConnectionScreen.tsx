import {clearDelay} from '../../core/delay';
import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {GateScreen} from './GateScreen';
import {getNoConnectionStore} from './NoConnectionStore';

/** The screen goes by itself when the connection is back. Its button only saves a start the wait until the server is asked again. */
export const LostConnectionScreen = withLiteObserver(function LostConnectionScreen() {
  if (AppTranslations.language === 'LANG_NOT_SET') return null;
  return (
    <GateScreen
      picture="LOST_CONNECTION"
      title={AppTranslations.get('LOST_CONNECTION')}
      message={AppTranslations.get(getNoConnectionStore().hasInternetConnection ? 'NETWORK_FAILURE' : 'UNABLE_TO_CONNECT')}
      buttonText={AppTranslations.get('RETRY')}
      onPress={() => clearDelay('ASK_SERVER_AGAIN')}
    />
  );
});
