import type { CampType } from '../../../protocol/enums/hero';
import { HERO_NAMES } from '../../names/heroes';

export type Duty = 'tank' | 'warrior' | 'assassin' | 'mage' | 'healer';
const DUTIES: Record<string, Duty> = { z: 'tank', w: 'warrior', c: 'assassin', f: 'mage', y: 'healer' };

/**
 * A hero through all its forms. The five digits of its id are 2, the camp, the rank and the place within both; they
 * name its pictures too: "tx/21401.png" and the folder "res/ani/hero/21401".
 */
export interface HeroLine {
  id: number;
  name: string;
  camp: CampType;
  rank: number;
  duty: Duty;
  /** The star that each form begins with. The last two digits of a form's id repeat it. */
  stars: readonly number[];
  /** The highest star. */
  top: number;
}

const FORMS: Record<number, Pick<HeroLine, 'stars' | 'top'>> = {
  1: { stars: [1], top: 1 },
  2: { stars: [3], top: 3 },
  3: { stars: [4, 5], top: 6 },
  4: { stars: [5, 10], top: 15 },
};

/** The second hero of a camp's lowest rank stands a star above the first: summons give heroes of every star. */
const TWO_STARS = { stars: [2], top: 2 };

export const heroLines: readonly HeroLine[] = Object.entries(HERO_NAMES).flatMap(([camp, ranks]) =>
  Object.entries(ranks).flatMap(([rank, names]: [string, string]) =>
    names.split(' ').map((name, place) => ({
      id: 20001 + Number(camp) * 1000 + Number(rank) * 100 + place,
      name: name.slice(0, -1),
      camp: Number(camp) as CampType,
      rank: Number(rank),
      duty: DUTIES[name.slice(-1)]!,
      ...(rank === '1' && place === 1 ? TWO_STARS : FORMS[Number(rank)]!),
    })),
  ),
);

export const formId = (line: HeroLine, star: number) => line.id * 100 + star;
/** The `id` of the line that a form belongs to. */
export const lineIdOf = (dataId: number) => Math.floor(dataId / 100);
export const lineOfForm = (dataId: number): HeroLine => heroLines.find(({ id }) => id === lineIdOf(dataId))!;
export const lineNamed = (name: string): HeroLine => heroLines.find((line) => line.name === name)!;
