// Headscarves, around a head whose origin lies between the eyes.
import {darker, gradient, lighter, mirrored, outline, softLine} from './drawing.mjs';
import {faceRight} from './head.mjs';

/**
 * Each entry returns a `<pattern>` whose id is `print`, the id that the cloth fills refer to, so
 * one picture can hold one print. The first item of a look's `print` picks the entry and the
 * second is its colour; a name that is no key here throws when it is called.
 */
const patterns = {
  // The second dot lies 11 right of and 11 below the first, half of the 22 wide tile, so the
  // repeated rows are staggered evenly.
  dots: colour => `<pattern id="print" width="22" height="22" patternUnits="userSpaceOnUse" patternTransform="rotate(30)"><circle cx="6" cy="6" r="2.800" fill="${colour}"/><circle cx="17" cy="17" r="2.800" fill="${colour}"/></pattern>`,
  // Four petals stand 5 away from (13, 13), and four smaller ones 4 away from (36, 36). The yellow
  // middle keeps its colour whatever `colour` is.
  flowers: colour =>
    `<pattern id="print" width="46" height="46" patternUnits="userSpaceOnUse" patternTransform="rotate(18)"><g fill="${colour}"><circle cx="13" cy="8" r="4"/><circle cx="18" cy="13" r="4"/><circle cx="13" cy="18" r="4"/><circle cx="8" cy="13" r="4"/><circle cx="36" cy="32" r="3"/><circle cx="40" cy="36" r="3"/><circle cx="36" cy="40" r="3"/><circle cx="32" cy="36" r="3"/></g><circle cx="13" cy="13" r="2.500" fill="#f4c95a"/><path d="M24 20q6 2 6 8" fill="none" stroke="${colour}" stroke-width="1.800"/></pattern>`,
  // Both lines run the full 20 of the tile, so they join the next tile without a gap.
  stripes: colour => `<pattern id="print" width="20" height="20" patternUnits="userSpaceOnUse" patternTransform="rotate(24)"><path d="M0 4H20" stroke="${colour}" stroke-width="3"/><path d="M0 11H20" stroke="${colour}" stroke-width="1.200"/></pattern>`,
  // The short strokes in the corners meet those of the three neighbouring tiles and form a cross
  // between the rings.
  wax: colour =>
    `<pattern id="print" width="52" height="52" patternUnits="userSpaceOnUse" patternTransform="rotate(12)"><g fill="none" stroke="${colour}" stroke-width="3.500"><circle cx="26" cy="26" r="15"/><circle cx="26" cy="26" r="7"/><path d="M0 0L10 10M52 0L42 10M0 52L10 42M52 52L42 42"/></g></pattern>`,
};

/** `draped` hangs over one shoulder, `wrapped` lies closely around the neck, `long` falls over both shoulders, `loose` shows the hairline. */
export const scarf = look => {
  // `kind` must be one of the four keys of `fall` below, otherwise `fall.path` throws. Without
  // `print` or `under` those layers are left out.
  const {colour, kind = 'draped', print, under} = look.scarf;
  const [light, dark, fold] = [lighter(colour, 0.2), darker(colour, 0.16), darker(colour, 0.55)];
  const loose = kind === 'loose';
  // Up is negative here, so this is subtracted: a loose scarf opens 14 higher, and its top rises
  // by 0.4 of that, 5.6.
  const raise = loose ? 14 : 0;
  // The opening follows the face but is a little smaller, so the cloth overlaps its edge. A point
  // at y -100 moves to -82, or to -96 when loose, and one at y 100 moves to 95; between -50 and 90
  // the height stays.
  const opening = faceRight(look.face).map(([x, y]) => [x * 0.93, y < -50 ? y * 0.82 - raise : y > 90 ? y - 5 : y]);
  const hole = outline(mirrored(opening));
  // Slightly narrower and 9 lower at the top than the scarf's opening, so a rim of the under-cloth
  // shows along the forehead. The test sees heights that were already moved: -60 has become -49.2
  // in a scarf that is not loose and stays there.
  const underHole = outline(mirrored(opening.map(([x, y]) => [x * 0.985, y < -50 ? y + 9 : y])));
  const width = loose ? 104 : 97;
  // Half an outline, from the crown down to below the chin, with both ends on the centre line.
  // Unlike the opening, it does not follow the measurements of the face.
  const shell = outline(
    mirrored([[0, -140 - raise * 0.4], [50, -128 - raise * 0.4], [width - 10, -82], [width, -20], [width - 2, 36], [90, 84], [86, 130], [40, 160], [0, 166]]),
  );
  // The height that the upper edge of each fall hangs on, so the cloth moves along with a longer
  // or shorter face.
  const chin = look.face.end;
  // The plain fill has to come first, because the prints leave gaps between their shapes.
  const cloth = (path, fill = 'url(#scarf)') => `<path d="${path}" fill="${fill}"/>${print ? `<path d="${path}" fill="url(#print)" opacity=".85"/>` : ''}`;
  // All four are built on each call and one is picked at the end. `path` is the edge of the cloth;
  // `folds` may run past it, since they are clipped to it when drawn. Only `long` is the same on
  // both sides.
  const fall = {
    draped: {
      path: outline([[-92, 40], [-62, chin - 8], [0, chin + 10], [62, chin - 10], [93, 30], [106, 90], [140, 140], [172, 190], [160, 270], [60, 270], [10, 216], [-60, 190], [-112, 160], [-104, 100]]),
      folds: 'M-110 40C-70 130 40 142 110 40M-120 74C-60 160 50 162 130 84M-124 112C-50 184 40 184 160 134M-110 150C-10 208 70 204 200 188M10 216C70 236 120 238 200 226',
    },
    wrapped: {
      path: outline([[-93, 30], [-62, chin - 8], [0, chin + 10], [62, chin - 8], [93, 30], [102, 84], [92, 132], [50, 164], [-10, 172], [-66, 158], [-100, 120], [-102, 76]]),
      folds: 'M-110 36C-70 130 60 138 110 34M-118 62C-60 156 56 156 118 62M-116 98C-50 176 40 174 116 96M20 150C58 116 80 70 92 16',
    },
    long: {
      path: outline(mirrored([[0, chin + 10], [62, chin - 8], [93, 30], [100, 84], [132, 136], [176, 190], [190, 275], [0, 290]])),
      folds: 'M-92 60C-70 130 -30 170 -20 262M92 60C70 130 34 170 26 262M-102 96C-110 150 -90 200 -90 262M102 96C110 150 96 200 94 262M-130 140C-150 180 -150 220 -150 262M130 140C150 180 152 220 152 262M-60 112C-30 140 30 140 60 112',
    },
    loose: {
      path: outline([[-100, 20], [-66, chin - 6], [-10, chin + 22], [50, chin + 6], [99, 20], [116, 90], [150, 136], [190, 190], [196, 275], [110, 275], [70, 220], [0, 190], [-70, 196], [-140, 176], [-122, 110]]),
      folds: 'M-116 30C-70 150 30 166 120 30M-130 70C-70 178 50 182 140 88M-146 116C-60 198 50 196 170 130M-140 160C-40 214 90 210 210 168M90 290C110 240 150 214 210 206',
    },
  }[kind];
  // `front` is painted over the head, its layers from the bottom up: under-cloth, shadow of the
  // fall, shell, fall, pin. Shell and hole are one path, and the even-odd rule keeps the face
  // free, in the clip as well, or the folds would cross the face. The light copy of the fall's
  // folds sits 9 higher than the dark one, which makes them look raised.
  return {
    behind: `${gradient('scarf', light, dark, {x1: 0.1, x2: 0.8})}${gradient('scarfLow', lighter(colour, 0.12), darker(colour, 0.22), {x1: 0, x2: 0.9})}${print ? patterns[print[0]](print[1]) : ''}`,
    /** Falls on the skin. */
    shadow: `<path d="${hole}" fill="none" stroke="#3a1510" stroke-opacity=".5" stroke-width="15" filter="url(#soft3)"/>`,
    front: `${under ? `<path d="${shell}${underHole}" fill="${under}" fill-rule="evenodd"/>` : ''}
      <path d="${fall.path}" fill="${fold}" opacity=".35" filter="url(#soft6)" transform="translate(3 10)"/>
      <path d="${shell}${hole}" fill="url(#scarf)" fill-rule="evenodd"/>${print ? `<path d="${shell}${hole}" fill="url(#print)" fill-rule="evenodd" opacity=".85"/>` : ''}
      <clipPath id="shell"><path d="${shell}${hole}" clip-rule="evenodd"/></clipPath>
      <g clip-path="url(#shell)">${softLine(`M-62 -112C-92 -70 -90 0 -80 60M-30 -128C-84 -96 -96 -40 -92 20M64 -110C90 -70 90 0 82 60M34 -128C84 -100 96 -40 94 20M-40 -90C-20 -104 30 -108 60 -78`, fold, 4, 0.34)}${softLine('M-44 -122C-82 -84 -88 -30 -85 20', '#ffffff', 8, 0.22)}<path d="${hole}" fill="none" stroke="${fold}" stroke-opacity=".4" stroke-width="4" filter="url(#soft1)"/></g>
      ${cloth(fall.path, 'url(#scarfLow)')}<clipPath id="fall"><path d="${fall.path}"/></clipPath>
      <g clip-path="url(#fall)">${softLine(fall.folds, fold, 8, 0.36)}<g transform="translate(-1 -9)">${softLine(fall.folds, lighter(colour, 0.5), 6, 0.3)}</g></g>
      ${look.scarf.pin ? `<g transform="translate(${look.scarf.pin})"><circle r="6.500" fill="#f3d48a"/><circle r="3" cx="-1" cy="-1" fill="#fffaf0"/></g>` : ''}`,
  };
};

/** A tied headwrap that leaves the neck free. */
export const headwrap = look => {
  const {colour, print} = look.wrap;
  const fold = darker(colour, 0.55);
  // The ends of the wrap and the earrings keep to this width: with 80, the earrings hang at x 86
  // and -86.
  const t = look.face.temple;
  // Runs from the left temple over the crown to the right one and back across the forehead. The
  // crown is fixed; just the points near the temples depend on `t`.
  const path = outline([[-t - 6, -26], [-t - 14, -80], [-74, -138], [-20, -172], [44, -172], [92, -138], [t + 16, -82], [t + 5, -28], [t - 14, -62], [34, -82], [-10, -86], [-50, -72]]);
  // Belongs to `behind`, so the wrap covers its lower edge and it seems to come out from under the
  // cloth.
  const knot = outline([[20, -150], [50, -190], [92, -194], [104, -164], [84, -138], [50, -130]]);
  // There is no `shadow` here; the dark soft line that opens `front` takes its place. It has to
  // precede the wrap, which then hides its upper part.
  return {
    behind: `${gradient('scarf', lighter(colour, 0.18), darker(colour, 0.2), {x1: 0.1, x2: 0.8})}${print ? patterns[print[0]](print[1]) : ''}<path d="${knot}" fill="url(#scarf)"/><path d="${knot}" fill="url(#print)" opacity=".85"/>${softLine('M40 -140C60 -160 76 -176 90 -182M50 -136C70 -150 86 -158 98 -162', fold, 4, 0.5)}`,
    front: `${softLine(`M${-t + 4} -44Q-10 -116 ${t - 4} -46`, '#1c0a06', 12, 0.4)}<path d="${path}" fill="url(#scarf)"/><path d="${path}" fill="url(#print)" opacity=".85"/><clipPath id="wrap"><path d="${path}"/></clipPath>
      <g clip-path="url(#wrap)">${softLine('M-90 -50C-50 -110 30 -130 96 -110M-92 -80C-50 -140 40 -152 100 -130M-60 -76C-10 -104 50 -104 92 -76M-40 -166C0 -150 50 -140 90 -150', fold, 5, 0.5)}${softLine('M-86 -66C-50 -126 30 -140 84 -126', '#ffffff', 6, 0.2)}</g>
      ${[1, -1].map(side => `<g transform="translate(${side * (t + 6)} 38)"><circle r="3" fill="#f7d98b"/><circle cy="13" r="10" fill="none" stroke="#e9b84a" stroke-width="3.500"/></g>`).join('')}`,
  };
};
