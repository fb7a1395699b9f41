/** Weapons that shoot. */
import { dark } from '../../colour';
import { blob, edge, line, lock, place } from '../../shape';
import { GOLD, gem, STEEL, WOOD } from '../materials';
import type { Weapons } from './weapon';

/**
 * The two bows stand upright around the grip, bulging to negative x with the string on the other
 * side. The crossbow and darts point up instead.
 */
export const bows: Weapons = {
  bow: {
    kind: 'shoot',
    len: 200,
    // Nothing here depends on the hero. The curve passes y 0 at x -25, which is where the grip
    // binding sits.
    svg: () =>
      line('M44,-214 C-48,-170 -48,170 44,214', dark('#8a3a1c', 0.6), 22) +
      line('M44,-214 C-48,-170 -48,170 44,214', '#c0602a', 15) +
      edge('M44,-214 q-24,14 -38,42 M44,214 q-24,-14 -38,-42', 8) +
      line('M46,-212 V212', '#f5ead2', 3.5) +
      edge('M-24,-26 q-5,26 0,52', 13),
  },
  greatbow: {
    kind: 'shoot',
    len: 240,
    // The lower half repeats the upper with y negated; the spikes also need their last number
    // negated to bend as mirror images.
    svg: (hero) =>
      line('M70,-260 C20,-240 10,-170 -30,-90 Q-44,0 -30,90 C10,170 20,240 70,260', dark(GOLD, 0.7), 26) +
      line('M70,-260 C20,-240 10,-170 -30,-90 Q-44,0 -30,90 C10,170 20,240 70,260', GOLD, 18) +
      blob([lock(-26, -90, -90, -130, 30, 8), lock(-26, 90, -90, 130, 30, -8)], hero.accent, { rim: 4.5 }) +
      line('M68,-256 V256', '#fff6d8', 4) +
      gem(-40, 0, 13, hero.accent),
  },
  crossbow: {
    kind: 'shoot',
    len: 150,
    // The string is drawn back to y -20, exactly where the bolt's shaft ends. The bolt comes last,
    // so it lies over the stock and string.
    svg: (hero) =>
      blob('M-12,-130 h24 v190 h-24 z', WOOD) +
      line('M-100,-70 Q-60,-130 0,-128 Q60,-130 100,-70', dark(hero.metal, 0.6), 20) +
      line('M-100,-70 Q-60,-130 0,-128 Q60,-130 100,-70', hero.metal, 13) +
      line('M-98,-70 L0,-20 L98,-70', '#f5ead2', 3) +
      blob(['M-4,-170 h8 v150 h-8 z', 'M0,-196 l12,30 h-24 z'], STEEL, { rim: 4 }),
  },
  darts: {
    kind: 'shoot',
    len: 120,
    // All three darts turn about 0,0, so their tails meet in the hand and their tips fan out.
    svg: (hero) =>
      [-38, 0, 38]
        .map((r) =>
          place(
            0,
            0,
            blob('M0,-128 L12,-84 L5,-20 H-5 L-12,-84 Z', STEEL, { rim: 4.5 }) + line('M0,-20 v22', hero.accent, 7),
            1,
            r,
          ),
        )
        .join(''),
  },
};
