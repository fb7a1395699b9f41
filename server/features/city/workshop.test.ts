/*
 * Sends jade and equipment requests for one rich account and compares the replies with the bag,
 * the purse and the jades on the server. The account is joined once and shared, so what a test
 * leaves behind is still there for the next. Tests that need exact amounts therefore overwrite
 * that part of the bag or purse first. The last two checks go further and read the attributes and
 * the battle team that result from a worn jade.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { soulAttributes } from '../../../content/tables/hero/souls';
import { AttrType } from '../../../protocol/enums/hero';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  EquipementFusionOneButtonCheckRequest,
  EquipementFusionRequest,
  SoulCompoundRequest,
  SoulRecoinRequest,
  SoulRecoinSaveRequest,
  SoulRefineRequest,
} from '../../../protocol/messages';
import { teamOf } from '../../battle/team';
import { Deed, doneEver } from '../../game/deeds';
import type { Soul } from '../../game/state';
import { attributesOf } from '../../rules/battle/attributes';
import { addSoul } from '../../rules/hero/souls';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const { TYPE_EQUIP, TYPE_GOLD, TYPE_ITEM } = RewardType;

const server = testServer();
let rich: TestPlayer;
beforeAll(async () => {
  rich = await TestPlayer.join(server, 'rich');
});
afterAll(() => rich.leave());

/**
 * Creates the jades on the server and returns their codes in the order of the kinds, so they can
 * be destructured by position.
 */
const jades = (...kinds: number[]) => rich.onServer((player) => kinds.map((kind) => addSoul(player, kind).code));
/**
 * Heroes are not part of this snapshot; of the roster it covers the jades.
 */
const belongings = () => rich.onServer(({ bag, purse, roster }) => JSON.stringify([bag, purse, roster.souls]));

test('what is refused changes nothing', async () => {
  // Six of one kind, because six is the first count above the limit. The odd kind and the two of
  // 105 serve the cases of mixed and unsuitable jades.
  const [a, b, c, d, e, f, other, high, high2] = jades(101, 101, 101, 101, 101, 101, 102, 105, 105);
  const compound = (...codes: (string | undefined)[]) => rich.ask(SoulCompoundRequest, { codes: codes as string[] });
  const fuse = (costId: number, number: number) => rich.ask(EquipementFusionRequest, { costId, number });
  const before = belongings();
  // Kept as functions so that nothing is sent before the snapshot is taken and the requests go out
  // one by one. Their source text also labels a failing case.
  const cases = [
    [() => compound(), Result.SoulCompoundCount],
    [() => compound(a), Result.SoulCompoundCount],
    [() => compound(a, b, c, d, e, f), Result.SoulCompoundCount],
    [() => compound(a, a), Result.ParamError],
    [() => compound(a, other), Result.ParamError],
    [() => compound(high, high2), Result.ParamError],
    [() => rich.ask(SoulRefineRequest, { code: a }), Result.ParamError],
    [() => rich.ask(SoulRecoinSaveRequest, { code: a }), Result.ParamError],
    [() => fuse(11100, 0), Result.ParamError],
    [() => fuse(11100, -1), Result.ParamError],
    [() => fuse(11100, 2_000_000_000), Result.CostFail],
    [() => fuse(15515, 1), Result.EquipFusionFail],
    [() => rich.ask(EquipementFusionOneButtonCheckRequest, { type: 0 }), Result.EquipFusionNothing],
  ] as const;
  for (const [ask, code] of cases) expect((await ask()).result.number, `${ask}`).toBe(code);
  expect(belongings()).toBe(before);
});

test('one key goes up both chains of a position and counts every fusion', async () => {
  const done = rich.onServer((player) => {
    // Replaces all equipment, so the result can be compared exactly. Six of 14107 take two
    // fusions, their two products join the one 14408 for a third, and the three of 16116 make the
    // fourth. 21100 also lies there in threes but must stay untouched.
    player.bag[TYPE_EQUIP] = { 14107: 6, 14408: 1, 16116: 3, 21100: 3 };
    player.purse[TYPE_GOLD] = 7_000_000;
    return doneEver(player, Deed.fuseEquipment);
  });
  await rich.ask(EquipementFusionOneButtonCheckRequest, { type: 1 });
  rich.onServer((player) => {
    expect(player.bag[TYPE_EQUIP]).toEqual({ 14309: 1, 16217: 1, 21100: 3 });
    // The three prices belong to these steps: 56,000 twice, then 100,000 and 6,000,000 once each.
    expect(player.purse[TYPE_GOLD]).toBe(7_000_000 - 2 * 56_000 - 100_000 - 6_000_000);
    expect(doneEver(player, Deed.fuseEquipment)).toBe(done + 4);
  });
});

test('two jades mostly fail, and leave dew', async () => {
  const replies = [];
  // Each try brings two new jades, so earlier failures do not use up the supply.
  for (let tries = 0; tries < 40; tries++)
    replies.push(await rich.ask(SoulCompoundRequest, { codes: jades(101, 101) }));
  const failed = replies.filter(({ success }) => !success);
  // The outcome is drawn, hence a range: 25 to 39 failures in 40 tries pass, which asks for at
  // least one success.
  expect(failed.length).toBeGreaterThan(24);
  expect(failed.length).toBeLessThan(40);
  expect(failed[0]).toMatchObject({ soul: null, item: [{ dataId: Item.dew, number: 10 }] });
});

test('refining doubles the plain lines, adds one, raises the skills and drops an older roll', async () => {
  const [code] = jades(105);
  const before = rich.onServer(({ roster, bag, purse }) => {
    bag[TYPE_ITEM] = { [Item.soulCharm]: 100, [Item.soulCrystal]: 300, [Item.dew]: 3000 };
    purse[TYPE_GOLD] = 6_000_000;
    // The jade added last is the one made above. The copy keeps its kind and lines for the
    // comparison after refining.
    return { ...roster.souls.at(-1)! };
  });
  // Leaves a new roll waiting to be saved. Refining must discard it, which is why saving is
  // refused at the end, as for a jade that was never rolled.
  await rich.ask(SoulRecoinRequest, { code });
  const soul = (await rich.ask(SoulRefineRequest, { code })).soul!;
  expect(soul).toMatchObject({ code, dataId: 106, skill: before.skill.map((id) => id + 1) });
  expect(soul.skill).toHaveLength(2);
  expect(soul.property).toEqual(expect.arrayContaining(before.property));
  // All old lines are still there and the set has one more, so the added line differs from each of
  // them.
  expect(new Set(soul.property).size).toBe(before.property.length + 1);
  expect((await rich.ask(SoulRecoinSaveRequest, { code })).result.number).toBe(Result.ParamError);

  const hero = rich.onServer(({ roster }) => ({ ...roster.heroes[0]! }));
  // The attribute with the jade less the attribute without any. Skills are emptied so that the
  // lines alone count, and the bare hero may lack the attribute, which then counts as 0.
  const gain = (type: AttrType, jade: Partial<Soul>) =>
    attributesOf({ ...hero, souls: [{ ...before, skill: [], ...jade }, null] }).get(type)! -
    (attributesOf({ ...hero, souls: [null, null] }).get(type) ?? 0);
  const lineOf = (type: AttrType) =>
    soulAttributes.rows.findLast(({ attributeValue }) => attributeValue[0]!.type === type)!;
  for (const [type, factor] of [
    [AttrType.DEFENCE, 2],
    [AttrType.CRIT, 1],
  ] as const) {
    // The same line on both kinds of jade, so the quotient shows the kind's effect: 2 for defence,
    // 1 for crit.
    const property = [lineOf(type).id];
    expect(gain(type, { dataId: 106, property }) / gain(type, { property })).toBeCloseTo(factor);
  }
});

test('the skill that a jade has rolled goes into battle with its wearer', () => {
  rich.onServer((player) => {
    const format = player.formats[FormatType.NORMAL]!;
    // Built anew at each call, because the team has to reflect the jade that was put on just
    // before.
    const leader = () => teamOf(player, format).heroes[0]!;
    const jade = addSoul(player, 103);
    const valuesWith = (skill: number[]) => {
      player.hero(leader().code).souls[0] = { ...jade, skill };
      return leader().values;
    };
    // Both teams wear the same jade with the same lines, so a difference can come from the skill
    // alone.
    expect(valuesWith(jade.skill)).not.toEqual(valuesWith([]));
  });
});
