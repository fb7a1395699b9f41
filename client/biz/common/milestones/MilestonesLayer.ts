import type { ItemValue } from '../../../../content/tables/values';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { Kit } from '../../../ui/tables/Kit';
import { UI_tongguanjiangli } from './MilestonesLayer.page';

export interface Milestone {
  id: number;
  /** How many stages or floors must be passed. */
  condition: number;
  itemValue: readonly ItemValue[];
}

/** Rewards for having come so far, in the campaign or in the tower. The list is empty until it is told what is claimed. */
export abstract class MilestonesLayer extends UI_tongguanjiangli {
  /** Asks the server for the reward of a row. */
  abstract getReward(row: Milestone): void;

  /** What can be claimed stands first, what is claimed last. */
  protected showMilestones(rows: readonly Milestone[], claimed: readonly number[], passed: number): void {
    const group = ({ id, condition }: Milestone) => (claimed.includes(id) ? 2 : condition <= passed ? 0 : 1);
    this.lst_item.onRender(this, (cell: MilestoneCell) =>
      this.showMilestone(cell, claimed.includes(cell.dataSource.id), passed),
    ).array = [...rows].sort((a, b) => group(a) - group(b) || a.id - b.id);
  }

  private showMilestone(cell: MilestoneCell, isClaimed: boolean, passed: number): void {
    const { img_row, lab_title, list_reward, btn_get, dataSource: row } = cell;
    const isReached = row.condition <= passed;
    img_row.skin = (isClaimed ? Kit.row_done : isReached ? Kit.row_on : Kit.row).skin;
    lab_title.text = format(UIText.TEXT_GJ_REWARD_LAB_1, row.condition, Math.min(passed, row.condition), row.condition);
    showRewards(list_reward, row.itemValue);
    btn_get.visible = isClaimed || isReached;
    btn_get.gray = isClaimed;
    const label = isClaimed ? UIText.TEXT_GJ_REWARD_LAB_TEXT2 : UIText.TEXT_GJ_REWARD_LAB_TEXT1;
    btnAddClickWithName(btn_get, this, this.getReward, label, [row]);
    if (isClaimed) btn_get.offPointer();
  }
}

type MilestoneCell = CellOf<MilestonesLayer['lst_item'], Milestone>;
