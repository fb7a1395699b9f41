/** What the client names and the compiler cannot see to be there: views, their tours, rules, wordings and rows. */

import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { CONFIG } from '../../client/core/res/configTables';
import { Json } from '../../client/core/res/jsonTables';
import { UIText } from '../../client/core/text/UIText';
import { UIName, unusedNames } from '../../client/ui/tables/UIName';
import { tables } from '../../content/tables/all';
import type { RequestClass } from '../../protocol/codec';
import * as messages from '../../protocol/messages';
import { ruleFor } from '../../server/game/answer';
import { loadFeatures } from '../../server/start';
import { viewsIn } from '../building/registeredViews';
import { sourceFiles } from '../files';

/** The texts of the client's files by their paths. */
export type Sources = ReadonlyMap<string, string>;

export const clientSources = (): Map<string, string> =>
  new Map(
    sourceFiles('client')
      .filter((file) => !file.endsWith('.test.ts'))
      .map((file) => [file, readFileSync(file, 'utf8')]),
  );

const found = (sources: Sources, pattern: RegExp) =>
  new Set([...sources.values()].flatMap((text) => [...text.matchAll(pattern)].map(([, name]) => name!)));

const NO_VIEWS: readonly string[] = [UIName.UI_Name_NULL, UIName.UI_Name_War];

/** The parts of the house side by side, for developers, and two that are complete and wait for a way that leads there. */
const UNOPENED: readonly string[] = ['ShowRoomLayer', 'SettingLayer', 'TXDetailLayer'];

/** Views that no other file names, but to ask whether they are there. */
function unopened(sources: Sources): string[] {
  const words = [...sources]
    .filter(([file]) => !/(\.tour|UIName|found\w+)\.ts$/.test(file))
    .map(([file, text]) => {
      const opening = text.replace(/^import type [^;]*;$|\blayerIsInStage(<\w+>)?\([^)]*\)/gm, '');
      return [file, new Set(opening.match(/\b[A-Z]\w+\b/g))] as const;
    });
  const keyOf = new Map<string, string>(Object.entries(UIName).map(([key, name]) => [name, key]));
  const isNamed = (name = '', own: string) => words.some(([file, named]) => file !== own && named.has(name));
  return [...sources].flatMap(([file, text]) =>
    viewsIn(text)
      .filter(({ name }) => !UNOPENED.includes(name) && !isNamed(name, file) && !isNamed(keyOf.get(name), file))
      .map(({ name }) => `${file}: nothing opens ${name}`),
  );
}

function viewFaults(sources: Sources): string[] {
  const registered = new Set([...sources.values()].flatMap((text) => viewsIn(text).map(({ name }) => name)));
  const others = new Map([...sources].filter(([file]) => !/(UIName|foundNames)\.ts$/.test(file)));
  const named = found(others, /\b(UI_Name_\w+|\w+Layer(?='))/g);
  const needsNone = (key: string, name: string) =>
    NO_VIEWS.includes(name) || (key in unusedNames && !named.has(key) && !named.has(name));
  const files = new Set([...sources.keys()].map((file) => basename(file)));
  return [
    ...Object.entries(UIName)
      .filter(([key, name]) => !registered.has(name) && !needsNone(key, name))
      .map(([, name]) => `UIName lists ${name}, and no view is registered under it`),
    ...unopened(sources),
    ...[...registered].filter((name) => !files.has(`${name}.tour.ts`)).map((name) => `${name} has no tour`),
  ];
}

/** The connection answers these itself. */
const OF_THE_LINE: readonly unknown[] = [messages.HeartbeatRequest, messages.AuthenticationRequest];

function ruleFaults(sources: Sources): string[] {
  const named = found(sources, /\b(\w+Request)\b/g);
  return Object.entries(messages)
    .filter(([name, type]) => named.has(name) && !OF_THE_LINE.includes(type) && !ruleFor(type as RequestClass))
    .map(([name]) => `The client can send ${name}, and no rule answers it`);
}

/** A key that is not there at all does not compile. */
const textFaults = (): string[] =>
  Object.entries(UIText)
    .filter(([, wording]) => Object.keys(wording).length === 0)
    .map(([key]) => `UIText.${key} has no wording`);

/** The parameters are no rows, and the raid's shop has a name in the client while its wares come from the server. */
const WITHOUT_ROWS: readonly string[] = [CONFIG.GLOBAL_PARAMETER, CONFIG.GWAR_QXWC_SHOP];

function tableFaults(sources: Sources): string[] {
  const read = found(sources, /\b(?:CONFIG|Json)\.(\w+)/g);
  const filled = new Set<string>(tables.filter(({ rows }) => rows.length > 0).map(({ file }) => file));
  // A plain name may be answered from its keyed twin.
  const hasRows = (file: string) =>
    WITHOUT_ROWS.includes(file) || filled.has(file) || filled.has(file.replace('.json', '-new.json'));
  const empty = tables.map(({ file }) => file).filter((file) => !filled.has(file));
  const unfilled = Object.entries({ ...CONFIG, ...Json }).flatMap(([key, file]) =>
    read.has(key) && !hasRows(file) ? file : [],
  );
  return [...new Set([...empty, ...unfilled])].map((file) => `${file} is read, and has no rows`);
}

export async function looseEnds(sources: Sources = clientSources()): Promise<string[]> {
  await loadFeatures();
  return [...viewFaults(sources), ...ruleFaults(sources), ...textFaults(), ...tableFaults(sources)];
}
