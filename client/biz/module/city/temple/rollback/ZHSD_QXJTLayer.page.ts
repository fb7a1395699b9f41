/*
 * Lays out the rollback room for heroes of seven to nine stars. On the sheet an arrow leads from
 * the hero's slot to two slots for what it gives back, each with a caption below.
 */
import { UIText } from '../../../../../core/text/UIText';
import { html, img, lab } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { frame } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { BEFORE, pedestals, pricedButton, purse, room, SCREEN, SHEET, slot, vacancy } from '../room/roomParts';

/**
 * Top of all three slots. They end at 864, the captions start at 874 and the button at 914.
 */
const SLOTS = 764;
/**
 * Centres a caption of 160 under a slot of 100 by starting 30 further left: the slot from 84 to
 * 184 gets a caption from 54 to 214.
 */
const caption = <const N extends string>(name: N, text: string, slotX: number) =>
  lab(name, { ...Words.note, text, x: slotX - 30, y: SLOTS + 110, width: 160, align: 'center' });

export const UI_qixingjitan = Page(
  'view/zhucheng/zhihuanshendian/UI_qixingjitan',
  SCREEN,
  ...room('qixing'),
  vacancy('img_vacancy'),
  lab('lab_info2', { ...Words.art, text: UIText.TEXT_ZHSD_QXJT_INFO5, ...BEFORE, y: 618, height: 30, align: 'center' }),
  ...pedestals('ani_role', 'ani_next'),
  purse('img_cost', 'lab_cost'),
  frame('', SHEET),
  html('html_info', { ...Words.body, x: 40, y: 722, width: 560, align: 'center' }),
  slot('img_back', { x: 84, y: SLOTS }, true),
  caption('lab_info1', UIText.TEXT_ZHSD_QXJT_INFO2, 84),
  img('', { skin: 'shendian/jiantou.png', x: 208, y: SLOTS + 32, width: 78, height: 36 }),
  slot('img_base', { x: 308, y: SLOTS }),
  caption('lab_base', UIText.TEXT_ZHSD_QXJT_INFO3, 308),
  slot('img_rand', { x: 456, y: SLOTS }),
  caption('lab_rand', UIText.TEXT_ZHSD_QXJT_INFO4, 456),
  pricedButton('btn_back', UIText.TEXT_ZHSD_QXJT_INFO6, { x: 202, y: 914 }),
);
