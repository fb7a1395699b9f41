/**
 * Writes the lists of the table modules and of the picture modules, so that nobody keeps them by hand. They are files of
 * imports, not a search at run time: the compiler takes the types of rows from them, and the build what a step depends on.
 */
import { readFileSync } from 'node:fs';
import { sourceFiles, writeChanged } from '../tools/files';

const LIST = 'found.ts';

function writeList(folder: string, belongs: (file: string) => boolean): void {
  const list = `${folder}/${LIST}`;
  const paths = sourceFiles(folder)
    .filter((file) => file !== list && !file.endsWith('.test.ts') && belongs(file))
    .map((file) => file.slice(folder.length + 1, -'.ts'.length))
    .sort();
  const lines = paths.map((path) => `export * as $${path.replace(/\W/g, '_')} from './${path}';\n`);
  writeChanged(list, `// Made by content/lists.ts.\n${lines.join('')}`);
}

export function writeLists(): void {
  writeList('content/tables', (file) => !/^content\/tables\/(all|step)\.ts$/.test(file));
  writeList('content/art', (file) => /^export const entries\b/m.test(readFileSync(file, 'utf8')));
}
