import type { Values } from './values';

/** `skillclass` of a skill. */
export const SkillClass = { 普通技能: 1, 怒气技能: 2, 被动技能: 3, 神器技能: 4, 兵法技能: 5, NORMAL_ATK: 6 } as const;
export type SkillClass = Values<typeof SkillClass>;

/** `actiontype`: the clip of the caster. */
export const SkillActionType = { 无动作: 0, 普攻动作: 1, 怒气动作: 2, 补充施法动作: 3 } as const;
export type SkillActionType = Values<typeof SkillActionType>;

/** `skillshowtype`: where the effect plays. */
export const SkillShowType = {
  NONE: -1,
  TYPE_无: 0,
  /** Only the hit effect, on the target. */
  TYPE_目标: 1,
  TYPE_飞行道具: 2,
  TYPE_敌方居中释放: 3,
  TYPE_旋转飞行道具: 4,
  /** The skill's own effect, at the target's slot. */
  TYPE_目标2: 5,
  TYPE_45度需要翻转: 6,
  TYPE_己方居中释放: 7,
  TYPE_打一排: 8,
  TYPE_地图居中释放: 9,
} as const;
export type SkillShowType = Values<typeof SkillShowType>;

/** `moveType`: where the caster goes. */
export const SkillMoveType = { 在原地: 1, 到目标面前: 2, 到场景中间: 3, 到目标前排武将前: 4 } as const;
export type SkillMoveType = Values<typeof SkillMoveType>;
