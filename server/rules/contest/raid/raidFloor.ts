/** The guards of a floor of the vault, and what their fall leaves behind. */
import { type RaidPostRow, raidPosts } from '../../../../content/tables/contest/raid';
import { raidQuestions } from '../../../../content/tables/contest/raidQuestions';
import { FULL_LIFE } from '../../../../protocol/enums/fight';
import { BOSS_POSITION, isRaidEnemy, WuchaoEventType } from '../../../../protocol/enums/raid';
import { enemyTeam } from '../../../battle/enemies';
import type { Team } from '../../../battle/team';
import type { Player } from '../../../game/player';
import { type Raid, type RaidEvent, raidCycle, raidOf } from './raid';
import { raidRanking } from './raidRanking';

const { Enemy, Boss, NewGoods, Guess, Chest, Drop, Quiz } = WuchaoEventType;

/**
 * Rolled once for each guard that falls.
 */
const EVENT_CHANCE = 0.3;
const FLOORS_TO_SUPPLIES = 5;

const postsOf = (floor: number) => raidPosts.rows.filter(({ hierarchy }) => hierarchy === floor);
/**
 * Looks on the floor where the run stands now, so the enemy must belong to that floor.
 */
const postOf = ({ stage }: Raid, enemy: RaidEvent): RaidPostRow =>
  postsOf(stage).find(({ level }) => level === enemy.level)!;

/**
 * Puts a full set of unhurt guards on the floor. The number of the run goes into each code, so the
 * same post has another code in the next run.
 */
export function enterFloor(player: Player, stage: number): void {
  const run = player.turn.period(raidCycle).number;
  const events = postsOf(stage).map(
    ({ id, level }): RaidEvent => ({
      type: level === BOSS_POSITION ? Boss : Enemy,
      level,
      code: `${run}-${id}`,
      hp: FULL_LIFE,
    }),
  );
  // Whatever still lay on the old floor is gone, while the team, its life, the supplies and the
  // exploration carry over.
  Object.assign(raidOf(player), { stage, events, earned: [] });
}

/** With the wounds that earlier fights have left. */
export function guardOf(raid: Raid, enemy: RaidEvent): Team {
  const { id, main, match, factor } = postOf(raid, enemy);
  const team = enemyTeam({ seed: `raid${id}`, level: match, factor, size: 1, leader: main });
  // Life is a share here: an enemy with half of `FULL_LIFE` left enters the fight with heroes at
  // 0.5.
  return { ...team, heroes: team.heroes.map((hero) => ({ ...hero, life: enemy.hp! / FULL_LIFE })) };
}

/** Its drops take the enemy's place, and sometimes an event with them. */
export function fell(player: Player, enemy: RaidEvent): void {
  // The enemy must be the very object in the raid's events, because it is removed by identity; a
  // copy would stay on the floor and keep it from being cleared.
  const raid = raidOf(player);
  const { random } = player.turn;
  const post = postOf(raid, enemy);
  const left: Omit<RaidEvent, 'level' | 'code'>[] = post.drop.map((item) => ({ type: Drop, item }));
  if (random.chance(EVENT_CHANCE)) {
    const type = random.pick([NewGoods, Guess, Chest, Quiz]);
    left.push(type === Quiz ? { type, quiz: random.pick(raidQuestions.rows).id } : { type });
  }
  // What is left keeps the position and extends the code: from `7-12` come `7-12-0` and `7-12-1`,
  // so each can be taken by itself.
  raid.events = [
    ...raid.events.filter((event) => event !== enemy),
    ...left.map((event, index) => ({ ...event, level: enemy.level, code: `${enemy.code}-${index}` })),
  ];
  raid.explore += post.explore;
  raidRanking.note(player.turn, player.code, raid.explore);
  // Drops and events do not hold up the clearing; only remaining enemies do.
  if (raid.events.some(isRaidEnemy)) return;
  raid.passStage = raid.stage;
  // Floors 5, 10, 15 and so on add one cure and one poison.
  if (raid.stage % FLOORS_TO_SUPPLIES > 0) return;
  raid.cure++;
  raid.poison++;
}
