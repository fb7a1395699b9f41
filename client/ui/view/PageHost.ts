import type { ArgsOf, Named } from '../../core/hub/views';
import type { Node } from '../../engine/nodes/node';
import type { View } from '../../engine/nodes/view';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { ViewMgr } from './ViewMgr';

/** A `subView` that a tab shows. It asks the server for its own data. */
export interface TabPage extends View {
  /** It stops listening; the host destroys it afterwards, if it has not done so itself. */
  Clean(): void;
}

/** Holds one page at a time in the page area of a view with tabs. The view calls `clear` when it closes. */
export class PageHost<Page extends TabPage = TabPage> {
  current: Page | undefined;
  private readonly area: Node;

  constructor(area: Node) {
    this.area = area;
  }

  /** The page on show ends before the next one is made, so that no reply reaches both. */
  show<N extends string>(name: Named<N>, ...list: ArgsOf<N>): void {
    this.clear();
    const page: View | null = ViewMgr.createUIByName<N>(
      name,
      UI_SHOW_TYPE.TYPE_NONE,
      UI_ZORDER.ZORDER_Base_UI,
      ...list,
    );
    if (!page) return;
    this.current = page as Page;
    this.area.addChild(page);
  }

  clear(): void {
    const page = this.current;
    this.current = undefined;
    page?.Clean();
    page?.destroy();
  }
}
