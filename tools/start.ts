/** npm start: builds what changed, starts the server and tells where the game is. `--once` ends when it has answered. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { buildAll } from './builders';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    host: { type: 'string', default: '127.0.0.1' },
    once: { type: 'boolean', default: false },
  },
});

await buildAll();
// It reads the generated messages, so it is loaded after they exist.
const { startServer } = await import('../server/start');

if (values.once) await tryOnce();
else await play(Number(values.port), values.host);

async function play(port: number, host: string): Promise<void> {
  const server = await startServer({ port, host, state: 'state' }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${port} is taken; perhaps the game runs already. Choose another: npm start -- --port 8081`);
    process.exit(1);
  });
  console.log(`
  The game is at  ${server.url}
  Log in with any name and password: a new name makes a new account.
  Ctrl+C ends it.
`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void server.close());
}

/** Asks for the page and all that it names, as a browser would. */
async function tryOnce(): Promise<void> {
  const state = mkdtempSync(join(tmpdir(), 'game-'));
  const server = await startServer({ state });
  try {
    const get = async (path: string) => {
      const answer = await fetch(new URL(path, server.url));
      if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
      return answer.text();
    };
    const page = await get('');
    const files = [...page.matchAll(/(?:src|href)="(?!data:)([^"]+)"/g)].map(([, path]) => path!);
    await Promise.all([...files, 'config.json', 'fileconfig.json', 'ui.json'].map(get));
    console.log(`The game answers: the page and ${files.length} files that it names.`);
  } finally {
    await server.close();
    rmSync(state, { recursive: true });
  }
}
