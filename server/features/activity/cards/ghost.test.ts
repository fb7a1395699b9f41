/*
 * Plays the gods and demons event through client requests against one test server. The first test
 * walks through the choice, the summons, the tasks and the boxes, then moves the clock to see what
 * lasts a day and what lasts a round. The second draws thousands of times to check the luck and
 * who can appear. Both share the server and its clock, so the second starts at whatever time the
 * first has reached.
 */
import { expect, it } from 'vitest';
import { ghostPool } from '../../../../content/tables/activity/cards/ghostPool';
import { boardTasks, ghostSummonTasks } from '../../../../content/tables/activity/cards/ghostTasks';
import { Item } from '../../../../content/tables/goods/itemIds';
import { item } from '../../../../content/tables/values';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import * as m from '../../../../protocol/messages';
import { Deed, did } from '../../../game/deeds';
import { DAY } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { grant } from '../../../rules/goods/goods';
import { codeOf, TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

it('plays a round of the gods and demons, and meets it fresh three weeks later', async () => {
  const client = await TestPlayer.join(server, 'middle');
  const { onServer } = client;
  const diamonds = () => client.diamonds();
  const choose = (id: number) => codeOf(client.ask(m.ActGhostGachaHeroSelectRequest, { id }));
  const summon = (id: number, type: number) => client.ask(m.ActGhostGachaHeroRequest, { id, type });
  const line = (id: number) => codeOf(client.ask(m.ActGhostActiveTaskGroupBoxDrawRewardRequest, { id }));
  const count = (id: number) => codeOf(client.ask(m.ActGhostActiveTaskNumDrawRewardRequest, { id }));
  const board = () => client.ask(m.ActGhostActiveTaskInfoRequest);
  const summonTasks = async () =>
    (await client.ask(m.ActGhostGachaTaskInfoRequest)).gachatask.map(({ canget }) => canget);

  expect(await choose(1)).toBe(Result.ActNoOpen);
  await server.pass(7 * DAY);
  onServer((player) => grant(player, [item(Item.adventToken, 45)]));
  expect(await codeOf(summon(0, 1))).toBe(Result.ActNOSelect);
  const before = diamonds();
  // An unknown id is refused, the first choice is free, and choosing the same favourite again is
  // free too, so the diamonds stay as they were.
  expect([await choose(9), await choose(1), await choose(1), diamonds()]).toEqual([Result.ParamError, 0, 0, before]);
  // The first names a hero who is not the chosen favourite; the second asks for five summons,
  // where only 1 or 10 are allowed.
  expect([await codeOf(summon(2, 1)), await codeOf(summon(1, 5))]).toEqual([Result.ParamError, Result.ParamError]);

  // The 40th lies inside a ten, and a change of the favourite keeps the count.
  for (const type of [1, 1, 1, 10, 10, 10]) await summon(1, type);
  expect([await choose(2), diamonds()]).toEqual([0, before - 200]);
  const { display } = await summon(2, 10);
  // Three single summons and three tens make 33, so this ten covers the 34th to the 43rd, and
  // index 6 is the 40th. It brings the new favourite, not the old one.
  expect(display[6]).toMatchObject({ dataId: ghostPool.idealValue[1]!.id, number: 50 });
  await client.ask(m.ActGhostGachaHeroTaskDrawRewardRequest, { id: ghostSummonTasks[0]!.id });

  onServer((player) => {
    for (const { goal, target } of boardTasks) did(player, Deed[goal], target);
  });
  // The tasks are finished but their rewards not yet taken, and a line box looks at taken rewards.
  // No line has been claimed either, so the count box is closed as well.
  expect([await line(1), await count(1)]).toEqual([Result.ActNOFinish, Result.ActNOFinish]);
  for (const { id } of boardTasks) await client.ask(m.ActGhostActiveTaskDrawRewardRequest, { id });
  // Each line can be claimed once a day, and each claim adds one activation, which makes the six
  // expected below.
  for (const id of [1, 2, 3, 4, 5, 6]) expect([await line(id), await line(id)]).toEqual([0, Result.ActHadGet]);
  expect([await count(1), await count(1), await count(2)]).toEqual([0, Result.ActHadGet, Result.ActNOFinish]);

  await server.pass(DAY);
  const next = await board();
  // The fifteen are the board's tasks and its line boxes together, all begun anew by the new day.
  // The activations and the count box already taken stay.
  expect([...next.activetask, ...next.zbs].map(({ canget }) => canget)).toEqual(Array(15).fill(CanGet.NOT_YET));
  expect([next.finishactivetasknum, next.tnbs[0]!.canget]).toEqual([6, CanGet.TAKEN]);
  expect(await summonTasks()).toEqual([2, 1, 1, 1, 1, 3]);

  const { itemnum } = await client.ask(m.ActGhostGachaInfoRequest);
  await server.pass(20 * DAY);
  // Twenty more days make 28 since the start and 21 since the opening. The choice and the count of
  // summons are gone, while the tokens left over are still owned.
  expect(await client.ask(m.ActGhostGachaInfoRequest)).toMatchObject({ selectid: 0, gachanum: 0, itemnum });
  expect((await board()).finishactivetasknum).toBe(0);
  expect(await summonTasks()).toEqual(Array(6).fill(CanGet.NOT_YET));
});

it('brings the favourite by luck too, and no other of the heroes', async () => {
  const client = await server.join('middle.lucky');
  // The event may be between rounds when this player joins, so days pass until it is open.
  while (!client.onServer((player) => activity(ActType.TYPE_神魔卡池).isOpen(player))) server.pass(DAY);
  client.onServer((player) => grant(player, [item(Item.adventToken, 4000)]));
  await client.ask(m.ActGhostGachaHeroSelectRequest, { id: 1 });
  const drawn: number[] = [];
  while (drawn.length < 4000) {
    const { display } = await client.ask(m.ActGhostGachaHeroRequest, { id: 1, type: 10 });
    drawn.push(...display.map(({ dataId }) => dataId));
  }
  const [favourite, ...others] = ghostPool.idealValue.map(({ id }) => id);
  // Every summon whose number is a multiple of idealcondition is certain to be the favourite, so
  // those are left out. At 40 that removes 100 of the 4000 draws, and what remains came by luck.
  const lucky = drawn.filter((id, index) => id === favourite && (index + 1) % ghostPool.idealcondition !== 0);
  // The bounds are wide because the draws are random; they catch a chance that is missing or far
  // too high, not a small change.
  expect(lucky.length).toBeGreaterThan(10);
  expect(lucky.length).toBeLessThan(80);
  expect(others.filter((id) => drawn.includes(id))).toEqual([]);
});
