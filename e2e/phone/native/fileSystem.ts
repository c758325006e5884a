import {existsSync} from 'node:fs';
import {mkdir, readdir, readFile, rename, rm, stat, writeFile} from 'node:fs/promises';
import {normalize} from 'node:path';
import {fileURLToPath, pathToFileURL} from 'node:url';
import type {Application} from '../Application';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';

type Encoding = {encoding?: string; position?: number; length?: number};

/** expo-file-system's older functions: FileSystemLegacyModule.kt and FileSystemLegacyModule.swift, with FilePermissionService.kt. */
export const fileSystem = ({refusal}: Application, phone: Phone): NativeModule => {
  const {folders, isAndroid} = phone;
  /** In the application's own folders everything is allowed; elsewhere only what a path itself allows, and none ends in "..". */
  const check = (path: string, need: string) => {
    if (![folders.documents, folders.caches].some(folder => `${normalize(path)}/`.startsWith(`${folder}/`)))
      throw refusal('ERR_FILESYSTEM', `Location '${path}' isn't ${need}.`);
  };
  const addressOf = (folder: string) => `${pathToFileURL(folder).href}/`;
  const downloads = new Map<string, AbortController>();
  return {
    documentDirectory: addressOf(folders.documents),
    cacheDirectory: addressOf(folders.caches),
    bundleDirectory: isAndroid ? 'asset:///' : addressOf(folders.root),
    getInfoAsync: async (address: string) => {
      const found = await stat(fileURLToPath(address)).catch(() => undefined);
      return found ? {exists: true, isDirectory: found.isDirectory(), uri: address, size: found.size} : {exists: false, isDirectory: false};
    },
    readAsStringAsync: async (address: string, {encoding, position = 0, length}: Encoding) => {
      const data = await readFile(fileURLToPath(address));
      const part = length === undefined ? data : data.subarray(position, position + length);
      return part.toString(encoding === 'base64' ? 'base64' : 'utf8');
    },
    writeAsStringAsync: async (address: string, text: string, {encoding}: Encoding) =>
      writeFile(fileURLToPath(address), text, encoding === 'base64' ? 'base64' : 'utf8'),
    deleteAsync: async (address: string, {idempotent = false}) => {
      const path = fileURLToPath(address);
      // It asks about the folder above, by the name "..".
      check(`${path}/..`, 'deletable');
      if (!existsSync(path) && !idempotent) throw refusal('ERR_FILESYSTEM', `File '${address}' could not be found`);
      await rm(path, {recursive: true, force: true});
    },
    moveAsync: async ({from, to}: {from: string; to: string}) => {
      const path = fileURLToPath(from);
      check(`${path}/..`, 'movable');
      await rename(path, fileURLToPath(to));
    },
    makeDirectoryAsync: async (address: string, {intermediates = false}) =>
      void (await mkdir(fileURLToPath(address), {recursive: intermediates})),
    readDirectoryAsync: async (address: string) => readdir(fileURLToPath(address)),
    /** Resolves to null once it was ended. Without a connection iOS waits for one, Android refuses. */
    downloadResumableStartAsync: async (url: string, address: string, id: string) => {
      const end = new AbortController();
      downloads.set(id, end);
      const whenEnded = new Promise<null>(resolve => end.signal.addEventListener('abort', () => resolve(null)));
      try {
        if (!phone.isConnected) throw new Error('Unable to resolve host');
        const reply = await fetch(url, {signal: end.signal});
        await writeFile(fileURLToPath(address), new Uint8Array(await reply.arrayBuffer()));
        return {uri: address, status: reply.status, headers: Object.fromEntries(reply.headers)};
      } catch (error) {
        if (isAndroid && !end.signal.aborted) throw refusal('ERR_FILESYSTEM', String(error));
        return whenEnded;
      }
    },
    networkTaskCancelAsync: async (id: string) => downloads.get(id)?.abort(),
  };
};
