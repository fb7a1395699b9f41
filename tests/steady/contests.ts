/** The habits that measure the player against others. They buy no tries. */
import { arenaChests } from '../../content/tables/contest/arena';
import { plainsChests, plainsTierRewards } from '../../content/tables/contest/plains';
import { RAID_FLOORS, raidChests } from '../../content/tables/contest/raid';
import { cliffLevels } from '../../content/tables/contest/redCliff';
import { Item } from '../../content/tables/goods/itemIds';
import { lineIdOf } from '../../content/tables/hero/heroLines';
import { seats } from '../../content/tables/trial/warGod';
import { item } from '../../content/tables/values';
import { FuncModule } from '../../protocol/enums/funcModule';
import { isRaidEnemy, WuchaoEventType } from '../../protocol/enums/raid';
import { SiegeAction } from '../../protocol/enums/siege';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { armyOf } from '../../server/rules/battle/army';
import { raidOf } from '../../server/rules/contest/raid/raid';
import { emptyFormat, formationPower, HERO_SLOTS } from '../../server/rules/hero/heroes';
import { seatHeldBy } from '../../server/rules/trial/warGod';
import { bestOfEachLine, fieldedHeroes, mainFormat } from './raising';
import type { Habit, SteadyPlayer } from './SteadyPlayer';
import { buyFrom } from './shopping';

/** So many tickets a day are kept for the plains. */
const PLAINS_FIGHTS = 5;

/** The arena, against the best opponent who is weaker, and the chests that this earns. */
export const duel: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_竞技场) || !me.isFirstToday('arena')) return;
  for (;;) {
    // Asked anew on each pass, since a fight changes the tries, the opponents and the weekly
    // count. The chests come before the decision to fight, so the pass that ends the loop still
    // claims what the last fight earned.
    const { oppo, times, weektimes, weekbox } = (await me.ask(m.ArenaChanllengeUIRequest))!;
    for (const { id, condition } of arenaChests.rows)
      if (condition <= weektimes && !weekbox.includes(id)) await me.ask(m.ArenaTreasureChestRequest, { weekbox: id });
    const power = me.look((player) => formationPower(armyOf(player)));
    // Takes the first weaker opponent in the order of the list, else the last one. Against 900,
    // 700 and 500, a power of 800 picks 700, and a power of 400 picks 500.
    const code = (oppo.find(({ playerInfo }) => playerInfo!.power < power) ?? oppo.at(-1))?.playerInfo?.playerCode;
    // Without tries left, a ticket goes only if five remain for the plains: six tickets allow a
    // fight, five do not. `holds` is used because `canPay` would record the tickets as missed.
    const mayFight = times > 0 || me.holds(item(Item.arenaTicket, PLAINS_FIGHTS + 1));
    if (!mayFight || !(await me.ask(m.ArenaChanllengeStartRequest, { code }))) return;
    me.note('arena');
  }
};

/** The lowest seat, until it is held. */
export const challengeWarGods: Habit = async (me) => {
  // The day's mark is asked for last, so it is spent only when the hall is open and no seat is
  // held.
  if (!me.mayEnter(FuncModule.TYPE_武魂殿) || me.look(seatHeldBy) || !me.isFirstToday('war gods')) return;
  if (await me.ask(m.GodWarChanllengeExecuteRequest, { id: seats.rows.at(-1)!.id, evolve: 1 })) me.note('war gods');
};

/** The line-up, and behind it two teams of the best on the bench. */
function plainsTeams(player: Player) {
  const fielded = fieldedHeroes(player).map(({ dataId }) => lineIdOf(dataId));
  const bench = bestOfEachLine(player).filter(({ dataId }) => !fielded.includes(lineIdOf(dataId)));
  // Both calls take from the same `bench`, so the first team gets its front and the second what is
  // left. With six slots and eight heroes, the second has two heroes and four empty slots.
  const reserve = () => {
    const format = emptyFormat();
    for (const slot of HERO_SLOTS) format[slot] = bench.shift()?.code ?? '';
    return format;
  };
  return [mainFormat(player), reserve(), reserve()];
}

/** With the tickets that it has, of which the first goes for the next tier when its wins allow. */
export const fightOnPlains: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_中原擂台) || !me.isFirstToday('plains')) return;
  // Kept for the end, where the two reserve teams are unloaded again.
  const teams = me.look(plainsTeams);
  await me.ask(m.PlainsArenaFormatRequest, { format: teams });
  const promotion = await me.ask(m.PlainsArenaChanllengePromotedRequest);
  if (promotion?.win) me.note(`plains tier ${promotion.level}`);
  // Stops after five fights or when the tickets run out, whichever is first; a refused fight
  // counts too.
  for (let fights = 0; fights < PLAINS_FIGHTS && me.canPay(item(Item.arenaTicket, 1)); fights++) {
    const { rank } = (await me.ask(m.PlainsArenaRefreshRequest))!.show.at(-1)!;
    if (await me.ask(m.PlainsArenaChanllengeRequest, { rank })) me.note('plains');
  }
  // The bench is also what the stars are made of.
  for (const format of teams.slice(1))
    for (const slot of HERO_SLOTS)
      if (format[slot]) await me.ask(m.HeroUnloadFormatsRequest, { heroCode: format[slot] });
  // Read after the fights, so that their wins count towards the chests.
  const { level, win, box, levelbox } = (await me.ask(m.PlainsArenaMainRequest))!;
  // Chests belong to the present tier alone, while the tier rewards below are claimed for each
  // tier reached: at level 3, conditions 1, 2 and 3.
  for (const { id, rank, condition } of plainsChests.rows)
    if (rank === level && condition <= win && !box.includes(id)) await me.ask(m.PlainsArenaBoxRequest, { box: id });
  for (const { id, condition } of plainsTierRewards.rows)
    if (condition <= level && !levelbox.includes(id)) await me.ask(m.PlainsArenaLevelRewardRequest, { level: id });
};

export const climbLadder: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_天梯争霸)) return;
  for (;;) {
    const { show, times } = (await me.ask(m.StairwayUIRequest))!;
    if (times === 0 || !(await me.ask(m.StairwayChanllengeRequest, { rank: show.at(-1)?.rank }))) return;
    me.note('ladder');
  }
};

/** Fights in its group if it was drawn into one, and bets on the finals. */
export const enterTournament: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_天下第一)) return;
  for (;;) {
    // A refusal, an empty list or an opponent without a code all give undefined here, which ends
    // the group fights and moves on to the bets.
    const code = (await me.ask(m.KowGroupUIRequest))?.oppos.at(-1)?.playerInfo?.playerCode;
    if (!code || !(await me.ask(m.KowGroupChanllengeRequest, { code }))) break;
    me.note('tournament group');
  }
  for (const { finalCode, battleResult, players } of (await me.ask(m.KowFinalInfoRequest))?.finalInfo ?? [])
    if (!battleResult && (await me.ask(m.KowFinalFanRequest, { finalCode, code: players[0]!.playerInfo!.playerCode })))
      me.note('tournament bet');
};

/** Each hero has one turn at a guard, since two healers would draw for ever; then the poison. Tells whether it fell. */
async function fellGuard(me: SteadyPlayer, code: string): Promise<boolean> {
  // Reads the state anew at each call, as the guard's event is gone once it has fallen.
  const stands = () => me.look((player) => raidOf(player).events.some((event) => event.code === code));
  // The life values are a copy from before the first attack; each hero comes up once, so a later
  // change to a hero that had its turn is never looked at.
  for (const [hero, life] of Object.entries(me.look((player) => raidOf(player).hps))) {
    if (life > 0) await me.ask(m.WuchaoChanllengeRequest, { code, hero });
    if (!stands()) return true;
  }
  // A granted poison request counts as the guard's fall, without another look at the events.
  return Boolean(await me.ask(m.WuchaoPoisonRequest, { code }));
}

async function clearRaidFloor(me: SteadyPlayer): Promise<boolean> {
  const onFloor = () => me.look((player) => raidOf(player).events);
  // The guards come first, and one that stands ends the raid: false here stops the loop in
  // `raidVault`.
  for (const { code } of onFloor().filter(isRaidEnemy)) if (!(await fellGuard(me, code))) return false;
  // Read again after the fights so that the fallen guards are not among the events handled below.
  const events = onFloor();
  await me.ask(m.WuchaoEventDropRequest, { code: events.map(({ code }) => code) });
  for (const { type, code } of events) {
    if (type === WuchaoEventType.NewGoods) {
      const { goods } = (await me.ask(m.WuchaoEventGoodsAddRequest, { code }))!;
      await buyFrom(me, 'raid supply', goods, m.WuchaoShopBuyRequest);
    }
    if (type === WuchaoEventType.Chest) await me.ask(m.WuchaoEventChestRequest, { code });
    if (type === WuchaoEventType.Guess) await me.ask(m.WuchaoEventGuessRequest, { code, bet: 0 });
    if (type === WuchaoEventType.Quiz) await me.ask(m.WuchaoEventQuizRequest, { code, answer: 1 });
  }
  return true;
}

/** Down the vault until the last hero has fallen. */
export const raidVault: Habit = async (me) => {
  // A stage above 0 means that the raid has begun, so the line-up is set and the floors are
  // counted from 1 only at a fresh start.
  if (!me.mayEnter(FuncModule.TYPE_决战乌巢) || me.look((player) => raidOf(player).stage) > 0) return;
  await me.ask(m.WuchaoFormatRequest, { heros: me.look(fieldedHeroes).map(({ code }) => code) });
  await buyFrom(me, 'raid', (await me.ask(m.WuchaoShopRequest))!.goods, m.WuchaoShopBuyRequest);
  // The condition does the clearing, so the body runs only for a floor that was cleared: its chest
  // first, then the way down. After the last floor it returns before asking for a next one.
  for (let floor = 1; await clearRaidFloor(me); floor++) {
    me.note('raid');
    const chest = raidChests.rows.find(({ condition }) => condition === floor);
    if (chest) await me.ask(m.WuchaoBoxRequest, { box: chest.id });
    if (floor === RAID_FLOORS) return me.note('raid cleared');
    await me.ask(m.WuchaoNextStageRequest);
  }
};

export const strikeWorldBoss: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_七擒孟获) || !(await me.ask(m.WorldBossChanllengeRequest))) return;
  me.note('world boss');
  // Repeats until refused; the strikes here add no notes of their own.
  while (await me.ask(m.WorldBossChanllengeQuickRequest));
};

/** The next level of each open camp that its line-up may enter; the tries that are left sweep. */
export const stormRedCliff: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_火烧赤壁) || !me.isFirstToday('red cliff')) return;
  const camps = async () => (await me.ask(m.ChibiMainRequest))!.boss.filter(({ open }) => open);
  const levelOf = (type: number, rank: number) =>
    cliffLevels.rows.find((row) => row.type === type && row.rank === rank);
  for (const { type, finish } of await camps()) {
    const next = levelOf(type, finish + 1);
    // The challenge must be granted before `fight`, which takes it for certain that the battle can
    // be executed. A refusal, or no further level, moves on to the next camp.
    if (!next || !(await me.ask(m.ChibiChanllengeRequest, { id: next.id }))) continue;
    if (await me.fight(m.ChibiChanllengeExecuteRequest, m.ChibiChanllengeBattleClearRequest)) me.note('red cliff');
  }
  // Asked again because the wins above raise `finish`. A camp at 4 that has just won level 5 is
  // swept at 5, if no other stands higher.
  const [best] = (await camps()).sort((a, b) => b.finish - a.finish);
  // Without an open camp, or with nothing finished in the best one, no sweep is tried.
  while (best?.finish && (await me.ask(m.ChibiSweepRequest, { id: levelOf(best.type, best.finish)!.id })));
};

/** Attacks, or heals if it is one of the guards. */
export const joinSiege: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_守卫洛阳)) return;
  if ((await me.ask(m.GuardUIRequest))!.reward) await me.ask(m.GuardRewardRequest);
  // Attack and treatment are both tried without finding out the player's side first; a refusal
  // just ends the loop or skips the note.
  while (await me.ask(m.GuardChanllengeRequest)) me.note('siege');
  if (await me.ask(m.GuardOperateRequest, { operation: SiegeAction.TREATMENT })) me.note('siege');
};
