/*
 * Lays out the sheet that `ItemInfoLayer` and `PublicInfoLayer` both extend: picture and name on
 * top, then texts, a field for the description, the contents of a pack and two buttons. The texts
 * below the name have no `y` here, so their places depend on `showItemDetail` being called by the
 * layer.
 */
import { box, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnGold, btnWood } from '../../parts/controls/buttons';
import { itemGrid, rewardList } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { heading, popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * The column starts 20 right of the picture, which ends at 34 + 112 = 146, and ends at 506 like
 * the field and the box below (34 + 472).
 */
const beside = { x: 166, width: 340, wordWrap: true } as const;
/**
 * At 42 and 288 the two buttons stand 36 apart; `ItemInfoLayer` moves a lone one to the middle.
 */
const button = { width: 210, bottom: 30 };

/** From the texts on everything lies where `showItemDetail` puts it; the buttons hang on the lower edge. */
export const UI_daojuxiangqing = DialogPage(
  'view/xiangqing/UI_daojuxiangqing',
  {},
  popupNamed(
    'img_frame',
    '物品详情',
    { height: 400 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [] }),
    namePlate('lab_name', { x: 178, y: 64 }),
    lab('lab_type', { ...Words.note, right: 36, y: 66 }),
    lab('lab_effect', { ...Words.body, ...beside, color: BROWN }),
    lab('lab_level', { ...Words.body, ...beside }),
    img(
      'img_describe',
      { ...Kit.field, x: 34, width: 472 },
      lab('lab_describe', { ...Words.body, x: 20, y: 14, width: 432, wordWrap: true }),
    ),
    box(
      'box_content',
      { x: 34, width: 472, height: 142 },
      heading('包含奖励', { x: 16 }),
      rewardList('list_reward', { centerX: 0, y: 46, height: 96, size: 96, spaceX: 18 }),
    ),
    btnWood('btn_source', '来源', { ...button, x: 42 }),
    btnGold('btn_use', '使用', { ...button, x: 288 }),
  ),
);
