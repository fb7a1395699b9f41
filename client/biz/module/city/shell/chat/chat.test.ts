import { expect, test } from 'vitest';
import { parseMarkup } from '../../../../../engine/markup';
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
  expect([seen(text, null), seen(text)]).toEqual(['公告', text]);
});
