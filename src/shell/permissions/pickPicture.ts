import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {PictureError} from '../../platform/media/PictureError';
import type {CutPage, CutPicture, PictureSize} from '../../platform/media/picturePicker';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {openErrorPopUp} from '../popups/notices';

/** Milliseconds until a camera surely covers the button that opened it. */
const UNTIL_COVERED = 2000;

let isPicking = false;
let covering: ReturnType<typeof setTimeout> | undefined;

const hearAgain = () => {
  clearTimeout(covering);
  isPicking = false;
};

/**
 * Everything from the press of a button on. A second press before the camera covers the button would open another one,
 * and then neither answers. Nor may the next press wait for an answer: see `PicturePicker`.
 */
export const pickOnce = async (steps: () => Promise<void>) => {
  if (isPicking) return;
  isPicking = true;
  await steps().finally(hearAgain);
};

/** What the member cuts a picture with, in the language and the colours of the moment. */
export const getCutPage = (size: PictureSize): CutPage => {
  const {WHITE, NAVY, GREEN} = getTheme().getThemeData.newHvColors;
  return {
    ...size,
    words: {
      title: AppTranslations.get('CUT_PICTURE'),
      choose: AppTranslations.get('CHOOSE_PICTURE'),
      cancel: AppTranslations.get('CANCEL'),
      zoom: AppTranslations.get('ZOOM'),
    },
    colors: {ground: WHITE, text: NAVY, button: GREEN, buttonText: WHITE},
  };
};

/** Who backs out or refuses knows why there is no picture; who chose one that can't be read doesn't. */
export const pickPicture = async (context: string, choose: () => Promise<CutPicture | undefined>) => {
  covering = setTimeout(hearAgain, UNTIL_COVERED);
  try {
    return await choose();
  } catch (error) {
    getCrashlyticsStore().logError(error, context, {});
    if (!(error instanceof PictureError && error.problem === 'REFUSED')) openErrorPopUp(undefined, 'POP_UP_IMAGE_UPLOAD_ERROR');
    return undefined;
  }
};
