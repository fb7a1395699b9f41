import { heroLevels, heroStages } from '../../../content/tables/hero/heroLevels';
import { strategies } from '../../../content/tables/hero/strategies';
import { type ItemValue, summed } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { RewardRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Hero } from '../../game/state';
import { isSeated, seatedCodes } from '../city/platform';
import { conversionOf, isConverting } from '../goods/conversion';
import { grant, reward } from '../goods/goods';
import { HERO_SLOTS } from './heroes';
import { standingFormats } from './standing';

/** All that was paid for a hero's levels and stages. */
export const raisingCost = ({ level, stage }: Pick<Hero, 'level' | 'stage'>): ItemValue[] =>
  summed([
    ...heroLevels.rows.flatMap(({ lv, itemValue }) => (lv < level ? itemValue : [])),
    ...heroStages.rows.flatMap(({ id, itemValue }) => (id < stage ? itemValue : [])),
  ]);

/** All that was paid for a book, from its first level on. */
export function bookCost(id: number): ItemValue[] {
  const lower = strategies.rows.find(({ upgradeid }) => upgradeid === id);
  return [...(lower ? bookCost(lower.id) : []), ...(strategies.find(id)?.costValue ?? [])];
}

const one = (type: RewardType, id: number): ItemValue => ({ type, id, count: 1 });

const goodsIn = (hero: Hero): ItemValue[] => [
  ...raisingCost(hero),
  ...hero.equips.flatMap((id) => (id > 0 ? one(RewardType.TYPE_EQUIP, id) : [])),
  ...hero.magics.flatMap(bookCost),
];

const jadesOf = (heroes: readonly Hero[]) => heroes.flatMap(({ souls }) => souls.flatMap((soul) => soul ?? []));

/** What comes back when these heroes are consumed: what they wear, and what their levels, stages and books cost. */
export const leftBy = (heroes: readonly Hero[]): ItemValue[] =>
  summed([...heroes.flatMap(goodsIn), ...jadesOf(heroes).map(({ dataId }) => one(RewardType.TYPE_魂玉, dataId))]);

const backFrom = (heroes: readonly Hero[]): Draft<RewardRecord>[] => leftBy(heroes).map(reward);

/** Tells of heroes whether nothing holds them, so that they may be given away. */
export function freeIn(player: Player): (hero: Pick<Hero, 'lock' | 'code'>) => boolean {
  const held = seatedCodes(player);
  for (const [, format] of standingFormats(player)) for (const slot of HERO_SLOTS) held.add(format[slot]);
  const converting = conversionOf(player).waiting?.hero;
  return ({ lock, code }) => !lock && !held.has(code) && code !== converting;
}

export const isFree = (player: Player, hero: Hero): boolean => freeIn(player)(hero);

/** The heroes behind the codes of a request; it is refused so when one is unknown, named twice or not free. */
export function freeHeroes(player: Player, codes: readonly string[], refusal: number): Hero[] {
  if (new Set(codes).size < codes.length) refuse(refusal);
  return codes.map((code) => {
    const hero = player.roster.heroes.find((own) => own.code === code);
    // No picker marks these, so the refusal must say why.
    if (hero && isSeated(player, hero)) refuse(Result.PlatUpIsStudent);
    if (hero && isConverting(player, hero)) refuse(Result.OfficeChangeWaiting);
    return hero && isFree(player, hero) ? hero : refuse(refusal);
  });
}

/** The heroes leave the roster and nothing vanishes with them. Their jades come back as they are, not rolled anew. */
export function consume(player: Player, heroes: readonly Hero[]): Draft<RewardRecord>[] {
  const { roster } = player;
  roster.heroes = roster.heroes.filter((hero) => !heroes.includes(hero));
  roster.souls.push(...jadesOf(heroes));
  grant(player, heroes.flatMap(goodsIn));
  return backFrom(heroes);
}
