/*
 * Lays out the merchant's stall from back to front: backdrop, merchant, counter, and then the
 * offers, the sign and the buttons. `MarketLayer` fills the texts and decides what is visible. The
 * button for refreshing holds both a price and a label for free refreshes, of which the layer
 * shows one at a time.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab, skeleton } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnClose, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { bubble } from '../../../../ui/parts/layout/hints';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { shopPicture } from '../../../common/shop/shelfSizes';
import { discountBadge, soldStamp } from '../../../common/shop/shelves';

/**
 * The top of the bottom row, where the counter's picture ends: 420 + 500 = 920. The sign and the
 * buttons are placed from it.
 */
const FOOT = 920;
/**
 * Shared by the two captions of the refresh button, so that they look alike when one replaces the
 * other.
 */
const ON_BUTTON = { ...Words.button2, strokeColor: '#1f5a1a', centerY: -3 };
const NOTE = { ...Words.art, fontSize: 19 };
/**
 * The numbers start at 300, to the right of the captions that start at 214 on the same lines.
 */
const NUMBER = { ...NOTE, color: '#9eff5d', x: 300 };

/**
 * Four cells of 136 fill the list's 544 exactly, and two rows take 352 of its 356. The name
 * `img_costicon` occurs here and in the refresh button; the layer reaches this one through the
 * cell and the other through its own field.
 */
const offer = () =>
  cell(
    { width: 136, height: 176 },
    img('', { skin: shopPicture('img_cushion'), x: 2, y: 76, width: 132, height: 56 }),
    itemGrid({ size: 96, x: 20, y: 14, scripts: [] }),
    discountBadge('img_discount', { x: 86, y: 0, scaleX: 0.9, scaleY: 0.9 }, 'lab_discount'),
    img(
      'btn_buy',
      pressable({ skin: shopPicture('img_price'), x: 3, y: 124, width: 130, height: 48 }),
      img('img_costicon', { x: 10, y: 7, width: 32, height: 32 }),
      lab('lab_costnum', { ...Words.button2, fontSize: 20, x: 38, width: 84, align: 'center', centerY: -2 }),
    ),
    soldStamp({ x: 6, y: 34 }),
  );

/** The merchant stands between the back of his stall and its counter. */
export const UI_shiji = DialogPage(
  'view/zhucheng/shiji/UI_shiji',
  {},
  box(
    '',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/shiji_bg.jpg', y: -72, width: 640, height: 1280 }),
    skeleton('sk_merchant', {
      source: 'view_assets/market/ani/merchant/skeleton.json',
      x: 270,
      y: 566,
      scaleX: 1.6,
      scaleY: 1.6,
    }),
    img('', { skin: 'res/ui/shiji_guitai.png', y: 420, width: 640, height: 500 }),
    bubble('lab_talk', { x: 384, y: 268, width: 220, height: 112 }),
    img(
      '',
      { ...Kit.plate, x: 150, y: 100, width: 340 },
      lab('', { ...Words.title, text: '云游商人', centerX: 0, centerY: 0 }),
    ),
    btnClose({ right: 14, top: 110 }),
    list('list_shop', { x: 48, y: 536, width: 544, height: 356, repeatX: 4 }, offer()),
    btnSmallGold('btn_vipshop', '前往坊市', { x: 30, y: FOOT + 4, width: 164 }),
    img('', { ...Kit.glass, x: 202, y: FOOT, width: 200, height: 70 }),
    lab('lab_caption', { ...NOTE, text: `${UIText.TEXT_SHOP_INFO3}:`, x: 214, y: FOOT + 10, visible: false }),
    lab('lab_time', { ...NUMBER, y: FOOT + 10 }),
    lab('lan_info2', { ...NOTE, text: UIText.TEXT_MARKET_INFO2, x: 214, y: FOOT + 38 }),
    lab('lab_flushnum', { ...NUMBER, y: FOOT + 38 }),
    btn(
      'btn_flush',
      pressable({ ...Kit.btn_small_green, x: 410, y: FOOT + 4, width: 200 }),
      img('img_costicon', { x: 34, y: 11, width: 36, height: 36 }),
      lab('lab_cost', { ...ON_BUTTON, text: UIText.TEXT_SHOP_INFO4, x: 76 }),
      lab('lab_free', { ...ON_BUTTON, centerX: 6, visible: false }),
    ),
  ),
);
