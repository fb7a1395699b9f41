import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { pauseGame, resumeGame } from '../../core/general/pause';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { HostObject } from '../../core/native/hostRuntime';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { PayOrderMgr } from '../pay/PayOrderMgr';

/** What an app shell lays on the page for these functions. */
interface HostPage {
  /** A payment that the shell knows of. */
  orderExt?: { developerPayload?: string };
  JavaFuncs?: HostObject;
}
const page = globalThis as HostPage;

const tell = (text: string) => SystemEvents.event(GameEvent.SHOW_TIP_LAYER, text);

/** Nobody waits any more; goods that come all the same are shown. */
function endPayment(text: string): void {
  tell(text);
  PayOrderMgr.currOrder = null;
}

function closeAllSound(): void {
  console.log('关闭背景音乐');
  SoundMgr.stopBGM();
}
function openAllSound(): void {
  console.log('开启背景音乐');
  SoundMgr.playBGM();
}

/** The functions by which app shells and channel scripts lead the game. */
export const hostHooks = {
  closeAllSound,
  openAllSound,
  pauseAudio: closeAllSound,
  resumeAudio: openAllSound,
  pauseGame(): void {
    console.log('pauseGame');
    pauseGame();
  },
  resumeGame(): void {
    console.log('resumeGame');
    resumeGame();
  },

  /** The shell may hand over the same payment again. */
  sendOrderExt(): void {
    const { orderExt } = page;
    if (!orderExt) return;
    const isKnown = GameData.OrderExtList.some((one) => one.developerPayload === orderExt.developerPayload);
    if (!isKnown) GameData.OrderExtList.push({ ...orderExt });
  },
  orderExtResponse(data: string): void {
    try {
      page.JavaFuncs ??= ServiceHub.native.bridge as HostObject;
      page.JavaFuncs.call('orderExtResponse', data);
    } catch (error) {
      tell(`验证订单失败  ${(error as Error).message}`);
    }
  },

  // How a payment ended, as far as the channel knows: the goods come from the game server.
  __paySuccess: () => tell('支付成功'),
  __payError: () => endPayment('支付失败，请重新支付'),
  __payClose: () => endPayment('支付取消'),
};
