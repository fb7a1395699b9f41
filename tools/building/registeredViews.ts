/** Lists all views by their names with their types, so that whoever opens one is checked and none has to add itself. */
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

const MADE = '// Made by tools/building/registeredViews.ts.\n';
const TABLES = 'client/ui/tables';

export function listViews(): void {
  const views = registeredViews();
  const types = views.map(({ file, name, type }) => {
    const path = file.replace(/^client/, '../..').replace(/\.ts$/, '');
    return `  ${name}: typeof import('${path}').${type};\n`;
  });
  writeChanged('client/core/hub/foundViews.ts', `${MADE}export interface FoundViews {\n${types.sort().join('')}}\n`);

  const named = readFileSync(`${TABLES}/UIName.ts`, 'utf8');
  const names = views
    .filter(({ name }) => !named.includes(`'${name}'`))
    .map(({ name }) => `  UI_Name_${name.replace(/Layer$/, '')}: '${name}',\n`);
  writeChanged(`${TABLES}/foundNames.ts`, `${MADE}export const foundNames = {\n${names.sort().join('')}} as const;\n`);
}
