import type {IObservableValue} from 'mobx';
import {getGlobalStore} from '../../shell/GlobalStore';
import {streamToBox} from './realtimeAccess';
import {readTyping, removeTyping, type TypingFamily, type TypingIds, type TypingPair, TypingWriter, writeTyping} from './typingFlags';

const family: TypingFamily = {
  root: 'halvirasTyping',
  database: 'typingHalvirasUUIDDB',
  notePath: path => getGlobalStore().setLatestHalvirasUUIDIsTypingRef(path),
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

const models = new Map<string, HalvirasTypingModel>();

export const getHalvirasTypingModel = (peerUUID: string) => {
  const model = models.get(peerUUID) ?? new HalvirasTypingModel(peerUUID);
  models.set(peerUUID, model);
  return model;
};
