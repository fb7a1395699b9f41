/** States that last. Their last picture leads to their first. */
import { mix } from '../../draw/colour';
import { blob, circle, faded, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Drawing } from './blows';
import { bubble, skull } from './elements';
import { fivePoints, flame, GROUND, glint, haze, hump, many, rough, shine, wave } from './strokes';

/**
 * Draws the marks that stay on a fighter or a place while a state lasts. The looping ones close in
 * one of two ways: swinging and circling motion runs through whole turns of TURN, and rising
 * things wrap with a remainder while a hump fades them out around the leap. A new motion must keep
 * to one of the two, or the loop will jerk. The buckler at the end is different: it is listed as
 * playing once, and swells and fades within its time.
 */
const TURN = 2 * Math.PI;

/** Little flames all over. */
export const burning: Drawing = (time) =>
  [
    [-42, 30, 0.9],
    [36, 44, 1],
    [-10, -10, 0.8],
    [24, -26, 0.7],
    [-34, -40, 0.6],
    [4, 66, 1.1],
  ]
    .map(([x = 0, y = 0, size = 1], i) => {
      // Two whole swings in a loop, so the last picture leads back to the first; 1.5 would end on
      // the opposite side. The 1.9 per flame keeps them from licking in step.
      const lick = Math.sin(time * TURN * 2 + i * 1.9);
      // Between 34 and 58, times the size of the flame.
      const height = (46 + 12 * lick) * size;
      return rough(
        flame(x, y, 17 * size, height, 5 * lick, '#e8461a', 0.85) +
          flame(x, y, 11 * size, height * 0.7, 4 * lick, '#ff9a2a', 0.95) +
          flame(x, y, 6 * size, height * 0.42, 2 * lick, '#ffe98a', 1),
        8,
        0.04,
        i + 1,
      );
    })
    .join('') +
  many(7, 'burning', (_i, a, b) => {
    // The chance value a only shifts where a spark begins its climb; over a loop each climbs
    // exactly once.
    const up = (time + a) % 1;
    return shine(-50 + 100 * b, 60 - 140 * up, 6, '#ffb04a', hump(up));
  });

/** A house on fire, under its smoke. */
export const ablaze: Drawing = (time) =>
  many(6, 'smoke', (i, a) => {
    // Six puffs a sixth of the climb apart, so the column of smoke has no gaps: at time 0 they are
    // at 0, 1/6 and so on up to 5/6.
    const up = (time + i / 6) % 1;
    return haze(-30 + 50 * a + 30 * up, -10 - 70 * up, 24 + 14 * up, '#2a2028', 0.8 * hump(up));
  }) + burning(time);

export const poisoned: Drawing = (time) =>
  haze(0, 10, 74, '#6ab82a', 0.35, 90) +
  many(12, 'poisoned', (i, a, b, c) => {
    const up = (time + a) % 1;
    // Rises from 80 to -70 and grows from 0.6 of its size to the whole on the way.
    return bubble(
      -56 + 112 * b + 5 * Math.sin(up * 8 + i),
      80 - 150 * up,
      (5 + 9 * c) * (0.6 + 0.4 * up),
      '#7bd32c',
      hump(up),
    );
  });

/** A block around the feet; the cold glitters. */
export const frozen: Drawing = (time) =>
  faded(
    0.62,
    blob('M-62,84 L-70,40 L-50,-6 L-30,-30 L-8,-16 L18,-44 L40,-18 L58,2 L70,44 L60,84 Q0,98 -62,84 Z', '#8fdcff', {
      rim: 4,
      rimColour: '#e8fbff',
      top: 0.6,
      bottom: 0.05,
      lights: ['M-54,40 L-40,-2 L-30,-20 L-22,30 L-40,76 Z', 'M14,-30 L24,-10 L16,40 L6,10 Z'],
      lightAlpha: 0.8,
    }),
  ) + many(9, 'frozen', (_i, a, b, c) => glint(-60 + 120 * a, -30 + 110 * b, 6 + 8 * c, '#fff', hump((time + a) % 1)));

/** Stars around the head. */
export const stunned: Drawing = (time) => {
  // Five stars evenly spread on a flat ellipse. `near` runs from -1 behind the head to 1 before
  // it.
  const stars = [0, 1, 2, 3, 4].map((i) => {
    const angle = (time + i / 5) * TURN;
    return { x: 56 * Math.cos(angle), y: 15 * Math.sin(angle), near: Math.sin(angle) };
  });
  // Sorting by `near` paints the far stars first, so the near ones cover them. Nearness also sets
  // the size, from 10 at the back to 18 in front, and picks the brighter yellow.
  return (
    path('M-58,0 A58,16 0 1 0 58,0 A58,16 0 1 0 -58,0 Z', { stroke: '#ffe27a', width: 3, alpha: 0.5 }) +
    stars
      .sort((a, b) => a.near - b.near)
      .map(({ x, y, near }) => fivePoints(x, y, 14 + near * 4, near > 0 ? '#ffd23a' : '#e0a02a', x * 0.03))
      .join('')
  );
};

/** A paper seal before the mouth. */
export const silenced: Drawing = (time) => {
  // At most 5 degrees to either side, one swing to a loop.
  const sway = 5 * Math.sin(time * TURN);
  const seal =
    blob('M-21,-32 H21 V30 L10,36 L0,30 L-10,36 L-21,30 Z', '#ffe27a', { rim: 3.5, top: 0.4, bottom: 0.1 }) +
    line('M-15,-26 H15 M-15,24 H15', '#c8322e', 2.4) +
    label('禁', 0, 12, 'title', { size: 34, fill: '#c8241e', stroke: '#ffe27a', width: 1 });
  return (
    haze(0, 0, 52, '#8a4ad8', 0.35 + 0.15 * Math.sin(time * TURN)) +
    place(0, 0, seal, 1, sway) +
    [0, 1, 2, 3]
      .map((i) => {
        // The four dots look alike and stand a quarter round apart, so after a quarter of the loop
        // they cover the same places again.
        const angle = (time + i / 4) * TURN;
        return circle(44 * Math.cos(angle), 44 * Math.sin(angle), 4, { fill: mix('#8a4ad8', '#ffffff', 0.5) });
      })
      .join('')
  );
};

/** A ring of thorns around the feet; a swell runs through it. */
export const thorny: Drawing = (time) =>
  wave(GROUND - 8, 74, 2.5, '#8ac83a', 0.7, 0.28) +
  Array.from({ length: 11 }, (_, i) => {
    const angle = (i / 11) * TURN;
    // Between 26 and 46. Twice the angle puts two crests on the ring; a factor that is not whole
    // would leave a break where the ring closes.
    const height = 36 + 10 * Math.sin(time * TURN + angle * 2);
    const thorn = blob(`M-8,0 Q-4,${-height / 2} 0,${-height} Q4,${-height / 2} 8,0 Z`, '#6aa82a', {
      rim: 2.5,
      top: 0.6,
    });
    // The thorns stand on the ellipse of the wave above, as 74 * 0.28 is about 21. The turn leans
    // them outward, up to 28 degrees at the sides and not at all in front and behind.
    return place(74 * Math.cos(angle), GROUND - 8 + 21 * Math.sin(angle), thorn, 1, 28 * Math.cos(angle));
  }).join('');

/** A skull that hovers in dark flames. */
export const cursed: Drawing = (time) =>
  haze(0, 0, 58, '#5a1a8a', 0.6) +
  many(7, 'cursed', (_i, a, b) => {
    const up = (time + a) % 1;
    // Climbs from 26 to -30 behind the skull, which is painted afterwards.
    return flame(-34 + 68 * b, 26 - 56 * up, 9, 30, 4, '#b45af0', hump(up) * 0.8);
  }) +
  place(0, 5 * Math.sin(time * TURN), skull('#8a3ad8'), 0.62);

/** A buckler that flashes up before the body and fades. */
export const warded =
  (colour: string): Drawing =>
  (time) =>
    wave(0, 40 + 64 * time, 4, colour, 1 - time) +
    faded(
      Math.min(1, hump(time) * 1.6),
      shine(0, 0, 90, colour, 0.7) +
        place(
          0,
          0,
          blob('M0,-58 Q24,-42 48,-44 Q52,30 0,62 Q-52,30 -48,-44 Q-24,-42 0,-58 Z', colour, {
            rim: 5,
            rimColour: '#fff6d8',
            top: 0.6,
          }) + glint(0, -2, 32, '#fff', 1),
          0.7 + 0.4 * Math.min(1, time * 3),
        ),
    );
