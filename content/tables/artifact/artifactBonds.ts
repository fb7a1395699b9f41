import { AttrType } from '../../../protocol/enums/hero';
import { keyed } from '../table';
import { type AttributeValue, attribute } from '../values';
import { ARTIFACT_STARS } from './artifacts';

/** One tier of a bond. Only the highest tier that is activated counts. */
export interface ArtifactBondRow {
  id: number;
  /** The same for all tiers of a bond. */
  sign: number;
  /** The star that every member must have. */
  weaponStar: number;
  weaponID: number[];
  fettersAttribute: AttributeValue[];
}

/** The artifacts form constellations, in which each has a bond with the next. */
const CONSTELLATIONS = [
  [1, 2, 3, 4],
  [5, 6, 7, 8],
  [9, 10, 11, 12],
  [13, 14, 15, 16],
  [17, 18, 19, 20],
  [21, 22, 23, 24],
];

/** By the place of a bond in its constellation. */
const GAINS: readonly ((star: number) => AttributeValue[])[] = [
  (star) => [attribute(AttrType.ATTACK, 12 * star)],
  (star) => [attribute(AttrType.LIFE, 48 * star)],
  (star) => [attribute(AttrType.LIFE, 24 * star), attribute(AttrType.DEFENCE, 4 * star)],
];

const bonds = CONSTELLATIONS.flatMap((members) =>
  GAINS.map((gain, index) => ({ weaponID: members.slice(index, index + 2), gain })),
);

const tierKey = (sign: number, star: number) => sign * 100 + star;

export const artifactBonds = keyed(
  'weaponfetters',
  'id',
  bonds.flatMap(({ weaponID, gain }, index) =>
    Array.from({ length: ARTIFACT_STARS }, (_, tier): ArtifactBondRow => {
      const [sign, weaponStar] = [index + 1, tier + 1];
      return { id: tierKey(sign, weaponStar), sign, weaponStar, weaponID, fettersAttribute: gain(weaponStar) };
    }),
  ),
);

export const bondTier = (sign: number, star: number) => artifactBonds.find(tierKey(sign, star));
