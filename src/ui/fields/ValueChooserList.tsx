import {useCallback, useEffect, useMemo, useRef, useState} from 'react';
import {type FlatList, View} from 'react-native';
import type {LocalizedOption} from '../../core/location/countries';
import {Spacer} from '../layout/Spacer';
import {Vt7FlatList} from '../layout/Vt7FlatList';
import {withLiteObserver, withLiteObserverAndTheme} from '../theme/observers';
import {findNamedOption, getOptionKey, getOptionLabel, rankOptions} from './rankOptions';
import {ValueChooserPillRow, ValueChooserSearchRow} from './ValueChooserRows';
import {ValueChooserSearchField} from './ValueChooserSearchField';

type Props = {
  /** Another key brings a fresh list: at its top, without a search text. */
  listKey: string;
  listToShow: LocalizedOption[];
  /** With a search field the options are rows, without one they are pills. */
  shouldShowSearch: boolean;
  /** `isFull`: as many options are chosen as there may be, so a new one takes the place of the oldest. */
  onChooseValue: (option: LocalizedOption, isFull: boolean) => void;
  valueSelected: LocalizedOption[];
  possibleAnswers: number;
};

const Chooser = withLiteObserverAndTheme<Props>(function Chooser({theme, listToShow, shouldShowSearch, ...props}) {
  const {childX, childY, unitX, unitY} = theme;
  const [text, setText] = useState('');
  const list = useRef<FlatList<LocalizedOption>>(null);
  const shown = useMemo(() => rankOptions(listToShow, text), [listToShow, text]);
  const chosenKeys = new Set(props.valueSelected.map(({key}) => String(key)));

  // Rows keep one function for good, so that a press draws only the pressed row again.
  const latest = useRef(props);
  latest.current = props;
  const choose = useCallback((option: LocalizedOption) => {
    const {onChooseValue, valueSelected, possibleAnswers} = latest.current;
    onChooseValue(option, valueSelected.length >= possibleAnswers);
  }, []);

  const searchFor = (typed: string) => {
    setText(typed);
    const named = findNamedOption(shown, typed);
    if (named) props.onChooseValue(named, false);
  };

  // The best match stands first.
  useEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [text]);

  const Row = shouldShowSearch ? ValueChooserSearchRow : ValueChooserPillRow;
  const lastKey = shown.at(-1)?.key;
  return (
    <View style={{alignItems: 'center', width: 108 * unitX, height: 152.5 * unitY}}>
      <Spacer top={(shouldShowSearch ? 4.4 : 20) * childY} />
      {shouldShowSearch && <ValueChooserSearchField text={text} onChangeText={searchFor} isListEmpty={!shown.length} />}
      <View
        style={{
          width: 99 * childX,
          height: (shouldShowSearch ? 119 : 104.5) * childY,
          borderBottomLeftRadius: 4.4 * childX,
          borderBottomRightRadius: 4.4 * childX,
          overflow: 'hidden',
        }}
      >
        <Vt7FlatList
          refOfFlatlist={list}
          data={shown}
          keyExtractor={getOptionKey}
          keyboardShouldPersistTaps="handled"
          renderItem={({item}) => (
            <Row
              option={item}
              label={getOptionLabel(item)}
              isPicked={chosenKeys.has(String(item.key))}
              isLast={item.key === lastKey}
              onPress={choose}
            />
          )}
        />
      </View>
    </View>
  );
});

/** Any number of options out of a list, or one: with one possible answer a new pick replaces the old one. */
export const ValueChooserList = withLiteObserver<Props>(function ValueChooserList(props) {
  return <Chooser key={props.listKey} {...props} />;
});
