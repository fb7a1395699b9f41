/*
 * Checks how `wxUtils.getRes` finds the files of a version, and what the player meets when it
 * cannot. `start` sets the version, runs `getRes` against a new `StandInMiniGame` and then waits
 * one timer turn, because `getRes` does not wait for the switches or the payment page. The tests
 * then compare `GameConfig`, `wxStatus` and the pages that were asked for.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loader } from '../../../engine/loading/loader';
import { GameConfig } from '../../config/GameConfig';
import { StandInMiniGame } from './standInMiniGame';
import { wxStatus, wxUtils } from './wxUtils';

const page = globalThis as { isIos?: string };
let platform: StandInMiniGame;

beforeEach(() => {
  for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
  platform = new StandInMiniGame();
  // The address under `ver7` has a `=` of its own and must survive the splitting: a value ends
  // only at `&`. The line break at the end has to be trimmed, or `shenhe` would not equal '8'.
  Object.assign(platform.answers, {
    'res/index_resnew.html': 'ver7=https://files.example/?v=7/&ver8=https://files.example/8/&shenhe=8\n',
    'WX_ACT/index_act.html': 'share=1&kuaisujinru=1&isCanChat=1',
    'WX_ACT/index_actshenhe.html': 'haoping=1&isCanChat=0',
    'pay/paystatus.html': 'iosPay=1',
    'pay/paystatusshenhe.html': 'iosPay=0',
  });
  GameConfig.channels = { miniGamePages: 'https://pages.example/game/' };
});
afterEach(() => {
  platform.leave();
  delete page.isIos;
  vi.restoreAllMocks();
});

/** Starts with a version of the files, and tells whether the game goes on. */
async function start(resVersion: string): Promise<boolean> {
  GameConfig.resVersion = resVersion;
  const loads = vi.fn();
  await wxUtils.getRes(loads);
  // The switches come while the game is loading.
  await new Promise((resolve) => setTimeout(resolve));
  return loads.mock.calls.length === 1;
}
const pages = () => platform.take<{ url: string }>('request').map(({ url }) => /game\/(.*)\?r=/.exec(url)![1]);

test('a version that players have', async () => {
  // Set beforehand: it stays true because the payment page is not read while `isIos` is unset.
  GameConfig.isCanPay = true;
  expect(await start('7')).toBe(true);
  expect(loader.url('a.png')).toBe('https://files.example/?v=7/a.png');
  expect(wxStatus).toMatchObject({ WX_ZXFX: 1, WX_QUICKENTER: 1, WX_HP: 0 });
  expect([GameConfig.isShenHe, GameConfig.isCanChat, GameConfig.isCanPay]).toEqual([undefined, true, true]);
  expect(pages()).toEqual(['res/index_resnew.html', 'WX_ACT/index_act.html']);
});

test('a version under review, on the system that wants to know of payments', async () => {
  // Both start as true, so the false values below must come from the pages. `isShenHe` is set
  // before either page is read, which is why both names end in `shenhe`.
  Object.assign(GameConfig, { isCanPay: true, isCanChat: true });
  page.isIos = 'ios';
  expect(await start('8')).toBe(true);
  expect(wxStatus).toMatchObject({ WX_ZXFX: 0, WX_HP: 1 });
  expect([GameConfig.isShenHe, GameConfig.isCanChat, GameConfig.isCanPay]).toEqual([true, false, false]);
  expect(pages()).toEqual(['res/index_resnew.html', 'WX_ACT/index_actshenhe.html', 'pay/paystatusshenhe.html']);
});

test('switches that do not come change nothing', async () => {
  // The read fails before `initWxStatus` assigns anything, so chat stays on, and the game has
  // started regardless.
  delete platform.answers['WX_ACT/index_act.html'];
  GameConfig.isCanChat = true;
  expect([await start('7'), GameConfig.isCanChat, wxStatus.WX_ZXFX]).toEqual([true, true, 0]);
});

// At retries 0, 1 and 2 a confirmation leads to another search. The question at 3 cannot be
// cancelled and ends the game even when confirmed, which makes 4 for a player who keeps confirming
// and 1 for one who refuses at once.
test.each([
  ['an unreachable host', '7', true, 4],
  ['a version that nobody knows', '9', true, 4],
  ['a player who gives up', '9', false, 1],
])('%s leads out of the game', async (_, version, confirms, questions) => {
  if (version === '7') delete platform.answers['res/index_resnew.html'];
  platform.confirms = confirms;
  expect(await start(version)).toBe(false);
  const asked = platform.take<{ content: string }>('showModal').map(({ content }) => content);
  expect([asked.length, asked.at(-1)]).toEqual([
    questions,
    questions === 4 ? '资源获取失败，请退出重试！' : '资源获取失败，是否重试？',
  ]);
  expect(platform.take('exitMiniProgram')).toHaveLength(1);
});
