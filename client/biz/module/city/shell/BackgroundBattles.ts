/*
 * Polls the running fights once a second and brings a finished one to its result. A fight that
 * carries an outcome shows it, an arena fight shows the stored reward, and the types listed in
 * CLEARS ask the server to settle them. The loop stands still while such a request is out;
 * onCleared, a FIGHT_RESULT event or the LONGEST_WAIT timer sets it going again. These timers all
 * belong to the BackgroundBattles object, so checkFight can drop them in one call.
 */
import type { CommandMessage, MessageClass } from '../../../../../protocol/codec';
import { FightType } from '../../../../../protocol/enums/fight';
import { Result } from '../../../../../protocol/enums/result';
import {
  ChibiChanllengeBattleClearRequest,
  ChibiChanllengeBattleClearResponse,
  ConquestEnemyBattleClearRequest,
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeBattleClearResponse,
  FortDefeatChanllengeBattleClearRequest,
  type Playback,
  TowerChanllengeBattleClearRequest,
  TowerChanllengeBattleClearResponse,
  TowerChanllengeQuickResponse,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { type ClearResponse, codeOf, endFightView, takeClearReply } from '../../../../core/general/clearReplies';
import { getTimeNow } from '../../../../core/general/clock';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import type { View } from '../../../../engine/nodes/view';
import { timers } from '../../../../engine/time/timers';
import { LONGEST_WAIT } from '../../../../net/requests';
import { SendMessage } from '../../../../net/SendMessage';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { AddItemConst } from '../../arena/AddItemConst';
import { clearFields } from '../../fight/ctrl/fightFields';
import type { FightInfo } from '../../fight/ctrl/fightRecords';

const { TYPE_征战, TYPE_修炼塔, TYPE_日常副本, TYPE_过关斩将, TYPE_ARENA, TYPE_赤壁之战 } = FightType;
const { TYPE_SHOW } = UI_SHOW_TYPE;
const { ZORDER_2nd_UI, ZORDER_4th_UI, ZORDER_5th_UI } = UI_ZORDER;

const PERIOD = 1000;
/**
 * Milliseconds added to the end of a fight: one with endtime 10,000 counts as over from 10,200 on,
 * and the next tick of the loop picks it up.
 */
const GRACE = 200;

type ClearRequest = MessageClass<CommandMessage & ReturnType<typeof clearFields>>;

/**
 * A battle type that has no entry here makes askClear return false, and the loop passes on to the
 * next finished fight.
 */
const CLEARS = new Map<number, [name: string, request: ClearRequest]>([
  [TYPE_修炼塔, ['修炼塔', TowerChanllengeBattleClearRequest]],
  [TYPE_征战, ['征战', ConquestEnemyBattleClearRequest]],
  [TYPE_日常副本, ['日常副本', DungeonChanllengeBattleClearRequest]],
  [TYPE_过关斩将, ['过关斩将', FortDefeatChanllengeBattleClearRequest]],
  [TYPE_赤壁之战, ['赤壁之战', ChibiChanllengeBattleClearRequest]],
]);

/** The replies that end here, whoever asked; those of campaign and gauntlet go to the game manager. */
const REPLIES = [
  [DungeonChanllengeBattleClearResponse, TYPE_日常副本, ZORDER_4th_UI, UIName.UI_Name_DailyDungeonFight],
  [TowerChanllengeBattleClearResponse, TYPE_修炼塔, ZORDER_2nd_UI, UIName.UI_Name_XiuLianTaFight],
  [ChibiChanllengeBattleClearResponse, TYPE_赤壁之战, ZORDER_2nd_UI, UIName.UI_Name_ChibiFight],
] as const;

/**
 * These codes raise no error message in onCleared; the rest of its work is done for them as well.
 */
const UNTOLD: readonly number[] = [Result.Success, Result.BattleHasSettled, Result.BattleIsNotFinished];

/** Settles the battles that the player has walked away from, when their time is over and nothing else is shown. */
export class BackgroundBattles {
  /** Its listeners end with the game. */
  constructor(game: View) {
    const { net } = ServiceHub;
    for (const mode of REPLIES) {
      // Success and error share one handler, so the loop starts again even after a refused
      // request.
      const func = (reply: ClearResponse) => this.onCleared(reply, mode);
      net.listenResponse<CommandMessage & ClearResponse>(mode[0], { thisObj: game, func, onError: func });
    }
    net.listenResponse(TowerChanllengeQuickResponse, {
      thisObj: game,
      func: ({ battleResp, floor }) =>
        ServiceHub.ui.showView(UIName.UI_Name_XiuLianTaFight, battleResp!.playback!, false, { floor }),
    });
    // Results that do not pass through onCleared start the loop again through this event.
    SystemEvents.on(GameEvent.FIGHT_RESULT, game, () => this.checkFight(true));
    this.checkFight(true);
  }

  /** Stops the loop, or begins it anew. */
  checkFight(rearm = false): void {
    // Clearing first keeps a second loop from running beside the first, and also drops the waiting
    // timer that askClear set.
    timers.clearAll(this);
    if (rearm) timers.loop(PERIOD, this, this.loopFight);
  }

  loopFight(): void {
    const { currFights, currPlayingFight } = ServiceHub.fight;
    if (currFights.length === 0 || currPlayingFight || dialogs.top()) return;
    // Only an explicit false in loopCheck exempts a fight; left undefined, it is checked like the
    // others.
    const isOver = ({ playback, loopCheck }: FightInfo) =>
      loopCheck !== false && playback.endtime + GRACE <= getTimeNow();
    // One at a time: the next result would take the place of the last.
    currFights.filter(isOver).some((fight) => this.finish(fight));
  }

  /** Shows its result or asks for it, if there is one. */
  private finish(fight: FightInfo): boolean {
    const { playback, outcome } = fight;
    const { battletype } = playback;
    // The arena is handled before outcome is looked at, because its result comes from AddItemConst
    // and not from the fight.
    if (battletype === TYPE_ARENA) return showArenaResult();
    if (!outcome) return this.askClear(playback);
    // The fight leaves the list before its outcome runs, so a later tick cannot show it a second
    // time.
    ServiceHub.fight.rmFightInfo(battletype, fight);
    outcome();
    return true;
  }

  private askClear(playback: Playback): boolean {
    const clear = CLEARS.get(playback.battletype);
    if (!clear) return false;
    const [name, Request] = clear;
    // The loop stops so that the same fight is not asked for again each second. The timer has to
    // be set after this call, which would otherwise clear it; it starts the loop again if no reply
    // comes within LONGEST_WAIT.
    this.checkFight();
    timers.once(LONGEST_WAIT, this, this.checkFight, [true]);
    SendMessage(Object.assign(new Request(), clearFields(playback)));
    console.log(`==================请求 ${name} 结算`);
    return true;
  }

  private onCleared(reply: ClearResponse, [, type, zorder, fightView]: (typeof REPLIES)[number]): void {
    const outcome = takeClearReply(reply, type);
    // A result view opens only for an outcome marked as news; the fight view is ended and the loop
    // started again in either case.
    if (outcome?.isNews) {
      const name: string = outcome.won ? UIName.UI_Name_XiuLianTaWin : UIName.UI_Name_Fail;
      ServiceHub.ui.showView({ name, args: [reply], showType: TYPE_SHOW, zorder });
    }
    if (!UNTOLD.includes(codeOf(reply))) UIHelper.showErrorByResult(reply.result!);
    endFightView(layerIsInStage(fightView), reply);
    this.checkFight(true);
  }
}

/** An arena battle was paid as it was answered; only its result is still to be shown. */
function showArenaResult(): boolean {
  const reward = AddItemConst.arenaReward;
  // Without a stored reward the fight stays in the list and false lets the next finished fight
  // have its turn; a later tick tries again.
  if (!reward) return false;
  ServiceHub.fight.rmFightInfo(TYPE_ARENA);
  layerIsInStage(UIName.UI_Name_ArenaFight)?.closeFight();
  const name = UIName.UI_Name_ArenaResult;
  ServiceHub.ui.showView({ name, args: [reward], showType: TYPE_SHOW, zorder: ZORDER_5th_UI });
  return true;
}
