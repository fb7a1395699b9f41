/*
 * Lays out a page of fixed words and one picture, which tells players that no referral code is
 * needed. It has no button and needs no data from its layer.
 */
import { img, lab } from '../../../engine/pages/elements';
import { Page } from '../../../engine/pages/page';
import { Words } from '../../../ui/parts/Words';
import { banner, board, SCREEN, slogan } from '../parts/scene';

export const UI_fuli_tuijianma = Page(
  'view/fuli/UI_fuli_tuijianma',
  SCREEN,
  banner('tuijianma', slogan('', '一纸荐书，引得仙友同行')),
  board(
    img('', { skin: 'res/ui/tuijianma_meeting.png', x: 40, y: 50, width: 520, height: 340 }),
    lab('', { ...Words.head, text: '引荐仙友，无需推荐码', centerX: 0, y: 404 }),
    lab('', { ...Words.note, text: '山门常开，道友报上姓名即可入山修行', centerX: 0, y: 448 }),
  ),
);
