import { expect, test, vi } from 'vitest';
import type { PositionName } from '../../../../../protocol/enums/fight';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { census } from '../../../../engine/nodes/census';
import { DamageType } from '../stage/DamageType';
import { HeroObject } from '../stage/HeroObject';
import { playEffect } from '../stage/playEffect';
import { ShenqiObject } from '../stage/ShenqiObject';
import { Buff, entryAt, Hero, Skill, startTestField } from '../stage/testField';
import { FightSkillPlayCtrl } from './FightSkillPlayCtrl';
import type { StepSummary } from './ShowSkill';
import type { Role, SkillHost } from './SkillHost';
import { SkillPlayType } from './skillEnums';

/**
 * Turns the codes around, so that 4 reads as `cure` and 3 as `anger_change` in the expected lists.
 */
const KINDS = Object.fromEntries(Object.entries(DamageType).map(([name, type]) => [type, name.slice(5).toLowerCase()]));

function startSteps() {
  const field = startTestField();
  const { layer, place, pass } = field;
  const heroes = {
    FUL: place('FUL'),
    FML: place('FML', { dataId: Hero.withoutFigure }),
    FUR: place('FUR'),
    BDR: place('BDR'),
  };
  // The artifact is a role but no `HeroObject`, so `life` and `getFrontOf` must not be asked about
  // its slot.
  const roles: Record<string, Role> = { ...heroes, NBL1: ShenqiObject.getOne(entryAt('NBL1', { dataId: 1 })) };
  const host = {
    scene: { fightLayer: layer, visible: true },
    center: { x: 320, y: 708 },
    // An empty slot such as BMR gives undefined, which the test of wrong scripts relies on.
    getRoleAtPos: (slot) => roles[slot],
    getFrontOf: (slot, options) => {
      // Measures from the resting place, not from where the fighter stands now, and always to the
      // left. With FUR resting at x 460, an attacker halts at 340 and a guard at 400.
      const { initX, initY } = roles[slot] as HeroObject;
      return { x: initX - (options?.guard ? 60 : 120), y: initY };
    },
    focusRoles: vi.fn(),
    showSkillEff: vi.fn<SkillHost['showSkillEff']>((row, _caster, _slot, onStop) =>
      playEffect(row.skillEffUrl, { layout: { parent: layer }, onStop }),
    ),
  } satisfies SkillHost;

  /** Every number that was shown, when, and what the total was told. */
  const shown: string[] = [];
  const times: number[] = [];
  const totals: number[] = [];
  // Taken before the spy replaces it, so that the mock can still call the real method and the
  // numbers really fly.
  const { showHurt } = HeroObject.prototype;
  vi.spyOn(HeroObject.prototype, 'showHurt').mockImplementation(function (this: HeroObject, value, type, shake) {
    // The sign is dropped here: an anger change of -2 is noted as `anger_change 2`. Signs are
    // checked through `totals` instead.
    shown.push(`${this.posName} ${KINDS[type]} ${Math.abs(value)}`);
    times.push(field.stage.now);
    showHurt.call(this, value, type, shake);
  });
  SystemEvents.on(GameEvent.Event_FIGHT_DAMAGE, host, ({ value }: { value: number }) => totals.push(value));

  const player = new FightSkillPlayCtrl(host);
  const ends: (StepSummary | undefined)[] = [];
  player.on('complete', host, (summary) => ends.push(summary));
  const start = (script: string, immediate = false) => {
    // The first line names the tag, the caster's slot and the id; the others stay lists of
    // strings. `#SKL|FUL|7;4|FUR|70|8000` gives the tag `#SKL`, the caster FUL, the id `7` and one
    // line of four fields.
    const [[tag, caster, id], ...lines] = script.split(';').map((line) => line.split('|')) as [string[], ...string[][]];
    return player.startSkill(roles[caster!]!, tag!, id!, lines, immediate);
  };
  /** Tells the milliseconds that the step took. */
  const play = async (script: string, immediate = false) => {
    // The count of ends is noted before the start, because an immediate step may report its end
    // within `start` itself.
    const [before, began] = [ends.length, field.stage.now];
    start(script, immediate);
    await pass(0);
    // Gives up after ten seconds, so a step that never ends fails at the next line rather than
    // hanging the test.
    while (ends.length === before && field.stage.now - began < 10_000) await pass(20);
    expect(ends).toHaveLength(before + 1);
    return field.stage.now - began;
  };
  // The bar holds a fraction; rounding takes floating-point remainders away, so 0.7 compares as
  // 7000.
  const life = (slot: PositionName) => Math.round((roles[slot] as HeroObject).hpUI.pro_hp.value * 10_000);
  return { ...field, ...heroes, host, player, shown, times, totals, ends, start, play, life };
}

test('a rage skill darkens the field, lands a blow at each label, and brings its caster home', async () => {
  const { FUL, FUR, host, play, shown, times, totals, life, ends, warnings } = startSteps();
  // The lists run in parallel, one entry for each blow: 120 with flag 0 is a plain hit, 80 with
  // flag 1 a critical one.
  await play(`#SKL|FUL|${Skill.rage};3|FUR|[120,80]|[0,1]|4000;15|FUL|50|9000`);
  expect(shown).toEqual(['FUR damage 120', 'FUL cure 50', 'FUR crit 80']);
  expect(times[2]! - times[0]!).toBeGreaterThan(60);
  expect([totals, life('FUR'), life('FUL')]).toEqual([[-120, -80], 4000, 9000]);
  expect(host.focusRoles.mock.calls.map(([targets]) => targets?.includes(FUR) ?? false)).toEqual([true, false]);
  // Back at its resting place, the caster has its own y as its drawing order again.
  expect([FUL.x, FUL.y, FUL.zOrder]).toEqual([180, 550, 550]);
  expect([ends, warnings]).toEqual([[{ id: Skill.rage, imm: 0 }], []]);
});

const SKL = `#SKL|FUL|${Skill.attack}`;
const BUF = `#BUF|FUR|${Buff.burn}`;
/**
 * In the first row the shield takes 300 of 500: the number shows the full 500, while the total is
 * told only the remaining 200. A hit of 0 is still shown, but adds nothing to the totals. Each row
 * ends with the life that the target must have left.
 */
const LINES: [script: string, shown: string[], totals: number[], life: number][] = [
  [`${SKL};2|FUR|[500]|[-300]|7000`, ['absorb 300', 'damage 500'], [-200], 7000],
  [`${SKL};2|FUR|[0]|[-300]|10000`, ['absorb 300'], [], 10_000],
  [`${SKL};2|FUR|[0]|[0]|10000`, ['damage 0'], [], 10_000],
  [`${SKL};43|FUR|[90]|[]|0`, ['damage 90'], [-90], 0],
  [`${SKL};4|FUR|70|8000`, ['cure 70'], [70], 8000],
  [`${SKL};23|FUR|0`, [], [], 0],
  [`${SKL};23|FUR|0;5|FUR|30|3000`, ['cure 30'], [], 3000],
  [`${SKL};24|FUR|-2`, ['anger_change 2'], [], 10_000],
  [`${BUF};16|FUR|40|6000`, ['poison 40'], [], 6000],
  [`${BUF};26|FUR|40|0`, ['fire 40'], [], 0],
  [`${BUF};33|FUR|40|9000`, ['cure 40'], [40], 9000],
  [`${BUF};40|FUR|-40|0|7;42|FUR|20|2000`, ['damage 40', 'cure 20'], [], 2000],
];

test.each(LINES)('%s shows %j; in silence it comes to the same in no time', async (script, numbers, sums, ratio) => {
  const { FUR, play, shown, totals, life, ends, warnings } = startSteps();
  const outcome = () => [life('FUR'), FUR.isActive];
  expect(await play(script, true)).toBe(0);
  // A fighter counts as active exactly when it has life left, so one ratio gives both
  // expectations.
  expect([outcome(), shown, totals, ends[0]!.imm]).toEqual([[ratio, ratio > 0], [], [], 1]);

  await play(`${SKL};5|FUR|1|10000`, true);
  await play(script);
  expect(shown).toEqual(numbers.map((number) => `FUR ${number}`));
  expect([outcome(), totals, warnings]).toEqual([[ratio, ratio > 0], sums, []]);
});

test.each([
  ['is killed by thorns', `#SKL|FUL|${Skill.rage};3|FUR|[5,6]|[0,0]|0;12|FUL|-9|0`],
  ['is cut short by thorns', `#SKL|FUL|${Skill.rage};3|FUR|[5,6]|[0,0]|0;12|FUL|-9|5000`],
  ['has too few blows in its clip', `${SKL};2|FUR|[5,6]|[0,0]|0`],
  ['has no figure', `#SKL|FML|${Skill.rage};3|FUR|[5,6]|[0,0]|0`],
  ['shoots', `#SKL|FUL|${Skill.arrows};2|FUR|[5,6]|[0,0]|0`],
  ['is an artifact', `#SKL|NBL1|${Skill.artifact};25|FUR|[5,6]|[0,0]|0`],
])('every blow lands in good time when the caster %s', async (_how, script) => {
  // The limit of 3500 lies well below the 5000 after which a step is given up, so the blows must
  // have landed by the regular way.
  const { FUR, play, shown, warnings } = startSteps();
  expect(await play(script)).toBeLessThan(3500);
  // Thorns also show a number over the caster, which is left out here.
  expect(shown.filter((number) => number.startsWith('FUR'))).toEqual(['FUR damage 5', 'FUR damage 6']);
  expect([FUR.isActive, warnings.filter((line) => line.includes('行动超时'))]).toEqual([false, []]);
});

test('an effect that never ends holds a step up to the time limit only', async () => {
  const { host, layer, play, warnings } = startSteps();
  // The time limit counts at speed 1, so at double speed its 5000 ms are over after about 2500,
  // within the 3000 allowed below.
  ServiceHub.fight.playRate = 2;
  // The loop never stops by itself and `onStop` is not passed on, so nothing tells the step that
  // its effect is over.
  host.showSkillEff.mockImplementation((row) =>
    playEffect(row.skillEffUrl, { layout: { parent: layer }, toPLay: { loop: true } }),
  );
  const script = `#SKL|FUL|${Skill.storm};3|FUR|[5]|[0]|10`;
  expect(await play(script)).toBeLessThan(3000);
  expect(warnings).toEqual([`[showSkill] 行动超时! 甲 | ${Skill.storm} | 3|FUR|[5]|[0]|10`]);
  // Giving up must also take the endless effect off the field.
  expect(host.showSkillEff.mock.results[0]!.value.parent).toBeNull();
});

test('a guard steps in front of the one aimed at, is struck there, and goes back', async () => {
  const { FUL, BDR, start, pass, shown } = startSteps();
  start(`${SKL};27|BDR|[5]|[0]|9000|FUR`);
  await pass(200);
  // Both are in place by now: the guard 60 in front of FUR, the attacker another 60 before the
  // guard.
  expect([BDR.x, BDR.y, FUL.x, FUL.y]).toEqual([400, 528, 340, 528]);
  await pass(2000);
  expect([shown, BDR.x, BDR.y]).toEqual([['BDR project 0', 'BDR damage 5'], 572, 844]);
});

test('lists of buffs are merged and waited for; a step without a clip stays in place and asks for no pause', async () => {
  const { FUL, FUR, start, play, ends } = startSteps();
  // Buff 7 is named twice but held once. Whole-number keys are listed in ascending order, so this
  // says nothing about the order in which they were added.
  await play(`${SKL};1|FUR|[7];1|FUR|[7,5,1]`);
  expect(Object.keys(FUR.buffMap)).toEqual(['1', '5', '7']);
  await play(`#SKL|FUR|${Skill.passive};7|FUR|[1];7|FUR|[5]`);
  expect([Object.keys(FUR.buffMap), ends[1]]).toEqual([['7'], { id: Skill.passive, imm: 2 }]);
  start(`${SKL};4|FUL|1|10000`);
  // No time has passed since `start`, so the clip must have been set by the call itself.
  expect(FUL.heroAni.clip).toBe('ani_attack');
});

test('what a script gets wrong is told, and the step ends all the same', async () => {
  const { start, play, ends, life, warnings } = startSteps();
  expect(start('#ANG|FUL|3')).toBe(false);
  // Without a row for the skill there is no summary, but `complete` is still told, with undefined.
  await play('#SKL|FUL|404;2|FUR|[5]|[0]|0');
  // Five faulty lines come before a good one: an unknown code, an empty slot, an artifact as
  // target, a code that is no number and a broken list. BDR's life of 100 proves that the last
  // line was still carried out.
  await play(`${SKL};99|FUR|1;2|BMR|[5]|[0]|0;2|NBL1|[5]|[0]|0;x|FUR;1|FUR|[5;2|BDR|[5]|[0]|100`);
  await play(`${BUF};2|FUR|5|0`);
  expect([ends[0], life('FUR'), life('BDR')]).toEqual([undefined, 10_000, 100]);
  for (const words of ['无此技能的配置 404', '不明指令: 99|FUR|1', '2|BMR', '不明列表: [5', '不明 buf 2|FUR|5|0'])
    expect(warnings.join('\n')).toContain(words);
});

// The moments are spread over the step, from before its first frame to late in its course.
test.each([0, 60, 560, 1000, 1500])('a step that is broken off after %i ms does and tells nothing more', async (ms) => {
  const { player, start, pass, play, shown, ends, layer } = startSteps();
  await pass(100);
  for (const script of [`#SKL|FUL|${Skill.arrows};2|FUR|[5]|[0]|10`, `#SKL|NBL1|${Skill.artifact};25|FUR|[5]|[0]|10`]) {
    start(script);
    await pass(ms);
    player.clear();
    // Counted after the break, so that whatever comes later stands out. The silent step below may
    // add one end and no number.
    const [numbers, told] = [shown.length, ends.length];
    // Its pooled player serves the next step at once.
    await play(`${BUF};16|BDR|1|10`, true);
    await pass(4000);
    expect([shown.length, ends.length]).toEqual([numbers, told + 1]);
  }
  expect(census()).toMatchObject({ timers: 0, tweens: 0 });
  // Just the four heroes: a bullet or effect left behind would be a fifth child.
  expect(layer.children).toHaveLength(4);
});

const { None, ShowAtk_1, Attack, NormalSkill, SuperSkill } = SkillPlayType;
// The middle rows keep class 5 and action 0, so that the effect's text alone decides; the last two
// keep the effect `0` and change the action.
test.each([
  [1, 0, '', NormalSkill],
  [4, 0, '', SuperSkill],
  [3, 1, '', Attack],
  [3, 3, '', None],
  [5, 0, '0', ShowAtk_1],
  [5, 0, '-1', Attack],
  [5, 0, 'a.ani', NormalSkill],
  [5, 1, '0', None],
  [5, 2, '0', SuperSkill],
])('class %i with action %i and effect "%s" plays as %i', (skillclass, actiontype, skillEffUrl, type) => {
  startTestField();
  expect(ServiceHub.skill.getSkillShowType({ skillclass, actiontype, skillEffUrl })).toBe(type);
});

// Type 2 turns 19050 into 190, a hundredth rounded down; type 1 adds 100 to that. Types 0 and 7
// leave 6000 as it is. At -1 the filling stops, so a 0 after it has no effect and the remaining
// `%s` stay.
test.each([
  [[2, 0, -1], '190%+6000点，%s'],
  [[1, 7, -1, 0], '290%+6000点，%s'],
  [[-1, 0], '%s%+%s点，%s'],
])('the parameters %j of a description read %s', (parametertype, text) => {
  startTestField();
  const row = { describe: '%s%+%s点，%s', parametertype, parameternum: [19_050, 6000, 1, 2] };
  expect(ServiceHub.skill.getSkillDesc(row)).toBe(text);
});
