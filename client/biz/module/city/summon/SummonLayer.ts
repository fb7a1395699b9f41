/*
 * Runs the summoning view, where the player picks a pool, pays for a draw and sees it played.
 * Clicks pass through a check of free draws, tokens or diamonds to sendDraw, and the answer comes
 * back through the listener set in the constructor. Answers with heroes queue in draws:
 * playAnimation shows the light for the first, showResult hands it to the result view, and
 * showNextDraw drops it and starts the next. Pool states go to the panels through takeStates, and
 * showSelected then redraws what depends on the selected pool.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { SummonPoolType } from '../../../../../protocol/enums/shop';
import {
  GachaHeroResponse,
  GachaInfoRequest,
  type GachaPool,
  GuideGachaResponse,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { formatNum } from '../../../../core/cfg/numberText';
import { PublicReceiveType } from '../../../../core/enums/popups';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { held, iconOf } from '../../../../core/general/holdings';
import { getRewardStruct } from '../../../../core/general/rewards';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { tweens } from '../../../../engine/time/tweens';
import { live } from '../../../../net/live';
import { showErrorByResult } from '../../../../ui/helper/failures';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { gameScreen } from '../../../../ui/helper/mainMenu';
import { checkBuyDiamond } from '../../../../ui/helper/shortages';
import { showTipGoLayer } from '../../../../ui/helper/whereToGet';
import { showPublicReceiveLayer } from '../../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { PoolPanel } from './PoolPanel';
import { type DrawnHero, fetchShowOf } from './result/drawnHero';
import { UI_zhaomu } from './SummonLayer.page';
import { SummonMgr } from './SummonMgr';
import { clipFor, summonSkeleton } from './summonArt';

const { TYPE_NORMAL, TYPE_SUPER, TYPE_FRIEND, TYPE_SCORE } = SummonPoolType;
const SCORE_COLOUR = '#febc3f';
const DUSK = { alpha: 0.86, ms: 300 };

type PoolIndex = number | string | null | undefined;
/**
 * The whole tuple is handed to the result view as its arguments, so the order of its members
 * matters; GuideGachaResponse builds the same order by hand.
 */
type Draw = readonly [type: SummonPoolType, heroes: readonly DrawnHero[], reveal: true, owned: number, fresh: number[]];

/** The summoning circle: three pools to draw from, and the score that all draws add to. */
@gameview('SummonLayer', { isRootView: true, isFullScreen: true })
export class SummonLayer extends UI_zhaomu {
  private readonly normal = new PoolPanel(
    TYPE_NORMAL,
    'normal',
    {
      tab: this.btn_normal,
      scene: this.img_bgnormal,
      buttons: this.box_normal,
      countdown: [this.lab_normaltime, this.lab_info1],
    },
    (times) => this.onClickNormal(times),
  );
  private readonly special = new PoolPanel(
    TYPE_SUPER,
    'special',
    {
      tab: this.btn_special,
      scene: this.img_special,
      buttons: this.box_special,
      countdown: [this.lab_specialtime, this.lab_info2],
    },
    (times) => this.onClickSpecial(times),
  );
  private readonly friend = new PoolPanel(
    TYPE_FRIEND,
    'friend',
    { tab: this.btn_friend, scene: this.img_bgfriend, buttons: this.box_friend },
    (times) => this.onClickFriend(times),
  );
  /**
   * The place in this list is the index a caller opens the view with: 0 normal, 1 special, 2
   * friend.
   */
  private readonly pools = [this.normal, this.special, this.friend];
  private selected = this.special;
  private readonly ask: () => void;
  /** Paid for and not yet seen to their end; the first is on show. A second tap may be answered during the first show. */
  private readonly draws: Draw[] = [];

  constructor(initial?: PoolIndex | readonly PoolIndex[]) {
    super();
    const { ui, net } = ServiceHub;
    for (const pool of this.pools) btnAddClick(pool.nodes.tab, this, this.selectPool, [pool]);
    btnAddClick(this.btn_info, this, () => ui.showView(UIName.UI_Name_SummonInfo));
    btnAddClick(this.btn_formation, this, () => ui.showView(UIName.UI_Name_Recommend));
    btnAddClick(this.btn_drink, this, this.onClickDrink);
    openInfo(this, this.btn_help);
    this.img_ani.on('click', this, this.skipAnimation);
    this.sk_ani.on('stopped', this, this.showResult);
    this.lab_info4.text = UIText.TEXT_SUMMON_INFO6;
    this.box_prg.mask = this.img_prg;
    // The offset is half the scaled icon and a gap of 20: a width of 60 at scale 0.5 puts the
    // label 35 to the right of the icon's x.
    this.lab_ownnum.x = this.img_ownicon.x + (this.img_ownicon.width * this.img_ownicon.scaleX) / 2 + 20;
    // A bare value or the first of an array is parsed, so 2, '2' and [2] open the friend pool;
    // nothing, text without a number or an index out of range falls back to the special one.
    this.selectPool(this.pools[Number.parseInt(`${[initial].flat()[0]}`, 10)] ?? this.special);

    this.showOwned();
    this.ask = live(this, GachaInfoRequest, ({ info }) => this.takeStates(info));
    // The score is drawn for in a dialog, and the guide draws by itself.
    net.listenResponse(GachaHeroResponse, { thisObj: this, func: this.GachaHeroResponse });
    net.listenResponse(GuideGachaResponse, { thisObj: this, func: this.GuideGachaResponse, onError: this.failGuide });
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showOwned);
    SoundMgr.playBGM(Res.Sound.sound_summon);
  }
  override onClosed(): void {
    // With the queue empty, a late call of showNextDraw finds nothing to play.
    this.draws.length = 0;
    gameScreen()?.changeBGM();
  }

  onClickNormal(times: number): void {
    // Until the pool's state has come a tap does nothing, not even the hint about too few tokens.
    if (this.normal.state) this.drawWithTokens(this.normal, times, UIText.TEXT_SUMMON_MSG1);
  }
  onClickFriend(times: number): void {
    this.drawWithTokens(this.friend, times, UIText.TEXT_SUMMON_MSG2);
  }
  /**
   * A free draw or enough tokens, counted one per draw, goes out at once. Otherwise diamonds must
   * cover the shortfall, and the player is asked before they are spent.
   */
  onClickSpecial(times: number): void {
    const { special } = this;
    if (!special.state) return;
    if (special.isFree(times) || special.tokens >= times) this.sendDraw(special, times);
    else if (this.CheckDiamond(times)) this.offerForDiamonds(times);
  }

  /** The result view tells of its end. */
  showNextDraw(): void {
    // While the light plays, the first draw has not reached the result view, and shifting it now
    // would lose it unseen.
    if (this.img_ani.visible) return;
    this.draws.shift();
    this.playAnimation();
  }

  private drawWithTokens(pool: PoolPanel, times: number, tooFew: string): void {
    const token = pool.terms.itemCostValue;
    // At 2 tokens a draw, ten draws need 20; a free draw passes whatever is held.
    if (pool.isFree(times) || pool.tokens >= token.count * times) {
      this.sendDraw(pool, times);
      return;
    }
    ServiceHub.ui.floatTips(tooFew);
    showTipGoLayer(token);
  }
  private diamondsFor(times: number) {
    const { terms, tokens } = this.special;
    // More than one draw is priced by the pack entry, which is still a price per draw, as the next
    // step multiplies it.
    const price = (times > 1 ? terms.packMoneyCostValue : terms.moneyCostValue)!;
    // Tokens go first: with 3 tokens and ten draws at 100 the count is 7 × 100 = 700, and with ten
    // tokens or more it is 0.
    return { ...price, count: price.count * Math.max(0, times - tokens) };
  }
  private CheckDiamond(times: number): boolean {
    return checkBuyDiamond(this.diamondsFor(times).count);
  }
  private offerForDiamonds(times: number): void {
    const { terms, tokens } = this.special;
    const price = this.diamondsFor(times);
    // The gain counts all the draws, also those that tokens cover; the terms must have a second
    // entry in getValue.
    const experience = terms.getValue[1]!.count * times;
    const msg =
      tokens > 0
        ? format(
            UIText.TEXT_SUMMON_SPECIAL_TIP1,
            price.count,
            held(price),
            terms.itemCostValue.count * times,
            experience,
          )
        : format(UIText.TEXT_SUMMON_SPECIAL_TIP2, price.count, held(price), experience, times);
    SystemEvents.event(GameEvent.SHOW_CONFIRM, {
      msg,
      btnNum: 2,
      target: this,
      callbacks: [() => this.SpecialComplete(times), null],
      labels: [UIText.TEXT_BUTTON_AGREE, UIText.TEXT_BUTTON_CANCEL],
    });
  }
  /**
   * The price is worked out and checked anew, since tokens and diamonds may have changed while the
   * question was open.
   */
  private SpecialComplete(times: number): void {
    if (this.CheckDiamond(times)) this.sendDraw(this.special, times);
  }
  private sendDraw({ terms: { type } }: PoolPanel, times: number): void {
    SummonMgr.sendGachaHero({ type, times }, this);
  }

  private GachaHeroResponse({ type, info, heros, newHeroIds, rewards }: GachaHeroResponse): void {
    SoundMgr.playEffect(Res.Sound.sound_summon_effect);
    // Draws of the friend and score pools find no match here, so their info is not taken and 0
    // goes along as the number owned.
    const tokenPool = [this.normal, this.special].find(({ terms }) => terms.type === type);
    if (tokenPool) this.takeStates(info);
    if (type === TYPE_SCORE) {
      const shards = rewards.filter((reward) => reward.type === RewardType.TYPE_碎片);
      showRewardLayer(getRewardStruct(shards, RewardType.TYPE_碎片));
    }
    // A draw without heroes has nothing to animate, and the best star of an empty list would be
    // -Infinity.
    if (heros.length === 0) return;
    this.draws.push([type as SummonPoolType, heros, true, tokenPool?.tokens ?? 0, newHeroIds]);
    // A length above 1 means an earlier draw is still being shown; showNextDraw gets to this one
    // later.
    if (this.draws.length === 1) this.playAnimation();
  }
  /**
   * The guide's draw goes round the queue and the light, straight to the result view.
   */
  private GuideGachaResponse({ info, heros, newHeroIds }: GuideGachaResponse): void {
    this.takeStates(info);
    if (heros.length === 0) return;
    ServiceHub.ui.showView(UIName.UI_Name_SummonShow, [TYPE_SUPER, heros, true, this.special.tokens, newHeroIds]);
  }
  private failGuide({ result }: GuideGachaResponse): void {
    if (result) showErrorByResult(result);
    if (GameData.newTaskLay?.visible) GameData.newTaskLay.SummonEnd();
  }

  /** Its light has the colour of the best hero that comes. */
  private playAnimation(): void {
    const heroes = this.draws[0]?.[1];
    if (!heroes) return;
    fetchShowOf(heroes);
    this.img_ani.visible = true;
    this.img_dusk.alpha = 0;
    tweens.to(this.img_dusk, { alpha: DUSK.alpha }, DUSK.ms, { replace: true });
    // Heroes of 3, 5 and 4 stars give the clip for 5.
    this.sk_ani.play(clipFor(Math.max(...heroes.map(({ star }) => star))), false, true);
  }
  /** An animation whose file is still on its way does not tell that it has stopped. */
  private skipAnimation(): void {
    this.sk_ani.stop();
    this.showResult();
  }
  private showResult(): void {
    const [draw] = this.draws;
    // Stopping by a tap can raise 'stopped' as well, so this may run twice for one draw; the
    // hidden img_ani makes the second call do nothing.
    if (!this.img_ani.visible || !draw) return;
    this.img_ani.visible = false;
    ServiceHub.ui.showView(UIName.UI_Name_SummonShow, draw);
  }

  private selectPool(chosen: PoolPanel): void {
    this.selected = chosen;
    for (const pool of this.pools) pool.select(pool === chosen);
    this.sk_wheel.source = summonSkeleton(chosen.wheel);
    this.showSelected();
  }
  private takeStates(states: readonly GachaPool[]): void {
    for (const pool of this.pools) pool.takeState(states, this.ask);
    this.showSelected();
  }
  private showSelected(): void {
    const { selected, special } = this;
    this.img_ownicon.skin = iconOf(selected.terms.itemCostValue);
    this.lab_ownnum.text = `${selected === this.friend ? formatNum(selected.tokens) : selected.tokens}`;
    selected.showPrices();
    // The count is the special pool's on whichever tab is open; before its state comes it is 0 and
    // the label stays hidden.
    const drawsLeft = special.state?.bingoTimes ?? 0;
    this.box_text.visible = selected === special;
    this.lab_count.visible = drawsLeft > 0;
    this.lab_count.text = `${drawsLeft}`;
  }

  private showOwned(): void {
    this.showSelected();
    const { score, target } = scoreBar();
    this.lab_progress.text = `${formatNum(score)}/${target}`;
    // A score of 250 against a target of 1000 gives a slice of 90 degrees.
    this.box_prg.graphics.clear().pie(35, 35, 35, 0, (score / target) * 360, SCORE_COLOUR, SCORE_COLOUR);
    this.ani_drink.visible = score >= target;
    this.img_drink.visible = score < target;
  }
  private onClickDrink(): void {
    const { score, target } = scoreBar();
    const vip = globalParameter('scoreSummonVipLevel');
    const { type, id } = SummonMgr.termsOf(TYPE_SCORE).getValue[0]!;
    // The dialog opens in either case; this flag tells it whether both the score and the VIP level
    // suffice.
    const canReceive = score >= target && GameData.gameData.player.vipLvl >= vip;
    showPublicReceiveLayer([PublicReceiveType.SCORE_SUMMON, { type, id }, canReceive]);
  }
}

const scoreBar = () => ({
  score: GameData.gameData.game.zmjfNum,
  target: SummonMgr.termsOf(TYPE_SCORE).itemCostValue.count,
});
