/*
 * Answers requests about what passes between members: blocks, reports, relations, visits,
 * favorites and notices. State keeps these as flat lists of records holding numeric user IDs, and
 * each handler picks out those that concern the member. Most actions look up the peer, check the
 * lists, change them and then notify the peer. The longer lists go out in pages, and the match,
 * viewer and notification routes leave the paging to takePage.
 */
import {notify} from '../events';
import {takePage} from '../paging';
import {count, type PrivateRoutes, Refusal, text} from '../route';
import type {Member, State} from '../state';

/**
 * Only the receiver can answer, since the request must run from the peer to the member. Accepting
 * or rejecting moves it from pe to ac or de, so a second answer finds nothing pending and is
 * refused.
 */
const answerRequest = (state: State, member: Member, peerID: unknown, status: 'ac' | 'de') => {
  const peer = state.member(peerID);
  const request = state.relations.find(({from, to, status: now}) => from === peer.userID && to === member.userID && now === 'pe');
  if (!request) throw new Refusal('NO_PENDING_RELATION');
  request.status = status;
  notify(state, peer, status === 'ac' ? 'MATCH_ACCEPT' : 'MATCH_REJECT', member);
};

export const activityRoutes: PrivateRoutes = {
  'vt7BlockCall/vt7GetUserOrPeerBlockedRoute': (body, member, state) => ({blocked: state.blockFlags(member, state.member(body.peerID))}),
  'vt7BlockCall/vt7AddBlockRoute': (body, member, state) => {
    const peer = state.member(body.peerID);
    // Blocking again adds no second record, though the peer is notified again.
    if (!state.hasBlocked(member.userID, peer.userID)) state.blocks.push({blocker: member.userID, blocked: peer.userID});
    notify(state, peer, 'BLOCK', member);
    return {blocked: state.blockFlags(member, peer)};
  },
  'vt7BlockCall/vt7RemoveBlockRoute': (body, member, state) => {
    const peer = state.member(body.peerID);
    // Drops only the member's own block; one that the peer has set in return stays.
    state.blocks = state.blocks.filter(({blocker, blocked}) => blocker !== member.userID || blocked !== peer.userID);
    notify(state, peer, 'UNBLOCK', member);
    return {blocked: state.blockFlags(member, peer)};
  },
  'vt7ReportCall/vt7SubmitReportRoute': (body, member, state) => {
    const reported = state.member(body.peerID);
    if (reported.profile.status === 'deactivated' || reported.profile.status === 'deleted') throw new Refusal('UNABLE_TO_COMMUNICATE');
    // One pending report for each reporter and reported member. Once it is no longer pending,
    // another may be submitted.
    if (state.reports.some(each => each.reporter === member.userID && each.reported === reported.userID && each.resolved === 'pending')) {
      throw new Refusal('ALREADY_SUBMITTED_REPORT');
    }
    state.reports.push({reporter: member.userID, reported: reported.userID, resolved: 'pending'});
  },
  'vt7ReportCall/vt7GetStatusRoute': (body, member, state) => {
    const report = state.reports.find(({reporter, reported}) => reporter === member.userID && reported === count(body.peerID));
    // An empty string tells that the member has not reported this peer.
    return {reportStatus: {resolved: report?.resolved ?? ''}};
  },

  'vt7RelationCall/vt7RequestRelationRoute': (body, member, state) => {
    if (member.verifiedBy.length === 0) throw new Refusal('USER_NOT_VERIFIED');
    const peer = state.member(body.peerID);
    const {is_peer_blocked, is_user_blocked} = state.blockFlags(member, peer);
    // The member's own block is named first when both have blocked each other.
    if (is_peer_blocked) throw new Refusal('USER_BLOCKED_PEER');
    if (is_user_blocked) throw new Refusal('PEER_BLOCKED_USER');
    const pair = [member.userID, peer.userID];
    // Direction and status don't matter. If 3 asked 7 and was rejected, the record stays, and a
    // request from 7 to 3 is refused as well.
    if (state.relations.some(({from, to}) => pair.includes(from) && pair.includes(to))) throw new Refusal('RELATION_ALREADY_EXISTS');
    state.relations.push({from: member.userID, to: peer.userID, status: 'pe', requestedOn: state.now()});
    notify(state, peer, 'MATCH_REQUEST', member);
  },
  'vt7RelationCall/vt7AcceptRelationRoute': (body, member, state) => answerRequest(state, member, body.peerID, 'ac'),
  'vt7RelationCall/vt7RejectRelationRoute': (body, member, state) => answerRequest(state, member, body.peerID, 'de'),
  'vt7UserCall/vt7GetMatchesUserIDWithHasMoreRoute': (body, member, state) => {
    const mine = state.relations.filter(({from, to}) => from === member.userID || to === member.userID);
    const {rows, hasMore} = takePage(mine, each => each.requestedOn, body, 'NO_MORE_MATCHES');
    const users = rows.map(({from, to, status, requestedOn}) => {
      // The member may stand at either end, so the peer is the other one. requestor_id tells the
      // application who asked.
      const peer = state.member(from === member.userID ? to : from);
      return {user_id: peer.userID, user_id_UUID: peer.uuid, status, requested_on: requestedOn, requestor_id: from};
    });
    return {users, hasMore};
  },
  'vt7UserCall/vt7GetViewersUserIDWithHasMoreRoute': (body, member, state) => {
    const mine = state.visits.filter(each => each.visited === member.userID);
    const {rows, hasMore} = takePage(mine, each => each.lastViewedOn, body, 'NO_MORE_VIEWERS');
    const users = rows.map(each => ({
      user_id: each.visitor,
      user_id_UUID: state.member(each.visitor).uuid,
      last_viewed_on: each.lastViewedOn,
      view_count: each.count,
    }));
    return {users, hasMore};
  },

  'vt7FavoritesCall/vt7GetFavoriteRoute': (body, member, state) => {
    const offset = count(body.offset);
    // Newest first. filter has made a new array, so sorting it leaves the order of state.favorites
    // alone.
    const mine = state.favorites.filter(({owner}) => owner === member.userID).sort((one, other) => other.date - one.date);
    // A missing or zero limit means 10. Of 23 favorites, offset 20 gives the last 3, and offset 30
    // gives an empty page, which is refused.
    const page = mine.slice(offset, offset + (count(body.limit) || 10));
    if (page.length === 0) throw new Refusal('NO_MORE_FAVORITES');
    return page.map(({favorite, date}) => ({favoriteID: favorite, favoriteID_UUID: state.member(favorite).uuid, date}));
  },
  'vt7FavoritesCall/vt7AddFavoriteRoute': (body, member, state) => {
    const peer = state.member(body.favoriteID);
    // Adding a favorite again keeps its first date and does not notify the peer.
    if (state.favorites.some(({owner, favorite}) => owner === member.userID && favorite === peer.userID)) return;
    state.favorites.push({owner: member.userID, favorite: peer.userID, date: state.now()});
    notify(state, peer, 'FAVORITE', member);
  },
  'vt7FavoritesCall/vt7RemoveFavoriteRoute': (body, member, state) => {
    state.favorites = state.favorites.filter(({owner, favorite}) => owner !== member.userID || favorite !== count(body.favoriteID));
  },

  'vt7NotificationsCall/vt7GetNotificationsWithoutUserDataWithHasMoreRoute': (body, member, state) => {
    const mine = state.notices.filter(({owner}) => owner === member.userID).map(({row}) => row);
    const {rows, hasMore} = takePage(mine, row => row.notification_id, body, 'NO_MORE_NOTIFICATIONS');
    return {notifications: rows, hasMore};
  },
  'vt7NotificationsCall/vt7HasUnSeenNotificationsNewRoute': (_body, member) => ({notifications: member.unseen.map(type => ({type}))}),
  'vt7NotificationsCall/vt7SetAllNotificationsAsSeenRoute': (_body, member, state) => {
    // What is unseen is held twice, as types on the member and as a flag on each notice, so both
    // are cleared together.
    member.unseen = [];
    // Changes the stored rows themselves, which the notification list sends out.
    for (const {owner, row} of state.notices) if (owner === member.userID) row.is_seen = 1;
  },
  'recommendation/vt7GetSocialGraphRecommendations': body => ({users: [], isUpgraded: text(body.shouldUpgradeAI) === '1'}),
};
