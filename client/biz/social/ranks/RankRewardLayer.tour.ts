/*
 * Sets up two states of the reward dialog: one where several milestones have been claimed
 * beforehand, and one for a new account on a different ranking.
 */
import { RankType } from '../../../../protocol/enums/social';
import { RankProgressRewardDrawRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';

const type = RankType.TYPE_ZHANLI;

export default tour({
  account: 'middle',
  args: [type],
  states: {
    some: {
      async prepare(hand) {
        for (const id of [301, 302, 303, 304, 306]) await hand.ask(RankProgressRewardDrawRequest, { type, id });
      },
    },
    early: { account: 'new', args: [RankType.TYPE_ZHENGZHAN] },
  },
});
