import {type SoundListener, soundPlayer} from '../../platform/sound/soundPlayer';
import {files} from '../../platform/storage/files';
import {getModalStore} from '../../shell/popups/ModalStore';
import type {ChatMessage} from '../message/ChatMessage';
import {VoiceAudioHelper} from './VoiceAudioHelper';
import {VoiceNoteModel} from './VoiceNoteModel';

const disk = new Set<string>();
const heard: string[] = [];
let reached = 0;

/** Tells like a real one what happens to it. */
const load = async (path: string, seconds: number, listener: SoundListener) => {
  if (path.includes('broken')) throw new Error('Not a sound');
  const name = path.replace('/documents/', '');
  let isPlaying = false;
  const tell = (value: boolean, at: number) => {
    if (isPlaying === value) return;
    isPlaying = value;
    listener(value, at);
  };
  return {
    play: async () => {
      heard.push(`${name} from ${seconds}`);
      tell(true, seconds);
    },
    pause: () => tell(false, reached),
    release: () => tell(false, reached),
  };
};

const note = (attachment: string) =>
  new VoiceNoteModel(() => ({message: `{“attachment”: “${attachment}”}`, voiceDuration: 10, isDownloaded: 1}) as ChatMessage);

const isTold = () => getModalStore().modalToShow.modalType !== '';

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  disk.clear();
  heard.length = 0;
  for (const name of ['a', 'b', 'broken']) disk.add(`/documents/${name}`);
  jest.spyOn(files, 'list').mockResolvedValue([]);
  jest.spyOn(files, 'exists').mockImplementation(async path => disk.has(path));
  jest.spyOn(soundPlayer, 'load').mockImplementation(load);
});
afterEach(() => VoiceAudioHelper.stopAllRecordings());

test('a note that another one silences goes on from where it was', async () => {
  const [first, second] = [note('a'), note('b')];
  await first.playVoice();
  reached = 4;
  await second.playVoice();
  expect([first.isPlaying, first.currentTime, second.isPlaying]).toEqual([false, 4, true]);
  await first.playVoice();
  expect([first.isPlaying, second.isPlaying]).toEqual([true, false]);
  expect(heard).toEqual(['a from 0', 'b from 0', 'a from 4']);
});

test('a note fetched too late stays silent', async () => {
  disk.clear();
  let arrive = () => {};
  jest.spyOn(files, 'download').mockReturnValue(new Promise(resolve => (arrive = () => resolve(404))));
  const playing = note('a').playVoice();
  await new Promise(resolve => setTimeout(resolve));
  VoiceAudioHelper.stopAllRecordings();
  arrive();
  await playing;
  expect([heard, isTold()]).toEqual([[], false]);
});

test('a broken file is told, and leaves the way free for the next try', async () => {
  const broken = note('broken');
  await broken.playVoice();
  expect([broken.isPlaying, broken.currentTime, isTold()]).toEqual([false, 0, true]);
  await broken.playVoice();
  expect(soundPlayer.load).toHaveBeenCalledTimes(2);
});

test('a name that leads out of the documents is no file', async () => {
  disk.add('/documents/../secret');
  jest.spyOn(files, 'download');
  const forged = note('../secret');
  await forged.checkVoiceDownloaded();
  await forged.playVoice();
  expect([forged.isDownloaded, heard, jest.mocked(files.download).mock.calls]).toEqual([false, [], []]);
});
