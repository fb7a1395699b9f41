import { FightActionCode } from '../../../../../protocol/enums/fight';
import { HeroObject } from '../stage/HeroObject';
import type { Role, SkillHost } from './SkillHost';

/** An action line split into its fields: the code, the slot, then what the code asks for. */
export type ActionLine = readonly string[];

export interface Action {
  code: number;
  /** Those after the slot. */
  fields: string[];
  line: ActionLine;
}

/** All that a step does to one fighter. */
export interface TargetGroup {
  target: HeroObject;
  actions: Action[];
}

const { ADD_BUFF, REMOVE_BUFF, ATTACK, SKILL_HIT, ARTIFACT_HIT, GUARD, COUNTER } = FightActionCode;
const BUFF_LISTS: readonly number[] = [ADD_BUFF, REMOVE_BUFF];
export const HITS: readonly number[] = [ATTACK, SKILL_HIT, ARTIFACT_HIT, GUARD, COUNTER];

/** A list of a script; one that cannot be read is told, and empty. */
export function numbersOf(field: string | undefined): number[] {
  if (!field) return [];
  try {
    return [JSON.parse(field)].flat().map(Number);
  } catch {
    console.warn('[showSkill]', `不明列表: ${field}`);
    return [];
  }
}

/** The lines of a step, by the fighters whom they befall, in the order in which those first appear. */
export class StepTargets {
  readonly groups: TargetGroup[] = [];
  /** The fighter who takes the blow, and the one at whom it was aimed. */
  guard: { by: HeroObject; over: HeroObject } | null = null;

  constructor(host: SkillHost, lines: readonly ActionLine[]) {
    for (const line of lines) {
      const [text = '', slot = '', ...fields] = line;
      const code = Number.parseInt(text, 10);
      if (Number.isNaN(code)) continue;
      const target = host.getRoleAtPos(slot);
      if (!(target instanceof HeroObject)) {
        console.warn('[showSkill]', `找不到目标，跳过: ${line.join('|')}`);
        continue;
      }
      this.add(target, { code, fields, line });
      const over = code === GUARD ? host.getRoleAtPos(fields[3] ?? '') : null;
      if (over instanceof HeroObject) this.guard = { by: target, over };
    }
  }

  get fighters(): HeroObject[] {
    return this.groups.map(({ target }) => target);
  }
  /** As many as the first damage list has entries. */
  get passes(): number {
    const hit = this.groups.flatMap(({ actions }) => actions).find(({ code }) => HITS.includes(code));
    return Math.max(1, numbersOf(hit?.fields[0]).length);
  }
  enemiesOf(caster: Role): HeroObject[] {
    return this.fighters.filter((target) => target.isLeft !== caster.isLeft);
  }
  /** The enemy whom the caster walks up to. */
  referenceOf(caster: Role): HeroObject | undefined {
    return this.enemiesOf(caster).sort((a, b) => a.posIndex - b.posIndex)[0];
  }
  /** Where a target is to be struck: a guard has left its own slot. */
  slotOf(target: HeroObject): string {
    return (target === this.guard?.by ? this.guard.over : target).posName;
  }

  private add(target: HeroObject, action: Action): void {
    let group = this.groups.find((one) => one.target === target);
    if (!group) this.groups.push((group = { target, actions: [] }));
    const same = BUFF_LISTS.includes(action.code) && group.actions.find(({ code }) => code === action.code);
    if (same) same.fields[0] = JSON.stringify([...numbersOf(same.fields[0]), ...numbersOf(action.fields[0])]);
    else group.actions.push(action);
  }
}
