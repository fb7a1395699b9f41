import { RewardType } from '../../protocol/enums/reward';
import { money } from './values';

/** The parameter sheet: single numbers that belong to no row. */
export const parameters = {
  id: 0,

  // What one point of an attribute adds to the battle power.
  lifePowerValue: 0.5,
  attackPowerValue: 2,
  defensePowerValue: 2,
  speedPowerValue: 4,
  initiaLangerPowerValue: 50,
  maxLangerPowerValue: 50,
  critPowerValue: 0.5,
  resistCritPowerValue: 0.5,
  fitPowerValue: 0.5,
  dodgePowerValue: 0.5,
  controlPowerValue: 0.5,
  resistControlPowerValue: 0.5,
  damageAddPowerValue: 0.8,
  damageReducePowerValue: 0.8,
  physicsDamageAddPowerValue: 0.6,
  magicDamageAddPowerValue: 0.6,
  physicsDamageReducePowerValue: 0.6,
  magicDamageReducePowerValue: 0.6,
  healPowerValue: 0.5,
  healedPowerValue: 0.5,
  critDamageAddPowerValue: 0.4,
  critDamageReducePowerValue: 0.4,
  debuffDamageAddPowerValue: 0.4,
  langerDamageAddPowerValue: 0.4,

  // The day after the server's opening from which a camp is shown.
  humanOpenDay: 1,
  monsterOpenDay: 1,
  immortalOpenDay: 1,
  interracialOpenDay: 9999,
  godOpenDay: 1,
  demonOpenDay: 1,

  // Heroes.
  heroBagInitialNumber: 150,
  heroBagBuyNumber: 150,
  heroBagAddNumber: 5,
  heroBagAddCost: [20, 40, 60, 80, 100, 120, 140, 160, 180, 200],
  heroRebornNumber: 6,
  heroRebornCost: 50,
  heroRebornCost1: 0,
  scoreSummonVipLevel: 3,
  artifactResetCost: money(RewardType.TYPE_DIAMOND, 100),
  /** The draws shown, the score and the VIP level that a score summon needs. */
  weaponIntegralSummon: [1, 1000, 4],

  // Battle. Faster play needs this level or this VIP level.
  accelerateLimit: [10, 1],
  threeCleanUpStepMax: 10,
  threeCleanUpCondition: 3,

  // Campaign and trials. Times in seconds; price lists run by the count of purchases, the last entry stays.
  hangUpTime: 28800,
  hangUpShortestTime: 60,
  fastFightCostMoney: [0, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50, 50],
  everydayCopyMopUpOption: 60,
  everydayCopyMopUpVip: 1,
  runningReborn: [100, 120, 150, 200, 200, 200],
  platformUpBreachCondition: [6, 350],
  platformUpBreachLatticeNum: 6,
  platformUpInitialLatticeNum: 2,
  platformUpLatticeResetCdConsume: [500, 300],

  // Contests.
  arenaChallengePrice: 20,
  arenaInitialScore: 1000,
  rankWorshipNumber: 5,
  sportsBuyCost: [50, 80, 100, 120, 150, 200],
  txdyScoreChallengeNumber: 10,
  txdyScoreRefreshCost: [0, 20, 40, 60, 80, 100],
  menghuoChallengeNumber: 2,
  menghuoBuyNumber: 3,
  chibiChallengeNumber: 20,
  chibiBuyCost: 50,

  // Guild. The rejoin time is in hours, the refunds in percent.
  unionCreateCost: 100,
  unionCreateVipLevel: 2,
  unionRenameCost: 100,
  unionRejoinTime: 12,
  unionSummonCost: 15,
  unionSkillUpgradeCostRecycleFirst: 50,
  unionSkillUpgradeCostRecycleSecond: 50,
  unionBattleChallengeNumber: 2,
  unionBattleBuffLevel: 15,
  unionBattleLevelCondition: 1,
  unionBattlePeopleNumber: 5,
  unionBossChallengeNumber: 3,
  unionBossBuyNumber: 4,
  unionBossBuyCost: [50, 80, 100, 120, 150, 200],

  // Players.
  acrossServerChatLevel: 30,
  acrossServerChatCost: 10,
  friendsMaximum: 100,
  renameCost: 500,

  // Activities. At these levels the first charge is offered.
  InitialChargeShow: [13, 19, 22],
  actghostHeroCost: 200,
};
export type Parameters = typeof parameters;
