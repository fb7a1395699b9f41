/** Lights that live by themselves in a scene. */
import { light } from '../draw/colour';
import { radial } from '../draw/paint';
import { disc, path } from '../draw/shape';
import { around, between, flicker, stream } from '../skeleton/loops';
import type { Scene } from '../skeleton/scene';
import { halo } from './halo';
import { star } from './shapes';

type Area = readonly [x: number, y: number, width: number, height: number];

/** Light that breathes. */
export function pulse(scene: Scene, x: number, y: number, radius: number, colour: string, rounds = 3, high = 0.8) {
  const shade = between(scene.length, rounds, { alpha: high }, { alpha: high * 0.25 });
  scene.add(halo(0, 0, radius, colour, 0.8), x, y, { shade }, { add: true, detail: 0.4 });
}

/** Fire shines on what is around it. */
export function fireLight(scene: Scene, x: number, y: number, radius: number, colour: string, seed = 0): void {
  const shade = flicker(scene.length, seed, 0.25, 0.75);
  scene.add(halo(0, 0, radius, colour, 0.9), x, y, { shade }, { add: true, detail: 0.4 });
}

/** Stars that appear here and there and go again. */
export function twinkle(scene: Scene, [x, y, width, height]: Area, count: number, colour: string, size = 13): void {
  const drawing = star(size, colour);
  for (let i = 0; i < count; i++) {
    const way = { from: { scaleX: 0.3, scaleY: 0.3 }, to: { scaleX: 1.1, scaleY: 1.1, turn: 60 } };
    const motion = stream(scene.length, 4 + (i % 3), (i * 0.377) % 1, way);
    const at = [x + width * ((i * 0.618 + 0.1) % 1), y + height * ((i * 0.382 + 0.3) % 1)] as const;
    scene.add(drawing, at[0], at[1], motion, { add: true });
  }
}

/** Sparks, embers and bubbles of light that rise from a line. */
export function rise(scene: Scene, x: number, y: number, width: number, height: number, count: number, colour: string) {
  const drawing = halo(0, 0, 7, colour, 1);
  for (let i = 0; i < count; i++) {
    const drift = (i % 3) * 8 - 8;
    const way = {
      from: { scaleX: 1, scaleY: 1 },
      to: { x: drift, y: height * (0.7 + (i % 4) * 0.1), scaleX: 0.4, scaleY: 0.4 },
    };
    const motion = stream(scene.length, 3 + (i % 3), (i * 0.618) % 1, way);
    scene.add(drawing, x + width * ((i * 0.382) % 1), y, motion, { add: true, detail: 0.6 });
  }
}

/** Beams that turn slowly around a light. */
export function turningRays(scene: Scene, x: number, y: number, radius: number, colour: string, rounds = 1): void {
  const beams = Array.from({ length: 8 }, (_, i) => {
    const point = (turn: number) => `${(radius * Math.cos(turn)).toFixed(1)},${(radius * Math.sin(turn)).toFixed(1)}`;
    return `M0,0 L${point(i * 0.785)} L${point(i * 0.785 + 0.24)} Z`;
  });
  const shine = radial([
    [0, light(colour, 0.3), 0.28],
    [1, colour, 0],
  ]);
  // The rim of the disc keeps the light's middle in the middle.
  const drawing = path(beams.join(' '), { fill: shine }) + path(disc(0, 0, radius), { fill: colour, alpha: 0.004 });
  scene.add(drawing, x, y, { bone: around(scene.length, rounds) }, { add: true, detail: 0.5 });
}
