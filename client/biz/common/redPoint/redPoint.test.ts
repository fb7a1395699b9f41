/*
 * Runs the badge tree and the badge scripts on a test stage. Changes made through RedPointMgr or
 * the red tips show only after the stage has stepped, because nodes put off their sums and
 * drawing; hence the step before nearly every check. The first two tests cover the tree, the last
 * one the badges that look at tips or at other buttons.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { GameConfig } from '../../../core/config/GameConfig';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { GameData } from '../../../core/state/GameData';
import { Node } from '../../../engine/nodes/node';
import { startTestStage, type TestStage } from '../../../engine/recorder/testStage';
import { RedPointCtrl } from '../component/RedPointCtrl';
import { RedPointMgr } from './RedPointMgr';

let all: TestStage;
beforeEach(() => {
  all = startTestStage();
});

/** A button of a page with its badge. */
function button(rule: Partial<RedPointCtrl>, parent: Node = all.stage): Node {
  // The child is named img_red because isLit looks for that name.
  const node = new Node();
  node.addChild(Object.assign(new Node(), { name: 'img_red' }));
  node.addScript(RedPointCtrl, rule);
  return parent.addChild(node);
}
const isLit = (node: Node) => node.find('img_red')!.visible;
function flag(badge: keyof typeof RedPointId, on: boolean): void {
  // The tip has to be stored before the event, since the event carries no data and listeners can
  // only read the stored tips.
  GameData.redTips[RedPointId[badge]] = on;
  DataEvents.emit(GameEvent.Event_RED_TIP);
}

test('a leaf lights every badge above it, once, and no other', () => {
  const [leaf, middle, root, other] = ['main.arena.city', 'main.arena', 'main', 'main.war'].map((path) =>
    button({ flag: path }),
  ) as [Node, Node, Node, Node];
  const told = vi.fn();
  root.on(GameEvent.REDPOINT_CHANGED, told, told);
  all.step(17);
  RedPointMgr.setRedPointCount('main.arena.city', true);
  RedPointMgr.setRedPointCount('main.task.city', 2);
  all.step(17);
  expect([leaf, middle, root, other].map(isLit)).toEqual([true, true, true, false]);
  // The root adds 1 from the city leaf, set with true, and 2 from the task leaf. Both changes fall
  // into one step, so the listener hears of them once.
  expect([RedPointMgr.getRedPointCount('main'), told.mock.calls]).toEqual([3, [[{ isShow: true }]]]);

  all.recorder.clear();
  // The same number again ends in the node's early return, so nothing is scheduled or drawn.
  RedPointMgr.setRedPointCount('main.task.city', 2);
  all.step(17);
  expect(all.recorder.operations).toEqual([]);
  // The leaf stores -3 but reads as 0, so it cannot take away from what its siblings add to the
  // root.
  RedPointMgr.setRedPointCount('main.task.city', -3);
  RedPointMgr.setRedPointCount('main.arena.city', false);
  all.step(17);
  expect([[leaf, middle, root].some(isLit), RedPointMgr.getRedPointCount('main')]).toEqual([false, 0]);
});

test('the tree refuses what would make it count wrongly', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  RedPointMgr.setRedPointCount('main.culture.shenqi', 1);
  // Without this step the parent would still be at 0, as its sum is put off.
  all.step(17);
  RedPointMgr.setRedPointCount('main.culture', 5);
  // No node has this flag, so the call does nothing and logs no error; the one error expected
  // below comes from "main.culture".
  RedPointMgr.setRedPointCount('main.nowhere', 5);
  expect([error.mock.calls, RedPointMgr.getRedPointCount('main.culture')]).toEqual([
    [['不能给非叶节点设置红点数量 main.culture']],
    1,
  ]);
  error.mockRestore();
});

test('a fold button is lit while one of the buttons that it hides is', () => {
  const box = all.stage.addChild(new Node());
  const first = button({ type: '功能检查', funcID: ['主城_邮件按钮', `${RedPointId.工坊_装备切页}`] }, box);
  const second = button({ type: '功能检查', funcID: ['活动_签到奖励'], addition: 'GameConfig.isCanPay' }, box);
  const fold = button({ type: '容器检查', boxToCheck: [box], addition: 'showRed' }) as Node & { showRed?: boolean };
  const lit = () => {
    all.step(50);
    return [first, second, fold].map(isLit);
  };
  fold.showRed = true;
  flag('工坊_装备切页', true);
  flag('活动_签到奖励', true);
  expect(lit()).toEqual([true, false, true]);
  // Its badge stays on, but a button that is itself hidden no longer lights the fold.
  first.visible = false;
  expect(lit()[2]).toBe(false);
  GameConfig.isCanPay = true;
  second.script(RedPointCtrl)!.refresh();
  // The first is true although its button is hidden, because isLit reads the visibility of the
  // badge alone. The fold is lit by the second.
  expect(lit()).toEqual([true, true, true]);
  fold.showRed = false;
  fold.script(RedPointCtrl)!.refresh();
  expect(lit()[2]).toBe(false);
  fold.showRed = true;
  flag('活动_签到奖励', false);
  // The second has lost its tip and the first is still hidden, so nothing is left to light the
  // fold, though showRed is true again.
  expect(lit()).toEqual([true, false, false]);
});
