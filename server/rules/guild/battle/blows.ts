/** A challenge of a fort, whoever makes it. */
import { type FortRow, forts, gains } from '../../../../content/tables/guild/battle';
import { parameters } from '../../../../content/tables/parameters';
import { WHOLE } from '../../../../content/tables/recipes/recipe';
import { Goal } from '../../../../content/tables/tasks';
import { FORT_STARS, GAIN_CHALLENGE } from '../../../../protocol/enums/guild';
import { AttrType } from '../../../../protocol/enums/hero';
import type { Teams } from '../../../battle/road/fight';
import { pin, type Report } from '../../../battle/road/reports';
import { powerOf, type Team } from '../../../battle/team';
import type { Turn } from '../../../game/turn';
import { fortTeam } from './muster';
import { type Battle, type Blow, type Card, gainOf, noteFeat, type Side, starsOf, starsTaken } from './sides';

export type Aim = Pick<Blow, 'fort' | 'level'>;

/** The attributes that a difficulty lowers, each with the rate of the gain table that raises it. */
const RATES: Partial<Record<AttrType, AttrType>> = {
  [AttrType.LIFE]: AttrType.LIFE_RATE,
  [AttrType.ATTACK]: AttrType.ATTACK_RATE,
  [AttrType.DEFENCE]: AttrType.DEFENCE_RATE,
};

export const fortRow = ({ fort }: Aim): FortRow => forts.rows[fort]!;

/** How much of its strength the fort's team has. A ruin is held as at the lowest difficulty. */
export const strengthAt = (aim: Aim): number => 1 + fortRow(aim).difficulty1[Math.max(aim.level - 1, 0)]! / WHOLE;

/** By how much the gain level multiplies. */
export function gainFactor(side: Side, rate: AttrType): number {
  const { attributeValue } = gains.rows[gainOf(side)]!;
  return 1 + attributeValue.find(({ type }) => type === rate)!.count / WHOLE;
}

/** The levels at which a fort can be challenged now, the lowest first. */
export function levelsLeft(attackers: Side, fort: number): number[] {
  const left = FORT_STARS - starsTaken(attackers, fort);
  if (left > 0) return Array.from({ length: left }, (_, index) => index + 1);
  return gainOf(attackers) < parameters.unionBattleBuffLevel ? [GAIN_CHALLENGE] : [];
}

const scaled = (team: Team, factorOf: (rate: AttrType) => number): Team => ({
  ...team,
  heroes: team.heroes.map((hero) => ({
    ...hero,
    values: hero.values.map(([type, value]) => [type, RATES[type] ? Math.round(value * factorOf(RATES[type])) : value]),
  })),
});

export const teamsFor = (turn: Turn, { own, foe }: Battle, attacker: Team, aim: Aim): Teams => ({
  left: scaled(attacker, (rate) => gainFactor(own, rate)),
  right: scaled(fortTeam(turn, foe.forts[aim.fort]!.code), () => strengthAt(aim)),
});

export const cardsOf = ({ heroes }: Team): Card[] =>
  heroes.map(({ code, dataId, star, level }) => ({ code, dataId, star, level }));

/** Counts a challenge. Its report is kept until the guild's next battle has come as far. */
export function strike(
  turn: Turn,
  own: Side,
  made: Omit<Blow, 'score' | 'seen'>,
  fought?: { team: Team; playback: Report },
): Blow {
  const { starreward, starrewardfail } = fortRow(made);
  const blow: Blow = { ...made, score: (made.won ? starreward : starrewardfail).at(made.level - 1)! };
  if (fought) {
    const record = pin(turn, `guildBattle/${own.code}/${own.blows.length}`, fought.playback);
    blow.seen = { record, power: powerOf(fought.team), heros: cardsOf(fought.team) };
  }
  own.blows.push(blow);
  const stars = starsOf([blow]);
  noteFeat(turn, own, Goal.guildStars, stars);
  if (stars > 0 && starsTaken(own, blow.fort) === FORT_STARS) noteFeat(turn, own, Goal.guildRuins);
  return blow;
}
