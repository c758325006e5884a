import {blurPicture, matchmakerPortrait, portrait} from './portraits';
import {matchmakers} from './seed/matchmaking';
import type {State, StoredFile} from './state';

const svg = (drawing: string): StoredFile => ({type: 'image/svg+xml', content: Buffer.from(drawing)});
const json = (value: unknown): StoredFile => ({type: 'application/json; charset=utf-8', content: Buffer.from(JSON.stringify(value))});
const page = (title: string): StoredFile => ({
  type: 'text/html; charset=utf-8',
  content: Buffer.from(
    `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title><h1>${title}</h1><p>A page of the development server.</p>`,
  ),
});

const CALLING_CODES: Record<string, string> = {
  AE: '971',
  CA: '1',
  DE: '49',
  DZ: '213',
  EG: '20',
  FR: '33',
  GB: '44',
  ID: '62',
  IQ: '964',
  JO: '962',
  KW: '965',
  LB: '961',
  MA: '212',
  MY: '60',
  SA: '966',
  SE: '46',
  SN: '221',
  TN: '216',
  TR: '90',
  US: '1',
};

const PAGES: Record<string, string> = {
  privacy: 'Privacy policy',
  terms: 'Terms and conditions',
  'halviras-terms': 'Terms of the matchmaker service',
  'tutorial-female': 'Tutorial for women',
  'tutorial-male': 'Tutorial for men',
};

const specialEvent = svg(
  '<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1920" viewBox="0 0 1080 1920"><rect width="1080" height="1920" fill="#1f2a55"/><path d="M640 520a230 230 0 1 0 90 330 190 190 0 1 1-90-330z" fill="#f6d98a"/><path d="M0 1920v-420l180-140 120 90V1240l240-200 240 200v210l120-90 180 140v420z" fill="#141c3d"/></svg>',
);

/** Where a connection seems to come from. */
const home = {latitude: 53.481, longitude: -2.242, ENG: 'Manchester', country: 'GB', countryName: 'United Kingdom'};

const profilePicture = (name: string, state: State): StoredFile | undefined => {
  const isBlurred = name.startsWith('blurred-');
  const file = name.replace(/^blurred-/, '');
  const drawing = portrait(file, isBlurred);
  if (drawing) return svg(drawing);
  const upload = state.files.get(file);
  return upload && isBlurred ? svg(blurPicture(upload.type, upload.content)) : upload;
};

/** Every address that the application reads by GET. */
export const answerGet = ({pathname}: URL, state: State): StoredFile | undefined => {
  const [, folder, kind = '', name = ''] = decodeURIComponent(pathname).split('/');
  switch (folder) {
    case 'media': {
      if (kind === 'pictures') return profilePicture(name, state);
      if (kind === 'special_event') return specialEvent;
      const matchmaker = matchmakers.find(({halviraUUID}) => name === `${halviraUUID}.svg`);
      return matchmaker ? svg(matchmakerPortrait(matchmaker.looks)) : state.files.get(name);
    }
    case 'ipgeo':
      return json({
        latitude: String(home.latitude),
        longitude: String(home.longitude),
        city: home.ENG,
        country_code2: home.country,
        country_name: home.countryName,
      });
    case 'apiip':
      return json({
        latitude: home.latitude,
        longitude: home.longitude,
        capital: 'London',
        countryCode: home.country,
        countryName: home.countryName,
      });
    case 'countries.json':
      return json(Object.fromEntries(Object.entries(CALLING_CODES).map(([country, code]) => [country, {callingCode: [code]}])));
    case 'pages':
      return PAGES[kind] === undefined ? undefined : page(PAGES[kind]);
    default:
      return undefined;
  }
};
