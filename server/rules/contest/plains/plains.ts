/** Seasons, tiers and places in the Central Plains. */
import { plainsTiers, type TierRow } from '../../../../content/tables/contest/plains';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { Result } from '../../../../protocol/enums/result';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { HOUR, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { rankedPlayer } from '../../player/cards';
import { checkOpen } from '../../player/functions';
import { calendar } from '../calendar';
import { type Holder, placeBoard } from '../places';

export const plainsCalendar = calendar(weekly, [
  ['shut', 0],
  ['open', HOUR],
]);

interface Season {
  /** The tier. */
  level: number;
  /** Wins and opened chests count within the tier. */
  win: number;
  box: number[];
  offered: Holder[];
}

export const plainsSeason = (player: Player) =>
  player.doc('plainsSeason', (): Season => ({ level: 1, win: 0, box: [], offered: [] }), weekly);

/** What outlasts the seasons: the tier rewards that were taken, and the choice to skip fights. */
export const plainsCareer = (player: Player) =>
  player.doc('plainsCareer', () => ({ levelbox: [] as number[], skip: false }));

const PLACES = 120;

/** The strongest invented players fill the highest tier, the next ones that below it, and so on. */
export const tiers = plainsTiers.rows.map((row, _, all) => ({
  ...row,
  board: placeBoard({
    name: `plains${row.rank}`,
    cycle: weekly,
    size: PLACES,
    first: (all.length - row.rank) * PLACES,
  }),
}));

export type Tier = TierRow & Pick<(typeof tiers)[number], 'board'>;

export const tierAt = (level: number): Tier => tiers[level - 1] ?? refuse(Result.ParamError);

export const checkPlains = (player: Player): void => checkOpen(player, FuncModule.TYPE_中原擂台);

/** The player's season and tier; it refuses those who have not come so far. */
export function standingOf(player: Player) {
  checkPlains(player);
  const season = plainsSeason(player);
  return { season, tier: tierAt(season.level) };
}

export function fighterEntry(turn: Turn, { rank, code }: Holder) {
  const { playerCode, nickname, level, head, headFrame, serverId } = rankedPlayer(turn, code);
  return { playerCode, nickname, level, head, headFrame, serverId, rank };
}
