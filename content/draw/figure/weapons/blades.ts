/** Swords, daggers and claws. */
import { dark } from '../../colour';
import { blob, edge, line, lock } from '../../shape';
import { GOLD, gem, STEEL, WOOD } from '../materials';
import { hilt, shining } from './gearParts';
import type { Weapons } from './weapon';

/**
 * Up is negative y, so a blade's tip has its lowest y. `len` stays close to that distance in the
 * sword, -292 for 300, and the greatsword, -338 for 350; keep them in step when a blade is
 * redrawn.
 */
export const blades: Weapons = {
  sword: {
    kind: 'swing',
    len: 300,
    // The hilt is added last, so it lies in front where it meets the blade. The blue line stops
    // short of both tip and guard.
    svg: (hero) =>
      blob('M-11,-24 L-9,-256 L0,-292 L9,-256 L11,-24 Z', STEEL, shining('M-9,-290 h8 v270 h-8 z')) +
      line('M0,-260 V-34', '#8fb4d8', 3) +
      hilt(hero.accent),
  },
  sabre: {
    kind: 'swing',
    len: 270,
    // The tip swings to x -54, and the shine follows that same edge, so both paths must bend
    // together.
    svg: (hero) =>
      blob(
        'M-12,-24 C-24,-120 -20,-200 -54,-270 C6,-250 34,-160 16,-24 Z',
        STEEL,
        shining('M-50,-264 C-10,-200 -12,-100 -8,-24 L-2,-24 C-2,-110 0,-200 -50,-264 Z'),
      ) + hilt(hero.accent, 26),
  },
  greatsword: {
    kind: 'swing',
    len: 350,
    // The guard is 92 across, since `hilt` takes half the width; the default of 32 would barely
    // pass the sides of this blade, which is up to 60 wide.
    svg: (hero) =>
      blob('M-26,-24 L-30,-270 L-8,-338 L30,-280 L26,-24 Z', STEEL, shining('M-26,-300 h16 v280 h-16 z')) +
      line('M0,-290 V-40', hero.accent, 6) +
      hilt(hero.accent, 46),
  },
  curved: {
    kind: 'swing',
    len: 260,
    svg: (hero) =>
      blob(
        'M-8,-24 C40,-90 30,-190 -70,-250 C-20,-200 -40,-90 -16,-24 Z',
        STEEL,
        shining('M-60,-244 C10,-190 10,-90 -6,-24 L0,-24 C20,-100 20,-190 -60,-244 Z'),
      ) + hilt(hero.accent, 22),
  },
  sickle: {
    kind: 'swing',
    len: 230,
    // There is no hilt: the wooden handle itself passes through the grip at 0,0. The cord starts
    // at the handle's foot, y 50, and hangs to 164.
    svg: (hero) =>
      blob('M-8,-110 h16 v160 h-16 z', WOOD) +
      blob('M8,-110 C30,-190 -10,-240 -100,-230 C-40,-214 -20,-170 -10,-106 Z', STEEL) +
      line('M0,50 q20,20 4,40 q-16,20 4,40 q14,16 0,34', '#8a8494', 7) +
      gem(0, -104, 8, hero.accent),
  },
  dagger: {
    kind: 'thrust',
    len: 160,
    svg: (hero) =>
      blob(
        'M-13,-20 C-20,-80 -14,-120 6,-164 C20,-110 18,-60 13,-20 Z',
        STEEL,
        shining('M-10,-24 C-14,-80 -8,-120 6,-156 L2,-24 Z'),
      ) + hilt(hero.accent, 22),
  },
  claws: {
    kind: 'fist',
    len: 130,
    // Roots at -22, 0 and 22 give tips at -49, -16 and 17, so the claws spread and lean to one
    // side. The metal plate comes after them and covers their roots.
    svg: (hero) =>
      [-22, 0, 22].map((x) => blob(lock(x, -10, x * 1.5 - 16, -126, 18, 16), STEEL, { rim: 4.5 })).join('') +
      blob('M-36,-20 Q0,-34 36,-20 L32,14 Q0,24 -32,14 Z', hero.metal) +
      gem(0, -4, 8, hero.accent),
  },
  fist: {
    kind: 'fist',
    len: 90,
    svg: (hero) =>
      blob('M-42,-44 Q0,-66 42,-44 Q54,-6 38,28 Q0,44 -38,28 Q-54,-6 -42,-44 Z', hero.metal, {
        lights: ['M-34,-40 q20,-14 40,-8 l-4,14 q-20,-4 -34,6 z'],
      }) +
      [-24, 0, 24].map((x) => gem(x, -34, 8, hero.accent)).join('') +
      edge('M-38,22 Q0,36 38,22', 8),
  },
  ring: {
    kind: 'thrust',
    len: 150,
    // The dark stroke of 30 under the gold one of 20 leaves a rim of 5 on both sides. Eight steps
    // of 0.785 make a full circle; each flame's tip is turned 0.3 radians beyond its root, so they
    // swirl. The gem at -154 sits on top of the ring, 84 above its centre at -70.
    svg: (hero) =>
      `<g>${line('M-84,-70 a84,84 0 1 0 168,0 a84,84 0 1 0 -168,0', dark(GOLD, 0.7), 30)}${line('M-84,-70 a84,84 0 1 0 168,0 a84,84 0 1 0 -168,0', GOLD, 20)}</g>` +
      blob(
        Array.from({ length: 8 }, (_, i) =>
          lock(
            92 * Math.cos(i * 0.785),
            -70 + 92 * Math.sin(i * 0.785),
            126 * Math.cos(i * 0.785 + 0.3),
            -70 + 126 * Math.sin(i * 0.785 + 0.3),
            30,
            6,
          ),
        ),
        '#f0622a',
        { rim: 4 },
      ) +
      gem(0, -154, 10, hero.accent),
  },
  sickles: {
    kind: 'thrust',
    len: 170,
    // The two blades mirror each other in x, and the gem covers the point where they meet the
    // handle.
    svg: (hero) =>
      blob('M-7,-70 h14 v120 h-14 z', WOOD) +
      blob(
        [
          'M0,-70 C-20,-130 -70,-150 -104,-120 C-60,-116 -40,-96 -14,-50 Z',
          'M0,-70 C20,-130 70,-150 104,-120 C60,-116 40,-96 14,-50 Z',
        ],
        STEEL,
      ) +
      gem(0, -66, 10, hero.accent),
  },
};
