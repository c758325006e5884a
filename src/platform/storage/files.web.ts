import type {Files} from './files';

/** The browser's cache keeps files by address; ours live under one that no server answers. */
const ADDRESS = 'https://files.invalid/';
const addressOf = (path: string) => ADDRESS + encodeURIComponent(path);
const DOCUMENTS = '/documents';
const openCache = () => caches.open('vontera-files');

const read = async (path: string) => {
  const file = await (await openCache()).match(addressOf(path));
  if (!file) throw new Error(`There is no file ${path}`);
  return file.blob();
};

const toBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

const shown = new Map<string, string>();
export const write = async (path: string, blob: Blob) => {
  await (await openCache()).put(addressOf(path), new Response(blob));
  shown.delete(path);
};

export const files: Files = {
  documentsDirectory: () => DOCUMENTS,
  list: async () => {
    const paths = (await (await openCache()).keys()).map(({url}) => decodeURIComponent(url.slice(ADDRESS.length)));
    return paths.filter(path => path.startsWith(`${DOCUMENTS}/`)).map(path => path.slice(DOCUMENTS.length + 1));
  },
  download: async (url, path, signal) => {
    const response = await fetch(url, {signal});
    await write(path, await response.blob());
    return response.status;
  },
  exists: async path => (await (await openCache()).match(addressOf(path))) !== undefined,
  readAsBase64: async path => toBase64(await read(path)),
  writeBase64: async (path, content) => write(path, await (await fetch(`data:;base64,${content}`)).blob()),
  move: async (from, to) => {
    await write(to, await read(from));
    await (await openCache()).delete(addressOf(from));
  },
  remove: async path => {
    await (await openCache()).delete(addressOf(path));
    shown.delete(path);
  },
  getAddress: async path => {
    const known = shown.get(path);
    if (known) return known;
    const address = (await files.exists(path)) ? URL.createObjectURL(await read(path)) : `file://${path}`;
    if (address.startsWith('blob:')) shown.set(path, address);
    return address;
  },
};
