/** Brings a tour or a test through the tournament's week. */
import { KowState } from '../../../../protocol/enums/tournament';
import { KowGroupChanllengeRequest, KowGroupUIRequest, KowUIRequest } from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';
import { getTimeNow } from '../../../core/general/clock';
import { ServiceHub } from '../../../core/hub/ServiceHub';

/** Of this week; not for the states before the group stage. */
export async function leapTo(hand: Hand, wanted: KowState): Promise<void> {
  for (;;) {
    const { state, nextTime } = await hand.ask(KowUIRequest);
    if (state === wanted) return;
    await hand.leap(Math.ceil(nextTime - getTimeNow()) + 1000);
  }
}

/** Uses the day's tries, each on the weakest who is offered. */
export async function playDay(hand: Hand): Promise<void> {
  for (;;) {
    const { times, oppos } = await hand.ask(KowGroupUIRequest);
    if (times === 0) return;
    const [weakest] = oppos.map(({ playerInfo }) => playerInfo!).sort((a, b) => a.power - b.power);
    await hand.ask(KowGroupChanllengeRequest, { code: weakest!.playerCode });
  }
}

/** All three days of the group stage. */
export async function playGroup(hand: Hand): Promise<void> {
  await leapTo(hand, KowState.GROUP);
  await playDay(hand);
  for (const _ of ['Tuesday', 'Wednesday']) {
    await hand.leap('day');
    await playDay(hand);
  }
}

/** Opens a page as the main view does. */
export const onTab = (tab: number) => async (hand: Hand) => {
  ServiceHub.ui.showView('TXDYMainLayer');
  const view = await hand.view('TXDYMainLayer');
  await hand.settle();
  view.tab_page.selectedIndex = tab;
};
