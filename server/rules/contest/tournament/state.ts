/** The tournament's week, and what is kept of it. */
import { KowLevel, KowState } from '../../../../protocol/enums/tournament';
import type { Player } from '../../../game/player';
import { DAY, HOUR, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { rivalCode } from '../../player/rivals';
import { calendar } from '../calendar';

const evening = (day: number) => day * DAY + 22 * HOUR;

export const GROUP_STAGE = { from: 12 * HOUR, to: evening(2) };

export const tournamentCalendar = calendar<KowState>(weekly, [
  [KowState.CLOSED, 0],
  [KowState.PREPARE, 8 * HOUR],
  [KowState.GROUP, GROUP_STAGE.from],
  [KowState.TOP8, GROUP_STAGE.to],
  [KowState.TOP4, evening(3)],
  [KowState.FINAL, evening(4)],
  [KowState.OVER, evening(5)],
]);

export interface Placed {
  code: string;
  level: KowLevel;
}

export interface Side {
  code: string;
  /** How many invented players have bet on it. */
  crowd: number;
  /** The codes of the real ones. */
  backers: string[];
}

export interface Match {
  /** From 1 to 7, round after round. */
  number: number;
  sides: [Side, Side];
  /** 1 or 2, and the battle code, once it is fought. */
  winner: number;
  record: string;
}

export interface Season {
  /** The state up to which all has happened. */
  state: KowState;
  /** The members of each group, the strongest first. */
  groups: string[][];
  /** What the challenges of real players have added to a member's score, or taken from it. */
  fought: Record<string, number>;
  /** The first of each group. */
  finalists: Placed[];
  matches: Match[];
}

/** As it is stored: requests take it from `seasonFor`. */
export const storedSeason = (turn: Turn) =>
  turn.doc(
    'tournament/season',
    (): Season => ({ state: KowState.CLOSED, groups: [], fought: {}, finalists: [], matches: [] }),
    weekly,
  );

/** The best four of the last final. Before the first they are the strongest of the invented players. */
export const kingsOf = (turn: Turn) =>
  turn.doc('tournament/kings', (): Placed[] =>
    [KowLevel.CHAMPION, KowLevel.FINAL, KowLevel.TOP4, KowLevel.TOP4].map((level, number) => ({
      code: rivalCode(number),
      level,
    })),
  );

interface Entry {
  /** From 1; 0 for a player who takes no part. */
  group: number;
  level: KowLevel;
  /** The codes of those who may be challenged. */
  offered: string[];
  /** The numbers of the matches that were bet on. */
  bets: number[];
}

/** A player's part in this season, which the red point can read without the season. */
export const entryOf = (player: Player) =>
  player.doc('tournamentEntry', (): Entry => ({ group: 0, level: KowLevel.NONE, offered: [], bets: [] }), weekly);

export const careerOf = (player: Player) =>
  player.doc('tournamentCareer', (): { best: KowLevel } => ({ best: KowLevel.NONE }));

export function noteLevel(turn: Turn, { code, level }: Placed): void {
  const player = turn.player(code);
  if (!player.exists) return;
  entryOf(player).level = level;
  const career = careerOf(player);
  if (career.best === KowLevel.NONE || level < career.best) career.best = level;
}
