/*
 * Stages the daily dungeon for a tour, one state for each theme, with accounts that have come far
 * enough to show it.
 */
import { DungeonSweepOneButtonRequest } from '../../../../../protocol/messages';
import { type TourStop, tour } from '../../../../ui/view/tour';
import type { DailyDungeonLayer } from './DailyDungeonLayer';

const theme = (index: number, firstRow = 0): TourStop<DailyDungeonLayer> => ({
  async act(view, hand) {
    // Choosing a theme scrolls its stages back to the top, so the tap must come before the scroll.
    await hand.tap(`DailyDungeonLayer list_theme[${index}]`);
    view.list_stage.scrollTo(firstRow);
  },
});

export default tour<DailyDungeonLayer>({
  account: 'middle',
  states: {
    first: { account: 'new', prepare: (hand) => hand.gm('levelUp_10') },
    experience: theme(1, 3),
    heroes: theme(2),
    artifacts: {
      account: 'rich',
      prepare: (hand) => hand.ask(DungeonSweepOneButtonRequest, { type: 4 }),
      ...theme(3, 7),
    },
    jades: { account: 'all', ...theme(4, 11) },
  },
});
