/** When the demon king comes, and what the server has done to him today. */
import { worldBosses } from '../../../content/tables/contest/worldBoss';
import { WHOLE } from '../../../content/tables/recipes/recipe';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { AttrType } from '../../../protocol/enums/hero';
import { enemyTeam } from '../../battle/enemies';
import type { Team } from '../../battle/team';
import { DAY, daily, HOUR, weekly } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import type { Habit } from '../guild/life';
import { openingLevel } from '../player/functions';
import { RIVALS, rival } from '../player/rivals';
import { calendar } from './calendar';
import { type DamageBoard, damageBoard, newBlows } from './damage';

export const worldBoss = worldBosses.find(1)!;

const HOURS = [8, 22] as const;
/** Counted from Monday. */
const DAYS = [1, 3, 5];
/**
 * Shares its hours with the calendar, so the invented players strike while he is here.
 */
const STRIKING: Habit = { name: 'world boss', times: 3, chance: 0.9, hours: HOURS };

/**
 * Each day adds an arrival and a departure, as offsets from the start of the week: day 1 gives 32
 * and 46 hours. The days must stay in rising order to keep the list sorted by time.
 */
export const worldBossCalendar = calendar<'away' | 'here'>(weekly, [
  ['away', 0],
  ...DAYS.flatMap((day) => [
    ['here', day * DAY + HOURS[0] * HOUR] as const,
    ['away', day * DAY + HOURS[1] * HOUR] as const,
  ]),
]);

export const isWorldBossHere = (turn: Turn): boolean => worldBossCalendar.now(turn).state === 'here';

/** The invented players who have the level for it. */
function inventedFighters(turn: Turn) {
  const least = openingLevel(FuncModule.TYPE_七擒孟获);
  return Array.from({ length: RIVALS }, (_, number) => rival(turn, number))
    .filter(({ level }) => level >= least)
    .map(({ code }) => ({ code, joined: 0 }));
}

/** Today's board, with the blows of the invented players up to now. */
export function worldBossBoard(turn: Turn): DamageBoard {
  // He comes and leaves within one day, so the start of his visit lies in the same day as this
  // daily board.
  const board = damageBoard(turn, 'worldBoss', daily);
  const { state, start } = worldBossCalendar.now(turn);
  if (state === 'away') return board;
  const blows = newBlows(turn, 'worldBoss', inventedFighters(turn), STRIKING, { from: start, to: turn.now });
  // These blows skip the battle, where the boss's damage reduction would weaken them, so the same
  // share is applied here: at a frailty of 0.25, a blow of 1000 counts as 250.
  for (const { code, damage } of blows) board.hit(code, damage * worldBoss.frailty);
  return board;
}

/**
 * Frailty is the part of a blow that gets through, so the reduction is the rest, in units of
 * WHOLE: 0.25 gives three quarters of WHOLE.
 */
export function worldBossTeam(): Team {
  const { front, level, frailty } = worldBoss;
  const team = enemyTeam({ seed: 'worldBoss', level, boss: { dataId: front } });
  // Setting the attribute through a map replaces a value the boss already has instead of listing
  // it twice, and the copies leave the team from enemyTeam unchanged.
  const heroes = team.heroes.map((boss) => ({
    ...boss,
    values: [...new Map(boss.values).set(AttrType.DAMAGE_REDUCE, (1 - frailty) * WHOLE)],
  }));
  return { ...team, heroes };
}
