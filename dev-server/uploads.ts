import {type Body, count, Refusal, text} from './route';
import type {Member, State} from './state';

const SIGNATURES: [extension: string, type: string, start: string][] = [
  ['png', 'image/png', '89504e47'],
  ['jpg', 'image/jpeg', 'ffd8ff'],
  ['gif', 'image/gif', '47494638'],
  ['webp', 'image/webp', '52494646'],
  ['webm', 'audio/webm', '1a45dfa3'],
  ['mp3', 'audio/mpeg', '494433'],
  ['ogg', 'audio/ogg', '4f676753'],
];
const FALLBACK = {picture: ['jpg', 'image/jpeg'], voice: ['m4a', 'audio/mp4']} as const;

/** Keeps a file that came as base64 text and gives it a name of its own. */
export const storeUpload = (state: State, base64: string, kind: keyof typeof FALLBACK) => {
  const content = Buffer.from(base64.replace(/^data:[^,]*,/, ''), 'base64');
  if (content.length === 0) throw new Refusal(kind === 'picture' ? 'INVALID_PICTURE' : 'INVALID_CONVERSATION_MESSAGE');
  const start = content.subarray(0, 8).toString('hex');
  const [extension, type] = SIGNATURES.find(([, , signature]) => start.startsWith(signature)) ?? FALLBACK[kind];
  const name = `upload-${state.nextID()}.${extension}`;
  state.files.set(name, {type, content});
  return name;
};

/** The message text of a picture or a voice note names the stored file. */
export const storeAttachment = (state: State, {userID}: Member, body: Body) => {
  const type = text(body.type);
  if (type !== 'picture' && type !== 'voice') throw new Refusal('INVALID_MESSAGE_TYPE');
  const attachment = storeUpload(state, text(body.attachment), type);
  const extra_data = {duration: count(body.duration), is_downloaded: 1, is_playing: 0, is_paused: 0};
  return {attachment, message: JSON.stringify({user_id: userID, attachment, type, extra_data})};
};
