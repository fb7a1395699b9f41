import { FightScriptTag } from '../../../../../protocol/enums/fight';
import { EventSource } from '../../../../engine/base/events';
import { ShowSkill, type StepKind, type StepSummary } from './ShowSkill';
import type { Role, SkillHost } from './SkillHost';
import type { ActionLine } from './StepTargets';

const KINDS: Readonly<Record<string, StepKind>> = { [FightScriptTag.SKILL]: 'skill', [FightScriptTag.BUFF]: 'buff' };

/**
 * Plays the skill and buff steps of one fight. Event: complete, with the step's summary, or with nothing when it
 * failed; it never comes within `startSkill`, however silent the step.
 */
export class FightSkillPlayCtrl extends EventSource {
  private readonly host: SkillHost;
  /** With the playing that it runs: a step that was abandoned may be out of its pool again. */
  private readonly running = new Map<Promise<unknown>, ShowSkill>();

  constructor(host: SkillHost) {
    super();
    this.host = host;
  }

  /** False when the tag is none of a step. */
  startSkill(caster: Role, tag: string, id: number | string, lines: readonly ActionLine[], immediate = false): boolean {
    const kind = KINDS[tag];
    if (!kind) return false;
    const step = ShowSkill.getOne(this.host, caster, kind, Number(id), lines, immediate);
    const playing = step.show();
    this.running.set(playing, step);
    playing.then(
      () => this.complete(playing, step.summary),
      (reason) => {
        console.warn('[FightSkillPlayCtrl]', reason instanceof Error ? reason.message : reason);
        this.complete(playing);
      },
    );
    return true;
  }

  /** Steps that are broken off report nothing. */
  clear(): void {
    for (const step of this.running.values()) step.recover();
    this.running.clear();
  }

  private complete(playing: Promise<unknown>, summary?: StepSummary): void {
    this.running.get(playing)?.recover();
    if (this.running.delete(playing)) this.event('complete', summary);
  }
}
