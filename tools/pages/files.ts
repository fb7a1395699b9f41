import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { sourceFiles } from '../files';

/** Of the game; the engine's own demo is none of its pages. */
export const pageFiles = () =>
  sourceFiles('client').filter((file) => file.endsWith('.page.ts') && !file.startsWith('client/engine/'));

/** The files and all that they import, directly or not, types apart. */
export function importsOf(files: readonly string[]): string[] {
  const all = new Set(files);
  for (const file of all)
    for (const match of readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type)[^'";]*?from '(\.[^']+)'/gm))
      all.add(`${join(dirname(file), match[1]!)}.ts`);
  return [...all].sort();
}

/** What can be on the screen before the game is entered. */
const LOGIN_FOLDERS = ['app/account', 'app/login', 'ui/prompt', 'ui/toast', 'biz/common/component/toast'].map(
  (path) => `client/${path}`,
);
export const isOfLogin = (file: string) => LOGIN_FOLDERS.some((folder) => file.startsWith(folder));
