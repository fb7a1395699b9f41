/** Builds what the content server serves. Each step has a folder of its own in out/content/. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ProgramFault } from './runProgram';
import type { Step } from './step';

function filesOf(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path, { recursive: true, encoding: 'utf8' })
    .map((name) => join(path, name))
    .filter((file) => statSync(file).isFile())
    .sort();
}

function stampOf(step: Step): string {
  const hash = createHash('sha256');
  for (const file of step.inputs.flatMap(filesOf)) hash.update(file).update('\0').update(readFileSync(file));
  return hash.digest('hex');
}

/** What steps made that are no more would still be served. */
function forgetFormer(out: string, steps: readonly Step[]): void {
  const made = readdirSync(out).flatMap((name) => /^(.+)\.stamp$/.exec(name)?.[1] ?? []);
  for (const name of made.filter((one) => !steps.some((step) => step.name === one)))
    for (const path of [name, `${name}.stamp`]) rmSync(join(out, path), { recursive: true, force: true });
}

/** Runs the steps, or those named, whose inputs changed since they last ended well; tells which. */
export async function buildSteps(
  steps: readonly Step[],
  names: readonly string[] = [],
  out = 'out/content',
): Promise<string[]> {
  mkdirSync(out, { recursive: true });
  forgetFormer(out, steps);
  const stale = steps
    .filter(({ name }) => names.length === 0 || names.includes(name))
    .map((step) => ({ step, stamp: stampOf(step), mark: join(out, `${step.name}.stamp`) }))
    .filter(({ stamp, mark }) => !existsSync(mark) || readFileSync(mark, 'utf8') !== stamp);
  const failed: string[] = [];
  // Each comes to its end whatever happens to the others, or a next build would meet steps that still write.
  await Promise.all(
    stale.map(async ({ step, stamp, mark }) => {
      const into = join(out, step.name);
      rmSync(mark, { force: true });
      rmSync(into, { recursive: true, force: true });
      mkdirSync(into);
      try {
        await step.run(into);
        writeFileSync(mark, stamp);
      } catch (error) {
        failed.push(step.name);
        console.error(`${step.name}:`, error instanceof ProgramFault ? error.message : error);
      }
    }),
  );
  if (failed.length > 0) throw new Error(`Not built: ${failed.join(', ')}. The faults stand above.`);
  return stale.map(({ step }) => step.name);
}
