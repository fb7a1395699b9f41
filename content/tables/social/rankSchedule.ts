import { RankType } from '../../../protocol/enums/social';
import { LAST_STAGE } from '../campaign/campaign';
import { listed } from '../table';
import { floors } from '../trial/tower';
import { diamonds, gold, type ItemValue } from '../values';

/** A goal of the whole server: once anybody has reached it, everybody is rewarded. */
export interface MilestoneRow {
  /** Without gaps within a kind: the view finds the next goals by counting on. */
  id: number;
  type: RankType;
  /** The goal's text before and after its number. */
  descriptio1: string;
  description2: string;
  /** Stages won, floors passed, or power. */
  condition: number;
  itemValue: ItemValue[];
}

/** The invented players hold the lower goals from the first day on, so those pay little. */
const ladder = (
  firstId: number,
  type: RankType,
  [descriptio1, description2]: [string, string],
  step: number,
  last: number,
) =>
  Array.from({ length: Math.floor(last / step) }, (_, index): MilestoneRow => {
    const condition = step * (index + 1);
    const itemValue = [diamonds(10 * Math.ceil(10 * (condition / last) ** 3)), gold(1000 * (index + 1))];
    return { id: firstId + index, type, descriptio1, description2, condition, itemValue };
  });

export const rankSchedule = listed('rankschedule', [
  ...ladder(101, RankType.TYPE_ZHENGZHAN, ['任意修士通关野外第', '战'], 20, LAST_STAGE),
  ...ladder(201, RankType.TYPE_XIULIANTA, ['任意修士通关镇妖塔第', '层'], 20, floors.rows.length),
  ...ladder(301, RankType.TYPE_ZHANLI, ['任意修士战力达到', ''], 25_000, 500_000),
]);
