import {files} from '../platform/storage/files';
import {checkAttachmentDownloaded, downloadFile, getImageFilePathFromLocal, readFile} from './localFiles';

const disk = new Map<string, string>();

beforeEach(() => {
  disk.clear();
  jest.spyOn(files, 'download').mockImplementation(async (url, path) => {
    if (url === 'unreachable') throw new Error('No connection');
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

test('names of other members reach no file outside the documents', async () => {
  disk.set('/documents/../secret', 'x').set('/documents/a.png', 'x');
  expect(await checkAttachmentDownloaded('a.png')).toBe(true);
  expect(await checkAttachmentDownloaded('../secret')).toBe(false);
  expect(await getImageFilePathFromLocal('../secret')).toBe('');
  expect(await readFile('/documents/none')).toBe('');
});
