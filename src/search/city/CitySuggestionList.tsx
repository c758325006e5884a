import {View} from 'react-native';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {type CitySuggestion, getCitySearchStore} from './CitySearchStore';

const CitySuggestionRow = withLiteObserverAndTheme<{suggestion: CitySuggestion}>(function CitySuggestionRow({theme, suggestion}) {
  const {childX, childY, newHvColors} = theme;
  const {chosenCity, onCityPress} = getCitySearchStore();
  const isChosen = chosenCity.PlaceId === suggestion.PlaceId;
  return (
    <TouchableBox
      onPress={() => onCityPress(suggestion)}
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen}}
      style={{
        width: 99 * childX,
        minHeight: 14.4 * childY,
        maxHeight: 18 * childY,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: newHvColors[isChosen ? 'LIGHT_PURPLE' : 'WHITE'],
      }}
    >
      <ThemedText
        fontSize={4.4}
        fontFamily="REGULAR"
        color={newHvColors.NAVY}
        textAlign="right"
        numberOfLines={3}
        shouldMapArabicChars={false}
        style={{width: 90.2 * childX}}
      >
        {suggestion.Text}
      </ThemedText>
    </TouchableBox>
  );
});

const Line = withLiteObserverAndTheme(function Line({theme}) {
  const {childX, childY, newHvColors} = theme;
  return <View style={{width: 90.2 * childX, height: 0.3 * childY, alignSelf: 'center', backgroundColor: newHvColors.GRAY_STROKE}} />;
});

/** A tap while the keyboard is up only closes the keyboard. */
export const CitySuggestionList = withLiteObserverAndTheme(function CitySuggestionList({theme}) {
  const {childX} = theme;
  return (
    <Vt7FlatList
      data={getCitySearchStore().autoCompleteSuggestions}
      keyExtractor={({PlaceId}) => PlaceId}
      renderItem={({item}) => <CitySuggestionRow suggestion={item} />}
      ItemSeparatorComponent={Line}
      keyboardDismissMode="on-drag"
      styleOfParent={{
        width: 99 * childX,
        flexGrow: 0,
        borderBottomLeftRadius: 4.4 * childX,
        borderBottomRightRadius: 4.4 * childX,
      }}
    />
  );
});
