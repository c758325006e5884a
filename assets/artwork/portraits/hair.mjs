// Hair and men's headwear, around a head whose origin lies between the eyes. Each gives what is behind and before the head.
import {darker, gradient, lighter, mirrored, mix, outline, randomFrom, softLine} from './drawing.mjs';

/**
 * Defines the gradient with the id `hair`, which the filled hair shapes below refer to as
 * `url(#hair)`. `hairOf` places it in front of every style's `behind`, so a style only refers to
 * it. The colour must be written with six hex digits, since `mix` cuts it into three pairs:
 * '#211b1f' gives '#453f43' as the light end.
 */
const paint = ({hair}) => gradient('hair', lighter(hair, 0.16), darker(hair, 0.25), {x1: 0.2, x2: 0.8});

/** Fine lines within the outline, from below to above and bent by `bend`. */
const strands = (path, {hair, seed}, id, {from = [-100, 20], to = [-10, -150], spread = 200, bend = [-30, -60], count = 46} = {}) => {
  // The length of the id shifts the seed, so 'strandsLeft' (11) and 'strandsRight' (12) get
  // different jitter within one picture, while the same look gives the same strands at each run.
  // Renaming an id to another length changes the picture. An undefined seed would turn the
  // coordinates into NaN.
  const random = randomFrom(seed + id.length);
  // Builds all `count` strands and then keeps every other one, even places for tone 0 and odd for
  // tone 1, so light and dark lines alternate. Each call draws `count` new random numbers from the
  // same sequence, so calling tone 1 before tone 0 would change the picture.
  const lines = tone =>
    Array.from({length: count}, (_, index) => {
      // Spaces the strands evenly and shifts each by up to 3 units. With 46 strands over 200,
      // strand 23 stands at 100 and the last at about 196, before the jitter.
      const x = (index / count) * spread + random(-3, 3);
      // A strand starts at `from` plus x and ends at `to` plus only 0.35 of x, so the tops gather
      // to about a third of the width below. With the defaults and x = 100 it runs from (0, 20) to
      // (25, -150), and its control point is (-30, -125): half way in height, then moved by
      // `bend`.
      return `M${(from[0] + x).toFixed(1)} ${from[1]}Q${(from[0] + x + bend[0]).toFixed(1)} ${(from[1] + to[1]) / 2 + bend[1]} ${(to[0] + x * 0.35).toFixed(1)} ${to[1]}`;
    })
      .filter((_, index) => index % 2 === tone)
      .join('');
  // The strands may run past the hair, because the clip path cuts them at the outline. Ids hold
  // for the whole picture, so two locks in one picture need different ids, or both would be cut by
  // the same shape.
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})" fill="none" stroke-width="1.800"><path d="${lines(0)}" stroke="${lighter(hair, 0.35)}" stroke-opacity=".28"/><path d="${lines(1)}" stroke="${darker(hair, 0.6)}" stroke-opacity=".35"/></g>`;
};

/**
 * Fills an outline with the hair gradient and lays strands over it. The path is worked out once,
 * so the fill and the clip of the strands share the same edge.
 */
const solid = (points, look, id, options) => {
  const path = outline(points);
  return `<path d="${path}" fill="url(#hair)"/>${strands(path, look, id, options)}`;
};

/**
 * Short, slightly blurred hair in front of the ears, drawn for the right and flipped by `scale(-1
 * 1)` for the left. `low` is the y of its lower end, and y grows downwards, so 26 reaches further
 * down than 2. The upper points depend only on the temple, so changing `low` stretches the hair
 * without moving its top.
 */
const sides = ({face: {temple}, hair}, low = 14) =>
  [1, -1]
    .map(
      side =>
        `<path transform="scale(${side} 1)" d="M${temple - 7} ${low}C${temple - 6} -14 ${temple - 8} -36 ${temple - 14} -60L${temple - 24} -92L${temple} -84C${temple + 8} -50 ${temple + 6} -20 ${temple + 2} ${low - 10}Z" fill="${hair}" opacity=".86" filter="url(#soft1)"/>`,
    )
    .join('');

/** Locks as many small rings, thrown over an outline. */
const curls = (spots, {hair, seed}, size) => {
  // Each spot takes six random numbers: size, turn, two shifts, and the choice and share of its
  // tint. A spot added at the end leaves the earlier rings as they were; one added at the start
  // changes all that follow.
  const random = randomFrom(seed + 7);
  return spots
    .map(([x, y]) => {
      // The radius varies by a fifth either way, so a size of 13 gives rings between 10.4 and
      // 15.6.
      const [r, turn] = [size * random(0.8, 1.2), random(0, 360)];
      // SVG applies the rotation first and the move second, so a ring turns about its own centre.
      // The other order would swing it around the origin between the eyes.
      const at = `translate(${(x + random(-4, 4)).toFixed(1)} ${(y + random(-4, 4)).toFixed(1)}) rotate(${turn.toFixed(0)})`;
      // The tint goes at most 12 percent towards white or black, enough to tell neighbouring rings
      // apart. The open stroke has a radius of 0.6 r, and its ends lie about 1.03 r apart, less
      // than its diameter, so the arc fits without being scaled.
      return `<g transform="${at}"><circle r="${r.toFixed(1)}" fill="${mix(hair, random(0, 1) > 0.5 ? '#ffffff' : '#000000', random(0, 0.12))}"/><path d="M${-r * 0.6} 0A${r * 0.6} ${r * 0.6} 0 1 1 ${r * 0.3} ${r * 0.5}" fill="none" stroke="${lighter(hair, 0.4)}" stroke-opacity=".3" stroke-width="2" stroke-linecap="round"/></g>`;
    })
    .join('');
};

/**
 * Points along an ellipse centred on the middle line, for `curls` to put rings on. Angles are in
 * degrees, and because y grows downwards the range from 180 to 360 lies above the centre. `count`
 * must be at least 2, since the steps are divided by `count - 1`.
 */
const arc = (count, radiusX, radiusY, centreY, from = 200, to = 340) =>
  Array.from({length: count}, (_, index) => {
    // For `arc(13, 82, 70, -76, 186, 354)` the step is 14 degrees, so index 6 stands at 270, the
    // very top, at y = -76 - 70 = -146.
    const angle = ((from + ((to - from) * index) / (count - 1)) * Math.PI) / 180;
    return [Math.cos(angle) * radiusX, centreY + Math.sin(angle) * radiusY];
  });

/**
 * Each key is a value of `look.style`, and each function returns `front` and, where hair shows
 * behind the head, `behind`. Points written with `t` move with the temples of the face, while
 * plain numbers stay put, so a new style needs `t` wherever it has to meet the face. The outlines
 * are closed loops: in the lopsided ones the points go up one side, over the crown, down the other
 * side and back along the hairline.
 */
export const hairStyles = {
  parted: look => {
    const t = look.face.temple;
    return {
      front: `${sides(look)}${solid(
        [[-t - 3, -30], [-t - 5, -78], [-52, -124], [0, -142], [52, -132], [t + 4, -88], [t + 4, -32], [t - 8, -58], [48, -84], [8, -80], [-30, -92], [-54, -78], [-t + 9, -56]],
        look, 'strands', {from: [-50, -60], to: [-60, -160], spread: 190, bend: [10, -40]},
      )}${softLine('M-46 -88C-40 -106 -26 -124 -6 -134', darker(look.hair, 0.6), 3, 0.5)}${softLine('M0 -124C24 -126 44 -116 58 -98', lighter(look.hair, 0.5), 6, 0.26)}`,
    };
  },
  cropped: look => {
    // `mirrored` copies all points but the first and last, so both must lie on the middle line
    // with x = 0. Here 8 points become 14.
    const t = look.face.temple;
    return {
      front: `${sides(look, 6)}${solid(
        mirrored([[0, -128], [44, -119], [t - 2, -84], [t + 3, -40], [t - 9, -56], [t - 16, -76], [34, -85], [0, -87]]),
        look, 'strands', {from: [-100, -60], to: [-30, -150], spread: 200, bend: [0, 0], count: 70},
      )}${softLine('M-50 -104C-30 -120 0 -124 20 -121', lighter(look.hair, 0.6), 6, 0.2)}`,
    };
  },
  quiff: look => {
    // The strands aim at y = -172, well above the highest point of the outline at -148, so they
    // are cut at the edge and no loose ends show inside the hair.
    const t = look.face.temple;
    return {
      front: `${sides(look)}${solid(
        [[-t - 2, -40], [-t - 2, -88], [-58, -124], [-14, -146], [36, -148], [68, -126], [t + 6, -88], [t + 3, -40], [t - 12, -66], [40, -92], [0, -100], [-38, -92], [-t + 12, -64]],
        look, 'strands', {from: [-90, -70], to: [-40, -172], spread: 210, bend: [-26, -20], count: 60},
      )}${softLine('M-40 -112C-30 -138 0 -148 40 -146M-10 -106C4 -128 30 -136 58 -126', lighter(look.hair, 0.5), 5, 0.28)}`,
    };
  },
  wavy: look => {
    const t = look.face.temple;
    return {
      front: `${sides(look, 26)}${solid(
        [[-t - 8, 0], [-t - 16, -50], [-t - 6, -102], [-44, -140], [4, -150], [52, -142], [t + 8, -104], [t + 16, -52], [t + 8, 2], [t - 4, -30], [t - 14, -62], [36, -78], [14, -100], [-16, -76], [-48, -74], [-t + 10, -44]],
        look, 'strands', {from: [-100, 0], to: [-30, -160], spread: 220, bend: [-34, -40], count: 60},
      )}${softLine('M14 -100C-8 -112 -40 -112 -62 -86M16 -102C34 -118 62 -108 74 -80M-10 -130C-40 -128 -66 -108 -74 -80', lighter(look.hair, 0.5), 4, 0.3)}`,
    };
  },
  // Four rows of rings, 39 in all, lie over a plain fill that closes the gaps between them. Later
  // rows cover earlier ones, from the outer edge inwards. The rings are not clipped, so they break
  // up the smooth edge of the outline. Only `sides` follows the temples here.
  curly: look => ({
    front: `${sides(look, 10)}<path d="${outline(mirrored([[0, -146], [50, -134], [84, -92], [80, -48], [60, -78], [30, -92], [0, -94]]))}" fill="url(#hair)"/>${curls(
      [...arc(13, 82, 70, -76, 186, 354), ...arc(12, 66, 54, -80, 186, 354), ...arc(9, 46, 34, -88, 190, 350), ...arc(5, 26, 10, -96, 200, 340)],
      look, 13,
    )}`,
  }),
  // The same construction with 67 rings of half the size, set closer together.
  tightCurls: look => ({
    front: `${sides(look, 2)}<path d="${outline(mirrored([[0, -134], [48, -122], [77, -84], [76, -48], [58, -80], [30, -88], [0, -90]]))}" fill="url(#hair)"/>${curls(
      [...arc(22, 74, 56, -74, 186, 354), ...arc(20, 62, 44, -78, 186, 354), ...arc(15, 48, 31, -82, 186, 354), ...arc(10, 34, 16, -88, 190, 350)],
      look, 6.5,
    )}`,
  }),
  receding: look => {
    // The hairline climbs from the temple to y = -104 at x = 40 and comes back down to -88 in the
    // middle, which leaves the two corners of the forehead bare.
    const t = look.face.temple;
    return {
      front: `${sides(look, 12)}${solid(
        mirrored([[0, -122], [42, -116], [t - 1, -84], [t + 4, -40], [t - 9, -50], [t - 16, -84], [40, -104], [18, -92], [0, -88]]),
        look, 'strands', {from: [-90, -60], to: [-30, -150], spread: 190, bend: [8, 0], count: 60},
      )}`,
    };
  },
  // Only a shine on the scalp and two faint lines at the temples. `look.hair` is still needed
  // here, and the brows and the beard take their colour from it too.
  bald: look => ({front: `<ellipse cx="-24" cy="-84" rx="26" ry="11" fill="#fff" opacity=".3" filter="url(#soft3)" transform="rotate(-18 -24 -84)"/>${softLine(`M${look.face.temple - 3} -52q6 22 3 42M${-look.face.temple + 3} -52q-6 22 -3 42`, look.hair, 7, 0.25)}`}),

  kufi: look => {
    // Here `cap` must hold two hex colours, the cloth and its trim. In `headdress` the same
    // property holds a word, so a look that changes between the two styles has to change its `cap`
    // as well.
    const [fill, trim] = look.cap;
    const path = outline(mirrored([[0, -142], [46, -136], [76, -106], [80, -66], [40, -76], [0, -79]]));
    // Nine rows of stitches, 9 apart, from y = -140 to -68. They are 180 wide, more than the cap,
    // and are cut to its shape below.
    const knit = Array.from({length: 9}, (_, row) => `M-90 ${-140 + row * 9}q90 -16 180 0`).join('');
    return {
      front: `${sides(look)}${gradient('cap', lighter(fill, 0.18), darker(fill, 0.22), {x1: 0.1, x2: 0.9})}<path d="M-76 -62Q0 -86 76 -62L76 -54Q0 -76 -76 -54Z" fill="#2a1208" opacity=".3" filter="url(#soft3)"/><path d="${path}" fill="url(#cap)"/>
        <clipPath id="capShape"><path d="${path}"/></clipPath><g clip-path="url(#capShape)" fill="none"><path d="${knit}" stroke="${darker(fill, 0.4)}" stroke-opacity=".3" stroke-width="2.500" stroke-dasharray="4 4"/><path d="M-84 -78q84 -24 168 0M-84 -92q84 -26 168 0" stroke="${trim}" stroke-width="4.500" stroke-opacity=".9"/><path d="M-84 -85q84 -25 168 0" stroke="${trim}" stroke-width="6" stroke-dasharray="2 9"/></g>`,
    };
  },
  // The cap has fixed colours and a fixed size, so `look.cap` is not read. The shadow on the
  // forehead comes before the cap, so that only its lower edge shows. The gradient id `cap` is
  // shared with `kufi`, which works because a look has one style at a time.
  songkok: look => ({
    front: `${sides(look)}${gradient('cap', '#3a3742', '#121015', {x1: 0, y1: 0, x2: 1, y2: 0.3})}<path d="M-78 -60Q0 -84 78 -60L76 -50Q0 -72 -76 -50Z" fill="#2a1208" opacity=".35" filter="url(#soft3)"/>
      <path d="M-81 -64C-80 -96 -75 -128 -69 -140Q0 -160 69 -140C75 -128 80 -96 81 -64Q0 -90 -81 -64Z" fill="url(#cap)"/><path d="M-69 -140Q0 -122 69 -140" fill="none" stroke="#fff" stroke-opacity=".14" stroke-width="3"/>${softLine('M-58 -124C-62 -106 -64 -94 -65 -82', '#ffffff', 8, 0.2)}`,
  }),
  headdress: look => {
    // Only the word 'red' gives the checked cloth; another value, or no `cap` at all, gives plain
    // white.
    const checked = look.cap?.[0] === 'red';
    const cloth = checked ? '#fbf3ef' : '#ffffff';
    // The checks are a second fill over the same path. Their lines are partly transparent, so the
    // shading of the cloth shows through.
    const cover = (id, path) => `<path d="${path}" fill="url(#cloth)"/>${checked ? `<path d="${path}" fill="url(#checks)"/>` : ''}`;
    const t = look.face.temple;
    const top = outline(mirrored([[0, -150], [52, -140], [t + 14, -98], [t + 20, -40], [t + 10, -30], [t - 6, -62], [38, -84], [0, -88]]));
    const right = `M${t + 2} -66C${t + 28} -40 ${t + 20} 40 ${t + 22} 76C${t + 30} 130 ${t + 62} 170 ${t + 70} 262L${t - 8} 262C${t - 14} 200 ${t - 18} 150 ${t - 8} 104C${t + 4} 60 ${t - 4} 10 ${t - 8} -50Z`;
    // This is not the mirror image of the right fall: at the bottom its inner edge lies at `-t +
    // 22` instead of `-t + 8`, so it covers 14 units more of the chest.
    const left = `M${-t - 2} -66C${-t - 28} -40 ${-t - 20} 40 ${-t - 22} 76C${-t - 30} 130 ${-t - 62} 170 ${-t - 70} 262L${-t + 22} 262C${-t + 4} 200 ${-t + 14} 150 ${-t + 8} 104C${-t - 4} 60 ${-t + 4} 10 ${-t + 8} -50Z`;
    // The cloth gradient and the checks are defined in `behind` but used in `front`, so both parts
    // must end up in the same picture. Within `front` the order counts: the top piece covers the
    // upper ends of the two falls, and the black cords lie over everything.
    return {
      behind: `${gradient('cloth', cloth, checked ? '#ecd6cf' : '#dcd9e2')}<pattern id="checks" width="12" height="12" patternUnits="userSpaceOnUse" patternTransform="rotate(38)"><path d="M0 3H12M3 0V12" stroke="#c0303a" stroke-width="4.500" stroke-opacity=".72"/></pattern>
        <path d="${outline(mirrored([[0, -120], [t + 8, -60], [t + 14, 60], [t + 30, 160], [0, 200]]))}" fill="${checked ? '#b9817c' : '#b4b0bf'}"/>`,
      front: `${softLine(`M${-t + 2} -54Q0 -112 ${t - 2} -54`, '#2a1208', 12, 0.42)}${cover('r', right)}${cover('l', left)}${cover('t', top)}
        ${softLine(`M${t + 6} -30C${t + 14} 40 ${t + 4} 90 ${t + 14} 150C${t + 22} 190 ${t + 30} 220 ${t + 30} 262M${-t - 8} -30C${-t - 12} 40 ${-t - 4} 90 ${-t - 16} 150C${-t - 24} 190 ${-t - 26} 220 ${-t - 24} 262M${-t + 4} 120C${-t} 170 ${-t + 2} 220 ${-t + 4} 262M-30 -86C-40 -100 -46 -120 -44 -134M24 -88C36 -100 42 -120 40 -136`, '#6a5f78', 4, 0.36)}
        <g fill="none" stroke-linecap="round"><path d="M${-t - 13} -88C-50 -122 50 -122 ${t + 13} -88M${-t - 11} -104C-48 -138 48 -138 ${t + 11} -104" stroke="#17131a" stroke-width="11"/><path d="M${-t - 9} -92C-50 -125 20 -126 40 -116M${-t - 7} -108C-48 -141 20 -142 40 -132" stroke="#fff" stroke-opacity=".22" stroke-width="2.500" stroke-dasharray="3 4"/></g>`,
    };
  },

  long: look => {
    const t = look.face.temple;
    const waves = 'M-84 -40C-104 20 -82 60 -100 110C-112 150 -92 180 -98 210M84 -40C104 20 82 60 100 110C112 150 92 180 98 210M-96 0C-112 50 -94 90 -112 140M96 0C112 50 94 90 112 140';
    // The left lock reaches x = 12 and the right one begins at x = 8, so they overlap at the
    // parting and leave no gap there. The hair behind is wider than the locks and comes down to y
    // = 210.
    return {
      behind: `<path d="${outline(mirrored([[0, -146], [58, -132], [96, -78], [102, -10], [104, 60], [122, 120], [112, 190], [70, 210], [40, 120], [0, 110]]))}" fill="url(#hair)"/>${softLine(waves, lighter(look.hair, 0.45), 5, 0.4)}${softLine('M-92 -20C-92 40 -74 80 -84 130C-90 160 -80 180 -82 260M92 -20C92 40 74 80 84 130C90 160 80 180 82 260', darker(look.hair, 0.5), 5, 0.5)}`,
      front: `${solid([[12, -98], [-16, -142], [-64, -122], [-t - 20, -64], [-t - 20, 10], [-t - 16, 76], [-t - 2, 112], [-t + 1, 60], [-t + 2, 0], [-t + 12, -46], [-36, -76]], look, 'strandsLeft', {from: [-130, 110], to: [0, -150], spread: 90, bend: [-34, -60], count: 34})}
        ${solid([[8, -98], [18, -142], [66, -122], [t + 20, -64], [t + 20, 10], [t + 18, 80], [t + 4, 118], [t, 60], [t, 0], [t - 8, -46], [46, -80]], look, 'strandsRight', {from: [40, 110], to: [0, -150], spread: 100, bend: [34, -60], count: 34})}${softLine('M-28 -122C-62 -108 -84 -66 -86 -20M40 -124C70 -108 88 -66 90 -24', lighter(look.hair, 0.6), 8, 0.3)}`,
    };
  },
  bob: look => {
    const t = look.face.temple;
    // The parting is off the middle: the left lock ends at x = -34 and the right one starts at
    // -40, crossing it by 6 units and sweeping over the forehead.
    return {
      behind: `<path d="${outline(mirrored([[0, -144], [62, -128], [98, -70], [104, 0], [102, 66], [78, 108], [40, 100], [0, 90]]))}" fill="url(#hair)"/>`,
      front: `${solid([[-34, -98], [-58, -132], [-t - 14, -84], [-t - 24, -10], [-t - 22, 62], [-t + 4, 96], [-t + 4, 50], [-t, 0], [-t + 8, -44], [-56, -70]], look, 'strandsLeft', {from: [-120, 90], to: [-50, -140], spread: 60, bend: [-20, -20], count: 26})}
        ${solid([[-40, -96], [-46, -140], [20, -148], [74, -118], [t + 22, -54], [t + 24, 10], [t + 20, 68], [t - 2, 100], [t - 2, 50], [t - 2, 0], [t - 12, -38], [34, -62], [-8, -80]], look, 'strandsRight', {from: [0, 90], to: [-60, -140], spread: 140, bend: [44, -90], count: 50})}${softLine('M-20 -124C30 -126 74 -96 88 -40', lighter(look.hair, 0.6), 9, 0.3)}`,
    };
  },
  bun: look => {
    const t = look.face.temple;
    // The knot reaches down to y = -128, below the crown of the front hair at -142, so the front
    // hair covers its lower edge and the two look joined.
    const ball = outline([[0, -196], [36, -184], [46, -154], [28, -128], [-28, -128], [-46, -154], [-36, -184]]);
    return {
      behind: `<path d="${ball}" fill="url(#hair)"/>${softLine('M-34 -150C-20 -182 20 -186 34 -160M-24 -140C-8 -164 16 -168 30 -146M-36 -168C-20 -190 10 -194 24 -184', lighter(look.hair, 0.5), 4, 0.35)}`,
      front: `${solid(
        [[-t - 2, 18], [-t - 8, -36], [-t - 2, -90], [-46, -130], [0, -142], [46, -130], [t + 2, -90], [t + 8, -36], [t + 2, 18], [t - 7, -26], [t - 22, -62], [28, -82], [-8, -90], [-38, -74], [-t + 10, -40]],
        look, 'strands', {from: [-110, 0], to: [-36, -150], spread: 220, bend: [-10, -30], count: 70},
      )}${softLine(`M${-t + 4} 0C${-t - 4} 20 ${-t + 4} 40 ${-t - 2} 60M${t - 2} 0C${t + 6} 24 ${t - 2} 44 ${t + 4} 58`, look.hair, 3, 0.9)}${softLine('M-56 -96C-36 -122 -6 -130 20 -128', lighter(look.hair, 0.6), 7, 0.28)}`,
    };
  },
};

export const hairOf = look => {
  // A look without a style, such as one with a scarf, or with an unknown style gets no hair, only
  // the gradient definition. `behind` falls back to an empty string for styles that return just
  // `front`.
  const style = hairStyles[look.style];
  const {behind = '', front} = style ? style(look) : {front: ''};
  return {behind: `${paint(look)}${behind}`, front};
};
