/*
 * Checks the lookup of configuration rows through CfgTables and CfgUtil, first on small tables and
 * once on the real content. Before each test the tables are put into the loader and then opened,
 * since opening picks up what the loader holds at that moment. The same rows are then sought by
 * key, by field and by either name of a table. The remaining tests cover number texts, stored
 * settings and the replacing of animation nodes.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { tableStep } from '../../../content/tables/step';
import { loader } from '../../engine/loading/loader';
import { storage } from '../../engine/loading/storage';
import { Node } from '../../engine/nodes/node';
import { AnimationMgr } from '../ani/AnimationMgr';
import { HyperSkeleton } from '../ani/HyperSkeleton';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { CfgTables } from './CfgTables';
import { CfgUtil } from './CfgUtil';
import { openMergedTables } from './mergedTables';

/**
 * The keys stand out of order and type is 2 in one row and '2' in another, to test the order of
 * rows and the loose comparison.
 */
const items = { 10: { id: 10, name: '玉', type: 2 }, b: { id: 'b', type: 1 }, 9: { id: 9, name: '石', type: '2' } };
/**
 * Holds plain values instead of rows. The 0 is there because a lookup must not take it for a
 * missing entry.
 */
const parameters = { id: 0, heroRebornCost1: 0, accelerateLimit: [10, 1] };
const functions = [
  { id: 10001, modular: 1 },
  { id: 10002, modular: 1 },
];

/**
 * Has to run after the loader was filled: markLoadedTable passes over an address without content.
 */
function open() {
  CfgTables.onCfgLoaded(Res.CONFIG);
  CfgUtil.injectJsonData(Res.CONFIG);
}

// CfgTable freezes its data deeply, so each test gets clones and the constants above stay
// changeable.
beforeEach(() => {
  loader.put(Res.CONFIG.ITEM, structuredClone(items));
  loader.put(Res.CONFIG.GLOBAL_PARAMETER, structuredClone(parameters));
  loader.put(Res.Json.JSON_Function, structuredClone(functions));
  open();
});

test('every table has its address once', () => {
  const urls = [...Object.values(Res.CONFIG), ...Object.values(Res.Json)];
  expect(urls.filter((url, index) => urls.indexOf(url) !== index)).toEqual([]);
});

describe('a keyed table', () => {
  test('finds rows by key and by field, and keeps them unchangeable', () => {
    const table = CfgTables.getTable(Res.CONFIG.ITEM);
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // Keys are turned into text, so 9 and '9' meet the same row, while '09' is another key and
    // gives a warning.
    expect(table.getCfg(9)).toBe(table.getCfg('9'));
    expect(table.getCfg('09')).toBeUndefined();
    expect(warn).toHaveBeenCalledExactlyOnceWith('在配置表（cfg/item-new.json）中没找到键为 09 的值');
    warn.mockRestore();
    // JavaScript lists integer keys in rising order before the others, hence 9, 10, b and not the
    // order of writing.
    expect(table.getArray().map((row) => row.id)).toEqual([9, 10, 'b']);
    // Row 9 with '2' comes before row 10 with 2, so both searches end at 9. A search by field that
    // finds nothing gives no warning.
    expect([table.getCfg(2, 'type')?.id, table.getCfg('2', 'type')?.id, table.getCfg(7, 'type')]).toEqual([
      9,
      9,
      undefined,
    ]);
    expect(table.getCfgs('type', 2).map((row) => row.id)).toEqual([9, 10]);
    // Object.assign throws on a frozen row; the clone in the next step takes the change, and the
    // shared row keeps its name.
    expect(() => Object.assign(table.getCfg(9)!, { name: 'x' })).toThrow();
    Object.assign(table.getCfg(9, '', true)!, { name: 'x' });
    expect(table.getCfg(9)?.name).toBe('石');
  });

  test('answers for its plain name, also when it has nothing', () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // This list is put in to be passed over: the keyed table answers for the plain name, so 9 is
    // found and 101 is not.
    loader.put(Res.Json.JSON_Item, [{ id: 101 }]);
    expect(CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', 9)).toBe(CfgTables.getTable(Res.CONFIG.ITEM).getCfg(9));
    expect(CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', 101)).toBeUndefined();
    expect(CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'name', '玉')?.id).toBe(10);
    expect(CfgUtil.getJsonDataById(Res.CONFIG.GLOBAL_PARAMETER, 'id', 'heroRebornCost1')).toBe(0);
    // The one warning belongs to 101; the value 0 of heroRebornCost1 counts as found.
    expect(warn).toHaveBeenCalledOnce();
    warn.mockRestore();
  });
});

test.each([
  [Res.CONFIG.ITEM, 9],
  [Res.Json.JSON_Item, 9],
  [Res.Json.JSON_Function, 10002],
])('every call finds a row of %s', (url: string, id) => {
  const rows = [
    CfgTables.getTable(url).getCfg(id),
    CfgUtil.getJsonDataById(url, 'id', id),
    CfgUtil.getJsonDatasById(url, 'id', id)[0],
    CfgUtil.getJsonRes(url)?.find((row) => row.id === id),
  ];
  expect(rows.map((row) => row?.id)).toEqual([id, id, id, id]);
});

test('a table that is a list of rows', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // The id is given as text and stored as a number, and is found all the same.
  expect(CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'id', '10001')?.modular).toBe(1);
  expect(CfgUtil.getJsonDatasById(Res.Json.JSON_Function, 'modular', 1)).toHaveLength(2);
  expect(() => (CfgUtil.getJsonRes(Res.Json.JSON_Function)![0] as { modular: number }).modular++).toThrow();
  expect(error).not.toHaveBeenCalled();
  // A table that was never loaded answers with no rows and one error message instead of throwing.
  expect(CfgUtil.getJsonDatasById(Res.Json.JSON_Charge, 'id', 1)).toEqual([]);
  expect(error).toHaveBeenCalledExactlyOnceWith('can not find json!!!  path = cfg/charge.json');
  error.mockRestore();
});

test('all tables of the content load, and both names of one give the same rows', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'cfg-'));
  // Registered before the tables are written, so the folder goes even when a later step fails.
  onTestFinished(() => rmSync(folder, { recursive: true }));
  await tableStep.run(folder);
  // A Node buffer may be a view of larger shared memory; the copy has a buffer with just the bytes
  // of the file.
  loader.fetcher = async (address) => new Uint8Array(readFileSync(join(folder, address))).buffer;
  const keyed: string[] = Object.values(Res.CONFIG);
  // Leaves out lists that a keyed table stands in for: cfg/item.json is skipped because
  // cfg/item-new.json is loaded.
  const listed = Object.values(Res.Json).filter((url) => !keyed.includes(url.replace('.json', '-new.json')));
  const { failed } = await loader.load([...keyed, ...listed], { ignoreCache: true });
  expect(failed).toEqual([]);
  open();
  for (const path of Object.values(Res.Json)) {
    // Three rows of each table are enough here; each must be found by its id as it stands and by
    // the same id as text.
    for (const row of CfgUtil.getJsonRes(path)!.slice(0, 3)) {
      const found = CfgUtil.getJsonDataById(path, 'id', row.id);
      expect([found, CfgUtil.getJsonDatasById(path, 'id', String(row.id))[0]], path).toEqual([row, found]);
    }
  }
});

// The merged file holds each table as JSON text under its path. openMergedTables has to come
// before open, which then finds the single tables in place of those from beforeEach.
test('all tables in one file', () => {
  const texts = { 'cfg/item-new.json': { 1: { id: 1 } }, 'cfg/charge.json': [{ id: 7 }] };
  loader.put(
    Res.json_mergeJson,
    Object.fromEntries(Object.entries(texts).map(([path, table]) => [path, JSON.stringify(table)])),
  );
  openMergedTables();
  open();
  expect(CfgUtil.getJsonDataById(Res.Json.JSON_Charge, 'id', 7)).toEqual({ id: 7 });
  expect(CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', 1)).toEqual({ id: 1 });
  expect(CfgUtil.getJsonRes(Res.Json.JSON_Item)).toEqual([{ id: 1 }]);
});

// Shortening begins at 100,000 and cuts off without rounding: 123,456 gives 12万 and 99,999,999
// stays at 9999万. From 100,000,000 the unit is 亿. Negative numbers stay as they are, and undefined
// counts as 0.
test.each([
  [0, 0],
  [undefined, 0],
  [-200_000, -200_000],
  [1234.5, 1234.5],
  [99_999, 99_999],
  [100_000, '10万'],
  [123_456, '12万'],
  [99_999_999, '9999万'],
  [100_000_000, '1亿'],
  [1_234_567_890, '12亿'],
])('%d in short', (number, text) => {
  expect(CfgUtil.formatNum(number)).toBe(text);
});

test('numerals', () => {
  // What lies below 1 gives 零, also -3 and 0.5. From 10 to 19 no 一 stands before 十.
  const numbers = [0, -3, 0.5, 1, 10, 11, 19, 20, 21, 99];
  expect(numbers.map(CfgUtil.changeToCN).join()).toBe('零,零,零,一,十,十一,十九,二十,二十一,九十九');
});

test('settings of the device', () => {
  storage.set('gd.a', '3');
  storage.set('gd.b', '');
  const read = CfgUtil.loadDefaultData;
  // The stored '3' comes back as the number 3 with the flag 1 and as text without it; gd.c was
  // never stored and gives the default 2.
  expect([read(2, 'gd.a', 1), read('2', 'gd.a'), read(2, 'gd.b', 1), read(2, 'gd.c', 1)]).toEqual([3, '3', 2, 2]);
});

test('an animation node is replaced once', () => {
  // The assignment also returns the new shell, so the mock marks the node and answers in one step.
  const aniToSpine = vi.fn((node: Node & { aniShell?: Node }) => (node.aniShell = new HyperSkeleton()));
  ServiceHub.animation = { aniToSpine: aniToSpine as never, playAni: AnimationMgr.playAni };
  const node = new Node();
  const shell = CfgUtil.wrapAni(node);
  // The node is known by its aniShell, the shell by its getter that returns itself; both come back
  // unchanged.
  expect([CfgUtil.wrapAni(node), CfgUtil.wrapAni(shell)]).toEqual([node, shell]);
  expect(aniToSpine).toHaveBeenCalledOnce();
});
