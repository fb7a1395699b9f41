import * as found from './found';
import type { Table } from './table';

type Modules = typeof found;
type FoundTable = { [M in keyof Modules]: Extract<Modules[M][keyof Modules[M]], Table> }[keyof Modules];

const isTable = (value: unknown): value is FoundTable => value instanceof Object && 'file' in value && 'rows' in value;
/** All that the modules of this folder export. */
export const exported = Object.values<object>(found).flatMap((module): unknown[] => Object.values(module));

/** Every table that a module of this folder exports. The other files are written empty. */
export const tables: readonly FoundTable[] = [...new Set(exported.filter(isTable))];

for (const table of tables)
  if (tables.find(({ file }) => file === table.file) !== table) throw new Error(`Two tables fill ${table.file}`);
