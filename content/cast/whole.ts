import { human } from '../draw/figure/human';
import type { Look } from '../draw/figure/look';
import { figure } from '../draw/figure/rig';
import { define } from '../draw/paint';
import { mounted } from './mount';

/** The figure as it stands or rides, for scenes. The feet are at 0,0; an ordinary hero is about 480 high, 530 with a hat. */
export function whole(look: Look): string {
  const rider = human(look);
  const mount = mounted(rider);
  const { bones, parts } = mount?.human ?? rider;
  return figure(bones, [...parts, ...(mount?.parts ?? [])]);
}

/** Only the shape of a drawing. */
export const silhouette = (drawing: string, colour: string) =>
  `<g filter="${define('filter', '', `<feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/>`)}">${drawing}</g>`;

/** Somebody who is not there yet, in a rim of light that lifts the shape from a dark ground. */
export const absent = (drawing: string) => {
  const ink = define(
    'filter',
    '',
    '<feColorMatrix values="0 0 0 0 0.04 0 0 0 0 0.02 0 0 0 0 0.1 0 0 0 1 0" result="ink"/>' +
      '<feGaussianBlur in="SourceAlpha" stdDeviation="4"/>' +
      '<feColorMatrix values="0 0 0 0 1 0 0 0 0 0.85 0 0 0 0 0.45 0 0 0 3 0"/>' +
      '<feMerge><feMergeNode/><feMergeNode in="ink"/></feMerge>',
  );
  return `<g filter="${ink}">${drawing}</g>`;
};
