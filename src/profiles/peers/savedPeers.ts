import {maximumNumberOfSavedProfiles, numberOfSavedProfilesToRemove} from '../../config/constants';
import type {ProfileRecord} from '../../core/records/ProfileRecord';
import type {QuizMap} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';

/** The list with the peer in it, oldest first. One who is saved again keeps the place. */
const listPeer = (peerID: number) => {
  const listed = MMKVStorageAdapter.cacheCallGetPeerProfileLimit();
  const peerIDs = Array.isArray(listed) ? listed : [];
  if (!peerIDs.includes(peerID)) {
    peerIDs.push(peerID);
    MMKVStorageAdapter.cacheCallSetPeerProfileLimit(peerIDs);
  }
  return peerIDs;
};

const removeOldUsers = (peerIDs: number[]) => {
  for (const peerID of peerIDs.slice(0, numberOfSavedProfilesToRemove)) MMKVStorageAdapter.cacheCallDeletePeerProfile(peerID);
  MMKVStorageAdapter.cacheCallSetPeerProfileLimit(peerIDs.slice(numberOfSavedProfilesToRemove));
};

/** Keeps a peer on this phone; beyond a number of them the first ones go. */
export const saveUserInAsync = (peerID: number, profile: ProfileRecord, quiz?: QuizMap) => {
  const peerIDs = listPeer(peerID);
  MMKVStorageAdapter.cacheCallSetPeerProfile(profile, peerID);
  if (quiz) MMKVStorageAdapter.cacheCallSetPeerQuiz(quiz, peerID);
  if (peerIDs.length >= maximumNumberOfSavedProfiles) removeOldUsers(peerIDs);
};
