import { KowState } from '../../../../protocol/enums/tournament';
import { KowUIRequest, type KowUIResponse } from '../../../../protocol/messages';
import { KowTab } from '../../../core/enums/tabs';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { openInfoEx } from '../../../ui/helper/infoButtons';
import { UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { opener } from '../../../ui/view/opener';
import { PageHost } from '../../../ui/view/PageHost';
import { whenDue } from '../../common/whenDue';
import { whenReconnected } from '../../common/whenOutdated';
import { isKnockout, playsGroup } from './stateTime';
import { UI_txdy } from './TXDYMainLayer.page';
import { whenOverview } from './whenOverview';

const PAGES: readonly string[] = [UIName.UI_Name_TXDYBaZhu, UIName.UI_Name_TXDYXiaoZu, UIName.UI_Name_TXDYGuanJun];

const popup = opener(UI_ZORDER.ZORDER_3rd_UI);

const askOverview = () => ServiceHub.net.sendMsg(KowUIRequest);

/** The tournament: its kings, the group stage and the finals. It learns the first state from the kings page's reply. */
@gameview('TXDYMainLayer')
export class TXDYMainLayer extends UI_txdy {
  private readonly pages = new PageHost(this.box_page);
  private overview: KowUIResponse | undefined;

  constructor(args?: readonly [tab?: KowTab] | null) {
    super();
    btnAddClick(this.btn_bet, this, () => popup(UIName.UI_Name_TXDYJingCai));
    btnAddClick(this.btn_status, this, () => this.overview && popup(UIName.UI_Name_TXDYSaiKuang, [this.overview]));
    btnAddClick(this.btn_reward, this, () => popup(UIName.UI_Name_TXDYReward));
    btnAddClick(this.btn_log, this, () => popup(UIName.UI_Name_TXDYLog));
    openInfoEx(this, this.btn_info);
    whenOverview(this, this.onOverview);
    whenReconnected(this, askOverview);
    this.tab_page.selectedIndex = args?.[0] ?? KowTab.KINGS;
    this.tab_page.on('change', this, this.showPage);
    this.showPage();
    this.showControls();
  }

  override onClosed(): void {
    this.pages.clear();
  }

  private showPage(): void {
    this.pages.show(PAGES[this.tab_page.selectedIndex]!);
  }

  private onOverview(overview: KowUIResponse): void {
    this.overview = overview;
    this.showControls();
    whenDue(this, overview.stateEnd, askOverview);
  }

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

declare module '../../../core/hub/views' {
  interface Views {
    TXDYMainLayer: typeof TXDYMainLayer;
  }
}
