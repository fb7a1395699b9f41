/*
 * Follows questions from opening to answer: the forms a callback may have, one board replacing
 * another, silenced keys and links in the text. Most callbacks are the method of one shared owner
 * that records its arguments. Reading that record empties it, so the order of the reads matters.
 */
import { expect, test } from 'vitest';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { Handler } from '../../engine/base/handler';
import { Node } from '../../engine/nodes/node';
import { startTestViews } from '../view/testView';
import { LoginPromptMgr } from './LoginPromptMgr';
import { PromptBoardLayer } from './PromptBoardLayer';
import { showPromptBoard } from './showPromptBoard';

const shown = () => layerIsInStage('PromptBoardLayer');
const owner = {
  heard: [] as unknown[],
  // Writes through `this`, so a callback that runs on anything but the owner fails here instead of
  // being counted.
  hear(...args: unknown[]) {
    this.heard.push(args);
  },
};
const heard = () => owner.heard.splice(0);

test('each button runs its callback in any of its forms, then the board closes', () => {
  const { tap, step, stage } = startTestViews();
  const ask = (count: number, thisObj?: unknown, callbacks?: Parameters<typeof showPromptBoard>[3]) => {
    const board = showPromptBoard('是否继续？', count, thisObj, callbacks)!;
    step(300);
    return board;
  };
  tap(ask(2, owner, [owner.hear, null]).btn_ok);
  expect([heard(), shown()]).toEqual([[[]], undefined]);
  step(300);
  tap(ask(2, undefined, [null, { func: owner.hear, thisObj: owner, args: [1, 2] }]).btn_no);
  expect([heard(), shown()]).toEqual([[[1, 2]], undefined]);
  step(300);
  const board = ask(1, undefined, [new Handler(owner, owner.hear, [3])]);
  expect([board.btn_no.visible, board.btn_ok.x, board.btn_ok.label]).toEqual([false, 320, '确定']);
  stage.tap(10, 10);
  expect(shown()).toBe(board);
  tap(board.btn_ok);
  expect([heard(), shown()]).toEqual([[[3]], undefined]);
  step(300);
  tap(ask(1).btn_ok);
  expect(shown()).toBeUndefined();
});

test('a newer board takes the place of an older one, also from within its callback', () => {
  const { tap, step } = startTestViews();
  const first = showPromptBoard('一', 2, owner, [owner.hear, owner.hear])!;
  // The callback opens a third board while the second is being answered. That closes the second,
  // whose own close still follows, and the third must survive it.
  const second = showPromptBoard('二', 1, null, [() => showPromptBoard('三', 1)])!;
  // Being replaced is no answer, so neither callback of the first board has run.
  expect([first.destroyed, heard()]).toEqual([true, []]);
  step(300);
  tap(second.btn_ok);
  expect([second.destroyed, shown()?.html_desc.innerHTML]).toEqual([true, '三']);
});

test('a ticked question is not asked again until the next login', () => {
  const { stage, tap, step } = startTestViews();
  const root = stage.addChild(new Node());
  root.addScript(LoginPromptMgr);
  const ask = (key?: string) => {
    const board = showPromptBoard('抽取？', 2, owner, [owner.hear, null], [], null, key);
    step(300);
    return board;
  };
  expect(ask()!.chk_Onekey.visible).toBe(false);
  const board = ask('draw')!;
  tap(board.chk_Onekey);
  tap(board.btn_no);
  // Evaluated from left to right: the second button ran nothing, the silenced question gives no
  // board, and its first callback has then run once without arguments.
  expect([heard(), ask('draw'), heard()]).toEqual([[], undefined, [[]]]);
  expect(ask('other')).toBeInstanceOf(PromptBoardLayer);
  // Switching the manager's node off and on makes it forget the silenced keys.
  root.active = false;
  root.active = true;
  expect(ask('draw')).toBeInstanceOf(PromptBoardLayer);
});

test('a link in the text goes to its handler; long texts stay within the board', () => {
  const { stage, step } = startTestViews();
  const link = "<span href='agreement'>用户协议</span>";
  const board = showPromptBoard(link, 2, null, [], [], { func: owner.hear, thisObj: owner, args: ['go'] })!;
  step(300);
  const { html_desc: text, img_inner_frame: frame, box_board, btn_ok } = board;
  const { x, y } = text.toStage(10, 10);
  stage.tap(x, y);
  // The handler's own arguments come before the target of the link.
  expect([heard(), shown()]).toEqual([[['go', 'agreement']], undefined]);

  const long = showPromptBoard('修士'.repeat(200), 2)!;
  expect(long.html_desc.contextHeight).toBeGreaterThan(300);
  expect(long.btn_ok.y).toBeGreaterThan(long.img_inner_frame.y + long.img_inner_frame.height);
  // The short text leaves the frame at its least height of 128, which is enough for a text up to
  // 80 high with 24 above and below.
  expect([frame.height, box_board.height > btn_ok.y]).toEqual([128, true]);
});
