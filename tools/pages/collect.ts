/** Writes the UI description file, and the login's share of it, into the folder that is named. */

import { writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { LOGIN_PAGES } from '../../client/core/res/versions';
import type { PageClass } from '../../client/engine/pages/pageClass';
import type { Description } from '../../client/engine/pages/pages';
import { faultsOf } from './faults';
import { importsOf, isOfLogin, pageFiles } from './files';

const pages: Record<string, Description> = {};
const loginPages: typeof pages = {};
const loginFiles = importsOf(pageFiles().filter(isOfLogin));
const faults: string[] = [];
for (const file of pageFiles()) {
  const exported = Object.values(await import(resolve(file))) as PageClass<never>[];
  for (const { pagePath, description } of exported) {
    if (pages[pagePath]) faults.push(`${file}: there is another page ${pagePath}`);
    faults.push(...faultsOf(description!).map((fault) => `${file}: ${fault}`));
    pages[pagePath] = description!;
    if (loginFiles.includes(file)) loginPages[pagePath] = description!;
  }
}
for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exit(1);

/** A page inside another one is written as its path, under which the client will look for it. */
function plain(_key: string, value: unknown): unknown {
  if (typeof value !== 'function') return value;
  const { pagePath } = value as PageClass<never>;
  if (!pages[pagePath]) throw new Error(`The page ${pagePath} lies inside another, so a page file has to export it.`);
  return pagePath;
}
writeFileSync(join(process.argv[2]!, 'ui.json'), JSON.stringify(pages, plain));
writeFileSync(join(process.argv[2]!, LOGIN_PAGES), JSON.stringify(loginPages, plain));
