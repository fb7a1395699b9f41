/** npm test [folder | file …] [-- -t words]: builds what these tests need and runs them; without a folder, all of them. */
import { spawnSync } from 'node:child_process';
import { chromium } from './browser';
import { buildClient, buildContent, buildProtocol, buildUndrawn } from './building/builders';
import { testFiles } from './testing/testFiles';

const words = process.argv.slice(2);
const firstOption = words.findIndex((word) => word.startsWith('-'));
/**
 * Of `client -t words` only `client` chooses files. Without an option the index is -1, and all
 * words do.
 */
const wanted = words.slice(0, firstOption < 0 ? undefined : firstOption);
const chosen = testFiles().filter(({ file }) => wanted.length === 0 || wanted.some((part) => file.includes(part)));

await buildProtocol();
// Only the first case that fits is built: a single browser test among the chosen asks for content
// and client.
if (chosen.some(({ kind }) => kind === 'browser')) {
  chromium();
  await buildContent();
  await buildClient();
} else if (chosen.some(({ file }) => file.startsWith('content/'))) await buildContent();
else if (chosen.some(({ file }) => /^(client|tests)\//.test(file))) await buildUndrawn();
if (!process.stdout.isTTY) process.env.NO_COLOR = '1';
/**
 * Vitest gets the words as they were typed and chooses by itself; the list above only decides what
 * is built.
 */
const { status } = spawnSync(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', ...words], {
  stdio: 'inherit',
});
// The status is null when a signal ended the run, which counts as failed.
process.exitCode = status ?? 1;
