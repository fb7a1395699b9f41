import { TowerBonusReceiveRequest, TowerBonusReceiveResponse } from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { type Milestone, MilestonesLayer } from '../../../common/milestones/MilestonesLayer';
import { TowerMgr } from '../TowerMgr';

/** The reward for every tenth floor. */
@gameview('XiuLianTaRewardLayer')
export class XiuLianTaRewardLayer extends MilestonesLayer {
  private passed: number;

  constructor(facingLvl: number) {
    super();
    this.passed = facingLvl - 1;
    TowerMgr.getTaskInfo(this, ({ box, currentLv }) => {
      // At the very top the facing floor is passed too.
      this.passed = Math.max(this.passed, currentLv);
      this.showClaimed(box);
    });
  }

  getReward({ id }: Milestone): void {
    ServiceHub.net.sendMsg({ req: TowerBonusReceiveRequest, box: id }, TowerBonusReceiveResponse, {
      thisObj: this,
      func: this.onClaimed,
    });
  }

  private onClaimed({ box, rewards }: TowerBonusReceiveResponse): void {
    this.showClaimed(box);
    showRewardLayer(rewards);
    layerIsInStage(UIName.UI_Name_XiuLianTa)?.sendCmd();
  }
  private showClaimed(box: readonly number[]): void {
    this.showMilestones(TowerMgr.getTable('TOWER_LVREWARD').rows, box, this.passed);
  }
}

declare module '../../../../core/hub/views' {
  interface Views {
    XiuLianTaRewardLayer: typeof XiuLianTaRewardLayer;
  }
}
