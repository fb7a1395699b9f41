/** Whom a player meets in the arena. */
import { AttrType } from '../../../../protocol/enums/hero';
import type { Member, Team } from '../../../battle/team';
import type { Player } from '../../../game/player';
import { armyOf } from '../../battle/army';
import { formationPower } from '../../hero/heroes';
import { RIVALS, rival, rivalCode, rivalOf } from '../../player/rivals';
import type { Place } from '../../social/ranking';

/** One opponent for each: at most this share of the player's power. */
const SHARES = [1.05, 0.85, 0.65];
/** Each is drawn from so many who fit. */
const CHOICE = 8;

interface Wishes {
  /** Who was just fought, so that a request that comes twice finds nobody the second time. */
  except?: string;
  onlyInvented?: boolean;
}

/** Invented players go by power, so that the strong rise fast. A real neighbour takes the place of the hardest. */
export function drawOpponents(player: Player, places: readonly Place[], { except, onlyInvented }: Wishes = {}) {
  const { turn } = player;
  const power = turn.reading(() => formationPower(armyOf(player)));
  const drawn: string[] = [];
  for (const share of SHARES) {
    let first = 0;
    while (first < RIVALS - CHOICE && rival(turn, first).power > share * power) first++;
    const fitting = Array.from({ length: CHOICE }, (_, index) => rivalCode(first + index));
    drawn.push(turn.random.pick(fitting.filter((code) => code !== except && !drawn.includes(code))));
  }
  const own = places.find(({ code }) => code === player.code)!;
  const neighbours = places
    .filter(({ code }) => code !== player.code && code !== except && !rivalOf(turn, code))
    .sort((a, b) => Math.abs(a.rank - own.rank) - Math.abs(b.rank - own.rank))
    .slice(0, CHOICE);
  if (neighbours.length > 0 && !onlyInvented) drawn[0] = turn.random.pick(neighbours).code;
  return drawn;
}

const attackOf = ({ values }: Member) => new Map(values).get(AttrType.ATTACK) ?? 1;

/** The team as a beginner cannot lose to it: it does no harm, and falls to a blow or two. */
export function harmless(team: Team, against: Team): Team {
  const weak = [
    [AttrType.LIFE, Math.max(...against.heroes.map(attackOf))],
    [AttrType.ATTACK, 1],
    [AttrType.SPEED, 1],
  ] as const;
  return { ...team, artifacts: [], heroes: team.heroes.map((hero) => ({ ...hero, values: weak })) };
}
