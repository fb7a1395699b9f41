/*
 * Ties the battle of this mode to the two GWarMgr requests that ClearedFightLayer sends, and hands
 * the fight type and default name to the common view.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { gameview } from '../../../../../ui/view/gameview';
import { GWarMgr } from '../../../honor/GWarMgr';
import type { FightData } from '../../ctrl/FightCtrl';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { ClearedFightLayer } from './ClearedFightLayer';

/** The red cliff. */
@gameview('ChibiFightLayer')
export class ChibiFightLayer extends ClearedFightLayer {
  /**
   * It is called as a method of this view, so it must not count on GWarMgr being its this.
   */
  protected readonly execute = GWarMgr.getHSCBFightExecute;
  protected readonly clear = GWarMgr.clearHSCBFight;

  constructor(battle: FightData, needSkip?: boolean, options?: FightLayerOptions) {
    super(battle, FightType.TYPE_赤壁之战, needSkip, { name: 'chibi', ...options });
  }
}
