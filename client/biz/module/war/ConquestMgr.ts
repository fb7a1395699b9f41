/*
 * Offers the campaign's requests as static functions and keeps one shared flag for whether the
 * campaign's tab is on screen. The idle rewards choose between two request classes by activity
 * type; the other requests come straight from the operation factories. The flag follows the tab's
 * visibility event and falls back to false when the manager is disabled and on a reset.
 */
import type { CommandMessage, RequestClass } from '../../../../protocol/codec';
import { ActType } from '../../../../protocol/enums/activity';
import {
  ActLimitExchangeConquestIdleBonusAskRequest,
  ActLimitExchangeConquestIdleBonusRequest,
  ConquestEnemyBattleClearRequest,
  ConquestEnemyExecuteRequest,
  ConquestEnemyRequest,
  ConquestIdleBonusAskRequest,
  ConquestIdleBonusRequest,
  ConquestOnlineRecvRequest,
  TargetTaskProgressAcquireRequest,
} from '../../../../protocol/messages';
import { tableGetter } from '../../../core/cfg/ownTables';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { Res } from '../../../core/res/Res';
import { onReset } from '../../../engine/base/reset';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, clearOperation, executeOperation, operation } from '../../../net/operation';

/** The time spent in the game today, counted on by the client, and the online rewards that are claimed. */
export interface OnlineInfo {
  time: number;
  received: number[];
}

/** A request with a twin for the time of the limited exchange. The callback gets the activity type after the reply. */
const twinOperation =
  <Reply extends CommandMessage>(plain: RequestClass<CommandMessage, Reply>, twin: typeof plain) =>
  <Caller extends object>(
    actType: number,
    thisObj: Caller,
    func?: (this: Caller, reply: Reply, actType: number) => unknown,
  ): void => {
    // One activity type takes the twin, and any other number gets the plain request. Both classes
    // must share the reply type, which the typing of the twin enforces.
    const req = actType === ActType.TYPE_限时兑换 ? twin : plain;
    // The reply class is read from the chosen request, so a twin is answered by its own class. The
    // activity type goes along in args for the callback.
    BaseMgr.sendTvrMsg(req, req.reply, { thisObj, func, args: [actType] });
  };

const TableType = { ONLIE_REWARD: Res.CONFIG.ONLIE_REWARD } as const;

/** The requests of the campaign. */
export class ConquestMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /**
   * Static, so it outlives an instance of the manager and has to be put back by hand.
   */
  static warLayerVisible = false;

  /**
   * Sent with waiting switched off, unlike the other operations here, which pass no such option.
   */
  static readonly getRookieTargetTaskProgress = bareOperation(TargetTaskProgressAcquireRequest, { wait: false });
  static readonly getGuajiRewardAsk = twinOperation(
    ConquestIdleBonusAskRequest,
    ActLimitExchangeConquestIdleBonusAskRequest,
  );
  static readonly getGuajiReward = twinOperation(ConquestIdleBonusRequest, ActLimitExchangeConquestIdleBonusRequest);
  static readonly getOnlineReward = operation(ConquestOnlineRecvRequest);

  static readonly reqConquestEnemy = bareOperation(ConquestEnemyRequest);
  static readonly reqConquestEnemyExecute = executeOperation(ConquestEnemyExecuteRequest);
  static readonly reqConquestEnemyStuff = clearOperation(ConquestEnemyBattleClearRequest);

  protected override onInit(): void {
    // The tab's visible setter raises this event with its new state once a mode is running.
    SystemEvents.on(GameEvent.ZZ_WAR_LAYER_VISIBLE, this, noteVisible);
  }
  /** The tab has gone with the player. */
  override onDisable(): void {
    noteVisible(false);
  }
}

/**
 * Stands outside the class and uses no this, so the event, onDisable and the reset hook can share
 * it.
 */
function noteVisible(visible: boolean): void {
  ConquestMgr.warLayerVisible = visible;
}
// Registered once, when the module loads, and needs no instance of the manager.
onReset(() => noteVisible(false));
