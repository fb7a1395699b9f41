/*
 * Drives the ladder's screen: a live request brings the rank, tries and opponents, and onLadder
 * draws them and keeps the reply as the state the other methods read. Challenges, purchases,
 * refreshing and looking at an opponent go through running, which yields that state just while the
 * ladder is open. Challenges also pass withTry, which offers to buy a try when none is left.
 * Replies to quick challenges and purchases change nothing but the tries in the kept state.
 */
import { priceAt } from '../../../../../protocol/enums/prices';
import {
  type RankEntry,
  StairwayChanllengeQuickRequest,
  type StairwayChanllengeQuickResponse,
  StairwayChanllengeRequest,
  type StairwayChanllengeResponse,
  StairwayPurchaseRequest,
  type StairwayPurchaseResponse,
  StairwayUIRequest,
  type StairwayUIResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { showPurse } from '../../../../ui/parts/goods/showHeld';
import { offerTry } from '../../../../ui/prompt/offerTry';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { restButton } from '../../../common/restButton';
import { LADDER_POINTS } from '../shop/points';
import { openingText, showSlot } from './slots';
import { UI_tianti } from './TianTiLayer.page';

const open = opener(UI_ZORDER.ZORDER_3rd_UI, UI_SHOW_TYPE.TYPE_SHOW);

/**
 * The two counters that the replies to the ladder, a quick challenge and a purchase have in
 * common, so takeTries can accept all three.
 */
type Tries = Pick<StairwayUIResponse, 'times' | 'buytimes'>;

/**
 * The price is looked up by how far buytimes has fallen below buynum: with 10 and 8 the lookup
 * uses 2. Where that yields no price or 0, the last price of the list applies.
 */
function priceOfTry({ buytimes }: Tries): number {
  const { buynum } = CfgUtil.getJsonDataById(Res.CONFIG.SPORTS_DATE, 'id', 1)!;
  const prices = globalParameter('sportsBuyCost');
  return priceAt(prices, buynum - buytimes) || prices.at(-1)!;
}

/** The ladder: five opponents on a stair, whose places are won by beating them. */
@gameview('TianTiLayer')
export class TianTiLayer extends UI_tianti {
  private readonly ask: () => void;
  /**
   * Undefined until the first reply; before that, taps on slots and actions do nothing.
   */
  private ladder: StairwayUIResponse | undefined;
  /** Until the player wants others. */
  private keepsOpponents = true;

  constructor() {
    super();
    // Both counters read 0 until the first reply fills them.
    this.lab_times.text = this.lab_buytimes.text = '0';
    showPurse(this, this.img_points, this.lab_points, LADDER_POINTS);
    openInfoEx(this, this.btn_help);
    for (const [button, name] of [
      [this.btn_top, UIName.UI_Name_TianTiTop],
      [this.btn_rank, UIName.UI_Name_TianTiRank],
      [this.btn_log, UIName.UI_Name_TianTiLog],
      [this.btn_shop, UIName.UI_Name_TianTiShop],
    ] as const)
      btnAddClick(button, this, () => open(name));
    // Kept out of the table above because this view is opened with the player's rank, which is
    // known only after the first reply.
    btnAddClick(this.btn_reward, this, this.openRewards);
    btnAddClick(this.btn_refresh, this, this.refreshOpponents);
    btnAddClick(this.btn_buy, this, this.buyTry);
    btnAddClick(this.btn_quick, this, () =>
      this.withTry(() => operation(StairwayChanllengeQuickRequest)({}, this, this.onQuick)),
    );
    // A tap on its fight button reaches the slot too.
    for (const [index, slot] of this.box_slots.children.entries()) onTap(slot, this, this.lookAt, [index]);
    // The parameters come from a function, so that keep can follow the flag when a request is made
    // instead of being fixed here.
    this.ask = live(this, StairwayUIRequest, this.onLadder, () => ({ keep: this.keepsOpponents }));
  }

  /**
   * The rank alone names the opponent. The request goes out at once if a try is left, and
   * otherwise depends on the offer made by withTry.
   */
  goFight({ rank }: Pick<RankEntry, 'rank'>): void {
    this.withTry(() => operation(StairwayChanllengeRequest)({ rank }, this, this.onFought));
  }

  private onLadder(ladder: StairwayUIResponse): void {
    this.ladder = ladder;
    // A refresh asks for other opponents once; after its reply, further requests keep those on the
    // stair.
    this.keepsOpponents = true;
    this.lab_rank.text = ladder.rank > 0 ? `${ladder.rank}` : UIText.TEXT_TIANTI_REWARD_LAB_4;
    this.takeTries(ladder);
    for (const [index, slot] of this.box_slots.children.entries()) showSlot(slot, index, ladder);
    // Who is not on the stair any more cannot be challenged.
    const opponent = layerIsInStage(UIName.UI_Name_TianTiPlayer);
    if (opponent && !ladder.show.some(({ rank }) => rank === opponent.rank)) opponent.close();
  }

  /**
   * The counters go into the kept reply as well as the labels, because withTry and priceOfTry read
   * them from there. With the labels alone, a challenge after the last try would still count as
   * paid for.
   */
  private takeTries({ times, buytimes }: Tries): void {
    if (this.ladder) Object.assign(this.ladder, { times, buytimes });
    this.lab_times.text = `${times}`;
    this.lab_buytimes.text = `${buytimes}`;
  }

  /** The state, if the ladder runs. While it is closed, the player is told when it opens. */
  private running(): StairwayUIResponse | undefined {
    if (this.ladder?.open) return this.ladder;
    // Before the first reply no opening time is known, so nothing is said.
    if (this.ladder) ServiceHub.ui.floatTips(openingText(this.ladder.updateTime));
    return undefined;
  }

  /**
   * The slot's index is also the entry's index in show, since showSlot fills the slots from the
   * same array. An index without an entry opens nothing.
   */
  private lookAt(index: number): void {
    const entry = this.running()?.show[index];
    if (entry) open(UIName.UI_Name_TianTiPlayer, [entry]);
  }

  private openRewards(): void {
    if (this.ladder) open(UIName.UI_Name_TianTiReward, this.ladder.rank);
  }

  private refreshOpponents(): void {
    if (!this.running()) return;
    restButton(this, this.btn_refresh, UIText.TEXT_TIANTI_LAB_10);
    // The flag must change before the request is made, or the same opponents would be asked for
    // again. onLadder sets it back.
    this.keepsOpponents = false;
    this.ask();
  }

  /** A challenge without a try buys one by itself, so the player only has to agree. */
  private withTry(challenge: () => void): void {
    const ladder = this.running();
    if (!ladder) return;
    const offer = { buytimes: ladder.buytimes, price: priceOfTry(ladder), soldOut: UIText.TEXT_TIANTI_LAB_12 };
    // With 2 tries left the challenge runs straight away. With 0 it is handed to offerTry as the
    // callback, and no separate purchase request is sent from here.
    if (ladder.times > 0) challenge();
    else offerTry(this, { ...offer, texts: 'TIANTI' }, challenge);
  }

  /**
   * Buys a try without fighting: agreeing sends a purchase of one, and onBought updates the
   * counters. withTry sends the challenge itself instead.
   */
  private buyTry(): void {
    const ladder = this.running();
    if (!ladder) return;
    offerTry(this, { buytimes: ladder.buytimes, price: priceOfTry(ladder) }, () =>
      operation(StairwayPurchaseRequest)({ times: 1 }, this, this.onBought),
    );
  }

  private onFought(resp: StairwayChanllengeResponse): void {
    // The opponent's detail closes even if the reply brings no battle to play.
    layerIsInStage(UIName.UI_Name_TianTiPlayer)?.close();
    const playback = resp.battleResp?.playback;
    if (!playback) return;
    // The fight view gets the whole reply as resp, so the result is copied there from the
    // playback.
    resp.battleResult = playback.result;
    ServiceHub.ui.showView(UIName.UI_Name_TianTiFight, playback, false, { resp });
  }

  private onQuick(reply: StairwayChanllengeQuickResponse): void {
    this.takeTries(reply);
    showRewardLayer(reply.rewards);
  }

  private onBought(reply: StairwayPurchaseResponse): void {
    this.takeTries(reply);
    ServiceHub.ui.floatTips(UIText.TEXT_ADDITEM_TIP);
  }
}
