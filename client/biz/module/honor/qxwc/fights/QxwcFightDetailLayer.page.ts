/*
 * Lays out the pop-up before a fight with a guard. The two fighters face each other in the
 * chamber, the row of heroes to choose from lies below with the power of the chosen one, and the
 * skip box and the fight button close the page. QxwcFightDetailLayer fills both sides through the
 * same function.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, check, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { lifeBar } from '../../../../../ui/parts/heroes/lifeBar';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { chamber, fighterRow } from '../popupParts';

/**
 * Both sides have the same inner names, so one routine can fill either. The const type parameter
 * keeps the box's name as a literal type.
 */
const side = <const N extends string>(name: N, title: string, x: number) =>
  box(
    name,
    { x, y: 22, width: 112, height: 190 },
    lab('', { ...Words.art, fontSize: 28, text: title, centerX: 0 }),
    itemGrid({ size: 112, y: 44, name: 'img_bg' }, ''),
    lifeBar({ x: 0, y: 172, width: 112 }),
  );

/**
 * The sides mirror each other: 54 from the left, and 548 - 112 - 54 = 382 for the right one. The
 * check and its words share box_skip so that they are shown or hidden together.
 */
export const UI_qxwc_gongpo = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_gongpo',
  {},
  panel(
    UIText.TEXT_QXWC_FIGHTDETAIL_TITLE,
    { height: 620 },
    chamber(
      'gongpo',
      side('box_own', UIText.TEXT_QXWC_FIGHTDETAIL_LAB_2, 54),
      side('box_guard', UIText.TEXT_QXWC_FIGHTDETAIL_LAB_3, 382),
    ),
    lab('', { ...Words.head, fontSize: 24, text: UIText.TEXT_QXWC_FIGHTDETAIL_LAB_1, x: 36, y: 310 }),
    img(
      '',
      { ...Kit.power_back, right: 32, y: 304, width: 190 },
      img('', { skin: 'tongyong/zhanli.png', width: 30, height: 30, x: 4, y: 2 }),
      lab('lab_power', { ...Words.power, centerX: 14, centerY: 0 }),
    ),
    img('', { ...Kit.field, x: 26, y: 352, width: 548, height: 136 }),
    fighterRow('list_hero', { y: 364 }),
    box(
      'box_skip',
      { x: 30, y: 516, width: 160, height: 64 },
      check('chk_skip', { ...Kit.check_off, selectedSkin: Kit.check_on.skin }),
      lab('', { ...Words.note, leading: 0, text: UIText.TEXT_QXWC_FIGHTDETAIL_LAB_4, x: 62, centerY: 0 }),
    ),
    btnGold('btn_fight', UIText.TEXT_QXWC_FIGHTDETAIL_BTN_LAB_1, { x: 196, y: 512, width: 208 }),
  ),
);
