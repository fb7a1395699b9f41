/*
 * Derives a seat's throne picture, table row and title from its level.
 */
import type { SeatRow } from '../../../../../content/tables/trial/warGod';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';

/** The seats stand in three tiers. */
export const throneSkin = (level: number): string => `zsd/img_shenwei${level < 2 ? 1 : level < 4 ? 2 : 3}.png`;

export const seatAt = (level: number) => CfgUtil.getJsonDataById(Res.Json.JSON_godwar, 'level', level);

/**
 * The id in the row's itemValue is the key into the title table, where an entry must exist.
 */
export const titleOf = ({ itemValue }: SeatRow) => CfgUtil.getJsonDataById(Res.Json.JSON_Chenghao, 'id', itemValue.id)!;
