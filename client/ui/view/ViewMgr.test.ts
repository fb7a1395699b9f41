/*
 * Runs `ViewMgr` on a test stage and checks where dialogs are placed, which views are reused and
 * when closed ones are destroyed. Two helpers register throwaway classes: one without `initView`,
 * which must be made anew, and one with it, which can be filled again. Each test calls
 * `startTestViews` before it shows anything. Where delays matter, `step` passes those of
 * `ViewCache`: a check one second after a release and a clean-up two seconds after the last
 * closing.
 */
import { expect, test, vi } from 'vitest';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ResLoader } from '../../core/res/ResLoader';
import { dialogs } from '../../engine/dialogs/dialogs';
import { census } from '../../engine/nodes/census';
import { Node } from '../../engine/nodes/node';
import type { View } from '../../engine/nodes/view';
import { box, btn } from '../../engine/pages/elements';
import { DialogPage, Page } from '../../engine/pages/page';
import { timers } from '../../engine/time/timers';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { ZOrderLevel } from '../tables/ZOrderLevel';
import { gameview } from './gameview';
import { startTestViews } from './testView';
import { ViewMgr } from './ViewMgr';
import type { ViewOptions } from './ViewOptions';

const { TYPE_POPUP, TYPE_SHOW, TYPE_SHOW_TRUE } = UI_SHOW_TYPE;

const dialogPage = DialogPage('view/test/dialog', {}, box('panel', { width: 400, height: 300 }, btn('btn_close')));
const plainPage = Page('view/test/plain', {}, btn('btn_close'));

// A class remembers how it was first shown, so each test makes its own.
function dialogView(name: string, options: ViewOptions = {}) {
  @gameview(name, options)
  class TestDialog extends dialogPage {
    constructor() {
      super();
      // This timer and the listener below are not removed here, so a view that is not torn down
      // fully shows up in the counts of the test with ten rounds.
      timers.loop(100, this, this.tick);
      SystemEvents.on('tick', this, this.tick);
    }
    tick(): void {}
  }
  return TestDialog;
}
function keptView(name: string, options: ViewOptions = {}) {
  @gameview(name, { keepAfterClose: true, ...options })
  class KeptDialog extends dialogPage {
    readonly log: unknown[] = [];
    initView(...args: unknown[]): void {
      this.log.push(...args);
      // It is started again at each filling; the same caller and method must still leave one
      // timer, not several.
      timers.loop(100, this, this.tick);
    }
    override onOpened(): void {
      this.log.push('opened');
    }
    override onClosed(): void {
      this.log.push('closed');
    }
    tick(): void {}
  }
  return KeptDialog;
}
/**
 * The `!` only quiets the type: an unknown name, or a page already on the stage, still gives null.
 */
const show = (name: string, showType: UI_SHOW_TYPE = TYPE_POPUP, zorder: number = UI_ZORDER.ZORDER_1st_UI) =>
  ViewMgr.genViewSync(name, showType, zorder)!;
const open = () => dialogs.open().map(({ name, zOrder }) => `${name} ${zOrder}`);

test('dialogs stack by fives in the band of their level; root views take the place of all others', () => {
  startTestViews();
  for (const name of ['a', 'b', 'c', 'd', 'prompt']) dialogView(name);
  dialogView('info', { zorderLevel: ZOrderLevel.INFO });
  dialogView('root', { isRootView: true });
  show('a');
  show('b');
  show('c');
  show('info', TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI);
  show('d');
  show('prompt', TYPE_POPUP, UI_ZORDER.ZORDER_Prompt_UI);
  // `d` comes after `info` and still gets 16, since a dialog without a level stays in the lowest
  // band. `info` was asked for at another order but is moved to its band, while the prompt keeps
  // the order it was given.
  expect(open()).toEqual(['a 1', 'b 6', 'c 11', 'd 16', 'info 81', 'prompt 12000']);
  show('root');
  expect(open()).toEqual(['root 1']);
});

test('what a tap brings lies above all that lay there, but not above what has come since', () => {
  const { stage, step } = startTestViews();
  for (const name of ['page', 'late', 'answer']) dialogView(name);
  for (const name of ['first', 'second']) dialogView(name, { zorderLevel: ZOrderLevel.INFO });
  show('page');
  show('first');
  // Beside it, which closes it.
  stage.tap(1, 1);
  step(300);
  show('second');
  show('late');
  // `late` lands at 6, under `second`: the last touch saw only `page` and `first`, so `second`
  // does not lift it.
  expect(open()).toEqual(['page 1', 'late 6', 'second 81']);
  stage.tap(stage.width / 2, stage.height / 2);
  show('answer');
  // This touch saw `second` at 81, so `answer` goes five above it, though its own band would have
  // put it near `late`.
  expect(open().at(-1)).toBe('answer 86');
});

test('the first opener decides how a view is shown', () => {
  startTestViews();
  dialogView('soft');
  dialogView('main');
  const heard: string[] = [];
  SystemEvents.on(GameEvent.ROOT_VIEW_SHOW, heard, ({ view, show }: { view?: View; show: boolean }) =>
    heard.push(`${view?.name ?? 'all'} ${show}`),
  );
  show('soft', TYPE_SHOW);
  // `TYPE_SHOW` is turned into a modal pop-up when the class is first shown.
  expect(dialogs.top()!.modal).toBe(true);
  show('main', TYPE_SHOW_TRUE).close();
  show('soft');
  // Asked as a simple pop-up, it still closes the others.
  show('main');
  expect(open()).toEqual(['main 1']);
  dialogs.top()!.close();
  // Opening `main` closes all others first, which is told without a view as no root was open: "all
  // false", then "main true". Its own closing gives "main false". The second opening repeats the
  // three; `soft` adds none.
  expect(heard).toEqual(['all false', 'main true', 'main false', 'all false', 'main true', 'main false']);
});

test('a kept view is filled anew for each opening; without initView it is made anew', () => {
  const { open: openView } = startTestViews();
  const Kept = keptView('kept');
  const first = openView(Kept, 1, 2);
  first.close();
  expect(openView(Kept, 3)).toBe(first);
  // Once more while it is open.
  expect(openView(Kept, 4)).toBe(first);
  // The filling with 4 adds no second "opened", because the dialog was open already.
  expect(first.log).toEqual([1, 2, 'opened', 'closed', 3, 'opened', 4]);
  expect(timers.count(first)).toBe(1);

  const Plain = dialogView('plain', { keepAfterClose: true });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const old = openView(Plain);
  // Without `initView` the open instance is closed and destroyed, with one warning, before its
  // successor is made.
  expect(openView(Plain)).not.toBe(old);
  expect([old.destroyed, open()]).toEqual([true, ['kept 1', 'plain 6']]);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

test('two seconds after the last closing, those that closed first make room', () => {
  const { step } = startTestViews();
  const names = ['a', 'b', 'c', 'd', 'e', 'f'];
  for (const name of names) keptView(name, { res: [`${name}.png`] });
  const views = names.map((name) => show(name));
  const destroyed = () => views.filter((view) => view.destroyed).map(({ name }) => name);
  views[3]!.close();
  step(1500);
  views[1]!.close();
  // Now 3400 ms have passed since `d` closed, but only 1900 since `b` did. The later closing
  // started the two seconds afresh, so nothing is gone yet.
  step(1900);
  expect(destroyed()).toEqual([]);
  step(200);
  // Six instances are one more than `MAX_CACHED_VIEW`, so only the one closed longest ago goes;
  // `b` keeps its files.
  expect(destroyed()).toEqual(['d']);
  expect(['b', 'd'].map((name) => ResLoader.getResRefCount(`${name}.png`))).toEqual([1, 0]);
});

test('a view that is shown once is forgotten, unless it was opened anew meanwhile', () => {
  const { step } = startTestViews();
  dialogView('once', { showOnce: true });
  show('once').close();
  step(500);
  // The check on the first instance is due at 1000 ms. It must find the new instance in the record
  // and leave the record alone.
  const second = show('once');
  step(2000);
  expect(ViewMgr._viewInfo.get('once')!.instance).toBe(second);
  second.close();
  step(1100);
  expect(ViewMgr._viewInfo.has('once')).toBe(false);
});

test('closing all at once lets go of all of them, but not of one that is opened again at that moment', () => {
  const { step } = startTestViews();
  for (const name of ['a', 'b']) dialogView(name);
  keptView('main', { isRootView: true, keepAfterClose: false });
  show('a');
  show('b');
  dialogs.closeAll();
  // The records are updated later than the dialogs close, so this opening comes in between;
  // `closeAllInfos` must skip what the dialog layer holds again.
  const again = show('a');
  step(1500);
  expect([again.destroyed, open()]).toEqual([false, ['a 1']]);
  const main = show('main');
  show('b');
  // It stays open itself while it closes the others.
  show('main');
  step(1500);
  expect([main.destroyed, open(), ViewMgr.currCachedViewNum]).toEqual([false, ['main 1'], 1]);
});

test('ten times open and closed, a view leaves nothing behind', () => {
  const { open: openView, step } = startTestViews();
  const Kept = keptView('kept');
  const Plain = dialogView('plain', { res: ['plain.png'] });
  const rounds = () => {
    for (let round = 0; round < 10; round++) {
      openView(Plain).close('close');
      openView(Kept).close();
    }
    // Long enough for both the check on released views and the clean-up to run before counting.
    step(4000);
    return { ...census(), heard: SystemEvents.listeners().length };
  };
  // The first rounds fill the cache with what may rightly stay, so only growth in the second
  // rounds counts as a leak.
  const before = rounds();
  expect(rounds()).toEqual(before);
  expect(ViewMgr.currCachedViewNum).toBe(1);
});

test('pages lie on the stage, whatever they are asked for', () => {
  const { stage } = startTestViews();
  @gameview('page')
  class TestPage extends plainPage {}
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // A pop-up is asked for, but the class is no `Dialog`, so it is added to the stage with a
  // warning.
  const page = show('page');
  expect([page instanceof TestPage, page.parent, page.isOpend]).toEqual([true, stage, true]);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
  // The name is found on the stage, so nothing is made.
  expect(show('page')).toBeNull();
  page.close();
  expect([page.destroyed, ViewMgr.currCachedViewNum]).toEqual([true, 0]);
});

test('a part of another view lives as long as its owner shows it', () => {
  const { stage, step } = startTestViews();
  dialogView('part', { subView: true });
  const owner = stage.addChild(new Node());
  // `TYPE_NONE` creates the view without placing it; the owner has to add it.
  const part = show('part', UI_SHOW_TYPE.TYPE_NONE);
  expect(part.parent).toBeNull();
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  owner.addChild(part);
  part.removeSelf();
  step(500);
  owner.addChild(part);
  // The check after the removal finds the part open again and only puts itself off by another
  // second, for as long as the part is shown.
  step(3000);
  expect([part.destroyed, part.isOpend]).toEqual([false, true]);
  part.removeSelf();
  step(1100);
  expect([part.destroyed, ViewMgr.currCachedViewNum]).toEqual([true, 0]);
  warn.mockRestore();
});

test('a name that nobody has registered opens nothing, and the developer is told', () => {
  startTestViews();
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(show('NoSuchLayer')).toBeNull();
  // With no class registered, the name itself is passed on to `create`, which reports it and
  // stops.
  expect(error).toHaveBeenCalledWith('无此视图类的定义', 'NoSuchLayer');
  error.mockRestore();
});
