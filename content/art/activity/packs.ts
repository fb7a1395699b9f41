/** The pages that sell packs, the growth fund's trees and the scroll of the codes. */

import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { clipped, gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { sandglass } from '../common/keepsakes';
import { ingot } from '../common/tokens';
import { chest } from '../kit/chest';
import { type Entry, type Picture, picturesAt } from '../picture';
import { awning, crate } from '../scene/building';
import { cloud, lotus, mountains, sparks, tree } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';

/**
 * Shared by the banner `jinritehui` and the head of its window.
 */
const CORAL = '#e8643c';
const PLUM = '#b0306e';

// Things in a field of 100 x 100.

const pouch = (colour: string, sign: string) =>
  blob('M36,30 L26,10 Q38,16 44,8 Q52,16 58,8 Q64,16 76,10 L64,30 Z', light(colour, 0.15), { rim: 4 }) +
  blob('M38,28 Q8,50 12,74 Q16,94 50,94 Q84,94 88,74 Q92,50 62,28 Z', colour, { rim: 5 }) +
  blob(roundRect(33, 25, 34, 8, 4), colours.gold, { rim: 3 }) +
  label(sign, 50, 78, 'banner', { size: 38, width: 5 });

/**
 * The lid is 6 wider than the box on either side and covers its upper edge. The ribbon crosses
 * both, and the knot comes last to cover the point where the loops of the bow meet.
 */
const parcel = (colour: string) =>
  blob(roundRect(16, 44, 68, 48, 5), colour, { rim: 5 }) +
  blob(roundRect(10, 32, 80, 18, 4), light(colour, 0.2), { rim: 5 }) +
  blob(roundRect(43, 32, 14, 60, 1), colours.gold, { rim: 2 }) +
  blob(['M50,31 Q20,2 20,22 Q22,34 50,31 Z', 'M50,31 Q80,2 80,22 Q78,34 50,31 Z'], colours.gold, { rim: 4 }) +
  blob(disc(50, 30, 7), colours.gold, { rim: 3 });

/**
 * Shrinks a drawing from the field of 100 to 88 and moves it by 6, which leaves an equal margin on
 * all sides in which the glow can be seen.
 */
const shining = (drawing: string) => glow(50, 54, 50, '#ffd870', 0.9) + place(6, 6, drawing, 0.88);

/**
 * The counter lies before the back wall, and the awning comes last. Its lower edge has four
 * scallops of 22, which lead from x 94 back to 6.
 */
const stall = () =>
  blob(roundRect(16, 36, 68, 50, 3), '#5a3420', { rim: 4 }) +
  thing('glowing-star', 33, 42, 34) +
  blob(roundRect(10, 72, 80, 18, 3), '#b8783c', { rim: 4 }) +
  blob('M20,12 H80 L94,38 q-11,12 -22,0 q-11,12 -22,0 q-11,12 -22,0 q-11,12 -22,0 Z', '#4a6ad0', { rim: 4 });

/** In a pot; the larger it is, the more diamonds it bears. */
function moneyTree(size: number): string {
  // Half the width of the crown: 17.5 for size 1 and 39.5 for size 5. Larger sizes would soon
  // leave the field of 100.
  const reach = 12 + size * 5.5;
  // The middle of the crown rises as it widens, from about 51 at size 1 to about 27 at size 5, so
  // the trunk grows longer too.
  const top = 70 - reach * 1.1;
  // One diamond for each step of size, spread evenly on an oval inside the crown.
  const fruit = Array.from({ length: size }, (_, index) => {
    // In radians, beginning at -2 so that the first does not lie level with the middle. Size 3
    // gives about -2, 0.09 and 2.19.
    const turn = (index / size) * 2 * Math.PI - 2;
    // `place` takes the corner of the gem and not its middle, so 41 and `top - 9` draw it back by
    // about half its width of 19.
    return place(41 + Math.cos(turn) * reach * 0.55, top - 9 + Math.sin(turn) * reach * 0.45, coins.gem(), 0.19);
  });
  // The trunk reaches down to 80, inside the pot, which begins at 78 and is painted last to hide
  // the end. The crown covers the upper end of the trunk in the same way.
  return (
    line(`M50,80 Q44,70 50,${top}`, '#6a4020', 4 + size) +
    blob(
      [disc(50, top - reach * 0.2, reach * 0.65, reach * 0.5), disc(50, top + reach * 0.15, reach, reach * 0.45)],
      '#5cb040',
      { rim: 4 },
    ) +
    fruit.join('') +
    blob('M28,78 H72 L65,96 H35 Z', '#c8452e', { rim: 4 })
  );
}

/** What the little ones grow into. */
const grownTree = () =>
  ellipse(480, 384, 150, 22, { fill: '#6a9a3c' }) +
  tree(470, 352, 1.28, '#4aa858', 'growth') +
  [
    [404, 196],
    [446, 150],
    [452, 214],
    [496, 176],
    [510, 228],
  ]
    .map(
      ([x, y], index) =>
        glow(x! + 16, y! + 16, 30, '#d8f4ff', 0.7) + place(x!, y!, coins.gem(), 0.34, index % 2 ? 12 : -12),
    )
    .join('') +
  blob('M408,338 H532 Q530,384 508,392 H432 Q410,384 408,338 Z', '#b82820', { rim: 4 }) +
  blob(roundRect(398, 328, 144, 16, 8), colours.gold, { rim: 4 }) +
  label('财', 470, 376, 'banner', { size: 30, width: 5 });

/**
 * Returns a function, so neither the card nor the goods on it are drawn before the picture is
 * asked for.
 */
const card = (colour: string, drawing: () => string) => () => {
  // The rim is 6 wide, so its outer half fills the margin of 3 exactly: 3 + 172 + 3 = 178, the
  // width of the card.
  const face = roundRect(3, 3, 172, 378, 14);
  // Between 0.42 and 0.5 the tint passes quickly into the colour of paper, then comes back faintly
  // towards the end.
  const ground = gradient([
    [0, colour],
    [0.42, light(colour, 0.6)],
    [0.5, colours.paperHigh],
    [1, light(colour, 0.7)],
  ]);
  // The dark strip at the top is a plain rectangle, which only the clip fits to the round corners.
  // The goods are 112 wide from x 33, so their middle is 33 + 56 = 89, half the card and the
  // middle of the rays. The rims come last, over the cut edges.
  return (
    path(face, { fill: ground }) +
    clipped(face, rays(89, 108, 130, 16, '#ffffff', 0.5) + rect(0, 0, 178, 48, { fill: dark(colour, 0.35) })) +
    place(33, 48, shining(drawing()), 1.12) +
    path(face, { stroke: colours.rim, width: 6 }) +
    path(face, { stroke: colours.gold, width: 3 })
  );
};

/** A window's sign with a hero who stands out above it. Its foot lies behind the board. */
const windowHead = (name: string, headline: string, colour: string, hero: string, goods: () => string): Picture => ({
  address: `res/ui/${name}_head.png`,
  width: 600,
  height: 280,
  scale: 1.5,
  room: 120,
  draw() {
    // The sign runs down to 290, beyond the height of 280, so its lower rim stays out of the way.
    // The control point at y 30 lifts the upper edge only to 53, halfway between 30 and 76.
    const sign = 'M14,290 V110 Q14,76 50,76 H150 Q300,30 450,76 H550 Q586,76 586,110 V290 Z';
    const face = gradient([
      [0, dark(colour, 0.25)],
      [1, light(colour, 0.25)],
    ]);
    // The hero comes after the rims and is not clipped, and so can stand out over the sign. Goods
    // and headline follow and lie over the hero.
    return (
      path(sign, { fill: face }) +
      clipped(sign, rays(440, 180, 460, 24, '#ffe9a0', 0.3) + sparks(name, 24, 20, 70, 560, 190, '#ffe9a0')) +
      path(sign, { stroke: colours.rim, width: 12 }) +
      path(sign, { stroke: colours.gold, width: 7 }) +
      stand({ hero, x: 452, y: 296, height: 245 }) +
      goods() +
      label(headline, 52, 186, 'banner', { size: 72, width: 14, align: 'start', stroke: dark(colour, 0.72) })
    );
  },
});

/** The Great Dipper, whose stars name the week's packs. */
function dipper(): string {
  // The order is the order of the line: three stars of the handle, then the four of the bowl.
  const stars = [
    [170, 150],
    [222, 128],
    [262, 136],
    [306, 148],
    [326, 176],
    [384, 168],
    [388, 122],
  ] as const;
  // Each pair turns into text as `170,150`, so the join gives `M170,150 L222,128` and so on. The
  // line then returns from the last star to the fourth, 306,148, which closes the bowl.
  return (
    line(`M${stars.join(' L')} L306,148`, '#ffffff', 1.5, 0.6) +
    stars.map(([x, y]) => glow(x, y, 14, '#fff4c0', 0.9) + circle(x, y, 3.5, { fill: '#ffffff' })).join('')
  );
}

function scroll(): string {
  const sheet = roundRect(50, 40, 540, 404, 4);
  // `x` is the left edge of the red roll, 34 wide. The gold core is 20 wide and set in by 7, so it
  // is centred, and it stands out 22 above and 20 below as knobs.
  const roller = (x: number) =>
    blob(roundRect(x + 7, 6, 20, 470, 9), colours.gold, { rim: 4 }) +
    blob(roundRect(x, 28, 34, 428, 8), '#8a2a22', { rim: 4 });
  // The rolls come after the sheet and its border and cover both side edges, at 50 and 590. The
  // pouch lies on top of all; it is 132 wide from x 254, so its middle is 320, that of the
  // picture.
  return (
    path(sheet, { fill: colours.paperHigh }) +
    clipped(
      sheet,
      mountains('codes', 640, 450, 150, '#e6d6b4', '#f6ecd4') +
        cloud(150, 130, 1, 0.5, '#e6d0a0') +
        cloud(490, 110, 0.8, 0.5, '#e6d0a0'),
    ) +
    path(sheet, { stroke: '#3c7a78', width: 16 }) +
    path(roundRect(76, 56, 488, 372, 2), { stroke: colours.gold, width: 2 }) +
    roller(30) +
    roller(576) +
    place(254, 60, shining(pouch('#c8322e', '锦')), 1.32)
  );
}

const piece = picturesAt('libao/');
/**
 * Scales a drawing from the field of 100 to the size of the piece, by 1.12 for 112 and 0.72 for
 * 72. A drawing made to other measures would not fill it.
 */
const square = (name: string, size: number, draw: () => string) =>
  piece(name, size, size, () => place(0, 0, draw(), size / 100));

/**
 * Placed for the banner. The head of the window uses the same goods moved up by 112, from y 300 to
 * 188.
 */
const specialGoods = () => place(322, 300, pouch('#d8342c', '福'), 0.84, -8);

export const entries: Entry[] = [
  {
    pictures: [
      banner('jinritehui', {
        headline: '每日特惠',
        colour: CORAL,
        setting: 'festival',
        hero: '玉面狐',
        front: specialGoods,
      }),
      banner('meirilibao', {
        headline: '每日礼包',
        colour: '#e07898',
        setting: 'blossom',
        hero: '何仙姑',
        stance: { height: 240 },
        front: () => lotus(330, 378, 1.3) + lotus(600, 380, 1.1),
      }),
      banner('meizhoulibao', {
        headline: '每周特惠',
        colour: '#3a4ab0',
        setting: 'palace',
        hero: '太乙真人',
        scene: dipper,
      }),
      banner('meiyuelibao', { headline: '每月特惠', colour: '#66348a', setting: 'night', hero: '白素贞' }),
      banner('xianshiqianggou', {
        headline: '限时抢购',
        colour: '#c82a1c',
        setting: 'light',
        hero: '金翅大鹏',
        stance: { right: true },
        scene: () => sparks('flash sale', 40, 0, 90, 640, 290, '#ffd870') + thing('high-voltage', 300, 96, 90),
        front: () => place(326, 296, sandglass(), 0.84),
      }),
      banner('cailiaotehui', {
        headline: '材料特惠',
        colour: '#7a8a2c',
        hero: '神农',
        // The goods are shared out between two layers: awning and crate belong to the scenery,
        // herb and gem to the front.
        scene: () => awning(350, 112, 290, '#c8642a') + crate(566, 384, 70, 60),
        front: () => thing('herb', 566, 268, 66) + thing('gem-stone', 334, 326, 56),
      }),
      banner('chengzhangjijin', {
        headline: '成长基金',
        colour: '#d0a020',
        setting: 'peaks',
        scene: grownTree,
        // This banner names no hero; the grown tree of the scene takes that place, and these
        // riches lie at its foot.
        front: () =>
          place(352, 322, ingot(), 0.7) + place(566, 326, coins.gold(), 0.5) + place(540, 344, coins.gem(), 0.42),
      }),
      banner('duihuanma', {
        headline: '锦囊兑礼',
        colour: '#3c8a98',
        setting: 'peaks',
        hero: '张良',
        stance: { height: 236 },
      }),
      windowHead('jinritehui', '每日特惠', CORAL, '玉面狐', () => place(0, -112, specialGoods())),
      windowHead('xianshilibao', '限时礼包', PLUM, '九尾狐', () => place(300, 190, parcel('#e0a020'), 0.8, -6)),
      { address: 'res/ui/duihuanma_scroll.png', width: 640, height: 480, room: 60, draw: scroll },
    ],
  },
  {
    atlas: 'res/atlas/libao.atlas',
    pictures: [
      piece(
        'card1',
        178,
        384,
        card('#48a868', () => pouch('#d8342c', '福')),
      ),
      piece(
        'card2',
        178,
        384,
        card('#4a84d8', () => parcel('#9b45d6')),
      ),
      piece(
        'card3',
        178,
        384,
        card('#e8862c', () => chest('ready')),
      ),
      square('gift1', 112, () => shining(pouch('#48a868', '露'))),
      square('gift2', 112, () => shining(parcel('#e0608a'))),
      square('gift3', 112, () => shining(chest('closed', '#3a72c8'))),
      square('gift4', 112, () => shining(chest('ready', '#8a3cc8'))),
      square('free', 96, () => shining(parcel('#d8342c'))),
      square('shop', 96, () => shining(stall())),
      ...[1, 2, 3, 4, 5].map((size) => square(`tree${size}`, 72, () => moneyTree(size))),
      { ...piece('strike', 16, 4, () => rect(0, 1, 16, 2, { fill: '#c5301f' })), stretched: true },
    ],
  },
];
