import type { HeroStarRow } from '../../../../content/tables/heroStars';

/** A hero's skill at its present star. */
export interface HeroSkillSlot {
  /** Its place in the star row's lists. */
  index: number;
  id: number;
  lvl: number;
  /** The star that brings the next level, -1 for none. */
  activation: number;
  type?: 'anger' | 'passive';
}

/** The columns of a star row with the ids of its skills, in the order of its lists. */
export const SkillColumns = ['puanger', 'anger', 'skill', 'passive1', 'passive2', 'passive3'] as const;

const KINDS: Readonly<Record<number, HeroSkillSlot['type']>> = { 1: 'anger', 3: 'passive', 4: 'passive' };
/** The plain attack is not shown, nor is the last passive, which nobody has yet. */
const SHOWN = [1, 2, 3, 4];

/** The skills that a hero has with this star row. */
export function getSkillUpStarList(row: HeroStarRow | undefined): HeroSkillSlot[] {
  if (!row) return [];
  const slots = SHOWN.map((index) => ({
    index,
    id: row[SkillColumns[index]!],
    lvl: row.level[index]!,
    activation: row.activation[index]!,
    ...(KINDS[index] && { type: KINDS[index] }),
  }));
  return slots.filter(({ id }) => id > 0);
}
