/*
 * Switches the temple between its three pages. The selected index is the state that ties it
 * together: a tap on a tab reaches `SelectTab`, which stores the index and has the page host show
 * the entry of `PAGES` at that place. The info button gets a function that reads the index, so it
 * can follow the open tab.
 */
import { ZhsdTab } from '../../../../core/enums/tabs';
import { flushGameTab, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { PageHost, type TabPage } from '../../../../ui/view/PageHost';
import { UI_zhihuanshendian } from './ZHSDMainLayer.page';

/** In the order of `ZhsdTab`. */
const PAGES = [UIName.UI_Name_ZHSD_QXJT, UIName.UI_Name_ZHSD_ZHSD, UIName.UI_Name_ZHSD_GJJT] as const;

/** The temple: two rollbacks and the replacement. */
@gameview('ZHSDMainLayer')
export class ZHSDMainLayer extends UI_zhihuanshendian {
  selectIndex: number = ZhsdTab.QXJT;
  private readonly pages = new PageHost<TabPage>(this.img_showbg);

  /** Whatever its callers pass means nothing to it. */
  constructor(_args?: unknown) {
    super();
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ZHSD_INFO1, this, this.SelectTab);
    flushGameTab(this.img_type, 'lab_type', 'img_type', this.selectIndex);
    openInfo(this, this.btn_info, () => this.selectIndex);
    // Shown directly, because `SelectTab` returns early for the index already selected, and the
    // first tab starts out selected.
    this.pages.show(PAGES[ZhsdTab.QXJT]);
  }

  override onClosed(): void {
    this.pages.clear();
  }

  get currentShow(): TabPage | undefined {
    return this.pages.current;
  }

  private SelectTab(index: number): void {
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.pages.show(PAGES[index]!);
  }
}
