/*
 * Tours the purchase popup of a fund, opened with its type and an info answer asked for
 * beforehand.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { ActBarrierFundInfoRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';

const type = ActType.TYPE_修炼塔基金;

export default tour({
  account: 'middle',
  args: async (hand) => [[type, await hand.ask(ActBarrierFundInfoRequest, { type })]],
});
