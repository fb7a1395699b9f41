import { fault } from '../base/guard';
import { onReset } from '../base/reset';
import { loader } from '../loading/loader';

/** A clip as its player sees it; times are in milliseconds. */
export interface Track {
  name: string;
  duration: number;
  labels: readonly { time: number; name: string; int: number }[];
}

/** An animation file made ready once for all nodes that play it. */
export interface Template {
  readonly address: string;
  readonly files: readonly string[];
  readonly clips: readonly Track[];
  /** How many nodes play it. */
  users: number;
}

/** The animation files that are ready, by address. */
class Templates {
  private readonly _ready = new Map<string, Template>();

  get(address: string): Template | undefined {
    return this._ready.get(address);
  }

  /** None when the file is missing or broken; a missing picture only leaves it unseen. */
  async load<T extends Template>(
    address: string,
    files: readonly string[],
    read: (content: unknown) => Omit<T, keyof Template> & { clips: T['clips'] },
  ): Promise<T | undefined> {
    await loader.load(files);
    const content = loader.get(address);
    const known = this._ready.get(address) as T | undefined;
    if (known || content === undefined) return known;
    try {
      const template = { address, files, users: 0, ...read(content) } as T;
      this._ready.set(address, template);
      return template;
    } catch (error) {
      fault('animation file', address, error);
      return undefined;
    }
  }

  /** Frees the files too. Nobody may play it any more. */
  destroy(address: string): void {
    for (const file of this._ready.get(address)?.files ?? []) loader.free(file);
    this._ready.delete(address);
  }
  reset(): void {
    this._ready.clear();
  }
}

export const templates = new Templates();
onReset(() => templates.reset());
