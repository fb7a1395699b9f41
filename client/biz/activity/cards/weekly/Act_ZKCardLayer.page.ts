/*
 * Lays out the weekly-card page: the large card picture with its daily reward beside it, three
 * tabs, and a frame with the rewards, prices and buy button. A timeline lets the card picture
 * float.
 */
import { UIText } from '../../../../core/text/UIText';
import { digits, img, lab } from '../../../../engine/pages/elements';
import { Page, timeLine } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../ui/parts/layout/panel';
import { numberedTabs } from '../../../../ui/parts/layout/tabs';
import { BAD, Words } from '../../../../ui/parts/Words';
import { banner, SCREEN, timeLeft } from '../../parts/scene';

/**
 * The pose at rest, used by the picture and by the end of its animation, so a loop closes without
 * a jump. With the anchor in the middle, `x` and `y` are the centre: before turning, a width of
 * 260 around 186 reaches from 56 to 316.
 */
const CARD = { x: 186, y: 396, rotation: -4 };

/**
 * By 1800 the card has risen from 396 to 386 and turned from -4 to -2; by 3600 it is back. The buy
 * button starts disabled, until the page knows that the card can be bought.
 */
export const UI_chaozhizhouka = Page(
  'view/huodong/zhouka/UI_chaozhizhouka',
  SCREEN,
  banner(
    'zhouka_cards',
    img('img_title', { ...CARD, width: 260, height: 360, anchorX: 0.5, anchorY: 0.5 }),
    timeLeft({ x: 356, y: 212, width: 260 }),
    lab('lab_info2', { ...Words.art, fontSize: 28, text: UIText.TEXT_ACT_ZK_CARD_INFO2, centerX: 166, y: 296 }),
    img('img_reward', { x: 428, y: 352, width: 116, height: 116 }),
    digits('fot_num', { skin: 'res/fnt_shuzi_huang.png', x: 386, y: 486, width: 200, align: 'center', spaceX: -6 }),
    numberedTabs('img_type', { count: 3, width: 180, labels: 'lab_type', buttons: 'img_type' }, { x: 320, y: 606 }),
    frame(
      '',
      { x: 20, y: 668, height: 274 },
      rewardList('list_reward', { x: 154, y: 32, width: 292, height: 90, size: 90 }),
      lab('lab_basevalue', { ...Words.note, x: 48, y: 142 }),
      lab('lab_curvalue', { ...Words.head, color: BAD, x: 48, y: 170 }),
      btnGold('btn_buy', UIText.TEXT_ACT_ZK_CARD_INFO3, { centerX: 0, y: 138, width: 210, disabled: true }),
      lab('lab_limit', { ...Words.body, right: 52, y: 158 }),
    ),
  ),
  timeLine('ani_float', [
    { node: 'img_title', at: 1800, values: { y: CARD.y - 10, rotation: -2 }, ease: 'cubicInOut' },
    { node: 'img_title', at: 3600, values: { y: CARD.y, rotation: CARD.rotation }, ease: 'cubicInOut' },
  ]),
);
