import type {Language} from '../src/config/languages';
import type {PushData, PushMode} from './push';
import {bySex} from './seed/options';
import type {Member, State} from './state';

type Texts = Record<Language, string>;
type Event = {
  /** The kind in a push message. */
  type: string;
  /** The kind among the unseen marks. */
  unseen?: string;
  /** The kind in the list of notifications. */
  notice?: string;
  link?: string;
  isDataOnly?: true;
  /** "a|b" is said to a man, then to a woman. */
  texts: Texts;
};

const say = (AR: string, ENG: string, FR: string, TR: string): Texts => ({AR, ENG, FR, TR});

const events = {
  VISIT_PROFILE: {
    type: 'viewer',
    unseen: 'profile_visit',
    texts: say('زارت ملفك الشخصي|زار ملفك الشخصي', 'visited your profile', 'a visité votre profil', 'profilinizi ziyaret etti'),
  },
  MATCH_REQUEST: {
    type: 'notification',
    unseen: 'relation_request',
    texts: say(
      'تطلب رؤية صورك|يطلب رؤية صورك',
      'asks to see your pictures',
      'demande à voir vos photos',
      'fotoğraflarınızı görmek istiyor',
    ),
  },
  MATCH_ACCEPT: {
    type: 'notification',
    unseen: 'peer_relation_accept',
    texts: say(
      'وافقت على إظهار الصور|وافق على إظهار الصور',
      'accepted your picture request',
      'a accepté votre demande de photos',
      'fotoğraf isteğinizi kabul etti',
    ),
  },
  MATCH_REJECT: {
    type: 'notification',
    unseen: 'peer_relation_reject',
    texts: say(
      'لم توافق على إظهار الصور|لم يوافق على إظهار الصور',
      'declined your picture request',
      'a refusé votre demande de photos',
      'fotoğraf isteğinizi reddetti',
    ),
  },
  FAVORITE: {
    type: 'favorite',
    unseen: 'user_favorite',
    notice: 'user_favorite',
    texts: say(
      'أضافتك إلى المفضلة|أضافك إلى المفضلة',
      'added you to the favorites',
      'vous a ajouté à ses favoris|vous a ajoutée à ses favoris',
      'sizi favorilerine ekledi',
    ),
  },
  USER_OTP: {
    type: 'otp',
    unseen: 'otp_not',
    notice: 'otp_not',
    texts: say('هو رمز الدخول لمرة واحدة', 'is your one-time code', 'est votre code à usage unique', 'tek kullanımlık kodunuz'),
  },
  APPROVE_PICTURE: {
    type: 'picture',
    unseen: 'approve_picture',
    notice: 'approve_picture',
    link: 'picture',
    texts: say('تمت الموافقة على صورتك', 'Your picture was approved', 'Votre photo a été approuvée', 'Fotoğrafınız onaylandı'),
  },
  REJECT_PICTURE: {
    type: 'picture',
    unseen: 'reject_picture',
    notice: 'reject_picture',
    texts: say(
      'لم تتم الموافقة على صورتك',
      'Your picture was not approved',
      'Votre photo n’a pas été approuvée',
      'Fotoğrafınız onaylanmadı',
    ),
  },
  APPROVE_DESCRIPTION: {
    type: 'description',
    unseen: 'approve_description',
    notice: 'approve_description',
    link: 'description',
    texts: say('تمت الموافقة على وصفك', 'Your description was approved', 'Votre description a été approuvée', 'Açıklamanız onaylandı'),
  },
  REJECT_DESCRIPTION: {
    type: 'description',
    unseen: 'reject_description',
    notice: 'reject_description',
    texts: say(
      'لم تتم الموافقة على وصفك',
      'Your description was not approved',
      'Votre description n’a pas été approuvée',
      'Açıklamanız onaylanmadı',
    ),
  },
  APPROVE_PEER_DESCRIPTION: {
    type: 'peerDescription',
    unseen: 'approve_peer_description',
    notice: 'approve_peer_description',
    link: 'description',
    texts: say(
      'تمت الموافقة على وصف الشريك',
      'The description of your partner was approved',
      'La description du partenaire a été approuvée',
      'Eş açıklamanız onaylandı',
    ),
  },
  REJECT_PEER_DESCRIPTION: {
    type: 'peerDescription',
    unseen: 'reject_peer_description',
    notice: 'reject_peer_description',
    texts: say(
      'لم تتم الموافقة على وصف الشريك',
      'The description of your partner was not approved',
      'La description du partenaire n’a pas été approuvée',
      'Eş açıklamanız onaylanmadı',
    ),
  },
  BLOCK: {type: 'personal', isDataOnly: true, texts: say('', '', '', '')},
  UNBLOCK: {type: 'personal', isDataOnly: true, texts: say('', '', '', '')},
  CHANGE_USERNAME: {
    type: 'personal',
    texts: say(
      'تم تغيير اسم المستخدم',
      'Your user name was changed',
      'Votre nom d’utilisateur a été modifié',
      'Kullanıcı adınız değiştirildi',
    ),
  },
  ACCOUNT_VERIFIED: {
    type: 'personal',
    texts: say('تم تأكيد حسابك', 'Your account is verified', 'Votre compte est vérifié', 'Hesabınız doğrulandı'),
  },
} satisfies Record<string, Event>;

export type EventName = keyof typeof events;
export const isEventName = (name: string): name is EventName => name in events;

const noticeTexts = (texts: Texts, title: string) =>
  Object.fromEntries(
    (Object.entries(texts) as [Language, string][]).flatMap(([language, text]) => {
      const [toMan, toWoman] = bySex(text);
      return [
        [`title_m_${language}`, title],
        [`title_f_${language}`, title],
        [`description_m_${language}`, toMan],
        [`description_f_${language}`, toWoman],
        [`action_label_m_${language}`, ''],
        [`action_label_f_${language}`, ''],
      ];
    }),
  );

export const languageOf = ({profile}: Member): Language => (profile.app_language === 'LANG_NOT_SET' ? 'AR' : profile.app_language);

/** In the member's language, worded for a man or a woman. */
export const sayTo = (member: Member, texts: Texts) => bySex(texts[languageOf(member)])[member.profile.gender === 'f' ? 1 : 0];

/** How the receiver's application shows the sender on a banner. */
const senderData = (state: State, sender: Member, receiver: Member): PushData => ({
  senderID: String(sender.userID),
  senderUUID: sender.uuid,
  sender_user_name: sender.profile.username,
  sender_match_status: matchStatus(state, receiver, sender),
});

/** Where the request to reveal pictures stands, as the member sees it. */
export const matchStatus = (state: State, member: Member, peer: Member) => {
  const relation = state.relations.find(
    ({from, to}) => (from === member.userID && to === peer.userID) || (from === peer.userID && to === member.userID),
  );
  if (!relation) return 'none';
  const isOwn = relation.from === member.userID;
  return {pe: isOwn ? 'user_request' : 'peer_request', ac: 'relation_accept', de: isOwn ? 'peer_reject' : 'user_reject'}[relation.status];
};

type NotifyOptions = {code?: string; createdOn?: number; mode?: PushMode};

/** Tells a member what happened: a row in the list where the event has one, the unseen mark, and a push message. */
export const notify = (
  state: State,
  member: Member,
  name: EventName,
  about: Member,
  {code = '', createdOn = state.now(), mode}: NotifyOptions = {},
) => {
  const {type, unseen, notice, link = 'none', isDataOnly, texts}: Event = events[name];
  if (notice) {
    state.notices.push({
      owner: member.userID,
      row: {
        notification_id: state.nextID(),
        notification_type: notice,
        type: notice,
        action_id: about.userID,
        action_id_UUID: about.uuid,
        action_data: code,
        action_link: link,
        created_on: createdOn,
        is_seen: 0,
        ...noticeTexts(texts, notice === 'otp_not' ? '' : about.profile.username),
      },
    });
  }
  if (unseen) member.unseen.push(unseen);
  const text = sayTo(member, texts);
  const subject = code || (about === member ? '' : about.profile.username);
  const data = {
    pushNotificationType: 'SERVER_EVENT',
    type,
    typeFromSQS: name,
    message: `${subject} ${text}`.trim(),
    dataOnly: isDataOnly ? 'TRUE' : 'FALSE',
    ...senderData(state, about, member),
  };
  pushTo(state, member, data, mode);
};

export const pushTo = (state: State, {deviceToken}: Member, data: PushData, mode?: PushMode) => {
  // Whichever device starts next may be one that the server doesn't know yet.
  if (deviceToken || mode === 'coldStart') state.push.send(data, {deviceToken: deviceToken || undefined, mode});
};

export const pushMessage = (state: State, sender: Member, recipient: Member, data: PushData) =>
  pushTo(state, recipient, {
    pushNotificationType: 'SERVER_TO_CLIENT_NEW_MESSAGE',
    recipientID: String(recipient.userID),
    ...senderData(state, sender, recipient),
    ...data,
  });
