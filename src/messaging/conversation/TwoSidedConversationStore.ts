import {makeAutoObservable} from 'mobx';
import {sendHasTwoSidedAnalytics} from '../../core/AnalyticsModel';
import {isPositiveNumber} from '../../core/checks';
import {toID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {getPeerStore} from '../../profiles/peers/PeerStore';

type Row = {id?: number; user_id?: number; is_two_sided?: number; user_id_UUID?: string};

/** Conversations in which both have written, and with whom. */
export class TwoSidedConversationModel {
  userTwoSidedConversationsIds: number[] = [];
  userTwoSidedPeersIds: number[] = [];

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  /** Takes the server's list of all the member's conversations. */
  getUserTwoSidedConversations({conversationIDs = []}: {conversationIDs?: Row[]} = {}) {
    const rows = conversationIDs.filter(({is_two_sided}) => is_two_sided === 1);
    sendHasTwoSidedAnalytics(rows.length > 0);
    for (const {id, user_id, user_id_UUID} of rows) {
      const peerID = toID(user_id);
      if (isPositiveNumber(peerID)) getPeerStore(peerID).setUUID(user_id_UUID);
      this.addTwoSidedConversation(toID(id));
      this.addTwoSidedConversationPeerID(peerID);
    }
  }

  addTwoSidedConversation(conversationID: unknown) {
    this.add(this.userTwoSidedConversationsIds, conversationID);
  }

  addTwoSidedConversationPeerID(peerID: unknown) {
    this.add(this.userTwoSidedPeersIds, peerID);
  }

  private add(ids: number[], id: unknown) {
    if (isPositiveNumber(id) && !ids.includes(id)) ids.push(id);
  }
}

export const getTwoSidedConversationStore = memberStore(() => new TwoSidedConversationModel());
