import {makeAutoObservable} from 'mobx';
import {desciptionMinimumLength, descriptionMaxLength} from '../../config/constants';
import {DescriptionStatusEnum} from '../../config/enumerations';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';

const isValid = ({length}: string) => length >= desciptionMinimumLength && length <= descriptionMaxLength;

/** What a member writes about themself and about the partner they look for, while it is written. */
export class Description {
  /** What the registration shows: the choice between both texts, or the editor of one. */
  descriptionState: 'CHOOSE_STATE' | 'USER_DESCRIPTION' | 'PEER_DESCRIPTION' = 'CHOOSE_STATE';
  description = '';
  peerDescription = '';
  /** The edited text as the editor found it. */
  originalDescription = '';
  isLoading = false;
  /** What was handed in and isn't known to have arrived. */
  private unsent: Partial<Pick<Description, 'description' | 'peerDescription'>> = {};

  constructor() {
    makeAutoObservable<Description, 'unsent'>(this, {unsent: false}, {autoBind: true});
  }

  get isPersonalDescriptionChecked() {
    return isValid(this.description);
  }

  get isPeerDescriptionChecked() {
    return isValid(this.peerDescription);
  }

  get isUserOrPeerDescription() {
    return this.descriptionState !== 'CHOOSE_STATE';
  }

  /** Whether the editor is on the text about the partner. */
  get isPeerDescription() {
    const {isInSocial, chosenDescription} = getPersonalStore();
    return isInSocial ? chosenDescription === 'PEER_DESCRIPTION' : this.descriptionState !== 'USER_DESCRIPTION';
  }

  get editedText() {
    return this.isPeerDescription ? this.peerDescription : this.description;
  }

  get isEditedTextValid() {
    return isValid(this.editedText);
  }

  get isButtonDescriptionEnabled() {
    return this.isEditedTextValid && this.editedText !== this.originalDescription;
  }

  setDescriptionState(state: Description['descriptionState']) {
    this.descriptionState = state;
  }

  setDescription(text: string) {
    this.description = text;
  }

  setPeerDescription(text: string) {
    this.peerDescription = text;
  }

  onDescriptionChange(typed: string) {
    const text = typed.replace(/\s{3,}/g, ' ');
    if (this.isPeerDescription) this.peerDescription = text;
    else this.description = text;
  }

  /** A member's editor begins with what the profile holds, or with what couldn't be sent; the registration keeps its own texts. */
  initializeOriginalDescription() {
    const {isInSocial, myProfile} = getPersonalStore();
    if (isInSocial) {
      this.description = myProfile.description.text;
      this.peerDescription = myProfile.peerDescription.text;
    }
    this.originalDescription = this.editedText;
    Object.assign(this, this.unsent);
  }

  /** Hands the text in for review. */
  async submitDescription() {
    const {editedText: text, isPeerDescription} = this;
    getKeyBoardStore().hideKeyboard();
    if (!isValid(text) || this.isLoading) return;
    const field = isPeerDescription ? 'peerDescription' : 'description';
    this.setIsLoading(true);
    this.unsent[field] = text;
    // Should the application be closed meanwhile, or the answer get lost, the next start asks the server.
    const nextLoad = MMKVStorageAdapter.cacheCallGetTimedPersonalProfile() ?? 0;
    MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(0);
    try {
      const reply = await PrivateAPIAdapter.updateDescription(text, isPeerDescription);
      if (reply?.status !== 'OK') return openErrorPopUp(reply?.errorCode, 'POP_UP_SOMETHING_WRONG');
      delete this.unsent[field];
      MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(nextLoad);
      const pending = {text, status: DescriptionStatusEnum.PENDING, language: 'LANG_NOT_SET'};
      await getPersonalStore().editMyProfileLocally(field, '', pending);
      // By then the member may be writing the next one.
      if (getNavigationStore().currentPage === 'description' && this.editedText === text) await getNavigationStore().toPrevPage();
    } catch (error) {
      getCrashlyticsStore().logError(error, 'submitDescription', {});
      openErrorPopUp();
    } finally {
      this.setIsLoading(false);
    }
  }

  private setIsLoading(isLoading: boolean) {
    this.isLoading = isLoading;
  }
}

export const getDescriptionStore = memberStore(() => new Description());
