/** npm run bench: what a frame, a message, the start, a battle and a reply cost. Nothing else should run beside it. */
import { benchEngine } from '../client/engine/bench/run';
import { chromium, flags } from './browser';
import { buildAll } from './builders';

await buildAll();
await import('../protocol/codec.bench');
const browser = { executablePath: chromium(), args: flags };
await benchEngine(browser);
// The server reads the generated messages.
const { benchStart } = await import('./benchStart');
await benchStart(browser);
await import('./benchSimulator');
const { benchFight } = await import('./benchFight');
await benchFight(browser);
const { benchLists } = await import('./benchLists');
await benchLists(browser);
const { benchServer } = await import('./benchServer');
await benchServer();
