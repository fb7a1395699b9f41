/** Pictures that fill the screen, 640 x 1280: shorter screens cut off what the page lets go. */
import { colours } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import { backdropAt } from './backdropAt';
import { dusk } from './summit';
import { title } from './title';

/** Aligned to the bottom: of the upper 144 points short screens show nothing. */
const login = () =>
  dusk(
    [
      { hero: '嫦娥', x: 286, y: 764, height: 250, right: true },
      { hero: '关羽', x: 498, y: 980, height: 390, right: true },
      { hero: '九尾狐', x: 88, y: 1000, height: 300, right: true },
      { hero: '吕布', x: 572, y: 1012, height: 310 },
      { hero: '杨戬', x: 336, y: 1018, height: 350, right: true },
      { hero: '哪吒', x: 206, y: 1030, height: 290, right: true },
    ],
    610,
    1000,
  ) + title(320, 300);

/** Aligned to the top: of the lower 144 points short screens show nothing. */
const loading = () =>
  dusk(
    [
      { hero: '蚩尤', x: 326, y: 846, height: 500 },
      { hero: '九尾狐', x: 110, y: 856, height: 300, right: true },
      { hero: '吕洞宾', x: 536, y: 862, height: 320 },
      { hero: '哪吒', x: 326, y: 876, height: 330, right: true },
    ],
    470,
    846,
  ) + title(320, 160);

/** Lacquer with a woven pattern beside the game on wide screens; its edges fit each other. */
const weave = () =>
  rect(0, 0, 96, 96, { fill: '#2e160e' }) +
  [0, 48]
    .map((x) =>
      [0, 48]
        .map((y) =>
          place(
            x,
            y,
            path('M24,4 L44,24 L24,44 L4,24 Z', { stroke: '#4a2614', width: 3 }) +
              path('M24,14 L34,24 L24,34 L14,24 Z', { fill: '#3a1c10', stroke: '#5a3018', width: 2 }),
          ),
        )
        .join(''),
    )
    .join('') +
  line('M48,0 V96 M0,48 H96', '#3a1c10', 2);

const loadingBar = () =>
  path(roundRect(0, 0, 24, 20, 3), {
    fill: gradient([
      [0, '#fff0a8'],
      [0.45, '#f2a51f'],
      [1, '#a8620e'],
    ]),
    stroke: '#3a1a08',
    width: 1,
  });

const ADVICE = [
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
];
const advice = (w: number, h: number, size: number) => () =>
  path(roundRect(0, 0, w, h, 14), { fill: '#140a10', alpha: 0.5 }) +
  ADVICE.map((text, i) => label(text, w / 2, h * (0.42 + i * 0.36), 'art', { size, width: 3 })).join('');

/** Two lanterns that hang at the upper edge of festive pages. */
const lantern = (sign: string) => () =>
  glow(70, 108, 68, '#ffb23a', 0.8) +
  line('M70,0 V40', '#7a2a14', 5) +
  blob('M14,106 C14,40 126,40 126,106 C126,172 14,172 14,106 Z', '#e2402c', {
    rim: 6,
    lights: ['M30,90 Q40,60 62,58 V154 Q36,146 30,122 Z'],
  }) +
  line('M44,62 Q28,106 44,150 M96,62 Q112,106 96,150', '#9c2416', 3.4) +
  blob(['M44,44 H96 V60 H44 Z', 'M44,152 H96 V168 H44 Z'], colours.gold, { rim: 4.5 }) +
  line('M54,170 v44 M70,170 v56 M86,170 v44', '#f0c04a', 6) +
  label(sign, 70, 126, 'title', { size: 56, fill: '#ffe9a0', stroke: '#7a1a0c', width: 7 });

const backgroundPictures: readonly Picture[] = [
  backdropAt('res/ui/beijing_bg.jpg', login),
  backdropAt('res/ui/loading_bg.jpg', loading),
  { address: 'res/bg.jpg', width: 96, height: 96, scale: 1, draw: weave },
  { address: 'res/progress_2.png', width: 24, height: 20, stretched: true, draw: loadingBar },
  { address: 'res/ui/img_banhao.png', width: 560, height: 72, draw: advice(560, 72, 18) },
  { address: 'res/ui/img_banhao1.png', width: 600, height: 88, draw: advice(600, 88, 20) },
  { address: 'res/ui/denglong1.png', width: 140, height: 230, draw: lantern('福') },
  { address: 'res/ui/denglong2.png', width: 140, height: 230, draw: lantern('喜') },
];

/** The name of the game by itself, for pages without the summit. */
const titlePicture: Picture = {
  address: 'login/img_title.png',
  width: 580,
  height: 260,
  draw: () => title(290, 156),
};

export const entries: Entry[] = [
  { atlas: 'res/atlas/login.atlas', pictures: [titlePicture] },
  { pictures: backgroundPictures },
];
