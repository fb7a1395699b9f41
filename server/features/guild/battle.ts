/** The battle between two guilds: its map, its challenges and its records. */
import { Goal } from '../../../content/tables/tasks';
import { FightType } from '../../../protocol/enums/fight';
import { FORT_STARS, GAIN_CHALLENGE, UnionWarState } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import {
  UnionWarChanllengeRequest,
  UnionWarDefenceLogRequest,
  UnionWarFortInfoRequest,
  UnionWarLogRequest,
  UnionWarRankRequest,
  UnionWarRequest,
  UnionWarVersusListRequest,
} from '../../../protocol/messages';
import { fightAtOnce } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { every } from '../../game/time/jobs';
import { MINUTE } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { type Aim, cardsOf, fortRow, levelsLeft, strengthAt, strike, teamsFor } from '../../rules/guild/battle/blows';
import { battleOf, sendChests, settleBattles } from '../../rules/guild/battle/course';
import { battleCalendar, fortTeam, muster, pairsNow } from '../../rules/guild/battle/muster';
import {
  type Battle,
  type Blow,
  blowsOn,
  fighterOf,
  gainOf,
  reversed,
  type Side,
  standings,
  starsOf,
  starsTaken,
  triesOf,
} from '../../rules/guild/battle/sides';
import { logLine } from '../../rules/guild/log';
import { guildFor } from '../../rules/guild/rights';
import { contestant, rankedPlayer } from '../../rules/player/cards';

const { NONE, WAR, SETTLE, BYE } = UnionWarState;
const LEADERS = 3;

// When the NONE phase ends, the chests go out first and then muster draws up the next battle,
// given the end of that phase. The end of SETTLE settles the battles; the end of another phase
// does nothing here.
battleCalendar.atEnd('guildBattle', (turn, { state, end }) => {
  if (state === NONE) {
    sendChests(turn);
    muster(turn, end);
  }
  if (state === SETTLE) settleBattles(turn);
});

// Fights of invented members are dear, so that a whole day of them should not fall on one request.
every(5 * MINUTE, (turn) => {
  // battleOf is called for its effect and the result is dropped. One call for a pair is enough,
  // since a battle holds both sides, so the loop takes the code of the first guild alone.
  if (battleCalendar.now(turn).state === WAR) for (const [{ code }] of pairsNow(turn)) battleOf(turn, code);
});

/**
 * Turns a missing battle into a refusal, so the handlers that use it can read both sides without a
 * check. The main view calls battleOf itself, because a guild without a battle still gets an
 * answer there.
 */
const battleFor = (player: Player): Battle =>
  battleOf(player.turn, guildFor(player).code) ?? refuse(Result.UnionWarNotIn);

/**
 * Stars are not stored with a side but summed from its blows on each call.
 */
const totalOf = ({ name, blows }: Side) => ({ name, star: starsOf(blows) });

/** Those that `own` attacks. */
const fortsOf = ({ own, foe }: Battle) => foe.forts.map((fort, index) => ({ ...fort, star: starsTaken(own, index) }));

answer(UnionWarRequest, ({ player, turn }) => {
  const battle = battleOf(turn, guildFor(player).code);
  const { state, end } = battleCalendar.now(turn);
  const endtime = end - turn.now;
  // NONE wins over BYE: between battles the answer is NONE whether or not a battle is found, and
  // BYE is left for a guild without one while others fight. The time sent is what remains of the
  // phase, not the moment of its end.
  if (state === NONE || !battle) return { state: state === NONE ? NONE : BYE, endtime };
  const { own, foe } = battle;
  // fortsOf shows the forts that `own` attacks, so the player's own forts come from the reversed
  // battle, with the stars that the foe has taken from them.
  return {
    state,
    endtime,
    buff: gainOf(own),
    times: triesOf(own, player.code),
    self: totalOf(own),
    oppo: totalOf(foe),
    top: standings(own)
      .slice(0, LEADERS)
      .map(({ rank, code }) => ({ rank, name: fighterOf(own, code)!.name })),
    selfForts: fortsOf(reversed(battle)),
    oppoForts: fortsOf(battle),
  };
});

/** A fort of either side with its heroes, and those who attack it. */
function fortIn(turn: Turn, battle: Battle, code: string) {
  // The code may belong to either side. If it is one of the player's own fighters, the battle is
  // turned round, so that `attack.own` are the attackers of that fort and `attack.foe` its
  // holders.
  const attack = fighterOf(battle.own, code) ? reversed(battle) : battle;
  const index = attack.foe.forts.findIndex((fort) => fort.code === code);
  // An unknown code gives index -1, which reads undefined and is refused, so callers get an index
  // of 0 or more.
  const fort = fortsOf(attack)[index] ?? refuse(Result.ParamError);
  return { attackers: attack.own, index, fort: { ...fort, heros: cardsOf(fortTeam(turn, code)) } };
}

answer(UnionWarFortInfoRequest, ({ req: { code }, player, turn }) => ({
  fort: fortIn(turn, battleFor(player), code).fort,
}));

answer(UnionWarDefenceLogRequest, ({ req: { code }, player, turn }) => {
  const { attackers, index, fort } = fortIn(turn, battleFor(player), code);
  // A blow without `seen` has nothing to show and drops out through the empty array.
  const records = blowsOn(attackers, index).flatMap(({ by, level, won, time, seen }) =>
    seen ? { ...seen, playerCode: by, nickname: fighterOf(attackers, by)!.name, level, success: won, date: time } : [],
  );
  // flatMap has built a new array, so reversing it in place leaves the blows of the side in their
  // order.
  return { fort, records: records.reverse() };
});

/**
 * The counts of a victory grow with the strength of the level: 50 at a strength of 1.25 is 62.5
 * and pays 63. The entries are copied, so the content table keeps its own counts.
 */
const spoils = (aim: Aim) =>
  fortRow(aim).winValue.map((one) => ({ ...one, count: Math.round(one.count * strengthAt(aim)) }));

answer(UnionWarChanllengeRequest, ({ req: { code, star: level }, player, turn }) => {
  const battle = battleFor(player);
  const { own, foe } = battle;
  // An unknown fort gives -1 here and is refused below, before the index is used to look up levels
  // or teams.
  const aim = { fort: foe.forts.findIndex((fort) => fort.code === code), level };
  if (battleCalendar.now(turn).state !== WAR) refuse(Result.UnionWarSettled);
  // Being in the guild is not enough: the player must be among the fighters of this battle.
  if (!fighterOf(own, player.code)) refuse(Result.UnionWarNotIn);
  if (triesOf(own, player.code) <= 0) refuse(Result.UnionWarTimesOut);
  if (aim.fort < 0 || level < GAIN_CHALLENGE || level > FORT_STARS) refuse(Result.ParamError);
  // The level is within range but no longer open at this fort. Stars that are gone have their own
  // refusal, while a closed gain challenge counts as a wrong parameter.
  if (!levelsLeft(own, aim.fort).includes(level))
    refuse(level === GAIN_CHALLENGE ? Result.ParamError : Result.UnionWarStarOut);

  const team = savedTeam(player);
  // The refusals all stand above the fight, because it pays out as it ends: spoils scaled by level
  // for a victory, the plain failValue for a defeat.
  const { won, playback, reply } = fightAtOnce(
    player,
    FightType.TYPE_联盟战,
    teamsFor(turn, battle, team, aim),
    (fought) => (fought.won ? spoils(aim) : fortRow(aim).failValue),
  );
  // The blow is recorded after the fight, with its result, and the score in the reply is the one
  // that strike has worked out.
  const blow = strike(turn, own, { ...aim, time: turn.now, by: player.code, won }, { team, playback });
  // One blow is counted by the same function as a whole side, so the stars in the reply agree with
  // the totals.
  const star = starsOf([blow]);
  // A lost fight still counts as a challenge. The stars are added as they are, which may be none,
  // and the last two goals need the highest star or a won gain challenge.
  did(player, Goal.challengeForts);
  did(player, Goal.takeStars, star);
  if (star === FORT_STARS) did(player, Goal.winHardChallenges);
  if (won && level === GAIN_CHALLENGE) did(player, Goal.raiseGain);
  return {
    ...reply,
    star,
    score: blow.score,
    fighterA: contestant(turn, player.code),
    fighterB: contestant(turn, code),
  };
});

answer(UnionWarVersusListRequest, ({ player, turn }) => {
  const { code } = guildFor(player);
  // Turns the player's own pair so that their guild stands as unionA, whichever place it was drawn
  // in; the search below relies on it.
  const all = pairsNow(turn).map(([one, other]) =>
    other.code === code ? { unionA: other, unionB: one } : { unionA: one, unionB: other },
  );
  const selfVersus = all.find(({ unionA }) => unionA.code === code);
  // The own pair is told apart by identity, which works because it was found in the same array.
  // Without one, selfVersus is undefined and the full list remains.
  return { selfVersus, versus: all.filter((pair) => pair !== selfVersus) };
});

/**
 * Each of the three sentences has four gaps, which logOf fills in this order: guild, attacker,
 * holder, score. The number of stars is written in directly, so it takes no gap.
 */
function sentenceOf({ level, won }: Blow): string {
  if (!won) return '%s的%s挑战%s的据点失败，获得%s战绩';
  return level === GAIN_CHALLENGE
    ? '%s的%s扫清了%s的据点废墟，增益提升1级，获得%s战绩'
    : `%s的%s战胜了%s，夺得${level}颗星，获得%s战绩`;
}

/**
 * Writes the blows of `own` alone; the caller passes the reversed battle for those of the foe.
 * `you` marks a line in which the reader attacked or was attacked.
 */
const logOf = ({ own, foe }: Battle, reader: Player, colour: string) =>
  own.blows.map((blow) => {
    const [attacker, holder] = [fighterOf(own, blow.by)!, foe.forts[blow.fort]!];
    return {
      time: blow.time,
      text: logLine(sentenceOf(blow), [own.name, attacker.name, holder.name, `${blow.score}`], colour),
      you: reader.code === attacker.code || reader.code === holder.code,
    };
  });

answer(UnionWarLogRequest, ({ player }) => {
  const battle = battleFor(player);
  const logs = [...logOf(battle, player, '#2f6fc0'), ...logOf(reversed(battle), player, '#c5301f')];
  // The sort is stable, so reversing first decides ties: own blows at 10 and 20 and a foe's at 20
  // come out as foe 20, own 20, own 10.
  return { logs: logs.reverse().sort((a, b) => b.time - a.time) };
});

answer(UnionWarRankRequest, ({ player, turn }) => {
  const rank = standings(battleFor(player).own).map((entry) => ({
    ...entry,
    playerInfo: rankedPlayer(turn, entry.code),
  }));
  // A player who is not in the standings gets their card without a rank.
  return { rank, my: rank.find(({ code }) => code === player.code) ?? { playerInfo: rankedPlayer(turn, player.code) } };
});
