/*
 * Opens the bag on its items, its shards and its jades, one state for each.
 */
import { BagType } from '../../../../../protocol/enums/item';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  states: {
    items: { args: [[BagType.TYPE_ITEM]] },
    shards: { args: [[BagType.TYPE_JIANGHUN]] },
    jades: { args: [[BagType.TYPE_HUNYU]] },
  },
});
