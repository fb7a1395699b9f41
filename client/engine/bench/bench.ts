/*
 * Measures the script time and draw calls of a scene drawn by either of two renderers. The WebGL
 * methods are wrapped when the module loads, before `run` can start a scene, and the wrappers
 * share one counter.
 */
import { startOurs } from './ours';
import { startPlain } from './plain';

export interface Result {
  /** Script of one frame, in milliseconds. */
  moving: number;
  still: number;
  drawCalls: number;
}

const FRAMES = 300;

/**
 * Sorts the given list in place; with an even count it takes the upper of the two middle values.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;
/** Long enough for a software renderer to be done with the frame before. */
const pause = (ms: number) => new Promise((later) => setTimeout(later, ms));

let drawCalls = 0;
for (const method of ['drawElements', 'drawArrays'] as const) {
  const draw = WebGL2RenderingContext.prototype[method] as (...args: number[]) => void;
  WebGL2RenderingContext.prototype[method] = function (this: WebGL2RenderingContext, ...args: number[]) {
    drawCalls++;
    draw.apply(this, args);
  };
}

async function run(who: 'ours' | 'plain', scene: 'page' | 'battle'): Promise<Result> {
  const frame = await (who === 'ours' ? startOurs : startPlain)(scene);
  const measure = async (time: (i: number) => number) => {
    const times: number[] = [];
    for (let i = 0; i < FRAMES; i++) {
      const start = performance.now();
      frame(time(i));
      times.push(performance.now() - start);
      await pause(2);
    }
    // The first 150 frames are left out, so warming up does not count.
    return median(times.slice(FRAMES / 2));
  };
  const moving = await measure((i) => i * 16);
  drawCalls = 0;
  frame(FRAMES * 16);
  // Kept before the still frames are measured, as they raise the counter further.
  const calls = drawCalls;
  return { moving, still: await measure(() => -1), drawCalls: calls };
}

Object.assign(window, { run });
