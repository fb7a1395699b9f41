/** How the houses of the city live. */
import { fireLight, pulse, rise, turningRays, twinkle } from '../effects/lights';
import { around, between } from '../skeleton/loops';
import type { Life } from '../skeleton/scene';
import { inside } from '../skeleton/takeApart';
import { petals, smoke, swingLanterns, waveFlag } from './things';

/** 天机阁: the rings of the sphere turn within each other. */
export const secrets: Life = (scene, drawing) => {
  const sphere = inside(drawing.take(0, -322));
  turningRays(scene, 0, -322, 62, '#ffd65a');
  [1, -2, 2].forEach((rounds, i) => scene.add(sphere[i]!, 0, -322, { bone: around(scene.length, rounds) }));
  scene.add(sphere.slice(3).join(''), 0, -322);
  pulse(scene, 0, -322, 30, '#7affd0', 4);
  fireLight(scene, 0, -60, 46, '#ffb84a');
  swingLanterns(scene, drawing, [
    [-66, -62],
    [66, -62],
  ]);
};

/** 坊市: something good is cooking. */
export const market: Life = (scene, drawing) => {
  smoke(scene, 92, -150, 0.55);
  waveFlag(scene, drawing.take(136, 4), 136, 4);
  fireLight(scene, -66, -30, 40, '#ffb84a');
  fireLight(scene, 74, -34, 34, '#ffb84a', 3);
};

/** 器室: the wheel turns, the hammer beats, the chimney smokes. */
export const forge: Life = (scene, drawing) => {
  const hammer = drawing.takeGroup('rotate(-24 -92 -40)');
  const front = drawing.takeAbove(104, -30);
  smoke(scene, 66, -232, 0.8, '#d8d0d0', 5);
  scene.add(drawing.take(104, -30), 104, -30, { bone: around(scene.length, -2) });
  scene.add(front);
  fireLight(scene, 66, -214, 44, '#ff8a2a');
  fireLight(scene, -14, -30, 60, '#ff8a2a', 2);
  // Up slowly, down at once, on the head's own weight.
  const blows = Array.from({ length: 8 }, (_, i) => [
    { at: i * 1.5, turn: 20 },
    { at: i * 1.5 + 0.9, turn: -26 },
    { at: i * 1.5 + 1.05, ease: 'hit' as const, turn: 24 },
  ]).flat();
  const grip = [-90, -8] as const;
  scene.add(`<g transform="translate(${-grip[0]},${-grip[1]})">${hammer}</g>`, ...grip, {
    bone: [...blows, { at: scene.length, turn: 20 }],
  });
  rise(scene, -106, -26, 40, 44, 8, '#ffb02a');
};

/** 镇妖塔: what is locked up shakes its chains at night, and by day too. */
export const demonTower: Life = (scene, drawing) => {
  pulse(scene, 0, -210, 110, '#a04aff', 2, 0.7);
  rise(scene, -70, -40, 140, 260, 10, '#c07aff');
  for (const [x, y] of [
    [-32, -152],
    [42, -140],
    [-30, -234],
  ] as const)
    scene.add(drawing.take(x, y), x, y, {
      bone: between(scene.length, 9, { turn: 7, scaleX: 0.94 }, { turn: -7, scaleX: 1.04 }),
    });
  pulse(scene, -9, -250, 12, '#ff3a2a', 5, 1);
  pulse(scene, 9, -250, 12, '#ff3a2a', 5, 1);
  swingLanterns(scene, drawing, [
    [-70, -44],
    [70, -44],
  ]);
};

/** 摘星楼: somebody looks through the telescope, at the very star that is caught on the roof. */
export const starTower: Life = (scene, drawing) => {
  const telescope = drawing.takeGroup('rotate(-32 52 -190)');
  const joint = [48, -190] as const;
  turningRays(scene, 0, -328, 92, '#ffe27a');
  pulse(scene, 0, -328, 44, '#ffe27a', 4, 0.6);
  scene.add(`<g transform="translate(${-joint[0]},${-joint[1]})">${telescope}</g>`, ...joint, {
    bone: between(scene.length, 1, { turn: 12 }, { turn: -16 }),
  });
  twinkle(scene, [-90, -390, 180, 150], 9, '#fff3b0');
  swingLanterns(scene, drawing, [
    [-62, -52],
    [62, -52],
  ]);
};

/** The temple of exchange: the two halves of the world turn around each other. */
export const exchange: Life = (scene, drawing) => {
  scene.add(drawing.take(0, -64), 0, -64, { bone: around(scene.length, -1) });
  pulse(scene, 0, -64, 62, '#9af0ff', 3, 0.7);
  petals(scene, [-130, -60, 70, 56], 5);
  petals(scene, [80, -56, 60, 52], 4);
};
