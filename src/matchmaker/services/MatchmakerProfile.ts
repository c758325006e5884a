import type {matchmakerEndpoints} from '../../core/api/matchmakerEndpoints';

type Row = Partial<NonNullable<(typeof matchmakerEndpoints)['getActiveHalviras']['data']>[number]>;

const defaults = {
  username: '',
  username_arabic: '',
  username_english: '',
  /** The key of a screen text. */
  category: 'HALVIRAS_KSA_SPECIALITY',
  price: '',
  currency: '',
  location_code: '',
  nationality_code: '',
  pic_resized: '',
  age: 0,
  halviraUUID: '',
  isHired: 0,
  description_arabic: '',
  description_english: '',
  description_french: '',
  description_turkish: '',
};

/** One of the matchmakers who work for the service now. */
export type MatchmakerProfile = typeof defaults;

export const parseActiveHalvirasData = (row: Row): MatchmakerProfile =>
  Object.fromEntries(
    Object.entries(defaults).map(([name, fallback]) => [name, row[name as keyof MatchmakerProfile] ?? fallback]),
  ) as MatchmakerProfile;
