/*
 * Runs the real `Main` on a test stage, with a fetcher that serves a handful of files from memory.
 * `missing` decides which addresses fail, and can be changed in the middle of a test to let a
 * retry succeed. Console lines are collected in `lines`, from which the order of the steps is
 * read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../core/log/Logger';
import { VERSIONS } from '../../core/res/versions';
import { GameData } from '../../core/state/GameData';
import { loader } from '../../engine/loading/loader';
import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import { GameLoad } from '../loading/GameLoad';
import { LoadingLayer } from '../loading/LoadingLayer';
import { registerLoginClasses } from './loginClasses';
import { Main } from './Main';

const CONFIG = {
  host: { target: 'local' },
  sdk: { name: 'kroqa' },
  uiUrl: 'ui.json',
  UPDATE_SEND_CMD_TIME: 50,
  release: 'dev',
};

/**
 * Addresses that are not listed here are answered with an empty object, so a file fails just when
 * the fetcher refuses it.
 */
const FILES: Record<string, object> = {
  'config.json': CONFIG,
  [VERSIONS]: { 'res/atlas/tongyong.atlas': 'res/atlas/tongyong.atlas' },
  'res/atlas/tongyong.atlas': { pages: [], scale: 1, frames: {} },
};

let play: TestStage;
let lines: unknown[];
/** What the content server does not give. */
let missing: string[];

beforeEach(() => {
  play = startTestStage();
  missing = [];
  lines = [];
  // The start puts the logger between the console and its outputs.
  for (const outputs of [console, Logger.ORI_LOG_FUNC])
    for (const level of ['debug', 'log', 'trace', 'info', 'warn', 'error'] as const)
      vi.spyOn(outputs, level).mockImplementation((line) => void lines.push(line));
  vi.stubGlobal('navigator', { userAgent: 'Chrome' });
  // Reads `missing` at each request, so a later assignment takes effect without a new fetcher.
  loader.fetcher = async (address) => {
    // The start ends at the login, which needs no tables.
    if (['cfg/', ...missing].some((name) => address.includes(name))) throw new Error('404');
    const content = FILES[address] ?? {};
    return new TextEncoder().encode(JSON.stringify(content)).buffer as ArrayBuffer;
  };
  registerLoginClasses();
  // Vitest runs a function returned from `beforeEach` after the test. What `GameLoad` still has
  // due is run first, while the stubs are in place.
  return async () => {
    await GameLoad.due?.run();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  };
});

const loading = () => play.stage.children.find((child) => child instanceof LoadingLayer);

test('each step says its number, so that a report tells how far the start came', async () => {
  await new Main().start();
  // Keeps lines that begin with a digit and `、`. The number 5 comes twice, once for native and
  // once for the game services.
  expect(lines.filter((line) => /^\d、/.test(String(line)))).toEqual([
    '1、开始加载 version',
    '2、开始应用 fileconfig.json',
    '3、开始加载初始资源',
    '4、初始化引擎服务',
    '5、初始化 Native',
    '5、初始化游戏服务',
    '6、初始化接口',
    '7、初始化 SDK',
    '8、初始化 window',
    '9、开始加载游戏资源',
  ]);
  // `start` does not wait for the login's files, so the base layer appears some time after it
  // resolves.
  await vi.waitFor(() => expect(GameData.gameBaseLayer?.onStage).toBe(true));
  expect(loading()).toBeUndefined();
});

test.each([VERSIONS, 'fileconfig.json', 'config.json'])('nothing starts without %s', async (file) => {
  missing = [file];
  await expect(new Main().start()).rejects.toThrow('加载失败');
  expect(loading()).toBeUndefined();
});

test('files of the login that do not come are named, and are asked for again', async () => {
  missing = ['ui-login', 'tongyong.atlas'];
  await new Main().start();
  const layer = loading()!;
  await vi.waitFor(() => expect(layer.box_failure.visible).toBe(true));
  expect(layer.lab_files.text).toBe('ui-login.json\nres/atlas/tongyong.atlas');
  missing = ['tongyong.atlas'];
  play.step(17);
  play.tap(layer.btn_retry);
  // The second list names just what is still missing: `ui-login.json` came with the retry, the
  // atlas did not.
  await vi.waitFor(() => expect(layer.lab_files.text).toBe('res/atlas/tongyong.atlas'));
  // One missing file is enough to keep the game from opening.
  expect(GameData.gameBaseLayer).toBeNull();
  missing = [];
  play.tap(layer.btn_retry);
  await vi.waitFor(() => expect(GameData.gameBaseLayer?.onStage).toBe(true));
});
