/*
 * Drives the guild finder, the founding form and the hall through taps and typed text, with a test
 * server answering, and checks what the player sees and which requests go out. Each test opens its
 * own game with an account suited to its case. Since replies come later than the tap that causes
 * them, the tests wait with `until`, `see`, `seeNoMore` or `settle` before they compare. Some
 * steps act on the server directly, so that the client has to notice a change it did not ask for.
 */
import { expect, test } from 'vitest';
import { GangCreateMode, GuildTitle } from '../../../../../protocol/enums/guild';
import {
  RestartGameResponse,
  UnionCreateRequest,
  UnionHotListRequest,
  UnionPlayerNotification,
  UnionQuitRequest,
  UnionSearchRequest,
} from '../../../../../protocol/messages';
import { HOUR } from '../../../../../server/game/time/periods';
import { dismissGuild } from '../../../../../server/rules/guild/members';
import { guildFor } from '../../../../../server/rules/guild/rights';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { checkHaveGang } from '../../../../core/general/lookUps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';

/**
 * The same menu button leads to the hall or to the finder, depending on whether the player has a
 * guild, so the caller names the view it expects and the test fails if the other one opens.
 */
async function enter(game: TestGame, view: 'GangMainLayer' | 'GangSelectLayer'): Promise<void> {
  await game.tap('MainMenuLayer btn_gang');
  await game.see(view);
  await game.settle();
}

test('a player searches, is accepted by an invented leader, and finds the hall behind the same button', async () => {
  const game = await testGame('middle');
  await enter(game, 'GangSelectLayer');
  await game.tap('GangSelectLayer btn_search');
  // An empty keyword is stopped in the client: the toast appears and no search request has been
  // sent.
  expect([game.toasts.at(-1), game.sent(UnionSearchRequest)]).toEqual(['搜索关键字不能为空', []]);
  await game.type('GangSelectLayer input_search', '昆吾');
  await game.pass(1000);
  await game.tap('GangSelectLayer btn_search');
  await game.until(() => game.text('GangSelectLayer list_guilds[0] lab_name') === '昆吾宫');
  await game.tap('GangSelectLayer list_guilds[0] btn_apply');
  await game.until(() => game.toasts.includes('申请成功'));
  await game.type('GangSelectLayer input_search', '');
  await game.pass(1000);
  // Clearing the field does not bring the first list back by itself. The old result stays and no
  // hot list is requested until the search button is tapped again.
  expect([game.text('GangSelectLayer list_guilds[0] lab_name'), game.sent(UnionHotListRequest)]).toEqual([
    '昆吾宫',
    [],
  ]);
  await game.tap('GangSelectLayer btn_search');
  await game.until(() => game.text('GangSelectLayer list_guilds[0] lab_name') === '青云宗');
  // Nothing is tapped here: the finder has to close by itself once the application is accepted,
  // which may take a while, hence the long limit.
  await game.seeNoMore('GangSelectLayer', 60_000);
  expect([game.toasts.at(-1), checkHaveGang()]).toEqual(['恭喜成功加入了宗门：昆吾宫', true]);
  await enter(game, 'GangMainLayer');
  expect(game.text('GangMainLayer lab_name')).toBe('昆吾宫');
  await game.tap('GangMainLayer btn_shop');
  await game.view('ShopLayer');
});

test('who quit is told how long to wait, and founds a guild, whose hall takes the place of the finder', async () => {
  const game = await testGame('rich');
  await game.ask(UnionQuitRequest);
  // The wait after quitting is 12 hours. Leaping 11 leaves just under one, so the toast reads
  // 00:59 and some seconds, and the pattern leaves those seconds open.
  await game.leap(11 * HOUR);
  await enter(game, 'GangSelectLayer');
  await game.tap('GangSelectLayer list_guilds[0] btn_apply');
  await game.until(() => /^退宗冷静期还没有结束，剩余时间00:59:\d\d$/.test(game.toasts.at(-1)!));
  await game.tap('GangSelectLayer btn_create');
  const form = await game.view('GangCreateLayer');
  // Gives back the latest toast, so each call shows which check stopped the form: first the name,
  // then the abbreviation, then the VIP level.
  const submit = async () => {
    await game.pass(1000);
    await game.tap('GangCreateLayer btn_create');
    return game.toasts.at(-1);
  };
  expect(await submit()).toBe('宗门名不能为空');
  await game.type('GangCreateLayer input_name', '问剑山');
  expect(await submit()).toBe('宗门旗号不能为空');
  await game.type('GangCreateLayer input_abbr', '问');
  expect(form.lab_abbr.text).toBe('问');
  await game.tap('GangCreateLayer btn_flag2');
  const { info } = ServiceHub.player;
  const { vipLvl } = info;
  // Only the client's own record is lowered. That no create request follows shows that the form
  // checks the level before it asks the server. The old value must be back before the real attempt
  // below.
  info.vipLvl = 1;
  expect([await submit(), game.sent(UnionCreateRequest)]).toEqual(['VIP2以上可以创建', []]);
  info.vipLvl = vipLvl;
  await submit();
  const hall = await game.view('GangMainLayer');
  await game.settle();
  // Founding must end with a single hall on the stage, with both the finder and the form gone.
  expect(game.findAll('GangMainLayer')).toHaveLength(1);
  expect([!!layerIsInStage('GangSelectLayer'), !!layerIsInStage('GangCreateLayer')]).toEqual([false, false]);
  expect([hall.img_flag.skin, hall.lab_number.text]).toEqual(['lianmeng/banner2.png', '人数:1/20']);
  expect([info.gangName, info.myGuildTitle]).toEqual(['问剑山', GuildTitle.Master]);
  await game.leap(HOUR);
  await game.see('GangMainLayer btn_manage img_red');
});

test('the hall follows what is changed of its record, and closes with all above it when the guild ends', async () => {
  const game = await testGame('all');
  await enter(game, 'GangMainLayer');
  const hall = await game.view('GangMainLayer');
  // The rows build on each other. 2759 of 6000 is 0.4598: the bar takes the exact share, the text
  // shows 45.0%. Level 11 leaves what the row before it showed, and level 10 gives a full bar
  // without text.
  for (const [level, exp, text, value] of [
    [1, 2759, '45.0%', 2759 / 6000],
    [11, 5, '45.0%', 2759 / 6000],
    [10, 0, '', 1],
  ] as const) {
    // Writes into the record the hall already holds, so `FlushData` has to read it anew and not
    // rely on values kept from its opening.
    Object.assign(hall.ganginfo.info!, { level, exp });
    hall.FlushData();
    expect([hall.lab_exp.text, hall.prg_exp.value]).toEqual([text, value]);
  }
  hall.FlushFlag({ name: '新名', abbr: '新', flag: 4 });
  expect([ServiceHub.player.info.gangName, hall.img_flag.skin]).toEqual(['新名', 'lianmeng/banner1.png']);

  // The form is filled from the hall's record, so this also proves that `FlushFlag` wrote the new
  // name and abbreviation there and did not just redraw them.
  const form = await game.open('GangCreateLayer', [GangCreateMode.RENAME, hall.ganginfo]);
  expect([form.input_name.text, form.lab_abbr.text, form.lab_action.text]).toEqual(['新名', '新', '修改']);
  await game.tap('GangCreateLayer btn_create');
  await game.seeNoMore('GangCreateLayer');

  const ranks = await game.open('GangRankLayer');
  expect([ranks.lab_name.text, ranks.lab_score.text]).toEqual(['新名', expect.stringMatching(/[万亿]$/)]);
  expect(game.text('GangRankLayer list_ranks[0] lab_score')).toMatch(/[万亿]$/);
  // The second tab shows level 3 although the loop above left 10 in the hall's record, so the
  // ranking does not take its figures from there.
  await game.tap(ranks.tab_kind.tab(1)!);
  expect([ranks.lab_scoreTitle.text, ranks.lab_score.text]).toEqual(['宗门等级:', '3']);

  // The guild is ended on the server, without any tap. The hall and the ranking that lies above it
  // both have to go.
  game.onServer((player, turn) => dismissGuild(turn, guildFor(player)));
  await game.seeNoMore('GangMainLayer');
  await game.seeNoMore('GangRankLayer');
  expect([game.toasts.at(-1), checkHaveGang()]).toEqual(['您已退出宗门', false]);
});

test('the hall stays through a lost socket, and closes if the word of leaving was lost with it', async () => {
  const game = await testGame('rich');
  await enter(game, 'GangMainLayer');
  await game.cut();
  await game.until(() => game.received(RestartGameResponse).length === 1);
  await game.settle();
  // A reconnection alone must leave the hall open and show no toast at all.
  expect([!!game.find('GangMainLayer'), game.toasts]).toEqual([true, []]);

  // The guild ends while the socket is cut, so the notification never arrives, as the empty list
  // below confirms. The client has to learn of the loss after it is connected again, and tell of
  // it exactly once.
  await game.cut();
  game.onServer((player, turn) => dismissGuild(turn, guildFor(player)));
  await game.seeNoMore('GangMainLayer');
  expect(game.received(UnionPlayerNotification)).toEqual([]);
  expect([game.toasts, checkHaveGang()]).toEqual([['您已退出宗门'], false]);
});
