import { runProgram } from '../runProgram';
import type { Step } from '../step';
import { textFiles } from './characters';

export const fontStep: Step = {
  name: 'fonts',
  get inputs() {
    return ['content/fonts', 'content/draw/fonts.ts', ...textFiles()];
  },
  run: (into) => runProgram('content/fonts/program.ts', into),
};
