/** What animal heads share, in head space. */
import { light } from '../../colour';
import { blob, disc, line, lock } from '../../shape';
import type { Mood } from '../head/face';
import type { Look } from '../look';
import { INK } from '../materials';
import type { Spot } from './beastKinds';

export const ROUND =
  'M144,200 C138,130 180,90 242,90 C306,90 346,132 340,204 C338,262 290,302 232,304 C178,302 148,262 144,200 Z';

export const LONG =
  'M152,180 C152,120 190,92 244,92 C304,92 342,130 336,204 C332,262 286,296 236,298 C190,290 156,250 152,180 Z';

/**
 * `s` scales about the point given, so 0.9 at x 158 spans 140 to 176.
 */
export const nose = (x: number, y: number, s: number, colour: string = '#2a1a20') =>
  `<path d="M${x - 20 * s},${y - 9 * s} Q${x},${y - 17 * s} ${x + 20 * s},${y - 9 * s} Q${x + 12 * s},${y + 12 * s} ${x},${y + 13 * s} Q${x - 14 * s},${y + 10 * s} ${x - 20 * s},${y - 9 * s} Z" fill="${colour}"/><ellipse cx="${x - 5 * s}" cy="${y - 7 * s}" rx="${7 * s}" ry="${3 * s}" fill="#fff" opacity=".6"/>`;

/**
 * The point given is the root and the tip hangs 20 units times `s` below it. The outline keeps its
 * width at every size.
 */
export const fang = (x: number, y: number, s = 1) =>
  `<path d="M${x - 6 * s},${y} L${x},${y + 20 * s} L${x + 7 * s},${y - 1} Z" fill="#fff" stroke="${INK}" stroke-width="2.5" stroke-linejoin="round"/>`;

/** `pale`: how much lighter than the fur. */
export const snout = (hero: Look, d: string, pale = 0.55) => blob(d, light(hero.fur, pale), { top: 0.2, bottom: 0.12 });

export const nostrils = (at: readonly Spot[]) =>
  at.map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="8" ry="11" fill="${INK}" opacity=".85"/>`).join('');

/**
 * Locks in a ring around the middle of the head. Every second one is shorter, 164 instead of 186,
 * so `n` should be even: with an odd number two long ones would meet where the ring closes. The
 * disc of 118 reaches past the roots at 108 and closes the gaps between them.
 */
export const mane = (colour: string, n = 14, r0 = 108, r1 = 186) =>
  blob(
    Array.from({ length: n }, (_, i) => {
      const a = (i * 2 * Math.PI) / n + 0.2,
        R = r1 * (i % 2 ? 0.88 : 1);
      // The tip is turned 0.16 radians further than the root, which makes the whole mane swirl one
      // way.
      return lock(
        244 + r0 * Math.cos(a),
        200 + r0 * Math.sin(a),
        244 + R * Math.cos(a + 0.16),
        200 + R * Math.sin(a + 0.16),
        72,
        12,
      );
    }).concat(disc(244, 200, 118)),
    colour,
  );

/**
 * Shut is tested first, so glowing eyes close as well. A shout leaves the eye as it is.
 */
export function beastEye(x: number, y: number, s: number, colour: string, mood: Mood, glowing?: 1) {
  if (mood === 'shut') return line(`M${x - 18 * s},${y - 9} L${x + 14 * s},${y + 1} L${x - 18 * s},${y + 11}`, INK, 7);
  if (glowing)
    return `<circle cx="${x}" cy="${y + 4}" r="${13 * s}" fill="${colour}" opacity=".5"/><circle cx="${x}" cy="${y + 4}" r="${8 * s}" fill="${light(colour, 0.6)}"/>`;
  // Painted from back to front: white, iris, slit pupil, glint. The pupil's 9 stays within the
  // iris of 11.
  return `<path d="M${x - 24 * s},${y + 4} Q${x - 6 * s},${y - 22 * s} ${x + 24 * s},${y - 8 * s} Q${x + 18 * s},${y + 18 * s} ${x - 4 * s},${y + 17 * s} Q${x - 18 * s},${y + 15 * s} ${x - 24 * s},${y + 4} Z" fill="#fff6d8" stroke="${INK}" stroke-width="5" stroke-linejoin="round"/><circle cx="${x - s}" cy="${y + 2}" r="${11 * s}" fill="${colour}"/><ellipse cx="${x - s}" cy="${y + 2}" rx="${4.5 * s}" ry="${9 * s}" fill="#1c1018"/><circle cx="${x - 5 * s}" cy="${y - 3}" r="${3.6 * s}" fill="#fff"/>`;
}
