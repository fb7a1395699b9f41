/*
 * Lays out the dialog of the daily dungeon: a picture with the tries on it, a strip of theme tabs,
 * a column of stage rows, and a check box beside the button that sweeps a theme at once. The names
 * given to the elements are what DailyDungeonLayer and showStage use to fill them in and to bind
 * taps.
 */
import { UIText } from '../../../../core/text/UIText';
import { btn, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnGold, btnHelp, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

const TAB = { x: 4, y: 6, width: 100, height: 100 };
const tabName = { ...Words.art, fontSize: 19, centerX: 0, y: 76 };

/**
 * Both plates cover the same rectangle and both labels the same spot, so showTab marks the chosen
 * tab by visibility alone. Moving one of a pair makes the tab jump when it is chosen.
 */
const themeCell = () =>
  cell(
    { width: 108, height: 110 },
    img('img_frame', { ...Kit.pictab_off, ...TAB }),
    img('img_select', { ...Kit.pictab_on, ...TAB }),
    img('img_icon', { x: 20, y: 10, width: 68, height: 68 }),
    lab('lab_name', tabName),
    lab('lab_selected', { ...tabName, color: '#ffe27a', strokeColor: '#6a1a0c' }),
    redDot({ right: -2, top: 0 }),
  );

/**
 * The button starts without a label because showStage writes either a word or a price. The gem
 * lies inside the button, so it moves along when showStage lifts the button to clear lab_info.
 */
const stageRow = () =>
  listRow(
    104,
    img('img_grade', { x: 12, y: 6, width: 96, height: 92 }, lab('lab_grade', { ...Words.art, centerX: 0, y: 58 })),
    rewardList('list_reward', { x: 120, y: 14, width: 250, height: 76, size: 76 }),
    lab('lab_info', { ...Words.note, fontSize: 18, centerX: 186, y: 74 }),
    btnSmallGreen(
      'btn_fight',
      '',
      { x: 394, y: 20, width: 132 },
      img('img_price', { ...Kit.cur_gem, x: 26, y: 13, width: 32, height: 32 }),
    ),
  );

export const UI_richangfuben = DialogPage(
  'view/fuben/UI_richangfuben',
  {},
  panel(
    UIText.TEXT_DAILY_DUNGEON_TITLE,
    { height: 840 },
    img('img_picture', { x: 26, y: 44, width: 548, height: 200 }),
    btnHelp('btn_info', { x: 502, y: 54 }),
    lab('lab_times', { ...Words.art, fontSize: 22, x: 48, y: 198 }),
    list('list_theme', { x: 30, y: 244, width: 540, height: 110, direction: 'horizontal' }, themeCell()),
    list('list_stage', { x: 26, y: 358, width: 548, height: 378, repeatX: 1 }, stageRow()),
    btn('chk_Onekey', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 30, y: 748 }),
    lab('lab_Onekey', { ...Words.body, text: UIText.TEXT_DAILY_DUNGEON_TIP_1, x: 94, y: 766 }),
    btnGold('btn_onekey', UIText.TEXT_DAILY_DUNGEON_LAB_6, { x: 366, y: 744, width: 200 }),
  ),
);
