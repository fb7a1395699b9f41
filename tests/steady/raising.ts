/** The habits that make the line-up stronger. */

import { isDeepStrictEqual } from 'node:util';
import { artifactStarRow } from '../../content/tables/artifact/artifactGrowth';
import { artifactSlots } from '../../content/tables/artifact/artifacts';
import { dutyOf, heroData } from '../../content/tables/hero/heroData';
import { heroStages } from '../../content/tables/hero/heroLevels';
import { type Duty, lineIdOf, lineOfForm } from '../../content/tables/hero/heroLines';
import { heroStars } from '../../content/tables/hero/heroStars';
import { seals } from '../../content/tables/hero/seals';
import { soulAttributes, souls } from '../../content/tables/hero/souls';
import { strategies } from '../../content/tables/hero/strategies';
import { FuncModule } from '../../protocol/enums/funcModule';
import { AttrType } from '../../protocol/enums/hero';
import { RewardType } from '../../protocol/enums/reward';
import { FormatType } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import type { Hero } from '../../server/game/state';
import { artifactsOf, passedChain } from '../../server/rules/artifact/artifacts';
import { starKey } from '../../server/rules/battle/attributes';
import { formatOf } from '../../server/rules/battle/formats';
import { packageOf } from '../../server/rules/goods/goods';
import { freeIn } from '../../server/rules/hero/consume';
import { ARTIFACT_SLOTS, emptyFormat, HERO_SLOTS, levelCap } from '../../server/rules/hero/heroes';
import { nextLevel, nextStage } from '../../server/rules/hero/raising';
import { sealsOf } from '../../server/rules/hero/seals';
import type { Habit } from './SteadyPlayer';

export const mainFormat = (player: Player) => formatOf(player, FormatType.NORMAL);

/**
 * Follows HERO_SLOTS, so the result is in slot order. An empty slot yields nothing, which makes
 * the list shorter than the number of slots in a line-up with gaps.
 */
export const fieldedHeroes = (player: Player): Hero[] =>
  HERO_SLOTS.map((slot) => mainFormat(player)[slot]).flatMap((code) => (code ? player.hero(code) : []));

/**
 * The sort is stable, so the reversal decides ties: with `strong` 3, 5, 5 the third comes first,
 * then the second, then the first. It also makes a copy, which the sort may reorder without
 * touching the owned list.
 */
const bestArtifacts = (player: Player) =>
  artifactsOf(player)
    .owned.toReversed()
    .sort((a, b) => b.strong - a.strong);

/**
 * The index in this list is the sort key of `lineUp`. A duty missing here would get -1 and stand
 * before the tanks.
 */
const FRONT_TO_BACK: readonly Duty[] = ['tank', 'warrior', 'assassin', 'mage', 'healer'];

/** A hero whose line can rise further goes before one with a star more whose line cannot. */
export const promise = ({ dataId, star }: Hero) => star + (lineOfForm(dataId).top > 6 ? 1.5 : 0);

/**
 * Promise decides, then level; the filter keeps the first of each line, so it must come after the
 * sort. A five-star whose line rises above 6 counts 6.5 and goes before a six-star at the end of
 * its line, which counts 6, but after a seven-star.
 */
export const bestOfEachLine = ({ roster }: Player): Hero[] =>
  roster.heroes
    .toSorted((a, b) => promise(b) - promise(a) || b.level - a.level)
    .filter((hero, index, all) => all.findIndex(({ dataId }) => lineIdOf(dataId) === lineIdOf(hero.dataId)) === index);

/** The six with the most stars, the sturdy ones in front. Who leaves the line-up leaves equipment and levels to the others. */
export const lineUp: Habit = async (me) => {
  const best = me.look(bestOfEachLine).slice(0, HERO_SLOTS.length);
  const place = ({ dataId }: Hero) => FRONT_TO_BACK.indexOf(dutyOf(dataId));
  const format = emptyFormat();
  // Heroes of the same duty keep their order from `bestOfEachLine`, so the more promising one
  // stands further in front.
  for (const [index, { code }] of best.sort((a, b) => place(a) - place(b)).entries()) format[HERO_SLOTS[index]!] = code;
  const level = me.look(({ profile }) => profile.level);
  // Only the number of open slots is taken, and the artifacts fill that many from the front. This
  // relies on the slots opening in the order of ARTIFACT_SLOTS.
  const open = artifactSlots.rows.filter(({ lv }) => lv <= level).length;
  for (const [index, { code }] of me.look(bestArtifacts).slice(0, open).entries())
    format[ARTIFACT_SLOTS[index]!] = code;

  // An unchanged line-up ends here, so nobody is stripped or reborn without need.
  if (isDeepStrictEqual(format, me.look(mainFormat))) return;
  // Must be read before the save: `fieldedHeroes` goes by the saved format, and afterwards those
  // who leave would no longer be in it.
  const leaving = me.look(fieldedHeroes).filter(({ code }) => !best.some((hero) => hero.code === code));
  await me.ask(m.FormatSaveRequest, { type: FormatType.NORMAL, format });
  for (const { code } of leaving) {
    await me.ask(m.HeroEquipOffFastRequest, { code });
    await me.ask(m.HeroRebirthConfirmRequest, { code });
  }
};

/**
 * Sent as `times` in a single request. A larger number saves requests but evens out the heroes'
 * levels more coarsely.
 */
const LEVELS_AT_ONCE = 5;

/** Always the lowest of those who can go on, until the purse is empty. */
export const raiseLevels: Habit = async (me) => {
  // A number from `nextLevel` or `nextStage` means that there is no such step. A hero drops out
  // only when both give one.
  const lowest = (player: Player) =>
    fieldedHeroes(player)
      .filter((hero) => typeof nextLevel(player, hero) !== 'number' || typeof nextStage(hero) !== 'number')
      .sort((a, b) => a.level - b.level);
  for (;;) {
    // A hero at its cap who cannot pay for the next stage is passed over, so that the next lowest
    // gets a turn. Below the cap the purse is not looked at; there the refused request ends the
    // habit.
    const hero = me
      .look(lowest)
      .find((one) => one.level < levelCap(one) || me.canPay(...heroStages.find(one.stage)!.itemValue));
    if (!hero) return;
    const { code } = hero;
    const raised =
      hero.level < levelCap(hero)
        ? await me.ask(m.HeroLevelUpRequest, { code, times: LEVELS_AT_ONCE })
        : await me.ask(m.HeroStageUpRequest, { code });
    // A refusal changes nothing in what picks the hero, so without this return the same request
    // would be repeated without end.
    if (!raised) return;
  }
};

export const equip: Habit = async (me) => {
  const dress = async () => {
    for (const { code } of me.look(fieldedHeroes)) await me.ask(m.HeroEquipChangeFastRequest, { code });
  };
  await dress();
  if (!me.mayEnter(FuncModule.TYPE_工坊)) return;
  for (const type of [1, 2, 3, 4]) await me.ask(m.EquipementFusionOneButtonCheckRequest, { type });
  // Fusion may have made better pieces than those put on before it, so everyone dresses again.
  await dress();
};

/** The best jades, and books as far as they can be paid for, in all slots that are open. */
export const fillSlots: Habit = async (me) => {
  for (const { code: hero, star, dataId, souls: jades, magics } of me.look(fieldedHeroes)) {
    for (const [pos, worn] of jades.entries()) {
      // Looked up again for each slot, because the change before may have taken the best jade. A
      // higher `dataId` counts as the better jade.
      const [jade] = me.look(({ roster }) => roster.souls.toSorted((a, b) => b.dataId - a.dataId));
      // An empty slot counts as 0, so any jade will do there. A worn jade gives way only to a
      // higher id, never to an equal one, which would be a pointless swap.
      if (!jade || jade.dataId <= (worn?.dataId ?? 0) || !hasJadeSlot(dataId, pos)) continue;
      if (await me.ask(m.SoulChangeRequest, { hero, pos, code: jade.code })) me.note('jade');
    }
    // Each entry is the star from which its slot is open, and a negative one never opens. For a
    // hero with 6 stars, an entry of 5 is served, while 7 and -1 are skipped.
    for (const [pos, from] of heroStars.find(starKey({ dataId, star }))!.magicopen.entries()) {
      if (from < 0 || star < from) continue;
      // A filled slot gets one upgrade in each visit. An empty one tries the affordable books of
      // level 1 in table order, until one is accepted.
      if (magics[pos]) await me.ask(m.StrategyUpgradeRequest, { hero, pos });
      else
        for (const { id, level, costValue } of strategies.rows)
          if (level === 1 && me.canPay(...costValue) && (await me.ask(m.StrategyLearnRequest, { hero, pos, id }))) {
            me.note('book');
            break;
          }
    }
  }
};

function hasJadeSlot(dataId: number, pos: number): boolean {
  const { soulposition1, soulposition2 } = heroData.find(dataId)!;
  return (pos === 0 ? soulposition1 : soulposition2) > 0;
}

const SURE_COMPOUND = 5;

export const compoundJades: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_魂玉合成)) return;
  for (const { id, upheave } of souls.rows) {
    // Read inside the loop, so a jade made from an earlier row counts when its own row comes
    // later. Each row compounds once in a visit: of 12 loose jades 5 go and 7 stay.
    const loose = me.look(({ roster }) => roster.souls.filter(({ dataId }) => dataId === id));
    const codes = loose.slice(0, SURE_COMPOUND).map(({ code }) => code);
    if (upheave > 0 && codes.length === SURE_COMPOUND && (await me.ask(m.SoulCompoundRequest, { codes })))
      me.note('jade compounded');
  }
};

/**
 * One attack line among the jade's properties is enough. Only the first value of each attribute
 * row is looked at.
 */
const raisesAttack = (lines: readonly number[]) =>
  soulAttributes.rows.some(
    ({ id, attributeValue }) => lines.includes(id) && attributeValue[0]!.type === AttrType.ATTACK,
  );

/** One try a day, on a worn jade that adds no attack. The new roll is kept if it does. */
export const recastJade: Habit = async (me) => {
  const worn = me.look(fieldedHeroes).flatMap((hero) => hero.souls);
  const jade = worn.find((one) => one && !raisesAttack(one.property));
  if (!jade || !me.isFirstToday('recast') || !me.canPay(...souls.find(jade.dataId)!.recostValue)) return;
  const { code } = jade;
  // The roll is only an offer until it is saved; one without attack is simply left unsaved.
  const { reproperty } = (await me.ask(m.SoulRecoinRequest, { code }))!;
  if (raisesAttack(reproperty) && (await me.ask(m.SoulRecoinSaveRequest, { code }))) me.note('jade recast');
};

export const tieFetters: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_英雄羁绊) || !me.isFirstToday('fetters')) return;
  // The list is fetched once, before the first activation, so whatever an activation makes
  // possible waits for the next visit.
  for (const attributeId of (await me.ask(m.HeroFetterInfoRequest))!.fetters.flatMap((one) => one.canAttributeId))
    if (await me.ask(m.HeroFetterActivateRequest, { attributeId })) me.note('fetter');
};

/** Those that are worn, a step of each kind at a time; and whatever the shards allow. */
export const strengthenArtifacts: Habit = async (me) => {
  if (!me.look(passedChain)) return;
  const format = me.look(mainFormat);
  // Empty slots drop out before anything is asked. A refusal of one kind of step does not hold
  // back the other two.
  for (const code of ARTIFACT_SLOTS.map((slot) => format[slot]).filter(Boolean)) {
    if (await me.ask(m.NiuBeeStrongRequest, { code, times: 1 })) me.note('artifact strengthened');
    await me.ask(m.NiuBeeForgingRequest, { code, times: 1 });
    await me.ask(m.NiuBeeTalentRequest, { code, times: 1 });
  }
  const { owned } = me.look(artifactsOf);
  for (const { dataId, number } of me.look((player) => packageOf(player, RewardType.TYPE_神器碎片))) {
    const own = owned.find((one) => one.dataId === dataId);
    // An artifact not yet owned counts as star 0 and looks up the row of star 1; one with 2 stars
    // looks up star 3. No row means that it is at the top.
    const next = artifactStarRow(dataId, (own?.star ?? 0) + 1);
    if (!next || next.upStar[0]!.count > number) continue;
    if (own ? await me.ask(m.NiuBeeStarUpRequest, { code: own.code }) : await me.ask(m.NiuBeeActiveRequest, { dataId }))
      me.note('artifact from shards');
  }
};

export const campOf = ({ dataId }: Hero): number => lineOfForm(dataId).camp;

const hasSeal = (camp: number) => seals.find(camp) !== undefined;

/** The seal of one camp of the line-up. */
export const raiseSeals: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_玉玺) || !me.isFirstToday('seals')) return;
  // Only the first seal is ever raised, so the camp chosen at the unlocking below stays the one
  // that is served.
  const unlocked = me.look(sealsOf)[0];
  const camps = me.look(fieldedHeroes).map(campOf).filter(hasSeal);
  if (!unlocked) {
    // The price is a free hero with exactly 5 stars, of a camp that the line-up has and that has a
    // seal. The new seal gets its first levels on a later visit.
    const given = me
      .look((player) => player.roster.heroes.filter(freeIn(player)))
      .find((hero) => hero.star === 5 && camps.includes(campOf(hero)));
    if (given) await me.ask(m.JadeSealUnlockRequest, { camp: campOf(given), herocode: given.code });
    return;
  }
  const { camp } = unlocked;
  while (await me.ask(m.JadeSealLevelUpRequest, { camp })) me.note('seal');
  // The request itself is the work, and a refusal ends the loop. Levels that a new stage opens
  // wait for the next visit.
  while (await me.ask(m.JadeSealStageUpRequest, { camp }));
};

/** The best hero outside the line-up shares its level. */
export const seatHeroes: Habit = async (me) => {
  // Once the note below is in the diary, the seat is not given again, even if the ranking changes
  // later.
  if (!me.mayEnter(FuncModule.TYPE_仙台悟道) || me.diary.platform) return;
  // `lineUp` takes the first six of the same ranking, so index 6 is the best one left out. This
  // needs heroes of at least seven lines.
  const heroCode = me.look(bestOfEachLine)[HERO_SLOTS.length]!.code;
  if (await me.ask(m.PlatformUpAddRequest, { index: 0, heroCode })) me.note('platform');
};
