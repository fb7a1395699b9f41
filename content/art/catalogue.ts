/** Which pictures there are, and which of them share an atlas. */
import type { Atlas } from '../atlas/pack';
import { buildingPictures } from './city/buildings';
import { groundPictures } from './city/ground';
import { kitPictures } from './kit';
import type { Picture } from './picture';

export const atlases: readonly Atlas[] = [
  { address: 'res/atlas/tongyong.atlas', pictures: kitPictures, quality: 85 },
  { address: 'res/atlas/view_assets/maincity.atlas', pictures: buildingPictures },
];

export const singles: readonly Picture[] = [...groundPictures];
