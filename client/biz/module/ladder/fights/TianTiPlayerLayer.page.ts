/*
 * Lays out the popup that presents a ladder opponent: head, name, VIP level, power and rank above,
 * the heroes on a sheet below, and the fight button at the bottom. The view fills the named parts.
 */
import { UIText } from '../../../../core/text/UIText';
import { digits, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { heading, popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * One digit skin serves both numbers, which differ only in scale and spacing.
 */
const DIGITS = 'res/fnt_shuzi_huang.png';

/**
 * The hero grid holds three columns: 3 × 100 plus two gaps of 24 make 348 of its 350 pixels. Two
 * rows with one gap of 12 make exactly its height of 212, so six heroes fit without scrolling. The
 * sheet behind ends at 480 and the grid at 464, so a change of cell size has to be carried through
 * all of these.
 */
export const UI_tianti_duishou = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_duishou',
  {},
  popup(
    UIText.TEXT_TIANTI_PLAYER_INFO1,
    { height: 596 },
    headCell({ x: 38, y: 62, size: 108 }),
    lab('lab_name', { ...Words.head, fontSize: 28, x: 166, y: 56 }),
    img(
      '',
      { ...Kit.vip, x: 166, y: 102 },
      lab('', { ...Words.power, fontSize: 18, text: 'VIP', x: 12, centerY: -1 }),
      digits('fot_vip', { skin: DIGITS, x: 44, y: 7, spaceX: -8, scaleX: 0.55, scaleY: 0.55 }),
    ),
    img(
      '',
      { ...Kit.power_back, x: 264, y: 100, width: 230 },
      img('', { skin: 'tongyong/zhanli.png', width: 36, height: 36, x: 4, centerY: 0 }),
      digits('fot_power', { skin: DIGITS, x: 46, y: 5, spaceX: -6, scaleX: 0.75, scaleY: 0.75 }),
    ),
    lab('', { ...Words.body, text: UIText.TEXT_TIANTI_PLAYER_INFO3, x: 166, y: 148 }),
    lab('lab_rank', { ...Words.body, x: 232, y: 148 }),
    img('', { ...Kit.sheet, x: 28, y: 196, width: 484, height: 284 }),
    heading(UIText.TEXT_TIANTI_PLAYER_INFO2, { x: 50, y: 208 }),
    rewardList('list_heroes', {
      x: 96,
      y: 252,
      width: 350,
      height: 212,
      size: 100,
      repeatX: 3,
      direction: 'vertical',
      spaceX: 24,
      spaceY: 12,
    }),
    btnGold('btn_fight', UIText.TEXT_TIANTI_PLAYER_INFO5, { centerX: 0, bottom: 30, width: 210 }),
  ),
);
