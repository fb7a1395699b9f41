/*
 * Opens the reward board for the view tour: with a list of two rewards, and with a bare soul jade
 * or shard, of which the board takes just the id.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { PublicReceiveType } from '../../core/enums/popups';
import { tour } from '../view/tour';
import { type PublicReceiveLayer, showPublicReceiveLayer } from './PublicReceiveLayer';

const contents = [
  { type: RewardType.TYPE_DIAMOND, id: -1, num: 50 },
  { type: RewardType.TYPE_ITEM, id: 101, num: 3 },
];

export default tour<PublicReceiveLayer>({
  account: 'new',
  open: () => showPublicReceiveLayer([PublicReceiveType.BOX, contents, 1]),
  states: {
    jade: {
      open: () => showPublicReceiveLayer([PublicReceiveType.SOUL_JADE, { type: RewardType.TYPE_魂玉, id: 103 }, true]),
    },
    summon: {
      // The false at the end leaves the button disabled.
      open: () =>
        showPublicReceiveLayer([PublicReceiveType.SCORE_SUMMON, { type: RewardType.TYPE_碎片, id: 8001 }, false]),
    },
  },
});
