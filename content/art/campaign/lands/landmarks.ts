/** What each land is known by. Each stands on 0,0, reaches 140 to each side and is at most 260 high. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { blob, circle, disc, ellipse, line, lock, path, place } from '../../../draw/shape';
import { banner, hall, lantern, lanternRope, roof } from '../../scene/building';
import { cloud, crane, island, lotus, pine, tree, waterfall } from '../../scene/nature';
import {
  bamboo,
  billow,
  bolt,
  cactus,
  column,
  coral,
  cottage,
  crag,
  crystals,
  deadTree,
  drum,
  flame,
  reeds,
  ribs,
  skull,
  snowPine,
  spear,
  tombstone,
} from './wayside';

/**
 * The ground reaches from -38 to 14, a little below 0, so that things placed near 0 stand on it
 * and not on its edge. With 134 to each side it nearly fills the 140 allowed.
 */
const ground = (colour: string) => blob(disc(0, -12, 134, 26), colour, { rim: 4, top: 0.3 });
/**
 * Deeper than the ground but with the same lower edge, 14. The ripples take a lighter tone of the
 * colour given, so a new water colour needs no second one.
 */
const water = (colour: string) =>
  blob(disc(0, -24, 134, 38), colour, {
    rim: 4,
    top: 0.45,
    inside: line('M-104,-20 h34 M-40,0 h50 M56,-14 h44 M-20,-44 h40', light(colour, 0.7), 2.5, 0.8),
  });
/**
 * The step covers -6 to 4 and is drawn after the posts, so it hides their feet. The roof starts at
 * -56, exactly where the posts end.
 */
const pavilion = (tiles: string) =>
  blob(
    [-30, 24].map((x) => `M${x},0 v-56 h7 v56 z`),
    '#c8382c',
    { rim: 3 },
  ) +
  blob('M-44,4 v-10 h88 v10 z', '#d8ccba', { rim: 3 }) +
  roof(0, -56, 62, 34, tiles);
/**
 * Straight sides with a half circle of radius `w` on top, `h` high in all. For 34 and 88 the sides
 * end at -54 and the arch adds 34 up to -88. `h` must not be less than `w`, or the sides would run
 * down below the ground.
 */
const doorway = (w: number, h: number) => `M${-w},0 V${w - h} a${w},${w} 0 0 1 ${2 * w},0 V0 Z`;

/**
 * Painted from the back to the front: the tree and the white curl come before the hall and the
 * cottages, and the lanterns last, across the front.
 */
export const town = () =>
  ground('#9ac860') +
  line('M-84,-100 q-14,-20 0,-36 t-2,-38', '#ffffff', 9, 0.6) +
  tree(80, -30, 0.64, '#f59ab8', 'town') +
  hall(0, -26, 104, 2, { roof: '#4a6a8c', floor: 50 }).drawing +
  place(-84, -6, cottage('#5a7088'), 0.7) +
  place(82, 0, cottage('#5a7088'), 0.62) +
  lanternRope(-46, -48, 48, -42, 3, 0.34);

/**
 * The glow comes first, so that its light shows between the two cliffs. The bridge is a thick deck
 * and a thin rope 18 above it; the short strokes of 18 join the two, so deck and rope must be
 * moved together. The trees have different seeds so as not to be twins.
 */
export const gorge = () =>
  glow(0, -110, 110, '#ffc04a', 1) +
  ground('#d8a24a') +
  place(-72, -10, crag(126, 206, '#c8664a')) +
  place(76, -10, crag(118, 176, '#b85a48')) +
  line('M-48,-104 Q4,-78 54,-100', '#4a2414', 8) +
  line('M-48,-122 Q4,-96 54,-118 M-28,-113 v18 M-8,-109 v18 M14,-108 v18 M34,-111 v18', '#4a2414', 2.5) +
  tree(-84, 2, 0.5, '#e8502e', 'gorge') +
  tree(92, 2, 0.44, '#f0a82e', 'gorge2');

/**
 * Bamboo grows to less than 340, which at 0.66 and from -18 ends below 243, within the height
 * allowed. The second cloud is drawn after the pavilion and drifts in front of it.
 */
export const grove = () =>
  ground('#7ab858') +
  [-78, 0, 76].map((x, i) => place(x, -18, bamboo(i), 0.66)).join('') +
  cloud(-104, -124, 0.8, 0.85) +
  place(0, -4, pavilion('#2f8f7c')) +
  cloud(30, -40, 0.62, 0.9);

/**
 * The cave lies on the middle rock and must follow it. The eyes at 13 to each side fit into an
 * opening that reaches 34 to each side, and they are drawn after it because its dark filling would
 * cover them.
 */
export const den = () =>
  ground('#56604e') +
  place(-78, -14, crag(110, 140, '#4e4a62')) +
  place(80, -14, crag(106, 160, '#4e4a62')) +
  place(0, -4, crag(200, 236, '#5e5674')) +
  blob(doorway(34, 88), '#1c1020', { rim: 7, rimColour: '#8a8098' }) +
  [-13, 13].map((x) => glow(x, -50, 16, '#ff4a3a', 1) + ellipse(x, -50, 6, 3.4, { fill: '#ffe27a' })).join('') +
  [-54, 54].map((x) => place(x, -2, flame('#b47aff'), 0.6)).join('') +
  line(
    'M-126,-170 q60,22 130,-2 q34,-16 14,-30 q-18,-4 -16,12 M30,-124 q50,14 88,-8 q16,-16 -4,-22',
    '#d8d0f0',
    4,
    0.7,
  );

/**
 * The water is drawn over the foot of the tree, which therefore seems to grow on the far shore.
 * The outline of the bridge goes over the top and returns beneath it from -20 to -84, which leaves
 * an open arch with water in sight.
 */
export const lake = () =>
  tree(-84, -50, 0.78, '#6cc070', 'lake') +
  water('#4ab8d0') +
  hall(52, -40, 76, 2, { floor: 48, terrace: 16 }).drawing +
  blob('M-112,-18 Q-52,-104 8,-22 H-20 Q-52,-64 -84,-18 Z', '#efe6d6', { rim: 4 }) +
  line('M-110,-32 Q-52,-116 6,-36', '#c8382c', 5) +
  lotus(-34, -2, 0.9) +
  lotus(36, 2, 0.7, false) +
  lotus(88, -10, 0.9) +
  place(116, -22, reeds(), 0.4);

/**
 * Smoke and glow lie behind the cone. The mouth and the three streams go into one blob, so that
 * they run together as one mass of lava. The flame at -160 comes last and rises out of the mouth.
 */
export const volcano = () =>
  ground('#6a3430') +
  place(14, -196, billow('#6a4a54'), 0.75) +
  glow(0, -168, 90, '#ff7a2a', 0.9) +
  blob('M-122,-8 Q-60,-60 -36,-164 Q0,-152 36,-164 Q60,-60 122,-8 Q0,14 -122,-8 Z', '#7a3a38', {
    rim: 4.5,
    shades: ['M14,-170 L40,10 H130 V-170 Z'],
  }) +
  blob(
    [
      disc(0, -162, 36, 10),
      lock(-20, -160, -62, -20, 22, 16),
      lock(2, -160, 10, -50, 20, -12),
      lock(22, -160, 66, -36, 16, -14),
    ],
    '#ff8a2a',
    { rim: 3, top: 0.6, bottom: 0.05 },
  ) +
  place(0, -160, flame('#ffb43a'), 1.1) +
  place(-98, -2, flame('#ff7a2a'), 0.7) +
  place(92, 0, flame('#ff7a2a'), 0.55);

/**
 * The dune is drawn after the walls and buries their feet, so they need no clean lower edge. The
 * door begins at -24, near the dip of the dune at -10,-18, where it remains visible.
 */
export const beacon = () =>
  ground('#ecc070') +
  blob('M-110,-20 V-78 h14 v-12 h16 v12 h14 l10,18 l24,6 V-20 Z', '#c8925a', { rim: 4 }) +
  blob('M-46,-20 L-32,-170 h-8 v-28 h18 v12 h14 v-12 h18 v12 h14 v-12 h18 v28 h-8 L48,-20 Z', '#dca868', {
    rim: 4.5,
    shades: ['M16,-200 h50 v190 h-44 z'],
    inside: line('M-40,-168 h80 M-40,-134 h34 M4,-106 h40 M-44,-84 h26', '#96602e', 2.4, 0.7),
  }) +
  place(0, -24, path(doorway(15, 54), { fill: '#4a2414' })) +
  place(0, -126, path(doorway(7, 24), { fill: '#4a2414' })) +
  banner(2, -190, 0.55, '#c8382c') +
  blob('M-132,-12 Q-70,-54 -10,-18 Q70,-62 132,-12 Q0,30 -132,-12 Z', '#f4cc80', { rim: 3, bottom: 0.16 }) +
  place(90, -12, cactus(1), 0.62);

/**
 * The cleft and the light in it are placed as one piece, so they move together. At 130 high it
 * stays well inside the rock of 226 and leaves the snow above it whole.
 */
export const glacier = () =>
  ground('#e4f0fc') +
  place(0, -14, crag(230, 226, '#7ab0e0', '#f4faff')) +
  place(
    0,
    -6,
    blob('M-34,0 L-16,-60 L-20,-84 L2,-130 L10,-80 L26,-54 L32,0 Z', '#1c3a7a', { rim: 4 }) +
      glow(0, -30, 34, '#6ae0ff', 0.9),
  ) +
  place(-44, -4, spear(-12), 0.6) +
  place(48, -4, spear(14), 0.6) +
  place(-86, 0, crystals('#8adcff'), 0.72) +
  place(92, 0, crystals('#8adcff'), 0.6);

/**
 * Nothing here stands on a ground: the island floats, and the tree and the hall take their height
 * from its -92. If the island is moved, they and the waterfall must go with it. The clouds come
 * after the waterfall and lie in front of it.
 */
export const fairyIsle = () =>
  glow(0, -130, 130, '#ffe0f4', 0.7) +
  island(0, -92, 206, '#9ad878', '#b49ab4', 84) +
  tree(-66, -94, 0.62, '#ff9ac0', 'isle') +
  hall(26, -92, 72, 2, { roof: '#8a6ad0', floor: 42, terrace: 10 }).drawing +
  waterfall(-34, -84, 22, 76) +
  place(-56, 6, billow('#fff0fa'), 0.8) +
  place(62, 4, billow(), 0.72) +
  crane(92, -206, 0.8);

/**
 * The skull is the widest piece: at 1.7 its left horn, 66 out, reaches 112 and with the shift of
 * -18 ends at -130. A larger size would soon pass 140.
 */
export const boneyard = () =>
  ground('#9a8a78') +
  place(-88, -18, deadTree('#5a4a48', 0), 0.68) +
  place(70, -16, ribs(), 0.95) +
  place(-18, -2, skull('#7af0c0'), 1.7) +
  place(100, 4, spear(18), 0.5);

/**
 * The posts rise from -44 to -168, where the roof begins. The hull is drawn after its cabin and
 * covers the lower edge of it. The pole ends at 110,-98, and the lantern hangs from there at the
 * same 110.
 */
export const ferry = () =>
  glow(0, -120, 120, '#4ae0c0', 0.5) +
  water('#24707a') +
  blob([-56, 44].map((x) => `M${x},-44 v-124 h13 v124 z`).concat('M-70,-146 h140 v12 h-140 z'), '#5a2a44', { rim: 4 }) +
  roof(0, -168, 124, 38, '#34405e') +
  place(0, -72, flame('#5af0d0'), 0.85) +
  place(-104, -34, tombstone('#5af0d0'), 0.56) +
  blob('M-14,-24 q2,-34 30,-34 q28,0 30,34 z', '#8a7a54', { rim: 3.5 }) +
  blob('M-62,-38 Q10,-12 92,-42 Q70,2 12,2 Q-44,2 -62,-38 Z', '#6b4128', { rim: 4 }) +
  line('M76,-36 L88,-104 l22,6', '#3a1a0c', 4) +
  lantern(110, -80, 0.55);

/**
 * The larger peak reaches 248 from -10, so it ends at -258 and has no room left to grow. The
 * smaller one is drawn first and stands behind it.
 */
export const holyMountain = () =>
  ground('#a8c4b0') +
  place(-68, -14, crag(132, 170, '#7a94a8', '#f4faff')) +
  place(26, -10, crag(206, 248, '#8aa4b4', '#f4faff')) +
  hall(10, -14, 70, 2, { roof: '#d8a23a', floor: 38, terrace: 16 }).drawing +
  place(-76, 0, column('#dce4dc', 110, true), 0.66, -8) +
  pine(98, 0, 0.46) +
  place(-112, -6, snowPine(1), 0.36);

/**
 * Built upwards, with each part resting on the one below: the wall ends at -136, where the first
 * roof begins, and the upper storey starts at -172, just above that roof's 34. The door is 88 high
 * from -24 and ends at -112, under the beam at -122.
 */
export const heavensGate = () =>
  rays(0, -120, 138, 14, '#fff0a8', 0.6) +
  glow(0, -90, 90, '#fff6c0', 1) +
  [-92, 92].map((x) => place(x, -24, column('#f4ece0', 90), 0.8)).join('') +
  blob('M-72,-24 V-136 H72 V-24 Z', '#c8382c', {
    rim: 4.5,
    inside: line('M-72,-122 h144 M-52,-122 v98 M52,-122 v98', '#f0bf4c', 4),
  }) +
  place(0, -24, blob(doorway(32, 88), '#fff6c8', { rim: 6, rimColour: '#e2ab3e', bottom: 0 })) +
  roof(0, -136, 156, 34, '#e8b43a') +
  blob('M-42,-172 v-24 h84 v24 z', '#c8382c', { rim: 3.5 }) +
  roof(0, -194, 92, 30, '#e8b43a') +
  place(-58, 8, billow(), 0.82) +
  place(60, 10, billow(), 0.78);

/**
 * The bolts start at -176 and hang down. The cloud is drawn after them and hides their upper ends,
 * so that they seem to come out of it. The second has a negative size, which makes it the mirror
 * image of the first.
 */
export const thunderDrum = () =>
  ground('#5e6684') +
  place(-82, -176, bolt('#b49aff')) +
  place(84, -176, bolt('#b49aff'), -0.9) +
  place(0, -172, billow('#5a5488'), 1.36) +
  banner(-56, -12, 0.8, '#c8382c', true) +
  banner(56, -12, 0.8, '#2f5fa8') +
  place(0, 0, drum(), 1.2);

/**
 * It curls to the right. A negative size turns it to the left, so a pair can lean towards each
 * other.
 */
const wave = () =>
  blob('M-50,0 C-50,-70 -10,-120 34,-104 C58,-92 50,-64 30,-66 C36,-82 6,-84 4,-54 C4,-26 26,-10 50,0 Z', '#3a9ad8', {
    rim: 4,
    top: 0.5,
    inside:
      line('M-34,-70 C-14,-112 30,-118 46,-88', '#ffffff', 16) +
      line('M-30,-4 q-4,-40 16,-68 M-12,-4 q-8,-24 0,-48', '#b8ecff', 3),
  });

/**
 * The pool is drawn after the waves and the rock and hides their feet. The rings shrink towards
 * the middle, get darker, from 0.16 to 0.76, and slip 2 to the side and 3 down, which makes the
 * funnel. Their flatness of 0.37 is that of the pool, 50 to 134, and the dashes shrink with the
 * radius.
 */
export const maelstrom = () =>
  place(0, -66, crag(110, 150, '#4a6a8a', '#7ac0a0')) +
  place(-80, -40, wave(), 1.1) +
  place(82, -40, wave(), -1) +
  blob(disc(0, -38, 134, 50), '#2f86c8', { rim: 4, top: 0.4 }) +
  [104, 76, 50, 26]
    .map((r, i) =>
      ellipse(i * 2, -38 + i * 3, r, r * 0.37, {
        fill: dark('#2f86c8', 0.16 + i * 0.2),
        stroke: '#d8f4ff',
        width: 3,
        dash: `${r} ${r / 3}`,
      }),
    )
    .join('') +
  place(-106, 0, coral('#ff7a8a'), 0.44);

/**
 * The dark half goes down the right side of the circle of 44 and back up through two half circles
 * of 22. Their middles, -170 and -214, are where the two dots sit: the light dot in the dark lower
 * lobe, the dark one in the light upper lobe. All of these depend on the middle at -192.
 */
export const firstPeak = () =>
  glow(0, -186, 100, '#c88aff', 0.9, 74) +
  path(disc(0, -192, 58), { stroke: '#ffd86a', width: 6, dash: '20 9 5 9' }) +
  circle(0, -192, 44, { fill: '#fff6e8', stroke: '#2a1840', width: 4 }) +
  path('M0,-236 a44,44 0 0 1 0,88 a22,22 0 0 1 0,-44 a22,22 0 0 0 0,-44 Z', { fill: '#2a1840' }) +
  circle(0, -214, 6, { fill: '#2a1840' }) +
  circle(0, -170, 6, { fill: '#fff6e8' }) +
  place(0, -12, crag(200, 124, '#6a549a', '#e0c8ff')) +
  island(-102, -124, 52, '#b48ae8', '#5a4880') +
  island(104, -150, 44, '#b48ae8', '#5a4880') +
  place(-58, 8, billow('#c8b0f0'), 0.8) +
  place(62, 10, billow('#c8b0f0'), 0.76) +
  place(0, 0, crystals('#ff9af0'), 0.45);
