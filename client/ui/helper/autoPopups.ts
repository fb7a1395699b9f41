import { ActType } from '../../../protocol/enums/activity';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import { GameConfig } from '../../core/config/GameConfig';
import { getActState } from '../../core/general/activities';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { classes } from '../../engine/base/classes';
import { onReset } from '../../engine/base/reset';
import { UIConst } from '../tables/UIConst';
import { ViewMgr } from '../view/ViewMgr';
import { gameScreen } from './mainMenu';

const { UI_Name_NULL, UI_Name_Show, UI_Name_ActJRTH, UI_Name_Gjsy, UI_SHOW_TYPE, UI_ZORDER } = UIConst;

/** Seconds after which idle rewards are worth a pop-up. */
const LONG_IDLE = 21_600;

/** 1 when the announcement of the day shall be shown; the player may switch it off for today. */
export const DailyPopupSetting = { todayShow: 1 };

/** Which pop-up comes next; set to the first one after the game was entered. */
export const autoPopups = { next: UI_Name_NULL as string };
onReset(() => {
  DailyPopupSetting.todayShow = 1;
  autoPopups.next = UI_Name_NULL;
});

interface Step {
  next: string;
  /** Tells whether it showed something. */
  show(): boolean;
}

const steps: Readonly<Record<string, Step>> = {
  [UI_Name_Show]: {
    next: UI_Name_ActJRTH,
    show: () =>
      DailyPopupSetting.todayShow === 1 &&
      ViewMgr.createUIByName(UI_Name_Show, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI) !== null,
  },
  [UI_Name_ActJRTH]: { next: UI_Name_Gjsy, show: showDailyOffer },
  [UI_Name_Gjsy]: { next: UI_Name_NULL, show: showIdleRewards },
};

function showDailyOffer(): boolean {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', ActType.TYPE_每日特惠);
  const { player, game } = GameData.gameData;
  const isDue = row && player.level >= row.gradecondition && game.curMapId >= row.levelcondition;
  const screen = gameScreen();
  if (!screen || !GameConfig.isCanPay || !isDue || !getActState(ActType.TYPE_每日特惠)) return false;
  screen.cityLayer.openJRTH();
  return true;
}

function showIdleRewards(): boolean {
  const seconds = GameData.guaJiRewardTime;
  GameData.guaJiRewardTime = 0;
  return seconds > LONG_IDLE && ServiceHub.ui.showView(UI_Name_Gjsy, seconds) !== null;
}

/** Shows the next pop-up that is due after entering the game; each one calls this again when it closes. */
export function showAutoLayer(): void {
  if (GameData.newTaskLay?.visible) return;
  for (let step = steps[autoPopups.next]; step; step = steps[autoPopups.next]) {
    const isThere = classes.get(autoPopups.next) !== undefined;
    autoPopups.next = step.next;
    // Nobody asked for it, so nobody is told that it is missing.
    if (isThere && step.show()) return;
  }
}
