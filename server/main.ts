/** Starts the server by itself: node --import tsx server/main.ts --port 8080 */
import { parseArgs } from 'node:util';
import { startServer } from './start';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    host: { type: 'string', default: '127.0.0.1' },
    state: { type: 'string', default: 'state' },
    production: { type: 'boolean', default: false },
  },
});
const { port, host, state, production } = values;
const server = await startServer({ port: Number(port), host, state, development: !production });
console.log(`The game runs at ${server.url}`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void server.close());
