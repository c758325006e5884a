import {useEffect} from 'react';
import {View} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {FilterRowList} from './FilterRowList';
import {PreferenceEditorSwitch} from './PreferenceEditorSwitch';
import {PreferencesFooter} from './PreferencesFooter';
import {getSearchStore} from './SearchStore';
import {initSearchPreferences} from './savedPreferences';

/** What the member searches for: the list of criteria, or the editor of one. */
export const SearchPreferencesEditor = withLiteObserverAndTheme(function SearchPreferencesEditor({theme}) {
  const {currentState, shouldShowDistanceApartOrCityError} = getSearchStore();
  const editorRows = shouldShowDistanceApartOrCityError ? 134 : 152.5;

  useEffect(() => {
    void initSearchPreferences();
  }, []);

  return (
    <>
      <View
        style={{
          width: 108 * theme.unitX,
          height: (currentState === '' ? 137.3 : editorRows) * theme.unitY,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {currentState === '' ? <FilterRowList /> : <PreferenceEditorSwitch />}
      </View>
      <PreferencesFooter />
    </>
  );
});
