/*
 * Checks when the hooks of a script run as its node enters the stage, is switched, leaves and is
 * destroyed, and that a pooled script begins again. Logged writes its hook calls to one shared
 * log, which heard reads and empties, so an expectation sees only what happened since the last
 * reading.
 */
import { expect, test } from 'vitest';
import { pools } from '../base/pools';
import { startTestStage } from '../recorder/testStage';
import { Node } from './node';
import { Script } from './script';

const log: string[] = [];
const heard = () => log.splice(0).join(', ');

class Logged extends Script {
  label = 'script';
  override onAwake(): void {
    log.push(`${this.label} awake with ${this.owner.children.length}`);
  }
  override onEnable(): void {
    log.push(`${this.label} enable`);
  }
  override onStart(): void {
    log.push(`${this.label} start`);
  }
  override onUpdate(): void {
    log.push(`${this.label} update`);
  }
  override onDisable(): void {
    log.push(`${this.label} disable`);
  }
  override onDestroy(): void {
    log.push(`${this.label} destroy`);
  }
}

test('a script lives with its node', () => {
  const { stage, step } = startTestStage();
  log.length = 0;
  const page = new Node();
  const cell = page.addChild(new Node());
  page.addScript(Logged, { label: 'page' });
  const script = cell.addScript(Logged, { label: 'cell' });
  expect(script.awaked).toBe(false);
  stage.addChild(page);
  expect(heard()).toBe('page awake with 1, page enable, cell awake with 0, cell enable');
  // All are awake before the first one starts, and they start before anything is drawn.
  step(16);
  expect(heard()).toBe('page start, cell start');
  step(16);
  expect(heard()).toBe('page update, cell update');

  // Only the node's own scripts follow its switch, and at once.
  page.active = false;
  script.enabled = false;
  expect(heard()).toBe('page disable, cell disable');
  step(16);
  page.active = true;
  expect(heard()).toBe('page enable');

  page.removeSelf();
  // Off the stage this logs nothing; the enable comes once the page is back, without a second
  // awake.
  script.enabled = true;
  stage.addChild(page);
  expect(heard()).toBe('page disable, page enable, cell enable');
  step(16);
  expect(heard()).toBe('page update, cell update');
  page.destroy();
  // Leaving the stage disables from the parent down. After that destroy ends the children before
  // the node's own scripts, so cell goes before page.
  expect(heard()).toBe('page disable, cell disable, cell destroy, page destroy');
});

test('attaching takes the instance that lies parked, which begins a new life', () => {
  const { stage } = startTestStage();
  const parked = new Logged();
  pools.give(parked);
  const node = stage.addChild(new Node());
  expect(node.addScript(Logged)).toBe(parked);
  // The one parked instance is taken by now, so another is made.
  expect(node.addScript(Logged)).not.toBe(parked);
  expect(stage.scriptBelow(Logged)).toBe(parked);
  node.destroy();
  pools.give(parked);
  // Drops what the first life logged, so the awake read below can only belong to the second.
  log.length = 0;
  stage.addChild(new Node()).addScript(Logged);
  expect(heard()).toBe('script awake with 0, script enable');
});

test('a hook that throws stops neither the page nor the other scripts', () => {
  const { stage, step, faults } = startTestStage();
  log.length = 0;
  const node = new Node();
  class Broken extends Logged {
    /**
     * Fields on the instance hide the methods of Logged; enable and start still come from there
     * and do not throw.
     */
    override onAwake = this.fail;
    override onUpdate = this.fail;
    override onDestroy = this.fail;
    fail(): void {
      throw new Error('broken');
    }
  }
  node.addScript(Broken);
  node.addScript(Logged, { label: 'sound' });
  stage.addChild(node);
  // Long enough for the start and one update; a second update would add another fault to the list
  // below.
  step(30);
  node.destroy();
  expect(heard()).toContain('sound update');
  expect(faults.splice(0)).toEqual(['script awake: broken', 'script update: broken', 'script destroy: broken']);
});
