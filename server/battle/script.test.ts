/*
 * Reads battle scripts back as a stage would and compares where they lead with the battle's own
 * outcome. A script is cut into tags with their lines, which are walked in order while a table by
 * slot keeps each actor's life ratio, anger, totals and the givers of its buffs. Broken rules of
 * playback are collected as text, so one failing battle lists all its faults together. A single
 * set of used tags, codes, buffs and skills is handed through hundreds of battles, to find what
 * none of them shows.
 */
import { expect, test } from 'vitest';
import { artifacts } from '../../content/tables/artifact/artifacts';
import { Buff, buffs } from '../../content/tables/battle/buffs';
import { allSkills, skillShowId, skillShows } from '../../content/tables/battle/skills';
import { wording } from '../../content/tables/recipes/wording';
import { FightActionCode as Code, FightScriptTag, Position, SUB_ACTIONS } from '../../protocol/enums/fight';
import { type Battle, simulate } from './simulate';
import { heaviestBattle, randomBattle, testReport } from './testBattles';

const HITS: number[] = [Code.ATTACK, Code.SKILL_HIT, Code.ARTIFACT_HIT, Code.COUNTER, Code.GUARD];
const CURES: number[] = [Code.HEAL, Code.LIFE_STEAL, Code.REVIVE, Code.BUFF_HEAL, Code.SECOND_LIFE];
/**
 * These codes may stand only under a buff step, and all others only under a skill step.
 */
const OF_BUFFS: number[] = [Code.POISON, Code.BURN, Code.BUFF_HEAL, Code.BUFF_DAMAGE, Code.SECOND_LIFE];
const slotName = (position: number) => Object.entries(Position).find(([, id]) => id === position)![0];
const numbers = (list: string | undefined) => JSON.parse(list!) as number[];

/** The tags of a script, each with the lines that follow it. */
function stepsOf(script: string) {
  const steps: { tag: string; slot: string; value: string; lines: string[][] }[] = [];
  // Lists within a field are parted by commas, so these two cuts leave them whole. A line ahead of
  // the first tag would have no step to join and throws.
  for (const fields of script.split(';').map((step) => step.split('|'))) {
    const [tag = '', slot = '', value = ''] = fields;
    if (tag.startsWith('#')) steps.push({ tag, slot, value, lines: [] });
    else steps.at(-1)!.lines.push(fields);
  }
  return steps;
}

/** Follows a report as a stage would, notes what it uses, and returns what the stage could not play. */
function follow(battle: Battle, used: Set<string>): string[] {
  const report = testReport(battle);
  const faults: string[] = [];
  const stage = new Map(
    report.format.map(({ position, anger, hpc, hpu }) => {
      // Parts of 10,000, rounded down but at least 1, so that a sliver of life is not taken for
      // death: 5 of 100,000 would otherwise give 0.
      const ratio = hpu && Math.max(1, Math.floor((hpc / hpu) * 10_000));
      const totals = { position, dmg: 0, hut: 0, cur: 0 };
      return [slotName(position), { ratio, anger, totals, givers: new Map<number, string>(), comebacks: 0 }];
    }),
  );
  const at = (slot: string | undefined) => stage.get(slot!)!;
  const steps = stepsOf(report.battle);
  steps.forEach(({ tag, slot, value, lines }, index) => {
    const fault = (what: string) => faults.push(`${what}: ${tag}|${slot}|${value};${lines.join(';')}`);
    const isSkill = tag === FightScriptTag.SKILL;
    const isStep = isSkill || tag === FightScriptTag.BUFF;
    const before = steps[index - 1];
    used.add(tag);
    if (isStep !== lines.length > 0) fault('lines and steps belong together');
    if (tag === FightScriptTag.ACTION && !steps[index + 1]!.lines.length) fault('a turn that shows nothing');
    // Two steps of one slot in a row merge on the stage when the second opens with a sub-action.
    // The writer puts an anger tag between them, which has no lines and so passes here.
    if (before?.lines.length && before.slot === slot && SUB_ACTIONS.includes(Number(lines[0]?.[0]))) fault('swallowed');
    if (tag === FightScriptTag.ANGER) at(slot).anger = Number(value);
    if (tag === FightScriptTag.BUFF_END)
      for (const buff of numbers(value)) if (!at(slot).givers.delete(buff)) fault('ends what nobody holds');
    // Puts a 1 behind the shown id, so 123 looks up skill 1231. Its row tells how many blows each
    // hit line must list.
    const skill = isSkill ? allSkills.get(Number(value) * 10 + 1) : undefined;
    if (skill) used.add(slot.startsWith('NB') ? skill.name : JSON.stringify(wording(skill.recipe)));
    if (isSkill && !skillShows.find(value)) fault('no show');
    if (isSkill && !slot.startsWith('NB') && at(slot).ratio === 0) fault('the dead cast');
    const hitRatios = new Map<string, number>();
    lines.forEach(([first, name = '', ...fields], line) => {
      const code = Number(first);
      const target = at(name);
      used.add(`code ${code}`);
      if (OF_BUFFS.includes(code) === isSkill) fault('a line in the wrong kind of step');
      const comesBack = code === Code.REVIVE || code === Code.SECOND_LIFE;
      // Only a line that brings someone back may name a target at ratio 0, and it may name no
      // other. An execution is exempt from both.
      if (code !== Code.EXECUTE && comesBack !== (target.ratio === 0)) fault('mistakes the dead and the living');
      if (comesBack && ++target.comebacks > 1) fault('comes back twice');
      // This line tells only the change. The anger compared at the end comes from the anger tags,
      // which carry the full value.
      if (code === Code.ANGER) return;
      if (code === Code.ADD_BUFF || code === Code.REMOVE_BUFF) {
        for (const buff of numbers(fields[0])) {
          used.add(`buff ${buff}`);
          if (code === Code.ADD_BUFF) target.givers.set(buff, slot);
          else target.givers.delete(buff);
        }
        return;
      }
      const isHit = HITS.includes(code);
      // The ratio follows two lists in a hit, stands alone in an execution and follows the amount
      // elsewhere.
      target.ratio = Number(fields[isHit ? 2 : code === Code.EXECUTE ? 0 : 1]);
      // Within a step a target may be hit once, and later lines about its life must repeat the
      // ratio of that hit.
      if (hitRatios.has(name) && (isHit || hitRatios.get(name) !== target.ratio)) fault('the next blow undoes it');
      if (isHit) hitRatios.set(name, target.ratio);
      if (isHit && [0, 1].some((list) => numbers(fields[list]).length !== skill?.blows)) fault('not one for each blow');
      // A buff step names the holder, not who gets the credit, so the giver is looked up from the
      // line that added the buff.
      const giver = isSkill ? slot : target.givers.get(Number(value));
      // Reflected damage is credited to whoever was struck in the line just before, so that order
      // matters.
      const author = at(code === Code.REFLECT ? lines[line - 1]![1] : giver);
      const amount = isHit ? numbers(fields[0]).reduce((a, b) => a + b) : Math.abs(Number(fields[0]));
      if (!Number.isInteger(amount)) fault('no whole number');
      if (CURES.includes(code)) author.totals.cur += amount;
      else {
        author.totals.dmg += amount;
        target.totals.hut += amount;
      }
      // The giver of a second life is remembered until it is used.
      for (const buff of target.ratio === 0 || comesBack ? target.givers.keys() : [])
        if (comesBack || buff !== Buff.secondLife) target.givers.delete(buff);
    });
  });
  const outcome = simulate(battle);
  for (const [first, remains] of [
    [Position.FUL, outcome.left],
    [Position.FUR, outcome.right],
  ] as const)
    for (const { slot, life, maxLife, anger } of remains) {
      const shown = at(slotName(first + slot));
      // The dead must show exactly 0. The living may be off by 1 in 10,000, which leaves room for
      // rounding.
      const agrees =
        life === 0 ? shown.ratio === 0 : shown.ratio > 0 && Math.abs(shown.ratio - (life / maxLife) * 1e4) <= 1;
      // No giver may remain, because the battle clears all buffs before its last tags and the
      // script must report each of them as ended.
      if (!agrees || shown.anger !== anger || shown.givers.size > 0) faults.push(`${first + slot} ends otherwise`);
    }
  // The order counts too: the lineup must list its actors just as the statistic does.
  expect(report.statistic).toEqual([...stage.values()].map(({ totals }) => totals));
  expect(report.battle).toMatch(/^#RND\|0;.*;#END$/);
  return faults;
}

test('every script can be played and ends as its battle did; together they use all there is', () => {
  const used = new Set<string>();
  expect(follow(heaviestBattle(), used)).toEqual([]);
  for (let seed = 0; seed < 300; seed++) expect(follow(randomBattle(seed), used), `seed ${seed}`).toEqual([]);
  const cast = [...allSkills.values()].filter(({ id }) => skillShows.find(skillShowId(id)));
  const ofArtifacts = artifacts.rows.map(({ skillId }) => allSkills.get(skillId)!.name);
  const all = [
    ...Object.values(FightScriptTag),
    ...Object.values(Code).map((code) => `code ${code}`),
    ...buffs.rows.map(({ id }) => `buff ${id}`),
    ...cast.map(({ name, recipe }) => (ofArtifacts.includes(name) ? name : JSON.stringify(wording(recipe)))),
  ];
  expect([...new Set(all)].filter((thing) => !used.has(thing))).toEqual([]);
});

test('a battle that was stored and read again has the same outcome, and another seed another', () => {
  const battle = heaviestBattle();
  const stored = JSON.stringify(battle);
  expect(simulate(JSON.parse(stored))).toEqual(simulate(battle));
  // Simulating must leave the battle untouched, or a second run of the same object could end
  // differently.
  expect(JSON.stringify(battle)).toBe(stored);
  expect(simulate({ ...battle, seed: 2 }).script).not.toBe(simulate(battle).script);
});
