/*
 * Sends a pooled picture or looping animation from a caster to a fixed point and calls back on
 * arrival. `genBulletObj` takes one from the pool with the arguments of `initObj`, which places
 * it, turns it and starts the flight. The tween's end returns it to the pool before the callback
 * runs.
 */
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { applyFunc, type Callable } from '../../../../core/utils/func';
import { pools } from '../../../../engine/base/pools';
import type { Point } from '../../../../engine/nodes/node';
import { Picture } from '../../../../engine/nodes/picture';
import { tweens } from '../../../../engine/time/tweens';
import type { HeroObject } from './HeroObject';
import { FighterChildGroup, FighterZOrder } from './layout';
import { playEffect } from './playEffect';
import { BULLET_TIME } from './timing';

const POOL = 'BulletObj';
/** Over the feet. */
const HEIGHT = 30;

/** Degrees for art that points up. */
function rotationOf(caster: HeroObject, target: Point): number {
  // The sideways distance loses its sign, so the target is taken to lie toward the other side. For
  // 100 across and 100 up, a left caster gets 45 and a right one 315; for 100 down, 135 and 225.
  const dy = target.y - caster.y;
  const angle = (Math.atan2(Math.abs(target.x - caster.x), Math.abs(dy)) * 180) / Math.PI;
  if (caster.isLeft) return dy <= 0 ? angle : 180 - angle;
  return dy >= 0 ? 180 + angle : 360 - angle;
}

/** Flies from a caster to one target, tells that it arrived, and goes home. */
export class BulletObj extends Picture {
  inPool?: boolean;
  readonly group = FighterChildGroup.GROUP_BULLET;
  private ani: HyperSkeleton | null = null;

  initObj(caster: HeroObject, target: Point, url: string, owner?: unknown, arrived?: Callable): void {
    this.anchorX = this.anchorY = 0.5;
    this.x = caster.x + (caster.isLeft ? 5 : -5);
    this.y = caster.y - HEIGHT;
    this.scaleX = caster.heroAni.scaleX;
    this.scaleY = caster.heroAni.scaleY;
    this.rotation = rotationOf(caster, target);
    this.skin = url.endsWith('.png') ? url : '';
    if (url.endsWith('.json')) {
      this.ani = this.addChild(playEffect(url, { toPLay: { loop: true } }));
      // Undoes the turn of its parent: at an unmirrored scale the two add up to 180 for any
      // direction, as 60 and 120 do.
      this.ani.rotation = 180 - this.rotation;
    }
    // The point is read once, so a target that moves later is not followed. The time is the same
    // for any distance.
    tweens.to<BulletObj>(this, { x: target.x, y: target.y - HEIGHT }, ServiceHub.fight.realPlayTime(BULLET_TIME), {
      done: () => {
        this.recover();
        applyFunc(arrived, owner);
      },
    });
  }

  recover(): void {
    pools.give(this, POOL);
  }
  /**
   * Clearing the tween means that a bullet taken back in mid-flight never calls `arrived`.
   * Dropping the animation keeps it from showing in the next flight.
   */
  onRecover(): void {
    this.ani?.recover();
    this.ani = null;
    tweens.clearAll(this);
    this.removeSelf();
  }
}

/** It flies already; the caller adds it to the fight layer. All show types fly alike. */
export function genBulletObj(
  caster: HeroObject,
  target: Point,
  url: string,
  _showType: number,
  owner?: unknown,
  arrived?: Callable,
): BulletObj {
  const bullet = pools.takeNamed(POOL, () => new BulletObj(), caster, target, url, owner, arrived);
  bullet.zOrder = FighterZOrder.Zorder_bullet;
  return bullet;
}
