/*
 * Shows four shards, the last one without buttons.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { tour } from '../../../../ui/view/tour';

/**
 * There is no number, as the view looks up what the player owns.
 */
const shard = (id: number, type: RewardType = RewardType.TYPE_碎片) => ({ type, id });

export default tour({
  account: 'rich',
  args: [[shard(2240105), true]],
  states: {
    random: { args: [[shard(8013), true]] },
    artifact: { args: [[shard(1, RewardType.TYPE_神器碎片), true]] },
    show: { args: [[shard(2140105)]] },
  },
});
