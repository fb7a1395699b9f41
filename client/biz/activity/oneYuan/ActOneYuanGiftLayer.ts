/*
 * Runs the one-yuan gift dialog: a single purchase, then a reward for each power milestone. The
 * panel answer reaches showInfo, which splits the gift table into the goods on top and the
 * milestone rows; showMilestone draws each row from the state that stateOf works out. A claim goes
 * out as a request of its own, and its success asks for the panel again, so rows change through a
 * new answer and not by local edits.
 */
import type { OneYuanGiftRow } from '../../../../content/tables/activity/packs/oneYuanGift';
import {
  OneYuanGiftPanelRequest,
  type OneYuanGiftPanelResponse,
  OneYuanGiftRewardRequest,
  type OneYuanGiftRewardResponse,
} from '../../../../protocol/messages';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import { operation } from '../../../net/operation';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { buy } from '../parts/payment';
import { UI_1yuanlibao } from './ActOneYuanGiftLayer.page';

export const OneYuanGiftState = { NOT_AVAILABLE: 1, NOT_AVAILABLE_NOT_BUY: 2, AVAILABLE: 3, RECEIVED: 4 } as const;
const { NOT_AVAILABLE, NOT_AVAILABLE_NOT_BUY, AVAILABLE, RECEIVED } = OneYuanGiftState;

const GOODS = 93038;

/** A gift for one yuan, which opens more rewards as the buyer's power grows. */
@gameview('ActOneYuanGiftLayer', { keepAfterClose: true })
export class ActOneYuanGiftLayer extends activityPage(UI_1yuanlibao, OneYuanGiftPanelRequest) {
  constructor() {
    super();
    btnAddClick(this.btn_buy, this, buy, [GOODS]);
    // Hidden button and empty list hold until the first answer, so nobody is offered a gift that
    // is already bought.
    this.btn_buy.visible = false;
    this.lst_item.onRender(this, this.showMilestone).array = [];
  }

  initView(): void {
    this.start();
  }
  override onClosed(): void {
    ServiceHub.guide.showSigninWindow();
  }

  protected showInfo({ buy, actoneyuangift }: OneYuanGiftPanelResponse): void {
    // The table travels as JSON text inside the answer, so it has to be parsed before the rows can
    // be told apart.
    const entries: OneYuanGiftRow[] = JSON.parse(actoneyuangift);
    // The row without a condition (zero or missing) belongs on top beside the buy button; the
    // filter below keeps it out of the milestones.
    const own = entries.find(({ condition }) => !condition);
    if (own) showItem(this.img_bg, own.reward);
    this.btn_buy.visible = !buy;
    this.lst_item.array = entries.filter(({ condition }) => condition);
  }

  /**
   * The order of the checks matters: a claimed reward stays received even if power drops later,
   * and missing power is told before a missing purchase. With a condition of 5000, power 4999
   * gives NOT_AVAILABLE; power 5000 gives NOT_AVAILABLE_NOT_BUY before the purchase and AVAILABLE
   * after it.
   */
  private stateOf({ id, condition }: OneYuanGiftRow) {
    if (this.info?.rewarded.includes(id)) return RECEIVED;
    if (ServiceHub.player.info.power < condition) return NOT_AVAILABLE;
    return this.info?.buy ? AVAILABLE : NOT_AVAILABLE_NOT_BUY;
  }

  private showMilestone(row: CellOf<ActOneYuanGiftLayer['lst_item'], OneYuanGiftRow>): void {
    const { id, condition, reward } = row.dataSource;
    const state = this.stateOf(row.dataSource);
    const isWeak = state === NOT_AVAILABLE;
    row.lab_con.text = format(UIText.TEXT_ACT_ONEYUAN_INFO2, condition);
    showItem(row.img_bg, reward);
    row.img_received.visible = state === RECEIVED;
    row.btn_available.visible = state === AVAILABLE;
    row.btn_notavailable.visible = isWeak || state === NOT_AVAILABLE_NOT_BUY;
    // Grayed but not disabled, as a tap on it still has a tip to show.
    row.btn_notavailable.gray = isWeak;
    // Label and tip are picked as a pair, so that both tell the same reason.
    const [words, tip] = isWeak
      ? [UIText.TEXT_ACT_ONEYUAN_INFO4, UIText.TEXT_ACT_ONEYUAN_TIP1]
      : [UIText.TEXT_ACT_ONEYUAN_INFO5, UIText.TEXT_ACT_ONEYUAN_TIP2];
    btnAddClickWithName(row.btn_notavailable, this, () => showTipLayer(tip), words);
    btnAddClick(row.btn_available, this, () =>
      operation(OneYuanGiftRewardRequest)({ id }, this, this.milestoneClaimed),
    );
  }

  private milestoneClaimed({ reward }: OneYuanGiftRewardResponse): void {
    showRewardLayer(reward);
    // Only a new panel answer puts the id into `rewarded`, which turns the row to received.
    this.ask();
  }
}
