import {makeAutoObservable, observableRef} from 'mobx';
import {isDefinedString} from '../../core/checks';
import {memberStoreByKey} from '../../core/memberStores';
import {defaultProfileData, getUserProfileData, type ProfileRecord} from '../../core/records/ProfileRecord';
import type {QuizMap, QuizQuestionEntry} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getKnownPeers} from './consentingPeers';
import {getPeerFullProfile, getPeerMiniProfile} from './loadPeer';
import {getMatchStatusActions, getMatchStatusState} from './matchStatus';
import {getWorkAndEducation} from './workAndEducation';

const STATUSES = [
  'active',
  'deactivated',
  'deleted',
  'under_investigation',
  'silent_banned',
  'banned',
  'temporary_banned',
  'pending',
  'hidden',
];

/** What the page of a peer shows. "INITIAL" hides the last drawing, "ERROR" shows what was there before. */
type ProfilePageState = 'INITIAL' | 'SUCCESS' | 'ERROR';

type BlockFlags = Partial<ProfileRecord['blocked']>;

/** What this run knows of another member. Everything that shows the member reads it here. */
export class PeerStore {
  /** Replaced whole at every change, so every reader sees it. */
  peerProfile: ProfileRecord = getUserProfileData(defaultProfileData);
  /** Question id as text → entry, in rising order. */
  peerQuizDataMap = new Map<string, QuizQuestionEntry>();
  alreadyGotFromServer = false;
  hideProfile = false;
  isQuizReady = false;
  isProfileReady = false;
  profileVisible = false;

  constructor(readonly peerID: number) {
    makeAutoObservable(this, {peerID: false, peerProfile: observableRef, peerQuizDataMap: observableRef}, {autoBind: true});
  }

  get peerUsername(): string {
    return this.peerProfile.basic_info?.username ?? '';
  }

  /** The empty text for a status that this version doesn't know. */
  get peerStatus() {
    const {status} = this.peerProfile.basic_info;
    return STATUSES.includes(status) ? status : '';
  }

  get isPeerActive() {
    return this.peerProfile.basic_info?.status === 'active';
  }

  get workAndEducation() {
    return getWorkAndEducation(this.peerQuizDataMap, this.peerProfile.basic_info?.gender);
  }

  get quizToArray() {
    return [...this.peerQuizDataMap.values()];
  }

  /** The member blocked this peer. */
  get getIsPeerBlocked() {
    return this.peerProfile.blocked?.is_peer_blocked ?? false;
  }

  /** This peer blocked the member. */
  get getIsUserBlocked() {
    return this.peerProfile.blocked?.is_user_blocked ?? false;
  }

  get getIsChannelBlocked() {
    return this.getIsPeerBlocked || this.getIsUserBlocked;
  }

  /** Both can end without this run hearing of it. */
  get isOutOfReach() {
    return this.getIsUserBlocked || !this.isPeerActive;
  }

  get matchStatus() {
    return getMatchStatusState(this.peerID).matchStatus;
  }

  /** Whoever learns a peer's UUID says so: without it nothing can be asked about the peer. */
  setUUID(uuid: unknown) {
    if (isDefinedString(uuid) && uuid !== this.peerProfile.basic_info.uuid) this.changeBasicInfo({uuid});
  }

  setPeerProfile(profile: ProfileRecord) {
    const uuid = profile.basic_info?.uuid || this.peerProfile.basic_info.uuid;
    this.peerProfile = {...profile, basic_info: {...profile.basic_info, uuid}};
  }

  setPeerQuiz(quiz: QuizMap) {
    this.peerQuizDataMap = new Map(Object.entries(quiz));
  }

  setAlreadyGotFromServer(value: boolean) {
    this.alreadyGotFromServer = value;
    getKnownPeers().add(this.peerID);
  }

  setPeerStatus(status: string) {
    this.changeBasicInfo({status});
  }

  updateIsPeerProfileLiked() {
    this.peerProfile = {...this.peerProfile, is_liked: 1};
  }

  setIsPeerBlocked(value: boolean) {
    this.changeBlocks({is_peer_blocked: value});
  }

  setIsUserBlocked(value: boolean) {
    this.changeBlocks({is_user_blocked: value});
  }

  setIsUserOrPeerBlocked(flags: BlockFlags | undefined) {
    this.changeBlocks({is_peer_blocked: flags?.is_peer_blocked ?? false, is_user_blocked: flags?.is_user_blocked ?? false});
  }

  updateLocalStatus(status: string) {
    getMatchStatusActions(getMatchStatusState(this.peerID)).setMatchStatus(status);
  }

  /** Also in the profile, which the next load replaces. */
  setProfileMatchStatus(status: string) {
    this.peerProfile = {...this.peerProfile, matchingData: {match_status: status}};
    this.updateLocalStatus(status);
  }

  setCurrentState(state: ProfilePageState) {
    this.hideProfile = state === 'INITIAL';
    this.isQuizReady = state !== 'INITIAL';
    this.isProfileReady = state !== 'INITIAL';
    if (state === 'SUCCESS') this.profileVisible = true;
  }

  getFullPeerProfile(isSilent: boolean) {
    return getPeerFullProfile(this.peerID, this.peerProfile.basic_info.uuid, isSilent, true);
  }

  async getFullPeerProfileInboxNewIfDoesntExist() {
    if (this.peerQuizDataMap.size === 0) await getPeerFullProfile(this.peerID, this.peerProfile.basic_info.uuid, true, false);
  }

  getMiniPeerProfile() {
    return getPeerMiniProfile(this.peerID, this.peerProfile.basic_info.uuid);
  }

  /** For what may have changed since this run last heard of the peer. */
  getMiniPeerProfileAnew() {
    this.setAlreadyGotFromServer(false);
    return this.getMiniPeerProfile();
  }

  async getPeerIfDoesntExist(skip: boolean) {
    if (!skip && !isDefinedString(this.peerUsername)) await this.getMiniPeerProfile();
  }

  async getPeerUsername() {
    await this.getPeerIfDoesntExist(false);
    return this.peerUsername;
  }

  /** The empty text when it can't be told. */
  async getPeerMatchStatus(): Promise<string> {
    return (await this.getMiniPeerProfile())?.matchingData?.match_status || '';
  }

  getPeerLastLoginValue(): number {
    return this.peerProfile.basic_info?.lastLogin ?? -1;
  }

  getPeerLastLoginString() {
    return TimeHelpers.getCustomizedLastLogin(this.getPeerLastLoginValue());
  }

  private changeBasicInfo(change: Partial<ProfileRecord['basic_info']>) {
    this.peerProfile = {...this.peerProfile, basic_info: {...this.peerProfile.basic_info, ...change}};
  }

  /** Kept on the phone as well, so that a block outlives this run. */
  private changeBlocks(change: BlockFlags) {
    this.peerProfile = {...this.peerProfile, blocked: {...this.peerProfile.blocked, ...change}};
    MMKVStorageAdapter.cacheCallSetPeerProfile(this.peerProfile, this.peerID);
  }
}

export const getPeerStore = memberStoreByKey((peerID: number) => new PeerStore(peerID));
