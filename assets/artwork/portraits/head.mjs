// A head from the front. Its origin lies between the eyes; the chin is about 112 below, the ears 78 aside.
import {darker, gradient, lighter, mirrored, mix, outline, randomFrom, softLine} from './drawing.mjs';

/** Half widths of the face at the temples, the jaw and the chin, and where the chin ends. */
export const faceShapes = {
  oval: {temple: 76, jaw: 60, chin: 27, end: 112},
  round: {temple: 80, jaw: 67, chin: 39, end: 107},
  long: {temple: 72, jaw: 57, chin: 27, end: 119},
  square: {temple: 77, jaw: 69, chin: 38, end: 113},
  heart: {temple: 78, jaw: 56, chin: 21, end: 111},
  broad: {temple: 83, jaw: 72, chin: 37, end: 112},
};

/**
 * The right half of the face from the crown to the tip of the chin, for `mirrored`, so the first
 * and last points must keep x = 0. The oval face gives (68, -62), (76, -8), (73, 32), (60, 70),
 * (34, 99) and (15, 110) between the forehead and the chin at 112; the 9 points become 16 after
 * mirroring.
 */
export const faceRight = ({temple, jaw, chin, end}) => [
  [0, -116],
  [44, -103],
  [temple - 8, -62],
  [temple, -8],
  [temple - 3, 32],
  [jaw, 70],
  [chin + 7, end - 13],
  [chin - 12, end - 2],
  [0, end],
];

/**
 * Both eyes are described as the right one, with the outer corner at positive x, and `scale(-1 1)`
 * flips the left one. Whatever must not be flipped, such as the direction of the gaze, is
 * multiplied by `side` to cancel this.
 */
const eye = (side, look) => {
  const {tone, isWoman, iris = '#4a2c1a', eyes = {}, hair} = look;
  // `wide` is half the width, and `tilt` raises the outer corner. Each value has its own default,
  // so a look may give only some of them.
  const {wide = 17, open = 10, tilt = 0, smile = 0.12} = eyes;
  // Runs from the inner to the outer corner. The defaults give (-17, 3) to (17, -1), with control
  // points near y = -12.
  const upper = `M${-wide} 3C${-wide * 0.5} ${-open * 1.15} ${wide * 0.45} ${-open * 1.25} ${wide} ${-1 - tilt}`;
  // Has no starting point of its own: it goes on from the end of `upper` back to the inner corner,
  // so it only works appended to it. A larger `smile` flattens the lower lid: for `open` 10 the
  // outer control point rises from 6.3 at 0.12 to 4.5 at 0.3.
  const lower = `C${wide * 0.55} ${open * (0.75 - smile)} ${-wide * 0.45} ${open * (0.95 - smile)} ${-wide} 3`;
  // Women's lash lines come from the hair colour, so a look needs `hair` even when a scarf covers
  // it.
  const lash = isWoman ? darker(hair, 0.6) : darker(tone.dark, 0.62);
  // Each eye needs its own clip id, since both stand in the same picture.
  const id = side > 0 ? 'eyeRight' : 'eyeLeft';
  // With a gaze of 2 the left iris is placed at -2 and flipped to 2, so both eyes look the same
  // way; the glint keeps to the same side in both. `gaze` has no default and must be a number. The
  // lines around the eyes start above the age of 38, so they appear at 39.
  return `<g transform="translate(${side * (look.eyeGap ?? 34)} 0) scale(${side} 1)">
    <clipPath id="${id}"><path d="${upper}${lower}Z"/></clipPath>
    <path d="${upper}${lower}Z" fill="#f7f1ec"/>
    <g clip-path="url(#${id})"><circle cx="${side * look.gaze}" cy="-1" r="9.600" fill="${darker(iris, 0.45)}"/><circle cx="${side * look.gaze}" cy="0" r="7.600" fill="${iris}"/>
      <circle cx="${side * look.gaze}" cy="-1" r="4.300" fill="#120a0c"/><path d="${upper}" stroke="#3a2230" stroke-opacity=".35" stroke-width="7" fill="none"/></g>
    <circle cx="${side * (look.gaze - 3)}" cy="-4.500" r="2.500" fill="#fff"/>
    <path d="${upper}" fill="none" stroke="${lash}" stroke-width="${isWoman ? 3.9 : 3}" stroke-linecap="round"/>
    ${isWoman ? `<path d="M${wide - 3} ${-3 - tilt}q4 -1 7 -5" fill="none" stroke="${lash}" stroke-width="2.600" stroke-linecap="round"/>` : ''}
    <path d="M${-wide + 3} -7C${-wide * 0.4} ${-open * 1.9} ${wide * 0.5} ${-open * 1.95} ${wide + 2} ${-7 - tilt}" fill="none" stroke="${tone.dark}" stroke-opacity=".5" stroke-width="1.800" stroke-linecap="round"/>
    <path d="M${wide - 2} 4C${wide * 0.5} ${open * 1.1} ${-wide * 0.3} ${open * 1.2} ${-wide + 4} 7" fill="none" stroke="${tone.dark}" stroke-opacity=".38" stroke-width="1.600" stroke-linecap="round"/>
    ${look.age > 38 ? softLine(`M${wide + 6} 2l9 -3M${wide + 6} 6l8 4M${-wide + 5} 15q14 8 27 0`, tone.dark, 1.8, 0.5) : ''}
  </g>`;
};

const brow = (side, {isWoman, hair, tone, brows = {}}) => {
  // The defaults for thickness and arch depend on `isWoman`, so it has to be set on each look.
  // `height` is the distance above the eyes: a larger number moves the brow up.
  const {thick = isWoman ? 5 : 8, arch = isWoman ? 8 : 5, height = 22} = brows;
  const colour = mix(darker(hair, 0.25), tone.dark, isWoman ? 0.2 : 0.08);
  return `<path transform="translate(${side * 34} ${-height}) scale(${side} 1)" fill="${colour}" filter="url(#soft0)"
    d="M-19 ${thick * 0.5}C-20 ${-thick * 0.3} -17 ${-thick * 0.4} -14 ${-thick * 0.6}C-2 ${-arch - thick * 0.4} 12 ${-arch - thick * 0.3} 26 3C12 ${-arch + thick * 0.6} -4 ${-arch * 0.4 + thick * 0.6} -19 ${thick * 0.5}Z"/>`;
};

const nose = ({tone, nose: shape = {}}) => {
  // `wide` is half the width and `end` the y of the base, whereas `bridge` is no measure but the
  // opacity of the shadow beside the nose.
  const {wide = 14, end = 47, bridge = 0.22} = shape;
  // The shadow lies at positive x, the same side that `head` and `ears` darken, so the light seems
  // to come from the left.
  return `<path d="M7 -14C9 8 ${wide * 0.8} 24 ${wide + 3} ${end - 5}L4 ${end}C3 20 3 4 7 -14Z" fill="${tone.dark}" opacity="${bridge}" filter="url(#soft3)"/>
    <path d="M-2 -6L-2 ${end - 14}" stroke="${tone.light}" stroke-width="7" stroke-linecap="round" opacity=".55" filter="url(#soft3)"/>
    <ellipse cx="-1" cy="${end - 8}" rx="${wide * 0.5}" ry="6" fill="${tone.light}" opacity=".6" filter="url(#soft3)"/>
    <path d="M${-wide} ${end - 9}C${-wide - 4} ${end - 2} ${-wide} ${end + 3} ${-wide + 5} ${end + 1}Q${-wide * 0.3} ${end + 2} 0 ${end + 5}Q${wide * 0.3} ${end + 2} ${wide - 5} ${end + 1}C${wide} ${end + 3} ${wide + 4} ${end - 2} ${wide} ${end - 9}" fill="none" stroke="${tone.dark}" stroke-opacity=".62" stroke-width="2.300" stroke-linecap="round" stroke-linejoin="round"/>
    <g fill="${darker(tone.dark, 0.35)}" opacity=".55"><ellipse cx="${-wide * 0.48}" cy="${end + 0.5}" rx="3.600" ry="1.700"/><ellipse cx="${wide * 0.48}" cy="${end + 0.5}" rx="3.600" ry="1.700"/></g>`;
};

const mouth = ({tone, isWoman, lips, age, mouth: shape = {}}) => {
  // `wide` is half the width, `full` the fullness of the lips and `y` the place on the face.
  // `smile` counts as open only for the word 'open'; anything else is drawn closed.
  const {wide = 27, full = isWoman ? 9 : 7, smile = 'closed', y = 74} = shape;
  // A given `lips` colour is used as it is. Otherwise the skin colour is mixed with a red, 55
  // percent for women and 34 for men, so the lips suit the skin.
  const colour = lips ?? mix(tone.base, isWoman ? '#b83a4c' : '#a84a3c', isWoman ? 0.55 : 0.34);
  const isOpen = smile === 'open';
  // Both values are negative, thus above the middle of the mouth, which is what makes either mouth
  // smile.
  const corner = isOpen ? -10 : -8;
  const middle = isOpen ? -1 : 3;
  // The line where the lips meet, from the left corner to the right. It is reused for the lips,
  // the opening and the teeth, so these share their upper edge.
  const between = `C${-wide * 0.55} ${middle - 2} ${-wide * 0.3} ${middle} 0 ${middle}C${wide * 0.3} ${middle} ${wide * 0.55} ${middle - 2} ${wide} ${corner}`;
  // This is the depth of the control points, not of the lip. The curve reaches a quarter of
  // `corner` plus three quarters of this: a closed mouth with `full` 7 has 16 here and ends at y =
  // 10.
  const bottom = isOpen ? full + 15 : full + 9;
  // Leads from the right corner back to the left and closes the path, so it has to follow
  // `between`.
  const low = depth => `C${wide * 0.62} ${depth} ${-wide * 0.62} ${depth} ${-wide} ${corner}Z`;
  // An open mouth lays a dark shape over the lips and then the teeth, whose control points are 4
  // units higher, so a dark strip stays visible below them. The folds at the corners get stronger
  // above the age of 36.
  return `<g transform="translate(0 ${y})">
    <path d="M${-wide} ${corner}${between}${low(bottom)}" fill="${colour}"/>
    <path d="M${-wide} ${corner}${between}C${wide * 0.6} ${corner + 1} ${wide * 0.34} ${middle - full - 3} 7 ${middle - full - 1}Q0 ${middle - full + 3} -7 ${middle - full - 1}C${-wide * 0.34} ${middle - full - 3} ${-wide * 0.6} ${corner + 1} ${-wide} ${corner}Z" fill="${darker(colour, 0.14)}"/>
    ${
      isOpen
        ? `<path d="M${-wide + 1} ${corner + 0.5}${between}${low(bottom - full * 1.05)}" fill="#5c1f28"/><path d="M${-wide + 3} ${corner + 1.5}${between}${low(bottom - full * 1.05 - 4)}" fill="#fffaf4"/>`
        : `<path d="M${-wide} ${corner}${between}" fill="none" stroke="${darker(colour, 0.5)}" stroke-width="2.200" stroke-linecap="round"/>`
    }
    <ellipse cx="-4" cy="${bottom * 0.62}" rx="8" ry="1.700" fill="#fff" opacity="${isWoman ? 0.3 : 0.1}" filter="url(#soft1)"/>
    ${softLine(`M${-wide - 3} ${corner - 6}q-4 4 -1 10M${wide + 3} ${corner - 6}q4 4 1 10`, tone.dark, 2.2, age > 36 ? 0.5 : 0.36)}
    ${softLine(`M-9 ${bottom + 4}q9 4 18 0`, tone.dark, 4, 0.3)}
  </g>`;
};

/**
 * Returns a list of closed outlines for `beard` to join into one path. The areas follow the width
 * of the mouth and the shape of the face, so changing either moves the beard too. As elsewhere,
 * the halves begin and end at x = 0 for `mirrored`.
 */
const beardAreas = ({face, beard, mouth: {wide = 27} = {}}) => {
  const {temple, jaw, chin, end} = face;
  const {kind, length = 6} = beard;
  const moustache = [
    [0, 57],
    [13, 54],
    [wide - 4, 58],
    [wide + 5, 67],
    [wide - 5, 68],
    [12, 66],
    [0, 67],
  ];
  // A moustache returns before `length` is used, so its length has no effect.
  if (kind === 'moustache') return [mirrored(moustache)];
  // `length` pushes the chin points down. For the oval face and a length of 5 the beard ends at
  // 112 + 5 + 2 = 119 in the middle.
  const around = [
    [0, 59],
    [13, 57],
    [wide + 3, 63],
    [wide + 9, 82],
    [chin + 6, end - 8 + length / 3],
    [chin - 8, end + length],
    [0, end + length + 2],
  ];
  if (kind === 'goatee') return [mirrored(around)];
  // Every other kind is drawn as a full beard, with sideburns up to y = -8. The area also covers
  // the mouth, which shows only because `head` draws it after the beard.
  return [
    mirrored([
      [0, 58],
      [13, 56],
      [wide + 4, 60],
      [temple - 22, 50],
      [temple - 10, 24],
      [temple - 7, -8],
      [temple + 1, -8],
      [temple, 34],
      [jaw + 4, 72],
      [chin + 12, end - 8 + length / 2],
      [chin - 6, end + length],
      [0, end + length + 3],
    ]),
  ];
};

const beard = look => {
  if (!look.beard) return '';
  const {density = 1, grey = 0} = look.beard;
  // `grey` is a share from 0 to 1, mixed into the hair colour for the beard alone.
  const colour = mix(look.hair, '#b9b4b0', grey);
  const path = beardAreas(look).map(outline).join('');
  const random = randomFrom(look.seed);
  // Above a density of 0.6 the beard gets 190 single hairs. At or below it there are none, and the
  // fill is blurred more and nearly transparent at low densities, which reads as stubble.
  const hairs = Array.from({length: density > 0.6 ? 190 : 0}, () => {
    const [x, y] = [random(-84, 84), random(0, 135)];
    // The hairs are scattered over the whole lower face and cut to the beard by the clip path.
    // Each hangs down 9 to 15 units and bends towards the middle: at x = 60 its tip ends 3 units
    // further in.
    return `M${x.toFixed(1)} ${y.toFixed(1)}q${(x * 0.02 + random(-2, 2)).toFixed(1)} 6 ${(-x * 0.05).toFixed(1)} ${random(9, 15).toFixed(1)}`;
  });
  // The first 95 hairs are drawn light and the other 95 dark, mixed evenly because their places
  // are random.
  const half = hairs.length / 2;
  return `<clipPath id="beard"><path d="${path}"/></clipPath>
    <path d="${path}" fill="${colour}" opacity="${density}" filter="url(#soft${density > 0.6 ? 1 : 3})"/>
    <g clip-path="url(#beard)" fill="none" stroke-width="1.500" stroke-linecap="round"><path d="${hairs.slice(0, half).join('')}" stroke="${lighter(colour, 0.3)}" stroke-opacity=".4"/><path d="${hairs.slice(half).join('')}" stroke="${darker(colour, 0.5)}" stroke-opacity=".4"/></g>`;
};

/**
 * The keys are the values of `glasses.kind`. The lenses are centred near x = 34 and -34, where the
 * eyes stand by default, and the bridge starts at x = 9, the inner edge of the lens.
 */
const glassesShapes = {
  round: '<circle cx="34" cy="2" r="25"/><circle cx="-34" cy="2" r="25"/><path d="M9 -2q-9 -8 -18 0"/>',
  square: '<rect x="9" y="-18" width="52" height="40" rx="11"/><rect x="-61" y="-18" width="52" height="40" rx="11"/><path d="M9 -6q-9 -6 -18 0"/>',
  cat: '<path d="M9 -8C10 -17 40 -20 64 -22C64 10 50 24 34 23C16 22 9 8 9 -8ZM-9 -8C-10 -17 -40 -20 -64 -22C-64 10 -50 24 -34 23C-16 22 -9 8 -9 -8ZM9 -7q-9 -6 -18 0"/>',
};
/**
 * Without glasses `kind` is undefined and nothing is drawn. The shape is used twice, first as a
 * blurred shadow 6 units lower and then as the frame. `kind` must be a key of `glassesShapes`, or
 * the word undefined would land in the markup.
 */
const glasses = ({glasses: {kind, colour = '#2c2328', thick = 4} = {}, face}) =>
  kind
    ? `<g transform="translate(0 6)" fill="none" stroke="#2a1720" stroke-opacity=".22" stroke-width="${thick}" filter="url(#soft1)">${glassesShapes[kind]}</g>
      <g fill="#fff" fill-opacity=".1" stroke="${colour}" stroke-width="${thick}">${glassesShapes[kind]}<path d="M61 -8L${face.temple} -12M-61 -8L${-face.temple} -12" fill="none"/></g>
      <path d="M18 14L36 -12M-50 14L-32 -12" stroke="#fff" stroke-opacity=".28" stroke-width="5" stroke-linecap="round"/>`
    : '';

/**
 * Makes the three shades that the drawing functions read as `look.tone`. '#c68d5f' gives '#d9a87c'
 * as the light and '#935739' as the dark one; the dark shade goes through two mixes, the second
 * towards a red, so that shadows stay warm.
 */
export const skinTone = skin => ({base: skin, light: mix(skin, '#ffdcb4', 0.34), dark: mix(mix(skin, '#2a0d06', 0.3), '#8a2f1c', 0.28)});

/**
 * The blurs named soft0 to soft3 and soft6, which must be part of a picture for the `url(#soft…)`
 * references here, in `softLine` and in the hair to work. The area is widened well beyond the
 * shape, because a wide blur would otherwise be cut off in a visible box.
 */
export const filters = Object.entries({0: 0.5, 1: 1.2, 2: 2.6, 3: 4, 6: 7})
  .map(([name, blur]) => `<filter id="soft${name}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${blur}"/></filter>`)
  .join('');

/**
 * Drawn before the face, which covers their inner edge. They sit 3 units outside the temple and so
 * follow the width of the face.
 */
const ears = ({face: {temple}, tone}) =>
  [1, -1]
    .map(
      side => `<g transform="translate(${side * (temple + 3)} 12) scale(${side} 1)"><path d="M-8 -20C2 -30 15 -22 13 -6C12 8 6 22 -6 24Z" fill="${side > 0 ? mix(tone.base, tone.dark, 0.3) : tone.base}"/>
      <path d="M-2 -14C6 -19 10 -10 7 -1Q5 8 -1 12" fill="none" stroke="${tone.dark}" stroke-opacity=".55" stroke-width="2.400" stroke-linecap="round"/></g>`,
    )
    .join('');

export const neck = ({face, tone, isWoman}) => {
  // The neck starts at y = 60, above the chin, so it has to be drawn before the head. The shadow
  // on it hangs from the chin: for the oval face it reaches 138 in the middle.
  const half = isWoman ? 34 : 44;
  return `<path d="M${-half} 60C${-half} 110 ${-half - 2} 130 ${-half - 26} 150L0 215L${half + 26} 150C${half + 2} 130 ${half} 110 ${half} 60Z" fill="${mix(tone.base, tone.dark, 0.22)}"/>
    <path d="M${-half} 84H${half}V${face.end + 8}Q0 ${face.end + 44} ${-half} ${face.end + 8}Z" fill="${tone.dark}" opacity=".55" filter="url(#soft3)"/>`;
};

/** The bare head, without what is worn or grows on top of it. `shadow` is drawn on the skin, below the features. */
export const head = (look, shadow = '') => {
  // `turn` suggests a turned head by shifting layers by different amounts while the outline stays
  // put. With a turn of 2 the beard moves by 1, the eyes, brows and mouth by 2, and the nose by 3,
  // because its group lies within the shifted one.
  const {tone, face, isWoman, turn = 0} = look;
  const path = outline(mirrored(faceRight(face)));
  // Later parts cover earlier ones: ears, face, shading and `shadow` within the face clip, the
  // beard, then the features, with the glasses last. A scarf leaves out the ears. The folds beside
  // the nose get opacity 0 under any beard, even a moustache, and deepen above 36 without one;
  // forehead lines start above 44.
  return `${gradient('skin', tone.light, mix(tone.base, tone.dark, 0.24), {x1: 0.1, y1: 0.1, x2: 0.9, y2: 0.9})}<clipPath id="face"><path d="${path}"/></clipPath>
    ${look.scarf ? '' : ears(look)}<path d="${path}" fill="url(#skin)"/>
    <g clip-path="url(#face)">
      <ellipse cx="${face.temple + 16}" cy="40" rx="34" ry="100" fill="${tone.dark}" opacity=".42" filter="url(#soft6)"/>
      <ellipse cx="0" cy="${face.end + 12}" rx="60" ry="16" fill="${tone.dark}" opacity=".35" filter="url(#soft6)"/>
      <ellipse cx="-18" cy="-50" rx="34" ry="20" fill="${tone.light}" opacity=".6" filter="url(#soft6)"/>
      <g transform="translate(${turn} 0)">
        <g fill="${tone.dark}" opacity=".26" filter="url(#soft3)"><ellipse cx="-33" cy="-5" rx="23" ry="13"/><ellipse cx="33" cy="-5" rx="23" ry="13"/></g>
        <g fill="${mix('#ef5a55', tone.dark, 0.25)}" opacity="${isWoman ? 0.34 : 0.2}" filter="url(#soft6)"><ellipse cx="-46" cy="38" rx="19" ry="13"/><ellipse cx="46" cy="38" rx="19" ry="13"/></g>
        <ellipse cx="-45" cy="26" rx="14" ry="7" fill="${tone.light}" opacity=".5" filter="url(#soft3)"/>
      </g>${shadow}
    </g>
    <g transform="translate(${turn * 0.5} 0)">${beard(look)}</g>
    <g transform="translate(${turn} 0)">
      ${brow(1, look)}${brow(-1, look)}${eye(1, look)}${eye(-1, look)}
      <g transform="translate(${turn * 0.5} 0)">${nose(look)}</g>
      ${softLine('M-24 46q-10 8 -14 20M24 46q10 8 14 20', tone.dark, 2.6, look.beard ? 0 : look.age > 36 ? 0.42 : 0.1)}
      ${look.age > 44 ? softLine('M-30 -58q30 -6 60 0M-24 -70q24 -5 48 0', tone.dark, 2.2, 0.35) : ''}
      ${mouth(look)}
      ${look.mole ? `<circle cx="${look.mole[0]}" cy="${look.mole[1]}" r="2" fill="${darker(tone.dark, 0.4)}" opacity=".8"/>` : ''}
      ${glasses(look)}
    </g>`;
};
