import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import type { Node, Point } from '../../../../engine/nodes/node';
import type { HeroObject } from '../stage/HeroObject';
import type { ShenqiObject } from '../stage/ShenqiObject';

/** Whoever stands in a slot. */
export type Role = HeroObject | ShenqiObject;

/** What skill steps and fighters need of the one who plays the script. */
export interface SkillHost {
  readonly scene: { readonly fightLayer: Node; readonly visible: boolean };
  readonly center: Point;
  /** Nothing for an empty slot, and for a text that names none. */
  getRoleAtPos(slot: string | number): Role | null | undefined;
  getFrontOf(
    slot: string,
    options?: { former?: boolean; guard?: boolean; guarded?: boolean },
  ): Point | null | undefined;
  /** Raises them over the darkened field; without a list all is as before. */
  focusRoles(targets: HeroObject[] | null, caster?: Role): void;
  /** At the target's slot, or where the show type says. Nothing when the skill has no effect; `done` never runs then. */
  showSkillEff(
    row: Readonly<SkillShowRow>,
    caster: Role,
    target: string | null,
    done: () => void,
  ): HyperSkeleton | null | undefined;
}
