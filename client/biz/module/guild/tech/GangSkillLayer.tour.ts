/*
 * Shows the technology view on its different tabs, and the burst of light after a tap.
 */
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import type { GangSkillLayer } from './GangSkillLayer';
import { lightNodes } from './tourTech';

/**
 * The nodes are lit before the view is there to act on; the line's id is 101 plus the tab.
 */
const line = (tab: number, nodes: number) => ({
  prepare: (hand: Hand) => lightNodes(hand, 101 + tab, nodes),
  act: (view: GangSkillLayer, hand: Hand) => hand.tap(view.tab_line.tab(tab)!),
});

export default tour<GangSkillLayer>({
  account: 'all',
  states: {
    tank: line(1, 2),
    mage: line(2, 11),
    support: line(3, 4),
    lighting: { act: (view, hand) => hand.tap(view.btn_light), frames: [200, 450] },
  },
});
