/** The cross-server hub: a card for each contest, and the worlds that meet behind them. */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, disc, path } from '../../draw/shape';
import { label } from '../../draw/text';
import { crossServerCards } from '../../tables/contest/crossServer';
import type { HonorRow } from '../../tables/contest/honor';
import type { Entry } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, hall } from '../scene/building';
import { airOf, cloud, crane, island, mountains, pine, sparks } from '../scene/nature';
import { SCENE_HEIGHT, stand, vignette } from '../scene/summit';
import { framed, veil } from '../trials/parts';

/**
 * The size of a card, used for its picture, its air and its frame alike. The scenes place their
 * things by plain numbers within it.
 */
const [W, H] = [600, 300];

const air = airOf(W, H);

const steps = () =>
  Array.from({ length: 11 }, (_, index) => {
    // The squared part makes the steps grow as they come nearer: tops lie at 108, 118, 130 and so
    // on to 298, while the half width goes from 26 to 86. The last step runs out past the lower
    // edge at 300.
    const [half, y] = [26 + index * 6, 108 + index * 9 + index ** 2];
    return blob(`M${410 - half},${y} h${2 * half} l5,${9 + 2 * index} h${-2 * half - 10} Z`, '#f4ecdc', { rim: 2 });
  }).join('');

/**
 * The hall comes before the steps, so the top one lies over its foot. The hero stands at 330,
 * below the card's edge, and is therefore cut off at the bottom.
 */
const stair = () =>
  air('#1c3c9a', '#6ab0ec', '#ffe8c8') +
  rays(410, 70, 380, 20, '#fff6d8', 0.28) +
  glow(410, 70, 130, '#fff6c0', 0.95) +
  hall(410, 110, 84, 2, { wall: '#c8382c', roof: '#e8b030', floor: 26, terrace: 8 }).drawing +
  cloud(280, 92, 0.6) +
  cloud(450, 96, 0.6) +
  steps() +
  crane(550, 44, 0.7) +
  cloud(190, 256, 1) +
  stand({ hero: '赵云', x: 526, y: 330, height: 240 });

/**
 * Both fighters stand at 296 on a disc whose top is at 260 and whose lower half falls outside the
 * card.
 */
const duel = () =>
  air('#4a0c14', '#c8482a', '#ffc86a') +
  rays(446, 84, 380, 22, '#ffe9a0', 0.28) +
  mountains('duel', W, 270, 110, '#7a2020', '#e8884a', 2) +
  banner(572, 210, 0.8, '#2f5fa8', true) +
  glow(446, 70, 110, '#fff0b0', 0.95) +
  blob(disc(446, 300, 190, 40), '#eadcc6') +
  stand({ hero: '杨戬', x: 378, y: 296, height: 196, right: true }) +
  stand({ hero: '吕布', x: 524, y: 296, height: 196 }) +
  sparks('duel', 24, 300, 20, 290, 220, '#fff0b0');

/**
 * The scenes are kept as functions and run when a card is drawn. The colour tints both the veil
 * and the edge of the lettering.
 */
const SCENES: Readonly<Record<number, readonly [scene: () => string, colour: string]>> = {
  [FuncModule.TYPE_天梯争霸]: [stair, '#143c8a'],
  [FuncModule.TYPE_天下第一]: [duel, '#5a140c'],
};

function card({ modular, name }: HonorRow): string {
  // Each row of the card table needs its modular listed in SCENES; without it this line throws
  // when the card is drawn.
  const [scene, colour] = SCENES[modular]!;
  const style = { size: 60, width: 9, stroke: dark(colour, 0.6), align: 'start', spacing: 2 } as const;
  // The veil goes over the scene and under the name, so the lettering stays readable whatever is
  // painted behind it.
  return framed(W, H, scene() + veil(350, H, colour) + label(name, 26, 84, 'banner', style));
}

/**
 * The height shared by rays, glows and rings; moving it moves the rift as a whole, but not the
 * islands.
 */
const RIFT = 1010;

/**
 * From outside in, the rings alternate gold and pale and thin from 5 to 2. The outermost is
 * unbroken; the others have dashes as long as their radius, with gaps of a third of it.
 */
const worlds = () =>
  air('#0c0c34', '#2c2470', '#6a48a8', 640, SCENE_HEIGHT) +
  sparks('worlds', 110, 0, 0, 640, SCENE_HEIGHT, '#dfe4ff') +
  rays(320, RIFT, 460, 18, '#c8b8ff', 0.16) +
  glow(320, RIFT, 230, '#8ad8ff', 0.85) +
  [104, 82, 58, 32]
    .map((r, ring) =>
      path(disc(320, RIFT, r), {
        stroke: ring % 2 ? '#e8faff' : colours.gold,
        width: 5 - ring,
        dash: ring ? `${r} ${r / 3}` : undefined,
      }),
    )
    .join('') +
  glow(320, RIFT, 44, '#ffffff', 1) +
  island(104, 1060, 170, '#6ab89a', '#6a5c90') +
  hall(104, 1060, 84, 2, { wall: '#c8382c', roof: '#e8b030', floor: 30, terrace: 8 }).drawing +
  island(540, 1040, 160, '#8a9ad8', '#6a5c90') +
  hall(528, 1040, 76, 2, { wall: '#e8dcc8', roof: '#3a78c8', floor: 30, terrace: 8 }).drawing +
  pine(596, 1042, 0.35, true) +
  cloud(170, 1120, 1.7, 0.45, '#d8c8ff') +
  vignette(0.45);

export const entries: Entry[] = [
  {
    pictures: [
      ...crossServerCards.rows.map((row) => ({
        address: row.img,
        width: W,
        height: H,
        scale: 1.5,
        room: 250,
        // The call waits inside a function, so building this list paints nothing yet.
        draw: () => card(row),
      })),
      backdropAt('res/ui/kuafuzhan_bg.jpg', worlds, { scale: 1 }),
    ],
  },
];
