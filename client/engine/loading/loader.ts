import { guard } from '../base/guard';
import { onReset } from '../base/reset';
import { stage } from '../nodes/stage';
import { renewTexts } from '../text/textNode';
import { type AtlasIndex, type Frame, framesOf, wholeFile } from './atlas';
import { type Fetcher, fetchFile } from './fetchFile';
import { LoadQueue } from './loadQueue';

type ResourceType = 'atlas' | 'image' | 'json' | 'text' | 'font' | 'sound' | 'skeleton' | 'page';
export type LoadItem = string | { url: string | readonly string[]; type?: ResourceType };

export interface LoadOptions {
  type?: ResourceType;
  /** Lower numbers are loaded first; 1 unless told. */
  priority?: number;
  /** False: what was loaded is dropped again once the caller has seen it. */
  cache?: boolean;
  /** Loads again what is there already. */
  ignoreCache?: boolean;
  // Callers give these two; pictures are always decoded beside the main thread.
  group?: string;
  useWorkerLoader?: boolean;
  /** 0..1 of the whole batch. */
  progress?(part: number): void;
}

interface LoadResult {
  /** Addresses that did not come. */
  failed: readonly string[];
  /** Those whose loading was called off meanwhile. */
  cancelled: readonly string[];
}

/** A whole file, or a part of a pack. */
export type Stored = string | readonly [pack: string, from: number, length: number];

type Outcome = 'done' | 'failed' | 'cancelled';

interface Load {
  outcome: Promise<Outcome>;
  cancel(): void;
}

const endings: Record<string, ResourceType> = {
  atlas: 'atlas',
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  txt: 'text',
  ttf: 'font',
  otf: 'font',
  woff2: 'font',
  mp3: 'sound',
  wav: 'sound',
  ogg: 'sound',
};

const LOOK_AGAIN = 30_000;
/** Phones lose their line for moments. Whoever misses data tells the player, but nobody asks for a picture again. */
const PAUSES = [500, 2000];

/** Pictures keep their type in any set: a skeleton's address list holds its data and its picture. */
function typeOf(address: string, given?: ResourceType): ResourceType {
  const type = endings[address.slice(address.lastIndexOf('.') + 1).toLowerCase()];
  return type === 'image' ? type : (given ?? type ?? 'json');
}

/**
 * Loads files by their logical names, at most ten at a time and each only once. An atlas counts as loaded with its
 * index; its pages are pictures of their own, which the back end loads when it first shows them.
 */
export class Loader {
  /** Put before every stored name. */
  basePath = '';
  fetcher: Fetcher = fetchFile;

  private readonly _queue = new LoadQueue();
  private readonly _loads = new Map<string, Load>();
  private readonly _contents = new Map<string, unknown>();
  private readonly _frames = new Map<string, Frame>();
  /** When a picture was last looked for in vain. */
  private readonly _missing = new Map<string, number>();
  private readonly _packs = new Map<string, Promise<ArrayBuffer>>();
  private _manifest: Readonly<Record<string, Stored>> = {};
  private _atlases: Readonly<Record<string, string>> = {};

  get maxLoads(): number {
    return this._queue.limit;
  }
  set maxLoads(limit: number) {
    this._queue.limit = limit;
  }

  /** Nothing is on its way. */
  get idle(): boolean {
    return this._queue.idle;
  }

  /** Never hangs and never throws: what failed is named in `failed`. */
  async load(items: LoadItem | readonly LoadItem[], options: LoadOptions = {}): Promise<LoadResult> {
    const wanted = new Map<string, ResourceType>();
    for (const item of Array.isArray(items) ? items : [items]) {
      const { url, type = options.type } = typeof item === 'string' ? { url: item } : item;
      for (const address of typeof url === 'string' ? [url] : url)
        if (address) wanted.set(address, typeOf(address, type));
    }
    let ended = 0;
    const ending = [...wanted].map(async ([address, type]) => {
      const outcome = await this._start(address, type, options);
      ended++;
      guard('load progress', address, () => options.progress?.(ended / wanted.size));
      return [address, outcome] as const;
    });
    const outcomes = await Promise.all(ending);
    if (options.cache === false) setTimeout(() => outcomes.forEach(([address]) => this.free(address)));
    const ofKind = (kind: Outcome) => outcomes.filter(([, outcome]) => outcome === kind).map(([address]) => address);
    return { failed: ofKind('failed'), cancelled: ofKind('cancelled') };
  }

  /** What was loaded: parsed JSON (the same object each time), a text, the bytes of a sound, where a picture lies. */
  get<T = unknown>(address: string): T | undefined {
    return this._contents.get(address) as T | undefined;
  }

  put(address: string, content: unknown): void {
    this._contents.set(address, content);
    if (typeOf(address) !== 'atlas') return;
    for (const [name, frame] of framesOf(address, content as AtlasIndex)) this._frames.set(name, frame);
  }

  /**
   * An address inside an atlas leaves the atlas alone. Where pictures lie stays known, so that one that is still shown
   * can stay or come again.
   */
  free(address: string): void {
    const content = this._contents.get(address);
    if (content === undefined) return;
    this._contents.delete(address);
    if (typeOf(address) === 'image') stage.backend.free(address);
    if (typeOf(address) !== 'atlas') return;
    const frames = [...framesOf(address, content as AtlasIndex)];
    for (const page of new Set(frames.map(([, frame]) => frame.page))) this.free(page);
  }

  /** The next request loads again. */
  cancel(address: string): void {
    this._loads.get(address)?.cancel();
    this._loads.delete(address);
  }

  /** For players that fetch a file by themselves; it must not lie in a pack. */
  url(address: string): string {
    return this.basePath + (this._manifest[address] ?? address);
  }

  /** Logical name to stored name, or to a part of a pack. */
  setManifest(manifest: Readonly<Record<string, Stored>>): void {
    this._manifest = manifest;
  }

  /** Picture address to the address of its atlas. */
  setAtlases(atlases: Readonly<Record<string, string>>): void {
    this._atlases = atlases;
  }

  /**
   * Where a picture lies; none until it has come. Asking starts the loading, `load` of the same address tells its end.
   */
  frame(skin: string): Frame | undefined {
    const frame = this._frames.get(skin);
    if (!frame && skin && !this._isLost(skin) && !this._loads.has(this._atlases[skin] ?? skin)) void this.load(skin);
    return frame;
  }

  private _start(address: string, type: ResourceType, options: LoadOptions): Promise<Outcome> {
    if (type === 'image' && !options.ignoreCache && this._isLost(address)) return Promise.resolve('failed');
    const atlas = type === 'image' ? this._atlases[address] : undefined;
    if (atlas) return this._startInAtlas(address, atlas, options);
    if (!options.ignoreCache && this._contents.has(address)) return Promise.resolve('done');
    const running = this._loads.get(address);
    if (running) return running.outcome;

    const stop = new AbortController();
    const cancelled = new Promise<Outcome>((resolve) =>
      stop.signal.addEventListener('abort', () => resolve('cancelled')),
    );
    const loading = this._queue.add(options.priority ?? 1, async (): Promise<Outcome> => {
      if (stop.signal.aborted) return 'cancelled';
      try {
        const pauses = type === 'image' || type === 'atlas' ? PAUSES : [];
        const bytes = await this._bytes(address, stop.signal, pauses);
        await this._take(address, type, bytes, stop.signal);
        return 'done';
      } catch {
        return 'failed';
      }
    });
    const load: Load = { outcome: Promise.race([cancelled, loading]), cancel: () => stop.abort() };
    this._loads.set(address, load);
    return load.outcome.then((outcome) => {
      if (this._loads.get(address) === load) this._loads.delete(address);
      if (outcome === 'failed') this._missing.set(address, stage.now);
      if (outcome === 'done') this._missing.delete(address);
      if (this._queue.idle) this._packs.clear();
      return outcome;
    });
  }

  private async _startInAtlas(address: string, atlas: string, options: LoadOptions): Promise<Outcome> {
    const outcome = await this._start(atlas, 'atlas', { ...options, ignoreCache: false });
    if (outcome === 'cancelled' || this._frames.has(address)) return outcome;
    this._missing.set(address, stage.now);
    return 'failed';
  }

  /** Pages ask for their pictures again and again; one that is missing is looked for only now and then. */
  private _isLost(picture: string): boolean {
    return stage.now - (this._missing.get(picture) ?? Number.NEGATIVE_INFINITY) < LOOK_AGAIN;
  }

  private async _bytes(
    address: string,
    signal: AbortSignal,
    [pause, ...later]: readonly number[],
  ): Promise<ArrayBuffer> {
    try {
      return await this._fetch(this._manifest[address] ?? address, signal);
    } catch (error) {
      // This is how the browser tells a lost line from an answer that says no.
      if (pause === undefined || !(error instanceof TypeError)) throw error;
    }
    await new Promise((over) => setTimeout(over, pause));
    return this._bytes(address, signal, later);
  }
  private async _fetch(stored: Stored, signal: AbortSignal): Promise<ArrayBuffer> {
    if (typeof stored === 'string') return this.fetcher(this.basePath + stored, signal);
    const [pack, from, length] = stored;
    // The pack serves other loads too, so it is not called off with this one.
    const whole = this._packs.get(pack) ?? this.fetcher(this.basePath + pack, new AbortController().signal);
    this._packs.set(pack, whole);
    whole.catch(() => this._packs.delete(pack));
    return (await whole).slice(from, from + length);
  }

  private async _take(address: string, type: ResourceType, bytes: ArrayBuffer, stop: AbortSignal): Promise<void> {
    if (type === 'image') {
      const size = await stage.backend.decode(address, bytes);
      const frame = wholeFile(address, size.width, size.height);
      this._frames.set(address, frame);
      this._contents.set(address, frame);
      if (stop.aborted) this.free(address);
    } else if (type === 'font') {
      await stage.backend.addFont?.(address.slice(address.lastIndexOf('/') + 1, address.lastIndexOf('.')), bytes);
      this._contents.set(address, bytes);
      renewTexts();
    } else if (type === 'sound') {
      this._contents.set(address, bytes);
    } else {
      const text = new TextDecoder().decode(bytes);
      if (!stop.aborted) this.put(address, type === 'text' ? text : JSON.parse(text));
    }
  }
}

export const loader = new Loader();
onReset(() => Object.assign(loader, new Loader()));
