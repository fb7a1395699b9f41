/*
 * Supplies the daily dungeon's requests to ClearedFightLayer, which decides what they are sent and
 * who gets the answer. The constructor only fixes the fight type and a default name.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { gameview } from '../../../../../ui/view/gameview';
import { DungeonMgr } from '../../../trial/dungeon/DungeonMgr';
import type { FightData } from '../../ctrl/FightCtrl';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { ClearedFightLayer } from './ClearedFightLayer';

@gameview('DailyDungeonFightLayer')
export class DailyDungeonFightLayer extends ClearedFightLayer {
  protected readonly execute = DungeonMgr.getDailyFightExecute;
  protected readonly clear = DungeonMgr.clearDailyFight;

  constructor(battle: FightData, needSkip?: boolean, options?: FightLayerOptions) {
    // Options may be left out: spreading undefined adds nothing, and the default name stays.
    super(battle, FightType.TYPE_日常副本, needSkip, { name: 'daily_dungeon', ...options });
  }
}
