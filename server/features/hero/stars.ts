/*
 * Raises a hero's star, either in one payment or, where the present star has orders, by filling
 * these one at a time. Both handlers look up the next star first, then let payStar settle the
 * price, and change the hero last. Orders already won add their attributes to the hero through the
 * registered bonus. Rich prepared accounts also receive heroes and jade to spend on stars.
 */
import { Item } from '../../../content/tables/goods/itemIds';
import { formId, lineNamed } from '../../../content/tables/hero/heroLines';
import { type HeroStarRow, heroStars, ORDERS, starOrderOf, wonOrders } from '../../../content/tables/hero/heroStars';
import { item } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { HeroStarStageUpRequest, HeroStarUpRequest } from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Hero } from '../../game/state';
import { armyOf, bonus } from '../../rules/battle/army';
import { starKey } from '../../rules/battle/attributes';
import { grant } from '../../rules/goods/goods';
import { addHero, heroDetail } from '../../rules/hero/heroes';
import { nextStar, payStar } from '../../rules/hero/stars';

/**
 * The row gives both id and star, since a star can turn the hero into another form. The orders
 * belong to the star that is left behind, so the list starts empty again.
 */
function become(hero: Hero, { heroid, starlv }: HeroStarRow): void {
  hero.dataId = heroid;
  hero.star = starlv;
  hero.starStage = [];
}

answer(HeroStarUpRequest, ({ req: { code, expend }, player, refuse }) => {
  const hero = player.hero(code);
  const next = nextStar(player, hero);
  const present = heroStars.find(starKey(hero))!;
  // Such a row names no price: its orders have them.
  if (present.herostarorder) refuse(Result.HeroStarFail);
  // Comes before the hero is changed, so a refused payment leaves the star as it was.
  const back = payStar(player, hero, present, expend, Result.HeroStarFail);
  become(hero, next);
  return { info: heroDetail(hero, armyOf(player)), expend, back };
});

answer(HeroStarStageUpRequest, ({ req: { code, expend, star, starStage }, player, refuse }) => {
  const hero = player.hero(code);
  const next = nextStar(player, hero);
  const order = starOrderOf(hero, starStage) ?? refuse(Result.HeroStarStageFail);
  // The client names the star it believes the hero has. A request meant for an earlier star is
  // thus not charged to the present one.
  if (star !== hero.star) refuse(Result.HeroStarStageFail);
  if (hero.starStage.includes(starStage)) refuse(Result.HeroStarStageUpper);
  const back = payStar(player, hero, order, expend, Result.HeroStarStageFail);
  hero.starStage.push(starStage);
  // Counts after the push: with 3, 1 and 4 filled, order 2 makes the fourth and brings the star.
  if (hero.starStage.length === ORDERS) become(hero, next);
  return { info: heroDetail(hero, armyOf(player)), expend, back };
});

bonus(() => (hero) => wonOrders(hero).flatMap(({ attributeValue }) => attributeValue));

/** Enough to raise a 黄忠 from four stars to six, and a 关羽 from five to eleven. */
const SPARES = [
  { name: '张良', star: 3, count: 4 },
  { name: '黄忠', star: 4, count: 2 },
  { name: '白起', star: 4, count: 8 },
  { name: '黄忠', star: 5, count: 1 },
  { name: '关羽', star: 5, count: 6 },
  { name: '霍去病', star: 5, count: 9 },
  { name: '虞姬', star: 6, count: 4 },
  { name: '韩信', star: 8, count: 1 },
  { name: '韩信', star: 9, count: 1 },
];
const SPARE_JADE = item(Item.stageJade, 55_000);

prepare((player, by) => {
  for (const { name, star, count } of by({ new: [], rich: SPARES })) {
    const line = lineNamed(name);
    // line.stars holds the star at which each form begins, in rising order. With forms beginning
    // at 5 and 10, a hero of eight stars would take the first.
    const form = formId(line, line.stars.findLast((first) => first <= star)!);
    for (let made = 0; made < count; made++) addHero(player, form).star = star;
  }
  grant(player, by({ new: [], rich: [SPARE_JADE], all: [] }));
});
