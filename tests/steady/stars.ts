/** How a steady player raises stars: the line-up's own copies are kept for it, and material is made when it is needed. */
import { formId, lineIdOf, lineOfForm } from '../../content/tables/hero/heroLines';
import { heroStars, type StarCost, starOrderOf } from '../../content/tables/hero/heroStars';
import { StarCostType } from '../../protocol/enums/hero';
import * as m from '../../protocol/messages';
import type { Hero } from '../../server/game/state';
import { starKey } from '../../server/rules/battle/attributes';
import { freeIn } from '../../server/rules/hero/consume';
import { goodsOf, type StarPrice } from '../../server/rules/hero/starRefund';
import { fits } from '../../server/rules/hero/stars';
import { fieldedHeroes, promise } from './raising';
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

/** The lowest of the line-up first. A spare hero who can pass one of them takes the place. */
export const raiseStars: Habit = async (me) => {
  const spare = me.look((player) => player.roster.heroes.filter(freeIn(player)).filter(({ star }) => star >= 3));
  const team = me.look(fieldedHeroes).sort((a, b) => a.star - b.star);
  const kept = ({ dataId }: Hero) => team.some((own) => lineIdOf(own.dataId) === lineIdOf(dataId));
  const rivals = spare.filter((hero) => !kept(hero) && promise(hero) >= Math.min(...team.map(promise)));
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
