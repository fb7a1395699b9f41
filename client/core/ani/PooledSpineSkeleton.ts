/*
 * Gives skeletons from JSON files the pooling and loading of PooledSkeleton.
 */
import type { Handler } from '../../engine/base/handler';
import { AnimationMgr } from './AnimationMgr';
import { PooledSkeleton } from './PooledSkeleton';

/** A skeleton from a JSON file. */
export class PooledSpineSkeleton extends PooledSkeleton {
  static override getOne(address: string, onLoaded?: Handler): PooledSpineSkeleton | null {
    // A closing /skeleton.sk becomes /skeleton.json; any other address stays as it is.
    const json = address.replace(/\/skeleton\.sk$/, '/skeleton.json');
    return AnimationMgr.getAniInstance(json, PooledSpineSkeleton, onLoaded);
  }
}
