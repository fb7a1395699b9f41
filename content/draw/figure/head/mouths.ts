/** Mouths, in head space. */
import { line } from '../../shape';
import { INK } from '../materials';

/**
 * The teeth follow the dark opening in the string, so they are painted on top of it; they are not
 * clipped and must fit inside d by their own coordinates.
 */
const openMouth = (d: string, teeth: string) =>
  `<path d="${d}" fill="#7a1f2b" stroke="${INK}" stroke-width="3.5" stroke-linejoin="round"/>${teeth}`;

export const tooth = (d: string) => `<path d="${d}" fill="#fff" stroke="${INK}" stroke-width="1.5"/>`;

/**
 * Each entry is a function that features calls when it draws a face; an unknown name gives no
 * mouth at all.
 */
export const mouths: Readonly<Record<string, () => string>> = {
  smile: () => line('M200,267 Q215,279 233,266', INK, 4),
  calm: () => line('M205,270 Q216,273 228,269', INK, 4),
  stern: () => line('M202,273 Q216,265 232,272', INK, 4.5),
  smirk: () => line('M202,271 Q220,275 236,262', INK, 4),
  pout: () => line('M208,272 Q213,265 218,270 Q223,265 229,271', INK, 4),
  grin: () =>
    openMouth(
      'M197,264 Q216,272 238,262 Q232,287 214,286 Q201,284 197,264 Z',
      '<path d="M200,266 Q216,273 235,264 L233,270 Q216,277 202,271 Z" fill="#fff"/>',
    ),
  // The tooth starts on the lip line at y 271 and points down to 280.
  fang: () => line('M199,268 Q215,276 235,266', INK, 4) + tooth('M207,271 l4,9 l4,-7 Z'),
  // Here y falls as the teeth rise: from 274 up to 257, over the lip line drawn first.
  tusks: () =>
    line('M196,274 Q216,266 240,272', INK, 5) + tooth('M199,274 l3,-17 l8,14 Z') + tooth('M228,271 l7,-17 l5,17 Z'),
  // The strokes across the white turn one shape into two rows of teeth.
  gritted: () =>
    openMouth(
      'M196,264 Q216,258 240,262 L238,280 Q216,286 199,280 Z',
      '<path d="M199,267 Q216,262 237,265 L236,277 Q216,281 201,277 Z" fill="#fff"/>' +
        line('M208,264 V280 M218,263 V281 M228,263 V279 M199,272 H237', INK, 1.8),
    ),
  // Also the mouth of the mood shout for heroes of any usual mouth, so the key must stay.
  shout: () =>
    openMouth(
      'M199,258 Q216,250 236,257 Q242,290 216,293 Q194,288 199,258 Z',
      '<path d="M203,260 Q216,254 233,259 L231,265 Q216,261 205,266 Z" fill="#fff"/>',
    ),
  // Drawn for the mood shut, blinks included, in place of the hero's own mouth.
  hurt: () => line('M200,276 Q206,266 212,274 Q219,282 225,272 Q230,266 236,272', INK, 4.5),
};
