/*
 * Drives a 200 by 300 panel on a test stage with children, stepped time and pointer events, and
 * reads the outcome from its scroll bars. Adding a child only schedules the measuring, so the
 * tests step once before they rely on a bar's range.
 */
import { expect, test } from 'vitest';
import { Node } from '../nodes/node';
import { startTestStage } from '../recorder/testStage';
import { Label } from '../text/label';
import { tweens } from '../time/tweens';
import { Panel } from './panel';

function open() {
  const tools = startTestStage();
  const panel = tools.stage.addChild(new Panel());
  panel.setSize(200, 300);
  const add = (name: string, y: number, height: number) => {
    const node = panel.addChild(new Node());
    Object.assign(node, { name, y, width: 200, height });
    return node;
  };
  return { ...tools, panel, add };
}

test('a panel scrolls as far as its children reach, also those that are hidden', () => {
  const { panel, add, step } = open();
  add('first', 0, 250);
  const last = add('last', 250, 350);
  step(16);
  expect(panel.vScrollBar.max).toBe(300);
  // Edges are measured from every child, visible or not, so the range stays 250 + 350 - 300 = 300.
  last.visible = false;
  panel.refresh();
  expect([panel.vScrollBar.max, panel.hScrollBar.max]).toEqual([300, 0]);
  tweens.to(panel.vScrollBar, { value: panel.vScrollBar.max }, 20);
  step(32);
  expect(last.toStage(0, 0).y).toBe(-50);
  panel.find('last')!.destroy();
  panel.refresh();
  // The 250 points left fit into 300, so the range drops to 0 and pulls the value back with it.
  expect([panel.vScrollBar.value, panel.clipped]).toEqual([0, false]);
  panel.contentHeight = 1000;
  expect(panel.vScrollBar.max).toBe(700);
});

test('content that grew by itself is noticed when a finger comes', () => {
  const { panel, stage, step } = open();
  const text = panel.addChild(new Label());
  text.setSize(200, 0);
  text.wordWrap = true;
  step(16);
  // New text schedules no refresh of the panel; the pointer's "down" measures the content again.
  text.text = '很长的公告'.repeat(100);
  stage.pointer('down', 100, 200);
  for (const y of [180, 160, 140]) stage.pointer('move', 100, y);
  stage.pointer('up', 100, 140);
  // The finger travels 60 points, but the first move of 20 does not count.
  expect(panel.vScrollBar.value).toBe(40);
});

test('a panel moves both ways where its content is larger both ways, and only where it may', () => {
  const { panel, add, stage, step } = open();
  add('map', 0, 900).width = 900;
  step(16);
  const drag = () => {
    stage.pointer('down', 150, 250);
    for (const way of [20, 60, 100]) stage.pointer('move', 150 - way, 250 - way / 2);
    stage.pointer('up', 50, 200);
    return [panel.hScrollBar.value, panel.vScrollBar.value];
  };
  expect(drag()).toEqual([80, 40]);
  panel.vScrollBar.touchScrollEnable = false;
  // Only the sideways value gains another 80.
  expect(drag()).toEqual([160, 40]);
});

test('a flick glides on however late a busy device tells of it, and a finger that stopped throws nothing', () => {
  const { panel, add, stage, step } = open();
  add('map', 0, 3000);
  step(16);
  const { now } = stage;
  stage.pointer('down', 100, 250, now);
  stage.pointer('move', 100, 150, now + 20);
  stage.pointer('up', 100, 150, now + 25);
  step(500);
  // The finger itself covered only 100 points; the rest is glide.
  expect(panel.vScrollBar.value).toBeGreaterThan(500);

  step(5000);
  const rest = panel.vScrollBar.value;
  const later = stage.now;
  stage.pointer('down', 100, 100, later);
  for (const way of [20, 60]) stage.pointer('move', 100, 100 + way, later + way);
  // Lifted 240 ms after the last move, so no speed is left.
  stage.pointer('up', 100, 160, later + 300);
  step(500);
  expect(panel.vScrollBar.value).toBe(rest - 40);
});
