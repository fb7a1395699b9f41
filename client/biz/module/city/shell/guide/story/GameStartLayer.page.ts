/*
 * Builds the opening story as a tree of pictures and one timeline that moves them. Small helpers
 * turn short stops into keys of node, moment and values; four lists of such keys, one for each act
 * and one for camera, flash, fades and captions, are joined into ani_intro. Keys find their nodes
 * by name, so numbered nodes and their keys are made from the same arrays and must stay so. The
 * timeline also carries the labels crack, break and landing, at which the layer plays sounds.
 */
import { box, img, skeleton } from '../../../../../../engine/pages/elements';
import { type El, type KeyEl, Page, timeLine } from '../../../../../../engine/pages/page';
import { btnSmallWood } from '../../../../../../ui/parts/controls/buttons';

/** The moments of the story, in ms. */
const [CRACK, BREAK, RISE, DESCENT, LANDING, END] = [2800, 4400, 4900, 8100, 8600, 12_000];

const SCENE = { width: 640, height: 1280 };
const SEAL = { x: 320, y: 400 };
const middle = { anchorX: 0.5, anchorY: 0.5 };
/**
 * With the anchor on the lower edge, y is the ground that a figure stands on, and scaling makes it
 * grow upwards from there.
 */
const feet = { anchorX: 0.5, anchorY: 1 };
const cg = (name: string) => ({ skin: `cg/${name}.png` });
const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

type Stop = readonly [at: number, values: KeyEl['values'], ease?: KeyEl['ease']];
/**
 * Times are counted from the start of the whole story, not from the stop before. Several calls may
 * drive one node, each with values of its own.
 */
const moves = (node: string, ...stops: Stop[]): KeyEl[] =>
  stops.map(([at, values, ease]) => ({ node, at, values, ease }));
const fades = (node: string, ...stops: (readonly [at: number, alpha: number])[]) =>
  moves(node, ...stops.map(([at, alpha]): Stop => [at, { alpha }]));
/**
 * Shakes the whole scene with a key every 50 ms. The length should be a multiple of 50, or the
 * last key misses the end and the scene stays off its place. Two quakes must not overlap, as they
 * write the same x and y.
 */
const quake = (from: number, ms: number, strength: number) =>
  moves(
    'box_quake',
    ...Array.from({ length: ms / 50 + 1 }, (_, i): Stop => {
      // Half a sine wave: nothing at both ends, full strength in the middle. For 400 ms at
      // strength 5 there are 9 keys, and the fifth, at 200 ms, has x = -5.
      const swing = strength * Math.sin((Math.PI * i * 50) / ms);
      return [from + i * 50, { x: swing * (i % 2 ? 1 : -1), y: swing * Math.sin(i * 2.4) }];
    }),
  );

/** From when to when each is shown. */
const CAPTIONS = [
  [400, CRACK - 200],
  [CRACK, RISE + 300],
  [RISE + 500, DESCENT],
  [LANDING + 300, END],
] as const;

/** The line of each demon that comes out of the rift, and where it lands. */
const DEMONS = [
  [26305, 100, 700, 0.66],
  [26405, 560, 720, 0.68],
  [26302, 400, 810, 0.76],
  [26304, 555, 890, 0.86],
  [26303, 450, 980, 0.92],
] as const;
/**
 * Degrees, used twice: as the turn of a shard while it lies in the seal and as the direction in
 * which it flies off.
 */
const SHARDS = [0, 60, 120, 180, 240, 300];
const BATS = Array.from({ length: 14 }, (_, i) => i);

/** So far from the seal, at so many degrees from straight up. */
const fromSeal = (degrees: number, distance: number) => ({
  x: SEAL.x + distance * Math.sin((degrees * Math.PI) / 180),
  y: SEAL.y - distance * Math.cos((degrees * Math.PI) / 180),
});

/**
 * The cracks come in two bursts, small at 2800 ms and at full size from 3500 to 3620. At BREAK the
 * seal is hidden and the blaze is shown while the white flash is at its strongest, which covers
 * the change. The blaze has a key 1 ms earlier, so that it cuts in instead of fading in slowly.
 * Shard 1, at 60 degrees, flies from (320, 400) to about (684, 190), beyond the right edge.
 */
const theSealBreaks = [
  ...moves('img_ring', [0, { rotation: 0 }], [BREAK, { rotation: 70 }]),
  ...fades('img_halo', [0, 0.5], [1200, 0.9], [2400, 0.5], [BREAK, 1]),
  ...fades('img_cracks', [CRACK, 0], [CRACK + 80, 0.8], [CRACK + 600, 0.4], [CRACK + 800, 1]),
  ...moves('img_cracks', [CRACK + 700, scaled(0.55)], [CRACK + 820, scaled(1)]),
  ...moves('box_seal', [BREAK, { visible: false }]),
  ...quake(CRACK, 400, 5),
  ...quake(CRACK + 700, 800, 7),
  ...quake(BREAK, 800, 14),
  ...fades('img_blaze', [BREAK - 1, 0], [BREAK, 1]),
  ...SHARDS.flatMap((turn, i) => [
    ...moves(
      `shard${i}`,
      [BREAK, { ...SEAL, rotation: turn, visible: true, ...scaled(1) }],
      [BREAK + 1500, { ...fromSeal(turn, 420), rotation: turn + 70, ...scaled(1.5) }, 'cubicOut'],
    ),
    ...fades(`shard${i}`, [BREAK + 700, 1], [BREAK + 1400, 0]),
  ]),
];

/**
 * Across and down are separate moves with different easings, so that a demon leaps out in a curve
 * rather than along a straight line.
 */
const demonsPourOut = [
  ...moves('img_rift', [BREAK, scaled(0)], [BREAK + 700, scaled(1.15), 'backOut']),
  ...moves('img_rift', [BREAK, { rotation: 0 }], [END, { rotation: -260 }]),
  ...moves(
    'img_chiyou',
    [RISE, { y: 560, alpha: 0, ...scaled(0.4) }],
    [RISE + 1400, { y: 730, alpha: 1, ...scaled(1) }, 'cubicOut'],
  ),
  ...moves('img_chiyou', [END, scaled(1.06)]),
  ...DEMONS.flatMap(([, x, y, size], i) => {
    // They follow each other by 330 ms: the first starts at 5600, the last at 6920, and it has
    // landed by 7520, before the general comes down at 8100.
    const at = RISE + 700 + i * 330;
    return [
      ...moves(
        `demon${i}`,
        [at, { x: SEAL.x, ...scaled(0.1), alpha: 0 }],
        [at + 600, { x, ...scaled(size), alpha: 1 }, 'cubicOut'],
      ),
      ...moves(`demon${i}`, [at, { y: SEAL.y }], [at + 600, { y }, 'backIn']),
    ];
  }),
  ...BATS.flatMap((i) => {
    const at = RISE - 200 + i * 190;
    // Spreads the bats between -120 and 119 degrees without a visible order: bat 0 gets -120, bat
    // 1 gets 17, bat 2 gets -86. None flies straight down.
    const turn = ((i * 137) % 240) - 120;
    return moves(
      `bat${i}`,
      [at, { ...SEAL, ...scaled(0), rotation: turn / 4 }],
      [at + 1500, { ...fromSeal(turn, 640), ...scaled(1.7) }, 'cubicIn'],
      [at + 1501, scaled(0)],
    );
  }),
];

/**
 * The beam opens first, and the general falls through it from above the scene, from 8250 to 8600.
 * Wave, glory and quake all start at LANDING, as does the second flash, so they have to move
 * together with it.
 */
const aGeneralBarsTheWay = [
  ...moves(
    'img_beam',
    [DESCENT, { scaleX: 0, alpha: 1 }],
    [DESCENT + 300, { scaleX: 1.3 }, 'cubicOut'],
    [LANDING + 300, { alpha: 1 }],
    [END - 1200, { scaleX: 0.9, alpha: 0.4 }],
  ),
  ...moves('img_yangjian', [DESCENT + 150, { y: -40 }], [LANDING, { y: 1010 }, 'cubicIn']),
  ...moves('img_wave', [LANDING, scaled(0)], [LANDING + 900, scaled(3), 'cubicOut']),
  ...fades('img_wave', [LANDING + 200, 1], [LANDING + 900, 0]),
  ...moves('img_glory', [LANDING, { alpha: 0, rotation: 0 }], [LANDING + 400, { alpha: 0.9 }], [END, { rotation: 40 }]),
  ...quake(LANDING, 500, 12),
];

/**
 * The flash needs its key at LANDING - 1: without it the white would creep up from the end of the
 * first flash. A caption takes 400 ms to appear and 300 to go; the first is full from 800 to 2300.
 */
const direction = [
  ...moves(
    'box_camera',
    [0, scaled(1.04)],
    [BREAK, scaled(1.3), 'cubicIn'],
    [BREAK + 600, scaled(1.05), 'cubicOut'],
    [END, scaled(1.09)],
  ),
  ...fades(
    'img_flash',
    [BREAK - 150, 0],
    [BREAK, 1],
    [BREAK + 500, 0],
    [LANDING - 1, 0],
    [LANDING, 0.6],
    [LANDING + 350, 0],
  ),
  ...fades('img_black', [0, 1], [900, 0], [END - 400, 0], [END, 1]),
  ...moves('img_embers', [0, { y: 500 }], [END, { y: 60 }]),
  ...CAPTIONS.flatMap(([from, to], i) => fades(`caption${i}`, [from, 0], [from + 400, 1], [to - 300, 1], [to, 0])),
];

const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * The camera box is anchored at the seal, 400 / 1280 = 0.3125 of its height, so that zooming
 * closes in on it. Flash, band, captions and black lie outside that box and neither zoom nor
 * shake. The battle picture and the skip button lie outside box_intro, because the picture must
 * remain when the story is hidden.
 */
export const UI_xinshoujuqing = Page(
  'view/xinshou/UI_xinshoujuqing',
  FILL,
  box(
    'box_intro',
    { ...SCENE, centerX: 0, centerY: 0 },
    box(
      'box_camera',
      { ...SCENE, ...SEAL, anchorX: 0.5, anchorY: SEAL.y / SCENE.height },
      box(
        'box_quake',
        SCENE,
        img('', { ...cg('night'), ...SCENE }),
        img('img_blaze', { ...cg('blaze'), ...SCENE, alpha: 0 }),
        box(
          'box_seal',
          {},
          img('img_halo', { ...cg('halo'), ...middle, ...SEAL, width: 760, height: 760 }),
          img('', { ...cg('chains'), y: 240 }),
          img('img_ring', { ...cg('ring'), ...middle, ...SEAL }),
          img('', { ...cg('seal'), ...middle, ...SEAL }),
          img('img_cracks', { ...cg('cracks'), ...middle, ...SEAL, ...scaled(0.55), alpha: 0 }),
        ),
        img('img_rift', { ...cg('rift'), ...middle, ...SEAL, ...scaled(0) }),
        img('img_chiyou', { ...cg('chiyou'), ...feet, x: 330, alpha: 0 }),
        ...DEMONS.map(
          ([line], i): El => skeleton(`demon${i}`, { source: `res/ani/hero/${line}/skeleton.json`, ...SEAL, alpha: 0 }),
        ),
        ...SHARDS.map((_, i): El => img(`shard${i}`, { ...cg('shard'), ...feet, ...SEAL, visible: false })),
        ...BATS.map((i): El => img(`bat${i}`, { ...cg('bat'), ...middle, ...SEAL, ...scaled(0) })),
        img('img_beam', { ...cg('beam'), ...feet, x: 180, y: 1030, width: 300, height: 1100, scaleX: 0 }),
        img('img_glory', { ...cg('glory'), ...middle, x: 180, y: 760, width: 720, height: 720, alpha: 0 }),
        img('img_wave', { ...cg('wave'), ...middle, x: 180, y: 990, ...scaled(0) }),
        img('img_yangjian', { ...cg('yangjian'), ...feet, x: 180, y: -40 }),
        img('img_embers', { ...cg('embers'), width: 640, height: 900 }),
      ),
    ),
    img('img_flash', { ...cg('white'), ...SCENE, sizeGrid: '2,2,2,2', alpha: 0 }),
    img('', { ...cg('band'), y: 960, width: 640, height: 320 }),
    ...CAPTIONS.map((_, i): El => img(`caption${i}`, { ...cg(`caption${i}`), centerX: 0, y: 1046, alpha: 0 })),
    img('img_black', { ...cg('black'), ...SCENE, sizeGrid: '2,2,2,2' }),
  ),
  img('img_battle', { ...cg('blaze'), ...SCENE, centerX: 0, centerY: 0 }),
  btnSmallWood('btn_skip', '跳过', { x: 510, y: 30, width: 110 }),
  timeLine('ani_intro', [...theSealBreaks, ...demonsPourOut, ...aGeneralBarsTheWay, ...direction], {
    crack: CRACK,
    break: BREAK,
    landing: LANDING,
  }),
);
