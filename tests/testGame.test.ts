/*
 * Tests the test game itself, with a real client and server joined by a line that can be cut.
 * Three tests change the server's state directly and check that the client learns of it by
 * reconnecting or reloading. The last one works the screen by taps and drags. Time moves through
 * the game's own `pass` and `leap`, so waiting costs no real minutes.
 */
import { expect, test } from 'vitest';
import { signIn } from '../client/app/dev/play/enterGame';
import { getTimeNow } from '../client/core/general/clock';
import { ServiceHub } from '../client/core/hub/ServiceHub';
import { GameData } from '../client/core/state/GameData';
import { RewardType } from '../protocol/enums/reward';
import { RestartGameRequest, RestartGameResponse, SoulResolveRequest, StartGameResponse } from '../protocol/messages';
import { DAY } from '../server/game/time/periods';
import { campaignOf } from '../server/rules/campaign/campaign';
import { packageOf } from '../server/rules/goods/goods';
import { guildOf } from '../server/rules/guild/guilds';
import { vipLevel } from '../server/rules/player/levels';
import { testGame } from './testGame';

test('a player outlasts a minute, a broken line, a reload and somebody else', async () => {
  const game = await testGame('middle');
  const before = getTimeNow();
  await game.pass(60_000);
  // Client and server clocks must both have moved; rounding to seconds forgives a few
  // milliseconds.
  expect([getTimeNow() - before, game.server.game.now() - before].map((ms) => Math.round(ms / 1000))).toEqual([60, 60]);

  await game.leap('day');
  // The Swedish locale writes dates as year, month and day, which makes the text easy to compare.
  expect(new Date(getTimeNow()).toLocaleString('sv')).toBe('2024-01-02 00:00:00');
  await expect(game.ask(SoulResolveRequest, { code: 'none' })).rejects.toThrow('refused');

  await game.cut();
  await game.until(() => game.sent(RestartGameRequest).length === 1);

  game.onServer(({ profile }) => (profile.nickname = '云中君'));
  // Held from before the reload, so that the old layer can be asked whether it was destroyed.
  const { gameLayer } = GameData;
  await game.reload();
  expect([gameLayer?.destroyed, ServiceHub.player.info.name]).toEqual([true, '云中君']);

  await game.logOut();
  await game.logIn('new');
  // Three starts: the first login, the reload and the new player. Mending the broken line sends a
  // restart request instead, so it adds none.
  expect([ServiceHub.player.info.level, game.received(StartGameResponse).length]).toEqual([1, 3]);
  expect(game.warnings).toEqual([]);
});

test('what changed while the line was down is known when it is back', async () => {
  const { TYPE_ITEM, TYPE_VIP经验 } = RewardType;
  const game = await testGame('middle');
  const [usedUp, raised] = game.onServer((player) => packageOf(player, TYPE_ITEM).map(({ dataId }) => dataId));
  const known = () => [
    ...[usedUp!, raised!].map((id) => ServiceHub.item.getPackageItemNum(TYPE_ITEM, id)),
    GameData.gameData.player.vipLvl,
  ];
  // The client must know the item first, or the later 0 would prove nothing.
  await game.until(() => known()[0]);
  const before = known();

  await game.cut();
  const vip = game.onServer(({ bag, purse }) => {
    delete bag[TYPE_ITEM]![usedUp!];
    bag[TYPE_ITEM]![raised!] = 4321;
    purse[TYPE_VIP经验] = 1_000_000;
    return vipLevel(purse);
  });
  // With the line cut the client still shows the old values. The level must really rise, or the
  // last check could pass without any news.
  expect([known(), vip > before[2]!]).toEqual([before, true]);
  await game.until(() => game.sent(RestartGameRequest).length === 1);
  await game.pass(1000);
  expect(known()).toEqual([0, 4321, vip]);
});

test('a stage, a guild and the activities that changed while the line was down are known too', async () => {
  const game = await testGame('rich');
  await game.leap(6 * DAY);
  await game.reload();
  // The activities are copied, so that later updates do not alter what was remembered.
  const known = () => [GameData.gameData.game.curMapId, ServiceHub.player.info.gangName, { ...GameData.ActStatus }];
  const before = known();

  await game.cut();
  game.server.game.pass(2 * DAY);
  game.onServer((player, turn) => {
    campaignOf(player).mapId--;
    guildOf(turn, player.code)!.name = '云中阁';
  });
  await game.until(() => game.received(RestartGameResponse).length === 1);
  const mended = known();
  await game.reload();
  // A reload fetches everything afresh, so it serves as the measure for what the reconnection
  // brought.
  expect(mended).toEqual(known());
  // Guards against an empty success: a client that learned nothing in either way would also pass
  // the comparison above.
  for (const [index, fact] of mended.entries()) expect(fact).not.toEqual(before[index]);
});

test('fingers drag a list, find a row out of sight, and do not reach what is covered', async () => {
  const game = await testGame();
  await signIn(game, 'new');
  await game.tap('LoginLayer img_server');
  const { list_server } = await game.view('SelectServerLayer');
  // The server list now covers the button, so the tap must fail and say where it would land.
  await expect(game.tap('LoginLayer btn_start')).rejects.toThrow(/btn_start" goes to/);

  await game.tap('SelectServerLayer list_group[2]');
  await game.drag('list_server[5]', 'list_server[1]');
  expect(list_server.startIndex).toBeGreaterThan(0);
  await game.pass(3000);
  const { name } = list_server.array![0];
  // The drag has moved the first row out of sight, so the tap has to bring it back before it can
  // hit it.
  await game.tap('list_server[0]');
  expect(game.text('LoginLayer lab_server')).toBe(name);
});
