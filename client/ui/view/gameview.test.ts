/*
 * Checks what registering a view does to it: which taps close it, when a dark picture lies behind
 * it, what ends with it, and how a subclass is treated. Each test begins with `startTestViews`,
 * which sets up the stage and the view manager, and then registers classes of its own. Those shown
 * through `open` have finished opening when it returns; those added to the stage by hand announce
 * themselves through `added` and `removed`.
 */
import { expect, test } from 'vitest';
import { DataEvents } from '../../core/events/DataEvents';
import { SystemEvents } from '../../core/events/SystemEvents';
import { Node } from '../../engine/nodes/node';
import { Picture } from '../../engine/nodes/picture';
import { box, btn, img } from '../../engine/pages/elements';
import { DialogPage, Page } from '../../engine/pages/page';
import { timers } from '../../engine/time/timers';
import { gameview } from './gameview';
import { startTestViews } from './testView';
import type { ViewOptions } from './ViewOptions';

const dark = { skin: 'tongyong/heidi2.png', width: 640, height: 1136 };
const frame = () => box('frame', { x: 100, y: 100, width: 400, height: 300 });
const panel = (props = {}) => box('panel', { width: 600, height: 800, ...props }, frame());

/**
 * `panelOf` picks the only child in the first two, the picture's neighbour in `beside`, the
 * picture itself in `within` because it has children, and nothing in `loose`, where the dialog
 * stands in for the panel. In `anchored`, x becomes 320 - 0.5 * 600 = 20.
 */
const pages = {
  plain: DialogPage('view/test/plain', {}, panel()),
  anchored: DialogPage('view/test/anchored', {}, panel({ height: 0, x: 320, anchorX: 0.5 })),
  beside: DialogPage('view/test/beside', {}, img('dark', dark), panel()),
  within: DialogPage('view/test/within', {}, img('dark', dark, frame())),
  loose: DialogPage('view/test/loose', {}, frame(), btn('btn_close')),
};

test.each<[keyof typeof pages, ViewOptions, string]>([
  ['plain', {}, 'outside'],
  ['plain', { modalClose: false }, ''],
  ['plain', { rootThrough: true }, 'panel outside'],
  ['anchored', {}, 'outside'],
  ['beside', {}, 'outside'],
  ['beside', { manualModal: true }, 'outside'],
  ['within', {}, 'panel outside'],
  ['loose', {}, 'panel outside'],
])('what is visible of a dialog takes taps, and those beside it close it: %s %o', (page, options, closing) => {
  const { stage, open } = startTestViews();
  @gameview('TestLayer', options)
  class TestLayer extends (pages[page] as typeof pages.plain) {}
  const closed = Object.entries({ frame: [300, 350], panel: [300, 900], outside: [10, 1100] }).filter(([, [x, y]]) => {
    const view = open(TestLayer);
    const backdrop = view.childAt(0)!;
    expect(backdrop instanceof Picture).toBe(page === 'within' || options.manualModal === true);
    stage.tap(x!, y!);
    // Read before `close`, which destroys the view too and would make every place count as
    // closing.
    const { destroyed } = view;
    view.close();
    return destroyed;
  });
  expect(closed.map(([place]) => place).join(' ')).toBe(closing);
});

// A darkness of 3 is cut to 1, while 0 means no picture, just like false. The content is only 100
// by 100, so the tap meets nothing but the picture, whose click closes the page.
test.each([
  [undefined, 0.7],
  [0.9, 0.9],
  [3, 1],
  [0, null],
  [false, null],
])('behind a page with modal %s lies a picture of darkness %s', (modal, alpha) => {
  const { stage } = startTestViews();
  @gameview('TestPage', { modal, modalClose: true })
  class TestPage extends Page('view/test/page', {}, box('content', { width: 100, height: 100 })) {}
  const page = stage.addChild(new TestPage());
  const backdrop = page.childAt(0)!;
  expect(backdrop instanceof Picture ? backdrop.alpha : null).toBe(alpha);
  stage.tap(600, 1100);
  expect(page.destroyed).toBe(alpha !== null);
});

test('what a view registers with itself ends when it closes, however it does', () => {
  const { stage } = startTestViews();
  const log: string[] = [];
  @gameview('TestPart', { subView: true, keepAfterClose: true })
  class TestPart extends pages.loose {
    override onOpened(): void {
      log.push('opened');
      timers.loop(10, this, this.tick);
      SystemEvents.on('tick', this, this.tick);
      DataEvents.on('tick', this, this.tick);
    }
    override onClosed(): void {
      log.push('closed');
    }
    tick(): void {
      log.push('tick');
    }
  }
  // The same part is used in each round, so `destroy` has to come last; `keepAfterClose` keeps the
  // part alive through the other two.
  const ways: ((part: TestPart) => void)[] = [
    (part) => part.close(),
    (part) => part.removeSelf(),
    (part) => part.destroy(),
  ];
  const part = new TestPart();
  for (const leave of ways) {
    stage.addChild(new Node()).addChild(part);
    expect([part.isOpend, log.splice(0)]).toEqual([true, ['opened']]);
    leave(part);
    // Destroying calls `onClosed` directly even if removal has already done so, yet the view's own
    // hook may log just once for each showing.
    expect([part.isOpend, timers.count(part), log.splice(0)]).toEqual([false, 0, ['closed']]);
    SystemEvents.event('tick');
    DataEvents.emit('tick');
    expect(log).toEqual([]);
  }
});

test('a class that extends a registered view is treated once, and only if it is registered itself', () => {
  const { stage, open } = startTestViews();
  let opened = 0;
  @gameview('BaseFight', { modalClose: false })
  class BaseFight extends pages.plain {
    override onOpened(): void {
      opened++;
    }
  }
  class Unnamed extends BaseFight {}
  @gameview('TowerFight')
  class TowerFight extends BaseFight {}
  open(BaseFight);
  // Undefined, not false: `new.target` is `Unnamed`, so the registered constructor returns before
  // `addLife`.
  expect(new Unnamed().isOpend).toBeUndefined();
  opened = 0;
  const view = open(TowerFight);
  expect([opened, view.name, view.isOpend]).toEqual([1, 'TowerFight', true]);
  // `BaseFight` would ignore this tap, but options are not inherited: without `modalClose` of its
  // own, `TowerFight` gets the default for dialogs, true.
  stage.tap(10, 10);
  expect(view.isOpend).toBe(false);
});
