import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isDefinedString, isPositiveNumber} from '../../core/checks';
import {getUserProfileData, type ProfileRecord, type ServerFullData} from '../../core/records/ProfileRecord';
import {getUserCustomizedQuiz} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getPeerStore, type PeerStore} from './PeerStore';
import {getProfileStore} from './ProfileModel';
import {saveUserInAsync} from './savedPeers';

type Failure = {
  /** The name of the server's refusal, or why there is no answer to show. */
  code: string;
  /** No more than a missing answer: what is known of the peer still holds. */
  isUnanswered?: boolean;
};

const readReply = (reply: APIResponse<ServerFullData> | undefined, peerID: number) => {
  if (!isDefinedString(reply?.status) || reply.errorCode === 'TRY_AGAIN_LATER') {
    return {failure: {code: reply?.errorCode || 'NO_ANSWER', isUnanswered: true} as Failure};
  }
  if (reply.status !== 'OK') return {failure: {code: reply.errorCode || 'ERROR'} as Failure};
  const {profile} = reply.data ?? {};
  if (profile?.gender === null) return {failure: {code: 'PROFILE_NOT_AVAILABLE'} as Failure};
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

/** The answer also tells where the picture request stands, unless that changed while the answer was on its way. */
const takeAnswer = (store: PeerStore, profile: ProfileRecord, earlierStatus: string) => {
  store.setPeerProfile(profile);
  store.setAlreadyGotFromServer(true);
  const status = profile.matchingData.match_status;
  if (isDefinedString(status) && store.matchStatus === earlierStatus) store.updateLocalStatus(status);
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

  const earlierStatus = store.matchStatus;
  const reply = await PrivateAPIAdapter.getPeerFullData({peerUUID, withQuestions: true, withCheck, isSilent});
  const {data, profile, failure} = readReply(reply, peerID);
  if (failure) {
    const isHarmless = isSilent || (failure.isUnanswered && isKnown);
    if (!isHarmless) getProfileStore().handleVisitProfileErrorFromServer(failure.code, peerID, peerUUID);
    return;
  }
  const quiz = getUserCustomizedQuiz(data);
  if (!quiz) throw new Error(`The quiz of peer ${peerID} can't be read`);
  store.setPeerQuiz(quiz);
  takeAnswer(store, profile, earlierStatus);
  saveUserInAsync(peerID, profile, quiz);
};

const miniLoads = new WeakMap<PeerStore, Promise<ProfileRecord | null>>();

const fetchMiniProfile = async (store: PeerStore, peerUUID: string) => {
  const earlierStatus = store.matchStatus;
  const reply = await PrivateAPIAdapter.getPeerFullData({peerUUID, withQuestions: false, withCheck: false, isSilent: true});
  const {profile} = readReply(reply, store.peerID);
  if (!profile) return null;
  takeAnswer(store, profile, earlierStatus);
  saveUserInAsync(store.peerID, profile);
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
