/** Writes the types of all views by their names, so that whoever opens one is checked and none has to add itself. */
import { readFileSync } from 'node:fs';
import { sourceFiles, writeChanged } from '../files';

/** The views of a file, as it registers them: `@gameview('MailLayer') export class MailLayer`. */
export const viewsIn = (text: string): { name: string; type: string }[] =>
  [...text.matchAll(/^@gameview\(\s*'(\w+)'[\s\S]*?^export class (\w+)/gm)].map(([, name, type]) => ({
    name: name!,
    type: type!,
  }));

export function listViews(): void {
  const lines = sourceFiles('client')
    .filter((file) => !file.endsWith('.test.ts'))
    .flatMap((file) => {
      const path = file.replace(/^client/, '../..').replace(/\.ts$/, '');
      return viewsIn(readFileSync(file, 'utf8')).map(
        ({ name, type }) => `  ${name}: typeof import('${path}').${type};\n`,
      );
    });
  const text = `// Made by tools/building/registeredViews.ts.\nexport interface FoundViews {\n${lines.sort().join('')}}\n`;
  writeChanged('client/core/hub/foundViews.ts', text);
}
