/*
 * Lays out the page for redeeming a code: a banner above a scroll with the prompt, the input
 * field, the button and a note. The view class reaches the nodes through the names edit_num and
 * btn_receive; the nodes without a name are never touched by it.
 */
import { UIText } from '../../../core/text/UIText';
import { img, input, lab } from '../../../engine/pages/elements';
import { Page } from '../../../engine/pages/page';
import { btnGold } from '../../../ui/parts/controls/buttons';
import { INK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, SCREEN, slogan } from '../parts/scene';

/**
 * Stretches the input over its frame, with 18 kept clear on both sides: 344 of the frame's 380 are
 * left for text.
 */
const FIELD = { left: 18, right: 18, top: 0, bottom: 0 };

export const UI_fuli_duihuanma = Page(
  'view/fuli/UI_fuli_duihuanma',
  SCREEN,
  banner('duihuanma', slogan('', '对上暗号，锦囊相赠')),
  img(
    '',
    { skin: 'res/ui/duihuanma_scroll.png', y: 384, width: 640, height: 480 },
    lab('', { ...Words.head, text: '请输入兑换码', centerX: 0, y: 196 }),
    img(
      '',
      { ...Kit.input, x: 130, y: 238, width: 380 },
      input('edit_num', { ...FIELD, fontSize: 26, color: INK, align: 'center', maxChars: 32 }),
    ),
    btnGold('btn_receive', UIText.TEXT_ACT_DHM_INFO1, { x: 205, y: 316, width: 230 }),
    lab('', { ...Words.note, fontSize: 18, text: '每个兑换码，每位仙友限用一次', centerX: 0, y: 398 }),
  ),
);
