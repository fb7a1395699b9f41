/** The board of the raid. Its score is the exploration, which tells the floor too: none is left before it is cleared. */
import { raidPosts } from '../../../../content/tables/contest/raid';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { Random } from '../../../game/random';
import { daily } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { openingLevel } from '../../player/functions';
import type { Rival } from '../../player/rivals';
import { ranking } from '../../social/ranking';
import { raidCycle } from './raid';

const OPENS_AT = openingLevel(FuncModule.TYPE_决战乌巢);
/** The part of their way that invented players have behind them on the first day of a run. */
const FIRST_DAY = 0.7;

/** The exploration after each guard, in the order of the floors. */
const explored = raidPosts.rows.map((_, index, rows) =>
  rows.slice(0, index + 1).reduce((sum, { explore }) => sum + explore, 0),
);

/** Where the last guard fell; 0 before the first. */
export const floorAt = (explore: number): number =>
  explore > 0 ? raidPosts.rows[explored.findIndex((sum) => sum >= explore)]!.hierarchy : 0;

function invented({ code, level }: Rival, turn: Turn): number {
  if (level < OPENS_AT) return 0;
  const run = turn.period(raidCycle);
  const beatable = raidPosts.rows.filter(({ match }) => match <= level).length;
  const zeal = new Random('raid', run.number, code).between(70, 97) / 100;
  const part = turn.period(daily).start === run.start ? FIRST_DAY : 1;
  return explored[Math.floor(beatable * zeal * part)]!;
}

export const raidRanking = ranking({ name: 'raid', cycle: raidCycle, invented });
