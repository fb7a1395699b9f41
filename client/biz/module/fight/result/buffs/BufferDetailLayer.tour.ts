/*
 * Shows the dialog with four buffs and, in the state `none`, without one, so that the hint
 * appears.
 */
import { Buff, buffs } from '../../../../../../content/tables/battle/buffs';
import { tour } from '../../../../../ui/view/tour';

/**
 * Only `config` is filled in, as the dialog reads nothing else of a buff.
 */
const held = [Buff.attackUp, Buff.shield, Buff.burn, Buff.secondLife].map((id) => ({ config: buffs.find(id) }));

export default tour({
  account: 'middle',
  args: [{ dir: 'left', index: 0, buffs: held }],
  states: { none: { args: [{ dir: 'left', index: 0, buffs: [] }] } },
});
