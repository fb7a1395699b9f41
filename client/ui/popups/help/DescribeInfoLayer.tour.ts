/*
 * Opens the explanation by view name, with and without a tab, and with a ready text.
 */
import { tour } from '../../view/tour';

const view = (name: string, tab?: number) => ({ args: [[{ name }, tab]] });

export default tour({
  account: 'new',
  ...view('SummonLayer'),
  states: {
    tab: view('AltarLayer', 4),
    long: view('GangBattleMapLayer'),
    short: { args: [{ content: '尚未开启。' }] },
  },
});
