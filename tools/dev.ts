/** npm run dev: the game with its doors open for developers. What changes is built, and the page loads itself again. */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, watch, writeFileSync } from 'node:fs';
import { build } from 'vite';
import { serverOptions } from '../server/options';
import { buildContent, buildProtocol } from './building/builders';
import { listViews } from './building/registeredViews';

// Whoever mistyped an option shall not wait for the build to hear of it.
serverOptions();
/** Editors write a file in several steps. */
const PAUSE = 50;

const tsx = (...command: string[]) => spawn(process.execPath, ['--import', 'tsx', ...command], { stdio: 'inherit' });

let server: ChildProcess;
const startServer = () => {
  server = tsx('server/main.ts', ...process.argv.slice(2), '--client', 'out/dev', '--development');
};
async function restartServer(): Promise<void> {
  if (server.exitCode === null) {
    server.kill();
    await once(server, 'exit');
  }
  startServer();
}

/** Its pages load again after each build. A fault in the code is told, and the next change may mend it. */
const buildClient = () =>
  build({ mode: 'development', logLevel: 'warn', define: { 'import.meta.env.FOLLOWED': 'true' } }).catch(
    (error: Error) => console.error(error.message),
  );
/** Pages look at this file and load again when it changes. */
function tellPages(): void {
  mkdirSync('out/dev', { recursive: true });
  writeFileSync('out/dev/built.txt', String(Date.now()));
}

// They read the generated lists, so they are loaded after these exist.
await buildProtocol();
const { steps } = await import('../content/steps');

const isInput = (file: string) =>
  steps.some(({ inputs }) => inputs.some((input) => file === input || file.startsWith(`${input}/`)));

async function follow(files: readonly string[]): Promise<void> {
  const touches = (...folders: string[]) => files.some((file) => folders.some((folder) => file.startsWith(folder)));
  if (touches('protocol/', 'content/')) await buildProtocol();
  else listViews();
  const building: Promise<unknown>[] = [];
  // Node reads changed modules only in a new process.
  if (files.some(isInput)) building.push(once(tsx('tools/build.ts', 'content'), 'exit'));
  if (touches('client/', 'protocol/')) building.push(buildClient());
  if (touches('server/', 'protocol/', 'content/')) building.push(restartServer());
  await Promise.all(building);
  if (touches('client/', 'protocol/', 'content/')) tellPages();
}

await buildContent();
await buildClient();
tellPages();
startServer();

const changed = new Set<string>();
let following = false;
async function followAll(): Promise<void> {
  if (following) return;
  following = true;
  while (changed.size > 0) {
    const files = [...changed];
    changed.clear();
    const start = performance.now();
    await follow(files).catch((error: Error) => console.error(error.message));
    console.log(`${files.join(', ')}: ${Math.round(performance.now() - start)} ms`);
  }
  following = false;
}
function watchFolder(folder: string): void {
  const watcher = watch(folder, { recursive: true }, (_event, name) => {
    if (!name || !/\.(ts|css|html|proto|txt)$/.test(name) || /\.(test|tour)\.ts$/.test(name)) return;
    changed.add(`${folder}/${name}`);
    setTimeout(followAll, PAUSE);
  });
  // A folder went away while it was looked into.
  watcher.on('error', () => {
    watcher.close();
    setTimeout(watchFolder, PAUSE, folder);
  });
}
for (const folder of ['client', 'protocol', 'server', 'content']) watchFolder(folder);

process.on('exit', () => server.kill());
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => process.exit());
