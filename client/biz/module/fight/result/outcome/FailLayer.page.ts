/*
 * Lays out a defeat: the crest, a subtitle, two lines of text and a row of four buttons, with help
 * and statistics below them.
 */
import { btn, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnHelp } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { Words } from '../../../../../ui/parts/Words';
import { background, band, board, defeatCrest, statisticsButton, subtitle } from './outcomeParts';

/**
 * `name` serves for the field, such as `btn_recruit`, and for the picture, `way_recruit.png`, so a
 * new way needs a picture of that name. Places count from 0 and lie 144 apart: place 3 starts at
 * 46 + 3 × 144 = 478 and ends at 594.
 */
const way = <const N extends string>(name: N, text: string, place: number) =>
  btn(
    `btn_${name}`,
    pressable({ width: 116, height: 152, x: 46 + place * 144, y: 514 }),
    img('', { skin: `jiesuan/way_${name}.png`, width: 116, height: 116 }),
    lab('', { ...Words.art, fontSize: 22, text, centerX: 0, y: 122 }),
  );

export const UI_shibai = DialogPage(
  'view/zhandou/UI_shibai',
  {},
  background(),
  board(
    band('fail', 540),
    defeatCrest(),
    subtitle(),
    lab('lab_comfort', { ...Words.art, fontSize: 28, centerX: 0, y: 414 }),
    lab('lab_advice', { ...Words.art, fontSize: 22, color: '#c8dcf4', centerX: 0, y: 462 }),
    way('recruit', '召唤英雄', 0),
    way('train', '培养英雄', 1),
    way('equip', '穿戴装备', 2),
    way('artifact', '强化神器', 3),
    btnHelp('btn_des', { x: 16, y: 688 }),
    statisticsButton(688),
  ),
);
