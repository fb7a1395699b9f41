/** The buttons of the menu bar with their names, plain and selected. */
import { place } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import { menuIcons } from './menuIcons';
import { common } from './named';
import { menuLight } from './standing';

/**
 * The icon is typed as a key of menuIcons, so a misspelt one doesn't compile; the name is plain
 * text and goes into the address unchecked.
 */
const buttons: readonly (readonly [name: string, text: string, icon: keyof typeof menuIcons])[] = [
  ['zhucheng', '主城', 'city'],
  ['wujiang', '英雄', 'heroes'],
  ['beibao', '背包', 'bag'],
  ['lilian', '试炼', 'trials'],
  ['lianmeng', '宗门', 'guild'],
  ['shenqi', '神器', 'artifact'],
  ['peiyang', '培养', 'culture'],
];

/**
 * The icon is 64 wide here and starts at 14, so its middle is 46, half of the button's 92.
 */
const plain = (text: string, icon: keyof typeof menuIcons) =>
  place(14, 10, menuIcons[icon](), 0.64) + label(text, 46, 99, 'art', { size: 22, fill: '#fff0d0' });
/**
 * The light goes first, behind the icon, which grows to 76 and stays centred: 8 + 38 = 46.
 */
const selected = (text: string, icon: keyof typeof menuIcons) =>
  place(-1, 0, menuLight()) +
  place(8, -4, menuIcons[icon](), 0.76) +
  label(text, 46, 99, 'art', { size: 24, fill: '#ffe27a' });

/**
 * Each button yields a pair, such as gn_zhucheng and gn_zhucheng1, the second being the selected
 * one.
 */
const menuPictures: readonly Picture[] = buttons.flatMap(([name, text, icon]) => [
  common(`gn_${name}`, 92, 108, () => plain(text, icon)),
  common(`gn_${name}1`, 92, 108, () => selected(text, icon), { glow: 10 }),
]);

export const entries: Entry[] = [{ atlas: 'res/atlas/tongyong.atlas', pictures: menuPictures }];
