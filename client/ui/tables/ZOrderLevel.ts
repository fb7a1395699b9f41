/** The band of a dialog: a smaller level lies higher. Dialogs without one lie lowest. */
export const ZOrderLevel = {
  PROMPT: 1,
  PURE_INFO: 2,
  INFO: 3,
  REWARD: 4,
} as const;
export type ZOrderLevel = (typeof ZOrderLevel)[keyof typeof ZOrderLevel];
