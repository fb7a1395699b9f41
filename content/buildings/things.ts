/** What lives in the city everywhere: lanterns, flags, lights, smoke. */
import { dark } from '../draw/colour';
import { clipped, radial } from '../draw/paint';
import { ellipse, path, place } from '../draw/shape';
import { between, stream } from '../skeleton/loops';
import type { Scene } from '../skeleton/scene';
import { type Drawing, inside, sizeOf } from '../skeleton/takeApart';

/** Lanterns swing on their strings, none like its neighbour. */
export function swingLanterns(scene: Scene, drawing: Drawing, places: readonly (readonly [x: number, y: number])[]) {
  // The bone sits at the upper end of the string and the lantern is moved down by the same length,
  // so it hangs where it was drawn but turns about its hook. At size 0.5 both are 17.
  places.forEach(([x, y], i) => {
    const lantern = drawing.take(x, y);
    const string = 34 * sizeOf(lantern);
    // Neighbours start to opposite sides, and their counts of swings go 3, 4, 5 and round again.
    const wide = i % 2 ? -5 : 5;
    const bone = between(scene.length, 3 + (i % 3), { turn: wide }, { turn: -wide });
    scene.add(place(0, string, lantern), x, y - string, { bone });
  });
}

/** A flag waves in three strips, each a little after the one before; the pole stands still. */
export function waveFlag(scene: Scene, flag: string, x: number, y: number, on?: string): void {
  const size = sizeOf(flag);
  // Relies on the order in which the flag is drawn: its first three elements are the pole, the
  // rest is the cloth.
  const inner = inside(flag);
  const [pole, cloth] = [inner.slice(0, 3).join(''), inner.slice(3).join('')];
  scene.add(place(0, 0, pole, size), x, y, {}, { on });
  const EDGES = [0, 30, 58, 90];
  const MIDDLE = -82;
  let bone = on;
  let [left, top] = [x, y];
  for (let i = 0; i < 3; i++) {
    const [from = 0, to = 0] = EDGES.slice(i, i + 2);
    // Each strip shows the whole cloth through its own window. The second runs from 29 to 58, one
    // unit under its neighbour, so no seam shows; the first reaches 20 further towards the pole.
    const strip = clipped(`M${from - (i ? 1 : 20)},-140 H${to} V-30 H${from - (i ? 1 : 20)} Z`, cloth);
    const wide = (4 + i * 4) * Math.sign(size);
    // Each strip is at another point of the same wave.
    const keys = between(scene.length, 8, { turn: wide, scaleX: 0.97 }, { turn: -wide, scaleX: 1.02 });
    // The strips lag by 0, 0.16 and 0.32; the outer keys keep their times so that the loop still
    // closes.
    const late = keys.map((key, k) => (k > 0 && k < keys.length - 1 ? { ...key, at: key.at + i * 0.16 } : key));
    // The first bone stands on the flag's own place, the later ones count from the bone before: 30
    // and then 28, times the size. The `place` below takes the same distance back, so the cloth at
    // rest lies as drawn.
    const [boneX, boneY] = i ? [(from - EDGES[i - 1]!) * size, 0] : [left, top + MIDDLE * Math.abs(size)];
    bone = scene.add(
      place(-from * size, -MIDDLE * Math.abs(size), strip, size),
      boneX,
      boneY,
      { bone: late },
      { on: bone },
    );
    [left, top] = [0, 0];
  }
}

type Area = readonly [x: number, y: number, width: number, height: number];

export function smoke(scene: Scene, x: number, y: number, size: number, colour = '#f4ece6', count = 4): void {
  const puff = ellipse(0, 0, 22, 20, {
    fill: radial([
      [0, colour, 0.75],
      [0.6, colour, 0.5],
      [1, colour, 0],
    ]),
  });
  // With four puffs the starts are 0, 0.25, 0.5 and 0.75, which keeps the column unbroken. Each
  // grows fourfold while it climbs.
  for (let i = 0; i < count; i++) {
    const way = {
      from: { scaleX: 0.5 * size, scaleY: 0.5 * size },
      to: { x: 34 * size, y: 96 * size, turn: 50, scaleX: 2 * size, scaleY: 2 * size },
      alpha: 0.8,
    };
    scene.add(puff, x, y, stream(scene.length, 3, i / count, way), { detail: 0.5 });
  }
}

/** Blossom that falls and turns. */
export function petals(scene: Scene, [x, y, width, height]: Area, count: number, colour = '#ffb0c8'): void {
  const petal = path('M0,-6 Q7,-2 3,6 Q-1,7 -4,3 Q-5,-3 0,-6 Z', { fill: colour, stroke: dark(colour, 0.3), width: 1 });
  for (let i = 0; i < count; i++) {
    // The drift is 20, 36 or 52 to the left, so petals that start near the left edge of the area
    // leave it as they fall.
    const drift = 20 + (i % 3) * 16;
    const way = { from: { turn: i * 40 }, to: { x: -drift, y: -height, turn: i * 40 + 160, scaleX: 0.7 } };
    const motion = stream(scene.length, 2 + (i % 2), (i * 0.618) % 1, way);
    scene.add(petal, x + width * ((i * 0.382 + 0.2) % 1), y, motion);
  }
}
