/*
 * Looks up tiers, badges and reward bands in the config tables, and words places and power for
 * display. A table that gives nothing counts as empty.
 */
import type { TierRow } from '../../../../content/tables/contest/plains';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';

/**
 * The order matters to the rank layer, which puts entry 0 on the tab for level 1.
 */
export const allTiers = (): TierRow[] => Object.values(CfgUtil.getJsonRes(Res.CONFIG.PLAINSARENA) ?? {});
/**
 * In this table `rank` is the tier itself and not a place within it.
 */
export const tierRow = (level: number): TierRow | undefined => allTiers().find(({ rank }) => rank === level);
export const badgeOf = (level: number): string => tierRow(level)?.icon ?? '';

/**
 * An unknown level gives an empty list.
 */
export const bandsOf = (level: number) =>
  (CfgUtil.getJsonRes(Res.Json.JSON_plainsarenarankreward) ?? []).filter(({ rank }) => rank === level);

/** "第3名". */
export const placeText = (rank: number): string =>
  rank > 0 ? format(UIText.TEXT_ZYLT_MAIN_LAB_7, rank) : UIText.TEXT_ZLZY_MAIN_RANK_LAB_1;

/** The bare number, for after a label. */
export const placeNumber = (rank: number): string => (rank > 0 ? `${rank}` : UIText.TEXT_ZLZY_MAIN_RANK_LAB_1);

export const powerText = (power: number): string => `${CfgUtil.formatNum(power)}`;
