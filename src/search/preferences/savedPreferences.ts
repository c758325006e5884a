import {runInAction, when} from 'mobx';
import type {SearchPreferences} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isRecord} from '../../core/checks';
import {requireMyProfile} from '../../profiles/own/requireMyProfile';
import {getGlobalStore} from '../../shell/GlobalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getCitySearchStore} from '../city/CitySearchStore';
import {getChosenOptions} from '../options/criterionOptions';
import {listCriteria, type NumberField, numberFields} from './criteria';
import {beginSave} from './preferencesSteps';
import {getSearchStore} from './SearchStore';

const fill = (saved: Partial<SearchPreferences>) => {
  const {setValue} = getSearchStore();
  for (const [field, sentAs] of Object.entries(numberFields)) {
    const value = saved[sentAs];
    setValue(field as NumberField, [], typeof value === 'number' ? value : -1);
  }
  // After the distance, which empties the countries.
  for (const {field, sentAs, optionsFrom} of listCriteria) setValue(field, getChosenOptions(optionsFrom, saved[sentAs]), -1);
  getCitySearchStore().setPreviousCitySearchData(saved.city);
};

const isSet = (value: SearchPreferences[keyof SearchPreferences]) => {
  if (typeof value === 'number') return value !== -1;
  return Array.isArray(value) ? value.length > 0 : value.label !== '';
};

/** Takes over what the server holds. What the member has chosen before, while it couldn't be loaded, stays chosen. */
export const setPreviousSearchData = (saved: Partial<SearchPreferences>) =>
  runInAction(() => {
    const store = getSearchStore();
    const edits: Partial<SearchPreferences> = Object.fromEntries(
      Object.entries(store.currentSearchPreferences).filter(([, value]) => isSet(value)),
    );
    store.resetAll();
    fill(saved);
    store.syncDatabaseSearchPreferences();
    if (Object.keys(edits).length === 0) return;
    // Countries, a distance and a city exclude each other.
    const isPlaceChosen = edits.countriesCode || edits.distanceApart || edits.city;
    const {countriesCode, distanceApart, city, ...rest} = saved;
    store.resetAll();
    fill({...rest, ...(!isPlaceChosen && {countriesCode, distanceApart, city}), ...edits});
  });

/** Loads what the server holds, until that has worked once. */
export const initSearchPreferences = async () => {
  const store = getSearchStore();
  if (store.isSearchPreferencesInit) return;
  await getGlobalStore().coverWhile(async () => {
    // The options are worded for the member's gender.
    if (!(await requireMyProfile())) return;
    const reply = await PrivateAPIAdapter.getSearchPreferencesData();
    // The answer to another visit may have come first.
    if (store.isSearchPreferencesInit) return;
    if (reply?.status === 'OK' && isRecord(reply.data)) {
      setPreviousSearchData(reply.data.result ?? {});
      store.setIsSearchPreferencesInit(true);
    } else openErrorPopUp(reply?.errorCode);
  });
};

export const updatePreferences = async () => {
  const store = getSearchStore();
  const leave = beginSave();
  // Two at once could arrive in the other order.
  if (store.isUpdatePreferencesLoading) await when(() => !store.isUpdatePreferencesLoading);
  const sent = store.currentSearchPreferences;
  store.setSentSearchPreferences(sent);
  const reply = await PrivateAPIAdapter.updateSearchPreferences(sent);
  store.setSentSearchPreferences(undefined);
  if (reply?.status !== 'OK') return openErrorPopUp(reply?.errorCode);
  store.syncDatabaseSearchPreferences(sent);
  await leave();
};
