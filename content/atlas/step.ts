import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import type { Step } from '../step';

export const artStep: Step = {
  name: 'art',
  inputs: ['content/art', 'content/atlas', 'content/draw', 'client/ui/tables/Kit.ts'],
  /** In a process of its own: it sees changed drawings, and has a thread for each core. */
  async run(into) {
    const drawing = spawn(process.execPath, ['--import', 'tsx', 'content/atlas/program.ts', into], {
      stdio: 'inherit',
      env: { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) },
    });
    const [code] = (await once(drawing, 'exit')) as [number | null];
    if (code !== 0)
      throw new Error(
        'The pictures could not be drawn. If the renderer stopped without a word, a picture needs more `room`.',
      );
  },
};
