/*
 * Runs a floor of the raid, from drawing it to leaving it. A record enters through `updateUI`,
 * which redraws the whole floor; after a cure, a poisoning or a plain pick, `sendCmd` asks for a
 * fresh one. Picks reach `pick` as an event from the controller, and once they are settled `goOn`
 * either descends or asks for the new state, depending on the controller's `isGoNext`. The chest
 * runs beside this, with its own request, reply and animation.
 */
import type { RaidPostRow } from '../../../../../content/tables/contest/raid';
import { FightType } from '../../../../../protocol/enums/fight';
import { isRaidEnemy } from '../../../../../protocol/enums/raid';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  WuchaoBoxRequest,
  WuchaoBoxResponse,
  WuchaoCureResponse,
  type WuchaoEventDropResponse,
  type WuchaoNextStageResponse,
  WuchaoPoisonResponse,
  WuchaoUIRequest,
  type WuchaoUIResponse,
} from '../../../../../protocol/messages';
import { progressText } from '../../../../core/cfg/numberText';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { showCountdown } from '../../../../ui/parts/controls/showCountdown';
import { showLife } from '../../../../ui/parts/heroes/lifeBar';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { opener } from '../../../../ui/view/opener';
import { ItemGridCtrl } from '../../../common/component/ItemGridCtrl';
import { GloryWarModule } from '../GloryWarModule';
import { GWarMgr } from '../GWarMgr';
import { GWarQxwcUICtrl } from './components/GWarQxwcUICtrl';
import { UI_qixiwuchao } from './QxwcMainLayer.page';
import { lifeIn } from './run';
import { showPositions } from './showPositions';
import { vaultPicture } from './vaultPlan';

const open = opener(UI_ZORDER.ZORDER_3rd_UI);

/**
 * The kind of item passed to the pop-up, which keeps it as `kind`; `updateUI` reads it back from
 * there.
 */
const [PILL, POISON] = [0, 1] as const;
/** They show this run, and end with it. */
const POPUPS = [
  UIName.UI_Name_QXWC_FightDetail,
  UIName.UI_Name_QXWC_UseItem,
  UIName.UI_Name_QXWC_Rank,
  UIName.UI_Name_QXWC_Shop,
] as const;
/**
 * The order matters: the names are given to the skins by their place in the table.
 */
const [CLOSED, READY, OPENED] = UISkin.BOX_SKIN;

/** A floor of the vault. The hall hands it every new state of the raid, and the raid's pop-ups read that here. */
@gameview('QxwcMainLayer', { modalClose: false })
export class QxwcMainLayer extends UI_qixiwuchao {
  infoJson: WuchaoUIResponse;
  /** The five positions of this floor. */
  curStageData: RaidPostRow[] = [];
  /** What the player last chose in an enemy's detail. */
  autoSkip = false;
  selectHero: HeroRecord | undefined;
  /**
   * Attached by the page's script entry. It has to be there before the constructor's body runs, as
   * `updateUI` clears the floor through it.
   */
  readonly ctrl = this.script(GWarQxwcUICtrl)!;
  /** Of the floor that was just left, until they are shown. */
  private earnings: WuchaoNextStageResponse | undefined;

  constructor(record: WuchaoUIResponse) {
    super();
    this.infoJson = record;
    // Set before `updateUI` hands the list its heroes.
    this.lst_heros.onRender(this, this.showHero);
    this.wireButtons();
    this.wireEvents();
    this.updateUI(record);
    // Without an argument it allows picking; the closing of the layer and the start of a fight
    // pass true to hold it back.
    this.ctrl.prepareToPickDropRewards();
  }
  override onOpened(): void {
    this.ani_vault.play(0, true);
  }
  override onClosed(): void {
    this.ctrl.prepareToPickDropRewards(true);
    // `dialogs` outlives this layer, so the listener has to be taken off, or a closed floor could
    // still bring up its earnings.
    dialogs.off('close', this, this.showEarnings);
    for (const name of POPUPS) layerIsInStage(name)?.close();
  }

  sendCmd(): void {
    ServiceHub.net.sendMsg(WuchaoUIRequest);
  }

  /**
   * The record has to be stored before heroes, chest and posts are drawn, since they read it from
   * the layer. The old floor is cleared first, so nothing of it remains among the new posts.
   */
  updateUI(record: WuchaoUIResponse): void {
    const { stage, heros, event, cure, poison, endtime } = record;
    const floors = GWarMgr.getTable('QXWC_LVL');
    this.ctrl.clearFloor();
    this.infoJson = record;
    this.curStageData = floors.getCfgs('hierarchy', stage);
    this.img_vault.skin = vaultPicture(stage);
    this.lab_title.text = format(UIText.TEXT_QXWC_MAIN_TITLE, stage);
    // Strongest first. This sorts the record's own array, so whoever reads `heros` from it later
    // meets this order too.
    this.lst_heros.array = heros.sort((a, b) => b.battlepower - a.battlepower);
    this.lab_cure.text = `${cure}`;
    this.lab_poison.text = `${poison}`;
    this.showChest();
    showPositions(this);
    // Drops may still lie about: the floor counts as cleared once no enemy is among the events.
    const isCleared = !event.some(isRaidEnemy);
    // No row for the next floor means that this is the last. A cleared floor thus shows either the
    // stairs or the closing words, and an uncleared one neither.
    const isLast = !floors.getCfg(stage + 1, 'hierarchy');
    this.btn_next.visible = isCleared && !isLast;
    this.lab_end.visible = isCleared && isLast;
    showCountdown(this.lab_time, endtime);
    // An open item pop-up is set up again with the kind it already shows, so that it follows the
    // new record.
    const use = layerIsInStage(UIName.UI_Name_QXWC_UseItem);
    use?.initUI([use.kind, this]);
  }

  private wireButtons(): void {
    const useItem = (kind: 0 | 1) => open(UIName.UI_Name_QXWC_UseItem, [kind, this]);
    btnAddClick(this.btn_rank, this, () => open(UIName.UI_Name_QXWC_Rank));
    btnAddClick(this.btn_shop, this, () => open(UIName.UI_Name_QXWC_Shop, this));
    btnAddClick(this.btn_cure, this, () => useItem(PILL));
    btnAddClick(this.btn_poison, this, () => useItem(POISON));
    btnAddClick(this.btn_next, this, this.askToDescend);
    openInfoEx(this, this.btn_help);
  }
  private wireEvents(): void {
    const { listenResponse } = ServiceHub.net;
    listenResponse(WuchaoBoxResponse, { thisObj: this, func: this.onChestClaimed });
    // The replies to cure and poison are not read here; they prompt a request for the whole state.
    listenResponse(WuchaoCureResponse, { thisObj: this, func: this.sendCmd });
    listenResponse(WuchaoPoisonResponse, { thisObj: this, func: this.sendCmd });
    // Each closing dialog is a chance to show earnings that had to wait.
    dialogs.on('close', this, this.showEarnings);
    SystemEvents.on(GWarQxwcUICtrl.EventType.PICK_DROP_REWARD, this, this.pick);
    // The listed value comes before the event's own argument, so `onFight` receives `begins` first
    // and then the fight.
    SystemEvents.on(GameEvent.FIGHT_START, this, this.onFight, [true]);
    SystemEvents.on(GameEvent.FIGHT_END, this, this.onFight, [false]);
    // A refused pick or descent calls the descent off, or the next single pick would leave the floor and its drops.
    SystemEvents.on(GameEvent.RESP_ERROR, this, () => {
      this.ctrl.isGoNext = false;
    });
  }

  private showHero(cell: CellOf<QxwcMainLayer['lst_heros'], HeroRecord>): void {
    const { dataId: id, star, level, platformLv } = cell.dataSource;
    const life = lifeIn(this.infoJson, cell.dataSource);
    cell.img_bg.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id, star, level, platformLv }, cell.index);
    // Set in both directions, because a cell may be drawn again for a hero who is alive.
    cell.img_bg.gray = cell.lab_dead.visible = life <= 0;
    showLife(cell, life);
  }

  private showChest(): void {
    const { img_chest: chest, view_chest: hopping, infoJson: record } = this;
    // A new state may arrive while the chest bursts open. It is left alone then, and the end of
    // the burst calls this method again.
    if (hopping.ani1_0.isPlaying) return;
    const { rows } = GWarMgr.getTable('QXWC_LVL_REWARD');
    // The first reward after the last one claimed: with `box` [1, 2] it is the first row whose id
    // is above 2, and with an empty `box` the first above 0. This relies on rows in rising order
    // and on the latest claim standing last.
    const next = rows.find(({ id }) => id > (record.box.at(-1) ?? 0));
    // Reaching the condition is enough: 5 floors passed meet a condition of 5.
    const isReady = next !== undefined && record.passStage >= next.condition;
    this.lab_progress.text = next ? progressText(record.passStage, next.condition) : UIText.TEXT_GJ_REWARD_LAB_TEXT2;
    // Old taps go first, since the chest claims, shows the rewards or does nothing, depending on
    // its state.
    chest.offPointer().skin = isReady ? READY : next ? CLOSED : OPENED;
    // The hopping chest lies over the picture, which still takes the tap.
    chest.alpha = isReady ? 0 : 1;
    hopping.visible = isReady;
    if (isReady) {
      hopping.ani1.play(0, true);
      btnAddClick(chest, this, () => ServiceHub.net.sendMsg({ req: WuchaoBoxRequest, box: next.id }));
      return;
    }
    hopping.ani1.stop();
    // Not ready yet, so a tap shows the rewards to come. When they are all claimed, the chest
    // takes no tap.
    if (next)
      btnAddClick(chest, this, () => ServiceHub.ui.showView(GloryWarModule.views.QxwcLvlRewardView.name, record));
  }
  private onChestClaimed({ box, rewards }: WuchaoBoxResponse): void {
    const { ani1: hop, ani1_0: burst } = this.view_chest;
    // Entered into the shared record at once, so that the drawing after the burst already looks
    // for the next reward.
    this.infoJson.box = box;
    // Keeps a second tap from claiming again during the burst.
    this.img_chest.offPointer();
    hop.stop();
    // The rewards wait for the animation to end. Listening once keeps a later claim from showing
    // these again.
    burst.once('complete', this, () => {
      showRewardLayer(rewards);
      this.showChest();
    });
    burst.play();
  }

  /** Nothing is picked while the player watches a fight. */
  private onFight(begins: boolean, fight?: { type?: number }): void {
    // Fights of another type, or without any details, leave picking as it is.
    if (fight?.type === FightType.TYPE_奇袭乌巢) this.ctrl.prepareToPickDropRewards(begins);
  }
  private pick({ code }: { code: string | string[] }): void {
    // One code or a list of them becomes a flat list. An empty one has nothing to ask the server
    // for and goes straight on.
    const codes = [code].flat();
    if (codes.length > 0) GWarMgr.qxwcPickDropReward({ code: codes }, this, this.onPicked);
    else this.goOn();
  }
  private onPicked({ reward, code }: WuchaoEventDropResponse): void {
    SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: reward });
    // The controller drops the picked codes before `goOn` decides what follows.
    this.ctrl.forget(code);
    this.goOn();
  }
  /**
   * The one place that asks for the descent, so it comes after the drops are picked.
   */
  private goOn(): void {
    if (this.ctrl.isGoNext) GWarMgr.qxwcGoNextStage(this, this.onDescended);
    else this.sendCmd();
  }

  private askToDescend(): void {
    // Agreeing hands over to the controller, which is passed along as `this` for its method;
    // declining does nothing.
    ServiceHub.ui.showConfirm(UIText.TEXT_QXWC_NEXTLVL_CONFIRM, [
      { thisObj: this.ctrl, func: this.ctrl.beforeGoNextStage },
      {},
    ]);
  }
  /** The new floor comes by itself, through the hall. */
  private onDescended(reply: WuchaoNextStageResponse): void {
    // Kept first and then shown if possible; otherwise the next closing dialog tries again.
    this.earnings = reply;
    this.showEarnings();
  }
  /** They wait for the pop-up of the last drops, which they would cover. */
  private showEarnings(): void {
    const { earnings } = this;
    if (!earnings || layerIsInStage(UIName.UI_Name_Reward)) return;
    // Emptied before the view opens, so that later closings do not show the same earnings twice.
    this.earnings = undefined;
    ServiceHub.ui.showView(GloryWarModule.views.QxwcTotalEarningView.name, earnings);
  }
}
