/*
 * Builds one entry in the book of heroes for each hero line, whatever the number of its forms.
 * Looks come from the first form's row in `heroData`, while rank, camp and stars come from the
 * line itself. `ranges` widens the first form's attributes into a span from lowest to highest.
 * `heroData` must already hold a row for the first form of each line, as it is looked up while the
 * table is built.
 */
import { AttrType, type CampType } from '../../../protocol/enums/hero';
import { SkillSlot, skillId } from '../battle/skills';
import { keyed } from '../table';
import { diamonds, type ItemValue } from '../values';
import { heroData } from './heroData';
import { formId, type HeroLine, heroLines } from './heroLines';

/** A hero in the book of heroes, for all its forms. */
export interface HeroCollectionRow {
  id: number;
  /** Its forms; the first is the one it comes with. */
  condition: number[];
  name: string;
  skilldes: string;
  icon: string;
  bust: string;
  animation: string;
  power: CampType;
  heroType: number;
  quality: number;
  /** The aptitude. */
  qualifications: number;
  initialStartcs: number;
  startcs: number;
  /** For owning it the first time. */
  reward: ItemValue;
  sort: number;
  attributeRange: { type: AttrType; min: number; max: number }[];
  skill: { skillShow: { id: number; lv: number }[] }[];
}

const DUTY_TITLES = {
  tank: '铁壁镇守',
  warrior: '沙场先锋',
  assassin: '影中利刃',
  mage: '御法天师',
  healer: '济世仁心',
};
const SHOWN_SLOTS = [SkillSlot.rage, SkillSlot.active, SkillSlot.passive1, SkillSlot.passive2];

/** From the first form at its first level to the last one fully raised. */
function ranges(line: HeroLine): HeroCollectionRow['attributeRange'] {
  const first = heroData.find(formId(line, line.stars[0]!))!.attributeValue;
  // A top of 15 stars gives 1 + 15 * 1.4 = 22, so a first life of 410 is shown as 410 to 9020.
  // Speed is left out below because it grows by adding 4 a star: 104 becomes 164.
  const raised = 1 + line.top * 1.4;
  return first
    .filter(({ type }) => type !== AttrType.SPEED)
    .map(({ type, count }) => ({ type, min: count, max: Math.round(count * raised) }))
    .concat({ type: AttrType.SPEED, min: speed(first), max: speed(first) + line.top * 4 });
}

/**
 * It must be set before `heroCollection` is built, which calls it through `ranges`; moving the
 * table above this line would fail at load.
 */
const speed = (values: { type: AttrType; count: number }[]) =>
  values.find(({ type }) => type === AttrType.SPEED)!.count;

export const heroCollection = keyed(
  'heroCollection',
  'id',
  heroLines.map((line): HeroCollectionRow => {
    // `line.stars` runs from the lowest star up, so the first id here is the form that the hero
    // comes with.
    const forms = line.stars.map((star) => formId(line, star));
    const first = heroData.find(forms[0]!)!;
    return {
      id: line.id,
      condition: forms,
      name: line.name,
      skilldes: DUTY_TITLES[line.duty],
      icon: first.icon,
      bust: `hero/${line.id}.png`,
      animation: first.animation,
      power: line.camp,
      heroType: first.herotype,
      quality: line.rank,
      qualifications: 10 + line.rank,
      initialStartcs: line.stars[0]!,
      startcs: line.stars[0]!,
      reward: diamonds(line.rank * 10),
      sort: 10 - line.rank,
      attributeRange: ranges(line),
      skill: SHOWN_SLOTS.map((slot) => ({ skillShow: [{ id: skillId(line.id, slot, 1), lv: 1 }] })),
    };
  }),
);
