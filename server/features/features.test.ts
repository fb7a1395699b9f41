/*
 * Checks a range of everyday features through the requests a client would send: the bag, heroes,
 * jades, names, chat and the orders of game masters. Two players are joined once for all tests,
 * one well supplied and one a beginner, and keep their goods and names from one test to the next.
 * Amounts are therefore mostly compared with a count taken just before, or secured by an order
 * that adds what the test will use.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import {
  ChatHistoryRequest,
  ChatSendRequest,
  ChipCompoundRequest,
  FormatSaveRequest,
  GetItemNotification,
  HeroEquipChangeRequest,
  HeroInfoRequest,
  HerosRequest,
  HeroUnloadFormatsRequest,
  ItemUseRequest,
  PackageItemNumberRequest,
  PlayerGMOrderRequest,
  PlayerInfoRequest,
  PlayerNameChangeRequest,
  PlayerRandomNameRequest,
  PlayerTitleChangeRequest,
  PlayerTitleNotification,
  SoulChangeRequest,
  SoulResolveRequest,
  SoulsRequest,
  StartGameRequest,
  TipNotification,
} from '../../protocol/messages';
import { realPlayers } from '../rules/player/playerIndex';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';

const server = testServer();
let rich: TestPlayer;
let fresh: TestPlayer;
// The players join one after the other before the first test, and the tests share them instead of
// starting afresh.
beforeAll(async () => {
  [rich, fresh] = [await TestPlayer.join(server, 'rich'), await TestPlayer.join(server, 'beginner')];
});
afterAll(() => {
  rich.leave();
  fresh.leave();
});

/**
 * An id of -1 is for goods that are counted by type alone, such as diamonds.
 */
const count = async (type: RewardType, dataId = -1) =>
  (await rich.ask(PackageItemNumberRequest, { type, dataId })).item!.number;

describe('the bag', () => {
  it('gives the choice that is taken from an optional pack, and no other', async () => {
    // The parameter names the choice within the pack. Choice 6 brings 100 of item 201, while 1 is
    // not accepted for this pack.
    const { reward } = await rich.ask(ItemUseRequest, { dataId: 2202, num: 1, param: 6 });
    expect(reward).toMatchObject([{ type: RewardType.TYPE_ITEM, dataId: 201, number: 100 }]);
    const wrong = await rich.ask(ItemUseRequest, { dataId: 2202, num: 1, param: 1 });
    expect(wrong.result.number).toBe(Result.ParamError);
  });

  it('sums what many chests bring', async () => {
    // The order reads as type, id and amount, so the bag is sure to hold the 999 chests opened
    // next.
    await rich.ask(PlayerGMOrderRequest, { order: 'addGoods_5_2101_999' });
    const { reward } = await rich.ask(ItemUseRequest, { dataId: 2101, num: 999 });
    // The reply has one entry for each kind of goods, not one for each of the 999 chests.
    expect(reward).toHaveLength(4);
  });

  it('makes heroes of shards: one of its own, or any of a camp and star', async () => {
    // Adds exactly what is used up below: 50 shards for one certain hero, and 100 general ones for
    // two heroes at 50 each.
    await rich.ask(PlayerGMOrderRequest, { order: 'addGoods_8_2140105_50' });
    await rich.ask(PlayerGMOrderRequest, { order: 'addGoods_8_8002_100' });
    const own = await rich.ask(ChipCompoundRequest, { dataId: 2140105, num: 1 });
    expect([own.heros[0]!.dataId, own.item!.number]).toEqual([2140105, 0]);
    const { heros } = await rich.ask(ChipCompoundRequest, { dataId: 8002, num: 2 });
    // Heroes made from general shards are random, so only what is fixed is compared: the leading
    // digits of the id, where 2140105 gives 21, and the star.
    expect(heros.map(({ dataId, star }) => [Math.floor(dataId / 100_000), star])).toEqual([
      [21, 5],
      [21, 5],
    ]);
    // The two heroes took all 100 shards, so a third cannot be paid.
    expect((await rich.ask(ChipCompoundRequest, { dataId: 8002, num: 1 })).result.number).toBe(Result.CostFail);
  });
});

describe('heroes', () => {
  it('swap equipment with the bag, and nothing is lost', async () => {
    const [sword, better] = [11100, 13306];
    // Counted first, because the bag may hold such pieces from the start.
    const [swords, betters] = [await count(RewardType.TYPE_EQUIP, sword), await count(RewardType.TYPE_EQUIP, better)];
    const { code } = (await rich.ask(HerosRequest)).heros[4]!;
    const change = (equipid: number) => rich.ask(HeroEquipChangeRequest, { code, equippos: 1, equipid });
    // The strength without equipment is the measure for both later checks: higher with a piece on,
    // and exactly this again once it is off.
    const bare = (await rich.ask(HeroInfoRequest, { code })).info!.base!.battlepower;
    await change(sword);
    // Both pieces go to the first position, so the second change must send the sword back to the
    // bag.
    const { info } = await change(better);
    expect([info!.equips, info!.base!.battlepower > bare]).toEqual([[better, 0, 0, 0], true]);
    expect([await count(RewardType.TYPE_EQUIP, sword), await count(RewardType.TYPE_EQUIP, better)]).toEqual([
      swords,
      betters - 1,
    ]);
    // Taking the piece off with id 0 restores both the strength and the number in the bag.
    expect((await change(0)).info!.base!.battlepower).toBe(bare);
    expect(await count(RewardType.TYPE_EQUIP, better)).toBe(betters);
  });

  // Codes must differ over the whole server, not just within one player's heroes.
  it('have codes that no other player has', async () => {
    const codes = async (player: TestPlayer) => (await player.ask(HerosRequest)).heros.map(({ code }) => code);
    const own = await codes(rich);
    expect((await codes(fresh)).filter((code) => own.includes(code))).toEqual([]);
  });

  it('stand in formations by the rules', async () => {
    const { heros } = await rich.ask(HerosRequest);
    const [first, second] = heros;
    const save = async (format: object) => (await rich.ask(FormatSaveRequest, { type: 3, format })).result.number;
    // Each save breaks one rule: no hero at all, one hero in two places, an unknown NB1. Only the
    // last is valid, and it is the formation that the unloading below works on.
    expect(await save({})).toBe(Result.FormatLessHero);
    expect(await save({ FU: first!.code, BU: first!.code })).toBe(Result.FormatSameHero);
    expect(await save({ FU: first!.code, NB1: 'n99' })).toBe(Result.FormatNiubeeError);
    expect(await save({ FU: first!.code, FM: second!.code, NB1: 'n2' })).toBe(0);
    const unload = (heroCode: string) => rich.ask(HeroUnloadFormatsRequest, { heroCode });
    // The first hero can leave, since another remains. The second would leave the formation empty,
    // so it stays and the reply names formation 3.
    expect((await unload(first!.code)).failFormats).toEqual([]);
    expect((await unload(second!.code)).failFormats).toEqual([3]);
  });
});

it('jades go from the bag to a hero and back, where the hero has a place for them', async () => {
  const [first, second] = (await rich.ask(SoulsRequest)).souls;
  const { heros } = await rich.ask(HerosRequest);
  const strong = heros.find(({ star }) => star === 11)!;
  const wear = (code: string, pos = 0, hero = strong.code) => rich.ask(SoulChangeRequest, { hero, pos, code });
  await wear(first!.code);
  // The second jade goes to the same place as the first and pushes it out.
  const { info } = await wear(second!.code);
  expect([info!.soulA!.code, info!.base!.battlepower > strong.battlepower]).toEqual([second!.code, true]);
  const left = (await rich.ask(SoulsRequest)).souls.map(({ code }) => code);
  // The list holds only jades that are not worn: the replaced one is back, the one now worn is
  // gone.
  expect([left.includes(first!.code), left.includes(second!.code)]).toEqual([true, false]);
  const weak = heros.find(({ star }) => star < 10)!;
  // This hero has too few stars for a second place. The jade must stay in the bag, as the next
  // step breaks it up.
  expect((await wear(first!.code, 1, weak.code)).result.number).not.toBe(0);
  expect((await rich.ask(SoulResolveRequest, { code: first!.code })).item).toHaveLength(1);
  // The jade is gone after the first time, so its code is no longer known and cannot bring goods
  // twice.
  expect((await rich.ask(SoulResolveRequest, { code: first!.code })).result.number).toBe(Result.ParamError);
});

describe('names', () => {
  // U+3164 counts as a letter in Unicode but shows as a blank, so a check for letters alone would
  // let an invisible name through. The last name is nine characters long.
  it.each([
    ['张 三', Result.PlayerNameNotStandard],
    ['<b>', Result.PlayerNameNotStandard],
    ['', Result.PlayerNameNotStandard],
    ['\u3164', Result.PlayerNameNotStandard],
    ['一二三四五六七八九', Result.PlayerNameLengthTooLong],
  ])('refuse "%s"', async (nickname, code) => {
    expect((await rich.ask(PlayerNameChangeRequest, { nickname })).result.number).toBe(code);
  });

  it('belong to one player, and a second one costs', async () => {
    const diamonds = await count(RewardType.TYPE_DIAMOND);
    const { nickname } = await rich.ask(PlayerRandomNameRequest);
    expect(await rich.ask(PlayerNameChangeRequest, { nickname })).toMatchObject({ nickname });
    // The change costs this player 500 diamonds.
    expect(await count(RewardType.TYPE_DIAMOND)).toBe(diamonds - 500);
    // The name is refused to the second player while the first one bears it.
    expect((await fresh.ask(PlayerNameChangeRequest, { nickname })).result.number).toBe(Result.PlayerNameUsed);
    expect((await fresh.ask(PlayerInfoRequest, { playerCode: rich.code })).playerInfo!.nickname).toBe(nickname);
  });

  it('stand in the index of players, each player once and as called now', async () => {
    await rich.ask(PlayerNameChangeRequest, { nickname: '旧名' });
    await rich.ask(PlayerNameChangeRequest, { nickname: '新名' });
    const listed = server.game.turn(realPlayers);
    // Two changes in a row must leave a single entry under the latest name. Filtering by code
    // would show a leftover of the old one.
    expect(listed.filter(({ code }) => code === rich.code)).toEqual([{ code: rich.code, name: '新名' }]);
    expect(listed.map(({ code }) => code)).toContain(fresh.code);
    // The old name is free again.
    expect((await fresh.ask(PlayerNameChangeRequest, { nickname: '旧名' })).result.number).toBe(Result.Success);
  });
});

it('chat takes plain lines only, and not too many at once', async () => {
  const say = async (text: string, channel = 4) => (await rich.ask(ChatSendRequest, { channel, text })).result.number;
  expect(await say('没有省份')).toBe(Result.ParamError);
  // Made up only of characters that show nothing, so it is refused as if it had no text.
  expect(await say(' \u3164\u200b', 2)).toBe(Result.ChatTextNotStandard);
  // Two characters repeated 40 times make 80, which is over the limit.
  expect(await say('太长'.repeat(40), 2)).toBe(Result.ChatTextLengthTooLong);
  // The two lines refused before do not count as sent, so the first one here passes at once. The
  // second follows it without a pause and is too fast.
  expect([await say(`一${'\r\n'.repeat(28)}\u2028行`, 2), await say('二', 2)]).toEqual([0, Result.ChatSendFast]);
  // The whole run of line breaks, including U+2028, has become one space, and none of the refused
  // lines is in the history.
  expect((await rich.ask(ChatHistoryRequest, { channel: 2 })).msg.map(({ text }) => text)).toEqual(['一 行']);
});

it('game masters order goods, titles and red points, and hear of them', async () => {
  const order = (text: string) => rich.ask(PlayerGMOrderRequest, { order: text });
  await order('addGoods_5_1001_3');
  // The goods are also announced by a notification, in addition to the reply to the order.
  expect(rich.all(GetItemNotification)).toMatchObject([{ items: [{ type: 5, dataId: 1001, number: 3 }] }]);
  // A title is ordered as goods of type 22, and the player must own it before the change to title
  // 11.
  await order('addGoods_22_11_1');
  await rich.ask(PlayerTitleChangeRequest, { title: 11 });
  expect(rich.all(PlayerTitleNotification)).toMatchObject([{ title: 11 }]);
  await order('redPoint_65505_1');
  expect(rich.all(TipNotification)).toMatchObject([{ tip: { id: 65505, open: true } }]);
  // A light switched on by order is also part of the answer at the start of the game, so it
  // outlasts the single notification.
  expect((await rich.ask(StartGameRequest)).tips).toContainEqual(expect.objectContaining({ id: 65505, open: true }));
  expect((await order('addGoods_6_7_1')).result.number).toBe(Result.ParamError);
});

it('orders of game masters are for them alone', async () => {
  const { result } = await fresh.ask(PlayerGMOrderRequest, { order: 'addGold_1000' });
  // The order itself is well formed, so what is refused here is the player and not the text.
  expect(result.number).toBe(Result.ModuleNotOpen);
  // Each order breaks a rule of its own, such as no number, zero, a negative or far too large
  // amount, or an unknown id. The word constructor is there because every plain JavaScript object
  // inherits a property of that name, so a careless lookup of orders would find it.
  for (const order of [
    'addGold_many',
    'constructor',
    'addGold_-5',
    'addGold_',
    'levelUp_0',
    'addGold_9000000000',
    'addGoods_11_1_1',
    'addGoods_5_7777777_1',
    'addGoods_5_1001_0',
    'addGoods_9_104_99999999',
    'addGoods_22_12_1',
    'worldLevel_0',
    'worldLevel_9000000000',
    'activity_999_1',
    'activity_17_9000000000',
    'sweepPrivilege_9000000000000',
    'redPoint_9000000000_1',
  ])
    expect((await rich.ask(PlayerGMOrderRequest, { order })).result.number, order).toBe(Result.ParamError);
});
