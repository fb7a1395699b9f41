/*
 * Pictures the donation view for a level 3 guild, and for a level 10 guild once a donation and a
 * chest claim have been sent.
 */
import { UnionContributeBonusRequest, UnionContributeRequest, UnionSummary } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

/**
 * The inner array is the constructor's one-element tuple.
 */
const guildOf = (level: number, exp: number) => [[UnionSummary.of({ level, exp })]];

export default tour({
  account: 'all',
  args: guildOf(3, 14_000),
  states: {
    donated: {
      account: 'rich',
      args: guildOf(10, 0),
      async prepare(hand) {
        await hand.leap(12 * 3_600_000);
        await hand.ask(UnionContributeRequest, { type: 3 });
        await hand.ask(UnionContributeBonusRequest, { box: 20001 });
      },
    },
  },
});
