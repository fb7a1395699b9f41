/*
 * Plays purchases through a test server and checks what they bring: bonuses, VIP levels, month
 * cards, timed and lasting privileges, and gold conversion. Each test joins with an account of its
 * own, buys goods by id and moves the server's clock where time matters. The clock belongs to the
 * one server that all tests share, so tests that depend on the hour or the day of the month first
 * move it to a known point.
 */
import { expect, it } from 'vitest';
import { Privilege } from '../../../../content/tables/activity/recharge/privileges';
import { missions } from '../../../../content/tables/campaign/missions';
import { charges } from '../../../../content/tables/goods/charges';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import * as m from '../../../../protocol/messages';
import { DAY, daily, HOUR, monthly } from '../../../game/time/periods';
import { cardEndsOf } from '../../../rules/activity/monthCards';
import { spent } from '../../../rules/activity/spending';
import { buy } from '../../../rules/activity/testActivity';
import { campaignOf, idleTime } from '../../../rules/campaign/campaign';
import { payIdleMinutes } from '../../../rules/campaign/idleYield';
import { heroBagOf } from '../../../rules/hero/heroBag';
import { codeOf } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

/**
 * Bundles what the tests use most: the client, access to the player on the server, the diamonds
 * held, and a purchase that gives back its result.
 */
async function join(account: string) {
  const client = await server.join(account);
  const { onServer } = client;
  const diamonds = () => client.diamonds();
  return { client, onServer, diamonds, pay: (goodsid: number) => buy(server.game, client.code, goodsid) };
}

it('gives the bonus of a first purchase once, also to who orders twice before paying', async () => {
  const { client, diamonds, pay } = await join('new.first');
  const before = diamonds();
  pay(90003);
  pay(90003);
  // The first payment brings 120 with the first-purchase bonus, the second 66 with the usual one.
  // The bonus is chosen when the goods are handed over.
  expect(diamonds() - before).toBe(120 + 66);
  const { firstpayinfo } = await client.ask(m.ActGoldFristPayInfoRequest);
  expect(JSON.parse(firstpayinfo)).toMatchObject({ 90003: false, 90004: true });
  const order = async () => JSON.parse((await client.ask(m.OrderRequest, { goodsid: 90004 })).orderinfo).myorderid;
  // Asking again for goods that are not yet paid gives the same order.
  expect(await order()).toBe(await order());
});

it('counts the price of whatever is sold as a payment and as VIP experience', async () => {
  const { onServer, pay } = await join('rich.everything');
  const standing = () => onServer((player) => [spent(player), player.purse[RewardType.TYPE_VIP经验] ?? 0] as const);
  // This filter also does the buying: it tries each row of the table in turn and keeps those that
  // were sold.
  const sold = charges.rows.filter(({ id, money }) => {
    const [fen, exp] = standing();
    // A refused purchase counts as 0, so the check below also proves that it changed nothing.
    const paid = pay(id) === Result.Success ? money : 0;
    // Ten fen make one point of experience: a price of 600 adds 60.
    expect(standing(), `goods ${id}`).toEqual([fen + paid, exp + paid / 10]);
    return paid > 0;
  });
  // Without this the test would pass even if every purchase were refused.
  expect(new Set(sold.map(({ type }) => type)).size).toBeGreaterThan(10);
});

it('raises the idle rewards, their time and the sweeps on sale as the lines of a VIP level say', async () => {
  const { client, onServer, pay } = await join('new.lines');
  onServer((player) => {
    player.profile.level = 60;
    // Five days without a claim fill the chest, so idleTime shows its limit.
    Object.assign(campaignOf(player), { mapId: 100, idleSince: player.turn.now - 5 * DAY });
  });
  const granted = async () => {
    // Paying a single minute gives the rate, which can be compared before and after the purchase.
    const { rewards } = onServer((player) => payIdleMinutes(player, 1, false));
    const of = (kind: RewardType) => Number(rewards.find(({ type }) => type === kind)!.number);
    return {
      yields: [RewardType.TYPE_PLAYER_EXP, RewardType.TYPE_GOLD, RewardType.TYPE_HERO_EXP].map(of),
      hours: onServer(idleTime) / HOUR,
      sweeps: (await client.ask(m.DungeonProgressAcquireRequest)).dungeons[0]!.paytimes,
    };
  };
  const { yields, hours, sweeps } = await granted();
  pay(90007);
  // A full chest grows from what it held.
  expect(onServer(idleTime) / HOUR).toBeCloseTo(hours);
  // The limit grows by 6 hours, so 7 are enough to fill the chest again.
  server.pass(7 * HOUR);
  const PERCENT_AT_VIP_5 = [130, 140, 140];
  // Yields are rounded down after the percentage: 13 at 130 percent gives 16.
  expect(await granted()).toEqual({
    yields: yields.map((amount, index) => Math.floor((amount * PERCENT_AT_VIP_5[index]!) / 100)),
    hours: hours + 6,
    sweeps: sweeps + 2,
  });
});

it("sells each reached level's gift once, and more room for heroes with each level", async () => {
  const { client, onServer, diamonds, pay } = await join('middle.vip');
  const gift = (viplvgoods: number) => codeOf(client.ask(m.ActVipBuyItemRequest, { viplvgoods }));
  const before = diamonds();
  // The player's level covers gift 3 but not gift 4, and there is no gift 17.
  expect([await gift(3), await gift(3), await gift(4), await gift(17)]).toEqual([
    0,
    Result.PayDuplicate,
    Result.NoViplv,
    Result.ParamError,
  ]);
  // The price of one gift: the three refused requests cost nothing.
  expect(before - diamonds()).toBe(990);

  // Puts the bag one step below its limit, so the first enlargement fits and the second does not.
  onServer((player) => Object.assign(heroBagOf(player), { bought: 75 }));
  const enlarge = () => codeOf(client.ask(m.HerosUpperRequest));
  expect([await enlarge(), await enlarge()]).toEqual([0, Result.HeroPackUpper]);
  // The payment lifts the VIP level, which opens both another enlargement and the gift that was
  // refused above.
  pay(90005);
  expect([await enlarge(), await gift(4)]).toEqual([0, 0]);
});

it("adds the level's reward to a running month card once a day", async () => {
  const { client, onServer } = await join('middle.card');
  const state = async () => [
    (await client.ask(m.ActVipInfoRequest)).cangetmcrvipreward,
    client.isLit(RedPointId.活动_月卡vip奖励),
  ];
  const claim = () => codeOf(client.ask(m.ActMonthCardDrawVipRewardRequest));
  // Without a card there is nothing to claim and the red point stays dark.
  expect([await claim(), await state()]).toEqual([Result.ActNOFinish, [CanGet.NOT_YET, false]]);
  // Setting the end starts the card without a payment, which would also add VIP experience.
  onServer((player) => Object.assign(cardEndsOf(player), { [ActType.TYPE_尊贵月卡]: player.turn.now + 2 * DAY }));
  expect([await claim(), await claim(), await state()]).toEqual([0, Result.ActHadGet, [CanGet.TAKEN, false]]);
  // The card was given two days, so it still runs on the next one.
  server.pass(daily);
  expect(await state()).toEqual([CanGet.OPEN, true]);
});

it('gives the sweep and the treasury their privileges for 30 days, and adds the days of the next month', async () => {
  server.pass(monthly);
  // Starting 20 days into a month, the 29 days below lead into the next month, where the monthly
  // limit allows another purchase.
  server.pass(20 * DAY);
  const { client, pay } = await join('all.timed');
  const held = async () => [
    (await client.ask(m.ConquestSweepRequest)).privilege,
    (await client.ask(m.NiuBeeTreasurePanelRequest)).discount,
  ];
  // Without the privileges the sweep has none and the treasury's discount stands at 80; with them
  // it stands at 60.
  expect(await held()).toEqual([false, 80]);
  expect([pay(90029), pay(93045), pay(90029)]).toEqual([0, 0, Result.PayCannotBuy]);
  server.pass(29 * DAY);
  // One day is left of the first 30, so this purchase makes 31.
  expect([await held(), pay(90029)]).toEqual([[true, 60], 0]);
  server.pass(30 * DAY);
  // Of those 31 days one remains. The treasury's privilege was not bought again and is over.
  expect(await held()).toEqual([true, 80]);
  server.pass(DAY);
  // The last day is used up, 60 days after the first purchase.
  expect(await held()).toEqual([false, 80]);
});

it("sells the missions' privileges once for diamonds; they bring refreshes and fine missions at once", async () => {
  const { client } = await join('rich.missions');
  const get = (csid: number) => codeOf(client.ask(m.ActPrerogativeBuyRequest, { csid }));
  // The number of free refreshes before any privilege, to compare with the loop below.
  expect((await client.ask(m.BanditProgressAcquireRequest)).refreshfree).toBe(2);
  // The last one is sold for money, so the request for diamonds refuses it.
  const packs = [Privilege.missions, Privilege.missions, Privilege.grandMissions, Privilege.sweep];
  for (const [index, result] of [0, Result.PayDuplicate, 0, Result.ParamError].entries())
    expect(await get(packs[index]!)).toBe(result);
  // The first refresh leaves 4, so there were 5 to start with. The sixth finds none free and still
  // answers with 0.
  for (const left of [4, 3, 2, 1, 0, 0]) {
    const { refreshfree, tasks } = await client.ask(m.BanditUpdateRequest);
    // Sorted from the highest quality down, so that the best two missions of each refresh can be
    // checked.
    const [best, second] = tasks.map(({ id }) => missions.find(id)!.quality).sort((a, b) => b - a);
    expect([refreshfree, best! >= 5, second! >= 4]).toEqual([left, true, true]);
  }
});

it('converts gold by level and VIP level, and refills the counters at 9:00, 19:00 and 0:00', async () => {
  // Moves to the start of a day, as the hours below are counted from midnight.
  server.pass(daily);
  const { client, onServer } = await join('middle.gold');
  // Fixes level and VIP experience, on which the amount of gold depends.
  onServer(({ profile, purse }) => {
    profile.level = 150;
    purse[RewardType.TYPE_VIP经验] = 9980;
  });
  const convert = () => client.ask(m.CoinConversionRequest, { dataId: 101 });
  // The waits between refills: 9 hours to 9:00, 10 more to 19:00 and 5 more to midnight.
  for (const hours of [9, 10, 5]) {
    for (let left = 3; left > 0; left--) expect((await convert()).coin?.number).toBe(166_700 + 233_379);
    // Each refill allows three conversions, so the fourth is refused.
    expect(await codeOf(convert())).toBe(Result.CoinTimesLack);
    const { refresh } = await client.ask(m.CoinConversionInfoRequest);
    expect(Math.round(refresh / HOUR)).toBe(hours);
    // Passes just the time the server named, so the next round works only if the refill comes when
    // promised.
    server.pass(refresh);
  }
});
