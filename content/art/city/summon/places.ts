/** Where heroes are called: a place for each pool, and the height among the stars on which a rare one appears. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, rect, roundRect } from '../../../draw/shape';
import { curl, dragonHead, flame, GOLD, gem, gilt, mirrored, solid, tassel } from '../../artifacts/parts';
import { bamboo, billow, crystals } from '../../campaign/lands/wayside';
import { hall, lantern, lanternRope } from '../../scene/building';
import { cloud, crane, haze, island, lotus, mountains, petals, sky, sparks, tree } from '../../scene/nature';
import { SCENE_HEIGHT, stand, vignette } from '../../scene/summit';

/**
 * Many places below are written out for this width, such as the guests at 94 and 546, so changing
 * it alone would leave the scenes lopsided.
 */
const W = 640;
/** In the pictures: the middle of the wheel, and of the dais under it. The reveal has its dais lower. */
const [WHEEL, DAIS, HIGH_DAIS] = [462, 712, 832];

/** A round stage in two tiers; 0,0 is the middle of its top. */
function dais(stone: string, jewel: string): string {
  // y is the middle of the tier's top and half its radius across. Everything is laid out about x
  // 0, so the whole stage can be set down with place.
  const tier = (y: number, half: number, height: number, colour: string) => {
    // The one number that sets how flat the stage looks: a half of 222 gives 57.72. Wall, top and
    // rim all take it from here.
    const depth = half * 0.26;
    // Gives the middle of the wall's height on the curved front, so that the ornaments follow the
    // curve. On the upper tier 0.8 gives about 47.6 and 0 gives 70.7. across must stay between -1
    // and 1, or the root is not a number.
    const onFront = (across: number) => y + depth * Math.sqrt(1 - across ** 2) + height / 2;
    // The top is drawn after the wall and its curls and closes the wall's upper edge; the gem
    // comes last, 2 below the middle of the front.
    return (
      solid(`M${-half},${y} v${height} a${half},${depth} 0 0 0 ${2 * half},0 v${-height} Z`, dark(colour, 0.3)) +
      [-0.8, -0.55, -0.28, 0.28, 0.55, 0.8].map((at) => curl(at * half, onFront(at), 0.9, GOLD)).join('') +
      blob(disc(0, y, half, depth), colour, { rim: 4, top: 0.1 }) +
      edge(disc(0, y, half - 2, depth - 1), 4) +
      gem(0, onFront(0) + 2, 7, jewel)
    );
  };
  // The wider, lower tier has to come first, as the upper one stands on it. In front, the upper
  // wall ends near 84 and the lower top near 104, which leaves a step of about 20 in view.
  return tier(30, 286, 26, stone) + tier(0, 222, 26, stone) + ellipse(0, 0, 204, 52, { fill: dark(stone, 0.55) });
}

/** The buttons stand on calm, dark ground. */
const dusk = (from: number, colour: string) =>
  rect(0, from, W, SCENE_HEIGHT - from, {
    fill: gradient([
      [0, colour, 0],
      [0.3, colour, 0.78],
      [1, colour, 0.96],
    ]),
  });

/**
 * Odd rows are shifted by 80, nearly half the distance of 170, so that clouds cover the gaps of
 * the row behind. Each row is lower, larger and darker than the last and painted over it. In the
 * second row the second cloud lies at x 90, 106 below y, at size 1.7.
 */
const cloudSea = (y: number, colour: string) =>
  [0, 1, 2]
    .flatMap((row) =>
      [0, 1, 2, 3, 4].map((i) =>
        place(i * 170 - (row % 2) * 80, y + row * 84 + (i % 2) * 22, billow(dark(colour, row * 0.14)), 1.5 + row * 0.2),
      ),
    )
    .join('');

/**
 * Both stand 94 from their edge of the picture, in front of the dais and therefore drawn after it.
 * The scenes lay the dusk over them later, so the dark ground takes in their feet as well.
 */
const guests = (left: string, right: string) =>
  stand({ hero: left, x: 94, y: DAIS + 52, height: 215, right: true }) +
  stand({ hero: right, x: 546, y: DAIS + 52, height: 215 });

/**
 * Draw the right half with x counted from the middle of the page: what is at 196 appears at 516
 * and at 124.
 */
const both = (half: string) => place(W / 2, 0, mirrored(half));

/** A pond in a bamboo gorge, by moonlight. */
export const bambooGorge = () =>
  sky(W, SCENE_HEIGHT, [
    [0.1, '#0a2238'],
    [0.36, '#14506a'],
    [0.54, '#5ab4b0'],
  ]) +
  sparks('gorge', 50, 0, 140, W, 340, '#d8f6ff') +
  cloud(30, 300, 1.1, 0.3) +
  cloud(470, 250, 0.9, 0.25) +
  mountains('gorge', W, 640, 210, '#1c5a70', '#5aa8a8') +
  mountains('near gorge', W, 690, 90, '#17505a', '#3a8a8a') +
  rect(0, 690, W, 600, {
    fill: gradient([
      [0, '#4ab0b0'],
      [0.4, '#12485a'],
    ]),
  }) +
  haze(W, 640, 100, '#c8f4ec', 0.5) +
  crane(430, 262, 0.8) +
  crane(480, 290, 0.55) +
  both([318, 286, 252].map((x, i) => place(x, 730 - i * 10, bamboo(i), 2.5 - i * 0.55)).join('')) +
  both(place(196, 684, crystals('#6ae0f0'), 0.75)) +
  place(W / 2, DAIS, dais('#7fa8a8', '#3ad0f0')) +
  guests('花木兰', '韩湘子') +
  [50, 170, 480, 596].map((x, i) => lotus(x, 836 + (i % 3 ? 22 : 0), 1.5, i % 3 === 0)).join('') +
  sparks('fireflies', 22, 20, 480, 600, 260, '#d8ff9a') +
  dusk(780, '#061c28') +
  vignette(0.35);

/**
 * Meant for both, so x counts from the middle of the page: the shaft shows at 582 to 632 and at 8
 * to 58. The four slanting bands, 80 apart, overshoot the shaft on both sides, and drawn inside it
 * they look like a body wound round it. The head and the golden capital come after and lie on top.
 */
const dragonColumn = () =>
  blob('M262,760 V250 H312 V760 Z', '#b02a24', {
    lights: ['M268,250 h9 V760 h-9 Z'],
    inside: [400, 480, 560, 640].map((y) => edge(`M254,${y + 30} Q290,${y + 24} 320,${y - 14}`, 13)).join(''),
  }) +
  gilt(roundRect(250, 232, 74, 26, 8)) +
  place(276, 396, dragonHead(GOLD), -1.25) +
  flame(287, 234, 0.9) +
  tassel(252, 256, 56);

/** Before the palace of heaven, above the clouds. */
export const heavenlyCourt = () =>
  sky(W, SCENE_HEIGHT, [
    [0.1, '#22103c'],
    [0.34, '#5a1c50'],
    [0.48, '#b8483c'],
    [0.56, '#ffc060'],
  ]) +
  rays(W / 2, WHEEL, 640, 28, '#ffd98a', 0.13) +
  sparks('court', 44, 0, 130, W, 380, '#ffe9a0') +
  both(hall(176, 650, 96, 3, { roof: '#c8902c', floor: 40 }).drawing) +
  hall(W / 2, 672, 190, 1, { roof: '#e0a830' }).drawing +
  haze(W, 470, 330, '#c8583c', 0.55) +
  cloudSea(700, '#ffd8a8') +
  both(dragonColumn()) +
  place(W / 2, DAIS, dais('#a8403c', '#ffd24a')) +
  guests('嫦娥', '杨戬') +
  dusk(780, '#240a22') +
  vignette(0.35);

/** The garden in which friends swear their oath. */
export const peachGarden = () =>
  sky(W, SCENE_HEIGHT, [
    [0.1, '#241a50'],
    [0.36, '#623a84'],
    [0.53, '#f29aa8'],
  ]) +
  sparks('garden', 30, 0, 130, W, 280, '#fff0f6') +
  mountains('garden', W, 650, 150, '#6a4a94', '#d890b0') +
  path(`M0,670 Q${W / 2},630 ${W},670 V${SCENE_HEIGHT} H0 Z`, {
    fill: gradient([
      [0, '#7aa860'],
      [0.35, '#2c5448'],
    ]),
  }) +
  [150, 230, 410, 490].map((x, i) => tree(x, 664, i % 3 ? 0.5 : 0.75, '#e88ab0', `far${i}`)).join('') +
  haze(W, 590, 110, '#ffd0dc', 0.4) +
  tree(14, 720, 2.1, '#ff9ec0', 'left') +
  tree(630, 720, 2.2, '#ffb0cc', 'right') +
  lanternRope(-10, 190, W / 2, 170, 4, 0.7) +
  lanternRope(W / 2, 170, W + 10, 190, 4, 0.7) +
  both(glow(186, 540, 60, '#ffb04a', 0.6) + lantern(186, 510, 0.9)) +
  place(W / 2, DAIS, dais('#b094a8', '#ff6a9a')) +
  guests('关羽', '张飞') +
  petals('garden', 60, 0, 220, W, 640) +
  dusk(780, '#1e1030') +
  vignette(0.35);

/**
 * One list for each figure, in points of the picture. The line follows the order of the stars and
 * does not close, so a new star belongs between its neighbours. The middle, from 146 to 520, is
 * left free.
 */
const STARS: readonly (readonly [x: number, y: number])[][] = [
  [
    [36, 330],
    [74, 296],
    [118, 306],
    [146, 270],
    [128, 222],
    [70, 214],
  ],
  [
    [520, 250],
    [566, 284],
    [604, 262],
    [590, 346],
    [546, 372],
  ],
];

/**
 * Joined as text, the pairs give a path such as M36,330 L74,296. The stars come after the line and
 * cover its joints.
 */
const constellations = () =>
  STARS.map(
    (points) =>
      line(`M${points.join(' L')}`, '#b8c4ff', 1.5, 0.4) +
      points.map(([x, y]) => glow(x, y, 12, '#c8d4ff', 0.8) + circle(x, y, 2.4, { fill: '#fff' })).join(''),
  ).join('');

/**
 * Drawn for both, so 262 puts the isles at 582 and 58. The hall stands 4 above the isle's own y.
 * hall returns more than the picture, hence .drawing.
 */
const farIsle = () =>
  island(262, 700, 130, '#6a6ab8', '#3c3470') +
  hall(262, 696, 54, 2, { wall: '#6a3a78', roof: '#4a5aa8', floor: 28 }).drawing;

/**
 * The foot stands at 876, just above the 890 where the dusk of this scene begins. The bowl comes
 * last, since the flame starts at -84, inside it, and has to seem to rise out of it.
 */
const brazier = () =>
  place(
    252,
    HIGH_DAIS + 44,
    glow(0, -110, 80, '#8ab4ff', 0.6) +
      gilt('M-18,0 L-6,-14 V-72 H6 V-14 L18,0 Z') +
      flame(0, -84, 0.75, '#6aa8ff') +
      gilt('M-24,-88 H24 Q22,-66 0,-66 Q-22,-66 -24,-88 Z'),
  );

/** It is dark and cool: the colour comes with the hero's own light. */
export const starHeight = () =>
  sky(W, SCENE_HEIGHT, [
    [0, '#090822'],
    [0.35, '#1a1650'],
    [0.62, '#44308a'],
    [0.7, '#6a4aa8'],
  ]) +
  place(
    W / 2,
    420,
    glow(0, 0, 520, '#5a6ae0', 0.4, 130) + sparks('river', 90, -420, -70, 840, 140, '#c8d4ff'),
    1,
    -32,
  ) +
  sparks('height', 70, 0, 0, W, 760, light('#8a9aff', 0.6)) +
  constellations() +
  both(farIsle()) +
  haze(W, 560, 380, '#4a3490', 0.6) +
  cloudSea(840, '#8a78cc') +
  place(W / 2, HIGH_DAIS, dais('#54489a', '#8ad8ff')) +
  both(brazier()) +
  dusk(890, '#0c0826') +
  vignette(0.5);
