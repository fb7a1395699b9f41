/*
 * Gives the tour sample arguments for the fetter view: a fetter with levels in both arrays, and
 * one with neither as `untouched`.
 */
import { HeroCollectionInfoRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  prepare: (hand) => hand.ask(HeroCollectionInfoRequest, {}),
  args: [[{ fetterId: 1001, attributeId: [1001205, 1001206, 1001405], canAttributeId: [1001207, 1001208, 1001406] }]],
  states: { untouched: { args: [[{ fetterId: 1010, attributeId: [], canAttributeId: [] }]] } },
});
