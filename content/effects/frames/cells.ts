/** Light on the cell of a precious thing, drawn twice as large as the cell, and on a button that buys. */
import { light } from '../../draw/colour';
import { path, roundRect } from '../../draw/shape';
import type { Drawing } from './blows';
import { glint, hump, shine } from './strokes';

/** From the middle to the cell's ring. */
const HALF = 92;
const TAIL = 26;

/** The point of the ring after so much of a round, clockwise from the upper left corner. */
function onRing(round: number): readonly [x: number, y: number] {
  const sides = (((round % 1) + 1) % 1) * 4;
  const along = ((sides % 1) * 2 - 1) * HALF;
  const points = [
    [along, -HALF],
    [HALF, along],
    [-along, HALF],
    [-HALF, -along],
  ] as const;
  return points[Math.floor(sides)]!;
}

function comet(round: number, colour: string): string {
  const tail = Array.from({ length: TAIL }, (_, i) => {
    const near = (i + 1) / TAIL;
    return shine(...onRing(round - (1 - near) * 0.24), 7 + 13 * near, colour, 0.15 + 0.75 * near);
  });
  return tail.join('') + glint(...onRing(round), 26, '#ffffff', 1);
}

/** Two comets chase each other around the ring; after half a round each stands where the other began. */
export const chasingLights =
  (colour: string): Drawing =>
  (time) =>
    path(roundRect(-HALF, -HALF, 2 * HALF, 2 * HALF, 14), { stroke: light(colour, 0.4), width: 7, alpha: 0.45 }) +
    comet(time / 2 + 0.06, colour) +
    comet(time / 2 + 0.56, colour);

/** A gleam crosses a button of 200 by 48, and stars flash on its rim one after another. */
export const buttonGlow: Drawing = (time) =>
  shine(-76 + 152 * time, -2, 26, '#fff0b0', 0.6 * hump(time), 22) +
  [-92, 40, -30, 94, -62, 8]
    .map((x, i) => {
      const bright = hump(((time + i / 6) % 1) * 2);
      return glint(x, i % 2 ? 20 : -22, 4 + 13 * bright, '#ffffff', bright);
    })
    .join('');
