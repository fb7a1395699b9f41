/*
 * Runs the guild boss screen, where members fight or sweep the current boss and look back at
 * killed ones. The server's replies drive it: a live query feeds onState, which first settles
 * which boss is current and chosen and then redraws. Choosing a chapter, fighting and sweeping end
 * by asking again, so life, damage and tries are taken from the server. Actions that cost a try
 * pass through withTry, which may sell one first and then carry on with the action.
 */
import type { GuildBossRow } from '../../../../../content/tables/guild/bosses';
import { FightType } from '../../../../../protocol/enums/fight';
import { FormatType } from '../../../../../protocol/kinds';
import {
  UnionBossChanllengeExecuteRequest,
  type UnionBossChanllengeExecuteResponse,
  UnionBossChanllengePurchaseRequest,
  type UnionBossChanllengePurchaseResponse,
  UnionBossRequest,
  UnionBossResponse,
  UnionBossSweepRequest,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { timers } from '../../../../engine/time/timers';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { offerTry } from '../../../../ui/prompt/offerTry';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { showLeaders, showSweep } from '../../boss/showDamage';
import { stirLair } from '../../boss/stirLair';
import { showFigure } from '../../main-menu/role/showFigure';
import { UI_lianmengboss } from './GangBossLayer.page';

const open = opener(UI_ZORDER.ZORDER_2nd_UI);

const buyTry = operation(UnionBossChanllengePurchaseRequest);
const strike = operation(UnionBossChanllengeExecuteRequest);
const sweep = operation(UnionBossSweepRequest);

/** Asks for the guild's current boss, whichever that is. */
const CURRENT = 0;
/**
 * Milliseconds between refreshing the chapter list and scrolling it.
 */
const SCROLL_DELAY = 100;
/** From the boss's feet up to its bar. */
const HEADROOM = 470;

const chapters = () => CfgUtil.getJsonRes(Res.Json.JSON_unionboss)!;

/**
 * Here buytimes counts the purchases still left, so the index is the number already made: with a
 * limit of 5 and 3 left, prices[2] is the third price. An entry that is missing or 0 gives way to
 * the last price.
 */
function tryPrice(buytimes: number): number {
  const limit = globalParameter('unionBossBuyNumber');
  const prices = globalParameter('unionBossBuyCost');
  return prices[limit - buytimes] || prices.at(-1)!;
}

/** The lair of the bosses that a guild kills one after another. */
@gameview('GangBossLayer')
export class GangBossLayer extends UI_lianmengboss {
  /**
   * Starts as an empty reply, so the handlers have something to read before the server answers.
   * onState replaces it whole; onBought changes just its two counts.
   */
  private state = new UnionBossResponse();
  /** 0 until the server has told it, which locks every chapter. */
  private current = 0;
  /**
   * The chapter on display, which may be an earlier one than the current; undefined until the
   * first reply about the current boss.
   */
  private selected: GuildBossRow | undefined;
  private readonly ask: () => void;

  constructor() {
    super();
    btnAddClick(this.btn_buy, this, () => this.offer());
    btnAddClick(this.btn_fight, this, this.fight);
    btnAddClick(this.btn_sweep, this, this.sweep);
    btnAddClick(this.btn_reward, this, () => open(UIName.UI_Name_GangBossReward));
    openInfo(this, this.btn_help);
    onTap(this.img_leaders, this, this.openRanking, []);
    this.list_boss.onRender(this, this.showChapter).array = chapters();
    this.ani_lair.play(0, true);
    stirLair(this);
    // The body is a function, so a repeated query names the boss on display at that moment.
    this.ask = live(this, UnionBossRequest, this.onState, () => ({ bossId: this.shownBoss }));
  }

  /** Who watches the current boss goes on to the next when it falls. */
  private get shownBoss(): number {
    // With boss 3 current, looking at 2 asks for 2, while looking at 3 asks for 0. Asking for 3 by
    // its id would hold the view there after it fell.
    return this.selected && this.selected.id !== this.current ? this.selected.id : CURRENT;
  }

  private showChapter(cell: CellOf<GangBossLayer['list_boss'], GuildBossRow>): void {
    const row = cell.dataSource;
    cell.img_icon.skin = row.icon;
    cell.lab_order.text = row.ordername;
    // With boss 3 current, 4 and later are locked, 1 and 2 carry the tick, and 3 has neither. This
    // relies on ids rising in the order of play.
    cell.box_head.gray = cell.img_lock.visible = row.id > this.current;
    cell.img_cleared.visible = row.id < this.current;
    cell.img_select.visible = row.id === this.selected?.id;
    onTap(cell, this, this.select, [row]);
  }

  /**
   * Moves the highlight at once, but the boss itself changes when the reply reaches onState.
   * Choosing the same chapter again does nothing.
   */
  private select(row: GuildBossRow): void {
    if (row.id > this.current) ServiceHub.ui.floatTips(UIText.TEXT_GANG_BOSS_TIP2);
    else if (row.id !== this.selected?.id) {
      this.selected = row;
      this.list_boss.refresh();
      this.ask();
    }
  }

  private onState(state: UnionBossResponse): void {
    // Must come before showBoss, which compares with the current boss. A reply about a named
    // earlier boss must not move it, hence the check of what was asked.
    if (state.asked === CURRENT) this.moveTo(state.bossId);
    this.state = state;
    if (this.selected) this.showBoss(this.selected);
    this.showTries();
  }

  private moveTo(bossId: number): void {
    // Without this, each reply about an unchanged boss would refresh the list and scroll it back
    // under the player's finger.
    if (bossId === this.current && bossId === this.selected?.id) return;
    this.current = bossId;
    this.selected = chapters().find(({ id }) => id === bossId);
    this.list_boss.refresh();
    // Ids count from 1 and list indexes from 0, so boss 3 scrolls to index 2.
    timers.once(SCROLL_DELAY, this, () => this.list_boss.scrollTo(bossId - 1));
  }

  /**
   * Draws the given chapter with the numbers of the last reply, so this.state has to be set before
   * the call.
   */
  private showBoss({ id, front, battleValue, killValue }: GuildBossRow): void {
    const { hp, residual, damage, top } = this.state;
    showFigure(this.sk_boss, front);
    // Its greeting would leave the lair.
    this.sk_boss.play('ani_stand', true);
    fitFigure(this.sk_boss, HEADROOM);
    this.lab_bossName.text = ServiceHub.hero.getHeroCollectCfgByHeroId(front)?.name ?? '';
    // A total of 0 shows an empty bar instead of dividing by zero. With 574 of 1000 left the bar
    // stands at 0.574, while the text below rounds down to 57.0%.
    this.prg_boss.value = hp > 0 ? Math.min(residual / hp, 1) : 0;
    // Not from the ratio: 100 times 0.57 is a little less than 57.
    this.lab_bar.text = `${Math.floor(hp > 0 ? Math.min((100 * residual) / hp, 100) : 0).toFixed(1)}%`;
    this.img_killed.visible = this.sk_boss.gray = id < this.current;
    this.img_aura.visible = id === this.current;
    this.btn_fight.disabled = id !== this.current;
    // A sweep needs damage already dealt to this boss, so a member has to fight it once before
    // sweeping.
    this.btn_sweep.disabled = id !== this.current || damage <= 0;
    showRewards(this.list_battle, battleValue);
    showRewards(this.list_kill, killValue);
    showLeaders(this.list_top, top);
  }

  private showTries(): void {
    this.lab_times.text = `${this.state.times}`;
    this.lab_buytimes.text = `${this.state.buytimes}`;
  }

  private openRanking(): void {
    // Uses the boss of the last reply, which is also the one whose leaders are on display.
    if (this.state.top.length === 0) ServiceHub.ui.floatTips(UIText.TEXT_GANG_BOSS_TIP3);
    else open(UIName.UI_Name_GangBossRank, [this.state.bossId]);
  }

  private fight(): void {
    // Taken before the formation view opens. If the boss falls meanwhile, the strike still names
    // the one the player chose to fight, not its successor.
    const bossId = this.current;
    this.withTry(() =>
      ServiceHub.ui.showView(UIName.UI_Name_BuZhen, {
        type: FormatType.UNION_BOSS,
        saveBtnLabel: UIText.TEXT_BUZHEN_INFO8,
        onSaved: () => strike({ bossId }, this, this.onFought),
      }),
    );
  }

  /**
   * Checks the damage before withTry, so that nobody is offered a try for a sweep that cannot
   * happen.
   */
  private sweep(): void {
    if (this.state.damage <= 0) ServiceHub.ui.floatTips(UIText.TEXT_GANG_BOSS_TIP5);
    else
      this.withTry(() =>
        sweep({ bossId: this.current }, this, (reply) => {
          showSweep(reply, FightType.TYPE_GANG_BOSS);
          this.ask();
        }),
      );
  }

  /**
   * Runs the action if a try is left, otherwise offers to buy one and passes the action along, and
   * with no purchases left just shows a tip. It does not lower the count itself; that comes with
   * the next reply.
   */
  private withTry(act: () => void): void {
    if (this.state.times > 0) act();
    else if (this.state.buytimes > 0) this.offer(act);
    else ServiceHub.ui.floatTips(UIText.TEXT_GANG_BOSS_TIP4);
  }

  /**
   * Without `then`, as from the buy button, the purchase is all that happens. With it, the fight
   * or sweep that was tapped follows the purchase.
   */
  private offer(then?: () => void): void {
    const { buytimes } = this.state;
    offerTry(this, { buytimes, price: tryPrice(buytimes), texts: 'GANG_BOSS' }, () =>
      buyTry({ times: 1 }, this, (tries) => this.onBought(tries, then)),
    );
  }

  private onBought({ times, buytimes }: UnionBossChanllengePurchaseResponse, act?: () => void): void {
    // Patches the counts alone, since the purchase reply is read for nothing else, and the boss's
    // life and leaders stay as they were.
    Object.assign(this.state, { times, buytimes });
    this.showTries();
    layerIsInStage(UIName.UI_Name_AddItem)?.close();
    // Goes on with the tapped action only if the purchase really left a try.
    if (times > 0) act?.();
  }

  /**
   * Opens the playback and asks again behind it, so the lair is up to date when the player
   * returns. The assertions require a fight reply that carries a playback.
   */
  private onFought(resp: UnionBossChanllengeExecuteResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_GangBossFight, resp.battleResp!.playback!, false, { resp });
    this.ask();
  }
}
