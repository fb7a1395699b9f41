/*
 * Turns heroes and shards into goods, each trade as a pair of requests: one that shows the yield
 * and one that carries it out. Both requests of a pair go through the same checks and the same
 * sums, so what is shown and what is given follow one calculation. Heroes come either from codes
 * in the request or from a rule that gathers low ones, and then take one common path. The rest
 * lights a red point when some hero could be fused and stocks prepared accounts with heroes and
 * shards.
 */
import { essenceFor, soulsFor } from '../../../content/tables/city/sacrifice';
import { debris } from '../../../content/tables/goods/debris';
import { heroData } from '../../../content/tables/hero/heroData';
import { formId, lineNamed } from '../../../content/tables/hero/heroLines';
import { heroStars } from '../../../content/tables/hero/heroStars';
import { shard, summed } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { CampType } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  AltarChipDoRequest,
  AltarChipRequest,
  AltarHeroDoRequest,
  AltarHeroOneButtonDoRequest,
  AltarHeroOneButtonRequest,
  AltarHeroRequest,
  AltarRequest,
  type RewardRecord,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { starKey } from '../../rules/battle/attributes';
import { grant, owned, packageOf, reward } from '../../rules/goods/goods';
import { consume, freeHeroes, freeIn, leftBy } from '../../rules/hero/consume';
import { addHero, heroRecords } from '../../rules/hero/heroes';
import { heroForms } from '../../rules/hero/heroForms';
import { firstStar, starRefund } from '../../rules/hero/starRefund';
import { leftOver } from '../../rules/hero/stars';
import { checkOpen, isOpen } from '../../rules/player/functions';

/**
 * Bounds the codes that one request may name; the one-button path has no such limit.
 */
const MOST_HEROES = 10;
/** One button takes heroes up to this star, and keeps so many of it for each camp: a fusion takes them. */
const [LOW_STAR, KEPT] = [3, 4];
const FUSED_STARS = [4, 5];
const SHARDS = RewardType.TYPE_碎片;

/** One on the platform is among them, so that the player learns what holds it. */
const offered = (player: Player) => heroRecords(player).filter(({ lock, formats }) => !lock && !formats?.length);
const shardsOf = (player: Player) => ({ type: SHARDS, items: packageOf(player, SHARDS) });

/**
 * Refuses an empty list and one of more than ten codes before looking up a hero. The same refusal
 * code is handed to freeHeroes for its own checks.
 */
function chosen(player: Player, codes: readonly string[]): Hero[] {
  checkOpen(player, FuncModule.TYPE_英雄献祭);
  if (codes.length === 0 || codes.length > MOST_HEROES) refuse(Result.AltarHeroForbid);
  return freeHeroes(player, codes, Result.AltarHeroForbid);
}

/**
 * Works on free heroes, so a held one is neither sacrificed nor counted among those kept. Heroes
 * below three stars all go. With six free three-star heroes of one camp, the four of the highest
 * level stay and two go.
 */
function lowHeroes(player: Player): Hero[] {
  checkOpen(player, FuncModule.TYPE_英雄献祭);
  const low = player.roster.heroes.filter(({ star }) => star <= LOW_STAR).filter(freeIn(player));
  // Highest level first, because the slice below keeps the front of this list.
  const best = low.filter(({ star }) => star === LOW_STAR).sort((a, b) => b.level - a.level);
  const kept = Object.values(CampType).flatMap((camp) =>
    best.filter(({ dataId }) => heroData.find(dataId)?.power === camp).slice(0, KEPT),
  );
  return low.filter((hero) => !kept.includes(hero));
}

/** What the altar gives beside that which every consumed hero leaves behind. */
const yieldOf = (heroes: readonly Hero[]) => [
  ...heroes.map(({ dataId }) => essenceFor(firstStar(dataId))),
  ...heroes.flatMap((hero) => starRefund(hero)),
];

/**
 * Changes nothing, so it can serve both the showing request and the start of a sacrifice.
 */
const preview = (heroes: readonly Hero[]) => ({ back: summed([...yieldOf(heroes), ...leftBy(heroes)]).map(reward) });

/**
 * Reports yieldOf together with leftBy in back, but grants yieldOf alone: granting the whole of
 * back would mix in what the heroes leave behind on being consumed.
 */
function sacrifice(player: Player, heroes: readonly Hero[]) {
  // The one button can find no low hero at all; codes from a request were already checked for this
  // in chosen.
  if (heroes.length === 0) refuse(Result.AltarHeroForbid);
  // Worked out while the heroes are still whole, before consume takes them.
  const { back } = preview(heroes);
  consume(player, heroes);
  grant(player, yieldOf(heroes));
  return { back, heros: offered(player) };
}

answer(AltarRequest, ({ player }) => {
  checkOpen(player, FuncModule.TYPE_英雄献祭);
  return { heros: offered(player), pack: shardsOf(player) };
});
answer(AltarHeroRequest, ({ req, player }) => preview(chosen(player, req.heros)));
answer(AltarHeroDoRequest, ({ req, player }) => sacrifice(player, chosen(player, req.heros)));
answer(AltarHeroOneButtonRequest, ({ player }) => preview(lowHeroes(player)));
// The low heroes are gathered anew here, not remembered from the showing request, so a hero
// levelled or put to use in between can change the outcome.
answer(AltarHeroOneButtonDoRequest, ({ player }) => sacrifice(player, lowHeroes(player)));

/**
 * Checks a trade and prices both sides without touching the player; the caller decides whether to
 * pay. A null item fails the type test, since its type reads as undefined.
 */
function shardTrade(player: Player, item: RewardRecord | null) {
  checkOpen(player, FuncModule.TYPE_碎片献祭);
  if (item?.type !== SHARDS || item.number < 1) return refuse(Result.ParamError);
  const row = debris.find(item.dataId) ?? refuse(Result.ParamError);
  // Checked here and not left to the payment, because the showing request never pays.
  if (owned(player, SHARDS, row.id) < item.number) refuse(Result.AltarChipLack);
  return { cost: shard(row.id, item.number), gain: soulsFor(row.star, item.number) };
}

answer(AltarChipRequest, ({ req, player }) => ({ back: [reward(shardTrade(player, req.item).gain)] }));
answer(AltarChipDoRequest, ({ req, player, pay, grant }) => {
  const { cost, gain } = shardTrade(player, req.item);
  pay([cost]);
  // The pack is read after the grant, so it shows the shards left once the trade is done.
  return { back: grant([gain]), pack: shardsOf(player) };
});

/** Some hero could be fused with those that nothing holds. */
function canFuse(player: Player): boolean {
  const heroes = heroForms(player);
  const [isLoose, highest] = [freeIn(player), Math.max(...FUSED_STARS)];
  // Heroes above five stars are left out of the material, as five is the highest star in
  // FUSED_STARS.
  const free = heroes.filter((hero) => hero.star <= highest && isLoose(hero));
  // Candidates stand at four or five stars and still have the star that their form starts with.
  const unfused = heroes.filter(
    ({ dataId, star }) => FUSED_STARS.includes(star) && heroData.find(dataId)?.startcs === star,
  );
  // Copies with the same key share one row of costs, so each key is tried once.
  return [...new Set(unfused.map(starKey))].some((key) => {
    const copies = unfused.filter((hero) => starKey(hero) === key);
    // A held copy is the better one to raise, since it could not serve as material anyway. With
    // one held and two free copies, both free ones stay available; raising a free one would leave
    // one.
    const raised = copies.find((hero) => !isLoose(hero)) ?? copies[0];
    const others = free.filter((hero) => hero !== raised);
    const starCost = heroStars.find(key)?.starCost ?? [];
    // A key without a cost row, or with an empty one, counts as not fusible; without the length
    // test an empty cost could pass as already met.
    return starCost.length > 0 && leftOver(others, starCost) !== undefined;
  });
}

redPoint(RedPointId.祭坛_融合切页, (player) => isOpen(player, FuncModule.TYPE_英雄融合) && canFuse(player));

/** Enough to fuse a 小青 and a 九尾狐, and low heroes and shards to sacrifice. */
const SPARES = {
  虎力大仙: 3,
  羊力大仙: 2,
  蓝采和: 2,
  黑熊精: 4,
  蝎子精: 2,
  韩湘子: 5,
  小青: 2,
  白象精: 4,
  九尾狐: 3,
  牛魔王: 3,
};
const SPARE_SHARDS = 12;

// An empty record for new accounts makes the loop do nothing. For the others each name yields
// heroes in the first form of its line, and twelve shards of that same form.
prepare((player, by) => {
  for (const [name, count] of Object.entries(by<Record<string, number>>({ new: {}, middle: SPARES }))) {
    const line = lineNamed(name);
    const form = formId(line, line.stars[0]!);
    for (let made = 0; made < count; made++) addHero(player, form);
    grant(player, [shard(form, SPARE_SHARDS)]);
  }
});
