import {getAuthStore} from '../../accounts/AuthStore';
import type {PopupText} from '../../i18n/PopupTranslations';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {handleErrorBlock} from '../blocks/handleErrorBlock';
import {inboxes} from './inboxes';

const tell =
  (subtitle: PopupText, title: PopupText = 'POP_UP_ERROR_TITLE_ALL') =>
  () =>
    openRefusalPopUp(subtitle, title);

const tellBlock = (errorCode: string) => () => handleErrorBlock({errorCode});

const tellUnavailable = (peerID: number) => {
  inboxes.removeRequest(peerID);
  openRefusalPopUp('POP_UP_PEER_IS_DEACTIVATED');
};

const openVerification = () => getAuthStore().redirectToVerificationPage();

/** What the member sees when a message is refused, by the server's name for it or by the peer's status. */
const reactions = {
  USER_BLOCKED_PEER: tellBlock('USER_BLOCKED_PEER'),
  PEER_BLOCKED_USER: tellBlock('PEER_BLOCKED_USER'),
  POP_UP_BLOCK_SALAM: tellBlock('POP_UP_BLOCK_SALAM'),
  POP_UP_PEER_BLOCK_SALAM: tellBlock('POP_UP_PEER_BLOCK_SALAM'),
  ONE_SIDED_MESSAGES_EXCEED: tell('POP_UP_ONE_SIDED_MESSAGE', 'POP_UP_ONE_SIDED_TITLE'),
  ONE_SIDED_MESSAGES_LIKE_MESSAGE_EXCEED: tell('POP_UP_ONE_SIDED_SALAM', 'POP_UP_ONE_SIDED_TITLE'),
  PEER_IS_DEACTIVATED: tellUnavailable,
  deactivated: tellUnavailable,
  hidden: tellUnavailable,
  PEER_SILENT_BANNED: tell('POP_UP_PEER_SILENT_BANNED'),
  temporary_banned: tell('POP_UP_PEER_SILENT_BANNED'),
  silent_banned: tell('POP_UP_PEER_SILENT_BANNED'),
  banned: tell('POP_UP_PEER_SILENT_BANNED'),
  PEER_IS_UNDER_INVESTIGATION: tell('POP_UP_PEER_IS_UNDER_INVESTIGATION'),
  under_investigation: tell('POP_UP_PEER_IS_UNDER_INVESTIGATION'),
  USER_NOT_VERIFIED: openVerification,
  USER_NOT_VERIFIED_LIKE_PROFILE: openVerification,
  /** Such a member isn't told. */
  USER_SILENT_BANNED: () => {},
} satisfies Record<string, (peerID: number) => void>;

export type SendErrorCode = keyof typeof reactions;

export const isSendErrorCode = (code: string): code is SendErrorCode => Object.hasOwn(reactions, code);

export const handleSendMessageError = (code: SendErrorCode, peerID: number) => reactions[code](peerID);

const greetingCodes: Partial<Record<SendErrorCode, SendErrorCode>> = {
  USER_BLOCKED_PEER: 'POP_UP_BLOCK_SALAM',
  PEER_BLOCKED_USER: 'POP_UP_PEER_BLOCK_SALAM',
  ONE_SIDED_MESSAGES_EXCEED: 'ONE_SIDED_MESSAGES_LIKE_MESSAGE_EXCEED',
};

/** A greeting is refused in words of its own. */
export const getGreetingCode = (code: SendErrorCode) => greetingCodes[code] ?? code;
