/** Horns and ears, in head space; animals wear them too. */
import { blob, disc, lock, locks } from '../../shape';
import type { Drawings } from '../look';
import { GOLD } from '../materials';
import { beside, bothSides, diadem, ear, HORN, rings } from './hatParts';

/**
 * Horns and ears as SVG strings, mostly one shape drawn twice through bothSides and beside. Horn
 * entries take the hero's horn colour and ear entries the earColor, each with a fallback of its
 * own. Checking with satisfies keeps the exact names in the type, so other code can take a single
 * entry by name without it being possibly missing.
 */
export const horns = {
  // The distances 58 and 120 give a left horn from x 184 to 122 and a right one from 300 to 362.
  // The ring marks are darkened from the default colour, even when the hero has a horn colour.
  horns: (hero) =>
    bothSides((k) => blob(lock(beside(k, 58), 102, beside(k, 120), 6, 46, k * 30), hero.horn ?? HORN)) +
    rings('M150,76 q14,2 20,-12 M138,50 q12,2 18,-12 M334,76 q-14,0 -20,-14 M348,50 q-12,0 -18,-12', HORN),
  oxhorns: (hero) =>
    bothSides((k) =>
      blob(
        `M${beside(k, 74)},92 C${beside(k, 150)},110 ${beside(k, 196)},70 ${beside(k, 176)},-20 C${beside(k, 230)},50 ${beside(k, 220)},150 ${beside(k, 84)},144 Z`,
        hero.horn ?? HORN,
      ),
    ) + rings('M118,132 q-6,-18 2,-34 M84,122 q-8,-16 4,-30 M366,132 q6,-18 -2,-34 M400,122 q8,-16 -4,-30', HORN),
  // Each horn is one closed strip that curls outwards, down and back in; the second half of the
  // path retraces the curl on its inner side.
  ramhorns: (hero) =>
    bothSides((k) =>
      blob(
        `M${beside(k, 58)},92 C${beside(k, 130)},40 ${beside(k, 200)},96 ${beside(k, 176)},170 C${beside(k, 160)},220 ${beside(k, 96)},214 ${beside(k, 100)},170 C${beside(k, 104)},146 ${beside(k, 136)},146 ${beside(k, 136)},166 C${beside(k, 150)},130 ${beside(k, 118)},104 ${beside(k, 74)},134 Z`,
        hero.horn ?? '#c9a878',
      ),
    ),
  // The first lock is the main beam and the other three are tines starting along it. A change to
  // the beam moves their roots off it unless they are moved too.
  antlers: (hero) =>
    bothSides((k) =>
      blob(
        [
          lock(beside(k, 44), 100, beside(k, 110), -70, 26, k * 24),
          lock(beside(k, 66), 50, beside(k, 26), -40, 18, k * -8),
          lock(beside(k, 90), 20, beside(k, 160), -16, 18, k * 10),
          lock(beside(k, 60), 66, beside(k, 130), 48, 16, k * 8),
        ],
        hero.horn ?? '#b58a58',
      ),
    ),
  // The single horn grows at x 214, left of the middle, where many of the brow gems sit as well.
  // Its rings are placed by hand along the slant.
  unicorn: (hero) =>
    blob(lock(214, 122, 176, -40, 40, -14), hero.horn ?? '#fff2c8') +
    rings('M196,90 q18,-4 30,6 M188,60 q16,-4 26,4 M182,28 q12,-2 18,4', GOLD),
  // Bends run from -18 through 0 to 18, so that the five horns open away from the middle.
  crownhorns: (hero) =>
    blob(
      locks([
        [172, 122, 108, 50, 34, -18],
        [206, 102, 182, -14, 36, -14],
        [244, 94, 244, -50, 40, 0],
        [282, 102, 310, -14, 36, 14],
        [312, 122, 380, 50, 34, 18],
      ]),
      hero.horn ?? '#4a2a3a',
    ) + diadem(hero.accent, 104),
  // The ears have separate outlines because they are not mirror images. Without an ear colour they
  // match the hair, while the inside keeps the default pink of ear.
  foxears: (hero) =>
    ear(
      'M150,150 C110,104 96,48 96,-2 C150,22 206,66 222,100 Z',
      'M158,126 C132,98 118,58 118,34 C154,52 184,76 198,96 Z',
      hero.earColor ?? hero.hair,
    ) +
    ear(
      'M270,98 C290,58 340,18 396,-4 C398,56 372,110 334,152 Z',
      'M292,96 C310,70 340,44 372,32 C372,66 350,104 328,128 Z',
      hero.earColor ?? hero.hair,
    ),
  // White unless the hero has an ear colour; the hair is not considered here.
  rabbitears: (hero) =>
    ear(
      'M186,112 C140,40 120,-60 148,-110 C196,-90 226,10 224,100 Z',
      'M186,76 C158,16 146,-50 156,-80 C184,-60 204,10 206,76 Z',
      hero.earColor ?? '#fff',
    ) +
    ear(
      'M268,98 C272,10 312,-70 372,-50 C390,-20 340,60 306,114 Z',
      'M286,80 C296,14 326,-32 356,-30 C360,0 324,60 302,88 Z',
      hero.earColor ?? '#fff',
    ),
  // The pink circle sits 4 lower than the ear and has about half its radius, which leaves a
  // thicker rim at the top.
  roundears: (hero) =>
    bothSides(
      (k) =>
        blob(disc(beside(k, 84), 92, 38), hero.earColor ?? hero.hair) +
        `<circle cx="${beside(k, 84)}" cy="96" r="20" fill="#f6b9a8"/>`,
    ),
  // Three spines on each side start at the same x and spread from upwards to slightly downwards.
  // The fin on the crown comes after the diadem and is painted over it.
  fins: (hero) =>
    bothSides((k) =>
      blob(
        [
          lock(beside(k, 88), 190, beside(k, 186), 100, 56, k * 8, 3),
          lock(beside(k, 88), 206, beside(k, 196), 170, 46, k * 4, 3),
          lock(beside(k, 88), 220, beside(k, 176), 236, 40, 0, 3),
        ],
        hero.accent,
      ),
    ) +
    diadem('#bff4ff', 108) +
    blob(lock(242, 100, 252, 10, 44, -16, 2), hero.accent),
} satisfies Drawings;
