import { spawnSync } from 'node:child_process';
import { buildSteps } from '../content/build';
import { buildProtocol as generate } from '../protocol/build';

export async function buildProtocol(): Promise<void> {
  await generate();
}

export async function buildContent(): Promise<void> {
  // The steps draw and read the generated messages only after they exist.
  const { steps } = await import('../content/steps');
  const made = await buildSteps(steps);
  if (made.length > 0) console.log(`Built content: ${made.join(', ')}`);
}

/** In a process of its own: the bundler keeps threads alive, and the server must not wait for them. */
export async function buildClient(): Promise<void> {
  const { status } = spawnSync('npx', ['vite', 'build', '--logLevel', 'warn'], { stdio: 'inherit' });
  if (status !== 0) throw new Error('The client could not be built.');
}
