import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnHelp, btnSmallGold, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { sanxiaoArea } from '../match3/sanxiaoArea';
import { shenqiPanel } from '../stage/shenqiPanel';
import {
  buffsButton,
  FIGHT_BUTTON,
  fightHead,
  loadingBar,
  shake,
  skipButton,
  speedButton,
  startAnimation,
  totalDamage,
} from './fightParts';

const WHOLE = { left: 0, right: 0, top: 0, bottom: 0 };
/** Backgrounds are drawn for the longest screen; fighters stand in its middle, which the shortest one shows. */
const SCENE = { width: 640, height: 1280 };
/** The background reaches beyond the screen, so that no shake shows its edge. */
const OVERSIZE = { ...SCENE, anchorX: 0.5, anchorY: 0.5, x: 320, y: 640, scaleX: 1.03, scaleY: 1.03 };
const FIELD = { width: 640, height: 1136, y: 72 };
const [LEFT, CENTRE, RIGHT] = [46, 238, 430];
const AMOUNT = { ...Words.count, x: 50 };

/** The main menu stays in sight below the buttons: the player may walk away from a fight. */
export const UI_zhandou = DialogPage(
  'view/zhandou/zhandou_sanxiao',
  { scripts: [shake('box_shaken')] },
  box('', WHOLE),
  box(
    'box_view',
    { anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 },
    // Until the background has come; else the buttons would stand on the view that the fight began in.
    img('img_curtain', { ...WHOLE, skin: 'tongyong/heidi1.png' }),
    box(
      '',
      { ...SCENE, centerY: 0 },
      box(
        'box_shaken',
        SCENE,
        box('', OVERSIZE, img('img_bg', { ...SCENE, top: 0, bottom: 0 })),
        box('fightLayer', FIELD),
        box('', FIELD, sanxiaoArea()),
      ),
      box('', FIELD, loadingBar(696), startAnimation({ x: 320, y: 560 })),
    ),
    img('topMask', { skin: 'tongyong/heidi1.png', width: 640, height: 150, alpha: 0.5, visible: false }),
    fightHead(),
    shenqiPanel('boxShenqiLeft', 'left', { x: 6, y: 70, visible: false }),
    shenqiPanel('boxShenqiRight', 'right', { x: 386, y: 70, visible: false }),

    // Of a series: the chest of the next first victory, and what has been won so far.
    img('img_box', { width: 120, height: 120, x: 500, y: 148, visible: false }),
    img(
      'img_reward',
      { ...Kit.glass, width: 180, height: 112, x: 6, y: 148, visible: false },
      lab('lab_1', { ...Words.art, x: 14, y: 10 }),
      img('', { ...Kit.cur_gold, width: 30, height: 30, x: 14, y: 40 }),
      lab('lab_yb', { ...AMOUNT, y: 43 }),
      img('', { ...Kit.cur_exp, width: 30, height: 30, x: 14, y: 73 }),
      lab('lab_jy', { ...AMOUNT, y: 76 }),
    ),

    box(
      'boxBottom',
      { width: 640, height: 122, bottom: 138 },
      totalDamage({ x: 320, y: 24 }),
      buffsButton({ x: LEFT, y: 58 }),
      speedButton({ x: CENTRE, y: 58 }),
      skipButton({ x: RIGHT, y: 58 }),
      // No view that can be left or broken off can be skipped as well.
      btnSmallWood('btnBack', '退出', { ...FIGHT_BUTTON, x: RIGHT, y: 58, visible: false }),
      btnSmallGold('btnGuideSkip', '跳过', { ...FIGHT_BUTTON, x: RIGHT, y: 58, visible: false }),
      btnSmallGold('btn_fight', '', { ...FIGHT_BUTTON, x: CENTRE, y: 58, visible: false }),
      btnHelp('btn_des', { x: LEFT, y: 58, visible: false }),
    ),
  ),
);
