import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {StateEnum} from '../../config/enumerations';
import {sendQuestionAnalytics} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {isDefinedString} from '../../core/checks';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getDescriptionStore} from '../description/DescriptionStore';
import {getAnimateView} from './AnimateView';
import {type AnswerKey, type BasicProfileAnswers, toggleAnswer, withAnswer} from './answers';
import {fetchQuestionnaire, ordersOf, type Questionnaire} from './fetchQuestionnaire';
import {changeToUsableState, type RegistrationQuestion} from './RegistrationQuestion';

type Move = {
  questionOrder: number;
  type: 'NEXT' | 'PREVIOUS';
  /** Of the question left. */
  state: StateEnum;
  level: number;
  /** The answer that a step forward keeps on the phone. */
  data: Record<string, unknown>;
};

const SLIDE = 200;
const LAST_REPORTED_ORDER = 19;

const askToRestart = () =>
  getModalStore().openPopUp({
    modalType: 'RESTART_MODAL',
    isClosable: false,
    GENERAL_MODAL_OPTIONS: {
      modalImage: 'ATTENTION',
      title: 'POP_UP_ERROR_TITLE_ALL',
      subtitle: 'POP_UP_CONNECTION_ERROR_RETRY',
      subtitleExtraData: '',
      hasContactUs: false,
    },
  });

/** The registration questionnaire: the question shown, the answers given, and how far the new member came. */
export class PreSocial {
  presocialBPAnswers: BasicProfileAnswers = {};
  /** Question id → chosen answers, oldest first. */
  presocialQuizAnswers = new Map<number, string[]>();
  /** As the server sent it, by order. */
  presocialStates: Questionnaire = {};
  presocialQuestion: RegistrationQuestion | undefined = undefined;
  firstStateID = 0;
  currentStateID = 0;

  isNextLoading = false;
  isPreviousLoading = false;
  isGPSEnabled = false;
  isLocationLoading = false;
  alreadySubmitted = false;
  isRegisterHelpMenuExpanded = false;
  countriesListVisibility = false;
  shouldShake = false;
  /** One question slides out and the next one in; presses meanwhile would go to the question that is leaving. */
  isMoving = false;

  constructor() {
    makeAutoObservable(
      this,
      {presocialBPAnswers: observableRef, presocialStates: false, presocialQuestion: observableRef, isMoving: false},
      {autoBind: true},
    );
  }

  get isUploadPictureScreen() {
    return this.presocialQuestion?.name === 'uploadPicture';
  }

  get isDescriptionScreen() {
    return this.presocialQuestion?.name === 'about_you';
  }

  get isFirstSlide() {
    return (this.presocialQuestion?.level ?? 0) === this.firstStateID;
  }

  /** Shows the question at which the member stopped, unless the questionnaire is here already. */
  async start() {
    if (this.hasQuestionnaire()) return;
    await attempt('START_QUESTIONNAIRE', async () => {
      const questionnaire = await fetchQuestionnaire();
      // The page may have been opened a second time meanwhile.
      if (this.hasQuestionnaire()) return;
      const [firstOrder] = ordersOf(questionnaire);
      if (firstOrder === undefined) return askToRestart();
      this.presocialStates = questionnaire;
      await this.show(firstOrder, await this.getCurrentStateAfterCheckingMMKVStorage(firstOrder));
      await this.findName();
    });
  }

  /** For an account that has just been made. Whoever signs in to another one meanwhile gets that one's questions and answers, from `start`. */
  async loadData(isAwaited: () => boolean) {
    await attempt('LOAD_QUESTIONNAIRE', async () => {
      if (!isAwaited()) return;
      this.presocialStates = {};
      const questionnaire = await fetchQuestionnaire();
      const [firstOrder] = ordersOf(questionnaire);
      if (firstOrder === undefined || !isAwaited()) return;
      this.presocialStates = questionnaire;
      await this.show(firstOrder, firstOrder);
    });
  }

  /** Whoever signs in again, or on another phone, before the last question has given the name already. */
  async findName() {
    const isKnown = () => isDefinedString(this.presocialBPAnswers.username);
    if (isKnown()) return;
    const name = (await PrivateAPIAdapter.getPersonalFullData())?.data?.profile?.username;
    if (isDefinedString(name) && !isKnown()) this.changeBPData('username', name);
  }

  /** Takes up the stored answers. The order to go on at is the stored one, or the last before it that the questionnaire still holds. */
  async getCurrentStateAfterCheckingMMKVStorage(firstOrder: number) {
    const progress = MMKVStorageAdapter.cacheCallGetUserPresocialInfo();
    if (progress === 'ERROR') return firstOrder;
    const {order = -1, userData = {}, quizData = {}} = progress;
    const answers = userData as BasicProfileAnswers;
    runInAction(() => {
      this.presocialBPAnswers = answers;
      for (const [id, chosen] of Object.entries(quizData)) this.presocialQuizAnswers.set(Number.parseInt(id, 10), chosen as string[]);
    });
    await getPersonalStore().editMyProfileLocally('basic_info', 'gender', answers.gender ?? '');
    getDescriptionStore().setDescription(answers.description ?? '');
    getDescriptionStore().setPeerDescription(answers.peerDescription ?? '');
    return ordersOf(this.presocialStates).findLast(each => each <= order) ?? firstOrder;
  }

  /** The shown question in the language now spoken. */
  async setDataAccordingToLanguage() {
    await attempt('QUESTION_LANGUAGE', async () => {
      if (this.hasQuestionnaire()) this.setPresocialQuestion(await this.wordQuestion(this.currentStateID));
    });
  }

  async setQuestion({questionOrder, type, state, level, data}: Move) {
    if (this.isMoving || !this.presocialStates[questionOrder]) return;
    this.isMoving = true;
    const {animateView} = getAnimateView();
    const width = getTheme().anyDeviceFullWidth;
    const away = type === 'NEXT' ? -width : width;
    try {
      this.setCurrentStateID(questionOrder);
      if (type === 'NEXT') this.setIsNextLoading(true);
      await animateView({toValue: away, duration: SLIDE});
      await animateView({toValue: -away, duration: 1});
      if (type === 'NEXT') {
        MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState: state, currentLevel: level, order: questionOrder, data});
        if (questionOrder <= LAST_REPORTED_ORDER) sendQuestionAnalytics(questionOrder + 1);
      } else this.setIsPrevLoading(true);
      this.setPresocialQuestion(await this.wordQuestion(questionOrder));
    } finally {
      this.isMoving = false;
      this.setIsNextLoading(false);
      this.setIsPrevLoading(false);
    }
    void animateView({toValue: 0, duration: SLIDE});
  }

  async onChangeUserBPData(key: AnswerKey, value: unknown) {
    if (key === 'gender') await getPersonalStore().editMyProfileLocally('basic_info', 'gender', value);
    this.changeBPData(key, value);
  }

  /** Another gender asks other things, so everything but the name is asked again. */
  async onGenderPress(gender: 'm' | 'f') {
    const known = this.presocialBPAnswers.gender;
    if (isDefinedString(known) && known !== gender) {
      this.clearAllPresocialAnswers();
      void attempt('REGISTRATION_LOCATION', () => getLocationStore().setLocationFromIP('PUBLIC'));
    }
    await this.onChangeUserBPData('gender', gender);
  }

  clearAllPresocialAnswers() {
    const {username} = this.presocialBPAnswers;
    this.presocialBPAnswers = isDefinedString(username) ? {username} : {};
    this.presocialQuizAnswers.clear();
    // The device's position went with the answers.
    this.isGPSEnabled = false;
    MMKVStorageAdapter.cacheCallDeleteUserPresocialInfo();
    this.keepFirstProgress();
  }

  /** No later question asks for the name, so it has to outlive a restart before the first answer. */
  keepFirstProgress() {
    const data = this.presocialBPAnswers;
    if (!isDefinedString(data.username)) return;
    const {build_profile} = StateEnum;
    MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState: build_profile, currentLevel: 0, order: this.firstStateID, data});
  }

  onChangeTickBoxAnswer({answer, questionID, allowedAnswers}: {answer: string; questionID: number; allowedAnswers: number}) {
    this.onChangeUserQuizData(questionID, toggleAnswer(this.presocialQuizAnswers.get(questionID) ?? [], answer, allowedAnswers));
  }

  onChangeUserQuizData(questionID: number, answers: string[]) {
    this.presocialQuizAnswers.set(questionID, answers);
  }

  deleteUserQuizAnswer(questionID: number) {
    this.presocialQuizAnswers.delete(questionID);
  }

  /** A refused name has no words of its own: the rule under the field shakes. */
  shakePossibleAnswer() {
    this.shouldShake = true;
  }

  setShouldShake(value: boolean) {
    this.shouldShake = value;
  }

  setIsRegisterHelpMenuExpanded(isOpen: boolean) {
    this.isRegisterHelpMenuExpanded = isOpen;
    if (!isOpen) getKeyBoardStore().hideKeyboard();
  }

  setPresocialQuestion(question: RegistrationQuestion) {
    this.presocialQuestion = question;
  }

  setAlreadySubmitted(value: boolean) {
    this.alreadySubmitted = value;
  }

  setCurrentStateID(order: number) {
    this.currentStateID = order;
  }

  setIsNextLoading(value: boolean) {
    this.isNextLoading = value;
  }

  setIsPrevLoading(value: boolean) {
    this.isPreviousLoading = value;
  }

  setIsGpsEnabled(value: boolean) {
    this.isGPSEnabled = value;
  }

  setIslocationLoading(value: boolean) {
    this.isLocationLoading = value;
  }

  setCountriesListVisibility(isOpen: boolean) {
    this.countriesListVisibility = isOpen;
  }

  private changeBPData(key: AnswerKey, value: unknown) {
    this.presocialBPAnswers = withAnswer(this.presocialBPAnswers, key, value);
  }

  private hasQuestionnaire() {
    return Object.keys(this.presocialStates).length > 0;
  }

  private wordQuestion(order: number) {
    return changeToUsableState({question: this.presocialStates[order], language: AppTranslations.language});
  }

  private async show(firstOrder: number, order: number) {
    const question = await this.wordQuestion(order);
    runInAction(() => {
      this.firstStateID = firstOrder;
      this.currentStateID = order;
      this.presocialQuestion = question;
    });
  }
}

export const getPreSocialStore = memberStore(() => new PreSocial());
