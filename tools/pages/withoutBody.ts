/*
 * Turns the text of a page file into a short module that exports the same names, each as a class
 * made from its path and base. It only matches text and runs nothing, so the page's own imports
 * vanish too.
 */
import { relative } from 'node:path';

const BASES = { Page: 'View', DialogPage: 'Dialog' } as const;
const engine = new URL('../../client/engine/', import.meta.url).pathname;

/** The same exports as a page file's, as classes that know only their path. */
export function withoutBody(code: string, file: string): string {
  const pages = [...code.matchAll(/^export const (\w+) = (Page|DialogPage)\(\s*'([^']+)'/gm)];
  // Types are not counted, since they leave nothing at run time.
  const exports = code.match(/^export (?!type|interface)/gm) ?? [];
  if (pages.length !== exports.length)
    throw new Error(`${relative('.', file)} exports more than pages. Other exports would be missing in the client.`);
  return [
    `import { Dialog } from '${engine}dialogs/dialog';`,
    `import { pageClass } from '${engine}pages/pageClass';`,
    `import { View } from '${engine}nodes/view';`,
    ...pages.map(([, name, kind, path]) => `export const ${name} = pageClass('${path}', ${BASES[kind as 'Page']});`),
  ].join('\n');
}
