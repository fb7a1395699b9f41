import { StarCostType } from '../../../../../../../protocol/enums/hero';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { HeroMgr } from '../../HeroMgr';
import type { StarCostSlot } from './StarCostSlot';

/** The camp under which shards for heroes of any camp are listed. */
const ANY_CAMP = 100;

/** The shard that leads to the heroes of a slot. A named hero has only that of its first form. */
export function shardOf({ conditiontype, cost1, cost2, disheroinon }: StarCostSlot): number | undefined {
  if (conditiontype === StarCostType.APPOINT_HERO)
    return HeroMgr.getHeroCollectCfgByHeroId(disheroinon || cost1)?.condition[0];
  return disheroinon || ServiceHub.item.getDebrisCfg(cost1 === -1 ? ANY_CAMP : cost1, cost2)?.id;
}
