/** npm run bench: what a frame and a message cost. Nothing else should run beside it. */
import { benchEngine } from '../client/engine/bench/run';
import { chromium, flags } from './browser';
import { buildProtocol } from './builders';

await buildProtocol();
await import('../protocol/codec.bench');
await benchEngine({ executablePath: chromium(), args: flags });
