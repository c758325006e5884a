import type {IObservableValue} from 'mobx';
import {memberStoreByKey} from '../memberStores';
import {streamToBox} from './realtimeAccess';
import {readTyping, removeTyping, type TypingFamily, type TypingIds, type TypingPair, TypingWriter, writeTyping} from './typingFlags';

const family: TypingFamily = {
  root: 'halvirasTyping',
  database: 'typingHalvirasUUIDDB',
};

export const updateUserHalvirasTyping = (flag: TypingPair & {isTyping: boolean}) => writeTyping(family, flag);
export const removeUserHalvirasTyping = (pair: TypingPair) => removeTyping(family, pair);
export const isTypingHalvirasUUID$$ = (peerUUID: string | null | undefined) => readTyping(family, peerUUID);

export class TypingStoreHalviras extends TypingWriter {
  constructor(ids: TypingIds) {
    super(family, ids);
  }
}

export const getTypingStoreHalviras = (ids: TypingIds) => new TypingStoreHalviras(ids);

/** Follows one peer's flag towards the member in their matchmaker conversation. */
class HalvirasTypingModel {
  readonly isTypingHalviras: IObservableValue<boolean>;

  constructor(peerUUID: string) {
    this.isTypingHalviras = streamToBox(isTypingHalvirasUUID$$(peerUUID), false);
  }
}

export const getHalvirasTypingModel = memberStoreByKey((peerUUID: string) => new HalvirasTypingModel(peerUUID));
