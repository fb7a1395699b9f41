/** Which pictures there are, and which of them share an atlas. */
import type { Atlas } from '../atlas/pack';
import { activityPictures } from './activity';
import { artifactPagePictures, treasuryPictures } from './artifactPage';
import { backgroundPictures, titlePicture } from './backgrounds';
import { buildingPictures, platePictures } from './city/buildings';
import { cityButtonPictures } from './city/buttons';
import { groundPictures } from './city/ground';
import { attributePictures } from './common/attributes';
import { campPictures } from './common/camps';
import { menuPictures } from './common/menu';
import { cellPictures, codexPictures } from './common/qualities';
import { noticePicture, signPictures } from './common/signs';
import { starPictures } from './common/stars';
import { titlePictures, turningLight } from './common/titles';
import { digitPictures } from './digits';
import { emojiPictures } from './emoji';
import { festivePictures } from './festive';
import { bustPictures, headFramePictures, headPictures } from './heads';
import { heroPagePictures, rankPictures } from './heroPage';
import { currencyPictures } from './items/currencies';
import { equipmentPictures } from './items/equipment';
import { materialPictures, strategyPictures } from './items/materials';
import { artifactPictures, skillPictures, statePictures } from './items/skills';
import { kitPictures } from './kit';
import { monsterHeadPictures } from './monsterHeads';
import type { Picture } from './picture';
import { posterPictures } from './posters';
import { scenePictures } from './scenes';
import { wordPictures } from './words';

/** A page of an atlas is loaded when one of its pictures is first shown: what stands together comes together. */
export const atlases: readonly Atlas[] = [
  { address: 'res/atlas/tongyong.atlas', pictures: [...kitPictures, ...menuPictures, ...cellPictures, noticePicture] },
  {
    address: 'res/atlas/biaozhi.atlas',
    pictures: [...signPictures, ...campPictures, ...starPictures, ...attributePictures],
    pageSize: 1024,
  },
  { address: 'res/atlas/tujian.atlas', pictures: codexPictures },
  { address: 'res/atlas/biaoti.atlas', pictures: titlePictures },
  { address: 'res/atlas/view_assets/artifact/img.atlas', pictures: artifactPagePictures },
  { address: 'res/atlas/view_assets/aftifacttreasury.atlas', pictures: treasuryPictures },
  { address: 'res/atlas/view_assets/hero.atlas', pictures: heroPagePictures },
  { address: 'res/atlas/view_assets/paihangbang.atlas', pictures: rankPictures },
  { address: 'res/atlas/huodong.atlas', pictures: activityPictures },
  { address: 'res/atlas/item.atlas', pictures: [...currencyPictures, ...materialPictures] },
  { address: 'res/atlas/bingfa.atlas', pictures: strategyPictures },
  { address: 'res/atlas/zhuangbei.atlas', pictures: equipmentPictures },
  { address: 'res/atlas/skill.atlas', pictures: skillPictures },
  { address: 'res/atlas/buff.atlas', pictures: statePictures },
  { address: 'res/atlas/shenqi.atlas', pictures: artifactPictures },
  { address: 'res/atlas/txkuang.atlas', pictures: headFramePictures },
  { address: 'res/atlas/tx.atlas', pictures: headPictures, pageSize: 1024 },
  { address: 'res/atlas/hero.atlas', pictures: bustPictures, pageSize: 1024 },
  { address: 'res/atlas/monster.atlas', pictures: monsterHeadPictures },
  { address: 'res/atlas/word.atlas', pictures: wordPictures },
  { address: 'res/atlas/emoji.atlas', pictures: emojiPictures },
  { address: 'res/atlas/login.atlas', pictures: [titlePicture] },
  { address: 'res/atlas/view_assets/maincity.atlas', pictures: [...platePictures, ...cityButtonPictures] },
  { address: 'res/atlas/view_assets/buildings.atlas', pictures: buildingPictures },
  // Start-up asks for these, though nothing has a place in them yet.
  ...['effect', 'eft_ui', 'herotalk', 'lingfu', 'yuxi'].map((name) => ({
    address: `res/atlas/${name}.atlas`,
    pictures: [],
  })),
];

export const singles: readonly Picture[] = [
  ...backgroundPictures,
  ...scenePictures,
  ...festivePictures,
  ...posterPictures,
  turningLight,
  ...groundPictures,
  ...digitPictures,
];
