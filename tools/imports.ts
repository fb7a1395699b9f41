/** Tells which imports go against the order of the house. */
import { readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { sourceFiles } from './files';

/**
 * A file may import from its own level or a lower one.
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
 * The `!` holds only for paths that begin with client, where the last entry catches the rest. So
 * fault asks under() about both files before it compares levels.
 */
const level = (file: string) => layers.find(([folder]) => file.startsWith(folder))![1];
const under = (file: string, ...folders: string[]) => folders.some((folder) => file.startsWith(`${folder}/`));

/** Why an import is wrong, or nothing. */
function fault(from: string, to: string, typeOnly: boolean): string | undefined {
  // The first rule that fits gives the reason, so an index file is told as such even where it also
  // breaks the order.
  if (/\/index(\.ts)?$/.test(to)) return 'import the file that defines the name: index files hide who needs whom';
  if (under(from, 'client/engine') && !under(to, 'client/engine'))
    return 'the engine knows nothing of the game, so that it can be tested and replaced alone';
  if (under(from, 'client/ui/tables') && !under(to, 'client/ui/tables'))
    return 'the UI tables import nothing, since everybody imports them';
  if (under(from, 'client') && under(to, 'server')) return 'client and server meet in protocol/ only';
  if (under(from, 'server') && under(to, 'client')) return 'client and server meet in protocol/ only';
  if (under(from, 'protocol') && !under(to, 'protocol')) return 'protocol/ stands alone, since both sides use it';
  if (under(from, 'client') && under(to, 'content') && !typeOnly)
    return 'the client loads tables at run time; it takes only their types from content/';
  // client/net (2) importing client/ui (3) is told; the other way round passes. Type imports are
  // gone at run time, so they cannot load a class too early.
  if (under(from, 'client') && under(to, 'client') && !typeOnly && level(to) > level(from))
    return 'imports go engine < core < net < ui < features < app, or classes meet each other half loaded';
  return undefined;
}

export function importFaults(folder = ''): string[] {
  const faults: string[] = [];
  for (const file of sourceFiles(folder)) {
    if (/\.(test|tour)\.ts$/.test(file) || under(file, 'tests', 'tools')) continue;
    const text = readFileSync(file, 'utf8');
    // Group 1 is the word `type`, group 2 a path that begins with a dot, so packages are passed
    // over. Names may spread over several lines, but no quote or semicolon may stand among them,
    // which keeps a match within one statement.
    for (const match of text.matchAll(/^(?:import|export)\s+(type\s+)?(?:[^'";]*?\sfrom\s+)?['"](\.[^'"]+)['"]/gm)) {
      // From client/ui/a.ts, '../net/b' becomes client/net/b, the form in which the folders above
      // are written.
      const why = fault(file, relative('.', join(dirname(file), match[2]!)), match[1] !== undefined);
      const line = text.slice(0, match.index).split('\n').length;
      if (why) faults.push(`${file}:${line} imports ${match[2]}: ${why}`);
    }
  }
  return faults;
}
