/*
 * Follows missions from the list through dispatch, waiting and collecting, and then the refreshes
 * and their prices. The shared join moves the server to a new day, fetches the list, and returns
 * helpers that create heroes and send them. Missions are drawn at random, so the tests look up the
 * needs of each drawn row instead of assuming them.
 */
import { expect, it } from 'vitest';
import { missions } from '../../../content/tables/campaign/missions';
import { Item } from '../../../content/tables/goods/itemIds';
import { ALL_MISSIONS } from '../../../protocol/enums/mission';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  BanditBonusReceiveRequest,
  BanditProgressAcquireRequest,
  BanditTaskDeliverRequest,
  BanditTaskSpeedUpRequest,
  BanditUpdateRequest,
} from '../../../protocol/messages';
import { daily, SECOND } from '../../game/time/periods';
import { addHero } from '../../rules/hero/heroes';
import { testServer } from '../../testServer';

const server = testServer();
/**
 * Camp 1 gives 2140105 and camp 6 gives 2640105.
 */
const ofCamp = (camp: number) => 2040105 + camp * 100_000;

async function join(account: string) {
  // A fresh day gives the test its full count of free refreshes.
  server.pass(daily);
  const client = await server.join(account);
  const { onServer } = client;
  // This first request also deals the missions; the places in its list are the indices that a
  // dispatch names.
  const { tasks } = await client.ask(BanditProgressAcquireRequest);
  const hero = (camp: number, star: number) =>
    onServer((player) => Object.assign(addHero(player, ofCamp(camp)), { star }).code);
  /** New heroes for the mission at this place, with the star that it needs or so many more. */
  const partyFor = (index: number, more = 0) => {
    // The first parameter is the star, the others are camps. A camp that is not positive asks for
    // nobody in particular, so no hero is made for it.
    const [star, ...camps] = missions.find(tasks[index]!.id)!.parameter;
    return camps.flatMap((camp) => (camp > 0 ? hero(camp, star + more) : []));
  };
  const send = async (index: number, sending: string[]) =>
    (await client.ask(BanditTaskDeliverRequest, { index, sending })).result.number;
  return { client, onServer, tasks, hero, partyFor, send };
}

it('a dispatch needs fit heroes that are at home, and intelligence; its reward comes once, at its end', async () => {
  const { client, onServer, tasks, hero, partyFor, send } = await join('rich.dispatch');
  const { id, time, costValue } = missions.find(tasks[0]!.id)!;
  const party = partyFor(0);
  const collect = async (id: number) => (await client.ask(BanditBonusReceiveRequest, { id })).result.number;
  const isLit = () => client.isLit(RedPointId.征战_剿匪按钮);
  const { BanditHeroNotFit, BanditTaskDeliverFail, BanditTaskCantReceive } = Result;
  // In turn: nobody, heroes one star short, a strong hero of a wrong camp, one hero named twice,
  // and a fitting party that three more make too large. None of these may accept the mission, as
  // it is sent for real below.
  const refused: [string[], number][] = [
    [[], BanditHeroNotFit],
    [partyFor(0, -1), BanditHeroNotFit],
    [[hero(6, 9)], BanditHeroNotFit],
    [[party[0]!, party[0]!], BanditTaskDeliverFail],
    [[...party, hero(1, 9), hero(2, 9), hero(3, 9)], BanditTaskDeliverFail],
  ];
  for (const [sending, result] of refused) expect(await send(0, sending)).toBe(result);

  // One short of twice the cost: enough for the first dispatch, not for another at that price.
  onServer(({ purse }) => Object.assign(purse, { [costValue.type]: 2 * costValue.count - 1 }));
  // The second party is fresh and fit, but the mission itself is already under way.
  expect([await send(0, party), await send(0, partyFor(0))]).toEqual([0, BanditTaskDeliverFail]);
  // First the heroes are the obstacle, being out on the other mission; with new ones it is the
  // intelligence.
  expect([await send(1, party), await send(1, partyFor(1))]).toEqual([BanditTaskDeliverFail, Result.CostFail]);
  // A mission counts as finished one second before its time, so two seconds before it is still
  // running.
  server.pass((time - 2) * SECOND);
  expect([isLit(), await collect(id), await collect(ALL_MISSIONS)]).toEqual([
    false,
    BanditTaskCantReceive,
    BanditTaskCantReceive,
  ]);
  server.pass(2 * SECOND);
  // The lit dot belongs to the finished mission; the one never accepted pays nothing.
  expect([isLit(), await collect(tasks[1]!.id)]).toEqual([true, BanditTaskCantReceive]);
  expect([await collect(id), await collect(id)]).toEqual([0, BanditTaskCantReceive]);
  expect((await client.ask(BanditProgressAcquireRequest)).sending).toEqual([]);
});

it('refreshes are free twice a day, then take a ticket, then diamonds; no deal drops or doubles a mission', async () => {
  const { client, onServer, tasks, partyFor, send } = await join('rich.refresh');
  const { id } = tasks[2]!;
  // An accepted mission must survive each refresh, which makes seven in the list: this one and six
  // new.
  await send(2, partyFor(2));
  onServer(({ bag, purse }) => {
    bag[RewardType.TYPE_ITEM]![Item.banditTicket] = 1;
    purse[RewardType.TYPE_DIAMOND] = 60;
  });
  const diamonds = () => client.diamonds();
  // Free refreshes, tickets and diamonds left after each refresh. The fourth finds neither a free
  // one nor a ticket, and takes 50 of the 60 diamonds.
  for (const left of [
    [1, 1, 60],
    [0, 1, 60],
    [0, 0, 60],
    [0, 0, 10],
  ]) {
    const reply = await client.ask(BanditUpdateRequest);
    const ids = new Set(reply.tasks.map((task) => task.id));
    expect([reply.refreshfree, reply.refreshtimes, diamonds(), ids.size, ids.has(id)]).toEqual([...left, 7, true]);
  }
  expect((await client.ask(BanditUpdateRequest)).result.number).toBe(Result.CostFail);
  expect((await client.ask(BanditTaskSpeedUpRequest, { id })).result.number).toBe(Result.CostFail);

  const yesterday = (await client.ask(BanditProgressAcquireRequest)).tasks;
  server.pass(daily);
  const today = await client.ask(BanditProgressAcquireRequest);
  // Accepted missions go before the new ones, so the same one still leads the list.
  expect([today.refreshfree, today.tasks[0]]).toEqual([2, yesterday[0]]);
  expect(today.tasks).not.toEqual(yesterday);
  const hurry = async (id: number) => (await client.ask(BanditTaskSpeedUpRequest, { id })).result.number;
  // A mission that was not accepted cannot be hurried. The accepted one ended during the day that
  // passed, so hurrying it collects the reward and leaves the 10 diamonds alone.
  expect([await hurry(today.tasks[1]!.id), await hurry(id), diamonds()]).toEqual([Result.BanditTaskSpeedUpFail, 0, 10]);
});
