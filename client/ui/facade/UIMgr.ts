/*
 * Gathers what the game needs to open views, ask questions and show tips behind one object, which
 * it puts into ServiceHub. Every way of opening a view ends in openFuncSync, which has ViewMgr
 * create it. Requests with files to load pass through openFunc first, which waits for them and
 * gives up if the player has moved on. The work is done by static methods; the instance only
 * offers them as fields and listens for the event that opens views.
 */
import { pageConfig } from '../../core/config/pageConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import type { LinkRecord } from '../../core/general/late';
import { getErrorMsg } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { PromptButton, RewardLike } from '../../core/hub/services';
import type { ArgsOf, Named, Opened, OpenRequest } from '../../core/hub/views';
import { ResLoader } from '../../core/res/ResLoader';
import type { Callable } from '../../core/utils/func';
import { classes } from '../../engine/base/classes';
import type { View } from '../../engine/nodes/view';
import { BaseMgr } from '../../net/BaseMgr';
import { UIHelper } from '../helper/UIHelper';
import { showTipGoLayer } from '../helper/whereToGet';
import { showPromptBoard } from '../prompt/showPromptBoard';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { UIName } from '../tables/UIName';
import { ViewMgr } from '../view/ViewMgr';
import type { ViewClass } from '../view/ViewOptions';
import { whereabouts } from '../view/whereabouts';
import { closeWaitLayer, showWaitLayer } from '../waiting/WaitingLayer';

/** What every part of the game uses to open views and to speak to the player: `ServiceHub.ui`. */
export class UIMgr extends BaseMgr {
  readonly config = { bannerStyle: pageConfig().bannerStyle };
  /**
   * These fields hold bare functions. The static methods here refer to UIMgr by name and not to
   * `this`, so they also work when taken off the object and passed on as callbacks; a new one
   * should keep to that.
   */
  isViewShowed = ViewMgr.isViewInStage;
  showView = UIMgr.showView;
  openAsGuest = UIMgr.openAsGuest;
  showConfirm = UIMgr.showConfirm;
  showFuncDesc = UIMgr.showFuncDesc;
  showRewardPanel = UIMgr.showRewardPanel;
  showLevelUp = UIMgr.showLevelUp;
  showItemInfo = UIHelper.showItemInfoLayer;
  /**
   * Passes on the item alone, whatever else a caller such as an event hands over.
   */
  showTipGo = (item: RewardLike) => showTipGoLayer(item);
  linkGo = UIMgr.showLinkGo;
  floatTips = UIMgr.showFloatTips;
  showError = UIMgr.showError;
  showWaitLayer = showWaitLayer;
  closeWaitLayer = closeWaitLayer;

  protected override initGameAPI(): void {
    ServiceHub.ui = this;
  }
  protected override onInit(): void {
    SystemEvents.on(GameEvent.OPEN_FUNC, UIMgr, UIMgr.handleOpenFunc);
  }

  /** As a request, or by name and arguments. */
  static showView<N extends string>(request: OpenRequest<N>): Opened<N>;
  static showView<N extends string>(name: Named<N>, ...args: ArgsOf<N>): Opened<N>;
  /**
   * Turns both ways of calling into one request. The result depends on the files: with some to
   * load it is a promise, otherwise the view itself or null.
   */
  static showView(view: string | OpenRequest, ...args: unknown[]): Opened<string> {
    const request = typeof view === 'string' ? { name: view, args } : view;
    const of = classes.get(nameOf(request)) as ViewClass | undefined;
    // The class's own list goes first, provided that the class wants to be shown after loading and
    // the list is not empty. Otherwise the files named in the request count.
    const res = of?.__showAfterLoaded && of.__res?.length ? of.__res : request.res;
    // A copy carries the chosen list, as openFunc reads it from the request and the caller's
    // object must stay unchanged.
    return res?.length ? UIMgr.openFunc({ ...request, res }) : UIMgr.openFuncSync(request);
  }
  /** Above the open dialogs: the player returns to them. */
  static openAsGuest<N extends string>(name: Named<N>, ...args: ArgsOf<N>): Opened<string> {
    // Goes through showView, so a guest waits for its files like any other view.
    return UIMgr.showView({ name: name as string, args, asGuest: true });
  }
  /**
   * Gives null both when the files fail to load and when the player has moved on, so callers need
   * no catch for a failed load.
   */
  private static async openFunc(request: OpenRequest): Promise<View | null> {
    // Taken before loading starts: the check afterwards compares with where the player was when he
    // asked.
    const isStillThere = await whereabouts(request.opener);
    try {
      await ResLoader.load(request.res ?? [], null, { group: 'ui' });
    } catch (error) {
      // Who has left the game in the meantime misses nothing.
      if (isStillThere()) console.error('[view]', nameOf(request), error);
      return null;
    }
    // Asked again only now, since he may have closed the opener or gone elsewhere during the load.
    return isStillThere() ? UIMgr.openFuncSync(request) : null;
  }
  private static openFuncSync(request: OpenRequest): View | null {
    const { args = [], showType = UI_SHOW_TYPE.TYPE_POPUP, zorder = UI_ZORDER.ZORDER_1st_UI, afterOpen } = request;
    // A guest is opened without a show type, so one given in the request has no effect on it.
    const view = request.asGuest
      ? ViewMgr.openAsGuest(nameOf(request), zorder, ...args)
      : ViewMgr.genViewSync(nameOf(request), showType as UI_SHOW_TYPE, zorder, ...args);
    // Looks the method up by name on the finished view: { func: 'choose', args: [2] } calls
    // view.choose(2) before the caller gets the view. If no view came or it has no such method,
    // nothing is called.
    const method = view && afterOpen && Reflect.get(view, afterOpen.func);
    if (typeof method === 'function') method.apply(view, afterOpen!.args ?? []);
    return view;
  }

  /** Buttons of functions that are still closed ask for "noopen:" and the function's name. */
  private static handleOpenFunc(request: OpenRequest = {}): void {
    const name = nameOf(request);
    // The order matters: a missing name is reported first, and files in the request come before
    // the test for "noopen". From 'noopen:仙灵' the part after the colon, 仙灵, goes to the tip. The
    // promise of openFunc can be dropped, as it handles a failed load itself.
    if (!name) console.error('请指定需要打开的视图名字');
    else if (request.res?.length) void UIMgr.openFunc(request);
    else if (name.includes('noopen')) UIHelper.showNoOpen(name.split(':')[1]);
    else UIMgr.openFuncSync(request);
  }

  static showFloatTips(text: string): void {
    UIHelper.showTip(text);
  }
  static showError(code: number): void {
    UIMgr.showFloatTips(getErrorMsg(code));
  }
  static showFuncDesc(content: string): void {
    UIMgr.showView(UIName.UI_Name_DescribeInfo, { content });
  }
  static showRewardPanel(rewards: readonly RewardLike[], btns?: readonly PromptButton[]): void {
    UIMgr.showView(UIName.UI_Name_Reward, { rewards, btns });
  }
  /**
   * Count and labels are both taken from the same list, so they cannot disagree: two entries give
   * 2 and two labels, in the order of the entries.
   */
  static showConfirm(text: string, buttons: readonly PromptButton[], onLink?: Callable, promptKey?: string): unknown {
    const labels = buttons.map(({ label }) => label);
    return showPromptBoard(text, buttons.length, null, buttons, labels, onLink, promptKey);
  }
  static showLinkGo(linktype: string, linkref?: LinkRecord['linkref']): void {
    UIHelper.LinkGo({ linktype, linkref });
  }
  static showLevelUp(oldLevel: number, newLevel: number): void {
    // A level-up that is still on the screen gives way, so that the new one starts with its own
    // levels.
    ViewMgr.isViewInStage(UIName.UI_Name_LevelUp)?.close();
    // Both levels travel as one array, which is a single argument to the view.
    UIMgr.showView(UIName.UI_Name_LevelUp, [oldLevel, newLevel]);
  }
}

/**
 * `view` wins if both are given. With neither, the name is empty, which handleOpenFunc reports.
 */
const nameOf = ({ view, name }: OpenRequest): string => view ?? name ?? '';
