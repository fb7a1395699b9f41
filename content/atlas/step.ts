import { availableParallelism } from 'node:os';
import { importsOf } from '../../tools/pages/files';
import { runProgram } from '../runProgram';
import type { Step } from '../step';

const PROGRAM = 'content/atlas/program.ts';

export const artStep: Step = {
  name: 'art',
  get inputs() {
    return [...importsOf([PROGRAM]), 'content/CREDITS.md', 'content/licences'];
  },
  run(into) {
    // The renderer works on the thread pool of the program, which has four threads unless told.
    process.env.UV_THREADPOOL_SIZE ??= String(availableParallelism());
    return runProgram(PROGRAM, into);
  },
};
