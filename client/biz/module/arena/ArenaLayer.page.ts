/*
 * Describes the arena's page: three panels over one background, with a row of four tabs. The
 * challenge panel is visible at first, while the ranking and the rewards start hidden and are
 * switched by the view class. Texts that depend on the server are left empty here and filled by
 * name, so a renamed element must be renamed in the classes that use it too.
 */
import { UIText } from '../../../core/text/UIText';
import { box, btn, check, img, lab, skeleton } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { progressBar } from '../../../ui/parts/controls/bars';
import { btnAdd, btnClose, btnRound, btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { headCell } from '../../../ui/parts/heroes/heroes';
import { frame } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { scene } from '../../../ui/parts/layout/scene';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { bandRow, ownBand, ownRankRow, rankRow } from '../../../ui/parts/players/ranks';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { weeklyChest } from './chestPart';

/**
 * One chest is built for each index from 0 to 5.
 */
const CHESTS = 6;
/** The two duellists stand on this line. */
const FEET = 446;
/**
 * The scale of both figures. The player's own gets it negated across, so the two are mirror
 * images, at 214 and 426, each 106 from the middle of the 640 wide panel.
 */
const FIGURE = 0.72;
/** The frame of the tabs that are lists. */
const SHEET = { x: 20, y: 172, height: 836, visible: false };

/**
 * A round button with its caption below. The caption starts 18 to the left of the button and is
 * 100 wide, so for x = 22 it spans 4 to 122 less 18, that is 4 to 104. The const type parameter
 * keeps the literal name, by which the view reaches the button.
 */
const tool = <const N extends string>(name: N, skin: string, text: string, x: number) =>
  [
    btnRound(name, skin, { x, y: 384 }),
    lab('', { ...Words.art, text, x: x - 18, y: 446, width: 100, align: 'center' }),
  ] as const;

/**
 * Returned as a tuple and spread into the panel, so these parts become its direct children and
 * need no box of their own.
 */
const court = () =>
  [
    skeleton('sk_own', { x: 214, y: FEET, scaleX: -FIGURE, scaleY: FIGURE }),
    skeleton('sk_opponent', { x: 426, y: FEET, scaleX: FIGURE, scaleY: FIGURE }),
    img(
      '',
      { ...Kit.glass, x: 8, y: 186, width: 172, height: 72 },
      lab('lab_myRank', { ...Words.art, stroke: 4, x: 14, y: 11 }),
      lab('lab_myScore', { ...Words.art, stroke: 4, x: 14, y: 40 }),
    ),
    img(
      '',
      { ...Kit.glass, x: 470, y: 186, width: 162, height: 52 },
      img('img_tickets', { x: 6, y: 4, width: 44, height: 44 }),
      lab('lab_tickets', { ...Words.count, fontSize: 22, x: 48, width: 68, align: 'center', centerY: 0 }),
      btnAdd('btn_add', { right: 6, centerY: 0 }),
    ),
    ...tool('btn_defence', 'arena/defence.png', '防守阵容', 22),
    ...tool('btn_log', 'arena/log.png', UIText.TEXT_ARENA_LOG_TITLE, 554),
  ] as const;

/**
 * The words of the fight button are empty because they depend on the free tries. The view sets
 * them, and when a ticket is due it shows img_ticket and moves the words aside.
 */
const opponentRow = () =>
  listRow(
    86,
    headCell({ size: 66, x: 16, y: 6 }),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 98, y: 13 }),
    img('', { skin: 'tongyong/zhanli.png', width: 28, height: 28, x: 96, y: 45 }),
    lab('lab_power', { ...Words.note, x: 130, y: 48 }),
    lab('lab_score', { ...Words.note, x: 222, y: 48 }),
    btnSmallGold(
      'btn_fight',
      '',
      { x: 386, y: 10, width: 150 },
      img('img_ticket', { x: 16, y: 4, width: 50, height: 50 }),
    ),
  );

/**
 * The box is 562 wide, so a right of 420 puts the red dot's right edge at 142, near the title and
 * not at the box's corner.
 */
const chests = () =>
  box(
    'box_chests',
    { x: 12, y: 374, width: 562, height: 122 },
    lab('', { ...Words.head, fontSize: 22, text: UIText.TEXT_ARENA_LAB_3, x: 26 }),
    redDot({ right: 420, top: -6, width: 22, height: 24 }),
    lab('lab_weektimes', { ...Words.note, right: 12, y: 2 }),
    progressBar('prg_chests', { x: 35, y: 80, width: 486, height: 20, fill: 'gold' }),
    ...Array.from({ length: CHESTS }, (_, index) => weeklyChest(index, 44)),
  );

/**
 * btn_skipHint lies at the same place as chk_skip and comes after it, so while visible it covers
 * the box and takes the tap. The view shows it only as long as skipping is not allowed.
 */
const challengeTab = () =>
  box(
    'panel_challenge',
    { width: 640, height: 1008, mouseThrough: true },
    ...court(),
    frame(
      '',
      { x: 20, y: 486, height: 522 },
      lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_ARENA_LAB_4, x: 44, y: 32 }),
      lab('lab_time', { ...Words.body, x: 44, y: 54 }),
      check('chk_skip', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 258, y: 22 }),
      lab('', { ...Words.body, text: UIText.TEXT_ARENA_LAB_5, x: 320, y: 42 }),
      btn('btn_skipHint', { x: 258, y: 22, width: 152, height: 64 }),
      btnSmallGreen('btn_refresh', UIText.TEXT_ARENA_BTN_LAB_1, { x: 436, y: 24, width: 120 }),
      list('list_oppo', { x: 26, y: 90, width: 548, height: 282, repeatX: 1 }, opponentRow()),
      chests(),
    ),
  );

/**
 * A function, because the list's row and the player's own row each need a label of their own.
 */
const points = () => lab('lab_points', { ...Words.note, x: 296, y: 58 });

/**
 * The player's own row starts hidden and appears once a ranking reply holds an entry for the
 * player.
 */
const rankingTab = () =>
  frame(
    'panel_rank',
    SHEET,
    list(
      'list_rank',
      { x: 26, y: 30, width: 548, height: 672, repeatX: 1 },
      rankRow(
        '',
        points(),
        btnSmallGreen(
          'btn_like',
          '',
          { x: 440, y: 17, width: 100 },
          img('', { skin: 'arena/like.png', x: 10, y: 14, width: 30, height: 30 }),
          lab('lab_fans', { ...Words.button2, fontSize: 22, x: 38, width: 54, align: 'center', centerY: -3 }),
        ),
      ),
    ),
    ownRankRow('', { x: 26, y: 708, visible: false }, points()),
  );

/**
 * One panel serves both the daily and the season tab; the view changes the table of bands and the
 * notice.
 */
const rewardTabs = () =>
  frame(
    'panel_reward',
    SHEET,
    lab('lab_notice', { ...Words.body, centerX: 0, y: 34 }),
    list('list_band', { x: 26, y: 70, width: 548, height: 608, repeatX: 1 }, bandRow()),
    ownBand([UIText.TEXT_TIANTI_REWARD_LAB_5, UIText.TEXT_TIANTI_REWARD_LAB_6], { x: 26, y: 684 }),
  );

/**
 * The tabs and the close button come after the panels, so that they lie above the challenge panel,
 * which covers the full width.
 */
export const UI_jingjichang = DialogPage(
  'view/jingjichang/UI_jingjichang',
  {},
  scene(
    'res/ui/arena_bg.jpg',
    challengeTab(),
    rankingTab(),
    rewardTabs(),
    tabRow('tab_page', UIText.TEXT_ARENA_TAB_STRS, { x: 34, y: 112, width: 526 }),
    btnClose({ right: 8, top: 108 }),
  ),
);
