/*
 * Stages the reward pop-up after gold conversions; it is ready once the own rank has text.
 */
import { tour } from '../../../../ui/view/tour';
import type { ActionCBMB_RewardLayer } from './ActionCBMB_RewardLayer';
import { convertGold } from './tourRush';

export default tour<ActionCBMB_RewardLayer>({
  account: 'middle',
  ready: ({ lab_rankOwn }) => lab_rankOwn.text !== '',
  states: { placed: { prepare: convertGold } },
});
