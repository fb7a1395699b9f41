import { type SummonTermsRow, summonPools, summonTerms } from '../../../content/tables/city/summonPools';
import type { Draft } from '../../../protocol/codec';
import type { GachaPool } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { HOUR } from '../../game/time/periods';
import { armyOf } from '../battle/army';
import { collectionOf } from '../hero/collection';
import { addHero, heroRecord } from '../hero/heroes';

const BEST_STAR = 5;

interface Summons {
  /** By pool: when its next free draw comes, and how many draws have gone by without five stars. */
  freeAt: Record<number, number>;
  misses: Record<number, number>;
}

const summonsOf = (player: Player) => player.doc('summon', (): Summons => ({ freeAt: {}, misses: {} }));

export const hasFreeDraw = (player: Player, { type, freeHours }: SummonTermsRow): boolean =>
  freeHours !== undefined && player.turn.reached(summonsOf(player).freeAt[type] ?? 0);

export function takeFreeDraw(player: Player, terms: SummonTermsRow): boolean {
  if (!hasFreeDraw(player, terms)) return false;
  summonsOf(player).freeAt[terms.type] = player.turn.now + terms.freeHours! * HOUR;
  return true;
}

/** Within so many draws five stars are certain; 0 where nothing is promised. */
const drawsToBingo = (player: Player, { type, bingoCount }: SummonTermsRow) =>
  bingoCount ? bingoCount - (summonsOf(player).misses[type] ?? 0) : 0;

export const poolStates = (player: Player): Draft<GachaPool>[] =>
  summonTerms.rows.map((terms) => ({
    type: terms.type,
    freeTimes: Number(hasFreeDraw(player, terms)),
    resetTime: Math.max(0, (summonsOf(player).freeAt[terms.type] ?? 0) - player.turn.now),
    bingoTimes: drawsToBingo(player, terms),
  }));

/** The form that answers one draw. */
export function drawFrom(player: Player, terms: SummonTermsRow): number {
  const isDue = drawsToBingo(player, terms) === 1;
  const { random } = player.turn;
  const { quality, rewardValue } = random.weighted(
    summonPools.rows.filter(({ type, quality }) => type === terms.type && (!isDue || quality === BEST_STAR)),
  );
  const { misses } = summonsOf(player);
  if (terms.bingoCount) misses[terms.type] = quality === BEST_STAR ? 0 : (misses[terms.type] ?? 0) + 1;
  return random.weighted(rewardValue).id;
}

/** Adds drawn forms to the roster, and tells of them as the result view needs it. A hero is new once in a life. */
export function welcome(player: Player, forms: readonly number[]) {
  const known = () => Object.keys(collectionOf(player)).length;
  const newHeroIds: number[] = [];
  const heroes = forms.map((dataId) => {
    const before = known();
    const hero = addHero(player, dataId);
    if (known() > before) newHeroIds.push(dataId);
    return hero;
  });
  const army = armyOf(player);
  return { heros: heroes.map((hero) => heroRecord(hero, army)), newHeroIds };
}
