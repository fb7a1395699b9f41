/*
 * Builds the VIP pane of the recharge window: a list of level tabs on the left and three boxes on
 * the right. It only places the nodes; VipLevels reaches them by name, fills in texts and rewards,
 * and decides which of btn_vip_buy and img_vip_buy is seen, as these two share one place. The box
 * for the privileges scrolls, since the number of lines can differ by level.
 */
import { UIText } from '../../../../core/text/UIText';
import type { Node } from '../../../../engine/nodes/node';
import { box, html, img, lab, scroll } from '../../../../engine/pages/elements';
import { cell, list, type Props } from '../../../../engine/pages/page';
import { btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * The column starts 4 beyond the list, which is 120 wide.
 */
const RIGHT = { x: 124, width: 424 };
const CAPTION = { ...Words.head, fontSize: 22, x: 18, y: 12 };
/**
 * Shared by the two lower boxes. The height is that of one item, so a single row fits.
 */
const REWARDS = { x: 16, y: 42, width: 262, height: 64, size: 64 };
/**
 * Ends at x 410, within the 424 of its box.
 */
const BUTTON = { x: 268, y: 42, width: 142 };

/**
 * One tab of 56 and a gap of 5. Eight make 488, close to the 486 where the lowest box on the right
 * ends.
 */
const LEVEL_HEIGHT = 61;

/**
 * The frame has no skin here: VipLevels gives it one on each render, by whether the level is
 * chosen.
 */
const levelTab = () =>
  cell(
    { width: 120, height: LEVEL_HEIGHT },
    img(
      'img_frame',
      { width: 116, height: 56 },
      lab('lab_text', { ...Words.button2, stroke: 4, centerX: 0, centerY: -2 }),
      redDot(),
    ),
  );

/** The levels at the left; at the right what the chosen one grants, adds to the month card, and sells. */
export const vipPane = (props: Props<Node>) =>
  box(
    'img_vip',
    props,
    // Whole buttons, so that none is cut at either end.
    list('list_vip_viplist', { width: 120, height: LEVEL_HEIGHT * 8, repeatX: 1 }, levelTab()),
    img(
      '',
      { ...Kit.field, ...RIGHT, height: 236 },
      lab('lab_vip_infotitle', { ...Words.power, x: 18, y: 8 }),
      lab('lab_vip_info3', { ...Words.note, text: UIText.TEXT_VIP_INFO3, right: 16, y: 14 }),
      img('', { ...Kit.divider, x: 12, y: 40, width: 400 }),
      scroll(
        'panel_vip_content',
        { x: 18, y: 50, width: 400, height: 180 },
        html('html_vip_content', { width: 400, leading: 5, scaleX: 0.73, scaleY: 0.73 }),
      ),
    ),
    img(
      '',
      { ...Kit.row, ...RIGHT, y: 242, height: 120 },
      lab('lab_vip_info4', { ...CAPTION, text: UIText.TEXT_VIP_INFO4 }),
      rewardList('list_vip_ykreward', REWARDS),
      btnSmallGold('btn_vip_active', UIText.TEXT_VIP_INFO8[0]!, BUTTON),
    ),
    img(
      '',
      { ...Kit.row_on, ...RIGHT, y: 366, height: 120 },
      lab('lab_vip_info5', { ...CAPTION, text: UIText.TEXT_VIP_INFO5 }),
      rewardList('list_vip_tqreward', REWARDS),
      lab('lab_vip_info6', { ...Words.note, text: UIText.TEXT_VIP_INFO6, x: 268, y: 15 }),
      img('', { ...Kit.cur_gem, x: 314, y: 12, width: 26, height: 26 }),
      lab(
        'lab_vip_basediamond',
        { ...Words.note, x: 342, y: 15 },
        img('', { skin: 'view_assets/chongzhi/img_struck.png', left: -2, right: -2, centerY: 0, height: 10 }),
      ),
      btnSmallGold('btn_vip_buy', '', BUTTON),
      img('img_vip_buy', { ...Kit.stamp_sold, x: 286, y: 44, visible: false }),
    ),
  );
