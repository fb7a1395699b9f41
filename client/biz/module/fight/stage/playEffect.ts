import type { AniConfig } from '../../../../core/ani/AniConfig';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

/** Tables write "0" or "-1" where there is no picture or effect. */
export const isArt = (address: string | undefined): address is string => !['', '0', '-1'].includes(address ?? '');

/** Plays an animation at the speed of the fight: once, and then back to its pool, unless told otherwise. */
export function playEffect(address: string, config?: AniConfig): HyperSkeleton {
  const playbackRate = ServiceHub.fight.playRate;
  return ServiceHub.animation.playAni(address, { toPLay: { loop: false }, autoRecover: true, playbackRate, ...config });
}
