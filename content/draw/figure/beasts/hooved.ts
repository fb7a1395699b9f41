/** Heads of animals with hooves. */
import { light } from '../../colour';
import { blob, disc, edge, lock, locks } from '../../shape';
import { beside, bothSides } from '../hats/hatParts';
import { horns } from '../hats/horns';
import type { BeastHeads } from './beastKinds';
import { LONG, nose, nostrils, snout } from './beastParts';

/**
 * None of these sets `long` or `eyeAt`, although all are built on `LONG`. They therefore get the
 * eye spots of a round head and the narrow mouth, 30 to each side: that of the ox runs from 150 to
 * 210.
 */
export const hooved: BeastHeads = {
  ox: {
    // Ears come before the skull, which hides their roots. The snout is only 0.34 lighter than the
    // fur, less than the usual 0.55.
    base: (hero) =>
      bothSides((k) => blob(lock(beside(k, 86), 150, beside(k, 168), 178, 46, k * -10, 4), hero.fur)) +
      blob(LONG, hero.fur) +
      snout(hero, 'M172,212 C130,236 112,270 124,300 Q160,340 214,314 Q246,280 222,228 Q200,200 172,212 Z', 0.34) +
      nostrils([
        [144, 272],
        [190, 280],
      ]) +
      edge('M140,290 q10,42 44,10', 7),
    // The forelock ends at y 172 at the lowest, since it is painted over the eyes, whose centres
    // lie near 197.
    top: (hero) =>
      horns.oxhorns(hero) +
      blob(
        locks([
          [214, 110, 196, 164, 34, 4],
          [240, 106, 236, 172, 34, 0],
          [268, 110, 278, 160, 34, -4],
        ]),
        hero.hair,
      ),
    mouth: [180, 312],
  },
  horse: {
    // The roots lie inside the skull's outline, so the locks seem to grow from behind it.
    rear: (hero) =>
      blob(
        locks([
          [290, 90, 400, 160, 80, -30],
          [320, 130, 420, 250, 80, -30],
          [320, 190, 400, 340, 80, -20],
        ]),
        hero.hair,
      ),
    base: (hero) =>
      bothSides((k) => blob(lock(beside(k, 52), 110, beside(k, 76), 20, 42, k * 14), hero.fur)) +
      blob(LONG, hero.fur) +
      snout(hero, 'M158,214 C130,244 92,280 104,314 Q140,352 190,322 Q226,286 214,232 Q190,196 158,214 Z', 0.34) +
      nostrils([
        [124, 296],
        [164, 306],
      ]),
    top: (hero) =>
      blob(
        locks([
          [230, 88, 190, 170, 44, 14],
          [254, 88, 232, 176, 44, 8],
        ]),
        hero.hair,
      ),
    mouth: [158, 326],
  },
  goat: {
    // The beard comes last and starts at y 300, just under the mouth at 294, so it hangs over the
    // snout.
    base: (hero) =>
      bothSides((k) => blob(lock(beside(k, 84), 160, beside(k, 164), 190, 42, k * -12, 3), hero.fur)) +
      blob(LONG, hero.fur) +
      snout(hero, 'M168,216 C140,244 126,272 136,294 Q164,322 210,306 Q246,280 244,216 Q206,200 168,216 Z') +
      nose(158, 262, 0.9) +
      blob(lock(196, 300, 176, 400, 50, -6), light(hero.fur, 0.5)),
    // The discs overlap, 190 to 238, 218 to 274 and 254 to 302, so the tuft has no gaps.
    top: (hero) =>
      horns.ramhorns(hero) + blob([disc(214, 104, 24), disc(246, 96, 28), disc(278, 106, 24)], light(hero.fur, 0.4)),
    mouth: [176, 294],
  },
  deer: {
    // The spots keep to the right of x 244, where the snout ends, and are painted on the finished
    // fur.
    base: (hero) =>
      bothSides((k) => blob(lock(beside(k, 76), 130, beside(k, 164), 110, 46, k * 10, 3), hero.fur)) +
      blob(LONG, hero.fur) +
      snout(hero, 'M170,212 C140,240 122,264 130,286 Q156,314 206,300 Q244,276 244,216 Q206,196 170,212 Z') +
      nose(146, 258, 0.95) +
      (
        [
          [280, 140],
          [304, 164],
          [286, 176],
          [310, 200],
          [256, 126],
        ] as const
      )
        .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7" fill="#fff6e0"/>`)
        .join(''),
    top: (hero) => horns.antlers(hero),
    mouth: [170, 288],
  },
};
