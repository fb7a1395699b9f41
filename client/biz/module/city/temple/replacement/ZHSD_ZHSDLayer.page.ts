/*
 * Lays out the replacement room: two pedestals with the slot for copies between them, and on the
 * sheet below them the priced button, the camp tabs and the grid of heroes.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { heroGrid } from '../../../../../ui/parts/heroes/heroes';
import { frame } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { BEFORE, pedestals, pricedButton, purse, room, SCREEN, SHEET, slot } from '../room/roomParts';

/**
 * The slot of 100 shrinks to 76, so it spans x 282 to 358 around the middle of the screen, 320.
 * The grid ends at 792 + 198 = 990, inside the sheet's end at 1016.
 */
export const UI_zhihuan = Page(
  'view/zhucheng/zhihuanshendian/UI_zhihuan',
  SCREEN,
  ...room('zhihuan'),
  img('img_add', { ...BEFORE, skin: 'shendian/xuying.png' }),
  ...pedestals('ani_add', 'ani_result'),
  slot('img_select', { x: 282, y: 460, scaleX: 0.76, scaleY: 0.76 }, true),
  purse('img_costicon', 'lab_value'),
  frame('', SHEET),
  pricedButton('btn_change', UIText.TEXT_ZHSD_ZHSD_INFO1, { x: 202, y: 612 }),
  campTabs({ x: 46, y: 712 }),
  heroGrid('list_array', { x: 63, y: 792, width: 514, height: 198, repeatX: 5 }),
  lab('lab_empty', { ...Words.note, text: '暂无可置换的10星及以上英雄', centerX: 0, y: 866, visible: false }),
);
