/*
 * Shows the recasting dialog for a jade the account owns, and in a second state after a roll.
 */
import { SoulsRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';

/**
 * Looks the jade up at run time, as its code comes from the server.
 */
const ownJade = (kind: number) => async (hand: Hand) => [
  [(await hand.ask(SoulsRequest)).souls.find(({ dataId }) => dataId === kind)],
];

export default tour({
  account: 'rich',
  args: ownJade(106),
  states: { rolled: { args: ownJade(103), act: (_view, hand) => hand.tap('HunYuCZLayer btn_recast') } },
});
