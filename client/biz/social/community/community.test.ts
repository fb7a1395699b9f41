/*
 * Opens two posters in a test game and checks what the player's taps leave behind. The first test
 * reads the badges and taps on the picture and beside it; the second puts mocks in place of the
 * platform object and looks at the calls that reach them.
 */
import { expect, test, vi } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { testGame } from '../../../../tests/testGame';
import { Channel, ChannelType } from '../../../core/config/Channel';
import { GameData } from '../../../core/state/GameData';

test('a poster clears only its own badge, and closes by a tap beside it', async () => {
  const game = await testGame('middle');
  await game.open('JiaqunHaopingLayer', [0]);
  // Kind 0 is the rating, so its badge goes out while that of the chat group stays lit.
  expect([GameData.redTips[RedPointId.安卓_好评], GameData.redTips[RedPointId.安卓_加群]]).toEqual([false, true]);
  await game.tap('JiaqunHaopingLayer img_poster');
  await game.pass(500);
  await game.see('JiaqunHaopingLayer');
  await game.tap({ x: 10, y: 500 });
  await game.seeNoMore('JiaqunHaopingLayer');
});

test('the name of the official account is copied only in a mini-game', async () => {
  const game = await testGame('new');
  // Each of these mocks calls its success handler at once, which carries the chain on from write
  // to read to toast.
  const answering = () => vi.fn(({ success }: { success(): void }) => success());
  const wx = { setClipboardData: answering(), getClipboardData: answering(), showToast: vi.fn() };
  vi.stubGlobal('wx', wx);
  await game.open('GongZhongHaoLayer');
  // The first round keeps the channel the game started with, the second switches to a mini-game.
  // Two presses but one recorded write prove that the first copied nothing.
  for (const channel of [Channel.CUR_CHANNEL, ChannelType.CHANNEL_WX]) {
    Channel.CUR_CHANNEL = channel;
    await game.tap('GongZhongHaoLayer btn_get');
    await game.pass(300);
  }
  expect(wx.setClipboardData.mock.calls).toMatchObject([[{ data: '新项目' }]]);
  expect(wx.showToast.mock.calls).toEqual([[{ title: '复制成功' }]]);
});
