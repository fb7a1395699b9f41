/** For the rules that grant only after long play: what brings a player there, and the fields that then are sound. */

import { boardTasks, countBoxes, lineBoxes } from '../../content/tables/activity/cards/ghostTasks';
import { water } from '../../content/tables/activity/cards/treeTasks';
import { GROWTH_OF_A_WATERING, treeBoxes } from '../../content/tables/activity/cards/weekly';
import { rushTasks } from '../../content/tables/activity/goals/rushRanks';
import { sevenDayBoxes, sevenDayRows } from '../../content/tables/activity/goals/sevenDayGoals';
import { tokenMilestones } from '../../content/tables/activity/goals/warLog';
import { climbLevels } from '../../content/tables/activity/goals/warOrders';
import { inviteMilestones } from '../../content/tables/activity/invitations';
import { questionnaires } from '../../content/tables/activity/questionnaire';
import { stageRewards } from '../../content/tables/campaign/campaign';
import { arenaChests } from '../../content/tables/contest/arena';
import { plainsChests, plainsTierRewards } from '../../content/tables/contest/plains';
import { raidChests } from '../../content/tables/contest/raid';
import { raidQuestions } from '../../content/tables/contest/raidQuestions';
import { charges } from '../../content/tables/goods/charges';
import { donationChests } from '../../content/tables/guild/guilds';
import { formId, heroLines } from '../../content/tables/hero/heroLines';
import { starOrderOf } from '../../content/tables/hero/heroStars';
import { strategies } from '../../content/tables/hero/strategies';
import { gauntletChests } from '../../content/tables/trial/gauntlet';
import { seats } from '../../content/tables/trial/warGod';
import type { Draft, RequestClass } from '../../protocol/codec';
import { ActType, WarLogTrack, WarOrderRewardType } from '../../protocol/enums/activity';
import { FightType } from '../../protocol/enums/fight';
import { NO_MORE_QUESTIONS } from '../../protocol/enums/questionnaire';
import { WuchaoEventType } from '../../protocol/enums/raid';
import * as m from '../../protocol/messages';
import { sheetOf } from '../../server/features/activity/questionnaire';
import { invitedBy } from '../../server/features/activity/share';
import { callOf, ruleFor } from '../../server/game/answer';
import { Deed, did } from '../../server/game/deeds';
import type { Player } from '../../server/game/player';
import { Refusal } from '../../server/game/refusal';
import { activity } from '../../server/rules/activity/activity';
import { artifactsOf, chainTasks } from '../../server/rules/artifact/artifacts';
import { arenaBoard, enterArena, seasonOf } from '../../server/rules/contest/arena/arena';
import { plainsCareer, standingOf } from '../../server/rules/contest/plains/plains';
import { type RaidEvent, runningRaid } from '../../server/rules/contest/raid/raid';
import { worldBossBoard } from '../../server/rules/contest/worldBoss';
import { grant } from '../../server/rules/goods/goods';
import { placeOrder } from '../../server/rules/goods/orders';
import { battleOf } from '../../server/rules/guild/battle/course';
import { bossOf } from '../../server/rules/guild/boss';
import { donatedToday } from '../../server/rules/guild/growth';
import { guildFor } from '../../server/rules/guild/rights';
import { addHero } from '../../server/rules/hero/heroes';
import { runOf } from '../../server/rules/trial/gauntlet';
import { towerOf } from '../../server/rules/trial/towerFloor';
import { SPARE } from './expected';
import type { Fields } from './values';

/**
 * Written into counters in place of a row's exact condition, so one number serves fights, scores,
 * donations, card counts and invitations. It works as long as the first rows ask for no more than
 * 10,000.
 */
const PLENTY = 10_000;

/** A request on the way there. One that is refused was not needed, or leaves the goal ungranted, which the test tells. */
export function play<Reply extends object>(player: Player, type: RequestClass<object, Reply>, fields: Fields = {}) {
  try {
    // The fields go through the codec and back, so the rule gets a decoded request and not the
    // bare object given here. The rule is then called directly on the player's current turn, with
    // no connection between. A type without a rule throws a TypeError here, which the catch passes
    // on.
    return ruleFor(type)!(callOf(type.decode(type.encode(fields)), player, player.turn)) as Draft<Reply>;
  } catch (error) {
    // Only a refusal turns into undefined, so callers that use the reply must allow for its
    // absence. Other errors go on to the test, as they mean that a rule broke and not that it said
    // no.
    if (error instanceof Refusal) return undefined;
    throw error;
  }
}

/**
 * Fills a counter that an activity keeps under `name`. The name has to be the one that the rule
 * itself reads, such as 'activations' or 'tokens'; a different one would fill a doc of its own and
 * leave the goal unmet.
 */
function countUp(player: Player, type: ActType, name: string): void {
  activity(type).doc(name, () => ({ count: 0 }))(player).count = PLENTY;
}

/**
 * Puts the raid in front of one event and returns the code by which a request names it. `more` is
 * spread last, so it can add fields such as `hp` or `quiz` and could also replace the level.
 */
function meet(player: Player, type: WuchaoEventType, more: Partial<RaidEvent> = {}): Fields {
  const code = `met${type}`;
  // The whole list is replaced, so events from an earlier call are gone and the request can only
  // mean this one.
  runningRaid(player).events = [{ type, level: 1, code, ...more }];
  return { code };
}

/** One of the raid's team, half dead. */
function wounded(player: Player): Fields {
  const { team, hps } = runningRaid(player);
  const hero = team[0]!.member.code;
  // Hit points are kept by hero code, not by place in the team. The first member must exist, or
  // the line before throws.
  hps[hero] = 50;
  return { hero };
}

/** The first victory of a run that began long ago. */
function seen(player: Player, type: FightType, run?: Draft<m.InfiniteChanllengeExecuteResponse>): Fields {
  // The stored run is changed in place. If there is no doc or no run, the zero goes to a throwaway
  // object, so a refused start does not fail here.
  Object.assign(player.find<{ run: object }>(`battles/${type}`)?.run ?? {}, { starttime: 0 });
  // Without a reply or a first battle this is undefined, and the request then goes out without a
  // battle code.
  return { battleCode: run?.battleResp?.[0]?.playback?.battlecode };
}

/**
 * Each entry pairs a request with a function that changes the player and returns the fields to
 * send. The function has to run before the request, on the same player. Returning undefined, as
 * the two boss entries do, means that the state was all that was needed.
 */
const steps: [RequestClass, (player: Player) => Fields | undefined][] = [
  [
    m.ArenaTreasureChestRequest,
    (player) => {
      seasonOf(player).fights = PLENTY;
      return { weekbox: arenaChests.rows[0]!.id };
    },
  ],
  [
    m.NiuBeeTaskBonusRequest,
    (player) => {
      // The act is set to 0 to match `chainTasks(0)` below, and nothing counts as taken, so the
      // chain's first task is still to be claimed.
      Object.assign(artifactsOf(player), { act: 0, taken: [] });
      return { code: `${chainTasks(0)[0]!.id}` };
    },
  ],
  [
    m.ConquestBonusReceiveRequest,
    (player) => {
      // Emptied so that the first reward cannot be refused as one already received.
      player.doc('stageRewards', () => ({ ids: [] })).ids = [];
      return { id: stageRewards.rows[0]!.id };
    },
  ],
  [
    m.FortDefeatBoxRequest,
    (player) => {
      const run = runOf(player);
      // The chest must belong to the difficulty of the player's run. `finish` is then set to that
      // chest's id, as far as the run has to have come. With no such chest the run stays as it is
      // and `box` is undefined.
      const chest = gauntletChests.rows.find(({ difficulty }) => difficulty === run.type);
      if (chest) run.finish = chest.id;
      return { box: chest?.id };
    },
  ],
  [
    m.GodWarChanllengeExecuteRequest,
    (player) => {
      enterArena(player);
      // The player enters the arena first and then gets a score of 10,000 on this turn's board,
      // before asking for the last seat in the table.
      arenaBoard.note(player.turn, player.code, PLENTY);
      return { id: seats.rows.at(-1)!.id, evolve: 1 };
    },
  ],
  [
    m.InfiniteShownRequest,
    (player) => {
      play(player, m.InfiniteChanllengeRequest);
      // The argument is evaluated before `seen` starts, so the battle is fought and its run stored
      // by the time `seen` sets the start time back to 0. Calling `play` any later would leave the
      // new run with its fresh start time.
      return seen(player, FightType.TYPE_灵台试炼, play(player, m.InfiniteChanllengeExecuteRequest));
    },
  ],
  [
    m.SoloRideShownRequest,
    (player) => {
      const hero = player.roster.heroes[0]!.code;
      // As above, the ride is played before `seen` touches the stored run. It needs a hero's code,
      // and the first of the roster serves.
      return seen(player, FightType.TYPE_远古秘境, play(player, m.SoloRideChanllengeExecuteRequest, { hero }));
    },
  ],
  [
    m.UnionContributeBonusRequest,
    (player) => {
      // The guild's progress for the day is written directly, while the player's own contribution
      // goes through its rule on the next line, so both the total and the player's share are
      // there.
      donatedToday(player.turn, guildFor(player)).progress = PLENTY;
      play(player, m.UnionContributeRequest, { type: 1 });
      return { box: donationChests.rows[0]!.id };
    },
  ],

  [
    m.PlainsArenaChanllengePromotedRequest,
    (player) => {
      const { season, tier } = standingOf(player);
      // Exactly the wins that the current tier asks for, which also tests that the bound itself is
      // enough.
      season.win = tier.condition;
      return {};
    },
  ],
  [
    m.PlainsArenaBoxRequest,
    (player) => {
      const { season } = standingOf(player);
      // Chests belong to a rank, so the one for the player's present level is chosen and its own
      // condition met. A level without a chest would throw on the next line.
      const chest = plainsChests.rows.find(({ rank }) => rank === season.level)!;
      season.win = chest.condition;
      return { box: chest.id };
    },
  ],
  [
    m.PlainsArenaLevelRewardRequest,
    (player) => {
      const { season } = standingOf(player);
      const { id, condition } = plainsTierRewards.rows[0]!;
      // The level is only ever raised here: a player already above the first tier's condition
      // keeps the higher one.
      season.level = Math.max(season.level, condition);
      // Clears the rewards already taken, so that the first can be asked for again.
      plainsCareer(player).levelbox = [];
      return { level: id };
    },
  ],

  [m.WuchaoChanllengeRequest, (player) => ({ ...meet(player, WuchaoEventType.Enemy, { hp: 1 }), ...wounded(player) })],
  [m.WuchaoPoisonRequest, (player) => meet(player, WuchaoEventType.Enemy, { hp: 100 })],
  [m.WuchaoEventDropRequest, (player) => ({ code: [meet(player, WuchaoEventType.Drop, { item: water(1) }).code] })],
  [m.WuchaoCureRequest, wounded],
  [
    m.WuchaoBoxRequest,
    (player) => {
      const raid = runningRaid(player);
      const { id, condition } = raidChests.rows[0]!;
      // Both get the chest's condition, so the raid stands on that stage and has also passed it.
      raid.stage = raid.passStage = condition;
      return { box: id };
    },
  ],
  [
    m.WuchaoNextStageRequest,
    (player) => {
      const raid = runningRaid(player);
      // Marks the present stage as passed without fighting through its events, which is what
      // moving on waits for.
      raid.passStage = raid.stage;
      return {};
    },
  ],
  [m.WuchaoEventGoodsAddRequest, (player) => meet(player, WuchaoEventType.NewGoods)],
  [m.WuchaoEventGuessRequest, (player) => meet(player, WuchaoEventType.Guess)],
  [m.WuchaoEventChestRequest, (player) => meet(player, WuchaoEventType.Chest)],
  [m.WuchaoEventQuizRequest, (player) => meet(player, WuchaoEventType.Quiz, { quiz: raidQuestions.rows[0]!.id })],

  [
    m.ActFlopCardNextRequest,
    (player) => {
      // The default in the factory gives a board in its first round; its cards are replaced just
      // below.
      const board = activity(ActType.TYPE_翻牌活动).doc('board', () => ({ round: 1, cards: [] as object[] }))(player);
      // The board holds one card, both grand and turned, so the main prize is already found when
      // the next round is asked for.
      board.cards = [{ grand: true, turned: true, goods: water(1) }];
      return {};
    },
  ],
  [
    m.ActGhostActiveTaskGroupBoxDrawRewardRequest,
    (player) => {
      // Claims each task through its own rule, so the marks that complete a line are set as in
      // play. Tasks that are refused are passed over, since `play` swallows refusals.
      for (const { id } of boardTasks) play(player, m.ActGhostActiveTaskDrawRewardRequest, { id });
      return { id: lineBoxes[0]!.id };
    },
  ],
  [
    m.ActGhostActiveTaskNumDrawRewardRequest,
    (player) => {
      countUp(player, ActType.TYPE_神魔卡池, 'activations');
      return { id: countBoxes[0]!.id };
    },
  ],
  [
    m.ActWarLogDrawRewardRequest,
    (player) => {
      countUp(player, ActType.TYPE_征战日志, 'tokens');
      return { type: WarLogTrack.TOKENS, id: tokenMilestones.rows[0]!.id };
    },
  ],
  [
    m.ActSevenGoalDrawBoxRewardRequest,
    (player) => {
      // The day's goals are claimed one by one for the box that counts them; a refused goal does
      // not stop the loop.
      for (const { id } of sevenDayRows.rows) play(player, m.ActSevenGoalDrawRewardRequest, { id });
      return { id: sevenDayBoxes.rows[0]!.id };
    },
  ],
  [
    m.ActWeeklyCardActiveBoxDrawRewardRequest,
    (player) => {
      grant(player, [water(100)]);
      // The loop counts the growth it expects, not what the tree reports. With a condition of 50
      // and a growth of 20, for example, it would water at 0, 20 and 40, three times. The water
      // granted above has to last for all rounds.
      for (let grown = 0; grown < treeBoxes[0]!.condition; grown += GROWTH_OF_A_WATERING)
        play(player, m.ActWeeklyCardActiveTaskCurrencyRequest);
      return { id: treeBoxes[0]!.id };
    },
  ],
  [
    m.WeiXinInviteFriendsDrawRewardRequest,
    (player) => {
      invitedBy(player).count = PLENTY;
      return { id: inviteMilestones[0]!.id };
    },
  ],
  [
    m.QuestionnaireRewardRequest,
    (player) => {
      // Puts the sheet at its end without answering anything, so the reward for a finished
      // questionnaire can be asked for.
      sheetOf(player).questionId = NO_MORE_QUESTIONS;
      return { dataId: questionnaires.rows.at(-1)!.id };
    },
  ],
  [
    m.ActRushRankPersonalDrawRewardRequest,
    (player) => {
      // Takes the first task of the first kind. Object keys come back as text, hence the
      // `Number(type)` in the returned fields.
      const [type, [task]] = Object.entries(rushTasks)[0]!;
      // The task's goal serves as the key into Deed, and the deed is recorded once, as if the
      // player had just done it.
      did(player, Deed[task!.goal]);
      return { type: Number(type), id: task!.id };
    },
  ],
  [
    m.WarOrderClimbRewardRequest,
    (player) => {
      const { layer } = climbLevels.rows[0]!;
      const tower = towerOf(player);
      // Raises the tower floor to the first layer if it is lower, and leaves a higher floor alone.
      tower.floor = Math.max(tower.floor, layer);
      return { type: WarOrderRewardType.LEVEL, id: layer };
    },
  ],

  [
    m.KowFinalFanRequest,
    (player) => {
      // The final's own reply supplies the codes. If it is refused or lists no final, `open` is
      // undefined and both fields are left undefined.
      const [open] = play(player, m.KowFinalInfoRequest)?.finalInfo ?? [];
      return { finalCode: open?.finalCode, code: open?.players?.[0]?.playerInfo?.playerCode };
    },
  ],
  [m.WorldBossChanllengeQuickRequest, ({ turn, code }) => void worldBossBoard(turn).hit(code, 1)],
  [m.UnionBossSweepRequest, (player) => void bossOf(player.turn, guildFor(player)).board.hit(player.code, 1)],
  [
    m.StrategyUpgradeRequest,
    (player) => {
      const hero = player.roster.heroes[0]!;
      const book = strategies.rows[0]!;
      // The book goes into slot 0, the same that `pos` names below.
      hero.magics[0] = book.id;
      // The price stands on the row of the book that the upgrade leads to, not on the row of the
      // book in the slot.
      grant(player, strategies.find(book.upgradeid)!.costValue);
      return { hero: hero.code, pos: 0 };
    },
  ],
  [
    m.UnionWarChanllengeRequest,
    (player) => ({ code: battleOf(player.turn, guildFor(player).code)?.foe.forts.at(-1)?.code, star: 1 }),
  ],
  [
    m.HeroStarStageUpRequest,
    (player) => {
      // Looks for a line that has a fourth order at ten stars. The lookup wants a form's data id,
      // so one is built from the line: id 12 would give 1200.
      const line = heroLines.find(({ id }) => starOrderOf({ dataId: id * 100, star: 10 }, 4))!;
      // The fourth order takes any hero of nine stars.
      const hero = Object.assign(addHero(player, formId(line, 10)), { star: 10 });
      // A second hero, to be given up for the first. Its star is overwritten after adding, and
      // Object.assign hands back the same object, so its code can be sent below.
      const given = Object.assign(addHero(player, SPARE), { star: 9 });
      grant(player, [starOrderOf(hero, 4)!.costValue!]);
      return { code: hero.code, expend: [given.code], star: 10, starStage: 4 };
    },
  ],
  [
    m.GoodsOrderRequest,
    (player) => {
      const order = placeOrder(player, charges.rows[0]!.id);
      // No payment takes place here, so the order's end is set by hand to what a paid one has.
      order.end = 'paid';
      return { orderid: order.id };
    },
  ],
];

/**
 * Keyed by the request class itself, so a lookup needs the same class object. If a class were
 * listed twice, the later entry would win.
 */
export const STATES = new Map(steps);
