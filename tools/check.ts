/** npm run check [folder]: types, lint, imports and content. */
import { spawnSync } from 'node:child_process';
import { importFaults } from './imports';

const folder = process.argv[2]?.replace(/\/$/, '');
const run = (...command: string[]) => spawnSync('npx', command, { stdio: 'inherit' }).status === 0;

let sound = run('tsc');
sound = run('biome', 'ci', ...(folder ? [folder] : [])) && sound;
for (const fault of importFaults(folder)) {
  console.error(fault);
  sound = false;
}
process.exitCode = sound ? 0 : 1;
