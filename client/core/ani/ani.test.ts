/*
 * Checks animations from playAni through to their return to the pool, on a test stage with a
 * loader that answers from two small files. The tests call for clips before and after a file has
 * arrived, hand animations from one user to the next, and free unused files. Most results are read
 * from the HyperSkeleton, some from the pools, templates and loader behind it. The last two tests
 * turn to ResLoader alone, to its answers and its reference counts.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { FrameClip } from '../../engine/animation/frameClip';
import { templates } from '../../engine/animation/templates';
import { pools } from '../../engine/base/pools';
import { loader } from '../../engine/loading/loader';
import { Node } from '../../engine/nodes/node';
import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import { ResLoader } from '../res/ResLoader';
import * as time from '../utils/time';
import type { AniConfig } from './AniConfig';
import { AnimationMgr } from './AnimationMgr';
import { HyperSkeleton } from './HyperSkeleton';

/**
 * ani_idle stands first on purpose: a result of ani_stand then proves the default for heroes and
 * not merely the first clip.
 */
const hero = {
  bones: [{ name: 'root' }],
  slots: [],
  skins: {},
  regions: {},
  animations: Object.fromEntries(
    ['ani_idle', 'ani_stand', 'ani_skill'].map((clip) => [clip, { bones: { root: { rotate: [{ time: 1 }] } } }]),
  ),
};
/**
 * Two pictures at an interval of 100 make one pass of 200, which is what the effect test steps.
 */
const burst = { interval: 100, frames: ['a.png', 'b.png'] };
/**
 * The ending makes it an AdaptSkeleton, and ani/hero in the path brings both the ani_stand default
 * and the counting of uses.
 */
const HERO = 'res/ani/hero/1/skeleton.json';
const BURST = 'res/ani/effect/burst.ani';

let testing: TestStage;
let loads: string[];

beforeEach(() => {
  testing = startTestStage();
  loads = [];
  // Notes each address asked for, so that a test can count loads. Addresses other than .ani and
  // .png are answered with the hero.
  loader.fetcher = async (address) => {
    loads.push(address);
    const file = address.endsWith('.ani') ? burst : address.endsWith('.png') ? '' : hero;
    return new TextEncoder().encode(JSON.stringify(file)).buffer as ArrayBuffer;
  };
});

const arrive = () => new Promise((later) => setTimeout(later, 5));
/**
 * The given config is spread last, so a layout in it replaces the one with the stage altogether.
 */
const show = (address: string, config: AniConfig = {}) =>
  AnimationMgr.playAni(address, { layout: { parent: testing.stage }, ...config });

describe('what is asked of a skeleton before its file has come', () => {
  const skill = (ani: HyperSkeleton) => ani.play('ani_skill', false);
  const stop = (ani: HyperSkeleton) => ani.stop();
  // Picture, loop, name: play turns this round into play('ani_skill', false, true, 0) on the
  // instance.
  const skillAsFrames = (ani: HyperSkeleton) => ani.play(0, false, 'ani_skill');

  // The last wish counts. A stop after a clip drops that clip too, so the hero shows ani_stand
  // without playing.
  test.each([
    ['nothing', [], 'ani_stand', true],
    ['to stop, then a clip', [stop, skill], 'ani_skill', true],
    ['a clip, then to stop', [skill, stop], 'ani_stand', false],
    ['a clip in the order of frame animations', [skillAsFrames], 'ani_skill', true],
  ])('%s', async (_, wishes, clip, playing) => {
    const ani = show(HERO);
    for (const wish of wishes) wish(ani);
    // Set while the file is still on its way; the rate must be 2 after it has come.
    ani.playbackRate(2);
    await arrive();
    expect([ani.clip, ani.isPlaying, ani.rate]).toEqual([clip, playing, 2]);
  });
});

// One pass of 200 raises stopped and then complete, with the node not yet in the pool. The next
// step of 20 brings the frame on which recoverLater runs, and recovering adds no third message.
test('an effect tells its end once and is back in its pool a frame later', async () => {
  const heard: string[] = [];
  const config: AniConfig = {
    toPLay: { loop: false },
    autoRecover: true,
    onComplete: { func: ({ target }) => heard.push(`complete ${target === ani}`) },
    onStop: { func: (word, { isStop }) => heard.push(`${word} ${isStop}`), args: ['stopped'] },
  };
  const ani = show(BURST, config);
  await vi.waitFor(() => expect(ani.isPlaying).toBe(true));
  testing.step(200);
  expect([heard, ani.inPool]).toEqual([['stopped true', 'complete true'], undefined]);
  testing.step(20);
  expect([heard.length, ani.inPool, ani.parent]).toEqual([2, true, null]);
});

// The number is an index into the pictures: 1 begins with b.png, 0 with a.png.
test('frames begin with the picture that is asked for, before their file has come and after', async () => {
  const ani = show(BURST);
  const picture = () => (ani.children[0] as FrameClip).drawing()?.parts[0]?.skin;
  ani.play(1, true);
  await vi.waitFor(() => expect(ani.isPlaying).toBe(true));
  expect(picture()).toBe('b.png');
  ani.play(0, true);
  expect(picture()).toBe('a.png');
});

test('the next user of a skeleton need not wait for its file', async () => {
  const first = show(HERO, { toPLay: { nameOrIndex: 'ani_skill' } });
  await arrive();
  // Changed so that the next user can show that forgetUser has put it back to 1.
  first.alpha = 0.5;
  first.recover();
  // Nothing is awaited from here on: initObj finds the same source with its template and plays at
  // once.
  const second = show(HERO);
  expect([second, second.alpha, second.clip, second.isPlaying]).toEqual([first, 1, 'ani_stand', true]);
  expect(loads.filter((address) => address === HERO)).toHaveLength(1);
});

test('one that is not to play by itself stands still for its next user too', async () => {
  // The order matters: url loads first, and a parked skeleton begins to play there, so autoPlay
  // has to pause it afterwards.
  const pose = () => Object.assign(new HyperSkeleton(), { url: HERO, autoPlay: false });
  const first = testing.stage.addChild(pose());
  await arrive();
  first.destroy();
  const second = testing.stage.addChild(pose());
  expect([second.clip, second.isPlaying]).toEqual(['ani_stand', false]);
  second.play('ani_skill');
  expect(second.isPlaying).toBe(true);
});

// Without a template, onRecover drops the source. Otherwise initObj would assign the same address
// again on the same pooled skeleton.
test('a skeleton whose file did not come is asked for again by its next user', async () => {
  const { fetcher } = loader;
  loader.fetcher = () => Promise.reject(new Error('no line'));
  const first = show(HERO);
  await arrive();
  first.recover();
  loader.fetcher = fetcher;
  const second = show(HERO);
  await arrive();
  expect([second, second.clip]).toEqual([first, 'ani_stand']);
});

// Destroying the view reaches the HyperSkeleton on it, whose sendHome parks the skeleton under its
// address. Shown on the dead view, the next one warns once and goes straight back to the pool.
test('a destroyed view sends the animations on it home', async () => {
  const view = testing.stage.addChild(new Node());
  show(HERO, { layout: { parent: view } });
  await arrive();
  view.destroy();
  expect(pools.parked(HERO)).toHaveLength(1);
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const late = show(HERO, { layout: { parent: view } });
  expect([late.inPool, warn.mock.calls.length]).toEqual([true, 1]);
  warn.mockRestore();
});

describe('after a battle', () => {
  test('the skeleton that was unused for longest goes', async () => {
    const addresses = Array.from({ length: 31 }, (_, i) => `res/ani/hero/${i}/skeleton.json`);
    const shown = addresses.map((address, i) => {
      // Later addresses get earlier times: the first is taken at 1000, the last at 970, which
      // makes it the oldest.
      time.config.now = () => 1000 - i;
      return show(address);
    });
    await arrive();
    // All 31 are in use, so none may go although the limit is 30.
    AnimationMgr.clearAniRes();
    expect(addresses.filter((address) => !templates.get(address))).toEqual([]);
    for (const ani of shown) ani.recover();
    // Now all are unused, and 31 - 30 = 1 may go. Age counts from when a skeleton was taken, not
    // from when it was given back.
    AnimationMgr.clearAniRes();
    expect(addresses.filter((address) => !templates.get(address))).toEqual([addresses[30]]);
  });

  test('frame animations in use stay', async () => {
    // Two more than the 30 that are kept, but just one is given back, so one goes and not two.
    const addresses = Array.from({ length: 32 }, (_, i) => `res/ani/effect/${i}.ani`);
    const shown = addresses.map((address) => show(address));
    await arrive();
    shown.at(-1)!.recover();
    AnimationMgr.clearAniRes();
    expect(addresses.filter((address) => !loader.get(address))).toEqual([addresses[31]]);
  });
});

test('a load answers with the content, or with that of each file', async () => {
  expect([await ResLoader.load(BURST), await ResLoader.load([HERO, BURST])]).toEqual([burst, [hero, burst]]);
});

// b.txt is counted twice, once inside the url list, and released once, which leaves 1. a.txt falls
// to 0 and is freed; d.txt was never loaded and does no harm.
test('files are freed only when nobody uses them', () => {
  for (const address of ['a.txt', 'b.txt', 'c.txt']) loader.put(address, 'text');
  ResLoader.addResRefCount(['a.txt', { url: ['b.txt', 'c.txt'] }]);
  ResLoader.addResRefCount('b.txt');
  ResLoader.rmResRefCount(['a.txt', 'b.txt']);
  ResLoader.clearRes(['a.txt', 'b.txt', 'd.txt']);
  expect(['a.txt', 'b.txt', 'c.txt'].map((address) => loader.get(address))).toEqual([undefined, 'text', 'text']);
  expect(['b.txt', 'c.txt'].map((address) => ResLoader.getResRefCount(address))).toEqual([1, 1]);
});
