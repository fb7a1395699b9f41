/** How a steady player raises stars: the line-up's own copies are kept for it, and material is made when it is needed. */
import { conversions } from '../../content/tables/city/mansion';
import { formId, lineIdOf, lineOfForm } from '../../content/tables/hero/heroLines';
import { heroStars, type StarCost, starOrderOf } from '../../content/tables/hero/heroStars';
import { FuncModule } from '../../protocol/enums/funcModule';
import { CampType, StarCostType } from '../../protocol/enums/hero';
import { ItemShopPage } from '../../protocol/enums/shop';
import * as m from '../../protocol/messages';
import type { Hero } from '../../server/game/state';
import { starKey } from '../../server/rules/battle/attributes';
import { freeIn } from '../../server/rules/hero/consume';
import { goodsOf, type StarPrice } from '../../server/rules/hero/starRefund';
import { fits } from '../../server/rules/hero/stars';
import { campOf, fieldedHeroes, promise } from './raising';
import type { Habit } from './SteadyPlayer';

interface Raise {
  hero: Hero;
  expend: Hero[];
}

const nextOrder = (hero: Hero) => hero.starStage.length + 1;

/** Of the next star, or of its next order. Nothing at the top. */
function priceOf(hero: Hero): StarPrice | undefined {
  const row = heroStars.find(starKey(hero))!;
  if (row.herostarorder) return starOrderOf(hero, nextOrder(hero));
  return row.starCost.length > 0 ? row : undefined;
}

/**
 * The raises, in their order, by which a hero gets its next star from these spare ones; nothing if they do not suffice.
 * The `kept` go only where a copy is asked for.
 */
function plan(hero: Hero, spare: readonly Hero[], kept: (hero: Hero) => boolean): Raise[] | undefined {
  const price = priceOf(hero);
  if (!price) return undefined;
  const raises: Raise[] = [];
  const expend: Hero[] = [];
  const left = () => {
    const used = new Set([hero, ...expend, ...raises.flatMap((raise) => raise.expend)].map(({ code }) => code));
    return spare.filter(({ code }) => !used.has(code));
  };
  function find(cost: StarCost): Hero | undefined {
    const isCopy = cost.conditionType === StarCostType.APPOINT_HERO;
    const candidates = left()
      .filter((one) => fits({ ...one, star: cost.starLv }, cost) && (isCopy || !kept(one)))
      .filter(({ star, dataId }) => star <= cost.starLv && cost.starLv <= lineOfForm(dataId).top)
      .sort((a, b) => b.star - a.star)
      .filter((one, index, all) => all.findIndex((other) => starKey(other) === starKey(one)) === index);
    for (const candidate of candidates) {
      const before = raises.length;
      let made: Hero | undefined = candidate;
      while (made && made.star < cost.starLv) {
        const steps = plan(made, left(), kept);
        raises.push(...(steps ?? []));
        made = steps && raised(made);
      }
      if (made) return made;
      raises.length = before;
    }
    return undefined;
  }
  for (const cost of price.starCost.filter(({ conditionType }) => conditionType !== StarCostType.ITEM))
    for (let count = 0; count < cost.count; count++) {
      const found = find(cost);
      if (!found) return undefined;
      expend.push(found);
    }
  return [...raises, { hero, expend }];
}

function raised(hero: Hero): Hero {
  const [line, star] = [lineOfForm(hero.dataId), hero.star + 1];
  return { ...hero, star, dataId: formId(line, line.stars.findLast((first) => first <= star)!) };
}

/** Of each hero of the line-up, for its next stars. */
const COPIES_KEPT = 2;

/** The lowest of the line-up first. A spare hero who can pass one of them takes the place. */
export const raiseStars: Habit = async (me) => {
  const spare = me.look((player) => player.roster.heroes.filter(freeIn(player)).filter(({ star }) => star >= 3));
  const team = me.look(fieldedHeroes).sort((a, b) => a.star - b.star);
  const copies = team.map((own) => spare.filter(({ dataId }) => lineIdOf(dataId) === lineIdOf(own.dataId)));
  const saved = new Set(copies.flatMap((ofLine) => ofLine.slice(0, COPIES_KEPT).map(({ code }) => code)));
  const kept = ({ code }: Hero) => saved.has(code);
  const rivals = spare.filter(
    (hero) => !copies.flat().includes(hero) && promise(hero) >= Math.min(...team.map(promise)),
  );
  for (const hero of [...team, ...rivals]) {
    const raises = plan(hero, spare, kept);
    if (!raises || !me.canPay(...raises.flatMap((raise) => goodsOf(priceOf(raise.hero)!)))) continue;
    let done: unknown;
    for (const { hero: one, expend } of raises) {
      const fields = { code: one.code, expend: expend.map(({ code }) => code) };
      done = heroStars.find(starKey(one))!.herostarorder
        ? await me.ask(m.HeroStarStageUpRequest, { ...fields, star: one.star, starStage: nextOrder(one) })
        : await me.ask(m.HeroStarUpRequest, fields);
    }
    if (!done) continue;
    me.note(`${me.look((player) => player.hero(hero.code).star)} stars`);
    return true;
  }
  return false;
};

const CONVERTED_STAR = 4;

/** One try a day at the mansion: a spare hero without a twin is changed if that makes a pair. */
export const convertHero: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_主公府)) return;
  const spare = me
    .look((player) => player.roster.heroes.filter(freeIn(player)))
    .filter((hero) => hero.star === CONVERTED_STAR && campOf(hero) <= CampType.TYPE_YI);
  const isSingle = (form: number) => spare.filter(({ dataId }) => dataId === form).length % 2 === 1;
  const hero = spare.find(({ dataId }) => isSingle(dataId));
  const { costValue } = conversions.find(({ subtype }) => subtype === CONVERTED_STAR)!;
  if (!hero || !me.canPay(costValue) || !me.isFirstToday('conversion')) return;
  const confirm = isSingle((await me.ask(m.OfficeHeroChangeRequest, { hero: hero.code }))!.target);
  await me.ask(m.OfficeHeroChangeConfirmRequest, { confirm });
  if (confirm) me.note('conversion');
};

const REGRETTED_STAR = 7;

/** Once it changes its mind: a hero who has fallen behind gives its stars back at the temple, for a charm that is bought. */
export const rollBackHero: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_置换神殿) || me.diary.temple) return;
  const team = me.look(fieldedHeroes);
  const hero = team.find(({ star }) => star === REGRETTED_STAR);
  if (!hero || !team.some(({ star }) => star > REGRETTED_STAR)) return;
  const charm = heroStars.find(starKey(hero))!.dropCostValue!;
  if (!me.holds(charm)) {
    const { goods } = (await me.ask(m.ItemShopRequest, { type: ItemShopPage.PAGE1 }))!;
    const { id } = goods.find(({ purchase }) => purchase!.dataId === charm.id)!;
    await me.ask(m.ItemShopBuyRequest, { id, num: charm.count });
  }
  if (await me.ask(m.SevenStarRestoreRequest, { hero: hero.code })) me.note('temple');
};
