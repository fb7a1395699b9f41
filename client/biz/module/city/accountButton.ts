import { Channel, ChannelType, isMiniGame } from '../../../core/config/Channel';
import { wxStatus } from '../../../core/native/miniGame/wxUtils';

/** The way to the game's official account: the platform's own channel names it, the operator's shows its offer. */
export function accountButton(): 'btn_gongzhong' | 'btn_gzyl' | undefined {
  if (!isMiniGame() || !wxStatus.WX_GZH) return undefined;
  return Channel.CUR_CHANNEL === ChannelType.CHANNEL_QN ? 'btn_gzyl' : 'btn_gongzhong';
}
