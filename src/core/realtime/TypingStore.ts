import type {IObservableValue} from 'mobx';
import {memberStoreByKey} from '../memberStores';
import {isUsableUUID, streamToBox} from './realtimeAccess';
import {readTyping, removeTyping, type TypingFamily, type TypingIds, type TypingPair, TypingWriter, writeTyping} from './typingFlags';

const family: TypingFamily = {
  root: 'typingUUID',
  database: 'typingUUIDDB',
};

export const updateUserTyping = (flag: TypingPair & {isTyping: boolean}) => writeTyping(family, flag);
export const removeUserTyping = (pair: TypingPair) => removeTyping(family, pair);
export const isTypingUUID$$ = (peerUUID: string | null | undefined) => readTyping(family, peerUUID);

export class TypingStore extends TypingWriter {
  constructor(ids: TypingIds) {
    super(family, ids);
  }

  /** The conversation stays open while the member is away, so the flag says false and is not removed. */
  removeUserTypingOnBackground() {
    const {userUUID, peerUUID} = this;
    if (isUsableUUID(userUUID) && isUsableUUID(peerUUID)) updateUserTyping({isTyping: false, userUUID, peerUUID});
  }
}

export const getTypingStore = (ids: TypingIds) => new TypingStore(ids);

/** Follows one peer's flag towards the member. */
export class Peer {
  readonly isTyping: IObservableValue<boolean>;

  constructor(peerUUID: string) {
    this.isTyping = streamToBox(isTypingUUID$$(peerUUID), false);
  }
}

/** One listener a peer, whoever asks. */
export const getPeer = memberStoreByKey((peerUUID: string) => new Peer(peerUUID));
