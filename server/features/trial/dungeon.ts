/*
 * Runs the daily dungeons: stages are fought once in order, and cleared ones are swept for their
 * goods. Two documents carry the state: the highest cleared stage of each theme, which lasts, and
 * the sweeps of each theme, which begin anew every day. Fights move the first forward through
 * settle, and sweeps count in the second through spendTry. What a client sees, the prices and the
 * limits are worked out from these two on each request.
 */
import { type DungeonRow, dungeonStages, FREE_SWEEPS, sweepPrice } from '../../../content/tables/trial/dungeons';
import { times } from '../../../content/tables/values';
import { FightType } from '../../../protocol/enums/fight';
import { DailyDungeonFunc } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { DungeonStageState, FormatType } from '../../../protocol/kinds';
import {
  DungeonChanllengeBattleClearRequest,
  DungeonChanllengeExecuteRequest,
  DungeonChanllengeRequest,
  DungeonProgressAcquireRequest,
  DungeonSweepOneButtonRequest,
  DungeonSweepRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { enemyTeam } from '../../battle/enemies';
import { battleMode } from '../../battle/road/mode';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import { armyOf } from '../../rules/battle/army';
import { lacking, pay } from '../../rules/goods/goods';
import { formationPower } from '../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { vipOf } from '../../rules/player/levels';

/**
 * The keys are themes, counted from 1. A missing key means that nothing was done there yet.
 */
type ByTheme = Partial<Record<number, number>>;

const THEMES = DailyDungeonFunc.map((_, index) => index + 1);
/**
 * The hundreds of a stage id are its theme: 105 and 115 belong to theme 1, 401 to theme 4.
 */
const themeOf = (id: number) => Math.floor(id / 100);
/**
 * Also the check of a theme that comes from a request: one without a function is refused.
 */
const functionOf = (theme: number) => DailyDungeonFunc[theme - 1] ?? refuse(Result.ParamError);

/** The id of the highest stage that is cleared. */
const clearedOf = (player: Player) => player.doc('dungeon', (): ByTheme => ({}));
/**
 * After 104 comes 105, and a theme with nothing cleared starts at its first stage, as 400 + 1 =
 * 401. Past the last stage the result has no row in the table, which callers have to bear in mind.
 */
const nextStage = (player: Player, theme: number) => (clearedOf(player)[theme] ?? theme * 100) + 1;
const sweptToday = (player: Player) => player.doc('dungeonSweeps', (): ByTheme => ({}), daily);

/**
 * With two free sweeps and three made, one was bought: no free try is left, the paid ones are one
 * fewer than var7, and the price is that for a buyer who has bought once.
 */
function triesOf(player: Player, theme: number) {
  const swept = sweptToday(player)[theme] ?? 0;
  const bought = Math.max(0, swept - FREE_SWEEPS);
  return {
    freetimes: Math.max(0, FREE_SWEEPS - swept),
    paytimes: vipOf(player).var7 - bought,
    price: sweepPrice(bought),
  };
}

/** A free one while there is one. */
function spendTry(player: Player, theme: number): void {
  const { freetimes, paytimes, price } = triesOf(player, theme);
  if (freetimes === 0) {
    // The limit is checked before the purse, so nothing is paid for a try that does not exist.
    if (paytimes <= 0) refuse(Result.DungeonSweepTimesLack);
    pay(player, [price]);
  }
  const swept = sweptToday(player);
  // Counted after the payment, so that a try that could not be paid is not used up.
  swept[theme] = (swept[theme] ?? 0) + 1;
  did(player, Deed.fightDungeons, 1, theme);
}

/**
 * Gives the row of a stage whose theme is open to the player. An unknown id is refused before its
 * theme is looked at.
 */
function openStage(player: Player, id: number): DungeonRow {
  const row = dungeonStages.find(id) ?? refuse(Result.ParamError);
  checkOpen(player, functionOf(themeOf(id)));
  return row;
}

answer(DungeonProgressAcquireRequest, ({ player }) => ({
  dungeons: THEMES.map((type) => {
    const { freetimes, paytimes, price } = triesOf(player, type);
    const next = nextStage(player, type);
    return {
      type,
      open: isOpen(player, functionOf(type)),
      freetimes,
      paytimes,
      cost: { type: price.type, dataId: price.id, number: price.count },
      stages: dungeonStages.rows
        .filter(({ id }) => themeOf(id) === type && id <= next)
        .map(({ id }) => ({ id, state: id < next ? DungeonStageState.SWEEP : DungeonStageState.CHANLLENGE })),
    };
  }),
}));

const dungeon = battleMode({
  type: FightType.TYPE_日常副本,
  execute: DungeonChanllengeExecuteRequest,
  clear: DungeonChanllengeBattleClearRequest,
  // A lost fight changes nothing and brings nothing. A won one moves the theme forward and counts
  // as a deed, but takes none of the day's tries.
  settle(player, id: number, { won }) {
    if (!won) return [];
    // The id is written without a comparison. It rests on the challenge, which lets a player start
    // the next stage and no other.
    clearedOf(player)[themeOf(id)] = id;
    did(player, Deed.fightDungeons, 1, themeOf(id));
    return dungeonStages.find(id)!.itemValue;
  },
});

answer(DungeonChanllengeRequest, ({ req: { id }, player }) => ({
  battle: dungeon.challenge(player, () => {
    const { leave, dps } = openStage(player, id);
    // Cleared stages are refused here as well as later ones, so the goods of a victory cannot be
    // fought for again.
    if (id !== nextStage(player, themeOf(id))) refuse(Result.DungeonCantChanllenge);
    if (player.profile.level < leave) refuse(Result.DungeonChanllengeLowLevel);
    if (formationPower(armyOf(player)) < dps) refuse(Result.DungeonChanllengeLowPower);
    // Seed, level and power come from the stage alone; nothing of the player goes into the enemy
    // team.
    const right = enemyTeam({ seed: `dungeon${id}`, level: leave, power: dps });
    return { left: savedTeam(player, FormatType.NORMAL), right, about: id };
  }),
}));

answer(DungeonSweepRequest, ({ req: { id }, player, grant }) => {
  const { itemValue } = openStage(player, id);
  // With 105 as the next stage, 104 can be swept and 105 cannot.
  if (id >= nextStage(player, themeOf(id))) refuse(Result.DungeonCantSweep);
  // The try is spent first, and a refusal there keeps the goods from being granted.
  spendTry(player, themeOf(id));
  return { rewards: grant(itemValue) };
});

answer(DungeonSweepOneButtonRequest, ({ req: { type, usePayTimes }, player, grant }) => {
  checkOpen(player, functionOf(type));
  // The stage before the next is the highest cleared one. In a theme with nothing cleared this
  // gives an id such as 500, which has no row, and the refusal follows.
  const { itemValue } = dungeonStages.find(nextStage(player, type) - 1) ?? refuse(Result.DungeonNoStageCanSweep);
  // It is asked anew after every sweep, because the price and the tries that are left change with
  // each.
  const hasAnother = () => {
    const { freetimes, paytimes, price } = triesOf(player, type);
    return freetimes > 0 || (usePayTimes && paytimes > 0 && !lacking(player, [price]));
  };
  // Without leave to pay, the first try must not reach the payment in spendTry. With it, spendTry
  // itself tells whether the tries or the goods are lacking.
  if (!usePayTimes && !hasAnother()) refuse(Result.DungeonSweepTimesLack);
  // The first try tells what is lacking; after it the sweep goes as far as it can.
  let sweeps = 0;
  do {
    spendTry(player, type);
    sweeps++;
  } while (hasAnother());
  // The goods are granted once, multiplied by the number of sweeps.
  return { rewards: grant(times(itemValue, sweeps)) };
});

// Only free tries light the badge; paid ones that are left do not.
redPoint(RedPointId.历练_每日副本切页, (player) =>
  THEMES.some((theme) => isOpen(player, functionOf(theme)) && triesOf(player, theme).freetimes > 0),
);

prepare((player, by) => {
  const stages = by<readonly number[]>({
    new: [],
    middle: [4, 3, 3, 2],
    rich: [10, 10, 9, 9, 8],
    all: [15, 14, 14, 14, 14],
  });
  // The counts become ids, so 4, 3, 3, 2 give 104, 203, 303 and 402. A theme beyond the end of the
  // list stays without an entry, as if nothing in it was cleared.
  for (const [index, count] of stages.entries()) clearedOf(player)[index + 1] = (index + 1) * 100 + count;
});
