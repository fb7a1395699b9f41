/*
 * Checks opening views through ServiceHub.ui: by name, by request and by event, at once or after
 * files have loaded. Each test registers small view classes that record their arguments, and where
 * files matter it replaces the loader's fetcher to decide when, or whether, they come.
 * Confirmations and the compile-time typing of view names are covered as well.
 */
import { beforeEach, expect, expectTypeOf, test, vi } from 'vitest';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { loader } from '../../engine/loading/loader';
import { Node } from '../../engine/nodes/node';
import type { View } from '../../engine/nodes/view';
import { box } from '../../engine/pages/elements';
import { DialogPage } from '../../engine/pages/page';
import type { LevelUpLayer } from '../popups/player/LevelUpLayer';
import { UIName } from '../tables/UIName';
import { gameview } from '../view/gameview';
import { startTestViews, type TestViews } from '../view/testView';
import { UIMgr } from './UIMgr';

const page = DialogPage('view/test/page', {}, box('panel', { width: 400, height: 400 }));
let views: TestViews;

beforeEach(() => {
  views = startTestViews();
  // Adding the script is what sets UIMgr up; the tests then reach it as ServiceHub.ui.
  views.stage.addChild(new Node()).addScript(UIMgr);
});

/**
 * Makes a view class and registers it under the name by which showView looks it up. With `res` it
 * opens only after those files have loaded, and showView gives a promise; without, it opens within
 * the call.
 */
function viewClass(name: string, res?: readonly string[], isRootView = false) {
  @gameview(name, { res, showAfterLoaded: true, isRootView })
  class TestView extends page {
    readonly got: unknown[];
    constructor(...args: unknown[]) {
      super();
      this.got = args;
    }
    /**
     * The target for `afterOpen`: its entry in `got` comes after the constructor's arguments,
     * which shows the order of the two.
     */
    choose(tab: number): void {
      this.got.push(`tab ${tab}`);
    }
  }
  return TestView;
}

test('views open by name with their arguments, as a request, or by an event', () => {
  viewClass('TestView');
  const { ui } = ServiceHub;
  expect(ui.showView('TestView', 1, 0)).toMatchObject({ got: [1, 0] });
  expect(ui.isViewShowed('TestView')).toBeDefined();
  vi.spyOn(console, 'warn').mockReturnValue();
  // Frozen, so that any attempt to write to the caller's request would throw here.
  const request = Object.freeze({ view: 'TestView', args: [3], afterOpen: { func: 'choose', args: [2] } });
  expect(ui.showView(request)).toMatchObject({ got: [3, 'tab 2'] });
  // A lone 0 is expected to reach the view as no argument at all, whereas the 0 in `1, 0` above
  // was kept.
  expect(ui.showView('TestView', 0)).toMatchObject({ got: [] });
  SystemEvents.event(GameEvent.OPEN_FUNC, { name: 'TestView', args: ['event'] });
  expect(ui.isViewShowed('TestView')).toMatchObject({ got: ['event'] });
  // The text after the colon is the name of the function, which the tip then puts into its
  // sentence.
  SystemEvents.event(GameEvent.OPEN_FUNC, { view: 'noopen:仙灵' });
  expect(layerIsInStage('TipLayer')!.lab_tip.text).toBe('仙灵功能尚未开启');
});

test('a view that waits for its files opens when they have come, and not at all without them', async () => {
  viewClass('TestView', ['res/needed.json']);
  let come = true;
  loader.fetcher = async () => {
    if (!come) throw new Error('404');
    return new TextEncoder().encode('{}').buffer as ArrayBuffer;
  };
  const opening = ServiceHub.ui.showView('TestView');
  // The files are still on their way, so nothing may be on the stage yet.
  expect(ServiceHub.ui.isViewShowed('TestView')).toBeUndefined();
  expect(await opening).toBe(ServiceHub.ui.isViewShowed('TestView'));

  // Another path than before, so that the file loaded above cannot serve for it.
  viewClass('OtherView', ['res/missing.json']);
  come = false;
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // A failed load does not reject: the caller gets null, and the error is logged once.
  expect(await ServiceHub.ui.showView('OtherView')).toBeNull();
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

// Each row holds what the player does during loading, whether the view may still open after that,
// and the deed itself, which receives the view that was open when the request was made.
test.each<[string, boolean, (opener: View | null) => void]>([
  ['stays', true, () => {}],
  ['reads a message', true, () => void ServiceHub.ui.showView('NoteView')],
  ['closes the view that asked', false, (opener) => opener!.close()],
  ['goes to another area', false, () => void ServiceHub.ui.showView('AreaView')],
  ['leaves the game', false, () => Object.assign(GameData, { gameLayer: null })],
])('a view whose files come late opens if the player, meanwhile, %s: %s', async (_deed, opens, act) => {
  // Stands for being in the game; the last row takes it away again.
  Object.assign(GameData, { gameLayer: { isWarLayer: false, visible: true } });
  viewClass('TestView', ['res/late.json']);
  viewClass('OtherView');
  viewClass('NoteView');
  // Differs from NoteView only in being a root view. That makes opening it a move to another area,
  // while reading a note leaves the player where he was.
  viewClass('AreaView', undefined, true);
  let come = () => {};
  // Holds back every fetch until `come` is called, so that the deed surely falls between the
  // request and the arrival of the files.
  const late = new Promise<void>((done) => (come = done));
  loader.fetcher = async () => {
    await late;
    return new TextEncoder().encode('{}').buffer as ArrayBuffer;
  };
  const opener = ServiceHub.ui.showView('OtherView') as View;
  const opening = ServiceHub.ui.showView('TestView');
  // openFunc begins with an await on whereabouts. This lets it move on before the player does
  // anything.
  await Promise.resolve();
  act(opener);
  come();
  // Null is the answer for a view that was not opened, so the promise settles in every row.
  expect((await opening) !== null).toBe(opens);
});

test('a confirmation has one button for each entry', () => {
  const heard: unknown[] = [];
  const hear = (...args: unknown[]) => heard.push(args);
  ServiceHub.ui.showConfirm('继续？', [
    { label: '再来', func: hear, args: [1] },
    { label: '不了', func: hear, args: [2] },
  ]);
  views.step(300);
  const board = layerIsInStage('PromptBoardLayer')!;
  // The first entry goes to btn_ok, the second to btn_no.
  expect([board.btn_ok.label, board.btn_no.label]).toEqual(['再来', '不了']);
  views.tap(board.btn_no);
  // Only the tapped entry's function has run, once and with that entry's own arguments.
  expect(heard).toEqual([[2]]);
});

test('the compiler knows a view by its name', () => {
  expectTypeOf(layerIsInStage(UIName.UI_Name_LevelUp)).toEqualTypeOf<LevelUpLayer | undefined>();
  // Never called, only compiled. If one of these calls became valid, its directive would have
  // nothing to expect and would itself be reported as an error.
  const wrong = () => {
    // @ts-expect-error: one level is missing
    ServiceHub.ui.showView(UIName.UI_Name_LevelUp, [1]);
    // @ts-expect-error: both are
    ServiceHub.ui.showView({ name: UIName.UI_Name_LevelUp, zorder: 1 });
    // @ts-expect-error: there is no such view
    ServiceHub.ui.showView('LevelDownLayer');
  };
  expectTypeOf(wrong).toBeFunction();
});

/**
 * Adds the test views to the table of known names, without which the calls above would not
 * compile. The names exist for the type checker only; viewClass does the registering at run time.
 */
declare module '../../core/hub/views' {
  interface Views {
    TestView: ReturnType<typeof viewClass>;
    OtherView: ReturnType<typeof viewClass>;
    AreaView: ReturnType<typeof viewClass>;
    NoteView: ReturnType<typeof viewClass>;
  }
}
