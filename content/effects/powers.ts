/** Fire, gathered power, and the light that casters throw. */
import { light } from '../draw/colour';
import { gradient } from '../draw/paint';
import { blob, lock, path, place } from '../draw/shape';
import type { Clip, Key, Shade } from '../skeleton/clip';
import { puppetOf, type Thing } from '../skeleton/puppet';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { fireLight, rise } from './lights';
import { ring } from './shapes';

/**
 * The foot is set 6 below 0,0 and the tip moves sideways with `bend`: height 106 and bend 10 put
 * it at 6,-106.
 */
export const tongue = (height: number, width: number, colour: string, bend: number) =>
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
    // Nine keys from 0 to 2, the length of the scene. `k % 8` makes the last equal to the first,
    // so the loop closes.
    const lick = Array.from({ length: 9 }, (_, k): Key => {
      // The step depends on the flame, so they do not lick in time: in one loop the first waves
      // twice, the second three times and the third four times. Each of these comes out even after
      // eight steps, which the loop needs. A flame gets thinner as it gets taller.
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
  // The turning point is 0.7: until then ring and core shrink or gather and the last streaks
  // arrive, afterwards everything breaks out. Moving it means moving the keys, the shades and the
  // streaks together.
  const LENGTH = 1.1;
  const COLOUR = '#ffb02a';
  const things: Record<string, Thing> = {
    ground: { svg: place(0, 0, ring(120, 12, COLOUR), 1, 0, 0.3), detail: 0.6 },
    core: { svg: halo(0, 0, 120, COLOUR, 0.55), y: -110, add: true, detail: 0.3 },
    pillar: {
      svg: path('M-60,0 Q-44,-200 0,-400 Q44,-200 60,0 Q0,22 -60,0 Z', {
        fill: gradient([
          [0, light(COLOUR, 0.6), 0],
          [1, COLOUR, 0.55],
        ]),
      }),
      add: true,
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
  // The pillar stays hidden until 0.66, when its first bone key has it small and ready to shoot
  // up.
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
    // The extra 8 degrees make the gaps uneven: 0, 38, 76, then 90.
    const angle = i * 30 + (i % 3) * 8;
    // Four waves of three streaks, 0.1 apart; the last arrives at 0.7.
    const start = (i % 4) * 0.1;
    // 230 out from the core. The turn lays the streak along its way with the bright head inwards
    // and the tail behind.
    const away = {
      x: 230 * Math.cos((angle * Math.PI) / 180),
      y: 230 * Math.sin((angle * Math.PI) / 180),
      turn: angle,
    };
    things[name] = { svg: streak, y: -110, detail: 0.6 };
    // The second key names no x or y, so the streak ends at its own place, the middle of the core,
    // and is squeezed short as it gets there.
    bones[name] = [
      { at: start, ...away },
      { at: start + 0.4, ease: 'in', turn: angle, scaleX: 0.2 },
    ];
    // Gone at the very moment of arrival, so no streak is left lying in the core.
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
    // An empty part that only turns, once in the 0.6 of the scene, and so ends as it began. The
    // spark hangs on it off centre and is carried round.
    const orbit = scene.add('', 0, 0, {
      bone: [
        { at: 0, turn },
        { at: 0.2, ease: 'even', turn: turn + 120 },
        { at: 0.4, ease: 'even', turn: turn + 240 },
        { at: 0.6, ease: 'even', turn: turn + 360 },
      ],
    });
    const spark = halo(0, 0, 9 - (i % 3) * 2, i % 2 ? '#ffe27a' : COLOUR, 1);
    // The farther out, the smaller: distances 30, 37 and 44 go with sizes 9, 7 and 5.
    scene.add(spark, 30 + (i % 3) * 7, 0, {}, { on: orbit, detail: 0.6 });
  }
  // Two breaths in one loop, starting and ending at size 1. Both halos share these keys and so
  // swell together.
  const breath = [0, 0.15, 0.3, 0.45, 0.6].map(
    (at, i): Key => ({ at, scaleX: i % 2 ? 1.15 : 1, scaleY: i % 2 ? 1.15 : 1 }),
  );
  scene.add(halo(0, 0, 54, COLOUR, 0.9), 0, 0, { bone: breath }, { detail: 0.5 });
  scene.add(halo(0, 0, 26, '#e8f8ff', 1), 0, 0, { bone: breath }, { detail: 0.8 });
  return scene.puppet('', 1, 1.5);
}
