/** The guild battle: its field, its forts and the signs of its map. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { thing } from '../../../draw/icon';
import { blob, circle, disc, edge, ellipse, line, path, place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { coins } from '../../common/coins';
import { cup, gift } from '../../common/keepsakes';
import { menuIcons } from '../../common/menuIcons';
import { book } from '../../common/tokens';
import { roundButton } from '../../kit/buttons';
import { chest } from '../../kit/chest';
import { type Entry, picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { banner, roof, storey } from '../../scene/building';
import { stone } from '../../scene/nature';
import { field } from './field';

/**
 * Draws the pictures of the guild battle and lists them under the addresses by which they are
 * found. The small signs and buttons share one atlas, while the field and the two forts are
 * separate files. Shapes are handed over as functions, so listing an entry draws nothing yet. The
 * two sides differ by colour alone: fort and pennant take it as an argument.
 */
const RED = '#c8402e';
const BLUE = '#2f6fc0';
const WALL = '#b8aca0';

/**
 * The half must be drawn around x = 0, since the size of -1 mirrors it about that line. The
 * mirrored copy is painted last, and lettering inside it would come out reversed.
 */
const both = (half: string) => half + place(0, 0, half, -1);

const turret = (colour: string) =>
  blob('M-94,4 L-89,-70 H-53 L-50,4 Z', light(WALL, 0.12), { rim: 4, bottom: 0.3 }) +
  line('M-91,-46 h39 M-92,-22 h41 M-72,-22 v24', dark(WALL, 0.35), 1.8) +
  blob('M-76,-48 v-14 h10 v14 z', '#ffd86a', { rim: 2.4 }) +
  roof(-71, -70, 30, 17, colour);

/**
 * The origin is moved to the middle of the ground line, 100 across and 168 down. The keep comes
 * first so that the wall hides its foot, and the turrets come last to cover the ends of the wall.
 * The battlements start at -56, 2 below the top of the wall, which leaves no seam.
 */
const fort = (colour: string) =>
  place(
    100,
    168,
    ellipse(0, 2, 98, 10, { fill: '#2a2030', alpha: 0.3 }) +
      both(banner(-56, -84, 0.6, colour, true)) +
      storey(0, -62, 70, 38, colour) +
      roof(0, -100, 76, 30, colour) +
      blob(['M-60,0 V-58 H60 V0 Z', ...[-46, -20, 6, 32].map((x) => `M${x},-56 v-12 h15 v12 z`)], WALL, {
        rim: 4,
        bottom: 0.34,
      }) +
      line('M-52,-40 H52 M-52,-20 H52', dark(WALL, 0.35), 1.8) +
      blob('M-22,0 V-24 A22,22 0 0 1 22,-24 V0 Z', dark(colour, 0.4), { rim: 4 }) +
      line('M0,0 V-44', colours.rim, 2.4) +
      both([-27, -17, -7].map((y) => circle(-10, y, 2.2, { fill: colours.gold })).join('') + turret(colour)),
  );

/** Lies over a fort of either colour. */
const rubble = () =>
  glow(100, 110, 96, '#1c1018', 0.7, 70) +
  line('M28,100 l10,18 l-10,12 l8,16 M168,102 l-8,16 l10,10 l-6,18 M124,112 l10,12 l-6,12', '#1c1018', 3.4) +
  blob('M66,168 L72,136 L88,126 L96,112 L112,128 L128,134 L136,168 Z', '#2a1418', { rim: 3 }) +
  glow(100, 152, 38, '#ff6a1e', 0.95) +
  edge('M40,170 L84,132 M166,168 L126,142', 7, '#4a2c1c') +
  [16, 44, 70, 126, 152, 182]
    .map((x, index) => stone(x, 174 - (index % 2) * 3, 22 + (index % 3) * 7, '#786c68'))
    .join('');

/** The drum that waits for the next battle. */
const drum = () =>
  rays(230, 140, 160, 16, '#ffe9a0', 0.4) +
  place(
    230,
    280,
    ellipse(0, 0, 140, 16, { fill: '#2a2030', alpha: 0.35 }) +
      banner(-92, 0, 1.5, BLUE, true) +
      banner(92, 0, 1.5, RED) +
      both(edge('M-74,-4 L-34,-90', 12, '#7a4420')) +
      edge('M-62,-28 H62', 10, '#7a4420') +
      blob(disc(0, -132, 84), '#c8382a', { rim: 5 }) +
      Array.from({ length: 18 }, (_, index) =>
        place(0, -132, circle(0, -74, 4, { fill: colours.gold }), 1, 20 * index),
      ).join('') +
      blob(disc(0, -132, 64), '#f6e2b4', { rim: 3 }) +
      label('战', 0, -102, 'title', { size: 88, fill: '#a82a1c', stroke: '#f6e2b4', width: 1 }),
  );

/** Under a guild's name and stars; its point is at the inner end. */
const pennant = (colour: string) =>
  blob('M4,4 H204 L232,46 L204,88 H4 L18,46 Z', colour, { rim: 4, top: 0.2, bottom: 0.4 }) +
  path('M15,11 H200 L223,46 L200,81 H15 L26,46 Z', { stroke: colours.gold, width: 2.4 });

/**
 * An icon 100 wide becomes 56 wide and reaches from 14 to 70, centred on 42 as the button and its
 * label are. The inner function puts off the drawing until the picture is made.
 */
const drawn = (draw: () => string) => () => place(14, 9, draw(), 0.56);

/**
 * The first word becomes part of the picture's name, so changing it changes the name under which
 * the button is listed. After it come the label, the colour of the ground and the icon.
 */
const BUTTONS = [
  ['duizhen', '对阵列表', '#2f6f8c', drawn(menuIcons.guild)],
  ['atklist', '进攻一览', '#a83a2e', drawn(menuIcons.campaign)],
  ['atklog', '战场日志', '#3a7a4a', drawn(() => book('战', BLUE))],
  ['reward', '战绩奖励', '#6a4a9c', drawn(gift)],
  ['box', '宝箱', '#b07a24', drawn(() => chest('ready'))],
  ['ach', '成就', '#2f6f8c', drawn(cup)],
  ['shop', '商店', '#a83a2e', drawn(coins.gold)],
] as const;

const own = picturesAt('lianmengzhan/');

/**
 * The rubble has the same 200 by 180 as the forts, because it is laid over them without being
 * moved. The opponent's pennant is mirrored from x = 236, its full width, which brings the point
 * from 232 to 4, so the two points face each other.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/lianmengzhan.atlas',
    pictures: [
      ...BUTTONS.map(([name, text, ground, draw]) =>
        own(
          `btn_${name}`,
          84,
          92,
          () => place(6, 3, roundButton(72, ground)) + draw() + label(text, 42, 86, 'art', { size: 18 }),
        ),
      ),
      own('rubble', 200, 180, rubble),
      own('drum', 460, 300, drum),
      own('pennant_self', 236, 92, () => pennant(BLUE)),
      own('pennant_oppo', 236, 92, () => place(236, 0, pennant(RED), -1)),
      own('versus', 84, 84, () => place(4, 4, roundButton(76, '#4a2c3c')) + place(12, 10, menuIcons.campaign(), 0.6)),
      own('gain', 64, 64, () => roundButton(64, '#c8602a') + thing('fire', 11, 7, 42)),
    ],
  },
  {
    pictures: [
      backdropAt('res/ui/lianmengzhan_bg.jpg', field),
      { address: 'res/ui/lianmengzhan_lianmengjudian.png', width: 200, height: 180, draw: () => fort(RED) },
      { address: 'res/ui/lianmengzhan_lianmengjudian_lan.png', width: 200, height: 180, draw: () => fort(BLUE) },
    ],
  },
];
