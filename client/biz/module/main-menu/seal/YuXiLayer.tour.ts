/*
 * Drives the seal view into five states for the tour: each leaps two days ahead, taps a camp in
 * the list, then makes any further taps in order.
 */
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';

const TWO_DAYS = 2 * 86_400_000;

const at = (camp: number, ...taps: string[]) => ({
  prepare: (hand: Hand) => hand.leap(TWO_DAYS),
  async act(_view: unknown, hand: Hand) {
    for (const tap of [`list_camp[${camp}]`, ...taps]) await hand.tap(`YuXiLayer ${tap}`);
  },
});

export default tour({
  account: 'rich',
  states: {
    level: at(0, 'btn_levelup'),
    stage: at(1, 'tab_kind[1]'),
    early: at(2, 'tab_kind[1]'),
    locked: at(3),
    last: at(4),
  },
});
