/*
 * Decides which activities a tab of the hub shows, by the table's conditions, the state of each
 * activity and whether paying is allowed. Nearly all of it is static: the class itself is placed
 * in `ServiceHub.action`, and the instance just hooks into the start of the game. There it clears
 * `ActionInfo` and asks for the growth gifts anew, whose reply is kept for later readers.
 */
import type { ActivityRow } from '../../../content/tables/activity/activities';
import { type ActHubType, ActType } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import {
  ActChanllengeExecuteRequest,
  ActDevelopGiftPackageInfoRequest,
  type ActDevelopGiftPackageInfoResponse,
  ActivityQueryRequest,
  GetDayGiftRequest,
} from '../../../protocol/messages';
import { CfgUtil } from '../../core/cfg/CfgUtil';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { getActState } from '../../core/general/activities';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { onReset } from '../../engine/base/reset';
import { BaseMgr } from '../../net/BaseMgr';
import { bareOperation, executeOperation, operation } from '../../net/operation';

/**
 * A row of the table whose type is not in `ActType` is not listed, even if its state says it is
 * open.
 */
const KNOWN: ReadonlySet<number> = new Set(Object.values(ActType));

/** They count as closed where nobody may pay. */
const PAID: ReadonlySet<number> = new Set([
  ActType.TYPE_每日累充,
  ActType.TYPE_限时抢购,
  ActType.TYPE_限时兑换,
  ActType.TYPE_累充好礼,
  ActType.TYPE_签到,
  ActType.TYPE_尊贵月卡,
  ActType.TYPE_每周特惠,
  ActType.TYPE_每月特惠,
  ActType.TYPE_成长基金,
  ActType.TYPE_修炼塔基金,
  ActType.TYPE_征战基金,
  ActType.TYPE_扫荡基金,
]);

/**
 * Several types may share a point, as both month cards do. Types without an entry have none.
 */
const RED_POINTS: Readonly<Partial<Record<number, RedPointId>>> = {
  [ActType.TYPE_签到]: RedPointId.活动_签到奖励,
  [ActType.TYPE_尊贵月卡]: RedPointId.活动_月卡奖励,
  [ActType.TYPE_黄金月卡]: RedPointId.活动_月卡奖励,
  [ActType.TYPE_成长基金]: RedPointId.活动_成长基金奖励,
  [ActType.TYPE_每周特惠]: RedPointId.活动_每周特惠奖励,
  [ActType.TYPE_每月特惠]: RedPointId.活动_每月特惠奖励,
  [ActType.TYPE_每日累充]: RedPointId.活动_每日累冲奖励,
  [ActType.TYPE_点金冲榜]: RedPointId.活动_冲榜金币兑换奖励,
  [ActType.TYPE_副本冲榜]: RedPointId.活动_冲榜副本关卡奖励,
  [ActType.TYPE_剿匪冲榜]: RedPointId.活动_冲榜剿匪次数奖励,
  [ActType.TYPE_扫荡冲榜]: RedPointId.活动_冲榜快速作战奖励,
  [ActType.TYPE_等级礼包]: RedPointId.活动_等级礼包奖励,
  [ActType.TYPE_累充好礼]: RedPointId.活动_累冲天数奖励,
  [ActType.TYPE_扫荡基金]: RedPointId.活动_扫荡基金奖励,
  [ActType.TYPE_征战基金]: RedPointId.活动_征战基金奖励,
  [ActType.TYPE_修炼塔基金]: RedPointId.活动_修炼塔基金奖励,
  [ActType.TYPE_修行达标]: RedPointId.活动_修行达标,
  [ActType.TYPE_每日礼包]: RedPointId.活动_每日礼包赠送奖励,
};

/**
 * With `isCanPay` false, `TYPE_尊贵月卡` is closed whatever its state, while `TYPE_黄金月卡` is not in
 * `PAID` and still goes by `getActState`.
 */
const isRunning = (type: number) => KNOWN.has(type) && (GameConfig.isCanPay || !PAID.has(type)) && getActState(type);

/** Which activities the hub lists, which red point stands for each, and their requests. */
export class ActionMgr extends BaseMgr {
  /** What was asked when the game started. */
  static ActionInfo: { [ActType.TYPE_养成礼包]?: ActDevelopGiftPackageInfoResponse } = {};

  /** The state that it asks for comes as a push. */
  static readonly getActivityQuery = operation(ActivityQueryRequest);
  static readonly getFightExecute = executeOperation(ActChanllengeExecuteRequest);
  static readonly getDayGift = bareOperation(GetDayGiftRequest);
  static readonly getActDevelopGiftPackageInfo = bareOperation(ActDevelopGiftPackageInfoRequest);

  /** What a tab of the hub lists now, in the order of the table. */
  static getActionList(tab: ActHubType): Readonly<ActivityRow>[] {
    // The player and the game data must be there already, so this cannot be called before the game
    // has started.
    const { level } = ServiceHub.player.info;
    const { curMapId } = GameData.gameData.game;
    // Mind the names: `gradecondition` is held against the player's level, `levelcondition`
    // against the current map. Both limits are inclusive, so level 30 meets a condition of 30 and
    // level 29 does not. A table that is not loaded gives an empty list. The array is new, but its
    // rows are the table's own, hence `Readonly`.
    return (CfgUtil.getJsonRes(Res.Json.JSON_ActControl) ?? []).filter(
      (row) => row.isIn === tab && isRunning(row.type) && level >= row.gradecondition && curMapId >= row.levelcondition,
    );
  }

  /**
   * Undefined for a type without a red point, such as `TYPE_限时抢购`; callers have to expect that.
   */
  static getRedPointByActType(type: number): RedPointId | undefined {
    return RED_POINTS[type];
  }

  protected override initGameAPI(): void {
    // The class and not the instance, because callers use its static members.
    ServiceHub.action = ActionMgr;
  }

  protected override onInit(): void {
    SystemEvents.on(GameEvent.GAME_START_LATER, this, this.onGameStart);
  }

  private onGameStart(): void {
    // Another account may have played before.
    ActionMgr.ActionInfo = {};
    // Asked just while the activity runs. Otherwise, and until the reply comes, the entry is
    // absent, so readers must cope with undefined.
    if (getActState(ActType.TYPE_养成礼包)) ActionMgr.getActDevelopGiftPackageInfo(this, this.keepGrowthGifts);
  }
  private keepGrowthGifts(reply: ActDevelopGiftPackageInfoResponse): void {
    ActionMgr.ActionInfo[ActType.TYPE_养成礼包] = reply;
  }

  static {
    // Registered once, when the class is loaded, so a reset empties the replies even if no
    // instance was made.
    onReset(() => {
      ActionMgr.ActionInfo = {};
    });
  }
}
