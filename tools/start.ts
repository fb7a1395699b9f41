/** npm start: builds what changed, starts the server and tells where the game is. `--once` ends when it has answered. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serverOptions } from '../server/options';
import { buildAll } from './building/builders';

const once = process.argv.includes('--once');
// Whoever mistyped an option shall not wait for the build to hear of it.
if (!once) serverOptions();

await buildAll();
// The server reads the generated messages, so it is loaded after they exist.
if (once) await tryOnce();
else await import('../server/main');

/** Asks for the page and all that it names, as a browser would. */
async function tryOnce(): Promise<void> {
  const { startServer } = await import('../server/start');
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
