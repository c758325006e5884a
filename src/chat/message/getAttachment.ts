import {CommonHelpers} from '../../core/CommonHelpers';
import {isDefinedString} from '../../core/checks';
import {reduce} from '../../core/reduce';

/** The file that a picture or voice message names; the empty text when it names none. Its sender chose the name. */
export const getAttachment = (message: string | undefined): string => {
  const name = reduce(() => (CommonHelpers.convertJsonToObject(message) as {attachment?: unknown}).attachment, '');
  return isDefinedString(name) ? name : '';
};
