/*
 * Plays the cultivation screen against the server rules in a test game and compares texts, toasts,
 * requests and records. Each test starts from a prepared first artifact with ample goods, sets
 * what it needs on the server and then taps its way through the screen. One test counts the steps
 * of the one-key totals directly, and the last also sends requests past the screen to reach the
 * server's own limits. The expected numbers depend on the content tables, so a change of prices or
 * limits there shows up here.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../../content/tables/goods/itemIds';
import type { ItemValue } from '../../../../../../content/tables/values';
import type { CommandMessage } from '../../../../../../protocol/codec';
import { Result } from '../../../../../../protocol/enums/result';
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  NiuBeeForgingRequest,
  NiuBeeResetResponse,
  NiuBeeStarUpRequest,
  NiuBeeStrongRequest,
  NiuBeeTalentRequest,
  ShenqiRecord,
} from '../../../../../../protocol/messages';
import { type Artifact, artifactsOf } from '../../../../../../server/rules/artifact/artifacts';
import { testGame } from '../../../../../../tests/testGame';
import type { Label } from '../../../../../engine/text/label';
import { ShenqiMgr } from '../ShenqiMgr';
import { runningTotals } from './oneKey/runningTotals';

const { TYPE_ITEM, TYPE_GOLD, TYPE_DIAMOND, TYPE_神器碎片 } = RewardType;
const VIEW = 'ShenQiForgingLayer';
/**
 * It is copied into the bag, so purchases leave it as it is and the recast test can use it again
 * as the expected bag.
 */
const PLENTY = { [Item.artifactIron]: 9000, [Item.forgingFlame]: 9000, [Item.talentSpirit]: 9000 };

/** The first artifact, so far raised, on the cultivation screen above the artifact screen. */
async function cultivating(levels: Partial<Artifact>, shards: Record<number, number> = {}) {
  const game = await testGame('rich');
  game.onServer((player) => {
    // Only the given levels are overwritten; the artifact's other fields stay as the account has
    // them.
    Object.assign(artifactsOf(player).owned[0]!, levels);
    player.bag[TYPE_ITEM] = { ...PLENTY };
    player.bag[TYPE_神器碎片] = shards;
    player.purse[TYPE_GOLD] = 9_000_000;
  });
  await game.settle();
  await game.open('ShenQiLayer');
  await game.settle();
  await game.tap('ShenQiLayer btn_forging');
  return {
    game,
    tap: (path: string) => game.tap(`${VIEW} ${path}`),
    text: (path: string) => game.text(`${VIEW} ${path}`),
    // A copy, so a record once read does not change with later steps on the server.
    record: () => game.onServer((player) => ({ ...artifactsOf(player).owned[0]! })),
  };
}

test('all that cultivation has cost comes back at a recast, just as it was listed, and the star stays', async () => {
  const { game, tap, text, record } = await cultivating({}, { 1: 65 });
  // The tap on btn_add comes after btn_max on purpose: the count must stay at the largest number
  // and not go one beyond it.
  const oneKey = async (count: string) => {
    await tap('btn_onekey');
    await game.tap('ShenQiUpLayer btn_max');
    await game.tap('ShenQiUpLayer btn_add');
    expect(game.text('ShenQiUpLayer lab_count')).toBe(count);
    await game.tap('ShenQiUpLayer btn_sure');
    await game.seeNoMore('ShenQiUpLayer');
  };
  await tap('btn_recast');
  expect(game.toasts.at(-1)).toBe('该神器未进行培养');
  await tap('btn_raise');
  // One raise has brought strengthening to 1, while the first forging asks for 5, so the one-key
  // button answers with a toast instead of the pop-up.
  await tap('list_tab[2] img_tab');
  await tap('btn_onekey');
  expect(game.toasts.at(-1)).toBe('神器强化等级未达到5级');

  await tap('list_tab[0] img_tab');
  // Level 1 and 49 steps make 50, the top, where the mark takes the place of the buttons.
  await oneKey('强化49次');
  await game.see(`${VIEW} img_max`);
  await game.seeNoMore(`${VIEW} btn_raise`);
  await tap('list_tab[1] img_tab');
  // The second card shows the next star at the present level: a gain of 6 for each level, times
  // 50, is 300.
  expect(text('list_star[1] list_value[0] lab_added')).toBe('(攻击+300)');
  await tap('btn_star');
  // The star took 40 of the 65 shards; the 25 left are measured against the 60 of the next one.
  expect(text('lab_shards')).toBe('25/60');
  await tap('list_tab[2] img_tab');
  await tap('btn_raise');
  expect(text('box_forging lab_forging')).toBe('等级：1/10');
  await tap('list_tab[3] img_tab');
  // One key stops at the end of the talent being learnt, after 5 infusions. The single raise that
  // follows is the first towards the second talent, hence talent 1 with frequency 1.
  await oneKey('注灵5次');
  await tap('btn_raise');
  expect([text('box_talent lab_talent'), text('lab_progress')]).toEqual(['一阶天赋', '10%']);
  expect(record()).toMatchObject({ star: 2, strong: 50, forging: 1, talent: 1, frequency: 1 });

  const diamonds = game.onServer(({ purse }) => purse[TYPE_DIAMOND]!);
  await tap('btn_recast');
  // The list is read before the confirmation, so that the server's rewards are held against what
  // the player was shown.
  const listed = (await game.view('ShenQiRecastLayer')).list_reward.array as ItemValue[];
  await game.tap('ShenQiRecastLayer btn_sure');
  await game.see('RewardLayer');
  expect(game.received(NiuBeeResetResponse)[0]!.rewards).toMatchObject(
    listed.map(({ type, id, count }) => ({ type, dataId: id, number: count })),
  );
  expect(record()).toMatchObject({ star: 2, strong: 0, forging: 0, talent: 0, frequency: 0 });
  // Goods and gold are back at their starting amounts, and only the 100 diamonds for the recast
  // are gone.
  expect(game.onServer(({ bag, purse }) => [bag[TYPE_ITEM], purse[TYPE_GOLD], purse[TYPE_DIAMOND]])).toEqual([
    PLENTY,
    9_000_000,
    diamonds - 100,
  ]);
  expect(text('box_talent lab_talent')).toBe('零阶天赋');
});

test('an artifact that is not owned offers only its activation, and asks for shards before the server', async () => {
  const { game, tap, text } = await cultivating({}, { 13: 19, 14: 19 });
  await tap('list_shenqi[12] img_bg');
  await tap('list_tab[0] img_tab');
  expect([game.toasts.at(-1), text('lab_active'), text('lab_shards')]).toEqual(['神器未激活', '神器激活', '19/20']);
  // One shard more makes 20, the full price. Activation uses them all, so the bar then starts at 0
  // of 40.
  game.onServer(({ bag }) => Object.assign(bag[TYPE_神器碎片]!, { 13: 20 }));
  await game.settle();
  await tap('btn_active');
  await game.tap('ShenQiEffectLayer img_click');
  expect([text('list_tab[1] lab_text'), text('lab_shards')]).toEqual(['升星', '0/40']);

  // The pop-up gets the entry and not the star of the tapped card. The artifact is at star 1, so
  // the first line is coloured differently from the second even though the next star's card was
  // tapped.
  await tap('list_star[1] box_skill');
  const colours = [0, 1].map((line) => game.find<Label>(`ShenQiSkillInfoLayer list_star[${line}] lab_info`)!.color);
  expect(colours).toEqual(['#c08449', '#a69889']);
  (await game.view('ShenQiSkillInfoLayer')).close();
  await tap('btn_star');
  expect(game.toasts.at(-1)).toBe('芭蕉扇碎片不足');
  // The toast alone would not show who refused; the empty list proves that no request went out.
  expect(game.sent(NiuBeeStarUpRequest)).toEqual([]);
});

test('one key offers as many steps as rules and purse allow', async () => {
  const { game } = await cultivating({});
  const { UP, FORGING, TALENT } = ShenqiMgr.ONE_KEY_TYPE;
  const steps = (kind: 0 | 1 | 2, levels: Partial<Artifact>) =>
    runningTotals(kind, { cfg: ShenqiMgr.getCfg(1)!, info: Object.assign(ShenqiRecord.of({ dataId: 1 }), levels) })
      .length;
  // From 48 there are two steps to the top at 50, and from 50 none.
  expect([steps(UP, { strong: 48 }), steps(UP, { strong: 50 })]).toEqual([2, 0]);
  // Strengthening 9 allows the first forging but not the second; from forging 8 two steps lead to
  // the last level, 10.
  expect([steps(FORGING, { strong: 9 }), steps(FORGING, { strong: 50, forging: 8 })]).toEqual([1, 2]);
  // With 3 of 5 infusions done, 2 remain in this talent. Strengthening 4 is below the first
  // talent's limit.
  expect([steps(TALENT, { strong: 50, frequency: 3 }), steps(TALENT, { strong: 4 })]).toEqual([2, 0]);
  // 2000 and 4000 pay for two steps, and the 5999 left over do not pay for a third.
  game.onServer(({ purse }) => Object.assign(purse, { [TYPE_GOLD]: 2000 + 4000 + 5999 }));
  await game.settle();
  expect(steps(UP, {})).toBe(2);
  await game.pass(100);
  // What was bought above the open screen counts at once.
  expect(game.text(`${VIEW} list_cost[1] lab_cost`)).toBe('1.1万/2000');
});

test('the server stops at each limit, and a refusal is told once and closes the pop-up that can raise nothing any more', async () => {
  const { game, tap, record } = await cultivating({ strong: 14 });
  await tap('btn_onekey');
  // The server's record is raised while the pop-up still counts from 14, so the client lets the
  // request go and the server has to refuse it.
  game.onServer((player) => Object.assign(artifactsOf(player).owned[0]!, { strong: 50 }));
  await game.tap('ShenQiUpLayer btn_sure');
  await game.pass(100);
  expect(game.toasts).toEqual(['神器强化已达上限']);
  await game.seeNoMore('ShenQiUpLayer');

  type Steps = NiuBeeStrongRequest | NiuBeeForgingRequest | NiuBeeTalentRequest;
  const many = { code: 'n1', times: 999 };
  // Each row holds the request, the levels set beforehand, the levels expected afterwards and the
  // refusal. The rows build on one another: an empty start goes on from the levels left by the
  // rows above, so forging climbs from 2 to 10 in the fourth. Their order must stay.
  const cases = [
    [NiuBeeForgingRequest, { strong: 14 }, { forging: 2 }, Result.NiubeeForgingStrongLimit],
    [NiuBeeTalentRequest, { strong: 24 }, { talent: 2, frequency: 0 }, Result.NiubeeTalentStrongLimit],
    [NiuBeeStrongRequest, {}, { strong: 50 }, Result.NiubeeStrongLimit],
    [NiuBeeForgingRequest, {}, { forging: 10 }, Result.NiubeeForgingLimit],
    [NiuBeeTalentRequest, {}, { talent: 5, frequency: 0 }, Result.NiubeeTalentUpper],
  ] as const;
  // The first request asks for 999 steps and is granted as many as the limits allow. The same
  // request again can take none and must fail with the row's result code.
  for (const [request, from, to, refusal] of cases) {
    game.onServer((player) => Object.assign(artifactsOf(player).owned[0]!, from));
    await game.ask<Steps, CommandMessage>(request, many);
    expect(record()).toMatchObject(to);
    await expect(game.ask<Steps, CommandMessage>(request, many)).rejects.toThrow(`${refusal}`);
  }
});
