import { inProcesses } from '../skeleton/files';
import type { Step } from '../step';

/** The fighting figures: "res/ani/hero/21401/skeleton.json" and its picture. */
export const castStep: Step = {
  name: 'cast',
  inputs: ['content/cast', 'content/skeleton', 'content/draw', 'content/names', 'content/tables/heroLines.ts'],
  run: (into) => inProcesses('content/cast/program.ts', into),
};
