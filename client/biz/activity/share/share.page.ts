/*
 * Lays out the two share dialogs: one with a single repeated reward, the other with tabs for
 * invitations and the collection. The view classes reach the nodes by the names given here. In the
 * second dialog both boxes take the same place and start hidden, and the view shows one at a time.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold, btnGreen, btnSmallGold } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { BAD, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Centred in a dialog 600 wide: 86 on the left, 428 for the list and 86 on the right. The const
 * assertion keeps 'paper' a literal type where a plain object would widen it to string.
 */
const GIFTS = { x: 86, width: 428, height: 150, size: 96, named: 'paper', repeatX: 3 } as const;
/**
 * Centred as well, since 190 + 220 + 190 makes 600.
 */
const BUTTON = { x: 190, width: 220 };
/**
 * Shared by both tab boxes, so they lie exactly on top of each other. They end at 366 + 510 = 876,
 * inside the dialog's height of 900.
 */
const BELOW_TABS = { y: 366, width: 600, height: 510, visible: false };

/**
 * The countdown label starts hidden in its own strip at 510, above the button at 540, so nothing
 * has to move when it appears.
 */
export const UI_zaixianfenxiang = DialogPage(
  'view/weixin/UI_zaixianfenxiang',
  {},
  img(
    '',
    { skin: 'res/ui/fenxiang_bg.png', width: 600, height: 650 },
    lab('lab_info1', { ...Words.head, text: UIText.TEXT_ACT_SHARE_INFO1, centerX: 0, y: 310 }),
    rewardList('list_array', { ...GIFTS, y: 356 }),
    lab('lab_time', { ...Words.note, color: BAD, centerX: 0, y: 510, visible: false }),
    btnGreen('btn_share', UIText.TEXT_ACT_SHARE_INFO2, { ...BUTTON, y: 540 }),
    btnClose(),
  ),
);

/**
 * The names list_reward and btn_get occur twice: those in the list row belong to its cells and are
 * reached through the row, those in img_collect through the page itself. Neither btn_get has a
 * text here, as the view hands both to showClaim.
 */
export const UI_shoucangfenxiang = DialogPage(
  'view/weixin/UI_shoucangfenxiang',
  {},
  img(
    '',
    { skin: 'res/ui/yaoqing_bg.png', width: 600, height: 900 },
    tabRow('list_type', UIText.TEXT_ACT_COLLECT_INFO2, { x: 26, y: 298 }),
    box(
      'img_share',
      BELOW_TABS,
      list(
        'list_array',
        { x: 26, width: 548, height: 420, repeatX: 1 },
        listRow(
          132,
          lab('lab_title', { ...Words.body, x: 20, y: 14 }),
          lab('lab_num', { ...Words.note, x: 290, y: 74, width: 104, align: 'right' }),
          rewardList('list_reward', { x: 18, y: 50, width: 290, height: 68, size: 68 }),
          btnSmallGold('btn_get', '', { x: 406, y: 58, width: 124, height: 56 }),
        ),
      ),
      btnGreen('btn_share', UIText.TEXT_ACT_SHARE_INFO2, { ...BUTTON, y: 428 }),
    ),
    box(
      'img_collect',
      BELOW_TABS,
      lab('', { ...Words.head, fontSize: 24, text: UIText.TEXT_ACT_COLLECT_HOW, centerX: 0, y: 20 }),
      img('', { skin: 'res/ui/shoucang_steps.png', x: 40, y: 62, width: 520, height: 160 }),
      img('', { ...Kit.field, x: 40, y: 236, width: 520, height: 176 }),
      rewardList('list_reward', { ...GIFTS, y: 254 }),
      btnGold('btn_get', '', { ...BUTTON, y: 428 }),
    ),
    btnClose(),
  ),
);
