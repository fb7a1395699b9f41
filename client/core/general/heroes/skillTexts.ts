import { format } from '../../utils/string';

interface Skill {
  /** With a placeholder for each parameter. */
  describe: string;
  /** The kind of each parameter, -1 for none, and its value. */
  parametertype: readonly number[];
  parameternum: readonly number[];
}

export function getSkillInfo(skill: Skill | null | undefined, level: number): string {
  if (!skill) return '';
  const values = skill.parametertype.flatMap((type, index) =>
    type < 0 ? [] : getSkillNumInfo(level, skill.parameternum[index] ?? 0, 0, type),
  );
  return format(skill.describe, ...values);
}

/** A parameter as players read it: plain, the whole percentage with a bonus, or the bonus alone. */
export function getSkillNumInfo(level: number, base: number, growth: number, type: number): number | string {
  const value = base + growth * level;
  if (type === 0) return value;
  if (type === 1) return `${100 + Math.floor(value / 100)}`;
  return type === 2 ? `${Math.floor(value / 100)}` : '';
}
