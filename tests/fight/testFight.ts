/*
 * Opens a plain fight view over the shared `FightLayer`, so that the base can be tested without
 * the extras of a real mode. A test turns a battle into a report with `reportOf`, hands it to
 * `openFight` and waits with `untilEnd`. The view sends its execute through `TowerMgr` and notes
 * each playback it is asked to clear, which goes on to the tower if `clears` is set. `fightEvents`
 * has to be called before the view opens, or the start goes unheard.
 */
import { type FightData, FightStatus } from '../../client/biz/module/fight/ctrl/FightCtrl';
import type { ClearCallback, ExecuteCallback } from '../../client/biz/module/fight/ctrl/FightScene';
import { clearFields, executeFields } from '../../client/biz/module/fight/ctrl/fightFields';
import { FightLayer } from '../../client/biz/module/fight/view/FightLayer';
import type { FightLayerOptions } from '../../client/biz/module/fight/view/FightLayerOptions';
import { TowerMgr } from '../../client/biz/module/xiulianta/TowerMgr';
import { GameEvent } from '../../client/core/events/GameEvent';
import { SystemEvents } from '../../client/core/events/SystemEvents';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { now } from '../../client/core/utils/time';
import { gameview } from '../../client/ui/view/gameview';
import { FightType } from '../../protocol/enums/fight';
import type { BattleResponse, Playback } from '../../protocol/messages';
import type { Battle } from '../../server/battle/simulate';
import { testReport } from '../../server/battle/testBattles';
import type { TestGame } from '../testGame';

export const TOWER = FightType.TYPE_修炼塔;
/** No battle plays longer. */
export const LONGEST = 400_000;

interface BareOptions extends FightLayerOptions {
  /** It asks the tower to settle; otherwise it only notes the report and stays open. */
  clears?: boolean;
}

/** A mode that adds nothing to the base but the tower's requests. */
@gameview('BareFightLayer')
class BareFightLayer extends FightLayer<BareOptions> {
  /**
   * Grows by one with each call of `sendBattleClear`, with or without `clears`, so two entries
   * mean that the base asked twice.
   */
  readonly settled: Playback[] = [];

  constructor(data: FightData, needSkip?: boolean, options?: BareOptions) {
    // The caller's options are spread last, so a `name` given there replaces 'bare'.
    super(data, TOWER, needSkip, { name: 'bare', ...options });
  }
  protected override sendExecuteRequest(fight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    TowerMgr.getFightExecute(executeFields(fight), thisObj, func);
  }
  protected override sendBattleClear(playback: Playback, { thisObj, func }: ClearCallback): void {
    // Noted before the request goes out, so that the entry does not depend on the reply.
    this.settled.push(playback);
    // Without `clears` the callback is not called here, and the base gets no answer to close the
    // view on.
    if (this.options.clears) TowerMgr.clearFight(clearFields(playback), thisObj, func, { errorBack: true });
  }
}

/**
 * Takes the constructor's arguments as they are. The name must be the one given to `gameview`
 * above.
 */
export const openFight = (...args: ConstructorParameters<typeof BareFightLayer>) =>
  ServiceHub.ui.showView('BareFightLayer', ...args) as BareFightLayer;

/** Of a battle that began so many milliseconds ago. */
export const reportOf = (battle: Battle, ago = 0, type: number = TOWER) => testReport(battle, type, now() - ago);

export const untilEnd = (game: TestGame, { ctrl }: FightLayer) =>
  game.until(() => ctrl.status === FightStatus.End, LONGEST);

/** Grows with every start and end of a fight. */
export function fightEvents(): string[] {
  const heard: string[] = [];
  SystemEvents.on(GameEvent.FIGHT_START, heard, () => heard.push('start'));
  SystemEvents.on(GameEvent.FIGHT_END, heard, () => heard.push('end'));
  return heard;
}

/**
 * For the types alone: it adds the name to `Views`. At run time the decorator makes the view
 * known, so a new name has to be changed in both places.
 */
declare module '../../client/core/hub/views' {
  interface Views {
    BareFightLayer: typeof BareFightLayer;
  }
}
