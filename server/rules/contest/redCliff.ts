/** The week of the red cliff: which camps are open, who guards them, and how far everybody has come. */
import {
  CLIFF_LADDER,
  CLIFF_PURCHASES,
  type CliffLevelRow,
  cliffCamps,
} from '../../../content/tables/contest/redCliff';
import { lineIdOf, lineOfForm } from '../../../content/tables/hero/heroLines';
import { parameters } from '../../../content/tables/parameters';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { enemyTeam, heroPool } from '../../battle/enemies';
import type { Team } from '../../battle/team';
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { DAY, daily, weekly } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { tries } from '../battle/tries';
import { openingLevel } from '../player/functions';
import type { Rival } from '../player/rivals';
import { ranking } from '../social/ranking';

/**
 * Invented players below this level score nothing on the cliff ranking.
 */
const OPENS_AT = openingLevel(FuncModule.TYPE_火烧赤壁);
/**
 * Row order matters: the first row is Monday's camp, the second Tuesday's, and so on.
 */
const CAMPS = cliffCamps.rows.map(({ type }) => type);

/** 0 on Monday. */
const weekday = (turn: Turn) => (turn.period(daily).start - turn.period(weekly).start) / DAY;

/** The camps that are open now, and when that changes. */
export function openCamps(turn: Turn): { types: number[]; until: number } {
  // Past the last camp the index finds nothing, and that is how the days with all camps open are
  // told apart.
  const today = CAMPS[weekday(turn)];
  return today ? { types: [today], until: turn.period(daily).end } : { types: CAMPS, until: turn.period(weekly).end };
}

export const cliffTries = tries({
  name: 'redCliffTries',
  free: parameters.chibiChallengeNumber,
  lack: Result.ChibiNoTime,
  sale: { limit: CLIFF_PURCHASES, prices: [parameters.chibiBuyCost], soldOut: Result.ChibiBuyTimeOut },
});

/**
 * The level's id seeds the team, so each level has its own seed. The guardian is looked up by hero
 * line rather than by exact form, because the pool for this match level may hold another form of
 * the same hero.
 */
export function guardsOf({ id, type, match, dps }: CliffLevelRow): Team {
  const pool = heroPool(match).filter((form) => lineOfForm(form).camp === type);
  const guardian = cliffCamps.rows.find((camp) => camp.type === type)!.name;
  const leader = pool.find((form) => lineIdOf(form) === lineIdOf(guardian));
  return enemyTeam({ seed: `cliff${id}`, level: match, power: dps, pool, leader });
}

/** Invented players go into each camp on its day, and fall short where they lack its heroes. */
function invented({ code, level }: Rival, turn: Turn): number {
  if (level < OPENS_AT) return 0;
  // Seeded by week and code, so the draws for earlier camps repeat on later days and a new day
  // only appends its own.
  const random = new Random('red cliff', turn.period(weekly).number, code);
  const beatable = CLIFF_LADDER.filter(({ match }) => match <= level).length;
  // On Wednesday three camps count: with 10 beatable levels and draws of 1, 0 and 1 the sum is 28.
  // After the last camp's day the slice simply holds them all.
  return CAMPS.slice(0, weekday(turn) + 1).reduce((sum) => sum + beatable - random.between(0, 2), 0);
}

/**
 * Runs on the same weekly cycle as the cleared levels, so progress and ranking start again
 * together.
 */
export const cliffRanking = ranking({ name: 'redCliff', cycle: weekly, invented });

/** The highest level that is cleared, by camp. */
const clearedBy = (player: Player) => player.doc('redCliff', (): Record<number, number> => ({}), weekly);

export const finishOf = (player: Player, type: number): number => clearedBy(player)[type] ?? 0;

/**
 * The rank replaces what was stored, without a comparison, so levels must be cleared in rising
 * order. It is written before the sum, which would otherwise miss it: ranks 4, 0 and 7 give a
 * score of 11.
 */
export function clearLevel(player: Player, { type, rank }: Pick<CliffLevelRow, 'type' | 'rank'>): void {
  clearedBy(player)[type] = rank;
  const score = CAMPS.reduce((sum, camp) => sum + finishOf(player, camp), 0);
  cliffRanking.note(player.turn, player.code, score);
}
