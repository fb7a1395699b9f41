import { unbuilt } from './unbuilt';

export type ResourceType = 'atlas' | 'image' | 'json' | 'text' | 'font' | 'sound' | 'skeleton' | 'page';
export type LoadItem = string | { url: string | readonly string[]; type?: ResourceType };

export interface LoadOptions {
  type?: ResourceType;
  priority?: number;
  cache?: boolean;
  group?: string;
  ignoreCache?: boolean;
  useWorkerLoader?: boolean;
  /** 0..1 of the whole batch. */
  progress?(part: number): void;
}

/** A picture in an atlas page, or a whole file. */
export interface Frame {
  page: string;
  x: number;
  y: number;
  width: number;
  height: number;
  left: number;
  top: number;
  fullWidth: number;
  fullHeight: number;
}

/** Gets the bytes of an address; a stand-in serves tests. */
export type Fetcher = (address: string) => Promise<ArrayBuffer>;

/** Loads files by their logical names, at most ten at a time and each only once. */
export class Loader {
  /** Put before every stored name. */
  basePath = '';
  maxLoads = 10;

  /** Never hangs and never throws: what failed is named in `failed`. */
  load(_items: LoadItem | readonly LoadItem[], _options?: LoadOptions): Promise<{ failed: readonly string[] }> {
    return unbuilt();
  }
  /** What was loaded under the address: parsed JSON (the same object each time), text, or an atlas. */
  get<T = unknown>(_address: string): T | undefined {
    return unbuilt();
  }
  put(_address: string, _content: unknown): void {
    unbuilt();
  }
  /** An address inside an atlas leaves the atlas alone. */
  free(_address: string): void {
    unbuilt();
  }
  /** The caller hears nothing; the next request loads again. */
  cancel(_address: string): void {
    unbuilt();
  }
  /** Logical name to stored name, or to a part of a pack. */
  setManifest(_manifest: Record<string, string | readonly [pack: string, from: number, length: number]>): void {
    unbuilt();
  }
  /** Picture address to the address of its atlas. */
  setAtlases(_atlases: Record<string, string>): void {
    unbuilt();
  }
  /** Where a picture lies; none until it has come. Asking for it starts the loading. */
  frame(_skin: string): Frame | undefined {
    return unbuilt();
  }
}

export const loader = new Loader();
