/** The six houses of a guild's seat. Each is drawn around the middle of the line it stands on. */
import { colours, dark } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { radial } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, lock, path, place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { coins } from '../../common/coins';
import { menuIcons } from '../../common/menuIcons';
import { awning, balustrade, banner, crate, hall, lantern, roof, storey, terrace } from '../../scene/building';
import { sparks, stone } from '../../scene/nature';

/**
 * Draws the houses as strings of shapes with the ground at y = 0 and heights counted negative, so
 * a caller can set one down by a single point and scale it from there. Symmetrical parts are drawn
 * for the left side only and mirrored about x = 0 by the first helper, which paints the mirrored
 * copy second. Within a house the order of the parts gives the depth: what stands behind comes
 * first. The table at the end joins each drawing to the width and height of its picture, in an
 * order that readers rely on when they take an item by position.
 */
const both = (half: string) => half + place(0, 0, half, -1);

/**
 * The side halls are drawn before the main hall, which covers their inner ends, and the railing
 * with its lanterns stands in front of both.
 */
const manage = () =>
  terrace(0, 0, 268, 24, 76, '#e6dccb') +
  both(hall(-96, -20, 54, 1, { roof: '#2c5fa8', floor: 36, terrace: 0 }).drawing) +
  hall(0, -22, 150, 2, { roof: '#e0a030', wall: '#c03828', floor: 58, taper: 0.68, terrace: 14 }).drawing +
  both(balustrade(-128, -48, -22, 14) + lantern(-52, -66, 0.42));

function skill(): string {
  const orbs = ['#ff7a5a', '#ffd24a', '#6ae08a', '#5ad0ff', '#b88aff', '#ff8ac8'].map((colour, index) => {
    // The half step keeps the orbs off the far left and right of the ring. The angles are 30, 90,
    // 150 degrees and so on: the first orb lands at 61,-83 and the fourth at -61,-109.
    const angle = ((index + 0.5) / 6) * 2 * Math.PI;
    const [x, y] = [Math.round(70 * Math.cos(angle)), Math.round(-96 + 26 * Math.sin(angle))];
    return glow(x, y, 18, colour, 0.9) + blob(disc(x, y, 7), colour, { rim: 2.4, top: 0.6 });
  });
  const tower = hall(0, 0, 74, 3, { roof: '#6a4ac0', wall: '#e8dcc8', floor: 40, taper: 0.8, terrace: 14 });
  // The ring passes round the tower. Its rear arc and the last three orbs, which lie higher, are
  // painted before the tower, and the front arc with the first three after it. Reordering the
  // colours therefore moves an orb from front to back.
  return (
    glow(0, -110, 84, '#b8a0ff', 0.6, 110) +
    line('M-76,-96 A76,27 0 0 1 76,-96', '#d8f4ff', 3, 0.8) +
    orbs.slice(3).join('') +
    tower.drawing +
    line('M-76,-96 A76,27 0 0 0 76,-96', '#d8f4ff', 3, 0.9) +
    orbs.slice(0, 3).join('')
  );
}

/** A cave like a demon's head, chained and sealed. */
function boss(): string {
  const MAW = 'M-44,0 Q-52,-66 0,-72 Q52,-66 44,0 Z';
  // The point hangs down by the given length from a root 14 wide. Two of them mirrored make the
  // four teeth.
  const fang = (x: number, y: number, length: number) =>
    blob(`M${x - 7},${y} L${x},${y + length} L${x + 7},${y - 2} Z`, '#f4ead0', { rim: 2.4 });
  const fire = radial([
    [0, '#ffd86a'],
    [0.5, '#e0482c'],
    [1, '#2a0c28'],
  ]);
  // The horns come before the head, which hides their roots. The chain is a dark line with a
  // dashed pale one on top, so the dark shows between the links. It sags to y = -28 in the middle,
  // and the paper seal from -34 to -2 is laid over that spot.
  return (
    glow(0, -90, 100, '#a040d0', 0.5) +
    both(blob(lock(-46, -122, -72, -186, 30, -16), '#e8d8b0', { rim: 3.5 })) +
    blob('M-94,0 L-86,-54 L-70,-72 L-68,-116 L-34,-146 L0,-154 L36,-144 L68,-116 L72,-74 L88,-50 L94,0 Z', '#5c5074', {
      rim: 4,
      shades: ['M30,-160 L48,-100 L60,0 H100 V-160 Z'],
      lights: ['M-66,-114 L-34,-143 L0,-150 L-30,-128 Z'],
    }) +
    line('M-4,-150 l8,16 l-8,12 M-80,-44 l14,8 l-2,18 M76,-48 l-12,12 l4,16', '#2c2440', 2.4) +
    both(
      glow(-30, -98, 28, '#ff5a2a', 0.9) +
        blob('M-52,-112 L-12,-94 Q-38,-80 -52,-112 Z', '#ffd24a', { rim: 3 }) +
        line('M-58,-120 L-8,-99', '#2c2440', 6),
    ) +
    path(MAW, { fill: fire, stroke: colours.rim, width: 4 }) +
    both(fang(-30, -60, 30) + fang(-11, -70, 18)) +
    line('M-76,-62 Q0,6 76,-62', '#241c28', 8) +
    path('M-76,-62 Q0,6 76,-62', { stroke: '#c0c8d8', width: 4.5, dash: '8 6' }) +
    blob('M-11,-34 h22 v32 h-22 z', '#ffe27a', { rim: 2.4 }) +
    label('封', 0, -11, 'title', { size: 19, fill: '#b3261c', stroke: '#ffe27a', width: 1 }) +
    stone(-78, 6, 38, '#7a6e8c') +
    stone(76, 8, 30, '#7a6e8c')
  );
}

function battle(): string {
  // Each number is a left edge and a merlon is 18 wide, so -92 is matched by 74 and -68 by 50. The
  // middle stays free for the hall, whose foot the wall covers.
  const merlons = [-92, -68, 50, 74].map((x) => `M${x},-62 v-16 h18 v16 z`);
  // Drawn around its own foot, so that it can be made smaller and set before the wall, once on
  // each side.
  const drum =
    line('M-14,0 L0,-22 L14,0', '#5a2a10', 5) +
    blob(disc(0, -30, 19), '#c8382a', { rim: 3 }) +
    circle(0, -30, 13, { fill: '#f6e2b4', stroke: colours.gold, width: 2 }) +
    circle(0, -30, 4, { fill: '#c8382a' });
  return (
    both(banner(-62, -66, 0.56, '#d23c2c', true)) +
    hall(0, -64, 84, 1, { roof: '#44506a', wall: '#b53c2c', floor: 44, terrace: 0 }).drawing +
    blob([...merlons, 'M-100,0 L-92,-64 H92 L100,0 Z'], '#a8a098', { rim: 4, bottom: 0.34 }) +
    line('M-94,-44 H94 M-97,-22 H97', '#6a625c', 1.8) +
    both(line('M-70,-64 v20 M-40,-64 v20 M-54,-44 v22 M-82,-44 v22 M-68,-22 v22 M-40,-22 v22', '#6a625c', 1.8)) +
    blob('M-26,0 V-28 A26,24 0 0 1 26,-28 V0 Z', '#7a241a', { rim: 4 }) +
    line('M0,0 V-50', '#2a100c', 2.4) +
    both([-30, -19, -8].map((y) => circle(-12, y, 2.2, { fill: colours.gold })).join('')) +
    place(-27, -112, menuIcons.campaign(), 0.54) +
    both(place(-68, 10, drum, 0.9))
  );
}

/** A bronze cauldron that runs over with gifts. */
function donate(): string {
  const bronze = '#3f9a84';
  // The gifts are painted before the bowl and its golden rim, which cover their lower parts and
  // make them seem to lie inside. Later ones in the list overlap earlier ones.
  const gifts = [
    [-46, -128, coins.gold],
    [12, -130, coins.gold],
    [-30, -142, coins.gold],
    [-4, -150, coins.gem],
    [-16, -126, coins.gold],
  ] as const;
  return (
    rays(0, -106, 84, 14, '#ffe27a', 0.5) +
    glow(0, -110, 74, '#ffe27a', 0.8) +
    terrace(0, 0, 176, 20, 52, '#e6dccb') +
    both(balustrade(-84, -40, -20, 13) + edge('M-46,-98 v-26 h-15 v26', 7, bronze)) +
    gifts.map(([x, y, draw]) => place(x, y, draw(), 0.36)).join('') +
    both(blob('M-42,-52 Q-50,-34 -42,-20 h14 Q-30,-36 -22,-46 Z', dark(bronze, 0.15), { rim: 3.4 })) +
    blob('M-54,-96 Q-66,-40 0,-38 Q66,-40 54,-96 Z', bronze, {
      rim: 4,
      lights: ['M-48,-90 q-2,26 14,38 q-6,-20 -2,-38 z'],
    }) +
    blob('M-62,-102 H62 V-91 H-62 Z', colours.gold, { rim: 3.4 }) +
    both(line('M-22,-62 h-20 v-16 h14 v9 h-7', colours.gold, 2.6)) +
    blob(disc(0, -66, 16), colours.gold, { rim: 3 }) +
    label('献', 0, -58, 'title', { size: 23, fill: '#7a2410', stroke: '#ffe9a8', width: 1 }) +
    sparks('gifts', 9, -60, -168, 120, 50, '#fff6c0')
  );
}

/**
 * The storeys are stacked by hand: the lower one is 70 high, its roof starts at -70 and rises 34,
 * and the upper storey stands at -106. If one height changes, the numbers above it have to follow.
 */
const shop = () =>
  ellipse(0, 2, 100, 10, { fill: '#2a2030', alpha: 0.26 }) +
  storey(0, 0, 140, 70, '#a8582c', true) +
  roof(0, -70, 146, 34, '#2f8f7c') +
  storey(0, -106, 78, 30, '#a8582c') +
  roof(0, -136, 84, 26, '#2f8f7c') +
  awning(-84, -58, 62, '#d23c2c') +
  crate(-84, 10, 60, 22) +
  place(-82, -36, coins.exp(), 0.26) +
  place(-54, -36, coins.gem(), 0.26) +
  crate(46, 10, 34, 28) +
  crate(54, -18, 22, 18) +
  lantern(88, -52, 0.5);

/** Width, height and drawing. */
export const BUILDINGS = {
  manage: [290, 264, manage],
  skill: [180, 250, skill],
  boss: [210, 210, boss],
  battle: [230, 200, battle],
  donate: [200, 200, donate],
  shop: [224, 210, shop],
} as const;
/** How much of each picture lies below the line. */
export const BELOW = 16;
