import * as localFiles from '../../core/localFiles';
import {getNoConnectionStore} from '../gates/NoConnectionStore';
import {SpecialEventStore} from './SpecialEventStore';

const ADDRESS = 'https://media.example/Eid2026Full.png';
const FILE = /\/https_media_example_eid_2026_full_png\.jpeg$/;

test.each([
  ['a file from an earlier start', true, true, 0, 'data:image;base64,PICTURE'],
  ['a download', false, true, 1, 'data:image;base64,PICTURE'],
  ['a download that leaves no file', false, true, 1, 'data:image;base64,EMPTY'],
  ['neither file nor connection', false, false, 0, ''],
])('the picture of the day with %s', async (name, isThere, isOnline, downloads, expected) => {
  localStorage.clear();
  getNoConnectionStore().setInernetConnection(isOnline);
  let exists = isThere;
  jest.spyOn(localFiles, 'checkIfFileExists').mockImplementation(async path => FILE.test(path) && exists);
  jest.spyOn(localFiles, 'readFile').mockResolvedValue('PICTURE');
  const download = jest.spyOn(localFiles, 'downloadFile').mockImplementation(async () => {
    exists = name === 'a download';
    return {statusCode: exists ? 200 : 404};
  });
  const store = new SpecialEventStore();
  await store.getAndDownloadSpecialEventCases(ADDRESS);
  expect(download).toHaveBeenCalledTimes(downloads);
  expect(store.getBase64ImageByType('SPLASH_FULL')).toBe(expected);
});
