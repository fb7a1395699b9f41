/** The windows of the packs that run out, the pop-up that praises them, and the red envelope of the one-yuan gift. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { growthPacks, timedLevelPacks } from '../../tables/activity/packs/timedPacks';
import { coins } from '../common/coins';
import { ingot } from '../common/tokens';
import { chest } from '../kit/chest';
import { ribbon } from '../kit/frames';
import { type Entry, picturesAt } from '../picture';
import { balustrade, banner, hall, lantern } from '../scene/building';
import { cloud, island, lotus, mountains, petals, sparks, tree } from '../scene/nature';
import { stand } from '../scene/summit';
import { brocade } from './festive';

/**
 * Width of the windows, the pop-ups and the envelope. Many positions below are written for 600,
 * such as the tray from 24 to 576 or the flap drawn to H600, so this number cannot be changed
 * alone.
 */
const W = 600;
/**
 * Colour of light in these scenes: sparks, glows and the rays on the envelope, and at alpha 0.12
 * the faint clouds on the counter.
 */
const PALE_GOLD = '#ffe9a0';
/**
 * Base of the envelope, which derives its lighter flap and darker panel from it; one of the
 * pop-ups uses it as well.
 */
const RED = '#c02a22';

/** The dark lower part of a window, on which its goods lie. */
const counter = (y: number, colour: string) =>
  rect(0, y, W, 500, {
    fill: gradient([
      [0, dark(colour, 0.45)],
      [1, dark(colour, 0.8)],
    ]),
  }) +
  cloud(60, 812, 1.1, 0.12, PALE_GOLD) +
  cloud(540, 812, 1.1, 0.12, PALE_GOLD) +
  rect(0, y - 2, W, 4, { fill: colours.gold });

/**
 * Only y is free; the height of 120 and the margins of 24 are fixed. The same outline is used
 * twice, first for the dark fill and then for a thin golden line, so both copies must be changed
 * together.
 */
const tray = (y: number, colour: string) =>
  path(roundRect(24, y, 552, 120, 16), { fill: dark(colour, 0.85), alpha: 0.6 }) +
  path(roundRect(24, y, 552, 120, 16), { stroke: colours.gold, width: 1.5, alpha: 0.6 });

/**
 * Writes one sign below the other, with y as the position of the first. Spreading the string
 * splits it by code points, so a rare sign stored as two units stays whole. The step equals the
 * size: two signs of 84 from y 150 stand at 150 and 234, and a fame of four signs of 36 from 296
 * ends at 404, above the counter at 534. The outline grows with the size, 14 for 84 and 6 for 36.
 */
const upright = (text: string, x: number, y: number, size: number, colour: string) =>
  [...text]
    .map((sign, i) => label(sign, x, y + i * size, 'banner', { size, width: size / 6, stroke: dark(colour, 0.75) }))
    .join('');

/** A parade ground under a great sun, between war flags. The general himself is played on it. */
const paradeGround = (name: string, fame: string, colour: string, sun: string) => () =>
  brocade(
    W,
    900,
    colour,
    glow(290, 280, 290, sun, 0.8) +
      circle(290, 280, 165, { fill: sun, alpha: 0.85 }) +
      mountains(name, W, 440, 150, dark(colour, 0.3), colour) +
      banner(60, 450, 1.9, colour) +
      balustrade(0, W, 452, 30) +
      rect(0, 452, W, 90, { fill: '#8a7866' }) +
      blob(disc(310, 506, 170, 28), '#d8c8a8', { rim: 4 }) +
      ellipse(310, 504, 140, 19, { stroke: colours.gold, width: 3 }) +
      sparks(name, 30, 20, 60, 560, 400, PALE_GOLD) +
      upright(name, 524, 150, 84, colour) +
      upright(fame, 550, 296, 36, colour) +
      counter(534, colour),
  );

/**
 * Takes the colour and returns the function that draws, as the scenes around it do, so entries can
 * call it for two colours without drawing yet. The chest fills the left end, x 18 to 106, with the
 * glow centred behind it at 62; the rest of the plaque stays empty.
 */
const plaque = (colour: string) => () =>
  blob(roundRect(3, 3, 542, 98, 18), colour, { rim: 5 }) +
  path(roundRect(8, 8, 532, 88, 14), { stroke: colours.gold, width: 2.5 }) +
  glow(62, 52, 50, PALE_GOLD, 0.8) +
  place(18, 6, chest('open'), 0.88);

/** Islands rise like steps to a palace in the night, and an old immortal shows the way. */
const ascent = (colour: string) => () =>
  brocade(
    W,
    820,
    colour,
    sparks('ascent', 60, 10, 10, 580, 380, '#ffffff') +
      glow(470, 130, 190, PALE_GOLD, 0.8) +
      island(470, 196, 190) +
      hall(470, 192, 130, 2).drawing +
      island(372, 292, 110) +
      place(336, 222, chest('ready'), 0.74) +
      island(510, 350, 90) +
      place(482, 298, ingot(), 0.58) +
      cloud(400, 410, 1.6, 0.75) +
      stand({ hero: '南极仙翁', x: 190, y: 428, height: 260, right: true }) +
      cloud(80, 416, 1.3, 0.85) +
      counter(414, colour) +
      tray(558, colour),
  );

/** A pond below a tree in bloom: here things grow. */
const garden = (colour: string) => () =>
  brocade(
    W,
    820,
    colour,
    glow(200, 340, 280, '#fff0d8', 0.8) +
      mountains('garden', W, 470, 130, light(colour, 0.2), light(colour, 0.6)) +
      rect(0, 470, W, 80, { fill: '#6ac0c0' }) +
      blob(disc(470, 486, 150, 26), '#8fc25a', { rim: 4 }) +
      tree(490, 482, 1.35, '#ffb0cc', 'garden') +
      place(340, 404, chest('open'), 0.96) +
      stand({ hero: '聂小倩', x: 140, y: 524, height: 264, right: true }) +
      lotus(290, 524, 1.1) +
      lotus(50, 530, 0.9) +
      lotus(520, 532, 0.8, false) +
      petals('garden', 36, 10, 160, 580, 360) +
      rect(0, 0, W, 152, { fill: dark(colour, 0.6), alpha: 0.6 }) +
      counter(546, colour) +
      tray(558, colour),
  );

/** Somebody leans over the offer and praises it; the page writes the words into the bubble. */
const praise = (headline: string, hero: string, colour: string) => () =>
  glow(430, 190, 170, light(colour, 0.6), 0.8) +
  stand({ hero, x: 420, y: 366, height: 276 }) +
  blob(
    'M50,116 H296 Q316,116 316,136 V176 L348,198 L316,204 V230 Q316,250 296,250 H50 Q30,250 30,230 V136 Q30,116 50,116 Z',
    colours.paperHigh,
    { rim: 4 },
  ) +
  place(30, 262, chest('open'), 0.9) +
  place(128, 286, ingot(), 0.66) +
  place(196, 290, coins.gem(), 0.56) +
  place(70, 326, ribbon(460, colour)) +
  label(headline, 300, 380, 'banner', { size: 64, width: 12, spacing: 6, stroke: dark(colour, 0.72) });

/**
 * The order of painting makes the depth: treasures first, then the body that covers their lower
 * parts, the clipped flap and rays, the rims, and last the figures, the seal, the panel and the
 * headline. Unlike its neighbours it takes no colour and is itself the draw function.
 */
function envelope(): string {
  // Used four times below, as fill, as clip and for two strokes. It ends at y 892, and the wider
  // stroke of 12 adds 6, which just fits into the height of 900.
  const body = roundRect(14, 70, 572, 822, 40);
  // Drawn wider than the body and starting 10 above it, since the clip trims it to the body's
  // rounded corners. The curve's lowest point is at y 325, not at the control point's 400, so the
  // seal, a disc of radius 76 around 300,290, covers it. The same curve is repeated below as the
  // golden seam and has to be changed with it.
  const flap = 'M0,60 H600 V250 Q300,400 0,250 Z';
  const face = gradient([
    [0, light(RED, 0.15)],
    [1, dark(RED, 0.45)],
  ]);
  // Ingots and coins take turns, tilted by -20, -6, 8 and 22 degrees and set at y 6 or 14. At
  // scale 0.84 the upper ones reach down to about 90, so the body, which begins at 70, hides their
  // lower ends. Of the two strokes on the body, gold of 7 lies over the rim colour of 12 and
  // leaves 2.5 of it visible on each side.
  return (
    [70, 150, 400, 470]
      .map((x, i) => place(x, 6 + (i % 2) * 8, i % 2 ? coins.gold() : ingot(), 0.84, i * 14 - 20))
      .join('') +
    path(body, { fill: face }) +
    clipped(
      body,
      rays(300, 290, 640, 26, PALE_GOLD, 0.16) +
        path(flap, { fill: light(RED, 0.12) }) +
        line('M0,250 Q300,400 600,250', colours.gold, 6) +
        sparks('envelope', 24, 30, 90, 540, 360, PALE_GOLD),
    ) +
    path(body, { stroke: colours.rim, width: 12 }) +
    path(body, { stroke: colours.gold, width: 7 }) +
    lantern(66, 110, 0.8) +
    lantern(534, 110, 0.8) +
    stand({ hero: '玉面狐', x: 110, y: 470, height: 190, right: true }) +
    place(430, 356, chest('open'), 1.15) +
    glow(300, 290, 130, PALE_GOLD, 0.9) +
    blob(disc(300, 290, 76), '#f2b92e', { rim: 5 }) +
    path(roundRect(32, 466, 536, 408, 22), { fill: dark(RED, 0.62) }) +
    label('一元礼包', 300, 160, 'banner', { size: 92, width: 16, spacing: 4 })
  );
}

/**
 * For the large pictures, which stand outside the atlas and share one scale and room.
 */
const large = picturesAt('res/ui/', { scale: 1.5, room: 140 });
/**
 * For the small pieces that go into the atlas, with the defaults of picturesAt.
 */
const piece = picturesAt('xianshi/');

/** From cheap to dear. */
const CHEST_COLOURS = ['#3a9a4a', '#2f8a9a', '#2f6fc0', '#6a4ac0', '#a83aa0', '#e0862a', '#c8302a'];
/**
 * Ranks run from 0 to 6; a higher one finds no colour and hands undefined to chest. The level
 * packs use their index as rank, so up to seven have colours. The growth packs use twice their
 * index, 0, 2, 4 and 6, so that fewer packs still span the range, and a fifth would fall outside
 * it.
 */
const chestIcon = (rank: number) => place(2, 0, chest('closed', CHEST_COLOURS[rank]), 0.76);
/**
 * The radius of 13 is half the height of 26, which makes the ends fully round.
 */
const nameplate = (colour: string) => () => blob(roundRect(2, 2, 104, 26, 13), colour, { rim: 3 });

/**
 * The number of chest icons follows the tables of the packs, and their names follow the position
 * there, counted from 1. Reordering a table therefore changes which pack gets which chest, and for
 * growth packs also the star number written on it.
 */
export const entries: Entry[] = [
  {
    pictures: [
      large('guanyuxianshilibao_bg', W, 900, paradeGround('关羽', '威震华夏', '#2f7a4a', '#fff0b8')),
      large('lvbuxianshilibao_bg', W, 900, paradeGround('吕布', '天下无双', '#a02c2c', '#ffc070')),
      large('goumaishouchong_bg', 548, 104, plaque('#2a8a56')),
      large('goumaishouchong1_bg', 548, 104, plaque('#b0362a')),
      large('dengjihaoli_bg', W, 820, ascent('#4a44b0')),
      large('yangchenglibao_bg', W, 820, garden('#d8608a')),
      large('yiyuanlibao_bg', W, 900, envelope),
      large('tuijian_bg', W, 360, () => brocade(W, 360, '#b8642a', tray(82, '#b8642a'))),
      large('tuijian_dengji', W, 400, praise('等级豪礼', '南极仙翁', '#5a50c8')),
      large('tuijian_yangcheng', W, 400, praise('养成豪礼', '聂小倩', '#d8508a')),
      large('tuijian_cailiao', W, 400, praise('材料特惠', '赵公明', RED)),
    ],
  },
  {
    atlas: 'res/atlas/xianshi.atlas',
    pictures: [
      piece('tab', 88, 88, () => blob(roundRect(3, 3, 82, 82, 14), '#f0d8a0', { rim: 4 })),
      piece('tab_chosen', 104, 104, () => {
        // The inset of 7 makes room for the glow: its stroke of 13 reaches 6.5 outward and ends
        // half a unit inside the picture of 104.
        const rim = roundRect(7, 7, 90, 90, 18);
        // Two strokes and no fill, so the middle stays open. The narrow bright one lies on the
        // wide translucent one and leaves a soft band of 3 on either side.
        return path(rim, { stroke: '#ffb020', width: 13, alpha: 0.6 }) + path(rim, { stroke: '#fffbd0', width: 7 });
      }),
      piece('name', 108, 30, nameplate('#5a3a24')),
      piece('name_chosen', 108, 30, nameplate('#e0762a')),
      piece('halo', 200, 60, () => glow(100, 30, 100, '#ffd24a', 1, 30)),
      ...timedLevelPacks.map((_, index) => piece(`level${index + 1}`, 80, 80, () => chestIcon(index))),
      ...growthPacks.map(({ star }, index) =>
        piece(
          `growth${index + 1}`,
          80,
          80,
          () => chestIcon(index * 2) + label(`${star}星`, 40, 66, 'banner', { size: 32, width: 7 }),
        ),
      ),
    ],
  },
];
