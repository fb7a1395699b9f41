/*
 * Holds a player's unlocked seals and turns each into attribute values, read from the table rows
 * for its level and its stage.
 */
import { sealLevelRow, sealStageRow } from '../../../content/tables/hero/seals';
import { type AttributeValue, attribute } from '../../../content/tables/values';
import type { Player } from '../../game/player';

/** An unlocked seal. */
export interface Seal {
  camp: number;
  level: number;
  exp: number;
  stagelevel: number;
  stagestage: number;
}

export const sealsOf = (player: Player): Seal[] => player.doc('seals', () => ({ owned: [] as Seal[] })).owned;

/**
 * A seal must stay on a camp and level that the table has, as no missing row is handled.
 */
export const levelRowOf = ({ camp, level }: Seal) => sealLevelRow(camp, level)!;
export const stageRowOf = ({ camp, stagelevel, stagestage }: Seal) => sealStageRow(camp, stagelevel, stagestage)!;

/** What it adds to each hero of its camp. */
export function sealValues(seal: Seal): AttributeValue[] {
  const { baseAttributeValue, upAttributeValue, exp } = levelRowOf(seal);
  // Progress within a level counts in proportion: with 30 of 120 exp, a count of 200 gives 50.
  const pressed = upAttributeValue.map(({ type, count }) => attribute(type, (count * seal.exp) / exp));
  return [...baseAttributeValue, ...pressed, ...stageRowOf(seal).attributeValue];
}
