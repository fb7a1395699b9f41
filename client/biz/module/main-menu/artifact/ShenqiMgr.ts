import { CfgTables } from '../../../../core/cfg/CfgTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { BaseMgr } from '../../../../net/BaseMgr';

/** What the game knows of the player's artifacts. */
export class ShenqiMgr extends BaseMgr {
  protected override initGameAPI(): void {
    ServiceHub.shenqi = this;
  }

  /** Of the three slots of a formation, from 0. */
  getFormationOpenByIndex(index: number): boolean {
    const slot = CfgTables.getTable(Res.CONFIG.WEAPON_ENTER).getCfg(index + 1);
    return slot !== undefined && ServiceHub.player.info.level >= slot.lv;
  }
}
