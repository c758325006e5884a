import {readFile} from 'node:fs/promises';
import {extname, join, normalize} from 'node:path';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
};

/** A file of the built application; any other page address gives the application itself, which reads the address. */
export const readAppFile = async (folder: string, path: string) => {
  if (!folder) return undefined;
  const extension = extname(path);
  const name = extension ? normalize(decodeURIComponent(path)) : 'index.html';
  try {
    return {type: types[extension || '.html'] ?? 'application/octet-stream', content: await readFile(join(folder, name))};
  } catch {
    return undefined;
  }
};
