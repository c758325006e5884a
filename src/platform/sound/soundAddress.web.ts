import {files} from '../storage/files';

export const getSoundAddress: typeof import('./soundAddress').getSoundAddress = path => files.getAddress(path);
