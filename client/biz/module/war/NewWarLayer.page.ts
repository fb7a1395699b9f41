/*
 * Describes the campaign tab as one page for both the idle state and the stage fight, and attaches
 * the scripts that run them. The scripts get their nodes by name through ref and refs, so a name
 * listed there must match a node built below. Lands, idle field and fight scene lie in a box that
 * can be shaken; the loading bar and start animation lie outside it, and the controls are bound to
 * the screen's edges.
 */
import { box, btn, img, lab, skeleton } from '../../../engine/pages/elements';
import { Page, ref, refs } from '../../../engine/pages/page';
import { pressable } from '../../../ui/parts/controls/pressable';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { shenqiPanel } from '../fight/stage/shenqiPanel';
import {
  buffsButton,
  fightHead,
  loadingBar,
  shake,
  skipButton,
  speedButton,
  startAnimation,
  totalDamage,
} from '../fight/view/fightParts';
import { sideButtons, sideButtonsScript, worldLevelBanner } from './components/sideButtons';
import { idleField, idleFightScript } from './idle/idleField';
import { idleDesk, idleRewardScript } from './rewards/idleDesk';
import { onlineButton } from './rewards/online/onlineParts';

/**
 * Binds the page to all four edges, so controls placed from the bottom follow the real screen
 * height while the scene stays centred.
 */
const FILL = { left: 0, right: 0, top: 0, bottom: 0 };
/** Lands are drawn for the longest screen; figures stand in its middle, which the shortest one shows. */
const SCENE = { width: 640, height: 1280 };
/**
 * The middle strip of the scene: (1280 - 1136) / 2 = 72 is left above and below. The fight scene
 * inside it sets y back to 0, because its parent already carries the offset.
 */
const FIELD = { width: 640, height: 1136, y: 72 };
/**
 * Wider than the scene's 640, so a land at x 0 reaches 320 beyond its right edge.
 */
const LAND = { width: 960, height: 1280 };
/**
 * Its x of 200 centres the button in the desk: (640 - 240) / 2. The skeletons' x of 120 is half
 * its width.
 */
const BUTTON = { width: 240, height: 88 };

/**
 * The place counts whole lands to the right: 0 gives x 0 and 1 gives x 960, so the second picture
 * of a pair joins the first without a gap.
 */
const land = <const N extends string>(name: N, place: number) => img(name, { ...LAND, x: place * LAND.width });

/**
 * Both skeletons start hidden. They are handed to ZzPreFightCtrl by name together with the button
 * and its label.
 */
const fightButton = () =>
  btn(
    'btnFight',
    pressable({ ...Kit.btn_big, ...BUTTON, x: 200, y: 8 }),
    skeleton('toFight1', { source: 'view_assets/fight/ani/button/skeleton.sk', x: 120, y: 44, visible: false }),
    lab('lblFight', { ...Words.button, fontSize: 36, strokeColor: '#8a4a0c', centerX: 0, centerY: -3 }),
    skeleton('aniFighting', { source: 'view_assets/fight/ani/clash/skeleton.sk', x: 120, y: -22, visible: false }),
  );

/**
 * Children that come later are drawn over earlier ones, so the controls cover the scene. The desk
 * reaches from 116 to 356 above the bottom edge and boxBottom from 138 to 260, so the two share
 * the same space and are meant for different states.
 */
export const ui_zhengzhan = Page(
  'view/guaji/ui_zhengzhan',
  {
    ...FILL,
    scripts: [
      shake('boxShaken'),
      [
        'biz/module/war/components/ZzMapCtrl',
        { frontImages: [ref('imgFront1'), ref('imgFront2')], bgImages: [ref('imgBack1'), ref('imgBack2')] },
      ],
      sideButtonsScript,
      ['biz/module/war/components/ZzPreFightCtrl', refs('btnFight', 'lblFight', 'toFight1', 'aniFighting')],
      idleRewardScript,
      idleFightScript,
      [
        'biz/module/war/components/ZzFightCtrl',
        {
          roleY: [500, 640, 780, 480, 620, 760],
          roleScale: 0.9,
          fightSceneCenterX: '160,500',
          ...refs('fightScene', 'boxDesk', 'boxTop', 'boxBottom', 'boxShenqiLeft', 'topMask', 'pgbInit', 'aniStart'),
          ...refs('bgRound', 'lblRound', 'boxTotalDamage', 'imgLblTotalDmg', 'fntTotalDamage'),
          ...refs('lblPlayerLeftName', 'lblPlayerRightName', 'imgPlayerLeftRace', 'imgPlayerRightRace'),
          ...refs('btnSpeedup', 'btnSkip', 'btnBuffs'),
        },
      ],
    ],
  },
  box(
    '',
    { ...SCENE, centerX: 0, centerY: 0 },
    box(
      'boxShaken',
      SCENE,
      land('imgBack1', 0),
      land('imgBack2', 1),
      land('imgFront1', 0),
      land('imgFront2', 1),
      box('', FIELD, idleField(), box('fightScene', { ...FIELD, y: 0 })),
    ),
    box('', FIELD, loadingBar(620), startAnimation({ x: 320, y: 520 })),
  ),
  img('topMask', { skin: 'tongyong/heidi1.png', width: 640, height: 310, alpha: 0.5, visible: false }),
  sideButtons(),
  onlineButton(),

  // A stage fight has its names and buttons where the desk stands otherwise.
  box(
    'boxDesk',
    { width: 640, height: 240, bottom: 116 },
    img('', { ...Kit.panel, x: 4, y: 56, width: 632, height: 184 }),
    idleDesk(),
    fightButton(),
  ),
  fightHead({ bottom: 268 }),
  shenqiPanel('boxShenqiLeft', 'left', { x: 6, bottom: 204, visible: false }),
  box(
    'boxBottom',
    { width: 640, height: 122, bottom: 138 },
    // Between the artifacts and the chat button.
    totalDamage({ x: 412, y: 24, width: 280 }),
    buffsButton({ x: 46, y: 58 }),
    speedButton({ x: 238, y: 58 }),
    skipButton({ x: 430, y: 58 }),
  ),
  worldLevelBanner(),
);
