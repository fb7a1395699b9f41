import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { buildSteps } from '../../content/build';
import { writeLists } from '../../content/lists';
import { buildProtocol as generate } from '../../protocol/build';
import { alone } from './lock';
import { listViews } from './registeredViews';

// Vite tells each time that it will stop reading its configuration as the house writes it.
process.env.VITE_CONFIG_NATIVE_IGNORE_WARNING = 'true';

/** All that others import, of tables, pictures and views. */
function list(): void {
  writeLists();
  listViews();
}

/** The sources that are made: the messages, and the lists. */
export async function buildProtocol(): Promise<void> {
  list();
  await generate();
}

/** All parts of the content, or those named. */
export const buildContent = (...names: string[]): Promise<void> => alone(() => makeContent(names));

async function makeContent(names: string[]): Promise<void> {
  list();
  // The steps draw and read the generated messages only after they exist.
  const { steps } = await import('../../content/steps');
  const { publish } = await import('../../content/publish/publish');
  const made = await buildSteps(steps, names);
  if (made.length > 0) console.log(`Built content: ${made.join(', ')}`);
  publish();
}

/** For tests in Node. The recorder reads no font, and each new character has them all cut again. */
export async function buildUndrawn(): Promise<void> {
  list();
  const { steps } = await import('../../content/steps');
  const needed = steps
    .map(({ name }) => name)
    .filter((name) => name !== 'fonts' || !existsSync('out/content/fonts.stamp'));
  await buildContent(...needed);
}

export const buildPages = () => buildContent('pages');

/** In a process of its own: the bundler keeps threads alive, and the server must not wait for them. */
export function buildClient(mode: 'production' | 'development' = 'production'): Promise<void> {
  return alone(async () => {
    const command = ['build', '--logLevel', 'warn', '--mode', mode, '--sourcemap', 'false'];
    const { status } = spawnSync('node_modules/.bin/vite', command, { stdio: 'inherit' });
    if (status !== 0) throw new Error('The client could not be built.');
  });
}

export async function buildAll(): Promise<void> {
  await buildProtocol();
  await buildContent();
  await buildClient();
}
