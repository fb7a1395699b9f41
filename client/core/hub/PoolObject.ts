import { newId } from '../../engine/base/ids';
import { pools } from '../../engine/base/pools';

/** A plain object that comes from a pool and goes back to it, with an id like that of a node. */
export abstract class PoolObject {
  readonly $_GID = newId();
  inPool?: boolean;

  abstract initObj(...args: unknown[]): void;
  abstract onRecover(): void;

  recover(): void {
    pools.give(this);
  }
}
