/*
 * Lets a player take the levels of hero fetters and turns them into attributes for the heroes
 * concerned. The ids of taken levels are stored with the player, and earned compares the heroes'
 * stars with the level table; the info, the activation and the red point all build on these two.
 * The bonus reads the stored ids alone, so it does not shrink when a hero leaves.
 */
import { heroData } from '../../../content/tables/hero/heroData';
import { type HeroFetterLevelRow, heroFetterLevels, heroFetters } from '../../../content/tables/hero/heroFetters';
import type { AttributeValue } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { HeroFetterActivateRequest, HeroFetterInfoRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import type { Hero } from '../../game/state';
import { bonus } from '../../rules/battle/army';
import { heroForms } from '../../rules/hero/heroForms';
import { checkOpen, isOpen } from '../../rules/player/functions';

/** The ids of the levels that were taken; they stay, whatever becomes of the heroes. */
const activeOf = (player: Player) => player.doc('fetters', () => ({ active: [] as number[] })).active;

const lineOf = ({ dataId }: Pick<Hero, 'dataId'>) => heroData.find(dataId)?.collectionId ?? -1;
const membersOf = (level: HeroFetterLevelRow) => heroFetters.find(level.heroFetterId)!.fetterHeroIdHashType;
/** The levels of one group follow each other in their ids, and the groups lie apart. */
const hasLevel = (id: number) => heroFetterLevels.find(id) !== undefined;

/** The levels that the player's heroes have earned and that are not taken yet. Twins count once. */
function earned(player: Player): HeroFetterLevelRow[] {
  // Holds the best star of each line. Two heroes of one line with 7 and 5 stars leave a single 7,
  // so they can fill only one place of a fetter.
  const best = new Map<number, number>();
  for (const hero of heroForms(player)) best.set(lineOf(hero), Math.max(hero.star, best.get(lineOf(hero)) ?? 0));
  const active = activeOf(player);
  // A level is earned when at least count different members reach its star. With a star of 6 and a
  // count of 2, members at 7 and 6 are enough, and members at 7 and 5 are not.
  return heroFetterLevels.rows.filter(
    (level) =>
      !active.includes(level.id) &&
      membersOf(level).filter((line) => (best.get(line) ?? 0) >= level.star).length >= level.count,
  );
}

answer(HeroFetterInfoRequest, ({ player }) => {
  checkOpen(player, FuncModule.TYPE_英雄羁绊);
  const active = activeOf(player).flatMap((id) => heroFetterLevels.find(id) ?? []);
  const open = earned(player);
  const idsOf = (levels: HeroFetterLevelRow[], fetterId: number) =>
    levels.filter(({ heroFetterId }) => heroFetterId === fetterId).map(({ id }) => id);
  return {
    fetters: heroFetters.rows.map(({ id }) => ({
      fetterId: id,
      attributeId: idsOf(active, id),
      canAttributeId: idsOf(open, id),
    })),
  };
});

answer(HeroFetterActivateRequest, ({ req: { attributeId }, player, refuse }) => {
  checkOpen(player, FuncModule.TYPE_英雄羁绊);
  const level = heroFetterLevels.find(attributeId) ?? refuse(Result.ParamError);
  const active = activeOf(player);
  if (active.includes(attributeId)) refuse(Result.HeroFetterActived);
  // A level can be taken only after the one below it: 1001206 needs 1001205. The first level of a
  // group has no row at the id before it and so needs nothing.
  const skips = hasLevel(attributeId - 1) && !active.includes(attributeId - 1);
  if (skips || !earned(player).includes(level)) refuse(Result.HeroFetterCannotActive);
  active.push(attributeId);
  return { attributeId };
});

// Of each group the highest level counts, for the heroes of its fetter.
bonus((player) => {
  const active = activeOf(player);
  // A taken level counts only if the next id is not taken. With 1001205 and 1001206 active,
  // 1001206 alone gives its values.
  const highest = active.filter((id) => !active.includes(id + 1)).flatMap((id) => heroFetterLevels.find(id) ?? []);
  const byLine = new Map<number, AttributeValue[]>();
  for (const level of highest)
    for (const line of membersOf(level)) byLine.set(line, [...(byLine.get(line) ?? []), ...level.attributeValue]);
  // The map is built once for the player and then serves each hero. A line that belongs to several
  // fetters has the values of all of them joined in one list.
  return (hero) => byLine.get(lineOf(hero)) ?? [];
});

redPoint(RedPointId.武将_英雄羁绊, (player) => isOpen(player, FuncModule.TYPE_英雄羁绊) && earned(player).length > 0);
