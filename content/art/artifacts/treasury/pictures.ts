/** Pieces of the artifact treasury. */
import { glow } from '../../../draw/glow';
import { line, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { coins } from '../../common/coins';
import { menuIcons } from '../../common/menuIcons';
import { roundButton } from '../../kit/buttons';
import { chest } from '../../kit/chest';
import { tab } from '../../kit/tabs';
import type { Entry } from '../../picture';
import { picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { gilt, JADE, pearl, solid } from '../parts';
import { closedGate, seal } from './gate';
import { hall, hoard, showcase, summoning } from './vault';

/**
 * Adds the folder to the names given below, so the calls pass just the last part of an address.
 */
const piece = picturesAt('view_assets/aftifacttreasury/img/');

/**
 * Sets the colour alone and leaves size and outline to the `head` style, while `PLAIN` gives its
 * own.
 */
const CHOSEN = { fill: '#8a2f14' };
const PLAIN = { size: 24, fill: '#f5dcae', stroke: '#3a1d0a', width: 4 };

/** 1 plain, 2 selected. */
const tabs = (name: string, word: string, icon: () => string) =>
  [false, true].map((isChosen) =>
    piece(
      `btn_${name}${isChosen ? 2 : 1}`,
      150,
      64,
      () => tab(150, isChosen) + place(14, 17, icon(), 0.4) + label(word, 94, 45, 'head', isChosen ? CHOSEN : PLAIN),
    ),
  );

/**
 * Button, icon and word share the middle line at x 48: 8 + 80 / 2 for the button, and 19 + 58 / 2
 * for an icon. This holds for icons drawn in a square of 100, so a drawing centred on 0,0 must
 * first be moved to 50,50, as the tabs do with the seal.
 */
const tool = (name: string, word: string, colour: string, icon: () => string) =>
  piece(
    `btn_${name}`,
    96,
    100,
    () => place(8, 2, roundButton(80, colour)) + place(19, 11, icon(), 0.58) + label(word, 48, 92, 'art', { size: 21 }),
  );

/**
 * The paper runs from y 14 to 86 and the rods are laid over it, so its two ends seem rolled up in
 * them.
 */
const scroll = () =>
  solid(roundRect(18, 14, 64, 72, 4), '#f7e6c0') +
  line('M32,36 h36 M32,50 h36 M32,64 h22', '#a8482a', 5) +
  gilt([roundRect(10, 6, 80, 14, 7), roundRect(10, 80, 80, 14, 7)]);
/**
 * Drawn in a square of 100 with the ball at 50,44. `summoning` enlarges it 1.7 times and shifts it
 * by -85, which is half of 170, to bring it to the middle of the alcove; another width here would
 * need another shift there.
 */
const orb = () => gilt('M24,96 L34,72 H66 L76,96 Z') + glow(50, 44, 52, JADE, 0.9) + pearl(50, 44, 34, JADE);

/**
 * The closed gate has the same scale as the opening in the hall, which is drawn about 320,492. Its
 * picture has the middle of the gate at 160,200, so the leaves fit the opening when that point is
 * laid on 320,492. The wide pieces are spread into new objects to add `room`, and their drawings
 * take width and height as arguments.
 */
export const entries: Entry[] = [
  { pictures: [backdropAt('res/ui/shenqi_baoku_bg.jpg', hall)] },
  {
    atlas: 'res/atlas/view_assets/aftifacttreasury.atlas',
    pictures: [
      ...tabs('xunbao', '寻宝', () => place(50, 50, seal(), 0.55)),
      ...tabs('zhigou', '直购', menuIcons.artifact),
      ...tabs('libao', '豪礼', () => chest('ready')),
      tool('gift', '宝库礼包', '#b8342a', () => chest('ready')),
      tool('privilege', '特权商城', '#7a3ab0', coins.gem),
      tool('preview', '奖励预览', '#2f6f8c', scroll),
      tool('score', '积分召唤', '#1f5a6a', orb),
      piece('img_gate', 320, 400, () => place(160, 200, closedGate())),
      { ...piece('img_orb', 480, 230, (w, h) => summoning(w, h, orb())), room: 200 },
      { ...piece('img_hoard', 548, 190, hoard), room: 200 },
      { ...piece('img_showcase', 548, 420, showcase), room: 200 },
    ],
  },
];
