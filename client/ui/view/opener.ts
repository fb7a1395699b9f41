import type { ArgsOf, Named } from '../../core/hub/views';
import { UI_SHOW_TYPE } from '../tables/UIConst';
import { ViewMgr } from './ViewMgr';

/** For a view that opens many others in the same way: `const open = opener(UI_ZORDER.ZORDER_3rd_UI)`. */
export const opener =
  (zorder: number, showType: UI_SHOW_TYPE = UI_SHOW_TYPE.TYPE_POPUP) =>
  <N extends string>(name: Named<N>, ...list: ArgsOf<N>) =>
    ViewMgr.createUIByName<N>(name, showType, zorder, ...list);
