/*
 * Stages the ranking pop-up after gold conversions; it is ready once the player's own row shows.
 */
import { tour } from '../../../../ui/view/tour';
import type { ActionCBMB_RankLayer } from './ActionCBMB_RankLayer';
import { convertGold } from './tourRush';

export default tour<ActionCBMB_RankLayer>({
  account: 'middle',
  ready: ({ panel_self }) => panel_self.visible,
  states: { placed: { prepare: convertGold } },
});
