/** Small things that stand for what a button or a page is about. 100 x 100 each. */
import { colours, dark, light } from '../../draw/colour';
import { around, blob, circle, disc, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';

/**
 * The cords and handles of cup, sandglass, pouch and bell are drawn twice along one path, first
 * wide and dark, then narrow and bright. What stays visible of the dark line is half the
 * difference on each side: 13 under 6 leaves 3.5. Both strings must stay the same, or the outline
 * slips away from the cord.
 */
const GOLD = colours.gold;
/**
 * Also the colour of a gift for which the caller gives none. Another colour changes the box and
 * its lid, which is a lighter shade of it, while ribbon and bow stay golden. The tassels of the
 * lantern repeat this value as a plain string, so a change here doesn't reach them.
 */
const RED = '#c8322e';
/**
 * Some parts take a shade worked out from it: the rim of the sapling's pot is lighter, the feet of
 * the incense bowl and the outline of the hills on the chart are darker. A new value carries over
 * to them without further work.
 */
const JADE = '#3fae86';
/**
 * Shared by the rods of the scroll, the boards of the sandglass and the body of the compass. The
 * incense sticks use only a dark shade of it, as the outline around a paler core.
 */
const WOOD = '#8a4a22';

/** A box in silk, tied with a bow. */
export const gift = (colour = RED) =>
  blob('M14,46 H86 V92 H14 Z', colour, { rim: 5.5, shades: ['M14,46 h72 v9 h-72 z'] }) +
  blob('M9,32 H91 V50 H9 Z', light(colour, 0.12), { rim: 5.5, lights: ['M11,34 h78 v5 h-78 z'] }) +
  blob('M42,33 H58 V92 H42 Z', GOLD, { rim: 3.2, lights: ['M44,34 h4 v58 h-4 z'] }) +
  blob(['M50,32 Q20,36 20,18 Q24,4 38,12 Q48,20 50,32 Z', 'M50,32 Q80,36 80,18 Q76,4 62,12 Q52,20 50,32 Z'], GOLD, {
    rim: 4.5,
    shades: ['M50,32 Q32,32 30,20 Q40,18 50,32 Z', 'M50,32 Q68,32 70,20 Q60,18 50,32 Z'],
  }) +
  blob(disc(50, 31, 8, 7), '#ffd65a', { rim: 3.5 });

/** A letter on silk, half rolled up, with its seal. */
export const scroll = () => {
  // The argument is the upper edge of the wood, which is 15 high, and everything else is counted
  // from it. The golden caps reach from 3 to 15 and from 85 to 97, so they swallow the ends of the
  // wood at 8 and 92. They begin 1 lower and are 2 less high, which keeps them in the middle of
  // the rod.
  const rod = (y: number) =>
    blob(roundRect(8, y, 84, 15, 7), WOOD, { rim: 5, lights: [`M14,${y + 2} h72 v4 h-72 z`] }) +
    blob([roundRect(3, y + 1, 12, 13, 5), roundRect(85, y + 1, 12, 13, 5)], GOLD, { rim: 3.6 });
  // The rods must come last, since they hide the cut edges of the silk: the upper one covers 6 to
  // 21 and the silk begins at 16, the lower one covers 80 to 95 and the silk ends at 86. The third
  // line of writing stops at 52 to leave room for the seal, which begins at 57.
  return (
    blob('M18,16 H82 V86 H18 Z', '#fff0c8', { rim: 5, bottom: 0.16 }) +
    path('M22,22 H78 V82 H22 Z', { stroke: JADE, width: 3.4 }) +
    line('M32,36 H68 M32,47 H68 M32,58 H52', '#7a4a28', 4.4) +
    blob(roundRect(57, 56, 14, 14, 2), RED, { rim: 2 }) +
    rod(6) +
    rod(80)
  );
};

/** The cup of the best. */
export const cup = () =>
  line('M26,24 Q6,22 10,40 Q14,54 32,54 M74,24 Q94,22 90,40 Q86,54 68,54', dark(GOLD, 0.6), 13) +
  line('M26,24 Q6,22 10,40 Q14,54 32,54 M74,24 Q94,22 90,40 Q86,54 68,54', GOLD, 6) +
  blob('M43,60 H57 L60,80 H40 Z', dark(GOLD, 0.1), { rim: 5 }) +
  blob('M24,10 H76 Q78,48 62,60 Q50,68 38,60 Q22,48 24,10 Z', '#f6c23a', {
    rim: 5.5,
    lights: ['M30,14 H40 Q38,42 46,58 Q30,48 30,14 Z'],
    lightAlpha: 0.7,
  }) +
  blob(disc(50, 11, 27, 6), '#ffe48a', { rim: 4 }) +
  blob('M50,24 L54.500,33 L64,34 L57,41 L59,51 L50,46 L41,51 L43,41 L36,34 L45.500,33 Z', RED, { rim: 2.4 }) +
  blob('M28,78 H72 L78,94 H22 Z', '#a83a2e', { rim: 5, lights: ['M30,80 h40 l1,4 h-42 z'] });

/** What a prince wears in his hair. */
export const crown = () =>
  blob('M14,80 L6,34 L28,50 L38,18 L50,42 L62,18 L72,50 L94,34 L86,80 Q50,90 14,80 Z', '#f6c23a', {
    rim: 5.5,
    lights: ['M12,40 L28,54 L38,26 L38,78 L20,76 Z'],
  }) +
  blob('M13,70 Q50,80 87,70 L85,86 Q50,95 15,86 Z', GOLD, { rim: 4.5, top: 0.4 }) +
  blob(disc(50, 60, 11, 13), RED, { rim: 4, lights: ['M43,54 q4,-8 10,-6 q-7,3 -6,14 z'], lightAlpha: 0.8 }) +
  blob([disc(27, 65, 6), disc(73, 65, 6)], JADE, { rim: 3 }) +
  blob([disc(6, 32, 6), disc(38, 15, 6), disc(62, 15, 6), disc(94, 32, 6)], '#fff0d0', {
    rim: 3.4,
    rimColour: '#6a4a14',
  });

/** Sand that runs out. */
export const sandglass = () => {
  // Takes the upper edge and draws a board 13 high, with its gleam 2 below that edge. The two
  // calls give 6 to 19 at the top and 81 to 94 at the bottom, so the figure stays within its 100
  // units.
  const board = (y: number) =>
    blob(roundRect(16, y, 68, 13, 5), WOOD, { rim: 5, lights: [`M20,${y + 2} h60 v3 h-60 z`] });
  // Painted from back to front: posts, glass, sand, gleam, boards. The boards close the picture
  // because they hide the ends of the posts at 14 and 86 and the flat ends of the glass at 18 and
  // 82. The falling sand is a stroke of its own from 46 to 70, which joins the tip of the upper
  // sand at 48 to the top of the heap at 64.
  return (
    line('M24,14 V86 M76,14 V86', dark(GOLD, 0.6), 10) +
    line('M24,14 V86 M76,14 V86', GOLD, 5) +
    blob('M30,18 H70 Q72,40 54,50 Q72,60 70,82 H30 Q28,60 46,50 Q28,40 30,18 Z', '#d8f2f4', { rim: 4.5 }) +
    path('M35,32 H65 Q61,42 50,48 Q39,42 35,32 Z M50,50 V70 M32,82 Q34,66 50,64 Q66,66 68,82 Z', { fill: '#f0a83a' }) +
    line('M50,46 V70', '#f0a83a', 3) +
    line('M36,24 Q36,34 42,40', '#ffffff', 4, 0.9) +
    board(6) +
    board(81)
  );
};

/** A young peach tree that bears already. */
export const sapling = () => {
  // The outline starts at the notch, 11 above y, and goes on in relative steps only, so a fruit is
  // moved by its two numbers alone. The steps add up to nothing and close the shape: 13 to the
  // right, 23 down, 13 to the left and back. A peach at (50,22) therefore has its notch at 11 and
  // its lowest point at 34.
  const peach = (x: number, y: number) =>
    blob(`M${x},${y - 11} q13,-5 13,9 q-2,12 -13,14 q-11,-2 -13,-14 q0,-14 13,-9 z`, '#ff9a8a', {
      rim: 3.6,
      lights: [`M${x - 9},${y} q1,-8 8,-8 q-5,4 -5,12 z`],
    });
  // The trunk comes first, so that the leaves cover the ends of its branches and the pot covers
  // its foot: the pot begins at 70 and the trunk ends at 74. The fruit has to follow the leaves,
  // or it would vanish behind them. The rim of the pot is last and lies over the pot's upper edge
  // from 64 to 75.
  return (
    line('M50,74 Q44,56 52,40 M50,60 Q64,54 70,42', '#4a2814', 11) +
    line('M50,74 Q44,56 52,40 M50,60 Q64,54 70,42', '#9a6234', 5) +
    blob([disc(50, 24, 22, 17), disc(27, 36, 17, 14), disc(74, 36, 17, 14)], '#5ab848', {
      rim: 5,
      lights: ['M32,20 q8,-12 24,-11 q-14,5 -16,16 z', 'M14,34 q4,-9 14,-9 q-8,4 -8,13 z'],
    }) +
    peach(32, 42) +
    peach(66, 44) +
    peach(50, 22) +
    blob('M22,70 H78 L70,94 H30 Z', JADE, { rim: 5.5, lights: ['M28,74 h10 l3,18 h-8 z'] }) +
    blob(roundRect(17, 64, 66, 11, 4), light(JADE, 0.2), { rim: 4.5 })
  );
};

/** A flame that burns on a lotus, where minds are tried. */
export const spiritFlame = () =>
  circle(50, 42, 38, { fill: '#8ae8ff', alpha: 0.28 }) +
  blob('M50,4 Q76,32 70,52 Q66,70 50,70 Q34,70 30,52 Q30,40 40,32 Q40,18 50,4 Z', '#38b8f0', { rim: 5, top: 0.5 }) +
  path('M50,30 Q62,46 60,56 Q57,66 50,66 Q43,66 40,56 Q41,48 46,44 Q46,36 50,30 Z', { fill: '#eaffff' }) +
  blob(['M14,66 Q34,60 40,84 Q20,88 14,66 Z', 'M86,66 Q66,60 60,84 Q80,88 86,66 Z'], '#e86a9a', { rim: 4.5 }) +
  blob(['M30,60 Q48,66 48,90 Q28,86 30,60 Z', 'M70,60 Q52,66 52,90 Q72,86 70,60 Z'], '#f48ab0', { rim: 4 }) +
  blob('M50,58 Q64,74 50,94 Q36,74 50,58 Z', '#ffb0c8', { rim: 4 });

/** A purse of brocade. */
export const pouch = (colour = '#b0487a') =>
  blob('M36,30 Q6,52 14,78 Q20,94 50,94 Q80,94 86,78 Q94,52 64,30 Z', colour, {
    rim: 5.5,
    lights: ['M34,36 Q16,56 22,78 Q26,58 42,38 Z'],
    inside: place(
      50,
      64,
      around(4, () => path('M0,0 Q12,-9 0,-22 Q-12,-9 0,0 Z', { fill: '#ffd66a', alpha: 0.9 })),
    ),
  }) +
  blob('M34,30 Q26,12 30,8 Q40,14 50,8 Q60,14 70,8 Q74,12 66,30 Z', light(colour, 0.15), { rim: 5 }) +
  line('M32,31 H68', dark(GOLD, 0.6), 10) +
  line('M32,31 H68', '#ffd65a', 5.5) +
  line('M66,33 Q78,40 74,54', dark(GOLD, 0.6), 7) +
  line('M66,33 Q78,40 74,54', '#ffd65a', 3.4);

/** It finds what lies buried. */
export const compass = () =>
  blob(disc(50, 50, 44), WOOD, { rim: 5.5, top: 0.3 }) +
  circle(50, 50, 36, { fill: '#fff0c8', stroke: GOLD, width: 5 }) +
  place(
    50,
    50,
    around(8, (i) => line('M0,-33 V-27', i % 2 ? '#9a6234' : RED, i % 2 ? 3 : 5)),
  ) +
  circle(50, 50, 21, { fill: '#d8f0e4', stroke: JADE, width: 3.4 }) +
  place(
    50,
    50,
    blob('M0,-29 L8,0 H-8 Z', RED, { rim: 3.4 }) + blob('M0,29 L8,0 H-8 Z', '#5a6a84', { rim: 3.4 }),
    1,
    32,
  ) +
  blob(disc(50, 50, 6), '#ffd65a', { rim: 3 });

/** A lantern of the feast. */
export const lantern = () =>
  line('M50,2 V14', '#5a2a08', 6) +
  blob(disc(50, 46, 38, 29), '#e0382a', {
    rim: 5.5,
    lights: ['M20,40 Q26,22 44,20 Q30,30 28,52 Z'],
    inside: line('M50,16 V76 M30,18 Q18,46 30,74 M70,18 Q82,46 70,74', '#ffb04a', 3.4),
  }) +
  blob([roundRect(32, 10, 36, 11, 3), roundRect(32, 71, 36, 11, 3)], GOLD, { rim: 4.5 }) +
  line('M42,84 V98 M50,84 V99 M58,84 V98', '#c8322e', 5);

/** A bronze bell that calls. */
export const bell = () =>
  line('M40,14 Q50,0 60,14', dark(GOLD, 0.6), 11) +
  line('M40,14 Q50,0 60,14', GOLD, 5) +
  blob('M32,18 Q50,8 68,18 Q72,50 84,76 Q50,88 16,76 Q28,50 32,18 Z', '#d8a23a', {
    rim: 5.5,
    lights: ['M38,20 Q36,50 28,74 L40,77 Q44,46 46,16 Z'],
    inside: line('M22,60 Q50,72 78,60 M30,36 Q50,44 70,36', dark(GOLD, 0.4), 4),
  }) +
  blob(disc(50, 87, 9, 8), '#b07a24', { rim: 4.5 });

/** Money for luck. */
export const redPacket = () =>
  `<g transform="rotate(-9 50 50)">${
    blob('M20,10 H80 V92 H20 Z', '#d8322a', { rim: 5.5, shades: ['M20,70 h60 v22 h-60 z'] }) +
    blob('M20,10 H80 V32 Q50,56 20,32 Z', '#f0503a', { rim: 4 }) +
    blob(disc(50, 44, 14), '#ffd65a', { rim: 4 }) +
    label('福', 50, 52, 'title', { size: 21, fill: '#a02c14', stroke: undefined })
  }</g>`;

/** The round gate of a garden. */
export const moonGate = () =>
  blob('M6,94 V26 L50,6 L94,26 V94 Z', '#e8dcc0', { rim: 5.5, bottom: 0.14 }) +
  blob('M0,34 Q24,28 50,4 Q76,28 100,34 L94,42 Q70,34 50,18 Q30,34 6,42 Z', '#2f7a6a', { rim: 5 }) +
  blob(disc(50, 62, 29), '#8fd0e8', {
    rim: 5,
    inside: path('M16,76 Q40,58 52,72 Q66,62 84,76 V94 H16 Z', { fill: '#6ab04a' }),
  }) +
  circle(50, 62, 29, { stroke: GOLD, width: 4.5 }) +
  blob('M38,91 H62 L68,97 H32 Z', '#b8a888', { rim: 3.4 });

/** Three sticks of incense, burnt for those whom one looks up to. */
export const incense = () => {
  // Every stick starts at the same foot, (50,64), and x and y give the glowing tip. The smoke
  // begins 9 above the tip, clear of the ember with its radius of 6, and rises by another 22. With
  // y = 32 it runs from 23 up to 1, so a higher tip would push the smoke out of the square.
  const stick = (x: number, y: number) =>
    line(`M50,64 L${x},${y}`, dark(WOOD, 0.6), 10) +
    line(`M50,64 L${x},${y}`, '#e0b070', 4.5) +
    blob(disc(x, y, 6), '#ff7a3a', { rim: 3.5 }) +
    line(`M${x},${y - 9} q-7,-6 0,-12 q6,-5 1,-10`, '#fff6e0', 3.6);
  // The sticks are drawn before the bowl, whose body from 58 and rim from 52 to 65 hide the point
  // where they meet. The middle stick is the last of the three and lies over the other two. The
  // feet also precede the bowl: they start at 82, while its belly reaches down to 89, so no gap
  // shows between them.
  return (
    stick(27, 38) +
    stick(73, 38) +
    stick(50, 32) +
    blob(['M26,82 h14 l-3,14 h-8 Z', 'M74,82 h-14 l3,14 h8 Z'], dark(JADE, 0.25), { rim: 4.5 }) +
    blob('M14,58 H86 Q86,88 62,89 H38 Q14,88 14,58 Z', JADE, {
      rim: 5.5,
      lights: ['M20,64 h9 q0,12 8,19 q-16,-2 -17,-19 z'],
    }) +
    blob(roundRect(8, 52, 84, 13, 6), '#ffd65a', { rim: 4.5 }) +
    blob(disc(50, 76, 7), RED, { rim: 3 })
  );
};

/** For a closer look. */
export const magnifier = () =>
  line('M60,60 L85,85', '#2a1410', 25) +
  line('M60,60 L85,85', '#c8843a', 12.5) +
  circle(42.5, 42.5, 30, { fill: '#c8f0ff', stroke: '#2a1410', width: 17.5 }) +
  circle(42.5, 42.5, 30, { stroke: '#ffd95a', width: 8.75 }) +
  line('M27.5,40 q2.5,-12.5 15,-12.5', '#fff', 6.25);

/** A thumb for somebody who did well. */
export const praise = () =>
  blob(
    'M28,50 Q42,44 45,27 Q44,8 55,8 Q69,10 64,33 L62,42 H82 Q92,44 90,54 Q94,62 88,68 Q91,77 83,81 Q83,92 70,92 H44 L28,86 Z',
    '#ffd0a0',
    { rim: 5.5, lights: ['M50,16 q-1,22 -14,34 l0,30 q-4,-16 -2,-30 q14,-10 12,-32 z'], lightAlpha: 0.6 },
  ) +
  line('M66,55 H86 M66,68 H85 M66,80 H80', '#a8623a', 4) +
  blob(roundRect(6, 46, 24, 46, 5), RED, { rim: 5.5 }) +
  blob(roundRect(24, 48, 9, 42, 3), '#ffd65a', { rim: 3 });

/** Of unknown land, with the way to what lies there. */
export const chart = () =>
  blob('M8,20 L36,10 L64,22 L92,12 V80 L64,90 L36,78 L8,88 Z', '#f6dfa6', {
    rim: 5.5,
    shades: ['M36,10 L64,22 V90 L36,78 Z'],
    inside:
      path('M16,44 l10,-18 l10,18 z M28,46 l8,-14 l8,14 z', { fill: JADE, stroke: dark(JADE, 0.5), width: 2.5 }) +
      path('M60,84 q14,-16 32,-12 v20 h-32 z', { fill: '#6ab8e0' }),
  }) +
  `<g stroke-dasharray="7 7">${line('M20,74 Q36,54 50,62 T72,42', RED, 4.5)}</g>` +
  line('M68,28 L84,44 M84,28 L68,44', RED, 6.5);
