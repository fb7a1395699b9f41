/** The hall of the glory battlefield: a card for each event, and the old battlefield behind them. */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { circle, disc, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { type HonorRow, honorCards } from '../../tables/contest/honor';
import { flame, solid } from '../artifacts/parts';
import { heap } from '../artifacts/treasury/vault';
import { chest } from '../kit/chest';
import { campEmblem } from '../kit/emblem';
import type { Entry } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, hall } from '../scene/building';
import { airOf, cloud, mountains, sparks } from '../scene/nature';
import { SCENE_HEIGHT, stand, vignette } from '../scene/summit';
import { caveRoof, crystals, framed, ground, pillar, plantedSword, veil } from '../trials/parts';
import { moonGate } from './raid/vault';

/**
 * The box, in drawing units, that a card is painted in; the same numbers become the width and
 * height declared in the entries. The scenes mostly place their parts by fixed coordinates, so
 * changing these would stretch air, hills and water but leave gates and figures where they are.
 */
const [W, H] = [600, 196];

const air = airOf(W, H);

/**
 * Pieces are joined in painting order, so a later one covers an earlier one: cave and ground
 * first, then the treasure, then the figure, with the sparks over everything. The busy parts sit
 * towards the right because the card's title starts at x 28.
 */
const vault = () =>
  air('#0c2830', '#24525a', '#3a7a70') +
  place(404, 104, moonGate({ wall: '#24525a', stone: '#6a9490', shine: '#5af0c8' }), 0.56) +
  caveRoof(W, '#143840') +
  ground(W, 168, '#3a6460') +
  crystals(300, 180, 0.5, '#5af0c8') +
  place(400, 190, heap(90, 24)) +
  place(364, 98, chest('open'), 0.8) +
  stand({ hero: '花木兰', x: 530, y: 250, height: 236 }) +
  sparks('honor vault', 18, 290, 20, 300, 150, '#fff6c0');

/**
 * The flames come after the figure so that they burn in front of it. They shrink with their index:
 * 1.2 at x 330, 1.05 at 372 and 0.9 at 566.
 */
const demon = () =>
  air('#1c0620', '#7a1430', '#ff6a2a') +
  rays(470, 84, 320, 18, '#ff9a6a', 0.2) +
  glow(470, 84, 170, '#ff4a2a', 0.9) +
  circle(470, 84, 78, { fill: '#ffb88a' }) +
  mountains('demon', W, 186, 110, '#2c0c20', '#7a2028', 2) +
  line('M330,0 l-16,40 l18,-4 l-22,52', '#ffe0ff', 4, 0.9) +
  stand({ hero: '罗睺', x: 474, y: 318, height: 250 }) +
  [330, 372, 566].map((x, index) => flame(x, 200, 1.2 - index * 0.15)).join('') +
  sparks('demon', 26, 260, 10, 330, 170, '#ffb45a');

/**
 * The pale dome is exactly half an ellipse: it runs from x 292 to 516, which is twice its radius
 * of 112, and peaks at 186 - 164 = 22. Moving one end without the radius would break that shape.
 * The clouds follow it and hide its lower edge.
 */
const heavenGate = () =>
  air('#2a6ac8', '#8ccaf4', '#fff0c8') +
  rays(400, 110, 320, 20, '#ffffff', 0.3) +
  glow(400, 110, 130, '#fff6c0', 0.9) +
  hall(404, 178, 116, 2, { wall: '#c8382c', roof: '#e8b030', floor: 44, terrace: 16 }).drawing +
  path('M292,186 A112,164 0 0 1 516,186', { fill: '#c8f4ff', stroke: '#ffffff', width: 3, alpha: 0.3 }) +
  cloud(230, 166, 1) +
  cloud(390, 172, 1) +
  stand({ hero: '李靖', x: 534, y: 254, height: 232 });

/**
 * Drawn about the foot of the mast at 0,0, with the sail above and the hull around it. The hull
 * comes last to cover the mast's foot and the roots of the flames.
 */
export const warJunk = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    line('M0,0 V-104', '#2a1408', 5) +
      solid('M-34,-96 H30 Q44,-60 34,-26 H-30 Q-22,-60 -34,-96 Z', '#e8c08a', {
        rim: 3.5,
        inside: line('M-34,-78 h74 M-34,-60 h76 M-34,-43 h76', '#8a4a1c', 2.5),
      }) +
      flame(-36, -10, 0.8) +
      flame(34, -12, 1) +
      solid('M-70,-26 Q-40,-10 0,-12 Q44,-10 72,-30 Q62,8 40,10 H-42 Q-62,6 -70,-26 Z', '#5a2c1c', { rim: 4 }),
    size,
  );

/**
 * The emblems of camps 1, 2, 3, 5 and 6 fan out above the junk, 0.42 radians apart. Subtracting
 * 2.4 instead of 2 turns the fan to the left, away from the figure at x 536: the first emblem
 * lands near 300,70 and the last near 453,40.
 */
const burningRiver = () =>
  air('#241450', '#a03c58', '#ffb04a') +
  mountains('cliff', W, 156, 130, '#5a2038', '#c85a3c', 2) +
  path(`M0,152 H${W} V${H} H0 Z`, { fill: '#3a2458' }) +
  glow(400, 150, 150, '#ff9a3a', 0.9, 70) +
  line('M300,176 h50 m30,8 h70 m-20,-16 h60', '#ffc86a', 3, 0.7) +
  path(disc(404, 150, 112, 124), { stroke: '#ffe0a0', width: 2, dash: '4 8', alpha: 0.6 }) +
  warJunk(404, 166, 0.92) +
  [1, 2, 3, 5, 6]
    .map((camp, index) =>
      campEmblem(camp, 388 + 104 * Math.sin((index - 2.4) * 0.42), 134 - 120 * Math.cos((index - 2.4) * 0.42), 32),
    )
    .join('') +
  stand({ hero: '周瑜', x: 536, y: 252, height: 234 }) +
  sparks('cliff', 22, 290, 30, 260, 130, '#ffd07a');

/**
 * Scenes are kept as functions, so nothing is painted until a card asks for it. The colour tints
 * the veil behind the title and, darkened, outlines its letters.
 */
const SCENES: Readonly<Record<number, readonly [scene: () => string, colour: string]>> = {
  [FuncModule.TYPE_决战乌巢]: [vault, '#0a3438'],
  [FuncModule.TYPE_七擒孟获]: [demon, '#420a1c'],
  [FuncModule.TYPE_守卫洛阳]: [heavenGate, '#143c8a'],
  [FuncModule.TYPE_火烧赤壁]: [burningRiver, '#3a1650'],
};

function card({ modular, name }: HonorRow): string {
  // The row's module must have a scene above. The `!` only quiets the compiler, and a module
  // without one would throw here, when the card is drawn.
  const [scene, colour] = SCENES[modular]!;
  const title = label(name, 28, 64, 'banner', {
    size: 50,
    width: 8,
    stroke: dark(colour, 0.6),
    align: 'start',
    spacing: 2,
  });
  // The veil goes between scene and title, so that the name stays readable over a busy picture.
  return framed(W, H, scene() + veil(370, H, colour) + title);
}

/**
 * The swords look scattered but follow from their index, so they are the same on each drawing.
 * Index 2 gives y 1120 + 106 % 50 = 1126 and a lean of 34 - 20 = 14.
 */
const battlefield = () =>
  air('#2a1830', '#8a4a3c', '#3a2020', 640, SCENE_HEIGHT) +
  glow(320, 240, 320, '#ffb05a', 0.6) +
  mountains('field1', 640, 400, 200, '#4a2838', '#8a4a40', 2) +
  banner(40, 330, 1.1, '#c8382c') +
  ground(640, 1040, '#4a2c28') +
  pillar(590, 1170, 190, '#7a6c70') +
  [70, 180, 300, 430, 520]
    .map((x, index) => plantedSword(x, 1120 + ((index * 53) % 50), 0.9, ((index * 17) % 40) - 20, '#9aa4b0'))
    .join('') +
  sparks('field', 60, 0, 80, 640, 1100, '#ffb45a') +
  vignette(0.5);

export const entries: Entry[] = [
  {
    pictures: [
      ...honorCards.rows.map((row) => ({
        address: row.img,
        width: W,
        height: H,
        scale: 1.5,
        room: 200,
        // The row is captured now and painted later, so building the entries does not run any
        // scene.
        draw: () => card(row),
      })),
      backdropAt('res/ui/zhanchang_bg.jpg', battlefield, { scale: 1 }),
    ],
  },
];
