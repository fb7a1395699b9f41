/** The three rooms of the temple, and what moves in them. */
import { place } from '../../../draw/shape';
import { type Entry, picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { beam, onward, phantom, type SanctumLook, sanctum } from './sanctum';
import { dipper, halves, WHEEL, whirl } from './wheels';

/**
 * Each row yields two pictures that share its name: 'qixing' becomes the piece lun_qixing and the
 * backdrop res/ui/shendian_qixing.jpg. A new room therefore needs only a row here, with its wheel
 * and its colours.
 */
const ROOMS: readonly (readonly [name: string, wheel: () => string, SanctumLook])[] = [
  [
    'qixing',
    dipper,
    { sky: ['#0e1238', '#283c8a', '#8aa0e8'], stone: '#a8b0d0', lacquer: '#34489c', shine: '#8ac0ff' },
  ],
  [
    'zhihuan',
    halves,
    { sky: ['#0a2a3a', '#17707a', '#a8f0d8'], stone: '#b4ccc4', lacquer: '#1f7a6c', shine: '#7af0e0' },
  ],
  ['gaoji', whirl, { sky: ['#2a1038', '#8a2c5a', '#ffb070'], stone: '#d0b49c', lacquer: '#a8302a', shine: '#ffc060' }],
];

const piece = picturesAt('shendian/');

/**
 * Wheels are drawn about 0,0, so each is moved by WHEEL to sit in the middle of its square of 236.
 * The other sizes must agree with the boxes that beam, phantom and onward draw in. The backdrops
 * name no atlas.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/shendian.atlas',
    pictures: [
      ...ROOMS.map(([name, wheel]) => piece(`lun_${name}`, 2 * WHEEL, 2 * WHEEL, () => place(WHEEL, WHEEL, wheel()))),
      piece('guangzhu', 200, 260, beam),
      piece('xuying', 200, 260, phantom),
      piece('jiantou', 96, 44, onward),
    ],
  },
  {
    pictures: ROOMS.map(([name, , look]) => backdropAt(`res/ui/shendian_${name}.jpg`, () => sanctum(look))),
  },
];
