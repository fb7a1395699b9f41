/*
 * Shows the floor rewards as milestones and claims them. The list is drawn from the claimed boxes
 * and the number of floors passed, first when the live answer arrives and again after each claim,
 * both times through showClaimed.
 */
import {
  TowerBonusReceiveRequest,
  type TowerBonusReceiveResponse,
  TowerTaskRequest,
} from '../../../../../protocol/messages';
import { live, outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { type Milestone, MilestonesLayer } from '../../../common/milestones/MilestonesLayer';
import { TowerMgr } from '../TowerMgr';

/** The reward for every tenth floor. */
@gameview('XiuLianTaRewardLayer')
export class XiuLianTaRewardLayer extends MilestonesLayer {
  /**
   * Starts one below the facing floor. With all of 100 floors passed the facing floor is 100 as
   * well, which gives 99 until currentLv raises it to 100.
   */
  private passed: number;

  constructor(facingLvl: number) {
    super();
    this.passed = facingLvl - 1;
    live(this, TowerTaskRequest, ({ box, currentLv }) => {
      // At the very top the facing floor is passed too.
      this.passed = Math.max(this.passed, currentLv);
      this.showClaimed(box);
    });
  }

  /**
   * The id of the milestone goes to the server as the box number.
   */
  getReward({ id }: Milestone): void {
    operation(TowerBonusReceiveRequest)({ box: id }, this, this.onClaimed);
  }

  /**
   * The answer carries the claimed boxes, so the list is right before the rewards are shown over
   * it.
   */
  private onClaimed({ box, rewards }: TowerBonusReceiveResponse): void {
    this.showClaimed(box);
    showRewardLayer(rewards);
    outdate();
  }
  private showClaimed(box: readonly number[]): void {
    this.showMilestones(TowerMgr.getTable('TOWER_LVREWARD').rows, box, this.passed);
  }
}
