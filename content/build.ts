/** Builds what the content server serves. Each step has a folder of its own in out/content/. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Step } from './step';

const OUT = 'out/content';

function filesOf(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path, { recursive: true, encoding: 'utf8' })
    .map((name) => join(path, name))
    .filter((file) => statSync(file).isFile())
    .sort();
}

function stamp(step: Step): string {
  const hash = createHash('sha256');
  for (const file of step.inputs.flatMap(filesOf)) hash.update(file).update('\0').update(readFileSync(file));
  return hash.digest('hex');
}

/** Runs the steps whose inputs changed since they last ended well; tells their names. */
export async function buildSteps(steps: readonly Step[]): Promise<string[]> {
  const stale = steps.filter((step) => {
    const mark = join(OUT, `${step.name}.stamp`);
    return !existsSync(mark) || readFileSync(mark, 'utf8') !== stamp(step);
  });
  // All come to their end before the first fault is told, or a next build would meet steps that still write.
  const ends = await Promise.allSettled(
    stale.map(async (step) => {
      const into = join(OUT, step.name);
      const now = stamp(step);
      rmSync(join(OUT, `${step.name}.stamp`), { force: true });
      rmSync(into, { recursive: true, force: true });
      mkdirSync(into, { recursive: true });
      await step.run(into);
      writeFileSync(join(OUT, `${step.name}.stamp`), now);
    }),
  );
  for (const end of ends) if (end.status === 'rejected') throw end.reason;
  return stale.map((step) => step.name);
}
