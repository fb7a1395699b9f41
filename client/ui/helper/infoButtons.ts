import { btnAddClick } from '../../core/general/widgets/buttons';
import type { Node } from '../../engine/nodes/node';
import { UIConst } from '../tables/UIConst';
import { ViewMgr } from '../view/ViewMgr';

const { UI_Name_DescribeInfo, UI_Name_HelpInfo, UI_SHOW_TYPE, UI_ZORDER } = UIConst;

/** A view whose tabs share one button tells at each tap which text it is. */
type Index = number | (() => number);

function opens(pop: string, view: Node, button: Node, index: Index): void {
  const open = () => {
    const args = [view, typeof index === 'number' ? index : index()];
    ViewMgr.createUIByName(pop, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI, args);
  };
  btnAddClick(button, view, open);
}

/** The button explains the view that it stands on; the index is for views with several texts. */
export function openInfo(view: Node, button: Node, index: Index = -1): void {
  opens(UI_Name_DescribeInfo, view, button, index);
}

/** The same with the help that has pictures. */
export function openInfoEx(view: Node, button: Node, index = -1): void {
  opens(UI_Name_HelpInfo, view, button, index);
}
