/*
 * Runs a daily series of stages in which wounds carry over from one battle to the next. The first
 * map request of a day fixes the difficulty; after that `matchup` admits only the next stage, the
 * battle mode fights it, and `settle` writes wounds and progress back. Chests, revivals, the red
 * point and the mail for unclaimed chests work on the same `Run`, while a separate record keeps
 * the highest difficulty cleared. In a run a `type` of 0 means not begun, and a life of 0 in `hps`
 * means dead.
 */
import { parameters } from '../../../content/tables/parameters';
import { gauntletChests, gauntletDifficulties, gauntletStages } from '../../../content/tables/trial/gauntlet';
import { diamonds, summed } from '../../../content/tables/values';
import { FightType, MOST_REVIVED_AT_ONCE } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { priceAt } from '../../../protocol/enums/prices';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import {
  FortDefeatBoxRequest,
  FortDefeatChanllengeBattleClearRequest,
  FortDefeatChanllengeExecuteRequest,
  FortDefeatChanllengeQuickRequest,
  FortDefeatChanllengeRequest,
  FortDefeatMapRequest,
  FortDefeatRequest,
  FortDefeatReviveRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { chargedToday } from '../../battle/road/charge';
import { battleMode } from '../../battle/road/mode';
import { teamOf } from '../../battle/team';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import { artifactsOf } from '../../rules/artifact/artifacts';
import { armyOf } from '../../rules/battle/army';
import { checkedFormat, formatOf } from '../../rules/battle/formats';
import { claim } from '../../rules/goods/claim';
import { goodsOf, pay, reward } from '../../rules/goods/goods';
import { formationPower, HERO_SLOTS, heroRecords } from '../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { mailUnclaimed } from '../../rules/social/unclaimed';
import {
  defendersOf,
  gauntletRecordOf,
  noteWounds,
  type Run,
  runOf,
  stagesOf,
  withWounds,
} from '../../rules/trial/gauntlet';

/**
 * The way into the run for player requests: it refuses while the function is closed. `settle` and
 * the chest helpers use `runOf` directly and skip that check.
 */
function openRun(player: Player): Run {
  checkOpen(player, FuncModule.TYPE_过关斩将);
  return runOf(player);
}

/**
 * The number of the current daily period, kept with a battle to tell later whether its run is
 * still the current one.
 */
const today = ({ turn }: Player) => turn.period(daily).number;
const livesOf = ({ hps }: Run) => Object.entries(hps).map(([code, hp]) => ({ code, hp }));
/**
 * Chest ids are compared with stage ids, so chest 18 of difficulty 2 needs a run of type 2 whose
 * `finish` is at least 18.
 */
const isReached = (run: Run, chest: { id: number; difficulty: number }) =>
  chest.difficulty === run.type && chest.id <= run.finish;

/** Each difficulty opens the next. */
const unlockedTypes = (player: Player) =>
  gauntletDifficulties.rows.map(({ type }) => type).filter((type) => type <= gauntletRecordOf(player).cleared + 1);

/**
 * Tells the three refusals apart in this order: a difficulty that is not in the table, one that is
 * still locked, and one for which the army's power is too low. A row without a condition asks for
 * no power.
 */
function checkedDifficulty(player: Player, type: number): number {
  const { condition = 0 } = gauntletDifficulties.find(type) ?? refuse(Result.FortDefeatDifficultError);
  if (!unlockedTypes(player).includes(type)) refuse(Result.FortDefeatDifficultCantSelect);
  return formationPower(armyOf(player)) >= condition ? type : refuse(Result.FortDefeatLowPower);
}

/** The points and the gold of the run's stages: both are named, also while they come to nothing. */
function earnedIn({ type, finish }: Run) {
  const stages = stagesOf(type);
  // Only finished stages count. The totals are then matched by index to the kinds of the first
  // stage, so the stages must list their kinds in the same order.
  const earned = summed(stages.flatMap(({ id, itemValue }) => (id <= finish ? itemValue : [])));
  return stages[0]!.itemValue.map((kind, index) => reward({ ...kind, count: earned[index]?.count ?? 0 }));
}

answer(FortDefeatRequest, ({ player }) => ({ type: openRun(player).type, select: unlockedTypes(player) }));

answer(FortDefeatMapRequest, ({ req, player }) => {
  const run = openRun(player);
  // Only a run that has not begun takes the requested type; later in the day the request's type is
  // ignored, unchecked. A refusal leaves the type at 0, so the player can choose again.
  run.type ||= checkedDifficulty(player, req.type);
  // Until a battle has stored a format in the run, the map shows the player's normal one.
  const { type, finish, box, revived, format = formatOf(player, FormatType.NORMAL) } = run;
  const niubees = artifactsOf(player).owned;
  return {
    type,
    finish,
    box,
    rewards: earnedIn(run),
    format,
    heros: heroRecords(player),
    hps: livesOf(run),
    revived,
    quick: chargedToday(player),
    // It has no `angry` to tell: artifacts begin each battle without spirit power.
    weaponid: niubees.find(({ code }) => code === format.NB1)?.dataId,
    niubees,
    endtime: player.turn.period(daily).end,
  };
});

answer(FortDefeatBoxRequest, ({ req, player, grant }) => {
  const run = openRun(player);
  // An unknown chest gets the same refusal as one that is not reached yet.
  const chest = gauntletChests.find(req.box) ?? refuse(Result.FortDefeatBoxCantReward);
  const codes = { taken: Result.FortDefeatBoxRewarded, early: Result.FortDefeatBoxCantReward };
  claim(run.box, chest.id, isReached(run, chest), codes);
  return { rewards: grant(chest.itemValue) };
});

// Revives dead heroes for diamonds, one by one, at a price that depends on how many the run has
// revived so far.
answer(FortDefeatReviveRequest, ({ req: { codes }, player }) => {
  const run = openRun(player);
  if (codes.length === 0 || codes.length > MOST_REVIVED_AT_ONCE) refuse(Result.ParamError);
  const prices = parameters.runningReborn;
  for (const code of codes) {
    // Only a stored 0 is dead: an unhurt hero has no entry, and a wounded one has more. A code
    // given twice fails here too, since its entry is deleted the first time.
    if (run.hps[player.hero(code).code] !== 0) refuse(Result.ParamError);
    pay(player, [diamonds(priceAt(prices, run.revived))]);
    // Counted inside the loop, so the next hero in the same request pays the next price: the first
    // three cost 100 + 120 + 150 = 370.
    run.revived++;
    // Without an entry the hero counts as unhurt and may be placed in a format again.
    delete run.hps[code];
  }
  return { hps: livesOf(run), revived: run.revived };
});

const gauntlet = battleMode({
  type: FightType.TYPE_过关斩将,
  execute: FortDefeatChanllengeExecuteRequest,
  clear: FortDefeatChanllengeBattleClearRequest,
  // Settles a finished battle from what `matchup` stored about it, and returns the goods to pay.
  settle(player, { fortId, day }: { fortId: number; day: number }, { won, outcome }) {
    // A battle that outlasts its day still pays, but leaves no mark on the new run.
    if (day === today(player)) {
      const run = runOf(player);
      // Wounds are noted after a defeat as well, so a lost attempt has its cost; `finish` moves
      // only on a victory.
      noteWounds(run, outcome.left);
      if (won) run.finish = fortId;
    }
    if (!won) return [];
    const { difficulty, itemValue } = gauntletStages.find(fortId)!;
    const record = gauntletRecordOf(player);
    // Winning the last stage clears the difficulty, such as stage 30 for difficulty 2. The maximum
    // keeps a later run on an easier one from locking what is open.
    if (fortId === stagesOf(difficulty).at(-1)!.id) record.cleared = Math.max(record.cleared, difficulty);
    return itemValue;
  },
});

/**
 * Checks a request and builds both sides of the battle. The format is stored only after the checks
 * have passed, so a refused request leaves the run's format as it was.
 */
function matchup(player: Player, req: Pick<FortDefeatChanllengeRequest, 'fortId' | 'format'>) {
  const run = openRun(player);
  // The first stage beyond `finish` is the only one allowed, which relies on the stages being in
  // ascending order. Before a difficulty is chosen or after the last stage there is none, and the
  // request is refused.
  const stage = stagesOf(run.type).find(({ id }) => id > run.finish);
  if (stage?.id !== req.fortId) return refuse(Result.FortDefeatStageError);
  const format = checkedFormat(player, req.format);
  // An empty slot passes, because no life is stored under an empty code.
  if (HERO_SLOTS.some((slot) => run.hps[format[slot]] === 0)) refuse(Result.ParamError);
  run.format = format;
  // The day travels with the battle so that `settle` can notice a midnight in between.
  const about = { fortId: stage.id, day: today(player) };
  return { left: withWounds(teamOf(player, format), run), right: defendersOf(stage), about };
}

answer(FortDefeatChanllengeRequest, ({ req, player }) => ({
  battle: gauntlet.challenge(player, () => matchup(player, req)),
}));

answer(FortDefeatChanllengeQuickRequest, ({ req, player }) => ({
  battleResp: gauntlet.quick(player, () => matchup(player, req)),
}));

/**
 * Chests that are reached but not taken. The red point and the mail both rely on it, so they agree
 * on what is still owed.
 */
function waitingChests(player: Player) {
  const run = runOf(player);
  return gauntletChests.rows.filter((chest) => isReached(run, chest) && !run.box.includes(chest.id));
}

// Today's run has not begun, or one of its chests waits.
redPoint(
  RedPointId.历练_过关斩将切页,
  (player) =>
    isOpen(player, FuncModule.TYPE_过关斩将) && (runOf(player).type === 0 || waitingChests(player).length > 0),
);

mailUnclaimed({
  name: '仙境闯关',
  // Matches the daily period by which a run is counted, so chests are mailed for the day they were
  // earned on.
  within: ({ turn }) => turn.period(daily),
  collect: (player) => goodsOf(waitingChests(player)),
});

prepare((player, by) => {
  gauntletRecordOf(player).cleared = by({ new: 0, rich: 1, all: 3 });
  // Accounts for which this is false keep a run that has not begun.
  if (!by({ new: false, middle: true, rich: false })) return;
  const { FU, FM, BM } = formatOf(player, FormatType.NORMAL);
  // A run in progress: stage 8 is next, chest 3 is taken, FM is dead, and FU has 42 percent of its
  // life.
  Object.assign(runOf(player), { type: 1, finish: 7, box: [3], hps: { [FU]: 4200, [FM]: 0, [BM]: 7600 } });
});
