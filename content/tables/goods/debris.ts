import { CampType } from '../../../protocol/enums/hero';
import { formId, heroLines, lineNamed } from '../hero/heroLines';
import { keyed } from '../table';
import { type GoodsRow, type ItemValue, shard } from '../values';

export interface DebrisRow extends GoodsRow {
  star: number;
  /** The camp, 100 for any. */
  power: number;
  /** 1 the shard of one hero, whose id it has; 2 of a random hero of its camp and star. */
  type: number;
  /** How many make a hero; 0 for the rows that only picture a cost. */
  synthesis: number;
}

export const ANY_CAMP = 100;
const CAMP_NAMES: Record<number, string> = {
  1: '人族',
  2: '妖族',
  3: '仙族',
  4: '异族',
  5: '神族',
  6: '魔族',
  100: '任意',
};
const NEEDED: Record<number, number> = { 1: 10, 2: 15, 3: 20, 4: 30, 5: 50 };

/** The first form of a hero; the shard shares its id. */
const heroShards = heroLines.map((line): DebrisRow => {
  const star = line.stars[0]!;
  const needed = NEEDED[star]!;
  return {
    id: formId(line, star),
    name: `${line.name}碎片`,
    icon: `tx/${line.id}.png`,
    quality: line.rank,
    star,
    power: line.camp,
    type: 1,
    synthesis: needed,
    describe: `集齐${needed}个可以合成${star}星英雄${line.name}。`,
    typedes: '英雄碎片',
    effect: `合成英雄${line.name}`,
  };
});

function randomShard(id: number, camp: number, star: number): DebrisRow {
  const hero = `${CAMP_NAMES[camp]}${star}星英雄`;
  const synthesis = id < 8100 ? NEEDED[star]! : 0;
  return {
    id,
    name: synthesis > 0 ? `${hero}碎片` : hero,
    icon: `item/hero_${camp}.png`,
    quality: Math.min(star - 1, 6),
    star,
    power: camp,
    type: 2,
    synthesis,
    describe: synthesis > 0 ? `集齐${synthesis}个可以合成一位随机的${hero}。` : `升星时需要的${hero}。`,
    typedes: '英雄碎片',
    effect: synthesis > 0 ? `合成随机${hero}` : '英雄升星',
  };
}

const CAMPS = Object.values(CampType).filter((camp) => camp !== CampType.TYPE_ALL);

/** 8001 to 8015 can be owned: by camp with four and five stars, then of any camp with three to five. */
const randomShards = [
  ...CAMPS.flatMap((camp) => [randomShard(7999 + camp * 2, camp, 4), randomShard(8000 + camp * 2, camp, 5)]),
  ...[3, 4, 5].map((star) => randomShard(8010 + star, ANY_CAMP, star)),
];

/** Star-up costs name other stars as well, and a cell pictures each of them. */
const costPictures = [...CAMPS, ANY_CAMP].flatMap((camp) =>
  [3, 4, 5, 6, 7, 8, 9, 10]
    .filter((star) => !randomShards.some((row) => row.power === camp && row.star === star))
    .map((star) => randomShard(8100 + (camp % 93) * 20 + star, camp, star)),
);

export const debris = keyed('debris', 'id', [...heroShards, ...randomShards, ...costPictures]);

/** The shard that stands for heroes of a camp (100 for any) and star. */
export const campShard = (camp: number, star: number) =>
  debris.rows.find((row) => row.type === 2 && row.power === camp && row.star === star)!.id;

/** As many shards of a hero as make it. */
export function wholeHero(name: string): ItemValue {
  const line = lineNamed(name);
  const { id, synthesis } = debris.find(formId(line, line.stars[0]!))!;
  return shard(id, synthesis);
}
