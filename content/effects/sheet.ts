/** Shows the moving things of the pages: node --import tsx content/effects/sheet.ts [icon] */
import { clipSheet } from '../skeleton/clipSheet';
import { effectSkeletons } from './skeletons';

const [word = ''] = process.argv.slice(2);
await clipSheet(
  'effects',
  effectSkeletons.filter(({ address }) => address.includes(word)).map(({ address, puppet }) => [address, puppet()]),
  { width: 300, height: 300, below: 120, columns: 8, zoom: 0.6 },
);
