/*
 * Runs the siege, in which chosen guards defend a front against the other players for one phase of
 * each round. Actions pass a check of phase and side, change the shared front and lengthen the
 * player's own cool-down. Those who have looked at the front become watchers, and a job that runs
 * every second pushes them one change for each time they ask. When the phase ends the ranks are
 * paid by mail, while the winners fetch their treasure themselves. The front is brought up to the
 * present before it is read, so results do not depend on anyone looking.
 */
import { SIEGE, SIEGE_PAY, siegeBands } from '../../../content/tables/contest/siege';
import { packages } from '../../../content/tables/goods/items';
import { diamonds } from '../../../content/tables/values';
import { FightType, FULL_LIFE } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { SiegeAction, SiegeState, SiegeTreasure } from '../../../protocol/enums/siege';
import {
  GuardChanllengeRequest,
  GuardChanllengeResetRequest,
  GuardInfoNotification,
  GuardOperateRequest,
  GuardRewardRequest,
  GuardSubRequest,
  GuardUIRequest,
} from '../../../protocol/messages';
import { fightAtOnce } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { Deed, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { every } from '../../game/time/jobs';
import { SECOND } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { damageEntry } from '../../rules/contest/damage';
import { type Front, siegeBoard } from '../../rules/contest/siege/front';
import { livingFront } from '../../rules/contest/siege/life';
import {
  chooseGuards,
  guardTeam,
  isGuard,
  roundOf,
  siegeCalendar,
  siegeRounds,
  siegeState,
} from '../../rules/contest/siege/round';
import { pay } from '../../rules/goods/goods';
import { rankedPlayer } from '../../rules/player/cards';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { mailRankRewards } from '../../rules/social/rankRewards';

const FUNCTION = FuncModule.TYPE_守卫洛阳;
const LISTED = 20;
const { INSPIRE, TREATMENT, RESCUE, RAID, ATTACK } = SiegeAction;

/** Whose each action is, what it adds to its cool-down, and below how much of that it is allowed; in seconds. */
const ACTIONS = {
  [INSPIRE]: { ofGuards: false, adds: SIEGE.inspirecd, below: 1 },
  [TREATMENT]: { ofGuards: true, adds: SIEGE.treatmentcd, below: 1 },
  [RESCUE]: { ofGuards: true, adds: SIEGE.rescuecd, below: 1 },
  [RAID]: { ofGuards: true, adds: SIEGE.raidcd, below: 1 },
  [ATTACK]: { ofGuards: false, adds: SIEGE.assaultcd, below: SIEGE.assaultcdmax },
};

/**
 * `operCd` is indexed by action and holds the time at which each is wholly ready; 0 lies in the
 * past and so means ready. Cool-downs and both marks start afresh with each round.
 */
const partOf = (player: Player) =>
  player.doc(
    'siege',
    () => ({ operCd: Object.values(SiegeAction).map(() => 0), looked: false, rewarded: false }),
    siegeRounds,
  );

/** For each the version of the front that they know, and whether they have asked for the next. */
const watchersOf = (turn: Turn) =>
  turn.doc('siege/watchers', (): Record<string, { knows: number; waits: boolean }> => ({}), siegeRounds);

const isRunning = (turn: Turn) => siegeCalendar.now(turn).state === SiegeState.RUNNING;

/** What all see alike is worked out once; the function that is returned adds a player's own place. */
function infoOf(turn: Turn, { state, lifeLeft }: Front) {
  // `being` is the gate under attack and `life` what its guard has left. Guards before it have
  // fallen and those after it are untouched. When the last one falls `being` stays there with a
  // life of 0, which is why being alive needs both conditions.
  const { being, inspire, life } = state;
  const places = siegeBoard(turn, being).places();
  const shared = {
    guards: roundOf(turn).guards.map(({ code }, gate) => ({
      playerInfo: rankedPlayer(turn, code),
      alive: gate >= being && life > 0,
    })),
    being,
    hp: Math.ceil(lifeLeft() * FULL_LIFE),
    inspire,
    rank: places.slice(0, LISTED).map((place) => damageEntry(turn, place)),
  };
  return (code: string) => {
    // The search covers all places, so a player beyond the listed 20 still sees their own; one who
    // has done no damage to this guard has none.
    const own = places.find((place) => place.code === code);
    return { ...shared, my: own && { rank: own.rank, damage: own.damage } };
  };
}

function mayOpenTreasure(player: Player): boolean {
  const { turn, code } = player;
  // The result that counts as a victory depends on the side: guards win if the front was held,
  // everybody else if it was taken.
  const won = isGuard(turn, code) ? SiegeState.HELD : SiegeState.TAKEN;
  // The `rewarded` mark is new in each period, so without this comparison the result of an earlier
  // round could pay again.
  const wasFought = roundOf(turn).number === turn.period(siegeRounds).number;
  return wasFought && siegeState(turn) === won && !partOf(player).rewarded;
}

/** The front, for a player whose side has this action, while a guard still stands. */
function frontFor(player: Player, action: SiegeAction): Front {
  const { turn, code } = player;
  checkOpen(player, FUNCTION);
  if (!isRunning(turn)) refuse(Result.GuardCantOperate);
  // This comes before the question whether the front is taken, because catching up with the time
  // that has passed may fell the last guard.
  const front = livingFront(turn);
  if (roundOf(turn).taken || isGuard(turn, code) !== ACTIONS[action].ofGuards) refuse(Result.GuardCantOperate);
  return front;
}

/** Returns when the action is wholly ready again. */
function coolDown(player: Player, action: SiegeAction): number {
  const { adds, below } = ACTIONS[action];
  const { operCd } = partOf(player);
  // A time that has gone by counts as nothing left, not as credit.
  const left = Math.max(operCd[action]! - player.turn.now, 0);
  // Where `below` is 1 the action must be ready to within a second. Attack has a higher limit and
  // can be repeated while its cool-down is still running.
  if (left >= below * SECOND) refuse(Result.GuardCantOperate);
  // The new cool-down is put on top of the rest. If an action added 30 seconds and were allowed
  // below 60, a rest of 45 would pass and grow to 75, and the next would have to wait until less
  // than 60 were left.
  return (operCd[action] = player.turn.now + left + adds * SECOND);
}

answer(GuardUIRequest, ({ player, turn }) => {
  checkOpen(player, FUNCTION);
  const { state, end: endtime } = siegeCalendar.now(turn);
  const { operCd } = partOf(player);
  // No front is touched between sieges, so the reply carries empty information.
  if (state === SiegeState.VACANT) return { state, endtime, operCd, info: {} };
  const front = livingFront(turn);
  if (state === SiegeState.RUNNING) {
    // This reply shows the current version, so the first push waits for a later one.
    watchersOf(turn)[player.code] = { knows: front.state.version, waits: true };
    partOf(player).looked = true;
  }
  const info = infoOf(turn, front)(player.code);
  // The calendar knows only the phase; `siegeState` also tells who has won.
  return { state: siegeState(turn), endtime, operCd, info, reward: mayOpenTreasure(player) };
});

answer(GuardSubRequest, ({ player, turn }) => {
  const watcher = watchersOf(turn)[player.code];
  // Only those who have asked for the state in this round are watchers; from others the request
  // changes nothing.
  if (watcher) watcher.waits = true;
  return {};
});

// A push, or the request for the next, may have been lost with the line.
onDeed(Deed.enter, ({ turn, code }) => {
  const watchers = watchersOf(turn);
  // With -1 as the known version, the next tick sends the current state even if they have seen it
  // before.
  if (watchers[code]) watchers[code] = { knows: -1, waits: true };
});

every(SECOND, (turn) => {
  // The cheap questions come first: the front is fetched only if someone waits, and the shared
  // information is built only if one of them is behind.
  if (!isRunning(turn)) return;
  const watchers = watchersOf(turn);
  // Watchers who are offline keep their entry and are passed over.
  const waiting = turn.online.filter((code) => watchers[code]?.waits);
  if (waiting.length === 0) return;
  const front = livingFront(turn);
  const { version } = front.state;
  const behind = waiting.filter((code) => watchers[code]!.knows !== version);
  if (behind.length === 0) return;
  const infoFor = infoOf(turn, front);
  for (const code of behind) {
    // Waiting ends with the push, so a client gets no second one until it asks again. Changes in
    // between are merged into the next push.
    watchers[code] = { knows: version, waits: false };
    turn.push([code], GuardInfoNotification, { info: infoFor(code) });
  }
});

answer(GuardOperateRequest, ({ req: { operation }, player }) => {
  // Attack is left out because it has a request of its own; that number is refused here like an
  // unknown one.
  const action = [INSPIRE, TREATMENT, RESCUE, RAID].find((one) => one === operation) ?? refuse(Result.ParamError);
  frontFor(player, action).support(action);
  return { operation, operCd: coolDown(player, action) };
});

answer(GuardChanllengeRequest, ({ player, turn }) => {
  // `lifeLeft` and `strike` are called without their object here, so they must not rely on `this`.
  const { state, lifeLeft, strike } = frontFor(player, ATTACK);
  const operCd = coolDown(player, ATTACK);
  // The guard at the current gate fights with the share of life that is left, so each attack goes
  // on where the earlier ones ended.
  const teams = { left: savedTeam(player), right: guardTeam(turn, state.being, lifeLeft()) };
  // An attack earns the same pay whether it is won or lost.
  const { won, outcome, reply } = fightAtOnce(player, FightType.TYPE_保卫洛阳, teams, () => SIEGE_PAY.attack);
  // A guard who was seen to fall stays down, whatever the sums have rounded.
  return { ...reply, operCd, damage: strike(player.code, won ? state.life : outcome.damage) };
});

answer(GuardChanllengeResetRequest, ({ player, turn }) => {
  // Called for its checks alone: a reset is refused to guards, outside the fighting and after the
  // last fall.
  frontFor(player, ATTACK);
  const { operCd } = partOf(player);
  // Nothing is cooling down, so nothing is sold.
  if (operCd[ATTACK]! <= turn.now) refuse(Result.GuardCantOperate);
  pay(player, [diamonds(SIEGE.assaultreset)]);
  // Ready from this moment: the next attack finds nothing left and starts from zero.
  return { operCd: (operCd[ATTACK] = turn.now) };
});

answer(GuardRewardRequest, ({ player, turn, grant }) => {
  checkOpen(player, FUNCTION);
  if (!mayOpenTreasure(player)) refuse(Result.GuardCantOperate);
  // The mark also puts out the treasure's red dot, which asks the same question as this request.
  partOf(player).rewarded = true;
  const treasure = isGuard(turn, player.code) ? SiegeTreasure.GUARDS : SiegeTreasure.ATTACKERS;
  return { rewards: grant(packages.find(treasure)!.itemValue) };
});

siegeCalendar.atEnd('siege', (turn, { state, season }) => {
  // The end of the vacant phase is the start of the next round, so the guards are chosen for the
  // number after the season that ends.
  if (state === SiegeState.VACANT) chooseGuards(turn, season.number + 1);
  if (state !== SiegeState.RUNNING) return;
  // The call lets the front live through the rest of the phase, so the board below is complete
  // even if nobody has looked.
  livingFront(turn);
  // Ranks count the damage done to all guards together, not that to the last one.
  mailRankRewards(turn, '保卫仙界', siegeBoard(turn, 'all').places(), siegeBands.rows);
});

// Lit until the player looks in during the fighting; a look in another phase does not count.
redPoint(
  RedPointId.上古战场_保卫仙界,
  (player) => isOpen(player, FUNCTION) && isRunning(player.turn) && !partOf(player).looked,
);
redPoint(RedPointId.上古战场_保卫仙界奖励, (player) => isOpen(player, FUNCTION) && mayOpenTreasure(player));
