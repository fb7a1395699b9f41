/** Helmets, in head space. */
import { blob, disc, lock } from '../../shape';
import type { Drawings } from '../look';
import { GOLD, gem } from '../materials';
import { beside, bothSides, helm } from './hatParts';

/**
 * Most helmets begin with helm, which lays down the metal bowl, cheeks and trim in the hero's
 * metal, and then paint their own ornaments over it. Skullhelm and pot bring their own bowl
 * instead. This table is spread first into the combined one, so an equal name in a later table
 * would replace the entry here.
 */
export const helmets: Drawings = {
  // The red tuft goes last, covering the top of the gold spike at 250,0.
  helmet: (hero) =>
    helm(hero) +
    blob('M216,128 L196,96 Q206,70 216,52 Q228,70 238,94 Z', GOLD, { rim: 4 }) +
    gem(216, 98, 9, hero.accent) +
    blob(lock(244, 62, 250, 0, 24, 0, 4), GOLD, { rim: 4 }) +
    blob([disc(250, 0, 20, 14), lock(250, 4, 292, 60, 26, -14)], '#d8382e', { rim: 4 }),
  // Only the helmet with its gold crest and side tufts; the long feathers are an entry of the same
  // name in the table for what stands behind the head.
  pheasant: (hero) =>
    helm(hero) +
    blob('M190,122 L180,76 L206,92 L218,48 L236,92 L262,78 L250,122 Z', GOLD, { rim: 4 }) +
    gem(218, 100, 10, hero.accent) +
    bothSides((k) => blob(disc(beside(k, 92), 112, 18), '#d8382e', { rim: 4 })),
  // Three feathers on each side, shorter and narrower from top to bottom: widths 60, 46 and 36.
  // The bend is multiplied by the side so that the wings mirror. The gem is painted after them,
  // over the place where they meet.
  winghelm: (hero) =>
    helm(hero) +
    bothSides(
      (k) =>
        blob(
          [
            lock(beside(k, 92), 130, beside(k, 190), 20, 60, k * -18),
            lock(beside(k, 94), 140, beside(k, 196), 70, 46, k * -14),
            lock(beside(k, 94), 156, beside(k, 180), 118, 36, k * -10),
          ],
          '#f6f1e4',
        ) + gem(beside(k, 96), 142, 12, hero.accent),
    ) +
    gem(216, 110, 11, hero.accent),
  // The red eye has to follow the gold head to be seen on it, and its path is fixed to that head's
  // position.
  dragonhelm: (hero) =>
    helm(hero) +
    blob('M170,110 Q150,70 116,72 Q120,40 170,44 Q220,16 270,40 L262,84 Q220,80 206,112 Z', GOLD, {
      lights: ['M160,60 Q210,34 256,50 l-4,12 q-50,-10 -80,8 Z'],
    }) +
    '<path d="M168,62 l22,4 l-12,12 Z" fill="#d8322e" stroke="#3a1c1c" stroke-width="3"/>' +
    blob([lock(250, 46, 330, -14, 26, 16), lock(236, 40, 290, -30, 22, 14)], GOLD, { rim: 4.5 }),
  // Takes nothing from the hero. The eye and nose holes are dark shapes painted on the bone, not
  // openings.
  skullhelm: () =>
    blob(
      'M146,164 C130,70 190,36 242,36 C306,36 352,80 336,168 L306,158 L290,176 L270,150 L246,170 L222,150 L200,174 L186,154 L168,176 Z',
      '#efe6d2',
      { lights: ['M176,84 Q236,40 310,86 l-8,16 Q236,66 184,104 Z'] },
    ) +
    '<path d="M176,112 Q196,92 214,114 Q210,138 186,136 Z M236,114 Q264,92 286,114 Q280,140 248,136 Z M220,138 l8,-14 l8,14 Z" fill="#2a1620"/>',
  // The studs are placed by hand along the curved lower edge, highest in the middle at y 106.
  pot: (hero) =>
    blob('M140,150 C130,80 180,30 244,30 C312,30 354,80 344,150 Q244,110 140,150 Z', hero.metal, {
      lights: ['M170,84 Q236,30 316,86 l-8,14 Q236,54 180,100 Z'],
    }) +
    (
      [
        [164, 128],
        [204, 112],
        [244, 106],
        [284, 112],
        [322, 130],
      ] as const
    )
      .map(([x, y]) => gem(x, y, 7, GOLD))
      .join('') +
    blob([lock(226, 36, 214, -20, 22, 4), lock(262, 36, 274, -20, 22, -4)], GOLD, { rim: 4 }),
};
