/** Where fighters stand, in points of the fight layer. */

import type { Values } from '../../../../../protocol/enums/values';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { Point } from '../../../../engine/nodes/node';

/** The points of the left and of the right side, each in the order FU, FM, FD, BU, BM, BD. */
export type RolePos = readonly [left: readonly Point[], right: readonly Point[]];
type Lanes = readonly [upper: number, middle: number, lower: number];

/** The x of each side's front and back row. */
export const FightColumnX = { left: [180, 68], right: [460, 572] } as const;

const pointsOf = (side: keyof typeof FightColumnX, front: Lanes, back = front): Point[] =>
  [front, back].flatMap((lanes, row) => lanes.map((y) => ({ x: FightColumnX[side][row]!, y })));

export const FightRolePos: RolePos = [
  pointsOf('left', [550, 708, 866], [528, 686, 844]),
  pointsOf('right', [528, 686, 844]),
];

/** Further up, while the match-3 board takes the lower half: from under the names of the players to the board. */
const SANXIAO_LANES: Lanes = [217, 362, 507];
export const SanxiaoRolePos: RolePos = [pointsOf('left', SANXIAO_LANES), pointsOf('right', SANXIAO_LANES)];

/** A hero slot's place within its side, 0 to 5. */
export function slotIndex(id: number): number {
  return (id % (ServiceHub.fight.roleLayout.posVersion === 1 ? 7 : 10)) - 1;
}

export const FighterZOrder = {
  // Within a fighter
  Zorder_hpbg: 110,
  Zorder_buf: 120,
  Zorder_hurtEffect: 1200,
  Zorder_skill: 1300,
  // In the fight layer, where a fighter rests at its own y
  Zorder_bullet: 1000,
  Zorder_target: 1001,
  Zorder_guard: 1002,
  Zorder_caster: 1003,
  Zorder_hurt: 1500,
  Zorder_shenqi: 2000,
  Zorder_skillEffect: 10000,
} as const;

/** What a passing child of a fighter or of the fight layer is. */
export const FighterChildGroup = {
  GROUP_REMOVE: -1,
  GROUP_HURT: 0,
  GROUP_SKILL: 1,
  GROUP_TALK: 2,
  GROUP_DROP: 3,
  GROUP_BULLET: 4,
  GROUP_BUFF: 5,
} as const;
export type FighterChildGroup = Values<typeof FighterChildGroup>;

/** The y within a fighter by the position code of a skill or buff: none, feet, body, head. */
export const EffectHeightY: readonly number[] = [0, 0, -105, -170];

export const ANGER_PIP_COUNT = 6;
/** The layer over the pips from full anger on. */
export const ANGER_PIP_SKINS = [
  'tongyong/sanxiao_nuqidian2.png',
  'tongyong/sanxiao_nuqidian3.png',
  'tongyong/sanxiao_nuqidian4.png',
] as const;

/** Figures are drawn larger than they stand in a fight. */
export const FIGHTER_SCALE = 0.55;
