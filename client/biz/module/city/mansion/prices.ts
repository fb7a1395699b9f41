/*
 * Reads the mansion's prices from the configuration tables. The ordinary prices must have a row,
 * while a super pool may be missing.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import type { Resource } from '../../../../core/general/holdings';
import { Res } from '../../../../core/res/Res';

/**
 * `field` picks the column to search: 2 as a `type` and 2 as an `id` are separate lookups.
 */
const priceBy = (field: 'id' | 'type', value: number) =>
  CfgUtil.getJsonDataById(Res.Json.JSON_ConscriptData, field, value)!.costValue;

export const recruitPrice = () => priceBy('type', 1);
export const conversionStone = (): Resource => priceBy('type', 2);
export const conversionPrice = (star: number) => priceBy('id', star === 4 ? 2 : 3);

/** Of the card in this place; the sealed one has none. */
export const superPoolAt = (position: number) =>
  CfgUtil.getJsonDataById(Res.Json.JSON_SuperConscript, 'type', position + 1);
/**
 * The first card stands for the currency of them all, so its row must exist.
 */
export const superCurrency = (): Resource => superPoolAt(0)!.costValue;
