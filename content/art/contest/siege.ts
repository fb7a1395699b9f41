/** The city of the immortals: three walls above each other, each with its gate, and the besiegers' camp at their foot. */

import { GATE_PLAN, PLAQUE } from '../../../client/biz/module/honor/bwly/gatePlan';
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { gradient } from '../../draw/paint';
import {
  blob,
  circle,
  disc,
  edge,
  ellipse,
  faded,
  line,
  path,
  place,
  rect,
  repeated,
  roundRect,
} from '../../draw/shape';
import { label } from '../../draw/text';
import { flame } from '../artifacts/parts';
import { heap } from '../artifacts/treasury/vault';
import { pouch } from '../common/keepsakes';
import { chest } from '../kit/chest';
import { stamp } from '../kit/marks';
import { type Entry, picturesAt } from '../picture';
import { banner, hall, lantern, roof, storey } from '../scene/building';
import { cloud, crane, mountains, pine, sky, sparks, tree } from '../scene/nature';
import { court, courts, EDGE } from '../scene/stages';
import { vignette } from '../scene/summit';
import { plantedSword } from '../trials/parts';

/**
 * With a screen of 1136 the margin below comes to (1280 - 1136) / 2 = 72, so the painting reaches
 * 72 beyond the plan at top and bottom.
 */
const [WIDTH, HEIGHT] = [640, 1280];
/** The painting is higher than the screen that the plan is made for. */
const MARGIN = (HEIGHT - 1136) / 2;
/**
 * Height of a city wall. The banners in ring stand at foot - WALL, so changing it moves them along
 * with the battlements.
 */
const WALL = 92;

/**
 * Colours of one ring. The flag colour also draws the circle where the guard stands.
 */
interface Look {
  wall: string;
  tiles: string;
  paving: string;
  flag: string;
}

/**
 * Same order as GATE_PLAN, as ring reads both by one index. Index 0 is the lowest ring, which foot
 * also uses for its wall.
 */
const LOOKS: readonly Look[] = [
  { wall: '#8c94a4', tiles: '#3a6a9c', paving: '#b89468', flag: '#2f5fa8' },
  { wall: '#d8c8a8', tiles: '#2f8f7c', paving: '#a8b0a8', flag: '#2f8f5c' },
  { wall: '#c04434', tiles: '#e8b030', paving: '#eadcc6', flag: '#e8b030' },
];

/** Courses of stone under battlements; `y` is its foot. */
function wall(width: number, y: number, height: number, colour: string): string {
  const top = y - height;
  // One more than needed, because the battlements start at -14: a width of 640 gives 15 + 1 = 16
  // merlons, which end at 690, beyond the right edge.
  const count = Math.ceil(width / 44) + 1;
  // One merlon is 28 wide and 16 high, followed by a gap of 16. That makes the step of 44 used in
  // the count and in the joints below.
  const merlons = repeated(count, () => 'v-16 h28 v16 h16 ');
  // A wall of 92 gets 4 courses, at 12, 32, 52 and 72 below the top.
  const courses = repeated(Math.floor(height / 20), (course) => {
    const at = top + 12 + course * 20;
    // Every second course moves its joints by 22, half a stone.
    return `M0,${at} H${width} ${repeated(count, (i) => `M${i * 44 + (course % 2) * 22},${at} v20 `)}`;
  });
  // The darker footing comes last, since it has to cover the lower ends of the joints.
  return (
    blob(`M-14,${y} V${top} ${merlons} V${y} Z`, colour, { rim: 3 }) +
    line(courses, dark(colour, 0.45), 1.5, 0.4) +
    line(`M0,${top + 7} H${width}`, light(colour, 0.5), 3) +
    blob(`M-14,${y} v-10 H${width + 14} v10 Z`, dark(colour, 0.3), { rim: 2 })
  );
}

/** Two studded leaves in an arch that stands on 0,0. */
const doors = () =>
  blob('M-46,0 V-34 Q-46,-64 0,-64 Q46,-64 46,-34 V0 Z', '#efe6d6', { rim: 3 }) +
  blob('M-37,0 V-32 Q-37,-56 0,-56 Q37,-56 37,-32 V0 Z', '#9c2a20', { rim: 2.5 }) +
  line('M0,0 V-56', '#3a1008', 2.5) +
  repeated(18, (i) =>
    circle([-28, -19, -10, 10, 19, 28][i % 6]!, -10 - Math.floor(i / 6) * 13, 2.4, { fill: colours.gold }),
  );

/**
 * Stands on 0,0, in the middle of the gate. The upper storey and roof come first so that the stone
 * block and its ledge cover their base. The plaque is centred at -PLAQUE and left blank here; only
 * foot writes on it.
 */
const gatehouse = ({ wall: stone, tiles }: Look) =>
  storey(0, -112, 136, 36, '#b53c2c') +
  roof(0, -148, 136, 32, tiles) +
  blob('M-104,2 L-92,-104 H92 L104,2 Z', light(stone, 0.12), { rim: 3.5 }) +
  line('M-100,-24 H100 M-97,-48 H97 M-95,-72 H95', dark(stone, 0.45), 1.5, 0.4) +
  blob('M-100,-102 v-12 H100 v12 Z', '#efe6d6', { rim: 3 }) +
  doors() +
  blob(roundRect(-68, -PLAQUE - 19, 136, 38, 6), colours.gold, { rim: 3 }) +
  rect(-63, -PLAQUE - 14, 126, 28, { fill: '#1c3468' }) +
  lantern(-74, -44, 0.5) +
  lantern(74, -44, 0.5);

/**
 * The cross joints spread out towards the viewer: 12, 32, 64, 108 and 164 below `y`. The
 * lengthwise ones fan out from the middle, each leaning 22 more than its neighbour, and the one at
 * i 7 runs straight down.
 */
const paving = (width: number, y: number, height: number, colour: string) =>
  rect(0, y, width, height, {
    fill: gradient([
      [0, dark(colour, 0.25)],
      [0.2, colour],
      [1, dark(colour, 0.35)],
    ]),
  }) +
  line(
    repeated(5, (i) => `M0,${y + 12 + i * i * 6 + i * 14} H${width} `) +
      repeated(15, (i) => `M${width / 2 + (i - 7) * 56},${y} l${(i - 7) * 22},${height} `),
    dark(colour, 0.6),
    1.5,
    0.22,
  );

/**
 * Draws one ring in the plan's coordinates; city adds the margin. The index must exist in both
 * GATE_PLAN and LOOKS.
 */
function ring(index: number): string {
  const { gate, guard, ground } = GATE_PLAN[index]!;
  const look = LOOKS[index]!;
  // The wall stands 6 higher than the gate's own foot, so the gatehouse seems to come forward from
  // it.
  const foot = ground - 6;
  // The side away from the guard: with the gate to the left of the guard it is x 44, otherwise
  // 596. The tree goes there and leaves the guard's place clear.
  const beyond = gate < guard ? 44 : WIDTH - 44;
  // The banners come before the wall, whose battlements then hide the feet of their poles, and the
  // gatehouse covers the wall and the top of the carpet. Ring 0 gets 400 of paving because no
  // lower ring follows to cover the ground beneath it.
  return (
    paving(WIDTH, foot, index === 0 ? 400 : 160, look.paving) +
    path(`M${gate - 36},${foot} h72 l26,160 h-124 Z`, {
      fill: '#b8322a',
      stroke: colours.gold,
      width: 2.5,
      alpha: 0.85,
    }) +
    banner(beyond, foot - WALL, 0.6, look.flag, gate > guard) +
    banner(WIDTH - beyond, foot - WALL, 0.6, look.flag, gate < guard) +
    wall(WIDTH, foot, WALL, look.wall) +
    place(gate, ground, gatehouse(look)) +
    (index > 0
      ? tree(beyond, ground + 26, 0.55, index === 1 ? '#f09ab0' : '#f0b040', `siege${index}`)
      : pine(beyond, ground + 30, 0.6)) +
    glow(guard, ground - 60, 110, '#fff6c0', 0.55) +
    blob(disc(guard, ground + 10, 74, 15), '#eadcc6', { rim: 3 }) +
    path(disc(guard, ground + 10, 60, 10), { stroke: look.flag, width: 3 })
  );
}

/**
 * The origin is the butt of the shaft, so the spear leans from the ground; its tip is 176 above.
 */
const spear = (x: number, y: number, turn: number) =>
  place(
    x,
    y,
    line('M0,0 V-150', '#2a1814', 5) +
      path('M-7,-146 L0,-176 L7,-146 Z', { fill: '#c8d0dc' }) +
      circle(0, -143, 6, { fill: '#c8382c' }),
    1,
    turn,
  );

/**
 * The ground fades in from nothing, so the paving of the lowest ring shows through at its top. The
 * remainders scatter the 18 spears without chance: x runs from 10 to 639, y from 1200 to 1239 and
 * the lean from -11 to 10.
 */
const camp = () =>
  rect(0, 860, WIDTH, 350, {
    fill: gradient([
      [0, '#2a1420', 0],
      [0.35, '#2a1420', 0.75],
      [1, '#1c0c14'],
    ]),
  }) +
  glow(320, 1130, 380, '#ff6a2a', 0.5, 170) +
  repeated(18, (i) => spear(10 + i * 37, 1200 + ((i * 29) % 40), ((i * 13) % 22) - 11)) +
  sparks('siege', 40, 0, 840, WIDTH, 340, '#ffb45a');

/**
 * The stops are fractions of the height, so the same sky fits the 400 of city and the 170 of
 * rampart.
 */
const heavens = (width: number, height: number) =>
  sky(width, height, [
    [0, '#1e3c8c'],
    [0.55, '#6aa8e8'],
    [1, '#ffe8b8'],
  ]);

/**
 * The sky and the vignette stay outside the shift by MARGIN because they belong to the whole
 * painting, while the rest follows the plan. The rings must run 2, 1, 0: each lower one covers the
 * end of the paving above it. The clouds between them soften those seams.
 */
const city = () =>
  heavens(WIDTH, 400) +
  place(
    0,
    MARGIN,
    rays(330, 260, 420, 22, '#fff6d8', 0.28) +
      mountains('siege', WIDTH, 300, 150, '#7e9ccc', light('#7e9ccc', 0.5)) +
      hall(372, 290, 120, 2, { wall: '#c8382c', roof: '#e8b030', floor: 42 }).drawing +
      cloud(-20, 250, 1) +
      cloud(500, 256, 1) +
      crane(70, 200, 0.7) +
      ring(2) +
      cloud(-50, 470, 0.9, 0.8) +
      ring(1) +
      cloud(540, 696, 0.9, 0.8) +
      ring(0) +
      camp(),
  ) +
  vignette(0.35);

/**
 * Paving and wall share the line y 196. The wall rises from it and covers the lower parts of the
 * hall and the banner, which stand at y 170. The edge comes last as a frame for the 548 x 312
 * picture.
 */
const rampart = () =>
  heavens(548, 170) +
  rays(160, 130, 320, 20, '#fff6d8', 0.3) +
  mountains('rampart', 548, 160, 100, '#7e9ccc', light('#7e9ccc', 0.5)) +
  hall(470, 170, 100, 2, { wall: '#c8382c', roof: '#e8b030', floor: 38 }).drawing +
  cloud(300, 150, 0.8) +
  banner(40, 170, 0.8, '#c8382c') +
  paving(548, 196, 116, '#a8a8b0') +
  wall(548, 196, 40, '#8c94a4') +
  glow(160, 130, 110, '#fff6c0', 0.6) +
  edge('M2,2 H546 V310 H2 Z', 5);

/** Before the lowest wall, where the besiegers fight. */
const foot = () => {
  const [look] = LOOKS;
  // The gatehouse is enlarged 1.2 times about its foot at EDGE + 6, so its plaque rises to EDGE +
  // 6 - 1.2 * PLAQUE. The label sits 10 lower than that centre, as its y seems to mark the foot of
  // the letters; a new scale has to change in both places.
  const gate =
    wall(WIDTH, EDGE + 4, 124, look!.wall) +
    place(WIDTH / 2, EDGE + 6, gatehouse(look!), 1.2) +
    label('仙界', WIDTH / 2, EDGE + 16 - 1.2 * PLAQUE, 'title', { size: 28, width: 4 });
  return court({ ...courts.dusk, sign: 'siege' }, gate);
};

/**
 * The smoke lies at the back, then the dark gateway and its glow, and the flames come last so that
 * they lick over the opening.
 */
const fire = () =>
  faded(0.5, cloud(40, 50, 0.8, 0.9, '#2a2028') + cloud(120, 36, 0.7, 0.9, '#3a3038')) +
  path('M93,190 V158 Q93,134 130,134 Q167,134 167,158 V190 Z', { fill: '#1c0c0c' }) +
  glow(130, 130, 128, '#ff6a2a', 0.5, 68) +
  flame(76, 82, 0.8) +
  flame(176, 76, 1) +
  flame(128, 60, 0.6) +
  flame(44, 192, 0.8) +
  flame(132, 192, 0.7) +
  flame(214, 192, 0.9);

const fallen = () =>
  ellipse(85, 120, 40, 7, { fill: '#000', alpha: 0.3 }) +
  plantedSword(85, 120, 0.95, 10) +
  place(7, 26, stamp('击破'), 1.5);

/**
 * The inner drawing is not clipped to the disc, so it has to fit by itself within 33 of the centre
 * 44,44.
 */
const sign = (colour: string, inside: string) =>
  blob(disc(44, 44, 40), colours.gold, { rim: 3 }) + blob(disc(44, 44, 33), colour, { rim: 2 }) + inside;

/**
 * The studs follow the curve of the drum's belly: the outer ones sit at y 49, the middle one at
 * 52.
 */
const drum = () =>
  blob('M22,36 v18 q22,16 44,0 v-18 Z', '#d63c2e', { rim: 2.5 }) +
  blob(disc(44, 36, 22, 9), '#f6e4c0', { rim: 2.5 }) +
  repeated(5, (i) => circle(28 + i * 8, 52 - Math.abs(i - 2) * 1.5, 1.8, { fill: colours.gold })) +
  line('M26,18 L41,33 M62,18 L47,33', '#f6d090', 4);

/**
 * The three outlines overlap and are passed to one blob, so belly, upper bulb and neck form one
 * body. The cord then covers the waist.
 */
const gourd = () =>
  blob([disc(44, 54, 17, 16), disc(44, 32, 11, 11), 'M40,22 v-7 h8 v7 Z'], '#f0a040', { rim: 2.5 }) +
  line('M35,41 h18 l8,-4', '#c8382c', 3.5) +
  line('M44,49 v13 M37.5,55.5 h13', '#fff6dc', 4);

const piece = picturesAt('bwly/');

/**
 * Drawings are handed over as functions, so building this list draws nothing yet.
 */
const pictures = [
  piece('fire', 260, 200, fire),
  piece('fallen', 170, 130, fallen),
  piece('inspire', 88, 88, () => sign('#7a3a1c', drum())),
  piece('treatment', 88, 88, () => sign('#e8f4d0', thing('herb', 20, 18, 48))),
  piece('rescue', 88, 88, () => sign('#2f6ab0', gourd())),
  piece('raid', 88, 88, () => sign('#4a2458', thing('fire', 20, 17, 48))),
  piece('shop', 88, 88, () => sign('#2f7a6a', place(19, 17, pouch(), 0.5))),
  piece('treasure', 88, 88, () => sign('#1c3468', place(12, 8, chest('ready'), 0.64))),
  piece(
    'hoard',
    340,
    190,
    () =>
      glow(170, 100, 160, '#ffd95a', 0.8, 90) +
      rays(170, 96, 96, 16, '#ffffff', 0.6) +
      place(170, 176, heap(140, 44)) +
      place(95, 20, chest('open'), 1.5) +
      sparks('siege hoard', 14, 40, 20, 260, 120, '#fff6c0'),
  ),
];

/**
 * The three backgrounds keep their full addresses and each has its own size; rampart's 548 x 312
 * has to match its drawing.
 */
export const entries: Entry[] = [
  {
    pictures: [
      { address: 'res/ui/bwly_bg.jpg', width: WIDTH, height: HEIGHT, scale: 1.5, draw: city },
      { address: 'res/map/gongcheng.jpg', width: WIDTH, height: HEIGHT, scale: 1.25, draw: foot },
      { address: 'res/ui/bwly_rampart.jpg', width: 548, height: 312, scale: 1.5, draw: rampart },
    ],
  },
  { atlas: 'res/atlas/bwly.atlas', pictures },
];
