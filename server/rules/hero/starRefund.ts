/** What a hero's stars took. It is noted as it is paid, so that a cheap hero never comes back as a dear one. */
import { campShard, debris } from '../../../content/tables/goods/debris';
import { formId, type HeroLine, lineOfForm } from '../../../content/tables/hero/heroLines';
import { heroStars, ORDERS, type StarCost, starOrderOf, wonOrders } from '../../../content/tables/hero/heroStars';
import { type ItemValue, shard, summed, times } from '../../../content/tables/values';
import { StarCostType } from '../../../protocol/enums/hero';
import type { Hero } from '../../game/state';
import { starKey } from '../battle/attributes';

/** What a star or one of its orders takes. */
export interface StarPrice {
  starCost: readonly StarCost[];
  costValue?: ItemValue;
}

type Raised = Pick<Hero, 'dataId' | 'star' | 'starStage' | 'fed'>;

const ANY_CAMP = 100;
/** Shards of a camp make heroes of these stars. */
const [LOWEST_OF_CAMP, HIGHEST_OF_CAMP] = [4, 5];

const wholeHero = (shardId: number) => shard(shardId, debris.find(shardId)!.synthesis);

/** The star with which heroes of this line come. */
export const firstStar = (dataId: number): number => lineOfForm(dataId).stars[0]!;

export const goodsOf = ({ starCost, costValue }: StarPrice): ItemValue[] => [
  ...starCost.flatMap(({ type, id, count }) => (type && id ? { type, id, count } : [])),
  ...(costValue ? [costValue] : []),
];

/** The shards for the hero itself, and all that its stars took. */
const takenApart = (hero: Raised): ItemValue[] => [
  wholeHero(formId(lineOfForm(hero.dataId), firstStar(hero.dataId))),
  ...starRefund(hero),
];

export function noteFed(hero: Hero, price: StarPrice, given: readonly Hero[]): void {
  // Without an order won, what stands there is from before a rollback and has come back.
  const earlier = hero.starStage.length > 0 ? tookAt(hero, hero.star) : [];
  hero.fed = { ...hero.fed, [hero.star]: summed([...earlier, ...goodsOf(price), ...given.flatMap(takenApart)]) };
}

/** All that the stars above `downTo` and the won orders took, heroes as shards. */
export function starRefund(hero: Raised, downTo = firstStar(hero.dataId)): ItemValue[] {
  const last = hero.starStage.length > 0 ? hero.star : hero.star - 1;
  const stars = Array.from({ length: last - downTo + 1 }, (_, step) => downTo + step);
  return summed(stars.flatMap((star) => tookAt(hero, star)));
}

/** Of a hero that was handed out with its stars nothing is noted: the tables tell what they would have taken. */
function tookAt(hero: Raised, star: number): ItemValue[] {
  const line = lineOfForm(hero.dataId);
  const listed = (price: StarPrice) => [
    ...goodsOf(price),
    ...price.starCost.flatMap((entry) => times(standIn(entry, line), entry.count)),
  ];
  return hero.fed?.[star] ?? (star === hero.star ? wonOrders(hero) : pricesAt(line, star)).flatMap(listed);
}

const plain = (line: HeroLine, star: number): Raised => ({
  dataId: formId(line, line.stars.findLast((first) => first <= star)!),
  star,
  starStage: [],
});

function pricesAt(line: HeroLine, star: number): StarPrice[] {
  const form = plain(line, star);
  const row = heroStars.find(starKey(form))!;
  return row.herostarorder ? Array.from({ length: ORDERS }, (_, order) => starOrderOf(form, order + 1)!) : [row];
}

/** What comes back for one hero of an entry. */
function standIn({ conditionType, starLv }: StarCost, line: HeroLine): ItemValue[] {
  if (conditionType === StarCostType.ITEM) return [];
  if (conditionType === StarCostType.APPOINT_HERO) return takenApart(plain(line, starLv));
  if (starLv < LOWEST_OF_CAMP) return [wholeHero(campShard(ANY_CAMP, starLv))];
  if (starLv <= HIGHEST_OF_CAMP) return [wholeHero(campShard(line.camp, starLv))];
  // It was any hero of the camp, so its copies are not those of this line.
  const [own, ofCamp] = [formId(line, line.stars[0]!), campShard(line.camp, HIGHEST_OF_CAMP)];
  const fed = starRefund(plain(line, starLv), HIGHEST_OF_CAMP);
  return [wholeHero(ofCamp), ...fed.map((one) => (one.id === own ? { ...one, id: ofCamp } : one))];
}
