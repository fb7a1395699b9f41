/*
 * Opens the chat over a test net and plays the player who may or may not speak, enter a tab or
 * follow an invitation. `openChat` sets up the player and gathers in `told` what the player gets
 * to hear, while `asked` tells what was sent, so a case can compare the two.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ChatChannel } from '../../../../../../protocol/enums/social';
import { ChatNotification, ChatSendRequest } from '../../../../../../protocol/messages';
import { openTables } from '../../../../../core/cfg/testTables';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import { PlayerProfile } from '../../../../../core/state/PlayerProfile';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { startTestNet } from '../../../../../ui/popups/testNet';
import { startTestViews } from '../../../../../ui/view/testView';
import { ChatCell } from './ChatCell';
import { ChatLayer } from './ChatLayer';

/**
 * Indices of the tabs, not values of `ChatChannel`.
 */
const [WORLD, PROVINCE, SERVER, GANG] = [0, 1, 2, 3];

afterEach(() => void vi.restoreAllMocks());

/**
 * The defaults just meet the limits of the table, level 30 and cost 10, so a case changes only
 * what it is about.
 */
function openChat({ level = 30, diamonds = 10 } = {}) {
  const all = startTestViews();
  const net = startTestNet();
  openTables({ [Res.CONFIG.GLOBAL_PARAMETER]: { acrossServerChatLevel: 30, acrossServerChatCost: 10 } });
  GameConfig.isCanChat = true;
  const info = Object.assign(new PlayerProfile(), { level });
  GameData.gameData.player = info;
  ServiceHub.player = { info };
  vi.spyOn(GameData, 'getDiamond').mockReturnValue(diamonds);
  const told: unknown[] = [];
  ServiceHub.ui = { floatTips: (text: string) => void told.push(text) } as never;
  vi.spyOn(UIHelper, 'showBuyDiamond').mockImplementation(() => void told.push('仙玉'));
  return { ...all, ...net, told, chat: all.open(ChatLayer) };
}

// The rows fix the order of the checks: the first player also lacks words and diamonds, the second
// also lacks diamonds, and each hears one reason only.
test.each([
  ['who is too young for the world', WORLD, { level: 29, diamonds: 0 }, '', '30级以后才能发言'],
  ['who has nothing to say', WORLD, { diamonds: 0 }, ' ', '发送内容不能为空'],
  ['who cannot pay for the world', WORLD, { diamonds: 9 }, '你好', '仙玉'],
])('%s hears why', (_who, tab, player, text, reason) => {
  const { chat, tap, told, asked } = openChat(player);
  // Goes through `onTab` as a tap would; without that the view would still speak on the server's
  // channel.
  chat.tab_channel.selectedIndex = tab;
  chat.input_text.text = text;
  tap(chat.btn_send);
  expect([told, asked(), chat.input_text.text]).toEqual([[reason], [], text]);
});

// The second player is below both limits, which hold for the world alone.
test.each([
  ['the world for diamonds', WORLD, {}, ChatChannel.TYPE_WORLD],
  ['the neighbours for nothing', SERVER, { level: 1, diamonds: 0 }, ChatChannel.TYPE_SERVER],
])('a player speaks to %s', (_whom, tab, player, channel) => {
  const { chat, tap, told, asked } = openChat(player);
  chat.tab_channel.selectedIndex = tab;
  chat.input_text.text = '你好';
  tap(chat.btn_send);
  expect([told, asked(), chat.input_text.text]).toEqual([[], [ChatSendRequest.of({ channel, text: '你好' })], '']);
});

test.each([
  [GANG, '请先加入一个宗门'],
  [PROVINCE, '请先在人物信息界面设置省份'],
])('tab %i stays closed to who does not belong there', (tab, reason) => {
  const { chat, tap, told } = openChat();
  tap(chat.tab_channel.tab(tab)!);
  // The bar has jumped back to the tab that was open.
  expect([chat.tab_channel.selectedIndex, told]).toEqual([SERVER, [reason]]);
});

// The invitation is the same in both rows; only the sender decides about the button.
test.each([
  ['a player', { playerCode: 'other', nickname: '甲' }, true],
  ['nobody', null, false],
])('an invitation from %s can be followed: %o, %s', (_who, source, joins) => {
  openChat();
  const { msg } = ChatNotification.of({ msg: { source, invite: { name: '青云', code: 'g' } } });
  const cell = new ChatCell();
  cell.show({ msg: msg!, channel: ChatChannel.TYPE_WORLD });
  expect(cell.btn_join.visible).toBe(joins);
});
