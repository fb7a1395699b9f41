/*
 * Describes one build step; its inputs come from the imports of the very program it runs, so
 * neither list can drift.
 */
import { importsOf } from '../../tools/pages/files';
import { runShared } from '../runProgram';
import type { Step } from '../step';

const PROGRAM = 'content/cast/program.ts';

/** The fighting figures: "res/ani/hero/21401/skeleton.json" and its picture. */
export const castStep: Step = {
  name: 'cast',
  get inputs() {
    return importsOf([PROGRAM]);
  },
  run: (into) => runShared(PROGRAM, into),
};
