/** Shows fighters in motion: node --import tsx content/cast/sheet.ts 赵云,赤纹虎 [ani_attack,ani_skill] */
import { clipSheet } from '../skeleton/clipSheet';
import { puppetNamed } from './figures';

const [names = '赵云', clips] = process.argv.slice(2);
await clipSheet(
  'cast',
  names.split(',').map((name) => [name, puppetNamed(name)]),
  { width: 300, height: 320, below: 30, clips: clips?.split(',') },
);
