import Database from 'libsql';
import { Checkpoints } from './checkpoints';
import { frozen } from './json';

/** How many letters of the last used documents stay in memory. */
const CACHED = 32_000_000;

/** Where there is no document it has no letters. One that was saved with its value does without its text. */
interface Cached {
  letters: number;
  text: string | undefined;
  value: object | undefined;
}

/** With the frozen value that its text would be parsed to, if that is at hand. */
export type Written = [key: string, text: string, value?: object];

export class DiskFull extends Error {
  override message = 'The disk is full: nothing can be saved until there is room';
}

/** Everything the server keeps: documents of JSON text by their keys. */
export class Store {
  private readonly database;
  private readonly select;
  private readonly upsert;
  private readonly checkpoints: Checkpoints;
  /** When `recent` is full it becomes `older`. */
  private recent = new Map<string, Cached>();
  private older = new Map<string, Cached>();
  private letters = 0;

  constructor(file: string) {
    this.database = new Database(file);
    this.checkpoints = new Checkpoints(file);
    // With a log beside the file, a save costs no waiting for the disk and still outlives the process.
    this.database.exec(
      'PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 20000;' +
        'CREATE TABLE IF NOT EXISTS documents (key TEXT PRIMARY KEY, text TEXT NOT NULL)',
    );
    this.select = this.database.prepare<[string]>('SELECT text FROM documents WHERE key = ?');
    // In place, so that only those pages of a long text are written that differ.
    this.upsert = this.database.prepare<[string, string]>(
      'INSERT INTO documents VALUES (?, ?) ON CONFLICT (key) DO UPDATE SET text = excluded.text',
    );
  }

  read(key: string): string | undefined {
    const { text, value } = this.cached(key);
    return text ?? (value && JSON.stringify(value));
  }

  /** The length of the text; 0 for none. */
  lettersOf(key: string): number {
    return this.cached(key).letters;
  }

  /** The same frozen object until the document is written. */
  parsed(key: string): object | undefined {
    const cached = this.cached(key);
    if (cached.text) cached.value ??= frozen(JSON.parse(cached.text) as object);
    return cached.value;
  }

  /** Saves all or nothing. */
  write(documents: readonly Written[]): void {
    this.database.exec('BEGIN');
    try {
      for (const [key, text] of documents) this.upsert.run(key, text);
      this.database.exec('COMMIT');
    } catch (error) {
      // On a full disk the database has taken it back by itself.
      if (this.database.inTransaction) this.database.exec('ROLLBACK');
      throw (error as { code?: string }).code === 'SQLITE_FULL' ? new DiskFull() : error;
    }
    this.checkpoints.noteSave();
    for (const [key, text, value] of documents)
      this.remember(key, { letters: text.length, text: value ? undefined : text, value });
  }

  private cached(key: string): Cached {
    return this.recent.get(key) ?? this.remember(key, this.older.get(key) ?? this.load(key));
  }

  private load(key: string): Cached {
    const text = (this.select.get(key) as { text: string } | undefined)?.text;
    return { letters: text?.length ?? 0, text, value: undefined };
  }

  private remember(key: string, cached: Cached): Cached {
    if (this.letters > CACHED) [this.older, this.recent, this.letters] = [this.recent, new Map(), 0];
    const former = this.recent.get(key);
    this.letters += cached.letters + (former ? -former.letters : key.length);
    this.recent.set(key, cached);
    return cached;
  }

  close(): void {
    this.checkpoints.close();
    this.database.close();
  }
}
