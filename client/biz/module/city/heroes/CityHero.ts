import type { HeroRow } from '../../../../../content/tables/hero/heroData';
import { AnimationMgr } from '../../../../core/ani/AnimationMgr';
import { randomRange } from '../../../../core/general/values';
import { random } from '../../../../core/utils/number';
import { Node, type Point } from '../../../../engine/nodes/node';
import { stage } from '../../../../engine/nodes/stage';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { createTalkObj, type TalkObj } from './TalkObj';

/** Heroes are small among houses. */
const SIZE = 0.36;
const [REST_MS, TALK_MS] = [
  [4000, 5000],
  [3000, 10_000],
] as const;
/** Where the mouth of the bubble is. */
const MOUTH = { x: 10, y: -50 };

/** One of the player's heroes, who strolls to and fro and thinks aloud. */
export class CityHero extends Node {
  private readonly ani;
  private readonly lines: readonly string[];
  /** They come in turn, so that nobody repeats himself. */
  private nextLine: number;
  private talk: TalkObj | null = null;

  constructor({ animation, dialogue }: Pick<HeroRow, 'animation' | 'dialogue'>) {
    super();
    this.lines = dialogue;
    this.nextLine = random(0, dialogue.length);
    this.ani = AnimationMgr.playAni(animation, { layout: { parent: this } });
    this.ani.scaleX = this.ani.scaleY = SIZE;
  }

  /** Begins at one end of the way; the speed is in points per second. */
  moveTo(from: Point, to: Point, speed: number): void {
    this.x = from.x;
    this.y = from.y;
    this.zOrder = Math.min(from.y, to.y);
    this.arrive(to, from, (1000 * Math.hypot(to.x - from.x, to.y - from.y)) / speed);
    this.talkLater();
  }
  recover(): void {
    this.hush();
    this.destroy();
  }

  private arrive(next: Point, here: Point, ms: number): void {
    const walk = () => {
      // As they are drawn, heroes look to the left.
      this.ani.scaleX = next.x < here.x ? SIZE : -SIZE;
      this.ani.play('ani_walk', true);
      tweens.to<CityHero>(this, { x: next.x, y: next.y }, ms, { done: () => this.arrive(here, next, ms) });
    };
    if (random(0, 100) >= 50) {
      walk();
      return;
    }
    this.ani.play('ani_stand', true);
    timers.once(randomRange(...REST_MS), this, walk);
  }

  private talkLater(): void {
    timers.once(randomRange(...TALK_MS), this, this.think);
  }
  private think(): void {
    const line = this.lines[this.nextLine % this.lines.length];
    const fromMiddle = this.toStage(0, 0).x - stage.width / 2;
    if (line && Math.abs(fromMiddle) < stage.designWidth / 2) {
      this.say(line, fromMiddle > 0);
      this.nextLine++;
    }
    this.talkLater();
  }
  /** Towards the middle, where there is room on the screen. */
  private say(line: string, toLeft: boolean): void {
    this.hush();
    this.talk = createTalkObj(this, line);
    this.talk.x = toLeft ? -MOUTH.x : MOUTH.x;
    this.talk.y = MOUTH.y;
    if (toLeft) this.talk.turnLeft();
  }
  private hush(): void {
    // One that has gone may be another hero's by now.
    if (this.talk?.parent === this) this.talk.recover();
  }
}
