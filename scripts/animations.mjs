// Writes the Lottie files of assets/animations. Run: node scripts/animations.mjs
import fs from 'node:fs';

const still = k => ({a: 0, k});
const eased = {i: {x: 0.58, y: 1}, o: {x: 0.42, y: 0}};
/** Rows of [frame, value…]. */
const moving = (rows, easing = eased) => ({
  a: 1,
  k: rows.map(([t, ...s], index) => (index < rows.length - 1 ? {...easing, t, s} : {t, s})),
});
const colour = hex => still([...[1, 3, 5].map(at => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(4))), 1]);
const fill = hex => ({ty: 'fl', nm: 'Fill', c: colour(hex), o: still(100), r: 1, bm: 0});
const groupTransform = (position = [0, 0], scale = [100, 100]) => ({
  ty: 'tr',
  p: still(position),
  a: still([0, 0]),
  s: still(scale),
  r: still(0),
  o: still(100),
  sk: still(0),
  sa: still(0),
});
const shapeLayer = (ind, nm, lastFrame, ks, shapes) => ({
  ddd: 0,
  ind,
  ty: 4,
  nm,
  sr: 1,
  ks: {o: still(100), r: still(0), a: still([0, 0, 0]), s: still([100, 100, 100]), ...ks},
  ao: 0,
  shapes: [{ty: 'gr', nm: 'Group', it: shapes, bm: 0}],
  ip: 0,
  op: lastFrame,
  st: 0,
  bm: 0,
});
const write = (name, animation) =>
  fs.writeFileSync(
    new URL(`../assets/animations/${name}.json`, import.meta.url),
    `${JSON.stringify({v: '5.5.2', ddd: 0, assets: [], markers: [], ip: 0, ...animation})}\n`,
  );

const heart = {
  ty: 'sh',
  nm: 'Heart',
  ks: still({
    c: true,
    v: [
      [0, 44],
      [-50, -17],
      [-24, -45],
      [0, -30],
      [24, -45],
      [50, -17],
    ],
    i: [
      [30, -20],
      [0, 21],
      [-14, 0],
      [-5, -9],
      [-11, 0],
      [0, -17],
    ],
    o: [
      [-30, -20],
      [0, -17],
      [11, 0],
      [5, -9],
      [14, 0],
      [0, 21],
    ],
  }),
};
const shine = {
  ty: 'sh',
  nm: 'Shine',
  ks: still({
    c: false,
    v: [
      [-36, -19],
      [-23, -33],
    ],
    i: [
      [0, 0],
      [-8, 0],
    ],
    o: [
      [1, -8],
      [0, 0],
    ],
  }),
};
const middle = still([100, 104, 0]);
const beat = moving([
  [0, 100, 100, 100],
  [9, 120, 120, 100],
  [20, 100, 100, 100],
  [29, 112, 112, 100],
  [42, 100, 100, 100],
  [60, 100, 100, 100],
]);

// The echo starts hidden behind the heart and ends invisible, so the loop has no seam.
write('vt7LoadingHeartAnimation', {
  nm: 'Beating heart',
  fr: 60,
  op: 60,
  w: 200,
  h: 200,
  layers: [
    shapeLayer(1, 'shine', 60, {p: middle, s: beat}, [
      shine,
      {ty: 'st', nm: 'Stroke', c: colour('#FFFFFF'), o: still(75), w: still(6), lc: 2, lj: 2, bm: 0},
      groupTransform(),
    ]),
    shapeLayer(2, 'heart', 60, {p: middle, s: beat}, [heart, fill('#FF62A5'), groupTransform()]),
    shapeLayer(
      3,
      'echo',
      60,
      {
        p: middle,
        s: moving([
          [0, 100, 100, 100],
          [8, 100, 100, 100],
          [56, 182, 182, 100],
          [60, 182, 182, 100],
        ]),
        o: moving([
          [0, 50],
          [8, 50],
          [56, 0],
          [60, 0],
        ]),
      },
      [heart, fill('#FF8BBC'), groupTransform()],
    ),
  ],
});

const barLayer = {p: still([0.125, 19.75, 0]), a: still([-481.875, 1.25, 0]), s: still([100.559, 100, 100])};
const bar = hex => [
  {ty: 'rc', nm: 'Rectangle', d: 1, s: still([715, 38]), p: still([0, 0]), r: still(150)},
  fill(hex),
  groupTransform([-124.5, 1.5], [100.245, 104.678]),
];
/** From left of the bar to a round end that reaches 20 points beyond `right`. */
const uncovered = right => ({
  c: true,
  v: [
    [-530, -22],
    [right, -22],
    [right + 20, 1.5],
    [right, 25],
    [-530, 25],
  ],
  i: [
    [0, 0],
    [0, 0],
    [0, -13],
    [11, 0],
    [0, 0],
  ],
  o: [
    [0, 0],
    [11, 0],
    [0, 13],
    [0, 0],
    [0, 0],
  ],
});

write('splachScreenAnimation', {
  nm: 'loadingBar 2',
  fr: 30,
  op: 60,
  w: 720,
  h: 40,
  layers: [
    {
      ...shapeLayer(1, 'bar', 61, barLayer, bar('#2CD0C6')),
      hasMask: true,
      masksProperties: [
        {
          inv: false,
          mode: 'a',
          nm: 'Mask 1',
          o: still(100),
          x: still(0),
          pt: moving(
            [
              [0, uncovered(-494)],
              [60, uncovered(236)],
            ],
            {i: {x: 0.833, y: 0.833}, o: {x: 0.167, y: 0.167}},
          ),
        },
      ],
    },
    shapeLayer(2, 'bg', 61, barLayer, bar('#F0F1F8')),
  ],
});
