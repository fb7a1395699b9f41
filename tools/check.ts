/** npm run check [folder]: types, lint, imports, content, and whatever is named and not there. */

import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { buildProtocol } from './building/builders';
import { importFaults } from './checks/imports';

/**
 * "content/" becomes "content".
 */
const folder = process.argv[2]?.replace(/\/$/, '');
if (folder && !statSync(folder, { throwIfNoEntry: false })?.isDirectory()) {
  console.error(`There is no folder "${folder}".`);
  process.exit(1);
}
/**
 * True only for exit status 0; a tool that could not start has the status null and counts as
 * failed.
 */
const run = (tool: string, ...words: string[]) =>
  spawnSync(`node_modules/.bin/${tool}`, words, { stdio: 'inherit' }).status === 0;

// Types and tables need the generated messages.
await buildProtocol();
let sound = run('tsc');
// The call stands before `&& sound`, so that the linter runs and reports even when the types have
// failed.
sound = run('biome', 'check', '--error-on-warnings', ...(folder ? [folder] : [])) && sound;
const faults = [...importFaults(folder)];
if (!folder || folder.startsWith('content')) {
  // Imported here and not at the top, since a static import would be loaded before buildProtocol()
  // has run.
  const { checkContent } = await import('../content/check/checkContent');
  faults.push(...checkContent());
}
// These compare parts of the whole client with each other, so a single folder is not enough for
// them.
if (!folder) {
  const { clientSources, looseEnds } = await import('./checks/looseEnds');
  const { askingFaults } = await import('./checks/asking');
  const { takenBytes } = await import('./checks/messageBytes');
  faults.push(...(await looseEnds()), ...askingFaults(clientSources()), ...takenBytes());
}
for (const fault of faults) console.error(fault);
if (!sound || faults.length > 0) {
  console.error('The check found the faults above.');
  process.exitCode = 1;
}
