import {observable, runInAction} from 'mobx';
import {memberStoreByKey} from '../../core/memberStores';

type MatchStatusState = {
  /**
   * Where the request to reveal pictures stands: "none", "user_request" (this member asked), "peer_request",
   * "user_reject", "peer_reject" or "relation_accept", the only one that shows clear pictures. Empty until known.
   */
  matchStatus: string;
};

export const getMatchStatusState = memberStoreByKey((_peerID: number): MatchStatusState => observable({matchStatus: ''}));

export const getMatchStatusActions = (state: MatchStatusState) => ({
  setMatchStatus: (value: string) =>
    runInAction(() => {
      state.matchStatus = value;
    }),
});
