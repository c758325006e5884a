import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {ValueChooserSearchField} from '../../ui/fields/ValueChooserSearchField';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getSearchStore} from '../preferences/SearchStore';
import {getCitySearchStore} from './CitySearchStore';
import {CitySuggestionList} from './CitySuggestionList';

const CitySearchHeader = withLiteObserverAndTheme(function CitySearchHeader({theme}) {
  const {childX, newHvColors} = theme;
  const ring = {
    width: 15 * childX,
    height: 15 * childX,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5 * childX,
    borderWidth: 0.3 * childX,
    borderColor: newHvColors.GOLD,
  } as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{width: 99 * childX, justifyContent: 'flex-end'}}>
      <FlexBox fDirection="column" fAlign="flex-end">
        <ThemedText fontSize={5} fontFamily="SEMI-BOLD" color={newHvColors.GOLD} textAlign="right" numberOfLines={1}>
          {AppTranslations.get('CITY_SEARCH')}
        </ThemedText>
        <ThemedText fontSize={3.8} fontFamily="REGULAR" color={newHvColors.GRAY_TEXT} textAlign="right" numberOfLines={1}>
          {AppTranslations.get('LIMIT_CITY_SELECTION_MESSAGE')}
        </ThemedText>
      </FlexBox>
      <Spacer left={2.2 * childX} />
      <View style={ring}>
        <Icon name="CITY_SEARCH" size={14 * childX} color={newHvColors.GOLD} reversed={false} />
      </View>
    </FlexBox>
  );
});

/** One city to search in. The pick is saved when the editor closes. */
export const CitySearchPanel = withLiteObserverAndTheme(function CitySearchPanel({theme}) {
  const {unitX, unitY} = theme;
  const {citySearchQuery, onCityInputChangeText, isWaitingForSuggesstion, autoCompleteSuggestions} = getCitySearchStore();
  const rows = getSearchStore().shouldShowDistanceApartOrCityError ? 134 : 152.5;
  return (
    <View style={{width: 108 * unitX, height: rows * unitY, alignItems: 'center', paddingBottom: 10 * unitY}}>
      <Spacer top={4.4 * unitY} />
      <CitySearchHeader />
      <Spacer top={4.4 * unitY} />
      <View style={{flexShrink: 1}}>
        <ValueChooserSearchField
          text={citySearchQuery}
          onChangeText={onCityInputChangeText}
          maxLength={50}
          isWaiting={isWaitingForSuggesstion}
          isListEmpty={autoCompleteSuggestions.length === 0}
        />
        <CitySuggestionList />
      </View>
    </View>
  );
});
