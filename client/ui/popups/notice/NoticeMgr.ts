import type { Values } from '../../../../protocol/enums/values';
import { TipsDialogNotification } from '../../../../protocol/messages';
import { ToastCtrl } from '../../../biz/common/component/ToastCtrl';
import { UI_toast } from '../../../biz/common/component/toast.page';
import type { OpenRequest } from '../../../core/hub/views';
import { onReset } from '../../../engine/base/reset';
import { stage } from '../../../engine/nodes/stage';
import { BaseMgr } from '../../../net/BaseMgr';
import { UI_ZORDER } from '../../tables/UIConst';

/** How a notice is shown. */
const NoticeShowType = {
  TOAST_TOP: 0,
} as const;

interface NoticeView {
  name: string;
  icon: string;
}

/** Something that happened, as the player reads it. A tap opens the link, or the view with its arguments. */
export interface NoticeInfo {
  title: string;
  msg: string;
  iconAndLink?: { icon: string; link?: OpenRequest };
  uiAndArgs?: { uiCfg: NoticeView; args: readonly unknown[] };
  showType: Values<typeof NoticeShowType>;
}

/** Gets the announced number and returns what to show; it runs on its caller. */
interface NoticeHandler {
  func(param: number): NoticeInfo | null;
  caller?: unknown;
}

/** Turns what the server announces into banners, which come one after the other and only in the game. */
export class NoticeMgr extends BaseMgr {
  static readonly ShowType = NoticeShowType;
  /** By notice type. */
  private static _noticeInfoHandlerMap = new Map<number, NoticeHandler>();
  private static _toastTopPool: NoticeInfo[] = [];
  private static _toastTopCtrl: ToastCtrl | null = null;

  static regNoticeInfoHandler(type: number, handler: NoticeHandler | null): NoticeHandler | null {
    if (!type || !handler) return null;
    const handlers = NoticeMgr._noticeInfoHandlerMap;
    if (handlers.has(type)) console.warn('重复注册通知信息处理器 ', type);
    handlers.set(type, handler);
    return handler;
  }
  static getNoticeInfo(type: number, param: number): NoticeInfo | null {
    if (!type || !param) return null;
    const handler = NoticeMgr._noticeInfoHandlerMap.get(type);
    if (!handler) console.error('无此类型的通知信息处理器 ', type);
    return handler?.func.call(handler.caller, param) ?? null;
  }

  /**
   * Shows a notice, or lets it wait until the player is in the game and the banner is free. It is given as a whole, or as
   * title and text with an icon and a link, or with a view and its arguments.
   */
  static toastTop(notice: NoticeInfo): void;
  static toastTop(title: string, msg: string, icon: string, link?: OpenRequest): void;
  static toastTop(title: string, msg: string, view: NoticeView, args?: readonly unknown[]): void;
  static toastTop(...given: [NoticeInfo] | Parameters<typeof noticeOf>): void {
    const notice = given.length === 1 ? given[0] : noticeOf(...given);
    const toast = NoticeMgr._toastTopCtrl;
    const { title, msg, iconAndLink, uiAndArgs } = notice;
    if (Array.isArray(iconAndLink?.link)) console.warn('不可处理的消息提醒!');
    else if (!BaseMgr.inGame || !toast || toast.isShow) NoticeMgr.pushToast(notice);
    else if (iconAndLink) toast.toast(title, msg, iconAndLink.icon, iconAndLink.link);
    else if (uiAndArgs) toast.toast(title, msg, uiAndArgs.uiCfg.icon, { args: uiAndArgs.args, ...uiAndArgs.uiCfg });
  }
  static hideToastTop(immediately = false): void {
    NoticeMgr._toastTopCtrl?.hide(immediately);
  }
  /** None waits twice. */
  static pushToast(notice: NoticeInfo): NoticeInfo | null {
    const waiting = NoticeMgr._toastTopPool;
    if (waiting.includes(notice)) return null;
    waiting.push(notice);
    return notice;
  }
  static toastInPool(): void {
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
  /** What waits or is shown belongs to the player who leaves now. */
  override onDisable(): void {
    BaseMgr.removeTvrListener(this);
    NoticeMgr._toastTopPool = [];
    NoticeMgr.hideToastTop(true);
    NoticeMgr._toastTopCtrl?.setLink(null);
  }

  private onTipsNotice({ type, intListPram }: TipsDialogNotification): void {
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

function noticeOf(
  title: string,
  msg: string,
  look: string | NoticeView,
  more?: OpenRequest | readonly unknown[],
): NoticeInfo {
  const notice = { title, msg, showType: NoticeShowType.TOAST_TOP };
  return typeof look === 'string'
    ? { ...notice, iconAndLink: { icon: look, link: more as OpenRequest } }
    : { ...notice, uiAndArgs: { uiCfg: look, args: (more ?? []) as readonly unknown[] } };
}
