import { ChannelType } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { StandInMiniGame } from '../../core/native/miniGame/standInMiniGame';
import { HttpUtil } from '../../ui/facade/HttpUtil';
import { hostHooks } from '../host/hostHooks';
import { askOutcome } from '../pay/paymentPrompt';
import type { SdkConfig } from '../sdk/ChannelSDK';
import type { Fields } from './channelScripts';
import { StandInFastScript, StandInMixScript } from './standInScripts';
import { standInSettings } from './standInSettings';

const HOOKS = { pay: '__paySuccess', fail: '__payError', cancel: '__payClose' } as const;

/** The channel tells both the page and the game's servers how it ended. */
function playPayment(order: Fields): void {
  const goods = String(order.productName ?? order.orderName);
  askOutcome(goods, Number(order.amount ?? order.price), (outcome) => {
    hostHooks[HOOKS[outcome]]();
    HttpUtil.send(String(order.callbackUrl), { orderid: order.orderId, outcome }, { method: 'post' });
  });
}

/** What the page host and the operator answer. */
const miniGameAnswers = () => ({
  'res/index_resnew.html': `ver${GameConfig.resVersion}=${new URL('.', location.href)}`,
  'WX_ACT/index_act.html': 'share=1&collect=1&gongzhong=1&jiaqun=1&haoping=1&kuaisujinru=1&isCanChat=1',
  'pay/paystatus.html': 'iosPay=1',
  'a=login': { code: 1001, openid: 'test', real_openid: 'test' },
  'a=setTunnelClick': {},
  'a=getMaterials': { status: 1001, data: {} },
  'a=get_box_list': { data: [] },
  'a=open_box': {},
  'a=click_box': {},
});

/**
 * Lets developers play every channel in a browser: open the game with `?sdk=fast_xiaomi` or `?channel=weixin`. What it asks
 * its channel stands in `BWMIX.asked`, `BWFAST.asked` or `wx.asked`.
 */
export function bringStandIns({ name, channel }: SdkConfig): void {
  GameConfig.channels ??= standInSettings;
  if (name === ChannelType.FastHuaweiH5) new StandInMixScript().onPay = playPayment;
  else if (name.startsWith(ChannelType.Fast)) new StandInFastScript().onPay = playPayment;
  else if (channel === ChannelType.CHANNEL_WX || channel === ChannelType.CHANNEL_QN)
    Object.assign(new StandInMiniGame().answers, miniGameAnswers());
}
