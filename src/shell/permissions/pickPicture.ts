import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {PictureError} from '../../platform/media/PictureError';
import type {CutPicture} from '../../platform/media/picturePicker';
import {openErrorPopUp} from '../popups/notices';

/** Who backs out or refuses knows why there is no picture; who chose one that can't be read doesn't. */
export const pickPicture = async (context: string, choose: () => Promise<CutPicture | undefined>) => {
  try {
    return await choose();
  } catch (error) {
    getCrashlyticsStore().logError(error, context, {});
    if (!(error instanceof PictureError && error.problem === 'REFUSED')) openErrorPopUp(undefined, 'POP_UP_IMAGE_UPLOAD_ERROR');
    return undefined;
  }
};
