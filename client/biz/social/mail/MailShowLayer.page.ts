/*
 * Lays out the window for one mail: a paper with scrolling text, a row of rewards and two buttons.
 */
import { UIText } from '../../../core/text/UIText';
import { box, html, img, lab, scroll } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnGold, btnWood } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { heading, panelNamed } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * These are the measures for a mail with rewards, and MailShowLayer changes them when there are
 * none, so the two must agree. The text area is the paper less its margins, 400 - 128 = 272. The
 * delete button has its middle at 66 + 200 / 2 = 166, and moves to 280, half the panel's width of
 * 560, when it stands alone.
 */
export const UI_youjianxiangqing = DialogPage(
  'view/youjian/UI_youjianxiangqing',
  {},
  panelNamed(
    'lab_title',
    260,
    { width: 560, height: 740 },
    img(
      'img_paper',
      { ...Kit.sheet, x: 26, y: 50, width: 508, height: 400 },
      img('', { skin: 'tongyong/youjian.png', right: 22, bottom: 16, width: 108, height: 96, alpha: 0.18 }),
      lab('lab_name', { ...Words.head, centerX: 0, y: 22 }),
      lab('lab_timetag', { ...Words.note, fontSize: 18, centerX: 0, y: 60 }),
      img('', { ...Kit.divider, centerX: 0, y: 88, width: 440 }),
      scroll(
        'panel_content',
        { x: 28, y: 112, width: 456, height: 272 },
        html('html_content', { ...Words.body, width: 452, leading: 10, mouseEnabled: false }),
      ),
    ),
    box('lab_info1', { centerX: 0, y: 460, width: 440, height: 32, visible: false }, heading(UIText.TEXT_MAIL_INFO6)),
    rewardList('list_reward', { centerX: 0, y: 500, width: 470, height: 90, size: 90 }),
    lab('lab_timesave', { ...Words.note, fontSize: 18, centerX: 0, y: 604 }),
    btnWood('btn_del', UIText.TEXT_MAIL_INFO7, { x: 66, y: 636, width: 200 }),
    btnGold('btn_receive', UIText.TEXT_MAIL_INFO9[0]!, { x: 294, y: 636, width: 200 }),
  ),
);
