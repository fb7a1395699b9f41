/** Pieces of the raid's map. */
import { vaultPicture } from '../../../../client/biz/module/honor/qxwc/vaultPlan';
import { glow, rays } from '../../../draw/glow';
import { disc, edge, ellipse, line, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { flame, gilt, pearl, solid } from '../../artifacts/parts';
import { cup, pouch } from '../../common/keepsakes';
import { type Entry, picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { openStairs, type VaultLook, vaultFloor } from './vault';

/** For ten floors each. */
const LOOKS: readonly VaultLook[] = [
  { wall: '#24525a', stone: '#6a9490', shine: '#5af0c8' },
  { wall: '#3a2c6c', stone: '#8474ac', shine: '#c08aff' },
  { wall: '#5a2020', stone: '#9a6c5c', shine: '#ff8a3a' },
];

/**
 * The calls below pass a name, a width, a height and a drawing function, and the coordinates
 * inside each drawing have to fit that width and height.
 */
const piece = picturesAt('qxwc/');

/**
 * The gilt bowl comes last because it has to hide the bottom of the pill: the pearl reaches down
 * to y 45 (27 + 18), while the bowl's rim starts at y 42.
 */
const pill = () =>
  glow(32, 28, 32, '#ffe27a', 0.9) +
  pearl(32, 27, 18, '#f0503c') +
  line('M21,31 q5,-9 11,-3 q6,5 11,-4', '#ffe27a', 2.5) +
  gilt('M8,42 H56 Q52,58 32,58 Q12,58 8,42 Z', { rim: 3 });

/**
 * Neck and body go into one solid call and overlap, so the flask has no gap: the neck ends at y
 * 28, the body starts at y 22 (41 - 19).
 */
const poison = () =>
  glow(32, 34, 32, '#8af04a', 0.8) +
  solid([roundRect(25, 12, 14, 16, 2), disc(32, 41, 20, 19)], '#7a3ab0', { rim: 3 }) +
  solid('M22,14 L19,4 L28,7 L32,2 L36,7 L45,4 L42,14 Z', '#d63c2e', { rim: 2.5 }) +
  edge('M23,17 h18', 2.5) +
  label('毒', 32, 50, 'art', { size: 23, fill: '#c8ff7a', width: 3 });

const loot = () =>
  ellipse(38, 62, 28, 8, { fill: '#0a0614', alpha: 0.4 }) +
  rays(38, 36, 38, 12, '#fff3b0', 0.7) +
  glow(38, 36, 36, '#ffd24a', 0.85);

/**
 * The position in LOOKS decides the floor number: index 0 asks vaultPicture for 10, index 1 for 20
 * and index 2 for 30. Reordering the looks therefore moves them to other floors.
 */
export const entries: Entry[] = [
  {
    pictures: LOOKS.map((look, index) =>
      backdropAt(vaultPicture(10 * (index + 1)), () => vaultFloor(look), { scale: 1.25, room: 900 }),
    ),
  },
  {
    atlas: 'res/atlas/qxwc.atlas',
    pictures: [
      piece('huishengwan', 64, 64, pill),
      piece('wudusan', 64, 64, poison),
      piece('paihang', 64, 64, () => place(6, 6, cup(), 0.52)),
      piece('shangdian', 64, 64, () => place(6, 5, pouch(), 0.52)),
      piece('guang', 76, 76, loot),
      piece('huo', 110, 130, () => glow(55, 70, 55, '#ffa83a', 0.7) + flame(55, 91, 1)),
      piece('louti', 200, 170, openStairs),
      piece('jiantou', 64, 64, () => gilt('M20,6 H44 V28 H58 L32,58 L6,28 H20 Z')),
    ],
  },
];
