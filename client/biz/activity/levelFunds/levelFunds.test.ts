/*
 * Plays the tower fund through against a test server: the free claim, the refusals, the purchase,
 * the paid claim and the way to the tower. A second test checks how sweeps are counted for their
 * fund. Progress is set directly on the server, while taps go through the real views, so both the
 * answers and what the rows show are checked. The steps build on each other and cannot be
 * reordered.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActBarrierFundDrawRewardRequest,
  ActBarrierFundDrawRewardResponse,
  ActBarrierFundInfoRequest,
} from '../../../../protocol/messages';
import { Deed, did } from '../../../../server/game/deeds';
import { towerOf } from '../../../../server/rules/trial/towerFloor';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { getIsRed } from '../../../core/general/redPoints';
import { outdate } from '../../../net/live';

const PAGE = 'ActionXLJJLayer';
const RUNG = `${PAGE} list_array[0]`;
const type = ActType.TYPE_修炼塔基金;

it('pays the free part of a rung, and after the purchase what is left of each', async () => {
  const game = await testGame('middle');
  const isLit = () => getIsRed(RedPointId.活动_修炼塔基金奖励);
  const climb = (floor: number) => game.onServer((player) => void Object.assign(towerOf(player), { floor }));
  const claim = (id: number) => game.ask(ActBarrierFundDrawRewardRequest, { type, id });
  // Counts the kinds of reward in the latest claim answer, whether the claim came from a tap or
  // from `claim`.
  const paidKinds = () => game.received(ActBarrierFundDrawRewardResponse).at(-1)!.display.length;
  climb(19);
  await game.open('ActionBgLayer', [ActHubType.TYPE_福利, type]);
  const page = await game.view(PAGE);
  await game.see(`${RUNG} img_lock`);
  expect(game.text(`${PAGE} list_array[1] lab_num`)).toBe('(19/20)');
  await game.tap(`${RUNG} btn_get`);
  await game.closeRewards();
  // The free part brings one kind and puts the red point out; the button now offers the purchase.
  expect([paidKinds(), isLit(), game.text(`${RUNG} btn_get lab_text`)]).toEqual([1, false, '再领一次']);
  // Three refusals: 101 has been taken, 102 needs floor 20 while the player stands on 19, and 201
  // is no valid id for this type.
  await expect(claim(101)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(claim(102)).rejects.toThrow(`${Result.ActNOFinish}`);
  await expect(claim(201)).rejects.toThrow(`${Result.ParamError}`);
  // An answer about another fund must not replace the info of the open page, though both use the
  // same message.
  await game.ask(ActBarrierFundInfoRequest, { type: ActType.TYPE_扫荡基金 });
  expect(page.info?.type).toBe(type);

  await game.tap(`${RUNG} btn_get`);
  const offer = await game.view('ActionJJBuyLayer');
  expect(game.text('ActionJJBuyLayer btn_buy lab_text')).toBe('98元购买');
  // The sums over all rungs, one number for each kind, as totalsOf makes them.
  expect(offer.list_reward2.array?.map(({ number }) => number)).toEqual([3200, 11_000, 18, 50]);
  await purchase(game, 'ActionJJBuyLayer btn_buy');
  await game.seeNoMore('ActionJJBuyLayer');
  await game.seeNoMore(`${RUNG} img_lock`);
  // The purchase opens the paid part of the rung already claimed, so the red point lights again.
  expect([isLit(), page.btn_buy.disabled]).toEqual([true, true]);
  await expect(game.pay(91015)).rejects.toThrow(`${Result.PayCannotBuy}`);

  await game.tap(`${RUNG} btn_get`);
  await game.closeRewards();
  // The paid part brings three kinds, and rung 101, now taken in full, has moved to the end of the
  // list.
  expect([paidKinds(), isLit(), page.list_array.array?.at(-1).id]).toEqual([3, false, 101]);
  climb(20);
  // With the fund bought beforehand, a single claim pays both parts together: four kinds, where
  // rung 101 needed two claims for one and three.
  expect((await claim(102)).display).toHaveLength(4);
  outdate();
  await game.settle();
  // Rungs 101 and 102 are taken, so the first row is one still out of reach and its button leads
  // to the tower.
  await game.tap(`${RUNG} btn_go`);
  await game.view('XiuLianTaLayer');
});

it('counts the sweeps of all days', async () => {
  const game = await testGame('middle');
  const sweep = (count: number) => game.onServer((player) => did(player, Deed.sweep, count));
  sweep(30);
  await game.leap('day');
  sweep(20);
  const { bftinfos } = await game.ask(ActBarrierFundInfoRequest, { type: ActType.TYPE_扫荡基金 });
  // 30 sweeps on one day and 20 on the next make 50, so the change of day does not reset the
  // count.
  expect(bftinfos.at(-1)).toMatchObject({ id: 310, progress: 50, canget: 1, paycanget: 3 });
});
