/** npm run check [folder]: types, lint, imports and content. */
import { spawnSync } from 'node:child_process';
import { checkContent, contentToCome } from '../content/check/checkContent';
import { importFaults } from './imports';

const folder = process.argv[2]?.replace(/\/$/, '');
const run = (...command: string[]) => spawnSync('npx', command, { stdio: 'inherit' }).status === 0;

let sound = run('tsc');
sound = run('biome', 'ci', ...(folder ? [folder] : [])) && sound;
const faults = importFaults(folder);
if (!folder || folder.startsWith('content')) {
  faults.push(...checkContent());
  console.log(contentToCome());
}
for (const fault of faults) console.error(fault);
process.exitCode = sound && faults.length === 0 ? 0 : 1;
