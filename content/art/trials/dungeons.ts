/** The five themes of the daily dungeon, and the badges of its difficulties. */
import { colours, dark, light, qualities } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, edge, ellipse, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { dungeonStages } from '../../tables/trial/dungeons';
import { flame } from '../artifacts/parts';
import { coins } from '../common/coins';
import { ingot, soulJade, tablet, wisp } from '../common/tokens';
import { chest } from '../kit/chest';
import { star } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { banner, roof, storey } from '../scene/building';
import { cloud, crane, lotus, mountains, pine, sky, sparks, stone, waterfall } from '../scene/nature';
import { stand } from '../scene/summit';
import { caveRoof, crystals, framed, ground, plantedSword, veil } from './parts';

const W = 548;
const H = 200;

/**
 * The lower colour is reached at 0.85 of the height, which is 170 of 200, about where the scenes
 * begin their ground.
 */
const air = (top: string, foot: string) =>
  sky(W, H, [
    [0, top],
    [0.85, foot],
  ]);

/**
 * The loot lies in front of the chest because it is painted later. Positions 0 and 3 become ingots
 * and 1 and 2 coins, since `i % 3` is 0 for the first pair; odd positions lie 8 lower.
 */
const mine = () =>
  air('#3a1c10', '#c8802c') +
  glow(360, 120, 210, '#ffd24a', 0.9) +
  mountains('mine', W, 170, 90, '#6a3a1c', '#a8682c', 3) +
  caveRoof(W, '#5a3420') +
  ground(W, 160, '#8a5a2c') +
  crystals(262, 176, 0.8, '#ffc83a') +
  crystals(486, 184, 1.05, '#ffb02a') +
  crystals(200, 170, 0.4, '#ffd86a') +
  place(306, 66, chest('open'), 1.26) +
  [286, 318, 408, 436].map((x, i) => place(x, 160 + (i % 2) * 8, i % 3 ? coins.gold() : ingot(), 0.32)).join('') +
  sparks('mine', 20, 200, 40, 330, 130, '#fff0a0');

/**
 * The waterfall ends at 40 + 126 = 166, below the water line at 156. The water is painted
 * afterwards and hides that end. The stone likewise precedes the figure who stands on it.
 */
const spring = () =>
  air('#3a9cb8', '#d8f8e0') +
  mountains('spring', W, 150, 140, '#3a8c84', '#b0e8d0') +
  waterfall(268, 40, 30, 126) +
  ground(W, 156, '#4ac0c0') +
  cloud(220, 132, 0.7) +
  pine(506, 176, 0.9, true) +
  glow(386, 96, 100, '#e8ffd8', 0.9) +
  stone(386, 196, 96, '#8aa89c') +
  stand({ hero: '太乙真人', x: 386, y: 166, height: 140 }) +
  lotus(290, 182, 0.9) +
  lotus(468, 186, 0.8) +
  crane(200, 110, 0.6) +
  sparks('spring', 14, 300, 20, 180, 130, '#c8ffd8');

/**
 * The storey stands at 150 and is 64 high, which puts the roof at 86. The middle hero comes last,
 * lower and larger than the other two, and so stands in front.
 */
const drillGround = () =>
  air('#c8503a', '#ffd8a0') +
  rays(380, 130, 300, 18, '#fff0c8', 0.22) +
  mountains('drill', W, 150, 100, '#a85048', '#e8a880') +
  storey(380, 150, 190, 64, '#b53c2c', true) +
  roof(380, 86, 204, 36, '#3f5a9c') +
  ground(W, 150, '#b89a78') +
  banner(232, 170, 0.9, '#2f5fa8', true) +
  stand({ hero: '花木兰', x: 290, y: 190, height: 122, right: true }) +
  stand({ hero: '张飞', x: 474, y: 190, height: 126 }) +
  stand({ hero: '关羽', x: 382, y: 200, height: 146 });

/**
 * The small swords vary by position, not by chance: sizes cycle through 0.5, 0.66 and 0.82, and
 * the turns come out as -18, -1, 16, -3, 14 and -5. The stone is painted after the great sword to
 * cover the point where it enters the ground.
 */
const swordGrave = () =>
  air('#1c1430', '#d8582a') +
  mountains('swords', W, 160, 120, '#3a2038', '#a8402c', 3) +
  rays(376, 100, 240, 16, '#ffd08a', 0.22) +
  glow(376, 100, 110, '#ffb45a', 0.9) +
  ground(W, 162, '#5a3a40') +
  [236, 276, 312, 444, 484, 518]
    .map((x, i) => plantedSword(x, 174 + (i % 3) * 6, 0.5 + (i % 3) * 0.16, ((i * 17) % 36) - 18, '#a8a8c0'))
    .join('') +
  plantedSword(376, 168, 1.22, 0, '#e8f6ff') +
  stone(376, 192, 84, '#6a5a68') +
  flame(330, 192, 0.9) +
  flame(424, 192, 1) +
  sparks('swords', 24, 220, 20, 310, 160, '#ffb45a');

const jadeGrotto = () =>
  air('#1c1448', '#6a4ac0') +
  glow(372, 100, 170, '#c88aff', 0.9) +
  caveRoof(W, '#34286c') +
  ground(W, 162, '#3c3480') +
  ellipse(372, 178, 96, 13, { fill: '#9af0e0', alpha: 0.7 }) +
  crystals(250, 186, 0.85, '#5ae0b8') +
  crystals(492, 188, 1, '#b87aff') +
  place(312, 42, soulJade(6, '#b05aff'), 1.2) +
  place(272, 52, wisp('#8af0ff'), 0.34) +
  place(440, 76, wisp('#ffb0f0'), 0.28) +
  sparks('grotto', 22, 200, 40, 330, 130, '#e0c8ff');

/**
 * The order matters: the position in this list decides which dungeon a theme belongs to. Icons are
 * functions called without arguments, so those that need some are wrapped.
 */
const THEMES: readonly (readonly [scene: () => string, icon: () => string, colour: string, motto: string])[] = [
  [mine, ingot, '#5a2c0c', '深入矿脉，开采灵石'],
  [spring, coins.exp, '#0c4a48', '灵泉静修，增进修为'],
  [drillGround, () => tablet('将', '#c8402c'), '#6a1c14', '校场演武，收集英雄碎片'],
  [swordGrave, () => plantedSword(22, 88, 0.82, 36), '#2c1428', '剑冢寻宝，获取神器材料'],
  [jadeGrotto, () => soulJade(4, '#b05aff'), '#24185a', '幽窟探秘，寻得魂玉'],
];

const themes = THEMES.map(([scene, icon, colour, motto], index) => {
  // The first theme reads row 101, the fifth row 501. The row's addresses are read at once below,
  // so a missing row would fail while the module loads and not when a picture is drawn.
  const row = dungeonStages.find((index + 1) * 100 + 1)!;
  // `as const` keeps `align` the literal 'start'; otherwise it would widen to any string when
  // spread into the label's options.
  const words = { stroke: dark(colour, 0.6), align: 'start' } as const;
  const draw = () =>
    framed(
      W,
      H,
      scene() +
        veil(290, H, colour, 0.8) +
        label(row.name, 22, 72, 'banner', { ...words, size: 48, width: 8 }) +
        label(motto, 24, 104, 'art', { ...words, size: 18, width: 4 }),
    );
  // At 0.64 a drawing 100 wide becomes 64, which with 2 free on each side fills the 68 of the
  // icon. `satisfies` checks both pictures yet keeps the two keys known to `entries`.
  return {
    picture: { address: row.picture, width: W, height: H, scale: 1.5, room: 200, draw },
    icon: { address: row.icon, width: 68, height: 68, draw: () => place(2, 2, icon(), 0.64) },
  } satisfies Record<string, Picture>;
});

const SHIELD = 'M48,6 Q66,16 84,14 Q88,66 48,88 Q8,66 12,14 Q30,16 48,6 Z';

/** A shield with a star for each grade, and a band for its word. */
function badge(grade: number): string {
  // Grades count from 1, and the grade itself is the index into `qualities`.
  const colour = qualities[grade]!;
  const stars = Array.from({ length: grade }, (_, i) => {
    // Stars stand evenly on a ring. An odd grade starts at the top; an even one is shifted by half
    // a step, so two stars stand side by side and four form an upright square. A single star needs
    // no ring.
    const turn = grade === 1 ? 0 : (i / grade) * 2 * Math.PI + (grade % 2 ? 0 : Math.PI / grade);
    // From grade 2 to 5 the ring widens from 10 to 13, while the stars shrink from 12.6 to 7.5, so
    // that they share the same disc.
    const reach = grade === 1 ? 0 : 8 + grade;
    // The cosine is subtracted because y grows downwards, which puts turn 0 at the top.
    return star(48 + Math.sin(turn) * reach, 36 - Math.cos(turn) * reach, 16 - grade * 1.7);
  });
  // The band comes last, since it lies across the lower shield from 59 to 85. It is left blank
  // here.
  return (
    blob(SHIELD, colour, { rim: 6, top: 0.4 }) +
    edge(SHIELD, 3) +
    circle(48, 36, 22, { fill: dark(colour, 0.5), alpha: 0.6 }) +
    path(disc(48, 36, 22), { stroke: light(colour, 0.5), width: 1.6 }) +
    stars.join('') +
    blob('M3,59 H93 L87,72 L93,85 H3 L9,72 Z', dark(colour, 0.25), { rim: 3.5, rimColour: colours.rim })
  );
}

const badges = [1, 2, 3, 4, 5].map(
  (grade): Picture => ({
    address: `view_assets/dungeon/grade_${grade}.png`,
    width: 96,
    height: 92,
    draw: () => badge(grade),
  }),
);

/**
 * The wide pictures stay outside the atlas; icons and badges go into it together.
 */
export const entries: Entry[] = [
  { pictures: themes.map(({ picture }) => picture) },
  { atlas: 'res/atlas/view_assets/dungeon.atlas', pictures: [...themes.map(({ icon }) => icon), ...badges] },
];
