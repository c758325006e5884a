import {cutPicture} from './cutPicture.web';
import {PictureError} from './PictureError';
import type {PicturePicker} from './picturePicker';

/** With `capture` a phone's browser opens its camera; others show their files all the same. */
const chooseFile = (capture = '') =>
  new Promise<File | undefined>((resolve, reject) => {
    // Some seconds after the last click a browser opens nothing and says nothing.
    if (!navigator.userActivation.isActive) return reject(new PictureError('FAILED', new Error('the browser wants a click first')));
    const input = Object.assign(document.createElement('input'), {type: 'file', accept: 'image/*', capture});
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });

const hasCamera = async () => (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput');

const fetchPicture = async (address: string) => {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`Status ${reply.status}`);
  return reply.blob();
};

export const picturePicker: PicturePicker = {
  chooseFromGallery: async page => {
    const file = await chooseFile();
    return file && cutPicture(file, page);
  },
  takeWithCamera: async page => {
    if (!(await hasCamera())) throw new PictureError('NO_CAMERA');
    const file = await chooseFile('user');
    return file && cutPicture(file, page);
  },
  cut: async (address, page) => {
    const picture = await fetchPicture(address).catch(error => Promise.reject(new PictureError('UNREADABLE', error)));
    return cutPicture(picture, page);
  },
  // The picture lies in its address.
  remove: async () => {},
  removeAll: async () => {},
};
