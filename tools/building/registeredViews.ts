/** Writes the types of all views by their names, so that whoever opens one is checked and none has to add itself. */
import { readFileSync } from 'node:fs';
import { sourceFiles, writeChanged } from '../files';

/** The views of a file, as it registers them: `@gameview('MailLayer') export class MailLayer`. */
export const viewsIn = (text: string): { name: string; type: string }[] =>
  [...text.matchAll(/^@gameview\(\s*'(\w+)'[\s\S]*?^export class (\w+)/gm)].map(([, name, type]) => ({
    name: name!,
    type: type!,
  }));

/** All views of the game, each with its file. */
export const registeredViews = () =>
  sourceFiles('client')
    .filter((file) => !file.endsWith('.test.ts'))
    .flatMap((file) => viewsIn(readFileSync(file, 'utf8')).map((view) => ({ file, ...view })));

export function listViews(): void {
  const lines = registeredViews().map(({ file, name, type }) => {
    const path = file.replace(/^client/, '../..').replace(/\.ts$/, '');
    return `  ${name}: typeof import('${path}').${type};\n`;
  });
  const text = `// Made by tools/building/registeredViews.ts.\nexport interface FoundViews {\n${lines.sort().join('')}}\n`;
  writeChanged('client/core/hub/foundViews.ts', text);
}
