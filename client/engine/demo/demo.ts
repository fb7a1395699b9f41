/*
 * Fills the two demo pages with made-up tasks and wires their buttons. A task object is the shared
 * state: showTask reads it into a row, open hands the same object to a RewardView, and that view
 * marks it as taken. When the dialog has closed, the list is refreshed and the row shows the
 * change. Talking and the walking guest run beside this and touch no task.
 */
import type { CellOf } from '../controls/list';
import { stage } from '../nodes/stage';
import { tweens } from '../time/tweens';
import { UI_demo, UI_reward } from './demo.page';
import { GEMS } from './pieces';

interface Task {
  title: string;
  done: number;
  goal: number;
  gifts: readonly number[];
  taken: boolean;
}

const PLACES = ['枯树谷', '小竹峰', '五陵山', '紫云泽', '黄枫谷', '天星城', '云霞山'] as const;

/**
 * The numbers follow from the index, so each run shows the same list. Index 3 gives done = 21 % 11
 * = 10, a full bar, and five gifts numbered 3 to 7.
 */
const makeTasks = (count: number): Task[] =>
  Array.from({ length: count }, (_, index) => ({
    title: `${PLACES[index % PLACES.length]} · 第${index + 1}关`,
    done: (index * 7) % 11,
    goal: 10,
    gifts: Array.from({ length: 2 + (index % 7) }, (_, at) => index + at),
    taken: false,
  }));

export class RewardView extends UI_reward {
  constructor(task: Task) {
    super();
    this.autoDestroyAtClosed = true;
    this.lab_title.text = task.title;
    this.html_text.innerHTML =
      `<span style="color:#2f7d1f;font-weight:bold">通关奖励</span>共有 <span style="color:#c5301f;fontSize:28">${task.gifts.length}</span> 件<br/>` +
      `<img src="demo/gem0.png" width="30" height="30"/> 可在<span style="color:#2f7fd6" href="bag">背包</span>中查看，点击收下即可领取。`;
    this.slider_count.on('change', this, this.showCount);
    // No change event has come yet, so the first text is set by hand.
    this.showCount();
    this.btn_later.on('click', this, () => this.close());
    this.btn_take.on('click', this, () => {
      // Set before closing, because the refresh after closing reads it.
      task.taken = true;
      this.close('taken');
    });
  }
  private showCount(): void {
    this.lab_count.text = `数量 ${this.slider_count.value}`;
  }
}

type TaskCell = CellOf<DemoView['list_task'], Task>;

class DemoView extends UI_demo {
  readonly tasks = makeTasks(1000);

  constructor() {
    super();
    this.html_talk.innerHTML =
      '大人，<span style="color:#c5301f">一千</span>道关卡<br/>已备好，快来挑选<span style="color:#2f7d1f">宝物</span>！';
    this.list_task.onRender(this, this.showTask).array = this.tasks;
    this.btn_say.on('click', this, this.say);
    this.edit_word.on('enter', this, this.say);
    this.ani_hop.play(0, true);
    this.turn();
  }

  private showTask(row: TaskCell): void {
    const task = row.dataSource;
    row.lab_title.text = task.title;
    row.prg_task.value = task.done / task.goal;
    row.list_gift.onRender(this, this.showGift).array = task.gifts;
    row.btn_take.label = task.taken ? '已领取' : '领取';
    row.btn_take.disabled = task.taken;
    // A row can be filled more than once, also with another task. Without taking the old listener
    // off, one tap would open a dialog for each earlier filling.
    row.btn_take.offPointer().on('click', this, this.open, [task]);
  }
  private showGift(one: CellOf<TaskCell['list_gift'], number>): void {
    // Gift numbers run past the number of pictures, so they wrap: with six gems, gift 8 shows gem2
    // and the number 9.
    one.img_gem.skin = `demo/gem${one.dataSource % GEMS.length}.png`;
    one.lab_num.text = `${(one.dataSource % 9) + 1}`;
  }
  private open(task: Task): void {
    const reward = new RewardView(task);
    // Assigned before the dialog opens, so that it is in place however soon it closes.
    reward.onClosed = () => this.list_task.refresh();
    reward.popup();
  }
  private say(): void {
    if (this.edit_word.text === '') return;
    // The text goes in as markup, so a typed '<' has to be escaped to show as a letter and not
    // begin a tag.
    this.html_talk.innerHTML = this.edit_word.text.replaceAll('<', '&lt;');
    this.edit_word.text = '';
  }
  /** The guest walks to and fro. */
  private turn(): void {
    // The guest starts at 560, so it first goes 20 points to 540; after that each leg is 40,
    // between 580 and 540.
    const away = this.sk_guest.x > 550;
    tweens.to(this.sk_guest, { x: away ? 540 : 580 }, 1500, { done: () => this.turn() });
  }
}

export const startDemo = (): DemoView => stage.addChild(new DemoView());
