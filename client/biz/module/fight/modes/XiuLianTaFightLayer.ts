/*
 * Runs a battle of the tower on the common fight view. The requests to execute and to clear the
 * battle go through TowerMgr, which gets the callback and its owner as two arguments. Whether the
 * battle may be skipped depends on the highest floor passed, which the opener hands over in the
 * options.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import type { BattleResponse, Playback } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { gameview } from '../../../../ui/view/gameview';
import { TowerMgr } from '../../xiulianta/TowerMgr';
import type { FightData } from '../ctrl/FightCtrl';
import type { ClearCallback, ExecuteCallback } from '../ctrl/FightScene';
import { clearFields, executeFields } from '../ctrl/fightFields';
import { FightLayer } from '../view/FightLayer';
import type { FightLayerOptions } from '../view/FightLayerOptions';

interface TowerOptions extends FightLayerOptions {
  /** The highest that is passed. */
  floor?: number;
}

/** A battle of the tower. The root of the game hears its settlement, shows the result and closes it. */
@gameview('XiuLianTaFightLayer')
export class XiuLianTaFightLayer extends FightLayer<TowerOptions> {
  constructor(battle: FightData, needSkip?: boolean, options?: TowerOptions) {
    // The caller's options are spread last, so a name given there replaces this one.
    super(battle, FightType.TYPE_修炼塔, needSkip, { name: 'xiulianta', ...options });
  }

  protected override initSpecial(): void {
    this.x = this.y = 0;
  }
  protected override sendExecuteRequest(fight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    TowerMgr.getFightExecute(executeFields(fight), thisObj, func);
  }
  protected override sendBattleClear(playback: Playback, { thisObj, func }: ClearCallback): void {
    TowerMgr.clearFight(clearFields(playback), thisObj, func, { errorBack: true });
  }
  /**
   * The common rule comes first, and its refusal shows no tip here. With floor 42, a row whose
   * parameter is 42 may be skipped, while 43 is refused. A missing floor counts as 0, and without
   * a row nothing more is asked. A refusal here also floats the row's text, so a call is not a
   * silent query.
   */
  protected override canSkipFight(): boolean {
    if (!super.canSkipFight()) return false;
    const { battleCfg: row, options } = this;
    if (!row || row.parameter <= (options.floor ?? 0)) return true;
    ServiceHub.ui.floatTips(row.desc);
    return false;
  }
}

declare module '../../../../core/hub/views' {
  interface Views {
    XiuLianTaFightLayer: typeof XiuLianTaFightLayer;
  }
}
