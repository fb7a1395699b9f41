/** Starts the server by itself: node --import tsx server/main.ts [port] [host] */
import { startServer } from './start';

const [port = '8080', host] = process.argv.slice(2);
const server = await startServer({
  port: Number(port),
  host,
  state: 'state',
  development: process.env.NODE_ENV !== 'production',
});
console.log(`The game runs at ${server.url}`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void server.close());
