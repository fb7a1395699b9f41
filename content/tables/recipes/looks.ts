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

const ARCHERS = '黄忠 李广 云中子 后羿'.split(' ');

/** Archers shoot arrows; all others throw the light of their camp. */
export const missileOf = ({ name, camp }: { name: string; camp: number }): string =>
  ARCHERS.includes(name) ? 'arrow' : `camp_${camp}`;

export const missile = (name = 'arrow'): Look => ({
  show: SkillShowType.TYPE_飞行道具,
  move: 在原地,
  effect: `missile/${name}.png`,
  hit: 'shouji2',
});

export const spinningMissile = (): Look => ({
  ...missile(),
  show: SkillShowType.TYPE_旋转飞行道具,
  effect: 'feidan/skeleton.json',
});

/** The effect rises at the place of every target; it is drawn standing, and larger than a fighter. */
export const atEach = (effect: string, move: SkillMoveType = 在原地): Look => ({
  show: SkillShowType.TYPE_目标2,
  move,
  effect,
  scale: 0.72,
  hit: 'shouji2',
});

export const downTheLane = (effect: string): Look => ({
  show: SkillShowType.TYPE_打一排,
  move: 到目标前排武将前,
  effect,
  scale: 0.9,
  hit: 'shouji5',
});

/** These three name a storm, which is drawn as large as the places that it covers. */
export const overEnemies = (storm: string, hit = 'shouji5'): Look => ({
  show: SkillShowType.TYPE_敌方居中释放,
  move: 到场景中间,
  effect: `${storm}/skeleton.json`,
  hit,
});

export const overFriends = (storm: string): Look => ({
  ...overEnemies(storm, 'zhiliao'),
  show: SkillShowType.TYPE_己方居中释放,
  move: 在原地,
});

export const overTheField = (storm: string): Look => ({
  ...overEnemies(storm),
  show: SkillShowType.TYPE_地图居中释放,
  move: 在原地,
});

/** Nothing but what the effects themselves show. */
export const inPlace = (hit = 'shouji2'): Look => ({ show: SkillShowType.TYPE_目标, move: 在原地, hit });
