/*
 * Shows the state of a run and leads from it to the pop-ups and fights. A map reply enters through
 * onMap, which stores the run and redraws the land, stages, chests, earnings and strip from it.
 * The pop-ups get that same run object, so a revive written into it is seen by them too. Challenge
 * and revive replies are heard here, whichever pop-up sent the request. Once the end time has
 * passed, the map closes and sends FortDefeatRequest instead of asking for the map again.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { ShopType } from '../../../../../../protocol/enums/shop';
import {
  FortDefeatChanllengeQuickResponse,
  FortDefeatChanllengeResponse,
  FortDefeatMapRequest,
  FortDefeatRequest,
  FortDefeatReviveRequest,
  FortDefeatReviveResponse,
  type HeroRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { getTimeNow } from '../../../../../core/general/clock';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { flushGameBox } from '../../../../../core/general/widgets/boxes';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { dialogs } from '../../../../../engine/dialogs/dialogs';
import type { Picture } from '../../../../../engine/nodes/picture';
import { timers } from '../../../../../engine/time/timers';
import { live } from '../../../../../net/live';
import { openInfoEx } from '../../../../../ui/helper/infoButtons';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { showLife } from '../../../../../ui/parts/heroes/lifeBar';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { ItemGridCtrl } from '../../../../common/component/ItemGridCtrl';
import { openShopOf } from '../../../../common/shop/openShopOf';
import { HERO_FIELDS } from '../../../fight/formation/formatRecord';
import { type ChestRow, lifeOf, type Run, revivePrice, type StageRow } from '../run';
import { UI_guoguanzhanjiang } from './GgzjLayer.page';
import { STATION } from './route';

const { TYPE_POPUP } = UI_SHOW_TYPE;
const { ZORDER_3rd_UI } = UI_ZORDER;

/**
 * Stands in for an empty reward list, so that both slots show their icon with a 0.
 */
const NOTHING_EARNED = [RewardType.TYPE_过关斩将积分, RewardType.TYPE_GOLD].map((type) => ({
  type,
  dataId: -1,
  number: 0,
}));
/** The buildings of a ledge, in their order; the last of the way is a palace. */
const BUILDINGS = 3;

/** The map of the day's run. It also hears the replies to what its pop-ups send. */
@gameview('GgzjLayer', { isFullScreen: true, modalClose: false })
export class GgzjLayer extends UI_guoguanzhanjiang {
  /**
   * The difficulty, counted from 1. It starts as the caller's choice and is replaced by the type
   * of each map reply.
   */
  private type: number;
  /**
   * Undefined until the first map reply. onRevived changes this object in place, while onMap puts
   * a new one here.
   */
  private run: Run | undefined;
  private readonly ask: () => void;

  /**
   * Draws the land for the requested type at once, before a reply is there. The strip starts with
   * an empty array, so showHero has no cell to draw while run is unset. The request fields come
   * from a function, which can read type and isOver as they are when it is called; for a run that
   * is over it gives null instead of a difficulty.
   */
  constructor(type = 1) {
    super();
    this.type = type;
    this.showLand();
    openInfoEx(this, this.btn_help);
    btnAddClick(this.btn_shop, this, () => openShopOf(ShopType.CREDIT_CONQUEST));
    btnAddClick(this.btn_relife, this, this.openRevive);
    this.lst_format.onRender(this, this.showHero).array = [];

    const { listenResponse } = ServiceHub.net;
    listenResponse(FortDefeatReviveResponse, { thisObj: this, func: this.onRevived });
    listenResponse(FortDefeatChanllengeResponse, { thisObj: this, func: this.onChallenge });
    listenResponse(FortDefeatChanllengeQuickResponse, { thisObj: this, func: this.onQuickChallenge });
    const fields = () => (this.isOver ? null : { type: this.type });
    this.ask = live(this, FortDefeatMapRequest, this.onMap, fields, { onError: this.onMapRefused });
  }
  /**
   * Checks once a second whether the run has ended, but leaves only while this map is the top
   * dialog, so a pop-up above it is not cut off. A fight of this type that is still going on is
   * shown again right after opening.
   */
  override onOpened(): void {
    this.ani_current.play(0, true);
    timers.loop(1000, this, () => this.isOver && dialogs.top() === this && this.leaveForNewDay());
    const running = ServiceHub.fight.getFightInfo(FightType.TYPE_过关斩将);
    if (running) ServiceHub.ui.showView(UIName.UI_Name_GgzjFight, running, true);
  }

  /**
   * Asks for the map again, except after the end of the run.
   */
  sendCmd(): void {
    if (this.isOver) this.leaveForNewDay();
    else this.ask();
  }

  /**
   * False before the first reply, as no end time is known yet. The end itself counts as over: with
   * endtime 1000 it is false at 999 and true at 1000.
   */
  private get isOver(): boolean {
    return this.run !== undefined && getTimeNow() >= this.run.endtime;
  }
  /** To ask for the map now would choose the new day's difficulty unasked. The hub offers the choice. */
  private leaveForNewDay(): void {
    this.close();
    ServiceHub.net.sendMsg(FortDefeatRequest);
  }

  /**
   * Whether this is the first reply must be read before run is stored. The type is stored before
   * showLand, which draws by it. An open revive dialog is handed the new run, since it would
   * otherwise go on reading the old object. The tip for a finished way comes only with the first
   * reply, so later refreshes do not repeat it.
   */
  private onMap(run: Run): void {
    const isFirst = !this.run;
    this.run = run;
    this.type = run.type;
    this.showLand();
    const stages = CfgUtil.getJsonDatasById(Res.Json.JSON_ggzj, 'difficulty', run.type);
    this.showStages(run, stages);
    this.showChests(run);
    this.showEarned(run);
    this.showStrip(run);
    layerIsInStage(UIName.UI_Name_Relife)?.updateUI(run);
    if (isFirst && stages.every(({ id }) => id <= run.finish)) ServiceHub.ui.floatTips(UIText.TEXT_GGZJ_INFO_TIP);
  }
  /**
   * Without a map there is nothing to show, so the error is told and the layer closes.
   */
  private onMapRefused({ result }: Run): void {
    UIHelper.showErrorByResult(result!);
    this.close();
  }
  /**
   * Writes the new life values and revive count into the shared run before the views are redrawn.
   * The revive dialog holds the same object, so its updateUI needs no argument here. A reply that
   * comes before any map is dropped.
   */
  private onRevived({ hps, revived }: FortDefeatReviveResponse): void {
    if (!this.run) return;
    this.showStrip(Object.assign(this.run, { hps, revived }));
    layerIsInStage(UIName.UI_Name_Relife)?.updateUI();
    ServiceHub.ui.floatTips(UIText.TEXT_GGZJ_FRIENDHELP_LAB_2);
  }
  private onChallenge({ battle }: FortDefeatChanllengeResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_GgzjFight, battle!);
  }
  /**
   * Hands the fight to the game layer, if there is one, and then shows it with the same last
   * argument as the running fight in onOpened.
   */
  private onQuickChallenge({ battleResp }: FortDefeatChanllengeQuickResponse): void {
    const playback = battleResp!.playback!;
    GameData.gameLayer?.addFight(playback);
    ServiceHub.ui.showView(UIName.UI_Name_GgzjFight, playback, true);
  }

  private showLand(): void {
    this.img_land.skin = `res/ui/ggzj_bg${this.type}.jpg`;
    // Types count from 1 and the texts from 0. A type without a text leaves the title empty.
    this.lab_mode.text = UIText.TEXT_GGZJ_INFO_LAB_3[this.type - 1] ?? '';
  }
  /**
   * Redraws every station from the config rows. Both marks are hidden first, because when all
   * stages are won markCurrent is not called and an old mark would stay on the road.
   */
  private showStages(run: Run, stages: readonly StageRow[]): void {
    this.box_route.visible = true;
    this.ani_fight.visible = this.img_halo.visible = false;
    for (const stage of stages) {
      const station = this.box_route.find<Picture>(`img_${stage.level - 1}`)!;
      // Levels 1, 2 and 3 give buildings 0, 1 and 2, and level 4 starts at 0 again. The last row
      // gets 3 whatever its level.
      const building = stage === stages.at(-1) ? BUILDINGS : (stage.level - 1) % BUILDINGS;
      station.skin = `ggzj/guan_${run.type}_${building}.png`;
      // This runs again with every map reply, so the pointer handling of the last round is dropped
      // before a new tap is set. Won stages turn gray and get none.
      station.offPointer().gray = stage.id <= run.finish;
      if (station.gray) continue;
      // With finish 0 the first stage is found by its level, whatever its id. After that ids
      // follow one another: finish 7 makes id 8 the current stage. The stages beyond it only
      // answer with a tip.
      if (run.finish === 0 ? stage.level === 1 : stage.id === run.finish + 1) this.markCurrent(station, run, stage);
      else onTap(station, null, ServiceHub.ui.floatTips, [UIText.TEXT_GGZJ_INFO_LAB_5]);
    }
  }
  /**
   * Turns the station's corner back into its foot, undoing the offsets of the page: x 44, y 676
   * becomes 100, 776. Swords and halo both take that point, and their anchors do the rest.
   */
  private markCurrent(station: Picture, run: Run, stage: StageRow): void {
    const foot = { x: station.x + STATION.width / 2, y: station.y + STATION.foot, visible: true };
    for (const mark of [this.ani_fight, this.img_halo]) Object.assign(mark, foot);
    const open = () => ViewMgr.createUIByName(UIName.UI_Name_GgzjPlayerInfo, TYPE_POPUP, ZORDER_3rd_UI, [run, stage]);
    onTap(station, this, open, []);
  }
  private showChests({ type, box, finish }: Run): void {
    const rows = CfgUtil.getJsonDatasById(Res.Json.JSON_ggzjReward, 'difficulty', type);
    const chests = rows.map(({ order }) => this.box_route.find<Picture>(`img_box${order}`)!);
    const effects = rows.map((_, index) => this.box_route.find(`view_box${index + 1}`)!);
    // Takes the claimable flag first and the row later, so both kinds of opening can be handed
    // over as callbacks. The pair it passes on is what the constructor of GgzjRewardLayer takes
    // apart.
    const opens = (isClaimable: boolean) => (row: ChestRow) =>
      ViewMgr.createUIByName(UIName.UI_Name_GgzjReward, TYPE_POPUP, ZORDER_3rd_UI, [row, isClaimable]);
    for (const [index, { id }] of rows.entries()) {
      flushGameBox(chests, effects, box, rows, index, finish, id, this, [opens(false), opens(true)]);
      // A chest whose id is already in box takes no more taps. This has to follow flushGameBox,
      // which is handed the callbacks for opening.
      if (box.includes(id)) chests[index]!.offPointer();
    }
  }
  /**
   * Fills at most two slots; further rewards are not shown here. With a single reward the second
   * slot is left as it was.
   */
  private showEarned({ rewards }: Run): void {
    const shown = rewards.length > 0 ? rewards : NOTHING_EARNED;
    for (const slot of [1, 2] as const) {
      const reward = shown[slot - 1];
      if (!reward) continue;
      displayComponents(this[`img_icon${slot}`], null, null, null, reward);
      this[`lab_${slot}`].text = `${CfgUtil.formatNum(reward.number)}`;
    }
  }

  /**
   * Follows the order of HERO_FIELDS, not that of the hero list. A field without a matching hero
   * is left out, so heroes in the first and third field stand side by side in the strip.
   */
  private showStrip({ format, heros }: Run): void {
    this.lst_format.array = HERO_FIELDS.flatMap((field) => heros.find(({ code }) => code === format?.[field]) ?? []);
  }
  /**
   * Cells only get data from showStrip, which runs after run is set. Gray, dead mark and button
   * are assigned for the living too, so a cell drawn again after a revive loses them.
   */
  private showHero(cell: CellOf<GgzjLayer['lst_format'], HeroRecord>): void {
    const run = this.run!;
    const { code, dataId: id, star, level, platformLv } = cell.dataSource;
    const life = lifeOf(run, { code });
    cell.img_bg.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id, star, level, platformLv }, cell.index);
    cell.img_bg.gray = cell.img_dead.visible = cell.btn_revive.visible = life === 0;
    showLife(cell, life);
    btnAddClick(cell.btn_revive, this, () => askRevive(run, code));
  }

  /**
   * Does nothing until a map is there. The dialog gets the run itself, not a copy, and onRevived
   * counts on that.
   */
  private openRevive(): void {
    if (this.run) ViewMgr.createUIByName(UIName.UI_Name_Relife, TYPE_POPUP, ZORDER_3rd_UI, this.run);
  }
}

/**
 * Asks before reviving one hero and names the price of the next single revive: with 2 revived so
 * far, the price at index 2. The request carries a list of one code, and its reply arrives in
 * onRevived.
 */
function askRevive(run: Run, code: string): void {
  const { TEXT_GGZJ_RELIFE_1, TEXT_GGZJ_RELIFE_2, TEXT_GGZJ_RELIFE_3 } = UIText;
  const question = TEXT_GGZJ_RELIFE_1 + format(TEXT_GGZJ_RELIFE_2, revivePrice(run, 1)) + TEXT_GGZJ_RELIFE_3;
  showPromptBoard(question, 2, null, [() => ServiceHub.net.sendMsg({ req: FortDefeatReviveRequest, codes: [code] })]);
}
