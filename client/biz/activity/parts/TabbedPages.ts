import { btnAddClick } from '../../../core/general/widgets/buttons';
import type { NodesOf } from '../../../ui/parts/NodesOf';
import { PageHost, type TabPage } from '../../../ui/view/PageHost';
import type { activityHost } from './host';

type Host = NodesOf<typeof activityHost<[]>>;

export interface HostTab {
  icon: string;
  name: string;
}

interface TabRules<Tab> {
  /** The view of a tab with its arguments, if it has one. */
  pageOf(tab: Tab): readonly [name: string, args?: readonly unknown[]] | undefined;
  isRed(tab: Tab): boolean;
  /** A tap on a tab; the host decides whether to `select` it. */
  tapped(index: number): void;
}

/** Runs the part `activityHost`: a row of tabs, and the page of the chosen one. The host calls `clear` when it closes. */
export class TabbedPages<Tab extends HostTab, Page extends TabPage = TabPage> {
  tabs: readonly Tab[] = [];
  index = 0;
  private readonly list: Host['list_type'];
  private readonly pages: PageHost<Page>;
  private readonly rules: TabRules<Tab>;

  constructor({ list_type, img_showbg }: Host, rules: TabRules<Tab>) {
    this.list = list_type;
    this.pages = new PageHost(img_showbg);
    this.rules = rules;
    list_type.onRender(list_type, (cell, index) => {
      const tab: Tab = cell.dataSource;
      const isChosen = index === this.index;
      cell.img_icon.skin = tab.icon;
      cell.img_icon.centerX = 0;
      cell.img_select.visible = isChosen;
      cell.lab_name.text = cell.lab_SelectName.text = tab.name;
      cell.lab_SelectName.visible = cell.img_selecttitle.visible = isChosen;
      cell.lab_name.visible = cell.img_frametitle.visible = !isChosen;
      cell.img_frame.find('img_red')!.visible = rules.isRed(tab);
      btnAddClick(cell.img_frame, rules, rules.tapped, [index]);
    });
  }

  get current(): Page | undefined {
    return this.pages.current;
  }

  /** Lists tabs with the mark on one of them. The page stays. */
  setTabs(tabs: readonly Tab[], index: number): void {
    this.tabs = tabs;
    this.index = index;
    this.list.array = tabs;
  }

  /** Lists tabs, and shows one of them with its page. */
  open(tabs: readonly Tab[], index = 0): void {
    this.setTabs(tabs, index);
    this.select(index);
    this.list.scrollTo(index);
  }

  select(index: number): void {
    const tab = this.tabs[index];
    if (!tab) return;
    this.index = index;
    const page = this.rules.pageOf(tab);
    if (page) this.pages.show(page[0], page[1]);
    else this.pages.clear();
    this.redraw();
  }

  redraw(): void {
    this.list.refresh();
  }

  clear(): void {
    this.tabs = [];
    this.pages.clear();
  }
}
