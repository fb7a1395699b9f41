/** npm test [folder …]: builds what the tests need and runs them; without a folder, all of them. */
import { spawnSync } from 'node:child_process';
import { chromium } from './browser';
import { buildAll, buildContent, buildProtocol } from './builders';

const folders = process.argv.slice(2);
const isJourney = folders.length === 0 || folders.some((folder) => folder.startsWith('tests'));
if (isJourney) {
  chromium();
  await buildAll();
} else {
  await buildProtocol();
  await buildContent();
}
const { status } = spawnSync('npx', ['vitest', 'run', ...folders], { stdio: 'inherit' });
process.exitCode = status ?? 1;
