/** What passes over the city: clouds, cranes, petals, and sometimes the great fish. The middle of the way is 0,0. */
import { cloud } from '../art/scene/nature';
import { dark, light } from '../draw/colour';
import { blob, circle, disc, ellipse, line, lock, locks, path } from '../draw/shape';
import type { Key } from '../skeleton/clip';
import { between, stream } from '../skeleton/loops';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';

/** Places of the clouds, their size, and how far each has come when the loop begins. */
type Clouds = readonly (readonly [y: number, size: number, begun: number])[];

function clouds(length: number, colour: string, all: Clouds): Puppet {
  const scene = new Scene(length);
  for (const [y, size, begun] of all) {
    // The way begins and ends 240 units outside a screen 760 wide, which leaves room for the
    // cloud's own width where it jumps back to the start.
    const way = { from: { x: 620 }, to: { x: -620 }, alpha: 0.9 };
    scene.add(cloud(-70 * size, -10 * size, size, 0.95, colour), 0, y, stream(length, 1, begun, way), { detail: 0.5 });
  }
  return scene.puppet('');
}

export const nearClouds = () =>
  clouds(60, '#ffffff', [
    [-30, 1.5, 0.1],
    [70, 1.1, 0.45],
    [10, 1.8, 0.8],
  ]);
export const farClouds = () =>
  clouds(100, '#fff2e0', [
    [0, 0.9, 0.2],
    [-60, 0.7, 0.55],
    [30, 1, 0.9],
  ]);

/** Wings beat in two parts: the tips follow. */
function crane(scene: Scene, on: string, beats: number): void {
  const white = '#fbfaf6';
  const ink = '#2a2a3a';
  // Only the keys between the first and the last are shifted, so the loop keeps its span. `late`
  // must stay smaller than the gap before the last key, or the times would run out of order.
  const beat = (wide: number, late: number): Key[] =>
    between<Omit<Key, 'at'>>(scene.length, beats, { turn: wide }, { turn: -wide }).map((key, i, all) =>
      i > 0 && i < all.length - 1 ? { ...key, at: key.at + late } : key,
    );
  const arm = (colour: string) =>
    blob(
      locks([
        [0, 4, 8, -40, 22, 4, 8],
        [6, 4, 28, -30, 18, 0, 4],
      ]),
      colour,
      { rim: 3.4 },
    );
  const tip = (colour: string) =>
    blob(
      locks([
        [0, 2, -6, -46, 12, -3, 2],
        [3, 2, 8, -46, 12, 0, 2],
        [6, 3, 22, -38, 12, 3, 2],
      ]),
      colour,
      { rim: 3.4 },
    ) +
    blob(
      locks([
        [-5, -32, -6, -48, 8, 0, 1],
        [7, -32, 8, -48, 8, 0, 1],
        [17, -28, 22, -40, 8, 0, 1],
      ]),
      ink,
      { rim: 2 },
    );
  // The tip hangs on the bone of the arm, near its outer end, so it is carried along by the arm's
  // beat and adds its own turn 0.14 later. That delay bends the wing.
  const wing = (colour: string, x: number, sign: number) => {
    const root = scene.add(arm(colour), x, -5, { bone: beat(36 * sign, 0) }, { on });
    scene.add(tip(colour), 10, -36, { bone: beat(30 * sign, 0.14) }, { on: root });
  };
  // Later pieces lie on top: the far wing, darkened, goes in before the body and the near one
  // after it.
  wing(dark(white, 0.14), -4, 1);
  // Head and beak point to negative x, the way in which `cranes` moves the bird. The legs come
  // first, so that the body covers where they begin.
  scene.add(
    line('M24,4 L62,10 M24,6 L60,15', ink, 3) +
      blob([lock(10, 0, 44, -2, 16, 2, 3)], ink, { rim: 2 }) +
      blob([disc(0, 0, 24, 11), lock(-14, 0, -54, -12, 11, 8, 4), disc(-56, -13, 6.5, 5)], white, { rim: 3.6 }) +
      blob('M-60,-15 L-82,-10 L-60,-10 Z', '#e0a030', { rim: 2.4 }) +
      path('M-61,-17 q5,-4 10,0 z', { fill: '#e0402c' }) +
      circle(-58, -13, 1.4, { fill: ink }),
    0,
    0,
    {},
    { on },
  );
  wing(white, 4, 1);
}

/** Three cranes cross the sky, and come again after a while. */
export function cranes(): Puppet {
  const LENGTH = 24;
  const scene = new Scene(LENGTH);
  const flight: readonly (readonly [start: number, y: number, size: number])[] = [
    [0, 0, 0.8],
    [0.9, -46, 0.62],
    [1.7, 40, 0.66],
  ];
  flight.forEach(([start, y, size], i) => {
    // Eight keys, 2.4 apart, lead from x 560 to 560 - 7 * 160 = -560 in 16.8. The last crane
    // starts at 1.7 and is across at 18.5, well before the loop ends at 24. Inside this callback
    // `path` is the list of keys, not the shape function.
    const path: Key[] = Array.from({ length: 8 }, (_, k) => ({
      at: start + k * 2.4,
      ease: 'even',
      x: 560 - k * 160,
      y: 14 * Math.sin(k * 1.3 + i) + k * 6,
      scaleX: size,
      scaleY: size,
    }));
    // The piece has no drawing of its own; it is the bone that carries and scales the whole crane.
    // Repeating the last key at LENGTH holds the bird beyond the left edge for the rest of the
    // loop.
    const bird = scene.add('', 0, y, { bone: [...path, { ...path.at(-1)!, at: LENGTH }] });
    // The beats are whole numbers, so the wings end the loop as they began it, and 21, 22 and 23
    // keep the three birds out of step.
    crane(scene, bird, 21 + i);
  });
  return scene.puppet('');
}

/** Blossom on the wind, over the whole screen: 760 wide and 1200 high around 0,0. */
export function blossom(): Puppet {
  const LENGTH = 24;
  const scene = new Scene(LENGTH);
  const petal = (colour: string) =>
    path('M0,-10 Q12,-4 6,9 Q-1,12 -7,5 Q-9,-5 0,-10 Z', { fill: colour, stroke: dark(colour, 0.25), width: 1.4 }) +
    path('M0,-7 Q5,-2 3,5', { stroke: light(colour, 0.6), width: 1.8 });
  const colours = ['#ffb0c8', '#ffc8d8', '#ff9ab8'];
  for (let i = 0; i < 18; i++) {
    const size = 0.6 + (i % 4) * 0.2;
    // Neighbours spin in opposite directions. Petal 3 gets -(200 + 3 * 60) = -380, so it turns
    // from 111 to -269.
    const spin = (i % 2 ? -1 : 1) * (200 + (i % 5) * 60);
    // Places count y downwards, as drawings do, while keys count it upwards: a petal placed at
    // -590 with a key of -1180 ends at 590, the lower edge.
    const way = {
      from: { x: 0, y: 0, turn: i * 37, scaleX: size, scaleY: size },
      to: { x: -360 - (i % 3) * 60, y: -1180, turn: i * 37 + spin, scaleX: size * 0.4, scaleY: size },
    };
    // The remainder of a steady step scatters the petals without chance, so each build gives the
    // same picture: petal 1 starts near x 183, petal 2 near -54. The range, -200 to 420, leans
    // right because the petals drift left.
    const x = -200 + 620 * ((i * 0.618) % 1);
    scene.add(petal(colours[i % 3]!), x, -590, stream(LENGTH, 1 + (i % 2), (i * 0.382) % 1, way));
  }
  return scene.puppet('');
}

/** 鲲: so large that nobody knows how many thousand miles; here it swims through the clouds behind the mountains. */
export function greatFish(): Puppet {
  const LENGTH = 48;
  const scene = new Scene(LENGTH);
  const blue = '#4a78c0';
  const belly = '#dce8f8';
  // The crossing takes 36 of the 48; the last two keys share their x and y, so the fish waits out
  // of sight until the loop starts again.
  const swim: Key[] = [
    { at: 0, x: 640, y: -20, turn: -6 },
    { at: 12, ease: 'even', x: 260, y: 30, turn: 4 },
    { at: 24, ease: 'even', x: -120, y: 4, turn: -5 },
    { at: 36, ease: 'even', x: -660, y: 40, turn: 3 },
    { at: LENGTH, ease: 'even', x: -660, y: 40 },
  ];
  const fish = scene.add('', 0, 0, { bone: swim });
  // One key per unit of time, four to a stroke: with `late` at 0 the turns are 0, wide, 0, -wide.
  // A `late` of 0.5 is a quarter stroke, so the same turns come one unit later. The `i % 48` makes
  // the last key equal to the first, which closes the loop without a jerk.
  const wave = (wide: number, late: number): Key[] =>
    Array.from({ length: 49 }, (_, i) => ({
      at: (LENGTH * i) / 48,
      turn: wide * Math.sin((((i % 48) / 4) * 2 - late) * Math.PI),
    }));
  // The tail is a chain, each part hanging on the one before with a wider and later wave: 5 at
  // 0.2, 8 at 0.45, 12 at 0.7. So the stroke runs backwards and grows. The body is added
  // afterwards and covers this first joint.
  const tail1 = scene.add(
    blob('M-8,-36 Q50,-34 88,-17 Q100,-2 88,13 Q50,30 -8,32 Z', blue, { rim: 4.5, shades: ['M-20,8 H100 V50 H-20 Z'] }),
    92,
    0,
    { bone: wave(5, 0.2) },
    { on: fish },
  );
  // The place counts from the parent's joint, not from the fish. The shape starts 8 before its own
  // joint, at 74 on a parent that reaches 88, so no gap opens when it bends.
  const tail2 = scene.add(
    blob('M-8,-20 Q40,-16 66,-7 L66,5 Q40,14 -8,16 Z', blue, { rim: 4.5 }),
    82,
    -2,
    { bone: wave(8, 0.45) },
    { on: tail1 },
  );
  scene.add(
    blob(
      locks([
        [-4, 0, 70, -58, 30, -14, 3],
        [-4, 0, 74, 44, 28, 14, 3],
      ]),
      light(blue, 0.25),
      { rim: 4.5 },
    ),
    62,
    -1,
    { bone: wave(12, 0.7) },
    { on: tail2 },
  );
  const fin = (svg: string, x: number, y: number, wide: number) =>
    scene.add(svg, x, y, { bone: wave(wide, 0.5) }, { on: fish });
  fin(
    blob(
      locks([
        [0, 0, 84, -60, 60, 16, 4],
        [10, 6, 104, -24, 44, 12, 4],
      ]),
      dark(blue, 0.12),
      { rim: 4.5 },
    ),
    -20,
    -30,
    7,
  );
  scene.add(
    blob(
      'M-150,0 C-146,-54 -60,-70 20,-58 C80,-48 122,-26 122,-2 C122,22 60,56 -40,56 C-110,54 -148,36 -150,0 Z',
      blue,
      {
        rim: 5,
        top: 0.3,
        lights: ['M-120,-36 Q-40,-66 60,-44 Q-30,-44 -110,-20 Z'],
        inside: path('M-152,10 Q-60,44 110,20 V80 H-152 Z', { fill: belly }),
      },
    ) +
      line('M-136,12 Q-112,20 -94,12', dark(blue, 0.6), 4) +
      line('M-60,28 q40,10 80,2 M-50,38 q36,8 66,2', dark(belly, 0.25), 3, 0.7) +
      ellipse(-104, -10, 8, 9, { fill: '#fff', stroke: dark(blue, 0.6), width: 3 }) +
      circle(-107, -9, 4.4, { fill: '#1c2440' }) +
      [-40, 0, 40].map((x) => circle(x, -34 + Math.abs(x) * 0.1, 5, { fill: '#bfe4ff', alpha: 0.8 })).join(''),
    0,
    0,
    {},
    { on: fish },
  );
  // The near fin comes after the body and the far one before it. Its negative width makes it turn
  // against the far fin at each moment.
  fin(
    blob(
      locks([
        [0, 0, 90, 56, 56, -14, 4],
        [6, -6, 104, 22, 40, -10, 4],
      ]),
      light(blue, 0.12),
      { rim: 4.5 },
    ),
    -36,
    20,
    -9,
  );
  return scene.puppet('');
}
