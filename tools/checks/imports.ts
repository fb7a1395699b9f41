/** Tells which imports go against the order of the house. */
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { sourceFiles } from '../files';

/**
 * Code may import values from its own level or a lower one, not from a higher one.
 */
type Layer = readonly [folder: string, level: number];

// The first folder that fits decides.
const layers: readonly Layer[] = [
  ['client/ui/tables', 0],
  ['client/engine', 0],
  ['client/core', 1],
  ['client/net', 2],
  ['client/ui', 3],
  ['client/biz/common', 3],
  ['client/service/extension', 3],
  ['client/app', 5],
  ['client/main.ts', 5],
  ['client', 4],
];
/**
 * Only for paths in client/, where the last entry fits whatever is left; for others the search
 * finds nothing and this throws.
 */
const level = (file: string) => layers.find(([folder]) => file.startsWith(folder))![1];
/**
 * The added slash keeps a folder from matching another whose name merely begins alike.
 */
const under = (file: string, ...folders: string[]) => folders.some((folder) => file.startsWith(`${folder}/`));
/** `testServer.ts` and its like help tests. */
const isTestHelper = (file: string) => /(^|\/)test[A-Z]\w*(\.ts)?$/.test(file);

/** The folder of a feature; undefined for all that features share. */
const featureOf = (file: string) => /^client\/biz\/(module\/[^/]+|social|activity)\//.exec(file)?.[1];
/**
 * The ending is optional because imports are written without it, while the importing file has it.
 */
const isView = (file: string) => /(Layer|View)(\.ts)?$/.test(file);

/** Why an import is wrong, or nothing. */
function fault(from: string, to: string, typeOnly: boolean): string | undefined {
  // The first rule that fits gives the reason, so the order decides what is told. Rules that do
  // not ask for typeOnly hold for types too.
  if (/\/index(\.ts)?$/.test(to)) return 'import the file that defines the name: index files hide who needs whom';
  if (isTestHelper(to) && !isTestHelper(from)) return 'only tests use what is named after them';
  if (under(from, 'client/engine') && !under(to, 'client/engine'))
    return 'the engine knows nothing of the game, so that it can be tested and replaced alone';
  if (under(from, 'client/ui/tables') && !under(to, 'client/ui/tables'))
    return 'the UI tables import nothing, since everybody imports them';
  if (under(from, 'client') && under(to, 'server')) return 'client and server meet in protocol/ only';
  if (under(from, 'server') && under(to, 'client')) return 'client and server meet in protocol/ only';
  if (under(from, 'server') && under(to, 'content') && !under(to, 'content/tables', 'content/names'))
    return 'the server takes rows and names from content/, and nothing that draws';
  if (under(from, 'protocol') && !under(to, 'protocol')) return 'protocol/ stands alone, since both sides use it';
  if (under(from, 'client') && under(to, 'content') && !typeOnly)
    return 'the client loads tables at run time; it takes only their types from content/';
  if (under(from, 'client') && under(to, 'client') && !typeOnly && level(to) > level(from))
    return 'imports go engine < core < net < ui < features < app, or classes meet each other half loaded';
  // For client/biz/module/war/NewWarLayer this is "module/war"; all folders in client/biz/social
  // count as the one feature "social".
  const [own, other] = [featureOf(from), featureOf(to)];
  // The shell holds the pages between which the menu bar leads.
  const isFree = typeOnly || under(from, 'client/biz/module/city/shell');
  if (own && other && own !== other && isView(to) && !isFree)
    return "features open each other's views by name, so that each can be changed alone";
  if (other && isView(to) && !typeOnly && under(from, 'client/app') && !under(from, 'client/app/dev'))
    return 'start-up opens the features by name, or their code would be loaded before the login';
  return undefined;
}

/**
 * Groups 1 and 2 hold `type` and the path of a static import or export, groups 3 and 4 `typeof`
 * and the path of `import()`. Only paths that begin with a dot match, so packages are left out. In
 * `import { type A } from './b'` group 1 stays empty, and the import counts as one of values.
 */
const IMPORT =
  /^(?:import|export)\s+(type\s+)?(?:[^'";]*?\sfrom\s+)?['"](\.[^'"]+)['"]|(typeof\s+)?\bimport\(\s*['"](\.[^'"]+)['"]\s*\)/gm;

/** The wrong imports of one file, each with its line and the reason. */
export function faultsOf(file: string, text: string): string[] {
  if (/\.(test|tour)\.ts$/.test(file) || under(file, 'tests', 'tools')) return [];
  return [...text.matchAll(IMPORT)].flatMap((match) => {
    // Joined with the importing file's folder, the path starts at the root of the house again, as
    // the rules expect.
    const to = (match[2] ?? match[4])!;
    const why = fault(file, join(dirname(file), to), (match[1] ?? match[3]) !== undefined);
    const line = text.slice(0, match.index).split('\n').length;
    return why ? [`${file}:${line} imports ${to}: ${why}`] : [];
  });
}

export const importFaults = (folder?: string): string[] =>
  sourceFiles(folder).flatMap((file) => faultsOf(file, readFileSync(file, 'utf8')));
