/*
 * Builds mail rows on a 320 by 568 test stage and looks them up by path, checking role, words and
 * screen rectangle as well as how hidden nodes are passed over.
 */
import { expect, test } from 'vitest';
import { Button } from '../controls/button';
import { startTestStage } from '../recorder/testStage';
import { Label } from '../text/label';
import { findShown } from './finder';
import { Node } from './node';

test('finds a button by its names, with its words and its place on the screen', () => {
  const { stage } = startTestStage(320, 568);
  const view = stage.addChild(Object.assign(new Node(), { name: 'MailLayer' }));
  for (const [index, text] of ['领取', '删除'].entries()) {
    const cell = view.addChild(Object.assign(new Node(), { name: 'cell', y: index * 100 }));
    const button = cell.addChild(Object.assign(new Node(), { name: 'btn_get', x: 20, width: 100, height: 40 }));
    button.addChild(Object.assign(new Label(), { text }));
    button.on('click', view, () => {});
  }
  // Stage lengths come out halved here: x 20 gives 10, width 100 gives 50, and the second cell's y
  // 100 gives 50. The words come from the child Label.
  expect(findShown('MailLayer btn_get')).toEqual([
    { name: 'btn_get', role: 'button', label: '领取', x: 10, y: 0, width: 50, height: 20 },
    { name: 'btn_get', role: 'button', label: '删除', x: 10, y: 50, width: 50, height: 20 },
  ]);
  // Looking changes nothing: a button makes its own label when it is first asked for it.
  const icon = view.addChild(Object.assign(new Button(), { name: 'btn_icon', width: 40, height: 40 }));
  expect(findShown('btn_icon')).toMatchObject([{ role: 'button', label: '' }]);
  expect(icon.children).toEqual([]);
  // Hiding the view is enough, since the search does not go below an invisible child.
  view.visible = false;
  expect(findShown('btn_get')).toEqual([]);
});
