import { heroData } from '../../../content/tables/hero/heroData';
import { lineIdOf } from '../../../content/tables/hero/heroLines';
import { type HeroStarRow, heroForms, heroStars, type StarCost } from '../../../content/tables/hero/heroStars';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { StarCostType } from '../../../protocol/enums/hero';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { starKey } from '../battle/attributes';
import { isConverting } from '../goods/conversion';
import { pay } from '../goods/goods';
import { isOpen } from '../player/functions';
import { consume, freeHeroes } from './consume';
import { goodsOf, noteFed, type StarPrice } from './starRefund';

/** The high stars open with the player and the world. */
const GATES: Readonly<Record<number, FuncModule>> = {
  11: FuncModule.TYPE_升11星,
  12: FuncModule.TYPE_升12星,
  13: FuncModule.TYPE_升13星,
  14: FuncModule.TYPE_升14星,
  15: FuncModule.TYPE_升15星,
};

/** What the next star makes of a hero: a form that is complete goes on as the next one. Refused when there is no way. */
export function nextStar(player: Player, hero: Hero): HeroStarRow {
  // The form that waits for it was drawn and paid for at its present star.
  if (isConverting(player, hero)) refuse(Result.OfficeChangeWaiting);
  const { dataId, star } = hero;
  const { startop, evolutionid } = heroForms.find(dataId) ?? refuse(Result.HeroStarUpper);
  const next =
    heroStars.find(starKey({ dataId: star < startop ? dataId : evolutionid, star: star + 1 })) ??
    refuse(Result.HeroStarUpper);
  const gate = GATES[next.starlv];
  if (gate !== undefined && !isOpen(player, gate)) refuse(Result.HeroStarLock);
  return next;
}

export function fits(
  { dataId, star }: Pick<Hero, 'dataId' | 'star'>,
  { conditionType, heroId, raceId, starLv }: StarCost,
): boolean {
  if (star !== starLv) return false;
  if (conditionType === StarCostType.APPOINT_HERO) return lineIdOf(dataId) === lineIdOf(heroId);
  return conditionType === StarCostType.ANY_HERO || heroData.find(dataId)?.power === raceId;
}

/** Who is left over when these heroes, in whatever order, fill the entries that ask for heroes; undefined if they can't. */
export function leftOver<T extends Pick<Hero, 'dataId' | 'star'>>(
  heroes: readonly T[],
  starCost: readonly StarCost[],
): readonly T[] | undefined {
  const entries = starCost.filter(({ conditionType }) => conditionType !== StarCostType.ITEM);
  let left = heroes;
  // A line lies within its camp, so nobody is missed later when the choosiest entry takes first.
  for (const entry of entries.sort((a, b) => a.conditionType - b.conditionType)) {
    const taken = left.filter((hero) => fits(hero, entry)).slice(0, entry.count);
    if (taken.length < entry.count) return undefined;
    left = left.filter((hero) => !taken.includes(hero));
  }
  return left;
}

/** Takes the price of a hero's star, its heroes by their codes, and returns what they leave behind. */
export function payStar(player: Player, hero: Hero, price: StarPrice, codes: readonly string[], refusal: number) {
  if (codes.includes(hero.code)) refuse(Result.HeroStarCantSelf);
  const given = freeHeroes(player, codes, refusal);
  if (leftOver(given, price.starCost)?.length !== 0) refuse(refusal);
  pay(player, goodsOf(price));
  noteFed(hero, price, given);
  return consume(player, given);
}
