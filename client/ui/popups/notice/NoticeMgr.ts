import { TipsDialogNotification } from '../../../../protocol/messages';
import { ToastCtrl } from '../../../biz/common/component/ToastCtrl';
import { UI_toast } from '../../../biz/common/component/toast.page';
import type { OpenRequest } from '../../../core/hub/services';
import { applyFunc, type Callable } from '../../../core/utils/func';
import { onReset } from '../../../engine/reset';
import { stage } from '../../../engine/stage';
import { BaseMgr } from '../../../net/BaseMgr';
import { UI_ZORDER } from '../../tables/UIConst';

/** How a notice is shown. */
export const NoticeShowType = {
  TOAST_TOP: 0,
} as const;

/** Something that happened, as the player reads it. A tap opens the link, or the view with its arguments. */
export interface NoticeInfo {
  title: string;
  msg: string;
  iconAndLink?: { icon: string; link?: OpenRequest };
  uiAndArgs?: { uiCfg: { name: string; icon: string }; args: readonly unknown[] };
  showType: (typeof NoticeShowType)[keyof typeof NoticeShowType];
}

/** Turns what the server announces into banners, which come one after the other and only in the game. */
export class NoticeMgr extends BaseMgr {
  /** By notice type; each gets the announced number and returns what to show. */
  private static _noticeInfoHandlerMap = new Map<number, Callable>();
  private static _toastTopPool: NoticeInfo[] = [];
  private static _toastTopCtrl: ToastCtrl | null = null;

  static regNoticeInfoHandler(type: number, handler: Callable): void {
    const handlers = NoticeMgr._noticeInfoHandlerMap;
    if (handlers.has(type)) console.warn('重复注册通知信息处理器 ', type);
    handlers.set(type, handler);
  }
  static getNoticeInfo(type: number, param: number): NoticeInfo | null {
    const handler = NoticeMgr._noticeInfoHandlerMap.get(type);
    if (!handler) console.error('无此类型的通知信息处理器', type);
    return handler && param ? (applyFunc(handler, null, [param]) as NoticeInfo | null) : null;
  }

  static toastTop(notice: NoticeInfo): void {
    const toast = NoticeMgr._toastTopCtrl;
    if (!BaseMgr.inGame || !toast || toast.isShow) {
      if (!NoticeMgr._toastTopPool.includes(notice)) NoticeMgr._toastTopPool.push(notice);
      return;
    }
    const { title, msg, iconAndLink, uiAndArgs } = notice;
    if (iconAndLink) toast.toast(title, msg, iconAndLink.icon, iconAndLink.link);
    else if (uiAndArgs) toast.toast(title, msg, uiAndArgs.uiCfg.icon, { ...uiAndArgs.uiCfg, args: uiAndArgs.args });
  }
  private static toastInPool(): void {
    const next = NoticeMgr._toastTopPool.shift();
    if (next) NoticeMgr.toastTop(next);
  }

  protected override onInit(): void {
    const page = new UI_toast();
    page.zOrder = UI_ZORDER.TOAST;
    page.centerX = 0;
    page.on('complete', NoticeMgr, NoticeMgr.toastInPool);
    stage.addChild(page);
    NoticeMgr._toastTopCtrl = page.script(ToastCtrl) ?? null;
  }
  protected override onEnterGame(): void {
    NoticeMgr.toastInPool();
  }
  override onEnable(): void {
    BaseMgr.listenTvrResponse(TipsDialogNotification, { thisObj: this, func: this.onTipsNotice });
  }
  /** What waits belongs to the player who leaves now. */
  override onDisable(): void {
    BaseMgr.removeTvrListener(this);
    NoticeMgr._toastTopPool = [];
  }

  private onTipsNotice({ type, intListPram }: TipsDialogNotification): void {
    if (!type) return;
    for (const param of intListPram) {
      const notice = NoticeMgr.getNoticeInfo(type, param);
      if (notice?.showType === NoticeShowType.TOAST_TOP) NoticeMgr.toastTop(notice);
    }
  }

  static {
    onReset(() => {
      NoticeMgr._noticeInfoHandlerMap = new Map();
      NoticeMgr._toastTopPool = [];
      NoticeMgr._toastTopCtrl = null;
    });
  }
}
