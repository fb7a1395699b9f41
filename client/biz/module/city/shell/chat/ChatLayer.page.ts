/*
 * Lays out the chat dialog from top to bottom: tabs, the sheet with the messages, the row for
 * writing, and over them a hidden layer with the emoji to pick from. The places build on one
 * another, so moving the tabs moves the sheet and the row with them.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, input, scroll } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnRound, btnSmallGold } from '../../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { INK } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const HEIGHT = 820;
const TABS = { x: 26, y: 54 };
const SHEET = { x: 24, y: TABS.y + 62, width: 552, height: 584 };
/**
 * 116 + 584 + 16 = 716; the row is 64 high and ends at 780 of the panel's 820.
 */
const FOOT = SHEET.y + SHEET.height + 16;

/**
 * The table lists the system first and has its own order for the rest, so the names are taken out
 * here and sorted anew below.
 */
const [system, ...others] = UIText.TEXT_CHAT_TAB_STR;
/**
 * `WORDS` has to keep the order of `CHANNELS` in `ChatLayer.ts`, which finds the channel by the
 * tab's index.
 */
const [world, server, gang, province] = others;
/** As they stand; the last one is hidden, and the others share its room. */
const WORDS = [world!, province!, server!, gang!, system!];
/**
 * Five tabs over 548 * 5 / 4 = 685 get 137 apiece, so the four in sight fill 548.
 */
const ROW = 548;

export const UI_liaotian = DialogPage(
  'view/liaotian/UI_liaotian',
  {},
  panel(
    '聊天',
    { height: HEIGHT },
    tabRow('tab_channel', WORDS, { ...TABS, width: (ROW * WORDS.length) / (WORDS.length - 1) }),
    img('', { ...Kit.sheet, ...SHEET }),
    emptyHint('box_empty', '还没有人说话', { centerX: 0, y: SHEET.y + 190 }),
    scroll('panel_chat', { x: SHEET.x + 10, y: SHEET.y + 12, width: SHEET.width - 16, height: SHEET.height - 24 }),
    box(
      'box_input',
      { x: 34, y: FOOT, width: 532, height: 64 },
      btnRound('btn_emoji', 'emoji/1.png'),
      img(
        '',
        { ...Kit.input, x: 74, width: 336 },
        input('input_text', { x: 18, width: 300, height: 64, fontSize: 22, color: INK, maxChars: 20 }),
      ),
      btnSmallGold('btn_send', '发送', { x: 420, width: 112 }),
    ),
    img(
      'img_emojiBack',
      { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true, visible: false },
      img(
        'img_emoji',
        { ...Kit.row_on, width: 500, height: 420, centerX: 0, bottom: 120, mouseEnabled: true },
        list(
          'list_emoji',
          { x: 16, y: 16, repeatX: 6, repeatY: 5, spaceX: 6, spaceY: 6 },
          cell({ width: 73, height: 73, mouseEnabled: true }, img('img_face', { width: 64, height: 64, x: 4, y: 4 })),
        ),
      ),
    ),
  ),
);
