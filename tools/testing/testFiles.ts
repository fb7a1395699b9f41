import { readFileSync } from 'node:fs';
import { sourceFiles } from '../files';

/** What a test stands on: a browser, the whole game in Node, or only what it imports. */
export type TestKind = 'browser' | 'game' | 'unit';

function kindOf(file: string): TestKind {
  const text = readFileSync(file, 'utf8');
  if (/from '(playwright|(\.|[./]+\/browser)\/(testBrowser|player))'/.test(text) && file.startsWith('tests/'))
    return 'browser';
  return /\/testGame'/.test(text) ? 'game' : 'unit';
}

export const testFiles = (): { file: string; kind: TestKind }[] =>
  sourceFiles()
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => ({ file, kind: kindOf(file) }));
