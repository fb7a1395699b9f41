import type { Values } from '../../../protocol/enums/values';

/** Guide segments that begin at once, without a condition on map or level. */
export const GuideTriggerType = {
  BREAKTHROUGH: 3,
  DIRECT: 4,
} as const;
export type GuideTriggerType = Values<typeof GuideTriggerType>;

/** Talks that open without prepared lines. */
export const GuideTalkType = {
  TALK1: 10001,
  TALK2: 10002,
  TALK3: 10003,
} as const;
export type GuideTalkType = Values<typeof GuideTalkType>;
