/*
 * Opens the reward layer with a real reply: time leaps ahead, the claim is sent, and the reply
 * with its type becomes the constructor's arguments.
 */
import { ConquestIdleBonusRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { GuajiRewardType } from './IdleResult';

/**
 * Minutes become milliseconds: 500 gives 30,000,000.
 */
const claimAfter = (minutes: number) => async (hand: Hand) => {
  await hand.leap(minutes * 60_000);
  return [await hand.ask(ConquestIdleBonusRequest, {}), GuajiRewardType.TYPE_挂机];
};

export default tour({
  account: 'middle',
  args: claimAfter(500),
  states: { top: { account: 'all', args: claimAfter(1) } },
});
