/** Shows what lives in the city: node --import tsx content/buildings/sheet.ts [gongfang] */
import { clipSheet } from '../skeleton/clipSheet';
import { livingBuildings, passingThings } from './city';

const [word = ''] = process.argv.slice(2);
await clipSheet(
  'buildings',
  [...livingBuildings, ...passingThings]
    .filter(({ address }) => address.includes(word))
    .map(({ address, puppet }) => [address, puppet()]),
  { width: 400, height: 460, below: 90, columns: 6, zoom: 0.6 },
);
