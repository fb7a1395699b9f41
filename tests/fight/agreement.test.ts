/** The simulator writes, the client plays, and both must see the same battle. */
import { expect, test, vi } from 'vitest';
import { FightHud } from '../../client/biz/module/fight/ctrl/player/FightHud';
import { FightScript } from '../../client/biz/module/fight/ctrl/player/FightScript';
import type { HeroObject } from '../../client/biz/module/fight/stage/HeroObject';
import { GameData } from '../../client/core/state/GameData';
import { stage } from '../../client/engine/nodes/stage';
import { artifacts } from '../../content/tables/artifact/artifacts';
import { Buff } from '../../content/tables/battle/buffs';
import { allSkills, skillShowId } from '../../content/tables/battle/skills';
import { FightActionCode, FightResult, FightScriptTag, FULL_LIFE, Position } from '../../protocol/enums/fight';
import type { Playback } from '../../protocol/messages';
import type { Fighter } from '../../server/battle/fighter';
import { Script } from '../../server/battle/script';
import type { Battle } from '../../server/battle/simulate';
import { randomBattle, testReport } from '../../server/battle/testBattles';
import { testGame } from '../testGame';
import { openFight, reportOf, untilEnd } from './testFight';

/**
 * How many random battles are searched when the module loads. If something in ALL turns up in none
 * of them, the first test names it.
 */
const SEEDS = 600;

/** What a skill does, by its row of the skill shows: many heroes share a recipe under names of their own. */
const recipes = new Map(
  [...allSkills.values()].flatMap(({ id, recipe }) =>
    'effects' in recipe ? [[skillShowId(id), JSON.stringify({ ...recipe, look: null })] as const] : [],
  ),
);

/**
 * Everything that the chosen battles have to show. The prefixes keep a code, a buff and an
 * artifact of the same number apart within one set. A recipe is its JSON text with the look
 * blanked, so skills that do the same count once.
 */
const ALL = new Set([
  ...Object.values(FightScriptTag),
  ...Object.values(FightActionCode).map((code) => `code ${code}`),
  ...Object.values(Buff).map((buff) => `buff ${buff}`),
  ...artifacts.rows.map(({ id }) => `artifact ${id}`),
  ...recipes.values(),
]);

/**
 * Reads a report with the client's own parser, step by step, until that has no more to give.
 */
function* stepsOf({ battle }: Playback) {
  const script = new FightScript(battle);
  for (let step = script.next(); step; step = script.next()) yield step;
}

function usedIn(report: Playback): Set<string> {
  const used = new Set<string>();
  for (const { tag, fields, actions } of stepsOf(report)) {
    used.add(tag);
    // In "#SKL|FML|5;2|FUR|[1]|[0]|0" the tag is SKL, the fields are FML and 5, and the one action
    // begins with code 2 and slot FUR. The second field is thus the id to look up among the
    // recipes.
    if (tag === FightScriptTag.SKILL) used.add(recipes.get(Number(fields[1]))!);
    const slot = Position[fields[0] as keyof typeof Position];
    // A slot whose name begins with NB holds an artifact. The step does not say which one, so its
    // id is looked up by position in the report's format.
    if (tag === FightScriptTag.SKILL && fields[0]!.startsWith('NB'))
      used.add(`artifact ${report.format.find(({ position }) => position === slot)!.dataId}`);
    for (const [code, , buffs] of actions) {
      used.add(`code ${code}`);
      if (Number(code) === FightActionCode.ADD_BUFF) for (const buff of JSON.parse(buffs!)) used.add(`buff ${buff}`);
    }
  }
  return used;
}

/** Few seeds whose battles together show all that any of them shows. */
function chooseSeeds() {
  const used = Array.from({ length: SEEDS }, (_, seed) => usedIn(testReport(randomBattle(seed))));
  const missing = new Set(ALL);
  const seeds: number[] = [];
  // Takes the seed that shows the most of what is still missing, again and again. If a, b and c
  // are missing and the seeds 0, 1 and 2 show a, a with b, and c, the gains are 1, 2 and 1, so
  // seed 1 is taken. Then they are 0, 0 and 1, and seed 2 follows.
  for (;;) {
    const gains = used.map((things) => [...things].filter((thing) => missing.has(thing)).length);
    const seed = gains.indexOf(Math.max(...gains));
    // When even the best seed adds nothing, whatever is left in missing appears in none of the
    // battles.
    if (gains[seed] === 0) return { seeds, missing };
    seeds.push(seed);
    for (const thing of used[seed]!) missing.delete(thing);
  }
}
const { seeds, missing } = chooseSeeds();

type Field = Record<string, { life: number; anger: number; buffs: number[] }>;

/** The report, and the simulator's own fighters as each round begins and at the end. */
function simulated(battle: Battle, ago: number) {
  const fields: Field[] = [];
  const spies = (['round', 'end'] as const).map((method) => {
    // The original has to be fetched before the spy takes its place; fetched afterwards it would
    // be the spy, which would call itself without end.
    const write = Script.prototype[method];
    return vi.spyOn(Script.prototype, method).mockImplementation(function (this: Script, round = 0) {
      // The original runs first, so the report is written as usual and the fighters are read just
      // after it. The default of 0 stands in where no round is given.
      write.call(this, round);
      const fighters: Fighter[] = [...Reflect.get(this, 'shown').keys()];
      // This sort compares as text, so 10 comes before 9. The scene's buffs are sorted the same
      // way, and the two lists can be compared as they are.
      const stateOf = ({ ratio, anger, buffs }: Fighter) => ({ life: ratio, anger, buffs: [...buffs.keys()].sort() });
      fields.push(Object.fromEntries(fighters.map((fighter) => [fighter.name, stateOf(fighter)])));
    });
  });
  const report = reportOf(battle, ago);
  for (const spy of spies) spy.mockRestore();
  return { report, fields };
}

/**
 * Reads a hero on the stage in the simulator's units. The small addition keeps a product that
 * falls just short of a whole number from losing one: 0.29 * 100 is 28.999999999999996, which
 * would be floored to 28. A hero who still stands has at least 1, however empty the bar; one who
 * has left the field has 0.
 */
const shownOf = (hero: HeroObject) => ({
  life: hero.isActive ? Math.max(1, Math.floor(hero.hpUI.pro_hp.value * FULL_LIFE + 1e-6)) : 0,
  anger: hero.curAnger,
  buffs: Object.keys(hero.buffMap).map(Number).sort(),
});

test('the battles that are played here use every tag, action code, recipe, buff and artifact', () => {
  expect([...missing]).toEqual([]);
});

test.for([
  { way: 'played in the time that the server reckons', speed: 1, late: () => 0 },
  { way: 'at speed 2 in half of it', speed: 2, late: () => 0 },
  // Some are joined at their beginning, some after their end.
  { way: 'joined late', speed: 1, late: (turn: number) => 4000 + 17_000 * turn },
])('$way, the scene agrees with the simulator in every round', { timeout: 600_000 }, async ({ speed, late }) => {
  const game = await testGame('middle');
  GameData.FIGHT_SPEED = speed;
  let [played, reckoned] = [0, 0];
  for (const [turn, seed] of seeds.entries()) {
    // In the late run the first battle began 4 seconds ago, the second 21 and the third 38, so
    // later ones are more and more likely to be over when the view opens.
    const { report, fields } = simulated(randomBattle(seed), late(turn));
    const view = openFight(report, late(turn) > 0);
    const begun = stage.now;
    const slots = Object.keys(fields[0]!);
    const shown: Field[] = [];
    const look = () => shown.push(Object.fromEntries(slots.map((slot) => [slot, shownOf(view.getHeroByPos(slot)!)])));
    // Looks at the heroes whenever the view announces a round, as the simulator's fighters are
    // noted when a round is written. A negative round is not counted. The look after the end
    // matches the simulator's last entry.
    const rounds = vi
      .spyOn(FightHud.prototype, 'showRounds')
      .mockImplementation((round) => void (round >= 0 && look()));
    await untilEnd(game, view);
    // Time on the stage is multiplied by the speed to make it comparable: 30 seconds at speed 2
    // count as 60 of the server's.
    played += (stage.now - begun) * speed;
    reckoned += report.endtime - report.starttime;
    rounds.mockRestore();
    look();

    expect(game.warnings, `seed ${seed}`).toEqual([]);
    expect(shown, `seed ${seed}`).toEqual(fields);
    const stands = (side: string) => slots.some((slot) => slot.endsWith(side) && view.getHeroByPos(slot)!.isActive);
    // A win means that someone on the left still stands and no one on the right does. Anything
    // else, both sides standing included, must not be reported as a win.
    expect(stands('L') && !stands('R'), `seed ${seed}`).toBe(report.result === FightResult.WIN);
    expect(view.settled).toEqual([report]);
    view.closeFight();
  }
  // A battle that is joined late is not played in full, so its time says nothing. The tenth of
  // leeway is for the whole series, not for each battle.
  if (late(0) === 0) expect(Math.abs(played / reckoned - 1)).toBeLessThan(0.1);
});

test('the statistics are the sums of the lines that the client reads', () => {
  const { ATTACK, SKILL_HIT, ARTIFACT_HIT, COUNTER, GUARD, REFLECT, POISON, BURN, BUFF_DAMAGE } = FightActionCode;
  const { HEAL, LIFE_STEAL, REVIVE, BUFF_HEAL, SECOND_LIFE } = FightActionCode;
  const harms: number[] = [ATTACK, SKILL_HIT, ARTIFACT_HIT, COUNTER, GUARD, REFLECT, POISON, BURN, BUFF_DAMAGE];
  const cures: number[] = [HEAL, LIFE_STEAL, REVIVE, BUFF_HEAL, SECOND_LIFE];
  // Adds sizes and ignores signs: -500 and 200 make 700.
  const sum = (numbers: number[]) => numbers.reduce((total, one) => total + Math.abs(one), 0);
  for (const seed of seeds) {
    const report = testReport(randomBattle(seed));
    const lines = [...stepsOf(report)].flatMap(({ actions }) => actions);
    // Adds up the amounts of the lines that have one of these codes and whose slot passes the
    // test. That slot is the one that receives the blow or the cure, and the amounts are a JSON
    // list, as one line can hold several.
    const total = (codes: number[], of: (slot: number) => boolean) =>
      sum(
        lines
          .filter(([code, slot]) => codes.includes(Number(code)) && of(Position[slot as keyof typeof Position]))
          .flatMap(([, , amounts]) => JSON.parse(amounts!)),
      );
    for (const { position, hut } of report.statistic) expect(hut).toBe(total(harms, (slot) => slot === position));
    // A line does not say who gave the poison or the blessing, only that it was the other side, or the own.
    for (const isLeft of [true, false]) {
      // The comparison of the slots binds first: a slot below FUR is on the left, and this is then
      // held against the side in question.
      const isOwn = (slot: number) => slot < Position.FUR === isLeft;
      const own = report.statistic.filter(({ position }) => isOwn(position));
      // What one side has dealt is found as what the other side has received.
      expect(sum(own.map(({ dmg }) => dmg))).toBe(total(harms, (slot) => !isOwn(slot)));
      expect(sum(own.map(({ cur }) => cur))).toBe(total(cures, isOwn));
    }
  }
});
