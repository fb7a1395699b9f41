/*
 * Runs skeletons and frame clips on a test stage and checks the events they raise, the clip they
 * settle on and where a picture is drawn. A node goes through show, which hooks up its listeners
 * and starts the load; arrive then lets the load finish, and testing.step moves the clips' time.
 * Events land as short texts in heard. The listeners look that variable up when they run, so a
 * test can put a fresh array there midway to drop what came before.
 */
import { beforeEach, expect, test } from 'vitest';
import { loader } from '../loading/loader';
import { startTestStage, type TestStage } from '../recorder/testStage';
import type { Animation, AnimationEvent } from './animation';
import { FrameClip } from './frameClip';
import { Skeleton } from './skeleton';
import type { SkeletonFile } from './skeletonFile';
import { templates } from './templates';

/**
 * Key times are in seconds here, while testing.step and fade count milliseconds.
 */
const turn = (degrees: number, seconds: number) => ({
  bones: { arm: { rotate: [{ time: 0 }, { time: seconds, angle: degrees }] } },
});
/**
 * The picture's region is 40 by 20 but it is drawn 20 by 10, its middle 10 along the arm from a
 * bone 100 above the root. Unturned, that middle is at 10, -100 in the node's downward y.
 */
const hero: SkeletonFile = {
  bones: [{ name: 'root' }, { name: 'arm', parent: 'root', y: 100 }],
  slots: [{ name: 'arm', bone: 'arm', attachment: 'arm' }],
  skins: { default: { arm: { arm: { x: 10, width: 20, height: 10 } } } },
  regions: { arm: [0, 0, 40, 20] },
  animations: {
    ani_idle: turn(0, 0.5),
    ani_pose: {},
    ani_stand: turn(90, 1),
    ani_attack: {
      ...turn(270, 1),
      events: [
        { time: 0, name: 'fire' },
        { time: 0.5, name: 'atk', int: 1 },
        { time: 1, name: 'atk', int: 2 },
      ],
    },
  },
};
/**
 * Each clip lasts 2 × 50 = 100 ms. Label 3 falls only within "off", at (3 - 2) × 50 = 50 ms.
 */
const burst = {
  interval: 50,
  frames: ['a.png', 'b.png', 'c.png', 'd.png'],
  clips: { on: [0, 1], off: [2, 3] },
  labels: { 3: 'hit' },
};

let testing: TestStage;
let heard: string[];

beforeEach(() => {
  testing = startTestStage();
  heard = [];
  loader.fetcher = async (address) => {
    const files: Record<string, unknown> = { 'hero.json': hero, 'burst.ani': burst };
    if (!files[address]) throw new Error('404');
    return new TextEncoder().encode(JSON.stringify(files[address])).buffer as ArrayBuffer;
  };
});

function show<T extends Animation>(animation: T, source: string): T {
  for (const event of ['label', 'complete', 'stopped']) {
    // Parts that are empty or 0 drop out, so "fire" without a number reads "label fire".
    animation.on(event, null, ({ name, int, isStop, immediate }: AnimationEvent) =>
      heard.push([event, name, int || '', isStop ? 'end' : '', immediate ? 'at once' : ''].filter(Boolean).join(' ')),
    );
  }
  animation.source = source;
  return testing.stage.addChild(animation);
}
/**
 * Steps are not awaited, so a load's promises can settle only in a pause like this one.
 */
const arrive = () => new Promise((later) => setTimeout(later, 5));

test('what was asked for before the file came runs on arrival', async () => {
  // Each case holds what is asked, then the clip and isPlaying expected after arrival. The latest
  // wish wins, except that a bare play() on a node that plays by itself leaves an earlier stop in
  // force.
  const cases: [(skeleton: Skeleton) => unknown, string, boolean][] = [
    [() => {}, 'ani_stand', true],
    [(s) => s.play('ani_attack', false), 'ani_attack', true],
    [(s) => [s.stop(), s.play('ani_attack', false)], 'ani_attack', true],
    [(s) => [s.play('ani_attack', false), s.stop()], 'ani_stand', false],
    [(s) => [s.stop(), s.play()], 'ani_stand', false],
  ];
  const skeletons = cases.map(([ask]) => {
    // The default clip has to be set before arrival, which looks it up to choose the first track.
    const skeleton = Object.assign(new Skeleton(), { defaultClip: 'ani_stand' });
    show(skeleton, 'hero.json');
    ask(skeleton);
    return skeleton;
  });
  await arrive();
  expect(skeletons.map(({ clip, isPlaying }) => [clip, isPlaying])).toEqual(cases.map(([, ...result]) => result));
  expect(templates.get('hero.json')?.users).toBe(5);
  for (const skeleton of skeletons) skeleton.destroy();
  expect(templates.get('hero.json')?.users).toBe(0);
  // Destroying a running loop halts it without a stopped event.
  expect(heard).toEqual([]);
});

test('a skeleton tells each label once and then its end', async () => {
  const skeleton = show(new Skeleton(), 'hero.json');
  await arrive();
  expect(skeleton.play('ani_attack')).toBe(true);
  // At double rate the 1000 ms clip is over after 500 ms, well within the step.
  skeleton.rate = 2;
  testing.step(600);
  expect(heard).toEqual([
    'label fire',
    'label atk 1',
    'label atk 2',
    'complete ani_attack end',
    'stopped ani_attack end',
  ]);
  expect(skeleton.isPlaying).toBe(false);

  heard = [];
  skeleton.play('ani_attack', true);
  testing.step(600);
  // 600 ms at rate 2 is 1200 ms of clip: one full round, then 200 ms that reach only the label at
  // 0. A skeleton's loop raises no complete between rounds.
  expect(heard).toEqual(['label fire', 'label atk 1', 'label atk 2', 'label fire']);
  skeleton.play('ani_stand');
  skeleton.stop();
  skeleton.stop();
  // Replacing the running loop raised nothing, and the second stop finds nothing running.
  expect(heard.slice(4)).toEqual(['stopped ani_stand end at once']);
});

test('frames tell each round, and stop before they complete', async () => {
  const frames = show(new FrameClip(), 'burst.ani');
  frames.play('off');
  await arrive();
  testing.step(100);
  expect(heard).toEqual(['label hit', 'stopped off end', 'complete off end']);
  heard = [];
  frames.play('on', true);
  testing.step(200);
  expect(heard).toEqual(['complete on', 'complete on']);
});

// A clip without duration ends in the update that advances it. If the replay were advanced in that
// same update, this listener would keep it going without end.
test('what begins at the end of a clip begins with the next update, also when it takes no time', async () => {
  const skeleton = show(new Skeleton(), 'hero.json');
  await arrive();
  let runs = 0;
  skeleton.on('stopped', heard, () => {
    runs++;
    skeleton.play('ani_pose');
  });
  skeleton.play('ani_pose');
  testing.step(100);
  expect(runs).toBe(6);
});

// A run that was to end once still raises both events in a later update, under the name asked for.
// A loop has no end to wait for, so the looping "ani_fly" only returns false.
test('a run that cannot be shown ends all the same', async () => {
  const lost = show(new Skeleton(), 'lost.sk');
  lost.play('ani_dead', false);
  await arrive();
  testing.step(20);
  expect(heard).toEqual(['complete ani_dead end', 'stopped ani_dead end']);
  heard = [];
  const skeleton = show(new Skeleton(), 'hero.json');
  await arrive();
  expect([skeleton.play('ani_fly', false), skeleton.play('ani_fly', true)]).toEqual([false, false]);
  testing.step(50);
  expect(heard).toEqual(['complete ani_fly end', 'stopped ani_fly end']);
});

test('bones carry their pictures the short way round, and a new clip takes over softly', async () => {
  const skeleton = show(new Skeleton(), 'hero.json');
  await arrive();
  /** Where the middle of the arm's picture is. */
  const middle = () => {
    const [part] = skeleton.drawing()!.parts;
    const [a, b, c, d, x, y] = part!.matrix;
    // 20, 10 is the middle of the 40 by 20 region, taken through the part's matrix.
    return [a * 20 + c * 10 + x, b * 20 + d * 10 + y].map(Math.round);
  };
  skeleton.play('ani_idle');
  expect(middle()).toEqual([10, -100]);
  skeleton.fade = 0;
  skeleton.play('ani_attack', false);
  testing.step(1000);
  expect(middle()).toEqual([0, -90]);
  skeleton.fade = 100;
  skeleton.play('ani_idle');
  expect(middle()).toEqual([0, -90]);
  testing.step(50);
  // Halfway through the fade, 270° to 0° is taken as -90° to 0°, so the arm stands at -45°: 10 ×
  // cos 45° ≈ 7 across and 100 - 7 = 93 up. The long way would pass 135° and give -7, -107.
  expect(middle()).toEqual([7, -93]);
  testing.step(50);
  expect(middle()).toEqual([10, -100]);
});

test('a hidden loop rests until it is shown, unless somebody may wait for its labels or its end', async () => {
  const all = [0, 1, 2].map(() => show(new Skeleton(), 'hero.json'));
  await arrive();
  const [resting, telling, ending] = all as [Skeleton, Skeleton, Skeleton];
  resting.play('ani_stand', true);
  telling.play('ani_attack', true);
  ending.play('ani_stand', false);
  testing.step(100);
  const { time } = resting;
  testing.stage.visible = false;
  testing.step(1200);
  // The hidden loop leaves the players before its time moves. The other two go on past 1000 ms,
  // one for its labels, the other for its end.
  expect(resting.time).toBe(time);
  expect(heard).toEqual(expect.arrayContaining(['label atk 2', 'complete ani_stand end']));
  testing.stage.visible = true;
  testing.step(100);
  // Being drawn again puts the loop back among the players. It goes on from about 100 ms, too
  // early in the 1000 ms clip to wrap round and upset the comparison.
  expect(resting.time).toBeGreaterThan(time);
});
