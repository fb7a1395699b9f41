/*
 * Plays until one floor is passed, asks for the drops lying there by their codes, and then goes
 * down. The reply to that last request is what the view is opened with.
 */
import { WuchaoEventType } from '../../../../../../protocol/enums/raid';
import { WuchaoEventDropRequest, WuchaoNextStageRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import { raidUntil } from '../tourRaid';

export default tour({
  account: 'rich',
  async args(hand) {
    const { event } = await raidUntil(hand, ({ passStage }) => passStage === 1);
    const drops = event.filter(({ type }) => type === WuchaoEventType.Drop);
    await hand.ask(WuchaoEventDropRequest, { code: drops.map(({ code }) => code) });
    return [await hand.ask(WuchaoNextStageRequest)];
  },
});
