/*
 * Tours both panes of the task tab: the summoning tasks before and after a summon, and the board
 * before and after its first line is played. Requests in `prepare` set the state on the server,
 * and `toBoard` then switches the pane.
 */
import { GhostTab } from '../../../../../../protocol/enums/cardEvents';
import {
  ActGhostActiveTaskDrawRewardRequest,
  ActGhostActiveTaskInfoRequest,
  ActGhostGachaHeroRequest,
  ActGhostGachaHeroSelectRequest,
} from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../../host/events';
import { inEvent } from '../../host/eventTour';
import type { Act_SMKCTaskLayer } from './Act_SMKCTaskLayer';
import { playFirstRow } from './tourBoard';

/**
 * The board has a request of its own, so after the tap the tour waits for `qmdjInfo` and not for
 * `info`.
 */
async function toBoard(view: Act_SMKCTaskLayer, hand: Hand): Promise<void> {
  await hand.tap('Act_SMKCTaskLayer img_type2');
  await hand.until(() => view.qmdjInfo);
}

export default tour<Act_SMKCTaskLayer>({
  account: 'middle',
  ...inEvent(GODS_AND_DEMONS, GhostTab.TASKS),
  ready: ({ info }) => info !== undefined,
  states: {
    summoned: {
      async prepare(hand) {
        // The favourite comes first, since the summon names the same hero.
        await hand.ask(ActGhostGachaHeroSelectRequest, { id: 1 });
        await hand.ask(ActGhostGachaHeroRequest, { id: 1, type: 1 });
      },
    },
    board: { act: toBoard },
    line: {
      async prepare(hand) {
        await playFirstRow(hand);
        const { activetask } = await hand.ask(ActGhostActiveTaskInfoRequest);
        // Claimed one after another, each waiting for the answer before it.
        for (const { id } of activetask.slice(0, 3)) await hand.ask(ActGhostActiveTaskDrawRewardRequest, { id });
      },
      act: toBoard,
    },
  },
});
