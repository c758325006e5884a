import {useEffect} from 'react';
import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {OptionChooser} from '../options/OptionChooser';
import {SaveAndClearFooter} from '../options/SaveAndClearFooter';
import {HideMeFromAgeEditor} from './HideMeFromAgeEditor';
import {HideMeFromCriteriaList, HideMeFromTitle} from './HideMeFromCriteriaList';
import {getHideMyProfileFromStore} from './HideMyProfileFromStore';
import {getHideMeList, type HideMeList} from './hideMeCriteria';

const HideMeFromMultipleCriteriaNote = withLiteObserverAndTheme(function HideMeFromMultipleCriteriaNote({theme}) {
  return (
    <ThemedText
      fontSize={4.4}
      fontFamily="REGULAR"
      color={theme.newHvColors.GRAY_TEXT}
      textAlign="center"
      numberOfLines={1}
      style={{position: 'absolute', top: 8 * theme.unitY}}
    >
      {AppTranslations.get('HIDE_ME_MULTIPLE_CRITERIA')}
    </ThemedText>
  );
});

const HideMeFromChooser = withLiteObserver<{state: HideMeList}>(function HideMeFromChooser({state}) {
  const store = getHideMyProfileFromStore();
  const {optionsFrom, values} = getHideMeList(state);
  return (
    <>
      <OptionChooser
        listKey={state}
        optionsFrom={optionsFrom}
        chosen={store[values]}
        onChange={arrayValue => store.setHideMeFromByState({state, arrayValue})}
        canTakeAll={false}
      />
      {optionsFrom !== 'COUNTRIES' && <HideMeFromMultipleCriteriaNote />}
    </>
  );
});

const HideMeFromFooter = withLiteObserver(function HideMeFromFooter() {
  const store = getHideMyProfileFromStore();
  const isForAll = store.hideMeFromState === '';
  const isEnabled = store.hideMeFromState === 'MAX_AGE' ? store.isAgeSet : !store.hideMyProfileFromSubmitDisabled;
  return (
    <SaveAndClearFooter
      save={{isEnabled, isLoading: store.hideMeFromLoading, onPress: store.onSaveButtonPress}}
      clear={{
        isForAll,
        isEnabled: isForAll ? store.getHideMeFromClearAllEnabled : store.clearCurrentStateEnabled,
        onPress: isForAll ? store.resetAll : () => store.clearCurrentState(),
      }}
    />
  );
});

/** From whom the own profile is hidden: the list of criteria, or the editor of one. */
export const HideMeFromEditor = withLiteObserverAndTheme(function HideMeFromEditor({theme}) {
  const {unitX, unitY} = theme;
  const {hideMeFromState: state, loadIfUnknown} = getHideMyProfileFromStore();
  useEffect(() => void loadIfUnknown(), [loadIfUnknown]);
  const frame = {width: 108 * unitX, alignItems: 'center'} as const;
  return (
    <>
      {state === '' ? (
        <View style={{...frame, height: 137.3 * unitY}}>
          <Spacer top={2.2 * unitY} />
          <HideMeFromTitle />
          <Spacer top={2.2 * unitY} />
          <HideMeFromCriteriaList />
        </View>
      ) : (
        <View style={{...frame, height: 152.5 * unitY, justifyContent: 'center'}}>
          {state === 'MAX_AGE' ? <HideMeFromAgeEditor /> : <HideMeFromChooser state={state} />}
        </View>
      )}
      <HideMeFromFooter />
    </>
  );
});
