import { chromium, type LaunchOptions } from 'playwright';
import { serveSources } from '../demo/serveSources';
import type { Result } from './bench';

const ROUNDS = 3;
const scenes = { page: '300 pictures, 100 texts', battle: '12 skeletons, 60 bullets, 60 numbers' } as const;

/** A page that shares nothing with others gets a clock fine enough for this. */
const isolated = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' };

/**
 * Compares the engine with its renderer alone and tells both; `browser` says which one and how. `yardstick` runs in a
 * page and tells the milliseconds of a fixed piece of work there.
 */
export async function benchEngine(browser: LaunchOptions, yardstick: () => number): Promise<void> {
  const server = await serveSources('bench', isolated);
  const chrome = await chromium.launch(browser);
  try {
    const bare = await chrome.newPage();
    // The loader of its file names each function by a helper that the page lacks.
    await bare.evaluate('globalThis.__name = (named) => named');
    const yard = await bare.evaluate(yardstick);
    await bare.close();
    const once = async (who: string, scene: string): Promise<Result> => {
      const page = await chrome.newPage({ viewport: { width: 640, height: 1136 } });
      await page.goto(`${server.url}client/engine/bench/index.html`);
      await page.waitForFunction('window.run');
      const result = (await page.evaluate(`run('${who}', '${scene}')`)) as Result;
      await page.close();
      return result;
    };
    for (const [scene, name] of Object.entries(scenes)) {
      const results = { ours: [] as Result[], plain: [] as Result[] };
      // In turns, since whatever else the machine does then hits both.
      for (let round = 0; round < ROUNDS; round++)
        for (const who of ['ours', 'plain'] as const) results[who].push(await once(who, scene));
      const middle = (of: Result[], key: keyof Result) =>
        of.map((each) => each[key]).sort((a, b) => a - b)[ROUNDS >> 1]!;
      console.log(`${name}:`);
      for (const [who, all] of Object.entries(results)) {
        const cost = (key: 'moving' | 'still') => {
          const ms = middle(all, key);
          const times = who === 'ours' ? `, ${(ms / middle(results.plain, key)).toFixed(2)} times the renderer` : '';
          return `${ms.toFixed(2)} ms (${(ms / yard).toFixed(3)} yards${times})`;
        };
        const title = who === 'ours' ? 'engine       ' : 'renderer only';
        const calls = middle(all, 'drawCalls');
        console.log(`  ${title} ${cost('moving')} of script a frame, ${cost('still')} when still, ${calls} draw calls`);
      }
    }
  } finally {
    await chrome.close();
    await server.close();
  }
}
