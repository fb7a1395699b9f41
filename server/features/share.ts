import { packages } from '../../content/tables/items';
import { WeiXinOnlineDotRequest, WeiXinOnlineInfoRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { reward } from '../rules/goods';

const SHARE_REWARD = 40;

/** When the next reward for sharing can be taken. */
answer(WeiXinOnlineInfoRequest, ({ player, now }) => {
  const { next } = player.doc('share', () => ({ next: now }));
  return { nextdrawtime: Math.max(0, next - now), cur: packages.find(SHARE_REWARD)!.itemValue.map(reward) };
});

// Tells that the player is still here, which the open connection says as well.
answer(WeiXinOnlineDotRequest, () => {});
