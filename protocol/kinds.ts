/** Numbers in messages that have a meaning in the messages alone. */
import type { Values } from './enums/values';

/** The formations of a player: one for everywhere, and those of modes that keep their own. */
export const FormatType = {
  NORMAL: 1,
  ARENA: 2,
  TAIL_TOWER: 3,
  CHI_BI: 4,
  UNION_BOSS: 5,
} as const;
export type FormatType = Values<typeof FormatType>;

/** The three teams of the Central Plains among the formations of a hero. They are saved in one request of their own. */
export const PLAINS_TEAMS = 6;

/** What a `TipsDialogNotification` tells about. */
export const TipsDdialogNotifyType = {
  dailyTask: 1,
} as const;
export type TipsDdialogNotifyType = Values<typeof TipsDdialogNotifyType>;

/** A stage of the daily dungeon is locked, may be fought, or is cleared. */
export const DungeonStageState = {
  CLOSE: 0,
  CHANLLENGE: 1,
  SWEEP: 2,
} as const;
export type DungeonStageState = Values<typeof DungeonStageState>;
