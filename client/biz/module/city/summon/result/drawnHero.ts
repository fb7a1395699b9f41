import type { HeroRecord } from '../../../../../../protocol/messages';
import { loadSkeleton } from '../../../../../engine/animation/skeleton';
import { loader } from '../../../../../engine/loading/loader';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { auraFor, RARE, STAR_HEIGHT, summonSkeleton } from '../summonArt';

/** What the shows read of a hero. */
export type DrawnHero = Pick<HeroRecord, 'dataId' | 'star' | 'level'>;

/** Asked while the summon animation plays, so that on a slow line no hero misses its own arrival. */
export function fetchShowOf(heroes: readonly DrawnHero[]): void {
  void loader.load(STAR_HEIGHT);
  for (const { dataId, star } of heroes.filter((hero) => hero.star >= RARE))
    for (const address of [HeroMgr.getCfg(dataId)?.animation, auraFor(star), summonSkeleton('arrival')])
      if (address) void loadSkeleton(address);
}
