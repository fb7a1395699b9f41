/*
 * Tests the treasury's draws and score summon and the sale of artifact gifts against one running
 * server. The tests share that server and its clock, and each joins fresh players through join,
 * which keeps the latest one in me for afterEach to sign off. A test that joins more than once
 * must therefore let the former player leave itself.
 */
import { afterEach, expect, test } from 'vitest';
import { buyGifts } from '../../../content/tables/artifact/artifactGifts';
import { artifacts } from '../../../content/tables/artifact/artifacts';
import { itemPools, itemPoolTypes } from '../../../content/tables/goods/itemPools';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ActNiubeeBuyGiftRequest,
  ActNiubeeGearGiftRequest,
  NiuBeeTreasureDrawRequest as Draw,
  NiuBeeTreasureScoreDrawRequest,
  OrderRequest,
} from '../../../protocol/messages';
import { DAY } from '../../game/time/periods';
import { post, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const SCORE = RewardType.TYPE_神器召唤积分;

let me: TestPlayer;
let joined = 0;
/**
 * The counter makes each account name new, so draws and purchases of one test do not carry over to
 * another.
 */
const join = async (kind: string) => (me = await TestPlayer.join(server, `${kind}.${joined++}`));
afterEach(() => me.leave());

test('draws come from the rows of the preview, and only the first ten are spared the blue ones', async () => {
  // Flattens the routine pool's rows into one list of prizes, against which each drawn reward is
  // compared.
  const shown = itemPoolTypes.find(1)!.routinePool.flatMap((id) => itemPools.find(id)!.rewardValue);
  const blue: number[] = [];
  for (let players = 0; players < 5; players++) {
    if (players > 0) me.leave();
    await join('all');
    const drawn = [];
    // Six requests of five make exactly thirty draws, so the index in drawn is the number of draws
    // the player had made before.
    while (drawn.length < 30) drawn.push(...(await me.ask(Draw, { times: 5 })).rewards);
    for (const [index, { type, dataId: id, number: count }] of drawn.entries()) {
      expect(shown).toContainEqual(expect.objectContaining({ type, id, count }));
      if (type === RewardType.TYPE_神器碎片 && artifacts.find(id)!.quality === 2) blue.push(index);
    }
  }
  expect(blue).not.toEqual([]);
  // Index 10 is the eleventh draw, the first that may be blue. The check above needs at least one
  // blue among the later draws of five players, without which this minimum would prove nothing.
  expect(Math.min(...blue)).toBeGreaterThanOrEqual(10);
  expect(shown.reduce((sum, { probability }) => sum + probability, 0)).toBeCloseTo(100);
});

// The counts 0 and 10 are neither a single draw nor the pack of five that the first test uses.
test.each([
  ['middle', 1, Result.FunctionNotOpen],
  ['rich', 0, Result.ParamError],
  ['rich', 10, Result.ParamError],
])('%s may not draw %i times', async (kind, times, refusal) => {
  await join(kind);
  expect((await me.ask(Draw, { times })).result.number).toBe(refusal);
});

// The last column is the score left over. Both refusals must leave it whole, and success takes
// exactly 1000. The second row has enough score, so its refusal can come from the VIP level alone.
test.each([
  [{ [SCORE]: 999 }, Result.CostFail, 999],
  [{ [SCORE]: 1000, [RewardType.TYPE_VIP经验]: 0 }, Result.NoViplv, 1000],
  [{ [SCORE]: 1000 }, Result.Success, 0],
])('the score summon with the purse %j', async (purse, result, left) => {
  await join('all');
  me.onServer((player) => Object.assign(player.purse, purse));
  expect((await me.ask(NiuBeeTreasureScoreDrawRequest)).result.number).toBe(result);
  expect(me.onServer((player) => player.purse[SCORE])).toBe(left);
});

test('gifts are for sale while their activity is open, in their week and up to their limit', async () => {
  await join('new');
  expect((await me.ask(ActNiubeeGearGiftRequest)).result.number).toBe(Result.ActNoOpen);
  me.leave();
  await join('rich');
  const [first, second] = buyGifts;
  const order = () => me.ask(OrderRequest, { goodsid: first!.chargeId });
  // Each order is paid before the next is made, until the gift's limit is used up.
  for (let bought = 0; bought < first!.num; bought++)
    await post(server, 'pay', { orderid: JSON.parse((await order()).orderinfo).myorderid, outcome: 'pay' });
  expect([(await me.ask(ActNiubeeBuyGiftRequest)).times, (await order()).result.number]).toEqual([
    0,
    Result.PayCannotBuy,
  ]);

  // A week later the second gift is on sale, and the first is refused because its stage is over.
  server.pass(7 * DAY);
  expect(JSON.parse((await me.ask(ActNiubeeBuyGiftRequest)).config)).toEqual(second);
  expect((await order()).result.number).toBe(Result.PayCannotBuy);
  // With the 7 days before, 28 have passed: the first gift's stage returns, and the purchases of
  // the earlier round no longer block it.
  server.pass(21 * DAY);
  expect((await order()).result.number).toBe(Result.Success);
});
