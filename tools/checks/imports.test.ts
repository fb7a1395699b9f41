/*
 * Checks the import rules through faultsOf, with a path and a line of text for each case; the
 * files themselves are not read. The first table lists pairs that must be refused and a piece of
 * the expected reason, the second lists pairs that must pass. The last test covers type imports,
 * for which some of the rules are lifted.
 */
import { expect, test } from 'vitest';
import { faultsOf } from './imports';

// Paths are relative to the importing file. From client/net/WebManager.ts, '../ui/view/ViewMgr'
// becomes client/ui/view/ViewMgr, which is level 3 against 2 and so refused.
test.each([
  ['client/engine/nodes/node.ts', '../../core/state/GameData', 'knows nothing of the game'],
  ['client/engine/nodes/node.ts', '../../ui/tables/UISkin', 'knows nothing of the game'],
  ['client/engine/nodes/node.ts', '../../../protocol/messages', 'knows nothing of the game'],
  ['client/core/state/GameData.ts', '../../net/WebManager', 'engine < core'],
  ['client/net/WebManager.ts', '../ui/view/ViewMgr', 'engine < core'],
  ['client/ui/view/ViewMgr.ts', '../../biz/module/city/shell/GameLayer', 'engine < core'],
  ['client/biz/common/redPoint/isRed.ts', '../../module/city/shell/GameLayer', 'engine < core'],
  ['client/biz/module/city/shell/GameLayer.ts', '../../../../app/root/GameMgr', 'engine < core'],
  ['client/biz/social/mail/MailLayer.ts', '../../module/war/NewWarLayer', 'views by name'],
  ['client/biz/module/war/NewWarLayer.ts', '../city/shell/chat/ChatLayer', 'views by name'],
  ['client/app/root/GameMgr.ts', '../../biz/module/city/shell/GameLayer', 'before the login'],
  ['client/ui/tables/UISkin.ts', '../view/ViewMgr', 'UI tables import nothing'],
  ['client/net/WebManager.ts', '../../server/start', 'meet in protocol/'],
  ['server/start.ts', '../client/core/utils/string', 'meet in protocol/'],
  ['protocol/codec.ts', '../server/start', 'stands alone'],
  ['client/core/cfg/rows.ts', '../../../content/tables/all', 'only their types'],
  ['server/rules/hero/heroes.ts', '../../../content/art/hero/heads', 'nothing that draws'],
  ['client/ui/view/ViewMgr.ts', './testView', 'only tests'],
  ['client/ui/view/ViewMgr.ts', './index', 'index files'],
])('%s may not import %s', (file, to, why) => {
  // All of these load the module when the program runs, so none may pass as an import of types.
  // The second spreads over several lines, and is still reported at the line where it begins.
  const ways = [
    `import { a } from '${to}';`,
    `import {\n  a,\n} from '${to}';`,
    `import '${to}';`,
    `export * from '${to}';`,
  ];
  for (const way of [...ways, `const { a } = await import('${to}');`])
    expect(faultsOf(file, `// First line.\n${way}`)).toEqual([expect.stringMatching(`^${file}:2 imports .*${why}`)]);
});

// These lie close to the limits: ui and biz/common share a level, the shell may import views of
// other features, mail may import its own views, one test helper may use another, and a test file
// is not examined.
test.each([
  ['client/core/state/GameData.ts', '../../engine/nodes/node'],
  ['client/core/state/GameData.ts', '../../ui/tables/UISkin'],
  ['client/core/state/GameData.ts', '../../../protocol/messages'],
  ['client/ui/view/ViewMgr.ts', '../../biz/common/redPoint/isRed'],
  ['client/app/root/GameMgr.ts', '../../biz/module/city/shell/chat/chatList'],
  ['client/biz/module/city/shell/GameLayer.ts', '../../war/NewWarLayer'],
  ['client/biz/social/mail/MailLayer.ts', './MailInfoLayer'],
  ['server/rules/hero/heroes.ts', '../../../content/tables/hero/heroData'],
  ['client/ui/popups/testNet.ts', '../view/testView'],
  ['client/net/gameServer.test.ts', '../../server/testServer'],
])('%s may import %s', (file, to) => {
  expect(faultsOf(file, `import { a } from '${to}';`)).toEqual([]);
});

test('types may come from above, except into the engine, and from the tables', () => {
  const types = (file: string, to: string) => faultsOf(file, `import type { A } from '${to}';`).length;
  expect(types('client/core/state/GameData.ts', '../../net/WebManager')).toBe(0);
  expect(types('client/core/cfg/rows.ts', '../../../content/tables/all')).toBe(0);
  // The engine's rule comes without an exception for types, and so does the one between client and
  // server.
  expect(types('client/engine/nodes/node.ts', '../../core/state/GameData')).toBe(1);
  expect(types('client/net/WebManager.ts', '../../server/start')).toBe(1);
});
