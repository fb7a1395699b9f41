/*
 * Runs one skill or buff step: it looks up the table row, builds the step around it and has it run
 * a chain of phases. `getOne` takes an object from the pool, and `show` has to come while the
 * order is still held. Recovery ends the step and forgets both, so a promise from `show` may never
 * settle.
 */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { PoolObject } from '../../../../core/hub/PoolObject';
import { Res } from '../../../../core/res/Res';
import { pools } from '../../../../engine/base/pools';
import { roleShowSkill, shenqiShowSkill } from './casting';
import { afterShow, beforeShow } from './moves';
import type { Role, SkillHost } from './SkillHost';
import { SkillStep } from './SkillStep';
import { type ImmediateMode, type Phase, Step, type StepOrder } from './Step';
import type { ActionLine } from './StepTargets';
import { targetBuffEffect, targetsEffect } from './targetsEffect';

export type StepKind = 'skill' | 'buff';

export interface StepSummary {
  id: number;
  imm: ImmediateMode;
}

const ROLE_SKILL_SHOW = [beforeShow, roleShowSkill, targetsEffect, afterShow];
const SHENQI_SKILL_SHOW = [beforeShow, shenqiShowSkill, targetsEffect, afterShow];
/**
 * Leaves out the moves and the cast, for heroes and artifacts alike; only the effects on the
 * targets remain.
 */
const SKILL_IMMEDIATE = [targetsEffect];
const BUFF = [targetBuffEffect];

/** Plays one skill or buff step of a script as a chain of phases. Given back to its pool, it breaks off. */
export class ShowSkill extends PoolObject {
  id = 0;
  private kind: StepKind = 'skill';
  private order: StepOrder | null = null;
  private step: Step<unknown> | null = null;

  static getOne(
    host: SkillHost,
    caster: Role,
    kind: StepKind,
    id: number,
    lines: readonly ActionLine[],
    immediate: boolean,
  ): ShowSkill {
    return pools.take(ShowSkill, kind, id, { host, caster, lines, immediate });
  }

  initObj(kind: StepKind, id: number, order: StepOrder): void {
    this.kind = kind;
    this.id = id;
    this.order = order;
  }
  onRecover(): void {
    // Has to come before the reference is dropped: ending the step stops its timers and callbacks,
    // which could otherwise run on after this object is taken from the pool again.
    this.step?.end();
    this.step = this.order = null;
  }

  get summary(): StepSummary {
    // To be read before recovery: a phase may have changed the mode, and without a step `imm`
    // falls back to 0.
    return { id: this.id, imm: this.step?.mode ?? 0 };
  }

  async show(): Promise<this> {
    const order = this.order!;
    if (this.kind === 'buff') await this.play(new Step(order, this.rowIn(Res.CONFIG.BUFF_DATA)), BUFF);
    else {
      const step = new SkillStep(order, this.rowIn(Res.CONFIG.SKILL_SHOW));
      const played = step.hero ? ROLE_SKILL_SHOW : SHENQI_SKILL_SHOW;
      await this.play(step, order.immediate ? SKILL_IMMEDIATE : played);
    }
    return this;
  }

  private play<S extends Step<unknown>>(step: S, chain: readonly Phase<S>[]): Promise<void> {
    this.step = step;
    return step.run(chain);
  }
  private rowIn<Url extends string>(table: Url) {
    const row = CfgTables.getTable(table).getCfg(this.id);
    // Thrown within the async `show`, so a missing row rejects its promise and does not throw at
    // the caller.
    if (!row) throw new Error(`无此技能的配置 ${this.id}`);
    return row;
  }
}
