import {compareStructural, makeAutoObservable, observableRef} from 'mobx';
import type {SearchPreferences} from '../../core/api/conversationEndpoints';
import {isDefinedString} from '../../core/checks';
import {getCountriesCodes, type LocalizedOption} from '../../core/location/countries';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {TextKey} from '../../i18n/AppTranslations';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getCitySearchStore} from '../city/CitySearchStore';
import {type CriterionKey, criteria, criterionKeys, type ListField, listCriteria, type NumberField, numberFields} from './criteria';

const keysOf = (options: LocalizedOption[]) => options.map(({key}) => key);

const findCriterion = (field: ListField | NumberField) =>
  criterionKeys.find(key => {
    const criterion = criteria[key];
    if (criterion.kind === 'LIST') return criterion.field === field;
    if (criterion.kind === 'RANGE') return criterion.lower === field || criterion.upper === field;
    return criterion.kind === 'DISTANCE' && field === 'currentDistanceApart';
  }) as CriterionKey;

/** The search preferences while they are edited, and what their page may do. A number of -1 isn't set. */
export class SearchStore implements Record<ListField, LocalizedOption[]>, Record<NumberField, number> {
  currentResidenceCountry: LocalizedOption[] = [];
  currentNationality: LocalizedOption[] = [];
  currentMaritalStatus: LocalizedOption[] = [];
  currentEducationPreference: LocalizedOption[] = [];
  currentWorkPreference: LocalizedOption[] = [];
  currentReligion: LocalizedOption[] = [];
  currentPrayFrequency: LocalizedOption[] = [];
  currentLanguage: LocalizedOption[] = [];
  currentMarriageType: LocalizedOption[] = [];
  currentMarriageReadiness: LocalizedOption[] = [];
  currentIncome: LocalizedOption[] = [];
  currentSkinColor: LocalizedOption[] = [];
  currentSmoke: LocalizedOption[] = [];
  currentDrinking: LocalizedOption[] = [];
  currentTribe: LocalizedOption[] = [];
  currentProfilePicture: LocalizedOption[] = [];

  currentMinAge = -1;
  currentMaxAge = -1;
  currentMinWeight = -1;
  currentMaxWeight = -1;
  currentMinHeight = -1;
  currentMaxHeight = -1;
  currentDistanceApart = -1;

  /** The criteria that hold a value. */
  searchAtrributes: CriterionKey[] = [];
  activeComponent: 'PREFERENCES' | 'HIDE_ME' = 'PREFERENCES';
  /** The criterion whose editor is open; empty for the list. */
  currentState: CriterionKey | '' = '';
  titleCode: TextKey = 'PREFERENCES';
  scrollTo = 0;
  isSearchByDistanceEnabled = true;
  isSearchPreferencesInit = false;
  /** On its way to the server. */
  sentSearchPreferences: SearchPreferences | undefined = undefined;
  /** What the server holds, as far as it is known. */
  databaseSearchPreferences: SearchPreferences | undefined = undefined;

  constructor() {
    const lists = Object.fromEntries(listCriteria.map(({field}) => [field, observableRef]));
    makeAutoObservable(this, {...lists, databaseSearchPreferences: observableRef, sentSearchPreferences: observableRef}, {autoBind: true});
  }

  get currentSearchPreferences(): SearchPreferences {
    const codes = listCriteria.map(({field, sentAs}) => [sentAs, keysOf(this[field]).sort()]);
    const numbers = Object.entries(numberFields).map(([field, sentAs]) => [sentAs, this[field as NumberField]]);
    const {city, accuracy, countryCode, labelByUserLanguage, placeID} = getCitySearchStore().chosenCityDetails;
    return {
      ...Object.fromEntries([...codes, ...numbers]),
      city: {name: city, accuracy, country: countryCode, label: labelByUserLanguage, placeID},
    };
  }

  get isUpdatePreferencesLoading() {
    return this.sentSearchPreferences !== undefined;
  }

  get isSearchPreferencesChanged(): boolean {
    return !!this.databaseSearchPreferences && !compareStructural(this.currentSearchPreferences, this.databaseSearchPreferences);
  }

  get isUnsaved(): boolean {
    const known = this.sentSearchPreferences ?? this.databaseSearchPreferences;
    return !!known && !compareStructural(this.currentSearchPreferences, known);
  }

  get isTribeAvailable(): boolean {
    return this.isOfferedInAllCountries('TRIBE_NON_HIDDEN');
  }

  get isSkinColorAvailable(): boolean {
    return this.isOfferedInAllCountries('SKIN_NON_HIDDEN');
  }

  /** Who asks for pictures shows one. */
  get isProfilePictureAvailable(): boolean {
    return getAlbumStore({userUUID: session.uuid}).userHasAnApprovedImage;
  }

  /** Some countries don't ask for a tribe or a skin colour. A distance leads to the own country. */
  private isOfferedInAllCountries(group: 'TRIBE_NON_HIDDEN' | 'SKIN_NON_HIDDEN') {
    const countries = [
      ...keysOf(this.currentResidenceCountry),
      this.currentDistanceApart > 0 && getPersonalStore().myProfile.nationality?.residence_country,
      getCitySearchStore().chosenCityDetails.countryCode,
    ];
    const offered = getCountriesCodes(group);
    return countries.filter(isDefinedString).every(country => offered.includes(country));
  }

  /** Made while they were still offered. */
  get unavailableChoices(): CriterionKey[] {
    const isPictureMissing = getAlbumStore({userUUID: session.uuid}).isLoaded && !this.isProfilePictureAvailable;
    return this.searchAtrributes.filter(
      key =>
        (key === 'TRIBE' && !this.isTribeAvailable) ||
        (key === 'SKIN_COLOR' && !this.isSkinColorAvailable) ||
        (key === 'PROFILE_PICTURE' && isPictureMissing),
    );
  }

  get isSaveButtonEnabledNotMainState(): boolean {
    const criterion = this.currentState && criteria[this.currentState];
    if (criterion && criterion.kind === 'RANGE') return this[criterion.lower] !== -1 || this[criterion.upper] !== -1;
    return this.showClearText();
  }

  get shouldShowDistanceApartOrCityError(): boolean {
    return (this.currentState === 'CITY' || this.currentState === 'DISTANCE_APART') && !getKeyBoardStore().isKeyboardOpen;
  }

  setActiveComponent(half: SearchStore['activeComponent']) {
    this.activeComponent = half;
  }

  setCurrentSearchState(state: SearchStore['currentState'], titleCode: TextKey) {
    this.currentState = state;
    this.titleCode = titleCode;
  }

  setScrollTo(offset: number) {
    this.scrollTo = offset;
  }

  setIsSearchPreferencesInit(value: boolean) {
    this.isSearchPreferencesInit = value;
  }

  setSentSearchPreferences(value: SearchPreferences | undefined) {
    this.sentSearchPreferences = value;
  }

  setSearchAttributes(key: CriterionKey, action: 'ADD' | 'REMOVE') {
    const others = this.searchAtrributes.filter(each => each !== key);
    this.searchAtrributes = action === 'ADD' ? [...others, key] : others;
  }

  /** The one way in for choosers, sliders and the saved preferences. A list comes with -1, a number with no options. */
  setValue(field: ListField | NumberField, options: LocalizedOption[], value: number) {
    this.setSearchAttributes(findCriterion(field), options.length > 0 || value !== -1 ? 'ADD' : 'REMOVE');
    if (!(field in numberFields)) {
      this[field as ListField] = options;
      return;
    }
    this[field as NumberField] = value;
    // A search by distance takes the place of the countries.
    if (field === 'currentDistanceApart') this.clearCurrentState('RESIDENCE_COUNTRY');
  }

  clearCurrentState(state: CriterionKey | '' = this.currentState) {
    if (state === '') return;
    const criterion = criteria[state];
    if (criterion.kind === 'CITY') return getCitySearchStore().resetCitySearchSelection();
    if (criterion.kind === 'LIST') this[criterion.field] = [];
    else if (criterion.kind === 'DISTANCE') this.currentDistanceApart = -1;
    else {
      this[criterion.lower] = -1;
      this[criterion.upper] = -1;
    }
    this.setSearchAttributes(state, 'REMOVE');
  }

  resetAll() {
    for (const key of criterionKeys) this.clearCurrentState(key);
  }

  /** Whether the open editor has something to clear; of a range the lower end tells. */
  showClearText(): boolean {
    if (this.currentState === '') return false;
    const criterion = criteria[this.currentState];
    if (criterion.kind === 'CITY') return getCitySearchStore().isCitySelected;
    if (criterion.kind === 'LIST') return this[criterion.field].length > 0;
    return this[criterion.kind === 'RANGE' ? criterion.lower : 'currentDistanceApart'] !== -1;
  }

  isSaveButtonEnabled() {
    return this.currentState === '' ? this.isSearchPreferencesChanged : this.isSaveButtonEnabledNotMainState;
  }

  isSaveButtonLoading() {
    const isCityLoading = getCitySearchStore().isLoading;
    if (this.currentState === '') return this.isUpdatePreferencesLoading || isCityLoading;
    return this.currentState === 'CITY' && isCityLoading;
  }

  checkSearchByDistance() {
    this.isSearchByDistanceEnabled = MMKVStorageAdapter.cacheCallGetIsLocationFromGPS(session.userID) === true;
  }

  syncDatabaseSearchPreferences(saved = this.currentSearchPreferences) {
    this.databaseSearchPreferences = saved;
  }
}

export const getSearchStore = memberStore(() => new SearchStore());
