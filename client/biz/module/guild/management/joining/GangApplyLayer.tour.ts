/*
 * Tours the applicants' dialog as it opens and, after all are refused, empty.
 */
import { UnionApplyAllRefuseRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import { hallArgs } from '../tourHall';

export default tour({
  account: 'all',
  args: hallArgs,
  states: { empty: { prepare: (hand) => hand.ask(UnionApplyAllRefuseRequest) } },
});
