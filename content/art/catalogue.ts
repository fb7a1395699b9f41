/** Which pictures there are, and which of them share an atlas. */
import type { Atlas } from '../atlas/pack';
import { activityPictures } from './activity';
import { buildingPictures } from './city/buildings';
import { cityButtonPictures } from './city/buttons';
import { groundPictures } from './city/ground';
import { attributePictures } from './common/attributes';
import { campPictures } from './common/camps';
import { menuPictures } from './common/menu';
import { cellPictures, codexPictures } from './common/qualities';
import { signPictures } from './common/signs';
import { starPictures } from './common/stars';
import { digitPictures } from './digits';
import { emojiPictures } from './emoji';
import { kitPictures } from './kit';
import type { Picture } from './picture';
import { wordPictures } from './words';

/** A page of an atlas is loaded when one of its pictures is first shown: what stands together comes together. */
export const atlases: readonly Atlas[] = [
  { address: 'res/atlas/tongyong.atlas', pictures: [...kitPictures, ...menuPictures, ...cellPictures] },
  {
    address: 'res/atlas/biaozhi.atlas',
    pictures: [...signPictures, ...campPictures, ...starPictures, ...attributePictures],
  },
  { address: 'res/atlas/tujian.atlas', pictures: codexPictures },
  { address: 'res/atlas/huodong.atlas', pictures: activityPictures },
  { address: 'res/atlas/word.atlas', pictures: wordPictures },
  { address: 'res/atlas/emoji.atlas', pictures: emojiPictures },
  { address: 'res/atlas/view_assets/maincity.atlas', pictures: [...buildingPictures, ...cityButtonPictures] },
];

export const singles: readonly Picture[] = [...groundPictures, ...digitPictures];
