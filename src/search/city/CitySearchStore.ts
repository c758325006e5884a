import {makeAutoObservable, observableRef} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {CITY_SEARCH_INPUT_DEBOUNCE} from '../../config/constants';
import {getAppFeaturesStore} from '../../core/AppFeaturesStore';
import type {SearchPreferences} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isDefinedString} from '../../core/checks';
import {memberStore} from '../../core/memberStores';
import {AppTranslations} from '../../i18n/AppTranslations';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getSearchStore} from '../preferences/SearchStore';

/** The country stands last in the text. */
export type CitySuggestion = {PlaceId: string; Text: string};

const noCity: CitySuggestion = {PlaceId: '', Text: ''};
const noDetails = {labelByOfficialLanguage: '', labelByUserLanguage: '', city: '', countryCode: '', accuracy: '', placeID: ''};

/** One city to search in: typed, picked from the server's suggestions, and saved when its editor closes. */
export class CitySearchStore {
  citySearchQuery = '';
  autoCompleteSuggestions: CitySuggestion[] = [];
  isWaitingForSuggesstion = false;
  /** The details of the picked city are on their way. */
  isLoading = false;
  chosenCity = noCity;
  /** The saved city. */
  chosenCityDetails = noDetails;
  private pause: ReturnType<typeof setTimeout> | undefined = undefined;

  constructor() {
    makeAutoObservable<CitySearchStore, 'pause'>(
      this,
      {autoCompleteSuggestions: observableRef, chosenCity: observableRef, chosenCityDetails: observableRef, pause: false},
      {autoBind: true},
    );
  }

  get isCitySelected() {
    return isDefinedString(this.chosenCity.PlaceId);
  }

  get isCitySearchSelected() {
    return isDefinedString(this.chosenCityDetails.labelByUserLanguage);
  }

  setIsWaitingForSuggesstion(value: boolean) {
    this.isWaitingForSuggesstion = value;
  }

  setIsLoading(value: boolean) {
    this.isLoading = value;
  }

  setAutoCompleteSuggestions(suggestions: CitySuggestion[]) {
    this.autoCompleteSuggestions = suggestions;
  }

  onCityInputChangeText(text: string) {
    clearTimeout(this.pause);
    if (text === '') {
      this.citySearchQuery = '';
      this.autoCompleteSuggestions = [];
    } else if (getAuthStore().isUserVerified) {
      this.citySearchQuery = text;
      this.pause = setTimeout(this.getAutomcompleteSuggestions, CITY_SEARCH_INPUT_DEBOUNCE);
    } else getAuthStore().redirectToVerificationPage();
  }

  async getAutomcompleteSuggestions() {
    const query = this.citySearchQuery;
    this.setIsWaitingForSuggesstion(true);
    const reply = await PrivateAPIAdapter.getLocationAutomcompleteSuggestions(query);
    this.setIsWaitingForSuggesstion(false);
    // The member has typed on, and another answer is coming.
    if (query !== this.citySearchQuery) return;
    if (!reply?.status || reply.errorCode === 'SERVER_ENCOUNTERED_ERROR') openErrorPopUp();
    else if (reply.status !== 'ERROR') {
      const found = reply.data?.result ?? [];
      this.setAutoCompleteSuggestions(found.filter(({PlaceId, Text}) => isDefinedString(PlaceId) && isDefinedString(Text)));
    }
  }

  /** Picks the city, or takes the pick back. */
  onCityPress(suggestion: CitySuggestion) {
    if (this.isLoading) return;
    this.chosenCity = suggestion.PlaceId === this.chosenCity.PlaceId ? noCity : suggestion;
  }

  /** Leaving the editor saves the pick; without one no city is left. */
  async onSavePress() {
    const {PlaceId: placeID, Text} = this.chosenCity;
    if (!this.isCitySelected) return this.resetCitySearchSelection();
    if (this.chosenCityDetails.placeID === placeID) return;
    this.setIsLoading(true);
    const country = Text.slice(Text.lastIndexOf(',') + 1).trim();
    const reply = await PrivateAPIAdapter.getLocationDetails(placeID, country, AppTranslations.language);
    this.setIsLoading(false);
    // The member has cleared it meanwhile.
    if (this.chosenCity.PlaceId !== placeID) return;
    const details = reply?.status === 'OK' ? reply.data?.result : undefined;
    if (isDefinedString(details?.labelByUserLanguage)) {
      this.saveDetails({...noDetails, ...details, placeID});
      getSearchStore().clearCurrentState('RESIDENCE_COUNTRY');
      getSearchStore().clearCurrentState('DISTANCE_APART');
      return;
    }
    this.resetCitySearchSelection();
    openErrorPopUp(reply?.errorCode);
  }

  setPreviousCitySearchData(saved: Partial<SearchPreferences['city']> | undefined) {
    if (!getAppFeaturesStore().isCitySearchEnabled || !isDefinedString(saved?.label)) return;
    const {name = '', accuracy = '', country = '', label, placeID = ''} = saved;
    this.chosenCity = {PlaceId: placeID, Text: label};
    this.autoCompleteSuggestions = [this.chosenCity];
    this.saveDetails({...noDetails, labelByUserLanguage: label, city: name, countryCode: country, accuracy, placeID});
  }

  resetCitySearchSelection() {
    this.chosenCity = noCity;
    this.chosenCityDetails = noDetails;
    getSearchStore().setSearchAttributes('CITY', 'REMOVE');
  }

  private saveDetails(details: typeof noDetails) {
    this.chosenCityDetails = details;
    getSearchStore().setSearchAttributes('CITY', 'ADD');
  }
}

export const getCitySearchStore = memberStore(() => new CitySearchStore());
