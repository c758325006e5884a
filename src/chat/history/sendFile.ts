import {readFile} from '../../core/localFiles';
import {getAttachment} from '../message/getAttachment';
import {VoiceAudioHelper} from '../voice/VoiceAudioHelper';

/** A picture's path, or the name of a recording in the documents directory. `getStored` reads from the answer what the server made of it. */
export const sendFile = async <Reply>(
  type: 'picture' | 'voice',
  name: string,
  send: (file: string) => Promise<Reply>,
  getStored: (reply: Reply) => string | undefined,
) => {
  if (type === 'voice') {
    const reply = await send(await VoiceAudioHelper.getVoiceFile(name));
    // Under the server's name too, which the message has from the next start on.
    const stored = getStored(reply);
    if (stored) void VoiceAudioHelper.downloadVoiceFile(getAttachment(stored) || stored);
    return reply;
  }
  const picture = await readFile(name);
  if (!picture) throw new Error('The picture can not be read');
  return send(picture);
};
