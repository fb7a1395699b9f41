/*
 * Runs two tabs on one server answer: tasks with their reward boxes, and a turntable paid for with
 * lamps. Each answer goes through showInfo, which fills only the tab in view but sets the red dots
 * of both; changing tabs fills the other from the answer already held. Claiming a reward asks the
 * server for everything again, while a draw only patches the lamp count and starts the spin. While
 * spin.beginTurn is set, neither a change of tab nor another draw gets through.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import { SPINS_OF_A_BATCH } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ActFlopCardActiveInfoRequest,
  type ActFlopCardActiveInfoResponse,
  ActFlopCardBoxDrawRewardRequest,
  ActFlopCardTaskDrawRewardRequest,
  ActFlopCardTurnRequest,
  type ActFlopCardTurnResponse,
  type RewardRecord,
} from '../../../../../protocol/messages';
import { PublicReceiveType } from '../../../../core/enums/popups';
import { iconOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { flushGameTab, gameTabDot, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { operation } from '../../../../net/operation';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { showBoxBar } from '../../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { Spin, showDraw } from '../../parts/Spin';
import { showEventTasks } from '../tasks/showEventTasks';
import { UI_huoyuehuodong } from './Act_FPTaskLayer.page';

type Info = ActFlopCardActiveInfoResponse;

/**
 * Tab indices count from 0, though the tab images count from 1: img_type1 is the tasks tab.
 */
const TASKS = 0;
const TURNTABLE = 1;
const LAMP = { type: RewardType.TYPE_ITEM, id: 1040 };

/** The tasks of the flip-card event with their boxes, and the turntable that their lamps spin. */
@gameview('Act_FPTaskLayer', { subView: true })
export class Act_FPTaskLayer extends activityPage(UI_huoyuehuodong, ActFlopCardActiveInfoRequest) {
  /**
   * Both the size sent to the server and the lamps that the draw costs. It is 10, whatever the
   * button's name suggests: 21 lamps become 11.
   */
  readonly batch = SPINS_OF_A_BATCH;
  readonly spin: Spin = new Spin(this, this.box_wheel);
  selectIndex = TURNTABLE;

  constructor() {
    super();
    showDraw(this.btn_num1, 1, { ...LAMP, count: 1 });
    showDraw(this.btn_num15, this.batch, { ...LAMP, count: this.batch });
    this.img_itemicon.skin = iconOf(LAMP);
    btnAddClick(this.btn_num1, this, this.ButtonNum1);
    btnAddClick(this.btn_num15, this, this.ButtonNum15);
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ACT_FP_TASK_INFO1, this, this.SelectTab);
    // Sets which area is visible before any data is there; FlushData does nothing until info has
    // arrived.
    this.SelectTab(TURNTABLE);
    this.start();
  }

  SelectTab(index: number): void {
    // During a spin the highlight is put back on the current tab, so that it keeps matching the
    // area in view.
    flushGameTab(this.img_type, 'lab_type', 'img_type', this.spin.beginTurn ? this.selectIndex : index);
    if (this.spin.beginTurn) return;
    this.selectIndex = index;
    this.img_task.visible = index === TASKS;
    this.img_xunbao.visible = index === TURNTABLE;
    this.FlushData();
    // Comes after FlushData, so the list that is moved to its top is the one just filled.
    this.list_array.scrollTo(0);
  }

  /**
   * The server takes the number of draws as the type: 1 or the batch. Another value, such as 2, is
   * refused as a wrong parameter.
   */
  ButtonNum1(): void {
    this.draw(1);
  }
  ButtonNum15(): void {
    this.draw(this.batch);
  }

  FlushData(): void {
    if (this.info) this.showInfo(this.info);
  }

  protected showInfo(info: Info): void {
    if (this.selectIndex === TASKS) this.showTasks(info);
    else this.showTurntable(info);
    // One box or task that can be claimed is enough to light the dot, even while the turntable is
    // in view.
    gameTabDot(this.img_type, TASKS).visible = [...info.fatnbs, ...info.fats].some(
      ({ canget }) => canget === CanGet.OPEN,
    );
    gameTabDot(this.img_type, TURNTABLE).visible = info.itemnum > 0;
  }

  private showTasks({ finishtasknum, fatnbs, fats }: Info): void {
    const rows = fatnbs.toSorted((a, b) => a.id - b.id);
    // The last box by id gives the total. With 5 tasks finished and a last condition of 20 the
    // text reads 5/20; with no boxes the total is 0.
    this.lab_task.text = format(UIText.TEXT_ACT_FP_TASK_INFO3, finishtasknum, rows.at(-1)?.condition ?? 0);
    showBoxBar(
      this.prg_task,
      {
        rows,
        needed: ({ condition }) => condition,
        caption: ({ condition }) => format(UIText.TEXT_ACT_FP_TASK_INFO2, condition),
        progress: finishtasknum,
        claimed: rows.filter(({ canget }) => canget === CanGet.TAKEN).map(({ id }) => id),
      },
      this,
      ({ curs }) => showPublicReceiveLayer([PublicReceiveType.BOX, curs, 1]),
      ({ id }) => operation(ActFlopCardBoxDrawRewardRequest)({ id }, this, this.onClaimed),
    );
    // Tasks and boxes have requests of their own but share onClaimed, as both answers carry the
    // rewards in curs.
    showEventTasks(this.list_array, fats, (id) =>
      operation(ActFlopCardTaskDrawRewardRequest)({ id }, this, this.onClaimed),
    );
  }

  private onClaimed({ curs }: { curs: readonly RewardRecord[] }): void {
    showRewardLayer(curs);
    // The answer to a claim holds only the rewards. New states, the task count and the lamps come
    // with a fresh info.
    this.ask();
  }

  private showTurntable({ fts, itemnum }: Info): void {
    // The position is part of the image's name, so the order of fts does not matter here.
    for (const { position, cur } of fts) showItem(this.box_wheel.find(`img_reward${position}`)!, { ...cur! });
    this.lab_itemnum.text = `${itemnum}`;
  }

  private draw(type: number): void {
    if (!this.spin.beginTurn) operation(ActFlopCardTurnRequest)({ type }, this, this.onDrawn);
  }

  private onDrawn({ display, itemnum, positions }: ActFlopCardTurnResponse): void {
    // An answer without prizes leaves the count alone and starts no spin.
    if (display.length === 0) return;
    // No new info is asked for after a draw, so the held one must be patched; otherwise the next
    // change of tab would bring back the old count.
    if (this.info) this.info.itemnum = itemnum;
    this.lab_itemnum.text = `${itemnum}`;
    // The wheel can stop at one place only, so a batch stops at its first prize. Positions count
    // from 1, which is also the fallback.
    this.spin.play(display, positions[0] ?? 1);
  }
}
