/*
 * Checks what a client sees when it lists, wins, wears and loses heads, figures, frames and
 * titles, using the requests a real client sends. The tests share one server but join under
 * different names. The server's clock is shared too: the test of a frame's term moves it on by two
 * weeks, and the test after it starts from that later time.
 */
import { expect, test } from 'vitest';
import { formId, heroLines } from '../../../content/tables/hero/heroLines';
import { avatars } from '../../../content/tables/player/appearance';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  GodWarChanllengeExecuteRequest,
  PlayerAvatarChangeRequest,
  PlayerGMOrderRequest,
  PlayerHeadChangeRequest,
  PlayerHeadFrameChangeRequest,
  PlayerInfoRequest,
  PlayerSignTypeRequest,
  PlayerTitleChangeRequest,
  StartGameRequest,
} from '../../../protocol/messages';
import { HOUR } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const { TYPE_头像, TYPE_头像框, TYPE_形象, TYPE_称号 } = RewardType;
const server = testServer();

const order = (client: TestPlayer, text: string) => client.ask(PlayerGMOrderRequest, { order: text });
const cardOf = async (client: TestPlayer) =>
  (await client.ask(PlayerInfoRequest, { playerCode: client.code })).playerInfo!;
/**
 * Asking for the looks of a kind also clears its news on the server, so this is no plain read: a
 * second call gives the same ids under owned but an empty newfound.
 */
async function looks(client: TestPlayer, type: number) {
  const { sign, newfound } = await client.ask(PlayerSignTypeRequest, { type });
  return { owned: sign.map(({ dataId }) => dataId), newfound };
}

test('a hero brings its head and figure, which are news once; only what is owned is worn', async () => {
  const client = await TestPlayer.join(server, 'new.hero');
  const { owned } = await looks(client, TYPE_形象);
  // The first figure the new player lacks is looked up instead of written down, so the test holds
  // whatever figures a player begins with.
  const { id } = avatars.rows.find((row) => !owned.includes(row.id))!;
  const isLit = async () =>
    (await client.ask(StartGameRequest)).tips.some((tip) => tip.id === RedPointId.主公_头像切页 && tip.open);
  const wear = async () => [
    (await client.ask(PlayerHeadChangeRequest, { head: id })).result.number,
    (await client.ask(PlayerAvatarChangeRequest, { avatar: id })).result.number,
  ];
  expect([await isLit(), await wear()]).toEqual([false, [Result.PlayerHeadNotGet, Result.PlayerAvatarNotGet]]);

  const line = heroLines.find((one) => one.id === id)!;
  // The hero is given in the form of the first star count listed for its line, once.
  await order(client, `addGoods_${RewardType.TYPE_HERO}_${formId(line, line.stars[0]!)}_1`);
  // Array elements are awaited from left to right, so the badge is read while the news still
  // stands, and only then does looks clear it. The next line repeats both reads to see them gone.
  expect([await isLit(), (await looks(client, TYPE_头像)).newfound]).toEqual([true, [id]]);
  expect([await isLit(), (await looks(client, TYPE_头像)).newfound]).toEqual([false, []]);
  await wear();
  expect(await cardOf(client)).toMatchObject({ head: id, avatar: id });
});

test('frames and titles come with what their texts ask for', async () => {
  const client = await TestPlayer.join(server, 'new.goals');
  const won = async (of: TestPlayer) => [(await looks(of, TYPE_头像框)).owned, (await looks(of, TYPE_称号)).owned];
  // Levels 29 and 30 lie on either side of the goal of frame 2, which shows that reaching the
  // exact number is enough.
  await order(client, 'levelUp_29');
  expect(await won(client)).toEqual([[1], [1]]);
  await order(client, 'levelUp_30');
  expect(await won(client)).toEqual([[1, 2], [1]]);
  expect(await won(await TestPlayer.join(server, 'all.goals'))).toEqual([
    [1, 2, 3, 5],
    [1, 2, 3, 8, 10],
  ]);
});

test('a frame ends after its term, which winning it again lengthens', async () => {
  const client = await TestPlayer.join(server, 'new.frame');
  for (const _ of [1, 2]) await order(client, `addGoods_${TYPE_头像框}_4_1`);
  await client.ask(PlayerHeadFrameChangeRequest, { headFrame: 4 });
  // Two wins make two terms of 168 hours, 336 in all. After 335 hours the frame is still worn, and
  // at exactly 336 it is gone, so the last moment no longer belongs to the term.
  server.pass(2 * 168 * HOUR - HOUR);
  expect((await cardOf(client)).headFrame).toBe(4);
  server.pass(HOUR);
  expect([(await cardOf(client)).headFrame, await looks(client, TYPE_头像框)]).toEqual([
    1,
    { owned: [1], newfound: [] },
  ]);
  expect((await client.ask(StartGameRequest)).playerinfo?.headFrame).toBe(1);
});

test('the worn title counts; that of a seat counts once, and leaves with the seat', async () => {
  const [first, second] = [await TestPlayer.join(server, 'all.first'), await TestPlayer.join(server, 'all.second')];
  const wear = async (title: number) => (await first.ask(PlayerTitleChangeRequest, { title })).result.number;
  const bare = (await cardOf(first)).power;
  await wear(10);
  const gain = (await cardOf(first)).power - bare;
  expect(gain).toBeGreaterThan(0);

  // Its values are those of the title above.
  await first.ask(GodWarChanllengeExecuteRequest, { id: 203, evolve: 1 });
  // Taking the seat puts its title on without a request. If the title counted beside the seat, the
  // power would be bare plus twice the gain.
  expect(await cardOf(first)).toMatchObject({ title: 14, power: bare + gain });
  expect([await wear(10), await wear(14)]).toEqual([Result.Success, Result.Success]);
  await second.ask(GodWarChanllengeExecuteRequest, { id: 203, evolve: 1 });
  // Title 14 was the last one put on, yet once the seat is lost the player is back at 10 and can't
  // choose 14 again.
  expect([await wear(14), (await cardOf(first)).title]).toEqual([Result.PlayerTitleNotGet, 10]);
});
