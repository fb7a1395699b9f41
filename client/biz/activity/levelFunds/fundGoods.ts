import { ActType } from '../../../../protocol/enums/activity';

/** The rows of the charge table that buy the funds. */
export const FUND_GOODS: Readonly<Record<number, number>> = {
  [ActType.TYPE_修炼塔基金]: 91015,
  [ActType.TYPE_征战基金]: 91016,
  [ActType.TYPE_扫荡基金]: 91017,
};
