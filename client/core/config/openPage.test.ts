/*
 * Runs openPage and loadLib against a stubbed document and location. Script elements are plain
 * objects collected in `scripts`, and nothing loads by itself: a test calls onload or onerror to
 * settle the promise that loadLib returned. The stubs are built anew before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadLib } from './loadLib';
import { openPage } from './openPage';
import { type PageConfig, pageConfig } from './pageConfig';

const page = globalThis as { GAME_CFG?: PageConfig | null };
let scripts: { src: string; onload(): void; onerror(): void }[];
let splash: { classList: { add: (name: string) => void } };

beforeEach(() => {
  scripts = [];
  splash = { classList: { add: vi.fn() } };
  vi.stubGlobal('location', { href: 'https://game/', origin: 'https://game' });
  vi.stubGlobal('document', {
    // Only the splash itself exists; the bar and the retry button come back as null, which
    // loadingView skips.
    getElementById: (id: string) => (id === 'splash' ? splash : null),
    createElement: () => ({}),
    head: { append: (script: (typeof scripts)[0]) => scripts.push(script) },
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  // GAME_CFG is set directly and not through stubGlobal, so it has to be removed by hand.
  delete page.GAME_CFG;
});

const named = { sdk: 'own', logLevel: 'error' };

// In the first and third case openPage fills in its defaults, which name no SDK, so selSdk drops
// them and pageConfig gives an empty object.
test.each([
  ['no channel and a silent page', undefined, undefined, {}],
  ['a page that names its SDK', undefined, named, named],
  ['an unknown channel', '$sdk_name', undefined, {}],
])('%s', async (_, channel, given, config) => {
  page.GAME_CFG = given;
  const game = vi.fn().mockResolvedValue(null);
  await openPage(channel, game);
  expect([pageConfig(), scripts.length, game.mock.calls.length]).toEqual([config, 0, 1]);
});

test('the script of a channel comes before the game', async () => {
  const game = vi.fn().mockResolvedValue(null);
  // openPage runs without a pause up to the wait for the script, so the script is already appended
  // here and the game not yet asked for.
  const opening = openPage('fast_xiaomi', game);
  expect([scripts.length, game.mock.calls.length]).toEqual([1, 0]);
  scripts[0]!.onload();
  await opening;
  expect(game).toHaveBeenCalledOnce();
  expect(pageConfig()).toMatchObject({ host: 'prod', sdk: 'fast_xiaomi', autoShowUser: true });
});

test('a script from elsewhere needs the hash of its content', async () => {
  await expect(loadLib('https://elsewhere/sdk.js')).rejects.toThrow();
  const loading = loadLib('https://elsewhere/sdk.js', 'sha384-x');
  // Just one entry, since the call without a hash was rejected before it made an element.
  expect(scripts).toMatchObject([{ src: 'https://elsewhere/sdk.js', integrity: 'sha384-x' }]);
  scripts[0]!.onload();
  await loading;
});

test('a script that does not come stops the start with a message', async () => {
  const [game, error] = [vi.fn(), vi.spyOn(console, 'error').mockReturnValue()];
  const opening = openPage('fast_oppo', game);
  scripts[0]!.onerror();
  // Resolves despite the failed script, because openPage catches the error, logs it and marks the
  // splash as failed.
  await opening;
  expect([game.mock.calls.length, error.mock.calls.length]).toEqual([0, 1]);
  expect(splash.classList.add).toHaveBeenCalledWith('failed');
  error.mockRestore();
});
