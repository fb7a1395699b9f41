import { GameConfig } from '../../core/config/GameConfig';
import { onReset } from '../../engine/base/reset';
import { HttpUtil } from '../../ui/facade/HttpUtil';
import { md5 } from './md5';

interface Callbacks {
  success(reply: unknown): void;
  fail(error: string): void;
}

const settings = () => GameConfig.channels?.aggregator;

/** Tells the aggregator of mini-apps of log-ins and orders, signed with the key that both know. */
export const ZorvRecorder = {
  /** The player of the last log-in. */
  openUserId: '',

  loginPost({ code }: { code: string }, callbacks: Callbacks): void {
    // Also where the page says nothing of its system: the aggregator knows its players by these very texts.
    const openUserId = `${code}_${(globalThis as { isIos?: string }).isIos}`;
    ZorvRecorder.openUserId = openUserId;
    const { userUrl, unionAppId } = settings() ?? {};
    const record = { simpleCode: 'MINIAPP', unionAppId, openUserId, nickName: '', adId: '' };
    post(`${userUrl}/union/miniapp/login`, record, callbacks);
  },

  payPost(order: { orderNo: string; productNo: string; amount: number }, callbacks: Callbacks): void {
    const { openUserId } = ZorvRecorder;
    const { orderNo, productNo, amount } = order;
    const { payUrl, unionAppId } = settings() ?? {};
    const record = { simpleCode: 'MINIAPP', uid: '', unionAppId, openUserId, orderNo, productNo, amount, adId: '' };
    post(`${payUrl}/union/miniapp/order/submit`, record, callbacks);
  },
};
onReset(() => {
  ZorvRecorder.openUserId = '';
});

/** The signature covers the text of the record, whose fields therefore have an order. */
function post(url: string, record: object, { success, fail }: Callbacks): void {
  const { appId: appID, openKey } = settings() ?? {};
  if (!openKey) {
    fail('There is no key to sign with');
    return;
  }
  const json = JSON.stringify(record);
  const ext = '{}';
  const sign = md5(`${appID}${json}${ext}${openKey}`);
  const options = { method: 'post', onComplete: { func: success }, onError: { func: fail } } as const;
  HttpUtil.send(url, { appID, json, ext, sign }, options);
}
