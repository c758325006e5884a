import {AppUtilities} from '../../core/AppUtilities';
import {AppTranslations} from '../../i18n/AppTranslations';
import {PopupTranslations} from '../../i18n/PopupTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {GateScreen} from './GateScreen';

export const UpdateRequiredScreen = withLiteObserver(function UpdateRequiredScreen() {
  return (
    <GateScreen
      picture="UPDATE_REQUIRED"
      title={AppTranslations.get('UPDATE_REQUIRED')}
      message={PopupTranslations.get('POP_UP_FORCE_UPDATE')}
      buttonText={AppTranslations.get('UPDATE')}
      onPress={AppUtilities.openStore}
      isButtonHigher
    />
  );
});
