import {AppTranslations} from '../../i18n/AppTranslations';
import {getConditionsStore} from '../../settings/ConditionsStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const openConditions = () => {
  getConditionsStore().setPlaceEnteredFrom('UPLOAD_TUTORIAL');
  getConditionsStore().openPictureConditions();
  void getNavigationStore().toPage('conditions', {}, false);
  getModalStore().closePopUp();
};

export const PictureConditionsLink = withLiteObserverAndTheme(function PictureConditionsLink({theme}) {
  const {childX, newHvColors} = theme;
  const look = {fontSize: 3.8, textAlign: 'center'} as const;
  return (
    <TouchableBox onPress={openConditions} style={{width: 80 * childX}}>
      <ThemedText {...look} fontFamily="MEDIUM" color={newHvColors.GRAY_TEXT} numberOfLines={2}>
        {`${AppTranslations.get('PICTURE_WILL_APPEAR_ASAP')} ${AppTranslations.get('IN_CASE_APPROAVED')} `}
        <ThemedText {...look} fontFamily="BOLD" color={newHvColors.NAVY}>
          {AppTranslations.get('CONDITIONS')}
        </ThemedText>
      </ThemedText>
    </TouchableBox>
  );
});
