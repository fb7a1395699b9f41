/*
 * Exercises the node tree on a test stage: what reaches the back end, child order, coordinates,
 * placement within a parent, wrapped accessors and destruction. Tests that look at drawing change
 * nodes first, then step, then read the recorder, since changes are gathered until a frame passes
 * them on. The recorder keeps its operations until cleared, so a test that compares several frames
 * empties it between them.
 */
import { expect, test } from 'vitest';
import { startTestStage } from '../recorder/testStage';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import { liveNodes, Node } from './node';
import { Script } from './script';

const named = (name: string, parts: Partial<Node> = {}): Node => Object.assign(new Node(), { name }, parts);
const names = (node: Node): string => node.children.map(({ name }) => name).join(' ');

test('a drawing touches only what changed since the last one', () => {
  const { stage, recorder, step } = startTestStage();
  const bar = stage.addChild(named('bar'));
  const gold = bar.addChild(named('gold'));
  const page = stage.addChild(named('page'));
  const button = page.addChild(named('button'));
  const operations = () => {
    step(20);
    const list = recorder.operations.map(({ do: what, node }) => `${what} ${node.name}`);
    recorder.clear();
    return list;
  };
  // Takes the operations of the first build out of the way, so the lists below hold later changes
  // alone.
  operations();
  gold.x = 5;
  gold.x = 5;
  expect(operations()).toEqual(['place gold']);
  // A node that changes its parent keeps its peer.
  bar.addChild(button).alpha = 0.5;
  // Both parents changed their children and the alpha counts as place; sorting leaves the order
  // among the three open.
  expect(operations().sort()).toEqual(['order bar', 'order page', 'place button']);
  bar.removeSelf();
  bar.x = 7;
  // The write to `bar.x` gives no "place bar", as a node off the stage is skipped. Two peers
  // remain, those of the stage and the page.
  expect(operations()).toEqual(['destroy bar', 'destroy gold', 'destroy button', 'order stage']);
  expect(recorder.peers).toBe(2);
  step(1000);
  expect(operations()).toEqual([]);
});

test('a node that cannot say what it shows leaves the others drawn', () => {
  const { stage, recorder, step, faults } = startTestStage();
  const broken = stage.addChild(named('broken'));
  broken.drawing = () => {
    throw new Error('no picture');
  };
  stage.addChild(named('sound'));
  step(20);
  // "sound" comes after the broken node in the same pass, so its drawing shows that the pass went
  // on.
  expect(recorder.operations).toContainEqual({ do: 'draw', node: stage.find('sound') });
  expect(faults.splice(0)).toEqual(['drawing: no picture']);
});

test('children lie by z-order, equal ones as they were added', () => {
  const box = new Node();
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((name) => named(name)) as [Node, Node, Node, Node];
  b.zOrder = 5;
  for (const node of [a, b, c, d]) box.addChild(node);
  expect(names(box)).toBe('a c d b');
  // Adding a child again moves it behind those of equal z-order, yet b with 5 stays last.
  box.addChild(a);
  expect(names(box)).toBe('c d a b');
  box.addChildAt(a, 0);
  d.zOrder = 9;
  expect(names(box)).toBe('a c b d');
  const other = new Node();
  other.addChild(c);
  expect(names(box)).toBe('a b d');
  // `other` already holds c, so this would close a ring.
  expect(() => c.addChild(other)).toThrow('within itself');
});

test('points go through scale, mirror, rotation and anchor, there and back', () => {
  const { stage } = startTestStage();
  const box = stage.addChild(named('', { x: 100, y: 200, scaleX: -2, scaleY: 2, rotation: 90 }));
  const inner = box.addChild(named('', { x: 10, y: 0, width: 40, height: 20, anchorX: 0.5, anchorY: 1 }));
  // (20, 20) is the anchor, 0.5 × 40 and 1 × 20, so it lies at (10, 0) in the box. Scaling gives
  // (-20, 0), the quarter turn (0, -20), and the box's place (100, 180).
  const point = inner.toStage(20, 20);
  expect(point.x).toBeCloseTo(100);
  expect(point.y).toBeCloseTo(180);
  const back = inner.fromStage(point.x, point.y);
  expect([back.x, back.y]).toEqual([expect.closeTo(20), expect.closeTo(20)]);
  // One point to the right on the stage is half a point up inside, at y 19.5; one to the left is y
  // 20.5, beyond the height of 20.
  expect(inner.contains(101, 180)).toBe(true);
  expect(inner.contains(99, 180)).toBe(false);
});

// Expected values are for a parent 200 wide. With right 10 the right edge is at 190: x is 190 - 40
// = 150, or 170 with the anchor in the middle. Mirrored about an anchor at a quarter, 10 points
// lie to its right, hence 180.
test.each([
  { given: { left: 10 }, x: 10, width: 40 },
  { given: { right: 10 }, x: 150, width: 40 },
  { given: { centerX: -5 }, x: 75, width: 40 },
  { given: { left: 10, right: 30 }, x: 10, width: 160 },
  { given: { right: 10, anchorX: 0.5 }, x: 170, width: 40 },
  { given: { right: 10, anchorX: 0.25, scaleX: -1 }, x: 180, width: 40 },
])('keeps its place within its parent: $given', ({ given, x, width }) => {
  const box = named('', { width: 100 });
  const node = box.addChild(named('', { width: 40, ...given }));
  box.width = 200;
  expect(node).toMatchObject({ x, width });
  Object.assign(node, { left: null, right: null, centerX: null });
  box.width = 300;
  expect(node.x).toBe(x);
});

test('one instance may wrap an accessor, several times over', () => {
  const node = new Node();
  const seen: string[] = [];
  for (const name of ['badge', 'motion']) {
    const below =
      Object.getOwnPropertyDescriptor(node, 'visible') ?? Object.getOwnPropertyDescriptor(findOwner(node), 'visible')!;
    // Must stay configurable, or the second round could not redefine the property. That round
    // finds the first wrapper on the instance and calls it, so the last wrapper runs first.
    Object.defineProperty(node, 'visible', {
      configurable: true,
      get: below.get,
      set(visible: boolean) {
        seen.push(`${name} ${visible}`);
        below.set!.call(this, visible);
      },
    });
  }
  node.visible = false;
  expect(seen).toEqual(['motion false', 'badge false']);
  expect(node.visible).toBe(false);
  expect(node.hit(0, 0)).toBeNull();
});

function findOwner(node: Node): object {
  let owner: object = node;
  while (!Object.hasOwn(owner, 'visible')) owner = Object.getPrototypeOf(owner);
  return owner;
}

test('destroying leaves nothing behind, and late writes do nothing', () => {
  const { stage, recorder, step } = startTestStage();
  step(20);
  // Taken after a step, so that the stage's own peer is already counted.
  const before = [liveNodes(), timers.count(), tweens.count(), recorder.peers];
  const view = stage.addChild(named('view'));
  const child = view.addChild(named('child'));
  const log: string[] = [];
  view.on('removed', log, () => view.destroy());
  child.addScript(
    class extends Script {
      override onDisable = () => log.push('disable');
      override onDestroy = () => log.push('destroy');
    },
  );
  // Neither this timer nor the tween is due within the step of 20; the step of 200 at the end
  // would reach both if they had survived.
  timers.loop(100, child, () => log.push('timer'));
  tweens.to(child, { x: 5 }, 100, { done: () => log.push('tween') });
  step(20);
  view.destroy();
  view.destroy();
  timers.once(10, child, () => log.push('late timer'));
  child.on('click', child, () => {});
  view.addChild(named('late')).destroy();
  stage.addChild(view);
  child.x = 7;
  step(200);
  expect(log).toEqual(['disable', 'destroy']);
  expect(child.hasListener('click')).toBe(false);
  expect([liveNodes(), timers.count(), tweens.count(), recorder.peers]).toEqual(before);
});
