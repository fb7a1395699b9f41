/*
 * Tours the boss lair after a strike, and once more with an earlier chapter chosen.
 */
import { UnionBossChanllengeExecuteRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import type { GangBossLayer } from './GangBossLayer';

async function weekOn(hand: Hand): Promise<void> {
  // 180 hours are seven and a half days.
  await hand.leap(180 * 3600_000);
  await hand.ask(UnionBossChanllengeExecuteRequest);
}

export default tour<GangBossLayer>({
  account: 'rich',
  // showBoss writes this text, so it tells that a reply has been drawn.
  ready: (view) => view.lab_bar.text !== '',
  states: {
    fought: { prepare: weekOn },
    killed: {
      prepare: weekOn,
      async act({ list_boss }, hand) {
        // Lets the layer's own delayed scroll finish first.
        await hand.pass(500);
        list_boss.scrollTo(0);
        await hand.tap('GangBossLayer list_boss[1]');
      },
    },
  },
});
