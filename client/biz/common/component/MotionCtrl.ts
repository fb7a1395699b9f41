import type { Values } from '../../../../protocol/enums/values';
import { isObjValid, overrideProp } from '../../../core/utils/object';
import type { Node } from '../../../engine/nodes/node';
import { Script } from '../../../engine/nodes/script';
import { timers } from '../../../engine/time/timers';
import { ShakeMotion } from '../motion/ShakeMotion';
import { SwingMotion } from '../motion/SwingMotion';

export const MotionType = { Swing: 'swing', Shake: 'shake' } as const;
export const MotionDirection = { Ver: 'ver', Hor: 'hor', Both: 'both' } as const;

/** Swings or shakes a node, while its own node can be seen. */
export class MotionCtrl extends Script {
  type: '' | Values<typeof MotionType> = '';
  target: Node | null = null;
  direction: Values<typeof MotionDirection> = MotionDirection.Ver;
  /** Of a swing from end to end; of a shake how far it goes at first. */
  range = 100;
  /** What a shake loses in each frame. */
  damping = 0;
  /** Swings a second. */
  rate = 1;
  /** After so many it stops; 0 is never. */
  times = 0;
  autoPlay = false;

  private motion: ShakeMotion | SwingMotion | null = null;
  /** Somebody stopped it, or never started it. */
  private held = true;
  private completions = 0;

  override onAwake(): void {
    for (const field of ['times', 'rate', 'range', 'damping'] as const) this[field] = Math.max(0, this[field]);
    this.held = !this.autoPlay;
    overrideProp(this.owner, 'visible', {
      set: (visible, write) => {
        write(visible);
        if (!visible) this.motion?.pause();
        else if (!this.held) this.unpause();
      },
    });
  }
  override onStart(): void {
    if (this.autoPlay && this.owner.visible) this.play();
  }
  override onEnable(): void {
    if (!this.held) this.motion?.resume();
  }
  override onDisable(): void {
    this.motion?.pause();
  }
  override onDestroy(): void {
    this.motion?.destroy();
  }

  play(): void {
    this.held = false;
    if (this.running) this.unpause();
    else this.autoPlay = true;
  }
  stop(): void {
    if (!this.motion) return;
    this.motion.stop();
    this.held = true;
  }
  restart(): void {
    this.completions = 0;
    if (this.motion) this.motion.restart();
    else this.play();
  }
  set paused(paused: boolean) {
    if (!paused) {
      this.play();
      return;
    }
    this.motion?.pause();
    this.held = true;
  }

  private unpause(): void {
    if (this.motion) this.motion.resume();
    else if (this.type) timers.frameOnce(1, this, this.begin);
  }
  /** The page may still move the target in the frame in which it is asked for. */
  private begin(): void {
    const { target, type, range, rate, damping } = this;
    if (!this.running || this.held || this.motion || !target || !isObjValid(target)) return;
    const axis = this.direction === MotionDirection.Ver ? 'y' : 'x';
    this.motion =
      type === MotionType.Shake
        ? new ShakeMotion(target, { range, rate, damping })
        : new SwingMotion(target, { axis, range, rate, loop: this.times === 0 });
    this.motion.on('complete', this, this.complete);
    this.motion.play();
  }
  private complete(): void {
    this.completions++;
    if (this.times === 0 || this.completions < this.times) this.motion?.restart();
    else this.stop();
  }
}
