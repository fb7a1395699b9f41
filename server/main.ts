/** Starts the server and tells where the game is. By itself: node --import tsx server/main.ts --port 8080 */
import { serverOptions } from './options';
import { startServer } from './start';

const options = serverOptions();
const server = await startServer({ ...options, readsAhead: true }).catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(
    `Port ${options.port} is taken; perhaps the game runs already. Choose another: npm start -- --port 8081`,
  );
  process.exit(1);
});
const accounts = options.development
  ? 'Log in as  novice, new, middle, rich  or  all  with any password, or with a name of your own.'
  : 'Log in with any name and password: a new name makes a new account.';
console.log(`
  The game is at  ${server.url}
  ${accounts}
  Ctrl+C ends it.
`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void server.close());
