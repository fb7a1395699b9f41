/*
 * Plugs the two fort requests of FightMgr into the execute and clear steps of ClearedFightLayer,
 * under the fight type and default name of this mode.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { gameview } from '../../../../../ui/view/gameview';
import type { FightData } from '../../ctrl/FightCtrl';
import { FightMgr } from '../../ctrl/FightMgr';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { ClearedFightLayer } from './ClearedFightLayer';

/** The gauntlet. */
@gameview('GgzjFightLayer')
export class GgzjFightLayer extends ClearedFightLayer {
  protected readonly execute = FightMgr.getFortDefeatFightExecute;
  /**
   * The parameters must fit the abstract field of the base class, which also passes the clear
   * options last.
   */
  protected readonly clear = FightMgr.clearFortDefeatFight;

  constructor(battle: FightData, needSkip?: boolean, options?: FightLayerOptions) {
    super(battle, FightType.TYPE_过关斩将, needSkip, { name: 'guoguanzhanjiang', ...options });
  }
}
