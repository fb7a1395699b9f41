/*
 * Shows the boss's lair from a single record, which is undefined while there is no boss to fight.
 * live requests it on opening and returns ask for later requests; onRecord stores the reply and
 * onRefused clears it. Fights and sweeps go through withTry and ask anew afterwards, while a
 * purchase only patches the counts in the record.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { Result } from '../../../../../protocol/enums/result';
import {
  WorldBossChanllengeQuickRequest,
  type WorldBossChanllengeQuickResponse,
  WorldBossChanllengeRequest,
  type WorldBossChanllengeResponse,
  WorldBossPurchaseRequest,
  type WorldBossPurchaseResponse,
  WorldBossUIRequest,
  type WorldBossUIResponse,
} from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { progressText } from '../../../../core/cfg/numberText';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { getHourTime, getWeek } from '../../../../core/utils/time';
import { live } from '../../../../net/live';
import { NetApi } from '../../../../net/NetApi';
import { operation } from '../../../../net/operation';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { offerTry } from '../../../../ui/prompt/offerTry';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { showLeaders, showSweep } from '../../boss/showDamage';
import { stirLair } from '../../boss/stirLair';
import { showFigure } from '../../main-menu/role/showFigure';
import { damageGoal } from './damageGoal';
import { UI_qiqinmenghuo } from './WorldBossLayer.page';

/**
 * Goes with the reply to the fight view and to showSweep, which are not told otherwise which boss
 * it was.
 */
const type = FightType.TYPE_七擒孟获;

/**
 * Row 1 must exist, as both the figure and the price of a try are read from it without a check.
 */
const boss = () => CfgTables.getTable(Res.CONFIG.MENGHUO_BOSS).getCfg(1)!;

const open = opener(UI_ZORDER.ZORDER_3rd_UI);

/** 周二8:00 */
const dayAndHour = (time: number) => getWeek(time) + getHourTime(time).slice(0, 5).replace(/^0/, '');

/** The demon king, whom the whole server fights on three days of the week. */
@gameview('WorldBossLayer')
export class WorldBossLayer extends UI_qiqinmenghuo {
  private readonly ask: () => void;
  /** None while the boss is away. */
  private record: WorldBossUIResponse | undefined;

  constructor() {
    super();
    showFigure(this.sk_boss, boss().front);
    this.ani_lair.play(0, true);
    stirLair(this);
    openInfoEx(this, this.btn_help);
    btnAddClick(this.btn_fight, this, () =>
      this.withTry(() => operation(WorldBossChanllengeRequest)({}, this, this.onFought)),
    );
    btnAddClick(this.btn_quick, this, () =>
      this.withTry(() => operation(WorldBossChanllengeQuickRequest)({}, this, this.onSwept)),
    );
    btnAddClick(this.btn_buy, this, () => this.offer());
    // Rank 0 stands for a player without a place, and is also sent while there is no record.
    btnAddClick(this.btn_rankReward, this, () => open(UIName.UI_Name_WorldBossRankReward, [this.record?.rank ?? 0]));
    btnAddClick(this.btn_reward, this, () => open(UIName.UI_Name_WorldBossReward));
    btnAddClick(this.btn_shop, this, () => open(UIName.UI_Name_WorldBossShop));
    // The ranking opens only with a record, so a tap does nothing while the boss is away.
    onTap(this.img_leaders, this, () => this.record && open(UIName.UI_Name_WorldBossRank), []);

    // Draws the state without a record first, so the lair is filled in before a reply comes.
    this.showRecord();
    this.ask = live(this, WorldBossUIRequest, this.onRecord, undefined, { onError: this.onRefused });
  }

  private onRecord(record: WorldBossUIResponse): void {
    this.record = record;
    this.showRecord();
    // Undoes what onRefused did, for a view that stays open until the boss returns.
    this.btn_fight.disabled = false;
  }

  /**
   * Only WorldBossNotOpen means that the boss is away. Any other error is reported, and the last
   * record stays on show.
   */
  private onRefused({ result, opentime }: WorldBossUIResponse): void {
    if (result!.number !== Result.WorldBossNotOpen) {
      NetApi.errHandler(result!);
      return;
    }
    // Cleared before showRecord, which goes by the missing record to show the notice and grey the
    // boss. The notice then gets the opening time.
    this.record = undefined;
    this.showRecord();
    this.lab_notice.text = format(UIText.TEXT_WORLDBOSS_LAB_6, dayAndHour(opentime));
    this.btn_fight.disabled = true;
  }

  /**
   * Draws the whole lair from the record, and copes with none: the damage is then 0, the counts
   * are blank and the leaders are nobody.
   */
  private showRecord(): void {
    const { record } = this;
    const damage = record?.totalDamage ?? 0;
    this.lab_notice.visible = this.img_dead.visible = this.sk_boss.gray = !record;
    this.lab_caption.visible = this.box_tries.visible = this.img_aura.visible = Boolean(record);
    // The sweep stays shut until the record holds some damage, and so also while there is no
    // record.
    this.btn_quick.disabled = damage === 0;
    this.showTries();

    const goal = damageGoal(CfgUtil.getJsonRes(Res.Json.JSON_worldreward)!, damage);
    // A goal of 0 or less leaves the bar and its text empty and avoids the division. Damage 30 of
    // goal 40 gives 0.75, and damage past the goal is held at 1.
    this.prg_boss.value = goal > 0 ? Math.min(damage / goal, 1) : 0;
    this.lab_bar.text = goal > 0 ? progressText(damage, goal) : '';

    const nobody = UIText.TEXT_WORLDBOSS_LAB_7;
    // Always gives three entries. If top holds two, the third becomes rank 3 with the nobody text
    // as both name and damage. The entries of top are taken to be in rank order.
    const top = [1, 2, 3].map((rank) => record?.top[rank - 1] ?? { rank, name: nobody, damage: nobody });
    showLeaders(this.list_top, top);
  }

  /**
   * Kept apart from showRecord, since a purchase changes nothing but these two counts.
   */
  private showTries(): void {
    const { record } = this;
    const free = globalParameter('menghuoChallengeNumber');
    this.lab_times.text = record ? `${record.times}/${free}` : '';
    this.lab_buytimes.text = `${record?.buytimes ?? ''}`;
  }

  /**
   * Runs act only with a record and a try left. At 0 tries it offers one for sale instead, and act
   * is not run after the purchase: the player has to tap again.
   */
  private withTry(act: () => void): void {
    if (!this.record) return;
    if (this.record.times > 0) act();
    else this.offer(UIText.TEXT_TIANTI_LAB_12);
  }

  /**
   * Offers a single try at the price in the boss's row. withTry passes soldOut to say why the
   * offer appears, and the buy button leaves it out.
   */
  private offer(soldOut?: string): void {
    offerTry(this, { buytimes: this.record?.buytimes ?? 0, price: boss().spend, texts: 'WORLDBOSS', soldOut }, () =>
      operation(WorldBossPurchaseRequest)({ times: 1 }, this, this.onBought),
    );
  }

  private onBought({ times, buytimes }: WorldBossPurchaseResponse): void {
    // The record may have been cleared by a refusal while the purchase was under way, and there is
    // then nothing to patch.
    if (this.record) Object.assign(this.record, { times, buytimes });
    this.showTries();
  }

  /**
   * Opens the playback and asks for the record at once, without waiting for the playback to end,
   * so that rank, damage and tries are brought up to date behind it.
   */
  private onFought(resp: WorldBossChanllengeResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_GangBossFight, resp.battleResp!.playback!, false, { type, resp });
    this.ask();
  }

  private onSwept(reply: WorldBossChanllengeQuickResponse): void {
    showSweep(reply, type);
    this.ask();
  }
}
