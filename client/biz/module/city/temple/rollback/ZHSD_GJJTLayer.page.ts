/*
 * Lays out the rollback room for heroes of ten stars or more, with a heading, a field for the
 * returned goods and the priced button on the sheet. The label `lab_empty` and the reward list
 * share that field: the label shows only while no hero is on the pedestal.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../../ui/parts/layout/panel';
import { SOFT, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { BEFORE, pedestals, pricedButton, purse, room, SCREEN, SHEET, vacancy } from '../room/roomParts';

/**
 * A line across the sheet, centred on 40 + 560 / 2 = 320, the middle of the screen.
 */
const ACROSS = { x: 40, width: 560, align: 'center' } as const;

/**
 * In `lab_info2` the order of properties matters: `y` and `height` follow `...BEFORE` and replace
 * its 294 and 260, while its x and width remain.
 */
export const UI_gaojijitan = Page(
  'view/zhucheng/zhihuanshendian/UI_gaojijitan',
  SCREEN,
  ...room('gaoji'),
  vacancy('img_add'),
  lab('lab_info2', { ...Words.art, text: UIText.TEXT_ZHSD_GJJT_INFO2, ...BEFORE, y: 618, height: 30, align: 'center' }),
  ...pedestals('ani_role', 'ani_next'),
  purse('img_costicon', 'lab_value'),
  frame('', SHEET),
  img('', { ...Kit.heading_left, x: 100, y: 726, width: 160 }),
  lab('lab_info1', { ...Words.head, ...ACROSS, fontSize: 24, text: UIText.TEXT_ZHSD_GJJT_INFO1, y: 718 }),
  img('', { ...Kit.heading_right, x: 380, y: 726, width: 160 }),
  img('', { ...Kit.field, x: 40, y: 756, width: 560, height: 114 }),
  lab('lab_empty', { ...Words.note, ...ACROSS, color: SOFT, text: UIText.TEXT_ZHSD_GJJT_TIP1, y: 800 }),
  rewardList('list_array', { x: 54, y: 770, width: 532, height: 96 }),
  lab('lab_tip', { ...Words.note, ...ACROSS, text: UIText.TEXT_ZHSD_GJJT_INFO3, y: 878 }),
  pricedButton('btn_back', UIText.TEXT_ZHSD_GJJT_INFO4, { x: 202, y: 914 }),
);
