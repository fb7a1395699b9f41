/*
 * Fills the reward part that the result pages share and moves it into view. The row is as wide as
 * its rewards, up to four cells; an empty list shows a line of text in its place.
 */
import type { RewardRecord } from '../../../../../../protocol/messages';
import { UIText } from '../../../../../core/text/UIText';
import type { List } from '../../../../../engine/controls/list';
import type { Node } from '../../../../../engine/nodes/node';
import type { Label } from '../../../../../engine/text/label';
import { backOut } from '../../../../../engine/time/ease';
import { tweens } from '../../../../../engine/time/tweens';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';

const CELL = 130;
/** More rewards scroll. */
const IN_SIGHT = 4;
const RISE_MS = 500;

interface LootPart<V> {
  box_rewards: Node;
  lab_rewards: Label;
  lab_none: Label;
  list_reward: List<V>;
}

/** Fills the part `rewards`, which rises into its place. */
export function showLoot<V>(
  { box_rewards, lab_rewards, lab_none, list_reward }: LootPart<V>,
  loot: readonly RewardRecord[],
  margin = 0,
): void {
  lab_rewards.text = UIText.TEXT_WIN_LAYER_LAB_00;
  // Two rewards make the row 260 wide, five make it 4 * 130 = 520, and none leave only the margin.
  list_reward.width = CELL * Math.min(IN_SIGHT, loot.length) + margin;
  list_reward.scrollBar.hide = true;
  showRewards(list_reward, loot);
  lab_none.visible = loot.length === 0;
  // The tween starts 40 lower and transparent and ends at the present place, so the box must
  // already stand where it belongs when this is called.
  tweens.from(box_rewards, { y: box_rewards.y + 40, alpha: 0 }, RISE_MS, { ease: backOut });
}
