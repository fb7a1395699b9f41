import type { View } from '../../engine/nodes/view';
import type { UI_SHOW_TYPE } from '../tables/UIConst';
import type { ZOrderLevel } from '../tables/ZOrderLevel';

/** How a view wants to be shown; given to its decorator. */
export interface ViewOptions {
  /** Pages: whether a dark picture lies behind it, or how dark that is. Dialogs: a number is how dark their mask is. */
  modal?: boolean | number;
  /** Whether a tap beside it closes it: yes for dialogs, no for pages. */
  modalClose?: boolean;
  /** The dialog shows the dark picture of its own page instead of leaving that to the mask. */
  manualModal?: boolean;
  /** Files besides its page, in use as long as an instance lives. */
  res?: readonly string[];
  /** The facade loads those files before it opens the view. */
  showAfterLoaded?: boolean;
  /** Nothing of it is remembered once it has closed. */
  showOnce?: boolean;
  /** A main area of the game: it takes the place of all other dialogs. */
  isRootView?: boolean;
  /** Nothing behind it can be seen, so the game hides itself meanwhile. */
  isFullScreen?: boolean;
  zorderLevel?: ZOrderLevel;
  /** A part of another view, which places it by itself. */
  subView?: boolean;
  /** It is a part of another view at one time and a window at another: each opening has its own show type. */
  anyShowType?: boolean;
  /** Taps pass where the dialog's content is empty. */
  rootThrough?: boolean;
  /** The instance waits for its next opening, which comes through its `initView`. */
  keepAfterClose?: boolean;
  /** The view answers its close button itself. */
  manualClose?: boolean;
}

/** A registered view class, with what the manager and the facade read from it. */
export interface ViewClass<T extends View = View> {
  // biome-ignore lint/suspicious/noExplicitAny: every view has arguments of its own
  new (...args: any[]): T;
  readonly pagePath?: string;
  readonly description?: object;
  readonly __clsName: string;
  readonly __res?: readonly string[];
  readonly __showOnce: boolean;
  readonly __showAfterLoaded: boolean;
  __isRootView: boolean;
  __isFullScreen: boolean;
  __zorderLevel?: ZOrderLevel;
  /** Decided by the first opening, then for good. */
  __showType?: UI_SHOW_TYPE;
  __isShowTypeLocked?: boolean;
  readonly __anyShowType?: boolean;
}

declare module '../../engine/nodes/view' {
  interface View {
    /** From its opening until it has closed. */
    isOpend: boolean;
    /** Ends all timers and listeners that it registered with itself as owner. */
    __clear(): void;
  }
}

declare module '../../engine/dialogs/dialog' {
  interface Dialog {
    /** It is on its way out: open a new one instead of filling this. */
    isClosing?: boolean;
  }
}
