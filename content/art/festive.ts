/** Large pictures of activities and contests: cards, panels, the tree that grows. */
import { dark, light } from '../draw/colour';
import { lookNamed } from '../draw/figure/looks';
import { whole } from '../draw/figure/views';
import { glow, rays } from '../draw/glow';
import { clipped, gradient } from '../draw/paint';
import { random } from '../draw/random';
import { blob, circle, disc, ellipse, line, path, place, roundRect } from '../draw/shape';
import { label } from '../draw/text';
import { button, buttonColours } from './buttons';
import { coins } from './coins';
import { badge } from './common/badge';
import { ribbon } from './frames';
import type { Entry, Picture } from './picture';
import { stone, tree } from './scene/nature';
import { ingot, tablet } from './tokens';

/**
 * Draws the large pictures for offers, week cards, contest placings and the growing tree, and
 * gathers them in one entry. A picture here is a record of address, size and a draw function, all
 * at scale 1.5, so the markup is only built when draw is called. The drawing functions return
 * strings that are joined, and a later string lies over an earlier one. The offer panel and the
 * week cards share brocade as their ground; the placings, the tree and the can stand without it.
 */
const ui = (name: string, width: number, height: number, draw: () => string, room?: number): Picture => ({
  address: `res/ui/${name}.png`,
  width,
  height,
  scale: 1.5,
  room,
  draw,
});

/** A framed ground of brocade with light from the middle of its upper half. */
export function brocade(w: number, h: number, colour: string, inside = ''): string {
  // The same outline serves as fill, as clip and as border, so the rays and whatever is handed in
  // as inside end exactly where the border runs.
  const shape = roundRect(10, 10, w - 20, h - 20, 22);
  const face = gradient([
    [0, light(colour, 0.24)],
    [0.45, colour],
    [1, dark(colour, 0.5)],
  ]);
  // The order matters: dark rim, gold, face, clipped contents, then the two border lines. The
  // brown line is 4 wide and centred on the clip edge, covering 8 to 12 from the side, so it hides
  // the cut. The pale line at 6 lies on the gold, which shows between 4 and 10.
  return (
    path(roundRect(1, 1, w - 2, h - 2, 30), { fill: '#2a1408' }) +
    path(roundRect(4, 4, w - 8, h - 8, 27), { fill: '#c8862a' }) +
    path(shape, { fill: face }) +
    clipped(shape, rays(w / 2, h * 0.36, Math.max(w, h), 22, '#fff0c0', 0.14) + inside) +
    path(shape, { stroke: '#5a2a08', width: 4 }) +
    path(roundRect(6, 6, w - 12, h - 12, 25), { stroke: '#ffe9a0', width: 2.4 })
  );
}

/**
 * The wanted height is divided by 480 to get the scale, so 400 gives about 0.83. With right set,
 * only the first factor turns negative, which mirrors the figure sideways; the last one stays
 * positive and keeps it upright.
 */
const hero = (name: string, x: number, y: number, height: number, right = false) =>
  place(x, y, whole(lookNamed(name)), (right ? -height : height) / 480, 0, height / 480);

/**
 * Returns a function, so the result can be handed to ui as its draw. The glow goes into brocade
 * and is clipped by it, while the tablet and the text are added afterwards and lie on top
 * unclipped.
 */
const weekCard = (text: string, sign: string, colour: string) => () =>
  brocade(200, 280, colour, glow(100, 112, 90, '#ffe27a', 0.9)) +
  place(40, 44, tablet(sign, colour), 1.2) +
  label(text, 100, 244, 'title', { size: 32, width: 6, stroke: dark(colour, 0.75) });

/**
 * Letter fill and outline are both derived from the one colour, so a placing needs only its text
 * and that colour.
 */
const placing = (text: string, colour: string) => () =>
  place(4, 6, badge('laurels-trophy', colour, 60)) +
  label(text, 116, 50, 'banner', { size: 40, width: 8, fill: light(colour, 0.72), stroke: dark(colour, 0.72) });

/** The spirit tree: a sprout, then more leaves, at last full of crystals. */
function spiritTree(stage: number): string {
  // The generator is made anew in each call, and every crystal takes two numbers from it, first
  // for x and then for y. Another call to next() in between would move the crystals that follow.
  const next = random('spirit');
  // Stage 1 gives 0.8 and stage 5 gives 2. Stage 0 draws the sprout at a fixed scale instead.
  const size = 0.5 + stage * 0.3;
  // Stages 0 to 2 bear nothing; stages 3, 4 and 5 bear 4, 8 and 12 crystals. Positions are
  // measured from the foot of the trunk at 210,366 and grow with size, so the crystals stay in the
  // crown.
  const fruit = Array.from({ length: Math.max(0, stage - 2) * 4 }, () => {
    const x = 210 + (next() - 0.5) * 96 * size;
    const y = 366 - (84 + next() * 66) * size;
    return (
      glow(x, y, 15, '#8affc0', 0.8) + place(x, y, blob('M0,-11 L8,-2 L0,12 L-8,-2 Z', '#5ee0a8', { rim: 3, top: 0.6 }))
    );
  });
  // Drawn around its own foot at 0,0, so that it can be set on the soil and scaled without
  // drifting.
  const sprout =
    blob('M-5,0 Q0,-30 -3,-56 h7 Q8,-28 6,0 Z', '#6a9a3a', { rim: 3.6 }) +
    blob(['M0,-52 Q-44,-76 -58,-46 Q-30,-34 0,-52 Z', 'M2,-54 Q34,-96 62,-72 Q40,-46 2,-54 Z'], '#8ad84a', {
      rim: 4,
      top: 0.4,
    });
  // Painted from back to front, with the fruit last so that the leaves don't hide it. The glow
  // strengthens from 0.4 at stage 0 to 0.75 at stage 5, and the leaves change colour from stage 4
  // on.
  return (
    glow(210, 240, 190, '#b8ffd0', 0.4 + stage * 0.07) +
    ellipse(210, 380, 168, 28, { fill: '#1c3a24', alpha: 0.3 }) +
    blob('M52,372 Q90,330 210,330 Q330,330 368,372 Q210,414 52,372 Z', '#7ab04a', { rim: 5, top: 0.4 }) +
    blob('M140,362 Q210,338 280,362 Q210,384 140,362 Z', '#8a5a34', { rim: 4 }) +
    stone(92, 378, 38) +
    stone(330, 380, 30) +
    (stage === 0 ? place(210, 364, sprout, 1.1) : tree(210, 366, size, stage > 3 ? '#5ec88a' : '#8ad05a', 'spirit')) +
    fruit.join('')
  );
}

/**
 * Only the can stands inside the rotated group; the drops are added outside it and so fall upright
 * while the can tilts by 24 degrees towards its spout. The handle is the same line twice, 17 wide
 * in dark and 10 in blue, which leaves a rim of 3.5 on both sides.
 */
const wateringCan = (pouring: boolean) =>
  `<g transform="rotate(${pouring ? -24 : 0} 90 90)">${
    line('M128,60 Q176,70 160,120 Q150,140 128,136', dark('#3a9ac8', 0.6), 17) +
    line('M128,60 Q176,70 160,120 Q150,140 128,136', '#3a9ac8', 10) +
    blob('M52,88 L14,40 L28,32 L66,66 Z', '#4ab0dc', { rim: 5 }) +
    blob(disc(20, 36, 17, 10), '#f0bd4e', { rim: 4.5 }) +
    blob('M50,52 H134 Q140,100 130,146 Q92,158 54,146 Q44,100 50,52 Z', '#4ab0dc', {
      rim: 6,
      lights: ['M58,56 h16 q-6,44 2,90 l-16,-3 q-10,-44 -2,-87 z'],
    }) +
    line('M50,66 H134 M52,132 H132', '#f0bd4e', 6) +
    circle(92, 98, 15, { fill: '#5ee0a8', stroke: '#0c4a36', width: 4 })
  }</g>` +
  (pouring
    ? [0, 1, 2, 3]
        .map((i) => blob(`M${2 + i * 12},${92 + i * 6} q9,12 0,20 q-9,-8 0,-20 z`, '#a8e8ff', { rim: 2.8 }))
        .join('')
    : '');

/**
 * Names of the tree count from one and stages from zero: stage 0 becomes huoyue1_bg and stage 5
 * huoyue6_bg, which leaves 7 and 8 for the can at rest and pouring. In the first panel the heroes
 * are passed as inside and clipped by the brocade, while the ribbon is placed over its frame.
 */
export const festivePictures: readonly Picture[] = [
  // The festive panel behind offers and the choice of a name
  ui(
    'chaozhishouchong_bg',
    600,
    760,
    () =>
      brocade(
        600,
        760,
        '#b02c24',
        glow(300, 260, 260, '#ffd88a', 0.7) + hero('貂蝉', 440, 500, 400) + hero('哪吒', 170, 500, 330, true),
      ) + place(150, 0, ribbon(300)),
  ),
  ui(
    'chaozhishouchong_bg_x',
    600,
    160,
    () =>
      glow(300, 120, 280, '#ffd24a', 0.7, 60) +
      [40, 120, 210, 300, 390, 470]
        .map((x, i) => place(x, 60 + (i % 2) * 16, i % 2 ? ingot() : coins.gem(), 0.86))
        .join(''),
  ),

  ui('zk_zhaomuzhouka', 200, 280, weekCard('召唤周卡', '召', '#2f8a9a')),
  ui('zk_zhaojiangzhouka', 200, 280, weekCard('点将周卡', '将', '#a83a2e')),
  ui('zk_xiyoucailiao', 200, 280, weekCard('珍材周卡', '珍', '#7a4ac0')),

  ui('guanjun', 180, 72, placing('冠军', '#f2b92e')),
  ui('yajun', 180, 72, placing('亚军', '#a8bccc')),
  ui('siqiang', 180, 72, placing('四强', '#d08a4a')),
  ui('baqiang', 180, 72, placing('八强', '#5a8ac0')),

  ...[0, 1, 2, 3, 4, 5].map((stage) => ui(`huoyue${stage + 1}_bg`, 420, 420, () => spiritTree(stage))),
  ui('huoyue7_bg', 190, 180, () => wateringCan(false)),
  ui('huoyue8_bg', 190, 180, () => wateringCan(true)),

  ...[1, 2, 3].map((times) =>
    ui(`touzhu_beishu${times}`, 120, 90, () => label(`1.${times}倍`, 60, 66, 'banner', { size: 44, width: 9 })),
  ),
  ui('xinshou_tiaoguo', 130, 56, () => button(130, 56, buttonColours.wood) + label('跳过', 65, 35, 'smallButton')),
];

/**
 * No atlas is named here; the pictures carry full addresses under res/ui.
 */
export const entries: Entry[] = [{ pictures: festivePictures }];
