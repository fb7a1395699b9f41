/** The habits that make the line-up stronger. */
import { artifactSlots } from '../../content/tables/artifacts';
import { dutyOf } from '../../content/tables/heroData';
import { heroStages } from '../../content/tables/heroLevels';
import { type Duty, lineIdOf } from '../../content/tables/heroLines';
import { heroStars } from '../../content/tables/heroStars';
import { strategies } from '../../content/tables/strategies';
import { FuncModule } from '../../protocol/enums/funcModule';
import { StarCostType } from '../../protocol/enums/hero';
import { FormatType } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import type { Hero } from '../../server/game/state';
import { artifactsOf, passedChain } from '../../server/rules/artifacts';
import { starKey } from '../../server/rules/attributes';
import { isFree } from '../../server/rules/consume';
import { formatOf } from '../../server/rules/formats';
import { ARTIFACT_SLOTS, emptyFormat, HERO_SLOTS, levelCap } from '../../server/rules/heroes';
import { nextLevel, nextStage } from '../../server/rules/raising';
import { fits } from '../../server/rules/stars';
import type { Habit } from './SteadyPlayer';

const mainFormat = (player: Player) => formatOf(player, FormatType.NORMAL);

export const fieldedHeroes = (player: Player): Hero[] =>
  HERO_SLOTS.map((slot) => mainFormat(player)[slot]).flatMap((code) => (code ? player.hero(code) : []));

const FRONT_TO_BACK: readonly Duty[] = ['tank', 'warrior', 'assassin', 'mage', 'healer'];

/** The six with the most stars, the sturdy ones in front. Who leaves the line-up leaves equipment and levels to the others. */
export const lineUp: Habit = async (me) => {
  const best = me
    .look(({ roster }) => roster.heroes)
    .sort((a, b) => b.star - a.star || b.level - a.level)
    .filter((hero, index, all) => all.findIndex(({ dataId }) => lineIdOf(dataId) === lineIdOf(hero.dataId)) === index)
    .slice(0, HERO_SLOTS.length);
  const place = ({ dataId }: Hero) => FRONT_TO_BACK.indexOf(dutyOf(dataId));
  const format = emptyFormat();
  for (const [index, { code }] of best.sort((a, b) => place(a) - place(b)).entries()) format[HERO_SLOTS[index]!] = code;
  const level = me.look(({ profile }) => profile.level);
  const open = artifactSlots.rows.filter(({ lv }) => lv <= level).length;
  for (const [index, { code }] of me.look(artifactsOf).owned.reverse().slice(0, open).entries())
    format[ARTIFACT_SLOTS[index]!] = code;

  const leaving = me.look(fieldedHeroes).filter(({ code }) => !best.some((hero) => hero.code === code));
  await me.ask(m.FormatSaveRequest, { type: FormatType.NORMAL, format });
  for (const { code } of leaving) {
    await me.ask(m.HeroEquipOffFastRequest, { code });
    await me.ask(m.HeroRebirthConfirmRequest, { code });
  }
};

const LEVELS_AT_ONCE = 5;

/** Always the lowest of those who can go on, until the purse is empty. */
export const raiseLevels: Habit = async (me) => {
  const lowest = (player: Player) =>
    fieldedHeroes(player)
      .filter((hero) => typeof nextLevel(player, hero) !== 'number' || typeof nextStage(hero) !== 'number')
      .sort((a, b) => a.level - b.level);
  for (;;) {
    const hero = me
      .look(lowest)
      .find((one) => one.level < levelCap(one) || me.canPay(...heroStages.find(one.stage)!.itemValue));
    if (!hero) return;
    const { code } = hero;
    const raised =
      hero.level < levelCap(hero)
        ? await me.ask(m.HeroLevelUpRequest, { code, times: LEVELS_AT_ONCE })
        : await me.ask(m.HeroStageUpRequest, { code });
    if (!raised) return;
  }
};

/** The spare heroes that a hero's next star takes, if they are all there. */
function materialFor(hero: Hero, spare: readonly Hero[]): string[] | undefined {
  const price = heroStars.find(starKey(hero))!.starCost.filter((cost) => cost.conditionType !== StarCostType.ITEM);
  const taken: string[] = [];
  for (const cost of price) {
    const fit = spare.filter((one) => one.code !== hero.code && !taken.includes(one.code) && fits(one, cost));
    if (fit.length < cost.count) return undefined;
    taken.push(...fit.slice(0, cost.count).map(({ code }) => code));
  }
  return taken.length > 0 ? taken : undefined;
}

/** The line-up first, then the spare heroes who may join it or become its material. */
export const raiseStars: Habit = async (me) => {
  const spare = me.look((player) => player.roster.heroes.filter((hero) => isFree(player, hero)));
  const rising = [5, 4].flatMap((from) => spare.filter(({ star }) => star === from));
  for (const hero of [...me.look(fieldedHeroes), ...rising]) {
    const expend = materialFor(hero, spare);
    if (!expend || !(await me.ask(m.HeroStarUpRequest, { code: hero.code, expend }))) continue;
    me.note(`${hero.star + 1} stars`);
    return true;
  }
  return false;
};

export const equip: Habit = async (me) => {
  const dress = async () => {
    for (const { code } of me.look(fieldedHeroes)) await me.ask(m.HeroEquipChangeFastRequest, { code });
  };
  await dress();
  if (!me.mayEnter(FuncModule.TYPE_工坊)) return;
  for (const type of [1, 2, 3, 4]) await me.ask(m.EquipementFusionOneButtonCheckRequest, { type });
  await dress();
};

/** Fills the first slot for a jade and the first for a book, where they are open. */
export const fillSlots: Habit = async (me) => {
  for (const hero of me.look(fieldedHeroes)) {
    const jade = me.look(({ roster }) => roster.souls.at(-1));
    if (jade && !hero.souls[0] && (await me.ask(m.SoulChangeRequest, { hero: hero.code, pos: 0, code: jade.code })))
      me.note('jade');
    const [from = -1] = heroStars.find(starKey(hero))!.magicopen;
    if (from < 0 || hero.star < from || hero.magics[0]) continue;
    const book = strategies.rows.find(({ level, costValue }) => level === 1 && me.canPay(...costValue));
    if (book && (await me.ask(m.StrategyLearnRequest, { hero: hero.code, pos: 0, id: book.id }))) me.note('book');
  }
};

export const strengthenArtifact: Habit = async (me) => {
  if (!me.look(passedChain)) return;
  const code = me.look(mainFormat).NB1;
  if (await me.ask(m.NiuBeeStrongRequest, { code, times: 1 })) me.note('artifact strengthened');
  await me.ask(m.NiuBeeForgingRequest, { code, times: 1 });
  await me.ask(m.NiuBeeTalentRequest, { code, times: 1 });
};
