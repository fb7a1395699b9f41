/*
 * Checks that the skill recipes agree with the names and duties of heroes and monsters, and that a
 * finished row's numbers match its text.
 */
import { expect, test } from 'vitest';
import { heroLines } from '../hero/heroLines';
import { RAGE } from '../recipes/rageRecipes';
import { monsterLines } from './monsterLines';
import { SkillSlot, skillId, skills } from './skills';

test('a rage skill names only fighters of its duty', () => {
  const duties = new Map([...heroLines, ...monsterLines].map(({ name, duty }) => [name, duty]));
  // A misspelt name fails too, as its duty is undefined; the second argument puts the name in the
  // failure message.
  for (const [duty, rages] of Object.entries(RAGE))
    for (const name of rages.flatMap(({ of }) => of.split(' '))) expect(duties.get(name), name).toBe(duty);
});

test("a row has the numbers of its level in the order of its description's places", () => {
  const { id } = heroLines.find(({ name }) => name === '周瑜')!;
  expect(skills.find(skillId(id, SkillSlot.rage, 3))).toMatchObject({
    describe: '对全体敌人造成攻击力%s%的伤害；有%s%的概率使其灼烧，每回合受到攻击力%s%的伤害，持续2回合。',
    parameternum: [10_500, 5000, 3500, -1, -1, -1, -1, -1],
  });
});
