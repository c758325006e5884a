// What lies out of focus behind a person, 500 by 500.
import {darker, gradient, lighter, mix, randomFrom} from './drawing.mjs';

const sky = (from, to) => `${gradient('sky', from, to, {x2: 0})}<rect width="500" height="500" fill="url(#sky)"/>`;
const lights = (random, colours, count, top = 0, bottom = 500) =>
  Array.from(
    {length: count},
    (_, index) => `<circle cx="${random(0, 500).toFixed()}" cy="${random(top, bottom).toFixed()}" r="${random(12, 40).toFixed()}" fill="${colours[index % colours.length]}" opacity="${random(0.18, 0.5).toFixed(2)}"/>`,
  ).join('');
const far = (content, blur = 7) => `<g filter="url(#far${blur})" transform="translate(-30 -30) scale(1.12)">${content}</g>`;

const backdrops = {
  studio: ([colour]) => `<radialGradient id="wall" cx=".36" cy=".34" r=".8"><stop stop-color="${lighter(colour, 0.45)}"/><stop offset="1" stop-color="${darker(colour, 0.12)}"/></radialGradient><rect width="500" height="500" fill="url(#wall)"/>`,
  garden: ([colour = '#7fae6a'], random) => sky(lighter(colour, 0.62), darker(colour, 0.15)) + far(lights(random, [darker(colour, 0.25), colour, lighter(colour, 0.4), '#fff3b8'], 60)),
  blossom: ([colour = '#f3a9bd'], random) => sky('#dcecf4', lighter(colour, 0.4)) + far(`<path d="M-20 90C120 120 200 60 330 90S470 50 530 70M60 110C90 180 60 240 20 300" fill="none" stroke="#7b5a50" stroke-width="13"/>${lights(random, [colour, lighter(colour, 0.5), '#ffffff'], 70, 0, 300)}`, 5),
  sea: ([colour = '#3f8fb0']) => sky('#fbe7cd', '#cfe6ee') + far(`<circle cx="400" cy="110" r="38" fill="#fffdf0"/><path d="M0 260H500V500H0Z" fill="${colour}"/><path d="M0 262H500V300H0Z" fill="${lighter(colour, 0.4)}"/><path d="M20 330H190M260 360H480M60 400H300" stroke="#fff" stroke-opacity=".4" stroke-width="8"/><path d="M60 262L92 190V262ZM96 262V176L134 262Z" fill="#fffaf0"/>`, 5),
  mountains: ([colour = '#6d8aa6']) => sky('#fdebd6', lighter(colour, 0.6)) + far(`<path d="M0 300L110 150L190 240L320 90L430 230L500 170V500H0Z" fill="${lighter(colour, 0.3)}"/><path d="M320 90L290 126L318 142L340 128L356 138Z" fill="#fff"/><path d="M0 380L140 260L260 340L400 240L500 320V500H0Z" fill="${colour}"/><path d="M0 440Q250 360 500 430V500H0Z" fill="${darker(mix(colour, '#5f8a4a', 0.6), 0.1)}"/>`, 5),
  dunes: () => sky('#ffe3bf', '#f4b98a') + far('<circle cx="110" cy="120" r="42" fill="#fff6dc"/><path d="M0 290Q130 200 270 280T500 250V500H0Z" fill="#dd9a62"/><path d="M0 380Q180 270 330 350T500 330V500H0Z" fill="#c67f4b"/>', 5),
  books: (_, random) =>
    `<rect width="500" height="500" fill="#6f4a33"/>${far(
      [0, 1, 2, 3]
        .map(shelf => {
          let x = -10;
          let row = `<rect y="${shelf * 130 + 112}" width="500" height="14" fill="#a5754f"/>`;
          while (x < 500) {
            const [width, height] = [random(16, 34), random(76, 106)];
            row += `<rect x="${x.toFixed()}" y="${(shelf * 130 + 112 - height).toFixed()}" width="${width.toFixed()}" height="${height.toFixed()}" fill="${['#c7593f', '#2f6f73', '#e8c583', '#41507c', '#8c3f55', '#f1ead9', '#6c8b58'][Math.floor(random(0, 7))]}"/>`;
            x += width + 2;
          }
          return row;
        })
        .join(''),
      5,
    )}<rect width="500" height="500" fill="#ffdca8" opacity=".16"/>`,
  cafe: (_, random) => sky('#7a4b36', '#3b2420') + far(`<path d="M0 330H500V500H0Z" fill="#5a3527"/>${lights(random, ['#ffcf7a', '#ff9d52', '#fff0c4'], 34, 0, 300)}`),
  evening: (_, random) => sky('#41457e', '#e48f7a') + far(`<path d="M0 250H60V180H120V280H170V140H230V260H300V200H350V120H410V270H450V210H500V500H0Z" fill="#2d2b55"/>${lights(random, ['#ffd27a', '#ff8f6b', '#9ad0ff'], 46, 150, 480)}`, 5),
  window: ([colour = '#e9ddcf'], random) => `<rect width="500" height="500" fill="${colour}"/>${far(`<rect x="40" y="-20" width="250" height="330" fill="#dff0f4"/><path d="M165 -20V310M40 140H290" stroke="#fff" stroke-width="14"/><rect x="34" y="300" width="262" height="18" fill="#fff"/><g fill="#5f8d5a">${Array.from({length: 16}, () => `<ellipse transform="translate(${random(385, 480).toFixed()} ${random(120, 330).toFixed()}) rotate(${random(0, 180).toFixed()})" rx="36" ry="13"/>`).join('')}</g><path d="M390 340H480L468 440H402Z" fill="#c4704a"/>`, 5)}`,
  tiles: ([colour = '#2c8d93'], random) =>
    `<pattern id="tiles" width="84" height="84" patternUnits="userSpaceOnUse"><rect width="84" height="84" fill="#f4ecdc"/><g transform="translate(42 42)"><g fill="${colour}"><rect x="-25" y="-25" width="50" height="50"/><rect x="-25" y="-25" width="50" height="50" transform="rotate(45)"/></g><rect x="-11" y="-11" width="22" height="22" fill="#e9b458"/><rect x="-11" y="-11" width="22" height="22" fill="#e9b458" transform="rotate(45)"/></g><path d="M0 -14L14 0L0 14L-14 0ZM84 -14L98 0L84 14L70 0ZM0 70L14 84L0 98L-14 84ZM84 70L98 84L84 98L70 84Z" fill="${darker(colour, 0.35)}"/></pattern>${far('<rect x="-40" y="-40" width="580" height="580" fill="url(#tiles)"/>', 2)}<rect width="500" height="500" fill="#fff1dc" opacity=".${random(2, 3).toFixed()}"/>`,
  arches: ([colour = '#e0b98c']) => `<rect width="500" height="500" fill="${lighter(colour, 0.3)}"/>${far(`<path d="M30 500V210C30 120 90 70 130 40C170 70 230 120 230 210V500ZM270 500V210C270 120 330 70 370 40C410 70 470 120 470 210V500Z" fill="${darker(colour, 0.18)}"/><path d="M50 500V216C50 136 100 92 130 68C160 92 210 136 210 216V500ZM290 500V216C290 136 340 92 370 68C400 92 450 136 450 216V500Z" fill="#cfe5ea"/><path d="M50 420Q130 380 210 420V500H50ZM290 420Q370 380 450 420V500H290Z" fill="#7fa873"/>`, 5)}`,
  street: ([colour = '#d99a6c']) => sky('#bfe0ee', '#f6ead6') + far(`<path d="M0 90L150 130V500H0Z" fill="${colour}"/><path d="M500 60L360 120V500H500Z" fill="${lighter(colour, 0.35)}"/><g fill="#4f7d8c"><rect x="30" y="170" width="44" height="76"/><rect x="100" y="180" width="30" height="66"/><rect x="400" y="160" width="44" height="80"/></g><path d="M150 500L230 330H290L360 500Z" fill="#cbb9a4"/><path d="M0 280Q70 250 150 290M500 280Q430 250 360 290" stroke="#5e8a54" stroke-width="26" fill="none"/>`, 5),
};

export const backdrop = ([kind, ...colours], seed) =>
  `${[2, 5, 7].map(blur => `<filter id="far${blur}" x="-10%" y="-10%" width="120%" height="120%"><feGaussianBlur stdDeviation="${blur}"/></filter>`).join('')}<g${seed % 2 ? '' : ' transform="matrix(-1 0 0 1 500 0)"'}>${backdrops[kind](colours, randomFrom(seed))}</g>`;
