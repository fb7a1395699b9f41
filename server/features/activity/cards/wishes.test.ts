/*
 * Checks the wishes, the displayed rates and the favourite summon against one running server. The
 * players act through requests as a client would, while `onServer` reaches into their state to set
 * up goods or read letters. The tests move the shared clock forward, so each joins with accounts
 * of its own and the order of steps within a test matters.
 */
import { expect, it } from 'vitest';
import { flipWishes } from '../../../../content/tables/activity/cards/wishes';
import { Item } from '../../../../content/tables/goods/itemIds';
import { itemPoolDates, WISH_CERTAIN_AT } from '../../../../content/tables/goods/itemPools';
import { diamonds, item } from '../../../../content/tables/values';
import { ItemPoolKind } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActFlopCardGachaHeroPanelRequest,
  ActFlopCardGachaHeroRequest,
  ActFlopCardGachaHeroSelectRequest,
  ActFlopCardWishSelectRequest,
} from '../../../../protocol/messages';
import { DAY, daily } from '../../../game/time/periods';
import { buy } from '../../../rules/activity/testActivity';
import { grant, owned, pay } from '../../../rules/goods/goods';
import { grandPrizes, routinePrizes } from '../../../rules/goods/itemPools';
import { mailboxOf } from '../../../rules/social/letters';
import { TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

async function join(account: string) {
  const client = await TestPlayer.join(server, account);
  return { client, onServer: client.onServer };
}

it('takes one wish a day of three different unlocked gifts, and sends each wish once', async () => {
  const { client, onServer } = await join('middle.wisher');
  // Gives back the bare result number, so that refusals and successes are compared in the same
  // way.
  const wish = async (...selectids: number[]) =>
    (await client.ask(ActFlopCardWishSelectRequest, { selectids })).result?.number;
  // One entry for each wish letter, holding its goods. A letter sent twice would therefore show up
  // as an extra entry.
  const sent = () =>
    onServer((player) =>
      mailboxOf(player)
        .letters.filter(({ title }) => title === '心愿达成')
        .map(({ goods }) => goods),
    );
  // Wish ids count from 1 and the table from 0, so id 7 is read at index 6.
  const gifts = (...ids: number[]) => ids.map((id) => flipWishes[id - 1]!.goods);

  // Too few, three ids that name just two gifts, four ids with a repeat, and an id that is not in
  // the table.
  for (const ids of [
    [1, 2],
    [1, 1, 2],
    [1, 2, 3, 3],
    [1, 2, 99],
  ])
    expect(await wish(...ids)).toBe(Result.ParamError);
  // The first two gifts are open, so the refusal comes from the third. After the purchase below,
  // gift 7 is accepted.
  for (const locked of [5, 7]) expect(await wish(1, 2, locked)).toBe(Result.ActNOUnlock);
  buy(server.game, client.code, 92501);
  expect(await wish(1, 2, 7)).toBe(Result.Success);
  // This choice would be valid by itself; it is refused because today's wish is already made.
  expect(await wish(1, 2, 3)).toBe(Result.ActHadSelect);
  expect(sent()).toEqual([]);

  server.pass(daily);
  expect(await wish(2, 3, 8)).toBe(Result.Success);
  // Two more days end here, but the second wish belongs to the first of them. A letter repeated on
  // the other day would break the exact list below.
  server.pass(2 * DAY);
  expect(sent()).toEqual([gifts(1, 2, 7), gifts(2, 3, 8)]);
});

it.for([ItemPoolKind.FLIP_CARD, ItemPoolKind.WEEKLY_CARD])(
  'shows the real rates of pool %i, whoever is the favourite',
  async (kind) => {
    // The kind is part of the account name, so the two runs do not share a player.
    const { onServer } = await join(`middle.rates${kind}`);
    for (const favourite of grandPrizes(kind)) {
      // The favourite joins the routine prizes as one more entry, and its weight counts in the
      // total. The rates are percentages: a weight of 1 in a total of 4 must show as 25.
      const pool = [...onServer((player) => routinePrizes(player, kind)), favourite];
      const total = pool.reduce((sum, { weight }) => sum + weight, 0);
      for (const { weight, probability } of pool) expect(probability).toBeCloseTo((weight / total) * 100);
    }
  },
);

it('brings the favourite when the panel says, also inside a pack, and begins anew in the next round', async () => {
  const { client, onServer } = await join('middle.summoner');
  const panel = () => client.ask(ActFlopCardGachaHeroPanelRequest);
  const draw = (one: boolean) => client.ask(ActFlopCardGachaHeroRequest, { one });
  const select = (selectedIndex: number) => client.ask(ActFlopCardGachaHeroSelectRequest, { selectedIndex });
  const charms = () => onServer((player) => owned(player, RewardType.TYPE_ITEM, Item.destinyCharm));
  const { packCount } = itemPoolDates.find(ItemPoolKind.FLIP_CARD)!;
  expect((await draw(true)).result?.number).toBe(Result.ActNOSelect);
  // -1 is the mark for no choice and may not be sent as one; 5 lies past the end of the list.
  for (const nobody of [-1, 5]) expect((await select(nobody)).result?.number).toBe(Result.ParamError);

  // Three charms are too few for a pack, and diamonds do not make up for the rest.
  const spare = charms() - 3;
  // Pays away all charms but three, whatever number the account began with.
  onServer((player) => pay(player, [item(Item.destinyCharm, spare)]));
  onServer((player) => grant(player, [diamonds(10_000)]));
  await select(0);
  // The failed pack gives no rewards and leaves the three charms untouched.
  expect([(await draw(false)).rewards, charms()]).toEqual([[], 3]);
  // Uses up the three charms one by one, so that the packs which follow are paid in diamonds.
  for (let single = 0; single < 3; single++) await draw(true);
  // Starts counting at one pack, so it stops a pack short of the certain summon. Together with the
  // three singles this leaves 7 to go.
  for (let made = packCount; made < WISH_CERTAIN_AT; made += packCount) await draw(false);
  await select(2);
  expect(await panel()).toMatchObject({ selectedIndex: 2, num: 7 });
  const { id, count } = grandPrizes(ItemPoolKind.FLIP_CARD)[2]!;
  // With 7 to go, the favourite is due as the seventh prize of the pack, at index 6. It is the
  // newly chosen one, though the earlier summons were made for another.
  expect((await draw(false)).rewards[6]).toMatchObject({ dataId: id, number: count });

  // Two charms are put aside to show that goods outlast the round, while the choice and the count
  // do not.
  onServer((player) => grant(player, [item(Item.destinyCharm, 2)]));
  server.pass(7 * DAY);
  expect((await draw(true)).result?.number).toBe(Result.ActNoOpen);
  server.pass(14 * DAY);
  expect([await panel(), charms()]).toMatchObject([{ selectedIndex: -1, num: WISH_CERTAIN_AT }, 2]);
});
