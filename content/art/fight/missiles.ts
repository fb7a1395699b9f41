/** What flies from a caster to its target. It points up, and the fight turns it. */
import { camps, light } from '../../draw/colour';
import { line, path, place } from '../../draw/shape';
import { halo } from '../../effects/halo';
import { star } from '../../effects/shapes';
import { tail } from '../../effects/storms/things';
import type { Entry, Picture } from '../picture';

const [WIDTH, HEIGHT] = [130, 200];
/** A missile's way leads along the knees; drawn so far beside it, it flies at the height of the chest. */
const ASIDE = 30;

const missile = (name: string, draw: () => string): Picture => ({
  address: `missile/${name}.png`,
  width: WIDTH,
  height: HEIGHT,
  draw: () => place(WIDTH / 2 + ASIDE, HEIGHT / 2 - 24, draw()),
});

const behind = (drawing: string) => place(0, 0, drawing, 1, 180);

const comet = (colour: string) =>
  behind(tail(19, 122, colour) + tail(9, 90, light(colour, 0.7))) + halo(0, 0, 33, colour, 1) + star(26, colour);

const arrow = () =>
  behind(tail(9, 122, '#ffc24a')) +
  line('M0,-6 V66', '#3a1d08', 5.5) +
  line('M0,-6 V66', '#e8c078', 2.5) +
  path('M0,48 L8,58 V74 L0,64 L-8,74 V58 Z', { fill: '#e8402e', stroke: '#3a1d08', width: 1.6 }) +
  halo(0, -12, 20, '#ffc24a', 0.8) +
  path('M0,-26 L8,-2 L0,-6 L-8,-2 Z', { fill: '#fff', stroke: '#3a1d08', width: 1.8 });

const pictures = [
  missile('arrow', arrow),
  ...Object.entries(camps).map(([camp, [, colour]]) => missile(`camp_${camp}`, () => comet(light(colour, 0.2)))),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/missile.atlas', pictures }];
