import type { GuideFlowRow } from '../../../../../../content/tables/guide/guide';
import type { Point } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import type { xinshouex } from './NewTaskExLayer.page';
import { FINGER_OFF, RING_OFF } from './offsets';
import { aimAt, isBuilding, shifted } from './targets';

const TRAVEL_MS = 400;
/** Beside the words, for the rolls of the scroll that bears them. */
const TIP_ENDS = 96;
const MARGIN = 6;
/** How far the hand reaches from its finger's tip: slanting from below, and lying level. */
const HAND = { down: 156, across: 142, level: 192, slant: 45 };

/** The pointing hand, with the ring under it and the tip beside it. */
export class Finger {
  private readonly page: InstanceType<typeof xinshouex>;

  constructor(page: InstanceType<typeof xinshouex>) {
    this.page = page;
  }

  get isHidden(): boolean {
    return this.page.ani_finger.alpha === 0;
  }
  /** Only then a tap counts. */
  get hasArrived(): boolean {
    return !this.isHidden && this.page.ui_effect.visible;
  }

  hide(): void {
    this.stop();
    this.page.ani_finger.alpha = 0;
  }
  show(): void {
    this.page.ani_finger.alpha = 1;
  }
  stop(): void {
    const { ani_finger, ui_effect, img_tip } = this.page;
    timers.clearAll(this);
    tweens.clearAll(ani_finger);
    ui_effect.visible = img_tip.visible = false;
  }

  /** "" and "0" leave the tip as it is. */
  say(text = ''): void {
    if (text === '' || text === '0') return;
    const { lab_text, imgTipTarget } = this.page;
    lab_text.text = text;
    imgTipTarget.width = lab_text.width + TIP_ENDS;
  }

  CheckMoveType(flow: Readonly<GuideFlowRow>, step: number): void {
    this.stop();
    this.page.ani_finger.visible = true;
    // A city that has just been shown is laid out by the next frame.
    timers.frameOnce(isBuilding(flow.fingercoordinatey[step]!) ? 1 : 0, this, this.travel, [flow, step]);
  }
  private travel(flow: Readonly<GuideFlowRow>, step: number): void {
    const { ani_finger, img_tip, imgTipTarget, width } = this.page;
    const { target, tip } = aimAt(flow, step);
    const half = imgTipTarget.width / 2 + MARGIN;
    img_tip.x = Math.max(half, Math.min(tip.x, width - half));
    img_tip.y = tip.y;
    this.turnHand(target);
    tweens.to(ani_finger, shifted(target, FINGER_OFF, FINGER_OFF), TRAVEL_MS, { done: () => this.MoveComplete() });
  }
  /** Near an edge it comes from the side that has room. */
  private turnHand({ x, y }: Point): void {
    const { sk_hand, width, height } = this.page;
    const isLevel = y + HAND.down > height;
    sk_hand.scaleX = x + (isLevel ? HAND.level : HAND.across) > width ? -1 : 1;
    sk_hand.rotation = isLevel ? -HAND.slant * sk_hand.scaleX : 0;
  }
  private MoveComplete(): void {
    const { ani_finger, ui_effect, img_tip } = this.page;
    Object.assign(ui_effect, shifted(ani_finger, -RING_OFF, -RING_OFF));
    ui_effect.visible = img_tip.visible = true;
  }
}
