// Shoulders and what covers them, around a head whose origin lies between the eyes; the picture ends at about 255.
import {darker, gradient, lighter, mix, softLine} from './drawing.mjs';

const shoulders = isWoman =>
  isWoman
    ? 'M-40 136C-70 156 -120 162 -150 186C-178 210 -186 240 -190 300H190C186 240 178 210 150 186C120 162 70 156 40 136Q0 186 -40 136Z'
    : 'M-48 130C-84 154 -146 160 -180 188C-206 210 -214 250 -218 300H218C214 250 206 210 180 188C146 160 84 154 48 130Q0 190 -48 130Z';

const seams = (colour, isWoman) => softLine(isWoman ? 'M-124 200C-114 230 -112 260 -114 320M124 200C114 230 112 260 114 320' : 'M-148 202C-136 232 -134 260 -136 320M148 202C136 232 134 260 136 320', darker(colour, 0.6), 6, 0.28);

const collar = (colour, edge) => `<path d="M-46 124C-56 140 -58 152 -52 164L-22 200L0 178L-30 148ZM46 124C56 140 58 152 52 164L22 200L0 178L30 148Z" fill="${colour}" stroke="${edge}" stroke-width="2" stroke-linejoin="round"/>`;

export const clothes = {
  shirt: ([colour]) => `${collar(lighter(colour, 0.14), darker(colour, 0.3))}<path d="M0 180V300" stroke="${darker(colour, 0.35)}" stroke-opacity=".6" stroke-width="2.500"/><g fill="${lighter(colour, 0.6)}"><circle cx="7" cy="212" r="3.500"/><circle cx="7" cy="242" r="3.500"/></g>`,
  jacket: ([colour, shirt = '#f7f4ee']) => `<path d="M-46 132L0 290L46 132Q0 190 -46 132Z" fill="${shirt}"/>${collar(shirt, darker(shirt, 0.2))}
    <path d="M-54 138L-78 176L-56 190L-68 204L-8 300L0 290L-44 134ZM54 138L78 176L56 190L68 204L8 300L0 290L44 134Z" fill="${lighter(colour, 0.07)}"/><path d="M-54 138L-78 176L-56 190L-68 204L-8 300M54 138L78 176L56 190L68 204L8 300" fill="none" stroke="${darker(colour, 0.5)}" stroke-width="2.500" stroke-linejoin="round" stroke-opacity=".7"/>`,
  sweater: ([colour, shirt]) => shirt ? collar(shirt, darker(shirt, 0.2)) : `<path d="M-50 134Q0 206 50 134" fill="none" stroke="${darker(colour, 0.22)}" stroke-width="12"/><path d="M-50 134Q0 206 50 134" fill="none" stroke="${lighter(colour, 0.25)}" stroke-width="11" stroke-dasharray="2 5" stroke-opacity=".5"/>`,
  polo: ([colour]) => `<path d="M-48 128C-60 150 -48 172 -20 186L0 176L20 186C48 172 60 150 48 128Q0 196 -48 128Z" fill="${darker(colour, 0.25)}"/><path d="M-8 180H8V226H-8Z" fill="${lighter(colour, 0.1)}"/><circle cy="204" r="3" fill="#fff" opacity=".8"/>`,
  thobe: ([colour]) => `<path d="M-46 118Q0 168 46 118L50 140Q0 192 -50 140Z" fill="${lighter(colour, 0.5)}" stroke="${darker(colour, 0.2)}" stroke-width="2"/><path d="M-10 168V300M10 168V300" stroke="${darker(colour, 0.25)}" stroke-opacity=".5" stroke-width="2"/><g fill="${darker(colour, 0.3)}"><circle cy="196" r="3"/><circle cy="226" r="3"/></g>`,
  embroidered: ([colour, thread = '#f0cf7a']) => `<path d="M-48 132Q0 188 48 132M0 172V300" fill="none" stroke="${thread}" stroke-width="15" stroke-opacity=".9"/><path d="M-48 132Q0 188 48 132M0 172V300" fill="none" stroke="${darker(colour, 0.3)}" stroke-width="7" stroke-dasharray="5 6"/><path d="M-26 196q26 18 52 0M-30 218q30 20 60 0" fill="none" stroke="${thread}" stroke-width="3"/>`,
  batik: ([colour, thread = '#f3e0b0']) => `<pattern id="batik" width="34" height="34" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><g fill="none" stroke="${thread}" stroke-width="2.200"><ellipse cx="17" cy="17" rx="13" ry="6"/><ellipse cx="17" cy="17" rx="6" ry="13"/></g><circle cx="17" cy="17" r="2.500" fill="${thread}"/></pattern><path d="M-180 188C-206 210 -214 250 -218 300H218C214 250 206 210 180 188C146 160 84 154 48 130Q0 190 -48 130C-84 154 -146 160 -180 188Z" fill="url(#batik)" opacity=".75"/>${collar(colour, thread)}`,
  hoodie: ([colour]) => `<path d="M-52 118C-92 134 -96 164 -60 190Q0 226 60 190C96 164 92 134 52 118Q40 176 0 184Q-40 176 -52 118Z" fill="${lighter(colour, 0.12)}" stroke="${darker(colour, 0.4)}" stroke-opacity=".5" stroke-width="3"/><path d="M-22 204V262M22 204V256" stroke="#f4f1ea" stroke-width="4.500" stroke-linecap="round"/>`,
  blouse: ([colour, trim = lighter(colour, 0.5)]) => `<path d="M-42 134Q0 196 42 134" fill="none" stroke="${trim}" stroke-width="8"/><path d="M0 168V300" stroke="${darker(colour, 0.4)}" stroke-opacity=".4" stroke-width="2.500"/>`,
  plain: () => '',
  coat: ([colour]) => `<path d="M-46 150L-86 178L-60 214L-12 300M46 150L86 178L60 214L12 300" fill="${lighter(colour, 0.1)}" stroke="${darker(colour, 0.45)}" stroke-opacity=".6" stroke-width="3" stroke-linejoin="round"/>`,
};

export const body = ({isWoman, wears: [kind, ...colours]}) => {
  const [colour] = colours;
  return `${gradient('cloth1', lighter(colour, 0.14), mix(darker(colour, 0.3), colour, 0.2), {x1: 0.1, x2: 0.8})}<path d="${shoulders(isWoman)}" fill="url(#cloth1)"/>${seams(colour, isWoman)}${clothes[kind](colours)}`;
};
