/** Beards. */
import { dark } from '../../colour';
import { blob, line, lock } from '../../shape';
import type { Look } from '../look';
import { GOLD, gem } from '../materials';

/**
 * Beard and moustache share this colour: the hero's beard colour if set, the hair otherwise.
 */
const colourOf = (hero: Look) => hero.beardColor ?? hero.hair;

/**
 * Shapes by name, each needing only a colour. The moustache is drawn separately, so a style may
 * have one, the other or both.
 */
const beards: Readonly<Record<string, (colour: string) => string>> = {
  long: (colour) =>
    blob(
      [lock(216, 280, 200, 410, 60, -8), lock(190, 268, 172, 356, 20, -8), lock(250, 270, 258, 366, 24, 8)],
      colour,
      { shades: ['M216,290 l40,0 l-30,110 z'] },
    ) + line('M205,300 Q198,350 199,388 M224,300 Q224,350 208,390', dark(colour, 0.5), 2.4, 0.6),
  full: (colour) =>
    blob(
      'M160,240 C160,300 182,332 204,340 L216,356 L232,340 C272,330 306,290 316,230 C300,262 270,280 240,276 Q216,254 192,274 Q172,262 160,240 Z',
      colour,
      { shades: ['M230,280 L312,250 L250,340 Z'] },
    ),
  // Six overlapping strands follow the jaw, longest in the middle at y 378 and shorter to the
  // sides.
  wild: (colour) =>
    blob(
      [
        lock(170, 240, 138, 312, 46, 8),
        lock(196, 272, 176, 362, 46, 4),
        lock(226, 276, 226, 378, 52, 0),
        lock(258, 270, 276, 360, 48, -6),
        lock(294, 246, 326, 318, 48, -8),
        lock(312, 216, 350, 270, 36, -6),
      ],
      colour,
    ),
  goatee: (colour) => blob(lock(216, 282, 208, 342, 24, -4), colour, { rim: 4 }),
  // Four links go down by 26 and right by 2 each; the last begins at y 368 and ends near 396,
  // where the gold bead closes it at 398.
  braid: (colour) =>
    blob(
      [0, 1, 2, 3].map((i) => `M${196 + i * 2},${290 + i * 26} q16,-16 36,0 q-2,24 -18,28 q-16,-4 -18,-28 Z`),
      colour,
      { rim: 4.5 },
    ) + gem(216, 398, 9, GOLD),
};

/**
 * No beard, or a name without a shape such as tips, finds no function, and the optional call turns
 * that into an empty string.
 */
export const beard = (hero: Look) => beards[hero.beard ?? '']?.(colourOf(hero)) ?? '';

/**
 * The style tips is a moustache alone, with two long thin locks; the other listed styles get the
 * short pair. Full is not listed and so has none.
 */
export const moustache = (hero: Look) =>
  ['long', 'goatee', 'wild', 'braid', 'tips'].includes(hero.beard ?? '')
    ? blob(
        hero.beard === 'tips'
          ? [lock(212, 262, 160, 292, 12, 8), lock(220, 262, 282, 290, 12, -8)]
          : ['M212,260 Q190,256 172,280 Q196,278 213,267 Z', 'M218,260 Q246,252 266,278 Q238,277 218,267 Z'],
        colourOf(hero),
        { rim: 3.5 },
      )
    : '';
