/** The one UI description file, made of all pages of the client, and the client's bundle without them. */
import { spawnSync } from 'node:child_process';
import type { Plugin } from 'vite';
import type { Step } from '../content/step';
import { importsOf, pageFiles } from './pages/files';
import { withoutBody } from './pages/withoutBody';

const COLLECT = 'tools/pages/collect.ts';

export const pageStep: Step = {
  name: 'pages',
  // Pages, and the components they are made of.
  get inputs() {
    return importsOf([...pageFiles(), COLLECT]);
  },
  async run(into) {
    // In a process of its own, which reads the files as they are now.
    const command = ['--import', 'tsx', COLLECT, into];
    const { status } = spawnSync(process.execPath, command, { stdio: 'inherit' });
    if (status !== 0) throw new Error('The pages could not be collected.');
  },
};

/** Leaves a page's path in the client's bundle, and nothing of its description. */
export function pages(): Plugin {
  return {
    name: 'pages',
    enforce: 'pre',
    transform(code, id) {
      return id.endsWith('.page.ts') ? { code: withoutBody(code, id), map: null } : undefined;
    },
  };
}
