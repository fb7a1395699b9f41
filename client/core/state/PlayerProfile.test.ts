/*
 * Checks how the player's profile keeps its values when they are set one by one or taken from
 * server records. Events and console output are spied on, because refusals are logged and not
 * thrown, except for the wallet's balance. Each test makes its own profile, so no state passes
 * from one to the next but what the cases set up before them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FormatRecord, HeroRecord, PlayerRecord, UnionSummary } from '../../../protocol/messages';
import { openTables } from '../cfg/testTables';
import { GameEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { Res } from '../res/Res';
import { PlayerProfile } from './PlayerProfile';

/**
 * The form is a hundred times the code, so hero '3' has 300 and a lookup by number cannot match a
 * code by accident.
 */
const hero = (code: string, duty: boolean) => HeroRecord.of({ code, dataId: Number(code) * 100, duty });

beforeEach(() => {
  openTables({ [Res.CONFIG.PLAYER_TITLE]: { 3: { id: 3, name: '剑仙' } } });
  // Vitest runs a function returned from here after each test, which gives the console its real
  // methods back.
  return () => vi.restoreAllMocks();
});

test('it is somebody once and for all', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const player = new PlayerProfile();
  player.code = '12';
  player.id = 13;
  expect([player.code, player.id, error.mock.calls]).toEqual(['12', '12', [['[Character]', '不能编辑角色ID']]]);
});

test('only a level reached in the game is told', () => {
  const heard = vi.fn();
  SystemEvents.on(GameEvent.PLAYER_LVL_UP, heard, heard);
  const player = new PlayerProfile();
  player.updateBySvrData(PlayerRecord.of({ level: 30 }));
  // The record wrote the level without an event, and 30 over 30 is no change, so only the step to
  // 31 is heard.
  player.level = 30;
  player.level = 31;
  expect(heard.mock.calls).toEqual([[{ oval: 30, val: 31 }]]);
});

test('money has one place, whatever it is called', () => {
  const player = new PlayerProfile();
  player.vipExp = 5;
  player.diamondNum = 7;
  expect([player.vip.exp, player.getCurrency(27), player.wallet.balance, player.goldNum]).toEqual([5, 5, 7, 0]);
  expect(() => Object.assign(player.wallet, { balance: 1 })).toThrow('不能通过此方法来设置元宝');
});

test('a title or guild that ends', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const player = new PlayerProfile();
  player.title = 3;
  // The table holds only row 3, so 4 finds nothing and the worn title stays.
  player.title = 4;
  expect([player.title, player.titleInfo.name]).toEqual([3, '剑仙']);
  player.myGuild = UnionSummary.of({ code: 'g', name: '云门' });
  player.myGuildTitle = 1;
  expect([player.myGuild.id, player.guildInfo.title.name]).toEqual(['g', '副宗主']);
  player.myGuild = null;
  expect(player.guildInfo).toEqual({ guild: { id: 0, name: '' }, title: { id: -1, name: '' } });
});

test('a formation', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const player = new PlayerProfile();
  const heroes = [hero('1', false), hero('2', true), hero('3', true)];
  player.updateFormat(FormatRecord.of({ FU: '2', BD: '3', NB1: '9' }), heroes);
  expect(player.getFormatByMode()).toEqual({ FU: '2', BD: '3', NB1: '9' });
  expect([player.getHeroInFormat('2')?.code, player.getHeroInFormat(300)?.code]).toEqual(['2', '3']);
  expect([player.getHeroInFormat('9'), player.getHeroInFormat(2)]).toEqual([undefined, undefined]);
  // Sorting by duty puts heroes 2 and 3 first; both slots are then filled and the search ends
  // before hero 1 could be logged.
  expect(error).not.toHaveBeenCalled();

  // Slots that are left out stay; the code of nobody leaves its slot alone and is logged.
  player.updateFormat({ FU: '', BM: '8', NB1: '' }, heroes);
  expect(player.getFormatByMode()).toEqual({ BD: '3' });
  // One entry for each hero that fits no wanted slot: '8' is never found, so all three are gone
  // through.
  expect(error).toHaveBeenCalledTimes(3);
});
