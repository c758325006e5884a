// Parts that the scenes are put together from. Every function returns SVG text.
import fs from 'node:fs';

export const ink = {
  purple: '#583ECC',
  violet: '#7F68E8',
  lavender: '#C6BFEB',
  mist: '#E6E2F7',
  pink: '#FF62A5',
  blush: '#FCCAE3',
  teal: '#2CD0C6',
  gold: '#F7B11B',
  navy: '#0D1F3C',
  night: '#2A1F6B',
  white: '#FFFFFF',
};

/** Draws `content` moved, scaled and turned. */
export const at = (x, y, scale, content, turn = 0) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

const gradient = (id, from, to, x2 = 0, y2 = 1) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const defs = `<defs>
${gradient('heart', '#FF8BBF', '#F2478F', 0.4)}
${gradient('paleHeart', '#FFFFFF', '#FBD3E6', 0.4)}
${gradient('goldShine', '#FFD670', '#F0A000', 0.4)}
${gradient('tealShine', '#6BEBE2', '#18B3AA', 0.4)}
${gradient('purpleShine', '#9C86F7', '#583ECC', 0.4)}
${gradient('blush', '#FFE7F2', '#FCCAE3')}
${gradient('arch', '#8E78EE', '#583ECC')}
${gradient('archInside', '#FFF6E0', '#FFD9EA')}
${gradient('paper', '#FFFFFF', '#F1EDFF')}
${gradient('screen', '#F7F4FF', '#E3DCFF')}
${gradient('fade', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.55)')}
<radialGradient id="glow"><stop stop-color="#FFE9A8"/><stop offset="1" stop-color="#FFE9A8" stop-opacity="0"/></radialGradient>
<filter id="shadow" x="-30%" y="-30%" width="160%" height="160%"><feDropShadow dx="0" dy="10" stdDeviation="12" flood-color="#2A1F6B" flood-opacity="0.22"/></filter>
<filter id="blur" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="16"/></filter>
</defs>`;

export const picture = (width, height, content) => ({
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${defs}${content}</svg>`,
});

export const shadowed = content => `<g filter="url(#shadow)">${content}</g>`;

/** About 100 wide, around its centre. */
export const heart = (fill = 'url(#heart)') =>
  `<path fill="${fill}" d="M0 44C-30 24-50 4-50-17C-50-34-38-45-24-45C-13-45-5-39 0-30C5-39 13-45 24-45C38-45 50-34 50-17C50 4 30 24 0 44Z"/>
  <path d="M-36-20C-35-28-30-33-23-33" stroke="#fff" stroke-opacity=".7" stroke-width="6" stroke-linecap="round"/>`;

/** Eight points: two squares turned against each other. */
export const star = fill =>
  `<g fill="${fill}"><rect x="-30" y="-30" width="60" height="60" rx="5"/><rect x="-30" y="-30" width="60" height="60" rx="5" transform="rotate(45)"/></g>`;

export const sparkle = (fill = 'url(#goldShine)') =>
  `<path fill="${fill}" d="M0-30C4-8 8-4 30 0C8 4 4 8 0 30C-4 8-8 4-30 0C-8-4-4-8 0-30Z"/>`;

export const crescent = (fill = 'url(#goldShine)') => `<path fill="${fill}" d="M14-46A48 48 0 1 0 44 18A40 40 0 1 1 14-46Z"/>`;

/** Hangs from its origin; 90 wide, 230 high without the cord. */
export const lantern = (cord = 80, light = '#FFE08A') => `<path d="M0 0V${cord}" stroke="#F0A000" stroke-width="5"/>
  <g transform="translate(0 ${cord})">
    <circle cy="100" r="110" fill="url(#glow)" opacity=".6"/>
    <circle cy="6" r="9" stroke="#F0A000" stroke-width="5"/>
    <path d="M-10 14H10L34 54H-34Z" fill="url(#goldShine)"/>
    <path d="M-34 60H34L44 100L30 164H-30L-44 100Z" fill="${light}"/>
    <path d="M-34 60H34L44 100L30 164H-30L-44 100ZM0 60V164M-44 100H44M-34 60L0 100L34 60M-30 164L0 100L30 164" stroke="url(#goldShine)" stroke-width="7" stroke-linejoin="round"/>
    <rect x="-40" y="50" width="80" height="14" rx="7" fill="url(#goldShine)"/>
    <path d="M-36 160H36L24 186H-24Z" fill="url(#goldShine)"/>
  </g>`;

/** A pointed gate, standing on its origin, `width` by `height`. */
export const arch = (width, height, fill) => {
  const half = width / 2;
  const spring = -height + 0.72 * width;
  return `<path fill="${fill}" d="M${-half} 0V${spring}C${-half} ${spring - 0.34 * width} ${-0.2 * width} ${-height + 0.16 * width} 0 ${-height}C${0.2 * width} ${-height + 0.16 * width} ${half} ${spring - 0.34 * width} ${half} ${spring}V0Z"/>`;
};

/** A white sheet around its centre. */
export const card = (width, height, content = '', fill = 'url(#paper)', radius = 28) =>
  `${shadowed(`<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`)}${content}`;

export const line = (x, y, width, colour = ink.lavender, thickness = 14) =>
  `<rect x="${x}" y="${y - thickness / 2}" width="${width}" height="${thickness}" rx="${thickness / 2}" fill="${colour}"/>`;

/** A disc of radius 40 around its centre. */
export const checkBadge = (fill = 'url(#tealShine)') =>
  `<circle r="40" fill="${fill}"/><path d="M-17 2L-5 14L18-12" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`;

export const padlock = (fill = 'url(#purpleShine)') =>
  `<path d="M-26-8V-30A26 26 0 0 1 26-30V-8" stroke="#B9AEE8" stroke-width="13" stroke-linecap="round"/>
  <rect x="-42" y="-12" width="84" height="70" rx="16" fill="${fill}"/><path d="M0 16V30" stroke="#fff" stroke-width="11" stroke-linecap="round"/>`;

const emojiFolder = new URL('../../node_modules/@lobehub/fluent-emoji-3d/assets/', import.meta.url);
export const emojiFile = codePoints => new URL(`${codePoints}.webp`, emojiFolder);

/** One of the set's pictures, around its centre. */
export const emoji = (codePoints, size) =>
  `<image x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}" href="data:image/webp;base64,${fs.readFileSync(emojiFile(codePoints), 'base64')}"/>`;

/** Clips `content` to a circle around the origin. */
let clips = 0;
export const disc = (radius, fill, content = '') => {
  const id = `clip${clips++}`;
  return `<clipPath id="${id}"><circle r="${radius}"/></clipPath><circle r="${radius}" fill="${fill}"/><g clip-path="url(#${id})">${content}</g>`;
};
