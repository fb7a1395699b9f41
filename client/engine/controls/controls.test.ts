/*
 * Runs the controls on a test stage, through taps and pointer moves at stage points or through
 * their properties. Each test opens a fresh stage with one page that holds the controls, so no
 * state carries over. Expected numbers follow from the places and sizes given in that page.
 */
import { expect, test } from 'vitest';
import { loader } from '../loading/loader';
import { Node } from '../nodes/node';
import { bar, btn, check, combo, img, input, lab, radio, slider, tab, tabs } from '../pages/elements';
import { Page } from '../pages/page';
import { startTestStage } from '../recorder/testStage';
import { useTextField } from './textField';

const UI_controls = Page(
  'view/test/UI_controls',
  { width: 640, height: 1136 },
  btn('btn_own', { label: '好', width: 100, height: 50 }),
  btn('btn_child', { width: 100, height: 50, label: '走' }, lab('lab_text', { centerX: 0, fontSize: 30 })),
  check('check_agree', { y: 100, width: 50, height: 50 }),
  radio('radio_one', { y: 200, width: 50, height: 50 }),
  tabs(
    'tab_list',
    { y: 300, space: 10, selectedIndex: 1 },
    tab('', { label: '一', width: 100, height: 60 }),
    tab('', { label: '二', width: 100, height: 60 }, img('', { name: 'img_red', width: 20, height: 20 })),
    tab('', { label: '三', width: 100, height: 60 }),
  ),
  bar('prg_exp', { y: 400, width: 200, height: 20 }),
  slider('slider_count', { y: 500, width: 200, height: 40, min: 1, max: 11 }),
  combo('comboBox_item', { y: 600, width: 200, height: 50, labels: '金币,元宝,经验' }),
  input('edit_name', { y: 700, width: 200, height: 40, prompt: '请输入', maxChars: 4 }),
);
function open() {
  const tools = startTestStage();
  return { ...tools, view: tools.stage.addChild(new UI_controls()) };
}

test('a button shows its word on its own label or on the child "lab_text"', () => {
  const { view } = open();
  expect(view.btn_own.text.x).toBe((100 - view.btn_own.text.width) / 2);
  // One child means that no second label was made beside the one from the page.
  expect([view.btn_child.text, view.btn_child.children.length]).toEqual([view.lab_text, 1]);
  expect(view.lab_text.text).toBe('走');
});

test('a selected button shows its other picture and colour, and keeps its skin', () => {
  const { view } = open();
  loader.put('ui.atlas', { pages: ['ui.png'], frames: { off: [0, 0, 0, 9, 9], on: [0, 9, 0, 9, 9] } });
  Object.assign(view.btn_own, { skin: 'off', selectedSkin: 'on', labelColors: '#111111,#eeeeee', selected: true });
  expect([view.btn_own.drawing(), view.btn_own.text.color]).toMatchObject([{ skin: 'on' }, '#eeeeee']);
  expect(view.btn_own.skin).toBe('off');
  view.btn_own.selected = false;
  expect([view.btn_own.drawing(), view.btn_own.text.color]).toMatchObject([{ skin: 'off' }, '#111111']);
});

test('a tap switches a check box and may be refused; a radio stays selected', () => {
  const { view, tap } = open();
  let changes = 0;
  const refuse = () => {
    changes++;
    // Setting it from code raises no event of its own, so the count stays at one.
    view.check_agree.selected = false;
  };
  view.check_agree.on('change', view, refuse);
  tap(view.check_agree);
  expect([view.check_agree.selected, changes]).toEqual([false, 1]);
  tap(view.radio_one);
  tap(view.radio_one);
  expect(view.radio_one.selected).toBe(true);
});

test('tabs tell of a change only, and a refused one can be set back', () => {
  const { view, tap } = open();
  const { tab_list } = view;
  const seen: number[] = [];
  tab_list.on('change', view, (index: number) => {
    seen.push(index);
    // The refusal itself is told as well: tapping tab 0 gives 0 and then 2.
    if (index === 0) tab_list.selectedIndex = 2;
  });
  // A picture inside tab 1 is hit, and that tab is selected from the start, so nothing is told.
  tap(tab_list.tab(1)!.find('img_red')!);
  tap(tab_list.tab(2)!);
  tap(tab_list.tab(0)!);
  expect(seen).toEqual([2, 0, 2]);
  expect([0, 1, 2].map((index) => tab_list.tab(index)!.selected)).toEqual([false, false, true]);
  tab_list.tab(0)!.visible = false;
  // The hidden tab takes up no room: tab 1 moves to 0, and 100 of width plus 10 of space put tab 2
  // at 110.
  expect(tab_list.tab(2)!.x).toBe(110);
});

// 0 / 0 is NaN, which has to read as an empty bar, and 7 is cut to a full one.
test.each([
  [0.5, 0.5],
  [0 / 0, 0],
  [7, 1],
])('a bar set to %s shows %s', (value, shown) => {
  const { view } = open();
  view.prg_exp.value = value;
  expect(view.prg_exp.value).toBe(shown);
});

test('a slider follows the finger in steps', () => {
  const { view, stage } = open();
  const seen: number[] = [];
  view.slider_count.on('change', view, (value: number) => seen.push(value));
  // Ten steps share 200 points, 20 each: 105 is 5.25 steps and gives 6, 112 is 5.6 and gives 7,
  // and 300 is held at 11 though the finger has left the slider.
  stage.pointer('down', 105, 520);
  stage.pointer('move', 112, 520);
  stage.pointer('move', 300, 900);
  stage.pointer('up', 300, 900);
  expect(seen).toEqual([6, 7, 11]);
});

test('a combo box opens its words and closes after any tap', () => {
  const { view, tap, stage, step } = open();
  const { comboBox_item } = view;
  tap(comboBox_item);
  step(16);
  // The box ends at 650 and its rows are 50 high, so 725 falls on the second word.
  stage.tap(100, 725);
  expect([comboBox_item.selectedLabel, stage.children.length]).toEqual(['元宝', 1]);
  tap(comboBox_item);
  stage.tap(600, 20);
  expect([comboBox_item.selectedIndex, stage.children.length]).toEqual([1, 1]);
});

test('an input is typed into while it has the focus and nothing covers it', () => {
  const { view, tap, stage, step } = open();
  const { edit_name } = view;
  const page: string[] = [];
  const note = (what: string) => () => page.push(what);
  // Takes the place of the real text field and notes what the input asks of it, in order.
  useTextField({
    open: note('open'),
    follow() {},
    write: (text) => page.push(text),
    select() {},
    close: note('close'),
  });
  const events: string[] = [];
  for (const event of ['change', 'blur']) edit_name.on(event, events, () => events.push(event));
  expect(edit_name.drawing()?.lines[0]?.text).toBe('请输入');
  tap(edit_name);
  expect(edit_name.type('一二三四五')).toBe('一二三四');
  edit_name.text = '五';
  step(32);
  // What was typed is not written back to the field, but text set by code is.
  expect(page).toEqual(['open', '五']);
  // A node over the whole stage that takes the pointer counts as a cover and ends the focus at the
  // next update.
  const later = stage.addChild(new Node());
  later.setSize(640, 1136);
  later.mouseEnabled = true;
  step(16);
  expect([edit_name.focus, page.at(-1), events]).toEqual([false, 'close', ['change', 'blur']]);
  edit_name.kind = 'number';
  expect(edit_name.type('1a2 3')).toBe('123');
});
