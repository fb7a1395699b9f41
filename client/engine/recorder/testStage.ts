import { onTestFinished } from 'vitest';
import { onFault } from '../base/guard';
import { loader } from '../loading/loader';
import type { Node } from '../nodes/node';
import { stage } from '../nodes/stage';
import { builtFile } from './builtFiles';
import { Recorder } from './recorder';

/** A stage as players have it, on the recorder and with a clock that only `step` moves. */
export interface TestStage {
  stage: typeof stage;
  recorder: Recorder;
  step(ms: number): void;
  /** A tap on the middle of a node, wherever it lies; whoever lies above it gets the tap instead. */
  tap(node: Node): void;
  /** Faults that callbacks threw. Those that a test has not taken out with `splice` fail it at its end. */
  faults: string[];
}

const START = Date.UTC(2024, 0, 1);

/** The first call of a test that needs a stage. */
export function startTestStage(width = 640, height = 1136): TestStage {
  const recorder = new Recorder();
  const faults: string[] = [];
  let latest: unknown;
  onFault((place, _owner, error) => {
    faults.push(`${place}: ${error instanceof Error ? error.message : error}`);
    latest = error;
  });
  onTestFinished(() => {
    if (faults.length > 0) throw new Error(`Faults in callbacks: ${faults.join(', ')}`, { cause: latest });
  });
  loader.fetcher = builtFile;
  stage.clock = () => START;
  stage.start(recorder, 640, 1136);
  stage.fit(width, height);
  return {
    stage,
    recorder,
    faults,
    step: (ms) => stage.step(ms),
    tap: (node) => {
      const { x, y } = node.toStage(node.width / 2, node.height / 2);
      stage.tap(x, y);
    },
  };
}
