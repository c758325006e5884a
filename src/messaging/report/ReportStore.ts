import {makeAutoObservable, observableRef} from 'mobx';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {memberStoreByKey} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {inputValidator} from '../../core/textChecks/validators';
import type {PopupTextKey} from '../../i18n/PopupTranslations';
import {isPageOf} from '../../shell/navigation/container';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp, openRefusalPopUp, openSuccessPopUp} from '../../shell/popups/notices';
import {getMessageListStore} from '../conversation/MessageListStore';

type Reasons = Record<'option1' | 'option2' | 'option3' | 'option4' | 'option5', '0' | '1'>;
export type Reason = keyof Reasons;

const noReasons: Reasons = {option1: '0', option2: '0', option3: '0', option4: '0', option5: '0'};

/** What the member learns of a peer who can't be reported any more. */
const refusals: Partial<Record<string, PopupTextKey>> = {
  UNABLE_TO_COMMUNICATE: 'POP_UP_PEER_IS_DEACTIVATED',
  UNABLE_TO_COMMUNICATE_DEACTIVATED_USER: 'UNABLE_TO_COMMUNICATE_DEACTIVATED_USER',
};

export const openPendingReportPopUp = () => openRefusalPopUp('POP_UP_ENDING_REPORT_WARNING', 'POP_UP_PENDING_REPORT_WARNING_TITLE');

/** The member's report on one peer. While the service looks into one, there is no other. */
export class ReportModel {
  reasons = noReasons;
  description = '';
  isLoading = false;
  isUserHavePendingReport = false;
  isSubmitButtonDisabled = false;
  /** Whether one is pending has been asked in this run. */
  isGetPendingReportCalled = false;
  reportReasonError = false;
  reportDescriptionError = false;
  /** Another one after each report, so that an answer to an earlier question can be told. */
  private number = 0;

  constructor(readonly peerID: number) {
    makeAutoObservable<ReportModel, 'number'>(this, {peerID: false, number: false, reasons: observableRef}, {autoBind: true});
  }

  /** There must be something of the peer's to report. */
  get isReportButtonEnabled() {
    const {isTwoSided, messageUserRecieveCount} = getMessageListStore(this.peerID);
    return isTwoSided || messageUserRecieveCount > 0;
  }

  setReasons(reason: Reason) {
    this.reportReasonError = false;
    this.reasons = {...this.reasons, [reason]: this.reasons[reason] === '1' ? '0' : '1'};
  }

  setDescription(text: string) {
    this.reportDescriptionError = false;
    this.description = text;
  }

  /** The page opens: the comment of an earlier visit stays. */
  startForm() {
    this.reasons = noReasons;
    this.isSubmitButtonDisabled = false;
  }

  setIsUserHavePendingReport(value: boolean) {
    this.isUserHavePendingReport = value;
  }

  /** Once the server has said that none is pending, only a new report changes that. */
  async getUserHasPendingReport() {
    if (MMKVStorageAdapter.cacheCallGetReportStatus(this.peerID) === 'userNotReported') this.setIsUserHavePendingReport(false);
    else await this.askServer();
    this.setIsGetPendingReportCalled();
  }

  async submitReport() {
    if (this.isLoading || !this.check()) return;
    this.setIsSending(true);
    // Whatever becomes of it, the server is asked before this phone lets the member report again.
    MMKVStorageAdapter.cacheCallSetReportStatus(this.peerID, {reported: 1, messageID: 0});
    const reply = await PrivateAPIAdapter.reportUser(this.peerID, this.reasons, this.description);
    this.number++;
    this.setIsSending(false);
    if (reply?.status === 'OK') this.finish();
    else this.tellRefusal(reply?.errorCode);
  }

  private async askServer() {
    const {number} = this;
    const reply = await PrivateAPIAdapter.getReportStatus({peerID: this.peerID});
    if (reply?.status !== 'OK' || this.number !== number) return;
    const isPending = reply.data?.reportStatus?.resolved === 'pending';
    MMKVStorageAdapter.cacheCallSetReportStatus(this.peerID, isPending ? {reported: 1, messageID: 0} : 'userNotReported');
    this.setIsUserHavePendingReport(isPending);
  }

  private setIsGetPendingReportCalled() {
    this.isGetPendingReportCalled = true;
  }

  private setIsSending(value: boolean) {
    this.isLoading = value;
    this.isSubmitButtonDisabled = value;
  }

  /** "Other" needs a few words. */
  private check() {
    const {reasons, description} = this;
    const isExplained = inputValidator.isValidReportDescription(description) && description.trim() !== '';
    this.reportReasonError = !inputValidator.hasPositiveValue(reasons);
    this.reportDescriptionError = !this.reportReasonError && reasons.option5 === '1' && !isExplained;
    return !this.reportReasonError && !this.reportDescriptionError;
  }

  private finish() {
    this.isUserHavePendingReport = true;
    this.isSubmitButtonDisabled = true;
    this.description = '';
    openSuccessPopUp('POP_UP_REPORT_SUBMITTED');
    if (isPageOf('report', this.peerID)) void getNavigationStore().toPrevPage();
  }

  private tellRefusal(errorCode = '') {
    const refusal = refusals[errorCode];
    if (errorCode === 'ALREADY_SUBMITTED_REPORT') {
      this.isUserHavePendingReport = true;
      openPendingReportPopUp();
    } else if (refusal) openRefusalPopUp('', refusal);
    else {
      getCrashlyticsStore().logError(undefined, 'submitReport', {errorCode});
      openErrorPopUp(errorCode);
    }
  }
}

export const getReportStore = memberStoreByKey((peerID: number) => new ReportModel(peerID));
