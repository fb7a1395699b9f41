/*
 * Runs the seals of the camps: a player gives up a hero to unlock one, pays items to raise its
 * level and stage, and gets the price of the stages back on a reset. Each request that changes a
 * seal passes checkOffered first, directly or through ownSeal. The functions of type Next only
 * describe a step or name the reason against it, so requests and red points can share them. What a
 * seal gives reaches the heroes of its camp through the bonus.
 */
import { heroData } from '../../../content/tables/hero/heroData';
import { sealStages, seals } from '../../../content/tables/hero/seals';
import { parameters } from '../../../content/tables/parameters';
import { summed } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { CampOpenDayKeys } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  JadeSealInfoRequest,
  JadeSealLevelUpRequest,
  JadeSealStageUpRequest,
  JadeSealStageUpResetRequest,
  JadeSealUnlockRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { DAY } from '../../game/time/periods';
import { bonus } from '../../rules/battle/army';
import { lacking } from '../../rules/goods/goods';
import { consume, freeHeroes, isFree } from '../../rules/hero/consume';
import { levelRowOf, type Seal, sealsOf, sealValues, stageRowOf } from '../../rules/hero/seals';
import { type Step, takeSteps } from '../../rules/hero/steps';
import { checkOpen, isOpen } from '../../rules/player/functions';

const SACRIFICE_STAR = 5;

const newSeal = (camp: number): Seal => ({ camp, level: 1, exp: 0, stagelevel: 0, stagestage: 0 });
const findSeal = (player: Player, camp: number) => sealsOf(player).find((seal) => seal.camp === camp);
const campOf = ({ dataId }: Hero) => heroData.find(dataId)?.power ?? 0;
/**
 * The star must match exactly, so a six-star hero is refused just like a four-star one.
 */
const unlocks = (hero: Hero, camp: number) => hero.star === SACRIFICE_STAR && campOf(hero) === camp;

/** A camp's seal comes when the days of its parameter are over. */
const isOffered = ({ turn }: Player, camp: number) =>
  turn.reached(turn.opened + parameters[CampOpenDayKeys[camp - 1]!] * DAY);

function checkOffered(player: Player, camp: number): void {
  // An unknown camp has to be refused first, because isOffered finds its parameter by the camp's
  // number and relies on there being one.
  if (!seals.find(camp)) refuse(Result.ParamError);
  checkOpen(player, FuncModule.TYPE_玉玺);
  if (!isOffered(player, camp)) refuse(Result.FunctionNotOpen);
}

function ownSeal(player: Player, camp: number): Seal {
  checkOffered(player, camp);
  return findSeal(player, camp) ?? refuse(Result.JadeSealNeedUnlock);
}

/** A step, or the code that says why there is none. */
type Next = (seal: Seal) => Step | number;

const nextPress: Next = (seal) => {
  const { next, exp, expup, itemValue } = levelRowOf(seal);
  // A next of -1 marks the last level.
  if (next === -1) return Result.JadeSealLevelUpper;
  const raise = () => {
    seal.exp += exp;
    // What is left over counts for the next level: at 90 exp, a press of 30 with an expup of 100
    // enters the next level with 20. One press rises by one level at most, even if the rest would
    // be enough for another.
    if (seal.exp >= expup) Object.assign(seal, { level: next, exp: seal.exp - expup });
  };
  return { cost: itemValue, raise };
};

const nextStage: Next = (seal) => {
  const { id, upgrade, condition, itemValue } = stageRowOf(seal);
  if (upgrade === 0) return Result.JadeSealStageUpper;
  if (seal.level < condition) return Result.JadeSealNeedLevelUp;
  // The next stage is the row with the following id, so the ids of one camp must be without gaps.
  // The test for an upgrade of 0 above has to end the row of stages, or this would run into
  // another camp's row or none.
  const { level, stage } = sealStages.find(id + 1)!;
  return { cost: itemValue, raise: () => Object.assign(seal, { stagelevel: level, stagestage: stage }) };
};

function raised(player: Player, camp: number, next: Next): Seal {
  const seal = ownSeal(player, camp);
  const step = next(seal);
  // A code becomes a refusal here, so nextPress and nextStage themselves never refuse and can be
  // asked by the red points too.
  takeSteps(player, () => (typeof step === 'number' ? refuse(step) : step));
  return seal;
}

answer(JadeSealInfoRequest, ({ player }) => ({
  jsinfos: seals.rows.map(({ type: camp }) => {
    const seal = findSeal(player, camp);
    return seal ? { ...seal, unlock: true } : { camp };
  }),
}));

answer(JadeSealUnlockRequest, ({ req: { camp, herocode }, player }) => {
  checkOffered(player, camp);
  if (findSeal(player, camp)) refuse(Result.JadeSealHadUnlock);
  const heroes = freeHeroes(player, [herocode], Result.AltarHeroForbid);
  // Being free is not enough; star and camp must fit as well. Both failures give the same code.
  if (!heroes.every((hero) => unlocks(hero, camp))) refuse(Result.AltarHeroForbid);
  sealsOf(player).push(newSeal(camp));
  return { costherocode: herocode, display: consume(player, heroes) };
});

answer(JadeSealLevelUpRequest, ({ req: { camp }, player }) => {
  const { level, exp } = raised(player, camp, nextPress);
  return { camp, level, exp };
});

answer(JadeSealStageUpRequest, ({ req: { camp }, player }) => {
  const { stagelevel, stagestage } = raised(player, camp, nextStage);
  return { camp, stagelevel, stagestage };
});

answer(JadeSealStageUpResetRequest, ({ req: { camp }, player, grant }) => {
  const seal = ownSeal(player, camp);
  // Read before the stage is set back, since the refund depends on how far the seal had come.
  const reached = stageRowOf(seal).id;
  // The price of a stage-up stands in the row that it starts from, so the reached row itself is
  // not paid yet. For a camp with the ids 1 to 4 and a seal at 3, the prices of rows 1 and 2 come
  // back.
  const paid = sealStages.rows.flatMap(({ id, type, itemValue }) => (type === camp && id < reached ? itemValue : []));
  Object.assign(seal, { stagelevel: 0, stagestage: 0 });
  return { camp, display: grant(summed(paid)) };
});

bonus((player) => {
  // The values are worked out once for each seal and shared by all heroes of the camp. A camp
  // without a seal adds nothing.
  const byCamp = new Map(sealsOf(player).map((seal) => [seal.camp, sealValues(seal)]));
  return (hero) => byCamp.get(campOf(hero)) ?? [];
});

/**
 * Uses isOpen where checkOffered uses checkOpen, because a red point needs an empty list and not a
 * refusal.
 */
const offeredCamps = (player: Player): number[] =>
  isOpen(player, FuncModule.TYPE_玉玺) ? seals.rows.flatMap(({ type }) => (isOffered(player, type) ? type : [])) : [];

const canTake = (next: Next) => (player: Player) =>
  offeredCamps(player).some((camp) => {
    const seal = findSeal(player, camp);
    const step = seal && next(seal);
    // The type test rules out two cases at once: undefined for a seal that is still locked, and a
    // number for a step that is not possible. Only the cost is looked at and raise is not called,
    // so asking changes nothing.
    return typeof step === 'object' && !lacking(player, step.cost);
  });

redPoint(RedPointId.玉玺_升级, canTake(nextPress));
redPoint(RedPointId.玉玺_升阶, canTake(nextStage));
redPoint(RedPointId.玉玺_解锁, (player) =>
  offeredCamps(player).some(
    (camp) =>
      !findSeal(player, camp) && player.roster.heroes.some((hero) => unlocks(hero, camp) && isFree(player, hero)),
  ),
);

// The last camps stay locked, so that unlocking can be tried too.
prepare((player, by) => {
  // The levels go to the first camps in table order, so a list must not be longer than the table
  // of seals.
  const levels = by<number[]>({ new: [], rich: [24, 12, 9], all: [60, 35, 30, 18] });
  levels.forEach((level, index) => {
    // Level 24 gives stagelevel 1, level 12 gives 0, and level 9 would give -1 without the
    // Math.max. Below level 10 stagestage stays 0 too, as on a new seal.
    const stagelevel = Math.max(Math.floor(level / 10) - 1, 0);
    sealsOf(player).push({ ...newSeal(seals.rows[index]!.type), level, stagelevel, stagestage: level < 10 ? 0 : 2 });
  });
});
