/** Three enemies for each of a player's first seven days. */
import { RewardType } from '../../../../protocol/enums/reward';
import { curveAt } from '../../battle/curve';
import { steadyPower } from '../../battle/steadyPower';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { formId, type HeroLine, heroLines, lineNamed } from '../../hero/heroLines';
import { listed } from '../../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

export interface ChallengeRow {
  id: number;
  /** The day, and the place within it. */
  layer: number;
  level: number;
  /** The level of the steady player whom the enemy matches. */
  playerlv: number;
  /** The hero who leads the line-up. */
  main: number;
  heroid: number[];
  grade: number[];
  dps: number;
  itemValue: ItemValue[];
}

/** The level of a steady player in the evening, and the day's leaders. */
const DAYS = [
  [26, '花木兰 张飞 吕布'],
  [34, '白骨夫人 红孩儿 牛魔王'],
  [37, '广成子 赵公明 镇元子'],
  [43, '穷奇 相柳 刑天'],
  [46, '黑无常 旱魃 阿修罗'],
  [50, '祝融 共工 杨戬'],
  [53, '罗睺 东皇太一 蚩尤'],
] as const;

export const CHALLENGE_DAYS = DAYS.length;

/** The part of that level that each enemy has: the first falls at once, the third takes the day's growth. */
const SHARES = [0.35, 0.75, 1];
const FOLLOWERS = ['mage', 'warrior', 'assassin', 'tank', 'healer'] as const;
const ANY_CAMP = 100;

const formAt = (line: HeroLine, star: number) =>
  formId(line, line.stars.findLast((first) => first <= star) ?? line.stars[0]!);

/** Heroes of the leader's own camp follow, one of each duty as far as it has them. */
function lineup(leader: HeroLine, turn: number): HeroLine[] {
  const team = [leader];
  for (const duty of FOLLOWERS) {
    const free = heroLines.filter((line) => line.camp === leader.camp && line.rank >= 3 && !team.includes(line));
    const suited = free.filter((line) => line.duty === duty);
    team.push(suited[turn % suited.length] ?? free[0]!);
  }
  return team;
}

function prizes(day: number, place: number, leader: HeroLine): ItemValue[] {
  // The very first enemy changes sides.
  const opening =
    day === 1 ? { type: RewardType.TYPE_HERO, id: formAt(leader, 0), count: 1 } : item(Item.summonToken, 1);
  const closing = day === CHALLENGE_DAYS ? shard(campShard(ANY_CAMP, 5), 20) : shard(campShard(ANY_CAMP, 4), 10);
  return [
    [opening, diamonds(10), gold(5000 * day)],
    [diamonds(20), item(Item.stageJade, 10 * day), heroExp(3000 * day)],
    [closing, diamonds(50), gold(8000 * day)],
  ][place]!;
}

export const challenges = listed(
  'actchallenge',
  DAYS.flatMap(([evening, leaders], index) =>
    leaders.split(' ').map((name, place): ChallengeRow => {
      const playerlv = Math.round(evening * SHARES[place]!);
      const { star, heroLevel } = curveAt(playerlv);
      const leader = lineNamed(name);
      const heroid = lineup(leader, place).map((line) => formAt(line, star));
      return {
        id: index * SHARES.length + place + 1,
        layer: index + 1,
        level: place + 1,
        playerlv,
        main: heroid[0]!,
        heroid,
        grade: heroid.map(() => heroLevel),
        dps: steadyPower(playerlv, 0.86 + 0.035 * index),
        itemValue: prizes(index + 1, place, leader),
      };
    }),
  ),
);
