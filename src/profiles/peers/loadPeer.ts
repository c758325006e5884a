import {compareStructural} from 'mobx';
import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isDefinedString, isPositiveNumber} from '../../core/checks';
import {getUserProfileData, type ProfileRecord, type ServerFullData} from '../../core/records/ProfileRecord';
import {getUserCustomizedQuiz} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPeerStore, type PeerStore} from './PeerStore';
import {getProfileStore} from './ProfileStore';
import {saveUserInAsync} from './savedPeers';

type Failure = {
  /** The name of the server's refusal, or why there is no answer to show. */
  code: string;
  /** No more than a missing answer: what is known of the peer still holds. */
  isUnanswered?: boolean;
  /** What became of the peer's account. */
  status?: string;
};

const readReply = (reply: APIResponse<ServerFullData> | undefined, peerID: number) => {
  if (!isDefinedString(reply?.status) || reply.errorCode === 'TRY_AGAIN_LATER') {
    return {failure: {code: 'NO_ANSWER', isUnanswered: true} as Failure};
  }
  if (reply.status !== 'OK') return {failure: {code: reply.errorCode || 'ERROR'} as Failure};
  const {profile} = reply.data ?? {};
  if (profile?.gender === null) return {failure: {code: 'PEER_IS_DEACTIVATED', status: profile.status} as Failure};
  // A link can pair one member's number with another's UUID.
  const isOther = isPositiveNumber(profile?.user_id) && profile.user_id !== peerID;
  if (!profile || isOther) return {failure: {code: 'ERROR'} as Failure};
  return {data: reply.data as ServerFullData, profile: getUserProfileData(profile)};
};

/** What this run has heard of a peer is newer than the copy on the phone. */
const takeSaved = (store: PeerStore) => {
  if (isDefinedString(store.peerUsername)) return;
  const saved = MMKVStorageAdapter.cacheCallGetPeerProfile(store.peerID);
  if (saved) store.setPeerProfile(saved);
};

/** What a refusal tells of the peer holds everywhere, also for the pictures in the lists behind the profile. */
const takeRefusal = (store: PeerStore, {code, status}: Failure) => {
  if (code.startsWith('PEER_BLOCKED_USER')) store.setIsUserBlocked(true);
  else if (code.startsWith('USER_BLOCKED_PEER')) store.setIsPeerBlocked(true);
  else if (code === 'PEER_IS_DEACTIVATED') store.setPeerStatus(isDefinedString(status) && status !== 'active' ? status : 'deactivated');
};

type Known = Pick<PeerStore, 'matchStatus' | 'peerProfile'>;
const getKnown = ({matchStatus, peerProfile}: PeerStore): Known => ({matchStatus, peerProfile});

/** A block, a salam or a picture request that came while the answer was on its way is newer than the answer. */
const takeAnswer = (store: PeerStore, profile: ProfileRecord, earlier: Known) => {
  const {matchStatus, peerProfile: now} = store;
  const isStill = (field: 'blocked' | 'is_liked') => compareStructural(now[field], earlier.peerProfile[field]);
  store.setPeerProfile({
    ...profile,
    blocked: isStill('blocked') ? profile.blocked : now.blocked,
    is_liked: isStill('is_liked') ? profile.is_liked : now.is_liked,
  });
  store.setAlreadyGotFromServer(true);
  const status = profile.matchingData.match_status;
  if (isDefinedString(status) && matchStatus === earlier.matchStatus) store.updateLocalStatus(status);
};

/**
 * The profile with its quiz. The copy on the phone shows at once. A visit, which isn't silent, that the server refuses
 * is told and leads back; without any answer only a page that has nothing to show does so.
 */
export const getPeerFullProfile = async (peerID: number, peerUUID: string, isSilent: boolean, withCheck: boolean) => {
  const store = getPeerStore(peerID);
  takeSaved(store);
  const savedQuiz = store.peerQuizDataMap.size === 0 && MMKVStorageAdapter.cacheCallGetPeerQuiz(peerID);
  if (savedQuiz) store.setPeerQuiz(savedQuiz);
  const isKnown = isDefinedString(store.peerUsername);
  if (isKnown) store.setCurrentState('SUCCESS');

  const earlier = getKnown(store);
  const reply = await PrivateAPIAdapter.getPeerFullData({peerUUID, withQuestions: true, withCheck, isSilent});
  const {data, profile, failure} = readReply(reply, peerID);
  if (failure) {
    takeRefusal(store, failure);
    const isHarmless = isSilent || (failure.isUnanswered && isKnown);
    if (!isHarmless) getProfileStore().handleVisitProfileErrorFromServer(failure.code, peerID, peerUUID);
    return;
  }
  const quiz = getUserCustomizedQuiz(data);
  if (!quiz) throw new Error(`The quiz of peer ${peerID} can't be read`);
  store.setPeerQuiz(quiz);
  takeAnswer(store, profile, earlier);
  saveUserInAsync(peerID, store.peerProfile, quiz);
};

const miniLoads = new WeakMap<PeerStore, Promise<ProfileRecord | null>>();

const fetchMiniProfile = async (store: PeerStore, peerUUID: string) => {
  const earlier = getKnown(store);
  const reply = await PrivateAPIAdapter.getPeerFullData({peerUUID, withQuestions: false, withCheck: false, isSilent: true});
  const {profile, failure} = readReply(reply, store.peerID);
  if (failure) {
    takeRefusal(store, failure);
    return null;
  }
  takeAnswer(store, profile, earlier);
  saveUserInAsync(store.peerID, store.peerProfile);
  return store.peerProfile;
};

/** The profile without its quiz, asked for once in a run; null when it can't be had. */
export const getPeerMiniProfile = async (peerID: number, peerUUID: string): Promise<ProfileRecord | null> => {
  if (!isPositiveNumber(peerID) || !isDefinedString(peerUUID)) return null;
  const store = getPeerStore(peerID);
  takeSaved(store);
  if (store.alreadyGotFromServer && AppTranslations.language === store.peerProfile.basic_info.language) return store.peerProfile;
  // A member's name, picture and card ask at the same moment.
  const running = miniLoads.get(store) ?? fetchMiniProfile(store, peerUUID).finally(() => miniLoads.delete(store));
  miniLoads.set(store, running);
  return running;
};
