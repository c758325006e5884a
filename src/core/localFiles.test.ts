import {type Files, files} from '../platform/storage/files';
import {checkAttachmentDownloaded, downloadFile, getImageFilePathFromLocal, readFile} from './localFiles';

const disk = new Map<string, string>();

const fakeFiles = (files: Files) => {
  jest.spyOn(files, 'list').mockImplementation(async () => [...disk.keys()].map(path => path.replace('/documents/', '')));
  jest.spyOn(files, 'download').mockImplementation(async (url, path) => {
    if (url === 'unreachable') throw new Error('No connection');
    if (url === 'broken off') disk.set(path, 'half');
    if (url === 'broken off') return new Promise<never>(() => {});
    disk.set(path, url);
    return Number(url);
  });
  jest.spyOn(files, 'exists').mockImplementation(async path => disk.has(path));
  jest.spyOn(files, 'readAsBase64').mockRejectedValue(new Error('No such file'));
  jest.spyOn(files, 'remove').mockImplementation(async path => void disk.delete(path));
  jest.spyOn(files, 'move').mockImplementation(async (from, to) => {
    disk.set(to, disk.get(from) ?? '');
    disk.delete(from);
  });
};

beforeEach(() => {
  disk.clear();
  fakeFiles(files);
});

test.each([
  ['200', '/documents/a.png', 200, ['/documents/a.png']],
  ['404', '/documents/a.png', 404, []],
  ['unreachable', '/documents/a.png', -1, []],
  ['200', '/documents/../a.png', -1, []],
  ['200', '/documents/storage', -1, []],
  ['200', '/documents/storage/VonteraApp', -1, []],
  ['200', '/elsewhere/a.png', -1, []],
])('a download answered with %s to %s', async (answer, target, statusCode, left) => {
  expect(await downloadFile(answer, target)).toEqual({statusCode});
  expect([...disk.keys()]).toEqual(left);
});

test('a download that never answers ends after two minutes and leaves nothing', async () => {
  jest.useFakeTimers();
  const result = downloadFile('broken off', '/documents/a.png');
  await jest.advanceTimersByTimeAsync(119_000);
  expect(disk.size).toBe(1);
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  expect(await result).toEqual({statusCode: -1});
  expect([...disk.keys()]).toEqual([]);
});

test('whoever leaves takes the files along, also one still on its way', async () => {
  await jest.isolateModulesAsync(async () => {
    const {files} = require('../platform/storage/files') as {files: Files};
    fakeFiles(files);
    const {downloadFile, removeLocalFiles} = require('./localFiles') as typeof import('./localFiles');
    let arrive = () => {};
    jest.spyOn(files, 'download').mockImplementation(async (_url, path) => {
      await new Promise<void>(resolve => (arrive = resolve));
      disk.set(path, 'late');
      return 200;
    });
    const late = downloadFile('200', '/documents/late.png');
    await new Promise(resolve => setTimeout(resolve));
    for (const name of ['a.png', 'b.aac', 'PersistedInstallation.W0.json']) disk.set(`/documents/${name}`, 'x');
    await removeLocalFiles();
    arrive();
    await late;
  });
  expect([...disk.keys()]).toEqual(['/documents/PersistedInstallation.W0.json']);
});

test('the first download of a run removes what an earlier run left unfinished', async () => {
  disk.set('/documents/unfinished_1700000000000_1', 'half').set('/documents/unfinished_work.png', 'x');
  await jest.isolateModulesAsync(async () => {
    fakeFiles((require('../platform/storage/files') as {files: Files}).files);
    await (require('./localFiles') as typeof import('./localFiles')).downloadFile('200', '/documents/a.png');
  });
  expect([...disk.keys()]).toEqual(['/documents/unfinished_work.png', '/documents/a.png']);
});

test('names of other members reach no file outside the documents', async () => {
  disk.set('/documents/../secret', 'x').set('/documents/a.png', 'x');
  expect(await checkAttachmentDownloaded('a.png')).toBe(true);
  expect(await checkAttachmentDownloaded('../secret')).toBe(false);
  expect(await getImageFilePathFromLocal('../secret')).toBe('');
  expect(await readFile('/documents/none')).toBe('');
});
