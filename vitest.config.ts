import { defineConfig } from 'vitest/config';

const folders = ['client', 'protocol', 'server', 'content', 'tools'];

export default defineConfig({
  test: {
    reporters: ['default', './tools/lastLine.ts'],
    silent: 'passed-only',
    experimental: { fsModuleCache: true },
    projects: [
      {
        test: {
          name: 'house',
          // Much is drawn and reckoned here, and the machine may have other things to do.
          testTimeout: 30_000,
          include: folders.map((folder) => `${folder}/**/*.test.ts`),
          // Files share their modules, which is ten times faster; tools/reset.ts puts static state back.
          isolate: false,
          setupFiles: ['tools/reset.ts'],
        },
      },
      {
        test: {
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          testTimeout: 60_000,
          hookTimeout: 120_000,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
