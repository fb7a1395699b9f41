/** Which pictures there are, and which of them share an atlas. */
import type { Atlas } from '../atlas/pack';
import { kitPictures } from './kit';
import type { Picture } from './picture';

export const atlases: readonly Atlas[] = [{ address: 'res/atlas/tongyong.atlas', pictures: kitPictures }];

export const singles: readonly Picture[] = [];
