import * as collecting from './collecting';
import * as fighting from './fighting';
import { claimGoals, claimWarOrders } from './goals';
import { serveGuild, strikeGuildBoss } from './guild';
import * as raising from './raising';
import type { Habit } from './SteadyPlayer';

/** What a steady player does in each round of a visit, in this order. No shop, no payment. */
export const HABITS: readonly Habit[] = [
  collecting.claimIdleRewards,
  collecting.claimStageRewards,
  collecting.followArtifactChain,
  collecting.makeRoom,
  collecting.claimMail,
  collecting.signIn,
  collecting.convertGold,
  collecting.claimLevelPackages,
  collecting.claimFunds,
  collecting.keepTenPull,
  collecting.claimTasks,
  collecting.claimAchievements,
  claimGoals,
  claimWarOrders,
  collecting.visitRankings,
  collecting.exchangeGifts,
  collecting.summon,
  collecting.compoundShards,
  collecting.claimCollection,
  raising.raiseStars,
  raising.lineUp,
  raising.raiseLevels,
  raising.equip,
  raising.fillSlots,
  raising.strengthenArtifact,
  strikeGuildBoss,
  serveGuild,
  fighting.fightStages,
  collecting.sweep,
  fighting.clearDungeons,
  fighting.climbTower,
  fighting.takeChallenges,
  fighting.runGauntlet,
  fighting.runEndlessTrial,
  fighting.rideAlone,
  fighting.duel,
  collecting.sendMissions,
];
