import Database from 'libsql';
import { Checkpoints } from './checkpoints';
import { carriedOut, type Difference } from './differences';
import { Snapshot } from './snapshot';

/** How many letters of the last used documents stay in memory. */
const CACHED = 32_000_000;
/** A document that changes is written whole after so many saves; until then its differences in the log will do. */
const SPAN = 5000;
/** Saves between two clearings of the log. */
const CLEARING = 500;

export class DiskFull extends Error {
  override message = 'The disk is full: nothing can be saved until there is room';
}

/** A document that was not yet written whole since it changed, and the number of that save. */
interface Logged {
  document: Snapshot;
  since: number;
}

/** What one save leaves in the log: first it wrote some documents whole, as they were, then others changed. */
interface Entry {
  whole: string[];
  changed: [key: string, Difference[]][];
}

/** Everything the server keeps: documents by their keys, on disk as JSON text. */
export class Store {
  private readonly database;
  private readonly select;
  private readonly upsert;
  private readonly log;
  private readonly clearLog;
  private readonly checkpoints: Checkpoints;
  /** The number of the last save. */
  private saves = 0;
  /** The one that waits longest is the first. */
  private readonly logged = new Map<string, Logged>();
  /** When `recent` is full it becomes `older`. */
  private recent = new Map<string, Snapshot | undefined>();
  private older = new Map<string, Snapshot | undefined>();
  private letters = 0;

  constructor(file: string) {
    this.database = new Database(file);
    this.checkpoints = new Checkpoints(file);
    // With a log beside the file, a save costs no waiting for the disk and still outlives the process.
    this.database.exec(
      'PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 20000;' +
        'CREATE TABLE IF NOT EXISTS documents (key TEXT PRIMARY KEY, text TEXT NOT NULL);' +
        'CREATE TABLE IF NOT EXISTS log (save INTEGER PRIMARY KEY, text TEXT NOT NULL)',
    );
    this.select = this.database.prepare<[string]>('SELECT text FROM documents WHERE key = ?');
    this.upsert = this.database.prepare<[string, string]>(
      'INSERT INTO documents VALUES (?, ?) ON CONFLICT (key) DO UPDATE SET text = excluded.text',
    );
    this.log = this.database.prepare<[number, string]>('INSERT INTO log VALUES (?, ?)');
    this.clearLog = this.database.prepare<[number]>('DELETE FROM log WHERE save < ?');
    this.carryOutLog();
  }

  /** The same until the document is written. */
  read(key: string): Snapshot | undefined {
    const logged = this.logged.get(key);
    if (logged) return logged.document;
    if (this.recent.has(key)) return this.recent.get(key);
    return this.remember(key, this.older.has(key) ? this.older.get(key) : this.load(key));
  }

  /** Saves all or nothing. */
  write(documents: ReadonlyMap<string, Snapshot>): void {
    const save = this.saves + 1;
    const due = this.waitingSince(save - SPAN);
    const whole = JSON.stringify(due.map(([key]) => key));
    const changed = Array.from(
      documents,
      ([key, document]) => `[${JSON.stringify(key)},${document.changesSince(this.read(key))}]`,
    );
    this.transact(() => {
      for (const [key, document] of due) this.upsert.run(key, document.text);
      this.log.run(save, `{"whole":${whole},"changed":[${changed}]}`);
      // Now and then, since it costs as much as a save.
      if (save % CLEARING === 0) this.clearLog.run(save - SPAN + 1);
    });
    this.checkpoints.noteSave();
    this.saves = save;
    for (const [key, document] of due) {
      this.logged.delete(key);
      this.remember(key, document);
    }
    for (const [key, document] of documents) {
      const logged = this.logged.get(key);
      if (logged) logged.document = document;
      else this.logged.set(key, { document, since: save });
    }
  }

  private waitingSince(save: number): [key: string, document: Snapshot][] {
    const due: [string, Snapshot][] = [];
    for (const [key, { document, since }] of this.logged) {
      if (since > save) break;
      due.push([key, document]);
    }
    return due;
  }

  /** Brings the documents to where the last server left them. */
  private carryOutLog(): void {
    const changes = new Map<string, Difference[]>();
    for (const { text } of this.database.prepare('SELECT text FROM log ORDER BY save').all() as { text: string }[]) {
      const { whole, changed } = JSON.parse(text) as Entry;
      for (const key of whole) changes.delete(key);
      for (const [key, differences] of changed) {
        const earlier = changes.get(key);
        if (earlier) earlier.push(...differences);
        else changes.set(key, differences);
      }
    }
    this.transact(() => {
      for (const [key, differences] of changes)
        this.upsert.run(key, JSON.stringify(carriedOut(JSON.parse(this.textOf(key) ?? 'null'), differences)));
      this.clearLog.run(Number.MAX_SAFE_INTEGER);
    });
  }

  private transact(act: () => void): void {
    this.database.exec('BEGIN');
    try {
      act();
      this.database.exec('COMMIT');
    } catch (error) {
      // On a full disk the database has taken it back by itself.
      if (this.database.inTransaction) this.database.exec('ROLLBACK');
      throw (error as { code?: string }).code === 'SQLITE_FULL' ? new DiskFull() : error;
    }
  }

  private load(key: string): Snapshot | undefined {
    const text = this.textOf(key);
    return text === undefined ? undefined : Snapshot.of(text);
  }

  private textOf(key: string): string | undefined {
    return (this.select.get(key) as { text: string } | undefined)?.text;
  }

  private remember(key: string, document: Snapshot | undefined): Snapshot | undefined {
    if (this.letters > CACHED) [this.older, this.recent, this.letters] = [this.recent, new Map(), 0];
    const former = this.recent.has(key) ? (this.recent.get(key)?.letters ?? 0) : -key.length;
    this.letters += (document?.letters ?? 0) - former;
    this.recent.set(key, document);
    return document;
  }

  close(): void {
    this.checkpoints.close();
    this.database.close();
  }
}
