/*
 * Runs the dialog of two funds from two kinds of reply: the info, which tells what is bought,
 * waiting and taken, and a jackpot reply for each tier, which brings its daily rewards. They may
 * come in any order, so both paths call FlushShowInfo, which draws the current gift once it has
 * both. A tier ties its fund's type to a panel, and replies find their tier by that type. A single
 * button buys or claims, depending on what showFund finds in buytime.
 */
import { ActHubType, ActType, CanGet } from '../../../../protocol/enums/activity';
import {
  ActMonthFundDrawRewardRequest,
  ActMonthFundInfoRequest,
  type ActMonthFundInfoResponse,
  ActMonthFundJackpotRequest,
  type ActMonthFundJackpotResponse,
  type MonthFund,
  type MonthFundDay,
} from '../../../../protocol/messages';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { flushGameTab, gameTabDot, SetGameTab } from '../../../core/general/widgets/tabs';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { formatUnixtimestampEx } from '../../../core/utils/time';
import { live } from '../../../net/live';
import { openInfo } from '../../../ui/helper/infoButtons';
import { showItem, showRewards } from '../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { activityPage } from '../activityPage';
import { buy, chargeOf } from '../parts/payment';
import { showClaim } from '../parts/showClaim';
import { RewardPreviewType } from '../preview/ActRewardPreviewLayer';
import { UI_yuejijin_128_328, type UI_yuejijin_tier } from './ActYJJLayer.page';

/**
 * Fixed data of a fund and the panel that shows it. Only days changes later, when heardDays sets
 * it.
 */
interface Tier {
  type: number;
  panel: InstanceType<typeof UI_yuejijin_tier>;
  content: string;
  value: number;
  preview: number;
  /** All its daily rewards, once they have come. */
  days?: MonthFundDay[];
}

/**
 * Caps the count on display: 41 logins still read as 30.
 */
const MOST_DAYS = 30;

/** The earliest reward that waits, else the last one taken, else that of the day. */
function currentDay({ cangetids, getids, logindays }: MonthFund, days: readonly MonthFundDay[]) {
  // With nothing waiting or taken, the day is matched by number; below, it is matched by id. The
  // early return also keeps Math.max from an empty list, where it gives -Infinity.
  if (cangetids.length + getids.length === 0) return days.find(({ day }) => day === logindays);
  // Waiting [4, 5] with taken [3] gives 4; nothing waiting with taken [3, 4] gives 4 as well. This
  // relies on ids that rise with the days.
  const id = cangetids.length > 0 ? Math.min(...cangetids) : Math.max(...getids);
  return days.find((day) => day.id === id);
}

/** Two funds for holders of the noble month card, which pay for each of thirty days of logging in. */
@gameview('ActYJJLayer')
export class ActYJJLayer extends activityPage(UI_yuejijin_128_328, ActMonthFundInfoRequest) {
  /**
   * Field initialisers run after super(), so the panels exist by now. The order is that of the
   * tabs, because showInfo and selectTier use the index for both.
   */
  private readonly tiers: readonly Tier[] = [
    {
      type: 1,
      panel: this.img_128,
      content: UIText.TEXT_ACT_YJJ_CONTENT1,
      value: 25600,
      preview: RewardPreviewType.FUND_FIRST,
    },
    {
      type: 2,
      panel: this.img_328,
      content: UIText.TEXT_ACT_YJJ_CONTENT2,
      value: 65000,
      preview: RewardPreviewType.FUND_SECOND,
    },
  ];
  private selectIndex = 0;

  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_preview, this, this.openPreview);
    for (const { panel, content, value } of this.tiers) {
      panel.html_content.innerHTML = content;
      panel.fot_value.text = `${value}`;
      panel.list_base.array = [];
      panel.list_reward.onRender(this, (cell) => {
        const { day, cur }: MonthFundDay = cell.dataSource;
        cell.lab_day.text = format(UIText.TEXT_ACT_YJJ_INFO7, day);
        if (cur) showItem(cell, cur);
      }).array = [];
    }
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ACT_YJJ_INFO0, this, this.selectTier);
    flushGameTab(this.img_type, 'lab_type', 'img_type', 0);
    // Hides the second panel from the start; the two lie in the same place.
    this.selectTier(0);
    this.start();
    // Passed on detached from the object, so refused may not use `this` unless it is bound first.
    const { refused: onError } = this;
    for (const { type } of this.tiers)
      live(this, ActMonthFundJackpotRequest, this.heardDays, () => ({ type }), { onError });
  }

  /** Unknown until the first reply. */
  get isBuyMonthCard(): boolean | undefined {
    return this.info?.buyMonthCard;
  }

  ButtonBuy(goodsid: number): void {
    // Three cases: true buys, false explains and opens the cards, and undefined does nothing. A
    // plain else would send a card holder to the cards for tapping before the first reply.
    if (this.isBuyMonthCard) buy(goodsid);
    else if (this.isBuyMonthCard === false) {
      showTipLayer(UIText.TEXT_ACT_YJJ_INFO9);
      const cards = [ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡] as const;
      ServiceHub.ui.openAsGuest(UIName.UI_Name_ActionBg, cards);
    }
  }

  ButtonGet(type: number): void {
    this.claim(ActMonthFundDrawRewardRequest, { type });
  }

  protected showInfo({ mfs }: ActMonthFundInfoResponse): void {
    for (const [index, tier] of this.tiers.entries()) {
      const fund = mfs.find(({ type }) => type === tier.type);
      const badge = gameTabDot(this.img_type, index);
      // A fund missing from the reply loses its dot, and its panel stays as it was.
      badge.visible = fund !== undefined && fund.cangetids.length > 0;
      if (fund) this.showFund(tier, fund);
    }
  }

  protected override refused(): void {}

  private showFund(tier: Tier, { type, goodsid, buytime, logindays, cangetids, cur }: MonthFund): void {
    const { btn_get, list_base, lab_time, lab_countday, lab_info2, lab_info3, img_time, img_bg } = tier.panel;
    // A buytime of 0 means that the fund is not bought.
    const isBought = buytime > 0;
    // These nodes and list_base share the strip, so they are switched in opposite ways.
    for (const node of [lab_time, lab_countday, lab_info2, lab_info3, img_time, img_bg]) node.visible = isBought;
    list_base.visible = !isBought;
    btn_get.visible = true;
    if (!isBought) {
      // The same button gets its claim behaviour further down, once the fund is bought. The
      // goodsid comes from the info reply, so no product is fixed here.
      btnAddClickWithName(btn_get, this, this.ButtonBuy, chargeOf(goodsid)?.dismoney, [goodsid]);
      showRewards(list_base, cur);
      return;
    }
    lab_time.text = formatUnixtimestampEx(buytime);
    lab_countday.text = format(UIText.TEXT_ACT_YJJ_INFO5, Math.min(logindays, MOST_DAYS));
    // A bought fund with nothing waiting counts as taken for today, so the button does not go back
    // to offering a purchase.
    const canget = cangetids.length > 0 ? CanGet.OPEN : CanGet.TAKEN;
    showClaim(btn_get, canget, { get: () => this.ButtonGet(type), spaced: true });
    this.FlushShowInfo(tier);
  }

  private FlushShowInfo({ type, panel, days }: Tier): void {
    const fund = this.info?.mfs.find((one) => one.type === type);
    // Undefined if the info, the days or a matching day is missing; the gift then stays as it is.
    // Before the purchase img_bg may be filled as well, but it is hidden then.
    const reward = fund && days && currentDay(fund, days)?.cur;
    if (reward) showItem(panel.img_bg, reward);
  }

  private heardDays({ type, jackpot }: ActMonthFundJackpotResponse): void {
    const tier = this.tiers.find((one) => one.type === type);
    if (!tier) return;
    // toSorted makes a new array and leaves the one in the message alone.
    tier.days = jackpot.toSorted((a, b) => a.day - b.day);
    // The list shows just the days marked with show 1, while tier.days keeps them all for the
    // current gift and the preview.
    tier.panel.list_reward.array = tier.days.filter(({ show }) => show === 1);
    this.FlushShowInfo(tier);
  }

  private selectTier(index: number): void {
    // Remembered for openPreview, which has to know whose rewards to show.
    this.selectIndex = index;
    for (const [place, { panel }] of this.tiers.entries()) panel.visible = place === index;
  }

  private openPreview(): void {
    const { preview, days } = this.tiers[this.selectIndex]!;
    // Until the jackpot reply has come there is nothing to preview, and the tap does nothing.
    if (days)
      ViewMgr.createUIByName('ActRewardPreviewLayer', UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, [
        preview,
        days,
      ]);
  }
}
