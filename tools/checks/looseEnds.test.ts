/*
 * Breaks the client's real sources in one place per case, and expects looseEnds to tell of that
 * and nothing else. A fault that the sources already have would therefore fail every case.
 */
import { expect, test } from 'vitest';
import { clientSources, looseEnds } from './looseEnds';

const sources = clientSources();
const MAIL = [...sources.keys()].find((file) => file.endsWith('/MailLayer.ts'))!;

test.each<[string, file: string, text: string | undefined, RegExp]>([
  [
    'a view that is gone',
    'client/biz/module/war/rewards/idle/GuajiRewardLayer.ts',
    undefined,
    /UIName lists GuajiRewardLayer/,
  ],
  ['a view without a tour', MAIL.replace('.ts', '.tour.ts'), undefined, /MailLayer has no tour/],
  ['a view that nothing opens', 'client/biz/module/arena/tickets.ts', undefined, /nothing opens AddItemLayer/],
  ['an unused name that is opened', 'client/a.ts', 'showView(UIName.UI_Name_WarRank)', /UIName lists WarRankLayer/],
  ['a request without a rule', 'client/a.ts', 'sendMsg(ArenaReplayRequest)', /ArenaReplayRequest, and no rule/],
  ['a table without rows', 'client/a.ts', 'getJsonRes(Res.Json.JSON_TargetReward)', /is read, and has no rows/],
])('finds %s', async (_, file, text, told) => {
  // A copy, since all cases share `sources`. Without a text the file is taken away; with one it is
  // added.
  const changed = new Map(sources);
  if (text) changed.set(file, text);
  else changed.delete(file);
  expect(await looseEnds(changed)).toEqual([expect.stringMatching(told)]);
});
