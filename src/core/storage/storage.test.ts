import {getAppCache, getMMKVStorageStore} from './AppCache';
import {MMKVStorageAdapter} from './MMKVStorageAdapter';
import {JSONParse, JSONStringify} from './SafeJSON';
import {StorageKeys} from './StorageKeys';
import {StoredList} from './StoredList';
import {writeSoon, writeWaiting} from './writeSoon';

beforeEach(() => getAppCache().clear());

test.each([
  ['{"data":0}', 0],
  ['{"data":false}', false],
  ['{"data":""}', ''],
  ['{"data":null}', null],
  ['{}', null],
  ['null', null],
  ['5', null],
  ['[1]', null],
  ['abc', null],
])('the stored text %s reads as %p', (text, value) => {
  localStorage.setItem('VonteraApp:@KEY', text);
  expect(getMMKVStorageStore().get('@KEY')).toBe(value);
});

test('JSON texts never throw', () => {
  const circular: {self?: object} = {};
  circular.self = circular;
  expect([JSONParse('[1,', []), JSONParse(null, []), JSONStringify(circular)]).toEqual([[], null, '']);
  expect(() => getMMKVStorageStore().set('@KEY', {data: circular})).toThrow();
});

test('defaults stand in for what is missing or damaged', () => {
  expect(MMKVStorageAdapter.cacheCallGetPeerProfileLimit()).toBeNull();
  getMMKVStorageStore().set(StorageKeys.APP_LANGUAGE(), {data: 5});
  getMMKVStorageStore().set(StorageKeys.USER_SETTINGS(), {data: 'text'});
  getMMKVStorageStore().set(StorageKeys.PEER_PROFILE_LIMIT(), {data: '[1,'});
  expect(MMKVStorageAdapter.cacheCallGetLanguage()).toBe('LANG_NOT_SET');
  expect(MMKVStorageAdapter.cacheCallGetUserSettings()).toBe('ERROR');
  expect(MMKVStorageAdapter.cacheCallGetPeerProfileLimit()).toEqual([]);
  MMKVStorageAdapter.cacheCallSetUserProfileInfo({key: 'state', value: 'matches'});
  expect(MMKVStorageAdapter.cacheCallGetUserProfileInfo()).toBe('ERROR');
});

test('registration progress gathers the answers of each step', () => {
  const save = (currentState: 'gender' | 'quiz' | 'upload' | 'about_you', order: number, data: object) =>
    MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState, currentLevel: order, order, data: {...data}});
  save('gender', 1, {gender: 'f'});
  expect(MMKVStorageAdapter.cacheCallGetUserPresocialInfo()).toEqual({
    currentState: 'gender',
    currentLevel: 1,
    order: 1,
    userData: {gender: 'f'},
  });
  save('quiz', 2, {84: ['1', '2'], 108: ['3']});
  save('quiz', 3, {84: []});
  save('about_you', 4, {description: 'Hello'});
  save('upload', 5, {dropped: true});
  expect(MMKVStorageAdapter.cacheCallGetUserPresocialInfo()).toEqual({
    currentState: 'upload',
    currentLevel: 5,
    order: 5,
    userData: {gender: 'f', description: 'Hello'},
    quizData: {84: [], 108: ['3']},
  });
});

test('a long list is read as it was written, and a new entry writes only the end of it', () => {
  const entries = Array.from({length: 5000}, (_, id) => ({id}));
  // As earlier versions kept it.
  getMMKVStorageStore().set('@LIST', {data: entries});
  const list = new StoredList('@LIST');
  const held = list.read<{id: number}>() ?? [];
  list.write(held);
  const write = jest.spyOn(getMMKVStorageStore(), 'set');
  list.write([...held, {id: 5000}]);
  expect(write).toHaveBeenCalledTimes(1);
  expect(new StoredList('@LIST').read()).toEqual([...entries, {id: 5000}]);
  list.write(held.slice(0, 150));
  expect(new StoredList('@LIST').read()).toEqual(entries.slice(0, 150));
  list.remove();
  expect(new StoredList('@LIST').read()).toBeNull();
});

test('what a full phone refuses holds until the application ends', () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('No space left');
  });
  MMKVStorageAdapter.cacheCallSetLanguage('TR');
  expect(MMKVStorageAdapter.cacheCallGetLanguage()).toBe('TR');
  getMMKVStorageStore().clear();
  expect(MMKVStorageAdapter.cacheCallGetLanguage()).toBe('LANG_NOT_SET');
});

test('what a full phone refuses ends nothing and is written with the next change', () => {
  const entries = [{id: 1}, {id: 2}];
  const list = new StoredList('@LIST');
  const others = jest.fn();
  jest.spyOn(getMMKVStorageStore(), 'set').mockImplementationOnce(() => {
    throw new Error('No space left');
  });
  writeSoon(() => list.write(entries));
  writeSoon(others);
  writeWaiting();
  expect(others).toHaveBeenCalledTimes(1);
  list.write(entries);
  expect(new StoredList('@LIST').read()).toEqual(entries);
});
