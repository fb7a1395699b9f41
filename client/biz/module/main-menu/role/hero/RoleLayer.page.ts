/*
 * Composes the full view of one hero. The nodes passed to heroStand are the tool buttons, the
 * gear, the power, the tab bar and the panels for culture, star-up and books. The panels are parts
 * with layouts of their own, and the layer decides by their visibility which one shows. A timeline
 * for gaining a level is declared beside them.
 */
import { UIText } from '../../../../../core/text/UIText';
import { btn, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list, timeLine } from '../../../../../engine/pages/page';
import { btnRound, btnSmallGreen, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { frame } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { bookPanelPart } from '../books/bookPanelPart';
import { FEET, heroStand } from '../heroStand';
import { highStarPart } from '../stars/orders/highStarPart';
import { starUpPart } from '../stars/tab/starUpPart';
import { culturePart } from './parts/culturePart';
import { gearPart } from './parts/gearPart';

const TOOLS = 112;
/**
 * The two one-key buttons lie in the same spot and start hidden, so no more than one may be shown
 * at a time. x 446 begins just right of the tab bar, which ends at 34 + 408 = 442.
 */
const ONE_KEY = { x: 446, y: 598, width: 170, visible: false };
/**
 * alpha 0 keeps both lights out of sight until ani_levelup runs.
 */
const light = { x: FEET.x, anchorX: 0.5, alpha: 0 };

/**
 * Three tabs fill the bar exactly, 3 * 136 = 408, and the bar reaches down to 666, 6 over the
 * frame's upper edge at 660. In ani_levelup the beam stretches upwards from its foot, because its
 * anchorY is 1, and the ring climbs 320 while it shrinks. Both end with alpha 0, so nothing has to
 * be hidden after the animation.
 */
export const UI_wujiang = DialogPage(
  'view/wujiang/UI_wujiang',
  { openEffect: null },
  ...heroStand(
    img('img_beam', { ...light, skin: 'view_assets/hero/img/img_guangzhu.png', y: FEET.y + 50, anchorY: 1 }),
    img('img_ring', { ...light, skin: 'view_assets/hero/img/img_guanghuan.png', y: FEET.y, anchorY: 0.5 }),
    btn('btn_lock', pressable({ skin: 'tongyong/btn_suo1.png', x: 12, y: TOOLS, width: 64, height: 64 })),
    btnRound('btn_info', 'view_assets/hero/img/img_xiangqing.png', { x: 84, y: TOOLS }),
    btnRound('btn_reset', 'view_assets/hero/img/img_chongsheng.png', { x: 492, y: TOOLS }),
    gearPart(),
    img(
      '',
      { skin: 'view_assets/hero/img/img_zhanlipai.png', x: 195, y: 551, width: 250, height: 48 },
      img('', { skin: 'tongyong/zhanli.png', x: 26, y: 8, width: 32, height: 32 }),
      lab('', { ...Words.power, fontSize: 20, stroke: 4, text: '战力', x: 60, centerY: 0 }),
      lab('fot_value', { ...Words.power, centerX: 40, centerY: -1 }),
    ),
    frame('', { x: 10, y: 660, width: 620, height: 360 }),
    list(
      'list_tab',
      { x: 34, y: 602, width: 408, height: 64, repeatX: 3, repeatY: 1 },
      cell(
        { width: 136, height: 64 },
        btn(
          'btn_tab',
          { ...Kit.tab_off, selectedSkin: Kit.tab_on.skin },
          lab('lab_tab', { ...Words.head, centerX: 0, centerY: 2 }),
          redDot({ right: 0, top: 0 }),
        ),
      ),
    ),
    btnSmallGreen('btn_autoequip', UIText.TEXT_ROLE_INFO10, ONE_KEY),
    btnSmallWood('btn_unequip', UIText.TEXT_ROLE_INFO11, ONE_KEY),
    culturePart(),

    starUpPart(),
    highStarPart(),

    bookPanelPart(),
  ),
  timeLine('ani_levelup', [
    { node: 'img_beam', at: 0, values: { scaleY: 0.2, alpha: 0 } },
    { node: 'img_beam', at: 220, values: { scaleY: 0.9, alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_beam', at: 750, values: { scaleY: 1.2, alpha: 0 }, ease: 'cubicIn' },
    { node: 'img_ring', at: 0, values: { y: FEET.y, scaleX: 1, alpha: 1 } },
    { node: 'img_ring', at: 420, values: { y: FEET.y - 200, scaleX: 0.85, alpha: 1 } },
    { node: 'img_ring', at: 700, values: { y: FEET.y - 320, scaleX: 0.6, alpha: 0 } },
  ]),
);
