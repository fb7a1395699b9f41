/** What invented members do in a battle, from seed and clock. */
import { parameters } from '../../../../content/tables/parameters';
import { FightResult, FightType } from '../../../../protocol/enums/fight';
import { GAIN_CHALLENGE } from '../../../../protocol/enums/guild';
import { AttrType } from '../../../../protocol/enums/hero';
import { playbackOf } from '../../../battle/playback';
import { roundsOf } from '../../../battle/road/fight';
import { defendingTeam } from '../../../battle/road/teams';
import { simulate } from '../../../battle/simulate';
import { Random } from '../../../game/random';
import { DAY } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { rivalOf } from '../../player/rivals';
import { type Habit, inventedMoments } from '../life';
import { type Aim, gainFactor, levelsLeft, strengthAt, strike, teamsFor } from './blows';
import { battleRounds, WAR_HOURS, WAR_LENGTH } from './muster';
import type { Battle, Fighter, Side } from './sides';

/** Not all come, so that a player who looks in late still finds stars to take. */
const ATTACKING: Habit = { name: 'fort', times: parameters.unionBattleChallengeNumber, chance: 0.55, hours: WAR_HOURS };
/** They also try enemies who are this much stronger. */
const DARING = 1.1;
/** How sharply the odds follow the two powers. */
const STEEPNESS = 8;

const edgeOver = ({ own, foe }: Battle, { power }: Fighter, aim: Aim) =>
  (power * gainFactor(own, AttrType.ATTACK_RATE)) / (foe.forts[aim.fort]!.power * strengthAt(aim));

/** Anything within reach; without that, the easiest there is. */
function choose(battle: Battle, fighter: Fighter, random: Random): Aim | undefined {
  const aims = battle.foe.forts.flatMap((_, fort) => levelsLeft(battle.own, fort).map((level) => ({ fort, level })));
  const reachable = aims.filter((aim) => edgeOver(battle, fighter, aim) * DARING >= 1);
  if (reachable.length > 0) return random.pick(reachable);
  return aims.findLast(({ level }) => level === 1 || level === GAIN_CHALLENGE);
}

/**
 * Fights are played out only where somebody can look into them: a real player takes part, and the battle is not one
 * that a stopped server makes up for when the next has begun already.
 */
const isWatched = (turn: Turn, { own, foe }: Battle) =>
  turn.present < turn.period(battleRounds).end &&
  [...own.fighters, ...foe.fighters].some(({ code }) => !rivalOf(turn, code));

function attack(turn: Turn, battle: Battle, fighter: Fighter, time: number, random: Random): void {
  const aim = choose(battle, fighter, random);
  if (!aim) return;
  const made = { ...aim, time, by: fighter.code };
  if (!isWatched(turn, battle)) {
    const odds = edgeOver(battle, fighter, aim) ** STEEPNESS;
    strike(turn, battle.own, { ...made, won: random.chance(odds / (1 + odds)) });
    return;
  }
  const type = FightType.TYPE_联盟战;
  const team = defendingTeam(turn, fighter.code);
  const fight = { ...teamsFor(turn, battle, team, aim), seed: random.below(2 ** 32), rounds: roundsOf(type) };
  const outcome = simulate(fight);
  const playback = playbackOf(fight, outcome, { type, code: `${fighter.code}-${type}-${time}`, now: time });
  strike(turn, battle.own, { ...made, won: outcome.result === FightResult.WIN }, { team, playback });
}

/** Brings the attacks of one side up to now. */
export function fightOn(turn: Turn, battle: Battle): void {
  const { own } = battle;
  const to = Math.min(turn.now, own.start + WAR_LENGTH);
  const members = own.fighters.map((fighter) => ({ ...fighter, joined: own.start }));
  for (const { member, time, random } of inventedMoments(turn, members, ATTACKING, { from: own.until, to })) {
    attack(turn, battle, member, time, random);
    own.until = time;
  }
}

/** Each comes for a chest at some time within a day of the battle's end. */
export function openChests(turn: Turn, side: Side): void {
  for (const { code } of side.chests.length > 0 ? side.fighters : []) {
    if (!rivalOf(turn, code) || side.chests.some(({ opener }) => opener === code)) continue;
    const random = new Random('battle chest', side.start, code);
    if (turn.now < side.start + WAR_LENGTH + random.below(DAY)) continue;
    random.pick(side.chests.filter(({ opener }) => !opener)).opener = code;
  }
}
