import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {GateScreen} from './GateScreen';

/** Its button only answers the wish to do something: the screen goes by itself when the connection is back. */
export const LostConnectionScreen = withLiteObserver(function LostConnectionScreen() {
  if (AppTranslations.language === 'LANG_NOT_SET') return null;
  return (
    <GateScreen
      picture="LOST_CONNECTION"
      title={AppTranslations.get('LOST_CONNECTION')}
      message={AppTranslations.get('UNABLE_TO_CONNECT')}
      buttonText={AppTranslations.get('RETRY')}
    />
  );
});
