/** The habits that fight: each goes on until it loses. */
import { gauntletChests } from '../../content/tables/trial/gauntlet';
import { floorRewards } from '../../content/tables/trial/tower';
import type { RequestClass } from '../../protocol/codec';
import { FightResult } from '../../protocol/enums/fight';
import { FuncModule } from '../../protocol/enums/funcModule';
import { DungeonStageState } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import { campaignOf } from '../../server/rules/campaign/campaign';
import { HERO_SLOTS } from '../../server/rules/hero/heroes';
import { runOf, stagesOf } from '../../server/rules/trial/gauntlet';
import { towerOf } from '../../server/rules/trial/towerFloor';
import type { Habit, SteadyPlayer } from './SteadyPlayer';

/** After so many victories the player looks after the heroes again. */
const IN_A_ROW = 3;

/**
 * Returns true when the campaign has moved on, and also after the very first defeat. A loss after
 * one or two wins still returns true, because the map is compared with where it stood at the
 * start.
 */
export const fightStages: Habit = async (me) => {
  const before = me.look(campaignOf).mapId;
  // Taken once, before any fight. The note of the first defeat changes the diary, and a later
  // reading would no longer tell that this defeat was the first.
  const isNovice = !me.diary['stage lost'];
  for (let fights = 0; fights < IN_A_ROW && (await me.ask(m.ConquestEnemyRequest)); fights++) {
    if (await me.fight(m.ConquestEnemyExecuteRequest, m.ConquestEnemyBattleClearRequest)) {
      if (!isNovice) me.note('lost stage won');
      continue;
    }
    me.note('stage lost');
    // Now it knows that its heroes must be raised, and comes back at once.
    if (isNovice) return true;
    break;
  }
  return me.look(campaignOf).mapId > before;
};

export const climbTower: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_修炼塔)) return false;
  // A function and not a value, because every victory moves the floor and the next challenge must
  // ask for the one above it.
  const passed = () => me.look(towerOf).floor;
  const before = passed();
  while (
    (await me.ask(m.TowerChanllengeRequest, { floor: passed() + 1 })) &&
    (await me.fight(m.TowerChanllengeExecuteRequest, m.TowerChanllengeBattleClearRequest))
  )
    me.note('tower');
  // Sweeps come after the climb, so they use the highest floor reached on this visit, and go on
  // until one is refused.
  while (await me.ask(m.TowerSweepRequest, { floor: passed() }));
  // Asks only for boxes whose floor was crossed just now. Climbing from 10 to 13 takes those with
  // conditions 11, 12 and 13, but not 10, which belonged to an earlier visit.
  for (const { id, condition } of floorRewards.rows)
    if (before < condition && condition <= passed()) await me.ask(m.TowerBonusReceiveRequest, { box: id });
  return passed() > before;
};

export const clearDungeons: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_日常副本)) return;
  me.note('trials open');
  for (const { type, open, stages, freetimes } of (await me.ask(m.DungeonProgressAcquireRequest))!.dungeons) {
    if (!open) continue;
    // At most one new stage is fought per dungeon and visit. The free sweep below follows whether
    // that fight was won, lost or never begun.
    const next = stages.find(({ state }) => state === DungeonStageState.CHANLLENGE);
    if (next && (await me.ask(m.DungeonChanllengeRequest, { id: next.id })))
      if (await me.fight(m.DungeonChanllengeExecuteRequest, m.DungeonChanllengeBattleClearRequest))
        me.note(`dungeon ${type}`);
    if (freetimes > 0) await me.ask(m.DungeonSweepOneButtonRequest, { type });
  }
};

/** One run a day at the highest difficulty that is open, without reviving anybody. */
export const runGauntlet: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_过关斩将) || !me.isFirstToday('gauntlet')) return;
  let map: m.FortDefeatMapResponse | undefined;
  // Reversed, the list is tried from its end, and once a map has come the assignment sends nothing
  // more. With types 1, 2 and 3 and a refusal for 3, type 2 is taken and 1 is never asked. At
  // least one must be accepted, or the next line throws.
  for (const type of (await me.ask(m.FortDefeatRequest))!.select.reverse())
    map ??= await me.ask(m.FortDefeatMapRequest, { type });
  const { type, format } = map!;
  for (const { id: fortId } of stagesOf(type)) {
    const { hps } = me.look(runOf);
    // Heroes at 0 health leave the line-up before the next stage. The format is kept from stage to
    // stage, so their slots stay empty for the rest of the run. A hero without an entry in hps
    // stays in place.
    for (const slot of HERO_SLOTS) if (hps[format![slot]] === 0) format![slot] = '';
    if (!(await me.ask(m.FortDefeatChanllengeRequest, { fortId, format }))) return;
    if (!(await me.fight(m.FortDefeatChanllengeExecuteRequest, m.FortDefeatChanllengeBattleClearRequest))) return;
    me.note('gauntlet');
    if (gauntletChests.find(fortId)) await me.ask(m.FortDefeatBoxRequest, { box: fortId });
  }
  // Reached only when every stage is won, since each refusal or defeat above returns. The type
  // becomes part of the event, as in "gauntlet 1 cleared", which the tests look up by that exact
  // name.
  me.note(`gauntlet ${type} cleared`);
};

/** Watches a run to its end. The next look at the trial pays it. */
async function watchSeries(
  me: SteadyPlayer,
  { battleResp }: Pick<m.InfiniteShownResponse, 'battleResp'>,
  shown: RequestClass<{ battleCode: string }, m.InfiniteShownResponse>,
): Promise<void> {
  // Works as a queue on a copy, so the answer itself stays as it came. Each victory asks for what
  // follows and appends it, while a defeat adds nothing. The loop ends when the queue is empty.
  const coming = [...battleResp];
  for (let next = coming.shift(); next; next = coming.shift()) {
    const { endtime, result, battlecode: battleCode } = next.playback!;
    // The clock must pass the end of the fight before its result is reported as seen.
    me.waitUntil(endtime);
    if (result === FightResult.WIN) coming.push(...(await me.ask(shown, { battleCode }))!.battleResp);
  }
}

export const runEndlessTrial: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_神将试炼) || !me.isFirstToday('endless trial')) return;
  await me.ask(m.InfiniteUIRequest);
  await me.ask(m.InfiniteChanllengeRequest);
  await watchSeries(me, (await me.ask(m.InfiniteChanllengeExecuteRequest))!, m.InfiniteShownRequest);
  // This second look pays the run, and its best and box already include the fights just watched.
  const { box, best } = (await me.ask(m.InfiniteUIRequest))!;
  if (best > 0) me.note('endless trial');
  for (const stage of box) await me.ask(m.InfiniteFirstRewardRequest, { stage });
};

export const rideAlone: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_千里走单骑) || !me.isFirstToday('solo ride')) return;
  await me.ask(m.SoloRideUIRequest);
  // Sorted by falling battle power, so the first is the strongest. An empty list of heroes would
  // throw at the next request.
  const [strongest] = (await me.ask(m.SoloRideSelectHeroRequest))!.heros.sort((a, b) => b.battlepower - a.battlepower);
  const first = await me.ask(m.SoloRideChanllengeExecuteRequest, { hero: strongest!.code });
  await watchSeries(me, first!, m.SoloRideShownRequest);
  const { box, best } = (await me.ask(m.SoloRideUIRequest))!;
  if (best > 0) me.note('solo ride');
  for (const stage of box) await me.ask(m.SoloRideFirstRewardRequest, { stage });
};

export const takeChallenges: Habit = async (me) => {
  for (const { id, victory } of (await me.ask(m.ActChallengeInfoRequest))?.tcs ?? []) {
    if (victory || !(await me.ask(m.ActChanllengeRequest, { id }))) continue;
    // An execution without rewards is taken as a defeat, and it ends the whole visit: the
    // challenges further down the list are not tried.
    if ((await me.ask(m.ActChanllengeExecuteRequest))!.rewards.length === 0) return;
    me.note(`challenge ${id}`);
  }
};
