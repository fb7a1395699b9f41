/*
 * Runs the screen of a trial in series from the `SeriesTrial` it is given, which names the tables,
 * requests and views to use. State arrives through `updateUI`, first from the hub and later from
 * the view's own renewals, and redraws the leader, the chest and the ranking. Opening the chest is
 * a path of its own: a tap sends the claim, the reply plays the animation, and then the rewards
 * are shown and the screen is drawn again. Until a first state has come, the buttons for start and
 * chest do nothing.
 */
import type {
  InfiniteFirstRewardResponse,
  InfiniteUIRequest,
  InfiniteUIResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { timers } from '../../../../../engine/time/timers';
import { liveAny } from '../../../../../net/live';
import { openInfoEx } from '../../../../../ui/helper/infoButtons';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../../../ui/parts/heroes/fitFigure';
import { bandOfRank } from '../../../../../ui/parts/players/showRanks';
import { BROWN, GOOD } from '../../../../../ui/parts/Words';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { OPENING_MS } from '../../../fight/modes/series/SeriesChest';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { RewardRow, type SeriesTrial } from '../seriesTrials';
import { UI_shenjiangshilian } from './SeriesLayer.page';

/** From the leader's feet up to the title. */
const HEADROOM = 400;

/** Both trials tell their state in the same fields. */
type State = Omit<InfiniteUIResponse, 'result'>;

/**
 * The data of the leader list. It has three entries however many leaders there are, so the medals
 * stay.
 */
const PLACES = [1, 2, 3];
/** How far the start button makes way for the line of the day. */
const BESIDE_TODAY = 126;

/** The screen of a trial that is fought in series. The hub of the trials hears its replies, but for the chest's. */
export abstract class SeriesLayer extends UI_shenjiangshilian {
  private readonly trial: SeriesTrial;
  /**
   * The last state told, undefined until the first answer. Start, claim and renewal all depend on
   * it.
   */
  private state: State | undefined;
  /**
   * True from the chest's reply until its animation has run. Meanwhile the chest is not redrawn
   * and cannot be claimed again.
   */
  private isChestOpening = false;

  constructor(trial: SeriesTrial) {
    super();
    this.trial = trial;
    this.img_scene.skin = trial.scene;
    this.lab_trial.text = trial.title;
    showRewards(this.list_stage, CfgUtil.getJsonDataById(trial.rewards, 'type', RewardRow.STAGE)?.itemValue ?? []);
    openInfoEx(this, this.btn_help);
    btnAddClick(this.btn_start, this, this.start);
    btnAddClick(this.img_xiangqing1, this, this.openOver, [trial.rankView]);
    btnAddClick(this.img_xiangqing2, this, this.openOver, [trial.previewView]);
    onTap(this.btn_box, this, this.claim, []);
    // The hub does not listen for this reply, so the view does so itself.
    ServiceHub.net.listenResponse(trial.chestRequest.reply, { thisObj: this, func: this.openChest });
    // The hub opens it with the first answer.
    const question = () => (this.state ? ({ req: trial.stateRequest } as { req: typeof InfiniteUIRequest }) : null);
    // A null question means there is nothing to renew yet. The cast lets both trials' requests
    // pass as one type, as their states share the same fields.
    liveAny(this, question, this.updateUI);
  }

  /**
   * Called without an argument it redraws the state it already has, as after the chest has opened.
   */
  updateUI(state = this.state): void {
    if (!state) return;
    // Must run before `this.state` is set, since a missing state is what marks the first update.
    // Later updates leave the order of the views alone.
    if (!this.state) this.lieBelowRewards();
    this.state = state;
    const { start, today, best } = state;
    this.showLeader(start);
    this.lab_start.text = format(UIText.TEXT_SJSL_LAB_7, start);
    this.lab_today.text = format(UIText.TEXT_SJSL_LAB_8, today);
    this.box_today.visible = today !== 0;
    // The line of the day appears once `today` is above zero, and the button then moves 126 to the
    // right to leave it room.
    this.btn_start.centerX = today === 0 ? 0 : BESIDE_TODAY;
    this.fot_best.value = `${best}`;
    // A renewal may land in the middle of the opening, and drawing the chest then would cut the
    // animation off.
    if (!this.isChestOpening) this.showChest(state);
    this.showRanking(state);
  }

  /** The pay of a run is shown just before this view comes back, which would cover it. */
  private lieBelowRewards(): void {
    const rewards = layerIsInStage(UIName.UI_Name_Reward);
    // Moves just when this view would lie level with the rewards or above them: with both at 5,
    // this one goes to 4.
    if (rewards && rewards.zOrder <= this.zOrder) this.zOrder = rewards.zOrder - 1;
  }

  private showLeader(stage: number): void {
    const row = CfgUtil.getJsonDataById(this.trial.stages, 'id', stage);
    const figure = row && HeroMgr.getHeroCollectCfgByHeroId(row.main)?.animation;
    // Hidden when the stage has no row or its hero no figure, as may happen past the last stage.
    this.sk_leader.visible = Boolean(figure);
    // The same figure goes on playing. Loading it again on each renewal would make it start over.
    if (!figure || figure === this.sk_leader.source) return;
    this.sk_leader.source = figure;
    fitFigure(this.sk_leader, HEADROOM);
    this.sk_leader.play('ani_stand', true);
  }

  /**
   * Shows the first chest that is ready to claim, or else the next one to work for. With nothing
   * in `box` and a best of 7, that is the first row in the table with a level above 7, so the rows
   * must stand in rising order. When no row is left, the chest, its texts and its rewards are all
   * cleared.
   */
  private showChest({ box: [ready], best }: State): void {
    const isReady = ready !== undefined;
    const row = CfgUtil.getJsonRes(this.trial.chests)?.find(({ id, level }) => (isReady ? id === ready : level > best));
    this.btn_box.visible = row !== undefined;
    // A ready chest is drawn by the skeleton. Its picture turns transparent instead of invisible,
    // because it is still the node that takes the tap.
    this.btn_box.alpha = isReady ? 0 : 1;
    this.ui_box.visible = isReady;
    if (isReady) this.ui_box.play('ani_stand', true);
    this.lab_boxStage.text = row ? format(UIText.TEXT_SJSL_LAB_10, row.id) : '';
    const wait = row ? format(UIText.TEXT_SJSL_LAB_11, row.id - best) : '';
    this.lab_boxState.text = row && isReady ? UIText.TEXT_SJSL_LAB_12 : wait;
    this.lab_boxState.color = isReady ? GOOD : BROWN;
    showRewards(this.list_box, row?.itemValue ?? []);
  }

  /**
   * Rank 0 stands for not being ranked: the list of rewards is emptied and the hint takes its
   * place.
   */
  private showRanking({ rank, top }: State): void {
    this.lab_myRank.text = rank === 0 ? UIText.TEXT_SJSL_LAB_6 : `${UIText.TEXT_SJSL_LAB_13}${rank}`;
    this.lab_unranked.visible = rank === 0;
    const goods = rank === 0 ? [] : bandOfRank(CfgUtil.getJsonRes(this.trial.bands) ?? [], rank)?.itemValue;
    // When no band covers the rank there are no goods, and the list is left as it was.
    if (goods) showRewards(this.list_rank, goods);
    this.list_top.onRender(this, (row) => {
      const place: number = row.dataSource;
      // Places count from 1 and `top` from 0, so place 1 reads `top[0]`. A place nobody holds
      // keeps its medal, with an empty name and score.
      const leader = top[place - 1];
      row.img_medal.skin = UISkin.GANG_RANK_SKIN[place]!;
      row.lab_name.text = leader?.name ?? '';
      row.lab_best.text = leader ? `${leader.best}${UIText.TEXT_SJSL_LAB_9}` : '';
    }).array = PLACES;
  }

  /**
   * The reply is heard by the hub, which closes this view and opens what comes next.
   */
  private start(): void {
    if (this.state) ServiceHub.net.sendMsg(this.trial.startRequest);
  }

  private openOver(view: SeriesTrial['rankView' | 'previewView']): void {
    ViewMgr.createUIByName(view, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI);
  }

  /**
   * Claims the first entry of `box`, the same one that `showChest` displays as ready.
   */
  private claim(): void {
    const stage = this.state?.box[0];
    if (stage !== undefined && !this.isChestOpening) ServiceHub.net.sendMsg({ req: this.trial.chestRequest, stage });
  }

  /**
   * The reply's `box` replaces the old one at once, so the redraw at the end shows the next chest
   * and not the one just opened.
   */
  private openChest({ box, rewards }: Omit<InfiniteFirstRewardResponse, 'result'>): void {
    if (this.state) this.state = { ...this.state, box };
    this.isChestOpening = true;
    this.ui_box.play('open', false);
    timers.once(OPENING_MS, this, () => {
      // Must be cleared before `updateUI`, which would otherwise skip the chest and leave the
      // opened one standing.
      this.isChestOpening = false;
      ServiceHub.ui.showRewardPanel(rewards);
      this.updateUI();
    });
  }
}
