import {isAppUnderMaintenance$$, isUpdatable$$} from './remoteSwitches';
import {isTypingUUID$$} from './TypingStore';
import {isTypingHalvirasUUID$$} from './TypingStoreHalviras';

/** The values that the application follows in the realtime databases, by concern. */
export const additionalDataDB = {
  peer: {isTypingUUID$$, isTypingHalvirasUUID$$},
  version: {isUpdatable$$},
  appUnderMaintenance: {isAppUnderMaintenance$$},
};
