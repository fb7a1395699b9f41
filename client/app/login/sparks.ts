import { box, img } from '../../engine/pages/elements';
import { type KeyEl, timeLine } from '../../engine/pages/page';
import { Kit } from '../../ui/tables/Kit';

const COUNT = 14;
/** One rises for as long as the time line takes, each at another moment of it. */
const ROUND = 9800;
const STEP = ROUND / COUNT;
const HEIGHT = 420;
const WIDTH = 600;

/** Spread evenly, yet without a pattern that the eye finds. */
const scattered = (index: number) => (index * 0.618) % 1;

const nameOf = (index: number): `img_spark${number}` => `img_spark${index}`;

/** Where one is after a part of its way; it glows up and fades. */
const at = (index: number, way: number) => ({
  x: WIDTH * scattered(index) + 40 * Math.sin(way * 5 + index),
  y: HEIGHT * (1 - way),
  alpha: Math.sin(way * Math.PI) * 0.9,
});

function wayOf(index: number): KeyEl[] {
  const keys: KeyEl[] = [];
  for (let step = 0; step <= COUNT; step++) {
    const way = ((step + index) % COUNT) / COUNT;
    const time = { node: nameOf(index), at: step * STEP };
    if (way === 0 && step > 0) keys.push({ ...time, values: at(index, 1) });
    if (way > 0 || step < COUNT) keys.push({ ...time, values: at(index, way) });
  }
  return keys;
}

/** Motes of light that rise before the heroes, as long as the time line "ani_idle" plays. */
export const sparks = (bottom: number) =>
  [
    box(
      '',
      { width: WIDTH, height: HEIGHT, centerX: 0, bottom, mouseEnabled: false },
      ...Array.from({ length: COUNT }, (_, index) => {
        const size = 10 + 16 * scattered(index * 3 + 1);
        return img(nameOf(index), { ...Kit.camp_on, width: size, height: size, blend: 'add', alpha: 0 });
      }),
    ),
    timeLine('ani_idle', Array.from({ length: COUNT }, (_, index) => wayOf(index)).flat()),
  ] as const;
