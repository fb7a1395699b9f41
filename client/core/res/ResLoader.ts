import { onReset } from '../../engine/base/reset';
import { type LoadItem, type LoadOptions, loader } from '../../engine/loading/loader';

export type RefMap = Map<string, { ref: number }>;
type Progress = (part: number) => void;

/** How often each file is in use by views. */
const shared: RefMap = new Map();
onReset(() => shared.clear());

function addressesOf(items: LoadItem | readonly LoadItem[] | null | undefined): string[] {
  if (!items) return [];
  return [items].flat().flatMap((item) => (typeof item === 'string' ? item : item.url)) as string[];
}

/** Loads files and counts their users. A file is freed on request only, and only while nobody uses it. */
export const ResLoader = {
  /**
   * The content of the file, or a list with that of each. Fails when nothing came; a view opens without a single
   * picture rather than not at all.
   */
  async load<T = unknown>(
    items: LoadItem | readonly LoadItem[],
    progress?: Progress | null,
    options?: LoadOptions,
  ): Promise<T> {
    const wanted = addressesOf(items);
    console.debug('[res]', '开始加载资源', wanted);
    const { failed } = await loader.load(items, progress ? { ...options, progress } : options);
    if (wanted.length > 0 && failed.length === wanted.length) throw new Error(`[res] 加载资源失败：${failed}`);
    if (failed.length > 0) console.warn('[res]', '加载资源失败：', failed);
    const contents = wanted.map((address) => loader.get(address));
    return (Array.isArray(items) || wanted.length > 1 ? contents : contents[0]) as T;
  },

  /** The description of a page, which lies in the loader under its path with the ending ".scene". */
  async loadUI(path: string, progress?: Progress): Promise<unknown> {
    const key = `${path.replace(/\.[^./]*$/, '')}.scene`;
    const ready = loader.get(key);
    if (ready) return ready;
    const address = key.replace('.scene', '.json');
    console.debug('[res]', '开始加载 UI 资源', address);
    await loader.load(address, { type: 'json', progress });
    const page = loader.get(address);
    if (!page) throw new Error(`[res] 加载资源失败：${address}`);
    return page;
  },

  /** Counts one more user of each file, or so many as the second argument says. */
  addResRefCount(
    items: LoadItem | readonly LoadItem[] | null | undefined,
    deltaOrMap: number | RefMap = 1,
    map: RefMap = typeof deltaOrMap === 'number' ? shared : deltaOrMap,
  ): void {
    const delta = typeof deltaOrMap === 'number' ? deltaOrMap : 1;
    for (const address of addressesOf(items)) {
      const ref = Math.max(0, ResLoader.getResRefCount(address, map) + delta);
      map.set(address, { ref });
      console.debug('[res]', '更新缓存资源引用计数：', address, delta, '当前：', ref);
    }
  },

  rmResRefCount(items: LoadItem | readonly LoadItem[] | null | undefined, map: RefMap = shared): void {
    ResLoader.addResRefCount(items, -1, map);
  },

  /** Frees those that were counted and are not in use. */
  clearRes(items: LoadItem | readonly LoadItem[] | null | undefined, map: RefMap = shared): void {
    for (const address of addressesOf(items)) {
      if (map.get(address)?.ref !== 0) continue;
      loader.free(address);
      map.delete(address);
      console.debug('[res]', '清理缓存资源', address);
    }
  },

  getResRefCount(address: string, map: RefMap = shared): number {
    return map.get(address)?.ref ?? 0;
  },

  cancelLoad(addresses: readonly string[]): void {
    for (const address of addresses) loader.cancel(address);
  },
};
