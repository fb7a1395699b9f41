/*
 * Answers the requests for undoing a hero's stars, either down to BASE_STAR or down to
 * SENIOR_STAR, and for turning a hero into one of another line by giving copies. A predicate on
 * the hero's star row decides who qualifies, and the same predicate serves the list and the deed,
 * so what is listed is also what the deed accepts. A deed finds the hero, works out what comes
 * back, pays, and then alters the hero. The last lines stock prepared accounts with copies.
 */
import { BASE_STAR, SENIOR_STAR } from '../../../content/tables/city/temple';
import { heroData } from '../../../content/tables/hero/heroData';
import { formId, lineIdOf, lineNamed } from '../../../content/tables/hero/heroLines';
import { heroForms, heroStars } from '../../../content/tables/hero/heroStars';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  SeniorAltarBackRequest,
  SeniorAltarRequest,
  SeniorAltarSelectHeroRequest,
  SevenStarRequest,
  SevenStarRestoreRequest,
  TempleChangeRequest,
  TempleRequest,
  TempleTargetHerosRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { armyOf } from '../../rules/battle/army';
import { starKey } from '../../rules/battle/attributes';
import { turnInto } from '../../rules/battle/formats';
import { reward } from '../../rules/goods/goods';
import { consume, freeHeroes, isFree } from '../../rules/hero/consume';
import { addHero, heroRecord } from '../../rules/hero/heroes';
import { freedBy, rollBack, rollbackOf } from '../../rules/hero/rollback';
import { starRefund } from '../../rules/hero/starRefund';
import { checkOpen } from '../../rules/player/functions';

type Test = (hero: Hero) => boolean;

/**
 * Form and star together select the row. The lists call this for each hero in the roster, so one
 * hero without a row would break the whole list.
 */
const rowOf = (hero: Hero) => heroStars.find(starKey(hero))!;
const lineOf = ({ dataId }: Hero) => lineIdOf(dataId);
const campOf = ({ dataId }: Hero) => heroData.find(dataId)!.power;

const mayRestore: Test = (hero) => rowOf(hero).backoff;
const mayGoBack: Test = (hero) => rowOf(hero).seniorbackoff > 0;
/**
 * A begun star stage bars the exchange, even when the row itself allows it.
 */
const mayChange: Test = (hero) => rowOf(hero).barter > 0 && hero.starStage.length === 0;

function candidates(player: Player, qualifies: Test) {
  checkOpen(player, FuncModule.TYPE_置换神殿);
  const army = armyOf(player);
  return { heros: player.roster.heroes.filter(qualifies).map((hero) => heroRecord(hero, army)) };
}

/**
 * The open check comes first, so a closed temple is reported whatever the code. An unknown code
 * and an unfit hero then end in the same refusal.
 */
function candidate(player: Player, code: string, qualifies: Test, refusal: number): Hero {
  checkOpen(player, FuncModule.TYPE_置换神殿);
  return player.roster.heroes.find((hero) => hero.code === code && qualifies(hero)) ?? refuse(refusal);
}

answer(SevenStarRequest, ({ player }) => candidates(player, mayRestore));

answer(SevenStarRestoreRequest, ({ req, player, pay, grant }) => {
  const hero = candidate(player, req.hero, mayRestore, Result.TempleHeroCantRestore);
  // Read before the rollback, because the row depends on the star that the rollback lowers.
  const { dropCostValue, dropGetValue } = rowOf(hero);
  const [itself, shards] = dropGetValue!;
  // The row already grants copies and shards for the stars. Leaving the shards in the refund would
  // pay them out twice.
  const stones = starRefund(hero, BASE_STAR).filter(({ type }) => type !== RewardType.TYPE_碎片);
  const rollback = rollbackOf(hero, { star: BASE_STAR, level: 1, stage: 0 }, [shards, ...stones]);
  pay([dropCostValue!]);
  rollBack(player, hero, rollback);
  // The first of them is the hero, who stays where it stands.
  grant([{ ...itself, count: itself.count - 1 }]);
  // The reply shows the full count, say 3, although 2 were granted above.
  return { hero: hero.code, back: [reward(itself), ...freedBy(rollback)] };
});

/** What the preview tells and the deed does. */
function seniorRollback(player: Player, code: string) {
  // Nothing is altered here, so the preview can drop the result while the deed goes on to pay and
  // apply it.
  const hero = candidate(player, code, mayGoBack, Result.TempleHeroCantBack);
  const rollback = rollbackOf(hero, { star: SENIOR_STAR }, starRefund(hero, SENIOR_STAR));
  // For display: it is put in front of the reply and not granted. The id is taken from the state
  // after the rollback, since below ten stars the hero has another form.
  const itself = { type: RewardType.TYPE_HERO, dataId: rollback.after.dataId, number: SENIOR_STAR };
  return { hero, rollback, back: [itself, ...freedBy(rollback)] };
}

answer(SeniorAltarRequest, ({ player }) => candidates(player, mayGoBack));

answer(SeniorAltarSelectHeroRequest, ({ req, player }) => ({ back: seniorRollback(player, req.hero).back }));

answer(SeniorAltarBackRequest, ({ req, player, pay }) => {
  const { hero, rollback, back } = seniorRollback(player, req.hero);
  // Must come before the rollback. Afterwards rowOf would find the nine-star row and its price.
  pay([rowOf(hero).seniorDropCostValue!]);
  rollBack(player, hero, rollback);
  return { hero: heroRecord(hero, armyOf(player)), back };
});

/** The form in which the line of a copy has the hero's star, if the copy may be given for that hero. */
function formFrom(copy: Hero, hero: Hero): number | undefined {
  // A copy serves at exactly the base star, from the hero's camp and from a different line.
  if (copy.star !== BASE_STAR || campOf(copy) !== campOf(hero) || lineOf(copy) === lineOf(hero)) return undefined;
  // Goes from the base form to its evolved form and looks that up at the hero's star, so ZHANG
  // given for GUAN_10 yields ZHANG_10. Without such a row the result is undefined and the copy is
  // not accepted.
  return heroStars.find(starKey({ dataId: heroForms.find(copy.dataId)!.evolutionid, star: hero.star }))?.heroid;
}

answer(TempleRequest, ({ player }) => candidates(player, mayChange));

answer(TempleTargetHerosRequest, ({ req, player }) => {
  const hero = candidate(player, req.hero, mayChange, Result.TempleHeroCantChange);
  return candidates(player, (copy) => formFrom(copy, hero) !== undefined && isFree(player, copy));
});

answer(TempleChangeRequest, ({ req: { hero: code, targets }, player, pay }) => {
  const hero = candidate(player, code, mayChange, Result.TempleHeroCantChange);
  const { bartercostheronum, barterCostValue } = rowOf(hero);
  if (targets.includes(code)) refuse(Result.TempleHeroCantExpendSelf);
  // Counts different codes, so a repeated one cannot stand in for a missing copy: [a, b, c, d, a]
  // counts 4.
  if (new Set(targets).size !== bartercostheronum) refuse(Result.TempleHeroExpendNumber);
  const copies = freeHeroes(player, targets, Result.TempleHeroCantChange);
  const lines = new Set(copies.map(lineOf));
  if (lines.size > 1) refuse(Result.TempleHeroExpendSame);
  if (lines.has(lineOf(hero))) refuse(Result.TempleHeroCantChangeSame);
  // Checks every copy, but keeps the first form. That is enough because the copies were just found
  // to share one line.
  const [form] = copies.map((copy) => formFrom(copy, hero) ?? refuse(Result.TempleHeroCantChange));
  pay([barterCostValue!]);
  const back = consume(player, copies);
  turnInto(player, hero, form!);
  return { hero: heroRecord(hero, armyOf(player)), back };
});

/** Enough copies to replace the highest hero of their camp. */
prepare((player, by) => {
  const line = lineNamed('青狮精');
  for (let made = by({ new: 0, rich: 7, all: 20 }); made > 0; made--) addHero(player, formId(line, BASE_STAR));
});
