/*
 * Keeps the tournament's tabs, tool buttons and open page in step with the server's overview. A
 * change of tab shows the page of that tab and asks for the overview again. A reply arrives in
 * `onOverview`, which stores it, sets the controls by it and hands it on to the views that show
 * it.
 */
import { KowState } from '../../../../protocol/enums/tournament';
import { KowUIRequest, type KowUIResponse } from '../../../../protocol/messages';
import { KowTab } from '../../../core/enums/tabs';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { live } from '../../../net/live';
import { openInfoEx } from '../../../ui/helper/infoButtons';
import { UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { opener } from '../../../ui/view/opener';
import { PageHost } from '../../../ui/view/PageHost';
import { TXDYBaZhuLayer } from './kings/TXDYBaZhuLayer';
import { isKnockout, playsGroup } from './stateTime';
import { UI_txdy } from './TXDYMainLayer.page';

/**
 * Indexed by the selected tab, so the order must be that of the tabs and of KowTab.
 */
const PAGES: readonly string[] = [UIName.UI_Name_TXDYBaZhu, UIName.UI_Name_TXDYXiaoZu, UIName.UI_Name_TXDYGuanJun];

const popup = opener(UI_ZORDER.ZORDER_3rd_UI);

/** The tournament: its kings, the group stage and the finals. */
@gameview('TXDYMainLayer')
export class TXDYMainLayer extends UI_txdy {
  private readonly pages = new PageHost(this.box_page);
  private readonly ask: () => void;
  private overview: KowUIResponse | undefined;

  constructor(args?: readonly [tab?: KowTab] | null) {
    super();
    btnAddClick(this.btn_bet, this, () => popup(UIName.UI_Name_TXDYJingCai));
    // The pop-up is opened with the overview, so a tap before the first reply does nothing.
    btnAddClick(this.btn_status, this, () => this.overview && popup(UIName.UI_Name_TXDYSaiKuang, [this.overview]));
    btnAddClick(this.btn_reward, this, () => popup(UIName.UI_Name_TXDYReward));
    btnAddClick(this.btn_log, this, () => popup(UIName.UI_Name_TXDYLog));
    openInfoEx(this, this.btn_info);
    // Chosen before the change handler is added, because that handler calls `ask`, which is not
    // set until the end of the constructor. The first page is therefore shown by hand below.
    this.tab_page.selectedIndex = args?.[0] ?? KowTab.KINGS;
    this.tab_page.on('change', this, () => {
      this.showPage();
      this.ask();
    });
    this.showPage();
    this.showControls();
    this.ask = live(this, KowUIRequest, this.onOverview);
  }

  override onClosed(): void {
    this.pages.clear();
  }

  private showPage(): void {
    this.pages.show(PAGES[this.tab_page.selectedIndex]!);
  }

  /**
   * The order matters: `showControls` sets the `disabled` flags that the last step reads. If the
   * selected tab has just been disabled, the view goes back to the kings, whose tab is never
   * disabled here.
   */
  private onOverview(overview: KowUIResponse): void {
    this.overview = overview;
    this.showControls();
    layerIsInStage(UIName.UI_Name_TXDYSaiKuang)?.showOverview(overview);
    if (this.pages.current instanceof TXDYBaZhuLayer) this.pages.current.showOverview(overview);
    // The stage has ended whose page is open.
    if (this.tab_page.tab(this.tab_page.selectedIndex)!.disabled) this.tab_page.selectedIndex = KowTab.KINGS;
  }

  /**
   * Before the first reply the state counts as CLOSED and the group as 0. The log tool and the
   * group tab share one condition, and so do the bet tool and the finals tab; the status tool
   * hangs on the state alone, whatever `group` is.
   */
  private showControls(): void {
    const { state = KowState.CLOSED, group = 0 } = this.overview ?? {};
    const inGroup = playsGroup({ state, group });
    this.box_bet.visible = isKnockout(state);
    this.box_status.visible = state === KowState.GROUP;
    this.box_log.visible = inGroup;
    this.tab_page.tab(KowTab.GROUP)!.disabled = !inGroup;
    this.tab_page.tab(KowTab.FINALS)!.disabled = !isKnockout(state);
  }
}
