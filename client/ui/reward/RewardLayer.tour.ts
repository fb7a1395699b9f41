/*
 * Opens the board of gains for the view tour with different numbers of gains, which decide its
 * height, and once with two labelled buttons.
 */
import { RewardType } from '../../../protocol/enums/reward';
import type { FrameClip } from '../../engine/animation/frameClip';
import { tour } from '../view/tour';
import { type Gain, type RewardLayer, showRewardLayer } from './RewardLayer';

const gains: readonly Gain[] = [
  { type: RewardType.TYPE_DIAMOND, id: -1, num: 500 },
  { type: RewardType.TYPE_GOLD, id: -1, num: 360_000 },
  { type: RewardType.TYPE_ITEM, id: 101, num: 12 },
  { type: RewardType.TYPE_HERO, id: 2110101, num: 1, star: 5 },
  { type: RewardType.TYPE_EQUIP, id: 11100, num: 2 },
  { type: RewardType.TYPE_碎片, id: 8001, num: 30 },
  { type: RewardType.TYPE_称号, id: 1, num: 1 },
  { type: RewardType.TYPE_头像, id: 21101, num: 1 },
  { type: RewardType.TYPE_HERO, id: 2110101, num: 1, star: 12 },
];

export default tour<RewardLayer>({
  account: 'new',
  // Eight gains fill two lines of four; all nine need a third.
  open: () => showRewardLayer(gains.slice(0, 8)),
  states: {
    precious: {
      open: () =>
        showRewardLayer([
          { type: RewardType.TYPE_魂玉, id: 106 },
          { type: RewardType.TYPE_ITEM, id: 2003 },
        ]),
      // Ready once the light in every cell is playing, which needs rewards whose table rows have a
      // `trait`.
      ready: ({ list_array }) => list_array.cells.every(({ img_bg }) => img_bg.find<FrameClip>('ani_light')?.isPlaying),
    },
    one: { open: () => showRewardLayer(gains[1]) },
    again: { open: () => showRewardLayer(gains, null, null, ['确定', '再来10次']) },
  },
});
