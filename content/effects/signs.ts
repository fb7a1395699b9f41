/** Small moving things of the pages: the finger of the guide, the sign of waiting, the button of the campaign. */

import { menuIcons } from '../art/common/menuIcons';
import { roundButton } from '../art/kit/buttons';
import { colours, dark } from '../draw/colour';
import { blob, circle, disc, line, path, place } from '../draw/shape';
import type { Clip, Key } from '../skeleton/clip';
import { puppetOf } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';
import { elementsOf } from '../skeleton/takeApart';
import { halo } from './halo';
import { ring, star } from './shapes';

const loop = (length: number, clip: Omit<Clip, 'length' | 'loop'>): Clip => ({ length, loop: true, ...clip });

/** The two halves of the world turn within eight signs that light up one after the other. */
export function waiting(): Puppet {
  const LENGTH = 1.6;
  // Each bit of i decides one bar: set is a whole line, clear a broken one. Bit 0 is the outermost
  // bar at y -46, bit 2 the innermost at -34, so 5 gives whole, broken, whole, and the numbers 0
  // to 7 give eight different signs.
  const trigram = (i: number) =>
    [0, 1, 2]
      .map((bar) => {
        const y = -46 + bar * 6;
        return (i >> bar) & 1 ? `M-8,${y} H8` : `M-8,${y} H-2 M2,${y} H8`;
      })
      .join(' ');
  const signs = Array.from({ length: 8 }, (_, i) => {
    // The same bars are drawn twice, dark and wide below, bright and narrow above, which leaves a
    // dark edge. The turn is about 0,0, so the signs stand around the world in steps of 45
    // degrees.
    const svg = `<g transform="rotate(${i * 45})">${line(trigram(i), dark(colours.gold, 0.7), 6.5)}${line(trigram(i), colours.goldHigh, 3.4)}</g>`;
    return [`sign${i}`, { svg }] as const;
  });
  const world =
    circle(0, 0, 26, { fill: colours.rim }) +
    circle(0, 0, 24, { fill: colours.gold }) +
    circle(0, 0, 21, { fill: '#fbf6ea' }) +
    path('M0,-21 A21,21 0 0 1 0,21 A10.5,10.5 0 0 1 0,0 A10.5,10.5 0 0 0 0,-21 Z', { fill: '#2a3450' }) +
    circle(0, -10.5, 3.4, { fill: '#2a3450' }) +
    circle(0, 10.5, 3.4, { fill: '#fbf6ea' });
  const shades = signs.map(([name], i) => {
    const lit = (LENGTH * i) / 8;
    const at = (time: number, alpha: number) => ({ at: time, alpha });
    // Brightness falls evenly from 1, when the sign lights up, to 0.25 a whole loop later. LENGTH
    // is added before the remainder because % keeps the sign of a negative number. For sign 3, lit
    // at 0.6, the time 0 counts as 1.0 seconds after lighting, which gives an alpha of about 0.53.
    const faded = (time: number) => 1 - (0.75 * ((time - lit + LENGTH) % LENGTH)) / LENGTH;
    // A sign that lights up within the loop must end on the alpha it began with, or it would
    // flicker at the seam. Sign 3 goes 0.53, 0.25 at 0.58, 1 at 0.6, then 0.53 at 1.6. Sign 0
    // lights up on the seam itself, so it has no middle keys and ends at 0.25.
    const keys = [at(0, faded(0)), ...(i ? [at(lit - 0.02, 0.25), at(lit, 1)] : []), at(LENGTH, i ? faded(0) : 0.25)];
    return [name, keys] as const;
  });
  // The world makes four even quarter turns of -90 degrees. The last key, -360, is the same pose
  // as the first, so the loop closes without a jerk.
  return puppetOf(
    {
      ground: { svg: circle(0, 0, 58, { fill: '#1c0f0a', alpha: 0.55 }) },
      ...Object.fromEntries(signs),
      world: { svg: world },
    },
    {
      wait: loop(LENGTH, {
        bones: { world: [0, 1, 2, 3, 4].map((i) => ({ at: (LENGTH * i) / 4, ease: 'even', turn: -90 * i })) },
        shades: Object.fromEntries(shades),
      }),
    },
  );
}

/** Rings that run together on the point to tap. */
export function targetRing(): Puppet {
  const LENGTH = 1.2;
  // The ring waits at 1.5 until start, then shrinks to 0.75 within 0.6 seconds and stays there.
  // Key times have to rise, so start must stay below 0.6: the later ring starts at 0.5 and is done
  // at 1.1 of 1.2.
  const closing = (start: number): Key[] => [
    { at: 0, scaleX: 1.5, scaleY: 1.5 },
    { at: start, ease: 'jump', scaleX: 1.5, scaleY: 1.5 },
    { at: start + 0.6, ease: 'out', scaleX: 0.75, scaleY: 0.75 },
    { at: LENGTH, ease: 'even', scaleX: 0.75, scaleY: 0.75 },
  ];
  // Made for the same start as closing: brightest after 0.2 seconds and gone just as the ring is
  // smallest. Alpha is 0 at both ends of the loop, which hides the leap from 0.75 back to 1.5.
  const seen = (start: number) => [
    { at: 0, alpha: 0 },
    { at: start, alpha: 0 },
    { at: start + 0.2, alpha: 1 },
    { at: start + 0.6, alpha: 0 },
    { at: LENGTH, alpha: 0 },
  ];
  const drawing = ring(48, 8, '#ffc83a');
  // Both moving rings use one drawing and differ only in their start, about half a loop apart. The
  // names here must match those under bones and shades. The light swells to its peak at 0.6 and
  // returns to 0.35 for the seam.
  return puppetOf(
    {
      light: { svg: halo(0, 0, 62, '#ffd65a', 0.8), detail: 0.4 },
      // It stays, so that the point is marked between two of the others.
      mark: { svg: ring(40, 6, '#ffc83a') },
      one: { svg: drawing },
      two: { svg: drawing },
    },
    {
      ring: loop(LENGTH, {
        bones: { one: closing(0.02), two: closing(0.5) },
        shades: {
          one: seen(0.02),
          two: seen(0.5),
          light: [
            { at: 0, alpha: 0.35 },
            { at: 0.6, ease: 'soft', alpha: 0.9 },
            { at: LENGTH, ease: 'soft', alpha: 0.35 },
          ],
        },
      }),
    },
  );
}

/** A hand whose finger taps on 0,0. */
export function finger(): Puppet {
  const LENGTH = 1;
  const skin = '#ffd9b0';
  // The tip of the finger is drawn close to 0,0, so the hand touches the point to tap whenever its
  // bone has no shift, and shrinking it leaves the tip in place.
  const hand =
    blob('M52,92 L92,62 L124,104 L84,136 Z', '#c23a2a', { lights: ['M54,92 L90,65 l6,8 L60,100 Z'] }) +
    line('M60,98 L96,70', colours.gold, 5) +
    blob(
      [
        'M2,4 Q6,-6 16,2 L52,38 L34,54 L4,16 Q-2,10 2,4 Z',
        'M30,44 Q38,22 60,26 Q92,32 94,58 Q92,80 70,90 Q46,96 34,76 Q26,62 30,44 Z',
      ],
      skin,
      { rim: 6, top: 0.4, shades: ['M60,92 Q96,84 94,50 l20,10 v50 h-50 z'] },
    ) +
    blob(['M34,56 Q24,60 30,70 Q38,76 46,68 Z', 'M42,70 Q34,76 42,84 Q50,88 56,80 Z'], skin, { rim: 4.5 }) +
    blob('M48,30 Q44,14 56,10 Q68,12 70,28 Z', skin, { rim: 5 }) +
    line('M6,7 q4,-5 8,-1', dark(skin, 0.25), 3);
  // The hand arrives at 0.34, is pressed small at 0.44 and leaves after 0.56. The ring begins to
  // spread at 0.34 as well, and its alpha rises between 0.33 and 0.36, so the two times must be
  // moved together. First and last key of the hand are alike for the loop.
  return puppetOf(
    { tap: { svg: ring(30, 7, '#ffe27a') }, hand: { svg: hand } },
    {
      tap: loop(LENGTH, {
        bones: {
          hand: [
            { at: 0, x: 14, y: -16 },
            { at: 0.34, ease: 'in' },
            { at: 0.44, scaleX: 0.95, scaleY: 0.95 },
            { at: 0.56, ease: 'out' },
            { at: LENGTH, x: 14, y: -16 },
          ],
          tap: [
            { at: 0.34, scaleX: 0.3, scaleY: 0.3 },
            { at: 0.8, ease: 'out', scaleX: 1.5, scaleY: 1.5 },
          ],
        },
        shades: {
          tap: [
            { at: 0, alpha: 0 },
            { at: 0.33, alpha: 0 },
            { at: 0.36, alpha: 1 },
            { at: 0.8, alpha: 0 },
            { at: LENGTH, alpha: 0 },
          ],
        },
      }),
    },
  );
}

/** The medal of the campaign button; its middle is 0,0. Chosen, the swords strike. */
export function campaignMedal(): Puppet {
  const SIZE = 108;
  // Moves a drawing that begins at its upper left corner by half of SIZE, here 54 each way, so
  // that its middle comes to 0,0.
  const centred = (drawing: string) => place(-SIZE / 2, -SIZE / 2, drawing);
  // The left one's point lies to the right: they cross.
  const [left = '', right = ''] = elementsOf(menuIcons.campaign()).map((sword) => place(-37, -39, sword, 0.74));
  // A slow sway and back. The outer keys are both the pose at rest, which closes the loop; the
  // swords get opposite signs and so move as mirror images.
  const idle = (wide: number): Key[] => [{ at: 0 }, { at: 1.5, turn: wide, y: 2 }, { at: 3 }];
  // The sword first swings back, then through its place to the other side, and rests from 0.6 on
  // until the loop begins again. With 14 it turns to 14 and moves by 7, then strikes to -4.2 at
  // 0.42.
  const strike = (away: number): Key[] => [
    { at: 0 },
    { at: 0.3, ease: 'out', turn: away, x: away * 0.5, y: 3 },
    { at: 0.42, ease: 'hit', turn: -away * 0.3 },
    { at: 0.6, ease: 'out' },
    { at: 1.8 },
  ];
  // What a clip does not shade is visible, so each clip has to hide what it does not want: normal
  // puts lit, shine and spark at 0, select does so with gleam. The spark shows from 0.4, just
  // before the swords strike at 0.42.
  return puppetOf(
    {
      medal: { svg: centred(roundButton(SIZE, '#b5382a')) },
      lit: { svg: centred(roundButton(SIZE, '#e8892a')) },
      shine: { svg: halo(0, 0, 50, '#ffd65a', 0.8), detail: 0.5 },
      left: { svg: left },
      right: { svg: right },
      spark: { svg: star(34, '#fff0a8'), y: -8 },
      gleam: { svg: star(12, '#fff6d8'), x: 24, y: -28 },
    },
    {
      normal: loop(3, {
        bones: {
          left: idle(2),
          right: idle(-2),
          gleam: [{ at: 2 }, { at: 2.5, ease: 'even', turn: 90 }],
        },
        shades: {
          lit: [{ at: 0, alpha: 0 }],
          shine: [{ at: 0, alpha: 0 }],
          spark: [{ at: 0, alpha: 0 }],
          gleam: [
            { at: 0, alpha: 0 },
            { at: 2, alpha: 0 },
            { at: 2.25, alpha: 1 },
            { at: 2.5, alpha: 0 },
          ],
        },
      }),
      select: loop(1.8, {
        bones: {
          left: strike(14),
          right: strike(-14),
          spark: [
            { at: 0.4, scaleX: 0.3, scaleY: 0.3 },
            { at: 0.7, ease: 'out', scaleX: 1.2, scaleY: 1.2, turn: 40 },
          ],
        },
        shades: {
          shine: [
            { at: 0, alpha: 0.4 },
            { at: 0.9, ease: 'soft', alpha: 0.9 },
            { at: 1.8, ease: 'soft', alpha: 0.4 },
          ],
          spark: [
            { at: 0, alpha: 0 },
            { at: 0.4, alpha: 0 },
            { at: 0.44, alpha: 1 },
            { at: 0.75, alpha: 0 },
          ],
          gleam: [{ at: 0, alpha: 0 }],
        },
      }),
    },
  );
}
void disc;
