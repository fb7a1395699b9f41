/*
 * Wraps the general element builders with the demo's skins, colours and grids. The caller's props
 * are spread last in plate and action, so they can override a default.
 */
import type { Button } from '../controls/button';
import type { Picture } from '../nodes/picture';
import { btn, img, lab } from '../pages/elements';
import type { AnyEl, Props } from '../pages/page';

const INK = '#522f09';

export const plate = <const K extends readonly AnyEl[]>(skin: string, props: Props<Picture>, ...kids: K) =>
  img('', { skin: `demo/${skin}.png`, sizeGrid: skin === 'panel' ? '24,24,24,24' : '18,18,18,18', ...props }, ...kids);

/**
 * Size decides the weight: 22, the default, stays regular and anything larger turns bold.
 */
export const words = <const N extends string>(name: N, text: string, x: number, y: number, fontSize = 22) =>
  lab(name, { text, x, y, fontSize, color: INK, bold: fontSize > 22 });

export const action = <const N extends string>(name: N, skin: 'gold' | 'wood', label: string, props: Props<Button>) =>
  btn(name, {
    skin: `demo/btn_${skin}.png`,
    sizeGrid: '0,24,0,24',
    label,
    labelSize: 26,
    labelColors: '#fffbe8',
    labelStroke: 5,
    labelStrokeColor: skin === 'gold' ? '#6a3a04' : '#3e2410',
    ...props,
  });
