import { onReset } from '../../engine/base/reset';

/** The channels the game is published through, and the names of their SDKs. */
export const ChannelType = {
  CHANNEL_QN: 'quarn',
  CHANNEL_WX: 'weixin',
  CHANNEL_JH: 'sdk_jh',
  /** The game's own accounts, in any browser. */
  CHANNEL_KROQA: 'kroqa',
  Publisher: 'brenwick',
  Fast: 'fast',
  FastHuaweiH5: 'fast_huaweih5',
  FastXiaomi: 'fast_xiaomi',
  FastVivo: 'fast_vivo',
  FastOppo: 'fast_oppo',
} as const;

export const Channel = {
  CHANNEL_TYPE: ChannelType,
  /** The one that this page belongs to; some features exist in one channel only. */
  CUR_CHANNEL: '',
};
onReset(() => {
  Channel.CUR_CHANNEL = '';
});

/** Whether the game runs as a mini-game of the messaging platform, whose own calls exist nowhere else. */
export function isMiniGame(): boolean {
  const { CHANNEL_WX, CHANNEL_QN } = ChannelType;
  return Channel.CUR_CHANNEL === CHANNEL_WX || Channel.CUR_CHANNEL === CHANNEL_QN;
}
