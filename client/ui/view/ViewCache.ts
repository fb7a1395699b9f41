import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import { ResLoader } from '../../core/res/ResLoader';
import { objInfo } from '../../core/utils/object';
import { now } from '../../core/utils/time';
import { onReset } from '../../engine/base/reset';
import { Dialog } from '../../engine/dialogs/dialog';
import { dialogs } from '../../engine/dialogs/dialogs';
import type { View } from '../../engine/nodes/view';
import { timers } from '../../engine/time/timers';
import type { UI_SHOW_TYPE } from '../tables/UIConst';
import type { ViewClass } from './ViewOptions';

/** What is known about the view of one name. */
interface ViewInfo {
  readonly name: string;
  readonly res: readonly string[] | undefined;
  readonly showType: UI_SHOW_TYPE;
  /** The view itself, open or waiting to be opened again. */
  instance: View | null;
  showed: boolean;
  showTime: number;
  lastCloseTime: number;
  zOrder: number;
}

/** How long after the last closing the cache is looked through, and after how long a released view must be gone. */
const CLEAN_UP_MS = 2000;
const CHECK_MS = 1000;
/** What holds only files goes first, as if it had closed an hour earlier. */
const FILES_ONLY_AGE = 3_600_000;

/** Remembers every view that was opened, and destroys closed ones when there are too many. */
export class ViewCache {
  /** So many instances may live, open ones among them. */
  static readonly MAX_CACHED_VIEW = 5;
  static readonly _viewInfo = new Map<string, ViewInfo>();
  static currCachedViewNum = 0;

  static addViewInfo(view: View, showType: UI_SHOW_TYPE): ViewInfo {
    const { __res: res } = view.constructor as ViewClass;
    const info: ViewInfo = {
      name: view.name,
      res,
      showType,
      instance: null,
      showed: false,
      showTime: 0,
      lastCloseTime: 0,
      zOrder: 0,
    };
    ViewCache._viewInfo.set(info.name, info);
    ViewCache.setInstance(info, view);
    return info;
  }

  /** The record of this very view: one of the same name may have been opened beside it by hand. */
  static infoOf(view: View): ViewInfo | undefined {
    const info = ViewCache._viewInfo.get(view.name);
    return info?.instance === view ? info : undefined;
  }

  static setInstance(info: ViewInfo, instance: View | null): void {
    const old = info.instance;
    if (old === instance) return;
    info.instance = instance;
    console.debug('[view]', '更新界面信息', `${info.name}.instance`, `${objInfo(old)}-->${objInfo(instance)}`);
    ViewCache.currCachedViewNum += instance ? 1 : -1;
    console.debug('[view]', '当前已缓存界面数量', ViewCache.currCachedViewNum);
    if (instance) ResLoader.addResRefCount(info.res);
    else ResLoader.rmResRefCount(info.res);
    if (old) ViewCache.checkDestroyed(old);
    ViewCache.printLater();
  }

  static setShowed(info: ViewInfo, showed: boolean): void {
    if (info.showed === showed) return;
    info.showed = showed;
    console.debug('[view]', '更新界面信息', info.name, `showed ${!showed}-->${showed}`);
    ViewCache.printLater();
    if (showed) return;
    info.lastCloseTime = now();
    timers.once(CLEAN_UP_MS, ViewCache, ViewCache.clearCachedView);
    if (!info.instance?.autoDestroyAtClosed) return;
    console.debug('[view]', '不缓存此界面', objInfo(info.instance));
    ViewCache.setInstance(info, null);
  }

  /** After all dialogs closed at once; those that were opened again since then stay as they are. */
  static closeAllInfos(): void {
    for (const info of ViewCache._viewInfo.values())
      if (info.instance instanceof Dialog && info.showType > 0 && !dialogs.holds(info.instance))
        ViewCache.setShowed(info, false);
  }

  /** A released view has a moment to end by itself. */
  static checkDestroyed(view: View): void {
    timers.once(CHECK_MS, ViewCache, ViewCache.endReleased, [view], false);
  }
  private static endReleased(view: View): void {
    // A part that its owner took off and put back: it ends with its next closing.
    if (view.isOpend) {
      ViewCache.checkDestroyed(view);
      return;
    }
    if (view.destroyed) {
      console.debug('[view]', '界面已确认销毁', objInfo(view));
    } else {
      console.warn('[view]', '界面未能正常销毁，执行强制销毁', objInfo(view));
      view.destroy();
    }
    const info = ViewCache._viewInfo.get(view.name);
    // It may have been opened anew meanwhile.
    if ((view.constructor as ViewClass).__showOnce && info && !info.instance) ViewCache.clearOneView(info);
  }

  /** Drops closed views until few enough are left, those that closed longest ago first. */
  static clearCachedView(): void {
    const isFull = () => ViewCache.currCachedViewNum > ViewCache.MAX_CACHED_VIEW;
    if (!isFull()) return;
    // One that has not been placed yet counts from when it was made.
    const age = (info: ViewInfo) => (info.lastCloseTime || info.showTime) - (info.instance ? 0 : FILES_ONLY_AGE);
    const closed = [...ViewCache._viewInfo.values()].filter((info) => !info.showed).sort((a, b) => age(a) - age(b));
    if (closed.length === 0) return;
    console.debug('[view]', '待处理的未打开界面', closed.map(({ name }) => name).join());
    for (const info of closed) {
      if (!isFull()) break;
      ViewCache.clearOneView(info);
    }
    ViewCache.printAllViewInfo();
  }

  /** Views that wait for their next opening still hold what they showed, which the next player must not see. */
  static clearKeptViews(): void {
    for (const info of [...ViewCache._viewInfo.values()])
      if (info.instance && !info.instance.autoDestroyAtClosed && !info.instance.parent) ViewCache.clearOneView(info);
  }

  static clearOneView(info: ViewInfo | undefined): ViewInfo | undefined {
    if (!info) {
      console.warn('[view]', '要清理的界面信息不存在');
      return undefined;
    }
    const { name, instance, res } = info;
    console.debug('[view]', ' -------- 开始清理界面 -------- ', name);
    console.debug('[view]', '<<清理界面引用的资源>>', name, res);
    if (instance) {
      console.debug('[view]', '<<销毁界面实例>>', objInfo(instance));
      info.instance = null;
      instance.destroy();
      ViewCache.currCachedViewNum--;
      ResLoader.rmResRefCount(res);
    }
    ResLoader.clearRes(res);
    ViewCache._viewInfo.delete(name);
    return info;
  }

  private static printLater(): void {
    timers.frameOnce(1, ViewCache, ViewCache.printAllViewInfo);
  }
  static printAllViewInfo(): void {
    if (!Logger.instance?.willLog(LogLevel.Debug)) return;
    const all = [...ViewCache._viewInfo.values()].map((info) => ({
      ...info,
      name: `<${info.name}>`,
      instance: objInfo(info.instance),
    }));
    console.debug('[view]', `全部界面信息（${all.length}个）`, JSON.stringify(all));
  }

  static {
    onReset(() => {
      ViewCache._viewInfo.clear();
      ViewCache.currCachedViewNum = 0;
    });
  }
}
