/** The artifacts that strike. */
import { dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { around, circle, disc, edge, line, lock, path, place, roundRect } from '../../draw/shape';
import {
  type ArtifactLook,
  BLUE,
  curl,
  dragonHead,
  flame,
  GOLD,
  gem,
  gilt,
  JADE,
  mirrored,
  pearl,
  RED,
  ribbon,
  STEEL,
  slanted,
  solid,
  tassel,
} from './parts';

/**
 * For marks cut into gold, so it follows GOLD if that changes.
 */
const ENGRAVED = dark(GOLD, 0.5);

/** Upright, wound with a band. */
function shaft(top: number, bottom: number, colour: string, width = 11): string {
  // One turn of the band for each 12 points. The length is cut down to a whole number: the sword's
  // grip from 56 to 100 gives 3.67, hence three turns, starting at 68, 80 and 92. As y grows
  // downwards, top must be the smaller number.
  const turns = Array.from({ length: (bottom - top) / 12 }, (_, i) => `M-12,${top + i * 12 + 12} l24,-9`);
  return solid(roundRect(-width / 2, top, width, bottom - top, 4), colour, {
    lights: [`M${-width / 3},${top} h3 V${bottom} h-3 Z`],
    inside: line(turns.join(' '), dark(colour, 0.5), 1.5, 0.7),
  });
}

/**
 * The tip lies 124 from the middle, more than the 100 an artifact may reach, but a turn of 40
 * degrees brings it to about 80 across and 95 up. The guard and the gem come after the blade to
 * cover where it meets the grip. The tassel stays outside the slanted part, so its place and its
 * own turn are those of the finished picture.
 */
const sword = () =>
  slanted(
    shaft(56, 100, '#8a2a24', 13) +
      solid('M0,-124 L19,-94 L15,46 H-15 L-19,-94 Z', '#f8e6a8', {
        shades: ['M0,-124 L20,-94 V46 H0 Z'],
        inside:
          path('M0,-90 L6,-78 V46 H-6 V-78 Z', { fill: '#c8862a' }) +
          [-66, -44, -22, 0, 20].map((y) => pearl(0, y, 3.6, '#8fe8ff')).join(''),
      }) +
      mirrored(
        gilt('M0,34 Q22,44 34,30 Q38,20 46,22 Q52,46 30,58 Q14,60 0,68 Z', { inside: curl(28, 44, 0.8, ENGRAVED) }),
      ) +
      gem(0, 50, 9, BLUE) +
      gem(0, 104, 7, RED),
  ) + tassel(-72, 62, 30, 24);

/**
 * The turn is 32 and not the usual 40, with a scale of 0.92 to make up for it: the foot at 122
 * then ends about 95 below the middle. The gilded collar follows the blades and hides where they
 * meet the shaft.
 */
const axe = () =>
  slanted(
    shaft(-84, 108, '#6a3a22', 14) +
      gilt(['M0,-116 L11,-84 H-11 Z', 'M-11,100 H11 L0,122 Z']) +
      solid('M8,-70 L36,-76 L52,-52 L36,-28 L8,-34 Z', '#6a7484') +
      solid('M-6,-72 Q-34,-70 -50,-104 Q-92,-80 -88,-40 Q-84,-6 -52,12 Q-40,-28 -6,-30 Z', STEEL, {
        inside:
          solid('M0,-80 L-46,-104 Q-74,-76 -71,-42 Q-68,-14 -46,6 L0,-20 Z', '#6a7484', { rim: 3 }) +
          line('M-10,-52 l-16,-6 l-10,10 l-14,-12 l-12,4 M-36,-48 l-8,18 l-10,4 M-50,-60 l2,-20', '#ffb04a', 3.5),
      }) +
      gilt(roundRect(-15, -80, 30, 56, 8)) +
      gem(0, -52, 8, RED),
    0.92,
    32,
  );

function staff(): string {
  // Drawn about its own middle, so the same cap serves both ends. The two narrow rings come second
  // to lie over its edges.
  const cap = (y: number) =>
    gilt(roundRect(-10, y - 24, 20, 48, 5), { inside: curl(0, y + 1, 0.6, ENGRAVED) }) +
    gilt([roundRect(-12, y - 27, 24, 7, 3), roundRect(-12, y + 20, 24, 7, 3)], { rim: 3 });
  // One swirl goes before the staff and one after it. That order alone makes the light seem to
  // wind around it.
  return (
    edge('M-70,10 C-90,-50 -20,-70 10,-30', 5, '#fff0b8') +
    slanted(shaft(-110, 110, RED, 14) + cap(-104) + cap(104)) +
    edge('M-14,34 C20,76 96,50 70,-12', 5, '#fff0b8')
  );
}

/**
 * The string is the lowest layer and is drawn back to 0,66, just short of the arrow's end at 72.
 * Bow and feathers are given as right halves. The sun lies over the crossing of bow and arrow and
 * hides the seam at x 0; its rays are drawn about 0,0 and moved to -40 with the gem.
 */
const bow = () =>
  slanted(
    line('M-104,14 L0,66 L104,14', '#fff3c8', 2.5) +
      mirrored(
        solid('M0,-50 Q50,-60 74,-18 Q88,8 108,-2 Q112,16 96,20 Q72,20 58,-10 Q40,-38 0,-32 Z', RED, {
          inside: line('M14,-42 Q48,-46 66,-14', GOLD, 3.5),
        }) +
          gilt([lock(26, -48, 58, -78, 14, 8), lock(44, -42, 82, -58, 13, 7), lock(58, -30, 94, -34, 11, 5)], {
            rim: 3.5,
          }),
      ) +
      shaft(-84, 72, '#f8e6a8', 6) +
      mirrored(solid('M2,44 L15,58 V84 L2,70 Z', '#fff6dc', { rim: 3 })) +
      gilt('M0,-120 L15,-80 L0,-87 L-15,-80 Z', { shades: ['M0,-120 L16,-78 H0 Z'] }) +
      place(0, -40, around(10, () => gilt('M-6,-14 L0,-28 L6,-14 Z', { rim: 3 })) + gem(0, 0, 12, '#ff6a2a')),
    0.9,
  );

/**
 * The ribbons come after the shaft and before the prongs, so they look tied beneath the head. The
 * outer prong is mirrored, while the middle one is whole and follows them, as it must cover the
 * seam where they join.
 */
const trident = () =>
  slanted(
    shaft(-30, 114, '#2a5a9a', 12) +
      gilt('M-10,104 H10 L0,126 Z') +
      ribbon(0, 0, -44, 52, 14, '#7ad8ff') +
      ribbon(0, 0, 38, 58, -12, '#7ad8ff') +
      mirrored(
        solid('M0,-34 Q28,-34 27,-62 L17,-62 L38,-104 L52,-60 L42,-63 Q46,-16 0,-16 Z', '#a8e4ff', {
          shades: ['M38,-104 L60,-60 L40,-10 L34,-60 Z'],
        }),
      ) +
      solid('M0,-126 L16,-82 L8,-85 V-24 H-8 V-85 L-16,-82 Z', '#d8f4ff', { shades: ['M0,-126 H20 V-24 H0 Z'] }) +
      mirrored(gilt('M0,-40 Q10,-24 26,-28 Q24,-6 8,-2 L8,10 H0 Z')) +
      gem(0, -18, 8, BLUE),
    0.96,
  );

/**
 * A half is one blade with the handle of the other side: its point goes up to the right and its
 * grip down to the left. Mirrored, the two cross near 0,14, the copy on top, and the gem at 0,12
 * is the pin over the crossing. The dragon's negative scale turns its head to look left, away from
 * the middle.
 */
function shears(): string {
  const half =
    solid('M-9,18 Q-6,-50 46,-96 Q36,-30 9,22 Z', '#f8e6a8', { shades: ['M46,-96 Q40,-30 9,22 H0 Q14,-40 46,-96 Z'] }) +
    edge('M0,14 C-6,40 -52,30 -56,62 C-58,94 -12,96 -14,66 C-15,54 -24,50 -30,48', 12) +
    path('M0,14 C-6,40 -52,30 -56,62 C-58,94 -12,96 -14,66', { stroke: ENGRAVED, width: 2.5, dash: '1 8' }) +
    place(-44, 34, dragonHead(GOLD), -0.95, 24);
  return mirrored(half) + gem(0, 12, 9, JADE);
}

/**
 * The ring comes after two of the ribbons and before the third, so the silk seems to pass through
 * it. The eight curls are 45 degrees apart and start at 22, which puts two in each gap between the
 * four clasps and none beneath them.
 */
const hoop = () =>
  ribbon(-20, 60, -96, 84, 20) +
  ribbon(20, -62, 96, -88, 22) +
  edge(disc(0, 0, 66), 23) +
  around(8, () => curl(1, -65, 0.8, ENGRAVED), 22) +
  around(4, () => gilt(roundRect(-13, -83, 26, 34, 8)) + gem(0, -66, 6.5, RED)) +
  glow(0, 0, 48, '#fff0b8', 0.8) +
  ribbon(-62, -40, -92, 40, 18);

/**
 * Each flame is rooted on the rim at 54 and leans by 32 degrees, which makes the wheel seem to
 * spin. The rim is drawn later and covers the roots, and the gem hides where the six spokes meet.
 */
const wheel = () =>
  around(9, () => flame(0, -54, 0.78, '#ff6a2a', 32)) +
  around(6, () => gilt(lock(0, 0, 6, -54, 15, 12, 3), { rim: 3.5 })) +
  edge(disc(0, 0, 54), 15) +
  around(12, () => circle(0, -54, 2.8, { fill: RED, stroke: ENGRAVED, width: 1 })) +
  gem(0, 0, 15, RED);

function fan(): string {
  const GREEN = '#4ab85a';
  // Each vein leaves the midrib 26 below its y and climbs outwards: the first runs from 0,-44 to
  // 70,-78. These are the right ones only. The leaf's outline is uneven and so is not mirrored.
  const veins = [-70, -48, -26, -4, 18].map((y) => `M0,${y + 26} Q24,${y} 70,${y - 8}`).join(' ');
  return (
    slanted(
      solid(
        'M0,52 C-44,50 -66,20 -60,-12 L-46,-14 L-58,-26 C-56,-70 -34,-104 0,-108 C28,-106 46,-84 54,-58 L42,-48 L57,-44 C70,10 52,50 0,52 Z',
        GREEN,
        { shades: ['M0,-110 H80 V60 H0 Z'], shadeAlpha: 0.18, inside: mirrored(line(veins, light(GREEN, 0.55), 2.4)) },
      ) +
        gilt(lock(0, 56, 0, -96, 10), { rim: 3 }) +
        shaft(52, 112, '#8a2a24') +
        mirrored(gilt('M0,26 Q10,44 30,38 Q26,60 0,64 Z')) +
        gem(0, 48, 7, RED),
      0.94,
      32,
    ) + tassel(-62, 70, 28, 30)
  );
}

function umbrella(): string {
  const PLUM = '#8a4ac8';
  // All ribs start at the peak, 0,-78, and end at y 4, near the points between the scallops of the
  // hem. Moving those points means moving these x values too.
  const ribs = [-60, -20, 20, 60].map((x) => `M0,-78 Q${x * 0.8},-50 ${x},4`).join(' ');
  // The handle and the pendants come before the canopy, which hides the tops of their cords. Over
  // six pendants the colours alternate from red, so a pendant and its opposite across the handle
  // differ in colour.
  return slanted(
    shaft(-20, 88, '#6a3a22', 9) +
      gem(0, 90, 6, JADE) +
      [-88, -60, -20, 20, 60, 88]
        .map(
          (x, i) => line(`M${x},-6 v24`, GOLD, 2) + pearl(x, 10, 3.5, '#fff6dc') + pearl(x, 22, 6, i % 2 ? JADE : RED),
        )
        .join('') +
      solid(
        'M0,-78 C40,-72 66,-40 94,-6 Q74,-12 60,2 Q40,-10 20,6 Q0,-8 -20,6 Q-40,-10 -60,2 Q-74,-12 -94,-6 C-66,-40 -40,-72 0,-78 Z',
        PLUM,
        {
          lights: ['M0,-78 Q-16,-50 -20,6 H-60 Q-48,-50 0,-78 Z'],
          inside:
            line(ribs, GOLD, 3) +
            line('M-90,-20 Q0,-4 90,-20', GOLD, 5) +
            [-34, 0, 34].map((x) => curl(x, -30, 0.8, '#ffe9a0')).join(''),
        },
      ) +
      gilt('M-20,-68 Q0,-92 20,-68 Q0,-60 -20,-68 Z') +
      gem(0, -86, 6, RED),
    0.95,
    16,
  );
}

/**
 * The keys are the names by which artifactLook finds a look, so they must match what callers pass
 * to the letter.
 */
export const arms: Readonly<Record<string, ArtifactLook>> = {
  轩辕剑: { colour: '#ffd24a', draw: sword },
  盘古斧: { colour: '#ff7a4a', draw: axe },
  混元伞: { colour: '#c07aff', draw: umbrella },
  芭蕉扇: { colour: '#9ae05a', draw: fan },
  金箍棒: { colour: '#ffb03a', draw: staff },
  落日弓: { colour: '#ff9a3a', draw: bow },
  乾坤圈: { colour: '#ffe27a', draw: hoop },
  风火轮: { colour: '#ff6a3a', draw: wheel },
  金蛟剪: { colour: '#5ae0c0', draw: shears },
  镇海戟: { colour: '#5ab8ff', draw: trident },
};
