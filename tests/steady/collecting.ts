/** The habits that take what is there to be had. */

import { levyKinds } from '../../content/tables/activity/levy';
import { fundRungs, levelFunds } from '../../content/tables/activity/recharge/levelFunds';
import { stageRewards } from '../../content/tables/campaign/campaign';
import { onlineRewards } from '../../content/tables/campaign/idle';
import { missions } from '../../content/tables/campaign/missions';
import { summonTerms } from '../../content/tables/city/summonPools';
import { debris } from '../../content/tables/goods/debris';
import { items } from '../../content/tables/goods/items';
import { heroData } from '../../content/tables/hero/heroData';
import { lineIdOf } from '../../content/tables/hero/heroLines';
import { vitalityBoxes } from '../../content/tables/tasks';
import { times } from '../../content/tables/values';
import { ActType, CanGet } from '../../protocol/enums/activity';
import { FuncModule } from '../../protocol/enums/funcModule';
import { ItemKind } from '../../protocol/enums/item';
import { ALL_MISSIONS, PARTY_SIZE } from '../../protocol/enums/mission';
import { RewardType } from '../../protocol/enums/reward';
import { SummonPoolType } from '../../protocol/enums/shop';
import { MilestoneState } from '../../protocol/enums/social';
import * as m from '../../protocol/messages';
import { OPEN, stateOf } from '../../server/rules/activity/states';
import { passedChain } from '../../server/rules/artifact/artifacts';
import { campaignOf } from '../../server/rules/campaign/campaign';
import { packageOf } from '../../server/rules/goods/goods';
import { freeIn } from '../../server/rules/hero/consume';
import { heroRoom } from '../../server/rules/hero/heroes';
import { LetterType } from '../../server/rules/social/letters';
import { arenaRanks, campaignRanks, powerRanks, towerRanks } from '../../server/rules/social/serverRanks';
import { campOf, fieldedHeroes } from './raising';
import type { Habit, SteadyPlayer } from './SteadyPlayer';

/**
 * While this activity is open, the idle bonus and the sweep are asked for through its own requests
 * instead of the plain ones.
 */
const dropsPoints = (me: SteadyPlayer) => me.look((player) => stateOf(player, ActType.TYPE_限时兑换)) === OPEN;

/**
 * Returns nothing, so it never causes another round of habits: only a result of exactly true
 * counts as headway.
 */
export const claimIdleRewards: Habit = async (me) => {
  await me.ask(dropsPoints(me) ? m.ActLimitExchangeConquestIdleBonusRequest : m.ConquestIdleBonusRequest);
  const { onlineReceived } = (await me.ask(m.ConquestDataUpdateRequest))!;
  // Relies on the rewards being received in table order, so that the number received is also the
  // index of the next one: with three received, the loop starts at the fourth row. The first
  // refusal ends it.
  for (const { id } of onlineRewards.rows.slice(onlineReceived.length))
    if (!(await me.ask(m.ConquestOnlineRecvRequest, { id }))) break;
};

/** The free conversions, once a day. */
export const convertGold: Habit = async (me) => {
  if (!me.isFirstToday('convert gold')) return;
  // `ask` gives undefined for a refusal, and that is what ends the loop.
  while (await me.ask(m.CoinConversionRequest, { dataId: levyKinds.rows[0]!.id })) me.note('gold converted');
};

/** The free one and those for diamonds, once the campaign has come to a stop. */
export const sweep: Habit = async (me) => {
  // The order matters: `isFirstToday` uses up the day's mark as it answers. Asked first, it would
  // spend the mark before any stage was lost, and a loss later that day would bring no sweep. The
  // mark also keeps the unconditional true below from causing round after round.
  if (!me.diary['stage lost'] || !me.isFirstToday('sweep')) return false;
  const request = dropsPoints(me) ? m.ActLimitExchangeConquestSweepOnceRequest : m.ConquestSweepOnceRequest;
  while (await me.ask(request)) me.note('sweep');
  return true;
};

export const claimStageRewards: Habit = async (me) => {
  const { ids } = (await me.ask(m.ConquestBonusReceiveProgressRequest))!;
  const { mapId } = me.look(campaignOf);
  // The comparison is strict: with `mapId` 5 the rows up to condition 4 are claimed, and the one
  // for 5 waits until the campaign stands at 6.
  for (const { id, condition } of stageRewards.rows)
    if (condition < mapId && !ids.includes(id)) await me.ask(m.ConquestBonusReceiveRequest, { id });
};

export const followArtifactChain: Habit = async (me) => {
  // The module is checked before any request, since `ask` throws on `ModuleNotOpen` instead of
  // returning undefined.
  if (!me.mayEnter(FuncModule.TYPE_神器) || me.look(passedChain)) return false;
  const done = (await me.ask(m.NiuBeeRequest))!.tasks.filter(({ finish, reward }) => finish && !reward);
  for (const { code } of done) await me.ask(m.NiuBeeTaskBonusRequest, { code });
  // Can only be noted in the call that completes the chain, because later calls return at the top.
  if (me.look(passedChain)) me.note('artifact chain');
  return done.length > 0;
};

/**
 * The most heroes that `makeRoom` gives up in one request.
 */
const AT_THE_ALTAR = 10;

/** When the roster gets full the small heroes go to the altar, then those of whose star and camp there are most. */
export const makeRoom: Habit = async (me) => {
  // Two thresholds: below 50 free places the one-button request is made, and only if fewer than 30
  // are free after it are heroes picked by hand. With 40 free, the first step is all that happens.
  if (me.look(heroRoom) >= 50) return;
  await me.ask(m.AltarHeroOneButtonDoRequest);
  if (me.look(heroRoom) >= 30) return;
  const spare = me.look((player) => player.roster.heroes.filter(freeIn(player)).filter(({ star }) => star <= 5));
  const team = me.look(fieldedHeroes).map(({ dataId }) => lineIdOf(dataId));
  // Spares every hero of a line that is in the line-up, including copies that are not fielded
  // themselves.
  const others = spare.filter(({ dataId }) => !team.includes(lineIdOf(dataId)));
  // Each hero is mapped to the group of its own star and camp, so a group of seven appears seven
  // times. That does no harm, as only the first after sorting, the largest, is used.
  const [most] = others
    .map((hero) => others.filter((one) => one.star === hero.star && campOf(one) === campOf(hero)))
    .sort((a, b) => b.length - a.length);
  // At most half of the group goes, and never more than ten: 30 give 10, and 13 give 6, since
  // `slice` cuts 6.5 down.
  const heros = most!.slice(0, Math.min(AT_THE_ALTAR, most!.length / 2)).map(({ code }) => code);
  if (await me.ask(m.AltarHeroDoRequest, { heros })) me.note('sacrifice');
};

/** Makes friends of the recommended on the first day, and trades points with them on each. */
export const exchangeGifts: Habit = async (me) => {
  if (!me.isFirstToday('gifts')) return false;
  // The test is an empty friend list, not the number of the day, so the applications are repeated
  // on a later day if nobody is in it yet.
  if ((await me.ask(m.FriendListRequest))!.friends.length === 0)
    for (const { playerCode } of (await me.ask(m.FriendUpdateRequest))!.recommend)
      await me.ask(m.FriendApplicantRequest, { playerCode });
  await me.ask(m.FriendPointGiveRequest);
  await me.ask(m.FriendPointReceiveRequest);
  return true;
};

export const claimMail: Habit = async (me) => {
  await me.ask(m.MailReceivedAllRequest, { type: LetterType.letter });
};

export const claimTasks: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_日常)) return;
  for (const { code, finish, reward } of (await me.ask(m.DailyTaskProgressAcquireRequest))!.tasks)
    if (finish && !reward) await me.ask(m.DailyTaskProgressBonusReceiveRequest, { code });
  // Asked again because the first reply dates from before the task bonuses were claimed; its
  // vitality could miss boxes that are now within reach.
  const { vitality, ids } = (await me.ask(m.DailyTaskProgressAcquireRequest))!;
  for (const { id, condition } of vitalityBoxes.rows)
    if (condition <= vitality && !ids.includes(id)) await me.ask(m.DailyTaskVitalityBonusReceiveRequest, { id });
};

export const claimAchievements: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_成就)) return false;
  // The rounds stop only when no achievement is listed as finished any more, so this counts on
  // claimed ones dropping out of that list.
  const done = (await me.ask(m.AchievementProgressAcquireRequest))!.tasks.filter(({ finish }) => finish);
  for (const { code } of done) await me.ask(m.AchievementBonusReceiveRequest, { code });
  return done.length > 0;
};

/** Worships the first of each ranking that is open, and takes what its milestones pay. */
export const visitRankings: Habit = async (me) => {
  for (const [{ type, opens }, worship] of [
    [campaignRanks, m.ConquestProgressRankWorshipRequest],
    [towerRanks, m.TowerRankWorshipRequest],
    [arenaRanks, m.ArenaRankWorshipRequest],
    [powerRanks, m.PowerRankWorshipRequest],
  ] as const) {
    // `mayEnter` comes first so that a ranking still closed does not use up its mark and can be
    // visited later the same day.
    if (!me.mayEnter(opens) || !me.isFirstToday(`ranking ${type}`)) continue;
    await me.ask(worship, { rank: 1 });
    // The arena ranking is worshipped only; no milestones are asked for.
    if (type === arenaRanks.type) continue;
    for (const { id, state } of (await me.ask(m.RankProgressRewardInfoRequest, { type }))!.rfinfos)
      if (state === MilestoneState.CLAIMABLE) await me.ask(m.RankProgressRewardDrawRequest, { type, id });
  }
};

/** Free draws and tokens; diamonds go for a pack when there are enough for two. */
export const summon: Habit = async (me) => {
  for (const { type, freeTimes } of (await me.ask(m.GachaInfoRequest))!.info) {
    if (type === SummonPoolType.TYPE_SCORE) continue;
    // A pool without a `packCount` counts as one of single draws, which skips the pack loop below.
    const { itemCostValue, packMoneyCostValue, packCount = 1 } = summonTerms.find(type)!;
    const draw = (count: number) => me.ask(m.GachaHeroRequest, { type, times: count });
    if (freeTimes > 0) await draw(1);
    // Packs go before single draws. With a pack of 10, a price of one token and 23 tokens, two
    // packs are drawn here and three singles in the next loop. Each loop ends when the price
    // cannot be paid or the draw is refused.
    while (packCount > 1 && me.canPay(...times([itemCostValue], packCount)) && (await draw(packCount)));
    while (me.canPay(itemCostValue) && (await draw(1)));
    // The price is per draw, so a pack of 10 needs diamonds for 20. One pack at most is drawn per
    // call, which leaves at least the price of another.
    if (packMoneyCostValue && me.canPay(...times([packMoneyCostValue], 2 * packCount))) await draw(packCount);
  }
};

/** With so many heroes of three stars in the roster, their shards go to the altar. */
const ENOUGH_SMALL_HEROES = 16;

export const compoundShards: Habit = async (me) => {
  // Counted once, so heroes compounded in the loop below do not change the choice for the shards
  // after them.
  const small = me.look(({ roster }) => roster.heroes.filter(({ star }) => star === 3).length);
  for (const item of me.look((player) => packageOf(player, RewardType.TYPE_碎片))) {
    const { star, synthesis } = debris.find(item.dataId)!;
    // With 50 shards to a hero, 130 make two and 30 stay in the bag; fewer than 50 are passed
    // over.
    const num = Math.floor(item.number / synthesis);
    if (num === 0) continue;
    // The altar gets the whole stack, including the remainder that would not make a hero.
    if (star === 3 && small >= ENOUGH_SMALL_HEROES) await me.ask(m.AltarChipDoRequest, { item });
    else await me.ask(m.ChipCompoundRequest, { dataId: item.dataId, num });
  }
};

export const openPacks: Habit = async (me) => {
  // The list is a copy taken before anything is opened, so packs that come out of other packs wait
  // for the next call.
  for (const { dataId, number } of me.look((player) => packageOf(player, RewardType.TYPE_ITEM))) {
    const { type } = items.find(dataId)!;
    if (type === ItemKind.PACKAGE || type === ItemKind.RANDOM_DROP)
      await me.ask(m.ItemUseRequest, { dataId, num: number });
  }
};

export const claimCollection: Habit = async (me) => {
  await me.ask(m.HeroCollectionReceiveRequest, { hero_id: -1 });
};

export const sendMissions: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_剿匪)) return;
  // Comes before the progress is read, so that the reply below already reflects the missions just
  // collected.
  if (await me.ask(m.BanditBonusReceiveRequest, { id: ALL_MISSIONS })) me.note('mission');
  if (!me.canPay(missions.rows[0]!.costValue)) return;
  // `out` starts with the heroes already away and grows with each party sent below, so no hero is
  // picked for two missions.
  const { tasks, heros, sending: out } = (await me.ask(m.BanditProgressAcquireRequest))!;
  for (const [index, { id, time }] of tasks.entries()) {
    // The first number of `parameter` is the star that the leader must have; the rest are the
    // camps that the party must cover.
    const [star, ...camps] = missions.find(id)!.parameter;
    const free = heros.filter(({ code }) => !out.includes(code));
    const campOf = ({ dataId }: m.HeroRecord) => heroData.find(dataId)!.power;
    const leader = free.find((hero) => hero.star >= star && camps.includes(campOf(hero)));
    if (time > 0 || !leader) continue;
    // Adds the first free hero of each camp that the leader does not cover, whatever its star. For
    // camps 1, 2 and 3 and a leader of 2, that is one of 1 and one of 3; a camp with nobody free
    // adds nothing.
    const others = camps.flatMap((camp) => free.find((hero) => camp !== campOf(leader) && camp === campOf(hero)) ?? []);
    // The leader stands first, so the cut to party size never drops the one who meets the star.
    const sending = [leader, ...others].slice(0, PARTY_SIZE).map(({ code }) => code);
    if (await me.ask(m.BanditTaskDeliverRequest, { index, sending })) out.push(...sending);
  }
};

/** The two gifts for coming at all. */
export const signIn: Habit = async (me) => {
  if (!me.isFirstToday('sign-in')) return false;
  // Here `canget` is a JSON text holding a list of days, of which the first is drawn; in the
  // seven-day reply below it is a state.
  const [day]: number[] = JSON.parse((await me.ask(m.ActSigninInfoRequest))!.canget);
  await me.ask(m.ActSigninDrawRewardRequest, { day });
  for (const { days, canget } of (await me.ask(m.ActSevenLoginInfoRequest))?.sevenlogininfos ?? [])
    if (canget === CanGet.OPEN) await me.ask(m.ActSevenLoginDrawRewardRequest, { id: days });
  await me.ask(m.GetDayGiftRequest);
  return true;
};

export const claimLevelPackages: Habit = async (me) => {
  const packages = (await me.ask(m.ActLevelPackageInfoRequest))?.levelpackage ?? [];
  const open = packages.filter(({ canget }) => canget === CanGet.OPEN);
  for (const { id } of open) await me.ask(m.ActLevelPackageDrawRewardRequest, { id });
  return open.length > 0;
};

/** The free part of each rung. */
export const claimFunds: Habit = async (me) => {
  let claimed = false;
  for (const { type } of levelFunds) {
    const rungs = (await me.ask(m.ActBarrierFundInfoRequest, { type }))?.bftinfos ?? [];
    for (const { id } of rungs.filter(({ canget }) => canget === CanGet.OPEN)) {
      // The task is remembered only when the reward was granted, because `paidTasks` stands for
      // what has really been paid.
      if (await me.ask(m.ActBarrierFundDrawRewardRequest, { type, id })) me.paidTasks.add(fundRungs.find(id)!.taskid);
      claimed = true;
    }
  }
  return claimed;
};

/** Takes the first card of a round as it comes. */
export const keepTenPull: Habit = async (me) =>
  Boolean(
    (await me.ask(m.ActTenGachaDisplayRequest, { type: 1 })) &&
      (await me.ask(m.ActTenGachaDrawRewardRequest, { type: 1 })),
  );
