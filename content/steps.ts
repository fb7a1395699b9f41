import { pageStep } from '../tools/pages';
import { artStep } from './atlas/step';
import { buildingStep } from './buildings/step';
import { castStep } from './cast/step';
import { frameStep } from './effects/frames/step';
import { fontStep } from './fonts/step';
import { soundStep } from './sound/step';
import type { Step } from './step';
import { tableStep } from './tables/step';

/** All parts of the content build. They run side by side. */
export const steps: readonly Step[] = [
  tableStep,
  pageStep,
  artStep,
  castStep,
  buildingStep,
  frameStep,
  fontStep,
  soundStep,
];
