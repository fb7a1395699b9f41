/*
 * Turns an artifact's star, strength, forging and talent into one flat list of attribute values
 * for a hero, without summing, so the same attribute may occur several times.
 */
import {
  artifactForging,
  artifactStarRow,
  artifactTalentRow,
  attributeConditions,
} from '../../../content/tables/artifact/artifactGrowth';
import { heroData } from '../../../content/tables/hero/heroData';
import type { AttributeValue } from '../../../content/tables/values';
import type { Hero } from '../../game/state';
import type { Artifact } from './artifacts';

function holdsFor(hero: Hero, { condition }: AttributeValue): boolean {
  const { conditionType, value } = attributeConditions.find(condition)!;
  // Type 0 holds for every hero; with another type the hero's power must equal the value.
  return conditionType === 0 || heroData.find(hero.dataId)?.power === value;
}

/** What an artifact gives a hero in whose formation it stands. */
export function artifactBonus({ dataId, star, strong, forging, talent }: Artifact, hero: Hero): AttributeValue[] {
  const { basicAttributes, upAttribute } = artifactStarRow(dataId, star)!;
  // Talent rows count from 1: talent 3 reads rows 1, 2 and 3, talent 0 none.
  const talents = Array.from({ length: talent }, (_, index) => artifactTalentRow(dataId, index + 1)!);
  return [
    ...basicAttributes,
    ...upAttribute.map((value) => ({ ...value, count: value.count * strong })),
    ...artifactForging.find(forging)!.forgingAttribute,
    ...talents.flatMap(({ talentAttribute = [], talentSkill }) =>
      talentSkill && holdsFor(hero, talentSkill) ? [talentSkill] : talentAttribute,
    ),
  ];
}
