/*
 * Names the states in which the roster is shown on a tour, each reached through opening arguments,
 * an action on the open view, or both. Tab 1 is the book and tab 2 the fetters.
 */
import { tour } from '../../../../../ui/view/tour';
import type { RoleBagLayer } from './RoleBagLayer';

const fettersFrom = (index: number) => ({
  args: [[2]],
  act: (view: RoleBagLayer) => view.list_fetter.scrollTo(index),
});

export default tour<RoleBagLayer>({
  account: 'middle',
  states: {
    noneOfCamp: { act: (_, hand) => hand.tap('RoleBagLayer box_heroCamp btn_mo') },
    enlarge: { act: (_, hand) => hand.tap('RoleBagLayer btn_add') },
    collection: { args: [[1]] },
    twoQualities: {
      args: [[1]],
      // Puts the upper edge of the second panel 400 below the top of the window, so that the end
      // of one quality and the start of the next are seen together.
      act: ({ panel_collection: sheet }) => Object.assign(sheet.vScrollBar, { value: sheet.childAt(1)!.y - 400 }),
    },
    unknownHeroes: { args: [[1]], act: (_, hand) => hand.tap('RoleBagLayer box_collectionCamp btn_shen') },
    fetters: fettersFrom(0),
    fetters2: fettersFrom(3),
    fetters3: fettersFrom(6),
    fetters4: fettersFrom(9),
  },
});
