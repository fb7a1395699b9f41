import { defineConfig, type Plugin } from 'vitest/config';
import { type TestKind, testFiles } from './tools/testing/testFiles';

const files = testFiles();
const of = (name: TestKind) => ({ name, include: files.filter(({ kind }) => kind === name).map(({ file }) => file) });

const inNode = {
  // Much is drawn and reckoned here, and the machine may have other things to do.
  testTimeout: 60_000,
  hookTimeout: 60_000,
  // Files share their modules, which is ten times faster; tools/testing/reset.ts puts static state back.
  isolate: false,
  setupFiles: ['tools/testing/reset.ts'],
  experimental: { fsModuleCache: true },
};

/** What a glob finds changes while its file does not. The cache knows that, but not of a glob that names its type. */
const freshGlobs: Plugin = {
  name: 'fresh-globs',
  configureVitest: ({ experimental_defineCacheKeyGenerator: defineKey }) =>
    defineKey(({ sourceCode }) => (sourceCode.includes('import.meta.glob<') ? false : undefined)),
};

export default defineConfig({
  test: {
    reporters: ['default', './tools/testing/lastLine.ts'],
    silent: 'passed-only',
    projects: [
      { test: { ...of('unit'), ...inNode }, plugins: [freshGlobs] },
      // Apart from the others, which put views of their own in the place of the game's.
      { test: { ...of('game'), ...inNode }, plugins: [freshGlobs] },
      { test: { ...of('browser'), testTimeout: 420_000, hookTimeout: 120_000, sequence: { groupOrder: 1 } } },
    ],
  },
});
