/*
 * Works out a hero's attributes and battle power from the config tables alone, without any record
 * of the player's. The lists of the hero's own row, its stage rows and its star row are merged
 * into one list with a single entry per type, and that list is then weighed into one number. No
 * state is kept between calls.
 */
import { AttrType } from '../../../../protocol/enums/hero';
import { CfgTables } from '../../cfg/CfgTables';
import { CfgUtil } from '../../cfg/CfgUtil';
import { globalParameter } from '../../cfg/globalParameter';
import { Res } from '../../res/Res';
import { starRowOf } from './heroes';

interface Attribute {
  type: number;
  count: number;
}

/** The parameters that say what a point of an attribute is worth in battle power. */
const WEIGHTS = {
  [AttrType.LIFE]: 'lifePowerValue',
  [AttrType.ATTACK]: 'attackPowerValue',
  [AttrType.DEFENCE]: 'defensePowerValue',
  [AttrType.SPEED]: 'speedPowerValue',
  [AttrType.INIT_RAGE]: 'initiaLangerPowerValue',
  [AttrType.MAX_RAGE]: 'maxLangerPowerValue',
  [AttrType.CRIT]: 'critPowerValue',
  [AttrType.CRIT_RESIST]: 'resistCritPowerValue',
  [AttrType.HIT]: 'fitPowerValue',
  [AttrType.DODGE]: 'dodgePowerValue',
  [AttrType.CONTROL]: 'controlPowerValue',
  [AttrType.CONTROL_RESIST]: 'resistControlPowerValue',
  [AttrType.DAMAGE_BONUS]: 'damageAddPowerValue',
  [AttrType.DAMAGE_REDUCE]: 'damageReducePowerValue',
  [AttrType.PHYSICAL_BONUS]: 'physicsDamageAddPowerValue',
  [AttrType.MAGIC_BONUS]: 'magicDamageAddPowerValue',
  [AttrType.PHYSICAL_REDUCE]: 'physicsDamageReducePowerValue',
  [AttrType.MAGIC_REDUCE]: 'magicDamageReducePowerValue',
  [AttrType.HEAL]: 'healPowerValue',
  [AttrType.HEALED]: 'healedPowerValue',
  [AttrType.CRIT_DAMAGE_BONUS]: 'critDamageAddPowerValue',
  [AttrType.CRIT_DAMAGE_REDUCE]: 'critDamageReducePowerValue',
  [AttrType.DEBUFFED_BONUS]: 'debuffDamageAddPowerValue',
  [AttrType.RAGE_BONUS]: 'langerDamageAddPowerValue',
} as const;

/** What a hero would be at a stage and star, for previews of heroes that nobody owns. */
export function getHeroBaseData(hero: { heroid?: number; lv?: number; advance?: number; starlv?: number }) {
  const { heroid, lv, advance, starlv } = hero;
  // Zero is a valid value, so only undefined ends the preview.
  if (heroid === undefined || lv === undefined || advance === undefined || starlv === undefined) return undefined;
  const property: Attribute[] = [];
  // The default lets a missing row or list add nothing.
  const add = (attributes: readonly Attribute[] = []) => {
    for (const attribute of attributes) {
      const sum = property.find(({ type }) => type === attribute.type);
      // The first entry of a type is copied, because later counts are added to it and would
      // otherwise change the table's row.
      if (sum) sum.count += attribute.count;
      else property.push({ ...attribute });
    }
  };
  add(CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(heroid)?.attributeValue);
  // Stops before `advance` itself: 2 adds the rows with ids 0 and 1, and 0 adds none.
  for (let stage = 0; stage < advance; stage++) {
    add(CfgUtil.getJsonDataById(Res.Json.JSON_HeroStageCost, 'id', stage)?.attributeValue);
  }
  const star = starRowOf(heroid, starlv);
  add(star?.gradeAttributeValue);
  add(star?.attributeValue);
  return { property, battlepower: powerOf(property) };
}

function powerOf(attributes: readonly Attribute[]): number {
  const power = attributes.reduce((sum, { type, count }) => {
    // The cast checks nothing: a type without a weight gives undefined here, stays in the list and
    // adds no power.
    const weight = WEIGHTS[type as keyof typeof WEIGHTS];
    return weight ? sum + count * globalParameter(weight) : sum;
  }, 0);
  // Rounded once over the whole sum, so that fractions of several types add up first.
  return Math.ceil(power);
}
