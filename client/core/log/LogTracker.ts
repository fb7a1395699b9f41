import { safeText } from './safeText';

/** Where the log service keeps the lines; settings of the deployment. */
export interface LogStore {
  endpoint: string;
  project: string;
  store: string;
}

type Texts = Record<string, string>;

const BATCH = 10;
const WAIT = 10_000;

/** Sends log records to the cloud in batches. A batch that fails is dropped. */
export class LogTracker {
  tags: Texts = {};
  private readonly topic: string;
  /** Asked at each sending, since the settings come after the first lines. */
  private readonly store: () => LogStore | undefined;
  private queue: Texts[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(store: () => LogStore | undefined, topic: string) {
    this.store = store;
    this.topic = topic;
    globalThis.addEventListener?.('pagehide', () => this.flush());
  }

  /** Leaves with the next batch: the tenth record sends it, or the tenth second. */
  send(record: Readonly<Record<string, unknown>>): void {
    this.queue.push(Object.fromEntries(Object.entries(record).map(([name, value]) => [name, safeText(value)])));
    if (this.queue.length >= BATCH) this.flush();
    // The page's own timer, as the engine's stand still while the game is paused.
    else this.timer ??= setTimeout(() => this.flush(), WAIT);
  }

  sendNow(record: Readonly<Record<string, unknown>>): void {
    this.send(record);
    this.flush();
  }

  private flush(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    const records = this.queue;
    this.queue = [];
    const store = this.store();
    if (!store || records.length === 0) return;
    const body = JSON.stringify({ topic: this.topic, tags: this.tags, records });
    const url = `${store.endpoint}/${store.project}/${store.store}`;
    fetch(url, { method: 'POST', body, keepalive: true }).catch(() => {});
  }
}
