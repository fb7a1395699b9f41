/** Heads of animals with fur and paws. */
import { dark, light } from '../../colour';
import { blob, disc, edge, line, lock, locks } from '../../shape';
import { beside, bothSides } from '../hats/hatParts';
import { horns } from '../hats/horns';
import { gem, INK } from '../materials';
import type { BeastHeads } from './beastKinds';
import { LONG, mane, nose, nostrils, ROUND, snout } from './beastParts';

export const hunters: BeastHeads = {
  tiger: {
    // The cheek tufts share one blob with the skull and so its colour and shading. The stripes
    // follow the fur, darkened by 0.75, and must come after the skull but before the snout, which
    // stays plain.
    base: (hero) =>
      bothSides(
        (k) =>
          blob(disc(beside(k, 82), 100, 36), hero.fur) +
          `<circle cx="${beside(k, 82)}" cy="104" r="18" fill="#f6b9a8"/>`,
      ) +
      blob([ROUND, lock(160, 250, 108, 286, 50, 4), lock(330, 240, 386, 280, 56, -4)], hero.fur) +
      line(
        'M242,94 v36 M212,98 q4,16 16,26 M272,98 q-4,16 -16,26 M222,140 h40 M326,180 l-34,6 M332,210 l-36,-2 M326,238 l-30,-10 M152,186 l16,4 M150,214 l16,-2',
        dark(hero.fur, 0.75),
        10,
      ) +
      snout(hero, 'M152,246 Q160,214 200,222 Q246,212 256,250 Q246,296 204,294 Q160,290 152,246 Z') +
      nose(200, 230, 1.1),
    mouth: [204, 262],
  },
  lion: {
    // The mane's disc spans x 126 to 362, wider than the face, so no background shows between face
    // and locks.
    rear: (hero) => mane(hero.hair),
    base: (hero) =>
      blob(ROUND, hero.fur) +
      snout(hero, 'M150,246 Q160,210 200,220 Q246,210 260,250 Q246,300 204,298 Q160,292 150,246 Z') +
      nose(200, 228, 1.2),
    // These locks are rooted inside the skull, whose top is at y 90, and point upwards to y 40.
    // The bend changes its sign at the middle, so the tuft opens to both sides.
    top: (hero) =>
      blob(
        locks([
          [190, 118, 160, 70, 46, 8],
          [224, 106, 208, 40, 50, 8],
          [262, 106, 280, 40, 50, -8],
          [296, 118, 336, 74, 46, -8],
        ]),
        hero.hair,
      ),
    mouth: [204, 264],
  },
  bear: {
    // The inner ear is mixed from the fur and follows every hero's colour, unlike the fixed pink
    // of the tiger.
    base: (hero) =>
      bothSides(
        (k) =>
          blob(disc(beside(k, 84), 98, 40), hero.fur) +
          `<circle cx="${beside(k, 84)}" cy="100" r="20" fill="${light(hero.fur, 0.3)}"/>`,
      ) +
      blob(ROUND, hero.fur) +
      snout(hero, 'M146,244 Q156,202 198,210 Q248,204 256,248 Q242,298 200,296 Q152,292 146,244 Z') +
      nose(196, 222, 1.4),
    mouth: [200, 262],
  },
  wolf: {
    // Fur and not hair: the colour of the hair plays no part in this head.
    rear: (hero) =>
      blob(
        locks([
          [320, 200, 420, 260, 90, -10],
          [310, 250, 380, 350, 90, -8],
          [180, 260, 150, 350, 80, 8],
          [330, 150, 420, 170, 70, -6],
        ]),
        hero.fur,
      ),
    // The ears get a copy of the hero whose hair has the colour of the fur, so they match the
    // head; the hero itself stays unchanged. `long` selects the eye spots of a long head and a
    // mouth 44 to each side, here from 106 to 194.
    base: (hero) =>
      horns.foxears({ ...hero, hair: hero.fur }) +
      blob(LONG, hero.fur) +
      snout(hero, 'M236,204 C190,200 120,226 92,250 Q84,270 108,282 Q170,308 232,288 Q200,244 236,204 Z') +
      nose(104, 250, 1),
    mouth: [150, 276],
    long: 1,
  },
  fox: {
    // The ruff is the same fixed cream as the mask in `base`, so the two should change together.
    rear: () =>
      blob(
        locks([
          [318, 200, 396, 280, 90, -10],
          [180, 250, 130, 330, 70, 8],
        ]),
        '#fffaf0',
      ),
    // The mask takes the place of a snout and covers the lower face from x 88 to 334. It does not
    // follow the fur, and the nose has to come after it.
    base: (hero) =>
      horns.foxears({ ...hero, hair: hero.fur }) +
      blob(LONG, hero.fur) +
      blob(
        'M150,214 C120,230 92,250 88,262 Q96,280 130,286 C190,312 290,304 334,220 C290,250 250,236 216,250 Q190,226 150,214 Z',
        '#fffaf0',
        { rim: 3 },
      ) +
      nose(98, 258, 0.9),
    mouth: [146, 280],
    long: 1,
  },
  monkey: {
    // Three tufts on each side, rooted at about the same heights, frame the face. They are written
    // out one by one because left and right differ a little.
    rear: (hero) =>
      blob(
        locks([
          [170, 140, 100, 110, 70, 0],
          [160, 200, 84, 210, 80, 0],
          [176, 250, 110, 310, 80, 0],
          [320, 140, 396, 110, 70, 0],
          [330, 200, 416, 214, 80, 0],
          [306, 250, 380, 320, 80, 0],
        ]),
        hero.fur,
      ),
    // Ears and face have fixed skin colours; only the skull between them takes the fur. The face
    // must follow the skull, or the fur would cover it.
    base: (hero) =>
      bothSides((k) => blob(disc(beside(k, 100), 200, 32), '#f0b896')) +
      blob(ROUND, hero.fur) +
      blob(
        'M160,196 C152,150 196,140 218,168 C250,134 322,146 316,200 Q318,230 296,240 Q290,292 226,296 Q172,290 168,240 Q160,226 160,196 Z',
        '#f8cda8',
        { rim: 4, top: 0.1, bottom: 0.1 },
      ) +
      line('M206,238 q6,-5 12,0 M222,238 q6,-5 12,0', INK, 5),
    mouth: [216, 266],
  },
  boar: {
    // The bristles rise or point to the right, none to the left, because the snout looks that way.
    rear: (hero) =>
      blob(
        locks([
          [220, 90, 170, 20, 50, 8],
          [260, 90, 260, 0, 56, 0],
          [300, 104, 360, 30, 56, -8],
          [326, 140, 420, 100, 56, -8],
          [332, 190, 430, 200, 56, 0],
        ]),
        hero.hair,
      ),
    base: (hero) =>
      bothSides((k) => blob(lock(beside(k, 60), 124, beside(k, 120), 70, 60, k * 10, 2), hero.fur)) +
      blob(ROUND, hero.fur) +
      snout(hero, 'M140,232 Q176,208 220,228 Q240,262 218,290 Q176,306 142,284 Q124,258 140,232 Z') +
      nostrils([
        [162, 256],
        [196, 258],
      ]),
    // The tusks belong here and not in `base`, so that they lie over the mouth. They start at y
    // 288 and 290, point upwards, and frame the lips, which run from x 160 to 220.
    top: () => blob(lock(142, 288, 104, 220, 24, -12), '#fff6e0') + blob(lock(232, 290, 262, 214, 26, 12), '#fff6e0'),
    mouth: [190, 298],
  },
  elephant: {
    // The two ears differ in size and shape, so each has its own outline. The pink insides are
    // laid over them and must be moved along with them.
    rear: (hero) =>
      blob(
        [
          'M300,120 C400,60 470,130 440,230 C420,300 350,300 316,250 Z',
          'M180,130 C110,70 40,130 60,220 C76,280 130,290 164,240 Z',
        ],
        hero.fur,
      ) +
      '<path d="M320,150 C390,110 430,150 412,220 C396,262 350,266 326,236 Z M164,152 C120,116 80,150 92,206 C106,244 136,250 160,226 Z" fill="#f0b0a8" opacity=".6"/>',
    // Only the bare skull: tusks and trunk wait for `top`, since they have to lie over the face.
    base: (hero) => blob(ROUND, hero.fur),
    // Tusks first, then the trunk over them, then its folds, which would vanish beneath it. As
    // `mouth` is null and `wide` is not set, no mouth is drawn, so a shout looks like any other
    // mood with open eyes.
    top: (hero) =>
      blob(lock(158, 262, 104, 300, 26, -14), '#fff6e0') +
      blob(lock(262, 264, 226, 322, 28, -14), '#fff6e0') +
      blob(
        'M160,226 C150,300 168,340 140,372 Q112,386 96,362 Q80,390 104,408 Q160,420 184,372 C206,330 224,280 232,232 Q196,206 160,226 Z',
        hero.fur,
      ) +
      line('M164,266 q26,10 56,2 M170,298 q22,10 42,4 M168,330 q16,10 32,8', dark(hero.fur, 0.4), 4, 0.7) +
      edge('M176,112 Q242,84 312,112', 10) +
      gem(236, 104, 14, hero.accent),
    mouth: null,
  },
  bat: {
    // The ears reach up to y -30, far above the skull and beyond the zero of head space, so a
    // frame that starts at 0 would cut them. Their roots, between y 110 and 150, are hidden by the
    // skull.
    base: (hero) =>
      bothSides(
        (k) =>
          blob(
            `M${beside(k, 30)},110 C${beside(k, 40)},40 ${beside(k, 100)},-20 ${beside(k, 150)},-30 C${beside(k, 160)},40 ${beside(k, 140)},110 ${beside(k, 92)},150 Z`,
            hero.fur,
          ) +
          `<path d="M${beside(k, 56)},108 C${beside(k, 64)},56 ${beside(k, 104)},18 ${beside(k, 132)},4 C${beside(k, 136)},50 ${beside(k, 118)},96 ${beside(k, 90)},130 Z" fill="#e09aa0"/>`,
      ) +
      blob([ROUND, lock(170, 250, 120, 300, 60), lock(316, 244, 366, 296, 60)], hero.fur) +
      snout(hero, 'M164,244 Q176,216 206,222 Q240,216 246,248 Q238,286 206,286 Q170,282 164,244 Z') +
      nose(204, 232, 0.9),
    mouth: [206, 258],
  },
};
