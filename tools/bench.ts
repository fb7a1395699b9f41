/**
 * npm run bench [part …]: what a frame, a message, the start, a battle and a reply cost. Nothing else should run beside
 * it. With `-- --profile` the slow phone writes where its time went to out/bench/, for the browser's developer tools.
 * `lists -- --only=tower` takes only the lists with that word in their title, `views -- --only=Mail,Bag` such views.
 */
import { yardstick } from './bench/yardstick';
import { chromium, flags } from './browser';
import { buildAll } from './building/builders';

const browser = () => ({ executablePath: chromium(), args: flags });

const only = process.argv.find((word) => word.startsWith('--only='))?.split('=')[1];

// Imported late, since the server reads the generated messages.
const parts: Record<string, () => Promise<unknown>> = {
  codec: () => import('../protocol/codec.bench'),
  engine: async () => (await import('../client/engine/bench/run')).benchEngine(browser(), yardstick),
  start: async () => (await import('./bench/start')).benchStart(browser()),
  simulator: () => import('./bench/simulator'),
  fight: async () => (await import('./bench/fight')).benchFight(),
  idle: async () => (await import('./bench/fight')).benchIdle(),
  lists: async () => (await import('./bench/lists')).benchLists(only),
  views: async () => (await import('./bench/views')).benchViews(only),
  memory: async () => (await import('./bench/views')).benchMemory(),
  server: async () => (await import('./bench/server')).benchServer(),
  contests: async () => (await import('./bench/contests')).benchContests(),
};

const named = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const unknown = named.find((name) => !Object.hasOwn(parts, name));
if (unknown) {
  console.error(`The bench has no part "${unknown}". It has: ${Object.keys(parts).join(', ')}.`);
  process.exit(1);
}
await buildAll();
for (const name of named.length > 0 ? named : Object.keys(parts)) await parts[name]!();
