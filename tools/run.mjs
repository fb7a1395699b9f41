// Runs a command of this folder: `node tools/run.mjs start`. Plain JavaScript, since nothing may be installed yet.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

// The paths below start from the root, wherever the command was called.
process.chdir(new URL('..', import.meta.url).pathname);

const mark = 'node_modules/.cache/installed';
const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
// The mark holds the hash of the lock file last installed. It is written only after npm succeeded,
// so a failed installation is tried again.
if (!existsSync(mark) || readFileSync(mark, 'utf8') !== lock) {
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
  mkdirSync('node_modules/.cache', { recursive: true });
  writeFileSync(mark, lock);
}

/**
 * Takes the command out of the arguments, so that its script finds its own from index 2 on.
 */
const [command] = process.argv.splice(2, 1);
const { register } = await import('tsx/esm/api');
register();
await import(`./${command}.ts`);
