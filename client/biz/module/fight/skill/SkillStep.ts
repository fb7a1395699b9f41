import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import type { AniEvent } from '../../../../core/ani/AniConfig';
import type { HyperSkeleton } from '../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { HeroObject } from '../stage/HeroObject';
import { playHitPass } from './hitPass';
import { Step } from './Step';
import { SkillPlayType } from './skillEnums';

/** The playing of a skill: it counts the blows that have landed. */
export class SkillStep extends Step<SkillShowRow> {
  readonly playType = ServiceHub.skill.getSkillShowType(this.row);
  readonly isSuper = this.playType === SkillPlayType.SuperSkill;
  /** None when an artifact casts. */
  readonly hero = this.caster instanceof HeroObject ? this.caster : null;
  private readonly passes = this.targets.passes;
  private played = 0;
  private heard: HyperSkeleton | null = null;

  get owesPasses(): boolean {
    return this.played < this.passes;
  }

  /** The next blow lands, if one is left. */
  doTargetsEffect(): void {
    if (!this.owesPasses) return;
    const { host, row, silent, watch, isSuper } = this;
    playHitPass(this.targets.groups, { host, row, silent, watch, index: this.played++, shake: isSuper });
  }

  /** Until the step is over. */
  hearLabels(ani: HyperSkeleton, hear: (label: string) => void): void {
    this.heard = ani;
    const onLabel = this.callback(({ name }: AniEvent) => hear(name));
    ani.on('label', this, onLabel);
  }

  override end(): void {
    this.heard?.offAllCaller(this);
    super.end();
  }
}
