import {action, makeObservable, observable} from 'mobx';
import {map, NEVER, type Observable, startWith} from 'rxjs';
import {getAppConfig} from '../../config/AppConfig';
import {getRealtimeDatabase} from '../../platform/storage/realtimeDatabase';
import {session} from '../session';
import {getFullPath, isUsableUUID, listenTo, update} from './realtimeAccess';

/** One-to-one and matchmaker conversations have the same flags, each kind in a database of its own. */
export type TypingFamily = {
  root: 'typingUUID' | 'halvirasTyping';
  database: 'typingUUIDDB' | 'typingHalvirasUUIDDB';
};

export type TypingPair = {userUUID: string; peerUUID: string};
export type TypingIds = TypingPair & {userID: number; peerID: number};

/** The paths written last, for the clean-up when the member leaves. */
export const latestTypingPaths: Partial<Record<TypingFamily['database'], string>> = {};

const getDatabaseURL = ({database}: TypingFamily) => getAppConfig().firebase.databasesUUIDUrls[database];

export const writeTyping = (family: TypingFamily, {isTyping, userUUID, peerUUID}: TypingPair & {isTyping: boolean}) =>
  update(`${family.root}/${userUUID}/${peerUUID}/`, {isTyping}, {databaseURL: getDatabaseURL(family)});

export const removeTyping = (family: TypingFamily, {userUUID, peerUUID}: TypingPair) =>
  update(`${family.root}/${userUUID}/`, {[peerUUID]: null}, {databaseURL: getDatabaseURL(family)});

/** Does the peer type towards the member? */
export function readTyping(family: TypingFamily, peerUUID: string | null | undefined): Observable<boolean> {
  const ownUUID = session.uuid;
  const events =
    isUsableUUID(peerUUID) && isUsableUUID(ownUUID)
      ? listenTo(`${family.root}/${peerUUID}/${ownUUID}/isTyping/`, {databaseURL: getDatabaseURL(family)})
      : undefined;
  return events?.pipe(map(({data}) => data === true)) ?? NEVER.pipe(startWith(false));
}

/** The member as a writer towards one peer. */
export class TypingWriter {
  uid = 0;
  userUUID = '';
  peerID = 0;
  peerUUID = '';

  constructor(
    private family: TypingFamily,
    {userID, userUUID, peerID, peerUUID}: TypingIds,
  ) {
    makeObservable(this, {
      uid: observable,
      userUUID: observable,
      peerID: observable,
      peerUUID: observable,
      setUserId: action,
      setPeerId: action,
    });
    this.setUserId(userID, userUUID);
    this.setPeerId(peerID, peerUUID);
  }

  setUserId(userID: number, userUUID: string) {
    this.uid = userID;
    this.userUUID = userUUID;
  }

  setPeerId(peerID: number, peerUUID: string) {
    this.peerID = peerID;
    this.peerUUID = peerUUID;
  }

  /** Sets or clears the member's flag. The database clears it too when this phone's connection ends. */
  setUserTyping(isTyping: boolean) {
    const {family, userUUID, peerUUID} = this;
    if (!isUsableUUID(userUUID) || !isUsableUUID(peerUUID)) return;
    const path = getFullPath(`${family.root}/${userUUID}/${peerUUID}/`);
    latestTypingPaths[family.database] = path;
    const onDisconnect = getRealtimeDatabase(getDatabaseURL(family)).onDisconnect(path);
    (isTyping ? onDisconnect.remove() : onDisconnect.cancel()).catch(error =>
      console.warn('The clean-up of the typing flag could not be changed', error),
    );
    if (isTyping) writeTyping(family, {isTyping, userUUID, peerUUID});
    else removeTyping(family, {userUUID, peerUUID});
  }
}
