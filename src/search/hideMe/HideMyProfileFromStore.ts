import {makeAutoObservable, observableRef, when} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {CommonHelpers} from '../../core/CommonHelpers';
import {isRecord} from '../../core/checks';
import type {LocalizedOption} from '../../core/location/countries';
import {memberStore} from '../../core/memberStores';
import type {HideMyProfileFromRecord} from '../../core/records/StoredRecords';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {TextKey} from '../../i18n/AppTranslations';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {requireMyProfile} from '../../profiles/own/requireMyProfile';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getChosenOptions} from '../options/criterionOptions';
import {beginSave, leaveHalf} from '../preferences/preferencesSteps';
import {getHideMeList, type HideMeList, hideMeLists} from './hideMeCriteria';

export type CodesField = Extract<keyof HideMyProfileFromRecord, `${string}Codes`>;
export type ValuesField = CodesField extends `${infer Name}Codes` ? `${Name}Values` : never;
type Criteria = Omit<HideMyProfileFromRecord, 'userHideHisProfileFrom'>;

const NOTHING_HIDDEN: Criteria = {
  hideMeFromMaxAge: 0,
  hideMeFromMinAge: 0,
  hideMeFromLocationCodes: [],
  hideMeFromNationalitiesCodes: [],
  hideMeFromPrayFreqCodes: [],
  hideMeFromMaritalStatusCodes: [],
  hideMeFromMarriageTypeCodes: [],
  hideMeFromReligionCodes: [],
  hideMeFromEducationCodes: [],
  hideMeFromWorkCodes: [],
  hideMeFromIncomeOrVeilCodes: [],
};

const areAlike = (some: Criteria, others: Criteria) =>
  some.hideMeFromMinAge === others.hideMeFromMinAge &&
  some.hideMeFromMaxAge === others.hideMeFromMaxAge &&
  hideMeLists.map(getHideMeList).every(({codes}) => CommonHelpers.checkArrayEqual(some[codes], others[codes]));

/** As the list shows them: without options that aren't offered any more. */
const getShown = (criteria: Criteria): Criteria => {
  const shown = hideMeLists.map(getHideMeList).map(({codes, optionsFrom}) => {
    return [codes, getChosenOptions(optionsFrom, criteria[codes]).map(({key}) => key)];
  });
  return {...criteria, ...Object.fromEntries(shown)};
};

const DEFAULT_HIDE_ME_FROM_DATA: HideMyProfileFromRecord = {userHideHisProfileFrom: false, ...NOTHING_HIDDEN};

/** From whom the own profile is hidden. An age of 0 isn't set. */
export class HideMyProfileFromStore {
  hideMeFromLocationValues: LocalizedOption[] = [];
  hideMeFromNationalitiesValues: LocalizedOption[] = [];
  hideMeFromPrayFreqValues: LocalizedOption[] = [];
  hideMeFromMaritalStatusValues: LocalizedOption[] = [];
  hideMeFromMarriageTypeValues: LocalizedOption[] = [];
  hideMeFromReligionValues: LocalizedOption[] = [];
  hideMeFromEducationValues: LocalizedOption[] = [];
  hideMeFromWorkValues: LocalizedOption[] = [];
  hideMeFromIncomeOrVeilValues: LocalizedOption[] = [];
  /** Hidden from everybody younger. */
  hideMeFromMinAge = 0;
  /** Hidden from everybody older. */
  hideMeFromMaxAge = 0;

  /** The criterion whose editor is open; empty for the list. */
  hideMeFromState: HideMeList | 'MAX_AGE' | '' = '';
  hideMeTitleCode: TextKey = 'PREFERENCES';
  /** On its way to the server. */
  sentCriteria: Criteria | undefined = undefined;
  /** The server hides the profile from somebody. */
  userHideHisProfileFrom = false;
  /** What was saved last, as far as it is known. */
  hideMeFromInitialState: Criteria | undefined = undefined;
  scrollTo = 0;

  constructor() {
    const lists = Object.fromEntries(hideMeLists.map(state => [getHideMeList(state).values, observableRef]));
    makeAutoObservable(this, {...lists, hideMeFromInitialState: observableRef, sentCriteria: observableRef}, {autoBind: true});
  }

  get currentCriteria(): Criteria {
    const codes = hideMeLists.map(getHideMeList).map(each => [each.codes, this[each.values].map(({key}) => key)]);
    return {hideMeFromMinAge: this.hideMeFromMinAge, hideMeFromMaxAge: this.hideMeFromMaxAge, ...Object.fromEntries(codes)};
  }

  /** Nothing has changed, or what would be replaced isn't known. */
  get hideMyProfileFromSubmitDisabled(): boolean {
    return !this.hideMeFromInitialState || areAlike(this.currentCriteria, this.hideMeFromInitialState);
  }

  get hideMeFromLoading(): boolean {
    return this.sentCriteria !== undefined;
  }

  /** Whoever leaves now would believe to be hidden. */
  get isUnsaved(): boolean {
    const known = this.sentCriteria ?? this.hideMeFromInitialState;
    return !!known && !areAlike(this.currentCriteria, getShown(known));
  }

  get isAgeSet(): boolean {
    return this.hideMeFromMinAge > 0 || this.hideMeFromMaxAge > 0;
  }

  get getHideMeFromClearAllEnabled(): boolean {
    return this.isAgeSet || hideMeLists.some(state => this[getHideMeList(state).values].length > 0);
  }

  get clearCurrentStateEnabled(): boolean {
    if (this.hideMeFromState === '') return false;
    return this.hideMeFromState === 'MAX_AGE' ? this.isAgeSet : this[getHideMeList(this.hideMeFromState).values].length > 0;
  }

  setHideMeFromState(state: HideMyProfileFromStore['hideMeFromState'], titleCode: TextKey) {
    this.hideMeFromState = state;
    this.hideMeTitleCode = titleCode;
  }

  setSentCriteria(value: Criteria | undefined) {
    this.sentCriteria = value;
  }

  setScrollTo(offset: number) {
    this.scrollTo = offset;
  }

  /** An age that crosses the other one takes its place. */
  setHideMeFromByState(edit: {state: HideMeList; arrayValue: LocalizedOption[]} | {state: 'MIN_AGE' | 'MAX_AGE'; numberValue: number}) {
    if ('arrayValue' in edit) this[getHideMeList(edit.state).values] = edit.arrayValue;
    else if (edit.state === 'MIN_AGE') {
      if (edit.numberValue > this.hideMeFromMaxAge) this.hideMeFromMaxAge = 0;
      this.hideMeFromMinAge = edit.numberValue;
    } else {
      if (edit.numberValue > 0 && edit.numberValue < this.hideMeFromMinAge) this.hideMeFromMinAge = 0;
      this.hideMeFromMaxAge = edit.numberValue;
    }
  }

  clearCurrentState(state = this.hideMeFromState) {
    if (state === 'MAX_AGE') {
      this.hideMeFromMinAge = 0;
      this.hideMeFromMaxAge = 0;
    } else if (state !== '') this[getHideMeList(state).values] = [];
  }

  resetAll() {
    for (const state of [...hideMeLists, 'MAX_AGE'] as const) this.clearCurrentState(state);
  }

  /** What the member has chosen before, while nothing could be loaded, stays chosen, and so does what differs from `known`. */
  setHideMyProfileFrom(record: Partial<HideMyProfileFromRecord>, shouldCache: boolean, known = this.hideMeFromInitialState) {
    // What an earlier version has kept holds `null` where nothing was set.
    const set = Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
    const {userHideHisProfileFrom, ...saved} = {...DEFAULT_HIDE_ME_FROM_DATA, ...set};
    const chosen = this.currentCriteria;
    this.hideMeFromInitialState = saved;
    if (!known || areAlike(chosen, known)) {
      this.resetAll();
      this.choose(saved);
      if (!known) this.choose(chosen);
    }
    this.userHideHisProfileFrom = userHideHisProfileFrom;
    if (shouldCache) MMKVStorageAdapter.cacheCallSetUserHideMeFromProfile(record as HideMyProfileFromRecord);
  }

  init() {
    // The options are worded for the member's gender. Without it the page loads both.
    if (getPersonalStore().getIfProfileLoaded() === 'LOADING') return;
    const cached = MMKVStorageAdapter.cacheCallGetUserHideMyProfileFrom();
    if (cached === 'ERROR') void this.getUserIsHidingHisProfileFromServer();
    else this.setHideMyProfileFrom(cached, false);
  }

  /** For whoever opens the page: loads what the start couldn't. */
  async loadIfUnknown() {
    if (this.hideMeFromInitialState) return;
    await getGlobalStore().coverWhile(async () => {
      if (!(await requireMyProfile())) return;
      await this.getUserIsHidingHisProfileFromServer();
      if (!this.hideMeFromInitialState) openErrorPopUp();
    });
  }

  async getUserIsHidingHisProfileFromServer() {
    const known = this.hideMeFromInitialState;
    getPersonalStore().setQuizReady(false);
    const reply = await PrivateAPIAdapter.getUserIsHidingHisProfileFrom();
    getPersonalStore().setQuizReady(true);
    // The answer to a later question may have come first.
    if (reply?.status !== 'OK' || !isRecord(reply.data) || this.hideMeFromInitialState !== known) return;
    this.setHideMyProfileFrom(reply.data.hideMeData ?? DEFAULT_HIDE_ME_FROM_DATA, true);
  }

  async submitHideMeFrom() {
    if (!getAuthStore().isUserVerified) return getAuthStore().redirectToVerificationPage();
    const leave = beginSave();
    // Two at once could arrive in the other order.
    if (this.hideMeFromLoading) await when(() => !this.hideMeFromLoading);
    const sent = this.currentCriteria;
    const {hideMeFromMarriageTypeCodes, ...others} = sent;
    const userHideHisProfileFrom = this.getHideMeFromClearAllEnabled;
    this.setSentCriteria(sent);
    // Should the application be closed meanwhile, or the answer get lost, the next start asks the server.
    MMKVStorageAdapter.cacheCallDeleteUserHideMeFromProfile();
    const reply = await PrivateAPIAdapter.hideMyProfileFrom({...others, hideMeFromMarraigeTypeCodes: hideMeFromMarriageTypeCodes});
    if (reply?.status === 'OK') {
      // When the server can't be asked anew, this is what counts.
      this.setHideMyProfileFrom({...sent, userHideHisProfileFrom}, true, sent);
      await this.getUserIsHidingHisProfileFromServer();
    }
    this.setSentCriteria(undefined);
    if (reply?.status === 'OK') {
      void leave();
      return this.tellSaved();
    }
    if (reply?.errorCode === 'USER_NOT_VERIFIED') getAuthStore().redirectToVerificationPage();
    else openErrorPopUp(reply?.errorCode);
  }

  onSaveButtonPress() {
    if (this.hideMeFromState === '') void this.submitHideMeFrom();
    else this.setHideMeFromState('', 'PREFERENCES');
  }

  onBackPress() {
    return this.hideMeFromState === '' ? leaveHalf(this.isUnsaved, this.submitHideMeFrom) : this.setHideMeFromState('', 'PREFERENCES');
  }

  private choose(criteria: Criteria) {
    for (const state of hideMeLists) {
      const {codes, optionsFrom} = getHideMeList(state);
      // Whoever is hidden from somebody stays so, whatever else was chosen before that was known.
      const arrayValue = getChosenOptions(optionsFrom, this.currentCriteria[codes].concat(criteria[codes]));
      if (arrayValue.length > 0) this.setHideMeFromByState({state, arrayValue});
    }
    const {hideMeFromMinAge: younger, hideMeFromMaxAge: older} = criteria;
    if (younger > 0) this.setHideMeFromByState({state: 'MIN_AGE', numberValue: younger});
    if (older > 0) this.setHideMeFromByState({state: 'MAX_AGE', numberValue: older});
  }

  private tellSaved() {
    const isHidden = this.userHideHisProfileFrom;
    getModalStore().openPopUp({
      modalType: 'SUCCESS_MODAL',
      isClosable: true,
      GENERAL_MODAL_OPTIONS: {
        modalImage: isHidden ? 'ATTENTION' : 'ANONYMOUS',
        title: '',
        subtitle: isHidden ? 'POP_UP_HIDE_ME_FROM_INFO' : 'POP_UP_HIDE_ME_FROM_INACTIVE',
        hasContactUs: false,
      },
    });
  }
}

export const getHideMyProfileFromStore = memberStore(() => new HideMyProfileFromStore());
