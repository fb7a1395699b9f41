import { importsOf } from '../../tools/pages/files';
import { runShared } from '../runProgram';
import type { Step } from '../step';

const PROGRAM = 'content/buildings/program.ts';

/** The moving buildings of the city and the small moving things of the pages. */
export const buildingStep: Step = {
  name: 'buildings',
  get inputs() {
    return importsOf([PROGRAM]);
  },
  run: (into) => runShared(PROGRAM, into),
};
