/** How skills play: the effect, where it appears, and where the caster goes. */
import { SkillMoveType, SkillShowType } from '../../../protocol/enums/skill';

export interface Look {
  show: SkillShowType;
  move: SkillMoveType;
  /** The skill's own animation, if it has one, and its size. */
  effect?: string;
  scale?: number;
  /** What a blow leaves on its target. */
  hit: string;
}

const { 在原地, 到目标面前, 到场景中间, 到目标前排武将前 } = SkillMoveType;

/** Runs to the target and strikes it. */
export const melee = (hit: string): Look => ({ show: SkillShowType.TYPE_目标, move: 到目标面前, hit });

export const missile = (show: SkillShowType = SkillShowType.TYPE_飞行道具): Look => ({
  show,
  move: 在原地,
  effect: 'feidan/skeleton.json',
  hit: 'shouji2',
});

/** The effect rises at the place of every target. */
export const atEach = (effect: string, move: SkillMoveType = 在原地): Look => ({
  show: SkillShowType.TYPE_目标2,
  move,
  effect,
  hit: 'shouji2',
});

export const downTheLane = (effect: string): Look => ({
  show: SkillShowType.TYPE_打一排,
  move: 到目标前排武将前,
  effect,
  scale: 1.2,
  hit: 'shouji5',
});

export const overEnemies = (effect: string, hit = 'shouji5'): Look => ({
  show: SkillShowType.TYPE_敌方居中释放,
  move: 到场景中间,
  effect,
  scale: 2,
  hit,
});

export const overFriends = (effect: string): Look => ({
  show: SkillShowType.TYPE_己方居中释放,
  move: 在原地,
  effect,
  scale: 2,
  hit: effect,
});

export const overTheField = (effect: string, hit = 'shouji5'): Look => ({
  show: SkillShowType.TYPE_地图居中释放,
  move: 在原地,
  effect,
  scale: 2.6,
  hit,
});

/** Nothing but what the effects themselves show. */
export const inPlace = (hit = 'shouji2'): Look => ({ show: SkillShowType.TYPE_目标, move: 在原地, hit });
