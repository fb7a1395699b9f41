/** What the buttons of the menu bar show, 100 x 100 each. */
import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { blob, disc, line, path } from '../../draw/shape';
import { label } from '../../draw/text';

/** A little curved roof with a golden eaves line; x is its middle, y its lower edge. */
const roof = (x: number, y: number, w: number, h: number, colour: string) =>
  blob(
    `M${x - w / 2 - 10},${y} Q${x - w / 2 + 4},${y - 3} ${x - w * 0.24},${y - h} H${x + w * 0.24} ` +
      `Q${x + w / 2 - 4},${y - 3} ${x + w / 2 + 10},${y} Q${x + w / 2 + 4},${y + 7} ${x + w / 2 - 4},${y + 7} ` +
      `H${x - w / 2 + 4} Q${x - w / 2 - 4},${y + 7} ${x - w / 2 - 10},${y} Z`,
    colour,
    { lights: [`M${x - w},${y - h} h${2 * w} v${h * 0.35} h${-2 * w} z`] },
  ) + line(`M${x - w / 2 - 7},${y + 1} Q${x},${y + 8} ${x + w / 2 + 7},${y + 1}`, colours.gold, 3);

/**
 * Kept outside menuIcons so that campaign can draw it twice. It stands upright about x = 50;
 * guard, grip and knob follow the blade, so the guard covers the blade's lower end.
 */
export const sword = () =>
  blob('M43,64 V18 L50,3 L57,18 V64 Z', '#dfe9f4', { lights: ['M44,6 h6 v60 h-6 z'], lightAlpha: 0.9 }) +
  blob('M30,62 Q50,70 70,62 L67,73 Q50,79 33,73 Z', colours.gold) +
  blob('M45,74 h10 v16 h-10 z', '#a8362a', { rim: 4 }) +
  blob(disc(50, 93, 6), colours.gold, { rim: 4 });

/**
 * x and y are the upper left corner of a pane 8 wide and 12 high.
 */
const windowAt = (x: number, y: number) =>
  path(`M${x},${y} h8 v12 h-8 z`, { fill: '#ffd97a', stroke: '#5a1f16', width: 2.5 });

/**
 * The keys are also the type from which the menu picks its icons, so a renamed key must be changed
 * there as well.
 */
export const menuIcons = {
  // Built from the ground up, each roof covering the top of the wall below it. The lower roof is
  // 74 wide plus 10 of eaves on each side, so it runs from 3 to 97, and its edge hangs to 54, over
  // the wall's top at 50.
  city: () =>
    blob('M12,82 H88 L92,95 H8 Z', '#cbbfae') +
    blob('M22,50 H78 V84 H22 Z', '#c4402e') +
    blob('M39,84 V67 Q50,55 61,67 V84 Z', '#5a1f16', { rim: 3.5 }) +
    line('M50,62 V84', colours.gold, 2) +
    windowAt(27, 60) +
    windowAt(66, 60) +
    roof(50, 47, 74, 20, '#2f8f7c') +
    blob('M36,28 h28 v-8 h-28 z', '#c4402e', { rim: 4 }) +
    roof(50, 20, 42, 14, '#2f8f7c') +
    blob(disc(50, 4, 5), colours.gold, { rim: 3.5 }),

  // The helmet follows the face because its rim covers the forehead. The plume rises to -4, above
  // the square, so the icon needs some room over it: the plain menu button puts that point at 10 -
  // 4 x 0.64 = 7.4.
  heroes: () =>
    blob('M20,92 Q16,40 50,34 Q84,40 80,92 Q66,84 66,66 H34 Q34,84 20,92 Z', '#c23a2a', {
      shades: ['M66,50 h20 v46 h-20 z'],
    }) +
    blob('M32,60 Q32,44 50,44 Q68,44 68,60 V70 Q68,84 50,88 Q32,84 32,70 Z', '#f6cfa4', { rim: 4 }) +
    line('M40,62 v5 M60,62 v5', '#3a1c1c', 5) +
    line('M45,76 q5,4 10,0', '#9a3a2a', 2.5) +
    blob('M20,58 Q18,18 50,14 Q82,18 80,58 L68,60 Q64,46 50,54 Q36,46 32,60 Z', colours.gold, {
      lights: ['M28,46 Q28,24 46,20 Q36,30 36,46 Z'],
      lightAlpha: 0.8,
    }) +
    blob('M50,18 Q42,-2 62,-4 Q56,4 62,12 Q58,18 50,18 Z', '#d8342a', { rim: 4 }) +
    blob(disc(50, 36, 6), '#36b083', { rim: 3 }),

  // The cord is drawn after body and neck, since it hides the seam where the two meet at 38.
  bag: () =>
    blob('M31,38 C4,54 6,94 50,94 C94,94 96,54 69,38 Z', '#8a4cc0', {
      rim: 5.5,
      lights: ['M20,60 q6,-14 16,-18 q-4,16 -6,34 z'],
      shades: ['M66,40 Q100,70 62,96 L94,96 V50 Z'],
    }) +
    blob('M33,38 L24,15 Q37,22 50,13 Q63,22 76,15 L67,38 Q50,45 33,38 Z', '#a968dc') +
    line('M31,39 Q50,47 69,39', dark(colours.gold, 0.6), 9) +
    line('M31,39 Q50,47 69,39', colours.gold, 6) +
    blob(disc(50, 68, 15), colours.gold, { rim: 4 }) +
    path('M45,63 h10 v10 h-10 z', { fill: '#8a4cc0', stroke: '#6b3f10', width: 2.5 }),

  // Two swords turned by 40 degrees either way about (50,54), where they cross; the second lies on
  // top.
  campaign: () => `<g transform="rotate(-40 50 54)">${sword()}</g><g transform="rotate(40 50 54)">${sword()}</g>`,

  trials: () => {
    // y is the foot of the storey and w the width of its wall, which is 16 high. The roof sits 1
    // above the wall and is 12 wider, before its eaves are added.
    const floor = (y: number, w: number) =>
      blob(`M${50 - w / 2},${y} v-16 h${w} v16 z`, '#c8a06a', { rim: 4 }) +
      path(`M46,${y - 2} v-9 q4,-4 8,0 v9 z`, { fill: '#5a1f16' }) +
      roof(50, y - 17, w + 12, 10, '#3d68b4');
    // The storeys must go from the bottom up, because each one stands in front of the roof below.
    // The first roof has its ridge at 86 - 17 - 10 = 59, and the foot of the second storey at 64
    // covers it.
    return (
      blob('M24,86 H76 L82,96 H18 Z', '#cbbfae') +
      floor(86, 44) +
      floor(64, 36) +
      floor(43, 28) +
      blob('M45,17 Q50,-4 55,17 Z', colours.gold, { rim: 4 })
    );
  },

  // The cloth starts at 28, just where the pole ends, so the two meet without a gap.
  guild: () =>
    blob('M20,6 h8 v90 h-8 z', '#8a5428', { rim: 4.5 }) +
    blob(disc(24, 6, 7), colours.gold, { rim: 4 }) +
    blob('M28,14 H90 L78,44 L90,74 H28 Z', '#d23c2c', {
      rim: 5.5,
      lights: ['M30,16 h56 l-4,9 h-52 z'],
      shades: ['M28,58 h62 v20 h-62 z'],
    }) +
    line('M34,21 H80 M34,67 H80', colours.gold, 3) +
    blob(disc(54, 44, 16), colours.gold, { rim: 4 }) +
    label('宗', 54, 54, 'title', { size: 27, fill: '#7a1c12', stroke: '#ffe9a8', width: 1 }),

  // The glow lies behind everything. Legs and handles come before the bowl, which hides their
  // joints: the handles end at 38 and the bowl begins at 36.
  artifact: () =>
    glow(50, 34, 46, '#4fe0a8', 0.9) +
    blob(['M26,62 L18,95 H32 L40,68 Z', 'M74,62 L82,95 H68 L60,68 Z'], '#b8842c') +
    blob(['M24,38 V16 H38 V38 Z', 'M76,38 V16 H62 V38 Z'], '#c8922e') +
    path('M28.500,34 v-12 h5 v12 z M66.500,34 v-12 h5 v12 z', { fill: '#4a2a0a' }) +
    blob('M14,36 H86 L82,48 Q82,78 50,78 Q18,78 18,48 Z', '#dca63c', {
      rim: 5.5,
      lights: ['M16,37 h68 v6 h-68 z'],
      shades: ['M62,44 h24 v34 h-40 z'],
    }) +
    blob(disc(50, 59, 10), '#3fc08c', { rim: 4, lights: ['M44,54 q4,-5 8,-3 l-6,8 z'], lightAlpha: 0.9 }) +
    line('M26,53 q6,-6 10,2 M74,53 q-6,-6 -10,2', '#7a4a12', 3),

  // The band sits at the waist of the gourd and is drawn twice, 8 and then 5 wide, which leaves a
  // dark edge of 1.5 on each side.
  culture: () =>
    blob(
      'M50,10 C34,10 30,26 36,36 C40,42 38,46 32,50 C12,62 16,95 50,95 C84,95 88,62 68,50 C62,46 60,42 64,36 C70,26 66,10 50,10 Z',
      '#e58a2c',
      {
        rim: 5.5,
        lights: ['M34,62 q4,-12 14,-14 q-8,14 -8,30 z', 'M40,24 q2,-8 9,-9 q-5,8 -4,16 z'],
        shades: ['M60,46 q36,20 4,52 h34 v-60 z'],
      },
    ) +
    line('M36,43 Q50,50 64,43', '#8a1c14', 8) +
    line('M36,43 Q50,50 64,43', '#e0402c', 5) +
    blob('M45,12 Q44,2 54,0 L58,6 Q53,8 55,13 Z', '#6b8a3a', { rim: 3.5 }),
};
