/** What carries the feet: height of the feet above the ground, and the drawing. */
import { dark, light, mix } from '../../colour';
import { blob, disc, line, lock, locks } from '../../shape';
import type { Drawing } from '../look';
import { GOLD } from '../materials';

/**
 * Path data for a hook, not a finished element, so several can be joined and drawn as one line. It
 * starts at `x - r` and takes the long way round to half a radius right of `x`: with -66, 26, 15
 * it goes from -81,26 to -58.5,38. The ends are 1.7 radii apart; beyond 2 the arc could not keep
 * its radius and SVG would enlarge it.
 */
export const curl = (x: number, y: number, r: number) => `M${x - r},${y} a${r},${r} 0 1 1 ${r * 1.5},${r * 0.8}`;

/**
 * Height and drawing form a pair, so a ride that is drawn deeper needs its number checked too. The
 * pairs in `wheels` are directions: each flame starts on the rim at 26 and ends at 40, shifted 12
 * right and 10 up so that all trail one way. For 1,0 on the wheel at x 40 that is from 66,18 to
 * 92,8. Where a path is drawn twice, the wide dark stroke must come first, as the narrower one
 * leaves its edges as a rim: 3.5 on each side for a wheel, 4 for the mist.
 */
export const rides: Readonly<Record<string, readonly [height: number, draw: Drawing]>> = {
  cloud: [
    46,
    (hero) =>
      blob(
        [
          disc(-74, 26, 44, 26),
          disc(70, 28, 50, 26),
          disc(0, 20, 64, 32),
          disc(-30, 34, 60, 22),
          disc(40, 38, 56, 20),
          lock(100, 34, 176, 20, 34, 10),
        ],
        light(hero.accent, 0.7),
      ) + line(curl(-66, 26, 15) + curl(4, 22, 19) + curl(72, 30, 15), mix(hero.accent, '#ffffff', 0.3), 6),
  ],
  lotus: [
    44,
    () =>
      blob(
        locks([
          [-60, 30, -118, -8, 54, 8, 2],
          [60, 30, 118, -8, 54, -8, 2],
          [-34, 34, -64, -14, 56, 6, 2],
          [34, 34, 64, -14, 56, -6, 2],
          [0, 36, 0, -8, 66, 0, 2],
        ]).concat(disc(0, 34, 80, 14)),
        '#f59ab8',
        { top: 0.5 },
      ),
  ],
  wheels: [
    40,
    () =>
      [-44, 40]
        .map(
          (x) =>
            blob(
              (
                [
                  [0, -1],
                  [1, 0],
                  [0.7, -0.7],
                  [0.7, 0.7],
                  [0, 1],
                  [-0.7, 0.7],
                  [-0.7, -0.7],
                  [-1, 0],
                ] as const
              ).map(([a, b]) => lock(x + a * 26, 18 + b * 26, x + a * 40 + 12, 18 + b * 40 - 10, 22, 6)),
              '#f0622a',
              { rim: 4.5 },
            ) +
            line(`M${x - 26},18 a26,26 0 1 0 52,0 a26,26 0 1 0 -52,0`, dark(GOLD, 0.7), 17) +
            line(`M${x - 26},18 a26,26 0 1 0 52,0 a26,26 0 1 0 -52,0`, GOLD, 10) +
            line(`M${x - 24},18 h48 M${x},-6 v48`, GOLD, 5),
        )
        .join(''),
  ],
  flysword: [
    44,
    (hero) =>
      blob('M-190,14 L-150,0 H80 V28 H-150 Z', '#dfe8f2', {
        lights: ['M-184,13 L-150,2 H80 V10 H-150 Z'],
        lightAlpha: 0.9,
      }) +
      blob('M78,-14 h16 v56 h-16 z', GOLD) +
      blob('M94,6 h56 v16 h-56 z', dark(hero.accent, 0.3)) +
      line('M150,14 q30,6 40,30', hero.accent, 7),
  ],
  wave: [
    40,
    (hero) =>
      blob(
        'M-150,50 C-170,0 -120,-34 -84,-10 C-110,-8 -110,18 -84,20 C-50,-20 -10,-16 10,12 C34,-16 74,-16 96,10 C120,-20 166,-10 160,50 Z',
        hero.accent,
        { top: 0.5 },
      ) + line('M-130,34 q24,-20 50,0 q26,-22 56,0 q30,-22 58,0 q30,-20 60,0', '#fff', 6, 0.8),
  ],
  mist: [
    42,
    (hero) =>
      (
        [
          [-96, -2, 192, 30],
          [-72, 18, 150, 26],
          [-40, 36, 90, 18],
        ] as const
      )
        .map(
          ([x, y, w, d]) =>
            line(`M${x},${y} q${w / 2},${d} ${w},0`, dark(hero.accent, 0.5), 21) +
            line(`M${x},${y} q${w / 2},${d} ${w},0`, light(hero.accent, 0.55), 13),
        )
        .join('') + line('M-96,-2 q-26,-14 -4,-24 M96,-2 q30,-10 14,-28', light(hero.accent, 0.4), 9),
  ],
};
