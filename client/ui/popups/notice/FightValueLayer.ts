/*
 * Steps a number to its new value, fades it out and then takes up what was asked for meanwhile.
 * SetArray merges requests into `waiting` and calls begin just when the layer is hidden; begin
 * empties `waiting` and starts the loop of count, which fades at the target and calls begin again
 * after a pause. Visibility is thus also the sign of being busy, and stays on through count, fade
 * and pause.
 */
import { cubicIn } from '../../../engine/time/ease';
import { timers } from '../../../engine/time/timers';
import { tweens } from '../../../engine/time/tweens';
import { UISkin } from '../../tables/UISkin';
import { gameview } from '../../view/gameview';
import { UI_zhanlishuzi } from './FightValueLayer.page';

const TICK_MS = 20;
/** About as many ticks as a count takes. */
const STEPS = 30;
const FADE_MS = 1000;
const PAUSE_MS = 400;

/** Counts the battle power from one value to the next, fades, and waits for the next change. */
@gameview('FightValueLayer', { modal: false })
export class FightValueLayer extends UI_zhanlishuzi {
  /** Changes that came during a count: from the first old power to the last new one. */
  private waiting: { from: number; to: number } | null = null;
  private curNum = 0;
  private targetNum = 0;
  private addNum = 0;

  constructor() {
    super();
    this.visible = false;
  }

  SetArray(old: number, change: number): void {
    // During a count, (4000, 100) and then (4100, 500) become 4000 to 4600, shown as +600.
    this.waiting = { from: this.waiting?.from ?? old, to: old + change };
    if (!this.visible) this.begin();
  }

  private begin(): void {
    const { waiting, img_bg } = this;
    this.waiting = null;
    // The fade before this has left it at 0.
    img_bg.alpha = 1;
    // Changes that cancel each other out hide the layer, just as when nothing waits.
    this.visible = waiting !== null && waiting.from !== waiting.to;
    if (!waiting || !this.visible) return;
    this.curNum = waiting.from;
    this.targetNum = waiting.to;
    // A rise of 59 gives steps of 1 and takes 59 ticks; a fall of 45 gives -2, as floor rounds
    // down, and takes 23. A rise below 30 would give 0 and never arrive, hence the 1.
    this.addNum = Math.floor((waiting.to - waiting.from) / STEPS) || 1;
    this.showChange(waiting.to - waiting.from);
    timers.loop(TICK_MS, this, this.count);
  }
  private showChange(change: number): void {
    const rises = change > 0;
    this.img_title.skin = rises ? UISkin.FIGHT_UP_PATH : UISkin.FIGHT_DOWN_PATH;
    this.img_arrow.skin = rises ? UISkin.ARROW_UP_PATH : UISkin.ARROW_DOWN_PATH;
    this.fot_fight.skin = this.fot_change.skin = rises ? UISkin.GREEN_FONT_PATH : UISkin.RED_FONT_PATH;
    // Reads curNum, so begin must set it before the call.
    this.fot_fight.value = this.curNum;
    this.fot_change.value = `${rises ? '+' : ''}${change}`;
    if (rises) this.ani1.play();
  }
  private count(): void {
    const { addNum, targetNum } = this;
    const next = this.curNum + addNum;
    // The last step may go too far: from 1000 to 955 by -2, the 23rd tick would reach 954 and is
    // held at 955.
    const isThere = addNum > 0 ? next >= targetNum : next <= targetNum;
    this.fot_fight.value = this.curNum = isThere ? targetNum : next;
    if (!isThere) return;
    timers.clear(this, this.count);
    tweens.to(this.img_bg, { alpha: 0 }, FADE_MS, {
      ease: cubicIn,
      done: () => timers.once(PAUSE_MS, this, this.begin),
    });
  }
}
