import { copyFileSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Step } from '../step';
import { tables } from './all';
import { KEYED_FILES, LISTED_FILES } from './files';
import { parameters } from './parameters';

const TEXTS = 'content/tables/texts';

/** Writes every configuration file: those without rows too, since start-up loads them all. */
export const tableStep: Step = {
  name: 'tables',
  inputs: ['content/tables', 'content/names', 'protocol/enums'],
  async run(into) {
    mkdirSync(join(into, 'cfg'));
    const write = (file: string, content: object) => writeFileSync(join(into, file), JSON.stringify(content));
    for (const file of KEYED_FILES) write(file, {});
    for (const file of LISTED_FILES) write(file, []);
    for (const table of tables) write(table.file, table.content);
    write('cfg/globalParameter.json', parameters);
    for (const text of readdirSync(TEXTS)) copyFileSync(join(TEXTS, text), join(into, 'cfg', text));
  },
};
