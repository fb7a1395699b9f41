import { heroData } from '../../content/tables/heroData';
import { lineIdOf } from '../../content/tables/heroLines';
import { type HeroStarRow, heroForms, heroStars, type StarCost } from '../../content/tables/heroStars';
import type { ItemValue } from '../../content/tables/values';
import { FuncModule } from '../../protocol/enums/funcModule';
import { StarCostType } from '../../protocol/enums/hero';
import { Result } from '../../protocol/enums/result';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import type { Hero } from '../game/state';
import { starKey } from './attributes';
import { consume, freeHeroes } from './consume';
import { isOpen } from './functions';
import { pay } from './goods';

/** The high stars open with the player and the world. */
const GATES: Readonly<Record<number, FuncModule>> = {
  11: FuncModule.TYPE_升11星,
  12: FuncModule.TYPE_升12星,
  13: FuncModule.TYPE_升13星,
  14: FuncModule.TYPE_升14星,
  15: FuncModule.TYPE_升15星,
};

/** What the next star makes of a hero: a form that is complete goes on as the next one. Refused when there is no way. */
export function nextStar(player: Player, { dataId, star }: Hero): HeroStarRow {
  const { startop, evolutionid } = heroForms.find(dataId) ?? refuse(Result.HeroStarUpper);
  const next =
    heroStars.find(starKey({ dataId: star < startop ? dataId : evolutionid, star: star + 1 })) ??
    refuse(Result.HeroStarUpper);
  const gate = GATES[next.starlv];
  if (gate !== undefined && !isOpen(player, gate)) refuse(Result.HeroStarLock);
  return next;
}

function fits({ dataId, star }: Hero, { conditionType, heroId, raceId, starLv }: StarCost): boolean {
  if (star !== starLv) return false;
  if (conditionType === StarCostType.APPOINT_HERO) return lineIdOf(dataId) === lineIdOf(heroId);
  return conditionType === StarCostType.ANY_HERO || heroData.find(dataId)?.power === raceId;
}

/** Whether these heroes, in whatever order, fill all entries and none is left over. */
function fill(heroes: readonly Hero[], entries: readonly StarCost[]): boolean {
  let left = heroes;
  // A line lies within its camp, so nobody is missed later when the choosiest entry takes first.
  for (const entry of entries.toSorted((a, b) => a.conditionType - b.conditionType)) {
    const taken = left.filter((hero) => fits(hero, entry)).slice(0, entry.count);
    if (taken.length < entry.count) return false;
    left = left.filter((hero) => !taken.includes(hero));
  }
  return left.length === 0;
}

/** What a star or one of its orders takes. */
interface StarPrice {
  starCost: readonly StarCost[];
  costValue?: ItemValue;
}

/** Takes the price of a hero's star, its heroes by their codes, and returns what they leave behind. */
export function payStar(player: Player, hero: Hero, price: StarPrice, codes: readonly string[], refusal: number) {
  if (codes.includes(hero.code)) refuse(Result.HeroStarCantSelf);
  const given = freeHeroes(player, codes, refusal);
  const wanted = price.starCost.filter(({ conditionType }) => conditionType !== StarCostType.ITEM);
  if (!fill(given, wanted)) refuse(refusal);
  const goods = price.starCost.flatMap(({ type, id, count }) => (type && id ? { type, id, count } : []));
  pay(player, price.costValue ? [...goods, price.costValue] : goods);
  return consume(player, given, player.turn.now);
}
