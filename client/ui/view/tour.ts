import type { Hand } from '../../app/dev/play/Hand';
import type { View } from '../../engine/nodes/view';
import type { UI_SHOW_TYPE } from '../tables/UIConst';

/** One state of a view, as the view tour visits it in the running game. */
export interface TourStop<V extends View = View> {
  /** Brings the account to where the state needs it, by orders, requests and the clock. A state's own follows the tour's. */
  prepare?(hand: Hand): Promise<unknown>;
  /** The view's own arguments, or how to get them from the server. */
  args?: readonly unknown[] | ((hand: Hand) => readonly unknown[] | Promise<readonly unknown[]>);
  /** For views that need another opening than `ServiceHub.ui.showView`: a toast, a part of another view. */
  open?(hand: Hand): unknown;
  /** What to do once it is open: choose a tab, scroll, fill a field. */
  act?(view: V, hand: Hand): unknown;
  /** The picture is taken when this holds, and the view has come to rest. */
  ready?(view: V): boolean;
  /** A row of pictures instead, so many milliseconds after it is open and ready. */
  frames?: readonly number[];
}

export interface Tour<V extends View = View> extends TourStop<V> {
  /** Each state begins with a new one of this kind, on a new server. */
  account: 'novice' | 'new' | 'middle' | 'rich' | 'all';
  showType?: UI_SHOW_TYPE;
  zorder?: number;
  /** Part of the game's own screen: it is not closed, and so cannot leave anything behind. */
  standing?: boolean;
  /** Further states by name; what one does not say is as above. */
  states?: Readonly<Record<string, TourStop<V> & Partial<Pick<Tour, 'account'>>>>;
}

/** The default export of `X.tour.ts`, which lies beside the view X. */
export const tour = <V extends View = View>(stops: Tour<V>): Tour<V> => stops;
