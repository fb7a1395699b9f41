/** A jade seal comes down on a leaf of the calendar at 0,0, and leaves its print. */
import { sealPrint } from '../art/activity/attendance';
import { colours } from '../draw/colour';
import { blob, circle, disc, roundRect } from '../draw/shape';
import type { Clip } from '../skeleton/clip';
import { puppetOf } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';

/** When it lands, in seconds; its sound waits as long. */
const HIT = 0.3;
const END = 0.85;

/**
 * Drawn from back to front: the handle, the red foot, then the gold body over both. The body
 * reaches from -22 to 10, so of the foot, 2 to 22, only the lowest 12 show.
 */
const seal = () =>
  blob([roundRect(-11, -62, 22, 46, 8), disc(0, -66, 19, 16)], '#5ec8a0', { rim: 4, top: 0.5 }) +
  blob(roundRect(-33, 2, 66, 20, 9), '#c8281e', { rim: 4 }) +
  blob(roundRect(-35, -22, 70, 32, 9), colours.gold, { rim: 4, top: 0.4 });

export function signInStamp(): Puppet {
  // In the keys y counts upwards, unlike in the drawings: the seal lifts from 60 to 84, then drops
  // to 0 at HIT, where it is squashed to 1.08 by 0.88. Print and ring stay at alpha 0 until that
  // moment, so all three hang on HIT. The print gets no key that fades it, and the clip does not
  // loop.
  const stamp: Clip = {
    length: END,
    bones: {
      seal: [
        { at: 0, y: 60, turn: 14, scaleX: 1.3, scaleY: 1.3 },
        { at: 0.16, ease: 'out', y: 84, turn: 8, scaleX: 1.4, scaleY: 1.4 },
        { at: HIT, ease: 'in', scaleX: 1.08, scaleY: 0.88 },
        { at: 0.46 },
        { at: END, ease: 'out', y: 80, turn: -8 },
      ],
      ring: [
        { at: HIT, scaleX: 0.6, scaleY: 0.6 },
        { at: END, ease: 'out', scaleX: 1.8, scaleY: 1.8 },
      ],
    },
    shades: {
      seal: [
        { at: 0, alpha: 0 },
        { at: 0.1, alpha: 1 },
        { at: 0.6, alpha: 1 },
        { at: END, alpha: 0 },
      ],
      print: [
        { at: 0, alpha: 0 },
        { at: HIT, alpha: 0 },
        { at: HIT + 0.02, alpha: 1 },
      ],
      ring: [
        { at: 0, alpha: 0 },
        { at: HIT, alpha: 0 },
        { at: HIT + 0.02, alpha: 1 },
        { at: END, alpha: 0 },
      ],
    },
  };
  const ring = circle(0, 0, 38, { stroke: '#ffd24a', width: 6 });
  // Later things stand in front, so the seal covers its print until it lifts again.
  return puppetOf({ print: { svg: sealPrint('签') }, ring: { svg: ring }, seal: { svg: seal() } }, { stamp });
}
