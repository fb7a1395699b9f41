/** Long weapons: they are held upright on the ground. */
import { blob, edge, line, lock } from '../../shape';
import { GOLD, gem, STEEL } from '../materials';
import { pole, shining, tassel } from './gearParts';
import type { Weapons } from './weapon';

/**
 * The grip is the origin here too: heads rise to about minus `len`, while the poles go on to 170
 * or 176 below it, which keeps the lower ends at nearly one height.
 */
export const poleArms: Weapons = {
  glaive: {
    kind: 'swing',
    len: 380,
    // The gold collar spans y -216 to -188 and is painted after the blade to cover its flat foot
    // at -210. The gem and the ribbon then lie on the collar.
    svg: (hero) =>
      pole(-220, 170) +
      blob(
        'M-12,-210 C-44,-250 -52,-320 -20,-384 C-10,-350 18,-346 34,-354 C14,-310 18,-250 12,-210 Z',
        STEEL,
        shining('M-36,-260 C-44,-310 -34,-350 -18,-380 L-14,-354 C-28,-320 -26,-290 -18,-240 Z'),
      ) +
      blob('M-20,-216 h40 l-7,28 h-26 z', GOLD, { rim: 4 }) +
      gem(0, -204, 7, hero.accent) +
      line('M12,-190 q16,20 8,50', '#d8382e', 8),
  },
  halberd: {
    kind: 'swing',
    len: 400,
    // The two crescents are one path with the x signs swapped. The gem at -290 is halfway between
    // their ends at -350 and -230.
    svg: (hero) =>
      pole(-260, 176, '#5a2a4a') +
      blob('M0,-400 L20,-320 L12,-270 H-12 L-20,-320 Z', STEEL, shining('M0,-396 L-18,-320 L-10,-272 H0 Z')) +
      blob(
        [
          'M-10,-320 L-34,-350 C-78,-320 -78,-260 -34,-230 L-10,-262 C-34,-276 -34,-304 -10,-320 Z',
          'M10,-320 L34,-350 C78,-320 78,-260 34,-230 L10,-262 C34,-276 34,-304 10,-320 Z',
        ],
        STEEL,
        shining('M-70,-320 h20 v70 h-20 z'),
      ) +
      gem(0, -290, 10, hero.accent) +
      tassel(-250),
  },
  spear: {
    kind: 'thrust',
    len: 390,
    // The shine ends at x 0, so only the left half is lit and the middle reads as a ridge. The
    // band comes after the tassel because it crosses the place where the tassel is tied.
    svg: () =>
      pole(-262, 176) +
      blob('M0,-392 L20,-316 L8,-268 H-8 L-20,-316 Z', STEEL, shining('M0,-390 L-18,-316 L-6,-270 H0 Z')) +
      tassel(-262) +
      edge('M-12,-264 h24', 8),
  },
  snakespear: {
    kind: 'thrust',
    len: 390,
    // Both sides of the blade swing the same way at the same height, left near -270 and right near
    // -315, which makes it wind instead of swell. Its foot, the pole and the tassel share -246 and
    // have to move together.
    svg: () =>
      pole(-246, 176, '#2a2a3a') +
      blob(
        'M-8,-246 Q-34,-270 -10,-294 Q16,-318 -10,-344 Q-20,-370 6,-404 Q40,-366 20,-344 Q50,-312 18,-290 Q4,-270 8,-246 Z',
        STEEL,
        shining('M-6,-250 Q-26,-272 -2,-296 Q22,-318 -2,-346 L2,-396 Q-12,-360 0,-340 Q8,-318 -12,-292 Z'),
      ) +
      tassel(-246, '#3a3a4a'),
  },
  trident: {
    kind: 'thrust',
    len: 380,
    // The outer prongs are mirror images and end at -372, 20 below the middle one. The gem covers
    // the place at -262 where they branch off.
    svg: (hero) =>
      pole(-250, 176, '#2a5a6a') +
      blob(
        [
          'M-7,-250 L-7,-360 L0,-392 L7,-360 L7,-250 Z',
          'M-8,-262 C-62,-270 -58,-330 -50,-372 L-34,-330 C-36,-300 -30,-288 -8,-284 Z',
          'M8,-262 C62,-270 58,-330 50,-372 L34,-330 C36,-300 30,-288 8,-284 Z',
        ],
        GOLD,
      ) +
      gem(0, -262, 11, hero.accent),
  },
  fork: {
    kind: 'thrust',
    len: 340,
    // The crossbar, from -236 to -218, lies over the roots of both prongs at -226 and ties them to
    // the pole.
    svg: () =>
      pole(-230, 170, '#3a2a2a') +
      blob(
        [lock(-4, -226, -46, -350, 22, -30), lock(4, -226, 46, -350, 22, 30), 'M-16,-236 h32 v18 h-32 z'],
        '#8a8494',
      ),
  },
  scythe: {
    kind: 'swing',
    len: 360,
    // The blade reaches to one side only, out to x -186. Its shine follows the lower edge, ending
    // at -286 just above the blade's -284, so the two curves belong together.
    svg: (hero) =>
      pole(-320, 176, '#3a2a4a') +
      blob(
        'M6,-330 C-60,-360 -150,-330 -186,-230 C-140,-280 -80,-290 6,-284 Z',
        '#c8c0dc',
        shining('M-178,-244 C-140,-290 -80,-300 0,-294 L0,-286 C-80,-290 -140,-280 -178,-244 Z'),
      ) +
      gem(0, -306, 12, hero.accent),
  },
};
