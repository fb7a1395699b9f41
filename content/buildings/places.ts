/** How the places of the city live that are no houses. */
import { place } from '../draw/shape';
import { fireLight, pulse, rise, turningRays, twinkle } from '../effects/lights';
import type { Key } from '../skeleton/clip';
import { around, between } from '../skeleton/loops';
import type { Life } from '../skeleton/scene';
import { petals, swingLanterns, waveFlag } from './things';

/** 召唤阵: the crystal turns and waits for whoever calls. */
export const summoning: Life = (scene, drawing) => {
  const float = (rise: number, rounds: number) =>
    between<Omit<Key, 'at'>>(scene.length, rounds, { y: rise }, { y: -rise, scaleX: 0.86 });
  pulse(scene, 0, -8, 110, '#5ad8ff', 3, 0.6);
  pulse(scene, 0, -104, 56, '#bff6ff', 4, 0.7);
  scene.add(drawing.takeShape('M0,-158'), 0, 0, { bone: float(7, 3) });
  scene.add(drawing.takeShape('M-40,-120'), 0, 0, { bone: float(-10, 4) });
  scene.add(drawing.takeShape('M44,-150'), 0, 0, { bone: float(12, 5) });
  rise(scene, -56, -6, 112, 190, 14, '#9af0ff');
  twinkle(scene, [-84, -210, 168, 170], 8, '#c8f8ff');
};

/** 云游商人: the junk rolls on the water. */
export const traveller: Life = (scene, drawing) => {
  const lanterns = [
    [-112, -70],
    [116, -62],
  ] as const;
  const hung = lanterns.map(([x, y]) => drawing.take(x, y));
  const [shadow = '', ...parts] = drawing.takeAll();
  const waves = parts.pop() ?? '';
  scene.add(shadow);
  const roll = between<Omit<Key, 'at'>>(scene.length, 3, { turn: 1.6, y: 2 }, { turn: -1.6, y: -2 });
  const ship = scene.add(parts.join(''), 0, 0, { bone: roll });
  lanterns.forEach(([x, y], i) => {
    const swing = between<Omit<Key, 'at'>>(scene.length, 3, { turn: -7 }, { turn: 7 });
    scene.add(place(0, 16, hung[i]!), x, y - 16, { bone: swing }, { on: ship });
  });
  scene.add(waves, 0, 0, { bone: between<Omit<Key, 'at'>>(scene.length, 3, { x: 5 }, { x: -5 }) });
  twinkle(scene, [-110, 4, 220, 18], 6, '#e8faff', 10);
};

/** 论道会: four flags in the wind, and a gong that has just been struck. */
export const debate: Life = (scene, drawing) => {
  for (const x of [-112, 112]) waveFlag(scene, drawing.take(x, -18), x, -18);
  pulse(scene, 0, 0, 70, '#ffe8a0', 3, 0.5);
  pulse(scene, 0, -74, 26, '#ffd86a', 6, 0.8);
  swingLanterns(scene, drawing, [
    [-142, -16],
    [142, -16],
  ]);
};

/** 上古战场: the gate still glows, and nobody knows why. */
export const battlefield: Life = (scene, drawing) => {
  fireLight(scene, 0, -50, 92, '#ff7a3a');
  rise(scene, -40, -6, 80, 150, 12, '#ff9a4a');
  pulse(scene, -11, -178, 14, '#ff4a2a', 4, 1);
  pulse(scene, 11, -178, 14, '#ff4a2a', 4, 1);
  for (const x of [-34, 34]) waveFlag(scene, drawing.take(x, 6), x, 6);
};

/** 位面之战: the other world turns behind its ring. */
export const planes: Life = (scene, drawing) => {
  const ring = drawing.takeAbove(0, -112);
  scene.add(drawing.take(0, -112), 0, -112, { bone: around(scene.length, 2) });
  pulse(scene, 0, -112, 78, '#8ac8ff', 3, 0.6);
  scene.add(ring);
  twinkle(scene, [-120, -230, 240, 200], 9, '#d8c8ff');
};

/** 修罗试炼: the mountain breathes, and its breath is hot. */
export const asura: Life = (scene, drawing) => {
  fireLight(scene, 0, -24, 84, '#ff7a2a');
  pulse(scene, -46, -122, 36, '#ffc02a', 3, 1);
  pulse(scene, 46, -122, 36, '#ffc02a', 3, 1);
  rise(scene, -56, -8, 112, 120, 14, '#ff9a3a');
  swingLanterns(scene, drawing, [
    [-92, -28],
    [92, -28],
  ]);
};

/** 仙台悟道: nothing happens here, beautifully. */
export const enlightenment: Life = (scene) => {
  turningRays(scene, 10, -104, 120, '#ffe27a');
  pulse(scene, 10, -104, 40, '#ffe8a0', 2, 0.5);
  petals(scene, [-120, -110, 90, 110], 8);
  twinkle(scene, [-60, -190, 150, 120], 7, '#fff3b0');
};
