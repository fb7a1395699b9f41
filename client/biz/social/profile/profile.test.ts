/*
 * Plays through the profile views against a test server: region, copied id, name, looks, settings
 * and the way back to the login. A test starts from a named account, taps and types by path, and
 * then compares what the client shows with what was sent or what the server holds. Game time is
 * moved by hand with pass and leap. Some tests change accounts midway, so values of the first
 * player have to be read before he logs out.
 */
import { expect, test, vi } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import { ChatChannel, RankType } from '../../../../protocol/enums/social';
import {
  ChatSendRequest,
  PlayerNameChangeRequest,
  PlayerRegionChangeRequest,
  RestartGameResponse,
} from '../../../../protocol/messages';
import { HOUR } from '../../../../server/game/time/periods';
import { befriend, contactsOf } from '../../../../server/rules/social/friends';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { GameConfig } from '../../../core/config/GameConfig';
import { NativeBridge } from '../../../core/native/NativeBridge';
import { GameData } from '../../../core/state/GameData';
import { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { RichText } from '../../../engine/text/richText';
import { SendMessage } from '../../../net/SendMessage';
import { LoginViewType } from '../../../ui/helper/reloadGame';

/**
 * The cast is not checked at run time, so the path must lead to a picture.
 */
const skinOf = (game: TestGame, path: string) => (game.find(path) as Picture).skin;

test('the region is chosen in two drop-downs and sent once, on closing', async () => {
  const game = await testGame('new');
  // The view is first opened and closed with nothing chosen. The check on sent requests at the end
  // covers this closing too, so it must not send one.
  await game.tap('img_headBg');
  await game.tap('PlayerInfoLayer close');
  await game.seeNoMore('PlayerInfoLayer');
  const view = await game.open('PlayerInfoLayer');
  // Both rounds open the drop-down with btn_sheng. The first closes it with the same button, the
  // second with btn_sound, which also switches the sound off; hence the 0 expected below.
  for (const closer of ['btn_sheng', 'btn_sound']) {
    await game.tap('PlayerInfoLayer btn_sheng');
    expect(view.img_sheng.visible).toBe(true);
    await game.pass(300);
    await game.tap(`PlayerInfoLayer ${closer}`);
    expect(view.img_sheng.visible).toBe(false);
    await game.pass(300);
  }
  expect([view.lab_sound.text, GameData.gameIsSound, view.lab_shi2.text]).toEqual(['声音：关', 0, '未选择']);
  await game.tap('PlayerInfoLayer btn_shi');
  await game.tap('PlayerInfoLayer lst_sheng[2] img_bg');
  await game.tap('PlayerInfoLayer close');
  await game.until(() => GameData.gameData.player.city === 301);
  // An array in toMatchObject must agree in length as well, so this also proves that a single
  // request went out, carrying region and city together.
  expect(game.sent(PlayerRegionChangeRequest)).toMatchObject([{ region: 3, city: 301 }]);
});

test('a copy that failed is not called a success', async () => {
  const game = await testGame('new');
  await game.open('PlayerInfoLayer');
  // The failure has to come first: toasts gathers messages over the whole test, so after a success
  // the word would still be found in the failing round.
  for (const copied of [false, true]) {
    vi.spyOn(NativeBridge, 'copyClipBoard').mockReturnValueOnce(copied);
    await game.tap('PlayerInfoLayer btn_copyid');
    await game.pass(300);
    expect(game.toasts.includes('复制成功')).toBe(copied);
  }
});

test('a new name takes exactly its price; a refused one leaves the dialog open', async () => {
  const game = await testGame('middle');
  // The purse holds exactly one price: 500 before and 0 after show that the refused tries cost
  // nothing.
  game.onServer(({ purse }) => (purse[RewardType.TYPE_DIAMOND] = 500));
  await game.open('PlayerInfoLayer');
  await game.tap('PlayerInfoLayer btn_gaiming');
  // An empty name and one of nine characters are refused, and the third is taken. The same dialog
  // is typed into each time, which works only while a refusal leaves it open.
  for (const name of ['', '一二三四五六七八九', '青云子']) {
    await game.type('ChangeNameLayer tit_name', name);
    await game.tap('ChangeNameLayer btn_ok');
    await game.pass(300);
  }
  await game.seeNoMore('ChangeNameLayer');
  expect(game.toasts).toEqual(['请输入名字', '名字过长', '修改成功']);
  expect([game.text('PlayerInfoLayer lab_name'), GameData.getDiamond()]).toEqual(['青云子', 0]);
  // Three tries but two requests: one of the refusals is made without asking the server.
  expect(game.sent(PlayerNameChangeRequest)).toHaveLength(2);
});

test('cancelling the name under the guide lets the guide go on', async () => {
  const game = await testGame('new');
  await game.open('ChangeNameLayer');
  // Stands in for the guide with two spies on a real Node, put where GameData keeps the guide's
  // layer.
  const guide = { SaveGuildData: vi.fn(), CheckGuild: vi.fn() };
  Object.assign(GameData, { newTaskLay: Object.assign(new Node(), guide) });
  await game.tap('ChangeNameLayer btn_cancel');
  await game.seeNoMore('ChangeNameLayer');
  // Each calls list holds one entry per call, itself a list of arguments: SaveGuildData ran once
  // with true, CheckGuild once with none.
  expect([guide.SaveGuildData.mock.calls, guide.CheckGuild.mock.calls]).toEqual([[[true]], [[]]]);
  await game.tap('img_headBg');
});

test('looks are put on, and a missing title leads to where it is earned', async () => {
  const game = await testGame('middle');
  await game.open('PlayerInfoLayer');
  await game.tap('PlayerInfoLayer img_changehead');
  const view = await game.view('ChangeLayer');
  await game.tap('ChangeLayer lst_head[2] img_bg');
  // The row is kept before the change because the worn head then moves to the front: what stood at
  // index 2 is expected at index 0, with the button disabled.
  const head = view.lst_head.array![2];
  await game.tap('ChangeLayer btn_change');
  expect([view.lst_head.array![0], view.btn_change.disabled]).toEqual([head, true]);
  expect(skinOf(game, 'PlayerInfoLayer img_head')).toBe(head.icon);

  // Going to the frames, back to the heads and to the frames again makes sure that the next choice
  // lands in the tab shown last.
  for (const tab of [1, 0, 1]) await game.tap(`ChangeLayer tab_sel[${tab}]`);
  await game.tap('ChangeLayer lst_head[1] img_bg');
  await game.tap('ChangeLayer btn_change');
  await game.tap('ChangeLayer tab_sel[3]');
  // No row is tapped before this button, and the server is still expected to record title 1.
  await game.tap('ChangeLayer btn_chenghao');
  expect(game.onServer(({ profile }) => profile)).toMatchObject({ head: head.id, headFrame: 2, title: 1 });
  expect(game.text('ChangeLayer lst_chenghao[0] lab_jihuo')).toBe('已激活');

  // Rows are found by id, so the test does not depend on the order of the titles. One of the two
  // is refused, since the account's level 45 is below 95; the other leads to XiuLianTaLayer.
  for (const id of [7, 3]) {
    await game.tap(`ChangeLayer lst_chenghao[${view.lst_chenghao.array!.findIndex((row) => row.id === id)}] img_bg`);
    await game.pass(300);
    await game.tap('ChangeLayer btn_chenghao');
  }
  expect(game.toasts).toContain('95级解锁');
  await game.tap('XiuLianTaLayer btn_task');
  await game.tap('XiuLianTaRewardLayer close');
});

// Covers two ways to learn of the end: a running client has to take the frame off during play, and
// a returning one has to show the right frame after login.
test.each(['here', 'away'])('a worn frame leaves the top bar when it ends while the player is %s', async (where) => {
  const game = await testGame('new');
  await game.gm(`addGoods_${RewardType.TYPE_头像框}_4_1`);
  (await game.view('RewardLayer')).close();
  // The 1 is ChangeTabType.FRAME, so the view opens on the frames.
  await game.open('ChangeLayer', 1);
  await game.tap('ChangeLayer lst_head[3] img_bg');
  await game.tap('ChangeLayer btn_change');
  // After 167 hours the frame must still be worn; the one hour added below makes 168, seven days,
  // and by then it must be gone.
  await game.leap(167 * HOUR);
  expect(skinOf(game, 'img_headBg img_frame')).toBe('txkuang/txkuang3.png');
  if (where === 'away') {
    await game.logOut();
    // Time passes on the server alone here, as no client is logged in.
    game.server.pass(HOUR);
    await game.logIn();
  } else await game.leap(HOUR);
  expect(skinOf(game, 'img_headBg img_frame')).toBe('txkuang/txkuang.png');
});

test('a name and a head whose replies are lost with the line are shown all the same', async () => {
  const game = await testGame('middle');
  const tapAndLose = async (button: string) => {
    // Earlier restarts may already be in the list, so the wait below looks for one more than this
    // count. The fault is armed before the tap and strikes one reply, which lets the messages
    // after the reconnect through.
    const restarts = game.received(RestartGameResponse).length;
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    await game.tap(button);
    await game.until(() => game.received(RestartGameResponse).length > restarts, 30_000);
  };
  await game.open('ChangeNameLayer');
  await game.type('ChangeNameLayer tit_name', '青云子');
  await tapAndLose('ChangeNameLayer btn_ok');
  await game.seeNoMore('ChangeNameLayer');
  // The icon is read before the tap, because the list is reordered once the head is worn.
  const { icon } = (await game.open('ChangeLayer')).lst_head.array![2];
  await game.tap('ChangeLayer lst_head[2] img_bg');
  await tapAndLose('ChangeLayer btn_change');
  await game.open('PlayerInfoLayer');
  expect([game.text('PlayerInfoLayer lab_name'), skinOf(game, 'img_headBg img_head')]).toEqual(['青云子', icon]);
});

test('others see the new name and look in rankings, friends, chat and on the card', async () => {
  const game = await testGame('all');
  // Read now, because after the change of account GameData describes the other player.
  const code = GameData.gameData.playerCode;
  await game.open('ChangeNameLayer');
  await game.type('ChangeNameLayer tit_name', '青云子');
  await game.tap('ChangeNameLayer btn_ok');
  const changer = await game.open('ChangeLayer');
  // Ends up as the head's icon followed by the frame's, the order of tabs 0 and 1; the comparisons
  // below rely on it.
  const worn: string[] = [];
  for (const tab of [0, 1]) {
    await game.tap(`ChangeLayer tab_sel[${tab}]`);
    worn.push(changer.lst_head.array![2].icon);
    await game.tap('ChangeLayer lst_head[2] img_bg');
    await game.tap('ChangeLayer btn_change');
  }
  expect([skinOf(game, 'img_headBg img_head'), skinOf(game, 'img_headBg img_frame')]).toEqual(worn);
  SendMessage(ChatSendRequest.of({ channel: ChatChannel.TYPE_SERVER, text: '幸会' }));
  // Lets the chat message get through before the sender logs out.
  await game.settle();

  await game.logOut();
  await game.logIn('middle');
  game.onServer((player) => {
    // With the list emptied first, the renamed player is the one friend and must stand in row 0.
    contactsOf(player).friends.length = 0;
    befriend(player, code);
  });
  // Checks name, head and frame in one go, within the given view or row.
  const sees = (within: string, name: string, head: string, frame: string) =>
    expect([game.text(`${within} ${name}`), ...[head, frame].map((one) => skinOf(game, `${within} ${one}`))]).toEqual([
      '青云子',
      ...worn,
    ]);
  await game.open('RankLayer', [RankType.TYPE_ZHANLI]);
  sees('RankLayer', 'lab_onename', 'img_oneicon', 'img_onecircle');
  await game.open('FriendLayer');
  sees('FriendLayer list_array[0]', 'lab_name', 'img_icon', 'img_circle');
  await game.open('PersonalInfoLayer', [code]);
  sees('PersonalInfoLayer', 'lab_name', 'img_head', 'img_headFrame');
  await game.open('ChatLayer');
  await game.see('ChatLayer html_name');
  // The name is part of a rich text with other markup, so it is searched for, not compared whole.
  expect((game.find('ChatLayer html_name') as RichText).innerHTML).toContain('青云子');
  expect(skinOf(game, 'ChatLayer img_head')).toBe(worn[0]);
});

// Three of the four buttons give Logout as the reason; the switch button of SettingLayer alone
// gives SwitchAccount.
test.each([
  ['PlayerInfoLayer', 'btn_switch', LoginViewType.Logout],
  ['PlayerInfoLayer', 'btn_quit', LoginViewType.Logout],
  ['SettingLayer', 'btn_switch', LoginViewType.SwitchAccount],
  ['SettingLayer', 'btn_quit', LoginViewType.Logout],
] as const)('%s %s leads to the login, from where another account enters', async (view, button, reason) => {
  const game = await testGame('new');
  // The spy has to be in place before the tap. It still calls the real method, so the login view
  // does appear.
  const left = vi.spyOn(GameData.gameBaseLayer!, 'switchToLogin');
  GameConfig.debug = true;
  await game.open(view);
  await game.tap(`${view} ${button}`);
  await game.see('LoginLayer');
  expect([left.mock.calls[0]![0], game.find(view)]).toEqual([reason, undefined]);
  await game.logIn('middle');
  // Level 45 tells the second account from the new one that was left.
  expect(GameData.gameData.player.level).toBe(45);
});
