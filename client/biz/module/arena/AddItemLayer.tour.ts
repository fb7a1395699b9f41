/*
 * Opens the ticket dialog with a middle account and a new one.
 */
import { tour } from '../../../ui/view/tour';
import { AddItemConst } from './AddItemConst';

export default tour({
  account: 'middle',
  args: [AddItemConst.ADD_ITEM_TYPE.TYPE_竞技场次数],
  states: { short: { account: 'new' } },
});
