import type { View } from '../../engine/nodes/view';
import type { UI_SHOW_TYPE } from '../tables/UIConst';

/** One state of a view, as the view tour visits it in the running game. */
export interface TourStop<V extends View = View> {
  /** The view's own arguments. */
  args?: readonly unknown[];
  /** For views that need another opening than `ServiceHub.ui.showView`: a toast, a part of another view. */
  open?(): unknown;
  /** What to do once it is open: choose a tab, scroll, fill a field. */
  act?(view: V): void;
  /** The picture is taken when this holds, and the view has come to rest. */
  ready?(view: V): boolean;
}

export interface Tour<V extends View = View> extends TourStop<V> {
  /** The prepared account that is logged in. */
  account: 'new' | 'middle' | 'rich' | 'all';
  showType?: UI_SHOW_TYPE;
  zorder?: number;
  /** Further states by name; what one does not say is as above. */
  states?: Readonly<Record<string, TourStop<V>>>;
}

/** The default export of `X.tour.ts`, which lies beside the view X. */
export const tour = <V extends View = View>(stops: Tour<V>): Tour<V> => stops;
