/**
 * npm run monkey -- [--taps 10000] [--seed 1] [--round 300] [--trail 12]: random taps through the whole game, in rounds
 * with one seed after another. A find ends its round, and is told with the last deeds and the command that repeats it.
 */
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';

const option = (usual: number) => ({ type: 'string', default: String(usual) }) as const;
const { values } = parseArgs({
  options: { taps: option(10_000), seed: option(1), round: option(300), trail: option(12) },
});
const errand = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, Number(value)]));
if (!Object.values(errand).every((value) => Number.isInteger(value) && value > 0)) {
  console.error('Each option takes a whole number above 0.');
  process.exit(1);
}

// The game in Node needs the test runner, which finds its views and tours.
const { status } = spawnSync(process.execPath, ['tools/run.mjs', 'test', 'tests/monkey/monkey.test.ts'], {
  stdio: 'inherit',
  // Views come and go by the thousand; with room for young objects far less time goes into collecting them.
  env: { ...process.env, MONKEY: JSON.stringify(errand), NODE_OPTIONS: '--max-semi-space-size=64' },
});
process.exitCode = status ?? 1;
