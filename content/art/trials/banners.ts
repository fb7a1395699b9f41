/** The banners of the two hubs, and what hangs behind them. */
import { BANNER_HEIGHTS, type BannerHeight, chainsPicture, lockPlace } from '../../../client/ui/tables/banners';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { blob, circle, disc, faded, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { functions } from '../../tables/player/functions';
import { plainsBanners, trialBanners } from '../../tables/trial/trialHub';
import { flame } from '../artifacts/parts';
import { coins } from '../common/coins';
import { ingot, wisp } from '../common/tokens';
import { chest } from '../kit/chest';
import type { Entry, Picture } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, hall, lantern, roof, terrace } from '../scene/building';
import { airOf, cloud, crane, island, mountains, petals, pine, sparks, tree, waterfall } from '../scene/nature';
import { SCENE_HEIGHT, stand, vignette } from '../scene/summit';
import { crystals, framed, ground, pillar, plantedSword, veil } from './parts';

/**
 * A trial banner measures W by H. The tall banners and the chains keep this width and differ only
 * in height, so chains fit across either kind.
 */
const W = 600;
const H = 176;
const TALL = 720;

/**
 * Presets the size of a trial banner. The tall banner and the two backdrops pass their own width
 * and height after the three colours.
 */
const air = airOf(W, H);

/**
 * A scene is markup joined in painting order, later pieces over earlier ones, so the glow must
 * come before the chest and the loose ingots after it. The weight sits right of x 300, because the
 * veil and the words take the left. The hero's y of 240 lies below the 176 high banner; `framed`
 * cuts off what hangs over.
 */
const treasure = () =>
  air('#e8843a', '#ffc86a', '#fff0b8') +
  rays(400, 120, 320, 20, '#fffbe0', 0.3) +
  mountains('treasure', W, 150, 110, '#c8703a', '#f4c07a') +
  ground(W, 146, '#c8923c') +
  crystals(318, 158, 0.6, '#ffd24a') +
  glow(392, 110, 90, '#fff0a0', 0.9) +
  place(336, 56, chest('open'), 1.14) +
  stand({ hero: '赵公明', x: 516, y: 240, height: 196 }) +
  place(316, 132, ingot(), 0.42) +
  place(420, 134, ingot(), 0.42) +
  place(346, 30, coins.gold(), 0.24, -14) +
  place(414, 22, coins.gem(), 0.28, 12) +
  sparks('treasure', 14, 300, 10, 290, 130, '#fff6c0');

/**
 * The three terraces are stacked by their heights: the lowest stands at 170 and is 26 high, so the
 * next stands at 144, and 144 - 22 gives 122 for the third. Whoever changes one height must move
 * the tiers and crystals above it.
 */
const spiritTerrace = () =>
  air('#16205a', '#3a5ac0', '#9ad4f4') +
  sparks('spirit', 26, 180, 6, 410, 100, '#d8f0ff') +
  glow(380, 70, 130, '#9ae4ff', 0.9) +
  circle(380, 72, 56, { stroke: '#d8f6ff', width: 3, alpha: 0.8 }) +
  path(disc(380, 72, 46), { stroke: '#d8f6ff', width: 5, dash: '12 8', alpha: 0.7 }) +
  terrace(380, 170, 200, 26, 60, '#b8c8e8') +
  terrace(380, 144, 140, 22, 48, '#c8d8f4') +
  terrace(380, 122, 84, 18, 36, '#dce8ff') +
  crystals(380, 102, 0.62, '#6adcff') +
  cloud(190, 140, 0.9, 0.8) +
  cloud(440, 136, 1, 0.8) +
  stand({ hero: '杨戬', x: 522, y: 232, height: 196 });

/**
 * The waterfall starts at 92 and is 84 high, so it ends exactly at the banner's lower edge, 176.
 * The island is painted after it and covers its upper end. The dotted path climbs from the lower
 * island to the upper one.
 */
const fairyland = () =>
  air('#38a0c8', '#9ce0d8', '#f0f8d0') +
  mountains('fairyland', W, 176, 130, '#5ab0a8', '#c8f0dc') +
  waterfall(392, 92, 16, 84) +
  island(410, 90, 116) +
  hall(410, 88, 52, 1, { floor: 30, terrace: 6 }).drawing +
  island(308, 134, 84) +
  tree(304, 134, 0.42, '#ff9ab8', 'fairyland') +
  path('M334,130 Q366,128 366,96', { stroke: '#fff0b8', width: 5, dash: '2 10' }) +
  crane(330, 36, 0.6) +
  cloud(330, 146, 0.9) +
  stand({ hero: '何仙姑', x: 526, y: 232, height: 196 }) +
  petals('fairyland', 18, 270, 10, 320, 150);

/**
 * `hall` returns an object, so its `drawing` must be picked out before it can be joined to the
 * other markup.
 */
const hallOfSouls = () =>
  air('#3a0c18', '#a82c22', '#ffa04a') +
  rays(384, 120, 300, 18, '#ffd08a', 0.2) +
  mountains('souls', W, 164, 100, '#5a1820', '#a8442c') +
  hall(384, 168, 124, 2, { wall: '#7a1c1c', roof: '#d89a2a', floor: 44, terrace: 16 }).drawing +
  banner(296, 176, 0.8, '#c8382c', true) +
  stand({ hero: '吕布', x: 526, y: 236, height: 200 }) +
  sparks('souls', 22, 250, 10, 340, 160, '#ffb45a');

/**
 * The pillars stand 50 to either side of the gate's middle at 384. Their tops reach 164 - 112 =
 * 52, just above the roof's base at 56, so the roof has to be painted after them to hide the join.
 */
const ruins = () =>
  air('#1c1440', '#4a3a8c', '#5ac0b0') +
  mountains('ruins', W, 156, 110, '#2c2460', '#3a7a8c') +
  glow(384, 104, 96, '#6af0d0', 0.95) +
  ground(W, 154, '#3a6a68') +
  path(disc(384, 106, 34, 46), { fill: '#c8fff0', alpha: 0.75 }) +
  line('M384,106 q10,-8 2,-16 q-20,-6 -22,16 q4,28 28,22 q20,-14 10,-44', '#2aa890', 3.5) +
  pillar(334, 164, 112, '#9a9cb4') +
  pillar(434, 164, 112, '#9a9cb4') +
  roof(384, 56, 124, 22, '#4a6a7a') +
  place(288, 70, wisp('#7af0d8'), 0.3) +
  stand({ hero: '赵云', x: 528, y: 234, height: 200 }) +
  sparks('ruins', 16, 260, 20, 330, 140, '#9affe0');

/**
 * Keyed by the `modular` of a banner's row. A row whose number has no entry here makes `trial`
 * throw, though not before that banner is drawn.
 */
const TRIALS: Readonly<Record<number, readonly [scene: () => string, colour: string, motto: string]>> = {
  [FuncModule.TYPE_日常副本]: [treasure, '#8a3c0c', '日日修行，资源满仓'],
  [FuncModule.TYPE_神将试炼]: [spiritTerrace, '#1c2c7a', '连战不休，问鼎灵台'],
  [FuncModule.TYPE_过关斩将]: [fairyland, '#0c5a52', '十五重关，步步为营'],
  [FuncModule.TYPE_武魂殿]: [hallOfSouls, '#6a1010', '争夺神位，赢取道号'],
  [FuncModule.TYPE_千里走单骑]: [ruins, '#34206c', '一人一骑，独闯秘境'],
};

/** As the level-up announces it. */
const titleOf = (modular: number) => functions.find(10000 + modular)!.name;

/**
 * `modular` chooses the look from TRIALS and, raised by 10000, the row of `functions` that holds
 * the title.
 */
function trial(modular: number): string {
  const [scene, colour, motto] = TRIALS[modular]!;
  const stroke = dark(colour, 0.6);
  // The veil goes between scene and words, so that it dims the picture but not the letters. Its
  // opacity is 0.85 at the left edge, 0.51 at x 192.5 and 0 at x 350.
  return framed(
    W,
    H,
    scene() +
      veil(350, H, colour) +
      label(titleOf(modular), 28, 57, 'banner', { size: 46, width: 8, stroke, align: 'start', spacing: 2 }) +
      label(motto, 30, 85, 'art', { size: 18, width: 4, stroke, align: 'start' }),
  );
}

/** Two devils face each other under a red moon. */
const asuraField = (modular: number) =>
  framed(
    W,
    TALL,
    air('#1c0a1c', '#b8342a', '#ffb05a', W, 520) +
      rays(300, 290, 460, 22, '#ffb07a', 0.14) +
      glow(300, 290, 260, '#ff6a3a', 0.9) +
      circle(300, 290, 130, { fill: '#ffd0a0' }) +
      mountains('asura', W, 480, 190, '#4a1424', '#a03a30', 2) +
      hall(300, 484, 170, 3, { wall: '#5a1a24', roof: '#3a2440', floor: 54 }).drawing +
      ground(W, 484, '#6a3030') +
      banner(40, 500, 1.3, '#c8382c') +
      banner(560, 500, 1.3, '#6a3aa8', true) +
      glow(300, 580, 250, '#ff8a3a', 0.5, 70) +
      plantedSword(300, 590, 1.1) +
      flame(268, 596, 1) +
      flame(334, 598, 0.8) +
      stand({ hero: '阿修罗', x: 140, y: 610, height: 290, right: true }) +
      stand({ hero: '罗睺', x: 462, y: 610, height: 290 }) +
      sparks('asura', 40, 20, 120, W - 40, 480, '#ffb45a') +
      path(`M0,628 H${W} V${TALL} H0 Z`, { fill: '#1c0a10', alpha: 0.8 }) +
      line(`M0,628 H${W}`, colours.gold, 3) +
      label(titleOf(modular), W / 2, 112, 'banner', { size: 80, width: 14, spacing: 6 }),
  );

/**
 * The ranges are painted from the farthest, at 420, to the nearest, at 1180, so that each new one
 * overlaps the foot of the one before. The vignette comes last to shade the whole scene.
 */
const peaks = () =>
  air('#1c2458', '#4a6ab0', '#c8b8d8', 640, SCENE_HEIGHT) +
  sparks('peaks', 40, 0, 0, 640, 420, '#ffffff') +
  glow(320, 230, 300, '#a8d0ff', 0.6) +
  mountains('peaks1', 640, 420, 220, '#3a4a90', '#6a84c0') +
  cloud(-20, 220, 1.3, 0.5) +
  cloud(470, 250, 1.2, 0.5) +
  mountains('peaks2', 640, 800, 260, '#2c3a78', '#5a6aa8') +
  mountains('peaks3', 640, 1180, 260, '#202858', '#3a4480') +
  pine(20, 1200, 1.6) +
  lantern(56, 214, 1) +
  vignette(0.5);

const embers = () =>
  air('#180818', '#5a1a28', '#a8402a', 640, SCENE_HEIGHT) +
  glow(320, 230, 300, '#ff6a3a', 0.4) +
  mountains('embers1', 640, 420, 200, '#3a1020', '#5a1c28', 2) +
  mountains('embers2', 640, 1120, 260, '#24101c', '#4a1c22', 2) +
  sparks('embers', 70, 0, 80, 640, 1100, '#ff9a4a') +
  vignette(0.5);

/** Chains over a banner that is not open yet; they cross behind the lock, and fall steeper where there is room. */
function locked(height: BannerHeight): string {
  // A banner 720 high gets chains at 52 degrees, one 176 high gets 36.
  const fall = height > 400 ? 52 : 36;
  // The place comes from the client's own table, so the crossing of the chains moves along when
  // the lock is moved there.
  const { x, y } = lockPlace(height);
  // 81 links at steps of 17 run from -680 to 680 around the lock, longer than the banner is wide;
  // the clip below trims them. Even links are open rings 22 wide, odd ones flat bars 24 wide. Both
  // exceed the step, so neighbours overlap and the chain has no gaps.
  const chain = (turn: number) =>
    place(
      x,
      y,
      Array.from({ length: 81 }, (_, i) =>
        i % 2
          ? blob(roundRect((i - 40) * 17 - 12, -2.5, 24, 5, 2.5), '#a8a4b4', { rim: 3 })
          : path(roundRect((i - 40) * 17 - 11, -7, 22, 14, 7), { stroke: '#7a7688', width: 4 }),
      ).join(''),
      1,
      turn,
    );
  // `framed` draws its edge 6 from the border; the inset of 8 keeps shade and chains off that
  // frame.
  const inner = roundRect(8, 8, W - 16, height - 16, 11);
  // The dark film is painted first, so it dims the banner beneath but leaves the chains bright.
  // Opposite turns of the same chain make the cross.
  return clipped(inner, path(inner, { fill: '#140a18', alpha: 0.58 }) + faded(0.9, chain(fall) + chain(-fall)));
}

/**
 * `draw` is passed on as a function, so building the list of entries paints nothing yet.
 */
const painted = (address: string, height: number, draw: () => string): Picture => ({
  address,
  width: W,
  height,
  scale: 1.5,
  room: 200,
  draw,
});
const backdrop = (address: string, draw: () => string) => backdropAt(address, draw, { scale: 1 });

/**
 * Addresses come from the tables, one picture for each banner row. The chains are painted once per
 * height instead, so banners of equal height share them.
 */
export const entries: Entry[] = [
  {
    pictures: [
      ...trialBanners.rows.map(({ img, modular }) => painted(img, H, () => trial(modular))),
      ...plainsBanners.rows.map(({ img, modular }) => painted(img, TALL, () => asuraField(modular))),
      ...Object.values(BANNER_HEIGHTS).map((height) => painted(chainsPicture(height), height, () => locked(height))),
      backdrop('res/ui/shilian_bg.jpg', peaks),
      backdrop('res/ui/xiuluo_bg.jpg', embers),
    ],
  },
];
