/*
 * Tells the tour how to show the rare-hero view: default arguments, a readiness test, and named
 * states that replace parts of them.
 */
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { tour } from '../../../../../ui/view/tour';
import type { SummonEffectLayer } from './SummonEffectLayer';

/**
 * The last two digits of the id give the star: 2240105 yields 5, 2130204 yields 4.
 */
const shown = (dataId: number, isNew: boolean) => [
  [{ dataId, star: dataId % 100, level: 1 }, SummonPoolType.TYPE_SUPER, isNew],
];

export default tour<SummonEffectLayer>({
  account: 'middle',
  showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
  zorder: UI_ZORDER.ZORDER_HERO_SHOW + 101,
  args: shown(2240105, true),
  // The tip appears once the hero stands.
  ready: ({ lab_tip, ani_enter }) => lab_tip.visible && !ani_enter.isPlaying,
  states: {
    four: { args: shown(2130204, false) },
    longName: { args: shown(2540805, true) },
    arriving: { args: shown(2140105, true), ready: () => true, frames: [50, 220, 400, 650, 900, 1250] },
  },
});
