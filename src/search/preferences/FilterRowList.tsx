import {reaction} from 'mobx';
import {useEffect} from 'react';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {Button} from '../../ui/buttons/Button';
import {withLiteObserver} from '../../ui/theme/observers';
import {RowList} from '../options/RowList';
import {type CriterionKey, criteria, criterionKeys} from './criteria';
import {getSearchStore} from './SearchStore';
import {getShownValue} from './shownValues';
import {getRowClickButtonKey} from './unavailableCriteria';

const FilterRowButton = withLiteObserver<{criterion: CriterionKey}>(function FilterRowButton({criterion}) {
  const {title} = criteria[criterion];
  const reason = getRowClickButtonKey(criterion);
  const value = getShownValue(criterion);
  const state = value ? 'SELECTED' : 'ENABLE';
  const isKnown = getSearchStore().databaseSearchPreferences !== undefined;
  const pickedAnswer = value || (isKnown ? AppTranslations.get('NOTHING_SELECTED') : '');
  const row = {
    size: 'NEW_LARGE',
    isEnabled: true,
    text: AppTranslations.get(title),
    onPress: () => getSearchStore().setCurrentSearchState(criterion, title),
  } as const;
  if (criterion === 'CITY') return <Button {...row} type="PREMIUM" PREMIUM={{pickedAnswer, state, icon: 'CITY_SEARCH'}} />;
  return (
    <Button
      {...row}
      type="ADVANCED_SELECT"
      ADVANCED_SELECT={
        reason ? {pickedAnswer: AppTranslations.get(reason), state: 'DISABLED', key: criterion} : {pickedAnswer, state, key: criterion}
      }
    />
  );
});

const isShown = (key: CriterionKey) => {
  if (key === 'CITY') return getAppFeaturesStore().isCitySearchEnabled;
  return key !== 'INCOME' || session.isFemale;
};

/** All criteria with their values. */
export const FilterRowList = withLiteObserver(function FilterRowList() {
  const store = getSearchStore();
  useEffect(() => {
    store.checkSearchByDistance();
    void getAlbumStore({userUUID: session.uuid}).getUserImages(session.userID);
    return reaction(
      () => store.unavailableChoices,
      choices => choices.forEach(key => store.clearCurrentState(key)),
      {fireImmediately: true},
    );
  }, [store]);
  return (
    <RowList store={store}>
      {criterionKeys.filter(isShown).map(key => (
        <FilterRowButton key={key} criterion={key} />
      ))}
    </RowList>
  );
});
