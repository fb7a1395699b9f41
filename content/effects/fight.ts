/** What moves on the fight's own pages, and the power that gathers around whoever strikes hard. */
import { button, buttonColours } from '../art/buttons';
import { chest } from '../art/chest';
import { menuIcons } from '../art/menuIcons';
import { light } from '../draw/colour';
import { gradient } from '../draw/paint';
import { blob, lock, path, place } from '../draw/shape';
import { label } from '../draw/text';
import type { Clip, Key, Shade } from '../skeleton/clip';
import { puppetOf, type Thing } from '../skeleton/puppet';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';
import { elementsOf } from '../skeleton/takeApart';
import { halo } from './halo';
import { fireLight, pulse, rise, twinkle } from './lights';
import { burst, ring, star } from './shapes';

/** A stroke of red lacquer, as wide as the screen. */
const stroke = () => {
  const face = gradient(
    [
      [0, '#7a1410', 0],
      [0.16, '#a8201a', 0.95],
      [0.84, '#a8201a', 0.95],
      [1, '#7a1410', 0],
    ],
    0,
    0,
    1,
    0,
  );
  return (
    path('M-330,-44 Q-160,-66 0,-58 T330,-50 L300,46 Q140,62 0,56 T-320,50 Z', { fill: face }) +
    path('M-280,-46 Q-120,-62 40,-54 T290,-48 M-280,50 Q-120,58 40,54 T280,48', {
      stroke: '#ffd66a',
      width: 4,
      alpha: 0.8,
    })
  );
};

/** Two swords cross, and the word stands. */
export function fightStart(): Puppet {
  const LENGTH = 1.5;
  const [left = '', right = ''] = elementsOf(menuIcons.campaign()).map((sword) => place(-90, -98, sword, 1.8));
  const word = (text: string) => label(text, 0, 38, 'banner', { size: 112, width: 16 });
  const fly = (side: number): Key[] => [
    { at: 0, x: side * 420, y: 80, turn: -side * 200 },
    { at: 0.3, ease: 'hit' },
    { at: 0.36, ease: 'out', x: side * 14 },
    { at: 1.2 },
    { at: LENGTH, ease: 'in', x: side * 60, y: 30 },
  ];
  const stamp = (from: number): Key[] => [
    { at: from, scaleX: 2.6, scaleY: 2.6 },
    { at: from + 0.14, ease: 'in', scaleX: 0.94, scaleY: 0.94 },
    { at: from + 0.22, ease: 'out' },
    { at: 1.2 },
    { at: LENGTH, ease: 'in', scaleX: 1.25, scaleY: 1.25 },
  ];
  const from = (time: number): Shade[] => [
    { at: 0, alpha: 0 },
    { at: time, alpha: 0 },
    { at: time + 0.08, alpha: 1 },
    { at: 1.25, alpha: 1 },
    { at: LENGTH, alpha: 0 },
  ];
  return puppetOf(
    {
      stroke: { svg: stroke() },
      left: { svg: left },
      right: { svg: right },
      flash: { svg: burst(220, '#ffd66a'), detail: 0.35 },
      first: { svg: word('开'), x: -62 },
      second: { svg: word('战'), x: 62 },
    },
    {
      start: {
        length: LENGTH,
        bones: {
          stroke: [
            { at: 0, scaleX: 0.1, scaleY: 0.6 },
            { at: 0.24, ease: 'out' },
            { at: 1.2 },
            { at: LENGTH, ease: 'in', scaleY: 0.2 },
          ],
          left: fly(-1),
          right: fly(1),
          flash: [
            { at: 0.3, scaleX: 0.3, scaleY: 0.3 },
            { at: 0.62, ease: 'out', scaleX: 1.5, scaleY: 1.5, turn: 30 },
          ],
          first: stamp(0.42),
          second: stamp(0.56),
        },
        shades: {
          stroke: from(0),
          left: from(0),
          right: from(0),
          flash: [
            { at: 0, alpha: 0 },
            { at: 0.3, alpha: 0 },
            { at: 0.34, alpha: 1 },
            { at: 0.7, alpha: 0 },
          ],
          first: from(0.42),
          second: from(0.56),
        },
      },
    },
  );
}

/** The great button that begins a fight; its middle is 0,0. */
export function fightButton(): Puppet {
  const [WIDTH, HEIGHT] = [240, 88];
  const scene = new Scene(3);
  const gleam = gradient(
    [
      [0, '#fff6c8', 0],
      [0.5, '#fff6c8', 0.75],
      [1, '#fff6c8', 0],
    ],
    0,
    0,
    1,
    0,
  );
  scene.add(
    path('M-30,38 L-2,-38 H30 L2,38 Z', { fill: gleam }),
    0,
    0,
    {
      bone: [
        { at: 0, x: -92 },
        { at: 0.9, ease: 'soft', x: 92 },
      ],
      shade: [
        { at: 0, alpha: 0 },
        { at: 0.2, alpha: 1 },
        { at: 0.7, alpha: 1 },
        { at: 0.9, alpha: 0 },
      ],
    },
    { add: true },
  );
  pulse(scene, 0, 0, 120, '#ffb83a', 2, 0.5);
  twinkle(scene, [-110, -36, 220, 70], 6, '#fff0a8', 12);
  return scene.puppet(place(-WIDTH / 2, -HEIGHT / 2, button(WIDTH, HEIGHT, buttonColours.gold)));
}

/** The chest that fills while the heroes fight by themselves: it hops when it has something. Stands on 0,0. */
export function idleChest(): Puppet {
  const drawn = (state: 'ready' | 'open') => place(-60, -112, chest(state), 1.2);
  const hop: Key[] = [
    { at: 0 },
    { at: 1.2 },
    { at: 1.32, scaleX: 1.08, scaleY: 0.9 },
    { at: 1.5, ease: 'out', y: 18, turn: 5, scaleX: 0.95, scaleY: 1.07 },
    { at: 1.68, ease: 'in', scaleX: 1.08, scaleY: 0.9 },
    { at: 1.82, ease: 'out', y: 8, turn: -4 },
    { at: 1.94, ease: 'in', scaleX: 1.04, scaleY: 0.95 },
    { at: 2.06, ease: 'out' },
    { at: 2.6 },
  ];
  const things: Record<string, Thing> = {
    light: { svg: halo(0, 0, 84, '#ffd24a', 0.8), y: -50, add: true, detail: 0.4 },
    chest: { svg: drawn('ready'), alternatives: { open: drawn('open') } },
    gleam: { svg: star(16, '#fff6d8'), x: 30, y: -80, add: true },
  };
  const gleam: Shade[] = [
    { at: 0, alpha: 0 },
    { at: 0.3, alpha: 1 },
    { at: 0.6, alpha: 0 },
    { at: 2.6, alpha: 0 },
  ];
  const idle: Clip = { length: 2.6, loop: true, bones: { chest: hop }, shades: { gleam } };
  const open: Clip = {
    length: 0.8,
    bones: {
      chest: [
        { at: 0, scaleX: 1.12, scaleY: 0.86 },
        { at: 0.2, ease: 'out', y: 16, scaleX: 0.92, scaleY: 1.14 },
        { at: 0.4, ease: 'in', scaleX: 1.06, scaleY: 0.94 },
        { at: 0.55, ease: 'out' },
      ],
      light: [
        { at: 0 },
        { at: 0.3, ease: 'out', scaleX: 2, scaleY: 2 },
        { at: 0.8, ease: 'soft', scaleX: 1.2, scaleY: 1.2 },
      ],
    },
    pictures: {
      chest: [
        { at: 0, name: 'chest' },
        { at: 0.16, name: 'open' },
      ],
    },
    shades: { gleam: [{ at: 0, alpha: 0 }] },
  };
  return puppetOf(things, { ani_stand: idle, open });
}

const tongue = (height: number, width: number, colour: string, bend: number) =>
  blob(lock(0, 6, bend * 0.6, -height, width, bend, 1), colour, { rim: 0, top: 0.5, bottom: 0 });

/** A fire that stands on 0,0, about 110 high. */
export function fire(): Puppet {
  const scene = new Scene(2);
  fireLight(scene, 0, -40, 80, '#ff7a1e');
  const flames: readonly [x: number, height: number, width: number, colour: string, bend: number][] = [
    [-26, 70, 46, '#e8461a', -14],
    [28, 76, 46, '#e8461a', 14],
    [0, 106, 62, '#f0601e', 10],
    [-14, 62, 34, '#ff9a2a', -8],
    [16, 66, 34, '#ff9a2a', 10],
    [0, 56, 30, '#ffe27a', -4],
  ];
  flames.forEach(([x, height, width, colour, bend], i) => {
    const lick = Array.from({ length: 9 }, (_, k): Key => {
      const wave = Math.sin((k % 8) * (1.57 + (i % 3) * 0.785) + i * 1.3);
      return { at: k / 4, ease: 'soft', scaleX: 1 - wave * 0.1, scaleY: 1 + wave * 0.2, turn: wave * 5 };
    });
    scene.add(tongue(height, width, colour, bend), x, 0, { bone: lick });
  });
  rise(scene, -30, -50, 60, 90, 6, '#ffb04a');
  return scene.puppet('');
}

/** Streams of light run into the caster, then break out; feet on 0,0, as large as a fighter is drawn. */
export function gatheredPower(): Puppet {
  const LENGTH = 1.1;
  const COLOUR = '#ffb02a';
  const things: Record<string, Thing> = {
    ground: { svg: place(0, 0, ring(120, 12, COLOUR), 1, 0, 0.3), detail: 0.6 },
    core: { svg: halo(0, 0, 120, COLOUR, 1), y: -110, detail: 0.3 },
    pillar: {
      svg: path('M-56,0 L-40,-330 H40 L56,0 Z', {
        fill: gradient([
          [0, light(COLOUR, 0.6), 0],
          [1, light(COLOUR, 0.3), 0.9],
        ]),
      }),
      detail: 0.4,
    },
  };
  const bones: Clip['bones'] = {
    ground: [
      { at: 0, scaleX: 1.5, scaleY: 1.5 },
      { at: 0.7, ease: 'in', scaleX: 0.5, scaleY: 0.5 },
      { at: LENGTH, ease: 'out', scaleX: 1.8, scaleY: 1.8 },
    ],
    core: [
      { at: 0, scaleX: 0.2, scaleY: 0.2 },
      { at: 0.7, ease: 'in', scaleX: 0.8, scaleY: 0.8 },
      { at: LENGTH, ease: 'out', scaleX: 1.8, scaleY: 1.8 },
    ],
    pillar: [
      { at: 0.66, scaleX: 0.3, scaleY: 0.2 },
      { at: 0.84, ease: 'out', scaleX: 1.1 },
      { at: LENGTH, ease: 'soft', scaleX: 0.5, scaleY: 1.1 },
    ],
  };
  const shades: Record<string, Shade[]> = {
    ground: [
      { at: 0, alpha: 0 },
      { at: 0.2, alpha: 1 },
      { at: 0.8, alpha: 1 },
      { at: LENGTH, alpha: 0 },
    ],
    core: [
      { at: 0, alpha: 0.2 },
      { at: 0.7, alpha: 1 },
      { at: LENGTH, alpha: 0 },
    ],
    pillar: [
      { at: 0, alpha: 0 },
      { at: 0.66, alpha: 0 },
      { at: 0.74, alpha: 1 },
      { at: LENGTH, alpha: 0 },
    ],
  };
  const streak = path('M0,0 Q60,-7 150,0 Q60,7 0,0 Z', { fill: light(COLOUR, 0.6) }) + halo(4, 0, 12, COLOUR, 1);
  for (let i = 0; i < 12; i++) {
    const name = `streak${i}`;
    const angle = i * 30 + (i % 3) * 8;
    const start = (i % 4) * 0.1;
    const away = {
      x: 230 * Math.cos((angle * Math.PI) / 180),
      y: 230 * Math.sin((angle * Math.PI) / 180),
      turn: angle,
    };
    things[name] = { svg: streak, y: -110, detail: 0.6 };
    bones[name] = [
      { at: start, ...away },
      { at: start + 0.4, ease: 'in', turn: angle, scaleX: 0.2 },
    ];
    shades[name] = [
      { at: 0, alpha: 0 },
      { at: start, alpha: 0 },
      { at: start + 0.14, alpha: 1 },
      { at: start + 0.38, alpha: 1 },
      { at: start + 0.4, alpha: 0 },
    ];
  }
  return puppetOf(things, { gather: { length: LENGTH, bones, shades } }, 1, 1.4);
}

/** A ball of light that flies to its target; it looks the same from all sides. */
export function bullet(): Puppet {
  const COLOUR = '#7ac8ff';
  const scene = new Scene(0.6);
  for (let i = 0; i < 6; i++) {
    const turn = i * 60;
    const orbit = scene.add('', 0, 0, {
      bone: [
        { at: 0, turn },
        { at: 0.2, ease: 'even', turn: turn + 120 },
        { at: 0.4, ease: 'even', turn: turn + 240 },
        { at: 0.6, ease: 'even', turn: turn + 360 },
      ],
    });
    const spark = halo(0, 0, 9 - (i % 3) * 2, i % 2 ? '#ffe27a' : COLOUR, 1);
    scene.add(spark, 30 + (i % 3) * 7, 0, {}, { on: orbit, detail: 0.6 });
  }
  const breath = [0, 0.15, 0.3, 0.45, 0.6].map(
    (at, i): Key => ({ at, scaleX: i % 2 ? 1.15 : 1, scaleY: i % 2 ? 1.15 : 1 }),
  );
  scene.add(halo(0, 0, 54, COLOUR, 0.9), 0, 0, { bone: breath }, { detail: 0.5 });
  scene.add(halo(0, 0, 26, '#e8f8ff', 1), 0, 0, { bone: breath }, { detail: 0.8 });
  return scene.puppet('', 1, 1.5);
}
