import type { HeroRecord } from '../../../../../../../protocol/messages';
import { campOf } from '../../../../../../core/general/heroes/heroes';
import { CheckSelectNum, type MaterialChoice, type MaterialPool } from '../../../../../../core/general/heroes/starUp';

type Candidate = Pick<HeroRecord, 'code' | 'dataId' | 'star' | 'duty'>;

const [LOWEST_STAR, HIGHEST_STAR] = [3, 10];

/** The heroes that come into question for a star-up, by star and camp. */
export function CountHeroType(roster: readonly Candidate[]): MaterialPool {
  const pool: Record<number, Record<number, Candidate[]>> = {};
  for (const hero of roster) {
    const camp = campOf(hero.dataId);
    if (camp === undefined || hero.star < LOWEST_STAR || hero.star > HIGHEST_STAR) continue;
    const camps = pool[hero.star] ?? {};
    const heroes = camps[camp] ?? [];
    heroes.push(hero);
    camps[camp] = heroes;
    pool[hero.star] = camps;
  }
  return pool;
}

/** Who of the roster could be given for a hero's next star, or for one of its orders. */
export function materialsFor(raised: Candidate, roster: readonly Candidate[], order?: number): MaterialChoice {
  const { code, dataId, star } = raised;
  // The choice sets one copy aside to be raised, the first on duty. That must be the hero itself and no spare one.
  const pool = CountHeroType([{ code, dataId, star, duty: true }, ...roster.filter((hero) => hero.code !== code)]);
  return CheckSelectNum(pool, dataId, star, campOf(dataId) ?? 0, order);
}
