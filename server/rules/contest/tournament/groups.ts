/** The tournament's groups: who is in them, and who stands where. */
import { parameters } from '../../../../content/tables/parameters';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { Result } from '../../../../protocol/enums/result';
import { KOW_GROUPS } from '../../../../protocol/enums/tournament';
import { Random } from '../../../game/random';
import { DAY, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { tries } from '../../battle/tries';
import { rankedPlayer } from '../../player/cards';
import { isOpen } from '../../player/functions';
import { realPlayers } from '../../player/playerIndex';
import { rivalCode, rivalOf } from '../../player/rivals';
import type { Place } from '../../social/ranking';
import { entryOf, GROUP_STAGE, type Season } from './state';

const GROUP_SIZE = 10;
const QUALIFIED = KOW_GROUPS * GROUP_SIZE;

/** Only a challenger's win changes scores: the winner's and the loser's by so much. */
export const SCORE = { opening: 100, gain: 10, loss: 3 };

/** The share of an invented member's tries that are made and won, from the strongest of a group to the weakest. */
const SUCCESS = { best: 0.7, worst: 0.3 };

export const groupTries = tries({
  name: 'tournamentTries',
  free: parameters.txdyScoreChallengeNumber,
  lack: Result.ArenaTimesLack,
});

function strongest(turn: Turn): string[] {
  const real = realPlayers(turn)
    .map(({ code }) => code)
    .filter((code) => turn.reading(() => isOpen(turn.player(code), FuncModule.TYPE_天下第一)));
  const invented = Array.from({ length: QUALIFIED }, (_, number) => rivalCode(number));
  return [...real, ...invented]
    .map((code) => rankedPlayer(turn, code))
    .sort((a, b) => b.power - a.power)
    .slice(0, QUALIFIED)
    .map(({ playerCode }) => playerCode);
}

/** Of every eight who are next in strength, lot puts one into each group. */
export function drawGroups(turn: Turn, season: Season): void {
  const random = new Random('tournament', turn.period(weekly).number);
  const codes = strongest(turn);
  const pots = Array.from({ length: GROUP_SIZE }, (_, pot) =>
    random.shuffled(codes.slice(pot * KOW_GROUPS, (pot + 1) * KOW_GROUPS)),
  );
  season.groups = Array.from({ length: KOW_GROUPS }, (_, index) => pots.map((pot) => pot[index]!));
  season.groups.forEach((members, index) => {
    for (const code of members) if (!rivalOf(turn, code)) entryOf(turn.player(code)).group = index + 1;
  });
}

/** Each day's tries are made at any time of the day that lies in the group stage. */
function inventedWins(turn: Turn, code: string, seat: number): number {
  const { number, start } = turn.period(weekly);
  const random = new Random('tournament', number, code);
  const success = SUCCESS.best - ((SUCCESS.best - SUCCESS.worst) * seat) / (GROUP_SIZE - 1);
  let wins = 0;
  for (let midnight = 0; midnight < GROUP_STAGE.to; midnight += DAY) {
    const [from, to] = [Math.max(midnight, GROUP_STAGE.from), Math.min(midnight + DAY, GROUP_STAGE.to)];
    for (let tried = 0; tried < parameters.txdyScoreChallengeNumber; tried++) {
      const time = start + random.between(from, to - 1);
      if (random.chance(success) && time <= turn.now) wins++;
    }
  }
  return wins;
}

/** The best score first, and of equals the stronger. Groups count from 1. */
export function standings(turn: Turn, season: Season, group: number): Place[] {
  return (season.groups[group - 1] ?? [])
    .map((code, seat) => {
      const wins = rivalOf(turn, code) ? inventedWins(turn, code, seat) : 0;
      return { code, score: SCORE.opening + wins * SCORE.gain + (season.fought[code] ?? 0) };
    })
    .sort((a, b) => b.score - a.score)
    .map((member, index) => ({ ...member, rank: index + 1 }));
}
