import type { HeroCollectionRow } from '../../../../content/tables/hero/heroCollection';
import type { HeroStarRow } from '../../../../content/tables/hero/heroStars';

/** A hero's skill at its present star. */
export interface HeroSkillSlot {
  /** Its place in the star row's lists. */
  index: number;
  id: number;
  /** -1 in the book of heroes, which knows no levels. */
  lvl: number;
  /** The star that brings the next level, -1 for none. */
  activation: number;
  type?: 'anger' | 'passive';
}

/** The columns of a star row with the ids of its skills, in the order of its lists. */
export const SkillColumns = ['puanger', 'anger', 'skill', 'passive1', 'passive2', 'passive3'] as const;

const KINDS: readonly HeroSkillSlot['type'][] = [undefined, 'anger', undefined, 'passive', 'passive', 'passive'];
/** The plain attack and the last passive are listed only on demand. */
const SHOWN = [1, 2, 3, 4];
const ALL = [0, ...SHOWN, 5];

/**
 * The skills of a star row; with `true` all six kinds, with a second row those whose level is another there. Of a row of
 * the book of heroes, the skills as it shows them at this step.
 */
export function getSkillUpStarList(
  row: HeroStarRow | HeroCollectionRow | null | undefined,
  more?: HeroStarRow | boolean | number | null,
  withEmpty = false,
): HeroSkillSlot[] {
  if (!row) return [];
  if (!('puanger' in row)) return bookSlots(row, typeof more === 'number' ? more : 0);
  if (more && typeof more === 'object') return changedSlots(row, more);
  const slots = (more === true ? ALL : SHOWN).map((index) => ({
    index,
    id: row[SkillColumns[index]!],
    lvl: row.level[index]!,
    activation: row.activation[index]!,
    ...(KINDS[index] && { type: KINDS[index] }),
  }));
  return slots.filter(({ id }) => withEmpty || id > 0);
}

/** The skills of a star row by their ids. */
export const getSkillUpStarMap = (row: HeroStarRow | null | undefined): Record<string, HeroSkillSlot> =>
  Object.fromEntries(getSkillUpStarList(row).map((slot) => [slot.id, slot]));

function changedSlots(from: HeroStarRow, to: HeroStarRow): HeroSkillSlot[] {
  const changed = getSkillUpStarList(to).filter(({ index, lvl }) => lvl !== from.level[index]);
  if (changed.length === 0) console.warn('[hero]', '升星没有提升任何技能', to.heroid);
  if (changed.some(({ index, lvl }) => lvl < from.level[index]!))
    console.warn('[hero]', '升星降低了技能等级', to.heroid);
  return changed;
}

const bookSlots = ({ skill }: HeroCollectionRow, step: number): HeroSkillSlot[] =>
  skill.map(({ skillShow }, index) => ({
    index,
    id: skillShow[step]?.id ?? 0,
    lvl: -1,
    activation: 0,
    ...(index === 0 && { type: 'anger' }),
  }));
