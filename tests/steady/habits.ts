/*
 * Puts the habits of the other modules into the two ordered lists that make up the player's
 * routine. The order carries meaning, since a habit often relies on what an earlier one gathered
 * or unlocked. Levelling and gear are wrapped so that they do nothing until the diary holds a lost
 * stage, which fightStages writes.
 */
import * as collecting from './collecting';
import * as contests from './contests';
import * as events from './events';
import * as fighting from './fighting';
import { claimGoals, claimWarOrders } from './goals';
import { fightGuildBattle, fightGuildBoss, serveGuild } from './guild';
import * as raising from './raising';
import type { Habit, Routine } from './SteadyPlayer';
import * as shopping from './shopping';
import { convertHero, raiseStars, rollBackHero } from './stars';

/** Like most beginners it does not care for levels and gear while all is won without them. */
const onceBeaten =
  (habit: Habit): Habit =>
  async (me) =>
    me.diary['stage lost'] && habit(me);

/**
 * Rewards and summons come before stars, line-up and levels, and all of them before the stages, so
 * a fight uses what was just collected.
 */
const habits: readonly Habit[] = [
  collecting.claimIdleRewards,
  collecting.claimStageRewards,
  collecting.followArtifactChain,
  collecting.makeRoom,
  collecting.claimMail,
  collecting.signIn,
  collecting.keepTenPull,
  collecting.summon,
  collecting.compoundShards,
  raiseStars,
  raising.lineUp,
  onceBeaten(raising.raiseLevels),
  onceBeaten(raising.equip),
  fighting.fightStages,
  collecting.sweep,
  fighting.clearDungeons,
];

/**
 * serveGuild must stand before the boss and the battle, which need its membership. The tower comes
 * before the war orders, whose climb rewards depend on the floor reached, and the fights come
 * before the claims for tasks and goals.
 */
const errands: readonly Habit[] = [
  collecting.convertGold,
  collecting.claimLevelPackages,
  collecting.claimFunds,
  collecting.visitRankings,
  collecting.exchangeGifts,
  collecting.claimCollection,
  collecting.openPacks,
  raising.fillSlots,
  raising.compoundJades,
  raising.recastJade,
  raising.tieFetters,
  raising.strengthenArtifacts,
  raising.raiseSeals,
  raising.seatHeroes,
  serveGuild,
  fightGuildBoss,
  fightGuildBattle,
  fighting.climbTower,
  fighting.takeChallenges,
  fighting.runGauntlet,
  fighting.runEndlessTrial,
  fighting.rideAlone,
  contests.duel,
  contests.challengeWarGods,
  contests.fightOnPlains,
  contests.climbLadder,
  contests.enterTournament,
  contests.raidVault,
  contests.strikeWorldBoss,
  contests.stormRedCliff,
  contests.joinSiege,
  collecting.sendMissions,
  events.hunt,
  shopping.shop,
  shopping.visitMarket,
  shopping.recruit,
  convertHero,
  rollBackHero,
  shopping.drawTreasures,
  collecting.claimTasks,
  collecting.claimAchievements,
  claimGoals,
  claimWarOrders,
  events.flipCards,
  events.summonGods,
  events.waterTree,
  events.answerQuestionnaire,
];

/** What a steady player does, in this order. It never pays. */
export const ROUTINE: Routine = { habits, errands };
