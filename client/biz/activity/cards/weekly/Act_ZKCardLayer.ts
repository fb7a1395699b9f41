/*
 * Shows one of the weekly cards at a time, with its rewards, its daily gift and its price. The
 * answer is kept in `cards` and the chosen place in `tab`; a tap and a fresh answer both lead to
 * `selectTab`, which draws the card and leaves the price and button to `showSale`.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import { DAYS_OF_A_CARD } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ActWeeklyCardPayInfoRequest,
  type ActWeeklyCardPayInfoResponse,
  type WeeklyCard,
} from '../../../../../protocol/messages';
import { iconOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { flushGameTab, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Label } from '../../../../engine/text/label';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { buy, chargeOf } from '../../parts/payment';
import { realRewards } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { UI_chaozhizhouka } from './Act_ZKCardLayer.page';

/** The item that stands for the card of each tab. */
const CARD_ITEMS = [10004, 10005, 10006];

/** Three cards, each sold once, which send a letter a day for a week. */
@gameview('Act_ZKCardLayer', { subView: true })
export class Act_ZKCardLayer extends activityPage(UI_chaozhizhouka, ActWeeklyCardPayInfoRequest) {
  /**
   * In order of id, because the index is also used for the tab, the picture and the entry of
   * `CARD_ITEMS`. Empty until the first answer.
   */
  private cards: readonly WeeklyCard[] = [];
  /**
   * Survives a new answer, so the player stays on the same card when the page is filled again.
   */
  private tab = 0;

  constructor() {
    super();
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ACT_ZK_CARD_INFO0, this, this.selectTab);
    flushGameTab(this.img_type, 'lab_type', 'img_type', this.tab);
    this.list_reward.array = [];
    this.ani_float.play(0, true);
    showTimeLeft(this.lab_time, 0);
    // Comes after the tabs and the empty state are set up, so an answer finds them ready.
    this.start();
  }

  protected showInfo({ wcs, end }: ActWeeklyCardPayInfoResponse): void {
    // Sorts a copy, so the order inside the answer stays as it came.
    this.cards = [...wcs].sort((a, b) => a.id - b.id);
    for (const [index, { name }] of this.cards.entries()) {
      // The labels count from 1 and the cards from 0: the card at index 0 names `lab_type1`. A
      // card without a name leaves the caption set by `SetGameTab`.
      const label = this.img_type.find<Label>(`lab_type${index + 1}`);
      if (label && name) label.text = name;
    }
    this.selectTab(this.tab);
    showTimeLeft(this.lab_time, end);
  }

  private selectTab(tab: number): void {
    this.tab = tab;
    const card = this.cards[tab];
    // A tap before the answer has no card to draw, but `tab` is already stored, so `showInfo`
    // draws that choice later.
    if (!card) return;
    this.img_title.skin = UISkin.ACT_ZK_ZK_PATH[tab]!;
    // The item that stands for the card itself goes first, ahead of the rewards paid out at once.
    showRewards(this.list_reward, [{ type: RewardType.TYPE_ITEM, id: CARD_ITEMS[tab]! }, ...realRewards(card.curs)]);
    const [daily] = card.emailcur;
    if (daily) {
      this.img_reward.skin = iconOf(daily);
      // Shows the total over the life of the card, not the daily amount: with seven days, 100 a
      // day reads 700.
      this.fot_num.value = `${DAYS_OF_A_CARD * daily.number}`;
    }
    this.showSale(card);
  }

  private showSale({ goodsid, canget }: WeeklyCard): void {
    const charge = chargeOf(goodsid);
    // Any state but open is treated as already bought.
    const isForSale = canget === CanGet.OPEN;
    // Without a charge both price lines are left empty.
    this.lab_basevalue.text = charge
      ? UIText.TEXT_ACT_ZK_CARD_INFO5 + charge.original + UIText.TEXT_ACT_MZTH_INFO4
      : '';
    this.lab_curvalue.text = charge ? UIText.TEXT_ACT_ZK_CARD_INFO6 + charge.dismoney : '';
    // Each card sells once, so the count reads 0 of 1 while it is for sale and 1 of 1 afterwards.
    this.lab_limit.text = format(UIText.TEXT_ACT_ZK_CARD_INFO4, isForSale ? 0 : 1, 1);
    btnAddClick(this.btn_buy, this, buy, [goodsid]);
    // Enabled only when the card is for sale and a charge exists for it. The handler is attached
    // in either case.
    this.btn_buy.disabled = !(isForSale && charge);
  }
}
