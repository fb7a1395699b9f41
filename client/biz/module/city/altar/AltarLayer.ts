/*
 * Shows one of six altar pages at a time under a row of tabs. The constructor settles which tab is
 * open first, and later taps come through `SelectTab`; both ways end in `showPage`. They share
 * `selectIndex`, which decides the page, the info text and whether the info button is seen.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { AltarTab } from '../../../../core/enums/tabs';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import { flushGameTab, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { PageHost, type TabPage } from '../../../../ui/view/PageHost';
import { UI_jitan } from './AltarLayer.page';

/** The picker of materials writes back into the page on show. */
interface AltarPage extends TabPage {
  FlushStarUp?(codes: readonly string[], slot: number): void;
}

/** In the order of `AltarTab`. */
const TABS: readonly { page: string; module: FuncModule }[] = [
  { page: UIName.UI_Name_AltarWJRH, module: FuncModule.TYPE_英雄融合 },
  { page: UIName.UI_Name_AltarWJXJ, module: FuncModule.TYPE_英雄献祭 },
  { page: UIName.UI_Name_AltarSPXJ, module: FuncModule.TYPE_碎片献祭 },
  { page: UIName.UI_Name_ZHSD_QXJT, module: FuncModule.TYPE_七星回退 },
  { page: UIName.UI_Name_ZHSD_ZHSD, module: FuncModule.TYPE_英雄置换 },
  { page: UIName.UI_Name_ZHSD_GJJT, module: FuncModule.TYPE_高级回退 },
];

/** The altar: fusion, the two sacrifices, and the pages of the temple. */
@gameview('AltarLayer', { isRootView: true, isFullScreen: true })
export class AltarLayer extends UI_jitan {
  /** -1 while no tab is open. */
  selectIndex: number;
  /**
   * Read once, for the row of tabs and the first choice; `SelectTab` checks again at the tap.
   */
  private readonly openList = TABS.map(({ module }) => checkFunctionIsOpen(module));
  private readonly pages = new PageHost<AltarPage>(this.img_showbg);

  constructor(args?: number | readonly [tab?: number | null, ...subParam: number[]] | null) {
    super();
    // A bare number is the tab. In an array the rest goes to the page: `[0, 2230404]` gives tab 0
    // and `[2230404]`.
    const [tab, ...subParam] = typeof args === 'number' ? [args] : (args ?? []);
    const wanted = tab ?? AltarTab.WJRH;
    // A closed tab gives way to the first open one; if none is open, `indexOf` gives -1.
    this.selectIndex = this.openList[wanted] ? wanted : this.openList.indexOf(true);
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ALTAR_INFO1, this, this.SelectTab, this.openList);
    flushGameTab(this.img_type, 'lab_type', 'img_type', this.selectIndex, this.openList);
    openInfo(this, this.btn_info, () => this.selectIndex);
    // The parameters are kept even when another tab stands in for the one named, but dropped when
    // the tab was null.
    this.showPage(tab === wanted ? subParam : []);
    this.showRedPoint();
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoint);
  }

  override onClosed(): void {
    this.pages.clear();
  }

  get currentShow(): AltarPage | undefined {
    return this.pages.current;
  }

  FlushStarUp(codes: readonly string[], slot: number): void {
    // Materials picked for fusion are dropped if another tab is on show by then.
    if (this.selectIndex === AltarTab.WJRH) this.currentShow?.FlushStarUp?.(codes, slot);
  }

  private SelectTab(index: number): void {
    if (index === this.selectIndex || !checkFunctionIsOpen(TABS[index]!.module)) return;
    this.selectIndex = index;
    this.showPage([]);
  }

  private showPage(subParam: readonly number[]): void {
    const tab = TABS[this.selectIndex];
    // At -1 there is no entry, so the host stays empty.
    if (tab) this.pages.show(tab.page, subParam);
    else console.warn(`无此下标对应的视图 ${this.selectIndex}`);
    this.btn_info.visible = this.selectIndex !== AltarTab.WJRH;
  }

  private showRedPoint(): void {
    // Tab nodes count from 1, so `img_type1` is tab 0, fusion.
    this.img_type.find('img_type1')!.find('img_red')!.visible = getIsRed(RedPointId.祭坛_融合切页);
  }
}
