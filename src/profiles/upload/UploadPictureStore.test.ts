import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getAlbumStore} from '../album/AlbumStore';
import {getUploadPictureStore} from './UploadPictureStore';

test.each([
  ['arrived, though the answer was lost', true, 1],
  ['never arrived', false, 2],
])('a picture that %s is in the album once', async (_case, arrives, calls) => {
  forgetMember();
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  const popup = jest.spyOn(getModalStore(), 'openPopUp').mockImplementation();
  const album = [{id: 1, pic_resized: 'a.webp'}];
  jest.spyOn(PrivateAPIAdapter, 'getPersonalAlbum').mockImplementation(async () => ({status: 'OK', data: {pictures: [...album]}}) as never);
  await getAlbumStore({userUUID: 'me'}).getUserAlbumFromServer(1);
  const add = jest.spyOn(PrivateAPIAdapter, 'addPicture').mockImplementation(async () => {
    const isBroken = add.mock.calls.length === 1;
    if (arrives || !isBroken) album.push({id: album.length + 1, pic_resized: 'b.webp'});
    return isBroken ? {} : {status: 'OK'};
  });
  const upload = getUploadPictureStore();
  upload.addPicturesToUpload({sourceToUpload: 'a', path: 'a', state: 'SELECTED', uploadingFrom: 'GALLERY'});
  await upload.submitPicturesToUpload();
  expect([add.mock.calls.length, album.length, upload.picturesToUpload.length, popup.mock.calls.length]).toEqual([calls, 2, 0, 0]);
});
