import { importsOf } from '../../tools/pages/files';
import { inProcesses } from '../skeleton/files';
import type { Step } from '../step';

const PROGRAM = 'content/buildings/program.ts';

/** The moving buildings of the city and the small moving things of the pages. */
export const buildingStep: Step = {
  name: 'buildings',
  get inputs() {
    return importsOf([PROGRAM]);
  },
  run: (into) => inProcesses(PROGRAM, into),
};
