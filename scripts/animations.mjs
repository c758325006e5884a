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

const stroke = (hex, width) => ({ty: 'st', nm: 'Stroke', c: colour(hex), o: still(100), w: still(width), lc: 2, lj: 2, bm: 0});
/** Straight lines through the points. */
const lines = points => ({
  ty: 'sh',
  nm: 'Lines',
  ks: still({c: false, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0])}),
});
const block = (width, height, round, position = [0, 0]) => ({
  ty: 'rc',
  nm: 'Block',
  d: 1,
  s: still([width, height]),
  p: still(position),
  r: still(round),
});
const disc = diameter => ({ty: 'el', nm: 'Disc', d: 1, s: still([diameter, diameter]), p: still([0, 0])});
const microphone = [
  {ty: 'gr', nm: 'Capsule', it: [block(26, 46, 13, [0, -12]), fill('#FFFFFF'), groupTransform()], bm: 0},
  {
    ty: 'gr',
    nm: 'Holder',
    it: [
      {
        ty: 'sh',
        nm: 'Cup',
        ks: still({
          c: false,
          v: [
            [-24, -10],
            [0, 22],
            [24, -10],
          ],
          i: [
            [0, 0],
            [-16, 0],
            [0, 18],
          ],
          o: [
            [0, 18],
            [16, 0],
            [0, 0],
          ],
        }),
      },
      lines([
        [0, 22],
        [0, 34],
      ]),
      lines([
        [-12, 34],
        [12, 34],
      ]),
      stroke('#FFFFFF', 6),
      groupTransform(),
    ],
    bm: 0,
  },
];

// The button is whole from the middle frame on: it rests there after a recording, and on the last frame after it appeared.
const grown = moving([
  [0, 0, 0, 100],
  [22, 108, 108, 100],
  [30, 100, 100, 100],
  [45, 106, 106, 100],
  [60, 100, 100, 100],
]);
const recordButton = (name, purple, echo) =>
  write(name, {
    nm: 'Record button',
    fr: 60,
    op: 61,
    w: 200,
    h: 200,
    layers: [
      shapeLayer(1, 'microphone', 61, {p: still([100, 100, 0]), s: grown}, microphone),
      shapeLayer(2, 'disc', 61, {p: still([100, 100, 0]), s: grown}, [disc(140), fill(purple), groupTransform()]),
      shapeLayer(
        3,
        'echo',
        61,
        {
          p: still([100, 100, 0]),
          s: moving([
            [30, 100, 100, 100],
            [60, 138, 138, 100],
          ]),
          o: moving([
            [30, 0],
            [36, 60],
            [60, 0],
          ]),
        },
        [disc(140), fill(echo), groupTransform()],
      ),
    ],
  });
recordButton('resetButtonAnimationLight', '#583ECC', '#C6BFEB');
recordButton('resetButtonAnimationDark', '#685E81', '#B29BE7');

/** The lid opens, the recording falls in, the lid closes. */
const trashCan = (name, line, pink) =>
  write(name, {
    nm: 'Trash can',
    fr: 60,
    op: 61,
    w: 200,
    h: 200,
    layers: [
      shapeLayer(
        1,
        'lid',
        61,
        {
          p: still([68, 72, 0]),
          r: moving([
            [0, 0],
            [14, -55],
            [38, -55],
            [50, 0],
            [60, 0],
          ]),
        },
        [
          lines([
            [-4, 0],
            [68, 0],
          ]),
          lines([
            [22, -2],
            [22, -10],
            [42, -10],
            [42, -2],
          ]),
          stroke(line, 6),
          groupTransform(),
        ],
      ),
      shapeLayer(2, 'can', 61, {p: still([100, 112, 0])}, [
        lines([
          [-27, -32],
          [-22, 34],
          [22, 34],
          [27, -32],
        ]),
        lines([
          [-9, -18],
          [-8, 20],
        ]),
        lines([
          [9, -18],
          [8, 20],
        ]),
        stroke(line, 6),
        groupTransform(),
      ]),
      shapeLayer(
        3,
        'recording',
        61,
        {
          p: moving([
            [8, 100, 8, 0],
            [36, 100, 110, 0],
          ]),
          o: moving([
            [0, 0],
            [8, 0],
            [12, 100],
            [30, 100],
            [36, 0],
          ]),
        },
        [disc(26), fill(pink), groupTransform()],
      ),
    ],
  });
trashCan('trashAnimationLight', '#848484', '#FF62A5');
trashCan('trashAnimationDark', '#C8C8C8', '#FF8BBC');

// A hand that waves from its wrist.
const purple = '#583ECC';
const hand = [
  [
    [-150, 60],
    [-172, -180],
  ],
  [
    [-50, 40],
    [-58, -285],
  ],
  [
    [50, 40],
    [58, -290],
  ],
  [
    [150, 60],
    [172, -200],
  ],
  [
    [-150, 170],
    [-320, 0],
  ],
].flatMap(finger => [{ty: 'gr', nm: 'Finger', it: [lines(finger), stroke(purple, 78), groupTransform()], bm: 0}]);
const wave = moving([
  [0, 0],
  [8, 18],
  [18, -16],
  [28, 14],
  [40, 0],
]);
write('salamAnimation', {
  v: '4.8.0',
  nm: 'Salam',
  fr: 25,
  op: 40,
  w: 1080,
  h: 1080,
  layers: [
    shapeLayer(1, 'hand', 40, {p: still([540, 820, 0]), a: still([0, 280, 0]), r: wave}, [
      ...hand,
      {ty: 'gr', nm: 'Palm', it: [block(384, 330, 130, [0, 120]), fill(purple), groupTransform()], bm: 0},
      groupTransform(),
    ]),
  ],
});
