import type {TLanguageEnum} from '../config/enumerations';

type Application = {
  /** Maintenance or a forced update holds back all but a few calls. */
  isClosed: () => boolean;
  requireUpdate: () => void;
  /** The server no longer knows this session: the phone forgets the member and starts again. */
  endSession: () => Promise<void>;
  /** For somebody who has just signed in or registered, and whose record is stored. */
  startForMember: () => Promise<void>;
  /** Ends what runs for the member, in memory and at the realtime service. */
  destroy: () => Promise<void>;
  /** The member is here, whatever the system says. */
  setOnline: () => Promise<void>;
  /** The connection is back: push messages may have been lost. */
  catchUp: () => Promise<void>;
  tellTooManyCalls: () => void;
  tellRefusal: (text: 'POP_UP_SUSPICIOUS_USER' | 'POP_UP_CAPTCHA_UNSUCCESSFUL') => void;
  openWebPage: (address: string) => void;
  /** Keeps the chosen language in the own profile. */
  keepLanguage: (language: TLanguageEnum) => void;
  /** The link that started the application has been opened or dropped. */
  isInitialLinkUsed: () => boolean;
};

/** What the lower floors need done above them. Until the start hands it over there is nobody to tell. */
export const application: Application = {
  isClosed: () => false,
  requireUpdate: () => {},
  endSession: async () => {},
  startForMember: async () => {},
  destroy: async () => {},
  setOnline: async () => {},
  catchUp: async () => {},
  tellTooManyCalls: () => {},
  tellRefusal: () => {},
  openWebPage: () => {},
  keepLanguage: () => {},
  isInitialLinkUsed: () => false,
};
