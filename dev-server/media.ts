import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {blurPicture} from './blurPicture';
import type {State, StoredFile} from './state';

const folder = join(__dirname, 'portraits');
/** Drawn by scripts/portraits.mjs, as WebP because phones can't show SVG. */
const portraits = new Map<string, StoredFile>(
  readdirSync(folder).map(name => [name, {type: 'image/webp', content: readFileSync(join(folder, name))}]),
);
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

/** Where a connection seems to come from. */
const home = {latitude: 53.481, longitude: -2.242, ENG: 'Manchester', country: 'GB', countryName: 'United Kingdom'};

const picture = async (name: string, state: State) => {
  const known = portraits.get(name) ?? state.files.get(name);
  const upload = state.files.get(name.replace(/^blurred-/, ''));
  if (known || !upload) return known;
  const blurred = await blurPicture(upload.content);
  state.files.set(name, blurred);
  return blurred;
};

/** Every address that the application reads by GET. */
export const answerGet = async ({pathname}: URL, state: State): Promise<StoredFile | undefined> => {
  const [, folder, kind = '', name = ''] = decodeURIComponent(pathname).split('/');
  switch (folder) {
    case 'media':
      return kind === 'special_event' ? portraits.get('special-event.webp') : picture(name, state);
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
