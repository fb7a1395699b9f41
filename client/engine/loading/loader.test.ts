/*
 * Runs the loader against files held in memory. Before each test a new loader gets a fetcher that
 * serves `files`, notes every address in `asked` and keeps the highest number of overlapping
 * fetches in `most`. Decoding and freeing of pictures are replaced on the recorder, so sizes are
 * fixed and freed addresses can be compared.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { startTestStage } from '../recorder/testStage';
import { Loader } from './loader';

const encode = (text: string) => new TextEncoder().encode(text).buffer as ArrayBuffer;

let loader: Loader;
let files: Record<string, string>;
let asked: string[];
let freed: string[];
let running: number;
let most: number;

beforeEach(() => {
  loader = new Loader();
  asked = [];
  freed = [];
  running = most = 0;
  files = {
    'a.json': '{"a":1}',
    'b.txt': 'b',
    'bg.png': '',
    'res/atlas/common.png': '',
    'res/atlas/common.atlas': '{"pages":["common.png"],"frames":{"common/btn.png":[0,2,3,40,20,1,0,42,20]}}',
  };
  loader.fetcher = async (address, signal) => {
    asked.push(address);
    most = Math.max(most, ++running);
    await new Promise((later) => setTimeout(later, 1));
    running--;
    signal.throwIfAborted();
    // A plain Error counts as a refusal, not as a lost line, so the loader does not try again.
    if (files[address] === undefined) throw new Error('404');
    return encode(files[address]);
  };
  const { recorder } = startTestStage();
  recorder.decode = async () => ({ width: 64, height: 32 });
  recorder.free = (address?: string) => void freed.push(address!);
  // The second picture is assigned to the atlas but absent from its index, so it must fail
  // although the atlas loads.
  loader.setAtlases({ 'common/btn.png': 'res/atlas/common.atlas', 'common/lost.png': 'res/atlas/common.atlas' });
});

test('loads a batch with few requests at a time, tells its progress and what failed', async () => {
  loader.maxLoads = 2;
  const parts: number[] = [];
  const result = await loader.load(['a.json', { url: ['b.txt', 'bg.png'] }, 'lost.json', 'a.json'], {
    progress: (part) => parts.push(part),
  });
  expect(result).toEqual({ failed: ['lost.json'], cancelled: [] });
  // The repeated `a.json` is merged, which leaves four addresses and steps of a quarter; the
  // failed one counts as ended too.
  expect(parts).toEqual([0.25, 0.5, 0.75, 1]);
  expect(most).toBe(2);
  expect(loader.get('b.txt')).toBe('b');
  expect(loader.frame('bg.png')).toMatchObject({ page: 'bg.png', width: 64, height: 32 });

  const first = loader.get('a.json');
  await Promise.all([loader.load('a.json'), loader.load('lost.json'), loader.load('lost.json')]);
  expect(loader.get('a.json')).toBe(first);
  // One request came from the batch and one from the two simultaneous loads, which share it.
  // `a.json` was there already and is not fetched again.
  expect(asked.filter((address) => address === 'lost.json')).toHaveLength(2);
});

test('urgent files overtake waiting ones', async () => {
  loader.maxLoads = 1;
  await Promise.all([loader.load(['a.json', 'b.txt']), loader.load('bg.png', { priority: 0 })]);
  // `a.json` takes the only place at once; `bg.png` with priority 0 then goes ahead of `b.txt`,
  // which waits with the usual 1.
  expect(asked).toEqual(['a.json', 'bg.png', 'b.txt']);
});

test('a cancelled load ends without a fault, and the next one starts anew', async () => {
  const first = loader.load(['a.json', 'b.txt']);
  // Cancelling also removes the entry of the running load, so the next call starts its own instead
  // of joining the aborted one.
  loader.cancel('a.json');
  const second = loader.load('a.json');
  expect(await first).toEqual({ failed: [], cancelled: ['a.json'] });
  expect(await second).toEqual({ failed: [], cancelled: [] });
  expect(loader.get('a.json')).toEqual({ a: 1 });
});

test('after a lost line a picture is asked for again, and data by whoever needs it', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const fetch = loader.fetcher;
  const lines = new Set<string>();
  loader.fetcher = async (address, signal) => {
    // The first request for each address fails like a lost line; later ones reach the usual
    // fetcher, and only those are noted in `asked`.
    if (lines.has(address)) return fetch(address, signal);
    lines.add(address);
    throw new TypeError('Failed to fetch');
  };
  // Both pictures lie in one pack, so they fail together and then share its second request.
  loader.setManifest({ 'c.png': ['pack', 0, 1], 'd.png': ['pack', 1, 1] });
  files.pack = '[]';
  const result = loader.load(['bg.png', 'lost.png', 'c.png', 'd.png', 'a.json']);
  // Enough for both pauses, 500 and 2000 ms, though the second try already settles everything
  // here.
  await vi.advanceTimersByTimeAsync(3000);
  // `lost.png` gets its second try and meets the 404; `a.json` is data and fails at the first lost
  // line.
  expect((await result).failed).toEqual(['lost.png', 'a.json']);
  expect(asked.sort()).toEqual(['bg.png', 'lost.png', 'pack']);
});

test('a picture of an atlas comes with the atlas and leaves only with it', async () => {
  // Asking already starts the atlas, and the load below joins it, hence the single request.
  expect(loader.frame('common/btn.png')).toBeUndefined();
  expect(await loader.load(['common/btn.png', 'common/lost.png'])).toEqual({
    failed: ['common/lost.png'],
    cancelled: [],
  });
  const frame = { page: 'res/atlas/common.png', x: 2, width: 40, left: 1, fullWidth: 42, scale: 1 };
  expect(loader.frame('common/btn.png')).toMatchObject(frame);
  expect(asked).toEqual(['res/atlas/common.atlas']);

  // The picture has no content of its own, so nothing is freed and its frame stays.
  loader.free('common/btn.png');
  expect(loader.frame('common/btn.png')).toMatchObject(frame);
  // The page needs content of its own, or freeing the atlas would pass over it and never reach the
  // recorder.
  await loader.load('res/atlas/common.png');
  loader.free('res/atlas/common.atlas');
  expect(freed).toEqual(['res/atlas/common.png']);
  await loader.load(['common/btn.png', 'res/atlas/common.png']);
  expect(asked.slice(2)).toEqual(['res/atlas/common.atlas', 'res/atlas/common.png']);
});

test('the manifest tells stored names and parts of packs', async () => {
  // Offset 2 with length 3 cuts out `[2]`, offset 5 cuts out `[3]`.
  files = { 'v/a-0123456789.json': '[1]', 'v/pack': 'xx[2][3]' };
  loader.basePath = 'v/';
  loader.setManifest({ 'a.json': 'a-0123456789.json', 'b.json': ['pack', 2, 3], 'c.json': ['pack', 5, 3] });
  await loader.load(['a.json', 'b.json', 'c.json']);
  expect(['a.json', 'b.json', 'c.json'].map((address) => loader.get(address))).toEqual([[1], [2], [3]]);
  // The base path goes before pack names as well, and one fetch of the pack serves both parts.
  expect(asked).toEqual(['v/a-0123456789.json', 'v/pack']);
});
