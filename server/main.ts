/** Starts the server and tells where the game is. By itself: node --import tsx server/main.ts --port 8080 */
import { serverOptions } from './options';
import { startServer } from './start';
import { FolderInUse } from './state/lock';

const options = serverOptions();

/** What the user can do about it, if that is known. */
function adviceFor(error: NodeJS.ErrnoException): string | undefined {
  if (error instanceof FolderInUse)
    return `${error.message}, so the game is there already. For a world of its own give this one another folder and port: npm start -- --state world2 --port 8081`;
  if (error.code === 'EADDRINUSE') return `Port ${options.port} is taken. Choose another: npm start -- --port 8081`;
  return undefined;
}

const server = await startServer({ ...options, readsAhead: true }).catch((error: Error) => {
  const advice = adviceFor(error);
  if (!advice) throw error;
  console.error(advice);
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
