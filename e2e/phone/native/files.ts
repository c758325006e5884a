import {existsSync, readdirSync, rmSync} from 'node:fs';
import {fileURLToPath, pathToFileURL} from 'node:url';
import type {Application} from '../Application';
import {SharedObject} from '../expoRuntime';
import type {NativeModule} from '../nativeModules';
import type {Phone} from '../Phone';

/** expo-file-system's `File` and `Directory`: FileSystemPath.kt and FileSystemPath.swift. What they may do is up to the path itself. */
export const files = ({refusal}: Application, {folders}: Phone): NativeModule => {
  class Path extends SharedObject {
    protected path: string;

    constructor(address: string) {
      super();
      this.path = fileURLToPath(address).replace(/\/$/, '');
    }
    validatePath() {}
    get uri() {
      return pathToFileURL(this.path).href;
    }
    get exists() {
      return existsSync(this.path);
    }
    delete() {
      if (!this.exists) throw refusal('ERR_UNABLE_TO_DELETE', `uri '${this.uri}' does not exist`);
      rmSync(this.path, {recursive: true});
    }
  }
  return {
    FileSystemFile: Path,
    FileSystemDirectory: class extends Path {
      override get uri() {
        return `${super.uri}/`;
      }
      listAsRecords() {
        const entries = readdirSync(this.path, {withFileTypes: true});
        return entries.map(entry => ({isDirectory: entry.isDirectory(), uri: `${this.uri}${encodeURIComponent(entry.name)}`}));
      }
    },
    FileSystemDownloadTask: SharedObject,
    FileSystemUploadTask: SharedObject,
    cacheDirectory: pathToFileURL(folders.caches).href,
  };
};
