import {File} from 'expo-file-system';
import {Asset} from 'expo-media-library';

/** Puts a picture where the device's gallery shows it and resolves to its new address; the file at `address` is gone then. */
export type MoveToMediaStore = (address: string) => Promise<string>;

export const moveToMediaStore: MoveToMediaStore = async address => {
  const asset = await Asset.create(address);
  const moved = await asset.getUri();
  new File(address).delete();
  return moved;
};
