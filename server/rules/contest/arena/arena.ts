/** Scores and places in the arena. A season is a week. */
import { parameters } from '../../../../content/tables/parameters';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { Deed, did } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { Random } from '../../../game/random';
import { daily, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { isOpen } from '../../player/functions';
import { RIVALS, type Rival, rivalNumber } from '../../player/rivals';
import { ranking } from '../../social/ranking';

interface Season {
  /** Has a score on the board. */
  entered: boolean;
  /** As the player last saw it, for those who may not read the board. */
  rank: number;
  /** The day on which they saw it without asking. */
  seenOn?: number;
  fights: number;
  /** The ids of the chests that were opened. */
  chests: number[];
  /** The codes of those who may be challenged. */
  offered: string[];
  skip: boolean;
}

export const seasonOf = (player: Player) =>
  player.doc(
    'arenaSeason',
    (): Season => ({ entered: false, rank: 0, fights: 0, chests: [], offered: [], skip: false }),
    weekly,
  );

interface Career {
  /** The least score that a season begins with. */
  opening: number;
  /** The score at the end of the last season that the player was in. */
  last?: number;
  /** Whether the guide's sure win is used up. */
  guided: boolean;
}

/** What outlasts the seasons. */
export const careerOf = (player: Player) =>
  player.doc('arenaCareer', (): Career => ({ opening: parameters.arenaInitialScore, guided: false }));

/** By so much an invented player's score is off on a day, either way. */
const FORM = 8;

/** From the initial score to 850 above it, by strength, and far apart at the top: the first places are for the strongest. */
function scoreOn(day: number, code: string): number {
  const strength = 1 - rivalNumber(code) / (RIVALS - 1);
  const form = new Random('arena', day, code).between(-FORM, FORM);
  return parameters.arenaInitialScore + Math.round(150 * strength + 450 * strength ** 3 + 250 * strength ** 40) + form;
}

/** Those of the day that was last asked for: every look at the board needs all thousand. */
let known = { day: 0, scores: new Map<string, number>() };

function inventedScore({ code }: Rival, turn: Turn): number {
  const day = turn.period(daily).number;
  if (known.day !== day) known = { day, scores: new Map() };
  let score = known.scores.get(code);
  if (score === undefined) known.scores.set(code, (score = scoreOn(day, code)));
  return score;
}

export const arenaBoard = ranking({ name: 'arena', cycle: weekly, invented: inventedScore });

/** This part of what the last season brought counts in the next, so that nobody has to begin anew each Monday. */
const CARRIED_OVER = 0.9;

function openingScore(player: Player): number {
  const { arenaInitialScore } = parameters;
  const { opening, last = opening } = careerOf(player);
  return Math.max(opening, arenaInitialScore + Math.round((last - arenaInitialScore) * CARRIED_OVER));
}

/** Puts the player on this season's board, once the arena is open to them. */
export function enterArena(player: Player): void {
  if (!isOpen(player, FuncModule.TYPE_竞技场) || seasonOf(player).entered) return;
  seasonOf(player).entered = true;
  arenaBoard.note(player.turn, player.code, openingScore(player));
}

/** Each day the others have a new score. */
export function learnRank(player: Player): void {
  const today = player.turn.period(daily).number;
  if (!isOpen(player, FuncModule.TYPE_竞技场) || seasonOf(player).seenOn === today) return;
  seasonOf(player).seenOn = today;
  noteRank(player, arenaRank(player));
}

/** At the end of a season. */
export function rememberScores(turn: Turn): void {
  for (const { code, score } of arenaBoard.realPlaces(turn)) careerOf(turn.player(code)).last = score;
}

/** 0 while the arena is closed to the player. */
export function arenaRank(player: Player): number {
  enterArena(player);
  return arenaBoard.seenBy(player, 0).my.rank;
}

/** The player learns their place. Only who has fought for it has reached it. */
export function noteRank(player: Player, rank: number): void {
  const season = seasonOf(player);
  season.rank = rank;
  if (season.fights > 0) did(player, Deed.reachArenaPlace, 1, rank);
}

const LOWEST_SCORE = 800;
/** Who has long passed the opponents gains next to nothing, so that the score tells strength, not patience. */
const GAIN = { even: 25, least: 1, most: 80 };
/** So much of a lead of the loser adds a point to the gain. */
const LEAD_PER_POINT = 12;

/** What a fight adds to the two scores. The loser gives half of what the winner gains. */
export function scoreChanges(winner: number, loser: number): [gain: number, loss: number] {
  const gain = Math.min(Math.max(GAIN.even + Math.round((loser - winner) / LEAD_PER_POINT), GAIN.least), GAIN.most);
  return [gain, Math.max(loser - Math.ceil(gain / 2), LOWEST_SCORE) - loser];
}
