import { RewardType } from '../../../protocol/enums/reward';
import { listed } from '../table';
import { type ItemValue, money } from '../values';

export interface PlayerLevelRow {
  id: number;
  lv: number;
  /** -1 at the last level. */
  costnum: number;
  /** The experience for the next level. */
  itemValue: ItemValue;
}

export const TOP_PLAYER_LEVEL = 200;

/** Quick at first, then about a day for each level from 60 on with the idle rewards of the stages reached by then. */
const experience = (level: number) => Math.round((40 * level ** 1.9 + 60) / 10) * 10;

export const playerLevels = listed(
  'playerlvcost',
  Array.from({ length: TOP_PLAYER_LEVEL }, (_, index): PlayerLevelRow => {
    const lv = index + 1;
    const last = lv === TOP_PLAYER_LEVEL;
    return {
      id: lv,
      lv,
      costnum: last ? -1 : 1,
      itemValue: money(RewardType.TYPE_PLAYER_EXP, last ? 0 : experience(lv)),
    };
  }),
);
