// The picture that fills the screen on a feast day.
import {at, crescent, lantern, picture, sparkle} from '../shapes.mjs';

/**
 * Centre and scale of each star; they all stay above y 800, where the towers begin.
 */
const stars = [[140, 300, 0.5], [330, 180, 0.8], [560, 420, 0.4], [760, 240, 0.6], [930, 470, 0.9], [240, 620, 0.6], [880, 720, 0.5], [480, 780, 0.7]];
/**
 * Drawn up the left side to the tip at y 800 and down the right, with the foot on the picture's
 * lower edge. `tower(150)` has a shaft from 116 to 184.
 */
const tower = x =>
  `<path d="M${x - 34} 1920V1080H${x - 46}V1056H${x - 30}V930H${x - 40}V908H${x - 26}L${x} 800L${x + 26} 908H${x + 40}V930H${x + 30}V1056H${x + 46}V1080H${x + 34}V1920Z"/>`;

/**
 * Later shapes cover earlier ones, so the wall from y 1560 down hides the feet of the towers and
 * the dome, and the lit windows come last.
 */
export const specialEvent = picture(
  1080,
  1920,
  `<linearGradient id="night" x2="0" y2="1"><stop stop-color="#1B1750"/><stop offset=".55" stop-color="#583ECC"/><stop offset=".8" stop-color="#F08FB0"/><stop offset="1" stop-color="#FFD9A0"/></linearGradient>
  <rect width="1080" height="1920" fill="url(#night)"/><circle cx="560" cy="560" r="420" fill="url(#glow)" opacity=".5"/>
  ${at(560, 560, 3.6, crescent(), -18)}${stars.map(([x, y, size]) => at(x, y, size, sparkle())).join('')}
  ${at(170, 0, 1.3, lantern(260))}${at(900, 0, 1.1, lantern(150))}
  <g fill="#3A2A86">${tower(150)}${tower(930)}<path d="M240 1920V1420C240 1250 400 1190 540 1090C680 1190 840 1250 840 1420V1920Z"/></g>
  <g fill="#2A1F6B"><path d="M0 1920V1560H1080V1920Z"/><path d="M533 1020H547V1100H533Z"/></g>
  <g fill="#FFD98A">${[90, 270, 450, 630, 810, 990].map(x => `<path d="M${x - 42} 1920V1720Q${x - 42} 1670 ${x} 1630Q${x + 42} 1670 ${x + 42} 1720V1920Z"/>`).join('')}</g>`,
);
