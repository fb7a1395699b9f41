/** The seal of each camp, and its shrine. */
import { glow, rays } from '../../../draw/glow';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { SEAL_SIZE, type SealLook, seal } from './seal';
import { type ShrineLook, sceneries, shrine } from './shrine';

/**
 * The camp is written out because the numbers skip 4, so the place in the list can't stand in for
 * it. Signs needs one character for each face that is seen, which follows from sides and turn:
 * four sides at turn 0 show two faces, eight at 0.5 show three. Too few leave a face blank, and
 * further ones are not drawn.
 */
const LOOKS: readonly (readonly [camp: number, SealLook, ShrineLook])[] = [
  [
    1,
    {
      stone: '#d8452f',
      beast: 'sea-dragon',
      beastColour: '#ffcf5a',
      sides: 4,
      turn: 0,
      signs: '人皇',
      cord: '#2e8f6c',
    },
    { sky: ['#5a1c2a', '#c8553a', '#ffd08a'], rock: '#c8a888', scenery: sceneries.palace },
  ],
  [
    2,
    { stone: '#3cae6a', beast: 'fox', beastColour: '#b8f5cc', sides: 8, turn: 0.5, signs: '万妖印', cord: '#e8608a' },
    { sky: ['#0e2a3a', '#1f6a62', '#c8f0a0'], rock: '#8aa088', scenery: sceneries.forest },
  ],
  [
    3,
    { stone: '#58b4e4', beast: 'heron', beastColour: '#f4fbff', sides: 5, turn: 0, signs: '太清', cord: '#e2402c' },
    { sky: ['#1c3c8a', '#3f8fd6', '#d8f4ff'], rock: '#b8c8d8', scenery: sceneries.isles },
  ],
  [
    5,
    { stone: '#f0b83a', beast: 'lion', beastColour: '#ffc23a', sides: 4, turn: 0.12, signs: '昊天', cord: '#e2402c' },
    { sky: ['#8a4a12', '#e0a21c', '#fff3c0'], rock: '#e0cca0', scenery: sceneries.heaven },
  ],
  [
    6,
    {
      stone: '#7b3bb0',
      beast: 'gargoyle',
      beastColour: '#c890ff',
      sides: 6,
      turn: 0.5,
      signs: '九幽印',
      cord: '#e2402c',
    },
    { sky: ['#140a20', '#4a1c5a', '#e8607a'], rock: '#6a5a78', scenery: sceneries.abyss },
  ],
];

/**
 * Takes its size from SEAL_SIZE, as the seal places its parts by that same number.
 */
const square = (name: string, draw: () => string): Picture => ({
  address: `yuxi/${name}.png`,
  width: SEAL_SIZE,
  height: SEAL_SIZE,
  draw,
});

/**
 * The 160 is half of SEAL_SIZE written as a number, so it has to change along with it. The rays
 * are just long enough to touch the sides.
 */
const flash = () => glow(160, 160, 150, '#ffe27a', 0.9) + rays(160, 160, 160, 14, '#fff6dc', 0.5);

/**
 * The seals and the flash share an atlas, while a shrine is a backdrop with its own address. Both
 * carry the camp's number, so a new row in LOOKS brings a seal and a shrine at once.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/yuxi.atlas',
    pictures: [...LOOKS.map(([camp, look]) => square(`yuxi_${camp}`, () => seal(look))), square('guang', flash)],
  },
  {
    pictures: LOOKS.map(([camp, , look]) => backdropAt(`res/ui/yuxi_bg${camp}.jpg`, () => shrine(look))),
  },
];
