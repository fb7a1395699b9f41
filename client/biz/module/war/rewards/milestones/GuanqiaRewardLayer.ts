/*
 * Lists the stage rewards and claims them. The progress request and the claim both bring back the
 * claimed ids, and both replies end in showClaimed, which hands the table, those ids and the
 * cleared stages to the shared milestone list.
 */
import {
  ConquestBonusReceiveProgressRequest,
  ConquestBonusReceiveRequest,
  type ConquestBonusReceiveResponse,
} from '../../../../../../protocol/messages';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { type Milestone, MilestonesLayer } from '../../../../common/milestones/MilestonesLayer';
import { clearedStages } from '../../progress';

/** The rewards for stages of the campaign. */
@gameview('GuanqiaRewardLayer')
export class GuanqiaRewardLayer extends MilestonesLayer {
  constructor() {
    super();
    live(this, ConquestBonusReceiveProgressRequest, this.showClaimed);
  }

  /**
   * Sends just the id; the list is not touched until the reply comes.
   */
  getReward({ id }: Milestone): void {
    operation(ConquestBonusReceiveRequest)({ id }, this, this.onClaimed);
  }
  /**
   * The list is redrawn first, then the rewards open.
   */
  private onClaimed(reply: ConquestBonusReceiveResponse): void {
    this.showClaimed(reply);
    showRewardLayer(reply.rndRewards);
  }
  private showClaimed({ ids }: { ids: readonly number[] }): void {
    // The cleared stages are read anew at each redraw, so the list does not keep an old count.
    this.showMilestones(CfgTables.getTable(Res.Json.JSON_levelreward).getArray(), ids, clearedStages());
  }
}
