/** Shows heroes in motion: node --import tsx content/cast/sheet.ts 赵云,后羿 [ani_attack,ani_skill] */
import { lookNamed } from '../draw/figure/looks';
import { clipSheet } from '../skeleton/clipSheet';
import { heroPuppet } from './hero';

const [names = '赵云', clips] = process.argv.slice(2);
await clipSheet(
  'cast',
  names.split(',').map((name) => [name, heroPuppet(lookNamed(name))]),
  { width: 280, height: 300, below: 30, clips: clips?.split(',') },
);
