import { box, img } from '../../../../../engine/pages/elements';
import { redDot } from '../../../../../ui/parts/controls/marks';

type Star = readonly [x: number, y: number];

/** Where the artifacts stand, by their ids from 1. Within a constellation a line leads from each to the next. */
// biome-ignore format: one constellation a line
const CONSTELLATIONS: readonly (readonly Star[])[] = [
  [[54, 256], [140, 164], [208, 258], [150, 352]],
  [[296, 156], [410, 190], [318, 280], [410, 350]],
  [[510, 160], [586, 254], [566, 366], [478, 436]],
  [[52, 412], [162, 466], [60, 532], [118, 636]],
  [[268, 388], [278, 504], [226, 608], [342, 642]],
  [[388, 506], [456, 604], [552, 528], [582, 640]],
];

const SIZE = 80;
const LINE = 24;

const chartPicture = (name: string) => `view_assets/artifact/bonds/${name}.png`;

/** A round frame that can be tapped and held. Its skin is the ring, and the artifact lies within. */
export const roundFrame = <const N extends string>(name: N, props: { x?: number; y?: number; name?: string } = {}) =>
  img(
    name,
    { width: SIZE, height: SIZE, scripts: [['biz/common/component/UILongPressCtrl', { PressScale: 1 }]], ...props },
    img('', { name: 'img_artifact', x: 8, y: 8, width: SIZE - 16, height: SIZE - 16 }),
    img('', { name: 'img_xuanzhong', x: -16, y: -16, width: SIZE + 32, height: SIZE + 32, visible: false }),
    redDot({ right: -2, top: -2 }),
  );

const between = ([x, y]: Star, [toX, toY]: Star) => ({
  x,
  y,
  width: Math.round(Math.hypot(toX - x, toY - y)),
  height: LINE,
  anchorY: 0.5,
  rotation: Math.round((Math.atan2(toY - y, toX - x) * 1800) / Math.PI) / 10,
});

/** `img_frame7` is the frame of an artifact, `route7_8` the light on the line to the next one. */
export function starChart() {
  const stars = CONSTELLATIONS.flat();
  const idOf = (star: Star) => stars.indexOf(star) + 1;
  const pairs = CONSTELLATIONS.flatMap((members) => members.slice(1).map((to, at) => [members[at]!, to] as const));
  return box(
    'box_chart',
    { width: 640, height: 700, mouseThrough: true, visible: false },
    ...pairs.map(([from, to]) => img('', { ...between(from, to), skin: chartPicture('img_xuxian') })),
    ...pairs.map(([from, to]) =>
      img('', { ...between(from, to), skin: chartPicture('img_lianxian'), name: `route${idOf(from)}_${idOf(to)}` }),
    ),
    ...stars.map(([x, y], at) => roundFrame('', { name: `img_frame${at + 1}`, x: x - SIZE / 2, y: y - SIZE / 2 })),
  );
}
