import {FIRST_ID} from './seed/members';
import {type Looks, people} from './seed/people';

const shade = (color: string, amount: number) =>
  `#${[1, 3, 5]
    .map(at => Number.parseInt(color.slice(at, at + 2), 16))
    .map(part => Math.round(amount < 0 ? part * (1 + amount) : part + (255 - part) * amount))
    .map(part => part.toString(16).padStart(2, '0'))
    .join('')}`;

const sceneries = [
  (color: string) => `<circle cx="300" cy="300" r="235" fill="${shade(color, 0.45)}"/>`,
  (color: string) =>
    `<circle cx="455" cy="140" r="60" fill="${shade(color, 0.7)}"/><path d="M0 430 150 250 270 390 400 220 600 440V600H0z" fill="${shade(color, -0.14)}"/>`,
  (color: string) =>
    `<path d="M70 600V250a230 200 0 0 1 460 0v350z" fill="${shade(color, 0.5)}"/><path d="M110 600V262a190 165 0 0 1 380 0v338z" fill="${shade(color, -0.08)}"/>`,
];

const hairBehind = ({hair, style}: Looks) => {
  if (style === 'long') return `<path d="M178 300C165 150 230 95 300 95s135 55 122 205l14 160H164z" fill="${hair}"/>`;
  if (style === 'bun')
    return `<circle cx="300" cy="96" r="46" fill="${shade(hair, 0.06)}"/><path d="M190 300C178 160 235 112 300 112s122 48 110 188z" fill="${hair}"/>`;
  return '';
};

const hairInFront = ({hair, style = 'short', clothes}: Looks) => {
  const crown = `<path d="M196 262c-14-96 36-152 104-152s118 56 104 152c-8-38-22-62-44-74-44 14-92 10-122-6-22 16-36 44-42 80z" fill="${hair}"/>`;
  switch (style) {
    case 'curly':
      return `<g fill="${hair}">${crown}${[
        [206, 212, 26],
        [220, 168, 32],
        [258, 136, 34],
        [302, 124, 36],
        [346, 138, 34],
        [382, 170, 31],
        [394, 212, 26],
      ]
        .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
        .join('')}</g>`;
    case 'long':
    case 'bun':
      return `<path d="M194 290c-12-116 40-172 106-172s118 56 106 172c-12-54-44-92-92-116-34 34-84 58-120 116z" fill="${hair}"/>`;
    case 'cap':
      return `<path d="M197 226c0-76 44-118 103-118s103 42 103 118c-62-20-144-20-206 0z" fill="${shade(clothes, -0.25)}"/><path d="M197 226c62-20 144-20 206 0v-20c-62-18-144-18-206 0z" fill="${shade(clothes, 0.3)}"/>`;
    case 'headdress':
      return `<path d="M300 92c-92 0-128 66-126 150l-34 250c60 20 84-40 78-110-8-60-14-120 2-176 48-22 112-22 160 0 16 56 10 116 2 176-6 70 18 130 78 110l-34-250c2-84-34-150-126-150z" fill="#fbfaf6"/><path d="M180 206c66-42 174-42 240 0M182 184c68-42 168-42 236 0" fill="none" stroke="#26262a" stroke-width="12"/>`;
    case 'bald':
      return '';
    default:
      return crown;
  }
};

const beard = ({hair, beard: cut}: Looks) => {
  if (!cut) return '';
  const moustache = `<path d="M256 338c16-16 34-16 44-8 10-8 28-8 44 8-16 8-34 8-44 2-10 6-28 6-44-2z" fill="${hair}"/>`;
  if (cut === 'moustache') return moustache;
  const depth = cut === 'full' ? 446 : 418;
  const opacity = cut === 'full' ? 1 : 0.78;
  return `<path d="M200 282c4 ${depth - 330} 46 ${depth - 282} 100 ${depth - 282}s96-${depth - 400} 100-${depth - 282}c-10 34-26 48-48 46-34-10-70-10-104 0-22 2-38-12-48-46z" fill="${hair}" opacity="${opacity}"/>${moustache}`;
};

const headscarf = (color: string) => {
  const fold = shade(color, -0.12);
  return `<path d="M300 84c-92 0-134 70-130 164 4 84-14 150-58 208 60 54 314 54 376 0-44-58-62-124-58-208 4-94-38-164-130-164zm0 76c58 0 88 44 88 116 0 80-40 126-88 126s-88-46-88-126c0-72 30-116 88-116z" fill="${color}" fill-rule="evenodd"/><path d="M212 300c4 70 40 112 92 116 60 4 112 34 134 74M196 200c18-46 56-74 104-74M150 440c40 40 110 58 180 50" fill="none" stroke="${fold}" stroke-width="9" stroke-linecap="round"/>`;
};

const face = ({skin, hair, glasses, beard: cut}: Looks, isWoman: boolean) => {
  const looksDark = cut === 'full' || (cut === 'short' && skin < '#a');
  const line = shade(skin, -0.32);
  const lashes = isWoman
    ? '<path d="M238 262q18-16 38-2M324 260q20-14 38 2" fill="none" stroke="#2b2020" stroke-width="6" stroke-linecap="round"/>'
    : '';
  return `<path d="M${isWoman ? '234 238q22-14 44-4M322 234q22-10 44 4' : '230 238q24-16 50-4M320 234q26-12 50 4'}" fill="none" stroke="${shade(hair, -0.1)}" stroke-width="${isWoman ? 6 : 9}" stroke-linecap="round"/>
<g fill="#fff" fill-opacity=".75"><ellipse cx="257" cy="270" rx="17" ry="10"/><ellipse cx="343" cy="270" rx="17" ry="10"/></g><circle cx="257" cy="270" r="9" fill="#2b2020"/><circle cx="343" cy="270" r="9" fill="#2b2020"/>${lashes}
<path d="M302 276q-14 36 4 40" fill="none" stroke="${line}" stroke-width="6" stroke-linecap="round"/>
<path d="M264 350q36 30 72 0" fill="none" stroke="${isWoman ? '#b54a52' : looksDark ? '#d8a08c' : shade(skin, -0.45)}" stroke-width="8" stroke-linecap="round"/>
<circle cx="226" cy="318" r="18" fill="#e0705f" opacity=".18"/><circle cx="374" cy="318" r="18" fill="#e0705f" opacity=".18"/>
${glasses ? '<g fill="#fff" fill-opacity=".18" stroke="#2e2e36" stroke-width="7"><rect x="222" y="244" width="68" height="54" rx="22"/><rect x="310" y="244" width="68" height="54" rx="22"/><path d="M290 266q10-8 20 0"/></g>' : ''}`;
};

const drawPortrait = (looks: Looks, isWoman: boolean, pose: number) => {
  const {skin, background, scarf} = looks;
  const clothes = pose % 2 ? shade(looks.clothes, looks.clothes > '#d' ? -0.35 : 0.3) : looks.clothes;
  const scenery = sceneries[(pose + (looks.hair.charCodeAt(2) % 3)) % sceneries.length]?.(background) ?? '';
  const lean = [0, 4, -4][pose % 3];
  const head = `<path d="M262 370h76v84a38 34 0 0 1-76 0z" fill="${shade(skin, -0.12)}"/>
${scarf ? '' : `<circle cx="196" cy="282" r="20" fill="${skin}"/><circle cx="404" cy="282" r="20" fill="${skin}"/>`}
<path d="M198 262c0-84 42-128 102-128s102 44 102 128c0 92-44 148-102 148s-102-56-102-148z" fill="${skin}"/>`;
  const collar = isWoman
    ? `<path d="M236 452q64 66 128 0" fill="none" stroke="${shade(clothes, -0.2)}" stroke-width="12"/>`
    : `<path d="M252 440l48 62 48-62 26 14-52 84-22-32-22 32-52-84z" fill="${shade(clothes, 0.35)}"/>`;
  return `<rect width="600" height="600" fill="${background}"/>${scenery}
<g transform="rotate(${lean} 300 600)">${scarf ? '' : hairBehind(looks)}
<path d="M70 620c4-118 90-166 230-174 140 8 226 56 230 174z" fill="${clothes}"/>${collar}${head}
${beard(looks)}${face(looks, isWoman)}${scarf ? headscarf(scarf) : hairInFront(looks)}</g>`;
};

const BLUR = '<filter id="blur" x="-10%" y="-10%" width="120%" height="120%"><feGaussianBlur stdDeviation="34"/></filter>';
const frame = (content: string, isBlurred: boolean) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600">${isBlurred ? `${BLUR}<g filter="url(#blur)">${content}</g>` : content}</svg>`;

/** The drawing behind a name such as "1004-2.svg", clear or blurred. */
export const portrait = (file: string, isBlurred: boolean) => {
  const [, userID, number] = /^(\d+)-(\d+)\.svg$/.exec(file) ?? [];
  const person = people[Number(userID) - FIRST_ID];
  return person && frame(drawPortrait(person.looks, person.gender === 'f', Number(number) - 1), isBlurred);
};

export const matchmakerPortrait = (looks: Looks) => frame(drawPortrait(looks, true, 0), false);

/** An uploaded picture as members without a reveal see it. */
export const blurPicture = (type: string, content: Buffer) =>
  frame(
    `<image href="data:${type};base64,${content.toString('base64')}" width="600" height="600" preserveAspectRatio="xMidYMid slice"/>`,
    true,
  );
