import type {MoveToMediaStore} from './moveToMediaStore';

/** A browser's gallery is the folder of its downloads. */
export const moveToMediaStore: MoveToMediaStore = async address => {
  Object.assign(document.createElement('a'), {href: address, download: 'picture.jpg'}).click();
  return address;
};
