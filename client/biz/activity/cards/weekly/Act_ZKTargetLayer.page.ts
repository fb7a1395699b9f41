/*
 * Lays out the target page: a grid of rewards, a line with the amount of an item on hand, and
 * buttons to go and earn more or to claim. In a cell the light and the stamp start hidden, to be
 * shown by the state of the target. The stamp lies over the item but ignores the mouse, so it does
 * not take taps meant for what is below.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { cell, list, Page } from '../../../../engine/pages/page';
import { btnGold, btnGreen, btnHelp } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { banner, SCREEN } from '../../parts/scene';

/** A reward on a floating rock of crystals. */
const target = () =>
  cell(
    { width: 200, height: 232 },
    img('img_light', { skin: 'zhouka/light.png', y: -14, width: 200, height: 200, visible: false }),
    img('', { skin: 'zhouka/rock.png', y: 46, width: 200, height: 180 }),
    itemGrid({ size: 96, x: 52, y: 34 }),
    img(
      'img_lock',
      { skin: 'zhouka/sign.png', x: 32, y: 150, width: 136, height: 40 },
      lab('lab_lock', { ...Words.art, fontSize: 22, stroke: 4, centerX: 0, centerY: 0 }),
    ),
    img('img_complete', { ...Kit.stamp_got, x: 46, y: 52, visible: false, mouseEnabled: false }),
  );

/**
 * Three cells of 200 fill the width of 600, and the height of 464 is two rows of 232, so six
 * targets fit in view. The two buttons are 220 wide with centres 250 apart, which leaves 30
 * between them. Resizing a cell means changing the list as well.
 */
export const UI_mubiaorenwu = Page(
  'view/huodong/zhouka/UI_mubiaorenwu',
  SCREEN,
  banner(
    'zhouka_targets',
    btnHelp('btn_info', { right: 84, y: 110 }),
    lab('lab_info1', { ...Words.art, fontSize: 24, text: UIText.TEXT_ACT_ZK_TARGET_INFO1, x: 30, y: 212 }),
    list('list_array', { x: 20, y: 256, width: 600, height: 464, repeatX: 3 }, target()),
    img(
      '',
      { ...Kit.glass, centerX: 0, y: 736, width: 310, height: 48 },
      lab('lab_info2', { ...Words.art, fontSize: 22, text: UIText.TEXT_ACT_ZK_TARGET_INFO2, x: 20, centerY: 0 }),
      img('img_icon', { x: 168, y: 2, width: 44, height: 44 }),
      lab('lab_num', { ...Words.power, x: 218, centerY: 0 }),
    ),
    btnGreen('btn_go', UIText.TEXT_ACT_ZK_TARGET_INFO3, { centerX: -125, y: 802, width: 220 }),
    btnGold('btn_get', UIText.TEXT_ACT_ZK_TARGET_INFO4, { centerX: 125, y: 802, width: 220 }),
  ),
);
