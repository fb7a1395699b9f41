import { heroData } from '../../../content/tables/hero/heroData';
import { reachableStage } from '../../../content/tables/hero/heroLevels';
import { heroForms, heroStars } from '../../../content/tables/hero/heroStars';
import { type ItemValue, summed, times } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { RewardRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Hero, Soul } from '../../game/state';
import { starKey } from '../battle/attributes';
import { isSeated } from '../city/platform';
import { grant, reward } from '../goods/goods';
import { bookCost, raisingCost } from './consume';
import { levelCap } from './heroes';

/** What going back makes of a hero, and what that sets free. Working it out changes nothing. */
export interface Rollback {
  after: Hero;
  goods: ItemValue[];
  jades: Soul[];
}

/** The second slot for jades may open at a star. */
const BY_STAR = 2;

/**
 * The hero at a lower star, in the form that has it, and no higher in stage and level than that star allows. It keeps
 * its gear, but for the jades and books whose slots close. `forStars` is what its stars bring back.
 */
export function rollbackOf(
  hero: Hero,
  to: Pick<Hero, 'star'> & Partial<Hero>,
  forStars: readonly ItemValue[],
): Rollback {
  const after: Hero = { ...hero, ...to, souls: [...hero.souls], magics: [...hero.magics], starStage: [] };
  if (!heroStars.find(starKey(after))) after.dataId = heroForms.find(hero.dataId)!.degenerationid;
  after.stage = Math.min(after.stage, reachableStage(after));
  after.level = Math.min(after.level, levelCap(after));
  const goods = [...forStars, ...raisingCost(hero), ...times(raisingCost(after), -1)];

  for (const [slot, from] of heroStars.find(starKey(after))!.magicopen.entries()) {
    if (after.star >= from) continue;
    goods.push(...bookCost(hero.magics[slot]!));
    after.magics[slot] = 0;
  }
  const { soulposition2, soulasever2 } = heroData.find(after.dataId)!;
  const jade = soulposition2 === BY_STAR && after.star < soulasever2 ? hero.souls[1] : null;
  if (jade) after.souls[1] = null;
  return { after, goods: summed(goods), jades: jade ? [jade] : [] };
}

/** All that comes back beside the hero, as a reply tells it. */
export const freedBy = ({ goods, jades }: Rollback): Draft<RewardRecord>[] =>
  [...goods, ...jades.map(({ dataId }) => ({ type: RewardType.TYPE_魂玉, id: dataId, count: 1 }))].map(reward);

/** The jades come back as they are, not rolled anew. */
export function rollBack(player: Player, hero: Hero, { after, goods, jades }: Rollback): void {
  if (isSeated(player, hero)) refuse(Result.PlatUpIsStudent);
  Object.assign(hero, after);
  player.roster.souls.push(...jades);
  grant(player, goods);
}
