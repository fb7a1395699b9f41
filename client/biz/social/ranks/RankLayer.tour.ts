/*
 * Shows three cases: an ordinary account, the power ranking for 'all', and a new account raised by
 * command beforehand.
 */
import { RankType } from '../../../../protocol/enums/social';
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: {
    first: { account: 'all', args: [[RankType.TYPE_ZHANLI]] },
    unranked: { account: 'new', prepare: (hand) => hand.gm('levelUp_12'), args: [[RankType.TYPE_XIULIANTA]] },
  },
});
