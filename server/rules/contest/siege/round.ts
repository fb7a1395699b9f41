/** A round of the siege: its times, and who guards the city in it. */
import { SIEGE, SIEGE_PAY } from '../../../../content/tables/contest/siege';
import { AttrType } from '../../../../protocol/enums/hero';
import { SiegeState } from '../../../../protocol/enums/siege';
import { defendingTeam } from '../../../battle/road/teams';
import type { Team } from '../../../battle/team';
import { DAY, days } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { rivalOf } from '../../player/rivals';
import { sendLetter } from '../../social/letters';
import { powerRanks } from '../../social/serverRanks';
import { calendar } from '../calendar';

export const GATES = ['外城', '内城', '皇城'];
export const [OPENS, CLOSES] = [SIEGE.opentime * DAY, SIEGE.endtime * DAY];

export const siegeRounds = days(3);

export const siegeCalendar = calendar<SiegeState | 'over'>(siegeRounds, [
  [SiegeState.CHOSEN, 0],
  [SiegeState.RUNNING, OPENS],
  ['over', CLOSES],
  [SiegeState.VACANT, CLOSES + DAY],
]);

/** The latest round that has its guards. It changes twice in three days, so red points may read it. */
export const roundOf = (turn: Turn) =>
  turn.doc('siege/round', () => ({ number: -1, guards: [] as { code: string; fullLife: number }[], taken: false }));

/** A guard fights with the team of the hour of the choice. */
const postOf = (turn: Turn, gate: number) => turn.doc(`siege/post/${gate}`, (): { team?: Team } => ({}));

export const isGuard = (turn: Turn, code: string): boolean => roundOf(turn).guards.some((one) => one.code === code);

export function siegeState(turn: Turn): SiegeState {
  const { state } = siegeCalendar.now(turn);
  if (state !== 'over') return state;
  return roundOf(turn).taken ? SiegeState.TAKEN : SiegeState.HELD;
}

function fortified(team: Team): Team {
  const heroes = team.heroes.map((hero) => ({
    ...hero,
    bossLife: Math.round(new Map(hero.values).get(AttrType.LIFE)! * SIEGE.hpmultiple),
  }));
  return { ...team, heroes };
}

/** The first three by power, of whom the strongest holds the palace. Nothing happens if the round has its guards. */
export function chooseGuards(turn: Turn, number: number): void {
  const round = roundOf(turn);
  if (round.number >= number) return;
  const chosen = powerRanks.board.places(turn).slice(0, GATES.length).reverse();
  const guards = chosen.map(({ code }, gate) => {
    const team = (postOf(turn, gate).team = fortified(defendingTeam(turn, code)));
    const content = `道友位列战力榜前三，当选本轮保卫仙界的${GATES[gate]}守将，请收下守将俸禄。`;
    if (!rivalOf(turn, code)) sendLetter(turn, code, { title: '当选仙界守将', content, goods: SIEGE_PAY.guard });
    return { code, fullLife: team.heroes.reduce((sum, { bossLife = 0 }) => sum + bossLife, 0) };
  });
  Object.assign(round, { number, guards, taken: false });
}

/** The team at a gate, with the part of its life that the siege has left it. */
export function guardTeam(turn: Turn, gate: number, life: number): Team {
  const team = postOf(turn, gate).team!;
  return { ...team, heroes: team.heroes.map((hero) => ({ ...hero, life })) };
}
