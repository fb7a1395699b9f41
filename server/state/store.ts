import Database from 'libsql';
import { Checkpoints } from './checkpoints';

/** How many letters of the last used documents stay in memory. */
const CACHED = 32_000_000;
/** How many documents stay there as objects too. */
const PARSED = 1000;

/** Everything the server keeps: documents of JSON text by their keys. */
export class Store {
  private readonly database;
  private readonly select;
  private readonly upsert;
  private readonly checkpoints: Checkpoints;
  /** Texts by their keys, empty where there is no document. When `recent` is full it becomes `older`. */
  private recent = new Map<string, string>();
  private older = new Map<string, string>();
  private letters = 0;
  private readonly values = new Map<string, object>();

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
    let text = this.recent.get(key);
    if (text === undefined) {
      text = this.older.get(key) ?? (this.select.get(key) as { text: string } | undefined)?.text ?? '';
      this.remember(key, text);
    }
    return text || undefined;
  }

  /** The same object until the document is written, so nobody may change it. The document exists. */
  parsed(key: string): object {
    let value = this.values.get(key);
    if (!value) {
      if (this.values.size >= PARSED) this.values.delete(this.values.keys().next().value!);
      this.values.set(key, (value = JSON.parse(this.read(key)!) as object));
    }
    return value;
  }

  /** Saves all or nothing. */
  write(documents: readonly [key: string, text: string][]): void {
    this.database.exec('BEGIN');
    try {
      for (const [key, text] of documents) this.upsert.run(key, text);
      this.database.exec('COMMIT');
    } catch (error) {
      this.database.exec('ROLLBACK');
      throw error;
    }
    this.checkpoints.noteSave();
    for (const [key, text] of documents) {
      this.values.delete(key);
      this.remember(key, text);
    }
  }

  private remember(key: string, text: string): void {
    if (this.letters > CACHED) [this.older, this.recent, this.letters] = [this.recent, new Map(), 0];
    const former = this.recent.get(key);
    this.letters += text.length + (former === undefined ? key.length : -former.length);
    this.recent.set(key, text);
  }

  close(): void {
    this.checkpoints.close();
    this.database.close();
  }
}
