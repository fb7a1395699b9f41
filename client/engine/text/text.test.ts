/*
 * Runs the text nodes on a test stage and compares sizes, places and events with numbers that can
 * be worked out by hand. On that stage a Chinese letter is as wide as its font size and a line of
 * size 20 is 24 high. Each test starts its own stage first, since measuring goes through it.
 */
import { expect, test } from 'vitest';
import { loader } from '../loading/loader';
import { startTestStage } from '../recorder/testStage';
import { DigitClip } from './digitClip';
import { Label } from './label';
import { PlateLabel } from './plateLabel';
import { RichText } from './richText';
import { renewTexts, setDefaultFont } from './textNode';

test('a label is as large as its text unless a size was set', () => {
  startTestStage();
  const label = Object.assign(new Label(), { fontSize: 20, text: '一二三' });
  expect([label.width, label.height]).toEqual([60, 24]);
  label.text = '一\n二三四五';
  label.leading = 5;
  expect([label.width, label.height]).toEqual([80, 53]);
  // Only two letters fit in 50, which makes three lines and a height of 3 * 24 + 2 * 5 = 82. The
  // middle of 101 leaves 9.5 above, and each line follows 29 below the last.
  Object.assign(label, { width: 50, wordWrap: true, align: 'right', valign: 'middle', height: 101 });
  expect(label.drawing()!.lines).toEqual([
    { text: '一', x: 30, y: 9.5 },
    { text: '二三', x: 10, y: 38.5 },
    { text: '四五', x: 10, y: 67.5 },
  ]);
  label.text = 5 as never;
  expect(label.text).toBe('5');
  label.text = undefined as never;
  expect(label.drawing()).toBeNull();
});

// Nine letters fit in 180. A letter with only a closing mark behind it counts as alone too, so 影
// moves down with 吗？. The last case keeps its single letter, as that is a paragraph of its own.
test.each([
  ['打完这仗，去喝一杯！', ['打完这仗，', '去喝一杯！']],
  ['你看得清我的身影吗？', ['你看得清我的身', '影吗？']],
  ['好吧，你看清我的身影', ['好吧，你看清我的', '身影']],
  ['好，你看得清我的身影', ['好，你看得清我的', '身影']],
  ['一二三四五六七八九十百', ['一二三四五六七八九', '十百']],
  ['一二三四五六七八九\n十', ['一二三四五六七八九', '十']],
])('no character is left alone on the last line: %s', (text, lines) => {
  startTestStage();
  const label = Object.assign(new Label(), { fontSize: 20, width: 180, wordWrap: true, text });
  expect(label.drawing()!.lines.map((line) => line.text)).toEqual(lines);
});

test('a plate follows the text over it, and is gone without one', () => {
  startTestStage();
  const label = Object.assign(new PlateLabel(), { text: '一', fontSize: 20 });
  const [plate, lettering] = label.children;
  label.text = '一二三';
  // Three letters are 60 wide, and the plate adds 14 at both ends and 4 above and below: 88 by 32.
  expect([plate!.visible, plate!.x, plate!.width, plate!.height]).toEqual([true, -14, 88, 32]);
  expect(lettering!.drawing()).toMatchObject({ lines: [{ text: '一二三' }] });
  label.shades = { '#ff0000': '#ff8080' };
  for (const [color, shown] of Object.entries({ '#ff0000': '#ff8080', '#00ff00': '#00ff00' })) {
    label.color = color;
    expect(lettering!.drawing()).toMatchObject({ style: { color: shown } });
  }
  label.text = '';
  expect(plate!.visible).toBe(false);
});

test('texts are laid out again when their font comes', () => {
  const { recorder, stage, step } = startTestStage();
  const shown = stage.addChild(Object.assign(new Label(), { name: 'shown', text: '一二', fontSize: 20 }));
  const hidden = Object.assign(new Label(), { text: '一二', fontSize: 20 });
  expect([shown.width, hidden.width]).toEqual([40, 40]);
  step(20);
  recorder.clear();
  // New widths per letter stand for a font that has arrived: two letters now take 50, and 60 once
  // the default font is 'wide'.
  recorder.measure = (text, { font }) => text.length * (font === 'wide' ? 30 : 25);
  renewTexts();
  expect([shown.width, hidden.width]).toEqual([50, 50]);
  step(20);
  // The hidden label is on no stage, so it is measured anew but never reported as touched.
  expect(recorder.touched()).toEqual(['shown']);
  setDefaultFont('wide');
  expect([shown.width, hidden.width]).toEqual([60, 60]);
});

test('a tap on a link tells its address, one beside it does not', () => {
  const { stage } = startTestStage();
  const heard: unknown[] = [];
  const text = stage.addChild(Object.assign(new RichText(), { x: 100, y: 100, width: 200, fontSize: 20 }));
  text.on('link', heard, (href: string) => heard.push(href));
  text.innerHTML = "一二<span href='vip'>三四</span>五";
  expect([text.contextWidth, text.contextHeight]).toEqual([100, 24]);
  // The link covers 140 to 180 on the stage: the text starts at 100 and two letters of 20 come
  // before it. Only the second tap falls inside.
  stage.tap(110, 110);
  stage.tap(150, 110);
  stage.tap(190, 110);
  expect(heard).toEqual(['vip']);
});

test('digits come from the strip, other letters are written', () => {
  startTestStage();
  loader.put('num.atlas', { pages: ['num.png'], frames: { 'num.png': [0, 0, 0, 130, 40] } });
  // The strip gives 13 cells of 10, and '-' is the twelfth, hence 110. The letters take 57, so
  // they start at 43 and go on by 8; the blank adds 5 - 2, which puts 万 at 70.
  const digits = Object.assign(new DigitClip(), { skin: 'num.png', spaceX: -2, width: 100, align: 'right' });
  digits.value = '-12 万';
  const drawing = digits.drawing()!;
  expect(drawing.parts.map(({ region, matrix }) => [region![0], matrix[4]])).toEqual([
    [110, 43],
    [10, 51],
    [20, 59],
  ]);
  expect(drawing.texts!.map(({ text, x }) => [text, x])).toEqual([['万', 70]]);
});
