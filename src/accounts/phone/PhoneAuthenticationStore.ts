import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../../config/AppConfig';
import {getRequest} from '../../core/api/APIPost';
import {isDefinedString} from '../../core/checks';
import {memberStore} from '../../core/memberStores';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {expiredSession, getFailureText} from './phoneFailures';
import {getCallingCode, getNumberForms, hasCallingCode, readTyped} from './phoneNumber';
import {submitPhoneNumber} from './submitPhoneNumber';
import {submitVerificationCode} from './submitVerificationCode';

/** Signing in, or verifying the account of a member who is signed in. */
export type PhonePurpose = 'PRESOCIAL' | 'SOCIAL';

type Opening = {type: PhonePurpose; titleText: string; subtitleTextPhone: string; subtitleTextCode: string; codeButtonText: string};
export type PickedCountry = {cca2?: string; callingCode?: string[]};

/** Only a number longer than this can be sent. */
const TOO_SHORT = 4;
/** Whoever waits longer for their country picks it. */
const LONGEST_LOOK_UP = 5000;

/** The phone page: a number first, then the code that was sent to it. A pending code survives a restart. */
export class PhoneAuthenticationModel {
  state: PhonePurpose | '' = '';
  SMSState: 'phone_number' | 'enter_code' = 'phone_number';
  /** The phone sign-in's id of the code that is waited for. */
  verificationID = '';
  /** The key of a text, or the phone sign-in's own words. */
  errorCode = '';
  inputTextEnterPhoneNumber = '';
  inputTextEnterVerificationCode = '';
  phoneNumber = '';
  phoneButtonDisabled = true;
  countryCode = '';
  countryPhoneCode = '';
  isVerificationReady = true;
  isFlagLoading = true;
  isCountryListOpen = false;
  titleText = '';
  subtitleTextPhone = '';
  subtitleTextCode = '';
  codeButtonText = '';
  /** By the member: no look-up changes it any more. */
  private isCountryPicked = false;
  /** Counts the requests for a code: only the newest is listened to. */
  private requests = 0;

  constructor() {
    makeAutoObservable<PhoneAuthenticationModel, 'requests'>(this, {requests: false}, {autoBind: true});
  }

  get isCallingCodeTyped() {
    return readTyped(this.inputTextEnterPhoneNumber).startsWith('+');
  }

  /** Without its calling code a number would be somebody else's. */
  get canSendNumber() {
    const isTyped = readTyped(this.inputTextEnterPhoneNumber) !== '';
    return isTyped && !this.phoneButtonDisabled && (this.isCallingCodeTyped || !this.isFlagLoading);
  }

  openAndSetPhoneAuthenticationType({type, titleText, subtitleTextPhone, subtitleTextCode, codeButtonText}: Opening) {
    this.state = type;
    this.titleText = titleText;
    this.subtitleTextPhone = subtitleTextPhone;
    this.subtitleTextCode = subtitleTextCode;
    this.codeButtonText = codeButtonText;
    void getNavigationStore().toPage('phoneAuthentication');
  }

  async setSMSInit() {
    this.restorePageState();
    this.setError('');
    await this.setCountryFlag();
  }

  /** Without a country the member picks one, or types the number with its calling code. */
  async setCountryFlag() {
    if (this.isCountryPicked) return;
    this.setIsFlagLoading(true);
    try {
      const country = await soon(getPersonalStore().getUserResidenceCountry(), undefined, LONGEST_LOOK_UP);
      if (!country || country === 'NO_COUNTRY_CODE') return;
      const callingCode = await this.getCountryPhoneCode(country);
      if (this.isCountryPicked) return;
      this.setCountryCode(country);
      this.setCountryPhoneCode(callingCode);
    } catch {
      if (!this.isCountryPicked) this.setCountryPhoneCode('');
    } finally {
      this.setIsFlagLoading(false);
    }
  }

  async getCountryPhoneCode(countryCode: string): Promise<string> {
    const known = getCallingCode(countryCode);
    if (known) return known;
    try {
      const countries = await getRequest<Record<string, PickedCountry>>(getAppConfig().countryURL);
      return countries[countryCode]?.callingCode?.[0] ?? '';
    } catch {
      return '';
    }
  }

  onChangeFlag({cca2 = 'AR', callingCode = []}: PickedCountry) {
    this.countryCode = cca2;
    this.countryPhoneCode = callingCode[0] ?? '';
    this.isCountryPicked = true;
    this.isCountryListOpen = false;
  }

  setInputTextEnterPhoneNumber(text: string) {
    if (isDefinedString(text)) this.errorCode = '';
    this.inputTextEnterPhoneNumber = text;
    this.phoneButtonDisabled = text.length <= TOO_SHORT;
  }

  setInputTextEnterVerificationCode(text: string) {
    if (isDefinedString(text)) this.errorCode = '';
    this.inputTextEnterVerificationCode = text;
  }

  async onSubmitEditingPhoneNumber() {
    if (!this.canSendNumber) return;
    this.setError('');
    const typed = this.inputTextEnterPhoneNumber;
    if (this.countryPhoneCode || hasCallingCode(typed))
      await submitPhoneNumber(getNumberForms(this.countryCode, this.countryPhoneCode, typed));
    else this.setIsCountryListOpen(true);
  }

  async onSubmitEditingVerificatinoCode() {
    if (!this.isVerificationReady) return;
    // The code doesn't wait for the country, which may take its time.
    void this.setSMSInit();
    if (!this.verificationID || !this.inputTextEnterVerificationCode) return;
    this.setIsVerificationReady(false);
    await submitVerificationCode();
    this.setIsVerificationReady(true);
  }

  /** Answers whether a request that starts now is still the newest. */
  startRequest() {
    const request = ++this.requests;
    return () => request === this.requests;
  }

  /** The id and the number that it belongs to are only ever stored together. */
  rememberSentCode(verificationID: string, phoneNumber: string) {
    this.verificationID = verificationID;
    this.phoneNumber = phoneNumber;
    MMKVStorageAdapter.cacheCallSetVerificationCode(verificationID);
    MMKVStorageAdapter.cacheCallSetPhoneNumber(phoneNumber);
    this.SMSState = 'enter_code';
  }

  forgetSentCode() {
    this.verificationID = '';
    this.phoneNumber = '';
    MMKVStorageAdapter.cacheCallSetVerificationCode('');
    MMKVStorageAdapter.cacheCallSetPhoneNumber('');
  }

  handleErrorSubmitPhoneNumber({error}: {error: unknown}) {
    this.errorCode = getFailureText(error);
  }

  /** After an expired code the number is there again, to be sent another. */
  handleErrorSubmitVerificationCode({error}: {error: unknown}) {
    const errorCode = getFailureText(error);
    const isExpired = errorCode === expiredSession.message;
    this.inputTextEnterVerificationCode = '';
    this.setInputTextEnterPhoneNumber(isExpired ? this.phoneNumber : '');
    this.errorCode = errorCode;
    if (!isExpired) return;
    this.SMSState = 'phone_number';
    this.forgetSentCode();
  }

  /** Back to the number. What the phone sign-in still reports of the old request is no longer wanted. */
  async resetStatus() {
    this.startRequest();
    this.SMSState = 'phone_number';
    this.inputTextEnterPhoneNumber = '';
    this.inputTextEnterVerificationCode = '';
    this.phoneButtonDisabled = true;
    this.forgetSentCode();
  }

  setSMSState(value: 'phone_number' | 'enter_code') {
    this.SMSState = value;
  }

  setPhoneNumber(value: string) {
    this.phoneNumber = value;
  }

  setError(value: string) {
    this.errorCode = value;
  }

  setPhoneButtonDisabled(value: boolean) {
    this.phoneButtonDisabled = value;
  }

  setCountryCode(value: string) {
    this.countryCode = value;
  }

  setCountryPhoneCode(value: string) {
    this.countryPhoneCode = value;
  }

  setIsVerificationReady(value: boolean) {
    this.isVerificationReady = value;
  }

  setIsCountryListOpen(value: boolean) {
    this.isCountryListOpen = value;
  }

  setIsFlagLoading(value: boolean) {
    this.isFlagLoading = value;
  }

  private restorePageState() {
    const verificationID = MMKVStorageAdapter.cacheCallGetVerificationCode();
    if (!isDefinedString(verificationID)) {
      this.SMSState = 'phone_number';
      return;
    }
    this.SMSState = 'enter_code';
    this.verificationID = verificationID;
    const phoneNumber = MMKVStorageAdapter.cacheCallGetPhoneNumber();
    if (isDefinedString(phoneNumber)) this.phoneNumber = phoneNumber;
  }
}

export const getPhoneAuthenticationStore = memberStore(() => new PhoneAuthenticationModel());
