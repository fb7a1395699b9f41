/** What happens from one state of the tournament to the next. */
import { placings } from '../../../../content/tables/contest/tournament';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { KowLevel, KowState } from '../../../../protocol/enums/tournament';
import type { Player } from '../../../game/player';
import type { Turn } from '../../../game/turn';
import { checkOpen } from '../../player/functions';
import { sendLetter } from '../../social/letters';
import { drawGroups, standings } from './groups';
import { fightRound, pairRound, roundIn } from './knockout';
import { kingsOf, noteLevel, type Season, storedSeason, tournamentCalendar } from './state';

const PLACINGS = ['冠军', '亚军', '四强', '八强'];

function closeGroups(turn: Turn, season: Season): void {
  season.finalists = season.groups.map((_, index) => {
    const placed = standings(turn, season, index + 1).map(({ code, rank }) => ({
      code,
      level: rank === 1 ? KowLevel.TOP8 : KowLevel.OUT,
    }));
    for (const member of placed) noteLevel(turn, member);
    return placed[0]!;
  });
}

function crown(turn: Turn, { finalists }: Season): void {
  const kings = finalists.filter(({ level }) => level <= KowLevel.TOP4).map((king) => ({ ...king }));
  kingsOf(turn).splice(0, Number.POSITIVE_INFINITY, ...kings.sort((a, b) => a.level - b.level));
  for (const { code, level } of finalists) {
    sendLetter(turn, code, {
      title: '天下第一赛季奖励',
      content: `恭喜道友在本届天下第一中荣获${PLACINGS[level - 1]}，请收下赛季奖励。`,
      goods: placings.rows.find(({ ranktype }) => ranktype === level)!.itemValue,
    });
  }
}

function enterNextState(turn: Turn, season: Season): void {
  const ending = roundIn(season.state);
  if (ending) fightRound(turn, season, ending);
  season.state = (season.state + 1) as KowState;
  if (season.state === KowState.PREPARE) drawGroups(turn, season);
  if (season.state === KowState.TOP8) closeGroups(turn, season);
  if (season.state === KowState.OVER) crown(turn, season);
  const beginning = roundIn(season.state);
  if (beginning) pairRound(turn, season, beginning);
}

/** Brings this week's season as far as a state. Nothing happens twice. */
export function seasonUpTo(turn: Turn, state: number): Season {
  const season = storedSeason(turn);
  while (season.state < Math.min(state, KowState.OVER)) enterNextState(turn, season);
  return season;
}

/** For a request. A world that opened in the middle of a week makes up for the beginning when it is first asked. */
export function seasonFor(player: Player): Season {
  checkOpen(player, FuncModule.TYPE_天下第一);
  return seasonUpTo(player.turn, tournamentCalendar.now(player.turn).state);
}

/** When the stage that is being played ends, else when the next group stage begins. */
export function nextTime(turn: Turn): number {
  const { state, end } = tournamentCalendar.now(turn);
  return state >= KowState.GROUP && state < KowState.OVER ? end : tournamentCalendar.next(turn, KowState.GROUP);
}
