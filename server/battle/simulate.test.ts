/*
 * Checks the rules of battle with small fights whose numbers can be worked out by hand. Heroes are
 * built from a fixed set of attributes with a few overrides, put into teams and simulated with a
 * fixed seed, mostly for a single round. The results are read from the outcome or picked out of
 * the script by patterns on its tags and lines. Both sides usually stand in the middle of the
 * front row with equal speed, so the left one moves first.
 */
import { describe, expect, test } from 'vitest';
import { artifactSkillId } from '../../content/tables/artifact/artifacts';
import { Buff } from '../../content/tables/battle/buffs';
import { SkillSlot, skillId } from '../../content/tables/battle/skills';
import { formId, heroLines } from '../../content/tables/hero/heroLines';
import { FightResult } from '../../protocol/enums/fight';
import { AttrType } from '../../protocol/enums/hero';
import { lineupOf } from './playback';
import { simulate } from './simulate';
import { carriedOver, type Member, type Team } from './team';

type Values = Partial<Record<keyof typeof AttrType, number>>;
/**
 * `with` names the skills that a hero has besides its plain attack, which it always gets.
 */
type Traits = Partial<Omit<Member, 'values' | 'skills'>> & Values & { with?: (keyof typeof SkillSlot)[] };

/** Never misses and never hits critically, so that its numbers can be reckoned. */
const STEADY: Values = { LIFE: 100_000, ATTACK: 1000, DEFENCE: 1000, SPEED: 100, HIT: 300, CRIT: -500 };

function hero(name: string, traits: Traits = {}): Member {
  const line = heroLines.find((each) => each.name === name)!;
  const given: Values = { ...STEADY, ...traits };
  // The order of the keys matters: traits may replace the slot or the level, but the values and
  // skills below them are always the computed ones. An attribute that is neither steady nor given
  // counts as 0.
  return {
    slot: 1,
    code: name,
    dataId: formId(line, line.stars[0]!),
    star: 5,
    level: 1,
    ...traits,
    values: Object.entries(AttrType).map(([key, type]) => [type, given[key as keyof Values] ?? 0]),
    skills: (['attack', ...(traits.with ?? [])] as const).map((slot) => skillId(line.id, SkillSlot[slot], 1)),
  };
}

const team = (heroes: Member | Member[], artifacts: number[] = []): Team => ({
  name: '',
  head: 0,
  heroes: [heroes].flat(),
  artifacts: artifacts.map((dataId, slot) => ({ slot, dataId, star: 1, level: 0, skill: artifactSkillId(dataId, 1) })),
});

const fight = (left: Member | Member[], right: Member | Member[], rounds = 1) =>
  simulate({ left: team(left), right: team(right), rounds, seed: 1 });

const all = (script: string, pattern: RegExp) => [...script.matchAll(pattern)].map((match) => match[1]!);
/** The slots of the skills that a fighter cast, in their order. */
const castBy = (script: string, slot: string) =>
  all(script, new RegExp(`#SKL\\|${slot}\\|\\d+(\\d);`, 'g')).map(Number);
const { attack, rage, active } = SkillSlot;

describe('a blow', () => {
  // The base is 1000 × 1000 ÷ (1000 + 1000) = 500, and bonuses are parts of 10,000. So 3000
  // against 1000 gives 500 × 1.2 = 600, and a critical blow with 5000 against 2000 gives 500 ×
  // (1.5 + 0.3) = 900. Full reduction still lets 20 % through, which is 100.
  test.each<[string, string, Traits, Traits, number]>([
    ['is attack × attack ÷ (attack + defence)', '赵云', {}, { DEFENCE: 3000 }, 250],
    ['grows and shrinks by bonuses', '赵云', { DAMAGE_BONUS: 3000 }, { DAMAGE_REDUCE: 1000 }, 600],
    ['is never warded off wholly', '赵云', {}, { DAMAGE_REDUCE: 20_000 }, 100],
    ['of a warrior is physical', '赵云', { PHYSICAL_BONUS: 3000, MAGIC_BONUS: 9000 }, { PHYSICAL_REDUCE: 1000 }, 600],
    ['of a mage is magic', '周瑜', { MAGIC_BONUS: 3000 }, { MAGIC_REDUCE: 1000, PHYSICAL_REDUCE: 9000 }, 600],
    ['is 150 % when critical', '赵云', { CRIT: 10_000 }, {}, 750],
    ['is plain where that is resisted', '赵云', { CRIT: 10_000 }, { CRIT_RESIST: 10_500 }, 500],
    ['with more critical damage', '赵云', { CRIT: 10_000, CRIT_DAMAGE_BONUS: 5000 }, { CRIT_DAMAGE_REDUCE: 2000 }, 900],
    ['in rage has its own bonus', '关羽', { with: ['rage'], INIT_RAGE: 4, RAGE_BONUS: 5000 }, {}, 2700],
    ['not in rage has none', '关羽', { RAGE_BONUS: 5000, DEBUFFED_BONUS: 5000 }, {}, 500],
  ])('%s', (_what, name, left, right, damage) => {
    // Counts only what the left side dealt, so the enemy's answering blow does not disturb the
    // number.
    expect(fight(hero(name, left), hero('牛魔王', right)).damage).toBe(damage);
  });

  test('is dodged by those who can, and then makes nobody angry', () => {
    const { script, right } = fight(hero('赵云'), hero('牛魔王', { DODGE: 20_000 }), 20);
    // A dodged blow is still written as a hit, with damage 0 and kind 0. Each of the 20 rounds
    // brings one attack, so the rounds without such a line must have cost 500 life each.
    const dodges = all(script, /2\|FMR\|(\[0\]\|\[0\])/g).length;
    expect(dodges).toBeGreaterThan(5);
    expect(right[0]!.life).toBe(100_000 - (20 - dodges) * 500);
  });

  test.each([
    ['the front of its lane', [0, 1, 2, 5], 'FDR'],
    ['the nearest in front', [0, 1, 5], 'FMR'],
    ['the front before its own lane', [0, 5], 'FUR'],
    ['the back row last', [3, 4], 'BMR'],
  ])('takes %s', (_what, slots, target) => {
    const enemies = slots.map((slot) => hero('牛魔王', { slot }));
    // The attacker in slot 5 stands in the lane of slots 2 and 5. Against slots 0, 1 and 5 it
    // therefore picks 1, the closest of the front row, although 5 shares its lane.
    expect(all(fight(hero('赵云', { slot: 5 }), enemies).script, /#SKL\|BDL\|\d+;2\|(\w+)/g)).toEqual([target]);
  });
});

test('turns go by speed, ties by slot', () => {
  const { script } = fight(
    [hero('赵云', { slot: 4 }), hero('吕洞宾', { slot: 2 })],
    [hero('牛魔王', { slot: 0 }), hero('蚩尤', { slot: 5, SPEED: 101 })],
  );
  // With equal speed the whole left side precedes the right: FUR has the lowest slot of all and
  // still comes last.
  expect(all(script, /#ACT\|(\w+)/g)).toEqual(['BDR', 'FDL', 'BML', 'FUR']);
});

test('rage comes at 6 anger and takes 6; the active skill rests two rounds; anger ends at its limit', () => {
  const { script, right } = fight(hero('关羽', { with: ['rage', 'active'] }), hero('牛魔王', { MAX_RAGE: 1 }), 7);
  // The active skill comes in rounds 1, 4 and 7, with two rounds of rest between. Rage fills
  // rounds 3 and 5, and the plain attack takes what is left.
  expect(castBy(script, 'FML')).toEqual([active, attack, rage, active, rage, attack, active]);
  expect(right[0]!.anger).toBe(13);
});

describe('control', () => {
  // Anger 6 lets the rage skill come in the first turn, before the victim has moved. Control of
  // 30,000 makes its effect certain unless the victim resists more, as with 40,000 below.
  const sure = { with: ['rage'], anger: 6, CONTROL: 30_000 } satisfies Traits;
  const angry = { with: ['rage'], anger: 6 } satisfies Traits;
  test.each<[string, string, Traits, number[]]>([
    ['stun takes a turn', '赵云', angry, [rage]],
    ['frost takes a turn', '嫦娥', angry, [rage]],
    ['silence takes the rage skill', '姜子牙', angry, [attack, rage]],
    ['it can be resisted', '赵云', { ...angry, CONTROL_RESIST: 40_000 }, [rage, attack]],
    ['a boss is not stunned', '赵云', { ...angry, bossLife: 1e9 }, [rage, attack]],
  ])('%s', (_what, name, victim, casts) => {
    expect(castBy(fight(hero(name, sure), hero('关羽', victim), 2).script, 'FMR')).toEqual(casts);
  });
});

test("poison ticks on its holder's turn for its rounds, and makes way for those who strike the weakened", () => {
  const poisoner = hero('蝎子精', { with: ['rage'], anger: 6, DEBUFFED_BONUS: 10_000 });
  const { script } = fight(poisoner, hero('赵云'), 3);
  expect(all(script, /#ACT\|FMR;#BUF\|FMR\|8;16\|FMR\|(\d+)/g)).toEqual(['125', '125']);
  // The rage skill of round 1 has another code and is not matched. In round 2 the poison still
  // holds, and the bonus of 10,000 doubles 500 to 1000; by round 3 it has run out and the blow is
  // plain again.
  expect(all(script, /;2\|FMR\|\[(\d+)/g)).toEqual(['1000', '500']);
});

test('a shield takes blows whole, then in part, and is gone', () => {
  const { script, left } = fight(
    hero('李靖', { with: ['rage'], anger: 6, LIFE: 3000 }),
    hero('赵云', { with: ['active'] }),
  );
  // The two blows are worth 342 and 458. The shield of 600 takes the first whole, shown as damage
  // 0, and 258 of the second, which is still shown in full. The other 200 reach the life: 2800 of
  // 3000 is 9333 parts of 10,000.
  expect(script).toContain('3|FML|[0,458]|[-342,-258]|9333');
  expect(script).toContain(`#BFA|FML|[${Buff.shield}]`);
  expect(left[0]!.life).toBe(2800);
});

test('healing counts what both bring to it', () => {
  const { left } = fight(hero('华佗', { with: ['active'], life: 0.5, HEAL: 5000, HEALED: 10_000 }), hero('牛魔王'));
  // The healer treats himself, so both bonuses are his: 900 × 1.5 × 2 = 2700. The last 500 are the
  // enemy's attack.
  expect(left[0]!.life).toBe(50_000 + 900 * 1.5 * 2 - 500);
});

test('an execution slays the weak, but no boss', () => {
  const slayer = hero('关羽', { with: ['rage'], anger: 6 });
  // The skill itself deals 1800, far less than the 20,000 life left, so only the execution can win
  // this.
  expect(fight(slayer, hero('牛魔王', { life: 0.2 })).result).toBe(FightResult.WIN);
  expect(fight(slayer, hero('牛魔王', { life: 0.2, bossLife: 1e12 }))).toMatchObject({
    result: FightResult.LOSE,
    draw: true,
    damage: 1800,
    right: [{ life: 2e11 - 1800 }],
  });
});

test('who dies of thorns together with the last enemy has not won', () => {
  const thorny = hero('饕餮', { with: ['rage'], anger: 6, LIFE: 400, SPEED: 200 });
  const outcome = fight(hero('赵云', { LIFE: 710 }), thorny);
  // Winning needs a left side that still stands, and a draw needs both standing. With both dead
  // neither holds.
  expect(outcome).toMatchObject({ result: FightResult.LOSE, draw: false, left: [{ life: 0 }], right: [{ life: 0 }] });
});

test('artifacts first cast in the rounds that their costs add up to, then rest, and ignore defence', () => {
  const casts = (artifacts: number[]) => {
    const left = team([hero('赵云', { ATTACK: 500 }), hero('吕洞宾', { slot: 0, ATTACK: 1500 })], artifacts);
    const { script } = simulate({ left, right: team(hero('牛魔王')), rounds: 9, seed: 1 });
    // The first two pieces are the empty text before the first tag and round 0, so the list starts
    // with round 1. A dash marks a round without a cast.
    return {
      script,
      rounds: script
        .split('#RND')
        .slice(2)
        .map((round) => all(round, /#ACT\|NBL(\d)/g).join() || '-'),
    };
  };
  const three = casts([1, 2, 4]);
  expect(three.rounds.join('')).toBe('--1-2-3--');
  // The mean attack of the team is (500 + 1500) ÷ 2 = 1000, and the blows add up to 900. Had the
  // enemy's defence counted, they would be smaller.
  expect(three.script).toContain('25|FMR|[240,300,360]');
  expect(casts([2]).rounds.join('')).toBe('-1----1--');
});

test.each([
  ['two of a camp', '关羽 赵云', 1050, 100_000],
  ['three and two', '关羽 赵云 吕布 牛魔王 青狮精', 1130, 108_000],
  ['one of each', '关羽 牛魔王 吕洞宾 应龙 杨戬 蚩尤', 1150, 115_000],
  ['the five open camps', '关羽 牛魔王 吕洞宾 杨戬 蚩尤', 1150, 115_000],
  ['five camps without the demons', '关羽 牛魔王 吕洞宾 应龙 杨戬', 1000, 100_000],
])('camp bonds: %s', (_what, names, attack, life) => {
  const bound = names.split(' ').map((name, slot) => hero(name, { slot }));
  const { statistic, right } = fight(hero('韩信', { DEFENCE: 0 }), bound);
  // Against defence 0 a blow equals the attack itself, so the damage reveals the bond: 1050 is 5 %
  // above 1000. The last entry is the right side's last fighter, as no artifacts follow.
  expect(statistic.at(-1)!.dmg).toBe(attack);
  expect(right[0]!.maxLife).toBe(life);
});

test('life and anger carry over, and the dead stay away', () => {
  const left = team([hero('赵云', { LIFE: 400 }), hero('吕洞宾', { slot: 4 })]);
  const right = team(hero('牛魔王'));
  const next = carriedOver(left, simulate({ left, right, rounds: 2, seed: 1 }).left);
  // The first hero has 400 life and falls to a blow of 500, so the one in slot 4 must lead the new
  // lineup. It took one such blow and keeps 99,500.
  const [survivor, enemy] = lineupOf({ left: next, right }).format;
  expect(survivor).toMatchObject({ position: 5, hpc: 99_500, hpu: 100_000, anger: 7 });
  expect(enemy).toMatchObject({ position: 22 });
});
