import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {SaveAndClearFooter} from '../options/SaveAndClearFooter';
import {onSaveButtonPress} from './preferencesSteps';
import {getSearchStore} from './SearchStore';

const DistanceOrCityWarning = withLiteObserverAndTheme(function DistanceOrCityWarning({theme}) {
  const {childX, childY, newHvColors} = theme;
  const {get} = AppTranslations;
  const isDistance = getSearchStore().currentState === 'DISTANCE_APART';
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{
        width: 90 * childX,
        minHeight: 14 * childY,
        maxHeight: 16 * childY,
        padding: 2.2 * childX,
        justifyContent: 'center',
        alignSelf: 'center',
        borderRadius: 11 * childX,
        backgroundColor: newHvColors.BABY_PINK,
      }}
    >
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        color={newHvColors.PINK}
        textAlign="right"
        numberOfLines={2}
        style={{width: 77 * childX}}
      >
        {isDistance ? get('DISTANCE_WARNING') : `${get('ATTENTION')} ${get('CITY_SEARCH_WARNING')}`}
      </ThemedText>
      <Spacer left={1.5 * childX} />
      <Icon name="WARNING_TRIANGLE" size={6 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

export const PreferencesFooter = withLiteObserver(function PreferencesFooter() {
  const store = getSearchStore();
  const isForAll = store.currentState === '';
  return (
    <SaveAndClearFooter
      save={{isEnabled: store.isSaveButtonEnabled(), isLoading: store.isSaveButtonLoading(), onPress: onSaveButtonPress}}
      clear={{
        isForAll,
        isEnabled: isForAll ? store.searchAtrributes.length > 0 : store.showClearText(),
        onPress: isForAll ? store.resetAll : () => store.clearCurrentState(),
      }}
      warning={store.shouldShowDistanceApartOrCityError && <DistanceOrCityWarning />}
    />
  );
});
