/*
 * Lists the one-time tier rewards and lets the player claim those already reached. The constructor
 * takes the player's level and the ids claimed so far, and each drawing of the list reads these
 * two. A claim that succeeds adds to the set, sorts the list anew and then shows what was paid.
 */
import type { TierRewardRow } from '../../../../../content/tables/contest/plains';
import { PlainsArenaLevelRewardRequest, type PlainsArenaLevelRewardResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { badgeOf } from '../tiers';
import { UI_zyltjiangli } from './ZyltJinJiRewardLayer.page';

/** What is paid once for reaching each tier. */
@gameview('ZyltJinJiRewardLayer')
export class ZyltJinJiRewardLayer extends UI_zyltjiangli {
  private readonly level: number;
  /**
   * Holds ids of reward rows, not tiers; a row's tier is its `condition`.
   */
  private readonly claimed: Set<number>;

  constructor([level, levelbox]: readonly [level: number, levelbox: readonly number[]]) {
    super();
    this.level = level;
    this.claimed = new Set(levelbox);
    this.list_rewards.onRender(this, this.showRow);
    this.showList();
  }

  private showList(): void {
    // Claimable rows come first, then those out of reach, then the claimed ones, and the id breaks
    // ties. At level 4 with id 1 claimed, row 1 gets 2, an unclaimed row with condition 4 gets 0
    // and one with condition 5 gets 1.
    const order = ({ id, condition }: TierRewardRow) => (this.claimed.has(id) ? 2 : condition > this.level ? 1 : 0);
    const rows = CfgUtil.getJsonRes(Res.Json.JSON_plainsarenareward) ?? [];
    // `toSorted` returns a copy, so the config table keeps its own order.
    this.list_rewards.array = rows.toSorted((a, b) => order(a) - order(b) || a.id - b.id);
  }

  private showRow(row: CellOf<ZyltJinJiRewardLayer['list_rewards'], TierRewardRow>): void {
    const { id, description, condition, itemValue } = row.dataSource;
    const isClaimed = this.claimed.has(id);
    row.img_tier.skin = badgeOf(condition);
    row.lab_title.text = description;
    showRewards(row.list_reward, itemValue);
    // The field `level` carries the row's id, and the reply's `level` goes back into the set of
    // claimed ids.
    const claim = () => operation(PlainsArenaLevelRewardRequest)({ level: id }, this, this.onClaimed);
    const isReached = condition <= this.level;
    const [unreached] = UIText.TEXT_ACT_SDJJ_INFO1;
    const reached = isClaimed ? UIText.TEXT_GJ_REWARD_LAB_TEXT2 : UIText.TEXT_GJ_REWARD_LAB_TEXT1;
    btnAddClickWithName(row.btn_get, this, claim, isReached ? reached : unreached);
    row.btn_get.disabled = isClaimed || !isReached;
  }

  private onClaimed({ level, rewards }: PlainsArenaLevelRewardResponse): void {
    // This has to come before the list is rebuilt, since both the order and the button state read
    // the set.
    this.claimed.add(level);
    this.showList();
    showRewardLayer(rewards);
    outdate();
  }
}
