import type { Values } from '../../../../../protocol/enums/values';

/** How a skill step plays; the two `ShowAtk` and `None` have no clip. */
export const SkillPlayType = { None: 0, ShowAtk_1: 1, ShowAtk_2: 2, Attack: 3, NormalSkill: 4, SuperSkill: 5 } as const;
export type SkillPlayType = Values<typeof SkillPlayType>;

/** Whether its effect plays on each target, over an area, or flies. */
export const SkillRangeType = { Single: 1, Range: 2, Bullet: 3 } as const;
export type SkillRangeType = Values<typeof SkillRangeType>;

/** Whether its effect stands on the target's slot or in front of it. */
export const SkillReleasePosType = { Default: 1, Front: 2 } as const;
export type SkillReleasePosType = Values<typeof SkillReleasePosType>;
