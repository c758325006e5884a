import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {checkIfFileExists, downloadFile, readFile} from '../../core/localFiles';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {files} from '../../platform/storage/files';
import {getNoConnectionStore} from '../gates/NoConnectionStore';

type SpecialEventImage = {base64Image: string; type: string};

const toSnakeCase = (text: string) => (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toLowerCase();

/** The picture that covers the splash on special occasions. It is fetched once for each address. */
export class SpecialEventStore {
  async getSpecialEventImage(address: string, type: string): Promise<SpecialEventImage | undefined> {
    try {
      const path = `${files.documentsDirectory()}/${toSnakeCase(address)}.jpeg`;
      if (!(await checkIfFileExists(path))) {
        if (!getNoConnectionStore().hasInternetConnection) return undefined;
        await downloadFile(address, path);
        if (!(await checkIfFileExists(path))) throw new Error('The picture was not downloaded');
      }
      return {base64Image: await readFile(path), type};
    } catch (error) {
      getCrashlyticsStore().logError(error, 'getSpecialEventImage', {});
      return {base64Image: '', type: ''};
    }
  }

  async getAndDownloadSpecialEventCases(address: string) {
    try {
      const image = await this.getSpecialEventImage(address, 'SPLASH_FULL');
      if (!image) throw new Error('There is no picture and no connection');
      MMKVStorageAdapter.cacheCallSetSpecialEventImage([{type: image.type, base64: image.base64Image}]);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'getAndDownloadSpecialEventCases', {});
    }
  }

  getBase64ImageByType(type: string) {
    try {
      const images = MMKVStorageAdapter.cacheCallGetSpecialEventImage();
      if (!Array.isArray(images)) return '';
      return `data:image;base64,${images.find(image => image.type === type)?.base64 ?? 'EMPTY'}`;
    } catch (error) {
      getCrashlyticsStore().logError(error, 'getBase64ImageByType', {});
      return '';
    }
  }
}

let store: SpecialEventStore | undefined;
export const getSpecialEventStore = () => (store ??= new SpecialEventStore());
