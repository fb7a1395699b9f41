/*
 * Names four states of the show room page, each reached by setting the selected tab index.
 */
import { tour } from '../view/tour';
import type { ShowRoom } from './ShowRoom';

const shelf = (index: number) => ({
  act: (view: ShowRoom) => {
    view.tab_shelf.selectedIndex = index;
  },
});

export default tour<ShowRoom>({
  account: 'rich',
  states: { cells: shelf(1), heroes: shelf(2), rows: shelf(3), hints: shelf(4) },
});
