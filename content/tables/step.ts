/*
 * Writes the client's configuration files as JSON into the given folder. Empty files for the names
 * that the client lists come first, then the tables, the global parameters and the texts. Later
 * writes replace earlier ones, so the empty files must stay in front.
 */
import { copyFileSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { CONFIG } from '../../client/core/res/configTables';
import { Json } from '../../client/core/res/jsonTables';
import type { Step } from '../step';
import { tables } from './all';
import { parameters } from './parameters';

const TEXTS = 'content/tables/texts';

/** Writes every configuration file: those without rows too, since start-up loads them all. */
export const tableStep: Step = {
  name: 'tables',
  inputs: [
    'content/tables',
    'content/names',
    'protocol/enums',
    'server/battle',
    'server/rules/battle/attributes.ts',
    'client/core/res/configTables.ts',
    'client/core/res/jsonTables.ts',
  ],
  async run(into) {
    // Not recursive: `into` must exist already and must not yet hold a `cfg` folder, or this
    // throws.
    mkdirSync(join(into, 'cfg'));
    const write = (file: string, content: object) => writeFileSync(join(into, file), JSON.stringify(content));
    const keyed: string[] = Object.values(CONFIG);
    for (const file of keyed) write(file, {});
    // No empty list is written for `cfg/x.json` when `CONFIG` has `cfg/x-new.json`.
    for (const file of Object.values(Json)) if (!keyed.includes(file.replace('.json', '-new.json'))) write(file, []);
    for (const table of tables) write(table.file, table.content);
    write(CONFIG.GLOBAL_PARAMETER, parameters);
    for (const text of readdirSync(TEXTS)) copyFileSync(join(TEXTS, text), join(into, 'cfg', text));
  },
};
