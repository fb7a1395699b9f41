import { importsOf } from '../../../tools/pages/files';
import { runShared } from '../../runProgram';
import type { Step } from '../../step';

const PROGRAM = 'content/effects/frames/program.ts';

/** The effects of fights and of the match-3 board. */
export const frameStep: Step = {
  name: 'frames',
  get inputs() {
    return importsOf([PROGRAM]);
  },
  run: (into) => runShared(PROGRAM, into),
};
