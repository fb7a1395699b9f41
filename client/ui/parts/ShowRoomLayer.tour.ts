import { tour } from '../view/tour';
// No player's script has it, so the tour brings it along.
import './ShowRoomLayer';
import type { ShowRoomLayer } from './ShowRoomLayer';

const shelf = (index: number) => ({
  act: (view: ShowRoomLayer) => {
    view.tab_shelf.selectedIndex = index;
  },
});

export default tour<ShowRoomLayer>({
  account: 'rich',
  states: { cells: shelf(1), heroes: shelf(2), rows: shelf(3), hints: shelf(4), contests: shelf(5) },
});
