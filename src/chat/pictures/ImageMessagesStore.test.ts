import {files} from '../../platform/storage/files';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import type {ChatMessage, MessageSide} from '../message/ChatMessage';
import {ImageMessagesStore} from './ImageMessagesStore';

const disk = new Set<string>();
let status = 200;

beforeEach(() => {
  disk.clear();
  jest.spyOn(files, 'list').mockResolvedValue([]);
  jest.spyOn(files, 'exists').mockImplementation(async path => disk.has(path));
  jest.spyOn(files, 'getAddress').mockImplementation(async path => `file://${path}`);
  jest.spyOn(files, 'remove').mockImplementation(async path => void disk.delete(path));
  jest.spyOn(files, 'download').mockImplementation(async () => status);
  jest.spyOn(files, 'move').mockImplementation(async (_from, to) => void disk.add(to));
  jest.spyOn(getPermissionStore(), 'hasPermission').mockResolvedValue(true);
});

const show = async (side: MessageSide, attachment: string) => {
  const picture = new ImageMessagesStore(() => ({message: JSON.stringify({attachment})}) as ChatMessage);
  await picture.initializeImage(side);
  return picture;
};

test.each([
  ['received', 'here.png', '/documents/here.png', 'file:///documents/here.png', 0],
  ['received', 'elsewhere.png', '', '', 0],
  ['received', '/pictures/own.png', '/pictures/own.png', '', 0],
  ['received', '../secret', '/documents/../secret', '', 0],
  ['sent', '/pictures/own.png', '/pictures/own.png', 'file:///pictures/own.png', 0],
  ['sent', '/before/an/update/vontera/1.png', '/documents/vontera/1.png', 'file:///documents/vontera/1.png', 0],
  ['sent', 'elsewhere.png', '', 'file:///documents/elsewhere.png', 1],
] as const)('a %s picture named %s with %p on the device', async (side, attachment, path, address, downloads) => {
  disk.add(path);
  expect((await show(side, attachment)).imagePath).toBe(address);
  expect(files.download).toHaveBeenCalledTimes(downloads);
});

test('a download that fails can be asked for again', async () => {
  const picture = await show('received', 'a&b.png');
  status = 404;
  await picture.downloadImage();
  expect([picture.imagePath, picture.isDownloaded, picture.isDownloading]).toEqual(['', false, false]);
  status = 200;
  await picture.downloadImage();
  expect(picture.imagePath).toBe('file:///documents/a&b.png');
  expect(jest.mocked(files.download).mock.lastCall?.[0]).toMatch(/\/a%26b\.png$/);
});
