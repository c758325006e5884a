import {useMemo, useState} from 'react';
import {View} from 'react-native';
import {getCountriesAsObject, getOneCountry, type LocalizedOption} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {findNamedOption, getOptionKey, getOptionLabel, rankOptions} from '../../ui/fields/rankOptions';
import {ValueChooserSearchRow} from '../../ui/fields/ValueChooserRows';
import {ValueChooserSearchField} from '../../ui/fields/ValueChooserSearchField';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

type Props = {
  listToShow: LocalizedOption[];
  onChooseValue: (option: LocalizedOption) => void;
  /** The label of the chosen one. */
  valueSelected: string;
};

const SearchableListChooser = withLiteObserverAndTheme<Props>(function SearchableListChooser({
  theme,
  listToShow,
  onChooseValue,
  valueSelected,
}) {
  const {childX, childY} = theme;
  const corner = 4.4 * childX;
  const {countriesListVisibility: isOpen, setCountriesListVisibility} = getPreSocialStore();
  const [text, setText] = useState('');
  const shown = useMemo(() => rankOptions(listToShow, text), [listToShow, text]);
  const lastKey = shown.at(-1)?.key;

  const searchFor = (typed: string) => {
    setCountriesListVisibility(true);
    setText(typed);
    const named = findNamedOption(shown, typed);
    if (named) onChooseValue(named);
  };

  return (
    <View style={{width: 99 * childX, height: (isOpen ? 90 : 13) * childY, maxHeight: '100%'}}>
      <ValueChooserSearchField
        text={text}
        onChangeText={searchFor}
        isListEmpty={!isOpen || !shown.length}
        placeholder={valueSelected}
        isOpen={isOpen}
        onToggle={() => setCountriesListVisibility(!isOpen)}
      />
      {isOpen && (
        <View style={{flex: 1, borderBottomLeftRadius: corner, borderBottomRightRadius: corner, overflow: 'hidden'}}>
          <Vt7FlatList
            key={text}
            data={shown}
            keyExtractor={getOptionKey}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            renderItem={({item}) => (
              <ValueChooserSearchRow
                option={item}
                label={getOptionLabel(item)}
                isPicked={getOptionLabel(item) === valueSelected}
                isLast={item.key === lastKey}
                onPress={onChooseValue}
              />
            )}
          />
        </View>
      )}
    </View>
  );
});

const choose = ({key}: LocalizedOption) => void getPreSocialStore().onChangeUserBPData('origin_country', key);

export const CountryQuestion = withLiteObserver(function CountryQuestion() {
  const {origin_country} = getPreSocialStore().presocialBPAnswers;
  const {language} = AppTranslations;
  const countries = useMemo(() => getCountriesAsObject('ALL', []), [language]);
  return (
    <SearchableListChooser
      listToShow={countries}
      onChooseValue={choose}
      valueSelected={getOneCountry({by: 'CODE', code: origin_country}) ?? ''}
    />
  );
});
