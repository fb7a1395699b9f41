/*
 * Plays through the running of a guild from founding to dismissal, once with two players and once
 * with a leader alone. The tested client works through its dialogs, while the second player speaks
 * to the same server by plain requests, so changes made by others reach the client as they would
 * in play. The steps of a test build on each other: posts, row numbers and the guild's code carry
 * over, so their order cannot be changed freely.
 */
import { expect, test } from 'vitest';
import { GuildTitle } from '../../../../../protocol/enums/guild';
import { Result } from '../../../../../protocol/enums/result';
import { ChatChannel } from '../../../../../protocol/enums/social';
import * as m from '../../../../../protocol/messages';
import { applicantsOf } from '../../../../../server/rules/guild/guilds';
import { guildFor } from '../../../../../server/rules/guild/rights';
import { TestPlayer } from '../../../../../server/testPlayer';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { checkHaveGang } from '../../../../core/general/lookUps';

const MANAGER = 'GangManagerLayer';

/**
 * The hall is opened only if it is not there yet, so this works at the start of a test, with the
 * hall already open, and after it was closed by an expulsion.
 */
async function manage(game: TestGame) {
  if (!game.find('GangMainLayer')) await game.tap('MainMenuLayer btn_gang');
  await game.tap('GangMainLayer btn_manage');
  const view = await game.view(MANAGER);
  await game.settle();
  return view;
}

/**
 * Rows are counted from 0 in the order shown. It settles at the end so that the list is up to date
 * before the next call counts rows again.
 */
async function operate(game: TestGame, row: number, button: string): Promise<void> {
  await game.tap(`${MANAGER} list_members[${row}] btn_member`);
  await game.tap(`GangOperateLayer ${button}`);
  await game.seeNoMore('GangOperateLayer');
  await game.settle();
}

test('two players: found, invite, apply, accept, promote, rename, hand over, expel, quit, dismiss', async () => {
  const game = await testGame('rich');
  const other = await TestPlayer.join(game.server, 'middle');
  // The account starts out in a guild and has to leave it before it can found one.
  await game.ask(m.UnionQuitRequest);
  await game.ask(m.UnionCreateRequest, { name: '问剑山', abbr: '问', flag: 2 });
  await game.view('GangMainLayer');
  const view = await manage(game);
  expect([view.lab_number.text, game.text(`${MANAGER} btn_quit`)]).toEqual(['1/20', '解散宗门']);

  await game.tap(view.btn_recruit);
  await game.tap('PromptBoardLayer btn_ok');
  // The call for members reaches the other player as a chat message on the server's channel. The
  // guild's code is taken from its invitation and used for every later application.
  const { channel, msg } = await other.next(m.ChatNotification);
  expect([channel, game.toasts.at(-1)]).toEqual([ChatChannel.TYPE_SERVER, '召唤发送成功']);
  const { code } = msg!.invite!;
  // The red mark is checked three times: absent before anyone applies, present while an applicant
  // waits, and gone after the acceptance.
  expect(game.find(`${MANAGER} btn_apply img_red`)).toBeUndefined();
  await other.ask(m.UnionApplyRequest, { code });
  await game.settle();
  await game.see(`${MANAGER} btn_apply img_red`);
  await game.tap(view.btn_apply);
  await game.tap('GangApplyLayer list_players[0] btn_accept');
  await game.see('GangApplyLayer box_empty');
  await game.tap('GangApplyLayer close');
  // A single acceptance has to renew the count in this dialog and in the hall beneath it.
  expect([view.lab_number.text, game.text('GangMainLayer lab_number')]).toEqual(['2/20', '人数:2/20']);
  expect(game.find(`${MANAGER} btn_apply img_red`)).toBeUndefined();

  await operate(game, 1, 'btn_promote');
  // The new post is asked of the server as the promoted player, so the check does not depend on
  // what this client shows.
  expect((await other.ask(m.UnionMainRequest)).type).toBe(GuildTitle.Vice);
  await game.tap(view.btn_rename);
  await game.type('GangCreateLayer input_name', '藏锋谷');
  await game.tap('GangCreateLayer btn_create');
  await game.until(() => view.lab_name.text === '藏锋谷');
  await operate(game, 1, 'btn_handOver');
  await game.until(() => !view.box_officer.visible);
  expect(game.text(`${MANAGER} btn_quit`)).toBe('退出宗门');
  // Once the guild is handed over, the player is a plain member, and a tap on a row must open
  // nothing.
  await game.tap(`${MANAGER} list_members[0] btn_member`);
  expect(game.find('GangOperateLayer')).toBeUndefined();

  const own = game.onServer((player) => player.code);
  // The guild is handed back by the other player. The client gets the officers' buttons, the quit
  // caption and the hall's title right only if it notices its new post by itself.
  await other.ask(m.UnionAbdicateRequest, { code: own });
  await game.until(() => view.box_officer.visible);
  await game.settle();
  expect([game.text(`${MANAGER} btn_quit`), (await game.view('GangMainLayer')).lab_post.text]).toEqual([
    '解散宗门',
    '职位:宗主',
  ]);
  await operate(game, 1, 'btn_handOver');
  await game.until(() => !view.box_officer.visible);

  // The expulsion also comes from outside: both views have to close and the player's guild has to
  // be cleared without a tap.
  await other.ask(m.UnionExpelRequest, { code: own });
  await game.settle();
  await game.seeNoMore(MANAGER);
  expect([game.find('GangMainLayer'), game.toasts.at(-1), checkHaveGang()]).toEqual([undefined, '您已退出宗门', false]);

  // Twelve hours in milliseconds, the wait before a player who has left may join a guild again.
  // The application below depends on it.
  await game.leap(12 * 3_600_000);
  await game.ask(m.UnionApplyRequest, { code });
  await other.ask(m.UnionApplyDealRequest, { code: own, confirm: true });
  await game.settle();
  await game.tap((await manage(game)).btn_quit);
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore('GangMainLayer');
  // The toast is looked for anywhere in the list, since it need not be the last one shown.
  expect([game.toasts.includes('宗门退出成功'), checkHaveGang()]).toEqual([true, false]);

  const { logs } = await other.ask(m.UnionLogInfoRequest);
  // The pattern demands the events in the order they happened: founding, joining, promotion,
  // renaming, handing over, expulsion, joining again and quitting.
  expect(logs.map(({ text }) => text).join()).toMatch(/创建了.*加入了.*任命.*藏锋谷.*转让.*踢出.*加入了.*退出了/);
  await other.ask(m.UnionDismissRequest);
  // The old code is still recognised after the dismissal, and the answer says that the guild is
  // dissolved.
  expect((await other.ask(m.UnionApplyRequest, { code })).result!.number).toBe(Result.UnionIsDissolved);
  other.leave();
});

test('a leader sets who may join, refuses, writes the notice, expels, reads the log and dismisses', async () => {
  const game = await testGame('all');
  const view = await manage(game);
  await game.tap(view.btn_apply);
  await game.tap('GangApplyLayer list_players[0] btn_refuse');
  // One member request in all, the one from opening the dialog: a refusal must not cause another.
  expect([game.toasts.at(-1), game.sent(m.UnionManageRequest).length]).toEqual(['操作成功', 1]);
  await game.tap('GangApplyLayer btn_clear');
  // Counted on the server, so an emptied list on the screen alone would not pass.
  expect(game.onServer((player, turn) => applicantsOf(turn, guildFor(player)).length)).toBe(0);

  await game.tap('GangApplyLayer btn_settings');
  const form = await game.view('GangRecruitLayer');
  // Each step starts from the level the one before it left. Minus stops at 1, the letter in "3x0"
  // is dropped, free entry resets 30 to 1, an emptied field becomes 1, and plus makes it 2, the
  // value saved further down.
  for (const [act, level] of [
    [() => game.tap(form.btn_minus), '1'],
    [() => game.type(form.input_level, '3x0'), '30'],
    [() => game.tap(form.chk_free), '1'],
    [() => game.type(form.input_level, ''), '1'],
    [() => game.tap(form.chk_free), '1'],
    [() => game.tap(form.btn_plus), '2'],
  ] as const) {
    await act();
    expect(form.input_level.text).toBe(level);
  }
  expect([form.chk_free.selected, form.chk_audit.selected]).toEqual([true, false]);
  await game.type(form.input_slogan, '');
  await game.tap(form.btn_save);
  expect(game.toasts.at(-1)).toBe('宣言不能为空');
  await game.type(form.input_slogan, '来者不拒');
  await game.tap(form.btn_save);
  await game.seeNoMore('GangRecruitLayer');
  await game.tap('GangApplyLayer btn_settings');
  const again = await game.view('GangRecruitLayer');
  // Level 2 together with free entry shows that opening the form does not reset a saved level, and
  // that the save reached the record the form is filled from.
  expect([again.input_slogan.text, again.input_level.text, again.chk_free.selected]).toEqual(['来者不拒', '2', true]);
  await game.tap(again.btn_close);
  await game.tap('GangApplyLayer close');

  await game.tap(view.btn_notice);
  await game.type('GangChangeNoticeLayer input_notice', '今晚\n议事');
  await game.tap('GangChangeNoticeLayer btn_save');
  // The line break of the typed notice turns into a space, and both the dialog and the hall show
  // the new text.
  expect([view.lab_notice.text, game.text('GangMainLayer lab_notice')]).toEqual(['今晚 议事', '今晚 议事']);
  await operate(game, 1, 'btn_demote');
  await operate(game, 2, 'btn_kick');
  expect(view.lab_number.text).toBe('14/40');
  await game.tap(view.btn_log);
  const log = await game.view('GangLogLayer');
  // The log is filled by a later reply, so this waits for it. The first entry is searched as JSON,
  // whatever its shape, and an empty list counts as no match.
  await game.until(() => JSON.stringify(log.list_logs.array?.[0] ?? '').includes('踢出'));
  await game.tap(log.btn_close);

  // For a leader the same button dismisses the guild, as the toast below confirms.
  await game.tap(view.btn_quit);
  await game.tap('PromptBoardLayer btn_ok');
  await game.seeNoMore('GangMainLayer');
  expect([game.toasts.includes('宗门解散成功'), checkHaveGang()]).toEqual([true, false]);
});
