/*
 * Runs a tree that grows with watering, the boxes it opens on the way, and the tasks that pay
 * rewards. Each response goes through showInfo, which draws the chosen tab and sets the red marks
 * of both. A watering passes through water, pour and poured: the request is sent, the can is
 * played once it succeeds, and new info is asked for when the can is done. The isWatered flag
 * links that chain to the drawing, since it decides whether the tree grows before the player's
 * eyes or is simply set to its stage.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type ActTask,
  ActWeeklyCardActiveBoxDrawRewardRequest,
  ActWeeklyCardActiveInfoRequest,
  type ActWeeklyCardActiveInfoResponse,
  ActWeeklyCardActiveTaskCurrencyRequest,
  ActWeeklyCardActiveTaskDrawRewardRequest,
} from '../../../../../protocol/messages';
import { PublicReceiveType } from '../../../../core/enums/popups';
import { held } from '../../../../core/general/holdings';
import { taskById } from '../../../../core/general/lookUps';
import { getTaskInfo, getTaskProgress } from '../../../../core/general/tasks';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { UIText } from '../../../../core/text/UIText';
import { bareOperation } from '../../../../net/operation';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showPurse } from '../../../../ui/parts/goods/showHeld';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showBoxBar } from '../../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../../ui/reward/PublicReceiveLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { showGetOrGo } from '../../goals/showGetOrGo';
import { realRewards } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { byTaskState } from '../tasks/showEventTasks';
import { UI_huoyuerenwu } from './Act_ZKTaskLayer.page';
import { SpiritTree } from './SpiritTree';
import { BOX_PLACES } from './treePlaces';

type Info = ActWeeklyCardActiveInfoResponse;

const WATER = { type: RewardType.TYPE_营养水, id: -1 };
const GIFT_TAB = 0;

/** The tree with its boxes on one tab, the tasks that bring its water on the other. */
@gameview('Act_ZKTaskLayer', { subView: true })
export class Act_ZKTaskLayer extends activityPage(UI_huoyuerenwu, ActWeeklyCardActiveInfoRequest) {
  /**
   * Field initialisers run right after super(), so the page's elements must exist by then, and the
   * tree is ready before start() is called.
   */
  private readonly tree = new SpiritTree(this.img_tree, this.ani_lvup);
  /** Since the tab was chosen. Only then is the tree seen to grow. */
  private isWatered = false;

  constructor() {
    super();
    this.tab_type.on('change', this, this.changeTab);
    btnAddClick(this.btn_tree, this, this.water);
    this.ani_water.ani1.on('complete', this, this.poured);
    showPurse(this, this.img_valueicon, this.lab_valuenum, WATER);
    showTimeLeft(this.lab_time, 0);
    this.start();
  }

  /**
   * Also called by changeTab with the info already held, so it must be able to draw the same data
   * again.
   */
  protected showInfo(info: Info): void {
    const isGift = this.tab_type.selectedIndex === GIFT_TAB;
    this.img_gift.visible = isGift;
    this.img_task.visible = !isGift;
    if (isGift) this.showGift(info);
    else this.showTasks(info);
    // The index from entries() is the tab's number: 0 pairs with the boxes, 1 with the tasks. Both
    // marks are set whichever tab is showing.
    for (const [tab, rows] of [info.wcabs, info.wcats].entries())
      this.tab_type.tab(tab)!.find('img_red')!.visible = rows.some(({ canget }) => canget === CanGet.OPEN);
    showTimeLeft(this.lab_time, info.end);
  }

  private changeTab(): void {
    // A watering that is cut short has counted all the same.
    if (this.ani_water.ani1.isPlaying) this.ask();
    // Animation, growth and flag are all cleared before the redraw below. If isWatered were still
    // true, showGift would start a new growth instead of setting the picture. The answer to the
    // ask above then updates the tree without a growth too.
    this.ani_water.ani1.stop();
    this.ani_water.visible = false;
    this.tree.stop();
    this.isWatered = false;
    if (this.info) this.showInfo(this.info);
    this.list_array.scrollTo(0);
  }

  private showGift({ keynum, wcabs }: Info): void {
    this.lab_task.text = `${keynum}`;
    const claimed = wcabs.filter(({ canget }) => canget === CanGet.TAKEN).map(({ id }) => id);
    showBoxBar(
      this.prg_task,
      { rows: wcabs, needed: ({ condition }) => condition, progress: keynum, claimed, places: BOX_PLACES },
      this,
      ({ curs }) => showPublicReceiveLayer([PublicReceiveType.BOX, curs, 1]),
      ({ id }) => this.claim(ActWeeklyCardActiveBoxDrawRewardRequest, { id }),
    );
    // Counts the boxes whose condition the growth value has met. With made-up conditions of 50,
    // 100 and 200, a value of 120 gives stage 2.
    const stage = wcabs.filter(({ condition }) => condition <= keynum).length;
    if (this.isWatered) this.tree.growTo(stage);
    else this.tree.show(stage);
  }

  private showTasks({ wcats }: Info): void {
    this.list_array.onRender(this, (row) => {
      const { id, taskid, progress, curs, canget }: ActTask = row.dataSource;
      const task = taskById(taskid);
      if (!task) return;
      row.lab_info.text = `${getTaskInfo(task, progress)}（${getTaskProgress(task, progress)}）`;
      showRewards(row.list_reward, realRewards(curs));
      showGetOrGo(row, canget, {
        get: () => this.claim(ActWeeklyCardActiveTaskDrawRewardRequest, { id }),
        go: () => LinkGo(task),
        spaced: true,
      });
    }).array = wcats.toSorted(byTaskState);
  }

  private water(): void {
    // Without info this is undefined, which counts as not grown, so the request still goes out and
    // the server decides.
    const isGrown = this.info?.wcabs.every(({ condition }) => condition <= this.info!.keynum);
    // Lack of water is reported first, so the tip about a full-grown tree appears only to a player
    // who still holds some.
    if (held(WATER) <= 0) ServiceHub.ui.floatTips(UIText.TEXT_ACT_ZK_TASK_INFO6);
    else if (isGrown) ServiceHub.ui.floatTips(UIText.TEXT_ACT_ZK_TASK_INFO7);
    else bareOperation(ActWeeklyCardActiveTaskCurrencyRequest)(this, this.pour);
  }

  /**
   * Runs after the watering was accepted. The new growth value is not asked for here but in
   * poured, which keeps the tree still until the can has finished.
   */
  private pour(): void {
    ServiceHub.ui.floatTips(UIText.TEXT_ACT_ZK_TASK_INFO5);
    SoundMgr.playEffect(Res.Sound.sound_water);
    this.ani_water.visible = true;
    this.ani_water.ani1.play();
  }

  private poured(): void {
    this.ani_water.visible = false;
    // Must be set before the request, because the answer's showInfo reads it to choose growTo over
    // show. It stays set until the tab is changed.
    this.isWatered = true;
    this.ask();
  }
}
