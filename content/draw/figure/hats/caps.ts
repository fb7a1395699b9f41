/** Caps, hoods and hats, in head space. */
import { dark, light } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import type { Drawings } from '../look';
import { GOLD, gem } from '../materials';
import { beside, bothSides, diadem } from './hatParts';

/**
 * Drawings built as strings of SVG: each entry takes the hero and joins its pieces with plus, and
 * what comes later is painted over what comes before. That is why gems, bands and pins tend to
 * stand at the end of an entry. Heights grow downwards, so a hat rises towards smaller and then
 * negative y. The combined table spreads these entries last, so a name used here as well as in
 * helmets, horns or crowns would win.
 */
export const caps: Drawings = {
  // The hat falls back to off-white when hat2 is null or undefined. The badge must follow the hat
  // body, and its strokes must follow the disc: they stay within 12 of its centre sideways and 16
  // downwards, inside the radius of 28.
  tallhat: (hero) =>
    blob('M166,130 L196,-84 Q244,-104 292,-84 L322,130 Q244,108 166,130 Z', hero.hat2 ?? '#f4f1ea', {
      shades: ['M260,-100 h70 v240 h-50 z'],
      shadeAlpha: 0.16,
    }) +
    blob('M150,146 Q244,92 338,146 L334,164 Q244,118 154,164 Z', hero.accent, { rim: 4.5 }) +
    blob(disc(238, 10, 28), '#d8322e', { rim: 4 }) +
    line('M226,10 h24 M238,-4 v30 M226,26 h24', '#ffe9a8', 5),
  // One outline serves both side flaps, through beside: the distance 190 lands at x 52 on the left
  // and 432 on the right.
  official: (hero) =>
    blob('M156,150 C146,90 190,66 214,70 Q226,20 270,26 Q316,34 322,90 L330,150 Q244,112 156,150 Z', '#2a2430', {
      lights: ['M224,44 Q260,26 304,56 l-6,12 Q262,44 232,60 Z'],
    }) +
    bothSides((k) =>
      blob(
        `M${beside(k, 84)},118 L${beside(k, 190)},92 Q${beside(k, 212)},104 ${beside(k, 190)},120 L${beside(k, 86)},134 Z`,
        '#2a2430',
        { rim: 5 },
      ),
    ) +
    gem(214, 110, 11, hero.accent),
  // Takes nothing from the hero, so the straw looks the same on everyone.
  straw: () =>
    blob('M60,150 Q150,96 240,18 Q332,96 430,144 Q242,196 60,150 Z', '#dcb872', {
      shades: ['M240,18 Q332,96 430,144 Q360,172 270,176 Z'],
      shadeAlpha: 0.25,
    }) +
    line(
      'M240,20 L120,156 M240,20 L190,166 M240,20 L262,168 M240,20 L334,160 M150,96 Q242,124 330,94',
      '#8f6a34',
      3,
      0.7,
    ),
  // The veil is two panels in one path, one from x 86 to 156 and one from 330 to 398 at the top,
  // which leaves the face open between them.
  veilhat: (hero) =>
    blob('M76,132 Q160,96 240,40 Q330,96 418,128 Q242,176 76,132 Z', hero.second, { rim: 5 }) +
    `<path d="M86,140 Q110,290 92,360 L150,350 Q150,230 156,158 Z M398,138 Q380,290 402,360 L336,350 Q336,230 330,158 Z" fill="${light(hero.second, 0.3)}" opacity=".8" stroke="${dark(hero.second, 0.5)}" stroke-width="3"/>` +
    gem(240, 42, 10, hero.accent),
  // The outline goes up over the head and comes back along the face opening, so the fill never
  // covers the face. The edge traces that opening and has to move with it.
  hood: (hero) =>
    blob(
      'M126,250 C104,110 160,30 256,34 C352,40 380,150 356,270 Q346,300 326,300 C340,220 330,140 244,128 C180,130 156,170 150,232 Q146,280 160,306 Q132,300 126,250 Z',
      hero.main,
      { lights: ['M160,90 Q230,30 320,80 l-8,14 Q236,60 176,108 Z'] },
    ) + edge('M158,300 Q142,180 182,148 Q244,108 308,150 Q344,200 328,296', 7, hero.second),
  turban: (hero) =>
    blob('M140,164 C120,100 170,40 250,44 C336,50 366,110 342,170 Q244,112 140,164 Z', hero.accent, {
      shades: ['M290,50 Q360,100 342,170 L300,150 Z'],
    }) +
    line('M150,140 Q230,70 330,100 M170,90 Q250,50 340,140 M146,158 Q220,100 300,60', dark(hero.accent, 0.4), 4, 0.7) +
    gem(212, 112, 13, '#ffe9a8') +
    blob([lock(212, 100, 196, 14, 30, 10), lock(216, 100, 232, 20, 24, -8)], '#f6f1e4', { rim: 4.5 }),
  cone: (hero) =>
    blob('M172,120 Q210,80 236,-40 Q262,-56 268,-34 Q280,70 318,118 Q244,90 172,120 Z', hero.main, {
      lights: ['M210,90 Q234,40 244,-20 l8,0 Q244,60 228,96 Z'],
    }) +
    edge('M176,114 Q244,88 316,114', 12, hero.second) +
    gem(240, 70, 12, hero.accent),
  cloudhat: (hero) =>
    blob('M182,116 C138,104 146,44 198,58 C196,2 292,2 290,58 C342,44 350,104 306,116 Q244,92 182,116 Z', hero.main, {
      lights: ['M210,48 Q240,10 280,44 l-8,10 Q240,26 218,58 Z'],
    }) +
    edge('M184,112 C146,100 152,52 200,66 C200,10 288,10 288,66 C336,52 342,100 304,112', 6) +
    line(
      'M176,92 q-8,-20 12,-16 q10,8 -2,14 M312,92 q8,-20 -12,-16 q-10,8 2,14 M244,66 q-22,-6 -14,-22 q14,-14 26,0 q4,14 -10,14',
      GOLD,
      6,
    ) +
    gem(244, 88, 9, hero.accent),
  // The diadem comes last and crosses the cap near y 100, over the ridges and the two gold locks.
  ridge: (hero) =>
    blob('M190,112 Q168,40 210,14 Q246,-6 284,14 Q322,40 302,112 Q244,90 190,112 Z', hero.main, {
      lights: ['M200,60 Q204,24 236,12 l4,12 Q216,34 214,64 Z'],
    }) +
    edge('M214,98 Q206,50 226,16 M244,94 V8 M276,98 Q286,50 264,16', 6) +
    blob([lock(200, 84, 130, 74, 13, 4), lock(292, 84, 362, 74, 13, -4)], GOLD, { rim: 4 }) +
    diadem(hero.accent, 100),
  // Both ribbons start near x 314 and trail to the right only; they are painted last and so lie
  // over the cap and its band.
  scholar: (hero) =>
    blob('M172,124 L184,34 Q244,10 304,34 L316,124 Q244,96 172,124 Z', hero.main, {
      shades: ['M262,20 h60 v110 h-50 z'],
    }) +
    edge('M180,96 Q244,74 310,96', 7, hero.second) +
    blob([lock(316, 70, 392, 170, 26, -18, 9), lock(312, 60, 414, 130, 24, -18, 9)], hero.main, { rim: 4.5 }),
};
