/*
 * Keeps clouds drifting over the node the script sits on. Starting launches one cloud at once and
 * one a little later; from then on a cloud that ends decides whether others follow. Clouds come
 * from a pool and go back to it, while cloudList holds those under way and so steers their number.
 */
import { randomRange } from '../../../../core/general/values';
import { random } from '../../../../core/utils/number';
import { pools } from '../../../../engine/base/pools';
import { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';

const LOOKS = { width: 300, height: 120, anchorY: 0.5, zOrder: 4000, mouseEnabled: false };
/**
 * The distance each cloud travels, not the place where it stops: it starts at -width and ends at
 * 1000 - width.
 */
const END_X = 1000;
/** With more than so many under way, one that ends has no successor. */
const ENOUGH = 3;

class Cloud extends Picture {}

/** Lets clouds drift over its node. */
export class CloudsCtrl extends Script {
  readonly cloudList = new Set<Cloud>();

  override onStart(): void {
    this.launch();
    this.launchLater(2000, 3000);
  }

  private launchLater(earliest: number, latest: number): void {
    timers.once(randomRange(earliest, latest), this, () => this.launch());
  }
  private launch(): void {
    const scale = randomRange(0.5, 1.5);
    const width = LOOKS.width * scale;
    // Place, size and opacity are set anew at each launch, so a reused cloud keeps nothing of its
    // last flight, which ended fully transparent.
    const cloud: Cloud = Object.assign(pools.take(Cloud), LOOKS, {
      skin: Math.random() < 0.5 ? 'eft_ui/cloud.png' : 'eft_ui/cloud_2.png',
      scaleX: scale,
      scaleY: scale,
      alpha: randomRange(0.5, 0.9),
      x: -width,
      y: random(150, 1100),
    });
    this.cloudList.add(this.owner.addChild(cloud));
    const ms = randomRange(15, 25) * 1000;
    tweens.to(cloud, { x: END_X - width }, ms, { done: () => this.land(cloud) });
    // The fade ends half a second before the flight. In one of 20000 ms it runs from 18500 to
    // 19500, so the cloud is invisible, and no fade still holds it, when land gives it back.
    tweens.to(cloud, { alpha: 0 }, 1000, { delay: ms - 1500 });
  }
  private land(cloud: Cloud): void {
    this.cloudList.delete(cloud);
    pools.give(cloud.removeSelf());
    // Counts those left without this one: with 4 left nothing follows, with 3 a new one starts,
    // and in about 4 cases of 10 a second comes soon after.
    if (this.cloudList.size > ENOUGH) return;
    this.launch();
    if (Math.random() > 0.6) this.launchLater(500, 1500);
  }
}
