/*
 * Drives the shared dialogs object on a test stage and compares the order of its events and hooks
 * with short texts. Both kinds write into one log, which heard empties as it reads, so each
 * expectation covers only what happened since the last one. Each test begins with startDialogs,
 * which sets up the stage before it listens. Effects are off unless a test passes them in, so most
 * steps finish at once, without moving the clock.
 */
import { expect, test } from 'vitest';
import { Node } from '../nodes/node';
import { startTestStage } from '../recorder/testStage';
import { tweens } from '../time/tweens';
import { Dialog } from './dialog';
import { dialogs } from './dialogs';

const log: string[] = [];
const heard = () => log.splice(0).join(', ');

class TestDialog extends Dialog {
  /**
   * Fills the whole dialog and takes touches, so a tap inside it does not reach the mask.
   */
  readonly frame = this.addChild(Object.assign(new Node(), { width: 400, height: 400, mouseEnabled: true }));
  readonly close_button = this.frame.addChild(Object.assign(new Node(), { name: 'close', width: 50, height: 50 }));
  constructor(name: string, parts: Partial<Dialog> = {}) {
    super();
    // The parts come last, so a test can put an effect back in place of null.
    Object.assign(this, { name, width: 400, height: 400, openEffect: null, closeEffect: null }, parts);
    this.close_button.mouseEnabled = true;
  }
  override onOpened(): void {
    log.push(`${this.name} opened`);
  }
  override onClosed(type?: string): void {
    log.push(`${this.name} closed${type ? ` by ${type}` : ''}`);
  }
}

function startDialogs() {
  const all = startTestStage();
  log.length = 0;
  // A close without a payload means that all were closed in one go, and is written as "close all".
  for (const event of ['open', 'close'])
    dialogs.on(event, log, (payload?: { dialog: Dialog }) => log.push(`${event} ${payload?.dialog.name ?? 'all'}`));
  return all;
}
const openNames = () => dialogs.open().map(({ name }) => name);
/** The dialog that the mask lies behind, and how dark it is. */
const masked = () => {
  // The mask may lie in another layer than the top dialog, so all the children of the stage are
  // searched. What it masks is the child right above it.
  const layer = dialogs.top()?.parent?.parent?.children.find((one) => one.find('dialogMask'));
  const mask = layer?.find('dialogMask');
  return mask ? `${layer!.childAt(layer!.indexOf(mask) + 1)!.name} ${mask.alpha}` : '';
};

test('dialogs lie by z-order in one layer; high ones lie on the stage at their own', () => {
  const { stage, step } = startDialogs();
  const bar = stage.addChild(Object.assign(new Node(), { zOrder: 1005 }));
  const [plain, info, prompt] = [new TestDialog('plain'), new TestDialog('info'), new TestDialog('prompt')];
  // 81 and the default are both below 300, so these two share the layer at 1000, under the bar at
  // 1005. The prompt at 12000 gets a layer of its own above it.
  info.zOrder = 81;
  info.popup();
  plain.popup();
  prompt.zOrder = 12_000;
  prompt.popup();
  expect(openNames()).toEqual(['plain', 'info', 'prompt']);
  expect(stage.indexOf(info.parent!)).toBeLessThan(stage.indexOf(bar));
  expect(stage.indexOf(prompt.parent!)).toBeGreaterThan(stage.indexOf(bar));
  expect(masked()).toBe('prompt 0.8');
  prompt.close();
  expect(masked()).toBe('info 0.8');
  plain.zOrder = 90;
  expect(openNames()).toEqual(['info', 'plain']);
  expect(masked()).toBe('plain 0.8');
  // From 300 on the z-order counts on the stage itself, so 1010 takes the dialog out of the shared
  // layer and over the bar.
  plain.zOrder = 1010;
  expect(stage.indexOf(plain.parent!)).toBeGreaterThan(stage.indexOf(bar));
  // The mask skips what waits for its data and what is not modal.
  plain.visible = false;
  expect(masked()).toBe('info 0.8');
  // Showing an open dialog again without a mask clears its modal flag, and no visible modal dialog
  // is left.
  info.show();
  expect(masked()).toBe('');
  step(20);
});

test('opening runs through its effect; closing tells its type and destroys unless the dialog is kept', () => {
  const { step } = startDialogs();
  const imgbg = new Node();
  // A fresh dialog carries the default effects.
  const dialog = new TestDialog('a', { openEffect: new Dialog().openEffect, closeEffect: new Dialog().closeEffect });
  dialog.imgbg = dialog.addChild(imgbg);
  dialog.popup();
  expect([dialog.status, imgbg.visible, heard()]).toEqual(['opening', false, 'open a']);
  step(1000);
  expect([dialog.status, imgbg.visible, heard()]).toEqual(['opened', true, 'a opened']);
  // The stage is 640 × 1136 here: (640 - 400) / 2 is 120 and (1136 - 400) / 2 is 368.
  expect(dialog).toMatchObject({ x: 120, y: 368, scaleX: 1, scaleY: 1 });
  dialog.close('passive');
  // Ignored, as the dialog is already closing; the first type is the one that onClosed gets.
  dialog.close('again');
  expect([dialog.status, imgbg.visible, heard()]).toEqual(['closing', false, '']);
  step(1000);
  expect([dialog.status, heard()]).toEqual(['closed', 'a closed by passive, close a']);
  // The closing effect faded it to 0; the look from before is put back once it ends.
  expect(dialog).toMatchObject({ parent: null, destroyed: false, alpha: 1, scaleX: 1 });

  // Opened again while it goes away, it stays.
  dialog.autoDestroyAtClosed = true;
  dialog.popup(false, false);
  dialog.close();
  // Less than the 120 ms of the closing effect, so the next popup cuts it off. Its tween must go
  // too, or it would still close and destroy the dialog.
  step(50);
  dialog.popup(false, false);
  step(1000);
  expect([dialog.status, dialog.alpha, openNames()]).toEqual(['opened', 1, ['a']]);
  dialog.close();
  step(1000);
  expect(dialog.destroyed).toBe(true);
  expect(tweens.count()).toBe(0);
});

test('opening alone closes all others with one event and leaves the opened one as it is', () => {
  startDialogs();
  const [a, b, c] = [new TestDialog('a'), new TestDialog('b'), new TestDialog('c')];
  for (const dialog of [a, b, c]) dialog.popup();
  heard();
  b.popup(true);
  // The hooks of all that close run before the single event, and that comes before the new dialog
  // opens.
  expect(heard()).toBe('a closed, c closed, close all, open b, b opened');
  b.popup(true);
  // With nothing else open there is no close event.
  expect(heard()).toBe('open b, b opened');
  dialogs.closeAll();
  expect(heard()).toBe('b closed, close all');
  dialogs.closeAll();
  expect(heard()).toBe('');
});

test('a tap on the mask closes the top dialog, unless its class forbids it', () => {
  const { stage } = startDialogs();
  class Stubborn extends TestDialog {
    static override modalClose = false;
    static override modalAlpha = 0.9;
  }
  const [a, b] = [new TestDialog('a'), new Stubborn('b')];
  a.popup();
  b.popup();
  expect(masked()).toBe('b 0.9');
  // Outside the dialogs, which cover 120 to 520 across and 368 to 768 down.
  stage.tap(5, 5);
  expect(openNames()).toEqual(['a', 'b']);
  b.close();
  stage.tap(320, 568);
  expect(openNames()).toEqual(['a']);
  stage.tap(5, 5);
  expect(openNames()).toEqual([]);
});

test('a tapped node named "close" closes the nearest dialog, also when a listener was faster', () => {
  const { tap } = startDialogs();
  const [outer, inner] = [new TestDialog('outer'), new TestDialog('inner')];
  outer.popup();
  // Added by hand, so the layer does not hold it and closing it raises no close event. The tap
  // also bubbles to the outer dialog, which stops at the inner one and stays open.
  outer.frame.addChild(inner);
  heard();
  tap(inner.close_button);
  expect(heard()).toBe('inner closed by close');
  expect(openNames()).toEqual(['outer']);

  const next = new TestDialog('next');
  outer.close_button.on('click', outer, () => {
    // By the time the tapped name is looked at, the dialog has no holder any more, so the second
    // close does nothing and the next dialog stays.
    outer.close();
    next.popup();
  });
  tap(outer.close_button);
  expect(heard()).toBe('outer closed, close outer, open next, next opened');
  expect(openNames()).toEqual(['next']);
});

test('dialogs stay in the middle when the screen changes, and the mask covers it', () => {
  const { stage, tap } = startDialogs();
  const dialog = new TestDialog('a');
  dialog.popup();
  stage.fit(640, 1300);
  // (1300 - 400) / 2 is 450.
  expect(dialog).toMatchObject({ x: 120, y: 450 });
  expect(dialog.parent!.find('dialogMask')).toMatchObject({ width: 640, height: 1300 });
  tap(dialog.close_button);
  expect(openNames()).toEqual([]);
});

test('a dialog that is taken away while its effect runs ends without a word', () => {
  const { step } = startDialogs();
  const { openEffect } = new Dialog();
  const [taken, destroyed, moved] = ['taken', 'destroyed', 'moved'].map((name) => new TestDialog(name, { openEffect }));
  for (const dialog of [taken!, destroyed!, moved!]) dialog.popup();
  heard();
  taken!.removeSelf();
  destroyed!.destroy();
  // Changing layers keeps the effect running, as the dialog is still held when it ends.
  moved!.zOrder = 1010;
  step(1000);
  expect(heard()).toBe('moved opened');
  expect(tweens.count()).toBe(0);
});

test('a hook that throws leaves no dialog half closed', () => {
  const { faults } = startDialogs();
  const dialog = new TestDialog('a', { autoDestroyAtClosed: true });
  dialog.onOpened = dialog.onClosed = () => {
    throw new Error('broken');
  };
  dialog.popup();
  dialog.close();
  expect(dialog.destroyed).toBe(true);
  // Each hook is guarded by itself, so the close event and the destroying still follow.
  expect(heard()).toBe('open a, close a');
  expect(faults.splice(0)).toEqual(['dialog opened: broken', 'dialog closed: broken']);
});
