import type { Point } from '../../../engine/nodes/placed';
import { MotionBase } from './MotionBase';

interface ShakeConfig {
  /** How far it goes at first. */
  range: number;
  /** Swings a second. */
  rate: number;
  /** What the range loses in each frame; without it the shake has no end. */
  damping: number;
}

const SWING = 3.14;

/** Shakes its target along a random line through the place where it was. */
export class ShakeMotion extends MotionBase<Point> {
  private readonly config: ShakeConfig;
  private readonly start: Readonly<Point>;
  private radius = 0;
  private direction = 0;
  private phase = 0;

  constructor(target: Point, config: ShakeConfig) {
    super(target);
    this.config = config;
    this.start = { x: target.x, y: target.y };
  }

  protected override reset(): void {
    this.radius = this.config.range;
    this.direction = Math.random() * 2 * Math.PI;
    this.phase = 0;
    this.place(0);
  }
  protected override update(ms: number): void {
    this.phase += (SWING * this.config.rate * ms) / 1000;
    if (this.phase > SWING) this.phase = 0;
    this.place(this.radius * Math.cos(this.phase));
    this.radius -= this.config.damping;
    if (this.radius > 0) return;
    this.stop();
    this.event('complete');
  }
  private place(distance: number): void {
    if (!this.target) return;
    this.target.x = this.start.x + distance * Math.cos(this.direction);
    this.target.y = this.start.y + distance * Math.sin(this.direction);
  }
}
