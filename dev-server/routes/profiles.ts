import {matchStatus, notify} from '../events';
import {count, type PrivateRoutes, Refusal, text} from '../route';
import {quizAnswers, quizQuestions} from '../seed/questions';
import type {Member, Picture, State} from '../state';
import {storeUpload} from '../uploads';

const ALBUM_SIZE = 10;

const pictureRow = ({id, file, accepted, isActive, uploadedOn}: Picture) => ({
  id,
  pic_resized: file,
  pic_blurred: `blurred-${file}`,
  accepted,
  status: isActive ? 'active' : 'inactive',
  date_uploaded: uploadedOn,
});

const isPrivate = (field: string) =>
  field.startsWith('setting_') || ['emailStatus', 'email_alert', 'notification_alert', 'appTheme'].includes(field);

/** A peer as the member sees it. */
const peerProfile = (state: State, member: Member, peer: Member) => ({
  ...Object.fromEntries(Object.entries(peer.profile).filter(([field]) => !isPrivate(field))),
  // Only its own language makes the application trust a profile that it has kept.
  app_language: member.profile.app_language,
  match_status: matchStatus(state, member, peer),
  is_favorite: state.favorites.some(({owner, favorite}) => owner === member.userID && favorite === peer.userID) ? 1 : 0,
  is_liked: state.likes.some(({from, to}) => from === member.userID && to === peer.userID) ? 1 : 0,
  blocked: state.blockFlags(member, peer),
});

const noteVisit = (state: State, member: Member, peer: Member) => {
  const earlier = state.visits.find(({visitor, visited}) => visitor === member.userID && visited === peer.userID);
  if (earlier) Object.assign(earlier, {lastViewedOn: state.now(), count: earlier.count + 1});
  else state.visits.push({visitor: member.userID, visited: peer.userID, lastViewedOn: state.now(), count: 1});
  notify(state, peer, 'VISIT_PROFILE', member);
};

export const profileRoutes: PrivateRoutes = {
  'vt7UserCall/vt7GetPersonalFullDataRoute': (_body, member) => ({
    profile: {
      ...member.profile,
      match_status: 'none',
      is_favorite: 0,
      is_liked: 0,
      blocked: {is_peer_blocked: false, is_user_blocked: false},
    },
    quizQuestions,
    quizAnswers: quizAnswers(member.answers),
  }),
  'vt7UserCall/vt7GetPeerFullDataRoute': (body, member, state) => {
    const peer = state.memberByUUID(body.peerID);
    const {is_peer_blocked, is_user_blocked} = state.blockFlags(member, peer);
    if (count(body.withCheck) === 1) {
      if (is_peer_blocked) throw new Refusal('USER_BLOCKED_PEER_ON_VIEW_PROFILE');
      if (is_user_blocked) throw new Refusal('PEER_BLOCKED_USER_ON_VIEW_PROFILE');
    }
    const {status} = peer.profile;
    if (status === 'deleted') throw new Refusal('PEER_IS_DEACTIVATED');
    const isShown = status !== 'deactivated' && status !== 'hidden';
    if (isShown && count(body.isSilent) !== 1 && peer !== member) noteVisit(state, member, peer);
    const isAsked = count(body.withQuestions) === 1;
    return {
      // Lists learn what became of the peer; only the profile itself is closed.
      profile: {...peerProfile(state, member, peer), ...(!isShown && count(body.withCheck) === 1 && {gender: null})},
      quizQuestions: isAsked ? quizQuestions : [],
      quizAnswers: isAsked ? quizAnswers(peer.answers) : [],
    };
  },
  'vt7UserCall/vt7CheckUserActiveStatusRoute': (body, _member, state) => ({status: state.member(body.userID).profile.status}),

  'vt7PictureCall/vt7GetPersonalAlbumRoute': (_body, {pictures}) => ({pictures: pictures.map(pictureRow)}),
  'vt7PictureCall/vt7GetPeerAlbumRoute': (body, _member, state) => ({
    pictures: state
      .memberByUUID(body.peerID)
      .pictures.filter(({accepted, isActive}) => accepted === 'Y' && isActive)
      .map(pictureRow),
  }),
  'vt7PictureCall/vt7AddPictureRoute': (body, member, state) => {
    if (member.pictures.filter(each => each.isActive).length >= ALBUM_SIZE) throw new Refusal('ALBUM_PICTURES_ADDED_EXCEEDS_LIMIT');
    const file = storeUpload(state, text(body.picture), 'picture');
    member.pictures.push({id: state.nextID(), file, accepted: 'P', isActive: true, uploadedOn: state.now()});
  },
  'picture/vt7DeletePictureRoute': (body, member) => {
    const picture = member.pictures.find(({id}) => id === count(body.pictureID));
    if (!picture) throw new Refusal('INVALID_PICTURE');
    picture.isActive = false;
  },
};
