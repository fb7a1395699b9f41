/** What all views cost: the time to open each, and the memory that stays after walking through them. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { ROOM } from '../../client/engine/pixi/room';
import { startBrowser } from '../../tests/browser/player';
import { buildClient } from '../building/builders';
import { Walk } from './Walk';

/** The time of the page's own thread is taken so many times. Other work on the machine hardly changes that time. */
const SLOWER = 4;
const ALL_TIMES = 'out/bench/views.txt';

/**
 * Builds the client before the browser opens, then lends `measure` one walk. The walk closes
 * before its browser, also when `measure` throws.
 */
async function onWalk(measure: (walk: Walk) => Promise<void>): Promise<void> {
  await buildClient('development');
  const browser = await startBrowser();
  const walk = await Walk.start(browser);
  try {
    await measure(walk);
  } finally {
    await walk.close();
    await browser.close();
  }
}

/** `only` has words of the views' names, with commas between them. */
export const benchViews = (only = '') =>
  onWalk(async (walk) => {
    const times: { name: string; ms: number }[] = [];
    for (const stop of await walk.stops()) {
      // A name passes when it contains at least one of the words. Case counts, and so does a space
      // after a comma.
      if (!only.split(',').some((word) => stop.name.includes(word))) continue;
      const worked = await walk.visit(stop);
      // A visit that gives undefined is missing from the list, the shares and the printed count.
      // Rounding comes after scaling: 12.3 ms becomes 49.
      if (worked !== undefined) times.push({ name: stop.name, ms: Math.round(worked * SLOWER) });
    }
    // Slowest first: both `slower` and the five slowest below rely on this order.
    times.sort((a, b) => b.ms - a.ms);
    const lines = times.map(({ name, ms }) => `${name} ${ms} ms`);
    mkdirSync('out/bench', { recursive: true });
    writeFileSync(ALL_TIMES, `${lines.join('\n')}\n`);
    // `share` counts from the slow end. Of 50 views, 0.1 picks index 5, and 45 views take that
    // long or less.
    const slower = (share: number) => `${times[Math.floor(times.length * share)]!.ms} ms`;
    console.log(`${times.length} views on a slow phone, from the tap until each is first drawn with its reply:`);
    console.log(`  half within ${slower(0.5)}, nine in ten within ${slower(0.1)} (100 allowed)`);
    console.log(`  the slowest (300 allowed): ${lines.slice(0, 5).join(', ')}`);
    console.log(`  left out: waiting for files and replies, uploading picture files; all times are in ${ALL_TIMES}`);
  });

export const benchMemory = () =>
  onWalk(async (walk) => {
    const stops = await walk.stops();
    let most = 0;
    // Textures are read after every visit, since `most` is a peak over both walks; the heap is
    // read only once the walk is over.
    const heapAfterWalk = async () => {
      for (const stop of stops) {
        await walk.visit(stop);
        most = Math.max(most, await walk.pictureBytes());
      }
      return walk.heapBytes();
    };
    // The elements are awaited in order, so the second walk starts after the first heap reading.
    // From 50 MB to 52 MB is a growth of 4.0 %.
    const [first, second] = [await heapAfterWalk(), await heapAfterWalk()];
    const mb = (bytes: number) => `${(bytes / 2 ** 20).toFixed(1)} MB`;
    const growth = ((second / first - 1) * 100).toFixed(1);
    console.log(`Two walks through ${stops.length} views:`);
    console.log(`  textures of ${mb(await walk.pictureBytes())} held, at most ${mb(most)} (${mb(ROOM)} allowed)`);
    console.log(`  a heap of ${mb(first)} after the first, ${mb(second)} after the second: ${growth} % (5 allowed)`);
  });
