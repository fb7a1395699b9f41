/*
 * Turns the two server steps of a battle into calls of functions that each mode supplies. The
 * report is first reduced to the fields the request needs, then passed to execute or clear with
 * the callback and its owner.
 */
import type { BattleResponse, Playback } from '../../../../../../protocol/messages';
import type { ClearOptions } from '../../../../../net/operation';
import type { ClearCallback, ExecuteCallback } from '../../ctrl/FightScene';
import { clearFields, executeFields } from '../../ctrl/fightFields';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';

/** A mode whose battle the server executes and clears. The root of the game hears the clear, shows the result and closes the view. */
export abstract class ClearedFightLayer<
  Options extends FightLayerOptions = FightLayerOptions,
> extends FightLayer<Options> {
  /**
   * A subclass that sets this as a field does so only after super() has returned, so no
   * constructor up the chain may start a request.
   */
  protected abstract readonly execute: (
    fields: ReturnType<typeof executeFields>,
    caller: object,
    func: ExecuteCallback['func'],
  ) => void;
  protected abstract readonly clear: (
    fields: ReturnType<typeof clearFields>,
    caller: object,
    func: ClearCallback['func'],
    options: ClearOptions,
  ) => void;

  protected override sendExecuteRequest(newFight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    this.execute(executeFields(newFight), thisObj, func);
  }
  protected override sendBattleClear(playback: Playback, { thisObj, func }: ClearCallback): void {
    this.clear(clearFields(playback), thisObj, func, { errorBack: true });
  }
}
