/*
 * Shows payment tiers behind tabs, and lets the player claim the days that are open or go to pay.
 * A reply enters through `showInfo`, which joins the rows, sent as JSON text, with the player's
 * records into `tiers`; `redraw` then paints from `tiers`, `payamount` and `selectIndex` alone.
 * Tabs and `initView` change the index through `select`, which may run before the first reply and
 * then draws nothing. The view outlives its closing, so the constructor binds what stays, and
 * `initView` does what an opening needs.
 */
import type { SuperFirstChargeRow } from '../../../../content/tables/activity/recharge/firstCharges';
import type { ItemValue } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { SupFirstChargeState } from '../../../../protocol/enums/firstGifts';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  SupFirstDrawRewardRequest,
  SupFirstInfoRequest,
  type SupFirstInfoResponse,
} from '../../../../protocol/messages';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { getActState } from '../../../core/general/activities';
import { checkRedTipType } from '../../../core/general/redPoints';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { CellOf } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { UIHelper } from '../../../ui/helper/UIHelper';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { yuan } from '../parts/payment';
import { UI_chaozhishouchong } from './ActCJSCLayer.page';

const { AVAILABLE, RECEIVED } = SupFirstChargeState;
const [LEFT, MIDDLE] = [150, 300];

/** With the states of its three days. */
type Tier = SuperFirstChargeRow & { received: readonly number[] };

interface Day {
  goods: readonly ItemValue[];
  /**
   * Undefined when the player has no record for this day; `renderDay` then shows it as a day still
   * to come.
   */
  state: number | undefined;
}

/** Tiers of what a player has ever paid, each with its heroes on a stage and a gift for three days. */
@gameview('ActCJSCLayer', { keepAfterClose: true })
export class ActCJSCLayer extends activityPage(UI_chaozhishouchong, SupFirstInfoRequest) {
  private tiers: readonly Tier[] = [];
  private payamount = 0;
  /**
   * Survives a closing together with the view, so an opening without a tier returns to the last
   * one.
   */
  private selectIndex = 0;

  constructor() {
    super();
    // Stays hidden until `redraw` has a tier to show, so the page's blank fields are not seen
    // before the first reply.
    this.box_offer.visible = false;
    btnAddClick(this.img_look, this, this.openBook, [0]);
    btnAddClick(this.img_look2, this, this.openBook, [1]);
    this.list_btn.onRender(this, this.renderTab);
    this.list_reward.onRender(this, renderDay);
  }

  initView(tier?: number | readonly [tier?: number]): void {
    // Takes both 3 and [3], as `flat` unwraps the tuple. With undefined or [] the result is
    // undefined and the kept index stays, while an explicit 0 still counts because of `??`.
    this.select([tier].flat()[0] ?? this.selectIndex);
    checkRedTipType(RedPointId.活动_超值首充显示一次);
    this.start();
  }

  protected showInfo({ payamount, actsupfirstcharge, rewards }: SupFirstInfoResponse): void {
    // Records are joined to rows by position, not by id, so the rows must come in ascending order
    // of id too. `toSorted` leaves the reply's own array as it was.
    const records = rewards.toSorted((a, b) => a.id - b.id);
    const rows: SuperFirstChargeRow[] = JSON.parse(actsupfirstcharge);
    this.tiers = rows.map((row, index) => ({ ...row, received: records[index]?.received ?? [] }));
    this.payamount = payamount;
    // An unknown index can only be judged once the tiers are here: an opening with 9 passes
    // through `select`, and falls back to the first tier at this point.
    if (!this.tiers[this.selectIndex]) this.selectIndex = 0;
    this.redraw();
  }

  private select(index: number): void {
    this.selectIndex = index;
    this.redraw();
    // The list is shared by the tiers, so a new choice starts again from its first day.
    this.list_reward.scrollTo(0);
  }

  private redraw(): void {
    const tier = this.tiers[this.selectIndex];
    // With no tiers yet, or an index beyond them, the window keeps what it shows until `showInfo`
    // has put the index right.
    if (!tier) return;
    this.box_offer.visible = true;
    this.list_btn.array = this.tiers;
    this.lab_gold.text = format(UIText.TEXT_ACT_CJSC_INFO1, yuan(this.payamount));
    this.showStage(tier);
    // The position in this array is the day, and picks the matching entry of `received`; the order
    // of the three columns must therefore stay.
    this.list_reward.array = [tier.oneItemValue, tier.twoItemValue, tier.threeItemValue].map(
      (goods, day): Day => ({ goods, state: tier.received[day] }),
    );
    this.showButton(tier);
    this.img_tip1.visible = getActState(ActType.TYPE_限时抢购);
  }

  private renderTab(tab: CellOf<ActCJSCLayer['list_btn'], Tier>, index: number): void {
    const { title, received } = tab.dataSource;
    btnAddClickWithName(tab.btn_tab1, this, this.select, title, [index]);
    tab.btn_tab2.find<Label>('lab_text')!.text = title;
    // Exactly one of the two looks is visible. The click sits on `btn_tab1`, so the chosen tab
    // does not select itself again.
    tab.btn_tab2.visible = index === this.selectIndex;
    tab.btn_tab1.visible = !tab.btn_tab2.visible;
    tab.img_red.visible = received.includes(AVAILABLE);
  }

  private showStage({ oneEffect, towEffect, offset, oneName, towName, onePic, towPic, show }: Tier): void {
    showcase(this.box_reward1, this.ani_effect1, oneEffect, offset?.[0]);
    showcase(this.box_reward2, this.ani_effect2, towEffect, offset?.[1]);
    // A lone first figure stands in the middle at 300; when a second one joins, it moves to 150.
    // Its name takes the same x.
    this.ani_effect1.x = this.img_name1.x = oneEffect && !towEffect ? MIDDLE : LEFT;
    this.lab_name1.text = oneName ?? '';
    this.lab_name2.text = towName ?? '';
    this.img_look.visible = (show[0] ?? 0) > 0;
    this.img_look2.visible = (show[1] ?? 0) > 0;
    if (onePic) this.img_icon.skin = onePic;
    if (towPic) this.img_title1.skin = towPic;
  }

  /**
   * Three cases: below the condition the button leads to the recharge; with it reached and a day
   * available it claims; with it reached and no day available it is disabled, whether the rest is
   * taken or still to come.
   */
  private showButton({ id, chargecondition, received }: Tier): void {
    const { btn_go } = this;
    const isReached = this.payamount >= chargecondition;
    const isOpen = isReached && received.includes(AVAILABLE);
    if (isReached) {
      btn_go.skin = isOpen ? 'tongyong/btn_get2.png' : 'tongyong/btn_get3.png';
      // The claim names the tier and no day, so it is the server that decides which days it pays.
      btnAddClick(btn_go, this, () => this.claim(SupFirstDrawRewardRequest, { sfid: id }));
    } else {
      btn_go.skin = 'tongyong/btn_chongzhi.png';
      btnAddClick(btn_go, this, () => UIHelper.openRecharge());
    }
    btn_go.disabled = isReached && !isOpen;
    btn_go.find('img_red')!.visible = isOpen;
  }

  private openBook(place: number): void {
    // A missing tier, a missing entry and a 0 all end as 0, for which no table is read and no book
    // opens.
    const id = this.tiers[this.selectIndex]?.show[place] ?? 0;
    const row = id > 0 ? CfgTables.getTable(Res.CONFIG.HERO_COLLECTION).getCfg(id) : undefined;
    if (row) ServiceHub.ui.showView(UIName.UI_Name_RoleBook, [row]);
  }
}

function showcase(box: Node, figure: Skeleton, source: string, feet = 0): void {
  box.visible = Boolean(source);
  if (!source) return;
  // A redraw of the same tier does not assign the same source again; only the animation is started
  // anew.
  if (figure.source !== source) figure.source = source;
  figure.play('ani_stand', true, false);
  // Written even without an offset, so that 0 clears the height left by another tier's figure.
  figure.y = feet;
}

function renderDay(card: CellOf<ActCJSCLayer['list_reward'], Day>, index: number): void {
  const { goods, state } = card.dataSource;
  const isTaken = state === RECEIVED;
  // The index counts from 0 and the text from 1, so the card at index 1 names day 2. An undefined
  // state takes this branch too.
  const waiting = state === AVAILABLE ? UIText.TEXT_ACT_CJSC_INFO4 : format(UIText.TEXT_ACT_CJSC_INFO6, index + 1);
  card.lab_day.text = isTaken ? UIText.TEXT_ACT_CJSC_INFO5 : waiting;
  card.img_black.visible = card.img_complete.visible = isTaken;
  [card.img_reward1, card.img_reward2].forEach((cell, place) => {
    // A card has two cells. A day with one gift hides the second, and gifts beyond two are not
    // shown.
    const gift = goods[place];
    cell.visible = gift !== undefined;
    if (gift) showItem(cell, gift);
  });
}
