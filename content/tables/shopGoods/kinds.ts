/** The kinds of goods that several shops sell. */
import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { campShard, type DebrisRow, debris } from '../goods/debris';
import { equipment } from '../hero/equipment';
import { money, shard } from '../values';
import { goods } from './stock';

export const ANY_CAMP = 100;

export const points = (type: RewardType) => (count: number) => money(type, count);
export const jade = (id: number) => goods(RewardType.TYPE_魂玉, id);
export const anyShards = (star: number, count: number, camp = ANY_CAMP) => shard(campShard(camp, star), count);

/** The four pieces of the set that a quality begins with. */
export const firstSet = (quality: number) =>
  equipment.rows
    .filter((row) => row.quality === quality && row.star === 1)
    .map(({ id }) => goods(RewardType.TYPE_EQUIP, id));

/** All shards that make a hero of this star. */
export const shardsOf = (star: number) => debris.rows.filter((row) => row.star === star && row.synthesis > 0);

/** Gods and devils are rare, and cost twice as much. */
export const isRare = (camp: number) => camp === CampType.TYPE_SHEN || camp === CampType.TYPE_MO;
export const isRandom = ({ type }: DebrisRow) => type === 2;
