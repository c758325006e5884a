import {CommonHelpers} from '../../core/CommonHelpers';
import {reduce} from '../../core/reduce';

type Body = {extra_data?: {duration?: unknown}};

/** Seconds; 0 where a voice message doesn't say, and for all others. */
export const getVoiceDuration = ({type, message}: {type: string; message: string}) =>
  type === 'voice' ? reduce(() => Number((CommonHelpers.convertJsonToObject(message) as Body).extra_data?.duration) || 0, 0) : 0;
