/*
 * Plays the vault through its requests: chests, both kinds of shop, and the ranking. A helper
 * joins a player and begins a run, and then writes straight into that run to reach floors or place
 * events without fighting. The tests share one server whose clock only moves on, so those that
 * depend on the age of a run first pass to a new cycle.
 */
import { expect, it } from 'vitest';
import { raidStock } from '../../../../content/tables/shopGoods/raid';
import { WuchaoEventType } from '../../../../protocol/enums/raid';
import { Result } from '../../../../protocol/enums/result';
import {
  WuchaoBoxRequest,
  WuchaoEventGoodsAddRequest,
  WuchaoFormatRequest,
  WuchaoPoisonRequest,
  WuchaoRankRequest,
  WuchaoShopBuyRequest,
  WuchaoShopRequest,
  WuchaoUIRequest,
} from '../../../../protocol/messages';
import { daily } from '../../../game/time/periods';
import { type Raid, raidCycle, raidOf } from '../../../rules/contest/raid/raid';
import { codeOf } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

async function raider(name: string) {
  const client = await server.join(name);
  // A run is begun with the first hero that the vault offers. It is handed out as well, because a
  // test that outlives its run has to begin another.
  const begin = async () =>
    client.ask(WuchaoFormatRequest, { heros: [(await client.ask(WuchaoUIRequest)).heros[0]!.code] });
  await begin();
  return {
    client,
    begin,
    // The given fields overwrite those of the run, so a new `events` list replaces the old one
    // whole.
    set: (run: Partial<Raid>) => server.game.turn((turn) => void Object.assign(raidOf(turn.player(client.code)), run)),
    buy: (id: number) => codeOf(client.ask(WuchaoShopBuyRequest, { id, num: 1 })),
  };
}

it('gives the chests of the floors that were passed, in their order and once', async () => {
  const { client, set } = await raider('rich.chests');
  set({ passStage: 8 });
  const { WuchaoBoxCannotGet: early, WuchaoBoxHasRewarded: again } = Result;
  const codes = [];
  // With floor 8 passed, 20 and 15 fail because 10 is the next chest. Then 10 succeeds, a second
  // 10 is known as taken, 20 has become the next, and 30 is still out of reach.
  for (const box of [20, 15, 10, 10, 20, 30]) codes.push(await codeOf(client.ask(WuchaoBoxRequest, { box })));
  expect(codes).toEqual([early, early, 0, again, 0, early]);
  expect((await client.ask(WuchaoUIRequest)).box).toEqual([10, 20]);
});

it('keeps the goods of each supply shop while it stands, and sells nothing of one that is gone', async () => {
  const { client, set, buy } = await raider('rich.supplies');
  const shop = (code: string, level: number) => ({ type: WuchaoEventType.NewGoods, code, level });
  const look = async (code: string) => (await client.ask(WuchaoEventGoodsAddRequest, { code })).goods;
  // The two shops have different levels and thus separate shelves, so a purchase in one must not
  // show in the other.
  set({ events: [shop('one', 1), shop('other', 2)] });
  const [first, second] = await look('one');
  expect([await buy(first!.id), await buy(first!.id)]).toEqual([0, Result.ShopSellOut]);
  expect((await look('other')).filter(({ sellout }) => sellout)).toEqual([]);
  // Looking at the first shop again must not roll its goods anew: the sold ware stays sold.
  expect((await look('one')).slice(0, 2)).toMatchObject([{ id: first!.id, sellout: true }, second]);

  // The new shop has the level of the first one, whose event is now gone. The purchase still
  // refers to the shop looked at last and is refused; looking at the new one fills the shared
  // shelf again.
  set({ events: [shop('below', 1)] });
  expect(await buy(second!.id)).toBe(Result.WuchaoEventOver);
  expect((await look('below')).filter(({ sellout }) => sellout)).toEqual([]);
});

it("fills the vault's shop again with the next run, not with the next day", async () => {
  server.pass(raidCycle);
  const { client, begin, buy } = await raider('rich.shop');
  // A ware with a limit of one is sold out after a single purchase, which makes a refill visible.
  const { id } = raidStock.wares.find(({ limit }) => limit === 1)!;
  expect(await buy(id)).toBe(0);
  server.pass(daily);
  expect(await buy(id)).toBe(Result.ShopSellOut);
  server.pass(daily);
  // The second day's end closes the run, and the shop cannot even be looked at until another is
  // begun.
  expect(await codeOf(client.ask(WuchaoShopRequest))).toBe(Result.WuchaoNotStart);
  await begin();
  expect(await buy(id)).toBe(0);
});

it('ranks by exploration among invented players, who get further on the second day, and begins anew', async () => {
  server.pass(raidCycle);
  const { client } = await raider('rich.ranks');
  const ranks = () => client.ask(WuchaoRankRequest);
  await client.ask(WuchaoPoisonRequest, { code: (await client.ask(WuchaoUIRequest)).event.at(-1)!.code });
  const { rank, my } = await ranks();
  // The list is full without the player, whose own entry is given all the same.
  expect([rank.length, my]).toMatchObject([50, { floor: 1, explore: 20, playerInfo: { playerCode: client.code } }]);
  expect(my!.rank).toBeGreaterThan(50);
  server.pass(daily);
  expect((await ranks()).rank[0]!.floor).toBeGreaterThan(rank[0]!.floor);
  server.pass(daily);
  // A player without a run in the new cycle has rank 0 rather than a last place.
  expect((await ranks()).my).toMatchObject({ rank: 0, floor: 0, explore: 0 });
});
