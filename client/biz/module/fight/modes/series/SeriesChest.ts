/*
 * Shows the chest of a series and lets the player claim it. `show` brings the claimable stages and
 * the best stage, `draw` turns them into a picture, a click sends the first claimable stage, and
 * the reply runs `open`. While the opening clip plays, new values are stored but not drawn.
 */
import type { RewardRecord } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { timers } from '../../../../../engine/time/timers';
import { Words } from '../../../../../ui/parts/Words';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_seriesChest } from './SeriesChest.page';
import type { SeriesMode } from './seriesModes';

const READY = '#7dff5a';
/** As long as the clip that opens it. */
export const OPENING_MS = 800;

/** The chest for a stage that is passed for the first time: one that can be taken, or else the next. */
@gameview('SeriesChest', { subView: true })
export class SeriesChest extends UI_seriesChest {
  private readonly mode: SeriesMode;
  private box: readonly number[] = [];
  private best = 0;
  /**
   * Blocks both drawing and a second claim until the clip has run out.
   */
  private isOpening = false;

  constructor(mode: SeriesMode) {
    super();
    this.mode = mode;
    btnAddClick(this.btn_chest, this, this.claim);
    ServiceHub.net.listenResponse(mode.chestRequest.reply, { thisObj: this, func: this.open });
  }

  show(box: readonly number[], best: number): void {
    this.box = box;
    this.best = best;
    if (!this.isOpening) this.draw();
  }

  private draw(): void {
    const isReady = this.box.length > 0;
    // Takes the first entry above `best`, which is the nearest one only if the list ascends. With
    // 12 as best, the 10 is passed over and 20 is named.
    const next = CfgUtil.getJsonRes(this.mode.chests)?.find(({ level }) => level > this.best);
    this.visible = isReady || next !== undefined;
    this.img_closed.visible = !isReady;
    this.ani_ready.visible = isReady;
    if (isReady) this.ani_ready.play('ani_stand', true);
    // The 0 is never seen: without a next stage the whole chest is hidden.
    this.lab_chest.text = isReady ? UIText.TEXT_SJSL_LAB_12 : format(UIText.TEXT_SJSL_LAB_MISSION, next?.level ?? 0);
    this.lab_chest.color = isReady ? READY : Words.art.color;
  }
  private claim(): void {
    const [stage] = this.box;
    // An empty `box` gives no stage, so a click on a closed chest sends nothing.
    if (stage !== undefined && !this.isOpening) ServiceHub.net.sendMsg({ req: this.mode.chestRequest, stage });
  }
  private open({ box, rewards }: { box: readonly number[]; rewards: readonly RewardRecord[] }): void {
    // The reply has no `best`, so the drawing after the clip uses the one from the last `show`.
    this.box = box;
    this.isOpening = true;
    this.ani_ready.play('open', false);
    timers.once(OPENING_MS, this, () => {
      this.isOpening = false;
      ServiceHub.ui.showRewardPanel(rewards);
      this.draw();
    });
  }
}
