/*
 * Opens the reward dialog for an item and for several other kinds of reward, where an id of -1 is
 * given unless the kind needs one.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { tour } from '../../view/tour';

const reward = (type: RewardType, id = -1) => ({ args: [[type, id]] });

export default tour({
  account: 'rich',
  ...reward(RewardType.TYPE_ITEM, 2002),
  states: {
    gold: reward(RewardType.TYPE_GOLD),
    jade: reward(RewardType.TYPE_魂玉, 104),
    title: reward(RewardType.TYPE_称号, 1),
    head: reward(RewardType.TYPE_头像, 21101),
    artifact: reward(RewardType.TYPE_神器碎片, 1),
  },
});
