import type { GameConfigFields } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { setUICenter } from '../../core/general/widgets/motion';
import type { ArgsOf, Named, ViewOf } from '../../core/hub/views';
import { Res } from '../../core/res/Res';
import { ResLoader } from '../../core/res/ResLoader';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { late } from '../../core/utils/late';
import { objInfo } from '../../core/utils/object';
import { now } from '../../core/utils/time';
import { classes } from '../../engine/base/classes';
import { onReset } from '../../engine/base/reset';
import { Dialog } from '../../engine/dialogs/dialog';
import { dialogs } from '../../engine/dialogs/dialogs';
import { stage } from '../../engine/nodes/stage';
import type { View } from '../../engine/nodes/view';
import { loadedPage } from '../../engine/pages/pages';
import { setDefaultFont } from '../../engine/text/textNode';
import { timers } from '../../engine/time/timers';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { bandPlace, OWN_PLACE } from './bands';
import { ViewCache } from './ViewCache';
import type { ViewClass } from './ViewOptions';

type ClassOf<T extends View> = new (...args: never) => T;
/** Its class, or the name that it is registered with. */
type ViewRef = string | ClassOf<View>;

interface OpenSettings {
  showType?: UI_SHOW_TYPE;
  zorder?: number;
}

/** A view that can be filled anew, instead of being made anew. */
interface Reusable {
  initView(...args: unknown[]): void;
}

const guests = new WeakSet<View>();
const isRoot = (view: View) => (view.constructor as ViewClass).__isRootView && !guests.has(view);
const closeWaitUnset = late('ViewMgr.closeWaitFunc');

/** Opens views by their names and gives each its place on the stage. */
export class ViewMgr extends ViewCache {
  static currRootView: View | null = null;
  /** Those that lay open when the player last touched the screen. What has come since is no part of what they tapped. */
  private static touched = new WeakSet<Dialog>();
  /** Closes the waiting layer. */
  static closeWaitFunc: () => void = closeWaitUnset;

  static init(config: Pick<GameConfigFields, 'font'>): void {
    SystemEvents.on(GameEvent.CLOSE_WAITING, ViewMgr, () => ViewMgr.closeWaitFunc());
    for (const type of ['open', 'close'] as const) {
      SystemEvents.on(type, ViewMgr, ViewMgr.onViewEvt, [type]);
      dialogs.on(type, ViewMgr, ViewMgr.onViewEvt, [type]);
    }
    stage.on('down', ViewMgr, ViewMgr.onTouch);
    ViewMgr.initUI(config);
  }
  static initUI({ font }: Pick<GameConfigFields, 'font'>): void {
    setDefaultFont(font ?? '');
    ViewMgr.changeDialogSetting();
  }
  private static changeDialogSetting(): void {
    const hideBackground = ({ imgbg }: Dialog) => {
      if (imgbg) imgbg.visible = false;
    };
    dialogs.beforeOpening = hideBackground;
    dialogs.beforeClosing = (dialog) => {
      hideBackground(dialog);
      dialog.isClosing = true;
      SoundMgr.playEffect(Res.Sound.sound_close);
    };
    dialogs.afterClosed = (dialog) => {
      dialog.isClosing = false;
    };
  }

  /** Loads what the view needs, then opens it. */
  static genView<T extends View>(of: ClassOf<T>, settings?: OpenSettings, ...args: unknown[]): Promise<T | null>;
  static genView<N extends string>(
    name: Named<N>,
    settings?: OpenSettings,
    ...args: ArgsOf<N>
  ): Promise<ViewOf<N> | null>;
  static async genView(
    view: ViewRef,
    { showType = UI_SHOW_TYPE.TYPE_POPUP, zorder = UI_ZORDER.ZORDER_1st_UI }: OpenSettings = {},
    ...args: unknown[]
  ): Promise<View | null> {
    const of = (typeof view === 'string' ? classes.get(view) : view) as ViewClass | undefined;
    if (of?.__res?.length) await ResLoader.load(of.__res, null, { group: 'ui' });
    if (of?.pagePath && !of.description && !loadedPage(of.pagePath)) await ResLoader.loadUI(of.pagePath);
    return ViewMgr.open(view, showType, zorder, args);
  }

  static genViewSync<T extends View>(
    of: ClassOf<T>,
    showType: UI_SHOW_TYPE,
    zorder: number,
    ...args: unknown[]
  ): T | null;
  static genViewSync<N extends string>(
    name: Named<N>,
    showType: UI_SHOW_TYPE,
    zorder: number,
    ...args: ArgsOf<N>
  ): ViewOf<N> | null;
  static genViewSync(view: ViewRef, showType: UI_SHOW_TYPE, zorder: number, ...args: unknown[]): View | null {
    return ViewMgr.open(view, showType, zorder, args);
  }

  /** Opens a dialog above the open ones and leaves them open, even if another opener has made it a root view. */
  static openAsGuest(name: string, zorder: number, ...args: unknown[]): View | null {
    return ViewMgr.open(name, UI_SHOW_TYPE.TYPE_POPUP, zorder, args, true);
  }

  private static open(
    view: ViewRef,
    showType: UI_SHOW_TYPE,
    zorder: number,
    args: readonly unknown[],
    asGuest = false,
  ): View | null {
    const name = typeof view === 'string' ? view : view.name;
    // A page that lies on the stage already is no dialog.
    if (showType !== UI_SHOW_TYPE.TYPE_ADD_CHILD && stage.find(name)) return null;

    const of = classes.get(name) ?? view;
    const instance = ViewMgr.reuse(name, args) ?? ViewMgr.create(name, of as ViewClass | string, showType, args);
    if (!instance) return null;
    const info = ViewMgr.infoOf(instance)!;
    info.showTime = now();
    instance.zOrder = zorder;
    if (asGuest) guests.add(instance);
    else guests.delete(instance);
    ViewMgr.afterUICreated(instance, asGuest ? showType : info.showType);
    return instance;
  }

  /** The view gets the arguments as one list. */
  static createUIByName<N extends string>(
    name: Named<N>,
    showType: UI_SHOW_TYPE,
    zorder: number,
    ...list: ArgsOf<N>
  ): ViewOf<N> | null;
  static createUIByName(name: string, showType: UI_SHOW_TYPE, zorder: number, list?: unknown): View | null {
    return ViewMgr.open(name, showType, zorder, [list]);
  }

  /** The view of that name, while it is open. */
  static isViewInStage<N extends string>(name: Named<N>): ViewOf<N> | undefined {
    return layerIsInStage<N>(name);
  }
  static isExistDialog(): boolean {
    return dialogs.open().length > 0;
  }
  static closeTopZOrderDialog(): void {
    dialogs.top()?.close();
  }

  /** A cached instance can be filled anew if it has an `initView`; otherwise it makes way for a new one. */
  private static reuse(name: string, args: readonly unknown[]): View | null {
    const info = ViewMgr._viewInfo.get(name);
    const instance = info?.instance;
    if (!instance) return null;
    // All dialogs may have closed at once in this very update.
    if (!instance.destroyed) {
      const { initView } = instance as Partial<Reusable>;
      if (initView) {
        console.debug('[view]', '使用已缓存界面', objInfo(instance));
        initView.apply(instance, args as unknown[]);
        return instance;
      }
      console.warn(
        '[view]',
        `原有实例(${objInfo(instance)})未实现重用接口（initView），你应该尽快实现。现在销毁原有实例并重新创建实例`,
      );
      instance.autoDestroyAtClosed = true;
      if (instance instanceof Dialog) instance.close('passive');
      instance.destroy();
    }
    ViewMgr.setInstance(info, null);
    return null;
  }

  private static create(
    name: string,
    of: ViewClass | string,
    showType: UI_SHOW_TYPE,
    args: readonly unknown[],
  ): View | null {
    console.debug('[view]', '无缓存界面，创建', name);
    if (typeof of === 'string') {
      console.error('无此视图类的定义', name);
      return null;
    }
    // As a rule the first opener decides for good.
    if (of.__showType === undefined || of.__anyShowType) of.__showType = ViewMgr.getViewRealShowType(of, showType);
    of.__isShowTypeLocked = true;
    const isReusable = 'initView' in of.prototype;
    // Tables and links write 0 for no argument.
    const isEmpty = args.length === 1 && !args[0];
    const instance = isReusable || isEmpty ? new of() : new of(...args);
    if (isReusable) (instance as View & Reusable).initView(...args);
    instance.name = name;
    ViewMgr.addViewInfo(instance, of.__showType);
    return instance;
  }

  /** Every dialog is modal; one that first closed all others is a root view from then on. */
  private static getViewRealShowType(of: ViewClass, showType: UI_SHOW_TYPE): UI_SHOW_TYPE {
    if (showType <= UI_SHOW_TYPE.TYPE_ADD_CHILD) return showType;
    if (!(of.prototype instanceof Dialog)) {
      console.warn('[view]', `你不应该给一个非 Dialog 界面（${of.name}）指定打开类型为${showType}`);
      return UI_SHOW_TYPE.TYPE_ADD_CHILD;
    }
    if (showType === UI_SHOW_TYPE.TYPE_SHOW_TRUE) of.__isRootView = true;
    if (of.__isRootView) return UI_SHOW_TYPE.TYPE_POPUP_TRUE;
    return showType === UI_SHOW_TYPE.TYPE_SHOW ? UI_SHOW_TYPE.TYPE_POPUP : showType;
  }

  private static afterUICreated(view: View, showType: UI_SHOW_TYPE): void {
    if (showType === UI_SHOW_TYPE.TYPE_ADD_CHILD) {
      setUICenter(view);
      stage.addChild(view);
    } else if (view instanceof Dialog && showType > 0) {
      ViewMgr.updateDialogZorder(view);
      view.popup(showType === UI_SHOW_TYPE.TYPE_POPUP_TRUE);
    }
  }

  private static onTouch(): void {
    ViewMgr.touched = new WeakSet(dialogs.open());
  }
  private static updateDialogZorder(dialog: Dialog): void {
    ViewMgr.touched.delete(dialog);
    if (dialog.zOrder < OWN_PLACE) {
      const { __zorderLevel } = dialog.constructor as ViewClass;
      const others = dialogs.open().filter((other) => other !== dialog && other.zOrder < OWN_PLACE);
      dialog.zOrder = bandPlace(
        __zorderLevel,
        isRoot(dialog),
        others.map(({ zOrder }) => zOrder),
        others.findLast((other) => ViewMgr.touched.has(other))?.zOrder,
      );
    }
    ViewMgr.infoOf(dialog)!.zOrder = dialog.zOrder;
  }

  /** Views tell of themselves, dialogs through their layer; without either, all dialogs closed at once. */
  private static onViewEvt(type: 'open' | 'close', payload?: { view?: View; dialog?: View }): void {
    const view = payload?.view ?? payload?.dialog;
    const of = view?.constructor as ViewClass | undefined;
    if (view) console.debug('[view]', `界面<<${type === 'open' ? '打开' : '关闭'}>>`, objInfo(view), of?.pagePath);
    else console.debug('[view]', '关闭全部弹窗');

    const info = view && ViewMgr.infoOf(view);
    if (type === 'open') {
      if (view && isRoot(view)) ViewMgr.showRootView(view);
      if (info) ViewMgr.setShowed(info, true);
      return;
    }
    // The screen behind a root view comes back only if it is told which one went.
    if (!view || view === ViewMgr.currRootView) ViewMgr.showRootView(null, ViewMgr.currRootView ?? undefined);
    if (info) ViewMgr.setShowed(info, false);
    if (!view) timers.callLater(ViewMgr, ViewMgr.closeAllInfos);
  }
  private static showRootView(view: View | null, closed?: View): void {
    ViewMgr.currRootView = view;
    SystemEvents.event(GameEvent.ROOT_VIEW_SHOW, { view: view ?? closed, show: view !== null });
  }

  static {
    onReset(() => {
      ViewMgr.currRootView = null;
      ViewMgr.touched = new WeakSet();
      ViewMgr.closeWaitFunc = closeWaitUnset;
    });
  }
}
