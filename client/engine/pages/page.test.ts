/*
 * Builds pages from descriptions and checks that fields, scripts, lists, nested pages and time
 * lines come out joined. The two page classes below serve all the cases; each case makes its own
 * instance, and adds it to the stage where scripts must awake or time must pass. The last case
 * sends the same descriptions through JSON and builds from the loaded copy.
 */
import { expect, test } from 'vitest';
import { classes } from '../base/classes';
import { Dialog } from '../dialogs/dialog';
import type { Node } from '../nodes/node';
import { Script } from '../nodes/script';
import { startTestStage } from '../recorder/testStage';
import { box, btn, img, lab } from './elements';
import { cell, DialogPage, list, nested, Page, ref, timeLine } from './page';
import { pageClass } from './pageClass';
import { loadedPage, putPages } from './pages';

/**
 * Records the names of what it was given. Awake comes only on the stage, after `fill` has set the
 * properties, so `seen` shows whether the references were resolved in time.
 */
class Follow extends Script {
  speed = 1;
  target: Node | null = null;
  others: (Node | Script)[] = [];
  seen: string[] = [];
  override onAwake(): void {
    this.seen = [this.target, ...this.others].map((one) => (one instanceof Script ? 'script' : (one?.name ?? '')));
  }
}
// Pages find a script by this path while they are built, so it must be registered before the first
// instance.
classes.add('test/Follow', Follow);

const UI_badge = Page('view/test/UI_badge', { width: 40, height: 30 }, lab('lab_count', { text: '3' }));
/**
 * The script in `ui_badge` names `img_late`, which is created after it; this works because
 * properties are set once the whole tree stands.
 */
const UI_mail = DialogPage(
  'view/test/UI_mail',
  { width: 640, height: 900 },
  box(
    '',
    { width: 600, height: 800, scripts: [['test/Follow', { speed: 3, target: ref('btn_close') }]] },
    btn('btn_close', { label: '关闭' }, img('img_red', { visible: false })),
  ),
  nested('ui_badge', UI_badge, { x: 20, scripts: [['test/Follow', { others: [ref('img_late', 'test/Follow')] }]] }),
  img('img_late', { name: 'late', scripts: [['test/Follow']] }),
  list('list_mail', { width: 500, height: 300 }, cell({ width: 500, height: 100 }, lab('lab_title'))),
  timeLine('ani1', [{ node: 'btn_close', at: 100, values: { x: 50 } }]),
);

test('a view has the nodes of its page as fields, and the types know them', () => {
  startTestStage();
  class MailLayer extends UI_mail {
    /**
     * Field initialisers run right after the parent constructor, so the nodes must exist by then.
     */
    title = this.btn_close.label;
  }
  const view = new MailLayer();
  expect(view.title).toBe('关闭');
  expect(view.ui_badge.lab_count.text).toBe('3');
  // The badge's own page gives the width 40, then the outer element adds x 20 without touching it.
  expect([view.ui_badge.x, view.ui_badge.width]).toEqual([20, 40]);
  // The field keeps the element's name, while the `name` property changes only the node's.
  expect([view.btn_close.name, view.img_late.name]).toEqual(['btn_close', 'late']);
  const red: Node = view.img_red;
  expect(red.parent).toBe(view.btn_close);
  // @ts-expect-error a misspelt name
  expect(view.btn_clsoe).toBeUndefined();
  // @ts-expect-error a node of a cell
  expect(view.lab_title).toBeUndefined();
  view.list_mail.onRender(view, (one) => one.lab_title.text).array = [1];
  expect(view.list_mail.cells[0]!.lab_title.name).toBe('lab_title');
});

test('scripts know the nodes and scripts that the page names, wherever they lie', () => {
  const { stage } = startTestStage();
  const view = stage.addChild(new UI_mail());
  const follow = view.btn_close.parent!.script(Follow)!;
  expect([follow.speed, follow.seen]).toEqual([3, ['btn_close']]);
  // The empty string stands for the target, which this page leaves null.
  expect(view.ui_badge.script(Follow)!.seen).toEqual(['', 'script']);
});

test('a time line ends with its page', () => {
  const { stage, step } = startTestStage();
  const view = stage.addChild(new UI_mail());
  view.ani1.play(0, true);
  step(50);
  // Halfway to the key at 100 ms, x is half of 50.
  expect(view.btn_close.x).toBeCloseTo(25);
  view.destroy();
  expect(view.ani1.isPlaying).toBe(false);
});

test('a loop on a hidden page moves nothing, and is where it should be as soon as that is shown', () => {
  const { stage, step } = startTestStage();
  const view = stage.addChild(new UI_mail());
  view.ani1.play(0, true);
  stage.visible = false;
  step(50);
  expect(view.btn_close.x).toBe(0);
  stage.visible = true;
  step(25);
  // The hidden 50 ms count too: 75 of 100 ms gives 37.5.
  expect(view.btn_close.x).toBeCloseTo(37.5);
});

test('the same page comes out of the description file, with and without "view/" in front', () => {
  startTestStage();
  // JSON would drop a class, so the nested page is written as its path and looked up among the
  // loaded pages when built.
  const plain = (_key: string, value: unknown) => (value === UI_badge ? UI_badge.pagePath : value);
  const file = { 'view/test/UI_badge': UI_badge.description, 'test/UI_mail': UI_mail.description };
  putPages(JSON.parse(JSON.stringify(file, plain)));
  const Loaded = pageClass<InstanceType<typeof UI_mail>>('view/test/UI_mail', Dialog);
  expect(new Loaded().ui_badge.lab_count.text).toBe('3');
  expect(loadedPage('test/UI_badge')).toBeDefined();
  expect(() => new (pageClass('view/test/UI_other', Dialog))()).toThrow('view/test/UI_other is not loaded');
});
