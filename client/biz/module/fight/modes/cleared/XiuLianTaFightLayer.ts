/*
 * Shows a tower battle whose requests go to TowerMgr by way of ClearedFightLayer. The highest
 * floor passed travels in the options and serves only the lock on skipping.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { gameview } from '../../../../../ui/view/gameview';
import { TowerMgr } from '../../../xiulianta/TowerMgr';
import { type ButtonLock, skipLock } from '../../ctrl/battleRules';
import type { FightData } from '../../ctrl/FightCtrl';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { ClearedFightLayer } from './ClearedFightLayer';

interface TowerOptions extends FightLayerOptions {
  /** The highest one passed. */
  floor?: number;
}

@gameview('XiuLianTaFightLayer')
export class XiuLianTaFightLayer extends ClearedFightLayer<TowerOptions> {
  protected readonly execute = TowerMgr.getFightExecute;
  protected readonly clear = TowerMgr.clearFight;

  constructor(battle: FightData, needSkip?: boolean, options?: TowerOptions) {
    super(battle, FightType.TYPE_修炼塔, needSkip, { name: 'xiulianta', ...options });
  }

  protected override initSpecial(): void {
    this.x = this.y = 0;
  }
  /**
   * The bare name in the body means the imported function, not this method, so it does not call
   * itself. Without a floor in the options it gets undefined.
   */
  protected override skipLock(): ButtonLock | undefined {
    return skipLock(this.fightType, this.options.floor);
  }
}
