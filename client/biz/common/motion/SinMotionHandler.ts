import { PoolObject } from '../../../core/hub/PoolObject';

interface SinMotion {
  /** Degrees a second. */
  speed: number;
  /** How far the number goes to either side. */
  amplitude: number;
  /** What that gains in a second; negative lets the motion end. */
  valAdd?: number;
}

type Numbers = Record<string, number>;

/** Lets a number of an object, such as its height or scale, swing about the value that it has now. Comes from a pool. */
export class SinMotionHandler extends PoolObject {
  private target: Numbers | null = null;
  private key = '';
  private origin = 0;
  private angle = 0;
  private speed = 0;
  private amplitude = 0;
  private valAdd = 0;

  override initObj<K extends string>(target: Record<K, number>, key: K, { speed, amplitude, valAdd = 0 }: SinMotion) {
    Object.assign(this, { target, key, origin: target[key], angle: 0, speed, amplitude, valAdd });
  }
  override onRecover(): void {
    this.target = null;
  }

  /** To be called in each frame with the milliseconds since the last one. */
  update(ms: number): void {
    if (!this.target || this.amplitude === 0) return;
    const seconds = ms / 1000;
    this.angle = (this.angle + this.speed * seconds) % 360;
    this.amplitude = Math.max(0, this.amplitude + this.valAdd * seconds);
    this.target[this.key] = this.origin + Math.sin((this.angle * Math.PI) / 180) * this.amplitude;
    console.debug('[motion]', `prop: ${this.key}, value: ${this.amplitude}`);
  }
}
