/*
 * Deals missions, sends heroes out on them and pays their rewards. The board lasts from day to
 * day, while the record of dealing and refreshing starts anew each day. A mission enters the board
 * through deal, is accepted by a dispatch that sets its end and its heroes, and leaves through
 * collect, whether its time ran out or was bought off. Only then are its heroes at home again.
 */
import { MISSION_PRIVILEGES } from '../../../content/tables/activity/recharge/privileges';
import { type MissionRow, missions } from '../../../content/tables/campaign/missions';
import { heroData } from '../../../content/tables/hero/heroData';
import { summed } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { ALL_MISSIONS, PARTY_SIZE } from '../../../protocol/enums/mission';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  BanditBonusReceiveRequest,
  BanditProgressAcquireRequest,
  BanditTaskDeliverRequest,
  BanditTaskSpeedUpRequest,
  BanditUpdateRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { daily, HOUR, SECOND } from '../../game/time/periods';
import { intelBandOf } from '../../rules/campaign/campaign';
import { grant, lacking, owned } from '../../rules/goods/goods';
import { heroRecords } from '../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { hasPrivilege } from '../../rules/player/privileges';

/**
 * Accepted missions are not counted in this, so a list may be longer.
 */
const DEALT = 6;
const FREE_REFRESHES = 2;

interface Mission {
  /**
   * The id of a row in the missions table, which also identifies the mission on its board.
   */
  id: number;
  /** When it ends; 0 until it is accepted. */
  time: number;
  /**
   * Codes of the heroes sent, empty until the mission is accepted. They stay bound after its end
   * until the reward is collected.
   */
  heroes: string[];
}

const boardOf = (player: Player) => player.doc('missions', () => ({ tasks: [] as Mission[], deals: 0 }));
/**
 * Replaced by a new record each day, which is how the refreshes come back and the next list
 * becomes due.
 */
const todayOf = (player: Player) => player.doc('missionsToday', () => ({ isDealt: false, refreshes: 0 }), daily);

const privilegesHeld = (player: Player) => MISSION_PRIVILEGES.filter(({ id }) => hasPrivilege(player, id));
/**
 * Takes the refreshes already used from the base of two and adds those of each privilege held:
 * with none held and one used, 1 is left.
 */
const freeRefreshes = (player: Player) =>
  privilegesHeld(player).reduce((left, { refreshes }) => left + refreshes, FREE_REFRESHES - todayOf(player).refreshes);

/**
 * Each request of the missions comes through here, so none reaches the board while the function is
 * closed.
 */
function opened(player: Player) {
  checkOpen(player, FuncModule.TYPE_剿匪);
  return boardOf(player);
}

/**
 * Relies on each id on a board having its row: taking a row out of the table would break boards
 * that still name it.
 */
const rowOf = ({ id }: Mission) => missions.find(id)!;
const heroesOut = (player: Player) => boardOf(player).tasks.flatMap(({ heroes }) => heroes);

/** The screen counts whole seconds, and offers the rewards as soon as it reads none. */
const isFinished = ({ turn }: Player, { time }: Mission) => time > 0 && turn.reached(time - SECOND);

/**
 * One hero with enough stars will do, and he need not be of a wanted camp. A negative camp is met
 * by anyone. For [4, 1, -1] a single hero of camp 1 with four stars is enough, while an empty
 * party fails at the star.
 */
const meets = (heroes: readonly Hero[], { parameter: [star, ...camps] }: MissionRow) =>
  heroes.some((hero) => hero.star >= star) &&
  camps.every((camp) => camp < 0 || heroes.some(({ dataId }) => heroData.find(dataId)?.power === camp));

/**
 * New missions take the places of those not accepted; requests name a mission by its row, so no row comes twice.
 * Whichever of the very first a beginner is shown, the heroes at hand can do it. Returns how many were dealt.
 */
function deal(player: Player): number {
  const board = boardOf(player);
  const kept = board.tasks.filter(({ time }) => time > 0);
  // Compares the count from before the increase, so this is true for a player's first deal only.
  const isFirst = board.deals++ === 0;
  let rows = missions.rows.filter(
    (row) => !kept.some(({ id }) => id === row.id) && (!isFirst || meets(player.roster.heroes, row)),
  );
  // Each privilege held promises a least quality for one place: the first privilege for the first
  // mission drawn, and so on.
  const promised = privilegesHeld(player).map(({ quality }) => quality);
  const dealt: Mission[] = [];
  while (dealt.length < DEALT && rows.length > 0) {
    // Places without a promise accept any quality. Where no remaining row is good enough, the draw
    // falls back to all that remain.
    const fine = rows.filter(({ quality }) => quality >= (promised[dealt.length] ?? 0));
    const { id } = player.turn.random.weighted(fine.length > 0 ? fine : rows);
    // Taking out the drawn row prevents a second copy, and also ends the loop when the table has
    // fewer rows than places.
    rows = rows.filter((row) => row.id !== id);
    dealt.push({ id, time: 0, heroes: [] });
  }
  // Rebuilding the list shifts the places, so an index from an older list may now mean another
  // mission.
  board.tasks = [...kept, ...dealt];
  todayOf(player).isDealt = true;
  return dealt.length;
}

function listOf(player: Player) {
  // The first price of a refresh is the ticket, so refreshtimes tells how many of them the player
  // owns.
  const ticket = intelBandOf(player).costValueFirst;
  return {
    refreshfree: freeRefreshes(player),
    refreshtimes: owned(player, ticket.type, ticket.id),
    tasks: boardOf(player).tasks.map(({ id, time }) => ({ id, time })),
  };
}

/**
 * Expects the very objects from the board, since they are removed by identity. With a mission go
 * its heroes' ties, as heroesOut reads only the board.
 */
function collect(player: Player, done: readonly Mission[]) {
  const board = boardOf(player);
  board.tasks = board.tasks.filter((task) => !done.includes(task));
  did(player, Deed.finishMissions, done.length);
  return { rewards: grant(player, summed(done.flatMap((task) => rowOf(task).rewardValue))) };
}

// The day's missions are dealt when they are asked for, so a place in the list means what the player saw last.
answer(BanditProgressAcquireRequest, ({ player }) => {
  opened(player);
  if (!todayOf(player).isDealt) deal(player);
  return { ...listOf(player), heros: heroRecords(player), sending: heroesOut(player) };
});

answer(BanditUpdateRequest, ({ player, pay }) => {
  opened(player);
  const today = todayOf(player);
  const { costValueFirst, costValueSecond } = intelBandOf(player);
  // Who stays past midnight has the new day's list to come, and does not pay for it.
  if (today.isDealt) {
    // Free refreshes go first, then the first price if the player has it, else the second.
    if (freeRefreshes(player) > 0) today.refreshes++;
    else pay([lacking(player, [costValueFirst]) ? costValueSecond : costValueFirst]);
  }
  // Nothing could be dealt, for instance because each row is already on the board as an accepted
  // mission.
  if (deal(player) === 0) refuse(Result.BanditTaskNoGet);
  return listOf(player);
});

answer(BanditTaskDeliverRequest, ({ req: { index, sending }, player, turn, pay }) => {
  const task = opened(player).tasks[index] ?? refuse(Result.ParamError);
  const row = rowOf(task);
  const out = heroesOut(player);
  // No hero may be named twice, or be out on a mission, finished ones included.
  const areAtHand = new Set(sending).size === sending.length && !sending.some((code) => out.includes(code));
  if (task.time > 0 || sending.length > PARTY_SIZE || !areAtHand) refuse(Result.BanditTaskDeliverFail);
  const party = sending.map((code) => player.hero(code));
  if (!meets(party, row)) refuse(Result.BanditHeroNotFit);
  // Paid after the checks above, so a dispatch that they refuse costs nothing.
  pay([row.costValue]);
  // Changes the mission on the board itself, and stores the moment of its end, not a duration.
  Object.assign(task, { time: turn.now + row.time * SECOND, heroes: [...sending] });
  return {};
});

answer(BanditTaskSpeedUpRequest, ({ req, player, pay }) => {
  const task =
    opened(player).tasks.find(({ id, time }) => id === req.id && time > 0) ?? refuse(Result.BanditTaskSpeedUpFail);
  // A mission that has finished meanwhile is collected free of charge.
  if (!isFinished(player, task)) pay([rowOf(task).costValueUp]);
  return collect(player, [task]);
});

answer(BanditBonusReceiveRequest, ({ req: { id }, player }) => {
  // The id names one mission, or is ALL_MISSIONS and takes each finished one. Unfinished ones are
  // left out in both cases.
  const done = opened(player).tasks.filter((task) => [task.id, ALL_MISSIONS].includes(id) && isFinished(player, task));
  if (done.length === 0) refuse(Result.BanditTaskCantReceive);
  return collect(player, done);
});

// Rewards wait, or the day's missions were not looked at although there is intelligence for one.
redPoint(RedPointId.征战_剿匪按钮, (player) => {
  if (!isOpen(player, FuncModule.TYPE_剿匪)) return false;
  if (boardOf(player).tasks.some((task) => isFinished(player, task))) return true;
  // The cost of the first row serves as the measure for a mission in general.
  return !todayOf(player).isDealt && !lacking(player, [missions.rows[0]!.costValue]);
});

prepare((player, by) => {
  // The middle player begins with one mission already over and one with three hours to go; the
  // others with an empty board. The day still counts as not dealt, so the first look at the list
  // adds new missions.
  const hoursLeft = by<readonly number[]>({ new: [], middle: [0, 3], rich: [] });
  const { heroes } = player.roster;
  boardOf(player).tasks = hoursLeft.map((hours, place) => {
    const hero = heroes[place]!;
    const { id } = missions.rows.filter((row) => meets([hero], row))[place]!;
    return { id, time: player.turn.now + hours * HOUR, heroes: [hero.code] };
  });
});
