/** The three rounds of the groups' firsts, which the server fights by itself, and the bets on them. */
import { bets } from '../../../../content/tables/contest/tournament';
import { FightResult, FightType } from '../../../../protocol/enums/fight';
import { betTypeOf, KowLevel, KowState } from '../../../../protocol/enums/tournament';
import { playbackOf } from '../../../battle/playback';
import { roundsOf } from '../../../battle/road/fight';
import { pin } from '../../../battle/road/reports';
import { defendingTeam } from '../../../battle/road/teams';
import { simulate } from '../../../battle/simulate';
import { Random } from '../../../game/random';
import { weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { rankedPlayer } from '../../player/cards';
import { sendLetter } from '../../social/letters';
import { type Match, noteLevel, type Season, type Side } from './state';

export interface Round {
  state: KowState;
  name: string;
  /** Of those who play it, and of those who win it. */
  level: KowLevel;
  winners: KowLevel;
  /** Each match with the groups from which its two players come. */
  matches: readonly (readonly [number: number, first: readonly number[], second: readonly number[]])[];
}

export const ROUNDS: readonly Round[] = [
  {
    state: KowState.TOP8,
    name: '8强赛',
    level: KowLevel.TOP8,
    winners: KowLevel.TOP4,
    matches: [
      [1, [1], [2]],
      [2, [3], [4]],
      [3, [5], [6]],
      [4, [7], [8]],
    ],
  },
  {
    state: KowState.TOP4,
    name: '4强赛',
    level: KowLevel.TOP4,
    winners: KowLevel.FINAL,
    matches: [
      [5, [1, 2], [5, 6]],
      [6, [3, 4], [7, 8]],
    ],
  },
  {
    state: KowState.FINAL,
    name: '决赛',
    level: KowLevel.FINAL,
    winners: KowLevel.CHAMPION,
    matches: [[7, [1, 2, 5, 6], [3, 4, 7, 8]]],
  },
];

export const roundIn = (state: KowState): Round | undefined => ROUNDS.find((round) => round.state === state);

export const betOn = ({ number }: Match) => bets.rows.find(({ type }) => type === betTypeOf(number))!;

/** So many invented players bet on a match. They favour the stronger side by far. */
const CROWD = { least: 120, most: 360, favour: 6 };

export function pairRound(turn: Turn, season: Season, { level, matches }: Round): void {
  const survivorOf = (groups: readonly number[]) =>
    season.finalists.find((finalist, index) => finalist.level === level && groups.includes(index + 1))!.code;

  for (const [number, first, second] of matches) {
    const [left, right] = [survivorOf(first), survivorOf(second)];
    const odds = (rankedPlayer(turn, right).power / rankedPlayer(turn, left).power) ** CROWD.favour;
    const random = new Random('tournament crowd', turn.period(weekly).number, number);
    const side = (code: string, share: number): Side => ({
      code,
      crowd: Math.round(share * random.between(CROWD.least, CROWD.most)),
      backers: [],
    });
    const sides: Match['sides'] = [side(left, 1 / (1 + odds)), side(right, odds / (1 + odds))];
    season.matches.push({ number, sides, winner: 0, record: '' });
  }
}

function fightMatch(turn: Turn, match: Match): void {
  const type = FightType.TYPE_天下第一;
  const code = `tournament${turn.period(weekly).number}-${type}-${match.number}`;
  const [left, right] = [defendingTeam(turn, match.sides[0].code), defendingTeam(turn, match.sides[1].code)];
  const battle = { left, right, seed: code, rounds: roundsOf(type) };
  const report = playbackOf(battle, simulate(battle), { type, code, now: turn.now });
  match.winner = report.result === FightResult.WIN ? 1 : 2;
  match.record = pin(turn, `tournament/match/${match.number}`, report);
}

function settleBets(turn: Turn, match: Match, round: Round): void {
  match.sides.forEach(({ code, backers }, index) => {
    const backed = `道友在天下第一${round.name}中支持的${rankedPlayer(turn, code).nickname}`;
    const letter =
      index + 1 === match.winner
        ? { title: '天下第一竞猜奖励', content: `${backed}获胜了，请收下竞猜奖励。`, goods: betOn(match).itemValue }
        : { title: '天下第一竞猜结果', content: `${backed}惜败，愿道友下次好运。` };
    for (const backer of backers) sendLetter(turn, backer, letter);
  });
}

export function fightRound(turn: Turn, season: Season, round: Round): void {
  for (const match of season.matches.filter(({ record }) => !record)) {
    fightMatch(turn, match);
    settleBets(turn, match, round);
    const winner = season.finalists.find(({ code }) => code === match.sides[match.winner - 1]!.code)!;
    winner.level = round.winners;
    noteLevel(turn, winner);
  }
}
