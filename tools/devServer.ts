/** The server of `npm run dev`, in a process of its own: it begins anew when its code changes. */
import { startServer } from '../server/start';

const server = await startServer({
  port: Number(process.argv[2]),
  host: process.argv[3],
  state: 'state',
  client: 'out/dev',
  development: true,
});
process.once('SIGTERM', () => void server.close());
