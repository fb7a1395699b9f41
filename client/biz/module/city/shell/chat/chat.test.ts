/*
 * Pins down how a typed text becomes what a bubble shows, by sending it through chatMarkup and
 * then through the engine's markup parser, and how ChatMgr stores and counts messages. The
 * counting test works on the shared chat lists and static counters, so its expected numbers build
 * on one another from top to bottom.
 */
import { expect, test } from 'vitest';
import { ChatChannel } from '../../../../../../protocol/enums/social';
import { ChatRecord } from '../../../../../../protocol/messages';
import { GameData } from '../../../../../core/state/GameData';
import { parseMarkup } from '../../../../../engine/text/markup';
import { ChatMgr } from './ChatMgr';
import { chatMarkup } from './chatMarkup';

const style = {
  font: '',
  fontSize: 20,
  color: '',
  bold: false,
  stroke: 0,
  strokeColor: '',
  leading: 0,
  letterSpacing: 0,
};
/** What the player sees: texts, and pictures in brackets. */
const seen = (text: string, source: object | null = {}) =>
  parseMarkup(chatMarkup({ text, source: source as never }, 1), style, 'left')
    .map((piece) => (piece.kind === 'image' ? `[${piece.text}]` : piece.text))
    .join('');

// In the third row #31 lies beyond the 30 pictures, so the token takes the 3 and leaves the 1 as
// text.
test.each([
  ['#1', '[emoji/1.png]'],
  ['#12好', '[emoji/12.png]好'],
  ['#30#31', '[emoji/30.png][emoji/3.png]1'],
  ['#0 #', '0 #'],
  ['#a##2', '#a#[emoji/2.png]'],
  ['<b>a</b> &lt; \'b\' "c"', '<b>a</b> &lt; \'b\' "c"'],
  [
    "<span style='fontSize:99'>x</span><img src='tx/1.png'/>",
    "<span style='fontSize:99'>x</span><img src='tx/1.png'/>",
  ],
  ['{"type":1,"name":"x"} %s $&', '{"type":1,"name":"x"} %s $&'],
])('a player who writes %s', (text, shown) => {
  expect(seen(text)).toBe(shown);
});

test('only the system itself may write markup', () => {
  const text = "<span style='color:#ff0000'>公告</span>";
  // Without a source the span is parsed as markup; with one it is escaped and shown letter by
  // letter.
  expect([seen(text, null), seen(text)]).toEqual(['公告', text]);
});

test('a channel keeps its last 49 messages; what is unread is counted up to 99 and forgotten with the player', () => {
  const say = (times: number, channel: number) => {
    for (let i = 0; i < times; i++) ChatMgr.readChat(ChatRecord.of({ text: `${i}` }), channel, true);
  };
  say(60, ChatChannel.TYPE_WORLD);
  say(39, ChatChannel.TYPE_SERVER);
  say(5, ChatChannel.TYPE_SYS);
  const { world } = GameData.gameData.chatList;
  // Of the texts 0 to 59 the first eleven are dropped, which leaves 11 to 59. Unread are 60 + 39 =
  // 99, as system messages add nothing.
  expect([world.length, world[0]!.msg.text, ChatMgr.getChatRedNumber()]).toEqual([49, '11', '99']);
  say(1, ChatChannel.TYPE_GANG);
  expect([ChatMgr.getChatRedNumber(), ChatMgr.getChatRedNumber(ChatChannel.TYPE_SERVER)]).toEqual(['99+', '39']);
  new ChatMgr().onDisable();
  expect([ChatMgr.getChatRedNumber(), ChatMgr.chatRedPoint.includes(true)]).toEqual(['0', false]);
});
