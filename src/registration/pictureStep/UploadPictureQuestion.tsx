import {useEffect} from 'react';
import {UploadPictureGrid} from '../../profiles/upload/UploadPictureGrid';
import {getUploadPictureStore} from '../../profiles/upload/UploadPictureStore';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {Spacer} from '../../ui/layout/Spacer';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {PictureConditionsLink} from './PictureConditionsLink';

const prepare = () => {
  const {isEditing, picturesToUpload, setIsEditing} = getUploadPictureStore();
  if (!isEditing && picturesToUpload.length > 0) setIsEditing(true);
  else if (!isEditing) getModalStore().openPopUp({modalType: 'UPLOAD_TUTORIAL', isClosable: true});
  void getPermissionStore().checkIfLimited();
};

export const UploadPictureQuestion = withLiteObserverAndTheme(function UploadPictureQuestion({theme}) {
  useEffect(prepare, []);
  return (
    <>
      <UploadPictureGrid isPreSocial />
      <Spacer top={4.4 * theme.childY} />
      <PictureConditionsLink />
    </>
  );
});
