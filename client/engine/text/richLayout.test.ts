/*
 * Checks how markup becomes pieces and pieces become placed runs, without a stage or a real font.
 * A simple `measure` makes the widths countable by hand: at size 20 a Chinese letter takes 20 and
 * a Latin one 10. `linesOf` reads the lines back from the runs' places, while the later tests look
 * at the pieces or the coordinates themselves.
 */
import { expect, test } from 'vitest';
import type { TextStyle } from '../nodes/drawing';
import { parseMarkup } from './markup';
import { layoutPieces } from './richLayout';

const style: TextStyle = {
  font: '',
  fontSize: 20,
  color: '#000000',
  bold: false,
  stroke: 0,
  strokeColor: '',
  leading: 0,
  letterSpacing: 0,
};
// Chinese letters are as wide as they are high, others half of that.
const measure = (text: string, { fontSize }: TextStyle) =>
  [...text].reduce((width, letter) => width + (letter > '\u2e80' ? fontSize : fontSize / 2), 0);

const layout = (markup: string, width: number | null, align: 'left' | 'center' = 'left') =>
  layoutPieces(parseMarkup(markup, style, align), width, true, 5, measure, () => ({ width: 40, height: 40 }));

/** The text of each line, from the runs' places. */
function linesOf(markup: string, width: number): string[] {
  // Works for left alignment only: there each line begins at 0, so a run that is not further right
  // than the one before opens a new line. Empty lines have no runs and leave no trace in the
  // result.
  const lines: string[] = [];
  let before = { x: Number.POSITIVE_INFINITY };
  for (const run of layout(markup, width).runs) {
    if (run.x > before.x) lines.push(lines.pop() + run.text);
    else lines.push(run.text);
    before = run;
  }
  return lines;
}

// At 100 five Chinese letters fit. In the fourth case 六 may stand alone at the end of its piece,
// since 七 from the span follows on the same line at x 20.
test.each([
  ['一二三四五六七', 100, ['一二三四五', '六七']],
  ['一二三四五，六七', 100, ['一二三四', '五，六七']],
  ['一二三四五六。<br/>七', 100, ['一二三四', '五六。', '七']],
  ["一二三四五六<span style='color:#ff0000'>七</span>", 100, ['一二三四五', '六七']],
  ['一二三四（五六）', 100, ['一二三四', '（五六）']],
  ['get 10 gold coins', 80, ['get 10', 'gold', 'coins']],
  ['一二12345678901234', 100, ['一二', '1234567890', '1234']],
  ["一二三<span style='color:#ff0000'>四五六</span>七", 80, ['一二三四', '五六七']],
  ['一二三四<br/>五<Br/><br>六<br/>', 80, ['一二三四', '五', '六']],
  ['a\nb', 80, ['a', 'b']],
])('breaks %j at %d', (markup, width, lines) => {
  expect(linesOf(markup, width)).toEqual(lines);
});

// The inner span sets only colour and link; alignment, size and weight come from the outer one.
test('reads what a span says, and gives it back at its end', () => {
  const markup = `<span style='align:center;color:#ff0000;fontSize:30;font-weight:bold'>a<span style="color:#00ff00;" href='vip'>b</span></span>c`;
  const pieces = parseMarkup(markup, style, 'left');
  expect(pieces.map(({ text, align, href, style: s }) => [text, align, href, s.color, s.fontSize, s.bold])).toEqual([
    ['a', 'center', '', '#ff0000', 30, true],
    ['b', 'center', 'vip', '#00ff00', 30, true],
    ['c', 'left', '', '#000000', 20, false],
  ]);
});

// Entities are decoded in one pass, so `&amp;amp;` ends as `&amp;` and not as a bare ampersand.
// Pictures from foreign addresses leave no piece at all.
test.each([
  ['&lt;span&gt; &amp;amp; &quot;&apos;', '<span> &amp; "\''],
  ['1 < 2 <b>x</b> <script>y</script>', '1 < 2 <b>x</b> <script>y</script>'],
  ['<img src="https://x.y/z.png">a<img src=//x.y/z.png><img src="data:image/png,x"></img>', 'a'],
])('%j shows as %j', (markup, text) => {
  const pieces = parseMarkup(markup, style, 'left');
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  expect(pieces.every((piece) => piece.kind === 'text')).toBe(true);
});

test('letters of all sizes share a base, pictures stand in the middle, lines follow their alignment', () => {
  const { runs, width, height } = layout(
    "小<span style='fontSize:40'>大</span><img src='emoji/1.png' width=20 height='20'></img><br/><span style='align:center'>中</span>",
    200,
  );
  expect(runs.map((run) => [run.text || run.image, run.x, run.width])).toEqual([
    ['小', 0, 20],
    ['大', 20, 40],
    ['emoji/1.png', 60, 20],
    ['中', 90, 20],
  ]);
  // The line is 48 high by its largest letters, so the picture of 20 stands at (48 - 20) / 2 = 14.
  const [small, large, image, next] = runs.map((run) => run.y);
  expect(large).toBe(0);
  expect(small! - large!).toBeCloseTo(19.6);
  expect(image).toBe(14);
  expect(next).toBe(48 + 5);
  expect([width, height]).toEqual([80, 48 + 5 + 24]);
  // Without a width the longest line of 60 counts, so the single letter moves by (60 - 20) / 2.
  expect(layout('一<br/>一二三', null, 'center').runs[0]!.x).toBe(20);
});
