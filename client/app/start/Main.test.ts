import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../../core/log/Logger';
import { VERSIONS } from '../../core/res/versions';
import { GameData } from '../../core/state/GameData';
import { classes } from '../../engine/base/classes';
import { loader } from '../../engine/loading/loader';
import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import { UIMgr } from '../../ui/facade/UIMgr';
import { LoadingLayer } from '../loading/LoadingLayer';
import { PayOrderMgr } from '../pay/PayOrderMgr';
import { Main } from './Main';

const CONFIG = {
  host: { target: 'local' },
  sdk: { name: 'kroqa' },
  uiUrl: 'ui.json',
  UPDATE_SEND_CMD_TIME: 50,
  release: 'dev',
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
  loader.fetcher = async (address) => {
    if (missing.some((name) => address.includes(name))) throw new Error('404');
    const content = address === 'config.json' ? CONFIG : {};
    return new TextEncoder().encode(JSON.stringify(content)).buffer as ArrayBuffer;
  };
  classes.add('UIMgr', UIMgr);
  classes.add('PayOrderMgr', PayOrderMgr);
  return () => {
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  };
});

const loading = () => play.stage.children.find((child) => child instanceof LoadingLayer);

test('each step says its number, so that a report tells how far the start came', async () => {
  await new Main().start();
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
  await vi.waitFor(() => expect(GameData.gameBaseLayer?.onStage).toBe(true));
  expect(loading()).toBeUndefined();
});

test.each([VERSIONS, 'fileconfig.json', 'config.json'])('nothing starts without %s', async (file) => {
  missing = [file];
  await expect(new Main().start()).rejects.toThrow('加载失败');
  expect(loading()).toBeUndefined();
});

test('tables that do not come are named, and are asked for again', async () => {
  missing = ['item-new', 'cfg/head.json'];
  await new Main().start();
  const layer = loading()!;
  await vi.waitFor(() => expect(layer.box_failure.visible).toBe(true));
  expect(layer.lab_files.text).toBe('cfg/head.json\ncfg/item-new.json');
  missing = ['head'];
  play.step(17);
  play.tap(layer.btn_retry);
  await vi.waitFor(() => expect(layer.lab_files.text).toBe('cfg/head.json'));
  expect(GameData.gameBaseLayer).toBeNull();
  missing = [];
  play.tap(layer.btn_retry);
  await vi.waitFor(() => expect(GameData.gameBaseLayer?.onStage).toBe(true));
});
